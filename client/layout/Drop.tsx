import type { ReactNode } from 'react'

interface Props {
  tool: ReactNode
  isOpen: boolean
  close(): void
  className?: string
  /** The menu's content. */
  children: ReactNode
}

/** A tool and the menu below it, which closes with Escape and when the focus goes elsewhere. */
export const Drop = ({ tool, isOpen, close, className = '', children }: Props) => (
  // biome-ignore lint/a11y/noStaticElementInteractions: the keys are pressed on the buttons in it
  <div
    className="drop"
    onKeyDown={({ key }) => key === 'Escape' && close()}
    onBlur={({ currentTarget, relatedTarget }) => currentTarget.contains(relatedTarget) || close()}
  >
    {tool}
    {isOpen && (
      <menu className={`drop-down ${className}`} tabIndex={-1} ref={returnFocus}>
        {children}
      </menu>
    )}
  </div>
)

/** If the menu closes with the focus in it, the tool takes the focus back. */
const returnFocus = (menu: HTMLMenuElement) => () => {
  if (menu.contains(document.activeElement)) menu.parentElement!.querySelector('button')!.focus()
}
