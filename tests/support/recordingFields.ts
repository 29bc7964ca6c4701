/*
 * Supplies the form fields, grade scales and entered values from which tests of recording are
 * made.
 */
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import type { RecordingField } from '@/features/recording/fields/recordingForm'

/**
 * The code doubles as the label. `change` is spread last, so it wins over the defaults of an
 * optional decimal field.
 */
export const recordingField = (fieldCode: string, change: Partial<RecordingField> = {}): RecordingField => ({
  fieldCode,
  label: fieldCode,
  description: '',
  scope: 'entry',
  valueKind: 'decimal',
  unitSymbol: null,
  required: false,
  options: [],
  scaleFamilyCode: null,
  ...change,
})

/**
 * Only `repetitions` is required; the fields for left and right stand beside it as optional ones.
 */
export const strengthFields = [
  recordingField('set_role', {
    valueKind: 'categorical',
    options: ['working', 'warmup'].map((code) => ({ code, label: code, completes: false })),
  }),
  recordingField('repetitions', { valueKind: 'integer', required: true }),
  recordingField('repetitions_left', { valueKind: 'integer' }),
  recordingField('repetitions_right', { valueKind: 'integer' }),
  recordingField('weight', { unitSymbol: 'kg' }),
  recordingField('perceived_exertion'),
]

/**
 * Both scales share one range of numbers: 5, 6A and 7A become 2, 4 and 6, so 7A and V6 are equally
 * hard.
 */
export const boulderGrades: ScaleFamily = {
  familyCode: 'boulder_grade',
  label: 'Boulder grade',
  scales: [
    {
      scaleCode: 'font_boulder',
      label: 'Font',
      values: ['5', '6A', '7A'].map((label, index) => ({ label, value: 2 + 2 * index })),
    },
    { scaleCode: 'v_boulder', label: 'V', values: [{ label: 'V6', value: 6 }] },
  ],
}

/**
 * Turns `{ weight: 80 }` into a list with one entry, whose `fieldCode` is `weight` and whose
 * `value` is 80.
 */
export const fieldValues = (told: Record<string, string | number>) =>
  Object.entries(told).map(([fieldCode, value]) => ({ fieldCode, value }))
