// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import ExerciseSetTypeMark from './ExerciseSetTypeMark.vue'

// An empty value counts as a working set, and spaces around a type are ignored. A type without a
// mark of its own gets a dash but keeps its name in `data-type`.
it.each([
  ['', 'working', text('exercise.recording.typeMarks.working')],
  [' drop ', 'drop', 'D'],
  ['cluster', 'cluster', '–'],
])('marks %j as %s', (value, type, mark) => {
  const shown = mountWithApp(ExerciseSetTypeMark, { props: { value, text } })
  expect([shown.attributes('data-type'), shown.text()]).toEqual([type, mark])
})
