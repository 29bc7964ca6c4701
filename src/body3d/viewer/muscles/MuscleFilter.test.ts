// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import { text } from '@/core/locale/textAccess'
import Body3dView from '../Body3dView.vue'
import { muscleLabel } from './muscleCatalogue'
import MuscleFilter from './MuscleFilter.vue'

/**
 * Starts with the neck chosen and supporting muscles on, unless the props say otherwise.
 */
function filterBy(props: Partial<InstanceType<typeof MuscleFilter>['$props']> = {}) {
  const filter = mountWithApp(MuscleFilter, { props: { modelValue: ['neck'], supporting: true, text, ...props } })
  async function press(label: string): Promise<void> {
    await filter.get(`button[aria-label="${label}"]`).trigger('click')
    await flushPromises()
  }
  const pick = (region: string) => filter.getComponent(Body3dView).vm.$emit('select', region)
  // Flattening once leaves one payload for each emitted event, and undefined stands for an event
  // that never came.
  const applied = () => ['update:modelValue', 'update:supporting'].map((event) => filter.emitted(event)?.flat())
  return { filter, press, pick, applied, open: () => press(text('recovery.muscles')) }
}

// The first round changes both the muscles and the checkbox and then closes by the header button.
// The second shows that nothing of it was kept: soleus is absent and supporting is true again.
it('applies a choice only when it is confirmed', async () => {
  const { filter, press, pick, applied, open } = filterBy()
  await open()
  pick('soleus')
  await filter.get('[type=checkbox]').setValue(false)
  await filter.get('dialog[open] > header button').trigger('click')
  expect(applied()).toEqual([undefined, undefined])

  await open()
  pick('hamstrings')
  await press('Apply')
  expect(applied()).toEqual([[['neck', 'hamstrings']], [true]])
  expect(filter.find('dialog[open]').exists()).toBe(false)
})

// One muscle plus the supporting flag counts as 2. Clearing also switches the flag off, so the
// count falls to 0, yet nothing is emitted until the results button is pressed.
it('clears without closing, and counts the results of what is pending', async () => {
  const { filter, press, applied, open } = filterBy({
    count: (muscles, supporting) => muscles.length + Number(supporting),
  })
  await open()
  expect(filter.text()).toContain('Show results (2)')
  await press(text('catalogueFilters.clear'))
  expect(filter.text()).toContain('Tap the muscles you want to train.')
  await press('Show results (0)')
  expect(applied()).toEqual([[[]], [false]])
})

it('offers the list in place of a body that the device cannot show', async () => {
  const { filter, press, applied, open } = filterBy({ modelValue: [] })
  await open()
  filter.getComponent(Body3dView).vm.$emit('unavailable')
  await flushPromises()
  const rows = filter.findAll('dialog[open] [aria-pressed]')
  await rows.find((row) => row.text().startsWith(muscleLabel('soleus', text)))?.trigger('click')
  await press('Apply')
  expect(applied()).toEqual([[['soleus']], [true]])
})

// Outside the dialog there is nothing to confirm, so the muscles are emitted at once and the
// supporting flag is left alone.
it('drops a muscle at once by its chip, and the focus moves to the next', async () => {
  const { press, applied } = filterBy({ modelValue: ['neck', 'soleus'] })
  await press(`Remove ${muscleLabel('neck', text)}`)
  expect(applied()).toEqual([[['soleus']], undefined])
  expect(document.activeElement?.textContent).toContain(muscleLabel('soleus', text))
})

// The pressed button disappears with its chip and no other chip can take the focus, so the live
// region has to, or keyboard users would lose their place.
it('keeps the focus in the dialog when the last chip goes', async () => {
  const { filter, press, open } = filterBy({ hideChips: true })
  await open()
  await press(`Remove ${muscleLabel('neck', text)}`)
  expect(document.activeElement).toBe(filter.get('dialog [aria-live]').element)
})
