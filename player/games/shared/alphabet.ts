/** Games find a letter's picture by its index here. */
export const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ'
