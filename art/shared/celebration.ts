/**
 * The level-up animation: frames 0 to 46 play once, then 24 to 46 again and again, 20 a second. From frame 4 on an icon
 * lies on top, whose frames have the same numbers.
 */

// Larger frames don't fit into the browser's memory for unpacked pictures, and the animation stutters.
export const canvas = { width: 1600, height: 900 }
export const medal = { x: 800, y: 345, radius: 165 }

/** The page writes the praise onto the ribbon and the score onto the plate. */
export const ribbon = { x: 800, y: 605, width: 760, height: 120 }
export const plate = { x: 800, y: 760, width: 420, height: 84 }

/** Where a repeated movement is, 0 to 1. It takes frames 24 to 46, which the page plays again and again. */
export const cycle = (frame: number, offset = 0) => {
  const turns = (frame - 24) / 23 + offset
  return turns - Math.floor(turns)
}

export const frameNumber = (frame: number) => String(frame).padStart(5, '0')
