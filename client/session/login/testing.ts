import type { Page } from '@playwright/test'

/**
 * Gives the demonstration clinic a patient for this test alone, or changes one. Tests that share a patient end each
 * other's logins.
 */
export async function enrol(page: Page, changes: object = {}, username = `t${Math.floor(Math.random() * 1e8)}`) {
  await page.request.put(`/netserver/demo/patients/${username}`, { data: changes })
  return username
}

/** Stands in for the settings that an earlier login left, so that neither terms nor guide come up by themselves. */
export const beenHere = (page: Page, LMVInfo: object = {}) =>
  page.addInitScript(record => {
    if (!localStorage.getItem('LMVInfo')) localStorage.setItem('LMVInfo', record)
  }, JSON.stringify(LMVInfo))

export async function fillIn(page: Page, username: string) {
  await page.locator('#username').fill(username)
  await page.locator('#password').fill('demo')
  await page.getByRole('checkbox').last().check()
  await page.locator('#password').press('Enter')
  // Once the prescription is there, the page and the frame around it are ready.
  await page.locator('.home > .card').waitFor()
}

/** A patient of the demonstration clinic logs in and arrives at the training home. */
export async function logIn(page: Page, username: string) {
  await page.goto('/')
  await fillIn(page, username)
}
