import type { Texts } from '../player/core/game-info.ts'
import { texts } from './texts.ts'

/** What patients call the figure of each family of patterns. */
const figures: Record<string, Texts> = {
  dqjccj: texts('阶梯斜纹', 'Stepped stripes'),
  fbqpg: texts('棋盘格', 'Chequerboard'),
  fbts: texts('条栅', 'Stripes'),
  fbtxy: texts('圆环', 'Rings'),
  gabor: texts('Gabor 光栅', 'Gabor grating'),
  htckcj: texts('错列短线', 'Staggered bars'),
  hx: texts('圆环与辐条', 'Rings and spokes'),
  lmvgs: texts('飞镖盘', 'Dartboard'),
  lpgcj: texts('扇形圆环', 'Ring sectors'),
  pcbcj: texts('圆与椭圆', 'Circles and ellipses'),
  qpgfkspcj: texts('十字棋盘格', 'Crossed chequerboard'),
  qpgykspcj: texts('圆点棋盘格', 'Dotted chequerboard'),
  sjhcj: texts('八角星', 'Eight-pointed star'),
  txwjcj: texts('五角星', 'Five-pointed star'),
  wxxmcj: texts('角块棋盘格', 'Cornered chequerboard'),
  xybcj: texts('靶心棋盘格', 'Target chequerboard'),
  zxbcj: texts('涡旋射线', 'Swirling rays'),
  zxdjtscj: texts('渐变方格', 'Shaded squares'),
  zxgbcj: texts('光斑', 'Spots of light'),
  zxgscj: texts('光点与十字', 'Lights and crosses'),
  zxts: texts('渐变条栅', 'Shaded stripes'),
  zxtxy: texts('渐变圆环', 'Shaded rings'),
}

/** The name of a pattern's figure. The pattern's family is its id up to the first digit or underscore. */
export const figureOf = (id: string) => figures[id.split(/[\d_]/)[0]]
