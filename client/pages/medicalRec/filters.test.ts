import { expect, it, vi } from 'vitest'
import { cn } from '../../core/texts/cn.ts'
import * as show from './filters.ts'

vi.stubGlobal('window', new EventTarget())

const { medical } = cn

it.each([
  [show.acuityText(-8), '0.01'],
  [show.acuityText(0), '0.09'],
  [show.acuityText('1'), '0.1(4.0)'],
  [show.acuityText(3), '0.15(4.2)'],
  [show.acuityText(10), '0.7'],
  [show.acuityText(12), '0.9'],
  [show.acuityText(13), '1.0(5.0)'],
  [show.acuityText(16), '2.0(5.3)'],
  [show.acuityText(17), ''],
  [show.stFilter(medical, '', ''), '未散瞳'],
  [show.stFilter(medical, '100', '阿托品凝胶'), '散瞳剂：阿托品凝胶'],
  [show.stFilter(medical, 100, ''), '散瞳剂：'],
  [show.stFilter(medical, 9, ''), ''],
  [show.ygFilter(medical, '-1.25', '-0.50', 180), '-1.25DS / -0.50DC × 180°'],
  [show.ygFilter(medical, 1.5, 0, 0), '+1.5DS'],
  [show.ygFilter(medical, '0.00', 0.75, 90), '+0.75DC × 90°'],
  [show.ygFilter(medical, '+1.25', ' +0.50', 90), '+1.25DS / +0.50DC × 90°'],
  [show.ygFilter(medical, '', '', ''), '无屈光度数'],
  [show.ygFilter(medical, '', '-0.50', ''), '-0.50DC'],
  [show.mainEyeFilter(medical, '1'), '右眼'],
  [show.mainEyeFilter(medical, 2), '左眼'],
  [show.mainEyeFilter(medical, ''), ''],
  [show.pcFilter(medical, 3, '0'), '水平偏差：+3度，垂直偏差：0度'],
  [show.pcFilter(medical, '', '-1'), '垂直偏差：-1度'],
  [show.pcFilter(medical, '+3', 2), '水平偏差：+3度，垂直偏差：+2度'],
  [show.xtrhFilter(medical, '5.7', 20), '分开范围：-5.00度，辐辏范围：+20.00度'],
  [show.pointRhFilter(medical, '', 18), '辐辏范围：+18度'],
  [show.pointRhFilter(medical, '+6', '+18'), '分开范围：-6度，辐辏范围：+18度'],
  [show.pointRhFilter(medical, -1, '-1'), ''],
  [show.ltsFilter(medical, '800'), '>=800秒'],
  [show.ltsFilter(medical, 0), ''],
  [show.rsFilter(medical, '1', 5), '形觉剥夺性弱视'],
  [show.rsFilter(medical, 3, 5), '正位'],
  [show.rsFilter(medical, 4, 3), '肌性视疲劳'],
  [show.rsFilter(medical, 2, 1), ''],
  [show.ywFilter(medical, 1, 4, '15°'), '有斜视：外斜视 (15°)'],
  [show.ywFilter(medical, 1, 1, ''), '正位'],
  [show.ywFilter(medical, 0, '', '15°'), '15°'],
  [show.ywFilter(medical, 3, 4, '交替性'), '交替性'],
  [show.bnzFilter(medical, '2'), '术前'],
])('the record shows "%s"', (shown, expected) => {
  expect(shown).toBe(expected)
})
