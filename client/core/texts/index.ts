import { useStore } from '../store.ts'
import { cn } from './cn.ts'
import { en } from './en.ts'
import { tw } from './tw.ts'

const tables = { cn, tw, en }

/** The texts in the patient's language, for components: they follow a change of language. */
export const useTexts = () => tables[useStore(state => state.game_lang)]

/** The texts for code outside components, in the language of the moment. */
export const currentTexts = () => tables[useStore.getState().game_lang]
