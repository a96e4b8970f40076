import dayjs from 'dayjs'
import type { EggRecord, Goods, OrderRecord } from '../client/core/records.ts'
import type { Texts } from '../player/core/game-info.ts'
import type { Language } from '../player/core/languages.ts'
import type { Chart, Order, Visit } from './chart.ts'
import { diary, now } from './days.ts'
import type { Patient } from './patients.ts'
import { pictureOf } from './pictures.ts'
import { Refusal, texts } from './texts.ts'

interface Item {
  gid: string
  name: Texts
  /** Names of emojis that show the item: `figures[0]` in the list of goods, all of them on its own page. */
  figures: string[]
  price: number
  stock: number
  sold: number
}

/** What golden eggs buy. Orders name items by `gid`, so an item that was ever ordered must stay in this list. */
const goods: Item[] = [
  {
    gid: 'crayons',
    name: texts('24色蜡笔', '24 crayons'),
    figures: ['crayon', 'artist-palette', 'rainbow'],
    price: 60,
    stock: 58,
    sold: 213,
  },
  {
    gid: 'yo-yo',
    name: texts('木制悠悠球', 'Wooden yo-yo'),
    figures: ['yo-yo', 'glowing-star'],
    price: 40,
    stock: 120,
    sold: 340,
  },
  {
    gid: 'kite',
    name: texts('小鱼风筝', 'Fish kite'),
    figures: ['kite', 'wind-face', 'fish'],
    price: 100,
    stock: 31,
    sold: 96,
  },
  {
    gid: 'ball',
    name: texts('儿童足球', 'Football'),
    figures: ['soccer-ball', 'goal-net'],
    price: 150,
    stock: 17,
    sold: 128,
  },
  {
    gid: 'puzzle',
    name: texts('动物拼图', 'Animal puzzle'),
    figures: ['puzzle-piece', 'lion', 'elephant', 'giraffe'],
    price: 110,
    stock: 0,
    sold: 75,
  },
  {
    gid: 'bear',
    name: texts('抱抱小熊', 'Teddy bear'),
    figures: ['teddy-bear', 'red-heart'],
    price: 230,
    stock: 24,
    sold: 61,
  },
  {
    gid: 'backpack',
    name: texts('轻便小书包', 'Light school bag'),
    figures: ['backpack', 'books', 'pencil'],
    price: 260,
    stock: 12,
    sold: 44,
  },
  {
    gid: 'telescope',
    name: texts('天文望远镜', 'Telescope'),
    figures: ['telescope', 'full-moon', 'ringed-planet', 'milky-way'],
    price: 800,
    stock: 5,
    sold: 9,
  },
]

const itemOf = ({ gid }: { gid: string }) => goods.find(item => item.gid === gid)!

/** The patient's orders. Those that the demonstration begins with come into the chart on the first call. */
function ordersOf(patient: Patient, chart: Chart): Order[] {
  chart.orders ??= (patient.ordered ?? []).map(({ gid, daysAgo }) => ({
    time: now() - daysAgo * 86_400,
    gid,
    contact_name: patient.realname,
    contact_number: patient.mobi,
    province: '浙江省',
    city: '杭州市',
    county: '西湖区',
    contact_addr: '向阳路18号3栋502室',
  }))
  return chart.orders
}

interface Movement {
  time: number
  /** Below 0 if they were spent. */
  eggs: number
  remark: Texts
}

const earned = {
  day: texts('完成当日训练', 'A day of training'),
  double: texts('完成当日训练，金蛋翻倍', 'A day of training, counted double'),
  broken: texts('砸金蛋奖励', 'Found in a golden egg'),
}

/** All golden eggs that were earned or spent, newest first. */
function movements(patient: Patient, chart: Chart): Movement[] {
  const days = diary(patient, chart).map(({ end, points }) => ({
    time: end,
    eggs: points,
    remark: points > 5 ? earned.double : earned.day,
  }))
  const broken = chart.eggs.map(({ time, points }) => ({ time, eggs: points, remark: earned.broken }))
  const spent = ordersOf(patient, chart).map(order => {
    const { name, price } = itemOf(order)
    return { time: order.time, eggs: -price, remark: texts(`兑换${name.cn}`, `Exchanged for: ${name.en}`) }
  })
  return [...days, ...broken, ...spent].filter(({ eggs }) => eggs).sort((a, b) => b.time - a.time)
}

