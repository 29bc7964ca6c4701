/*
 * Checks that everyday search words, in English and German and with plurals and common slips, lead
 * to the expected exercises. It builds the library and the picker from the real catalogue and runs
 * their own search functions on them. A first table is checked per language: the library must show
 * the exercise near the top, and the picker must find it and agree with the library's order. A
 * second table goes straight to the matcher and tries each query under both languages.
 */
import { describe, expect, it } from 'vitest'
import { matchExerciseSearch } from '@/contract/exercises/exerciseSearch'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { listedEntries, matchCategories } from '@/features/library/browse/exerciseCatalogue'
import { pickerEntries } from '@/features/library/picker/exercisePickerList'
import { type MessageKey } from '@/messages/messageKey'
import { textOf } from '../wording/texts'
import { exerciseCatalogue, exercisesByCode } from './exerciseCatalogue'

type Locale = 'en' | 'de'

/** The movement library as a person without a history sees it. */
function libraryIn(locale: Locale) {
  // Exercises and categories arrive as two separate lists, so the nesting the library works with
  // has to be built here.
  const { exercises, categories } = exerciseCatalogue(locale)
  const text = (key: MessageKey) => textOf(locale, key)
  // Only movement categories are kept. An exercise whose category belongs to another domain
  // therefore cannot turn up in the library hits, though it is still among the picker's options.
  return categories
    .filter(({ domain }) => domain === SessionDomain.Movement)
    .map(({ code, domain, ...category }) => {
      // An exercise belongs to a category through its categoryCode; one with an unknown category
      // would end up nowhere.
      const own = exercises.filter(({ categoryCode }) => categoryCode === code)
      // A count of zero and no last date stand for a person who has never logged the exercise, so
      // no history can influence the results.
      const entries = own.map((entry) => ({
        ...entry,
        exerciseCode: entry.code,
        instanceCount: 0,
        lastOccurredAt: null,
      }))
      // The entries pass through listedEntries, as the library's own list function, so that the
      // tests search what it lists and not the raw catalogue.
      return { ...category, categoryCode: code, domainCode: domain, exercises: listedEntries(entries, text) }
    })
}
/**
 * Built once per language when the module loads and then shared by all queries, because each build
 * walks the whole catalogue. The tests only read them.
 */
const libraries = { en: libraryIn('en'), de: libraryIn('de') }
/**
 * The picker options carry no more than code and label, and they cover every exercise of the
 * catalogue whatever its domain.
 */
const options = (locale: Locale) =>
  exerciseCatalogue(locale).exercises.map(({ code, label }) => ({ exerciseCode: code, label }))
/**
 * Also built once per language, for the same reason as the libraries.
 */
const pickers = { en: options('en'), de: options('de') }

/**
 * Flattens the matches of all categories into one list of codes, category by category in the order
 * matchCategories returns them. A position in this list is therefore a position in the whole
 * result, not within one category.
 */
const hits = (locale: Locale, search: string) =>
  matchCategories(libraries[locale], { search }).flatMap(({ matched }) =>
    matched.map(({ entry }) => entry.exerciseCode),
  )

