import dayjs from 'dayjs'
import type { List } from '../client/core/answers.ts'
import type { MedicalRecord } from '../client/core/records.ts'
import type { Visit } from './chart.ts'
import { examinations } from './examinations.ts'
import { trainedIn } from './progress.ts'
import { texts } from './texts.ts'

const doctor = texts('沈静怡', 'Dr. Shen Jingyi')
const nurse = texts('方晓', 'Fang Xiao')

/** The clinic's findings, the latest examination first: the eyes learn to work together. */
const findings = [
  {
    together: { tskjc1: 1, rxtfk: 6, rxtfc: 20, rsjdfk: 5, rsjdfc: 18, ljtstt: 200, ljtsjd: 400, ldtsjd: 800 },
    sensitivity: { strong: [150, 130, 95, 48, 22], weak: [125, 92, 58, 26, 9] },
    remark: texts(
      '矫正视力稳步提高，双眼已能同时注视并融合。\n继续每日训练，平时坚持戴镜。\n三个月后复查。',
      'The corrected eyesight is rising steadily, and both eyes now see together.\nKeep training every day, and wear the glasses all day.\nNext examination in three months.',
    ),
  },
  {
    together: { tskjc1: 1, rxtfk: 4, rxtfc: 12, rsjdfk: 3, rsjdfc: 10, ljtstt: 800, ljtsjd: -1, ldtsjd: -1 },
    sensitivity: { strong: [145, 126, 90, 45, 20], weak: [98, 70, 40, 15, 4] },
    remark: texts('融合功能开始恢复，继续训练。', 'Fusion is coming back. Keep training.'),
  },
  {
    together: { tskjc1: 2, rxtfk: -1, rxtfc: -1, rsjdfk: -1, rsjdfc: -1, ljtstt: 0, ljtsjd: -1, ldtsjd: -1 },
    remark: texts('弱视眼不再被抑制，继续训练。', 'The weak eye is no longer suppressed. Keep training.'),
  },
  {
    together: { rxtfk: -1, rxtfc: -1, rsjdfk: -1, rsjdfc: -1, ljtstt: 0, ljtsjd: -1, ldtsjd: -1 },
    remark: texts('开始训练，每日遮盖健眼两小时。', 'Training begins. Cover the good eye for two hours a day.'),
  },
]

const curve = (values?: number[]) => (values ? `middle,${values}` : '')

/** The record of each examination, oldest first. */
export function caseHistory({ patient, chart, language }: Visit) {
  const all = examinations(patient)
  const content = all.map(({ period, right, left }, place) => {
    const since = all.length - 1 - place
    const { together, sensitivity, remark } = findings[since] ?? findings.at(-1)!
    const begun = dayjs.unix(trainedIn(period, patient, chart)[0].start)
    // The last course has two examinations: as it began, and a month later.
    const day = since === 0 ? begun.add(30, 'day') : begun
    const isRightWeak = right <= left
    const isLeftWeak = left <= right
    // The code of the eye that the brain suppresses: 3 right, 4 left, 5 each in turn.
    const suppressed = isLeftWeak ? (isRightWeak ? 5 : 4) : 3
    const { strong, weak } = sensitivity ?? {}
    return {
      dName: doctor[language],
      nName: nurse[language],
      addtime_str: day.format('YYYY-MM-DD'),
      period,
      ...eye('r', right, left, since),
      ...eye('l', left, right, since),
      ygstj: place === 0 ? 1 : 2,
      ygstj2: '',
      dbmgd: curve(strong?.map(value => value + 12)),
      dbmgdr: curve(isRightWeak ? weak : strong),
      dbmgdl: curve(isLeftWeak ? weak : strong),
      ...together,
      tskjc1: together.tskjc1 ?? suppressed,
      tskjc2: isLeftWeak ? 1 : 2,
      tsypcsp: since + 1,
      tsypccz: 0,
      yw: 1,
      ywxq: '',
      yqzc: 0,
      remark: remark[language],
    }
  })
  return { total: content.length, content } satisfies List<Record<keyof MedicalRecord, number | string>>
}

function eye<Side extends 'r' | 'l'>(side: Side, acuity: number, other: number, since: number) {
  const isWeak = acuity <= other
  const found = {
    lysl: acuity - (isWeak ? 3 : 1),
    lyslfj: '',
    jzsl: acuity,
    jzslfj: isWeak && since % 2 === 0 ? '+2' : '',
    qm: ((isWeak ? 3.75 : 1.25) + since / 4).toFixed(2),
    zm: isWeak ? '-0.75' : '0',
    zx: isWeak ? 175 : 0,
    zsxz: isWeak && since > 1 ? 2 : 1,
    rsxz: acuity === other ? 2 : isWeak ? 3 : 1,
    bnz: 1,
  }
  return Object.fromEntries(Object.entries(found).map(([name, value]) => [`${side}_${name}`, value])) as {
    [Name in keyof typeof found as `${Side}_${Name}`]: (typeof found)[Name]
  }
}
