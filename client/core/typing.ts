import type { ChangeEvent, CompositionEvent } from 'react'

/**
 * Handlers for a text field, which tell `hear` its text at each change. A Chinese word is composed from letters, and the text
 * is whole only when that's done. Whoever changes it before gets the letters twice.
 */
export const typing = (hear: (text: string, isWhole: boolean) => void) => ({
  onChange: ({ target, nativeEvent }: ChangeEvent<HTMLInputElement>) =>
    hear(target.value, !(nativeEvent as InputEvent).isComposing),
  // Chrome sends no event for a change then.
  onCompositionEnd: ({ currentTarget }: CompositionEvent<HTMLInputElement>) => hear(currentTarget.value, true),
})

/** Whether Enter was pressed, but not to end a composed word: all browsers give the key another code then. */
export const isEnter = ({ keyCode }: KeyboardEvent) => keyCode === 13
