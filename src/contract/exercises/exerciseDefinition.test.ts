/*
 * Checks what the definition schema fills in, what it insists on and where its size limits lie.
 * The exercise cases start from one small valid exercise and change a part of it, so a refusal can
 * be put down to that change.
 */
import { describe, expect, it } from 'vitest'
import { ExerciseCategorySchema, ExerciseDefinitionSchema } from './exerciseDefinition'

const exercise = {
  code: 'deadlift',
  label: 'Deadlift',
  description: 'Lift a bar from the floor.',
  categoryCode: 'strength',
  categoryLabel: 'Strength',
  custom: false,
  video: null,
}
const field = {
  code: 'outcome',
  label: 'Outcome',
  description: '',
  scope: 'entry',
  valueKind: 'categorical',
  unitSymbol: null,
  required: false,
  options: [{ code: 'sent', label: 'Sent' }],
  scaleFamilyCode: null,
}
const schema = { code: 'strength_set', label: 'Sets', fields: [field] }
/**
 * The change replaces whole top-level keys, so a caller who alters something inside `schema` has
 * to spread the rest of it again.
 */
const accepts = (change: object) => ExerciseDefinitionSchema.safeParse({ ...exercise, ...change }).success

describe('an exercise', () => {
  it('needs little to be complete', () => {
    expect(ExerciseDefinitionSchema.parse(exercise)).toMatchObject({
      domain: 'movement',
      entryKind: 'observation',
      schema: null,
      scaleFamilies: [],
      preferredScales: [],
    })
    // Defaults reach nested objects too: the field was given no `aggregation` and its option no
    // `completes`.
    expect(ExerciseDefinitionSchema.parse({ ...exercise, schema }).schema?.fields[0]).toMatchObject({
      aggregation: null,
      options: [{ completes: false }],
    })
  })

  it('must say whether it has a video', () => {
    // The explicit undefined overrides the null of the base exercise, and null is the only way to
    // say that there is no video.
    expect(accepts({ video: undefined })).toBe(false)
  })

  it('keeps within its bounds', () => {
    // 81 values are one more than a scale may have. The scale is otherwise valid, so the limit
    // alone decides.
    const scale = { scaleCode: 'font', label: 'Font', values: Array(81).fill({ value: 1, label: '1' }) }
    const family = { familyCode: 'boulder_grade', label: 'Boulder', scales: [] }
    expect(accepts({ schema: { ...schema, fields: Array(30).fill(field) } })).toBe(true)
    expect(accepts({ schema: { ...schema, fields: Array(31).fill(field) } })).toBe(false)
    expect(accepts({ schema: { ...schema, fields: [{ ...field, options: Array(41).fill(field.options[0]) }] } })).toBe(
      false,
    )
    expect(accepts({ scaleFamilies: Array(5).fill(family) })).toBe(false)
    expect(accepts({ scaleFamilies: [{ ...family, scales: [scale] }] })).toBe(false)
  })

  // A clip that ends where it starts is refused, while an open end leaves nothing to compare.
  it.each([
    [30, 30, false],
    [30, 31, true],
    [30, null, true],
  ])('with a clip from %s to %s seconds: %s', (startSeconds, endSeconds, valid) => {
    const video = { url: 'https://video.example/1', title: null, creator: null, startSeconds, endSeconds }
    expect(accepts({ video })).toBe(valid)
  })
})

it('a category has no domain of its own accord', () => {
  const category = { code: 'strength', label: 'Strength', description: 'Lifting', custom: false }
  expect(ExerciseCategorySchema.safeParse(category).success).toBe(false)
  expect(ExerciseCategorySchema.safeParse({ ...category, domain: 'movement' }).success).toBe(true)
})
