/*
 * Presents the recorded projects of one exercise and builds the command that records a send for
 * one of them. The constructor finds the grade, outcome and attempts fields in the exercise's
 * history, derives the send styles from the outcome options that complete, and then turns each
 * record into a card with its status, counts and sessions. sendCommand uses the same fields in the
 * other direction, leaving out values the exercise has no field for. projectsWithin stands apart:
 * it narrows raw records to a history before they are presented.
 */
import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { ExerciseRecording } from '@/contract/exercises/exerciseRecords'
import { compareInstants, inTimeOrder, parseInstant } from '@/foundation/dates/instants'
import type { DateAndTime } from '@/foundation/dates/zonedDateAndTime'
import type { Formatter } from '@/foundation/formatting/formatter'
import { fieldScale, type Scale, scaleValueLabel } from '@/foundation/formatting/orderedScale'
import type { ExerciseHistory } from '@/foundation/history/exerciseHistory'
import { finiteFieldValue, optionOf, outcomeFieldOf } from '@/foundation/training/fieldValues'
import { groupBy } from '@/foundation/numbers/groupBy'
import { sumOfKnown } from '@/foundation/numbers/statistics'
import {
  type ExerciseProjectRecord,
  type ProjectObservation,
  projectProgress,
} from '@/foundation/training/projectProgress'
import { optionText } from '../exercise/fieldTexts'
import type { ProjectCardData } from './projectCard'
import { exerciseProjectStatusOf, inStatusOrder } from './projectStatus'

export interface ClimbingProjectSession {
  readonly recordId: number
  readonly instanceId?: number
  readonly title: string
  readonly occurredAt: string
  readonly externalUrl: string | null
  /**
   * Sum of the numbers that were recorded; null when no climb of the session has one, which is not
   * the same as zero.
   */
  readonly attempts: number | null
  readonly outcome: string | null
}

export interface ClimbingProject extends ProjectCardData {
  readonly projectId: number
  readonly label: string | null
  /**
   * The bare number on the scale. It is kept beside the label because a number between two steps
   * has a label that can't be sent back.
   */
  readonly gradeValue: number | null
  readonly externalUrl: string | null
  /**
   * The latest climb up to now, whether or not it came after the send; null without climbs.
   */
  readonly lastOccurredAt: string | null
  readonly completedAt: string | null
  /** Newest first. */
  readonly sessions: readonly ClimbingProjectSession[]
}

export interface ProjectSend {
  /**
   * Chosen by the caller and passed on unchanged, so a repeated try must bring the same id to
   * count as the same command.
   */
  readonly requestId: string
  readonly occurredAt: DateAndTime
  /** The recorded session to add it to; without one it gets a session of its own. */
  readonly recordId?: number
  readonly style: string
  readonly attempts: number | null
}

function projectSessions(
  observations: readonly ProjectObservation[],
  outcomeCode: string | undefined,
): ClimbingProjectSession[] {
  // Several climbs of one record become one session: with 2 and 3 attempts it shows 5, and its
  // outcome is the last one recorded. Climbs without an outcome don't erase an earlier one.
  return [...groupBy(observations, ({ recordId }) => recordId)]
    .map(([recordId, climbs]) => {
      // The reduce picks the last climb in the given order, so title, time and link come from that
      // one. Each group has at least one climb, so it needs no start value.
      const { instanceId, sessionTitle, occurredAt, sessionExternalUrl } = climbs.reduce((_, later) => later)
      return {
        recordId,
        ...(instanceId !== undefined && { instanceId: Number(instanceId) }),
        title: sessionTitle,
        occurredAt,
        externalUrl: sessionExternalUrl,
        attempts: sumOfKnown(climbs.flatMap(({ values }) => finiteFieldValue(values, 'attempts') ?? [])),
        outcome: climbs.flatMap(({ values }) => optionOf(values, outcomeCode) ?? []).at(-1) ?? null,
      }
    })
    .sort((a, b) => compareInstants(b.occurredAt, a.occurredAt))
}

/** The projects of one climbing exercise. */
export class ClimbingProjects {
  readonly projects: readonly ClimbingProject[]
  readonly grades: Scale['values']
  readonly sendStyles: readonly { readonly code: string; readonly label: string }[]
  readonly fields: {
    readonly grade: string | null
    readonly scale: Scale | null
    readonly outcome: ExerciseField | null
    readonly attempts: 'attempts' | null
  }

