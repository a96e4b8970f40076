import { Button } from 'antd'
import type { Goods } from '../../core/records.ts'
import { useTexts } from '../../core/texts/index.ts'
import { MyModal } from '../../layout/MyModal.tsx'
import goldenEgg from '../../pictures/golden-egg.svg'
import { canAfford, isInStock } from './rules.ts'

interface Props {
  item: Goods
  eggs: number
  open: boolean
  onExchange(): void
  onClose(): void
}

/** An item's pictures and, always in sight below them, its price. */
export function GoodsDialog({ item, eggs, open, onExchange, onClose }: Props) {
  const { mall } = useTexts()
  const obstacle = !isInStock(item) ? mall.no_stack : !canAfford(item, eggs) && mall.no_egg
  return (
    <MyModal showModal={open} title={item.goods_name} width={820} className="goods-detail" handleCancel={onClose}>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: so that it can be scrolled with the keyboard */}
      <section className="pictures" tabIndex={0}>
        {item.detail.map(picture => (
          <img key={picture} src={picture} alt="" />
        ))}
      </section>
      <footer>
        <b className="price">
          <img src={goldenEgg} alt="" /> {item.price}
        </b>
        <Button size="large" type="primary" shape="round" disabled={!!obstacle} onClick={onExchange}>
          {obstacle || mall.exchange}
        </Button>
      </footer>
    </MyModal>
  )
}
