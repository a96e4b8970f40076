import type { Play } from '../../../../test/play.ts'

/** Holds on for a while, loses hold once, and begins anew. */
export const playExercise: Play = {
  async practise(player) {
    await player.run(30_000)
    await player.page.keyboard.down('Space')
    await player.run(2000)
    await player.page.keyboard.up('Space')
    await player.run(8500)
  },
  practised: { u_time: 40, reset: 1, score: 0 },
  eyes: ({ field }) => ({ left: [field.leftEye], right: [field.rightEye], both: [] }),
}
