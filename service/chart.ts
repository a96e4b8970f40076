import type { OrderRecord } from '../client/core/records.ts'
import type { Language } from '../player/core/languages.ts'
import type { Patient } from './patients.ts'

/** What the clinic remembers of a patient, one file for each. */
export interface Chart {
  /** Changes to the patient's row in patients.ts. */
  changes: Partial<Patient>
  /** The password of a running login, empty when there is none. */
  key: string
  sessions: Session[]
  /** The last day that `sessions` covers, such as 20240110. */
  day: string
  /** A golden egg waits to be broken. */
  eggWaits: boolean
  eggs: { time: number; points: number }[]
  readNotices: string[]
  /** What golden eggs were spent on, oldest first; undefined until somebody asks. */
  orders?: Order[]
  /** The fields of the call that made the last order, as JSON. */
  lastOrder?: string
  /** What the patient has asked customer service, oldest first. */
  questions?: Asked[]
  /** What the patient thinks of the program. */
  opinions?: string[]
  /** How the service misbehaves towards this patient, by the path of a call, or by '*' for all. */
  trouble: Record<string, Trouble>
}

/** What decides which games and patterns a patient gets, and for which eye. */
export type Prescription = Pick<Patient, 'train_type' | 'train_eye' | 'games' | 'patterns'>

/** Keeps the prescription that it began with. Old charts lack it: there the patient's current one counts. */
export interface Session extends Partial<Prescription> {
  /** Seconds since 1970, like `end`, which a session has only when it was trained to its end. */
  start: number
  end?: number
  /** Seconds */
  trained: number
  score: number
  precision: number
  /** The number of the session's course of treatment, if that isn't the current one. */
  period?: number
  /** What the player recorded of each game. */
  report?: unknown
}

/** Where a parcel goes. */
type Recipient = Pick<OrderRecord, 'contact_name' | 'contact_number' | 'province' | 'city' | 'county' | 'contact_addr'>

export interface Order extends Recipient {
  /** Seconds since 1970 */
  time: number
  gid: string
}

/** A question as a patient has sent it, HTML in `content`. */
export interface Asked {
  /** Seconds since 1970 */
  time: number
  title: string
  content: string
}

/**
 * A number is the answer's delay in milliseconds. 'down' takes no call, 'lost' takes it and loses the answer, 'refused'
 * refuses it, 'ended' ends the login. A record replaces fields of the answer; null leaves a field out.
 */
export type Trouble = number | 'down' | 'lost' | 'refused' | 'ended' | Record<string, unknown>

/** A patient's call, and what there is to answer it with. */
export interface Visit {
  patient: Patient
  /** Change it before the first `await`: the chart is saved then, and later changes are lost. */
  chart: Chart
  fields: Record<string, unknown>
  language: Language
}
