import type { Counter } from '../core/game-info.ts'
import { tester } from '../core/host.ts'
import { LMV, type ReportRecord } from '../core/lmv.ts'
import { all, click, element, show } from './elements.ts'

/** How staff read a round: what each counter is called, and its unit. Some aren't shown. */
const labels: Record<'time' | 'duration' | 'score' | Counter, [label: string, unit?: string] | 'none'> = {
  time: ['开始时间：'],
  duration: ['持续时间：'],
  score: ['得分：'],
  target: ['目标：'],
  finish: ['完成：', '个'],
  unfinish: ['未完成：', '个'],
  right: ['正确：', '个'],
  c_right: ['最高连续正确：', '个'],
  wrong: ['错误：', '个'],
  remain: ['剩余：', '个'],
  rate: ['比率：'],
  chance: ['已用机会：'],
  u_time: ['用时：'],
  move: ['移动：'],
  green: ['绿鸡蛋：'],
  to_ground: ['落地：'],
  reset: ['重新开始：'],
  big: ['放大：'],
  small: ['缩小：'],
  step: ['步数：'],
  success: 'none',
  miss: 'none',
}

function blockOf({ name, upgrade, downgrade, details }: ReportRecord) {
  const sum = (key: 'score' | 'duration') => details.reduce((total, round) => total + (round[key] ?? 0), 0)
  const rounds = details.map(round => {
    const values = round as Record<string, unknown>
    const pieces = Object.entries(labels).map(([key, shown]) => {
      if (shown === 'none' || values[key] === undefined) return ''
      const [label, unit = ''] = shown
      return `${label}${values[key]}${unit}；`
    })
    return `级别${round.precision};${pieces.join('')}\n`
  })
  return [
    name,
    `训练得分：${sum('score')}；`,
    `训练时长：${sum('duration')}；`,
    `最高精度：${Math.max(0, ...details.map(round => round.precision ?? 0))}；`,
    `升级次数：${JSON.stringify(upgrade)}；`,
    `降级次数：${JSON.stringify(downgrade)}；`,
    `训练详情：`,
    `${rounds.join('')}\n`,
  ].join('\n')
}

/** Shows the whole report as one JSON text, but with real line breaks. */
function dealWithReportDataForTest() {
  const text = LMV.report_data.map(blockOf).join('')
  element('report-content').textContent = JSON.stringify(text).replaceAll('\\n', '\n')
}

export function initReportView() {
  const platform = tester()
  if (platform?.test_mode === 1) for (const box of all('.reportBtn')) box.hidden = true
  click('#showReport, #showReport2, #report-close', () => {
    if (!platform) return
    const opening = Boolean(element('report').hidden)
    if (opening) dealWithReportDataForTest()
    show('report', opening)
  })
}
