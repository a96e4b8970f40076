/** Where the four numbers of most scoreboards end, as shares of the width from the right. Drawings go by it as well. */
export const numberEnds = [474, 329, 180, 34].map(end => end / 616)
