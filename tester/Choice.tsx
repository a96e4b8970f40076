import { Radio } from 'antd'
import { askAgain } from './catalogue.ts'

interface Props<Value> {
  options: { value: Value; label: string; disabled?: boolean }[]
  value?: Value
  onChange(value: Value): void
}

/** One of a few options, all of them in sight. */
export const Choice = <Value extends string | number>({ options, value, onChange }: Props<Value>) => (
  <Radio.Group buttonStyle="solid" value={value} onChange={event => onChange(event.target.value)}>
    {options.map(({ label, ...option }) => (
      <Radio.Button key={option.value} {...option} onClick={askAgain}>
        {label}
      </Radio.Button>
    ))}
  </Radio.Group>
)
