/** A colour "#rrggbb" as 0xrrggbb. */
export const rgb = (colour: string) => Number.parseInt(colour.slice(1), 16)

/** A colour "#rrggbb" as the little-endian number that an image holds. */
export function pixel(colour: string) {
  const packed = rgb(colour)
  return ((255 << 24) | ((packed & 255) << 16) | (packed & 0xff00) | (packed >> 16)) >>> 0
}
