import { acuitySteps, placeOf } from '../../core/acuity.ts'
import { EmptyList } from '../../core/EmptyList.tsx'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { Curve } from './Curve.tsx'

export function EyesightCurve() {
  const { improve, empty } = useTexts()
  const { tab, eyesight_l, eyesight_r, treatment } = improve.eyeSight
  const { data, hasFailed } = useAnswer(ApiClient.getSightUpStat)
  if (hasFailed) return <EmptyList more={empty.loadFail} />
  if (!data) return null

  const left = data.map(({ l_jzsl }) => placeOf(l_jzsl))
  const right = data.map(({ r_jzsl }) => placeOf(r_jzsl))
  const labels = data.map(({ period }) => `${treatment}${period || ''}`)
  const places = [...left, ...right].filter(place => place !== undefined)
  const range = places.length && {
    min: Math.max(0, Math.min(...places) - 1),
    max: Math.min(acuitySteps.length - 1, Math.max(...places) + 1),
  }
  const value = (place?: number) => (place === undefined ? '' : acuitySteps[place])

  return (
    <Curve
      title={tab}
      labels={labels}
      height={{ type: 'category', data: acuitySteps, boundaryGap: false, ...range }}
      lines={[
        { name: eyesight_l, color: '#38BB54', points: left },
        { name: eyesight_r, color: '#FFCD2E', points: right, isBelow: true },
      ]}
      bubble={k => `${labels[k]}<br/>
        <i style="color: #00823B">●</i> ${eyesight_l}：${value(left[k])}<br/>
        <i style="color: #FFCD2E">●</i> ${eyesight_r}：${value(right[k])}`}
    />
  )
}
