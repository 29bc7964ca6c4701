/*
 * Turns the movement read into the cards of the overview, each with a title, an icon, whether it
 * has content and whether it shows by default. Views come from the presentation and from the full
 * list of visualizations, and `visualizationHasData` decides whether they are filled. A final sort
 * puts the leading cards in front. A migration carries saved layouts over to the merged exercise
 * progress card, working on card codes alone.
 */
import { EnduranceSport, enduranceSports } from '@/contract/endurance/sports'
import type { MovementProgress } from '@/contract/reads/movementProgress'
import type { TrainingStatus } from '@/contract/reads/trainingStatus'
import { MovementVisualization, movementVisualizations } from '@/contract/records/movementVisualization'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import type { OverviewLayoutMigration } from '@/foundation/kit/overview/overviewLayoutStore'
import type { MessageKey } from '@/messages/messageKey'
import { visualizationExerciseChoices } from '../exercise/exerciseChoices'
import { MovementRecordsPresenter, noRecords } from '../records/movementRecordsPresenter'
import { hasTrainingStatusCard, progressVisualization, trainingStatusCardTitles } from '../status/trainingStatusCards'

export interface MovementOverviewCard {
  readonly code: string
  readonly title: string
  readonly icon: NavigationIconName
  readonly empty: boolean
  /**
   * Independent of `empty`: a card can show by default without content, or have content and be
   * left out.
   */
  readonly defaultVisible: boolean
}

export interface MovementOverviewContext {
  readonly planned: boolean
  readonly exercises: boolean
  readonly lastSession?: boolean
  readonly trainingStatus?: TrainingStatus
}

/** Every other card follows these, in the order in which it is made. */
const leadingCards = [
  'last_session',
  'planned',
  'activity',
  'endurance_status',
  'strength_status',
  'climbing_status',
  'hangboard_status',
  'records',
]

/**
 * A code that is missing here gets the `speed` icon when its card is made.
 */
const icons: Readonly<Partial<Record<string, NavigationIconName>>> = {
  training_status: 'body',
  endurance_status: 'movement',
  strength_status: 'exercises',
  climbing_status: 'climbing',
  hangboard_status: 'hangboarding',
  targets: 'goals',
  exercise_progress: 'body',
  activity: 'activity',
  climbing_grades: 'climbingSends',
  climbing_projects: 'projects',
  last_session: 'history',
  planned: 'calendar',
  records: 'records',
  exercises: 'catalogue',
}

/**
 * Running counts as soon as there is an activity, a race, a week with sessions or a plan with
 * sessions, so a plan alone is enough. Any sport, running included, also counts when one of its
 * exercises is among the choices.
 */
export function recordedEnduranceSports({ sports, running }: Pick<MovementProgress, 'sports' | 'running'>) {
  const { activities, weeks, races, plan } = running
  const runs =
    activities.length + races.length + (plan?.sessions.length ?? 0) > 0 ||
    weeks.some(({ sessions }) => sessions > 0) ||
    plan?.weeks.some(({ plannedSessions }) => plannedSessions > 0)
  return enduranceSports.filter(
    ({ sport, exerciseCodes }) =>
      (sport === EnduranceSport.Running && runs) ||
      sports.exerciseChoices.some(({ exerciseCode }) => exerciseCodes.includes(exerciseCode)),
  )
}

export function visualizationHasData(
  read: MovementProgress,
  view: MovementVisualization,
  exerciseCodes?: readonly string[] | null,
): boolean {
  // Null or no list means that all exercises are wanted, whereas an empty list means that none
  // are.
  const isWanted = (code: string) => exerciseCodes?.includes(code) ?? true
  switch (view) {
    case 'targets':
      return read.commitments.length > 0
    case 'activity':
      return read.activity.sessions.length > 0
    case 'running':
      return recordedEnduranceSports(read).length > 0
    // Projects and the cases below respect the wanted exercises; targets, activity and running
    // ignore them.
    case 'climbing_projects':
      return read.sports.projects.some(({ exerciseCode }) => isWanted(exerciseCode))
    case 'exercise_progress':
    case 'climbing_grades':
      return visualizationExerciseChoices(read, view).some(({ code }) => isWanted(code))
    // The remaining views have data when a cohort is assigned to them.
    default:
      return read.sports.cohorts.some((cohort) => cohort.view === view && isWanted(cohort.exerciseCode))
  }
}