/** What people look for most, and the words for it in both languages, with their plurals and usual slips. */
const sought: readonly (readonly [codes: string, english: string, german: string])[] = [
  ['squat_bodyweight', 'squat, squats, air squat, bodyweight squats', 'Kniebeuge, Kniebeugen, Squats'],
  ['back_squat', 'back squat, barbell squat, sqaut', 'Kniebeuge Langhantel, Langhantelkniebeugen'],
  ['front_squat_barbell', 'front squat, front squats', 'Frontkniebeuge, Frontkniebeugen'],
  ['goblet_squat', 'goblet squat, goblet squats', 'Goblet Squats, Goblet Kniebeuge'],
  ['bulgarian_split_squat', 'bulgarian split squats, split squat', 'bulgarische Kniebeugen'],
  ['lunge', 'lunge, lunges', 'Ausfallschritt, Ausfallschritte'],
  ['deadlift', 'deadlift, deadlifts, dead lift, dedlift', 'Kreuzheben, Kreutzheben, Deadlift'],
  ['romanian_deadlift', 'romanian deadlifts, rdl', 'rumänisches Kreuzheben'],
  ['hip_thrust hip_thrust_bodyweight', 'hip thrust, hip thrusts', 'Hip Thrusts, Hüftheben'],
  ['glute_bridge', 'glute bridge, glute bridges', 'Beckenheben, Schulterbrücke, Glute Bridge'],
  ['leg_press', 'leg press', 'Beinpresse'],
  ['leg_extension', 'leg extension, leg extensions', 'Beinstrecker, Beinstrecken'],
  ['leg_curl', 'leg curl, leg curls', 'Beinbeuger'],
  ['calf_raise', 'calf raise, calf raises', 'Wadenheben'],
  ['bench_press', 'bench press, bench presses', 'Bankdrücken, Bankdruecken'],
  ['incline_bench_press', 'incline bench press', 'Schrägbankdrücken'],
  ['dumbbell_bench_press', 'dumbbell bench press, dumbell bench press', 'Bankdrücken Kurzhantel'],
  ['chest_press_machine', 'chest press', 'Brustpresse'],
  ['chest_fly', 'chest fly, chest flys, chest flies', 'Fliegende, Butterfly'],
  ['push_up', 'push up, push ups, pushups, press ups', 'Liegestütz, Liegestütze, Liegestützen, Push ups'],
  ['kneeling_push_up', 'knee push ups, kneeling push up', 'Knieliegestütze, Liegestütze Knie'],
  ['dip', 'dip, dips', 'Dips, Barrenstütz'],
  ['pull_up', 'pull up, pull ups, pullups', 'Klimmzug, Klimmzüge, Klimmzuege, Klimzüge, Pull ups'],
  ['chin_up', 'chin up, chin ups', 'Klimmzüge Untergriff, Chin ups'],
  ['lat_pulldown', 'lat pulldown, lat pull down, lat pulldowns', 'Latzug, Latziehen'],
  ['barbell_row', 'barbell row, bent over row', 'Langhantelrudern, Rudern Langhantel'],
  ['dumbbell_row', 'dumbbell row, dumbbell rows, dumbell row', 'Kurzhantelrudern, Rudern Kurzhantel'],
  ['seated_cable_row', 'cable row, seated row', 'Rudern am Kabelzug'],
  ['face_pull', 'face pull, face pulls', 'Face Pulls'],
  ['dumbbell_shoulder_press', 'shoulder press, shoulder presses', 'Schulterdrücken, Schulterdrücken Kurzhantel'],
  ['overhead_press', 'overhead press, military press', 'Überkopfdrücken, Schulterdrücken Langhantel'],
  ['lateral_raise', 'lateral raise, lateral raises, side raises', 'Seitheben'],
  ['shrug_barbell shrug_dumbbell', 'shrug, shrugs', 'Shrugs, Schulterheben'],
  ['dumbbell_curl barbell_curl', 'bicep curls, biceps curl', 'Bizepscurl, Bizepscurls, Bizeps Curls'],
  ['hammer_curl_dumbbell', 'hammer curl, hammer curls', 'Hammercurls, Hammer Curls'],
  ['cable_triceps_pushdown', 'tricep pushdown, triceps pushdowns', 'Trizepsdrücken'],
  ['plank', 'plank, planks', 'Plank, Planks, Planke, Unterarmstütz'],
  ['side_plank', 'side plank, side planks', 'Seitstütz'],
  ['crunch', 'crunch, crunches', 'Crunch, Crunches, Bauchpresse'],
  ['sit_up', 'sit up, sit ups, situps', 'Sit up, Sit ups, Situps'],
  ['hanging_leg_raise lying_leg_raise', 'leg raise, leg raises', 'Beinheben'],
  ['russian_twist_bodyweight', 'russian twist, russian twists', 'Russian Twists'],
  ['mountain_climbers', 'mountain climber, mountain climbers', 'Mountain Climbers, Bergsteiger'],
  ['burpee', 'burpee, burpees', 'Burpee, Burpees'],
  ['jumping_jack', 'jumping jack, jumping jacks', 'Hampelmann, Hampelmänner'],
  ['kettlebell_swing', 'kettlebell swings, kettelbell swing', 'Kettlebell Swings'],
  ['box_jump', 'box jump, box jumps', 'Box Jumps, Kastensprünge'],
  ['jump_rope', 'jump rope, skipping', 'Seilspringen, Seilhüpfen'],
  ['wall_sit', 'wall sit, wall sits', 'Wandsitzen'],
  ['running_session', 'run, runs, running, jogging', 'Laufen, Joggen, Rennen'],
  ['walking_session', 'walk, walks, walking', 'Gehen, Spaziergang, Spazieren'],
  ['cycling_session', 'bike, bike ride, cycling, bicycle', 'Radfahren, Rad fahren, Fahrrad'],
  ['swimming_session', 'swim, swimming', 'Schwimmen'],
  ['hiking', 'hike, hikes, hiking', 'Wandern, Wanderung'],
  ['rowing', 'rowing', 'Rudern'],
  ['rowing_erg', 'rowing machine', 'Rudergerät'],
  ['elliptical', 'elliptical, cross trainer', 'Crosstrainer'],
  ['treadmill', 'treadmill', 'Laufband'],
  ['yoga', 'yoga', 'Yoga'],
  ['stretching_session', 'stretching', 'Dehnen, Dehnübungen'],
]

