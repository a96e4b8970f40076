/** The path of the pictures' middles, in design pixels: across from the layer's middle line, down from its top. */
export const track = { left: -221, top: 146, right: 254, bottom: 622 }
