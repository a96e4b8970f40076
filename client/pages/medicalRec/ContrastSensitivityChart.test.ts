import { expect, test } from 'vitest'
import { cn } from '../../core/texts/cn.ts'
import { ContrastSensitivityChart } from './ContrastSensitivityChart.ts'

const chart = (curves: object) => ContrastSensitivityChart(cn.medical, { dbmgd: '', dbmgdr: '', dbmgdl: '', ...curves })

const lines = (curves: object) => chart(curves)?.series.map(({ name, data }) => [name, ...data])

test('the band of normal values belongs to the last curve that was measured', () => {
  const low = { dbmgd: 'low,10,20', dbmgdr: 'middle,120,90,,30,10' }
  expect(lines(low)).toEqual([
    ['双眼', 10, 20, 0, 0, 0],
    ['右眼', 120, 90, 0, 30, 10],
    ['最低', 50, 50, 50, 20, 10],
    ['最高', 115, 115, 115, 100, 52],
  ])
  expect(chart(low)).toMatchObject({ color: ['#1ef60a', '#ff0000'], xAxis: { data: [4, 6.5, 9, 11.5, 14] } })
})

test('a curve without values or of an unknown range is left out', () => {
  expect(lines({ dbmgd: 'ultra,1,2,3,4,5', dbmgdl: 'high,1,2,3,4,5,6' })?.[0]).toEqual(['左眼', 1, 2, 3, 4, 5])
  expect(chart({ dbmgd: 'ultra,1,2,3,4,5', dbmgdr: 'low,,,,,' })).toBeUndefined()
})
