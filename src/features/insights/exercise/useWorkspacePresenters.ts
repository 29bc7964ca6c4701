/*
 * Turns one exercise's history into the presenters of its workspace through a chain of computed
 * values. The history is labelled with its variants, narrowed to the chosen ones and, for a
 * climbing exercise, passed through the climbing filter. Records and progress each follow a
 * variant selection of their own, while overview, recent activity and projects share the variant
 * chosen on the page.
 */
import { computed, type Ref, shallowRef } from 'vue'
import type { ExerciseRecording } from '@/contract/exercises/exerciseRecords'
import { HistoryRange } from '@/contract/reads/historyQuery'
import {
  baseVariantName,
  filterOccurrencesByVariants,
  withVariantLabels,
} from '@/features/library/exercises/exerciseVariants'
import type { Formatter } from '@/foundation/formatting/formatter'
import {
  climbingHistoryFilter,
  type ClimbingHistoryFilter,
  defaultClimbingFilter,
} from '@/foundation/history/climbingFilter'
import type { ExerciseHistory } from '@/foundation/history/exerciseHistory'
import type { OverviewSelection } from '@/foundation/kit/overview/pendingOverviewSelection'
import { exerciseProgressProfile } from '@/foundation/training/exerciseProgressProfile'
import type { ExerciseProjectRecord } from '@/foundation/training/projectProgress'
import { ClimbingProjects, projectsWithin } from '../projects/climbingProjects'
import type { ChangeProject, ProjectContext } from '../projects/projectContext'
import { sendSessionChoices } from '../projects/sendSessionChoices'
import { ExerciseInsights } from './exerciseInsights'
import { ExerciseMetrics } from './exerciseMetrics'
import { ExerciseOverview } from './exerciseOverview'
import { type Variant, variantFilterGroups } from './variantSelection'

export interface WorkspaceInputs {
  input: ExerciseHistory
  variants: readonly Variant[]
  /** The variant chosen on the page; none for the exercise itself. */
  variantCode?: string | null
  projects: readonly ExerciseProjectRecord[]
  now: number
  filters?: ClimbingHistoryFilter
  formatting: Formatter
  /** The evidence is loading, or has failed to. */
  evidenceUnavailable?: boolean
  changeProject?: ChangeProject
  /**
   * When this is left out, the project context has no recordSend either.
   */
  recordExercise?: (recording: ExerciseRecording) => Promise<unknown>
}

/** The presenters of the sections. Each is built only while its section is shown. */
export function useWorkspacePresenters(
  inputs: Readonly<WorkspaceInputs>,
  period: Readonly<Ref<HistoryRange>>,
  onSent: () => void,
) {
  // The empty object means that nothing has been chosen yet, which selected passes on as null.
  // Both refs are shallow, so a new choice must replace the object; changing it in place updates
  // nothing.
  const recordVariants = shallowRef<OverviewSelection>({})
  const progressVariants = shallowRef<OverviewSelection>({})

  const climbing = computed(() => exerciseProgressProfile(inputs.input) === 'climbing')
  const filter = computed(() => inputs.filters ?? defaultClimbingFilter)
  // A history that is not climbing passes through unchanged. The second argument overrides the
  // outcome alone; setting and type still apply.
  const filtered = (history: ExerciseHistory, outcome = filter.value.outcome) =>
    climbing.value ? climbingHistoryFilter(history, { ...filter.value, outcome }) : history
  // Hands over the history twice, first with any outcome and then with the chosen one.
  const insightsOf = (history: ExerciseHistory, range: HistoryRange, variants?: readonly Variant[]) =>
    new ExerciseInsights(filtered(history, 'all'), filtered(history), inputs.now, inputs.formatting, range, variants)

  const labelled = computed(() => withVariantLabels(inputs.input, inputs.variants))
  const selected = ({ variants }: OverviewSelection) => filterOccurrencesByVariants(labelled.value, variants ?? null)
  // The empty code stands for the exercise itself. With variants listed and none chosen, the
  // filter therefore gets [''], not null.
  const current = computed(() => selected({ variants: inputs.variants.length > 0 ? [inputs.variantCode ?? ''] : null }))
  const recent = computed(() => filtered(current.value, 'all'))

  const heldProject = shallowRef<ExerciseProjectRecord>()
  // Keeps the held project in the list after the inputs drop it. With project 7 held, a change
  // from [5, 7] to [5] still gives 5 and 7, the latter as it was when it was held.
  const projects = computed(() => {
    const held = heldProject.value
    const isGone = held && inputs.projects.every(({ projectId }) => projectId !== held.projectId)
    return isGone ? [...inputs.projects, held] : inputs.projects
  })

  // Projects are narrowed for a setting or type only. The outcome does not count, as recent
  // disregards it too.
  const projectContext = computed((): ProjectContext => {
    const { input, now, formatting, changeProject, recordExercise } = inputs
    const isNarrowed = climbing.value && (filter.value.setting !== 'all' || filter.value.type !== 'all')
    const presenter = new ClimbingProjects(
      recent.value,
      isNarrowed ? projectsWithin(recent.value, projects.value) : projects.value,
      now,
      formatting,
    )
    // In recordSend, onSent runs once the recording has succeeded; a rejected promise skips it and
    // reaches the caller.
    return {
      exerciseCode: input.exerciseCode,
      presenter,
      timezone: input.timeZone,
      formatting,
      sendSessions: sendSessionChoices(input, now, formatting),
      change: changeProject,
      // Looks in the inputs, not in projects, so a project must be held while it is still listed.
      // An unknown id releases the one held before.
      hold: (held) => (heldProject.value = inputs.projects.find(({ projectId }) => projectId === held)),
      recordSend:
        recordExercise &&
        ((project, send) => recordExercise(presenter.sendCommand(input.exerciseCode, project, send)).then(onSent)),
    }
  })

  return {
    climbing,
    recordVariants,
    progressVariants,
    projectContext,
    variantGroups: computed(() => {
      const { text } = inputs.formatting
      return variantFilterGroups(
        labelled.value,
        inputs.variants,
        text('exercise.variantFilterLabel'),
        baseVariantName(text, inputs.input.exerciseCode),
      )
    }),
    overview: computed(() => new ExerciseOverview(recent.value, inputs.now, inputs.formatting)),
    recentActivity: computed(() => insightsOf(current.value, HistoryRange.Last30Days).activity),
    records: computed(() => insightsOf(selected(recordVariants.value), period.value, inputs.variants)),
    progress: computed(() => new ExerciseMetrics(filtered(selected(progressVariants.value)), inputs.formatting)),
  }
}
