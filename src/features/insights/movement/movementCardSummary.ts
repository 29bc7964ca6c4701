/*
 * Condenses a movement card into one line of text, chosen by the card's code. Each branch takes
 * its figures from the same read and leaves the wording to the presenters and the formatter. Where
 * a card covers several exercises or sports, a short list is cut to a fixed length; states and
 * project statuses are counted instead. A null result means that the card has no summary, which
 * differs from the empty text of a card without records.
 */
import { EnduranceSport } from '@/contract/endurance/sports'
import { type MovementProgress, PersonalRecordKind } from '@/contract/reads/movementProgress'
import { EnduranceProgressPresenter } from '@/features/endurance/progress/enduranceProgressPresenter'
import { sportTitle } from '@/features/endurance/workspace/sportTexts'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import { groupBy } from '@/foundation/numbers/groupBy'
import { initialExercises, visualizationExerciseChoices } from '../exercise/exerciseChoices'
import { exerciseName } from '../exercise/fieldTexts'
import {
  exerciseProjectStatuses,
  exerciseProjectStatusLabels,
  exerciseProjectStatusOf,
} from '../projects/projectStatus'
import { MovementRecordsPresenter, noRecords } from '../records/movementRecordsPresenter'
import { MovementTargetPresenter } from '../targets/movementTargetPresenter'
import { recordedEnduranceSports } from './movementOverviewCards'

/**
 * Applies to exercises and to sports, and cuts the list before looking for bests.
 */
const longestList = 3

/** A line may break before an amount, not within it. */
const figure = (name: string, amount = ''): string => `${name} ${amount.replaceAll(' ', '\u00a0')}`.trim()

/** Beside an exercise’s name, these would read as a weight that was lifted. */
const namedKinds: readonly PersonalRecordKind[] = [PersonalRecordKind.EstimatedMax, PersonalRecordKind.BestSetVolume]

function latestRecord({ records }: MovementProgress, formatting: Formatter): string {
  // Takes the first row of the first entry, so which record counts as the latest depends on the
  // order that the presenter gives.
  const [entry] = new MovementRecordsPresenter(records ?? noRecords, formatting).overview(null)
  const [row] = entry?.rows ?? []
  if (!entry || !row) return ''
  return namedKinds.includes(row.kind)
    ? dotted(entry.name, figure(row.label, row.value), row.date)
    : dotted(figure(entry.name, row.value), row.date)
}

/** Each exercise with its best, unless that is older than the weeks that the card looks at. */
function bestOfEach(read: MovementProgress, view: string, kind: PersonalRecordKind, formatting: Formatter): string {
  // Serves only to word values and kinds, so it needs no records; the bests are looked up in the
  // read itself.
  const presenter = new MovementRecordsPresenter(noRecords, formatting)
  const offer = visualizationExerciseChoices(read, view)
  // Climbing grades list every exercise on offer, the other kind only those selected at first.
  const shown = kind === PersonalRecordKind.HardestSend ? offer.map(({ code }) => code) : initialExercises(read, offer)
  // Follows the order of the shown codes, not that of the offer, and drops a code that the offer
  // lacks.
  const exercises = shown.flatMap((code) => offer.filter((choice) => choice.code === code))
  // The cut comes before the sort, so a fourth exercise is left out even if it has a best and one
  // of the first three has none. The first record that matches counts, and one dated on fromOn
  // itself is still included. Sorting only moves exercises with a best to the front; among equals
  // the order stays.
  const bests = exercises
    .slice(0, longestList)
    .map(({ code, label }) => ({
      name: exerciseName(code, label, formatting),
      best: read.records?.records.find(
        (record) => record.exerciseCode === code && record.kind === kind && record.date >= read.fromOn,
      ),
    }))
    // What is said of the bests begins with one.
    .sort((one, other) => Number(!one.best) - Number(!other.best))
  // An exercise without a best is listed by its bare name.
  const list = dotted(...bests.map(({ name, best }) => figure(name, best && presenter.valueText(best))))
  // The kind is named once, in front of the list, and only if at least one best was found.
  // Otherwise the line would announce a maximum and then show none.
  const known = namedKinds.includes(kind) ? bests.find(({ best }) => best)?.best : undefined
  if (!known) return list
  return `${formatting.text('movementOverview.ofAllSetups', { record: presenter.kindLabel(known) })}: ${list}`
}

function endurance(read: MovementProgress, formatting: Formatter): string {
  const { text } = formatting
  const sports = recordedEnduranceSports(read)
  const running = sports.find(({ sport }) => sport === EnduranceSport.Running)
  // Without running, the line only names the recorded sports and gives no figures.
  if (!running) return dotted(...sports.slice(0, longestList).map((sport) => sportTitle(sport, text)))
  const window = { progress: read.running, fromOn: read.fromOn, throughOn: read.throughOn }
  const { totalMeasurements } = new EnduranceProgressPresenter(window, formatting, 'distance', 'week', running)
  const distance = totalMeasurements.find(({ key }) => key === 'distance')
  // If the distance is absent, the sport's title stands alone before the number of weeks.
  return dotted(
    figure(sportTitle(running, text), distance?.value),
    text('movementOverview.weeks', { count: read.running.weeks.length }),
  )
}

/**
 * Writes each distinct label once with its count: two equal labels and a different one become two
 * entries, 2 and 1.
 */
const counted = (labels: readonly string[]): string =>
  dotted(...[...groupBy(labels, (label) => label)].map(([label, { length }]) => `${label}: ${length}`))

/** The main figures of a card that starts folded; the others have none. */
export function movementCardSummary(
  code: string,
  read: MovementProgress,
  exerciseCount: number,
  formatting: Formatter,
): string | null {
  const { text } = formatting
  switch (code) {
    case 'records':
      return latestRecord(read, formatting)
    case 'targets':
      // A presenter is made for each commitment just to learn its state, which forms the last part
      // of the text key. Every state therefore needs a text of its own.
      return counted(
        read.commitments.map((commitment) =>
          text(`movement.insights.state.${new MovementTargetPresenter(commitment, formatting).state}`),
        ),
      )
    case 'exercise_progress':
      return bestOfEach(read, code, PersonalRecordKind.EstimatedMax, formatting)
    case 'climbing_grades':
      return bestOfEach(read, code, PersonalRecordKind.HardestSend, formatting)
    case 'running':
      return endurance(read, formatting)
    case 'climbing_projects': {
      const statuses = read.sports.projects.map(({ completed, setAside }) =>
        exerciseProjectStatusOf(completed, setAside),
      )
      // Walking through the statuses, not the projects, gives the counts a fixed order. In the
      // read a sent project may come first and still be counted last. A status without projects
      // adds no label and so does not appear as zero.
      return counted(
        exerciseProjectStatuses.flatMap((status) =>
          statuses.filter((own) => own === status).map(() => text(exerciseProjectStatusLabels[status])),
        ),
      )
    }
    case 'exercises':
      return text('movement.exerciseCount', { count: exerciseCount })
    default:
      return null
  }
}
