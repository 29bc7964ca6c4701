/*
 * Measures the first render of one exercise with a long history, once for each of two views. The
 * page's request for evidence is intercepted, and the service's own answer is extended with older
 * sessions before the page gets it.
 */
import type { ExerciseEvidence } from '@/contract/reads/exerciseEvidence'
import type { Cost } from '../cost'
import { firstRenderTime } from '../firstRender'

const sessions = 1000
const daysApart = 3

/** The demo person's squats, repeated into the past. */
function yearsOf({ occurrences, projects }: ExerciseEvidence): ExerciseEvidence {
  // Fills up to 1,000: with 40 real occurrences, 960 are added. They start 200 days back and lie
  // three days apart, so index 10 is 230 days old. Ids are counted up from a high base so that no
  // two copies share one. Without a real occurrence there is no model, and nothing is added.
  const older = Array.from({ length: sessions - occurrences.length }, (_, index) => index).flatMap((index) => {
    const model = occurrences[index % occurrences.length]
    const occurredAt = new Date(Date.now() - (200 + index * daysApart) * 86_400_000).toISOString()
    return model ? [{ ...model, sessionId: 1_000_000 + index, instanceId: 1_000_000_000 + index, occurredAt }] : []
  })
  return { occurrences: [...occurrences, ...older], projects }
}

async function measure(what: string, view: string, content: string): Promise<Cost> {
  const value = await firstRenderTime(`/exercises/back_squat?view=${view}`, content, async (context) => {
    await context.route('**/exercise.php*evidence*', async (route) => {
      const response = await route.fetch()
      const json: { data: ExerciseEvidence } = await response.json()
      await route.fulfill({ response, json: { ...json, data: yearsOf(json.data) } })
    })
  })
  return { what: `First render of an exercise with 1,000 sessions: ${what}`, value, unit: 'ms', aim: 50 }
}

export default async function (): Promise<Cost[]> {
  return [await measure('overview', 'overview', '.stat-tile'), await measure('chart', 'history', '.chart-frame')]
}
