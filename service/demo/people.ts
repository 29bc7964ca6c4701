import type { NewAccount } from '../accounts/accounts'

export const demoUsername = 'mara'
export const secondDemoUsername = 'jonas'

/** The accounts of a new database: a lively one, a second person and one that has yet to finish the welcome. */
export const demoPeople: readonly (Omit<NewAccount, 'timezone'> & { password: string })[] = [
  {
    username: demoUsername,
    password: 'mara-demo',
    firstName: 'Mara',
    lastName: 'Keller',
    email: 'mara@example.org',
    locale: 'en',
    firstRun: false,
  },
  {
    username: secondDemoUsername,
    password: 'jonas-demo',
    firstName: 'Jonas',
    lastName: 'Brandt',
    email: 'jonas@example.org',
    locale: 'de',
    firstRun: false,
  },
  {
    username: 'nora',
    password: 'nora-demo',
    firstName: 'Nora',
    lastName: 'Lind',
    email: null,
    locale: 'en',
    firstRun: true,
  },
]
