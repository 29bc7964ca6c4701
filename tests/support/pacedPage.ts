import type { Page, Request, Route } from 'playwright-core'
import { expect } from 'vitest'

interface LayoutShift extends PerformanceEntry {
  value: number
  sources: { node: Node | null }[]
}

const patiently = { interval: 10, timeout: 90_000 }

/**
 * Shows a page as a slow connection would, on a machine of any speed: each request to the service is let through
 * only after everything before it has been drawn.
 */
export class PacedPage {
  private readonly held: Route[] = []
  private readonly open = new Set<Request>()

  private constructor(private readonly page: Page) {}

  static async of(page: Page): Promise<PacedPage> {
    const paced = new PacedPage(page)
    const end = (request: Request) => paced.open.delete(request)
    page.on('request', (request) => request.resourceType() !== 'eventsource' && paced.open.add(request))
    page.on('requestfinished', end).on('requestfailed', end)
    await page.route('**/api/*.php*', (route) =>
      route.request().resourceType() === 'fetch' ? void paced.held.push(route) : route.continue(),
    )
    return paced
  }

  /** Waits until nothing more can happen without an answer of the service. */
  async drawn(): Promise<void> {
    const isWaiting = () => [...this.open].every((request) => this.held.some((route) => route.request() === request))
    const isStill = async () => isWaiting() && (await this.page.evaluate(staysAsItIs)) && isWaiting()
    await expect.poll(isStill, patiently).toBe(true)
  }

  /** Answers until the page has all it wants. Gives the sum of its layout shifts, and what was moved by them. */
  async load(): Promise<{ shift: number; moved: string[] }> {
    await this.drawn()
    const shifts = await this.page.evaluateHandle(watchShifts)
    const stillLoading = async () => {
      for (let next = this.held.shift(); next; next = this.held.shift()) {
        await next.continue()
        await this.drawn()
      }
      const waiting = await this.page.evaluate(loadingInView)
      await this.drawn()
      return [...waiting, ...this.held.map((route) => route.request().url())]
    }
    await expect.poll(stillLoading, { ...patiently, message: this.page.url() }).toEqual([])
    return shifts.evaluate((stop) => stop())
  }
}

/** Whether no element comes or goes for a few frames. */
async function staysAsItIs(): Promise<boolean> {
  const count = () => document.getElementsByTagName('*').length
  const before = count()
  for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame)
  const isFading = document
    .getAnimations()
    .some(({ playState, effect }) => playState === 'running' && effect?.getTiming().iterations !== Infinity)
  return count() === before && !isFading
}

/** What lies further down may wait until it is scrolled to. */
function loadingInView(): string[] {
  return [...document.querySelectorAll('.loading-placeholder, [aria-busy=true]')]
    .filter((element) => element.checkVisibility() && element.getBoundingClientRect().top < innerHeight)
    .map(({ className }) => className)
}

function watchShifts() {
  const entries: PerformanceEntry[] = []
  const observer = new PerformanceObserver((list) => entries.push(...list.getEntries()))
  observer.observe({ type: 'layout-shift' })
  return () => {
    const shifts = [...entries, ...observer.takeRecords()] as LayoutShift[]
    observer.disconnect()
    const nodes = shifts.flatMap(({ sources }) => sources.map(({ node }) => node))
    return {
      shift: shifts.reduce((sum, { value }) => sum + value, 0),
      moved: nodes.flatMap((node) => (node instanceof Element ? `${node.localName}.${node.classList}` : [])),
    }
  }
}
