/*
 * Checks the lookups that lead from an exercise code to its sport, and the abilities and defaults
 * derived from that code.
 */
import { expect, it } from 'vitest'
import {
  EnduranceSport,
  enduranceSportForExercise,
  enduranceSportPath,
  enduranceSports,
  routeRecordingExerciseCodes,
  runningPrescriptionDefaults,
  supportsStructuredTraining,
} from './sports'

it('finds a sport by each of its exercises, not by its own name', () => {
  // A sport added without a row makes these counts differ.
  expect(enduranceSports).toHaveLength(Object.keys(EnduranceSport).length)
  expect(enduranceSportForExercise('aqua_jogging')?.sport).toBe('swimming')
  // This is the name of a sport; its exercise is called snowboarding_session, which the path then
  // uses.
  expect(enduranceSportForExercise('snowboarding')).toBeUndefined()
  expect(enduranceSportPath('snowboarding')).toBe('/exercises/snowboarding_session')
})

it('offers structured training for running and cross-country skiing only', () => {
  const codes = enduranceSports.flatMap((row) => row.exerciseCodes).filter(supportsStructuredTraining)
  // Eight kinds of run and one of skiing.
  expect(codes).toHaveLength(9)
  expect(codes).toEqual(expect.arrayContaining(['trail_run', 'cross_country_skiing']))
})

it('records no route in a pool', () => {
  // Both swimming sports show swim pace, but only open water records a route.
  expect(routeRecordingExerciseCodes).toContain('open_water_swimming')
  expect(routeRecordingExerciseCodes).not.toContain('aqua_jogging')
})

it('knows what the kind of run says about its purpose and setting', () => {
  expect(runningPrescriptionDefaults('track_intervals')).toEqual({ purpose: 'intervals', setting: 'track' })
  // The general session says nothing about either field.
  expect(runningPrescriptionDefaults('running_session')).toEqual({})
})
