/*
 * Plans a climbing evening every second week and records it as one training session with routes
 * and, in some weeks, boulders. Age gives the week, and the week decides the setting, the style
 * and which projects are tried. The routes are fixed while the day is planned, whereas projects
 * are looked up or made only when the evening is written, so an evening that is not due leaves no
 * project behind.
 */
import { SessionDomain } from '@/contract/records/timelineEntity'
import { weekdayOf } from '@/foundation/dates/dayKeys'
import { type Project, projectKind } from '../movement/projects'
import { type RecordedExercise, trainings } from '../movement/trainings'
import type { Workspace } from '../storage/workspace'
import type { Words } from './demoMeals'
import { exercise } from './demoSessions'
import type { DiaryEvent } from './diary'
import { fixedRandom } from './fixedRandom'
import { isIll, progressAt } from './maraStory'

/**
 * A project as the table tells it, with texts in both languages and its attempts spread over
 * weeks. Evenings fall in odd weeks only, so an attempt under an even week would never be
 * recorded.
 */
interface DemoProject extends Pick<Project, 'label' | 'grade' | 'location'> {
  readonly exerciseCode: 'climbing' | 'bouldering'
  readonly section: Words
  readonly notes?: Words
  /** The attempts of each evening, by the week since the first. */
  readonly attempts: Readonly<Record<number, number>>
  /**
   * Has to be one of the weeks in attempts, since the outcome is recorded along with that week's
   * attempts.
   */
  readonly sentInWeek?: number
  readonly setAside?: boolean
}

const gym = 'Kletterwerk'
const projects: readonly DemoProject[] = [
  {
    exerciseCode: 'climbing',
    label: 'Herbstwind',
    grade: 12,
    location: gym,
    section: { en: 'Outdoor tower', de: 'Außenturm' },
    attempts: { 3: 2, 5: 3, 7: 1 },
    sentInWeek: 7,
  },
  {
    exerciseCode: 'climbing',
    label: 'Überflieger',
    grade: 16,
    location: gym,
    section: { en: 'Big roof', de: 'Großes Dach' },
    notes: {
      en: 'Too steep for now. Come back with more lock-off strength.',
      de: 'Noch zu steil. Mit mehr Blockierkraft wiederkommen.',
    },
    attempts: { 9: 2, 11: 1 },
    setAside: true,
  },
  {
    exerciseCode: 'climbing',
    label: 'Gelbe Kante',
    grade: 14,
    location: gym,
    section: { en: 'Main wall', de: 'Hauptwand' },
    notes: {
      en: 'Rest on the jug at the fifth clip, then heel hook left.',
      de: 'Am Henkel bei der fünften Exe ruhen, dann links hooken.',
    },
    attempts: { 17: 2, 19: 3, 21: 2 },
  },
  {
    exerciseCode: 'bouldering',
    label: 'Leistenleiter',
    grade: 6,
    location: gym,
    section: { en: 'Slab', de: 'Platte' },
    attempts: { 9: 5, 11: 3 },
    sentInWeek: 11,
  },
  {
    exerciseCode: 'bouldering',
    label: 'Blauer Bauch',
    grade: 8,
    location: gym,
    section: { en: 'Cave', de: 'Höhle' },
    attempts: { 19: 4, 21: 6 },
  },
]

const ropeDay = 3
/** Routes by their place on the scale. */
const firstRoute = 10
/**
 * How many grades the hardest route can gain while progress goes from 0 to 1.
 */
const routeProgress = 3
const lastWeekOutside = 7

/**
 * Both lie below the easiest boulder project, which has grade 6.
 */
const warmUpBoulders = [4, 5].map((grade) => ({ boulder_grade: grade, attempts: 1, ascent_outcome: 'flash' }))

type Climbs = RecordedExercise['entries']

/** The evening's attempts on projects. A project is made with its first one. */
function projectClimbs(workspace: Workspace, exerciseCode: string, week: number, at: string): Climbs {
  const { locale } = workspace.person()
  // What remains in project after the destructuring is stored as it is; section and notes are
  // first reduced to the person's language.
  return projects.flatMap(({ attempts, sentInWeek, section, notes, setAside = false, ...project }) => {
    const count = attempts[week]
    if (project.exerciseCode !== exerciseCode || !count || project.grade === null) return []
    // The label is the project's identity across evenings: changing it in the table would add a
    // second project to a file that already has the first.
    const key = `demo ${project.label}`
    const body = { ...project, section: section[locale], notes: notes?.[locale] ?? null, externalUrl: null, setAside }
    // The body is used only when the project is made. Later evenings take just the id, so they do
    // not overwrite the project.
    const projectId = workspace.idOfImported(projectKind, key) ?? workspace.add(projectKind, at, body, key)
    const isRoute = exerciseCode === 'climbing'
    const values = [
      { fieldCode: isRoute ? 'route_grade' : 'boulder_grade', value: project.grade },
      { fieldCode: 'attempts', value: count },
      { fieldCode: 'ascent_outcome', value: week === sentInWeek ? 'redpoint' : 'attempted' },
    ]
    return [{ values, project: { projectId } }]
  })
}

/** Every second week an evening on the rope: on the outdoor tower while the season lasts, at first on top rope. */
export function maraClimbingEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  // Weeks count from the first day, not from a Monday: ages 0 to 6 are week 0, so the first
  // evening falls in week 1.
  const week = Math.floor(age / 7)
  if (weekdayOf(day) !== ropeDay || week % 2 === 0 || isIll(age)) return []
  const random = fixedRandom(`routes ${day}`)
  // The gain is rounded down: at a progress of 0.5 it is 1, so the hardest route is 11 and the
  // evening runs from 8 to 11.
  const hardest = firstRoute + Math.floor(progressAt(age) * routeProgress)
  const routes = [3, 2, 1, 0].map((easier) => {
    const attempts = easier === 0 ? 2 : 1
    // Only the hardest route draws from chance; the three easier ones succeed at once.
    const outcome = easier > 0 ? 'onsight' : random() < 0.6 ? 'redpoint' : 'attempted'
    return { route_grade: hardest - easier, attempts, ascent_outcome: outcome }
  })

  function write(at: string): void {
    const climbing = exercise(1, 'climbing', routes, {
      climbing_setting: week <= lastWeekOutside ? 'outdoor' : 'indoor',
      climbing_type: week === 1 ? 'top_rope' : 'lead',
      perceived_exertion: 7,
    })
    climbing.entries.push(...projectClimbs(workspace, 'climbing', week, at))
    // Called for its entries and for its effect, since it may store a new project. An empty result
    // means an evening without boulders.
    const onProject = projectClimbs(workspace, 'bouldering', week, at)
    const bouldering = exercise(2, 'bouldering', warmUpBoulders, { climbing_setting: 'indoor' })
    // Added after the warm-up, which is recorded only in weeks with a boulder project: 9, 11, 19
    // and 21.
    bouldering.entries.push(...onProject)
    const session = {
      title: workspace.person().locale === 'de' ? 'Kletterabend' : 'Climbing evening',
      notes: null,
      domain: SessionDomain.Movement,
      durationMinutes: 90 + Math.round(random() * 30),
      rpe: 7,
      energyKcal: null,
      details: { exercises: onProject.length > 0 ? [climbing, bouldering] : [climbing] },
    }
    trainings.add(workspace, at, session, { changedAt: at })
  }
  return [{ time: '19:30', write }]
}
