// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import { text } from '@/core/locale/textAccess'
import Body3dView from '../Body3dView.vue'
import { muscleLabel } from './muscleCatalogue'
import MuscleSelector from './MuscleSelector.vue'

/**
 * Mounts the selector with nothing chosen by default. The test does not write emitted choices
 * back, so modelValue changes only through setProps.
 */
function select(props: Partial<InstanceType<typeof MuscleSelector>['$props']> = {}) {
  const selector = mountWithApp(MuscleSelector, { props: { modelValue: [], text, ...props } })
  const body = () => selector.getComponent(Body3dView)
  const openList = () => selector.get('[aria-label="Choose from a list"]').trigger('click')
  const rows = () => selector.findAll('dialog [aria-pressed]')
  // Compares only the start of the text, because a row can show more than its label, such as a
  // status.
  const row = (code: string) => rows().find((button) => button.text().startsWith(muscleLabel(code, text)))
  return { selector, body, openList, rows, row, choices: () => selector.emitted('update:modelValue')?.flat() }
}

// Without multiple, the new choice replaces the neck instead of joining it, and the hamstrings are
// seen from behind.
it('turns the body to a muscle chosen from the list, and closes the list', async () => {
  const { body, openList, row, rows, choices } = select({ modelValue: ['neck'] })
  await openList()
  await row('hamstrings')?.trigger('click')
  await flushPromises()
  expect(choices()).toEqual([['hamstrings']])
  expect(body().props('view')).toBe('back')
  expect(rows()).toEqual([])
})

it('toggles the muscles of regions picked on the body, without turning it', () => {
  const { body, choices } = select({ modelValue: ['obliques', 'neck'], multiple: true, selectionMode: true })
  // Both picks start from the original two muscles, as the prop is never updated: the first
  // removes the obliques, the second adds the trapezius. The unknown region emits nothing.
  for (const region of ['external_oblique', 'upper_trapezius', 'wing']) body().vm.$emit('select', region)
  expect(choices()).toEqual([['neck'], ['obliques', 'neck', 'trapezius']])
  expect(body().props()).toMatchObject({ view: 'front', selected: undefined, levels: { neck: 0.6, soleus: 0 } })
})

// One muscle can cover several regions, so its intensity of 0.5 has to reach both parts of the
// trapezius. The jaw has no region and can be found in the list alone.
it('paints intensities and lists statuses that match a search', async () => {
  const { selector, body, openList, rows, row } = select({
    modelValue: ['trapezius'],
    intensities: { trapezius: 0.5 },
    statuses: { trapezius: 'Tired' },
    muscles: [{ code: 'jaw', label: 'Jaw', regions: [] }],
  })
  expect(body().props()).toMatchObject({
    view: 'back',
    selected: ['middle_trapezius', 'upper_trapezius'],
    levels: { middle_trapezius: 0.5, upper_trapezius: 0.5 },
  })
  await openList()
  expect(row('trapezius')?.text()).toContain('Tired')
  // Spaces around the term and its case must not matter, so this still finds the jaw.
  await selector.get('[type=search]').setValue('  JAW ')
  expect(rows().map((button) => button.text())).toEqual([expect.stringContaining('Only in this list')])
  await selector.get('[type=search]').setValue('wing')
  expect(selector.text()).toContain('No muscle matches.')
})

// The first entry is the layer after mounting, the others follow each change. Adding the neck to
// the soleus keeps the deep layer, the neck alone leaves it, and an empty choice does not bring it
// back.
it('follows a single muscle into its layer, and stays there for several', async () => {
  const { selector, body } = select({ modelValue: ['soleus'] })
  const layers = [body().props('deepOnly')]
  for (const modelValue of [['soleus', 'neck'], ['neck'], []]) {
    await selector.setProps({ modelValue })
    layers.push(body().props('deepOnly'))
  }
  expect(layers).toEqual([true, true, false, false])
  expect(selector.text()).not.toContain('Deep muscle, shown on the surface')
  // The note depends on what the body reports, not on the layer alone, so it appears only after
  // this event.
  body().vm.$emit('anatomy', true)
  await flushPromises()
  expect(selector.text()).toContain('Deep muscle, shown on the surface')
})

// The small body is turned round first, so that the front view in the dialog must have been
// carried over and cannot be the one the soleus opens with.
it('enlarges at the same side and layer, and passes a choice made there on', async () => {
  const { selector, choices } = select({ modelValue: ['soleus'] })
  await selector.get('[aria-label="Turn the body round"]').trigger('click')
  await selector.get('[aria-label="Enlarge"]').trigger('click')
  const large = selector.get('dialog[open]').getComponent(Body3dView)
  expect(large.props()).toMatchObject({ view: 'front', deepOnly: true })
  large.vm.$emit('select', 'brachialis')
  expect(choices()).toEqual([['brachialis']])
})

// The canvas and the layer switch go together, since a layer means nothing without a body, while
// choosing from the list still emits.
it('goes on with the list when the body is unavailable', async () => {
  const { selector, body, openList, row, choices } = select()
  body().vm.$emit('unavailable')
  await openList()
  expect(selector.findAll('canvas, [aria-label="Muscle layer"]')).toEqual([])
  await row('neck')?.trigger('click')
  expect(choices()).toEqual([['neck']])
})
