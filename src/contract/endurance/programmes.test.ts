/*
 * Checks the libraries as data, then the session lookup and the command schemas. The library tests
 * loop over all sports, so a new routine or programme is validated without a new case, but race
 * distances are listed in order and need an update. The session tests expect exact durations, so
 * editing the programmes they name changes the numbers here.
 */
import { describe, expect, it } from 'vitest'
import { EndurancePrescriptionSchema, type EndurancePrescription } from './endurancePrescription'
import { enduranceTotals } from './enduranceSteps'
import {
  enduranceLibraries,
  EnduranceProgrammeCommandSchema,
  enduranceProgrammeSession,
  findEnduranceProgramme,
  findEnduranceRoutine,
  RaceCalendarSchema,
} from './programmes'

describe('libraries', () => {
  it('hold valid prescriptions: a routine names itself, a programme session names nothing', () => {
    for (const { groups, routines, programmes } of enduranceLibraries) {
      for (const { id, group, prescription } of routines) {
        // The result must equal the input, so library data may contain nothing that parsing would
        // trim or drop.
        expect(EndurancePrescriptionSchema.parse(prescription)).toEqual(prescription)
        expect(prescription.templateId).toBe(id)
        expect(groups.map((known) => known.id)).toContain(group)
      }
      for (const { frequency, weeks } of programmes) {
        for (const { sessions } of weeks) {
          // The frequency and the session lists are written separately, and this check holds them
          // together.
          expect(sessions).toHaveLength(frequency)
          for (const session of sessions) {
            expect(EndurancePrescriptionSchema.parse(session)).toEqual(session)
            expect(session).not.toHaveProperty('templateId')
            expect(session).not.toHaveProperty('setting')
          }
        }
      }
    }
  })

  it('end a race programme, and no other, with its race', () => {
    // Pairs the stated race distance of each programme with that of the `finish` step in its last
    // session. Without a race both are undefined and match; a distance without such a step, or the
    // reverse, leaves an unequal pair.
    const ends = enduranceLibraries.flatMap(({ programmes }) =>
      programmes.map(({ distanceMetres, weeks }) => {
        const finish = weeks
          .at(-1)
          ?.sessions.at(-1)
          ?.steps.find((step) => step.id === 'finish')
        return [distanceMetres, finish && enduranceTotals({ steps: [finish] }).distanceMetres?.upper]
      }),
    )
    // Filtering keeps the unequal pairs, so a failure shows both distances.
    expect(ends.filter(([metres, run]) => metres !== run)).toEqual([])
    // Programmes without a race drop out, because `flatMap` flattens the empty array.
    expect(ends.flatMap(([metres]) => metres ?? [])).toEqual([5000, 10_000, 21_097, 10_000])
  })

  it('find a routine or programme together with its sport', () => {
    expect(findEnduranceRoutine('ski-easy')?.sport).toBe('cross_country_skiing')
    expect(findEnduranceRoutine('benchmark')?.sport).toBe('running')
    expect(findEnduranceProgramme('ski-ten-kilometre')).toMatchObject({ sport: 'cross_country_skiing', frequency: 3 })
    expect(findEnduranceProgramme('ski-tenK')).toBeUndefined()
  })
})

describe('programme session', () => {
  // Gives undefined as soon as one step has no time goal, so it cannot measure a session with a
  // race.
  const seconds = (prescription: EndurancePrescription) => enduranceTotals(prescription).durationSeconds?.upper

  it('reduces repeats by two and long work by a quarter, and leaves the rest', () => {
    const planned = enduranceProgrammeSession('beginner-consistency', 3, 0)
    const reduced = enduranceProgrammeSession('beginner-consistency', 3, 0, true)
    // Four rounds give 1800 seconds in all; with two rounds fewer, 1200 remain.
    expect(seconds(planned)).toBe(300 + 4 * (180 + 120) + 300)
    expect(seconds(reduced)).toBe(300 + 2 * (180 + 120) + 300)
    expect(seconds(enduranceProgrammeSession('beginner-consistency', 6, 0, true))).toBe(300 + 600 + 120 + 300)
    // A quarter off 1800 seconds of work leaves 1350, while warm-up and cool-down keep their 300
    // each.
    expect(seconds(enduranceProgrammeSession('beginner-consistency', 8, 2, true))).toBe(300 + 1350 + 300)
    const race = enduranceProgrammeSession('five-kilometre-base', 7, 2, true)
    // Only the second step is totalled, since any step without a distance goal would make the
    // total null.
    expect(enduranceTotals({ steps: race.steps.slice(1, 2) }).distanceMetres?.upper).toBe(5000)
  })

  it('hands out copies', () => {
    const session = enduranceProgrammeSession('beginner-consistency', 0, 0)
    // Emptying the returned list would damage the library for later calls if it were not a copy.
    session.steps.length = 0
    expect(enduranceProgrammeSession('beginner-consistency', 0, 0).steps).toHaveLength(3)
  })

  // In turn: a week past the end, a session past the end and an unknown programme, all ending in
  // the same error.
  it.each([
    ['beginner-consistency', 9, 0],
    ['beginner-consistency', 0, 3],
    ['unknown', 0, 0],
  ])('does not invent %s, week %i, session %i', (programme, week, session) => {
    expect(() => enduranceProgrammeSession(programme, week, session)).toThrow('Unknown programme week or session.')
  })
})

describe('commands', () => {
  const requestId = '5b7c1e0a-3f53-4c56-9a4c-0a3c5a1f2b11'
  // The accepted start uses this slot twice: the schema judges the number and form of the slots,
  // not their spacing.
  const slot = { date: '2026-03-02', time: '07:30' }
  const start = {
    action: 'start',
    requestId,
    programmeId: 'general-fitness',
    eligibilityConfirmed: true,
    sessions: [slot, slot],
  }
  const plan = { requestId, planId: 4, expectedRevision: 2 }
  const review = { ...plan, action: 'review', decision: 'repeat', response: 'demanding' }

  // A review may leave out the sessions, whereas a resumption may not, and even ending a plan
  // requires the expected revision.
  it.each([
    ['a start', start, true],
    ['a start with one session', { ...start, sessions: [slot] }, false],
    ['a start without the confirmation', { ...start, eligibilityConfirmed: false }, false],
    ['a review without sessions', review, true],
    ['a resumption without sessions', { ...plan, action: 'resume', response: 'comfortable' }, false],
    ['an end without its revision', { action: 'end', requestId, planId: 4 }, false],
  ])('judge %s', (_name, command, accepted) => {
    expect(EnduranceProgrammeCommandSchema.safeParse(command).success).toBe(accepted)
  })

  it('tie a race goal to its revision', () => {
    const targetOn = '2026-05-10'
    expect(RaceCalendarSchema.safeParse({ targetOn }).success).toBe(true)
    // A goal without its revision is refused, although the date alone is enough.
    expect(RaceCalendarSchema.safeParse({ targetOn, goalId: 3 }).error?.issues[0]?.message).toBe(
      'A race Goal and its current revision are required together.',
    )
  })
})
