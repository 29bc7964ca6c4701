/*
 * Moves a clock over a demo account and checks which programme phase holds on a day, and since
 * when. Tests choose a phase on 2 March 2026, add what tells of a birth or a race where the case
 * needs it, and step through days on either side of a change. Clock, service and workspace are
 * shared variables, so a step to another day stays in force for whatever the test does next.
 */
import { randomUUID } from 'node:crypto'
import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import { endurancePlanExercise } from '@/contract/endurance/enduranceConversion'
import { EnduranceProgrammeCommandSchema, enduranceProgrammeSession } from '@/contract/endurance/programmes'
import type { ProgramCode } from '@/contract/records/vocabulary'
import { aboutMe } from '../assistant/aboutMe'
import { changeGoal, setGoal } from '../demo/demoGoals'
import { demoPeople } from '../demo/people'
import { changeEnduranceProgramme, currentProgramme, keepProgramme } from '../endurance/training/enduranceProgramme'
import { currentPregnancy } from '../health/careRead'
import { savePlan } from '../plans/sessionPlans'
import { dailyActivityTargets } from '../profile/activityTargets'
import { replaceFact } from '../profile/profileFacts'
import { Service } from '../service'
import type { Workspace } from '../storage/workspace'
import { activeEnrollment, enroll, programInSnapshot } from './programs'

let now: Date
let service: Service
let workspace: Workspace

beforeEach(() => {
  // Looks up now at each call, so a later assignment moves the time of the running service.
  service = new Service({ database: ':memory:', now: () => now })
  now = new Date('2026-03-02T12:00:00Z')
  const [person = expect.fail()] = demoPeople
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'Europe/Zurich' }))
})
afterEach(() => service.close())

function goTo(day: string): void {
  now = new Date(`${day}T12:00:00Z`)
  workspace = service.workspace(workspace.account)
}
const choose = (programCode: ProgramCode, phaseCode: string | null) => enroll(workspace, { programCode, phaseCode })
/** The phase on each of the days, with the day on which it began. */
const phasesOn = (...days: string[]) =>
  days.map((day) => {
    // The clock stays on the last day asked for, so a phase chosen afterwards begins on that day.
    goTo(day)
    return `${activeEnrollment(workspace)?.phaseCode} since ${programInSnapshot(workspace)?.phaseStart}`
  })

describe('after a birth', () => {
  // Ten days before the clock starts. The phases count from here: rebuilding on 17 April is day
  // 56, return_to_activity on 21 August day 182.
  beforeEach(() => replaceFact(workspace, 'due_date', '2026-02-20'))
  const minutes = () => dailyActivityTargets(workspace).at(-1)?.automatic.weeklyModerateMinutes

  it('leads from one phase to the next, with its targets and for the assistant', () => {
    choose('postpartum_recovery', 'early_recovery')
    expect(phasesOn('2026-04-16')).toEqual(['early_recovery since 2026-03-02'])
    expect(minutes()).toBe(0)
    expect(phasesOn('2026-04-17')).toEqual(['rebuilding since 2026-04-17'])
    expect(minutes()).toBe(120)
    expect(aboutMe(workspace, { kind: 'programs' }).join()).toContain('Postpartum recovery · Rebuilding')
    expect(phasesOn('2026-08-21')).toEqual(['return_to_activity since 2026-08-21'])
  })

  it('leaves a phase that was chosen early, late or again', () => {
    choose('postpartum_recovery', 'return_to_activity')
    expect(phasesOn('2026-05-01')).toEqual(['return_to_activity since 2026-03-02'])
    // Chosen on 1 May, when rebuilding had been due since 17 April. The next phase lies behind the
    // choice, so nothing moves this one on, not even by September.
    choose('postpartum_recovery', 'early_recovery')
    expect(phasesOn('2026-05-02', '2026-09-01')).toEqual(Array(2).fill('early_recovery since 2026-05-01'))
  })
})

it('takes a pregnancy without a due date through its trimesters, as late as they may begin', () => {
  // Without a due date the trimester is taken to begin on the day it was chosen. The third follows
  // 98 days later: 2 March becomes 8 June.
  choose('pregnancy', 'second_trimester')
  expect(phasesOn('2026-06-07', '2026-06-08')).toEqual([
    'second_trimester since 2026-03-02',
    'third_trimester since 2026-06-08',
  ])
  // Null stands for the missing due date, so the trimester has to come from the enrolment.
  expect(currentPregnancy(workspace, null)).toEqual({ trimester: 3 })
})

