/*
 * Turns a day into its training events: sessions from the demo schedule, a run, and now and then
 * bouldering or push-ups. All of them pass through train, whose event first asks whether the
 * session was left out and then has addTraining store it and tick off the plan item. The random
 * numbers of a day come from one sequence, so an extra draw changes every later one on that day.
 */
import type { RecordSource } from '@/contract/records/recordSource'
import { PlanItemKind } from '@/contract/records/vocabulary'
import { weekdayOf } from '@/foundation/dates/dayKeys'
import { minutesAfter } from '@/foundation/dates/instants'
import { type TrainingData, trainings } from '../movement/trainings'
import { planItemKind } from '../plans/plans'
import type { Workspace } from '../storage/workspace'
import { isLeftOut, tickOff, wasLeftOut } from './demoPlans'
import { demoRunOn } from './demoRuns'
import { demoEntriesOn, isDemoEntryDone, isRun } from './demoSchedule'
import { boulderingSession, breathingSession, pushUpSession, runSession, strengthSession } from './demoSessions'
import { demoSources } from './demoSources'
import { demoTrainings } from './demoTrainings'
import { type DiaryEvent, shifted } from './diary'
import { fixedRandom } from './fixedRandom'
import { isIll, progressAt, pushUpsBegan, tenPushUps } from './maraStory'

const bodyWeight = 64
const boulderingDay = 5
/** Boulders by their place on the scale. */
const firstBoulder = 4
const boulderProgress = 3

/** Adds a session and marks the plan item that it fulfils. */
function addTraining(workspace: Workspace, at: string, training: TrainingData, source: RecordSource | null): void {
  const hoursAround = { from: minutesAfter(at, -180), before: minutesAfter(at, 180) }
  // The title decides within three hours either way, so sessions need the same wording as their
  // plan items. Without a match the training is still added, only without a planItemId.
  const item = workspace
    .list(planItemKind, hoursAround)
    .find(({ body }) => body.kind === PlanItemKind.Training && body.title === training.title)
  // The person has recorded this one themselves, or has moved it and may yet.
  if (item && (item.body.outcomeRecordIds?.length || isLeftOut(workspace, item))) return
  const details = { ...training.details, ...(item && { planItemId: item.id }) }
  const recordId = trainings.add(workspace, at, { ...training, details }, { source, changedAt: at })
  // Ticking off comes last because it needs the id of the new record.
  if (item) tickOff(workspace, item, at, recordId)
}

export function maraTrainingEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  if (isIll(age)) return []
  const { locale } = workspace.person()
  const random = fixedRandom(`training ${day}`)
  const events: DiaryEvent[] = []
  const train = (time: string, session: TrainingData, source: RecordSource | null = null, minutesLate = 0) =>
    events.push({
      time: shifted(time, minutesLate),
      write(at) {
        // The question is put when the event is written, and with the planned time rather than the
        // shifted one.
        if (!wasLeftOut(workspace, PlanItemKind.Training, day, time)) addTraining(workspace, at, session, source)
      },
    })

  for (const entry of demoEntriesOn(day)) {
    const { training: key, time } = entry
    // Runs are skipped here because demoRunOn supplies them below.
    if (!key || isRun(key) || !isDemoEntryDone(entry, day)) continue
    const training = demoTrainings[key]
    // Starts up to 15 minutes late. The lateness is drawn after the numbers for the session, as
    // arguments are evaluated from left to right.
    train(
      time,
      key === 'boxBreathing'
        ? breathingSession(training.title[locale], 'box_breathing', training.minutes)
        : strengthSession(training, progressAt(age), random, locale),
      null,
      random() * 15,
    )
  }
  const run = demoRunOn(day, age)
  if (run) {
    const title = demoTrainings[run.isLong ? 'longRun' : 'run'].title[locale]
    // The start is not shifted and the source is the watch, since traceRun in maraOutdoors.ts
    // finds the run by exactly these two.
    train(run.time, runSession(run, title, bodyWeight, random), demoSources.watch)
  }
  if (weekdayOf(day) === boulderingDay && random() < 0.5) {
    // The hardest boulder is 4 through age 53, 5 from 54, 6 from 107 and 7 from 160 on.
    const hardest = firstBoulder + Math.floor(progressAt(age) * boulderProgress)
    train('19:00', boulderingSession('Bouldering', hardest, random))
  }
  // Every seventh day from age 4 to 95, both included. The count grows from 3 to 10: at age 46,
  // progress is 42 / 91, which gives 3 + 3 = 6.
  if (age >= pushUpsBegan && age <= tenPushUps && (age - pushUpsBegan) % 7 === 0) {
    const progress = (age - pushUpsBegan) / (tenPushUps - pushUpsBegan)
    train('12:00', pushUpSession(locale === 'de' ? 'Liegestütze' : 'Push-ups', 3 + Math.floor(7 * progress)))
  }
  return events
}
