/*
 * Fills the diary with hangboard sessions and bouldering, and sets up the board with a routine and
 * a plan for tomorrow. The weekday, the age and illness decide what a day gets. setupWith and the
 * shared protocol keep the recorded sessions and the planned one alike. Load and missed hangs
 * follow from the age alone, so a day can be worked out without the one before.
 */
import { randomUUID } from 'node:crypto'
import { type HangboardContext, HangArms, HangGrip } from '@/contract/hangboard/context'
import { matchHangboardHolds } from '@/contract/hangboard/holdSwitching'
import { HangDiscomfort, HangEffort } from '@/contract/hangboard/log'
import { hangboardPlanSession } from '@/contract/hangboard/routine'
import { HangResistance } from '@/contract/records/vocabulary'
import { hangboardExerciseCode } from '@/contract/workouts/guidedExercises'
import { addDays, weekdayOf } from '@/foundation/dates/dayKeys'
import { recordGuidedSession } from '../climbing/guidedSession'
import { hangboardPreferencesKind } from '../climbing/hangboarding'
import { trainings } from '../movement/trainings'
import { savePlan } from '../plans/sessionPlans'
import { importRoutine } from '../routines/savedRoutines'
import type { Workspace } from '../storage/workspace'
import { boulderingSession } from './demoSessions'
import type { DiaryEvent } from './diary'
import { fixedRandom } from './fixedRandom'
import { isIll, progressAt } from './maraStory'

const boardDay = 1
const boulderDay = 3
const firstBoardAge = 56
const firstLoadAge = 84
const boardTime = '12:15'
const title = 'Lunch repeaters'
const protocol = { prepare: 10, sets: 4, repetitions: 6, hang: 7, rest: 3, setRest: 120 }

function setupWith(isLoaded: boolean): HangboardContext {
  const hand = { edgeMm: 20, fingerCount: 4 }
  const load = isLoaded ? { resistance: HangResistance.Added, loadKg: 2 } : { resistance: HangResistance.Bodyweight }
  const edges = { grip: HangGrip.HalfCrimp, arms: HangArms.Both, leftHand: hand, rightHand: hand, ...load }
  // If no holds of this board match, the plain edges are used.
  return matchHangboardHolds(edges, 'beastmaker_1000')?.context ?? edges
}

/** Short repeaters on Mondays, with two kilograms from the second month on, and bouldering on the Wednesdays without a rope. */
export function maraFingerStrengthEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  if (isIll(age) || age < firstBoardAge) return []
  // Only even weeks since the diary's start have bouldering: age 58 is in week 8, while age 65 is
  // in week 9 and gets none.
  if (weekdayOf(day) === boulderDay && Math.floor(age / 7) % 2 === 0) {
    const session = boulderingSession('Bouldering', 4 + Math.floor(progressAt(age) * 3), fixedRandom(`boulders ${day}`))
    return [{ time: '19:30', write: (at) => trainings.add(workspace, at, session, { changedAt: at }) }]
  }
  if (weekdayOf(day) !== boardDay) return []

  // With the new load her last set breaks off early; each fortnight it lasts a hang longer.
  const isLoaded = age >= firstLoadAge
  // At age 84 five hangs are missing, so the last set has one left; at 98 four are missing, and
  // from 154 none. The effort is Hard while more than two are missing, up to age 125.
  const missed = isLoaded ? Math.max(0, 5 - Math.floor((age - firstLoadAge) / 14)) : 0
  const { sets, repetitions, hang, rest, setRest } = protocol
  const hangboard = {
    ...setupWith(isLoaded),
    protocol,
    feedback: { effort: missed > 2 ? HangEffort.Hard : HangEffort.Right, discomfort: HangDiscomfort.No },
    restSeconds: rest,
    observedRestSeconds: rest,
    setRestSeconds: setRest,
    hangs: Array.from({ length: sets }, (_, index) => ({
      set: index + 1,
      seconds: hang,
      repetitions: repetitions - (index === sets - 1 ? missed : 0),
    })),
  }
  // A full session is 4 sets of 6 × 7 + 5 × 3 = 57 seconds and 3 breaks of 120, so 588 without the
  // preparation. Each missed hang takes its 7 seconds and a rest of 3 with it; five make 538. The
  // number is written out, so it must change along with the protocol.
  const durationSeconds = 588 - missed * (hang + rest)
  const session = {
    sessionId: randomUUID(),
    exerciseCode: hangboardExerciseCode,
    title,
    notes: '',
    durationSeconds,
    hangboard,
  } as const
  return [
    {
      time: boardTime,
      write: (at) => recordGuidedSession(workspace, { request: { ...session, startedAt: at } }, { changedAt: at }),
    },
  ]
}

/** Her board at home and the one at the gym, her usual session, and an extra one for tomorrow. */
export function setUpMaraHangboard(workspace: Workspace): void {
  workspace.saveSetting(hangboardPreferencesKind, { boards: ['beastmaker_1000', 'triple_rung'] })
  const setup = { settings: protocol, context: setupWith(true), templateId: 'repeaters' }
  // The routine and tomorrow's plan come from this one session, with the added load.
  const session = hangboardPlanSession('Repeaters', setup)
  importRoutine(workspace, session, null)
  const date = addDays(workspace.dayOf(), 1)
  savePlan(workspace, { ...session, requestId: randomUUID(), scheduledFor: { date, time: '16:30' } })
}
