import { Button } from 'antd'
import { RichText } from '../../core/RichText.tsx'
import { useTexts } from '../../core/texts/index.ts'
import { MyModal } from '../../layout/MyModal.tsx'

/** The data that the maker of a medical product has to show. */
export function ProductInfo({ open, onClose }: { open: boolean; onClose(): void }) {
  const { sysInfo, trainNotice, iknow } = useTexts()
  return (
    <MyModal showModal={open} title={trainNotice.title} width={920} className="product-info">
      <dl>
        {[...sysInfo.content, { title: sysInfo.serviceLife, info: sysInfo.years }].map(({ title, info }) => (
          <div key={title}>
            <dt>{title}</dt>
            <dd>
              <RichText html={info} />
            </dd>
          </div>
        ))}
      </dl>
      <p>{trainNotice.tip}</p>
      <div className="dialog-buttons">
        <Button size="large" type="primary" autoFocus onClick={onClose}>
          {iknow}
        </Button>
      </div>
    </MyModal>
  )
}
