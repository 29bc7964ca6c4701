/** A person whom the stand-in for the outside sign-in vouches for; there is no account of hers at first. */
export const demoIdentity = { email: 'kim@example.org', firstName: 'Kim', lastName: 'Sol' } as const

/** What her phone would hand over for a sign-in request. */
export const demoIdentityCredential = (nonce: string): string => `demo-kim:${nonce}`
