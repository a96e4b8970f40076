/** `corner`, `length` and `size` are design pixels. */
export const board = { corner: [-362, 110], length: 540, side: 7, kinds: 9, size: 80 } as const
