/** Over the pattern both eyes see all numbers: rims set them off from it. Without it each is for one eye. */
export const numberLooks = {
  shown: {
    left: { colour: '#ffff33', rim: ['#3b2a52', '#ffffff'] },
    right: { colour: '#00ae00', rim: '#ffffff' },
  },
  hidden: { left: { colour: '#ff0000' }, right: { colour: '#0000ff' } },
}
