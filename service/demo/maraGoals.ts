/*
 * Plans what a day brings for the goals: early nights and their weekly review, long runs with
 * milestones, monthly events, and changes that happen once at a given age. Each helper returns
 * timed events, and maraGoalEvents joins them. The day and the age choose the events, but what
 * depends on records, such as counts or a run left out, is settled inside write, when the earlier
 * events are in the workspace.
 */
import { type GoalAction, GoalAssessment } from '@/contract/records/goal'
import { RecordType, TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { PlanItemKind, ProgramCode } from '@/contract/records/vocabulary'
import { addDays, weekdayOf, weekStart } from '@/foundation/dates/dayKeys'
import { observations, readingsOf } from '../health/observations'
import { enroll } from '../programmes/programs'
import { addRecord, retractRecord } from '../records/records'
import { addChange } from '../timeline/changes'
import type { Workspace } from '../storage/workspace'
import { changeGoal, checkIn, reviewGoal, setGoal } from './demoGoals'
import type { DemoGoalKey } from './demoGoalTable'
import { wasLeftOut } from './demoPlans'
import { demoRunOn, longRunBefore } from './demoRuns'
import { demoSources } from './demoSources'
import { type DiaryEvent, shifted } from './diary'
import { maraNight } from './maraNights'
import { meditationBegan, meditationPaused, pushUpsBegan, tenPushUps } from './maraStory'

/** By days since the first. */
const goalChanges: Readonly<Record<number, readonly [DemoGoalKey, GoalAction | 'set']>> = {
  2: ['running', 'set'],
  [pushUpsBegan]: ['pushUps', 'set'],
  6: ['evenings', 'set'],
  [meditationBegan]: ['meditation', 'set'],
  11: ['crawl', 'set'],
  24: ['iron', 'set'],
  47: ['crawl', 'retire'],
  [tenPushUps]: ['pushUps', 'complete'],
  [meditationPaused]: ['meditation', 'pause'],
}
const runningPhases: Readonly<Record<number, string>> = { 12: 'run_walk', 60: 'continuous_running' }

const earlyNightsWanted = 5
const sunday = 7

/** A week is reviewed as soon as it has its early nights, or else at its end. */
function earlyNightEvents(workspace: Workspace, day: string): DiaryEvent[] {
  const { lightsOut, waking } = maraNight(day)
  const week = { since: weekStart(day), nextReviewOn: addDays(weekStart(day), 14) }
  const reached = {
    assessment: GoalAssessment.OnTrack,
    summary: `The lights were out before eleven on ${earlyNightsWanted} nights this week.`,
    nextStep: 'Keep starting to wind down at half past nine.',
  }
  const missed = (nights: number) => ({
    assessment: GoalAssessment.AtRisk,
    summary: `This week had ${nights} of the ${earlyNightsWanted} early nights that you aim for.`,
    nextStep: 'Put the phone away after your evening breathing.',
  })
  const events: DiaryEvent[] = []
  // The judge gets the number of early nights in the week and gives undefined when there is
  // nothing to say.
  const review = (time: string, judge: Parameters<typeof reviewGoal>[4]) =>
    events.push({ time, write: (at) => reviewGoal(workspace, 'evenings', at, week, judge) })
  // Times are compared as text, which holds for two-digit hours before midnight.
  if (lightsOut < '23:00') {
    events.push({
      time: shifted(waking, 15),
      write(at) {
        checkIn(workspace, 'evenings', 'early_nights', at, `Lights out at ${lightsOut}`)
      },
    })
    // One minute after the check-in, so that this night is counted too. The count must be exactly
    // five, or a sixth night would review the week again.
    review(shifted(waking, 16), (nights) => (nights === earlyNightsWanted ? reached : undefined))
  }
  // By Sunday evening the check-ins of the week are in. With five or more the judge gives
  // undefined, as the week was already found on track.
  if (weekdayOf(day) === sunday) review('19:15', (nights) => (nights < earlyNightsWanted ? missed(nights) : undefined))
  return events
}

function longRunEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const run = demoRunOn(day, age)
  if (!run?.isLong) return []
  const { kilometres } = run
  return [
    {
      time: '11:30',
      write(at) {
        // The run may have been left out of the plan in the meantime, and then it gets neither a
        // reading nor a milestone.
        if (wasLeftOut(workspace, PlanItemKind.Training, day, run.time)) return
        const data = { metricCode: 'long_run', value: kilometres, unit: 'km' }
        observations.add(workspace, at, data, { source: demoSources.watch, changedAt: at })
        const whole = Math.floor(kilometres)
        // A milestone needs a whole kilometre that the previous long run fell short of. After 7.8
        // km, 8.1 gives 8 and is a first; after 8.1, 8.4 gives 8 again and is none. Without an
        // earlier run the distance is compared with itself, so the first long run never counts.
        if (whole <= (longRunBefore(day, age)?.kilometres ?? kilometres)) return
        addRecord(workspace, RecordType.Milestone, at, { title: `First run of ${whole} km` }, { changedAt: at })
      },
    },
  ]
}

