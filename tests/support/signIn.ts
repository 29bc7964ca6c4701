/*
 * Signs in through the visible form; unless a password is given, it is the username followed by
 * `-demo`.
 */
import type { Page } from 'playwright-core'

/** Fills in the sign-in page, in English. */
export async function signIn(page: Page, username: string, password = `${username}-demo`): Promise<void> {
  await page.getByLabel('Username').fill(username)
  await page.getByLabel('Password', { exact: true }).fill(password)
  await page.getByRole('button', { name: 'Sign in', exact: true }).click()
}
