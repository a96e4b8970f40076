import { tester } from '../../../core/host.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Scope } from '../../../stage/scope.ts'

export type Side = 'left' | 'right'

/** The side to which the phone is tilted, if a phone app says so, or the test platform in place of an app. */
export function toldTilt(): Side | undefined {
  const platform = tester()
  const plays = platform && (LMV.source === 3 || platform.test_source === 1 || platform.test_source === 2)
  const code = plays ? platform.game_orientation : LMV.game_orientation
  return code === 1 ? 'left' : code === 2 ? 'right' : undefined
}

const isTold = () => [1, 2, 3].includes(LMV.source)

/** If no phone app tells of tilts, the device itself does: calls `then` whenever it's tilted to the other side. */
export function onTilt(scope: Scope, then: (side: Side) => void) {
  if (!LMV.touchDevice || isTold()) return
  let last: Side | undefined
  const hear = ({ beta }: DeviceOrientationEvent) => {
    // Devices that can't feel a tilt send a single event, without angles.
    if (beta === null) return
    const degrees = Math.trunc(beta)
    const side = (window.orientation === -90 ? degrees < 0 : degrees >= 0) ? 'right' : 'left'
    if (side !== last) then(side)
    last = side
  }
  addEventListener('deviceorientation', hear)
  scope.onEnd(() => removeEventListener('deviceorientation', hear))
}

/** Some devices tell how they're tilted only with the patient's permission, and ask for it only after a tap. */
export async function askForTilt() {
  const { DeviceOrientationEvent: events } = window as { DeviceOrientationEvent?: { requestPermission?(): unknown } }
  if (!isTold()) await events?.requestPermission?.()
}
