// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { defineComponent, h, nextTick, reactive } from 'vue'
import { mountWithApp } from '@tests/support/mountWithApp'
import { useLingeringRows } from './useLingeringRows'

// The composable waits 900 ms and then folds for 180 ms; faked timers let each test stop in
// between or run past both.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/**
 * Mounts a list that shows the open tasks only, where a button toggles its task. Since the filter
 * asks `placeOf` and not `done`, a ticked task stays listed for as long as its former place,
 * `false`, is remembered.
 */
function openTasks(...names: string[]) {
  const tasks = reactive(names.map((name) => ({ name, done: false })))
  const List = defineComponent(() => {
    const { placeOf, announcement } = useLingeringRows({
      rows: () => tasks,
      place: ({ done }) => done,
      elementId: ({ name }) => name,
      describe: ({ name, done }) => `${name}: ${done ? 'done' : 'open'}`,
    })
    const row = (task: (typeof tasks)[number]) =>
      h('li', { id: task.name, key: task.name }, h('button', { onClick: () => (task.done = !task.done) }, task.name))
    return () =>
      h('div', [
        h('h2', { id: 'heading' }),
        h('ul', tasks.filter((task) => !placeOf(task)).map(row)),
        h('p', announcement.value),
      ])
  })
  const list = mountWithApp(List)
  return {
    shown: () => list.findAll('li').map((row) => row.text()),
    said: () => list.get('p').text(),
    async press(name: string) {
      await nextTick()
      const button = list.get<HTMLElement>(`#${name} button`)
      // A dispatched click doesn't move the focus. The composable learns which row held it from
      // `focusin`, so without this line it would hand nothing on.
      button.element.focus()
      await button.trigger('click')
    },
  }
}

// One case for each step of the search: the next row below, else the nearest one above, else the
// heading.
it.each([
  [['a', 'b', 'c'], 'b', 'c'],
  [['a', 'b'], 'b', 'a'],
  [['a'], 'a', 'heading'],
])('of %j, %s stays for a moment and then leaves the focus to %s', async (names, ticked, focused) => {
  const { press, shown, said } = openTasks(...names)
  await press(ticked)
  // 500 ms is less than the 900 ms stay, so the row is still there although its change has already
  // been announced.
  await vi.advanceTimersByTimeAsync(500)
  expect([shown(), said()]).toEqual([names, `${ticked}: done`])
  await vi.runAllTimersAsync()
  expect([shown(), document.activeElement?.id]).toEqual([names.filter((name) => name !== ticked), focused])
})

it('moves nothing while the person goes on, and keeps a row whose tick was taken back', async () => {
  const { press, shown } = openTasks('a', 'b', 'c')
  // Each press comes 700 ms after the last and restarts the one shared wait of 900 ms, so nothing
  // has left after 2800 ms. The second press on c brings it back to its former place, which drops
  // it from the waiting rows.
  for (const name of ['a', 'b', 'c', 'c']) {
    await press(name)
    await vi.advanceTimersByTimeAsync(700)
  }
  expect(shown()).toEqual(['a', 'b', 'c'])
  await vi.runAllTimersAsync()
  // Only a and b leave. The focus was in c, which stays, so it isn't moved.
  expect([shown(), document.activeElement?.textContent]).toEqual([['c'], 'c'])
})
