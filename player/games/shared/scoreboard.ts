/** Where the four numbers of most scoreboards end, as shares of the width from the right: rules and drawings both go by it. */
export const numberEnds = [474, 329, 180, 34].map(end => end / 616)
