/*
 * Checks the programme catalogue and the exercises that its workouts turn into over four weeks.
 * The first tests compare the tables with the code lists and the small readers with their
 * defaults. The workout tests flatten each exercise into one line of text, so that a whole week
 * can be compared with literal strings. The last test runs every workout in every week through the
 * plan schema, which catches table rows that no literal case names.
 */
import { describe, expect, it } from 'vitest'
import { equipmentTypeCodes } from '@/contract/exercises/equipment'
import { PlanExerciseSchema } from '@/contract/workouts/planCommand'
import {
  isRetiredProgramme,
  programmeDayRange,
  programmeEquipment,
  programmeReferences,
  ProgrammeWorkout,
  programmeWorkoutExercises,
  TrainingProgrammeId,
  trainingProgrammes,
} from './trainingProgrammes'

/**
 * Finds a programme or throws, so a missing table entry fails with its id instead of an undefined
 * error further on.
 */
const programme = (id: TrainingProgrammeId) => {
  const found = trainingProgrammes.find((candidate) => candidate.id === id)
  if (!found) throw new Error(`No programme ${id}.`)
  return found
}

it('offers each programme once, and each workout in some programme', () => {
  const ids = trainingProgrammes.map(({ id }) => id)
  // Comparing sorted lists, not sets, makes a duplicate fail as well as a missing id. The spread
  // keeps sort from reordering ids in place.
  expect([...ids].sort()).toEqual(Object.values(TrainingProgrammeId).sort())
  const used = new Set(trainingProgrammes.flatMap(({ workouts }) => workouts))
  // Listing the unused workouts, rather than counting them, puts their codes in the failure
  // message.
  expect(Object.values(ProgrammeWorkout).filter((workout) => !used.has(workout))).toEqual([])
  // A programme that names no equipment gives null, which becomes an empty list here and adds
  // nothing to check.
  const equipment = trainingProgrammes.flatMap((candidate) => programmeEquipment(candidate) ?? [])
  expect(equipment.filter((code) => !equipmentTypeCodes.includes(code))).toEqual([])
})

it('reads days, equipment and retirement with their defaults', () => {
  expect(programmeDayRange(programme('bouldering'))).toEqual({ minDays: 1, maxDays: 2, consecutive: false })
  expect(programmeDayRange(programme('upper_lower'))).toEqual({ minDays: 3, maxDays: 4, consecutive: true })
  expect(programmeEquipment(programme('home_strength'))).toEqual([])
  expect(programmeEquipment(programme('routes'))).toBeNull()
  // The filter keeps table order, so this also fixes the order of the two retired programmes.
  expect(trainingProgrammes.filter(isRetiredProgramme).map(({ id }) => id)).toEqual([
    'wall_skills',
    'boulder_route_practice',
  ])
})

it('gives both climbing pages the same references', () => {
  expect(programmeReferences('bouldering')).toHaveLength(5)
  // toBe compares identity: both pages must get the very same array, not just equal entries.
  expect(programmeReferences('climbing')).toBe(programmeReferences('bouldering'))
  expect(['strength', 'running', 'cycling'].map((page) => programmeReferences(page).length)).toEqual([3, 2, 1])
})

describe('workout exercises', () => {
  /** Each exercise as its code, then its own values, then the values of each entry. */
  const outline = (workout: ProgrammeWorkout, week: number) =>
    programmeWorkoutExercises(workout, week).map(({ exerciseCode, prescription }) => {
      // An entry's values are joined with spaces and the entries later with dots, so "push_up · 6
      // · 6" is two sets of six, while "300 2 warmup" is one ride segment.
      const entries = prescription.entries?.map((entry) => entry.values.map(({ value }) => value).join(' ')) ?? []
      return [exerciseCode, ...(prescription.values ?? []).map(({ value }) => value), ...entries].join(' · ')
    })

  it.each<[ProgrammeWorkout, number, string[]]>([
    ['footwork', 0, ['bouldering · 1800', 'push_up · 6 · 6', 'hanging_leg_raise · 6 · 6']],
    ['footwork', 2, ['bouldering · 2100', 'push_up · 8 · 8', 'hanging_leg_raise · 8 · 8']],
    ['footwork', 3, ['bouldering · 1080', 'push_up · 6', 'hanging_leg_raise · 6']],
    ['balance', 2, ['bouldering · 1500', 'reverse_lunge · 8 · 8', 'push_up · 8 · 8']],
    ['balance_a', 3, ['goblet_squat · 10', 'step_up · 10', 'push_up · 10', 'dumbbell_row · 10']],
    ['building_ride', 2, ['cycling_session · 300 2 warmup · 1800 3 continuous · 300 1 cooldown']],
    ['short_ride', 3, ['cycling_session · 300 2 warmup · 300 3 continuous · 300 1 cooldown']],
    ['tempo_ride', 2, ['cycling_session · 600 2 warmup · 360 5 work · 180 2 recovery · 360 5 work · 900 2 cooldown']],
    ['tempo_ride', 3, ['cycling_session · 300 2 warmup · 900 3 continuous · 300 1 cooldown']],
    ['easy_run', 0, ['running_session · easy · work 1200']],
    ['easy_run', 3, ['running_session · easy · work 720']],
  ])('of %s in week %i', (workout, week, expected) => {
    expect(outline(workout, week)).toEqual(expected)
  })

  it('work out the sets of a strength day week by week', () => {
    // The table gives 5 sets of 3. Week 2 adds two repetitions to each set, and week 3 goes back
    // to 3 repetitions but drops one set.
    expect(outline('squat_day', 2)[0]).toBe('back_squat · 5 · 5 · 5 · 5 · 5')
    expect(outline('squat_day', 3)[0]).toBe('back_squat · 3 · 3 · 3 · 3')
    expect(programmeWorkoutExercises('squat_day', 0)[0]?.prescription.restSeconds).toBe(180)
    // The timed part stands last in the table row, hence at(-1). Its 10 minutes become 12 in week
    // 2 (720 seconds) and 6 in week 3 (360 seconds).
    expect(outline('hybrid_a', 2).at(-1)).toBe('rowing_erg · 720')
    expect(outline('hybrid_a', 3).at(-1)).toBe('rowing_erg · 360')
  })

  it('repeat a run and walk less often in the light week, with steps as long as ever', () => {
    // Only the repeat count shrinks; the 45 and 90 seconds inside the repeated block must stay
    // whole.
    const steps = programmeWorkoutExercises('run_walk', 3)[0]?.prescription.endurance?.steps
    expect(steps?.[1]).toMatchObject({
      repeat: 3,
      steps: [{ durationSeconds: { upper: 45 } }, { durationSeconds: { upper: 90 } }],
    })
  })

  it('hang less in the light week', () => {
    // The preset is swapped for another one in week 3, rather than scaled like times and sets.
    const preset = (week: number) => programmeWorkoutExercises('hangs', week)[0]?.prescription.hangboarding?.templateId
    expect([preset(0), preset(3)]).toEqual(['easy', 'return-short'])
  })

  it('can be planned as they are', () => {
    for (const workout of Object.values(ProgrammeWorkout)) {
      for (const week of [0, 1, 2, 3]) {
        const exercises = programmeWorkoutExercises(workout, week)
        expect(exercises.length).toBeGreaterThan(0)
        // parse throws on an invalid exercise, and comparing its result with the input also
        // catches a field that the schema would drop or change.
        for (const exercise of exercises) expect(PlanExerciseSchema.parse(exercise)).toEqual(exercise)
      }
    }
  })
})
