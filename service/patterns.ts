/** Patterns that the demonstration prescriptions run beneath a game: one after another, as the time goes by. */
const section = (direction: number, color1: string, color2: string) => ({ time: 15, direction, color1, color2 })

/** The colours of the record itself are those of the red/blue glasses; the sections' serve all other training. */
const pattern = (frequency1: string, frequency2: string) => ({
  frequency1,
  frequency2,
  color1: '#000000',
  color2: '#ff0000',
  color3: '#0000ff',
  phase: {
    section: [
      section(0, '#000000', '#ffffff'),
      section(45, '#ff0000', '#ffff00'),
      section(90, '#0000ff', '#ffffff'),
      section(135, '#000000', '#00ff00'),
    ],
  },
})

export const patterns = {
  fbqpg_py: pattern('60', '48*48'),
  fbts_py: pattern('60', '40'),
  zxts_py: pattern('40', '60'),
}
