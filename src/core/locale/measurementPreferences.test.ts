import { expect, test } from 'vitest'
import { nextTick } from 'vue'
import { normaliseMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { createCompanionStoreState } from '@/core/store/companionStoreKey'
import { createMeasurementPreferences } from './measurementPreferences'
import { formatWorkspaceTime, formatWorkspaceValue } from './workspaceFormatting'

const weight = { value: 80, lower: null, upper: null, unit: 'kg' }

test('values follow the units of the account, and a new choice at once', async () => {
  const state = createCompanionStoreState()
  const preferences = createMeasurementPreferences({
    state,
    loadMeasurementPreferences: async () => ({
      options: { routeScales: [], boulderScales: [] },
      preferences: normaliseMeasurementPreferences(),
    }),
    saveMeasurementPreferences: () => new Promise(() => {}),
  })
  expect(formatWorkspaceValue(weight)).toBe('80 kg')
  Object.assign(state, { bootstrap: { account: { measurementPreferences: { weightUnit: 'lb' } } } })
  await nextTick()
  expect(formatWorkspaceValue(weight)).toBe('176.4 lb')
  void preferences.save({ weightUnit: 'kg' })
  expect(formatWorkspaceValue(weight)).toBe('80 kg')
})

test('a missing value is empty, and a time without a zone is universal', () => {
  expect(formatWorkspaceValue(null)).toBe('')
  expect(formatWorkspaceTime('2026-03-02T09:05:00+01:00', 'de')).toBe('08:05')
})
