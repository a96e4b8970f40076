/** In the order of their pictures. */
export const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ'
