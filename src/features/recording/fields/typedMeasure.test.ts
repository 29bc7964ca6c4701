// @vitest-environment happy-dom
import { afterEach, describe, expect, it } from 'vitest'
import { EntryKind } from '@/contract/exercises/exerciseFields'
import { currentMeasurementPreferences } from '@/core/locale/measurementPreferences'
import { text } from '@/core/locale/textAccess'
import { FieldDisplay, fieldDisplayStyle } from '@/foundation/formatting/fieldDisplay'
import { exerciseIdentity } from '@/foundation/training/exerciseProgressProfile'
import { chooseUnits, poundsAndMiles } from '@tests/support/chosenUnits'
import { mountWithApp } from '@tests/support/mountWithApp'
import { recordingField } from '@tests/support/recordingFields'
import { exercisesByCode } from '../../../../service/catalogue/exerciseCatalogue'
import ExerciseRecordingEntry from './ExerciseRecordingEntry.vue'
import type { FormValues } from './recordingForm'
import { recordingSlips } from './recordingSlips'
import { measureOf } from './typedMeasure'

// The chosen units outlive a mounted component, so they are set back after each test; otherwise
// pounds and miles would reach the tests that expect kilograms.
afterEach(() => chooseUnits())

const { Set, Segment } = EntryKind
const metric = {}
const weight = recordingField('weight', { unitSymbol: 'kg' })
const distance = recordingField('distance', { unitSymbol: 'm' })
const climb = recordingField('elevation_gain', { unitSymbol: 'm' })
const speed = recordingField('average_speed', { unitSymbol: 'm/s' })
const fields = [weight, distance, climb, recordingField('repetitions', { valueKind: 'integer' }), speed]

/**
 * Mounts the real form and plays its parent: each update goes back in as the new values prop.
 * Without that, values() would stay at what the test began with, and a second input would build on
 * old values.
 */
function row(values: FormValues, entryKind: EntryKind, exerciseCode = '') {
  const wrapper = mountWithApp(ExerciseRecordingEntry, {
    props: {
      fields,
      values,
      entryKind,
      exerciseCode,
      text,
      label: 'Set 1',
      detailsOpen: true,
      'onUpdate:values': (changed: FormValues): Promise<void> => wrapper.setProps({ values: changed }),
    },
  })
  // The id of an input ends in a hyphen and its field code, so the start of the id doesn't matter
  // here.
  const input = (code: string) => wrapper.get<HTMLInputElement>(`input[id$="-${code}"]`)
  return { wrapper, input, values: () => wrapper.props('values') }
}

// Shown values follow the order of the fields above, not that of the stored object, so weight
// comes before distance. Decimals depend on the unit: 5000 m is 3.107 miles, shown as 3.11, while
// 350 m is 1148.29 ft, shown as 1148.3. The swim stays in metres although it is a segment.
it.each([
  [poundsAndMiles, Set, '', { weight: '60', distance: '40' }, ['132.3 lb', '131.2 ft']],
  [poundsAndMiles, Segment, 'easy_run', { distance: '5000', elevation_gain: '350' }, ['3.11 mi', '1148.3 ft']],
  [poundsAndMiles, Segment, 'easy_run', { weight: '61.23497', distance: '4988.9664' }, ['135 lb', '3.1 mi']],
  [metric, Segment, 'easy_run', { distance: '5500', elevation_gain: '350.2789' }, ['5.5 km', '350.3 m']],
  [metric, Segment, 'easy_run', { distance: '5234.5678', weight: '1.125' }, ['1.125 kg', '5.23 km']],
  [metric, Segment, 'breaststroke', { distance: '1500' }, ['1500 m']],
  [metric, Set, '', { distance: '40' }, ['40 m']],
])('with %j, a %s of "%s" shows %j as %j', (units, entryKind, code, stored, shown) => {
  chooseUnits(units)
  const { wrapper } = row(stored, entryKind, code)
  const headings = wrapper.get('.headings').findAll('.cells > *')
  // The unit stands in brackets in the heading at the same index, so headings and inputs have to
  // line up one to one. Empty inputs give an empty string and are filtered out below.
  const cells = wrapper.findAll<HTMLInputElement>('.values input').map(({ element }, index) => {
    const unit = /\((.*)\)/.exec(headings[index]?.text() ?? '')?.[1]
    return element.value && `${element.value} ${unit}`
  })
  expect(cells.filter(Boolean)).toEqual(shown)
})

// 135 lb times 0.45359237 is stored as 61.23497 kg, and 3.12 miles times 1609.344 as 5021.15328 m.
// The comma counts as a decimal mark. The last step types more decimals than the field would show,
// to prove that they aren't rounded while typing.
it('stores what is typed in kilograms and metres, and leaves the typed text alone', async () => {
  chooseUnits(poundsAndMiles)
  const { input, values } = row({}, Segment, 'easy_run')
  await input('weight').setValue('135')
  await input('distance').setValue('3,12')
  expect(values()).toEqual({ weight: '61.23497', distance: '5021.15328' })
  await input('distance').setValue('3.1256')
  expect(input('distance').element.value).toBe('3.1256')
})

