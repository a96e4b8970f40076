import { init } from '../../core/chart.ts'
import type { Texts } from '../../core/texts/cn.ts'

/** A curve is its range, then the sensitivity at each frequency: "middle,120,90,60,30,10". Empty if not measured. */
export interface Curves {
  dbmgd: string
  dbmgdr: string
  dbmgdl: string
}

/** For each range its frequencies, and the least and greatest normal sensitivity there. */
const ranges = new Map([
  ['low', { sf: [0.5, 1.25, 2, 2.75, 3.5], min: [30, 60, 50, 55, 50], max: [85, 100, 130, 160, 165] }],
  ['middle', { sf: [4, 6.5, 9, 11.5, 14], min: [50, 50, 50, 20, 10], max: [165, 165, 165, 120, 62] }],
  ['high', { sf: [16, 22, 28, 34, 40], min: [15, 10, 5, 5, 5], max: [80, 90, 65, 50, 40] }],
  ['allSpf', { sf: [0.5, 10.5, 20.5, 30.5, 40], min: [30, 20, 10, 5, 5], max: [85, 120, 90, 50, 40] }],
  ['default', { sf: [1.5, 3, 6, 12, 18], min: [35, 50, 50, 20, 5], max: [100, 170, 170, 120, 65] }],
])

/** The options of the chart, or nothing when no curve has a range that we know and a value. */
export function ContrastSensitivityChart(medical: Texts['medical'], { dbmgd, dbmgdr, dbmgdl }: Curves) {
  const { both, right, left, sfarr } = medical.dbmgdCharts
  const curves = [
    { text: dbmgd, name: both, color: '#1ef60a', symbol: 'circle' },
    { text: dbmgdr, name: right, color: '#ff0000', symbol: 'rect' },
    { text: dbmgdl, name: left, color: '#0000ff', symbol: 'diamond' },
  ].flatMap(({ text, ...look }) => {
    const [name, ...values] = (text || '').split(',')
    const range = ranges.get(name)
    return range && values.some(Boolean) ? { ...look, range, data: range.sf.map((_, k) => Number(values[k] ?? 0)) } : []
  })
  const last = curves.at(-1)
  if (!last) return

  const { sf, min, max } = last.range
  const edge = { type: 'line', stack: '正常', symbol: 'none', lineStyle: { width: 0.5, color: '#eee' } }
  const axisName = { nameLocation: 'middle', nameTextStyle: { fontSize: 14 }, axisLabel: { fontSize: 13 } }
  return {
    animation: false,
    color: curves.map(({ color }) => color),
    grid: { left: '5%', right: '4%', bottom: '8%', top: '3%', containLabel: true },
    legend: { left: '80%', top: 10, itemWidth: 8, textStyle: { fontSize: 13 }, data: curves.map(({ name }) => name) },
    xAxis: {
      ...axisName,
      type: 'category',
      name: sfarr,
      nameGap: 26,
      data: sf,
      axisTick: { show: false },
      axisLine: { onZero: false },
    },
    yAxis: {
      ...axisName,
      type: 'value',
      name: medical.dbmgd,
      nameGap: 36,
      min: -5,
      splitLine: { show: false },
      splitArea: { show: true, areaStyle: { color: ['rgba(250,250,250,0.3)', 'rgba(200,200,200,0.7)'] } },
      axisLabel: { fontSize: 13, formatter: (value: number) => (value < 0 ? '' : String(value)) },
    },
    series: [
      ...curves.map(({ name, color, symbol, data }) => ({
        type: 'line',
        name,
        data,
        symbol,
        symbolSize: 8,
        lineStyle: { width: 3, color },
      })),
      // The chart adds the upper limit's values to the lower limit's, and fills the range between both.
      { ...edge, name: '最低', data: min },
      {
        ...edge,
        name: '最高',
        data: max.map((limit, k) => limit - min[k]),
        areaStyle: { color: 'rgba(16,16,16,0.7)' },
      },
    ],
  }
}

/** The size of the chart's picture on paper, in CSS pixels. */
export const chartSize = { width: 450, height: 300 }

export function chartPicture(medical: Texts['medical'], curves: Curves) {
  const options = ContrastSensitivityChart(medical, curves)
  if (!options) return
  const chart = init(document.createElement('div'), null, chartSize)
  chart.setOption(options)
  const picture = chart.getDataURL()
  chart.dispose()
  return picture
}
