import { Button, Tour } from 'antd'
import { useEffect, useState } from 'react'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useDialog } from '../../core/view.ts'
import dinosaur from '../../pictures/dinosaur.svg'

/** Where each stop of the guide leads, and what the dinosaur says there. */
const stops: {
  place?: string
  side?: 'right' | 'top' | 'topRight' | 'bottomRight' | 'center'
  cn: string
  tw: string
  en: string
}[] = [
  {
    cn: '你好！我是小恐龙。我带你看一看，训练从哪里开始。',
    tw: '你好！我是小恐龍。我帶你看一看，訓練從哪裡開始。',
    en: "Hello! I'm the dinosaur. Let me show you around before you train.",
  },
  {
    place: '.side-menu',
    side: 'right',
    cn: '从这里打开各个页面。语言、关怀模式和眼镜，在控制面板里换。',
    tw: '從這裡打開各個頁面。語言、關懷模式和眼鏡，在控制面板裡換。',
    en: 'All pages open from here. Language, Easy Mode and glasses are in the settings.',
  },
  {
    place: '.side-menu .exit',
    side: 'right',
    cn: '训练完了，从这里退出。',
    tw: '訓練完了，從這裡退出。',
    en: 'When you have finished, sign out here.',
  },
  {
    place: '#notice',
    side: 'bottomRight',
    cn: '诊所有消息，会出现在小铃铛里。',
    tw: '診所有消息，會出現在小鈴鐺裡。',
    en: 'News from your clinic is under the bell.',
  },
  {
    place: '#calendar',
    side: 'bottomRight',
    cn: '每天训练都会打卡，连续七天，金蛋翻倍！',
    tw: '每天訓練都會打卡，連續七天，金蛋翻倍！',
    en: 'The calendar marks every day you train. The seventh day in a row earns double golden eggs!',
  },
  {
    place: '.title-bar .patient',
    side: 'bottomRight',
    cn: '这里是你的名字。不是你的话，请先换成自己的帐号。',
    tw: '這裡是你的名字。不是你的話，請先換成自己的帳號。',
    en: "Your name is here. If it's somebody else's, sign in with your own account first.",
  },
  {
    place: '.home > header',
    cn: '今天练什么、练多久，都写在这里。',
    tw: '今天練什麼、練多久，都寫在這裡。',
    en: 'This line says what you train today, and for how long.',
  },
  {
    place: 'main',
    side: 'center',
    cn: '今天的训练就在这里。',
    tw: '今天的訓練就在這裡。',
    en: "Here is today's training.",
  },
  {
    place: '#videos',
    cn: '不知道怎么玩？先看一小段视频。训练时按一下鼠标右键，画面就停住，可以看玩法，也可以换一个游戏。',
    tw: '不知道怎麼玩？先看一小段影片。訓練時按一下滑鼠右鍵，畫面就停住，可以看玩法，也可以換一個遊戲。',
    en: "Don't know how to play? Watch a short film. In the game, the right mouse button stops the picture and shows the rules and other games.",
  },
  {
    place: '#advice',
    side: 'top',
    cn: '训练前请看一看注意事项，点小喇叭可以听。不舒服就马上关掉窗口（Alt+F4，苹果电脑⌘Q），没练完的，当天还可以接着练。',
    tw: '訓練前請看一看注意事項，點小喇叭可以聽。不舒服就馬上關掉視窗（Alt+F4，蘋果電腦⌘Q），沒練完的，當天還可以接著練。',
    en: 'Please read these notes first, or listen to them. If you feel unwell, close the window at once (Alt+F4, Mac: ⌘Q). You can do the rest later that day.',
  },
  {
    place: '#start',
    side: 'topRight',
    cn: '都看完啦！眼睛准备好以后，训练就从这个大按钮开始。',
    tw: '都看完啦！眼睛準備好以後，訓練就從這個大按鈕開始。',
    en: 'That was all! Once your eyes are ready, this big button starts the training.',
  },
]

const TRAINING = stops.findIndex(({ place }) => place === 'main')
const LAST = stops.length - 1

/** Leads a new patient around the screen. A click anywhere goes on to the next stop. */
export function Guide() {
  const buttons = useTexts().instruction.btn
  const language = useStore(state => state.game_lang)
  const [instructionIdx, setInstructionIdx] = useState(0)
  useDialog(true)

  useEffect(() => {
    const instructionClick = () => {
      if (instructionIdx === LAST) useStore.getState().setFirstLogin(false)
      // If no session can start, the things that the guide would explain next aren't on the page.
      else if (instructionIdx === TRAINING && !document.querySelector('#start')) setInstructionIdx(LAST)
      else setInstructionIdx(instructionIdx + 1)
    }
    window.addEventListener('click', instructionClick)
    return () => window.removeEventListener('click', instructionClick)
  }, [instructionIdx])

  return (
    <Tour
      open
      rootClassName="guide"
      gap={{ offset: 6, radius: 16 }}
      current={instructionIdx}
      closable={false}
      keyboard={false}
      disabledInteraction
      indicatorsRender={() => null}
      actionsRender={() => (
        <Button key={instructionIdx} autoFocus type={instructionIdx === LAST ? 'primary' : 'default'} size="large">
          {buttons[instructionIdx]}
        </Button>
      )}
      steps={stops.map(({ place, side, [language]: text }) => ({
        title: (
          <>
            <img src={dinosaur} alt="" />
            {text}
          </>
        ),
        target: place ? () => document.querySelector<HTMLElement>(place)! : null,
        placement: place && document.querySelector(place) ? side : 'center',
        arrow: side !== 'center',
        className: side,
      }))}
    />
  )
}
