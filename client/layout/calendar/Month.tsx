import type { DayRecord } from '../../core/records.ts'
import { useTexts } from '../../core/texts/index.ts'
import goldenEgg from '../../pictures/golden-egg.svg'
import type { Cell } from './days.ts'

/** ✓✓ for two trainings, ✓ for the day's only one, ½ for one of two. */
function mark({ already, remain }: DayRecord) {
  if (already === 2) return '✓✓'
  if (already === 1) return { 0: '✓', 1: '½' }[remain]
}

function look({ isInMonth, isPast, hasBegun, already }: Cell, week: Cell[], weekday: number) {
  const classes = [isInMonth ? 'in-month' : 'out-of-month']
  if (already > 0) {
    classes.push('trained')
    if (week[weekday - 1]?.already > 0) classes.push('joined-left')
    if (week[weekday + 1]?.already > 0) classes.push('joined-right')
  } else if (isPast && hasBegun) classes.push('missed')
  return classes.join(' ')
}

export function Month({ weeks }: { weeks: Cell[][] }) {
  const { calendar: texts } = useTexts()
  const headings = [
    texts.week_sun,
    texts.week_mon,
    texts.week_tue,
    texts.week_wed,
    texts.week_thu,
    texts.week_fri,
    texts.week_sat,
  ]
  return (
    <table>
      <thead>
        <tr>
          {headings.map(heading => (
            <th key={heading}>
              <span>{heading}</span>
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {weeks.map(week => (
          <tr key={week[0].day.valueOf()}>
            {week.map((cell, weekday) => (
              <td key={cell.day.valueOf()} className={look(cell, week, weekday)}>
                {cell.doublesEggs ? (
                  <span className="double">
                    <img src={goldenEgg} alt="" />
                    <em>{texts.double_eggs}</em>
                  </span>
                ) : (
                  <span>{cell.day.date()}</span>
                )}
                {cell.isInMonth && <i>{mark(cell)}</i>}
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  )
}
