import { storedText } from '@/foundation/storage/storedValue'

/** The storage key of the workouts of whoever was signed in last. */
const lastOwner = storedText('corvane-workouts-of')

/** Never fails. */
export async function pauseLastRecordings(): Promise<void> {
  const last = lastOwner.read()
  if (last === undefined) return
  try {
    const [{ pauseRecordingsOf }, { activityRecorderSource }] = await Promise.all([
      import('./panel/routeRecorder'),
      import('@/features/endurance/recorder/recorderSources'),
    ])
    pauseRecordingsOf(last, activityRecorderSource)
  } catch {
    // Neither the recorder nor the stored workout can be reached.
  }
}

/** After a session that ended unasked, the phone goes on recording for its person, and for nobody else. */
export async function keepRecordingsApart(workoutKey: string): Promise<void> {
  if (lastOwner.read() === workoutKey) return
  await pauseLastRecordings()
  lastOwner.write(workoutKey)
}
