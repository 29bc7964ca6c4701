// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { defineComponent, h } from 'vue'
import { mountWithApp } from '@tests/support/mountWithApp'
import { onDemand } from './onDemand'

it('says that its code could not be had, and shows as it was asked for once a retry brings it', async () => {
  const Planner = defineComponent({ props: ['day'], setup: (props) => () => h('p', `Plan ${props.day}`) })
  const load = vi.fn(async () => ({ default: Planner })).mockRejectedValueOnce(new TypeError('Failed to fetch'))
  const shown = mountWithApp(onDemand(load), { attrs: { day: 'Monday' } })
  await flushPromises()
  expect(shown.get('[role=status]').text()).toContain('could not be loaded')

  await shown.get('button').trigger('click')
  await flushPromises()
  expect(shown.text()).toBe('Plan Monday')
})
