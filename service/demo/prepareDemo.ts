import type { Service } from '../service'
import { demoPeople, demoUsername } from './people'
import { extendDemoPlans } from './demoPlans'

/** Makes the demo accounts in a new database, and brings the demo person's data up to today in an old one. */
export function prepareDemo(service: Service, timezone = Intl.DateTimeFormat().resolvedOptions().timeZone): void {
  service.database.transaction(() => {
    for (const person of demoPeople) {
      if (service.accounts.idOf(person.username) === undefined) service.accounts.create({ ...person, timezone })
    }
    const demo = service.accounts.idOf(demoUsername)
    if (demo !== undefined) extendDemoPlans(service.workspace(demo))
  })
}
