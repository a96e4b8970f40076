import type { ComponentType } from 'react'

export type Page = () => Promise<{ default: ComponentType }>

/** The pages inside the frame. */
export const pages: Record<string, Page> = {
  index: () => import('./session/home/index.tsx'),
  baike: () => import('./pages/baike/index.tsx'),
  bbs: () => import('./pages/bbs/index.tsx'),
  bill: () => import('./pages/bill/index.tsx'),
  exchange: () => import('./pages/mall/Exchange.tsx'),
  mall: () => import('./pages/mall/index.tsx'),
  medicalRec: () => import('./pages/medicalRec/index.tsx'),
  improve: () => import('./pages/improve/index.tsx'),
  orderDetail: () => import('./pages/mall/OrderDetail.tsx'),
  notice: () => import('./pages/notice/index.tsx'),
  personalInfo: () => import('./pages/personalInfo/index.tsx'),
  pointsDetail: () => import('./pages/mall/PointsDetail.tsx'),
  rank: () => import('./pages/rank/index.tsx'),
  setting: () => import('./pages/settings/index.tsx'),
  sysInfo: () => import('./pages/sysInfo/index.tsx'),
  trainRec: () => import('./pages/trainRec/index.tsx'),
  trainReport: () => import('./pages/trainReport/index.tsx'),
}
