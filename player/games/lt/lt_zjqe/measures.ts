/** In design pixels. */
export const block = { width: 97, height: 84 }

const columns = [3, 4, 5, 4, 5, 4, 3]
const [across, down] = [block.width + 10, block.height + 38]
const [left, top] = [25, 26]

export const wall = { width: 2 * left + columns.length * across - 10, height: 620 }

/** The blocks' middles, from the wall's top left corner. Only `inner` ones can stand out: others lie on the edge. */
export const cells = columns.flatMap((rows, column) =>
  Array.from({ length: rows }, (_, row) => ({
    x: left + block.width / 2 + column * across,
    y: top + block.height / 2 + (row + (5 - rows) / 2) * down,
    inner: column > 0 && column < columns.length - 1 && row > 0 && row < rows - 1,
  })),
)