// Three digits after the mark could be read as thousands. Here 42.195 has to stay a decimal, which
// gives 42195 m. The speed field has no conversion, so 3.125 is stored as typed. Leaving the field
// rewrites 5,125 as 5.125 without changing its 5125 m.
it('takes a marathon for a marathon, and no speed for a thousand', async () => {
  const { input, values } = row({}, Segment, 'easy_run')
  await input('distance').setValue('42.195')
  await input('distance').trigger('blur')
  expect([input('distance').element.value, values()]).toEqual(['42.195', { distance: '42195' }])
  await input('average_speed').setValue('3.125')
  expect(values()).toEqual({ distance: '42195', average_speed: '3.125' })
  await input('distance').setValue('5,125')
  await input('distance').trigger('blur')
  expect([input('distance').element.value, values().distance]).toEqual(['5.125', '5125'])
})

// 5000 m is shown as 3.11 miles, which converted back would be about 5005 m. Typing 7 first moves
// the stored value away, so the old one can only return because useTypedMeasure remembers what it
// was given.
it('keeps a value exactly that is not touched, or typed again as it was shown', async () => {
  chooseUnits(poundsAndMiles)
  const stored = { weight: '60', distance: '5000', elevation_gain: '123.456789' }
  const { input, values } = row(stored, Segment, 'easy_run')
  await input('repetitions').setValue('5')
  expect(values()).toEqual({ ...stored, repetitions: '5' })
  for (const code of Object.keys(stored)) {
    const shown = input(code).element.value
    await input(code).setValue('7')
    await input(code).setValue(shown)
  }
  expect(values()).toEqual({ ...stored, repetitions: '5' })
})

// Runs through the whole catalogue and collects the codes that differ, so a failure names the
// exercises. Those without a distance field give undefined in the filter and drop out.
it('asks for the distances of every exercise in the unit in which its history shows them', () => {
  const differing = [...exercisesByCode('en').values()].filter((exercise) => {
    const field = exercise.schema?.fields.find(({ code }) => code === 'distance')
    const style = fieldDisplayStyle(exerciseIdentity(exercise), 'distance')
    const shown = new FieldDisplay('m', 'distance', currentMeasurementPreferences(), style).unit
    return field && measureOf({ ...field, fieldCode: 'distance' }, exercise.entryKind, exercise.code)?.unit !== shown
  })
  expect(differing.map(({ code }) => code)).toEqual([])
})

describe('a probable slip', () => {
  const seconds = (code: string) => recordingField(code, { unitSymbol: 's', valueKind: 'integer' })
  const timed = [...fields, seconds('duration')]
  // An exercise code makes the row a segment, and none makes it a set.
  const slips = (values: FormValues, exerciseCode?: string) =>
    recordingSlips({ fields: timed, values, entryKind: exerciseCode ? Segment : Set, exerciseCode, text })

  // The same 55 km is a slip in 1800 s but not in 108000 s, where the speed is about 0.5 m/s and
  // only the time stands out. The row of 1000 kg, 1000 repetitions and 86400 s shows that such
  // amounts still pass.
  it.each([
    [{ weight: '1350', repetitions: '5000' }, undefined, ['1350 kg', '5000 reps']],
    [{ duration: '1800', distance: '55000' }, 'easy_run', ['55 km, 110.0 km/h']],
    [{ duration: '108000', distance: '55000' }, 'easy_run', ['30 h']],
    [{ distance: '5000000' }, 'cycling_session', ['5000 km']],
    [{ average_speed: '12.5' }, 'easy_run', ['45.0 km/h']],
    [{ weight: '1000', repetitions: '1000', duration: '86400', distance: '400' }, undefined, []],
    [{ duration: '1800', distance: '5500' }, 'easy_run', []],
  ])('in %j of "%s" is said as %j', (values, exerciseCode, said) => {
    // The expected text is built from the same message, so only the value inside it is pinned, not
    // the wording.
    expect(slips(values, exerciseCode)).toEqual(said.map((value) => text('components.slip', { value })))
  })

  it('isn’t the only speed that is told as people know it', () => {
    // 25 m/s times 3.6 is 90 km/h. This is no slip for cycling, so the bare translation comes back
    // without the slip message.
    expect(slips({ average_speed: '25' }, 'cycling_session')).toEqual(['25 m/s = 90.0 km/h'])
    chooseUnits(poundsAndMiles)
    expect(slips({ average_speed: '2.5' }, 'easy_run')).toEqual(['2.5 m/s = 5.6 mph'])
  })

  it('is said in the unit of the person', () => {
    chooseUnits(poundsAndMiles)
    // The kilograms are what is checked; only the text changes, as 1350 divided by 0.45359237 is
    // 2976.2 lb.
    expect(slips({ weight: '1350' })).toEqual([text('components.slip', { value: '2976.2 lb' })])
  })
})
