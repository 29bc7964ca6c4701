/*
 * Works out what is planned on a date and whether it was done, from the date alone; nothing is
 * stored here. `demoEntriesOn` joins the turning meals, the fixed entries of the weekday and the
 * evening breathing into one list. `isDemoEntryDone` judges an entry by a draw seeded with its
 * kind or training and the date, and asks the run generator about runs. `demoEntryTitled` goes the
 * other way, from a stored title back to its entry.
 */
import { type CalendarItemType, PlanItemKind } from '@/contract/records/vocabulary'
import { daysBetween, weekdayOf } from '@/foundation/dates/dayKeys'
import { type DemoMealKey, demoMeals, type Words } from './demoMeals'
import { demoRunOn } from './demoRuns'
import { type DemoTrainingKey, demoTrainings } from './demoTrainings'
import { fixedRandom } from './fixedRandom'
import { saturday } from './maraStory'

interface DemoPlan {
  readonly type: CalendarItemType
  readonly title: Words
  readonly summary: Words
}

/** The last is the first that a person sees. */
export const demoPlanTable = {
  care: {
    type: 'care',
    title: { en: 'Care for the left knee', de: 'Linkes Knie versorgen' },
    summary: {
      en: 'Physiotherapy once a week until the knee is quiet after a run.',
      de: 'Einmal pro Woche Physiotherapie, bis das Knie nach einem Lauf ruhig bleibt.',
    },
  },
  calm: {
    type: 'mindfulness',
    title: { en: 'Calm evenings', de: 'Ruhige Abende' },
    summary: {
      en: 'Five minutes of breathing before bed, every day.',
      de: 'Jeden Tag fünf Minuten Atmen vor dem Schlafengehen.',
    },
  },
  training: {
    type: 'training',
    title: { en: 'Strong for ten kilometres', de: 'Stark für zehn Kilometer' },
    summary: {
      en: 'Two strength sessions and three runs a week, with short stretches in between.',
      de: 'Pro Woche zwei Krafteinheiten und drei Läufe, dazwischen kurzes Dehnen.',
    },
  },
  meals: {
    type: 'meal',
    title: { en: 'Two weeks of iron-rich meals', de: 'Zwei Wochen eisenreich essen' },
    summary: {
      en: 'Legumes, leafy greens and wholegrain every day, and nothing that takes longer than an hour.',
      de: 'Jeden Tag Hülsenfrüchte, Blattgemüse und Vollkorn, und nichts, was länger als eine Stunde dauert.',
    },
  },
} as const satisfies Readonly<Record<string, DemoPlan>>
/**
 * `begin` stores one record id under each of these keys, so they are part of the saved setting.
 */
export type DemoPlanKey = keyof typeof demoPlanTable

export interface DemoEntry {
  readonly plan: DemoPlanKey
  readonly kind: PlanItemKind
  readonly time: string
  readonly title: Words
  readonly summary: Words
  /**
   * Left out for meals and the weekly shop, whose stored items then have no duration.
   */
  readonly minutes?: number
  readonly meal?: DemoMealKey
  readonly training?: DemoTrainingKey
}

/**
 * One for each weekday, Monday first; lunches and dinners have fourteen, so the whole menu repeats
 * after two weeks.
 */
const breakfasts = ['porridge', 'yoghurt', 'porridge', 'eggsOnRye', 'porridge', 'yoghurt', 'eggsOnRye'] as const
const lunches = [
  'quinoaBowl',
  'chickpeaSalad',
  'lentilSoup',
  'tunaPasta',
  'eggWrap',
  'lentilSoup',
  'quinoaBowl',
  'chickpeaSalad',
  'tunaPasta',
  'lentilSoup',
  'eggWrap',
  'quinoaBowl',
  'chickpeaSalad',
  'lentilSoup',
] as const
const dinners = [
  'salmon',
  'vegetableCurry',
  'spinachPasta',
  'roastChicken',
  'tofuNoodles',
  'chili',
  'mushroomBarley',
  'vegetableCurry',
  'salmon',
  'chili',
  'spinachPasta',
  'tofuNoodles',
  'roastChicken',
  'mushroomBarley',
] as const

/**
 * Preparation and cooking time go into the summary as text, while `minutes` stays unset.
 */
const meal = (time: string, key: DemoMealKey): DemoEntry => {
  const { title, preparationMinutes, cookingMinutes } = demoMeals[key]
  const minutes = preparationMinutes + cookingMinutes
  const summary = { en: `${minutes} min`, de: `${minutes} min` }
  return { plan: 'meals', kind: PlanItemKind.Meal, time, title, summary, meal: key }
}
const training = (time: string, key: DemoTrainingKey, plan: DemoPlanKey = 'training'): DemoEntry => {
  const { title, summary, minutes } = demoTrainings[key]
  return { plan, kind: PlanItemKind.Training, time, title, summary, minutes, training: key }
}

