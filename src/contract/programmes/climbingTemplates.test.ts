/*
 * Checks the catalogue of climbing templates and the schemas for climbing sessions. Templates are
 * looked up by code in the real catalogue and turned into exercises or prescriptions, so a change
 * to the template table can fail these tests as well as a change to the code. The last test leaves
 * the templates and checks which sessions and commands are accepted.
 */
import { expect, it } from 'vitest'
import { PlanExerciseSchema } from '@/contract/workouts/planCommand'
import { ClimbingSessionCommandSchema, ClimbingSessionSchema, SavedClimbingSessionSchema } from './climbingSessions'
import {
  climbingSessionTemplates,
  climbingTemplateStart,
  templateClimbCount,
  templateDisciplines,
  templateExercises,
  templatePrescription,
} from './climbingTemplates'

/**
 * Throws for an unknown code, so a renamed template fails with its name and not with an error
 * about undefined.
 */
const template = (code: string) => {
  const found = climbingSessionTemplates.find((candidate) => candidate.code === code)
  if (!found) throw new Error(`No template ${code}.`)
  return found
}

it('offers 45 templates whose exercises can be planned as they are', () => {
  // The set drops duplicates, so two templates with one code would bring the count below 45.
  expect(new Set(climbingSessionTemplates.map(({ code }) => code)).size).toBe(45)
  for (const candidate of climbingSessionTemplates) {
    const exercises = templateExercises(candidate)
    expect(exercises.length).toBeGreaterThan(0)
    // Equality after parsing shows more than validity: the schema neither removes nor changes
    // anything in the exercise.
    for (const exercise of exercises) expect(PlanExerciseSchema.parse(exercise)).toEqual(exercise)
  }
})

it('counts climbs and knows the pages of a template', () => {
  // The core session has no climbing blocks, so its sum stays at the starting value 0.
  expect(['boulder_warmup', 'route_pyramid', 'climber_core'].map((code) => templateClimbCount(template(code)))).toEqual(
    [9, 7, 0],
  )
  // The order counts, because `toEqual` compares arrays place by place. The onsight template falls
  // back to its own discipline.
  const both = ['bouldering', 'climbing']
  expect(templateDisciplines(template('combo_arc_antagonist'))).toEqual(both)
  expect(templateDisciplines(template('climber_legs_mobility'))).toEqual(both)
  expect(templateDisciplines(template('route_onsight'))).toEqual(['climbing'])
})

it('prescribes one entry per climb, in rounds only where the template says so', () => {
  // Ten climbs give ten entries: four with 1 attempt, three with 2, two with 3 and one with 4.
  const attempts = templatePrescription(template('boulder_pyramid')).entries?.map((entry) => entry.values[0]?.value)
  expect(attempts).toEqual([1, 1, 1, 1, 2, 2, 2, 3, 3, 4])
  // `toMatchObject` ignores the entries, which do not matter here.
  expect(templatePrescription(template('boulder_4x4_rounds'))).toMatchObject({
    restSeconds: 240,
    climbing: { attemptRestSeconds: 15, order: 'rounds' },
  })
  // `toEqual` compares the whole object, so an `order` with a value would fail.
  expect(templatePrescription(template('boulder_4x4')).climbing).toEqual({ attemptRestSeconds: 15 })
})

it('puts the other work before and after the climbing', () => {
  const codes = (code: string) => templateExercises(template(code)).map(({ exerciseCode }) => exerciseCode)
  expect(codes('combo_fingers_boulders')).toEqual(['hangboard_repeaters', 'hangboard_repeaters', 'bouldering'])
  expect(codes('combo_limit_pull')).toEqual(['bouldering', 'weighted_pull_up', 'lock_off'])
  // No climbing appears here, although the template carries 'bouldering' as its exercise code,
  // because it has no blocks.
  expect(codes('climber_aerobic')).toEqual(['rowing_erg', 'stretching_session'])
})

it('gives time as a value of climbing and as an entry of other exercises', () => {
  // Values are in seconds while the templates give minutes: 1800 is 30 minutes and 480 is 8.
  const duration = (value: number) => [{ fieldCode: 'duration', value }]
  expect(templateExercises(template('combo_routes_boulders'))[0]).toEqual({
    exerciseCode: 'bouldering',
    prescription: { values: duration(1800) },
  })
  expect(templateExercises(template('combo_arc_antagonist'))[0]).toEqual({
    exerciseCode: 'shoulder_preparation',
    prescription: { entries: [{ values: duration(480) }] },
  })
})

it('groups only the gym circuit as a superset', () => {
  // One grouped exercise is enough for a template to count, so a stray group elsewhere in the
  // catalogue is found too.
  const grouped = climbingSessionTemplates.filter((candidate) =>
    templateExercises(candidate).some(({ prescription }) => prescription.supersetGroup),
  )
  expect(grouped.map(({ code }) => code)).toEqual(['climber_gym_circuit'])
  const groups = templateExercises(template('climber_gym_circuit')).map(
    ({ prescription }) => prescription.supersetGroup,
  )
  // The shared name is what ties the four exercises together.
  expect(groups).toEqual(['circuit', 'circuit', 'circuit', 'circuit'])
})

it('starts a workout under the given title, or else the code', () => {
  expect(climbingTemplateStart('boulder_arc', 'Dauerklettern')).toMatchObject({
    kind: 'exercises',
    title: 'Dauerklettern',
  })
  // An empty title counts as missing.
  expect(climbingTemplateStart('boulder_arc', '')?.title).toBe('boulder_arc')
  expect(climbingTemplateStart('unknown', 'Title')).toBeUndefined()
})

it('saves a session only with its goal, a length and a climb', () => {
  // 480 minutes is the longest length allowed, so accepting this session also tests the upper
  // limit.
  const session = {
    title: 'Slabs',
    description: 'Quiet feet.',
    exerciseCode: 'bouldering',
    focus: 'technique',
    minutes: 480,
    prescription: { entries: [{ values: [{ fieldCode: 'attempts', value: 2 }] }] },
  }
  // The changes replace whole fields, so `{ prescription: {} }` leaves a session without entries.
  const accepts = (changes: object) => ClimbingSessionSchema.safeParse({ ...session, ...changes }).success
  expect(accepts({})).toBe(true)
  // `some` has to be false, which means that none of the four variants is accepted.
  expect(
    [{ minutes: 0 }, { minutes: 481 }, { prescription: {} }, { prescription: { entries: [] } }].some(accepts),
  ).toBe(false)
  // The same session passes as a plain one and fails here only for want of a summary.
  expect(SavedClimbingSessionSchema.safeParse(session).success).toBe(false)
  const save = {
    action: 'save',
    requestId: '5b7c1e0a-3f53-4c56-9a4c-0a3c5a1f2b11',
    session: { ...session, summary: 'Stand on your feet.' },
  }
  // A first save has neither id nor version, and parsing adds nothing to it.
  expect(ClimbingSessionCommandSchema.parse(save)).toEqual(save)
})
