import { acuityOf } from '../../core/acuity.ts'
import type { Texts } from '../../core/texts/cn.ts'

/**
 * The clinic's number for a finding, perhaps as text. It's empty if the clinic hasn't entered anything: where 0 stands
 * for "none" that counts as 0, else there is no finding.
 */
export type Code = number | string

type Medical = Texts['medical']

/** An acuity with its value on the five-point scale, if that scale has a step for it. */
export function acuityText(code: Code) {
  const acuity = acuityOf(code)
  const hasStep = Number(acuity) >= 0.1 && acuity !== '0.7' && acuity !== '0.9'
  return hasStep ? `${acuity}(${(5 + Math.log10(Number(acuity))).toFixed(1)})` : acuity
}

const nameOf = (names: Record<number, string>, code: Code) => names[Number(code)] ?? ''

/** Some clinics write a plus themselves. */
const withoutPlus = (value: Code) => String(value).trim().replace(/^\+/, '')

const signed = (value: Code) => (Number(value) > 0 ? `+${withoutPlus(value)}` : `${value}`)

/** The drug that widened the pupils; for code 100 it's `ygstj2`. */
export function stFilter({ noSt, stj, stjName }: Medical, ygstj: Code, ygstj2: string) {
  if (Number(ygstj) === 0) return noSt
  const { atp, fstbka, tbka, xtzhyg, mdl, tpxa, hwt } = stjName
  const name = nameOf({ 1: atp, 2: fstbka, 3: tbka, 4: xtzhyg, 5: mdl, 6: tpxa, 7: hwt, 100: ygstj2 }, ygstj)
  return name || Number(ygstj) === 100 ? `${stj}：${name}` : ''
}

/** The glasses for one eye: sphere, cylinder and its axis. */
export function ygFilter({ noQgDegree }: Medical, sphere: Code, cylinder: Code, axis: Code) {
  const parts = []
  if (Number(sphere) !== 0) parts.push(`${signed(sphere)}DS`)
  if (Number(cylinder) !== 0) parts.push(`${signed(cylinder)}DC${axis === '' ? '' : ` × ${axis}°`}`)
  return parts.join(' / ') || noQgDegree
}

/** Where the eye fixates. */
export const zsFilter = ({ zsName: { zxzs, pzxzs, hbzs, zbzs } }: Medical, code: Code) =>
  nameOf({ 1: zxzs, 2: pzxzs, 3: hbzs, 4: zbzs }, code)

/** The result of Worth's four-dot test. */
export const tskjcFilter = ({ none, skd: { normal, fs, yyyz, zyyz, jtyz } }: Medical, tskjc1: Code) =>
  nameOf([none, normal, fs, yyyz, zyyz, jtyz], tskjc1)

/** The dominant eye: 1 is the right one. */
export const mainEyeFilter = ({ righteye, lefteye }: Medical, tskjc2: Code) =>
  tskjc2 === '' ? '' : Number(tskjc2) === 1 ? righteye : lefteye

/** Angles that have a value, by their names. */
const angles = ({ degree }: Medical, values: Record<string, string | false>) =>
  Object.entries(values)
    .flatMap(([name, value]) => (value ? `${name}：${value}${degree}` : []))
    .join('，')

/** Perceptual eye position. */
export const pcFilter = (medical: Medical, tsypcsp: Code, tsypccz: Code) =>
  angles(medical, { [medical.pc.sppc]: signed(tsypcsp), [medical.pc.czpc]: signed(tsypccz) })

/** Where the eyes couldn't be measured the clinic enters -1, or nothing. */
export const isMeasured = (range: Code) => Number.parseFloat(String(range)) >= 0

/** How far the eyes can turn out and in, and still fuse random dots. */
export const pointRhFilter = (medical: Medical, apart: Code, together: Code) =>
  angles(medical, {
    [medical.fkfw]: isMeasured(apart) && `-${withoutPlus(apart)}`,
    [medical.fcfw]: isMeasured(together) && `+${withoutPlus(together)}`,
  })

const whole = (value: Code) => Number.parseInt(String(value), 10).toFixed(2)

/** How far the eyes can turn out and in, and still see a single line; in whole degrees. */
export const xtrhFilter = (medical: Medical, rxtfk: Code, rxtfc: Code) =>
  pointRhFilter(medical, whole(rxtfk), whole(rxtfc))

/** Stereopsis, in seconds of arc. 0 and -1 mean that it wasn't measured, as an empty text does. */
export const ltsFilter = ({ minutes }: Medical, seconds: Code) =>
  Number(seconds) <= 0 ? '' : `${Number(seconds) === 800 ? '>=' : ''}${seconds}${minutes}`

const isAmblyopia = (group: Code) => Number(group) === 0 || Number(group) === 1

/** Amblyopia, squint or tiredness. */
export const typeFilter = ({ rsType, xsType, splType }: Medical, group: Code) =>
  nameOf([rsType, rsType, '', xsType, splType], group)

/** The kind of amblyopia, squint or tiredness. */
export function rsFilter({ rsName, xsName, splName }: Medical, group: Code, code: Code) {
  const amblyopia = ['', rsName.slzc, rsName.qgbzxrs, rsName.qgccxrs, rsName.xsxrs, rsName.xjbdxrs]
  const squint = ['', xsName.innerXs, xsName.outXs, xsName.topXs, xsName.bottomXs, xsName.normalPosition]
  const tiredness = ['', splName.qgbzxspl, splName.lsxspl, splName.jxspl, splName.zyxspl]
  return nameOf([amblyopia, amblyopia, [], squint, tiredness][Number(group)] ?? [], code)
}

/** Eye position: with amblyopia from the code `yw` and the details `ywxq`, with a squint from the details alone. */
export function ywFilter({ hasXs, nochoose, xsName }: Medical, group: Code, yw: Code, ywxq: string) {
  if (Number(group) === 3) return ywxq
  if (!isAmblyopia(group)) return ''
  if (Number(yw) === 0) return ywxq
  const { normalPosition, innerXs, outXs, topXs, bottomXs } = xsName
  const kind = nameOf({ 2: nochoose, 3: innerXs, 4: outXs, 5: topXs, 6: bottomXs }, yw)
  const position = Number(yw) === 1 ? normalPosition : `${hasXs}：${kind}`
  return ywxq ? `${position} (${ywxq})` : position
}

/** Nystagmus. */
export const yqFilter = ({ none, have, yqzcName: { spzc, czzc, xzzc, xxzc, hhzc } }: Medical, code: Code) =>
  nameOf([none, have, spzc, czzc, xzzc, xxzc, hhzc], code)

/** Cataracts. */
export const bnzFilter = ({ none, Preoperative, Postoperative }: Medical, code: Code) =>
  nameOf(['', none, Preoperative, Postoperative], code)
