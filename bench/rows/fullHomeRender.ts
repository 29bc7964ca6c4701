/*
 * Measures the first render of home with all registered cards added. The page is made to read a
 * prepared arrangement from its storage, while nothing is written there. The measurement ends when
 * the recovery chart has its drawing, not at the first entry.
 */
import type { BrowserContext } from 'playwright-core'
import { overviewCardRegistry } from '@/features/today/home/overviewCardRegistry'
import type { Cost } from '../cost'
import { firstRenderTime } from '../firstRender'

const cards = Object.keys(overviewCardRegistry)
const arrangement = { order: ['readiness', 'sleep'], hidden: [], added: cards }

/** The arrangement is stored under the account and the service's address, which only the page knows. */
async function showEveryCard(context: BrowserContext): Promise<void> {
  await context.addInitScript((layout) => {
    // The original has to be taken before it is replaced, or the replacement would call itself
    // without end. Other keys still get their stored value through it.
    const { getItem } = Storage.prototype
    Storage.prototype.getItem = function (key) {
      return /^lithmore:overview:v1:.*:current$/.test(key) ? layout : getItem.call(this, key)
    }
  }, JSON.stringify(arrangement))
}

export default async function (): Promise<Cost> {
  const value = await firstRenderTime('/current', 'article[aria-label="Recovery"] .plot svg', showEveryCard)
  return { what: 'Home with every card, until the recovery chart is drawn', value, unit: 'ms', aim: 50 }
}
