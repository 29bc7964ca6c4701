/*
 * Reads sessions, exercises, routines, progress and muscle load from the workspace and shapes them
 * into evidence for the assistant. Single sessions and the history of one exercise carry every
 * set, while lists of recent sessions carry only an outline with exercise codes. Exercise
 * definitions give the recorded numbers their units and grade names. Lists of sessions and
 * routines are capped, and the cap is passed along in the arguments, so a reader can tell that
 * there may be more.
 */
import { assistantToolNames as tools } from '@/contract/assistant/tools'
import { type EnduranceSport, enduranceSportForExercise } from '@/contract/endurance/sports'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { weekStart } from '@/foundation/dates/dayKeys'
import { fieldScale } from '@/foundation/formatting/orderedScale'
import { groupBy } from '@/foundation/numbers/groupBy'
import { sumOfKnown } from '@/foundation/numbers/statistics'
import { personExercises } from '../catalogue/personExercises'
import { enduranceWorkout } from '../endurance/activity/activityDetail'
import { enduranceProgress } from '../endurance/enduranceProgress'
import { recentTrainings } from '../movement/movementRead'
import { muscleLoad } from '../movement/muscleLoad'
import { personContext } from '../movement/personContext'
import { holdingDomain, partsOfDomain } from '../movement/sessionParts'
import { listSessions } from '../movement/sessions'
import { instanceIdOf, type Training, trainings, trainingsByExercise } from '../movement/trainings'
import { programInSnapshot } from '../programmes/programs'
import { savedRoutines } from '../routines/savedRoutines'
import type { Workspace } from '../storage/workspace'
import { type Evidence, evidence, lastDays, type Period, spanOf } from './evidence'

const mostSessions = 10
const mostSessionsOfExercise = 5
const mostRoutines = 12
const progressWeeks = 6

/** Each value with the unit in which it is stored. A grade's number means nothing outside, so it is named. */
function valuesOf(values: readonly FieldValue[], exercise: ExerciseDefinition | undefined) {
  return Object.fromEntries(
    values.map(({ fieldCode, value }) => {
      // An unknown exercise or field isn't an error: the value is then passed on as stored, under
      // its field code.
      const field = exercise?.schema?.fields.find(({ code }) => code === fieldCode)
      const grades = exercise && field && fieldScale(exercise, field)
      // Needs the definition, the field and a numeric value. The label of the scale goes in
      // brackets, because the same grade name can occur on more than one scale.
      if (grades && typeof value === 'number') return [fieldCode, `${grades.label(value)} (${grades.scale.label})`]
      // A value of 80 with the unit symbol kg becomes the text "80 kg"; without a symbol the value
      // keeps its own type.
      return [fieldCode, field?.unitSymbol ? `${value} ${field.unitSymbol}` : value]
    }),
  )
}

/**
 * The short form of a session, shared by the full view and the list of recent sessions, so both
 * name these fields alike.
 */
const outline = (workspace: Workspace, { id, at, body: { data } }: Training) => ({
  recordId: id,
  date: workspace.dayOf(at),
  title: data.title,
  minutes: data.durationMinutes,
  rpe: data.rpe,
})

/** A session with its sets: of every exercise, or of one. */
export function trainingInFull(workspace: Workspace, training: Training, onlyCode?: string) {
  const definitions = personExercises(workspace)
  const { notes, energyKcal, details } = training.body.data
  // With onlyCode, other exercises of the session vanish, but its title, duration and notes remain
  // those of the whole session.
  const exercises = details.exercises
    .filter(({ exerciseCode }) => onlyCode === undefined || exerciseCode === onlyCode)
    .map((exercise) => {
      const { exerciseCode, variant, description, values, entries } = exercise
      const definition = definitions.get(exerciseCode)
      // Field codes become keys of the same object as instanceId and notes. Values are spread at
      // two levels: those of the exercise as a whole, and those of each entry.
      return {
        instanceId: instanceIdOf(training.id, exercise),
        exerciseCode,
        variant,
        notes: description,
        ...valuesOf(values, definition),
        entries: entries.map((entry) => ({
          name: entry.label,
          ...valuesOf(entry.values, definition),
          notes: entry.notes,
        })),
      }
    })
  return { ...outline(workspace, training), occurredAt: training.at, activeKcal: energyKcal, notes, exercises }
}