export const eggsOf = (patient: Patient, chart: Chart) =>
  movements(patient, chart).reduce((sum, { eggs }) => sum + eggs, 0)

const pageOf = <Entry>(all: Entry[], { page, count }: Visit['fields']) =>
  all.slice((Number(page) - 1) * Number(count), Number(page) * Number(count))

export function eggRecord({ patient, chart, fields, language }: Visit) {
  const type = Number(fields.score_type)
  const all = movements(patient, chart).filter(({ eggs }) => !type || (type === 1) === eggs > 0)
  const content: EggRecord[] = pageOf(all, fields).map(({ time, eggs, remark }) => ({
    remark: remark[language],
    addtime: time,
    score_type: eggs > 0 ? 1 : 2,
    score: eggs,
  }))
  return { score: eggsOf(patient, chart), total: all.length, content }
}

export function goodsList({ patient, chart, language }: Visit) {
  const orders = ordersOf(patient, chart)
  const content: Goods[] = goods.map(({ gid, name, figures, price, stock, sold }) => {
    const own = orders.filter(order => order.gid === gid).length
    return {
      gid,
      goods_name: name[language],
      cover_img: pictureOf(figures[0]),
      detail: figures.map(pictureOf),
      price,
      stock: Math.max(0, stock - own),
      count_sold: sold + own,
    }
  })
  return { score: eggsOf(patient, chart), content }
}

const refusals = {
  stock: new Refusal(texts('商品暂时缺货', 'This is out of stock')),
  eggs: new Refusal(texts('金蛋不足，无法兑换', "You don't have enough golden eggs for this")),
}

export function addOrder(visit: Visit) {
  const { patient, chart, fields } = visit
  const { gid, contact_name, contact_number, province, city, county, contact_addr } = fields as Record<string, string>
  const request = JSON.stringify(fields)
  if (request === chart.lastOrder) return // a browser that got no answer has sent it again
  const { score, content } = goodsList(visit)
  const wanted = content.find(item => item.gid === gid)
  if (!wanted?.stock) throw refusals.stock
  if (score < wanted.price) throw refusals.eggs
  const recipient = { contact_name, contact_number, province, city, county, contact_addr }
  ordersOf(patient, chart).push({ time: now(), gid, ...recipient })
  chart.lastOrder = request
}

/** A parcel's way, by the hours since the order. Before the first step it's being packed, after the last it's there. */
const way: [hours: number, text: Texts][] = [
  [0.2, texts('快递员已取件', 'Picked up by the courier')],
  [9, texts('已离开发货仓库', 'Left the warehouse')],
  [30, texts('已到达收货城市', 'Arrived in your city')],
  [50, texts('快递员正在派送', 'Out for delivery')],
  [56, texts('已签收，祝您使用愉快', 'Delivered. Enjoy it!')],
]

const states = {
  1: texts('待发货', 'Being packed'),
  2: texts('已发货', 'On its way'),
  3: texts('已签收', 'Delivered'),
}

const courier = texts('风筝快递', 'Kite Couriers')

function orderRecord({ time, gid, ...recipient }: Order, language: Language): OrderRecord {
  const item = itemOf({ gid })
  const steps = way.map(([hours, text]) => ({ at: time + hours * 3600, text })).filter(({ at }) => at <= now())
  const status = !steps.length ? 1 : steps.length < way.length ? 2 : 3
  const news = steps
    .reverse()
    .map(({ at, text }) => `<li>${dayjs.unix(at).format('YYYY-MM-DD HH:mm')} ${text[language]}</li>`)
  return {
    ...recipient,
    goods_name: item.name[language],
    addtime: time,
    status: states[status][language],
    status_id: status,
    payment: item.price,
    order_sn: dayjs.unix(time).format('YYYYMMDDHHmmss'),
    delivery_id: courier[language],
    delivery_no: `FZ${time}`,
    delivery_detail: news.length ? `<ul>${news.join('')}</ul>` : '',
  }
}

export function orderList({ patient, chart, fields, language }: Visit) {
  const newestFirst = [...ordersOf(patient, chart)].reverse()
  return { total: newestFirst.length, content: pageOf(newestFirst, fields).map(order => orderRecord(order, language)) }
}
