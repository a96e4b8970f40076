import { words as common } from '../../shared/words.ts'

const more = [
  `cow pig bee ant owl bat rat pan pot net mat bag tie van cap
    ear eye lip toe tea pie pea bun fig kid red two six day mud`,
  `foot hair neck knee face shoe sock coat ring coin gold blue pink pear plum
    bean rice soup meat salt park road hill lake sand wind fire desk seal crab`,
  `beach berry black brown brush candy dance earth eagle fruit glass grape grass heart honey
    house melon money onion panda peach plant queen river salad shark shirt stone sugar truck`,
  `bakery bottle branch bucket butter cheese circle coffee donkey engine farmer father finger friend hammer
    island jungle kitten ladder lizard market mirror mother noodle pillow planet potato purple silver tomato`,
  `bedroom brother cabbage compass crystal curtain feather firefly glasses hamster harvest journey ladybug leopard lobster
    mermaid monster ostrich pancake panther pyramid raccoon rooster seagull seaside sparrow sweater tractor trumpet waffles`,
]

/** By precision: sixty words of three to seven letters. */
export const words = common.map((list, k) => [...list, ...more[k].split(/\s+/)].map(word => word.toUpperCase()))