export function trainingRecord(workspace: Workspace, recordId: number): Evidence {
  const training = trainings.find(workspace, recordId)
  return evidence('workspace/training', { recordId }, training && trainingInFull(workspace, training))
}

/** Splits and best efforts, when the instance is an endurance activity of this session. */
export function workoutDetail(workspace: Workspace, recordId: number, instanceId: number | undefined): Evidence[] {
  // The instance is looked up within this session, so an id that belongs to another session finds
  // nothing.
  const exercise = trainings
    .find(workspace, recordId)
    ?.body.data.details.exercises.find((each) => instanceIdOf(recordId, each) === instanceId)
  // An empty list means that there is nothing to add; unlike a failed lookup elsewhere here, it
  // leaves no evidence behind. The test for undefined also narrows the type for the call below.
  if (instanceId === undefined || !exercise || !enduranceSportForExercise(exercise.exerciseCode)) return []
  const { summary, heartRate, splits, bestEfforts, zones } = enduranceWorkout(workspace, instanceId)
  return [evidence(tools.getEnduranceWorkout, { instanceId }, { summary, heartRate, splits, bestEfforts, zones })]
}

export function recentSessions(workspace: Workspace, domain: SessionDomain, period?: Period): Evidence {
  // Without a period the span is open at the start and ends now, so only the limit bounds how far
  // back it reaches.
  const span = period ? spanOf(workspace, period) : { before: workspace.now.toISOString() }
  const catalogue = personExercises(workspace)
  // The domain is part of the query, so the limit counts matching sessions only. Filtering after
  // the limit could leave fewer than ten although older ones exist. The catalogue is read once and
  // serves both this condition and partsOfDomain.
  const where = [holdingDomain(domain, catalogue)]
  const newest = { ...span, where, newestFirst: true, limit: mostSessions }
  const sessions = partsOfDomain(listSessions(workspace, newest), domain, catalogue).map((training) => ({
    ...outline(workspace, training),
    exercises: training.body.data.details.exercises.map(({ exerciseCode }) => exerciseCode),
  }))
  return evidence(tools.queryHistory, { domain, ...period, limit: mostSessions }, sessions)
}

/**
 * Sessions are found by the exercise and then cut down to it, so five sessions with all their sets
 * stay short.
 */
export function exerciseHistoryEvidence(workspace: Workspace, exerciseCode: string): Evidence {
  const limit = mostSessionsOfExercise
  const where = [trainingsByExercise.is(exerciseCode)]
  const sessions = listSessions(workspace, { where, newestFirst: true, limit }).map((training) =>
    trainingInFull(workspace, training, exerciseCode),
  )
  return evidence(tools.queryHistory, { exerciseCode, limit }, sessions)
}

export function exerciseDefinition(workspace: Workspace, exerciseCode: string): Evidence {
  const exercise = personExercises(workspace).get(exerciseCode)
  // Stays undefined for an unknown code. Fields are written as the code with its unit in brackets,
  // or as the bare code where there is no unit.
  const definition = exercise && {
    label: exercise.label,
    categoryCode: exercise.categoryCode,
    variants: exercise.variants?.map(({ code }) => code),
    schemaCode: exercise.schema?.code,
    fields: exercise.schema?.fields.map(({ code, unitSymbol }) => (unitSymbol ? `${code} (${unitSymbol})` : code)),
  }
  return evidence(tools.getExercises, { exerciseCode }, definition)
}

