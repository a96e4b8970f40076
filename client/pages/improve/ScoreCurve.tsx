import { EmptyList } from '../../core/EmptyList.tsx'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { CourseSelect, useCourse } from '../../layout/CourseSelect.tsx'
import { Curve } from './Curve.tsx'

export function ScoreCurve() {
  const { improve, empty } = useTexts()
  const { tab, label, tooltip1, tooltip2, tooltip3 } = improve.score
  const [period, setPeriod] = useCourse()
  const { data, hasFailed } = useAnswer(ApiClient.getScoreStat)

  const course = data?.find(course => course.period === period)
  const scores = course?.score ? course.score.split(',').map(Number) : []
  const total = course?.total || scores.length
  return (
    <>
      <CourseSelect period={period} onChange={setPeriod} />
      {scores.length > 0 ? (
        <Curve
          title={tab}
          labels={Array.from({ length: total }, (_, k) => k + 1)}
          isWritten={k => isWritten(k, total)}
          height={{ type: 'value', min: 0 }}
          lines={[{ name: label, color: '#38BB54', points: scores, smooth: 0.3 }]}
          bubble={k => `<i style="color: #00823B">●</i> ${tooltip1}${k + 1}${tooltip2}${scores[k] || 0}${tooltip3}`}
        />
      ) : (
        (data || hasFailed) && <EmptyList more={hasFailed ? empty.loadFail : undefined} />
      )}
    </>
  )
}

/**
 * Whether a session's number is written below the curve: the first, every `gap`th after it, and the last, which no
 * other may touch. `gap` is the largest divisor of the total up to ten, or ten if there would be more than 25 gaps.
 */
function isWritten(k: number, total: number) {
  const gap = [10, 9, 8, 7, 6, 5, 4, 3, 2, 1].find(gap => total % gap === 0 && total / gap <= 25) ?? 10
  return k === total - 1 || (k % gap === 0 && total - k > gap / 2)
}
