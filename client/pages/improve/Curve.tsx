import { useEffect, useEffectEvent, useRef } from 'react'
import { type EChartsType, init } from '../../core/chart.ts'
import { useRem } from '../../core/Theme.tsx'

export interface Line {
  name: string
  color: string
  /** The points' heights. On an axis that shows names, a height is the place of a name. */
  points: (number | undefined)[]
  /** Drawn beneath the other lines, and wider, so that it still shows where they run alike. */
  isBelow?: boolean
  smooth?: number
}

export interface CurveProps {
  title: string
  /** The points' names along the bottom. `isWritten` picks those that are shown. */
  labels: (string | number)[]
  isWritten?(point: number): boolean
  /** Options of the vertical axis. */
  height: object
  lines: Line[]
  /** The text of the bubble over a point, as markup. */
  bubble(point: number): string
}

/** Pixels between a point of the curve and the bubble that explains it: room for the bubble's tail. */
const TAIL = 12
/** The width of the vertical axis's labels, in pixels. */
const AXIS = 62

/** Lines through a series of points. The point under the pointer has a bubble, and a single point always has one. */
export function Curve(props: CurveProps) {
  const rem = useRem()
  // The key makes a new drawing only if something in it has changed.
  return <Drawing key={JSON.stringify([props, rem])} {...props} rem={rem} />
}

function Drawing({ rem, ...props }: CurveProps & { rem: number }) {
  const box = useRef<HTMLDivElement>(null)
  const drawInto = useEffectEvent((chart: EChartsType) => draw(chart, props, rem))

  useEffect(() => {
    const chart = init(box.current!)
    const observer = new ResizeObserver(() => {
      chart.resize()
      drawInto(chart)
    })
    observer.observe(box.current!)
    return () => {
      observer.disconnect()
      chart.dispose()
    }
  }, [])

  return <div ref={box} className="curve" />
}

function draw(chart: EChartsType, { title, labels, isWritten, height, lines, bubble }: CurveProps, rem: number) {
  const isSingle = lines[0].points.length === 1
  const text = { fontSize: rem, fontFamily: getComputedStyle(document.body).fontFamily }
  const bare = { axisLine: { show: false }, axisTick: { show: false } }
  chart.setOption({
    // The title keeps clear of a single point's bubble: above it, and on the left if the point is in the middle.
    title: {
      text: title,
      left: labels.length === 1 ? 0 : 'center',
      top: isSingle ? 0 : '5%',
      textStyle: { ...text, fontSize: 1.5 * rem },
    },
    legend: { left: 'center', bottom: '5%', selectedMode: false, icon: 'roundRect', textStyle: text },
    grid: { left: AXIS + 8, right: 40, top: '20%', bottom: '18%' },
    xAxis: {
      type: 'category',
      data: labels,
      ...bare,
      axisLabel: {
        ...text,
        interval: isWritten,
        hideOverlap: true,
        showMinLabel: true,
        showMaxLabel: true,
      },
    },
    yAxis: {
      ...height,
      ...bare,
      // Each step has its line, also where there is no room for its name.
      axisLabel: { ...text, interval: 0, hideOverlap: true },
      splitLine: { show: true, lineStyle: { color: 'rgba(128, 128, 128, 0.12)' } },
    },
    series: lines.map(({ name, color, points, isBelow, smooth }) => ({
      type: 'line',
      name,
      data: points,
      color,
      smooth,
      z: isBelow ? 2 : 3,
      showSymbol: false,
      lineStyle: { width: isBelow ? 9 : 5, shadowColor: `${color}66`, shadowBlur: 10, shadowOffsetY: 20 },
    })),
    tooltip: {
      trigger: 'axis',
      alwaysShowContent: isSingle,
      className: 'bubble',
      backgroundColor: 'rgba(0, 0, 0, 0.8)',
      borderWidth: 0,
      padding: [0.4 * rem, 0.6 * rem],
      textStyle: { ...text, color: '#fff', lineHeight: 1.35 * rem },
      axisPointer: { type: 'line', lineStyle: { type: 'solid', width: 72, color: band(chart.getHeight()) } },
      formatter: ([{ dataIndex }]: { dataIndex: number }[]) => bubble(dataIndex),
      position(_mouse: unknown, [{ dataIndex }]: { dataIndex: number }[], box: HTMLElement, _: unknown, size: Size) {
        const highest = Math.max(...lines.map(({ points }) => points[dataIndex] ?? 0))
        const [x, y] = chart.convertToPixel({ gridIndex: 0 }, [dataIndex, highest])
        const [width, height] = size.contentSize
        // A bubble is centred over its point, but within the chart: near the ends only its tail follows the point.
        const left = Math.max(AXIS, Math.min(x - width / 2, size.viewSize[0] - width))
        box.style.setProperty('--tail', `${x - left}px`)
        return [left, y - TAIL - height]
      },
    },
  })
  // Shows a single point's bubble as if the patient pointed at it. Halfway up the chart this works even if the point
  // lies on its edge, or one eye has no value.
  if (isSingle) {
    const x = chart.convertToPixel({ xAxisIndex: 0 }, 0)
    chart.dispatchAction({ type: 'updateAxisPointer', x, y: chart.getHeight() / 2 })
  }
}

interface Size {
  contentSize: [number, number]
  viewSize: [number, number]
}

/** Colours the upright line at the pointer. Its box has no width, so SVG needs a gradient in the chart's own pixels. */
const band = (height: number) => ({
  type: 'linear',
  global: true,
  x: 0,
  y: 0,
  x2: 0,
  y2: height,
  colorStops: [
    { offset: 0, color: 'rgba(56, 187, 84, 0)' },
    { offset: 1, color: 'rgba(56, 187, 84, 0.2)' },
  ],
})
