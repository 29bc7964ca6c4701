/** The person whom the simulated phone's account list offers; there is no account of theirs at first. */
export const demoIdentity = { email: 'person@example.com', firstName: 'Kim', lastName: 'Sol' } as const

/** What that phone hands over for a sign-in request. */
export const demoIdentityCredential = (nonce: string): string => `simulated-google-credential.${nonce}`
