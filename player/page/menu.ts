import DOMPurify from 'dompurify'
import { games } from '../core/games.ts'
import { LMV } from '../core/lmv.ts'
import { pauseLayers, resumeLayers } from '../core/pause.ts'
import { all, click, element, hide, show } from './elements.ts'

const MENU = 'menu'

let tab: 'item' | 'help' = 'item'

const tileOf = (button: HTMLElement) => Number(button.dataset.tile)

/** Shows a tile for each game in this half of the session, and hides the others. */
export function initGameName() {
  for (const tile of all('.tile')) {
    const index = tileOf(tile)
    tile.hidden = !games[LMV.game_filename[LMV.train_index][index]]
    tile.firstElementChild!.textContent = LMV.game_name[LMV.train_index][index] ?? ''
  }
}

export function selectTile(index: number) {
  for (const tile of all('.tile')) tile.classList.toggle('selected', tileOf(tile) === index)
}

const selectedTile = () => tileOf(all('.tile.selected')[0])

function chooseTab(next: typeof tab) {
  tab = next
  const help = tab === 'help'
  for (const one of all('.select-nav-item')) one.classList.toggle('on', !help)
  for (const one of all('.select-nav-help')) one.classList.toggle('on', help)
  for (const one of all('.select-content')) one.hidden = help
  for (const one of all('.select-help')) {
    one.hidden = !help
    if (help) one.innerHTML = cleaned(LMV.game_help[LMV.train_index][selectedTile()] ?? '')
  }
  joinTab()
}

/** The text comes from the clinic: its formatting stays, nothing in it runs or leads away from the session. */
const cleaned = (text: string) =>
  DOMPurify.sanitize(text, { FORBID_TAGS: ['style', 'form'], FORBID_ATTR: ['href', 'xlink:href'] })

/** Shows the picture that joins the active tab to the panel. The caring mode has colours of its own. */
function joinTab() {
  const joined = (document.body.classList.contains('caring') ? 1 : 3) + (tab === 'help' ? 1 : 0)
  for (const image of all('.nav-border')) image.hidden = !image.id.startsWith(`nav-border-${joined}`)
}

function openMenu() {
  // The help is written anew, since the session's second half may have other games.
  chooseTab(tab)
  show('select-game')
  pauseLayers(MENU)
}

export function closeMenu() {
  show('game-change', LMV.touchDevice)
  hide('select-game')
  resumeLayers(MENU)
}

function confirm(startGame: () => void) {
  closeMenu()
  const choice = Number(document.querySelector<HTMLInputElement>('[name=game_fcfk]:checked')?.value ?? 0)
  const index = selectedTile()
  const recoloured = choice !== LMV.game_fcfk
  if (!recoloured && index === LMV.game_index) return
  LMV.game_index = index
  if (recoloured) LMV.game_fcfk = LMV.game_color_mode = choice
  startGame()
  if (LMV.type.pattern === 'split') show('pattern', LMV.game_color_mode === 0)
}

export function initColourChoice() {
  const { choice } = LMV.type
  for (const one of all('.colour-choice')) one.hidden = !choice || LMV[choice] === 0
  for (const input of all<HTMLInputElement>('.colour-choice input')) {
    input.checked = Number(input.value) === LMV.game_fcfk
  }
}

export function initMenu(startGame: () => void) {
  selectTile(0)
  click('.select-nav-item', () => chooseTab('item'))
  click('.select-nav-help', () => chooseTab('help'))
  click('.tile', tile => selectTile(tileOf(tile)))
  click('#start, #start2', () => confirm(startGame))
  // Each eye has a copy of this choice: a change of one copy goes for the other, too.
  for (const input of all<HTMLInputElement>('.colour-choice input')) {
    input.addEventListener('change', () => {
      for (const other of all<HTMLInputElement>(`.colour-choice [value="${input.value}"]`)) other.checked = true
    })
  }
  // Each eye has a copy of the help: the copy beneath the pointer scrolls the other one, too.
  for (const help of all('.select-help')) {
    help.addEventListener('scroll', () => {
      const others = help.matches(':hover') ? all('.select-help:not(:hover)') : []
      for (const other of others) other.scrollTop = help.scrollTop
    })
  }
  element('game').addEventListener('mousedown', event => {
    event.stopPropagation()
    if (event.button !== 2 || !LMV.game_loaded) return
    // The menu has caring colours only if the right mouse button opens it, not the button for phones and tablets.
    if (LMV.caringModel) document.body.classList.add('caring')
    openMenu()
  })
  element('game-change').addEventListener('click', () => {
    hide('game-change')
    openMenu()
  })
}
