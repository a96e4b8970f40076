import { RightOutlined } from '@ant-design/icons'
import type { useCascaderAreaData } from '@vant/area-data'
import { Button, Cascader, Form, Input, message } from 'antd'
import { useEffect, useState } from 'react'
import { useTexts } from '../../core/texts/index.ts'
import { check } from '../../core/validators.ts'

export interface Address {
  name: string
  mobile: string
  /** Province, city and county, by their names. */
  address: string[]
  detail: string
}

/** The lists open below the field. Without enough room there, they move until the window shows them whole. */
const belowField = {
  bottomLeft: { points: ['tl', 'bl'], overflow: { adjustX: true, adjustY: true, shiftX: true, shiftY: true } },
}

export function AddressForm({ address, onSave }: { address?: Address; onSave(address: Address): void }) {
  const { mall, netError } = useTexts()
  const [name, mobile, region, detail] = mall.placeholder
  const [regions, setRegions] = useState<ReturnType<typeof useCascaderAreaData>>()
  const filled = (message: string) => [{ required: true, whitespace: true, message }]

  // The list of all provinces, cities and counties is long, so only this form loads it.
  useEffect(() => {
    import('@vant/area-data').then(
      areas => setRegions(areas.useCascaderAreaData),
      () => message.error(netError),
    )
  }, [netError])

  return (
    <Form<Address>
      initialValues={address}
      onFinish={onSave}
      validateTrigger="onBlur"
      requiredMark={false}
      colon={false}
      labelAlign="start"
      labelCol={{ flex: '8rem' }}
    >
      <Form.Item name="name" label={mall.modify_name} rules={filled(name)}>
        <Input placeholder={name} />
      </Form.Item>
      <Form.Item name="mobile" label={mall.modify_number} rules={[check('validatePhone')]}>
        <Input placeholder={mobile} />
      </Form.Item>
      <Form.Item
        name="address"
        label={mall.modify_city}
        validateTrigger="onChange"
        rules={[{ required: true, message: region }]}
      >
        <Cascader
          options={regions}
          loading={!regions}
          notFoundContent={null}
          fieldNames={{ label: 'text', value: 'text' }}
          displayRender={names => names.join('')}
          expandIcon={<RightOutlined aria-hidden />}
          popupRender={lists => <div id="address_list">{lists}</div>} // the field refers to its lists by this id
          builtinPlacements={belowField}
          allowClear={false}
          placeholder={region}
        />
      </Form.Item>
      <Form.Item name="detail" label={mall.modify_address} rules={filled(detail)}>
        <Input placeholder={detail} />
      </Form.Item>
      <div className="dialog-buttons">
        <Button type="primary" htmlType="submit">
          {mall.save}
        </Button>
      </div>
    </Form>
  )
}
