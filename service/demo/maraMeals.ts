/*
 * Fills a day with its planned meals and up to two snacks, unless no food is recorded at that age.
 * The schedule and one random stream for the day decide what is due and when; at writing time the
 * plan and the meals already there decide whether it goes in. Planned meals, pizza and snacks all
 * pass through addMeal, so each gives way to a meal recorded close by.
 */
import type { RecordSource } from '@/contract/records/recordSource'
import { PlanItemKind } from '@/contract/records/vocabulary'
import { weekdayOf } from '@/foundation/dates/dayKeys'
import { minutesAfter } from '@/foundation/dates/instants'
import { type MealData, meals } from '../nutrition/meals'
import type { Workspace } from '../storage/workspace'
import { cookedMeal, guessedMeal, type Portions, snack } from './demoDishes'
import { demoMeals, type Words } from './demoMeals'
import { isLeftOut, plannedAt, tickOff } from './demoPlans'
import { demoRunOn } from './demoRuns'
import { demoEntriesOn } from './demoSchedule'
import { demoSources } from './demoSources'
import { type DiaryEvent, shifted } from './diary'
import { fixedRandom } from './fixedRandom'
import { isIll, recordsNoFood, saturday } from './maraStory'

type Snack = readonly [title: Words, portions: Portions]

/** What fills the day between the planned meals, by its time. */
const snacks: Readonly<Record<string, readonly Snack[]>> = {
  '10:15': [
    [
      { en: 'Milky coffee and a banana', de: 'Milchkaffee und Banane' },
      { Coffee: 120, 'Whole milk': 180, Banana: 115 },
    ],
    [
      { en: 'Apple and almonds', de: 'Apfel und Mandeln' },
      { Apple: 150, Almonds: 25 },
    ],
    [
      { en: 'Orange and walnuts', de: 'Orange und Walnüsse' },
      { Orange: 160, Walnuts: 22 },
    ],
  ],
  '15:45': [
    [
      { en: 'Bread with hummus', de: 'Brot mit Hummus' },
      { 'Wholemeal bread': 70, Hummus: 50, Carrot: 70 },
    ],
    [
      { en: 'Coffee, chocolate and dates', de: 'Kaffee, Schokolade und Datteln' },
      { Coffee: 200, 'Dark chocolate': 25, Dates: 45 },
    ],
    [
      { en: 'Yoghurt with berries and oats', de: 'Joghurt mit Beeren und Haferflocken' },
      { 'Plain yoghurt': 200, Raspberries: 80, 'Rolled oats': 35, Honey: 10 },
    ],
  ],
}

const pizzaWithFriends = {
  title: 'Pizza with friends',
  portions: { 'Pizza Margherita': 380, 'Red wine': 150 },
  assumption: 'A whole pizza of the usual size and one glass of wine.',
}

/** Somebody who records a meal themselves at that time ate that one. */
const ownMealWithin = 45

/** Tells whether it was added. */
function addMeal(workspace: Workspace, at: string, meal: MealData, source: RecordSource | null = null): boolean {
  // Looks 45 minutes either way: a meal at 12:30 is dropped if another lies between 11:45 and
  // 13:15. It does not matter who recorded that one, so a snack can also give way to a meal of
  // this diary.
  const near = { from: minutesAfter(at, -ownMealWithin), before: minutesAfter(at, ownMealWithin) }
  if (meals.list(workspace, near).length > 0) return false
  meals.add(workspace, at, meal, { source, changedAt: at, confidence: meal.details.confidence })
  return true
}

export function maraMealEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  if (recordsNoFood(age)) return []
  const { locale } = workspace.person()
  const random = fixedRandom(`food ${day}`)
  const events: DiaryEvent[] = []
  for (const { meal, time } of demoEntriesOn(day)) {
    // The draw is taken only on ill days, when about half of the meals are left out. Reordering
    // these conditions would shift the later draws.
    if (!meal || (isIll(age) && random() > 0.5)) continue
    const eatsOut = weekdayOf(day) === saturday && time > '19:00' && random() < 0.6
    // Eaten between 5 minutes before the planned time and 25 after it.
    events.push({
      time: shifted(time, random() * 30 - 5),
      write(at) {
        // The plan is searched by its own time, not by the shifted one.
        const planned = plannedAt(workspace, PlanItemKind.Meal, day, time)
        if (planned.some((item) => isLeftOut(workspace, item))) return
        const { title, portions, assumption } = pizzaWithFriends
        const isAdded = eatsOut
          ? addMeal(workspace, at, guessedMeal(title, portions, assumption, locale), demoSources.assistant)
          : addMeal(workspace, at, cookedMeal(demoMeals[meal], locale))
        // The title is compared in the person's language. A meal that addMeal turned down does not
        // tick off the plan.
        const item = planned.find(({ body }) => body.title === demoMeals[meal].title[locale])
        if (item && isAdded) tickOff(workspace, item, at)
      },
    })
  }
  for (const [time, choices] of Object.entries(snacks)) {
    const chosen = choices[Math.floor(random() * choices.length)]
    const isOutRunning = time < '12:00' && demoRunOn(day, age)?.isLong
    if (!chosen || isIll(age) || random() > 0.92) continue
    const [title, portions] = chosen
    // After a long run the morning snack comes 40 minutes later, between 10:55 and 11:25.
    events.push({
      time: shifted(time, random() * 30 + (isOutRunning ? 40 : 0)),
      write: (at) => addMeal(workspace, at, snack(title[locale], portions, locale)),
    })
  }
  return events
}