  /**
   * The time now is in epoch milliseconds, as it is compared with getTime().
   */
  constructor(
    private readonly history: ExerciseHistory,
    projects: readonly ExerciseProjectRecord[],
    now: number,
    private readonly formatting: Formatter,
  ) {
    const grade = history.fields.find(({ scaleFamilyCode }) => scaleFamilyCode)
    const outcome = outcomeFieldOf(history.fields)
    // Order matters from here on: present() reads fields and sendStyles, so both must be set
    // before the projects are built.
    this.fields = {
      grade: grade?.code ?? null,
      scale: (grade && fieldScale(history, grade)?.scale) ?? null,
      outcome: outcome ?? null,
      attempts: history.fields.some(({ code }) => code === 'attempts') ? 'attempts' : null,
    }
    // Empty when the exercise has no grade field or no scale for it.
    this.grades = this.fields.scale?.values ?? []
    this.sendStyles = (outcome?.options ?? [])
      .filter(({ completes }) => completes)
      .map(({ code }) => ({ code, label: optionText(outcome, code, formatting) }))
    // Sorts by the latest climb first and then groups by status, so that within one status the
    // most recently tried project stays on top. Projects without climbs compare as empty text and
    // come last in their group.
    this.projects = inStatusOrder(
      projects
        .map((project) => this.present(project, now))
        .sort((a, b) => compareInstants(b.lastOccurredAt ?? '', a.lastOccurredAt ?? '')),
    )
  }

  outcomeLabel(code: string | null): string | null {
    return code ? optionText(this.fields.outcome ?? undefined, code, this.formatting) : null
  }

  sendCommand(
    exerciseCode: string,
    { projectId, grade: label, gradeValue }: ClimbingProject,
    send: ProjectSend,
  ): ExerciseRecording {
    // A field the exercise lacks is null here, and its value is then left out of the command.
    const { grade, scale, outcome, attempts } = this.fields
    const values: FieldValue[] = []
    if (grade && scale && gradeValue !== null) {
      // A grade between two steps of this scale is labelled with both, which can't be read back.
      const isStep = scale.values.some((step) => step.label === label)
      // A label that is a step goes out with its scale code, as in "font_boulder:6B"; 7.5 matches
      // no step and goes out as the number.
      values.push({ fieldCode: grade, value: isStep ? `${scale.scaleCode}:${label}` : gradeValue })
    }
    if (outcome) values.push({ fieldCode: outcome.code, value: send.style })
    // Unknown attempts are left out, not sent as zero.
    if (attempts && send.attempts !== null) values.push({ fieldCode: attempts, value: send.attempts })
    // The values belong to the entry that names the project, so the list of the recording itself
    // stays empty. The recordId key is missing, not undefined, when the send gets a session of its
    // own.
    return {
      requestId: send.requestId,
      occurredAt: send.occurredAt,
      ...(send.recordId !== undefined && { recordId: send.recordId }),
      exerciseCode,
      values: [],
      entries: [{ project: { projectId }, values }],
    }
  }

  private present(record: ExerciseProjectRecord, now: number): ClimbingProject {
    const { projectId, label, location, section, externalUrl, notes } = record
    const { scale, outcome } = this.fields
    // Climbs later than now are dropped before anything is derived, so a send dated ahead can't
    // complete the project or count as its latest climb.
    const observations = record.observations.filter(({ occurredAt }) => parseInstant(occurredAt).getTime() <= now)
    // Each send style counts as completing. Without an outcome field there are no send styles, so
    // this list is empty and the project can't become completed.
    const completing = this.sendStyles.map(({ code }) => ({ fieldCode: outcome?.code ?? '', optionCode: code }))
    const progress = projectProgress(observations, completing, this.history.timeZone)
    const gradeValue = finiteFieldValue(record.identityValues, this.fields.grade ?? '')
    const grade = scale && gradeValue !== null ? scaleValueLabel(scale, gradeValue) : null
    // The name falls back from the label to the grade and then to a general text, while label
    // stays null, so callers can tell a given name from a derived one.
    return {
      projectId,
      name: label ?? grade ?? this.formatting.text('exercise.climbing.unnamedProject'),
      label,
      grade,
      gradeValue,
      status: exerciseProjectStatusOf(progress.completed, record.setAside),
      location,
      section,
      externalUrl,
      notes,
      attempts: progress.attemptsThroughCompletion,
      attemptsIncomplete: progress.observationsWithoutAttempts > 0,
      sessionCount: progress.sessions,
      lastOccurredAt: inTimeOrder(observations, ({ occurredAt }) => occurredAt).at(-1)?.occurredAt ?? null,
      completedAt: progress.completedOn,
      latestOn: progress.completedOn ?? progress.lastOn,
      sessions: projectSessions(observations, outcome?.code),
    }
  }
}

/** Projects with only those of their climbs that a narrowed history holds; a project without any is left out. */
export function projectsWithin(
  { occurrences }: ExerciseHistory,
  projects: readonly ExerciseProjectRecord[],
): ExerciseProjectRecord[] {
  // Ids are compared as text, so that a number on one side matches the same digits on the other.
  const instances = new Set(occurrences.map(({ instanceId }) => String(instanceId)))
  const sessions = new Set(occurrences.map(({ sessionId }) => String(sessionId)))
  // A climb with an instance id must match that very instance; its session being held is not
  // enough. Without one, the session decides.
  const isHeld = ({ instanceId, recordId }: ProjectObservation) =>
    instanceId === undefined ? sessions.has(String(recordId)) : instances.has(String(instanceId))
  return projects
    .map((project) => ({ ...project, observations: project.observations.filter(isHeld) }))
    .filter(({ observations }) => observations.length > 0)
}