// Everything inside runs twice, once with the English catalogue and the English words, once with
// the German ones.
describe.each(['en', 'de'] as const)('in %s', (locale) => {
  // Each row keeps its codes and takes the query column of the current language, so German words
  // are not tried on the English catalogue here.
  const rows = sought.map(([codes, english, german]) => [codes, locale === 'en' ? english : german] as const)

  // The codes are separated by spaces and the queries by a comma and a space. One of the codes
  // among the first three hits is enough: for 'hip_thrust hip_thrust_bodyweight' either will do,
  // at place one, two or three.
  it.each(rows)('the library has %s among the first three for: %s', (codes, queries) => {
    // A row is a single test, so the query is handed to expect as its message; otherwise a failure
    // would not tell which word of the row missed.
    for (const query of queries.split(', ')) {
      expect(
        hits(locale, query)
          .slice(0, 3)
          .filter((code) => codes.split(' ').includes(code)),
        query,
      ).not.toEqual([])
    }
  })

  // Being found is enough for the picker, at whatever place; the limit of three applies to the
  // library alone. The order is then compared with that of the library.
  it('the picker finds them too, in the library’s order', () => {
    for (const [codes, queries] of rows) {
      for (const query of queries.split(', ')) {
        // The query goes to pickerEntries unchanged, and only the codes are kept, to be comparable
        // with the library hits.
        const picked = pickerEntries(pickers[locale], query).map(({ option }) => option.exerciseCode)
        expect(
          picked.filter((code) => codes.split(' ').includes(code)),
          query,
        ).not.toEqual([])
        // Either side may hold codes the other lacks, so both lists are cut down to their common
        // codes before the order is compared. With library hits a, b, c and picks d, c, a, the
        // lists become a, c and c, a, and the test fails.
        const inLibrary = hits(locale, query).filter((code) => picked.includes(code))
        expect(picked.filter((code) => inLibrary.includes(code))).toEqual(inLibrary)
      }
    }
  })
})

/** What people type, and the exercise that must be among the answers, whichever language the app speaks. */
it.each([
  ['einbeinige Kniebeugen', 'pistol_squat'],
  ['Handstand Liegestütze', 'handstand_push_up'],
  ['Ausfallschritte Langhantel', 'barbell_lunge'],
  ['Ausfallschritte rückwärts', 'reverse_lunge'],
  ['Schraegbankdruecken', 'incline_bench_press'],
  ['Schulterdruecken', 'overhead_press'],
  ['Hueftheben', 'hip_thrust'],
  ['rumaenisches Kreuzheben', 'romanian_deadlift'],
  ['Rueckenschwimmen', 'backstroke'],
  ['Atemübungen', 'breathwork_session'],
  ['Atemuebungen', 'breathwork_session'],
  ['reissen', 'snatch'],
  ['dumbell curl', 'dumbbell_curl'],
  ['romainian deadlift', 'romanian_deadlift'],
  ['calve raises', 'calf_raise'],
  ['Kniebeugen', 'squat_bodyweight'],
  ['Liegestütze', 'kneeling_push_up'],
  ['Ausfallschritte', 'lunge'],
  ['dedlift', 'deadlift'],
  ['jogging', 'running_session'],
  ['Planken', 'plank'],
  // The library shows all forms of running as this one.
  ['trail run', 'running_session'],
  ['Intervalle', 'running_session'],
  ['fingerboard', 'hangboard_repeaters'],
  ['exercise bike', 'spinning'],
  ['Rudermaschine', 'rowing_erg'],
  ['ice skating', 'skating'],
  ['stiff leg deadlift', 'straight_leg_deadlift'],
])('"%s" finds %s', (query, code) => {
  // The language of a query does not matter here: 'Kniebeugen' must also match in the English
  // catalogue, and 'dedlift' in the German one.
  for (const locale of ['en', 'de'] as const) {
    const exercise = exercisesByCode(locale).get(code)
    // An unknown code leaves the value undefined, which fails the comparison, so a mistyped code
    // in the table cannot pass. Both fields must be null: a match that names a variant does not
    // count as finding the exercise.
    expect(exercise && matchExerciseSearch(exercise, query), locale).toEqual({ variantCode: null, variantLabel: null })
  }
})
