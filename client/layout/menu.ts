import { create } from 'zustand'

export const menuPages = ['index', 'medicalRec', 'improve', 'setting', 'trainRec', 'bbs', 'baike'] as const

/** The side menu's page that was opened last. It stays selected on pages that aren't in the menu. */
export const useMenu = create<{ selected: (typeof menuPages)[number] }>(() => ({ selected: 'index' }))

/** Leads from a page that isn't in the menu back to the menu's page that was opened last. */
export const backToMenu = () => {
  location.hash = `/${useMenu.getState().selected}`
}
