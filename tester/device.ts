export const touchDevice = 'ontouchend' in document
