/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-224, 36] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-122, 51], chances: [158, 51], score: [438, 51] } as const
/** The ball turns round at the edges, and is lost below the paddle's upper edge. */
export const field = { left: -302, right: 238, top: 180, paddle: 700 } as const
