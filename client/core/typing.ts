import type { ChangeEvent, CompositionEvent } from 'react'

/**
 * Makes a text field tell `hear` its text whenever that changes. Whoever writes Chinese composes each word from letters;
 * until it's done the text isn't `whole`. It must stay as it is then, or the letters come twice.
 */
export const typing = (hear: (text: string, isWhole: boolean) => void) => ({
  onChange: ({ target, nativeEvent }: ChangeEvent<HTMLInputElement>) =>
    hear(target.value, !(nativeEvent as InputEvent).isComposing),
  // Chrome tells of no change then.
  onCompositionEnd: ({ currentTarget }: CompositionEvent<HTMLInputElement>) => hear(currentTarget.value, true),
})

/** Whether the key is Enter, and doesn't end a composed word. Only its old code tells that in every browser. */
export const isEnter = ({ keyCode }: KeyboardEvent) => keyCode === 13
