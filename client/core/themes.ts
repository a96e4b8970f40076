/** `text` is a shade dark enough for writing on white. */
const themes = [
  { normal: '#38BB54', caring: '#00823B', accent: '#C7EBCE', text: '#007434' },
  { normal: '#00A497', caring: '#00A497', accent: '#9EDCD2', text: '#00746B' },
  { normal: '#EC6D71', caring: '#E95672', accent: '#F6C1C3', text: '#B8323F' },
  { normal: '#AA4C8F', caring: '#AA4C8F', accent: '#FFC9F8', text: '#9A3F80' },
  { normal: '#A99E93', caring: '#9D8E84', accent: '#E2E2E2', text: '#6B6157' },
  { normal: '#84B9CB', caring: '#629CAD', accent: '#D0E3E9', text: '#2F6E83' },
  { normal: '#2D56AB', caring: '#2D56AB', accent: '#AAC9FF', text: '#2D56AB' },
  { normal: '#1E1E1E', caring: '#1E1E1E', accent: '#DEDEDE', text: '#007434' },
]

export const palette = (caring: boolean) => themes.map(theme => (caring ? theme.caring : theme.normal))

/** The theme that has this colour in either palette, or the first theme if none has it. */
const themeOf = (color: string) =>
  themes.find(({ normal, caring }) => color === normal || color === caring) ?? themes[0]

/** The colour that the theme of `color` has in caring mode, or without it. */
export const inPalette = (color: string, caring: boolean) => themeOf(color)[caring ? 'caring' : 'normal']

/** How bright a colour looks, from 0 to 1. */
function luminance(color: string) {
  const [red, green, blue] = [1, 3, 5].map(at => (Number.parseInt(color.slice(at, at + 2), 16) / 255) ** 2.2)
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

/** White where it can be read well, else almost black. */
const writingOn = (color: string) => (luminance(color) < 0.18 ? '#ffffff' : '#0c1a12')

/** The colours that a theme paints with. In the black theme only the background is black. */
export function paints(color: string) {
  const primary = color === '#1E1E1E' ? '#38BB54' : color
  const { accent, text } = themeOf(color)
  return { primary, accent, text, onTheme: writingOn(color), onPrimary: writingOn(primary) }
}
