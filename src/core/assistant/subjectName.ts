/*
 * Finds the name to show for the subject of a discussion, and tells which kinds the app describes
 * itself. A name comes from a fixed message, from a code looked up in the messages, from the
 * subject's own title or from the first named evidence, depending on the kind. Null means that
 * there is no name to show.
 */
import type { AssistantContext } from '@/contract/assistant/context'
import { type TextFunction, textForCode } from '@/foundation/formatting/textFunction'
import { metricNameKeys } from '@/messages/codes/metricKeys'
import type { MessageKey } from '@/messages/messageKey'
import type { AssistantSubject } from './assistantDiscussion'
import { ownName } from './sharedWords'

/**
 * The satisfies clause checks each value as a message key, while as const keeps the exact keys for
 * the lookup by domain.
 */
const domainKeys = {
  nutrition: 'common.nutrition',
  movement: 'common.movement',
  mindfulness: 'common.mindfulness',
} as const satisfies Record<string, MessageKey>

/** Beside the evidence, the app itself tells what it shows of these. */
const toldByTheApp: ReadonlySet<AssistantSubject['kind']> = new Set([
  'week_review',
  'custom_exercise',
  'exercises',
  'exercise_project',
  'endurance_training',
  'endurance_review',
  'endurance_programme',
  'hangboarding',
  'target',
])
export const isToldByTheApp = ({ kind }: AssistantSubject): boolean => toldByTheApp.has(kind)

/** What is talked over, as the person knows it. A record has its name from the evidence, and before that none of its own. */
export function subjectName(
  subject: AssistantSubject,
  context: AssistantContext | null,
  text: TextFunction,
): string | null {
  // The argument is the fallback, not a source of evidence. The first item with a non-empty name
  // wins, since find(Boolean) passes over null and ''. Without a context, or with no name in it,
  // the fallback is returned.
  const nameIn = (source: string) => context?.evidence.map(({ data }) => ownName(data)).find(Boolean) ?? source
  switch (subject.kind) {
    case 'exercise_recording':
      // An empty list joins to '', which is turned into null so that no blank name is shown.
      return subject.exercises.map(({ label }) => label).join(', ') || null
    case 'energy_estimates': // the title says it
      return null
    case 'custom_exercise':
      return text('assistantDiscussion.subject.customExercise')
    case 'week_review':
      return text('notificationCenter.kinds.weekReview')
    case 'profile':
      return text('common.profile')
    case 'goals':
      return text('common.goals')
    case 'goal':
      return subject.title
    case 'programs':
      return text('programs.programsLink')
    case 'exercises':
      return text('common.exercises')
    case 'muscle_load':
      return text('recovery.muscleLoad')
    case 'hangboarding':
      return text('hangboarding.title')
    case 'overview':
      return text(domainKeys[subject.domain])
    case 'target': {
      const key = metricNameKeys[subject.metricCode]
      // A metric code without a message gives null rather than the bare code.
      return key ? text(key) : null
    }
    case 'endurance_training':
    case 'endurance_review':
      return textForCode(text, `exercise.categoryNames.${subject.sport}`) ?? null
    case 'endurance_programme':
    case 'exercise':
      // An exercise whose code has no message may still be named in the evidence; failing that,
      // the general word for exercises stands in.
      return textForCode(text, `exercise.names.${subject.exerciseCode}`) ?? nameIn(text('common.exercises'))
    case 'exercise_project':
      return ownName(subject.project)
    case 'whole_plan':
      // The subject's own title goes first, and only a null or undefined one falls through to the
      // evidence: an empty title would be kept.
      return subject.title ?? nameIn(text('common.plans'))
    case 'plan':
      return nameIn(text('common.plans'))
    case 'record':
      // Until the evidence has arrived this gives the word for the record type, and afterwards the
      // record's own name.
      return nameIn(text(`assistantDiscussion.subject.${subject.recordType}`))
  }
}
