import Icon, { EyeFilled, FundFilled, ProfileFilled, SkinFilled } from '@ant-design/icons'

/** Draws an icon of our own from the outline of its shapes, in the colour of the text. */
const icon = (path: string) => () => (
  <Icon
    aria-hidden
    component={() => (
      <svg viewBox="0 0 32 32" width="1em" height="1em" fill="currentColor" aria-hidden="true">
        <path fillRule="evenodd" d={path} />
      </svg>
    )}
  />
)

/** The side menu's icons, by the page that each stands for. */
export const menuIcons = {
  index: EyeFilled,
  medicalRec: ProfileFilled,
  improve: FundFilled,
  setting: SkinFilled,
  // A game controller
  trainRec: icon(
    'M9 8h14a8 8 0 0 1 7.8 9.7l-1 4.8a3.6 3.6 0 0 1-6.4 1.3L20.5 20h-9l-2.9 3.8a3.6 3.6 0 0 1-6.4-1.3l-1-4.8A8 8 0 0 1 9 8Z' +
      'M9 11v2.5H6.5v2H9V18h2v-2.5h2.5v-2H11V11ZM21 11.5a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3ZM24.5 14.5a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3Z',
  ),
  // Two speech bubbles, three dots in the front one
  bbs: icon(
    'M4 3h16a3 3 0 0 1 3 3v1H13a5 5 0 0 0-5 5v6l-3.5 3V17A3 3 0 0 1 1 14V6a3 3 0 0 1 3-3Z' +
      'M13 10h15a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3h-1v4l-5-4h-9a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3Z' +
      'M15.5 16a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3ZM20.5 16a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3ZM25.5 16a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3Z',
  ),
  // A navigation arrow with a leaf cut out of it
  baike: icon('M29 3 3 13.5l10.5 4L18 29ZM22 9.5c.5 5-2 8-6 8 0-4 2-7 6-8Z'),
}
