import { HangResistance } from '@/contract/hangboard/context'
import { HangboardObservationSchema } from '@/contract/hangboard/log'
import { hangboardRecordingExercise } from '@/contract/hangboard/recordingExercise'
import { weekdayOf } from '@/foundation/dates/dayKeys'
import { trainings } from '../movement/trainings'
import type { Workspace } from '../storage/workspace'
import { recordSession } from '../workouts/recordSession'
import { boulderingSession } from './demoSessions'
import type { DiaryEvent } from './diary'
import { fixedRandom } from './fixedRandom'
import { isIll, progressAt } from './maraStory'

const boardDay = 1
const boulderDay = 3
const firstBoardAge = 56
const hangsInSession = 4

/** Short repeaters on Mondays, with a kilogram more every six weeks, and bouldering on the Wednesdays without a rope. */
export function maraFingerStrengthEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  if (isIll(age) || age < firstBoardAge) return []
  if (weekdayOf(day) === boulderDay && Math.floor(age / 7) % 2 === 0) {
    const session = boulderingSession('Bouldering', 4 + Math.floor(progressAt(age) * 3), fixedRandom(`boulders ${day}`))
    return [{ time: '19:30', write: (at) => trainings.add(workspace, at, session, { changedAt: at }) }]
  }
  if (weekdayOf(day) !== boardDay) return []

  const loadKg = Math.min(6, Math.floor((age - firstBoardAge) / 42))
  const { entries = [], ...exercise } = hangboardRecordingExercise(
    HangboardObservationSchema.parse({
      edgeMm: 20,
      restSeconds: 3,
      setRestSeconds: 120,
      grip: 'half_crimp',
      ...(loadKg > 0 ? { resistance: HangResistance.Added, loadKg } : { resistance: HangResistance.Bodyweight }),
      hangs: Array.from({ length: hangsInSession }, (_, index) => ({ set: index + 1, seconds: 7, repetitions: 6 })),
    }),
  )
  const session = { exercises: [{ ...exercise, entries }], durationSeconds: 15 * 60 }
  return [
    {
      time: '12:15',
      write: (startedAt) => recordSession(workspace, { ...session, startedAt }, { changedAt: startedAt }),
    },
  ]
}
