import { useEffect, useState } from 'react'
import { settings } from '../../core/settings.ts'

/** Accounts to try the demonstration clinic with: one to log in, one to reset its password. */
interface WaysIn {
  account: { username: string; password: string }
  reset: { username: string; mobile: string; code: string }
}

export function useWaysIn() {
  const [waysIn, setWaysIn] = useState<WaysIn>()
  useEffect(() => {
    if (!settings.isDemonstration) return
    fetch(`${settings.service}netserver/demo/ways-in`)
      .then(answer => answer.json())
      .then(setWaysIn, () => {}) // the login itself will say that the clinic can't be reached
  }, [])
  return waysIn
}

/** Takes up its room before `facts` have values, so that nothing on the page moves when they come. */
export const DemoStrip = ({ facts }: { facts: [name: string, value?: string][] }) =>
  settings.isDemonstration && (
    <p className="demo-strip">
      {facts.map(([name, value]) => (
        <span key={name}>
          {name}: <b>{value}</b>
        </span>
      ))}
    </p>
  )
