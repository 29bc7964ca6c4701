/*
 * Checks what the app says to people with given illnesses, medicines and readings. Rows of a table
 * pair a setup with the words expected: the first table covers the urgent advice on Today, the
 * second high blood pressure, the third cautions, foods, ranges, cycle and assistant hints. The
 * setups write into the shared `workspace`, which is rebuilt before each test, and the questions
 * read it back through the same functions that build the snapshot.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'
import { ConditionStatus, ProfileFactCode, RegimenKind } from '@/contract/records/profileFacts'
import { WorkspaceSchema } from '@/contract/sync/workspace'
import { urgentReadings } from '@/features/health/measurements/urgentReadings'
import { hasHighPressure } from '@/features/health/readiness/highPressure'
import { illnessNote } from '@/features/health/readiness/illnessNote'
import { minutesAfter } from '@/foundation/dates/instants'
import { inBerlin } from '@tests/support/healthMetrics'
import { readAssistantContext } from '../assistant/assistantContext'
import { periods } from '../cycle/cycleRecords'
import { demoPeople } from '../demo/people'
import { conditions } from '../health/conditions'
import { observations } from '../health/observations'
import { regimenKind } from '../nutrition/regimen'
import { plansInSnapshot } from '../plans/planSnapshot'
import { replaceFact } from '../profile/profileFacts'
import { Service } from '../service'
import type { Workspace } from '../storage/workspace'
import { workspaceReads } from './workspaceReads'

/**
 * Fixed, because the cases depend on the age of a reading. In Berlin it is 13:00 on the same day.
 */
const now = '2026-03-05T12:00:00Z'
let service: Service
let workspace: Workspace

beforeEach(() => {
  // A database in memory belongs to this one service, so no record passes from one case to the
  // next.
  service = new Service({ database: ':memory:', now: () => new Date(now) })
  const [person] = demoPeople
  if (!person) throw new Error('There is nobody to read for')
  // The time zone is set here so that days are counted as in the calls below, which name Berlin
  // too.
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'Europe/Berlin' }))
})
afterEach(() => service.close())

/**
 * In minutes, to fit `minutesAgo`.
 */
const day = 24 * 60
/**
 * The default start lies years back, so a case about a recent illness has to give its own date.
 */
const has = (title: string, clinicalStatus: ConditionStatus = ConditionStatus.Active, startedOn = '2019-05-01') =>
  conditions.add(workspace, now, { title, clinicalStatus, startedOn })
const takes = (name: string) =>
  workspace.add(regimenKind, now, {
    kind: RegimenKind.Medication,
    itemKey: name,
    name,
    strength: null,
    routine: null,
    instructions: null,
    localTime: null,
  })
/**
 * Five minutes old unless told otherwise, which is recent enough for advice on what to do at once.
 */
const measures = (metricCode: string, value: number, unit: string, minutesAgo = 5) =>
  observations.add(workspace, minutesAfter(now, -minutesAgo), { metricCode, value, unit })
/**
 * Both values carry the same instant, as from one measurement. An omitted age is passed on as
 * undefined, which lets the default of `measures` apply.
 */
const pressure = (systolic: number, diastolic: number, minutesAgo?: number) => {
  measures('systolic_blood_pressure', systolic, 'mm_hg', minutesAgo)
  measures('diastolic_blood_pressure', diastolic, 'mm_hg', minutesAgo)
}
/**
 * The due date places her before or after a birth. On 5 March, 16 April is 42 days ahead, so 34 of
 * 40 weeks have passed; 29 January is 35 days back, five weeks after the birth.
 */
const isWoman = (dueDate?: string) => {
  replaceFact(workspace, ProfileFactCode.SexAtBirth, 'female')
  replaceFact(workspace, ProfileFactCode.BirthDate, '1990-01-01')
  replaceFact(workspace, ProfileFactCode.Height, 170)
  replaceFact(workspace, ProfileFactCode.BaselineWeight, 64)
  if (dueDate) replaceFact(workspace, ProfileFactCode.DueDate, dueDate)
}
const breastfeeds = () => replaceFact(workspace, ProfileFactCode.CycleFactors, ['breastfeeding'])
/** In week 34. */
const isPregnant = () => isWoman('2026-04-16')

/**
 * Builds the reads afresh on each call, so it sees what a setup has just written, and throws if
 * they don't fit the schema.
 */
const read = () => WorkspaceSchema.parse(workspaceReads(workspace, plansInSnapshot(workspace)))

/**
 * Gathers what Today would say, the urgent readings first and then the note on an illness. An
 * absent note becomes an empty array, which `flat` removes, so silence gives an empty list.
 */
