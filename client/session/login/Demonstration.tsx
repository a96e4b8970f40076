import { useEffect, useState } from 'react'
import { settings } from '../../core/settings.ts'

/** What the demonstration clinic tells its visitors, since none of them has an account or a phone there. */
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
      .then(setWaysIn, () => {}) // the login itself will tell that there is no clinic
  }, [])
  return waysIn
}

/** Takes its room before `facts` have values: nothing on the page moves beneath a finger. */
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
