/*
 * Lists what each workout consists of, as data that programmeWorkoutExercises expands into
 * exercises. The values for sets, climbs and timed work are those of weeks 0 and 1;
 * trainingProgrammes.ts derives the fuller and the light week from them, so don't enter adjusted
 * numbers here. Rides are the exception and list the minutes of all four weeks. Only types are
 * imported from trainingProgrammes.ts, which itself imports this table, so there is no import
 * cycle between the two at runtime.
 */
import type { ProgrammeWorkout, WorkoutPart } from './trainingProgrammes'

/**
 * The Record type demands a row for every workout code, but exercise, preset and routine codes are
 * plain strings that it can't check; the tests expand each row in each week to catch bad ones.
 * Order matters: hybrid_a gives its three strength exercises first and rowing_erg last. The first
 * three minutes of a tempo ride don't shape its segments, so 40 there simply matches the fixed
 * pattern (10 + 6 + 3 + 6 + 15), while the 25 of the light week does set the length.
 */
export const workoutTable: Readonly<Record<ProgrammeWorkout, readonly WorkoutPart[]>> = {
  footwork: [
    { kind: 'climb', exerciseCode: 'bouldering', minutes: 30 },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['push_up', 'hanging_leg_raise'] },
  ],
  boulders: [
    { kind: 'climb', exerciseCode: 'bouldering', minutes: 35 },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['pull_up'] },
  ],
  mileage: [
    { kind: 'climb', exerciseCode: 'climbing', minutes: 30 },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['scapular_pull_up'] },
  ],
  endurance: [
    { kind: 'climb', exerciseCode: 'climbing', minutes: 35 },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['push_up'] },
  ],
  balance: [
    { kind: 'climb', exerciseCode: 'bouldering', minutes: 25, fixed: true },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['reverse_lunge', 'push_up'] },
  ],
  boulder_sequences: [
    { kind: 'climb', exerciseCode: 'bouldering', minutes: 30, fixed: true },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['scapular_pull_up'] },
  ],
  boulder_projects: [
    { kind: 'climb', exerciseCode: 'bouldering', minutes: 45, fixed: true },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['hanging_leg_raise'] },
  ],
  boulder_repeats: [
    { kind: 'climb', exerciseCode: 'bouldering', minutes: 30, fixed: true },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['push_up'] },
  ],
  route_footwork: [
    { kind: 'climb', exerciseCode: 'climbing', minutes: 30, fixed: true },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['reverse_lunge'] },
  ],
  route_pacing: [
    { kind: 'climb', exerciseCode: 'climbing', minutes: 35, fixed: true },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['scapular_pull_up'] },
  ],
  route_sections: [
    { kind: 'climb', exerciseCode: 'climbing', minutes: 45, fixed: true },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['hanging_leg_raise'] },
  ],
  route_links: [
    { kind: 'climb', exerciseCode: 'climbing', minutes: 40, fixed: true },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['push_up'] },
  ],
  hangs: [
    { kind: 'hangs', presetId: 'easy', lightPresetId: 'return-short' },
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['push_up', 'scapular_pull_up'] },
  ],
  conditioning: [
    {
      kind: 'sets',
      repetitions: 6,
      sets: 2,
      restSeconds: 90,
      exerciseCodes: ['ring_row', 'push_up', 'hanging_leg_raise', 'reverse_lunge'],
    },
  ],
  run_walk: [{ kind: 'run', routineId: 'first-run-walk' }],
  easy_run: [{ kind: 'run', routineId: 'easy-continuous' }],
  runner_strength: [
    { kind: 'sets', repetitions: 6, sets: 2, restSeconds: 90, exerciseCodes: ['reverse_lunge', 'push_up', 'bird_dog'] },
  ],
  short_ride: [{ kind: 'ride', minutes: [20, 20, 20, 15] }],
  comfortable_ride: [{ kind: 'ride', minutes: [25, 25, 25, 20] }],
  building_ride: [{ kind: 'ride', minutes: [30, 35, 40, 25] }],
  easy_ride: [{ kind: 'ride', minutes: [45, 45, 45, 30] }],
  tempo_ride: [{ kind: 'ride', minutes: [40, 40, 40, 25], tempo: true }],
  long_ride: [{ kind: 'ride', minutes: [60, 65, 70, 45] }],
  gym_machines: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 90,
      exerciseCodes: ['leg_press', 'dumbbell_bench_press', 'lat_pulldown', 'dumbbell_rdl'],
    },
  ],
  gym_dumbbells: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 90,
      exerciseCodes: ['goblet_squat', 'dumbbell_shoulder_press', 'dumbbell_row', 'leg_curl'],
    },
  ],
  barbell_squat: [
    {
      kind: 'sets',
      repetitions: 5,
      sets: 3,
      restSeconds: 150,
      exerciseCodes: ['back_squat', 'bench_press', 'barbell_row'],
    },
  ],
  barbell_deadlift: [
    {
      kind: 'sets',
      repetitions: 5,
      sets: 3,
      restSeconds: 150,
      exerciseCodes: ['deadlift', 'overhead_press', 'pull_up'],
    },
  ],
  bodyweight_push: [
    {
      kind: 'sets',
      repetitions: 8,
      sets: 3,
      restSeconds: 60,
      exerciseCodes: ['push_up', 'reverse_lunge', 'single_leg_glute_bridge', 'bird_dog'],
    },
  ],
  bodyweight_legs: [
    {
      kind: 'sets',
      repetitions: 8,
      sets: 3,
      restSeconds: 60,
      exerciseCodes: ['pike_push_up', 'bulgarian_split_squat', 'lateral_lunge', 'single_leg_glute_bridge'],
    },
  ],
  dumbbell_a: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['goblet_squat', 'dumbbell_bench_press', 'dumbbell_row', 'dumbbell_rdl'],
    },
  ],
  dumbbell_b: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: [
        'bulgarian_split_squat',
        'dumbbell_shoulder_press',
        'dumbbell_reverse_fly',
        'step_up',
        'incline_db_curl',
      ],
    },
  ],
  express_a: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 45,
      exerciseCodes: ['goblet_squat', 'push_up', 'dumbbell_row'],
    },
  ],
  express_b: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 45,
      exerciseCodes: ['dumbbell_rdl', 'dumbbell_shoulder_press', 'reverse_lunge'],
    },
  ],
  balance_a: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 2,
      restSeconds: 60,
      exerciseCodes: ['goblet_squat', 'step_up', 'push_up', 'dumbbell_row'],
    },
  ],
  balance_b: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 2,
      restSeconds: 60,
      exerciseCodes: ['split_squat', 'calf_raise', 'dumbbell_shoulder_press', 'bird_dog'],
    },
  ],
  upper_a: [
    { kind: 'sets', repetitions: 8, sets: 3, restSeconds: 120, exerciseCodes: ['bench_press'] },
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['barbell_row', 'dumbbell_shoulder_press', 'lat_pulldown', 'dumbbell_curl'],
    },
  ],
  lower_a: [
    { kind: 'sets', repetitions: 8, sets: 3, restSeconds: 120, exerciseCodes: ['back_squat'] },
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['romanian_deadlift', 'leg_curl', 'calf_raise'],
    },
  ],
  upper_b: [
    { kind: 'sets', repetitions: 8, sets: 3, restSeconds: 120, exerciseCodes: ['overhead_press'] },
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['pull_up', 'dumbbell_bench_press', 'seated_cable_row', 'cable_triceps_pushdown'],
    },
  ],
  lower_b: [
    { kind: 'sets', repetitions: 8, sets: 3, restSeconds: 120, exerciseCodes: ['deadlift'] },
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['bulgarian_split_squat', 'leg_extension', 'hanging_leg_raise'],
    },
  ],
  push: [
    { kind: 'sets', repetitions: 8, sets: 3, restSeconds: 120, exerciseCodes: ['bench_press'] },
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['dumbbell_shoulder_press', 'chest_fly', 'lateral_raise', 'cable_triceps_pushdown'],
    },
  ],
  pull: [
    { kind: 'sets', repetitions: 8, sets: 3, restSeconds: 120, exerciseCodes: ['barbell_row'] },
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['lat_pulldown', 'seated_cable_row', 'face_pull', 'dumbbell_curl'],
    },
  ],
  legs: [
    { kind: 'sets', repetitions: 8, sets: 3, restSeconds: 120, exerciseCodes: ['back_squat'] },
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['romanian_deadlift', 'leg_curl', 'leg_extension', 'calf_raise'],
    },
  ],
  glutes_a: [
    { kind: 'sets', repetitions: 8, sets: 3, restSeconds: 120, exerciseCodes: ['hip_thrust'] },
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['romanian_deadlift', 'bulgarian_split_squat', 'leg_curl'],
    },
  ],
  glutes_b: [
    { kind: 'sets', repetitions: 8, sets: 3, restSeconds: 120, exerciseCodes: ['goblet_squat'] },
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['step_up', 'back_extension', 'lateral_lunge'],
    },
  ],
  glutes_upper: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['dumbbell_bench_press', 'lat_pulldown', 'seated_cable_row', 'lateral_raise'],
    },
  ],
  machines_a: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['leg_press', 'smith_machine_bench_press', 'lat_pulldown', 'leg_curl', 'cable_triceps_pushdown'],
    },
  ],
  machines_b: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['hack_squat', 'seated_cable_row', 'chest_fly', 'leg_extension', 'face_pull'],
    },
  ],
  mountain_a: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 90,
      exerciseCodes: ['goblet_squat', 'step_up', 'walking_lunge', 'calf_raise'],
    },
  ],
  mountain_b: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 90,
      exerciseCodes: ['bulgarian_split_squat', 'lateral_lunge', 'single_leg_glute_bridge', 'bird_dog'],
    },
  ],
  kettlebell_a: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['kettlebell_swing', 'goblet_squat', 'one_arm_kettlebell_row', 'push_up'],
    },
  ],
  kettlebell_b: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['kettlebell_swing', 'reverse_lunge', 'one_arm_kettlebell_row', 'pike_push_up'],
    },
  ],
  calisthenics_a: [
    { kind: 'sets', repetitions: 5, sets: 3, restSeconds: 120, exerciseCodes: ['scapular_pull_up', 'chin_up'] },
    { kind: 'sets', repetitions: 8, sets: 3, restSeconds: 60, exerciseCodes: ['push_up', 'bench_dips'] },
  ],
  calisthenics_b: [
    { kind: 'sets', repetitions: 5, sets: 3, restSeconds: 120, exerciseCodes: ['pull_up'] },
    {
      kind: 'sets',
      repetitions: 8,
      sets: 3,
      restSeconds: 60,
      exerciseCodes: ['pike_push_up', 'hanging_leg_raise', 'dip'],
    },
  ],
  hybrid_a: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['goblet_squat', 'push_up', 'dumbbell_row'],
    },
    { kind: 'timed', exerciseCode: 'rowing_erg', minutes: 10 },
  ],
  hybrid_b: [
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['dumbbell_rdl', 'dumbbell_shoulder_press', 'walking_lunge'],
    },
    { kind: 'timed', exerciseCode: 'air_bike', minutes: 10 },
  ],
  squat_day: [
    { kind: 'sets', repetitions: 3, sets: 5, restSeconds: 180, exerciseCodes: ['back_squat'] },
    {
      kind: 'sets',
      repetitions: 10,
      sets: 3,
      restSeconds: 75,
      exerciseCodes: ['romanian_deadlift', 'hanging_leg_raise'],
    },
  ],
  bench_day: [
    { kind: 'sets', repetitions: 3, sets: 5, restSeconds: 180, exerciseCodes: ['bench_press'] },
    { kind: 'sets', repetitions: 10, sets: 3, restSeconds: 75, exerciseCodes: ['pull_up', 'close_grip_bench_press'] },
  ],
  deadlift_day: [
    { kind: 'sets', repetitions: 3, sets: 5, restSeconds: 180, exerciseCodes: ['deadlift'] },
    { kind: 'sets', repetitions: 10, sets: 3, restSeconds: 75, exerciseCodes: ['overhead_press', 'barbell_row'] },
  ],
}
