import { Select } from 'antd'
import { useState } from 'react'
import { useStore } from '../core/store.ts'
import { useTexts } from '../core/texts/index.ts'

interface Props {
  period: number
  onChange(period: number): void
}

const useCurrentCourse = () => useStore(state => state.userInfo.period)

/** The number of the course that a page shows: the current one until another is chosen, 0 if there has been none. */
export const useCourse = () => useState(useCurrentCourse())

/** Chooses one of the patient's courses of treatment, up to the current one. */
export function CourseSelect({ period, onChange }: Props) {
  const { period1, period2 } = useTexts().trainRec
  const current = useCurrentCourse()
  return (
    current > 0 && (
      <Select
        aria-label={`${period1}${period}${period2}`}
        value={period}
        onChange={onChange}
        popupMatchSelectWidth={false} // the list needs more room than the field: it shows the chosen course in bold
        options={Array.from({ length: current }, (_, k) => ({ value: k + 1, label: `${period1}${k + 1}${period2}` }))}
      />
    )
  )
}
