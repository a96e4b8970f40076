import { md5 } from '@noble/hashes/legacy.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

const digest = (text: string) => bytesToHex(md5(utf8ToBytes(text)))

/** Derives the password that is sent in place of the typed one. */
export const loginPassword = (username: string, password: string, salt: string) =>
  digest(digest(password) + username + salt).slice(6, 22)