/** Every card that the movement page can show, in the order that it has until the person changes it. */
export function movementOverviewCards(
  read: MovementProgress,
  formatting: Formatter,
  context: MovementOverviewContext,
): MovementOverviewCard[] {
  // A read without records takes `noRecords`, so the presenter below still has something to work
  // on.
  const { preferences, presentation, records = noRecords } = read
  const card = (code: string, title: MessageKey, filled: boolean | undefined, defaultVisible = true) => ({
    code,
    title: formatting.text(title),
    icon: icons[code] ?? 'speed',
    empty: !filled,
    defaultVisible,
  })
  // Former codes are mapped first, so that two of them can meet in one card once the set below
  // removes duplicates.
  const presented = presentation.visualizations.map(progressVisualization)
  // Activity shows even when it isn't presented, as long as no choice of visualizations is saved.
  // Exercise progress has a further condition: if exercises were chosen, at least one of them
  // needs data.
  const isShown = (view: MovementVisualization) =>
    (presented.includes(view) || (preferences.visualizations === null && view === 'activity')) &&
    (view !== 'exercise_progress' ||
      preferences.exerciseCodes === null ||
      visualizationHasData(read, view, preferences.exerciseCodes))
  // Cards outside the leading list share the place after its end. As the sort is stable, they keep
  // the order in which they are made; `planned`, made after the views, still moves up to second.
  const place = ({ code }: MovementOverviewCard) =>
    leadingCards.includes(code) ? leadingCards.indexOf(code) : leadingCards.length

  // Presented views go before the remaining ones, and the set keeps the first occurrence, so each
  // view yields one card.
  return [
    card('last_session', 'movement.lastSession', context.lastSession),
    ...Object.entries(trainingStatusCardTitles).map(([code, title]) =>
      card(code, title, hasTrainingStatusCard(context.trainingStatus, code), code !== 'training_status'),
    ),
    ...[...new Set([...presented, ...movementVisualizations.map(progressVisualization)])].map((view) =>
      card(
        view,
        view === 'running' ? 'movementOverview.endurance' : `movement.insights.view.${view}`,
        visualizationHasData(read, view),
        isShown(view),
      ),
    ),
    card('planned', 'overview.nextWorkout', context.planned),
    card(
      'records',
      'movement.records.title',
      new MovementRecordsPresenter(records, formatting).latest(null).length > 0,
    ),
    card('exercises', 'movement.exercises.title', context.exercises, false),
  ].sort((a, b) => place(a) - place(b))
}

/** Strength and hangboard once had cards of their own, which are now the one card of exercise progress. */
export function movementLayoutMigration({
  presentation,
}: Pick<MovementProgress, 'presentation'>): OverviewLayoutMigration {
  const merged = MovementVisualization.ExerciseProgress
  const isFormer = (code: string) => code === 'strength' || code === 'hangboard'
  // A set keeps the first position: `hangboard, records, strength` becomes `exercise_progress,
  // records`.
  const renamed = (codes: readonly string[]) => [...new Set(codes.map((code) => (isFormer(code) ? merged : code)))]
  return {
    version: 1,
    apply({ order, hidden, added = [] }) {
      // The cards that the merged one stands for and that this person had, whether through the
      // presentation or by adding them.
      const members = [...presentation.visualizations, ...added].filter((code) => isFormer(code) || code === merged)
      // The merged card is hidden only if all of these were, so that something still visible
      // doesn't vanish. The length check is needed because `every` is true for an empty list.
      const hidesAll = members.length > 0 && members.every((code) => hidden.includes(code))
      return {
        order: renamed(order),
        hidden: renamed(hidden.filter((code) => hidesAll || !isFormer(code))),
        added: renamed(added),
      }
    },
  }
}
