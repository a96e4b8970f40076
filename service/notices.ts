import type { Texts } from '../player/core/game-info.ts'
import { texts } from './texts.ts'

export interface Notice {
  nid: string
  daysAgo: number
  title: Texts
  /** HTML */
  content: Texts
}

/** The clinic's notices, newest first. */
export const notices: Notice[] = [
  {
    nid: 'welcome',
    daysAgo: 2,
    title: texts('欢迎来到家庭视觉训练', 'Welcome to vision training at home'),
    content: texts(
      `<p>每天两次，每次15分钟，<b>坚持</b>比什么都重要。</p>
       <ul><li>连续训练7天，就有机会<b style="color:#a15c00">砸金蛋</b>。</li><li>每周三完成训练，金蛋翻倍。</li></ul>
       <p>祝训练愉快！</p>`,
      `<p>Twice a day for 15 minutes: <b>keeping at it</b> is what counts.</p>
       <ul><li>Train seven days in a row and you may break a <b style="color:#a15c00">golden egg</b>.</li>
       <li>On Wednesdays you earn twice as much.</li></ul>
       <p>Enjoy your training!</p>`,
    ),
  },
  {
    nid: 'glasses',
    daysAgo: 9,
    title: texts('怎样爱护训练眼镜', 'Looking after your training glasses'),
    content: texts(
      '<p>红蓝眼镜用清水冲洗后，再用眼镜布轻轻擦干。镜片刮花或褪色了，请到诊所免费更换。</p>',
      '<p>Rinse the red and blue glasses with clear water and dry them with a soft cloth. If the lenses are scratched or faded, the clinic replaces them free of charge.</p>',
    ),
  },
  {
    nid: 'checkup',
    daysAgo: 20,
    title: texts('每三个月复查一次视力', 'A check-up every three months'),
    content: texts(
      '<p>请提前一周预约。复查时请带上平时戴的眼镜。</p>',
      '<p>Please make an appointment a week ahead and bring your everyday glasses.</p>',
    ),
  },
]
