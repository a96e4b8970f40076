import { type Recipe, UNFINISHED } from '../../core/loginRecord.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { Face } from './Face.tsx'
import { preparation } from './prescription.ts'
import { startGame } from './session.ts'
import { useHome } from './state.ts'

export function StartButton({ recipe }: { recipe: Recipe }) {
  const { goon, train } = useTexts().train.startBtn
  const { game_3d, userInfo } = useStore()
  const { status, content } = recipe
  const isOneOfMany = Number(userInfo.periodgroupid.split(',')[userInfo.period - 1]) > 1
  const unfinished = status === UNFINISHED
  const prepare = preparation(content, game_3d)
  const [first, second] = unfinished
    ? goon
    : [train[prepare], train.COUNT[isOneOfMany ? 2 : Math.min(content.train_today_serial, 3) - 1]]

  const isStarting = useHome(state => !!state.start)

  const beforeTrain = () => (unfinished ? useHome.setState({ asksToContinue: true }) : startGame())
  return (
    <button type="button" className="start" id="start" aria-busy={isStarting} onClick={beforeTrain}>
      <Face prepare={prepare} />
      <span>
        {first}
        <strong>{second}</strong>
      </span>
    </button>
  )
}
