import { Button, Modal } from 'antd'
import { useEffect, useState } from 'react'
import { resource } from '../../core/resource.ts'
import { rewardIcons } from '../../core/rewardIcons.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useDialog } from '../../core/view.ts'
import dinosaur from '../../pictures/dinosaur.svg'
import { BreakEgg, ChooseEgg } from './GoldenEgg.tsx'
import { closeTrainFinish } from './session.ts'
import type { Result } from './state.ts'

/** How the session went: points, stars, and a golden egg to break for those who have won one. */
export function TrainFinish({ result }: { result: Result }) {
  useDialog(true)
  const [view, setView] = useState<'score' | 'choice' | 'broken'>('score')
  const [eggScore, setEggScore] = useState(0)
  const title = useTexts().train.tipsTitle.finishTitle

  useEffect(() => {
    const music = new Audio(resource('music/finish.mp3'))
    music.play().catch(() => {})
    return () => music.pause()
  }, [])

  function breakEgg(points: number) {
    setEggScore(points)
    setView('broken')
  }

  return (
    <Modal
      open
      className="train-finish"
      title={title}
      getContainer={() => document.getElementById('view')!}
      styles={{ mask: { background: 'linear-gradient(#35d575, #38bb54)' } }}
      mask={{ closable: false }}
      width="100%"
      closable={false}
      keyboard={false}
      footer={null}
      centered
    >
      {view === 'score' && <Score result={result} chooseEgg={() => setView('choice')} />}
      {view === 'choice' && <ChooseEgg onBreak={breakEgg} />}
      {view === 'broken' && <BreakEgg points={eggScore} />}
    </Modal>
  )
}

function Score({ result: { score, rank, rankLevel, hit_egg }, chooseEgg }: { result: Result; chooseEgg(): void }) {
  const { ok, train } = useTexts()
  return (
    <div className="score">
      <img className="mascot" src={dinosaur} alt="" />
      <h2>{train.tipsTitle.finishTitle}</h2>
      <Stars level={rankLevel} />
      <p>{train.finish.scoretip}</p>
      <strong>{score}</strong>
      <p>
        {train.finish.rank1}
        <b>{rank}%</b>
        {train.finish.rank2}
      </p>
      <Button type="primary" size="large" shape="round" onClick={hit_egg ? chooseEgg : closeTrainFinish}>
        {hit_egg ? train.finish.break_egg : ok}
      </Button>
      {hit_egg && <small>{train.finish.break_egg_tip}</small>}
    </div>
  )
}

const places = [
  { size: 0.5, angle: 20 },
  { size: 0.7, angle: 10 },
  { size: 1, angle: 0 },
  { size: 0.7, angle: -10 },
  { size: 0.5, angle: -20 },
]

function Stars({ level }: { level: number }) {
  const { picture, leans } = rewardIcons[useStore(state => state.game_grade_icon)]
  return (
    <div className="stars" role="img" aria-label={`${level} / 5`}>
      {places.map(({ size, angle }, place) => (
        <img
          key={angle}
          src={picture}
          alt=""
          className={place < level ? 'on' : 'off'}
          style={{ width: `${size * 8}rem`, rotate: `${leans ? angle : 0}deg` }}
        />
      ))}
    </div>
  )
}