const reviewedDays = 28
/** Half of those that are planned. */
const fewestRuns = 6

function reviewRunning(workspace: Workspace, day: string, at: string): void {
  // There may be no long run yet; the summary then leaves the distance out.
  const [longRun] = readingsOf(workspace, 'long_run', { before: at, newestFirst: true, limit: 1 })
  const distance = longRun ? ` Your latest long run was ${longRun.body.data.value} km.` : ''
  const month = { since: addDays(day, -reviewedDays), nextReviewOn: addDays(day, 35) }
  reviewGoal(workspace, 'running', at, month, (runs) => ({
    summary: `Runs in the last four weeks: ${runs}.${distance}`,
    ...(runs >= fewestRuns
      ? {
          assessment: GoalAssessment.OnTrack,
          nextStep: 'Keep the long run on Sundays and add about 300 metres each week.',
        }
      : { assessment: GoalAssessment.AtRisk, nextStep: 'Get back to three easy runs a week before you add distance.' }),
  }))
}

/** What the assistant looks after each month. */
function monthlyEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  if (day.endsWith('-01')) {
    const title = 'Everyday plan'
    const change = {
      entityType: TimelineEntityType.Plan,
      action: TimelineChangeAction.PlanChange,
      beforeData: { title },
      afterData: { title, summary: 'Next month’s meals and training days, adjusted to my calendar.' },
      destination: '/plans',
      source: demoSources.assistant,
    }
    return [{ time: '09:30', write: (at) => addChange(workspace, change, at) }]
  }
  // Before age 28 the weeks under review would reach back beyond the start of the diary.
  if (!day.endsWith('-03') || age < reviewedDays) return []
  return [{ time: '19:10', write: (at) => reviewRunning(workspace, day, at) }]
}

/** What happened once. */
function singleEvents(workspace: Workspace, age: number): DiaryEvent[] {
  const events: DiaryEvent[] = []
  // Ages without a change give two undefined values. The table holds one change for each age, so
  // if two of its constants were equal, only the later entry would remain.
  const [key, action] = goalChanges[age] ?? []
  if (key && action) {
    events.push({
      time: '20:15',
      // The other actions need a goal that an earlier age has set: crawl is set at 11 and retired
      // at 47.
      write: (at) => (action === 'set' ? setGoal(workspace, key, at) : changeGoal(workspace, key, action, at)),
    })
  }
  const phaseCode = runningPhases[age]
  if (phaseCode) {
    const programCode = ProgramCode.RunningFoundations
    events.push({ time: '20:30', write: (at) => enroll(workspace, { programCode, phaseCode }, at) })
  }
  if (age === 108) {
    events.push({
      time: '12:00',
      write(at) {
        // The milestone is added and taken back in the same event, which needs the id that
        // addRecord returns.
        const id = addRecord(workspace, RecordType.Milestone, at, { title: 'First pull-up' }, { changedAt: at })
        retractRecord(workspace, id, { reason: 'That one was with a band.', changedAt: at })
      },
    })
  }
  return events
}

/** What the demo person does for their goals, and what the assistant makes of it. */
export const maraGoalEvents = (workspace: Workspace, day: string, age: number): DiaryEvent[] => [
  ...earlyNightEvents(workspace, day),
  ...longRunEvents(workspace, day, age),
  ...monthlyEvents(workspace, day, age),
  ...singleEvents(workspace, age),
]
