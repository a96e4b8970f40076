import type { Plugin } from 'vite'
import { demonstration } from './settings.ts'

/** A clinic's release must not be built with settings of the demonstration. */
export function clinicSettings(): Plugin {
  return {
    name: 'clinic-settings',
    apply: 'build',
    configResolved({ env }) {
      const missing = env.VITE_SERVICE ? Object.keys(demonstration).filter(name => !env[name]) : []
      if (missing.length) throw new Error(`With VITE_SERVICE these settings are needed as well: ${missing.join(', ')}`)
    },
  }
}
