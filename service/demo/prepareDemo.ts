import { TutorialId, TutorialStatus } from '@/contract/records/tutorials'
import { sentThroughKind } from '../notifications/deliveryIntents'
import { tutorialsKind } from '../endpoints/tutorials'
import type { Service } from '../service'
import { extendDemoPlans } from './demoPlans'
import { isDiaryBehind } from './diary'
import { extendJonasDiary } from './jonasDiary'
import { extendMaraDiary } from './maraDiary'
import { demoPeople, demoUsername, secondDemoUsername } from './people'

/** Makes the demo accounts in a new database, and brings the demo people's data up to today in an old one. */
export function prepareDemo(service: Service, timezone = Intl.DateTimeFormat().resolvedOptions().timeZone): void {
  service.database.transaction(() => {
    for (const person of demoPeople) {
      if (service.accounts.idOf(person.username) === undefined) service.accounts.create({ ...person, timezone })
    }
    const second = service.accounts.idOf(secondDemoUsername)
    if (second !== undefined) extendJonasDiary(service.workspace(second))
    const demo = service.accounts.idOf(demoUsername)
    if (demo === undefined) return
    const workspace = service.workspace(demo)
    if (!workspace.setting(tutorialsKind)) {
      const done = Object.values(TutorialId).map((id) => ({ id, status: TutorialStatus.Completed, step: 2 }))
      workspace.saveSetting(tutorialsKind, done)
      // So that the notification centre has a few days to show.
      workspace.saveSetting(sentThroughKind, new Date(workspace.now.getTime() - 4 * 86_400_000).toISOString())
    }
    // Again at each read: a day may have begun since, or the person have chosen another language.
    service.prepareRead = (workspace) => {
      if (workspace.account !== demo) return
      service.database.transaction(() => {
        extendDemoPlans(workspace)
        if (isDiaryBehind(workspace)) extendMaraDiary(workspace)
      })
    }
    extendDemoPlans(workspace)
    extendMaraDiary(workspace)
  })
}
