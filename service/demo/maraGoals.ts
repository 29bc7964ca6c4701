import { type GoalAction, GoalAssessment } from '@/contract/records/goal'
import { RecordType, TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { ProgramCode } from '@/contract/records/vocabulary'
import { observations } from '../health/observations'
import { enroll } from '../programmes/programs'
import { addRecord, retractRecord } from '../records/records'
import { addChange } from '../timeline/changes'
import type { Workspace } from '../storage/workspace'
import { changeGoal, checkIn, reviewGoal, setGoal } from './demoGoals'
import type { DemoGoalKey } from './demoGoalTable'
import { demoRunOn, longRunBefore, longRunKilometres } from './demoRuns'
import { demoSources } from './demoSources'
import type { DiaryEvent } from './diary'
import { fixedRandom } from './fixedRandom'

/** By days since the first. */
const goalChanges: Readonly<Record<number, readonly [DemoGoalKey, GoalAction | 'set']>> = {
  2: ['running', 'set'],
  4: ['pushUps', 'set'],
  6: ['evenings', 'set'],
  9: ['meditation', 'set'],
  11: ['crawl', 'set'],
  24: ['iron', 'set'],
  47: ['crawl', 'retire'],
  95: ['pushUps', 'complete'],
  118: ['meditation', 'pause'],
}
const runningPhases: Readonly<Record<number, string>> = { 12: 'run_walk', 60: 'continuous_running' }

function earlyNightEvents(workspace: Workspace, day: string): DiaryEvent[] {
  const random = fixedRandom(`early night ${day}`)
  if (random() > 0.62) return []
  const minute = 15 + Math.floor(random() * 40)
  return [
    {
      time: '07:05',
      write: (at) => checkIn(workspace, 'evenings', 'early_nights', at, `Lights out at 22:${minute}`),
    },
  ]
}

function runEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const run = demoRunOn(day, age)
  if (!run) return []
  const { isLong, kilometres } = run
  return [
    {
      time: isLong ? '11:30' : '19:30',
      write(at) {
        checkIn(workspace, 'running', 'runs', at, `${isLong ? 'Long run' : 'Easy run'}, ${kilometres} km`)
        if (!isLong) return
        const data = { metricCode: 'long_run', value: kilometres, unit: 'km' }
        observations.add(workspace, at, data, { source: demoSources.watch, changedAt: at })
        const whole = Math.floor(kilometres)
        if (whole <= (longRunBefore(day, age)?.kilometres ?? kilometres)) return
        addRecord(workspace, RecordType.Milestone, at, { title: `First run of ${whole} km` }, { changedAt: at })
      },
    },
  ]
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
  if (!day.endsWith('-03')) return []
  return [
    {
      time: '19:10',
      write: (at) =>
        reviewGoal(workspace, 'running', at, {
          assessment: GoalAssessment.OnTrack,
          summary: `Your runs are regular and the long run has reached ${longRunKilometres(age)} km at an easy pace.`,
          nextStep: 'Keep the long run on Sundays and add about 300 metres each week.',
        }),
    },
    {
      time: '19:15',
      write: (at) =>
        reviewGoal(workspace, 'evenings', at, {
          assessment: GoalAssessment.AtRisk,
          summary: 'You reach four early nights in most weeks. Thursdays after training are the hardest.',
          nextStep: 'On Thursdays, start winding down half an hour earlier.',
        }),
    },
  ]
}

/** What happened once. */
function singleEvents(workspace: Workspace, age: number): DiaryEvent[] {
  const events: DiaryEvent[] = []
  const [key, action] = goalChanges[age] ?? []
  if (key && action) {
    events.push({
      time: '20:15',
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
  ...runEvents(workspace, day, age),
  ...monthlyEvents(workspace, day, age),
  ...singleEvents(workspace, age),
]
