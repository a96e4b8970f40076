import type { OrderRecord } from '../client/core/records.ts'
import type { Language } from '../player/core/languages.ts'
import type { Patient } from './patients.ts'

/** What the clinic remembers of a patient, one file for each. */
export interface Chart {
  /** What has changed since the patient's row in patients.ts was written. */
  changes: Partial<Patient>
  /** The password of a running login, empty when there is none. */
  key: string
  sessions: Session[]
  /** The last day whose sessions are written down. */
  day: string
  /** A golden egg waits to be broken. */
  eggWaits: boolean
  eggs: { time: number; points: number }[]
  readNotices: string[]
  /** What golden eggs were spent on, oldest first; not there before somebody has asked. */
  orders?: Order[]
  /** The fields that the last one came with, as JSON. */
  lastOrder?: string
  /** What the patient has asked customer service, oldest first. */
  questions?: Asked[]
  /** What the patient thinks of the program. */
  opinions?: string[]
  /** How the service misbehaves towards this patient, by path or '*'. */
  trouble: Record<string, Trouble>
}

/** What decides which games and patterns a patient gets, and for which eye. */
export type Prescription = Pick<Patient, 'train_type' | 'train_eye' | 'games' | 'patterns'>

/** Keeps the prescription that it began with; those in old charts go by the patient's current one. */
export interface Session extends Partial<Prescription> {
  /** Seconds since 1970, like `end`, which a session has only when it was trained to its end. */
  start: number
  end?: number
  /** Seconds */
  trained: number
  score: number
  precision: number
  /** The earlier course that it was part of; without it, it belongs to the current one. */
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
 * Answers after so many milliseconds; takes nothing in; takes it in and loses the answer; refuses; ends the login. Fields
 * are said in place of the true ones, or left out where they're null.
 */
export type Trouble = number | 'down' | 'lost' | 'refused' | 'ended' | Record<string, unknown>

/** A patient's call, and what there is to answer it with. */
export interface Visit {
  patient: Patient
  /** Changed at once or not at all: once a call waits for something, the chart is closed. */
  chart: Chart
  fields: Record<string, unknown>
  language: Language
}
