// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { defineComponent, h, shallowRef } from 'vue'
import { mountWithApp } from '@tests/support/mountWithApp'
import type { SocialPort } from '../host/socialHost'
import { KudosSummaryBatcher } from './kudosSummaryBatcher'
import { ownKudos, useOwnKudosSummary } from './ownKudos'

const kudos = (count: number) => ({ count, mine: false })

/** A server on which record 7 has no summary, and every other as many kudos as its id. */
function startBatcher(version: () => unknown = () => 1) {
  const read = vi.fn<SocialPort['read']>(async (request) => ({
    kind: 'kudos_summaries',
    summaries: (request.op === 'kudos_summaries' ? request.recordIds : [])
      .filter((recordId) => recordId !== 7)
      .map((recordId) => ({ recordId, nice: kudos(recordId) })),
  }))
  // The number of records in each read, in the order of the reads.
  const sizes = () => read.mock.calls.map(([request]) => request.op === 'kudos_summaries' && request.recordIds.length)
  return { batcher: new KudosSummaryBatcher({ read }, version), read, sizes }
}

test('what is asked for together is read together, fifty at a time and each record once', async () => {
  const { batcher, sizes } = startBatcher()
  const ids = Array.from({ length: 60 }, (_, index) => index + 1)
  // The second 3 is asked for after the first batch has filled up. If it did not share the load
  // already under way, the second batch would hold 11 records instead of 10.
  const summaries = await Promise.all([...ids, 3].map((id) => batcher.summary(id)))
  expect(sizes()).toEqual([50, 10])
  expect(summaries.map((summary) => summary?.count)).toEqual([...ids, 3].map((id) => (id === 7 ? undefined : id)))
  // Under an unchanged version the cache answers, so there are still two reads.
  await batcher.summary(60)
  expect(sizes()).toHaveLength(2)
})

test('an answer of an older version is read again, and a failure is not kept', async () => {
  let version = 1
  const { batcher, read } = startBatcher(() => version)
  // The version moves on while this read is under way, so its 99 is out of date on arrival. The
  // repeated read falls through to the usual server, which says 1.
  read.mockImplementationOnce(async () => {
    version = 2
    return { kind: 'kudos_summaries', summaries: [{ recordId: 1, nice: kudos(99) }] }
  })
  expect(await batcher.summary(1)).toEqual(kudos(1))
  read.mockRejectedValueOnce(new Error('offline'))
  await expect(batcher.summary(2)).rejects.toThrow('offline')
  expect(await batcher.summary(2)).toEqual(kudos(2))
})

test('a card never shows the kudos of another record, and keeps its own while newer ones are read', async () => {
  const version = shallowRef(1)
  const { batcher, read } = startBatcher(() => version.value)
  const Card = defineComponent({
    props: { recordId: Number },
    setup(props) {
      const summary = useOwnKudosSummary(() => props.recordId)
      return () => h('p', String(summary.value?.count))
    },
  })
  const card = mountWithApp(Card, { props: { recordId: 4 }, provide: { [ownKudos]: batcher } })
  await flushPromises()
  expect(card.text()).toBe('4')

  // Holds back the next answer until the test calls `answerLate`.
  let answerLate = () => {}
  const late = new Promise<void>((resolve) => (answerLate = resolve))
  read.mockImplementationOnce(async () => {
    await late
    return { kind: 'kudos_summaries', summaries: [{ recordId: 4, nice: kudos(5) }] }
  })
  // The composable's effect calls `version`, so this change runs it again. The record is the same,
  // so its 4 stays while the new read is pending.
  version.value = 2
  await flushPromises()
  expect(card.text()).toBe('4')
  // A different record clears the value at once, before its own read has answered.
  await card.setProps({ recordId: 6 })
  expect(card.text()).toBe('undefined')
  await flushPromises()
  // The late 5 belongs to record 4, whose ticket has been replaced by the one for record 6, so it
  // must not appear.
  answerLate()
  await flushPromises()
  expect(card.text()).toBe('6')
  // Without a record nothing is read, and the last value goes too.
  await card.setProps({ recordId: undefined })
  expect(card.text()).toBe('undefined')
})
