import type { BillRecord } from '../client/core/records.ts'
import type { Visit } from './chart.ts'
import { trainedIn } from './progress.ts'

/** Prices of courses of treatment, which take turns: every third course is a present. */
const offers = [
  { amount: 80, totalprice: '1680.00', groupid: 0 },
  { amount: 80, totalprice: '1380.50', groupid: 0 },
  { amount: 80, totalprice: '0.00', groupid: 1 },
]

/** Each course of treatment is booked on the morning of its first day. */
export const bills = ({ patient, chart }: Visit): Record<keyof BillRecord, number | string>[] =>
  Array.from({ length: patient.isNew ? 0 : patient.period }, (_, k) => ({
    ...offers[k % 3],
    period: 1,
    addtime: trainedIn(k + 1, patient, chart)[0].start - 26_000,
  }))
