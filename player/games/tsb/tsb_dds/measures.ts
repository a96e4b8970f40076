/** Where the moles come out of the ground, in design pixels from the top: rules and drawing both go by it. */
export const rows = [264, 414, 564]