function today(): string[] {
  const { body, profile } = read()
  const urgent = urgentReadings(body, now, 'Europe/Berlin', inBerlin).map(
    ({ readings, step }) => `${readings}: ${step}`,
  )
  return [...urgent, illnessNote({ body, profile }, now, 'Europe/Berlin', inBerlin) ?? []].flat()
}

/**
 * Both patterns start at the colon that `today` puts between the readings and the step, so they
 * hold for any reading.
 */
const [sugar, doctor] = [/: Take 15 to 20 g of fast sugar now.*after 15 minutes/, /: See a doctor today/]

// A row holds the person, a source shown in the test's name, the setup and the messages expected
// in order. Many rows differ from a neighbour in one point: a glucose of 2.6 mmol/l from 90
// minutes ago brings no message with diabetes but sends someone without it to a doctor, and five
// minutes after the measurement the step is fast sugar. Units vary on purpose, as 65 mg/dl is
// about 3.6 mmol/l.
it.each<[string, string, () => void, RegExp[]]>([
  // First the healthy, to whom nothing is said.
  ['nobody ill', 'an ordinary day', () => (isWoman(), pressure(118, 76), measures('blood_glucose', 4.6, 'mmol_l')), []],
  ['a sensor in a healthy person at night', 'IHSG', () => measures('interstitial_glucose', 3.4, 'mmol_l'), []],
  ['a healthy pregnancy', 'NG133', () => (isPregnant(), pressure(124, 79), measures('hemoglobin', 11.4, 'g_dl')), []],
  ['an old asthma', 'general', () => has('Asthma'), []],
  ['a haemoglobin in mmol/l', 'general', () => measures('hemoglobin', 7.5, 'mmol_l'), []],
  ['a glucose of 92 mg/dl with the wrong unit', 'general', () => measures('fasting_glucose', 92, 'mmol_l'), []],

  ['a low sugar', 'IHSG', () => measures('blood_glucose', 2.6, 'mmol_l'), [sugar]],
  ['diabetes at 3.6', 'IHSG', () => (has('Type 1 diabetes'), measures('blood_glucose', 65, 'mg_dl')), [sugar]],
  ['insulin alone', 'IHSG', () => (takes('Insulin glargine'), measures('blood_glucose', 3.9, 'mmol_l')), [sugar]],
  ['a sensor', 'GCS 32', () => (has('Diabetes'), measures('interstitial_glucose', 3.7, 'mmol_l')), [sugar]],
  ['a sensor’s old value', 'general', () => (has('Diabetes'), measures('interstitial_glucose', 3.7, 'mmol_l', 25)), []],
  ['a low treated hours ago', 'general', () => (has('Diabetes'), measures('blood_glucose', 2.6, 'mmol_l', 90)), []],
  ['one without diabetes', 'G158', () => measures('blood_glucose', 2.6, 'mmol_l', 90), [doctor]],
  ['a low of 12 days ago', 'general', () => measures('blood_glucose', 2.6, 'mmol_l', 12 * day), []],
  ['prediabetes at 3.6', 'IHSG', () => (has('Prediabetes'), measures('blood_glucose', 3.6, 'mmol_l')), []],

  [
    'week 34 at 158/108',
    'NG133',
    () => (isPregnant(), pressure(158, 108)),
    [/^Systolic[^:]* 158 mmHg, Diastolic[^:]* 108 mmHg: Call your midwife or doctor today.*severe headache/],
  ],
  [
    'week 34 at 162/95',
    'NG133',
    () => (isPregnant(), pressure(162, 95)),
    [/^Systolic[^:]* 162 mmHg, Diastolic[^:]* 95 mmHg: Go to your maternity hospital now/],
  ],
  ['five weeks after the birth', 'NG133', () => (isWoman('2026-01-29'), pressure(150, 96)), [/: Call your midwife/]],
  [
    'a pressure of the day before she tells of the birth',
    'NG133',
    () => (isWoman('2026-03-20'), breastfeeds(), pressure(152, 97, day)),
    [/: Call your midwife/],
  ],
  [
    'a child that is breastfed, without a due date',
    'NG133',
    () => (isWoman(), breastfeeds(), pressure(152, 97)),
    [/: Call your midwife/],
  ],
  ['half a year after the birth', 'NG136', () => (isWoman('2025-09-01'), pressure(150, 96)), []],
  ['others at 184/122', 'NG136', () => pressure(184, 122), [doctor]],
  ['others at 158/98', 'NG136', () => pressure(158, 98), []],
  [
    'few platelets and high liver values in pregnancy',
    'general',
    () => {
      // The two lab values must come out as one message: the pattern wants both names before a
      // single colon, and the row expects one entry in all.
      isPregnant()
      measures('platelets', 82, '10_9_l')
      measures('alanine_aminotransferase', 190, 'u_l')
    },
    [/^Platelets[^:]*, [^:]*: See a doctor today, even if one knows of it already/],
  ],
  [
    'the same with a known high pressure',
    'NG133',
    () => (isPregnant(), pressure(148, 94), measures('platelets', 82, '10_9_l')),
    [/^Systolic[^:]*, Diastolic[^:]*, Platelets[^:]*: Go to your maternity hospital now/],
  ],
  ['haemoglobin of 6.4, without a watch', 'G158', () => measures('hemoglobin', 6.4, 'g_dl', day), [doctor]],
  [
    'haemoglobin of 7.6, or is it mmol/l?',
    'G158',
    () => measures('hemoglobin', 7.6, 'g_dl', day),
    [/^Haemoglobin 7\.6 g\/dL: See a doctor today.*Check the unit, too/],
  ],
  ['haemoglobin of 72 g/l', 'G158', () => measures('hemoglobin', 72, 'g_l', day), [/: See a doctor today(?!.*unit)/]],

  [
    'a myocarditis of ten weeks',
    'general',
    () => has('Myocarditis', 'active', '2025-12-20'),
    [/^Recorded: Myocarditis/],
  ],
  ['a concussion', 'general', () => has('Gehirnerschütterung', 'active', '2026-01-20'), [/^Recorded: Gehirn/]],
  ['one that is over', 'general', () => has('Concussion', 'resolved', '2026-01-20'), []],
])('says on Today to %s (%s) what to do first, or nothing', (_who, _source, tell, expected) => {
  // The setup is a function because it has to run after `beforeEach` has made the workspace.
  tell()
  const said = today()
  // Compared before the words, so a message too many fails as well, and an empty list in the row
  // demands silence.
  expect(said).toHaveLength(expected.length)
  // Pairs by position, which makes the order of the messages part of the test.
  expected.forEach((words, index) => expect(said[index]).toMatch(words))
})

