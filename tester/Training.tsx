import { Button, Input, message, Select } from 'antd'
import { useCallback, useState } from 'react'
import { trainingType } from '../player/core/training-types.ts'
import { Choice } from './Choice.tsx'
import { type Game, type Pattern, useCatalogue, useParameters } from './catalogue.ts'
import { eyesights, patternTypes, patternTypesFor } from './choices.ts'
import { touchDevice } from './device.ts'
import { Field } from './Field.tsx'
import { Pick } from './Pick.tsx'
import type { Run } from './run.ts'
import { type Ask, askList } from './service.ts'

interface Props {
  ask: Ask
  isStaff: boolean
  train_type: number
  product_id: string
  onStart(run: Run): void
}

const places = [0, 1, 2]
const patternNames = ['模式一', '模式二', '模式三']

/** Lets people choose games of a training type and the patterns beneath them, and start the run. */
export function Training({ ask, isStaff, train_type, product_id, onStart }: Props) {
  const { pattern } = trainingType(train_type)
  const offered = pattern ? patternTypesFor[pattern] : []
  const [pattern_type, setPatternType] = useState(offered[0])
  const [sights, setSights] = useState([0, 0, 0])

  const loadGames = useCallback(
    () =>
      askList<Game>(ask, 'game', { groupid: train_type, support_touch: touchDevice ? 1 : 0, productid: product_id }),
    [ask, train_type, product_id],
  )
  const loadPatterns = useCallback(async () => {
    if (!pattern_type) return []
    const patterns = await askList<Pattern>(ask, 'pattern', { groupid: pattern_type, productid: product_id })
    if (patterns) setSights([6, 6, 6])
    return patterns
  }, [ask, pattern_type, product_id])

  const games = useCatalogue(loadGames)
  const patterns = useCatalogue(loadPatterns)
  const parameters = useParameters(ask, patterns.chosen)
  const rates = places.map(place => parameters[place]?.[sights[place] - 1])

  /** Sets the eyesight of one row, and of all rows that have none yet. */
  const chooseSight = (place: number, sight: number) =>
    setSights(sights.map((old, k) => (k === place ? sight : old || sight)))

  function start(debug: boolean) {
    if (offered.length && sights.includes(0)) return message.error('请选择视力')
    onStart({
      debug,
      bad_eyesight: sights[0],
      game_filename: games.chosen.map(({ sname }) => sname),
      game_name: games.chosen.map(({ lname }) => lname),
      game_help: games.chosen.map(({ help }) => help),
      pattern_filename: patterns.chosen.map(({ sname }) => sname),
      pattern_para: patterns.chosen.map(({ parameter_json }, place) => {
        const rate = rates[place]
        // A pattern without a table of rates keeps the frequencies in its `parameter_json`.
        return {
          ...JSON.parse(parameter_json),
          ...(rate && { frequency1: rate.timerate, frequency2: rate.spatialrate }),
        }
      }),
    })
  }

  const pickPattern = (place: number) => (
    <Pick
      key={place}
      name={patternNames[place]}
      from={patterns}
      place={place}
      onChange={() => chooseSight(place, sights[place])}
    />
  )
  const isReady =
    games.chosen.length > 0 && (!offered.length || patterns.chosen.length > 0) && !parameters.includes(undefined)
  const startButton = { size: 'large', disabled: !isReady } as const

  return (
    <>
      <Field label="训练项目：" span={3}>
        {places.map(place => (
          <Pick key={place} name={`训练项目${place + 1}`} from={games} place={place} />
        ))}
      </Field>
      <Field label="模式类型：" span={3}>
        <Choice
          options={patternTypes.map(type => ({ ...type, disabled: !offered.includes(type.value) }))}
          value={pattern_type}
          onChange={type => setPatternType(type)}
        />
      </Field>
      {isStaff ? (
        places.map(place => (
          <Field key={place} label={`${patternNames[place]}：`} span={3}>
            {pickPattern(place)}
            <Select
              aria-label={`${patternNames[place]}的视力`}
              options={eyesights}
              value={sights[place]}
              disabled={!offered.length}
              onChange={sight => chooseSight(place, sight)}
            />
            <Input prefix="时间频率" value={rates[place]?.timerate ?? ''} readOnly />
            <Input prefix="空间频率" value={rates[place]?.spatialrate ?? ''} readOnly />
          </Field>
        ))
      ) : (
        <Field label="刺激模式：" span={3}>
          {places.map(pickPattern)}
        </Field>
      )}
      <div className="start">
        <Button {...startButton} type="primary" onClick={() => start(false)}>
          开始测试
        </Button>
        {isStaff && (
          <>
            <Button {...startButton} onClick={() => start(true)}>
              调试模式
            </Button>
            <small>训练中点击屏幕底边，可提前结束</small>
          </>
        )}
      </div>
    </>
  )
}
