import type { Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { routes } from '@/app/routes'
import { paths } from '@/contract/sync/paths'
import { ExplanationTopic } from '@/foundation/kit/explanations/explanationTopics'
import { messages } from '@/messages/en'
import { demoUsername } from '../../service/demo/people'
import { sourceKind } from '../../service/health/sourceDocuments'
import { trainings } from '../../service/movement/trainings'
import { planItemKind } from '../../service/plans/plans'
import { routineKind } from '../../service/routines/savedRoutines'
import type { Service } from '../../service/service'
import { Circle } from '../../service/social/circle'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'
import { PacedPage } from '../support/pacedPage'

const app = useApp()

const narrowPhone = { width: 320, height: 700 }
/** The layout shift up to which the Web Vitals call a page good. */
const calmShift = 0.1
const rawKey = new RegExp(`(?<![\\w./])(${Object.keys(messages).join('|')})\\.[a-zA-Z][\\w.]*`, 'g')

/** Findings that one route is let off. */
const accepted: Readonly<Record<string, RegExp>> = {
  // A value row is named by what it edits and described by its value; the rule wants the value in the name.
  [paths.profile]: /^label-content-name-mismatch: <button[^>]*class="editable-value-row/,
  // An entry's title holds the link to its source, inside the row that unfolds it.
  [paths.timeline]: /^nested-interactive: <summary/,
}

/** Without a workout its page leads on to the routines. It is opened last, since every other page would show it. */
const isWorkout = ({ path }: { path: string }) => path === paths.workout
const startSquats = '?exerciseCode=back_squat&title=Squats&start=1'

type RouteValues = Record<string, unknown>

/** What the demo person has for each route that takes parameters. */
function demoParameters(service: Service): Record<string, RouteValues> {
  const workspaceOf = (username: string) => service.workspace(service.accounts.idOf(username) ?? 0)
  const mara = workspaceOf(demoUsername)
  const coming = mara.list(planItemKind).filter(({ at }) => new Date(at) > mara.now)
  const meal = coming.find(({ body }) => body.recipeId)
  const firstRef = (rows: string) => service.database.all(`SELECT ref FROM ${rows}`)[0]?.['ref']
  return {
    '/plans/recipes/:recipeId': { recipeId: meal?.body.recipeId },
    '/plan-items/:planItemId/recipes/:recipeId': { planItemId: meal?.id, recipeId: meal?.body.recipeId },
    '/plan-items/:planItemId/workout': { planItemId: coming.find(({ body }) => body.workout)?.id },
    '/nutrients/:nutrientCode': { nutrientCode: 'protein' },
    '/supplements/:supplementCode': { supplementCode: 'vitamin_d' },
    '/exercises/:exerciseCode': { exerciseCode: 'back_squat' },
    '/mindfulness/practices/:exerciseCode': { exerciseCode: 'box_breathing' },
    '/routines/:routineId?': { routineId: mara.list(routineKind)[0]?.id },
    '/exercise-categories/:categoryCode': { categoryCode: 'running' },
    '/mindfulness/categories/:categoryCode': { categoryCode: 'breathwork' },
    '/sources/:sourceId': { sourceId: mara.list(sourceKind)[0]?.id },
    '/social/routine/:publicationRef': { publicationRef: firstRef('social_publication') },
    '/social/invitation/:invitationRef': { invitationRef: firstRef(`social_invitation WHERE state <> 'accepted'`) },
    '/social/profile/:handle': { handle: 'lena' },
    '/social/session/:profileRef/:occurrenceRef': {
      profileRef: new Circle(mara).member({ handle: 'lena' }).profile.profileRef,
      occurrenceRef: trainings.list(workspaceOf('lena'), { newestFirst: true, limit: 1 })[0]?.id,
    },
    '/explanations/:topic': { topic: ExplanationTopic.SleepScore },
    '/:unknown(.*)*': { unknown: 'nowhere' },
  }
}

/** A route whose parameter is optional has an address without it as well. */
function addressesOf(path: string, parameters: RouteValues = {}): string[] {
  const filled = path.replaceAll(/:(\w+)[^/]*/g, (_, name: string) => {
    if (parameters[name] === undefined) throw new Error(`${path} needs a demo value for ${name}.`)
    return encodeURIComponent(String(parameters[name]))
  })
  return path.endsWith('?') ? [path.replace(/\/:\w+\?$/, ''), filled] : [filled]
}

const widthOf = (page: Page) => page.evaluate(() => document.documentElement.scrollWidth)

async function widthWithDoubledText(page: Page, paced: PacedPage): Promise<number> {
  const setTextSize = (size: string) => page.evaluate((to) => void (document.documentElement.style.fontSize = to), size)
  await setTextSize('200%')
  await paced.drawn()
  const width = await widthOf(page)
  await setTextSize('')
  return width
}

/** A property that a component doesn't declare ends as an attribute of its element; a function then shows its source. */
const lostProperties = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('#corvane-app *')].flatMap(({ attributes, localName }) =>
      [...attributes].flatMap(({ name, value }) => (/=>|^function\b/.test(value) ? `${localName} gets ${name}` : [])),
    ),
  )

async function faultsOf(page: Page, paced: PacedPage): Promise<string[]> {
  const { shift, moved } = await paced.load()
  const body = page.locator('body')
  const shown = `${await body.ariaSnapshot()}\n${await body.innerText()}`
  const alerts = await page.locator('[role=alert]:visible, .recovery-message:visible').allInnerTexts()
  const width = await widthOf(page)
  const inaccessible = await seriousFaults(page)
  const doubledWidth = await widthWithDoubledText(page, paced)
  return [
    ...(/heading .*\[level=1\]/.test(shown) ? [] : ['has no heading']),
    ...alerts.filter(Boolean).map((alert) => `says: ${alert}`),
    ...(shown.match(rawKey) ?? []).map((key) => `shows the key ${key}`),
    ...(width > narrowPhone.width ? [`is ${width} px wide`] : []),
    ...(doubledWidth > narrowPhone.width ? [`is ${doubledWidth} px wide with text at 200 %`] : []),
    ...(shift > calmShift ? [`jumps by ${shift.toFixed(2)}: ${moved.join(', ')}`] : []),
    ...(await lostProperties(page)),
    ...inaccessible,
  ]
}

// An error in the console and a failed request fail every journey.
it('opens every route in words, within a narrow screen, without a jump and for everybody', async () => {
  const parameters = demoParameters(app().service.service)
  const page = await app().open(`#${paths.more}`, { viewport: narrowPhone, reducedMotion: 'reduce' })
  await page.getByRole('heading', { name: 'More', exact: true }).waitFor()
  const paced = await PacedPage.of(page)
  const go = (address: string) => page.evaluate((hash) => void (location.hash = hash), address)

  const faults: string[] = []
  for (const { path, redirect } of [...routes.filter((route) => !isWorkout(route)), ...routes.filter(isWorkout)]) {
    for (const address of addressesOf(path, parameters[path])) {
      await go(isWorkout({ path }) ? address + startSquats : address)
      const found = (await faultsOf(page, paced)).filter((fault) => !accepted[path]?.test(fault))
      faults.push(...found.map((fault) => `${address} ${fault}`))
      const arrival = new URL(page.url()).hash.slice(1)
      if (!redirect && !arrival.startsWith(address)) faults.push(`${address} leads to ${arrival}`)
    }
  }
  expect(faults).toEqual([])
}, 900_000)