const stretching: DemoEntry = {
  plan: 'training',
  kind: PlanItemKind.Recovery,
  time: '20:15',
  title: { en: 'Stretch hips and calves', de: 'Hüfte und Waden dehnen' },
  summary: { en: '10 min', de: '10 min' },
  minutes: 10,
}
const physiotherapy: DemoEntry = {
  plan: 'care',
  kind: PlanItemKind.Care,
  time: '17:00',
  title: { en: 'Physiotherapy', de: 'Physiotherapie' },
  summary: { en: 'Praxis am Park, second floor', de: 'Praxis am Park, zweiter Stock' },
  minutes: 30,
}
const shopping: DemoEntry = {
  plan: 'meals',
  kind: PlanItemKind.Shopping,
  time: '11:00',
  title: { en: 'Shop for the week', de: 'Wocheneinkauf' },
  summary: { en: '7 days', de: '7 Tage' },
}
const cookingAhead: DemoEntry = {
  plan: 'meals',
  kind: PlanItemKind.Preparation,
  time: '17:30',
  title: { en: 'Cook Monday’s lunch ahead', de: 'Mittagessen für Montag vorkochen' },
  summary: { en: '25 min', de: '25 min' },
  minutes: 25,
}

/** By weekday, 1 Monday to 7 Sunday. */
const weekly: Readonly<Record<number, readonly DemoEntry[]>> = {
  1: [training('18:00', 'lowerBody')],
  2: [physiotherapy, training('18:10', 'run'), stretching],
  3: [training('18:00', 'upperBody')],
  4: [training('18:10', 'run')],
  5: [stretching],
  6: [shopping],
  7: [training('09:30', 'longRun'), cookingAhead],
}

/**
 * Just for finding titles: meals and breathing have an empty time here, and breathing sits under
 * the training plan instead of `calm`. Use a found entry for its texts, meal or training, not for
 * its time or plan.
 */
const everyEntry: readonly DemoEntry[] = [
  ...Object.values(weekly).flat(),
  ...[...breakfasts, ...lunches, ...dinners].map((key) => meal('', key)),
  training('', 'boxBreathing'),
]

/** Finds what an entry is by the title that it was given in a language. */
export const demoEntryTitled = (title: string, locale: keyof Words): DemoEntry | undefined =>
  everyEntry.find((entry) => entry.title[locale] === title)

/**
 * Has to be a Monday, so that day numbers divisible by 7 are Mondays and the first breakfast falls
 * on them. 2020-01-20 is day 14 and starts the menu again. Another start would also move the
 * exercise numbers made in `addDay`.
 */
const firstMonday = '2020-01-06'
export const demoDayNumber = (day: string): number => daysBetween(firstMonday, day)

/**
 * Picks one value as a list of one, or of none if `values` is empty. Days before the first Monday
 * work too: -1 % 14 is -1, and `slice(-1)` takes the last value.
 */
const inTurn = <Value>(values: readonly Value[], day: number): readonly Value[] =>
  values.slice(day % values.length).slice(0, 1)

/** What is planned for a day; meals come again after two weeks. */
export function demoEntriesOn(date: string): DemoEntry[] {
  const day = demoDayNumber(date)
  // Not in order of time: Tuesday's stretching at 20:15 comes before dinner at 19:30. `addDay`
  // numbers exercises by the position in this list, so a new entry in the middle shifts those
  // after it.
  return [
    ...inTurn(breakfasts, day).map((key) => meal(weekdayOf(date) < saturday ? '07:30' : '08:15', key)),
    ...inTurn(lunches, day).map((key) => meal('12:30', key)),
    ...(weekly[weekdayOf(date)] ?? []),
    ...inTurn(dinners, day).map((key) => meal('19:30', key)),
    training('21:30', 'boxBreathing', 'calm'),
  ]
}

/** How often the person does what is planned, where it is not always. */
const doneShares: Readonly<Partial<Record<PlanItemKind | DemoTrainingKey, number>>> = {
  lowerBody: 0.92,
  upperBody: 0.92,
  boxBreathing: 0.7,
  recovery: 0.5,
}

export const isRun = (key: DemoTrainingKey | undefined): boolean => key === 'run' || key === 'longRun'

/** Whether the person did what was planned for a day that is over. */
export function isDemoEntryDone({ kind, training: key }: DemoEntry, day: string): boolean {
  if (isRun(key)) return demoRunOn(day, 0) !== undefined
  const what = key ?? kind
  // The date is in the seed, so that asking again gives the same answer. Breathing has a share of
  // 0.7: a draw of 0.65 means done, 0.75 skipped. Physiotherapy has no share of its own and falls
  // back to 1.
  return fixedRandom(`${what} ${day}`)() < (doneShares[what] ?? 1)
}
