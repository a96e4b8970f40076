import { Button } from 'antd'
import { useTexts } from '../../core/texts/index.ts'
import { MyModal } from '../../layout/MyModal.tsx'
import { ProductData } from '../../layout/ProductData.tsx'

export function ProductInfo({ open, onClose }: { open: boolean; onClose(): void }) {
  const { sysInfo, trainNotice, iknow } = useTexts()
  return (
    <MyModal showModal={open} title={trainNotice.title} width={920} className="product-info">
      <ProductData more={[{ title: sysInfo.serviceLife, info: sysInfo.years }]} />
      <p>{trainNotice.tip}</p>
      <div className="dialog-buttons">
        <Button size="large" type="primary" autoFocus onClick={onClose}>
          {iknow}
        </Button>
      </div>
    </MyModal>
  )
}
