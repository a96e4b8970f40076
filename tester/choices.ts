import { type GradeIcon, gradeIcons } from '../player/core/grade-icons.ts'
import type { TrainingNumber } from '../player/core/training-types.ts'

const choices = <const Value extends string | number>(...pairs: [value: Value, label: string][]) =>
  pairs.map(([value, label]) => ({ value, label }))

const trainings: Record<TrainingNumber, string> = {
  1: '精细刺激训练',
  2: '视觉技巧训练',
  3: '双眼视功能训练（同时视A）',
  4: '双眼视功能训练（同时视B）',
  5: '双眼视功能训练（融合功能训练）',
  6: '双眼视功能训练（立体视训练）',
  7: 'Gabor训练',
  8: '对比敏感度训练',
  9: '信息提取训练',
}

const icons: Record<GradeIcon, string> = { star: '星星', heart: '红心', flower: '花', diamond: '钻石' }

/** The settings of a run. The first of the `choices` is the default. */
export const fields = {
  product_id: { label: '规格型号：', choices: choices(['3', 'VX-300'], ['2', 'VX-200'], ['1', 'VX-100、VX-110']) },
  game_lang: { label: '语言：', choices: choices(['cn', '简体'], ['tw', '繁体'], ['en', '英文']) },
  grade_down_music: { label: '降级音效：', choices: choices(['1', '开'], ['0', '关']) },
  care_mode: { label: '关怀模式：', choices: choices(['1', '开'], ['0', '关']) },
  game_renderer: { label: '渲染：', choices: choices(['WebGL', 'WebGL'], ['Canvas', 'Canvas']) },
  train_type: {
    label: '模块：',
    choices: choices(...Object.entries(trainings).map(([type, name]): [number, string] => [Number(type), name])),
  },
  bad_eye: { label: '弱视眼：', choices: choices([0, '双眼'], [1, '左眼'], [2, '右眼']) },
  train_count: { label: '训练次数：', choices: choices([1, '1次'], [2, '2次']) },
  game_grade_icon: {
    label: '升级图标：',
    choices: choices(...gradeIcons.map((icon, number): [number, string] => [number, icons[icon]])),
  },
  game_is_easy: { label: '难度：', choices: choices([0, '正常'], [1, '简单']) },
  game_precision: { label: '项目精度：', choices: choices([1, '1'], [2, '2'], [3, '3'], [4, '4'], [5, '5']) },
  game_ratio: { label: '画质：', choices: choices(['2', '高清'], ['1', '标准']) },
  game_3d: { label: '3D模式：', choices: choices([0, '红蓝'], [1, '偏振光'], [2, '3D']) },
}

type Fields = typeof fields
export type Settings = { [Name in keyof Fields]: Fields[Name]['choices'][number]['value'] }

export const firstChoices = Object.fromEntries(
  Object.entries(fields).map(([name, { choices }]) => [name, choices[0].value]),
) as unknown as Settings

export const patternTypes = choices([1, '中心注视刺激模式'], [3, '旁中心注视刺激模式'], [25, '分视刺激模式'])

/** The `patternTypes` that can be chosen, by the kind of pattern that a training type has beneath its games. */
export const patternTypesFor = { whole: [1, 3], split: [25] }

const steps = '0.1 0.12 0.15 0.2 0.25 0.3 0.4 0.5 0.6 0.7 0.8 0.9 1.0 1.2 1.5 2.0'.split(' ')

/** Eyesight by its code; with 0 none is chosen yet. */
export const eyesights = ['选择视力', ...steps].map((label, value) => ({ value, label }))
