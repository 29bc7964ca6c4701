import { expect, it } from 'vitest'
import { matchExerciseSearch } from '@/contract/exercises/exerciseSearch'
import { exercisesByCode } from './exerciseCatalogue'

/** What people type, and the exercise that must be among the answers, whichever language the app speaks. */
it.each([
  ['Kniebeugen', 'back_squat'],
  ['Goblet Kniebeugen', 'goblet_squat'],
  ['Frontkniebeugen', 'front_squat_barbell'],
  ['einbeinige Kniebeugen', 'pistol_squat'],
  ['bulgarische Kniebeugen', 'bulgarian_split_squat'],
  ['Liegestütze', 'push_up'],
  ['Liegestützen', 'push_up'],
  ['Liegestuetze', 'push_up'],
  ['Handstand Liegestütze', 'handstand_push_up'],
  ['Klimmzüge', 'pull_up'],
  ['Klimmzuege', 'pull_up'],
  ['Klimzüge', 'pull_up'],
  ['Klimmzüge Untergriff', 'chin_up'],
  ['Ausfallschritte', 'walking_lunge'],
  ['Ausfallschritte Langhantel', 'barbell_lunge'],
  ['Ausfallschritte rückwärts', 'reverse_lunge'],
  ['Bankdruecken', 'bench_press'],
  ['Schraegbankdruecken', 'incline_bench_press'],
  ['Schulterdruecken', 'overhead_press'],
  ['Hueftheben', 'hip_thrust'],
  ['rumaenisches Kreuzheben', 'romanian_deadlift'],
  ['Beinstrecken', 'leg_extension'],
  ['Rueckenschwimmen', 'backstroke'],
  ['Atemübungen', 'breathwork_session'],
  ['Atemuebungen', 'breathwork_session'],
  ['Dehnübungen', 'stretching_session'],
  ['Kastensprünge', 'box_jump'],
  ['Planken', 'plank'],
  ['reissen', 'snatch'],
  ['dumbell curl', 'dumbbell_curl'],
  ['dumbell bench press', 'dumbbell_bench_press'],
  ['dumbell row', 'dumbbell_row'],
  ['dumbell shoulder press', 'dumbbell_shoulder_press'],
  ['dedlift', 'deadlift'],
  ['deadlifts', 'deadlift'],
  ['sqaut', 'back_squat'],
  ['bench presses', 'bench_press'],
  ['crunches', 'crunch'],
  ['chest flies', 'chest_fly'],
  ['kettelbell swing', 'kettlebell_swing'],
  ['romainian deadlift', 'romanian_deadlift'],
  ['military press', 'overhead_press'],
  ['pullups', 'pull_up'],
  ['press ups', 'push_up'],
  ['calve raises', 'calf_raise'],
  ['jogging', 'running_session'],
  ['bicycle', 'cycling_session'],
])('"%s" finds %s', (query, code) => {
  for (const locale of ['en', 'de'] as const) {
    const exercise = exercisesByCode(locale).get(code)
    expect(exercise && matchExerciseSearch(exercise, query), locale).toEqual({ variantCode: null, variantLabel: null })
  }
})
