/*
 * Yields a guided sitting of ten minutes and the check-in for its goal, or nothing, by a chance
 * that shrinks with the age of the goal.
 */
import { randomUUID } from 'node:crypto'
import { GuidedExerciseCode } from '@/contract/workouts/guidedExercises'
import { recordGuidedSession } from '../climbing/guidedSession'
import type { Workspace } from '../storage/workspace'
import { checkIn } from './demoGoals'
import type { DiaryEvent } from './diary'
import { fixedRandom } from './fixedRandom'
import { isIll, meditationBegan, meditationPaused } from './maraStory'

/** Ten minutes after lunch: almost daily at first, then ever more rarely, until she pauses the goal. */
export function maraSittingEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  // Both ends are left out, so sittings fall on ages 10 to 117, without the days of illness.
  if (age <= meditationBegan || age >= meditationPaused || isIll(age)) return []
  const random = fixedRandom(`sitting ${day}`)
  const weariness = (age - meditationBegan) / (meditationPaused - meditationBegan)
  // The chance falls from about 0.9 to 0.15. At age 64, weariness is 55 / 109, about 0.5, which
  // leaves a chance of about 0.52.
  if (random() > 0.9 - 0.75 * weariness) return []
  const exerciseCode = random() < 0.7 ? GuidedExerciseCode.BreathAwareness : GuidedExerciseCode.BodyScan
  const sitting = { sessionId: randomUUID(), exerciseCode, durationSeconds: 600, notes: '' }
  return [
    {
      time: '13:20',
      write: (at) => recordGuidedSession(workspace, { request: { ...sitting, startedAt: at } }, { changedAt: at }),
    },
    { time: '13:31', write: (at) => checkIn(workspace, 'meditation', 'sittings', at, 'Sat for ten minutes') },
  ]
}
