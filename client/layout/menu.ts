import { create } from 'zustand'

export const menuPages = ['index', 'medicalRec', 'improve', 'setting', 'trainRec', 'bbs', 'baike'] as const

/** The side menu's page that was opened last. It stays selected on pages that aren't in the menu. */
export const useMenu = create<{ selected: (typeof menuPages)[number] }>(() => ({ selected: 'index' }))

/** For the arrow on pages that aren't in the menu. */
export const backToMenu = () => {
  location.hash = `/${useMenu.getState().selected}`
}
