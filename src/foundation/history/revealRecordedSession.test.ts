// @vitest-environment happy-dom
import { h } from 'vue'
import { beforeEach, expect, it, vi } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import HistoryRecord from '../kit/history/HistoryRecord.vue'
import { revealRecordedSession } from './revealRecordedSession'

beforeEach(() => {
  document.body.innerHTML = `
    <details id="day" data-history-day="2024-03-10"><summary>Sunday</summary>
      <details id="s1" data-exercise-session="1"><summary>Gym</summary>
        <details id="squat" data-exercise-instance="11"><summary>Squat</summary>
          <p id="set0" data-exercise-entry="0"></p>
          <p id="set1" data-exercise-entry="1"></p>
        </details>
      </details>
      <section id="s2" data-exercise-session="2"></section>
    </details>`
  const box = document.createElement('p').getClientRects()
  // Only set1 reports a rectangle and so counts as rendered. set0 is in the document too, but the
  // reveal passes over entries without one.
  vi.spyOn(Element.prototype, 'getClientRects').mockImplementation(function (this: Element) {
    return Object.assign(box, { length: this.id === 'set1' ? 1 : 0 })
  })
})

const openIds = () => [...document.querySelectorAll('details[open]')].map(({ id }) => id)
/**
 * Focus on a details element lands on its summary, which has no id here, so the search climbs to
 * the nearest ancestor that has one.
 */
const focusedPlace = () => document.activeElement?.closest('[id]')?.id

it('opens every level around one set and focuses it', () => {
  expect(revealRecordedSession({ sessionIds: [1], records: [{ instanceId: 11, entryIndex: 1 }] }, document.body)).toBe(
    true,
  )
  expect([openIds(), focusedPlace()]).toEqual([['day', 's1', 'squat'], 'set1'])
})

it('stops at the exercise when the set is not on the page', () => {
  // Entry 0 matches set0, which has no rectangle, so the exercise stays the target. The ids are
  // strings here and numbers above; both are compared as strings.
  revealRecordedSession({ sessionIds: ['1'], records: [{ instanceId: '11', entryIndex: 0 }] }, document.body)
  expect(focusedPlace()).toBe('squat')
  // The summary of the exercise took the focus, so no tabindex had to be set on the details
  // element.
  expect(document.activeElement?.getAttribute('tabindex')).toBeNull()
})

it('reveals the day of several sessions, and nothing for an unknown one', () => {
  expect(revealRecordedSession({ sessionIds: [7], records: [] }, document.body)).toBe(false)
  expect(revealRecordedSession({ sessionIds: [1], records: [] }, null)).toBe(false)
  expect(openIds()).toEqual([])
  // More than one session id leads to the enclosing day, and the sessions inside it stay closed.
  revealRecordedSession({ sessionIds: [2, 1], records: [] }, document.body)
  expect([openIds(), focusedPlace()]).toEqual([['day'], 'day'])
})

it('waits for rows that show their detail only once they are open', async () => {
  const row = (key: string, marks: object, detail: () => unknown) =>
    h(HistoryRecord, { recordKey: key, label: key, ...marks }, { default: detail })
  mountWithApp(() =>
    row('3', { 'data-exercise-session': 3 }, () =>
      row('31', { 'data-exercise-instance': 31 }, () => h('p', { id: 'set1', 'data-exercise-entry': 1 })),
    ),
  )
  // The first call finds only the session row. Opening it fires toggle, which repeats the reveal
  // on the next tick, now with the exercise row in the page, and so on down to the set.
  revealRecordedSession({ sessionIds: [3], records: [{ instanceId: 31, entryIndex: 1 }] }, document.body)
  // Polled, because toggle events and Vue's rendering come after the call has returned.
  await expect.poll(() => focusedPlace()).toBe('set1')
})