/** The categories of movement, each with the recording schemas that its exercises use. */
export function exerciseCategories(workspace: Workspace): Evidence {
  const domain = SessionDomain.Movement
  const exercises = [...personExercises(workspace).values()].filter((exercise) => exercise.domain === domain)
  // Exercises without a schema add nothing, and the set removes repeats. A category whose
  // exercises all lack a schema still appears, with an empty list.
  const categories = [...groupBy(exercises, ({ categoryCode }) => categoryCode)].map(([categoryCode, own]) => ({
    categoryCode,
    schemaCodes: [...new Set(own.flatMap(({ schema }) => schema?.code ?? []))],
  }))
  return evidence(tools.getExercises, { domain }, categories)
}

export function routines(workspace: Workspace): Evidence {
  // The first twelve in the order that savedRoutines returns; nothing is sorted here.
  const saved = savedRoutines(workspace)
    .slice(0, mostRoutines)
    .map(({ routineId, title, exercises }) => ({
      routineId,
      title,
      exercises: exercises.map((each) => each.exerciseCode),
    }))
  return evidence(tools.getExerciseRoutines, { limit: mostRoutines }, saved)
}

export function weeklyProgress(workspace: Workspace, domain: SessionDomain): Evidence {
  // Six weeks including the current one: 7 × 5 + 1 = 36 days reach back to the same weekday five
  // weeks ago, and weekStart then moves to the start of that week. A full 42 days would touch a
  // seventh week on most days.
  const { fromDate, toDate } = lastDays(workspace, 7 * (progressWeeks - 1) + 1)
  const period = { fromDate: weekStart(fromDate), toDate }
  const catalogue = personExercises(workspace)
  const recorded = { ...spanOf(workspace, period), where: [holdingDomain(domain, catalogue)] }
  const sessions = partsOfDomain(listSessions(workspace, recorded), domain, catalogue)
  // Weeks come from the sessions found, so a week without any is missing rather than zero.
  // Sessions without a duration still count as sessions but add no minutes.
  const weeks = [...groupBy(sessions, ({ at }) => weekStart(workspace.dayOf(at)))].map(([startsOn, own]) => ({
    startsOn,
    sessions: own.length,
    minutes: sumOfKnown(own.flatMap(({ body }) => body.data.durationMinutes ?? [])),
  }))
  // Mindfulness leaves before the programme is read, as that belongs to the movement answer alone.
  if (domain === SessionDomain.Mindfulness) return evidence(tools.getMindfulnessProgress, period, { weeks })
  const program = programInSnapshot(workspace)
  const programme = program && { title: program.title, phase: program.phaseLabel, startedOn: program.startedOn }
  return evidence(tools.getMovementProgress, period, { programme, weeks })
}

export function sportProgress(workspace: Workspace, sport: EnduranceSport): Evidence {
  // Covers as many weeks as weeklyProgress, but the weeks come ready-made from enduranceProgress
  // and are only renamed, with the units put into the names.
  const { progress } = enduranceProgress(workspace, sport, progressWeeks)
  const weeks = progress.weeks.map((week) => ({
    startsOn: week.startsOn,
    sessions: week.sessions,
    meters: week.recordedDistanceMeters,
    seconds: week.recordedElapsedSeconds,
    longestMeters: week.longestRunMeters,
  }))
  return evidence(tools.getEnduranceTraining, { sport, weeks: progressWeeks }, { weeks })
}

export function recovery(workspace: Workspace): Evidence {
  const { muscles } = muscleLoad(workspace, recentTrainings(workspace), personContext(workspace))
  // The filter drops muscles whose load is zero or unknown, which is what the note's last sentence
  // relies on. The rest run from the highest load to the lowest, and the object built from the
  // pairs keeps that order.
  const loaded = muscles
    .filter(({ remainingLoad }) => remainingLoad)
    .sort((first, second) => (second.remainingLoad ?? 0) - (first.remainingLoad ?? 0))
    .map(({ muscleCode, status, remainingLoad }) => [muscleCode, [status, remainingLoad]])
  const note = 'Estimated: [status, remaining load in weighted sets]. Other muscles have no recorded load.'
  return evidence(tools.getRecovery, {}, { note, muscles: Object.fromEntries(loaded) })
}
