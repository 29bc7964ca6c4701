/*
 * Brings built-in templates and a person's own stored sessions into one entry shape, so that
 * lists, cards and details can treat them alike. Entries are built for one discipline, then
 * searched and sorted into shelves, and a chosen one is turned into exercises or a link that
 * starts it. Where the two kinds must part again, the presence of the stored session decides.
 * Nothing is kept between calls: texts, favorites and own sessions are handed in.
 */
import type { RouteLocationRaw } from 'vue-router'
import { isGradeFamily } from '@/contract/exercises/measurementPreferences'
import { climbingDisciplines, ClimbingFocus, type StoredClimbingSession } from '@/contract/programmes/climbingSessions'
import {
  type ClimbingSessionTemplate,
  climbingSessionTemplates,
  templateDisciplines,
  templateExercises,
} from '@/contract/programmes/climbingTemplates'
import { paths } from '@/contract/sync/paths'
import type { PlanExercise } from '@/contract/workouts/planCommand'
import { keyFromCode } from '@/messages/messageKey'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { climbingFieldValue } from '../climbingEntry'

/** A built-in or an own session, in the person's language. */
export interface ClimbingSessionEntry extends ClimbingSessionTemplate {
  /**
   * Decides the shelf. Own sessions are custom whatever they contain; built-in ones are sorted by
   * whether they have climbs and extra exercises.
   */
  readonly category: 'custom' | 'wall' | 'combined' | 'offWall'
  readonly title: string
  readonly summary: string
  readonly grade: string
  readonly instructions: string
  /** Only built-in sessions say why they work. */
  readonly purpose?: string
  /** The planned attempts of each climb; null where the number is open. */
  readonly shape: readonly (number | null)[]
  /**
   * Set on own sessions only. Exercises and start links branch on it, so a built-in entry must not
   * carry one.
   */
  readonly stored?: StoredClimbingSession
}

/**
 * The prefix marks the code as an own session's: session 7 becomes custom-7.
 */
export const ownSessionCode = ({ sessionId }: StoredClimbingSession): string => `custom-${sessionId}`

export const templateText = (code: string, name: string, text: TextFunction): string =>
  text(keyFromCode(`climbingSessions.catalogue.${code}.${name}`))

/**
 * The climbs become one nominal block with 1 attempt, while the real numbers are in the shape.
 * Entries with 2, 3 and 3 attempts give one block of 3 climbs and the shape [2, 3, 3]. Without a
 * rest between attempts the general rest is used, and without that, 0.
 */
function ownEntry(stored: StoredClimbingSession, text: TextFunction): ClimbingSessionEntry {
  const { title, summary, description, exerciseCode, focus, minutes, gradeHint = '', prescription } = stored
  const { entries, restSeconds = 0, climbing } = prescription
  return {
    code: ownSessionCode(stored),
    category: 'custom',
    exerciseCode,
    focus,
    minutes,
    blocks: [{ climbs: entries.length, attempts: 1 }],
    restSeconds,
    attemptRestSeconds: climbing?.attemptRestSeconds ?? restSeconds,
    order: climbing?.order,
    title,
    summary: summary ?? text(`climbingSessions.legacyGoal.${focus}`),
    grade: gradeHint,
    instructions: description,
    shape: entries
      .map(({ values }) => climbingFieldValue(values, 'attempts'))
      .map((attempts) => (typeof attempts === 'number' ? attempts : null)),
    stored,
  }
}

/**
 * Blocks are unrolled into one number per climb: 2 climbs of 1 attempt and 1 climb of 3 give the
 * shape [1, 1, 3].
 */
