/*
 * Builds a four-week plan from a built-in programme and then puts its sessions on dates.
 * `trainingPlanFromProgramme` looks the programme up and fills in titles, notes and exercises
 * through the given text function; no dates are involved yet. `datedPlanSessions` takes that
 * template, has `weeklySessionDates` check the weekdays against the programme's range, and deals
 * the workouts out over the dates. Weeks count from 0 in the code and from 1 in the title a person
 * reads.
 */
import {
  programmeDayRange,
  type ProgrammeWorkout,
  programmeWorkoutExercises,
  type TrainingProgramme,
  trainingProgrammes,
} from '@/contract/programmes/trainingProgrammes'
import type { PlanExercise, PlanSession } from '@/contract/workouts/planCommand'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { keyFromCode } from '@/messages/messageKey'
import { weeklySessionDates } from './sessionDates'

export interface TemplateSession {
  readonly title: string
  readonly notes: string
  readonly exercises: PlanExercise[]
}

/** A built-in programme in the person's words, ready to be given dates. */
export interface TrainingPlanTemplate {
  readonly programme: { readonly templateId: string; readonly version: number }
  readonly title: string
  readonly notes: string
  readonly schedule: ReturnType<typeof programmeDayRange>
  readonly weeks: readonly {
    readonly title: string
    readonly focus: string
    readonly sessions: readonly TemplateSession[]
  }[]
}

type Track = 'running' | 'cycling' | 'strength' | 'climbing'

const strengthWarmUpWorkouts: readonly ProgrammeWorkout[] = ['conditioning', 'runner_strength']
const workoutsWithoutWarmUp: readonly ProgrammeWorkout[] = ['run_walk', 'easy_run']

export const findProgramme = (templateId: string): TrainingProgramme | undefined =>
  trainingProgrammes.find(({ id }) => id === templateId)

/**
 * Drops false, undefined and empty paragraphs, so that optional ones can be passed as `condition
 * && text` without leaving blank lines behind.
 */
export const joinParagraphs = (...paragraphs: (string | false | undefined)[]): string =>
  paragraphs.filter(Boolean).join('\n\n')

function warmUpOf(workout: ProgrammeWorkout, track: Track): string | undefined {
  // The order matters: cycling goes without a warm-up even for the workouts listed for the
  // strength one, and on the strength track 'hangs' gets the strength warm-up.
  if (track === 'cycling' || workoutsWithoutWarmUp.includes(workout)) return undefined
  if (track === 'strength' || strengthWarmUpWorkouts.includes(workout)) return 'warmupStrength'
  return workout === 'hangs' ? 'warmupHangs' : 'warmup'
}

export function trainingPlanFromProgramme(id: string, text: TextFunction): TrainingPlanTemplate {
  const programme = findProgramme(id)
  if (!programme) throw new RangeError(`There is no training programme "${id}".`)
  const { progression } = programme
  const say = (name: string) => text(keyFromCode(`climbingPlans.${name}`))
  // These three progressions share the climbing track and its texts. Any other progression is a
  // track of its own, which is why it can be assigned to `track` as it stands.
  const climbs = progression === 'volume' || progression === 'technique' || progression === 'project'
  const track: Track = climbs ? 'climbing' : progression
  const recovery = say(climbs ? 'recovery' : `${track}Recovery`)

  // Climbing programmes share the text of each week except the third, where 'technique' and
  // 'project' have their own: `techniqueWeek_2`, but `week_2` for 'volume'. The other tracks have
  // their own in every week.
  const focusOf = (week: number) =>
    say(!climbs || (week === 2 && progression !== 'volume') ? `${progression}Week_${week}` : `week_${week}`)

  function sessionOf(workout: ProgrammeWorkout, week: number): TemplateSession {
    const warmUp = warmUpOf(workout, track)
    return {
      title: say(`workouts.${workout}.title`),
      notes: joinParagraphs(
        warmUp && say(warmUp),
        say(`workouts.${workout}.guidance`),
        climbs && say('accessories'),
        recovery,
      ),
      exercises: programmeWorkoutExercises(workout, week),
    }
  }

  return {
    programme: { templateId: id, version: 1 },
    title: say(`${id}.title`),
    notes: joinParagraphs(say(`${id}.purpose`), say(`${id}.suitable`), recovery),
    schedule: programmeDayRange(programme),
    weeks: [0, 1, 2, 3].map((week) => ({
      title: text('climbingPlans.week', { number: week + 1 }),
      focus: focusOf(week),
      sessions: programme.workouts.map((workout) => sessionOf(workout, week)),
    })),
  }
}

/** The workouts take turns across the weeks: two of them on three days give A B A, B A B. */
export function datedPlanSessions(
  { weeks, schedule }: TrainingPlanTemplate,
  start: string,
  time: string,
  weekdays: readonly number[],
): { sessions: PlanSession[]; error: boolean } {
  // Weekdays that break the programme's limits come back as an error with no dates, and so with no
  // sessions.
  const { dates, error } = weeklySessionDates(start, time, weekdays, {
    weeks: weeks.length,
    minSessions: schedule.minDays,
    maxSessions: schedule.maxDays,
    consecutive: schedule.consecutive,
  })
  // `turn` runs on across the weeks and isn't reset. With three weekdays and two workouts, turn 3
  // is in week 1 (3 / 3) and takes workout 1 (3 % 2), where a count per week would start with
  // workout 0 again.
  const sessions = dates.flatMap((scheduledFor, turn) => {
    const week = weeks[Math.floor(turn / weekdays.length)]
    const session = week?.sessions[turn % week.sessions.length]
    // The week's title and focus go into the notes, as a dated session no longer carries its week.
    return week && session
      ? { ...session, scheduledFor, notes: joinParagraphs(week.title, week.focus, session.notes) }
      : []
  })
  return { sessions, error }
}
