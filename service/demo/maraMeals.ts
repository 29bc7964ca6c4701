import type { RecordSource } from '@/contract/records/recordSource'
import { weekdayOf } from '@/foundation/dates/dayKeys'
import { type MealData, meals } from '../nutrition/meals'
import type { Workspace } from '../storage/workspace'
import { cookedMeal, guessedMeal, snack } from './demoDishes'
import { demoMeals } from './demoMeals'
import { demoEntriesOn } from './demoSchedule'
import { demoSources } from './demoSources'
import { type DiaryEvent, minutesAfter, shifted } from './diary'
import { fixedRandom } from './fixedRandom'
import { isIll, saturday } from './maraStory'

const snacks = [
  ['Apple and almonds', { Apple: 150, Almonds: 25 }],
  ['Coffee and dark chocolate', { Coffee: 200, 'Dark chocolate': 20 }],
  ['Banana', { Banana: 115 }],
  ['Yoghurt with berries', { 'Plain yoghurt': 150, Raspberries: 80 }],
] as const

const pizzaWithFriends = {
  title: 'Pizza with friends',
  portions: { 'Pizza Margherita': 380, 'Red wine': 150 },
  assumption: 'A whole pizza of the usual size and one glass of wine.',
}

/** Somebody who records a meal themselves at that time ate that one. */
const ownMealWithin = 45

function addMeal(workspace: Workspace, at: string, meal: MealData, source: RecordSource | null = null): void {
  const near = { from: minutesAfter(at, -ownMealWithin), before: minutesAfter(at, ownMealWithin) }
  if (meals.list(workspace, near).length > 0) return
  meals.add(workspace, at, meal, { source, changedAt: at, confidence: meal.details.confidence })
}

export function maraMealEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const { locale } = workspace.person()
  const random = fixedRandom(`food ${day}`)
  const events: DiaryEvent[] = []
  for (const { meal, time } of demoEntriesOn(day)) {
    if (!meal || random() > (isIll(age) ? 0.5 : 0.94)) continue
    const eatsOut = weekdayOf(day) === saturday && time > '19:00' && random() < 0.6
    events.push({
      time: shifted(time, random() * 30 - 5),
      write(at) {
        if (!eatsOut) return addMeal(workspace, at, cookedMeal(demoMeals[meal], locale))
        const { title, portions, assumption } = pizzaWithFriends
        addMeal(workspace, at, guessedMeal(title, portions, assumption, locale), demoSources.assistant)
      },
    })
  }
  const chosen = snacks[Math.floor(random() * snacks.length)]
  if (chosen && random() < 0.65) {
    const [title, portions] = chosen
    events.push({
      time: shifted('15:45', random() * 50),
      write: (at) => addMeal(workspace, at, snack(title, portions, locale)),
    })
  }
  return events
}
