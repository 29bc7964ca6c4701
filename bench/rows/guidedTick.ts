/*
 * Times one tick of a guided session of 20 sets with 10 repetitions, together with reading its
 * course. One session serves all runs, so they continue it rather than start anew. Ticks are timed
 * in batches of 100 and divided.
 */
import { hangboardExerciseCode } from '@/contract/workouts/guidedExercises'
import { GuidedSession } from '@/features/climbing/guided/guidedSession'
import { type Cost, timeOf } from '../cost'

const ticks = 100

export default async function (): Promise<Cost> {
  const session = new GuidedSession({
    code: hangboardExerciseCode,
    label: 'Repeaters',
    storageKey: 'bench',
    save: async () => ({}),
    initialSettings: { prepare: 0, sets: 20, repetitions: 10 },
  })
  await session.start()
  // With what the screen reads after each.
  const tickAll = () => Array.from({ length: ticks }, () => (session.tick(), session.course))
  const value = (await timeOf(tickAll)) / ticks
  // Ticks of a session that has ended would not be the work in question, so no number is given
  // then.
  if (!session.moment.running) throw new Error('The session stopped while it was measured.')
  session.dispose()
  return { what: 'One tick of the guided player with 200 hangs', value, unit: 'ms', aim: 1 }
}
