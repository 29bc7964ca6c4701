/*
 * Measures the first render of the nutrition page with long series for many nutrients. The
 * service's answer is intercepted and its nutrition insights are enlarged from one target and one
 * day that it already holds.
 */
import type { BrowserContext } from 'playwright-core'
import { nutrientCatalogue } from '@/contract/records/nutrients'
import { CompanionSnapshotPatchSchema } from '@/contract/sync/snapshot'
import { addDays } from '@/foundation/dates/dayKeys'
import type { Cost } from '../cost'
import { firstRenderTime } from '../firstRender'

/** The demo person's snapshot, with as many targets and days as one may hold. */
async function withFullInsights(context: BrowserContext): Promise<void> {
  await context.route('**/companion.php*', async (route) => {
    const response = await route.fetch()
    const body: { data: unknown } = await response.json()
    const snapshot = CompanionSnapshotPatchSchema.safeParse(body.data).data
    const insights = snapshot?.workspace?.nutrition.insights
    const [model] = insights?.targets ?? []
    const [day] = model?.series ?? []
    // Without a target and a day to copy from, the answer passes on unchanged.
    if (!insights || !model || !day) return route.fulfill({ response })
    // Index 0 lies 729 days before today and index 729 is today. All targets share this one list,
    // which is written out for each of them in the JSON.
    const series = Array.from({ length: 730 }, (_, index) => ({ ...day, date: addDays(insights.today, index - 729) }))
    // A nutrient that already has a target keeps its other fields; the rest copy the first target
    // under their own code.
    insights.targets = nutrientCatalogue.slice(0, 40).map(({ code }) => ({
      ...(insights.targets.find(({ metricCode }) => metricCode === code) ?? model),
      metricCode: code,
      series,
    }))
    // The insights are an object inside the snapshot, so replacing their targets has changed what
    // is sent here.
    return route.fulfill({ response, json: { ...body, data: snapshot } })
  })
}

export default async function (): Promise<Cost> {
  return {
    what: 'First render of the nutrition page, 40 targets over 730 days',
    value: await firstRenderTime('/nutrition', '.chart-track', withFullInsights),
    unit: 'ms',
    aim: 50,
  }
}
