/** Names the account that a page shows: another window can give the browser's cookie to somebody else at any time. */
export const shownAccountHeader = 'X-Lithmore-Account'

export const accountChangedCode = 'account_changed'
