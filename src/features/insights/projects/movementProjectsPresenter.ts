/*
 * Lists projects across exercises as links with card data, narrowed by the exercises and statuses
 * a caller selects. The constructor derives the exercise choices from the projects themselves, and
 * overview() works out each status anew, filters by it and maps the rest to cards. Counts and
 * dates arrive already computed in the progress read, so no climbs are examined here.
 */
import { formatGrade } from '@/contract/exercises/measurementPreferences'
import type { SportsProgress } from '@/contract/reads/sportsProgress'
import type { Formatter } from '@/foundation/formatting/formatter'
import { exerciseName } from '../exercise/fieldTexts'
import { projectLink } from '../routes'
import type { ProjectCardData } from './projectCard'
import { exerciseProjectStatusOf, inStatusOrder } from './projectStatus'

export interface MovementProjectEntry {
  readonly key: number
  readonly to: string
  /**
   * How many climbs lack a number of attempts; above zero, the card's attempts are marked
   * incomplete.
   */
  readonly missingAttempts: number
  readonly project: ProjectCardData
}

/** The projects of all climbing exercises. */
export class MovementProjectsPresenter {
  /** The exercises that have projects. */
  readonly choices: readonly { readonly code: string; readonly label: string }[]

  constructor(
    private readonly projects: SportsProgress['projects'],
    private readonly formatting: Formatter,
  ) {
    // The map keeps one label per exercise code: a code keeps its first position, but the last
    // label read wins.
    const labels = new Map(projects.map(({ exerciseCode, exerciseLabel }) => [exerciseCode, exerciseLabel]))
    this.choices = [...labels].map(([code, label]) => ({ code, label: exerciseName(code, label, formatting) }))
  }

  overview(exerciseCodes: readonly string[], statuses: readonly string[]): MovementProjectEntry[] {
    const { formatting } = this
    // A project must match both lists, so an empty list of exercises or statuses gives no entries.
    // The status is added before the filter because it is derived, not part of the read.
    const shown = this.projects
      .map((project) => ({ ...project, status: exerciseProjectStatusOf(project.completed, project.setAside) }))
      .filter(({ exerciseCode, status }) => exerciseCodes.includes(exerciseCode) && statuses.includes(status))
    // A project without a label goes by its exercise's name. A grade that comes with display data
    // is formatted with the user's measurement settings; otherwise its plain text is used.
    return inStatusOrder(shown).map((project) => ({
      key: project.projectId,
      to: projectLink(project.exerciseCode, project.projectId),
      missingAttempts: project.observationsWithoutAttempts,
      project: {
        name: project.label ?? exerciseName(project.exerciseCode, project.exerciseLabel, formatting),
        grade: project.gradeDisplay ? formatGrade(project.gradeDisplay, formatting.measurements()) : project.grade,
        status: project.status,
        location: project.location,
        section: project.section,
        notes: null,
        sessionCount: project.sessions,
        latestOn: project.completedOn ?? project.lastOn,
        attempts: project.attemptsThroughCompletion,
        attemptsIncomplete: project.observationsWithoutAttempts > 0,
      },
    }))
  }
}
