/** Where the picture lies, in design pixels from the middle line and the top. Its art has `side` pixels each way. */
export const box = { left: -251, top: 83, side: 500 } as const

/** The colours, and where their swatches lie, in design pixels from the left upper corner of the layer's 4:3 part. */
export const palette = [
  { colour: '#16f63d', at: [80, 600] },
  { colour: '#c866f9', at: [104, 580] },
  { colour: '#6c62ff', at: [136, 564] },
  { colour: '#ff0164', at: [166, 555] },
  { colour: '#0000ff', at: [198, 560] },
  { colour: '#f6ea28', at: [218, 580] },
  { colour: '#ff00ff', at: [198, 602] },
  { colour: '#00ffff', at: [170, 622] },
] as const
export const board = { middle: [-360, 596], width: 214, height: 132 } as const

/** How wide the pens draw, in pixels of the picture. */
export const lineW = [2, 4, 6, 8, 10]

/** By precision. */
export const pictures = [
  ['fish', 'bear', 'chicken'],
  ['cat', 'parrot', 'mushroom', 'lion-face', 'teddy-bear'],
  ['turtle', 'robot', 'rooster', 'automobile', 'fox'],
  ['owl', 'crab', 'sailboat', 'tropical-fish', 'dragon'],
  ['castle', 'nesting-dolls', 'birthday-cake', 'hospital', 'wrapped-gift', 'christmas-tree'],
]

/** Region n, from 1 on, has n times this much red in its file. */
export const REDS = 7