// The first and last rows use the same 168/98 and differ in age alone: five minutes counts as
// high, a day does not.
it.each<[string, () => void, boolean]>([
  ['168/98', () => pressure(168, 98), true],
  ['an ordinary one', () => pressure(124, 79), false],
  ['one of yesterday', () => pressure(168, 98, day), false],
])('praises no day with a blood pressure of %s', (_what, tell, isHigh) => {
  tell()
  expect(hasHighPressure(read().body, now, 'Europe/Berlin')).toBe(isHigh)
})

/**
 * Returns a function, so the read waits until the setup has run. No caution gives an empty text,
 * which the rows for healthy people match with an empty pattern.
 */
const cautionOf = (nutrient: string) => () =>
  read().nutrition.recommendations.find(({ code }) => code === nutrient)?.caution ?? ''
/**
 * Nothing to avoid means that `safeFoods` is absent, which here gives an empty text, as an unknown
 * nutrient does.
 */
const foodsOf = (nutrient: string) => () =>
  read().nutrition.safeFoods?.find(({ code }) => code === nutrient)?.foods ?? ''
/**
 * Packs low, high and basis into one text. `join` leaves absent values blank, so a range with no
 * lower limit reads “,5.6,adults”.
 */
const rangeOf = (metric: string) => () => {
  // The empty object lets a metric without a lab entry give two bare commas, which match no row,
  // where destructuring undefined would throw.
  const { referenceLow, referenceHigh, referenceBasis } = read().body.labs.find(({ code }) => code === metric) ?? {}
  return [referenceLow, referenceHigh, referenceBasis].join()
}
/**
 * JSON writes undefined inside an array as null, so absent fields can be compared. A bleeding that
 * began on 2 March makes 5 March day 4, hence “[4,null]”.
 */
const cycle = () => JSON.stringify([read().body.cycle?.cycleDay, read().body.cycle?.bleedingAfterMenopause])
/**
 * Without an end date, as for a period that is still going on.
 */
const bleeds = (startedOn: string) =>
  periods.add(workspace, `${startedOn}T12:00:00Z`, { startedOn, endedOn: null, flow: 'light' })
/**
 * Joined by line breaks, which `.` in a pattern doesn't cross, so a match with `.*` has to lie
 * within one line.
 */
const assistant = () =>
  readAssistantContext(workspace, { kind: 'overview', domain: 'nutrition' }).handoffHints.join('\n')

