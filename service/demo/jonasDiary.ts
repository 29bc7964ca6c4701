/*
 * Plans one day of the second person's life as a list of timed events: a night, meals, rides, a
 * weekly weight and, on the first day, the profile. Nothing is stored while planning; each event
 * holds a write function that the diary calls with the final instant if the event is due. Chance
 * comes from one source made for the day, which planning and the write functions share, so adding,
 * removing or reordering a draw changes what follows it on that day.
 */
import { SessionDomain } from '@/contract/records/timelineEntity'
import { ConnectedService } from '@/contract/records/vocabulary'
import { weekdayOf } from '@/foundation/dates/dayKeys'
import { observations } from '../health/observations'
import { trainings } from '../movement/trainings'
import { meals } from '../nutrition/meals'
import { saveProfileFacts } from '../profile/profileFacts'
import { Workspace } from '../storage/workspace'
import { cookedMeal, snack } from './demoDishes'
import { demoMeals } from './demoMeals'
import { recordNight } from './demoNight'
import { exercise } from './demoSessions'
import { demoSources } from './demoSources'
import { type DiaryEvent, shifted } from './diary'
import { fixedRandom } from './fixedRandom'
import { trendDays } from './maraStory'

export const jonasDaysBack = 40
const rideDays: readonly number[] = [3, 6]

/** What the second person eats, by the time of day. */
const menu = {
  '07:45': [
    snack('Brot mit Käse', { 'Rye bread': 130, Butter: 12, Emmental: 50, Coffee: 200 }, 'de'),
    snack('Müsli mit Banane', { 'Muesli with fruit and nuts': 100, 'Whole milk': 250, Banana: 115 }, 'de'),
    cookedMeal(demoMeals.eggsOnRye, 'de'),
  ],
  '12:15': [demoMeals.tunaPasta, demoMeals.lentilSoup, demoMeals.eggWrap].map((meal) => cookedMeal(meal, 'de')),
  '15:30': [
    snack('Kaffee und Käsekuchen', { Coffee: 200, Cheesecake: 130 }, 'de'),
    snack('Studentenfutter', { Cashews: 40, Walnuts: 20, Raisins: 40 }, 'de'),
  ],
  '19:50': [
    ...[demoMeals.chili, demoMeals.roastChicken, demoMeals.spinachPasta].map((meal) => cookedMeal(meal, 'de')),
    snack('Pizza', { 'Pizza Margherita': 380 }, 'de'),
  ],
}

/** The second person has only just begun: some rides, most meals and their nights. */
export function jonasEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const random = fixedRandom(`jonas ${day}`)
  const events: DiaryEvent[] = []
  // Draws once for whether it happens and, only then, once more for a delay of up to 40 minutes:
  // 06:20 with a draw of 0.5 becomes 06:40.
  const happens = (chance: number, time: string, write: DiaryEvent['write']) => {
    if (random() < chance) events.push({ time: shifted(time, random() * 40), write })
  }
  if (age === 0) {
    events.push({
      time: '08:00',
      write(at) {
        // saveProfileFacts is given no time of its own, so it gets a workspace on the same account
        // whose present is the event's time.
        const then = new Workspace(workspace.database, workspace.account, new Date(at))
        saveProfileFacts(then, {
          requestId: '',
          facts: [
            { factCode: 'birth_date', value: '1986-11-02' },
            { factCode: 'sex_at_birth', value: 'male' },
            { factCode: 'height', value: 183 },
            { factCode: 'baseline_weight', value: 84 },
          ],
        })
      },
    })
  }
  // The time of this event is the end of the night. Its length is drawn when it is written: 0.5
  // gives 400 + 35 = 435 minutes.
  happens(0.8, '06:20', (endedAt) =>
    recordNight(workspace, {
      service: ConnectedService.Oura,
      device: 'Ring',
      source: demoSources.ring,
      endedAt,
      minutes: 400 + Math.round(random() * 70),
      minutesToSleep: 10,
      pulse: 56,
    }),
  )
  for (const [time, choices] of Object.entries(menu)) {
    // The dish is drawn even if the meal is then skipped. With three choices, 0.7 gives index 2.
    const meal = choices[Math.floor(random() * choices.length)]
    if (meal) happens(0.85, time, (at) => meals.add(workspace, at, meal, { changedAt: at }))
  }
  if (rideDays.includes(weekdayOf(day))) {
    happens(0.75, '17:30', (at) => {
      // A draw of 0.5 gives 30 km and, at 2.4 minutes per kilometre, 72 minutes, stored as 30,000
      // and 4,320.
      const kilometres = 22 + Math.round(random() * 16)
      const minutes = Math.round(kilometres * 2.4)
      trainings.add(
        workspace,
        at,
        {
          title: 'Feierabendrunde',
          notes: null,
          domain: SessionDomain.Movement,
          durationMinutes: minutes,
          rpe: 6,
          energyKcal: null,
          details: {
            exercises: [
              exercise(1, 'road_ride', [
                { duration: minutes * 60, distance: kilometres * 1000, elevation_gain: 180, perceived_exertion: 6 },
              ]),
            ],
          },
        },
        { changedAt: at },
      )
    })
  }
  if (weekdayOf(day) === 1) {
    // The draw adds up to 1 kg to a slowly falling line: with 20 trend days and 0.5 it is 84 - 0.4
    // + 0.5 = 84.1.
    happens(1, '07:05', (at) =>
      observations.add(
        workspace,
        at,
        { metricCode: 'body_weight', value: Math.round((84 - trendDays(age) * 0.02 + random()) * 10) / 10, unit: 'kg' },
        { changedAt: at },
      ),
    )
  }
  // Not in order of time, as the ride follows the evening meal here; writeDiary sorts the events.
  return events
}
