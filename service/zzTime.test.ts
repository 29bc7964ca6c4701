/*
 * Prints how long the reads of a workspace take, measured on an in-memory service filled with demo
 * data. It asserts nothing, so the figures in the console are its only result, and it fails only
 * when something throws or the time runs out. Inputs that several reads share are computed once
 * beforehand and passed in, which keeps their cost out of the single figures.
 */
import { it } from 'vitest'
import { Service } from './service'
import { prepareDemo } from './demo/prepareDemo'
import { companionSnapshot } from './snapshot/companionSnapshot'
import { workspaceReads } from './snapshot/workspaceReads'
import { plansInSnapshot } from './plans/planSnapshot'
import { timelineInSnapshot } from './timeline/timelinePage'
import { goalsInSnapshot } from './goals/goalsInSnapshot'
import { weekReview } from './week/weekReview'
import { byMetric, observations } from './health/observations'
import { trainings } from './movement/trainings'
import { meals } from './nutrition/meals'
import { exerciseCatalogue } from './catalogue/exerciseCatalogue'
import { personExercises } from './catalogue/personExercises'
import { nutritionRead } from './nutrition/nutritionRead'
import { movementRead } from './movement/movementRead'
import { muscleLoad } from './movement/muscleLoad'
import { trainingStatus } from './movement/trainingStatus'
import { bodyRead } from './health/bodyRead'
import { energyRead } from './nutrition/energyRead'
import { personBasics } from './profile/personBasics'
import { workspaceProfile } from './profile/profileFacts'
import { wellbeingRead } from './health/wellbeingRead'
import { sleepOverview } from './health/sleepReads'
// The limit at the end allows a minute, since the preparation and twelve runs of every timed read
// happen inside this one test.
it('x', () => {
  // The clock stands still at 20:00 UTC, which is 21:00 in Zurich, so the local day is the
  // 2026-12-23 that is passed to the basics below.
  const service = new Service({ database: ':memory:', now: () => new Date('2026-12-23T20:00:00Z') })
  const s = performance.now()
  prepareDemo(service, 'Europe/Zurich')
  console.log('prepare', performance.now() - s)
  const w = service.workspace(service.accounts.idOf('mara') ?? 0)
  const version = exerciseCatalogue('en').version
  // Gives the mean of ten runs in milliseconds: 25 ms for all ten prints 2.5.
  const time = (name: string, f: () => unknown) => {
    // Two runs that aren't measured come first, so that one-time work such as filling caches or
    // compiling hot code weighs less on the mean.
    f(); f()
    const t = performance.now()
    for (let i = 0; i < 10; i++) f()
    console.log(name, ((performance.now() - t) / 10).toFixed(1))
  }
  const plans = plansInSnapshot(w)
  const obs = byMetric(observations.list(w)); const tr = trainings.list(w)
  const basics = personBasics(workspaceProfile(w), '2026-12-23', 64)
  const context = { locale: 'en' as const, exercises: personExercises(w), weight: 64 }
  // The next measurement is the same read without the serialization, so the difference between the
  // two is roughly the cost of the JSON.
  time('all + json', () => JSON.stringify(companionSnapshot(w, version)))
  time('all', () => companionSnapshot(w, version))
  time('reads', () => workspaceReads(w, plans))
  time('timeline', () => timelineInSnapshot(w))
  time('goals', () => goalsInSnapshot(w))
  time('week', () => weekReview(w))
  time('observations', () => observations.list(w))
  time('trainings', () => trainings.list(w))
  time('meals', () => meals.list(w))
  time('nutrition', () => nutritionRead(w, basics, null))
  time('movement', () => movementRead(w, tr, plans, context))
  time('muscles', () => muscleLoad(w, tr, context))
  // Computed outside the timer, because the status takes the muscle load as an input and its
  // figure should not include it.
  const load = muscleLoad(w, tr, context)
  // A metric without observations has no entry in the map, so an empty list takes its place.
  time('status', () => trainingStatus(w, { trainings: tr, heartRateVariability: obs.get('heart_rate_variability') ?? [], muscleLoad: load }, context))
  time('body', () => bodyRead(w, obs, 64))
  time('energy', () => energyRead(w, basics, { trainings: tr, activeEnergy: obs.get('active_energy') ?? [] }, context, null))
  time('profile', () => workspaceProfile(w))
  time('wellbeing', () => wellbeingRead(w))
  time('sleep', () => sleepOverview(w))
}, 60000)
