import { TutorialId, TutorialStatus } from '@/contract/records/tutorials'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { sentThroughKind } from '../notifications/deliveryIntents'
import { tutorialsKind } from '../profile/tutorials'
import type { Service } from '../service'
import { jonasChapters, maraChapters } from './chapters'
import { demoFriends, friendChapter, friendDaysBack } from './demoCircle'
import { extendDemoPlans } from './demoPlans'
import { isDiaryBehind, writeDiary, writeOnce } from './diary'
import { jonasDaysBack } from './jonasDiary'
import { daysBack } from './maraStory'
import { demoPeople, demoUsername, secondDemoUsername } from './people'

const diaries = [
  ...demoFriends.map((friend) => ({
    username: friend.username,
    daysBack: friendDaysBack,
    chapters: [friendChapter(friend)],
  })),
  { username: secondDemoUsername, daysBack: jonasDaysBack, chapters: jonasChapters },
  { username: demoUsername, daysBack, chapters: maraChapters },
]

const friendAccounts = demoFriends.map(({ username, name: [firstName, lastName] }) => ({
  ...({ password: null, email: null, locale: 'en', firstRun: false } as const),
  username,
  firstName,
  lastName,
}))

/** Makes the demo accounts in a new database, and brings the demo people's data up to today in an old one. */
export function prepareDemo(service: Service, timezone = Intl.DateTimeFormat().resolvedOptions().timeZone): void {
  service.database.transaction(() => {
    for (const person of [...demoPeople, ...friendAccounts]) {
      if (service.accounts.idOf(person.username) === undefined) service.accounts.create({ ...person, timezone })
    }
    const diaryWorkspaces = diaries.map(({ username, ...diary }) => ({
      ...diary,
      workspace: service.workspace(service.accounts.idOf(username) ?? 0),
    }))
    const demo = service.accounts.idOf(demoUsername)
    if (demo === undefined) return
    const workspace = service.workspace(demo)
    if (!workspace.setting(tutorialsKind)) {
      const done = Object.values(TutorialId).map((id) => ({ id, status: TutorialStatus.Completed, step: 2 }))
      workspace.saveSetting(tutorialsKind, done)
      // So that the notification centre has a few days to show.
      workspace.saveSetting(sentThroughKind, new Date(workspace.now.getTime() - 4 * dayMilliseconds).toISOString())
    }
    // Again at each read: a day may have begun since, or the person have chosen another language.
    service.prepareRead = (reading) => {
      // Mara's feed shows the others, who may never sign in.
      const due = diaryWorkspaces.filter((diary) => [demo, diary.workspace.account].includes(reading.account))
      if (due.length === 0) return
      service.database.transaction(() => {
        if (reading.account === demo) extendDemoPlans(reading)
        for (const diary of due) {
          const own = reading.of(diary.workspace.account)
          if (isDiaryBehind(own)) writeDiary(own, diary.daysBack, diary.chapters)
        }
      })
    }
    extendDemoPlans(workspace)
    for (const diary of diaryWorkspaces) writeDiary(diary.workspace, diary.daysBack, diary.chapters)
    for (const diary of diaryWorkspaces) writeOnce(diary.workspace, service, diary.chapters)
  })
}
