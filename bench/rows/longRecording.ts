/*
 * Tells whether polling a recording slows down as it grows. A simulated run is polled once for
 * each second, and the last polls are compared with the first. The clock is simulated as well, so
 * hours of recording pass without waiting. Because the result is a ratio, it depends less on the
 * speed of the machine.
 */
import { expandEnduranceSteps } from '@/contract/endurance/enduranceSteps'
import { LiveRouteSegments } from '@/features/endurance/maps/routeFeatures'
import { ActivityRecording } from '@/features/endurance/recorder/activityRecording'
import { trackRoute } from '@/features/endurance/recorder/screen/trackRoute'
import { simulatedFix } from '@/foundation/tracking/simulatedTrack'
import { sportOf } from '@tests/support/madeUpTracks'
import { type Cost, median } from '../cost'

const comparedPolls = 900

/** The time of each second's work: the read, the filter, laps, steps and the map's line. */
async function pollTimes(seconds: number): Promise<number[]> {
  // The source and the clock both read this variable, so the loop's step moves them together: at
  // 10 the clock says 10,000 ms, and the source gives one fix and 11 as the next position.
  let second = 0
  const idle = async () => {}
  const recording = new ActivityRecording({
    sport: sportOf('running'),
    steps: expandEnduranceSteps({ steps: [{ id: 'run', kind: 'work', activity: 'move' }] }),
    source: {
      coaches: false,
      start: idle,
      stop: idle,
      clear: idle,
      read: async () => ({ fixes: [simulatedFix(1000 * second, second)], next: second + 1, events: [] }),
    },
    storageKey: 'bench',
    storage: () => undefined,
    notification: { title: '', text: '' },
    clock: () => 1000 * second,
    uuid: () => 'bench',
  })
  // Made once for each recording and kept over all its polls, so the work on the line is measured
  // as the route gets longer.
  const [routeOf, segments] = [trackRoute(), new LiveRouteSegments()]
  const times: number[] = []
  // The recording begins in the loop's initializer, once and before the first timed poll.
  for (await recording.begin(); second < seconds; second++) {
    const start = performance.now()
    await recording.poll()
    segments.update(routeOf(recording.summary).points)
    times.push(performance.now() - start)
  }
  return times
}

export default async function (): Promise<Cost> {
  // Cold code would make the first polls slow, and the ratio look good.
  await pollTimes(3 * 3600)
  const times = await pollTimes(6 * 3600)
  // Of 21,600 polls the first and the last 900 are compared, 15 minutes each. Medians of 0.2 ms
  // and 0.3 ms would give 1.5, just at the aim.
  const value = median(times.slice(-comparedPolls)) / median(times.slice(0, comparedPolls))
  return { what: 'A poll after six hours of recording, against the first', value, unit: '×', aim: 1.5 }
}
