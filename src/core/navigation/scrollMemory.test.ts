// @vitest-environment happy-dom
import { expect, test } from 'vitest'
import { rememberListPositions, restoreListPosition } from './scrollMemory'
import { createTestRouter } from '@tests/support/testRouter'

/**
 * Gives each test its own router and memory, with one followed link on the page. The revision
 * serves as the context, so changing it stands for lists with new data.
 */
function remember() {
  const router = createTestRouter()
  const data = { revision: 'first' }
  rememberListPositions(router, () => data.revision)
  document.body.innerHTML = '<main><a href="#/nutrients/iron">Iron</a></main>'
  /** Visits the pages in order, and asks on the last one where it goes on. */
  const visit = async (...paths: string[]) => {
    // Updated before each push, so it ends as the page before the last one, which is what
    // restoring needs as its origin.
    let from = router.currentRoute.value
    for (const path of paths) {
      from = router.currentRoute.value
      await router.push(path)
    }
    return restoreListPosition(router, router.currentRoute.value, from)
  }
  return { router, data, visit }
}

test('a list goes on where it was left, with the focus on the link that was followed', async () => {
  const { visit } = remember()
  window.scrollTo(0, 480)
  // The added window does not make it another list, so the position still counts.
  expect(await visit('/nutrition', '/nutrients/iron', '/nutrition?window=7d')).toEqual({ left: 0, top: 480 })
  expect(document.activeElement?.textContent).toBe('Iron')
  // Going from one nutrient to the next keeps the position of the list behind both.
  expect(await visit('/nutrition', '/nutrients/iron', '/nutrients/zinc', '/nutrition')).toEqual({ left: 0, top: 480 })
})

// In the first case `/current` drops the position, and the second visit to iron does not start
// from the list, so nothing new is saved.
test.each([
  ['another page came between', ['/nutrition', '/nutrients/iron', '/current', '/nutrients/iron', '/nutrition']],
  ['it shows another section', ['/nutrition', '/nutrients/iron', '/nutrition?section=meals']],
])('a list starts at the top when %s', async (_reason, paths) => {
  const { visit } = remember()
  expect(await visit(...paths)).toBeUndefined()
})

test('a list starts at the top when its data changed', async () => {
  const { visit, data } = remember()
  await visit('/nutrition', '/nutrients/iron')
  // Changed between leaving and returning, so the saved context no longer matches.
  data.revision = 'second'
  expect(await visit('/nutrition')).toBeUndefined()
})

test('the nutrition page takes over the window of the nutrient', async () => {
  const { router, visit } = remember()
  await visit('/nutrition?window=30d', '/nutrients/iron?window=30d', '/nutrition')
  expect(router.currentRoute.value.fullPath).toBe('/nutrition?window=30d')
  // A link to a certain meal keeps its address as it is, without the window.
  await visit('/nutrients/iron?window=30d', '/nutrition?meal=4')
  expect(router.currentRoute.value.fullPath).toBe('/nutrition?meal=4')
})
