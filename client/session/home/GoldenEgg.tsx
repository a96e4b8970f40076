import { Button } from 'antd'
import { useEffect, useRef, useState } from 'react'
import { resource } from '../../core/resource.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import egg from '../../pictures/golden-egg.svg'
import chick from './pictures/baby-chick.svg'
import hammer from './pictures/hammer.svg'
import { closeTrainFinish } from './session.ts'

/** Three eggs: the one that the patient picks is broken. */
export function ChooseEgg({ onBreak }: { onBreak(points: number): void }) {
  const { ok, train } = useTexts()
  const [eggIndex, setEggIndex] = useState(-1)
  const [isRefused, setRefused] = useState(false)
  const isAsking = useRef(false)

  async function selectEgg(index: number) {
    if (isAsking.current) return
    isAsking.current = true
    const answer = await ApiClient.hitEgg().catch(() => undefined)
    if (answer) {
      setEggIndex(index)
      setTimeout(() => onBreak(answer.data.score), 400)
    } else {
      setRefused(true)
      isAsking.current = false
    }
  }

  return (
    <div className="egg-choice">
      <h2>{train.finish.break_egg}</h2>
      <div className="eggs">
        {[0, 1, 2].map(index => (
          <button
            key={index}
            type="button"
            className={index === eggIndex ? 'picked' : ''}
            onClick={() => selectEgg(index)}
          >
            <img src={egg} alt="" />
            <span>{train.finish.break_egg_choose}</span>
          </button>
        ))}
      </div>
      {isRefused && (
        <Button size="large" shape="round" onClick={closeTrainFinish}>
          {ok}
        </Button>
      )}
    </div>
  )
}

const FRAMES = 24
const FRAME_TIME = 70
/** The frame in which the egg opens and shows what is in it. */
const OPEN = 14

/** The hammer strikes twice, the egg opens, and the patient sees the points, or a chick. */
export function BreakEgg({ points }: { points: number }) {
  const { ok, train } = useTexts()
  const [frame, setFrame] = useState(0)

  useEffect(() => {
    const breakAudio = new Audio(resource('music/breakegg.mp3'))
    const sound = setTimeout(() => breakAudio.play().catch(() => {}), 250)
    const film = setInterval(() => setFrame(shown => Math.min(shown + 1, FRAMES)), FRAME_TIME)
    return () => {
      clearTimeout(sound)
      clearInterval(film)
      breakAudio.pause()
    }
  }, [])

  return (
    <div className="egg-break">
      {frame < FRAMES ? <BreakingEgg frame={frame} /> : <div className="glow" />}
      {frame >= OPEN && (
        <div className="outcome">
          <img src={points > 0 ? egg : chick} alt="" />
          {points > 0 ? (
            <h2>
              {train.finish.break_egg_total} <b>+{points}</b>
            </h2>
          ) : (
            <h2>{train.finish.break_egg_no_egg}</h2>
          )}
          <Button size="large" shape="round" onClick={closeTrainFinish}>
            {ok}
          </Button>
          <small>{train.finish.break_egg_fighting}</small>
        </div>
      )}
    </div>
  )
}

/** The hammer's angle in each frame until the egg opens, in degrees, anticlockwise. */
const swing = [-10, -40, -60, -20, 25, 10, -15, -45, -60, -20, 25, 15, 0, -20]
const crack = 'M12 98 22 92 44 112 70 88 92 110 118 90 140 108 148 102'

function BreakingEgg({ frame }: { frame: number }) {
  const flight = Math.max(0, frame - OPEN)
  const half = (clip: string, y: number, angle: number) => (
    <g transform={`translate(0 ${y * flight}) rotate(${angle * flight} 80 100)`} opacity={1 - flight / 10}>
      <image href={egg} width="160" height="200" clipPath={`path('${crack} ${clip}')`} />
    </g>
  )
  return (
    <svg viewBox="-70 -50 300 300" aria-hidden="true">
      {half('H170 V-10 H-10 V98Z', -14, -5)}
      {half('H170 V210 H-10 V98Z', 10, 3)}
      {frame >= 4 && frame < OPEN && (
        <path
          d={crack}
          pathLength="13"
          strokeDasharray={`${frame - 3} 13`}
          fill="none"
          stroke="#8a4b00"
          strokeWidth="4"
        />
      )}
      {frame < OPEN && (
        <image href={hammer} x="110" y="-40" width="110" height="110" transform={`rotate(${-swing[frame]} 215 65)`} />
      )}
    </svg>
  )
}
