/** Where the moles come out of the ground, in design pixels from the top. */
export const rows = [264, 414, 564]
