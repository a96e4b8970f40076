import type { ChangeEvent, CompositionEvent } from 'react'

/**
 * Handlers for a text field, which tell `hear` its text at each change. The text isn't whole while a word is composed
 * from letters, as in Chinese: if it's changed then, the letters come twice.
 */
export const typing = (hear: (text: string, isWhole: boolean) => void) => ({
  onChange: ({ target, nativeEvent }: ChangeEvent<HTMLInputElement>) =>
    hear(target.value, !(nativeEvent as InputEvent).isComposing),
  // Chrome sends no change event when a composed word is done.
  onCompositionEnd: ({ currentTarget }: CompositionEvent<HTMLInputElement>) => hear(currentTarget.value, true),
})

/** Whether Enter was pressed, but not to end a composed word: all browsers give the key another code then. */
export const isEnter = ({ keyCode }: KeyboardEvent) => keyCode === 13
