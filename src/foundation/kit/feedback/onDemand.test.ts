// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { defineComponent, h } from 'vue'
import { mountWithApp } from '@tests/support/mountWithApp'
import { onDemand } from './onDemand'

it('says that its code could not be had, and shows as it was asked for once a retry brings it', async () => {
  const Planner = defineComponent({ props: ['day'], setup: (props) => () => h('p', `Plan ${props.day}`) })
  // Only the first call fails; later ones fall through to the function that resolves, so the retry
  // succeeds.
  const load = vi.fn(async () => ({ default: Planner })).mockRejectedValueOnce(new TypeError('Failed to fetch'))
  const shown = mountWithApp(onDemand(load), { attrs: { day: 'Monday' } })
  await flushPromises()
  expect(shown.get('[role=status]').text()).toContain('could not be loaded')

  await shown.get('button').trigger('click')
  await flushPromises()
  // `day` was given at mounting, before the component existed, and must still reach it.
  expect(shown.text()).toBe('Plan Monday')
})

it('lets a dialog that came only with a retry give the focus back to what asked for it', async () => {
  const asking = document.body.appendChild(document.createElement('button'))
  let opener: Element | null = null
  // Notes what has the focus at the moment of mounting, as a dialog would to give it back on
  // closing.
  const Dialog = defineComponent({ mounted: () => void (opener = document.activeElement), render: () => h('dialog') })
  const load = vi.fn(async () => ({ default: Dialog })).mockRejectedValueOnce(new TypeError('Failed to fetch'))
  asking.focus()
  const shown = mountWithApp(onDemand(load, { isDialog: true }))
  await flushPromises()
  // The failure notice has taken the focus, so without a handover before the dialog mounts,
  // `opener` would be the retry button.
  expect(document.activeElement).toBe(shown.get('button').element)

  await shown.get('button').trigger('click')
  await flushPromises()
  expect(opener).toBe(asking)
})
