/*
 * Checks where the words for an exercise come from: the app's own texts by code, the server's
 * label as the fallback, and a person's words where something is marked custom. The later tests
 * follow the same labels into the recording form, the history's variants and the choices of a
 * domain. They share one yoga exercise and a small table of German texts.
 */
import { describe, expect, it } from 'vitest'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { createCompanionStoreState } from '@/core/store/companionStoreKey'
import { ExerciseLabels } from './exerciseLabels'
import { exerciseOptionsLoader } from './exerciseOptionsLoader'
import { baseVariantName, filterOccurrencesByVariants, withVariantLabels } from './exerciseVariants'
import { recordableExercise } from './recordableExercise'

const known: Readonly<Record<string, string>> = {
  'exercise.names.yoga_flow': 'Yoga-Flow',
  'exercise.fieldNames.duration': 'Dauer',
  'exercise.variantNames.yoga_flow.hatha': 'Hatha-Yoga',
  'exercise.variantDefault': 'Standard',
}
/**
 * A key without a text comes back as itself.
 */
const text = (key: string) => known[key] ?? key
const field = { code: 'duration', label: 'Duration', description: '', scope: 'instance', valueKind: 'decimal' } as const
/**
 * Mixes both sources on purpose: the exercise, the duration and one variant have a text in the
 * table, while the category, the mood field and the person's own variant have none.
 */
const yoga: ExerciseDefinition = {
  code: 'yoga_flow',
  label: 'Yoga flow',
  description: 'Moving with the breath',
  categoryCode: 'of_my_own',
  categoryLabel: 'Mobility',
  custom: false,
  domain: 'movement',
  entryKind: 'observation',
  schema: {
    code: 'timed_activity',
    label: 'Timed',
    fields: [field, { ...field, code: 'mood', label: 'Mood' }].map((each) => ({
      ...each,
      unitSymbol: null,
      required: false,
      options: [],
      scaleFamilyCode: null,
      aggregation: null,
    })),
  },
  scaleFamilies: [],
  preferredScales: [],
  video: null,
  variants: [
    { code: 'hatha', label: 'Hatha', description: 'Slow', custom: false },
    { code: 'mine', label: 'My morning', description: 'Slower', custom: true },
  ],
}

describe('the texts of an exercise', () => {
  const labels = new ExerciseLabels(text)

  it('are the app’s own where it knows the code, and the server’s otherwise', () => {
    const shown = labels.definition(yoga)
    expect([shown.label, shown.categoryLabel]).toEqual(['Yoga-Flow', 'Mobility'])
    expect(shown.variants?.map(({ label }) => label)).toEqual(['Hatha-Yoga', 'My morning'])
    // The labels go into a copy; the definition from the server must stay as it was.
    expect(yoga.label).toBe('Yoga flow')
    // The property has to be absent, and not merely undefined, when the server sent no variants.
    const { variants: _none, ...plain } = yoga
    expect(labels.definition(plain)).not.toHaveProperty('variants')
  })

  it('stay as the person wrote them for an exercise of their own', () => {
    // Keeps the code `yoga_flow`, for which a German name exists, so only the `custom` flag can
    // save the person's label.
    const own = { ...yoga, custom: true, label: 'Yoga at dawn' }
    expect(labels.definition(own).label).toBe('Yoga at dawn')
    const [category] = labels.catalogue([
      {
        code: 'yoga',
        label: 'Yoga at home',
        description: 'Mine',
        domain: 'movement',
        custom: true,
        exercises: [{ ...own, sessions: 0, lastOccurredAt: null }],
      },
    ])
    expect([category?.label, category?.exercises[0]?.label]).toEqual(['Yoga at home', 'Yoga at dawn'])
    // The flag counts for each thing by itself: this variant is not custom, so it gets its German
    // name even inside a person's own exercise.
    expect(category?.exercises[0]?.variants?.[0]).toMatchObject({ label: 'Hatha-Yoga', description: 'Slow' })
  })

  it('name the exercise itself among its variants', () => {
    // The table has no base name for this exercise, so the key comes back unchanged and the
    // general default is used. With a mark added on the next line, the answer differs from the key
    // and is taken as a text.
    expect(baseVariantName(text, 'yoga_flow')).toBe('Standard')
    expect(baseVariantName((key) => `${text(key)}!`, 'yoga_flow')).toBe('exercise.baseVariantNames.yoga_flow!')
  })
})

it('an exercise can be recorded once it has a schema', async () => {
  const exercise = recordableExercise(yoga, text)
  expect(exercise.fields.map(({ fieldCode, label }) => [fieldCode, label])).toEqual([
    ['duration', 'Dauer'],
    ['mood', 'Mood'],
  ])
  // A missing exercise and one without a schema fail alike.
  for (const missing of [null, { ...yoga, schema: null }]) {
    expect(() => recordableExercise(missing, text)).toThrow('Exercise unavailable')
  }
})

it('a history can be narrowed to variants, the exercise itself being one', () => {
  const occurrence = { instanceId: 1, sessionId: 1, occurredAt: '', durationMinutes: null, values: [], entries: [] }
  const history = {
    occurrences: [
      { ...occurrence, variantCode: null, variantLabel: null },
      { ...occurrence, variantCode: 'hatha', variantLabel: 'Hatha' },
    ],
  }
  const codes = (chosen: string[] | null) =>
    filterOccurrencesByVariants(history, chosen).occurrences.map(({ variantCode }) => variantCode)
  // Null leaves the history whole. A list narrows it, and one of its choices stands for the
  // exercise itself, whose occurrences have a null variant code.
  expect([codes(null), codes(['']), codes(['hatha'])]).toEqual([[null, 'hatha'], [null], ['hatha']])
  const labelled = withVariantLabels(history, [{ code: 'hatha', label: 'Hatha-Yoga' }])
  // The label follows the variant's code: `hatha` gets the new name, and the occurrence without a
  // code keeps its null.
  expect(labelled.occurrences.map(({ variantLabel }) => variantLabel)).toEqual([null, 'Hatha-Yoga'])
})

it('the choices of a domain are what can be recorded there', async () => {
  const practice: ExerciseDefinition = { ...yoga, code: 'body_scan', label: 'Body scan', domain: 'mindfulness' }
  // Only the first belongs among the choices: the second lies in another domain and the third has
  // no schema to record with.
  const exercises = [yoga, practice, { ...yoga, code: 'unrecorded', schema: null }]
  const state = createCompanionStoreState()
  const options = exerciseOptionsLoader({ state }, text)
  // Before the first snapshot the list is empty and not an error. The same loader must then find
  // the exercises once a snapshot is set, so the empty answer may not be kept.
  expect(await options()).toEqual([])
  state.bootstrap = { ...parseCompanionSnapshot(snapshotFixture()), exercises }
  expect(await options()).toEqual([{ exerciseCode: 'yoga_flow', label: 'Yoga-Flow' }])
})
