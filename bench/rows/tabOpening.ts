import { type BottomTab, bottomTabs, navigationDestinations } from '@/core/navigation/appSections'
import type { Cost } from '../cost'
import { measureAtRest, timeToShow } from '../firstRender'

/** What only that tab shows, and only once it has its data. */
const contents: Readonly<Record<BottomTab, string>> = {
  current: '.current-screen article',
  nutrition: 'section.tone-nutrition > div > article .chart-track',
  movement: '[data-overview-card="last_session"] article',
  plans: '.plan-view article',
  more: '.more-view .list-row',
}

/** From home, where the app starts; home itself from the last tab. The service's answers are waited for. */
export default async function (): Promise<Cost[]> {
  const costs: Cost[] = []
  for (const tab of bottomTabs) {
    const value = await measureAtRest(
      navigationDestinations[tab === 'current' ? 'more' : 'current'].to,
      async (page, devtools) => {
        if (await page.locator(contents[tab]).count()) throw new Error(`The tab ${tab} is shown already.`)
        await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
        return timeToShow(page, navigationDestinations[tab].to, contents[tab])
      },
      { runs: 5 },
    )
    costs.push({ what: `First opening of a tab, processor slowed four times: ${tab}`, value, unit: 'ms', aim: 300 })
  }
  return costs
}
