import { z } from 'zod'

/** Names the account that a page shows: another window can give the browser's cookie to somebody else at any time. */
export const shownAccountHeader = 'X-Lithmore-Account'

export const accountChangedCode = 'account_changed'

/** The cookie stands for another account than the one shown. Nothing was done, and the request may come again. */
export const AccountChangedSchema = z.object({ ok: z.literal(false), code: z.literal(accountChangedCode) })
