// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import TodayPlanDisclosure from './TodayPlanDisclosure.vue'

it('stays as the person left it until the day changes', async () => {
  const section = mountWithApp(TodayPlanDisclosure, { props: { day: '2026-03-02', label: 'Tomorrow (2)' } })
  const details = section.get('details')
  // Opens the element as a browser would and then sends the toggle event, so that the component
  // can learn of it.
  details.element.open = true
  await details.trigger('toggle')
  // A new label renders the component again, which must not close it; only another day does.
  await section.setProps({ label: 'Tomorrow (3)' })
  expect(details.element.open).toBe(true)
  await section.setProps({ day: '2026-03-03' })
  expect(details.element.open).toBe(false)
})
