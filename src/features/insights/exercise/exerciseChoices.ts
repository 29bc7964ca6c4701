/*
 * Decides which exercises a progress view offers and which of them are selected at the start. The
 * second function takes an offer such as the first one builds, and drops kept codes that are not
 * in it.
 */
import type { MovementProgress } from '@/contract/reads/movementProgress'
import { MovementVisualization } from '@/contract/records/movementVisualization'

export interface ExerciseChoice {
  readonly code: string
  readonly label: string
}

/** The exercises that a progress view can show. */
export function visualizationExerciseChoices(
  { sports }: Pick<MovementProgress, 'sports'>,
  view: string,
): ExerciseChoice[] {
  // An exercise counts as graded through its category or through a cohort with the grades view;
  // either is enough.
  const graded = new Set(
    [
      ...sports.exerciseChoices.filter(({ categoryCode }) => categoryCode === 'climbing'),
      ...sports.cohorts.filter((cohort) => cohort.view === MovementVisualization.ClimbingGrades),
    ].map(({ exerciseCode }) => exerciseCode),
  )
  const offered = [...sports.exerciseChoices, ...sports.cohorts].filter(
    ({ exerciseCode }) => view !== MovementVisualization.ClimbingGrades || graded.has(exerciseCode),
  )
  // An exercise in both lists appears once, at its first position but with the label of its last
  // entry, so the cohort's label wins.
  return [...new Map(offered.map(({ exerciseCode: code, label }) => [code, { code, label }])).values()]
}

/**
 * The first cohort with one of these views supplies the exercise when nothing is kept.
 */
const progressViews: readonly MovementVisualization[] = [
  MovementVisualization.ExerciseProgress,
  MovementVisualization.Strength,
  MovementVisualization.Hangboard,
]

/** Those that the person keeps on the movement page, or else a single one. */
export function initialExercises(
  { presentation, sports }: Pick<MovementProgress, 'presentation' | 'sports'>,
  offer: readonly ExerciseChoice[],
): string[] {
  const kept = presentation.exerciseCodes.filter((code) => offer.some((choice) => choice.code === code))
  const first = sports.cohorts.find(({ view }) => progressViews.includes(view))?.exerciseCode ?? offer[0]?.code
  // The result is empty only if nothing was kept and no first exercise was found either.
  return kept.length > 0 || !first ? kept : [first]
}
