const themes = [
  { normal: '#38BB54', caring: '#00823B', accent: '#C7EBCE' },
  { normal: '#00A497', caring: '#00A497', accent: '#9EDCD2' },
  { normal: '#EC6D71', caring: '#E95672', accent: '#F6C1C3' },
  { normal: '#AA4C8F', caring: '#AA4C8F', accent: '#FFC9F8' },
  { normal: '#A99E93', caring: '#9D8E84', accent: '#E2E2E2' },
  { normal: '#84B9CB', caring: '#629CAD', accent: '#D0E3E9' },
  { normal: '#2D56AB', caring: '#2D56AB', accent: '#AAC9FF' },
  { normal: '#1E1E1E', caring: '#1E1E1E', accent: '#DEDEDE' },
]

/** The colours that the patient can choose from. */
export const palette = (caring: boolean) => themes.map(theme => (caring ? theme.caring : theme.normal))

/** The theme that has this colour in either palette; an unknown colour counts as the first. */
const themeOf = (color: string) =>
  themes.find(({ normal, caring }) => color === normal || color === caring) ?? themes[0]

/** The same theme's colour in the palette for this mode. */
export const inPalette = (color: string, caring: boolean) => themeOf(color)[caring ? 'caring' : 'normal']

/** The colours that a theme paints with: black is for the background only. */
export const paints = (color: string) => ({
  primary: color === '#1E1E1E' ? '#38BB54' : color,
  accent: themeOf(color).accent,
})