function builtInEntry(template: ClimbingSessionTemplate, text: TextFunction): ClimbingSessionEntry {
  const { code, blocks, before = [], after = [] } = template
  // Only matters where there are blocks. Without any, the session is off the wall, whatever
  // exercises it has.
  const onTheWall = before.length + after.length > 0 ? 'combined' : 'wall'
  return {
    ...template,
    category: blocks.length > 0 ? onTheWall : 'offWall',
    title: templateText(code, 'title', text),
    summary: templateText(code, 'summary', text),
    grade: templateText(code, 'grade', text),
    instructions: templateText(code, 'instructions', text),
    purpose: templateText(code, 'purpose', text),
    shape: blocks.flatMap(({ climbs, attempts }) => Array.from({ length: climbs }, () => attempts)),
  }
}

/** The person's own sessions first. */
export const sessionEntries = (
  exerciseCode: string,
  own: readonly StoredClimbingSession[],
  text: TextFunction,
): ClimbingSessionEntry[] => [
  ...own.filter((session) => session.exerciseCode === exerciseCode).map((session) => ownEntry(session, text)),
  ...climbingSessionTemplates
    .filter((template) => templateDisciplines(template).some((discipline) => discipline === exerciseCode))
    .map((template) => builtInEntry(template, text)),
]

/**
 * A favorite is listed twice, on the first shelf and on that of its category. Only pure wall
 * sessions are split by focus; the other shelves mix focuses and therefore ask for the focus to be
 * shown.
 */
export function sessionShelves(
  entries: readonly ClimbingSessionEntry[],
  search: string,
  isFavorite: (code: string) => boolean,
  text: TextFunction,
) {
  const wanted = search.trim().toLowerCase()
  // The search is looked for as one phrase, not word by word. An empty one is contained in any
  // text, so everything matches.
  const matches = entries.filter(({ title, summary }) => `${title} ${summary}`.toLowerCase().includes(wanted))
  const of = (category: ClimbingSessionEntry['category']) => matches.filter((entry) => entry.category === category)
  return [
    { title: text('favorites.title'), showFocus: true, entries: matches.filter(({ code }) => isFavorite(code)) },
    { title: text('climbingSessions.mine'), showFocus: true, entries: of('custom') },
    ...Object.values(ClimbingFocus).map((focus) => ({
      title: text(`climbingSessions.focus.${focus}`),
      showFocus: false,
      entries: of('wall').filter((entry) => entry.focus === focus),
    })),
    { title: text('climbingSessions.combined'), showFocus: true, entries: of('combined') },
    { title: text('climbingSessions.offWall'), showFocus: true, entries: of('offWall') },
  ].filter((shelf) => shelf.entries.length > 0)
}

/**
 * An own session is one exercise with its stored prescription; a built-in one is expanded from its
 * template.
 */
export const sessionExercises = (entry: ClimbingSessionEntry): PlanExercise[] =>
  entry.stored
    ? [{ exerciseCode: entry.exerciseCode, prescription: entry.stored.prescription }]
    : templateExercises(entry)

/** For writing a session down afterwards: its climbs are listed, but how they went is the person's to say. */
export function prescriptionToRecord({ exerciseCode, prescription }: PlanExercise): PlanExercise['prescription'] {
  // Other exercises, and prescriptions without entries, pass through unchanged.
  if (!prescription?.entries || !climbingDisciplines.some((code) => code === exerciseCode)) return prescription
  // Of the values only grades are kept. An entry with 3 attempts at grade 4 comes out with grade 4
  // alone.
  const entries = prescription.entries.map(({ label, values }) => ({
    label,
    values: values.filter(({ fieldCode }) => isGradeFamily(fieldCode)),
  }))
  // Builds a new object, since the prescription handed in may be the stored session's own. Rest
  // and order are carried over.
  return { ...prescription, entries }
}

/**
 * An own session is named by id and version, so the link points to one exact state of it, such as
 * climbingSessionId 7 with version 3. A built-in one needs its code and takes the title along.
 */
export const sessionStartLink = ({ code, title, stored }: ClimbingSessionEntry): RouteLocationRaw => ({
  path: paths.workout,
  query: {
    ...(stored ? { climbingSessionId: stored.sessionId, version: stored.version } : { climbingSession: code, title }),
    start: '1',
  },
})