describe('around a race', () => {
  /** Its race is on 10 May. */
  const setRaceGoal = () => setGoal(workspace, 'running', '2025-09-19T10:00:00Z')
  const startProgramme = (calendar: object | null) =>
    changeEnduranceProgramme(
      workspace,
      EnduranceProgrammeCommandSchema.parse({
        action: 'start',
        requestId: randomUUID(),
        programmeId: 'ten-kilometre-base',
        eligibilityConfirmed: true,
        sessions: ['2026-03-04', '2026-03-06', '2026-03-08'].map((date) => ({ date, time: '17:00' })),
        calendar,
      }),
    )
  // Sets neither a goal nor an endurance programme, so the day of the race can come from the plan
  // alone.
  const planRace = () => {
    const { exercises } = endurancePlanExercise(
      'easy_run',
      'Race',
      enduranceProgrammeSession('ten-kilometre-base', 11, 2),
    )
    savePlan(workspace, {
      requestId: randomUUID(),
      title: 'Race',
      scheduledFor: { date: '2026-05-10', time: '10:00' },
      exercises,
    })
  }

  it.each<[string, () => void]>([
    ['a goal', setRaceGoal],
    [
      'a goal that was reached',
      () => (setRaceGoal(), changeGoal(workspace, 'running', 'complete', '2026-05-10T15:00:00Z')),
    ],
    ['a run that was planned', planRace],
  ])('tapers, recovers and begins anew with %s', (_name, tellOfRace) => {
    choose('running_event', 'build')
    tellOfRace()
    // Pairs of days around each change. The taper is 14 days long and includes the race: 27 April
    // to 10 May. Recovery takes the 14 days after it, 11 to 24 May, and base follows on the 25th.
    const days = ['2026-04-26', '2026-04-27', '2026-05-10', '2026-05-11', '2026-05-24', '2026-05-25']
    expect(phasesOn(...days)).toEqual([
      'build since 2026-03-02',
      'taper since 2026-04-27',
      'taper since 2026-04-27',
      'recovery since 2026-05-11',
      'recovery since 2026-05-11',
      'base since 2026-05-25',
    ])
  })

  it('tapers by the finish date of a programme', () => {
    choose('running_event', 'base')
    // Fourteen days that end with 24 May begin on 11 May.
    startProgramme({ targetOn: '2026-05-24' })
    expect(phasesOn('2026-05-10', '2026-05-11')).toEqual(['base since 2026-03-02', 'taper since 2026-05-11'])
  })

  it('tapers in the last two stages of a programme without a finish date, however long the others took', () => {
    choose('running_event', 'base')
    startProgramme(null)
    expect(phasesOn('2026-06-01')).toEqual(['base since 2026-03-02'])
    const { planId = 0, run = expect.fail() } = currentProgramme(workspace, 'running') ?? {}
    // Putting the run at week 10 while the clock says 1 June brings the finish close enough to
    // count. A taper since 26 May means a finish on 8 June.
    keepProgramme(workspace, 'running', { planId, revision: 2, run: { ...run, week: 10 } })
    expect(phasesOn('2026-06-01')).toEqual(['taper since 2026-05-26'])
  })

  it('leaves the phase that was chosen since, and no race that was given up', () => {
    choose('running_event', 'base')
    setRaceGoal()
    changeGoal(workspace, 'running', 'pause', '2026-04-01T10:00:00Z')
    expect(phasesOn('2026-05-01')).toEqual(['base since 2026-03-02'])
    // The race on 10 May counts again, and its taper reaches back to 27 April, before the day of
    // resuming but after base was chosen.
    changeGoal(workspace, 'running', 'resume', '2026-05-01T10:00:00Z')
    expect(phasesOn('2026-05-01')).toEqual(['taper since 2026-04-27'])
    // Chosen on 1 May, within the taper that began on 27 April, so peak stands until the race is
    // over.
    choose('running_event', 'peak')
    expect(phasesOn('2026-05-02', '2026-05-11')).toEqual(['peak since 2026-05-01', 'recovery since 2026-05-11'])
    // The clock is at 11 May, a day after the race. Races before the choice are not looked at, so
    // neither recovery nor base replaces build.
    choose('running_event', 'build')
    expect(phasesOn('2026-05-30')).toEqual(['build since 2026-05-11'])
  })
})
