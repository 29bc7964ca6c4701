// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { shallowReactive } from 'vue'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { useExerciseEvidence } from './useExerciseEvidence'

it('reads again after a write and with each snapshot, and shows no old evidence after a failure', async () => {
  // The version number doubles as the evidence, so a value of 2 proves a read after the first
  // write.
  const server = { version: 1, reachable: true }
  const store = {
    state: shallowReactive({ bootstrap: {} }),
    loadExerciseEvidence: async () => (server.reachable ? server.version : Promise.reject(new Error('Offline'))),
    changeExerciseProject: async () => ({ projectId: (server.version += 1) }),
    async recordExercise() {},
  }
  const provide = { [CompanionStoreKey as symbol]: store }
  const { evidence, failed, changeProject, reload } = setUpWithApp(
    () =>
      useExerciseEvidence(
        () => 'dip',
        () => true,
      ),
    { provide },
  ).result
  // The elements are evaluated in order, so the evidence is looked at once the write has answered.
  // It is already 2 by then, because the write waits for the new read.
  expect([await changeProject({} as never), evidence.value]).toEqual([{ projectId: 2 }, 2])

  server.reachable = false
  // The new object is as empty as the old one; its identity alone sets off the read, which now
  // fails.
  store.state.bootstrap = {}
  await flushPromises()
  expect([evidence.value, failed.value]).toEqual([undefined, true])
  server.reachable = true
  await reload()
  expect([evidence.value, failed.value]).toEqual([2, false])
})
