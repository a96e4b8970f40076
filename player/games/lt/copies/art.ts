import { eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, image } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import type { SceneName } from '../../../../art/scenes.ts'
import { nightScene, rimmed } from '../pictures.art.ts'

/** Each theme is a figure and where it's at home. */
export function copiesArt(id: string, themes: readonly (readonly [figure: string, home: SceneName])[]) {
  const art: Art = {}
  for (const [k, [figure, home]] of themes.entries()) {
    const theme = k + 1
    const picture = (g: Brush) => rimmed(g, on => emoji(on, figure, 62, 62, 116))
    const forOneEye = (colour: string) => (g: Brush) => inOneColour(g, colour, picture, { detail: 0.6 })
    art[`${id}/${id}_ball${theme}.png`] = image(124, 124, picture, { scale: 2 })
    art[`${id}/${id}_ball_red${theme}.png`] = image(124, 124, forOneEye(eyeRed), { scale: 2 })
    art[`${id}/${id}_ball_blue${theme}.png`] = image(124, 124, forOneEye(eyeBlue), { scale: 2 })
    art[`${id}/${id}_ball_bg${theme}_{ratio}.jpg`] = image(1024, 768, g =>
      nightScene(g, home, 1024, 768, { grey: true }),
    )
    art[`${id}/${id}_bg${theme}_{ratio}.jpg`] = image(1024, 768, g => nightScene(g, home, 1024, 768))
  }
  return art
}