// A row holds the person, a source for the test's name, the setup, the question and the answer.
// Here too neighbours mark the limits: an HbA1c of 6.8 keeps the adult range up to 5.6 when
// diabetes is in the family or belonged to a past pregnancy, whereas type 1 diabetes moves the
// limit to 7.5. Likewise warfarin brings a caution on vitamin K, and apixaban brings none.
it.each<[string, string, () => void, () => string, RegExp | string]>([
  ['healthy kidneys', 'general', () => measures('serum_potassium', 4.8, 'mmol_l'), cautionOf('potassium'), /^$/],
  ['5.7 in the blood', 'G158', () => measures('serum_potassium', 5.7, 'mmol_l'), cautionOf('potassium'), /your doctor/],
  ['spironolactone', 'general', () => takes('Spironolacton 25 mg'), cautionOf('potassium'), /your doctor/],
  ['ramipril', 'general', () => takes('Ramipril'), cautionOf('potassium'), /your doctor/],
  ['CKD', 'KDIGO', () => has('CKD stage 3'), cautionOf('potassium'), /your doctor/],
  ['a diabetic one', 'KDIGO', () => has('Diabetische Nephropathie'), cautionOf('potassium'), /your doctor/],
  ['an antihistamine', 'general', () => takes('Cetirizine'), cautionOf('potassium'), /^$/],
  ['warfarin', 'general', () => takes('Warfarin'), cautionOf('vitamin_k'), /blood thinner/],
  ['another blood thinner', 'general', () => takes('Apixaban'), cautionOf('vitamin_k'), /^$/],

  ['nothing to avoid', 'general', () => {}, () => JSON.stringify(read().nutrition.safeFoods ?? null), 'null'],
  ['a pregnancy', 'EFSA', isPregnant, foodsOf('iron'), /^Red meat, lentils, /],
  ['a pregnancy', 'EFSA', isPregnant, foodsOf('choline'), /^Eggs, beef, /],
  ['a pregnancy', 'EFSA', isPregnant, foodsOf('vitamin_b12'), /^Fish, mussels, beef, /],
  ['an allergy', 'general', () => replaceFact(workspace, 'allergies', ['Fisch']), foodsOf('dha'), 'Algae oil.'],
  [
    'an allergy',
    'general',
    () => replaceFact(workspace, 'allergies', ['Kiwi']),
    foodsOf('vitamin_c'),
    /currants, citrus/,
  ],
  [
    'coeliac disease',
    'general',
    () => has('Coeliac disease'),
    foodsOf('carbohydrate'),
    'Rice, potatoes, pulses and fruit.',
  ],

  ['no diabetes', 'ADA', () => measures('hba1c', 6, 'percent'), rangeOf('hba1c'), ',5.6,adults'],
  [
    'diabetes in the family',
    'ADA',
    () => (has('Family history of diabetes'), measures('hba1c', 6.8, 'percent')),
    rangeOf('hba1c'),
    ',5.6,adults',
  ],
  [
    'the diabetes of a past pregnancy',
    'NG3',
    () => (has('Gestational diabetes'), measures('hba1c', 6.8, 'percent')),
    rangeOf('hba1c'),
    ',5.6,adults',
  ],
  [
    'diabetes',
    'AWMF',
    () => (has('Type 1 diabetes'), measures('hba1c', 6, 'percent')),
    rangeOf('hba1c'),
    ',7.5,diabetes',
  ],

  ['a cycle', 'general', () => bleeds('2026-03-02'), cycle, '[4,null]'],
  [
    'a menopause',
    'NG12',
    () => (replaceFact(workspace, 'cycle_factors', ['menopause']), bleeds('2026-03-02')),
    cycle,
    '[null,true]',
  ],
  [
    'a bleeding at 66',
    'NG12',
    () => (replaceFact(workspace, ProfileFactCode.BirthDate, '1959-05-01'), bleeds('2026-03-02')),
    cycle,
    '[null,true]',
  ],
  [
    'a quiet one',
    'NG12',
    () => (replaceFact(workspace, 'cycle_factors', ['menopause']), bleeds('2025-12-02')),
    cycle,
    '[null,null]',
  ],

  ['warfarin', 'general', () => takes('Warfarin'), assistant, /Medication: "Warfarin"/],
  [
    'a low sugar',
    'IHSG',
    () => measures('blood_glucose', 2.6, 'mmol_l'),
    assistant,
    /"[^"]* 2\.6 mmol\/L \(2026-03-05\)"\. The app tells me: “Take 15 to 20 g of fast sugar now.*after 15 minutes/,
  ],
  ['anorexia', 'general', () => has('Anorexia', 'remission'), assistant, /Conditions: "Anorexia \(In remission\)"/],
  ['two in one', 'general', () => has('Type 1 diabetes and frozen shoulder'), assistant, /"Type 1 diabetes and frozen/],
])('knows with %s (%s) what holds for the person', (_what, _source, tell, ask, expected) => {
  // Without a potassium recommendation its caution would be empty for anyone, and the rows that
  // expect none would prove nothing. The facts are filled in before the setup, so a row can still
  // replace them, as the one with a birth date in 1959 does.
  if (!read().nutrition.recommendations.some(({ code }) => code === 'potassium')) isWoman()
  tell()
  // `toMatch` takes a plain string as a part to be found, not as the whole text; the patterns with
  // ^ and $ are the stricter ones.
  expect(ask()).toMatch(expected)
})
