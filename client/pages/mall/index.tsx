import { Button } from 'antd'
import { useState } from 'react'
import { useNavigate } from 'react-router'
import { EmptyList } from '../../core/EmptyList.tsx'
import { RichText } from '../../core/RichText.tsx'
import type { Goods } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { MyModal } from '../../layout/MyModal.tsx'
import { backToMenu } from '../../layout/menu.ts'
import { Page } from '../../layout/Page.tsx'
import goldenEgg from '../../pictures/golden-egg.svg'
import { GoodsDialog } from './GoodsDialog.tsx'
import './mall.css'
import { OrderDialog, useRecipient } from './OrderDialog.tsx'
import { canAfford, isInStock } from './rules.ts'

/** The article that explains golden eggs. Not every clinic has one: patients only learn that if they open it. */
const askExplanation = () => ApiClient.getBaikeContent({ aid: 924 }, { silent: true })

/** Where patients spend the golden eggs that their training has brought. */
export default function MallPage() {
  const { calendar, mall, iknow, empty } = useTexts()
  const navigate = useNavigate()
  /** How many orders were placed. Each changes the catalogue. */
  const [orders, setOrders] = useState(0)
  const { latest, hasFailed } = useAnswer(ApiClient.getGoodsList, {}, orders)
  const recipient = useRecipient()
  const { data: article, hasFailed: isUnexplained } = useAnswer(askExplanation)
  const [selected, setSelected] = useState<Goods['gid']>()
  const [dialog, setDialog] = useState<'goods' | 'order' | 'explanation'>()

  const eggs = latest?.score ?? 0
  const goods = latest?.content ?? []
  const item = goods.find(({ gid }) => gid === selected)

  function open({ gid }: Goods) {
    setSelected(gid)
    setDialog('goods')
  }

  function finishOrder() {
    setOrders(orders + 1)
    setDialog(undefined)
  }

  return (
    <Page title={calendar.mall} onBack={backToMenu} className="mall">
      <header>
        <img src={goldenEgg} alt="" />
        {calendar.my_egg}
        <strong>{eggs}</strong>
        <Button onClick={() => navigate('/exchange')}>{mall.exchange_record}</Button>
        <Button onClick={() => navigate('/pointsDetail')}>{mall.details}</Button>
        <Button onClick={() => setDialog('explanation')}>{mall.introduce}</Button>
      </header>
      {!goods.length && (latest || hasFailed) && <EmptyList more={hasFailed ? empty.loadFail : undefined} />}
      <ul className="goods">
        {goods.map(item => (
          <li key={item.gid}>
            <Tile item={item} eggs={eggs} onClick={() => open(item)} />
          </li>
        ))}
      </ul>

      {item && (
        <>
          <GoodsDialog
            item={item}
            eggs={eggs}
            open={dialog === 'goods' || dialog === 'order'}
            onExchange={() => setDialog('order')}
            onClose={() => setDialog(undefined)}
          />
          <OrderDialog
            item={item}
            recipient={recipient}
            open={dialog === 'order'}
            onOrdered={finishOrder}
            onClose={() => setDialog('goods')}
          />
        </>
      )}
      <MyModal
        showModal={dialog === 'explanation'}
        title={mall.introduce}
        width={620}
        handleCancel={() => setDialog(undefined)}
      >
        {article?.content === '' && <EmptyList />}
        {article?.content && <RichText html={article.content} links="dead" />}
        {isUnexplained && <EmptyList more={empty.loadFail} />}
        <div className="dialog-buttons">
          <Button size="large" type="primary" autoFocus onClick={() => setDialog(undefined)}>
            {iknow}
          </Button>
        </div>
      </MyModal>
    </Page>
  )
}

/** An item stands out if the patient can have it now. */
function Tile({ item, eggs, onClick }: { item: Goods; eggs: number; onClick(): void }) {
  const { mall } = useTexts()
  const look = !isInStock(item) ? 'sold-out' : canAfford(item, eggs) ? 'affordable' : ''
  return (
    <button type="button" className={`panel ${look}`} onClick={onClick}>
      <img src={item.cover_img} alt="" />
      {!isInStock(item) && <mark>{mall.stock}</mark>}
      <h2>{item.goods_name}</h2>
      <b className="price">
        <img src={goldenEgg} alt="" /> {item.price}
      </b>
      <small>
        {mall.exchange_count}
        {item.count_sold}
      </small>
    </button>
  )
}
