// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { defineComponent, h } from 'vue'
import { mountWithApp } from '@tests/support/mountWithApp'
import { exercisesByCode } from '../../../../../service/catalogue/exerciseCatalogue'
import WorkoutMovement from './WorkoutMovement.vue'

/**
 * Hoisted because `vi.mock` runs before the imports, and its factory needs this object to exist.
 */
const motion = vi.hoisted(() => ({ fail: () => {} }))
vi.mock('@/body3d/viewer/Body3dView.vue', () => ({
  default: defineComponent({
    emits: ['unavailable'],
    // Mounting the stub replaces `fail`, so the test can report the failure from inside the
    // viewer. Before that, calling it does nothing.
    setup(_props, { emit }) {
      motion.fail = () => emit('unavailable')
      return () => h('canvas')
    },
  }),
}))

it('takes the buttons of a motion away with it when it cannot be shown', async () => {
  const exercise = exercisesByCode('en').get('back_squat')
  if (!exercise?.schema) throw new Error('The catalogue has no squat.')
  const { code: exerciseCode, label, schema, guidance = null } = exercise
  const movement = mountWithApp(WorkoutMovement, {
    props: {
      definition: { exerciseCode, label, fields: schema.fields } as never,
      guidance,
      locale: 'en',
      repSeconds: 3,
      holding: false,
    },
  })
  // The viewer must have been set up by now, or `fail` would still be the empty function.
  await flushPromises()
  expect(movement.findAll('button')).toHaveLength(2)
  motion.fail()
  await flushPromises()
  // Neither the canvas nor its two buttons may remain.
  expect(movement.findAll('button, canvas')).toEqual([])
})
