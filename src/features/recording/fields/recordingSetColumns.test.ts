// @vitest-environment happy-dom
import { defineComponent, h, nextTick, ref } from 'vue'
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import ExerciseRecordingSetList from './ExerciseRecordingSetList.vue'
import { useRecordingSetColumns } from './recordingSetColumns'

/**
 * Renders L where labels are shown and a dash where not, so the list's text reads as one mark per
 * row.
 */
const Row = defineComponent({
  props: { position: Number, signature: { type: String, required: true } },
  setup(props) {
    // Getters let the composable read the current props instead of the values at setup.
    const showsLabels = useRecordingSetColumns(
      () => props.position,
      () => props.signature,
    )
    return () => (showsLabels.value ? 'L' : '-')
  },
})

it('labels the columns of the first set, and of every set with other ones', async () => {
  // Position 0 is deliberately not mounted first, so the labels must follow position and not
  // render order.
  const rows = ref([
    { position: 2, signature: 'weight reps' },
    { position: 0, signature: 'weight reps' },
    { position: 1, signature: 'weight reps' },
    { position: 3, signature: 'weight reps effort' },
  ])
  const list = mountWithApp(() =>
    h(ExerciseRecordingSetList, () => rows.value.map((row) => h(Row, { key: row.position, ...row }))),
  )
  await nextTick()
  expect(list.text()).toBe('-L-L')
  rows.value = rows.value.filter(({ position }) => position !== 0)
  await nextTick()
  await nextTick()
  // With position 0 gone, position 1 is the first set and takes over the labels.
  expect(list.text()).toBe('-LL')
  // A row outside a list shows its own labels, even at position 4.
  expect(mountWithApp(Row, { props: { position: 4, signature: 'weight' } }).text()).toBe('L')
})
