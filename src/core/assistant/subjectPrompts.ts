/*
 * Writes the text that opens a discussion with an assistant. Each kind of subject is turned into
 * an instruction, optional data and sometimes a prepared question. These are joined as paragraphs,
 * with the person's own words in place of the question, and the prepared evidence is put at the
 * end. Values missing from a subject mostly travel as undefined, because JSON.stringify drops such
 * keys and the assistant then sees nothing instead of a misleading null.
 */
import type { AssistantContext } from '@/contract/assistant/context'
import { handoffPrompt } from '@/contract/assistant/handoff'
import { assistantToolNames as tools } from '@/contract/assistant/tools'
import { isRunningExercise } from '@/contract/endurance/sports'
import { goalStatuses } from '@/contract/records/goal'
import { RecordType } from '@/contract/records/timelineEntity'
import { brandLabel as brand } from '@/contract/sync/brand'
import type { AssistantSubject } from './assistantDiscussion'
import { assistantSubjectReference } from './subjectReference'
import { weekReviewPrompt, weekReviewSummary } from './weekReviewPrompt'

/** Prompts are English in every language of the app: they are read by the assistant, and name its tools. */
interface Prompt {
  /**
   * Comes first in the prompt. Where it says that something is "below", it refers to the data or
   * the evidence that follows, so the order of the paragraphs must hold.
   */
  readonly instruction: string
  /** An object is written as JSON. */
  readonly data?: string | object
  /** Stands in for the person's own words. */
  readonly question?: string
}
/**
 * Picks the one member of the union with this kind, so that a helper can take apart its fields
 * without checking the kind again.
 */
type Subject<Kind> = Extract<AssistantSubject, { kind: Kind }>

/**
 * Shared by the subjects 'goals' and 'goal', so that the rule against saving unasked is the same
 * for both.
 */
const goalGuidance =
  'Explain purpose, success criteria, timeframe, tracking and next steps; distinguish current evaluations from dated reviews. Do not save changes, reviews or progress unless I explicitly ask or accept.'

/**
 * Maps each movement exercise that has been recorded to its count and last date, as in
 * {"plank":[2,null]}. Without a catalogue the result is null, which the instruction explains as
 * unavailable; a catalogue with no recorded movement gives an empty object instead. If a code
 * occurs twice, the later entry replaces the earlier.
 */
function recordedExercises({ catalogue }: Subject<'exercises'>) {
  if (!catalogue) return null
  return Object.fromEntries(
    catalogue
      .filter(({ domainCode }) => domainCode === 'movement')
      .flatMap(({ exercises }) => exercises)
      .filter(({ instanceCount }) => instanceCount > 0)
      .map(({ exerciseCode, instanceCount, lastOccurredAt }) => [exerciseCode, [instanceCount, lastOccurredAt]]),
  )
}

/**
 * Nutrition of today has an instruction of its own, since an unfinished day must not be read as a
 * shortfall. There the end of the range is sent as the date; every other section sends its range
 * as it is, and an unset end drops out of the JSON.
 */
function overviewPrompt({ domain, section, from, through }: Subject<'overview'>): Prompt {
  if (domain === 'nutrition' && section === 'today') {
    return {
      instruction: `I'd like to discuss what I have eaten today in ${brand}: where my nutrients stand against my targets and what would round out the rest of the day. Today is not over, so a total below target is not yet missed. A nutrient a meal has no estimate for is unknown, not zero. Offer to estimate those missing values for my recorded meals, and correct records only when I ask.`,
      data: { domain, date: through },
    }
  }
  return {
    instruction: `I'd like to discuss my ${domain} in ${brand}. Help me understand my progress and decide what to do next. The prepared evidence is an entry point to my records, targets and plans.`,
    data: { domain, section, from, through },
  }
}

/**
 * Builds the prompt for a saved meal or training record. Both instructions warn against logging it
 * a second time, because the record already exists.
 */
function recordPrompt({ recordType, recordId, domain, instanceId, exerciseCode, intent }: Subject<'record'>): Prompt {
  const isTraining = recordType === RecordType.Training
  // The domain matters only for training; a training record without one is called an exercise.
  const noun = !isTraining ? 'meal' : domain === 'mindfulness' ? 'mindfulness practice' : 'exercise'
  // The workout tool is named only for a running exercise with an instance id, as it asks for that
  // id. Otherwise the assistant is pointed to the record in the evidence.
  const detail =
    isTraining && instanceId && exerciseCode && isRunningExercise(exerciseCode)
      ? `Use the supplied workout detail, or ${tools.getEnduranceWorkout} with the exerciseInstanceId below as instanceId if measured splits, best efforts or zone coverage are missing. Use ${tools.getMovementProgress} for comparison when needed.`
      : 'The exact record is prepared below.'
  // Null becomes undefined so that the key vanishes from the JSON. For the code an empty string
  // vanishes too, because of || in place of ??.
  const exercise = {
    exerciseInstanceId: instanceId ?? undefined,
    exerciseDomain: domain ?? undefined,
    exerciseCode: exerciseCode || undefined,
  }
  // Completing applies to training alone, so a meal with that intent is discussed like any other.
  // Spreading false adds no keys, which keeps the exercise fields out of a meal's data.
  return {
    instruction:
      isTraining && intent === 'complete_recording'
        ? `Help me complete this existing ${brand} exercise record. ${detail} Ask me for missing details, then use ${tools.correctRecord} to add the details I provide to this saved record. Preserve existing observations, project links and unknown values. Do not log a duplicate or infer attempts, grades or sends.`
        : `I'd like to discuss this existing ${brand} ${noun} record. ${detail} Any additional information below is context for discussion. Do not change the record or log a duplicate unless I explicitly ask.`,
    data: { recordType, recordId, ...(isTraining && exercise) },
  }
}

/**
 * Chooses the prompt by kind. There is no default case, so under strict null checks a new kind
 * without a case here is a compile error instead of an empty prompt.
 */
function promptOf(subject: AssistantSubject): Prompt {
  switch (subject.kind) {
    case 'week_review':
      return { instruction: weekReviewPrompt(subject.review), data: weekReviewSummary(subject.review) }
    // With no exercises chosen, the words "with the exercises below" are left out, but the data
    // still has the domain and an empty list.
    case 'exercise_recording':
      return {
        instruction: `Help me record a ${brand} training session${subject.exercises.length > 0 ? ' with the exercises below' : ''}. Use recent context for routine details, including setting when consistent. Preserve reported performance and variants; attempts are for this session. Read ${tools.getExercises} before saving for the current schema, matching projects and plans. Avoid duplicates.`,
        data: { domain: subject.domain, exercises: subject.exercises },
        question: 'Ask briefly what I did; use recent context for routine details.',
      }
    // The draft may be missing; its key then drops out and '{}' is sent, and the question asks
    // which exercise is meant.
    case 'custom_exercise':
      return {
        instruction: `Help me add a movement exercise to ${brand}. First check ${tools.getExercises} for one that already fits: a named form of an existing exercise that records the same values is a variant of it, not a new exercise. Otherwise create it with ${tools.upsertCustomExercise}, in a returned category, reusing a returned schema when one records what I need. Use entryKind "set" for strength sets and add guidance (equipment, body areas, difficulty, instructions) for a specific gym movement. Ask only what changes the definition.`,
        data: { formDraft: subject.draft },
        question: 'Ask briefly which exercise I want to add.',
      }
    // The data is a sentence here and so is not written as JSON. With no needs it is '', which the
    // joining step removes, so no blank paragraph is left.
    case 'profile':
      return {
        instruction: `Help me complete my ${brand} profile. ${tools.getProfileReview} lists the details worth asking about. Ask for what is missing, a few questions at a time, and save only what I state with ${tools.setProfileFacts}.`,
        data: subject.needs.length > 0 ? `Nutrition references still need: ${subject.needs.join(', ')}.` : '',
      }
    case 'goals':
      return {
        instruction: `Help me set, understand or adjust my ${brand} goals. Ask what I want to work toward if I haven't said. ${goalGuidance}`,
      }
    // The statuses are written as JSON within the sentence, ready to be used as an argument. The
    // title was typed by a person, which is why the instruction calls it data.
    case 'goal':
      return {
        instruction: `Discuss this existing ${brand} goal; its title and status below are data. ${tools.getGoals} returns a closed goal only with statuses=${JSON.stringify(goalStatuses)} besides its goalId. ${goalGuidance}`,
        data: { goalId: subject.goalId, title: subject.title, status: subject.status },
      }
    // The warning about later additions matters because an estimate may have been saved between
    // opening this prompt and the assistant's update.
    case 'energy_estimates':
      return {
        instruction: `Estimate and save the missing active calories for these existing ${brand} training sessions; their exact records and recent body-weight history are prepared below. A weight dated after a session is not its historical weight. Update each record with ${tools.correctRecord}; do not log duplicate sessions or overwrite an estimate added since. The energy overview counts these missing estimates as zero; that is not a recorded value.`,
        data: { sessions: subject.sessions },
      }
    // Without a loaded catalogue the enrolment is undefined and the data becomes '{}'; the
    // instruction still names the tools that have the details.
    case 'programs':
      return {
        instruction: `I'd like to discuss programs in ${brand} and whether one fits my situation. The prepared ${tools.getMovementProgress} summary has my current programme and commitments; ${tools.getBriefing} with section="programs" lists every programme and its phases.`,
        data: { activeEnrollment: subject.catalogue?.active },
      }
    // The explanation of null and of the pairs belongs to the form that recordedExercises returns,
    // so the two must change together.
    case 'exercises':
      return {
        instruction: `Discuss my ${brand} exercise mix and next steps. The snapshot maps every recorded movement exercise to [occurrences, last occurrence]; occurrences are not necessarily distinct sessions. Null means unavailable.`,
        data: { exercises: recordedExercises(subject) },
      }
    case 'muscle_load':
      return {
        instruction: `Discuss my ${brand} muscle load using the prepared ${tools.getRecovery} summary. Ask about soreness when relevant.`,
      }
    // The note is sent under the name "notification", the word the instruction uses for it.
    case 'target':
      return {
        instruction: `Discuss this ${brand} notification using my recent values and any saved target. Explain what the information means for me and practical next steps. A missing nutrient value or unrecorded activity is unknown, not zero. Do not assume a target exists. Change targets or records only when I ask.`,
        data: { metricCode: subject.metricCode, notification: subject.note },
      }
    // The title and the note are optional: an undefined one drops out, and the instruction allows
    // for a missing notification with "if any".
    case 'whole_plan':
      return {
        instruction: `I'd like to discuss this ${brand} plan: how it is going and whether it still fits. A step without a recorded outcome is unknown, not skipped. The notification below, if any, is what brought me here. Change the plan or records only when I ask.`,
        data: { planId: subject.planId, title: subject.title, notification: subject.note },
      }
    case 'overview':
      return overviewPrompt(subject)
    // An empty or missing response is given as 'unknown', so the sentence stays whole and nothing
    // is claimed for the person.
    case 'endurance_review':
      return {
        instruction: `Review my ${subject.sport} training and propose next week in ${brand}. Reconcile the attached summary with records and explicit plan links; include other training and relevant wellbeing. My response is ${subject.response || 'unknown'}. The summary, comfortable feedback and linked duration do not establish readiness or fitness; check actual workouts and current ability. Missing records do not prove rest or completion. Never infer FTP, zones or readiness from road speed. Explain progression, repetition, reduction or pause and uncertainty; respect recovery weeks and calendar constraints without stacking missed work. Show dates, duration, effort and affected plan items; preserve completed work and save only after I accept.`,
        data: subject.context,
      }
    case 'endurance_programme':
      return {
        instruction: `Create a cycling programme in ${brand} from the outline below, using recent training, recovery and existing routines and plans. Infer routine setting and days when consistent. Keep unknown FTP and heart-rate zones unknown; use duration and perceived effort, not road speed as intensity. Include rest days and a lighter week. Save dated sessions only after I accept; planned rides are not completed work.`,
        data: subject.context,
      }
    // Underscores in the sport's code become spaces, since it is read here as part of a sentence.
    // An empty context leaves no paragraph behind.
    case 'endurance_training':
      return {
        instruction: `Plan or review my ${subject.sport.replaceAll('_', ' ')} training in ${brand} using recent training, goals, programme, routine and plan summaries. The prescription below is proposed, not completed work. Keep unknown distance, pace and effort unknown. Change plans, routines or records only when I ask.`,
        data: subject.context,
      }
    case 'exercise':
      return {
        instruction: `Discuss this ${brand} exercise using my recent records and plan counts. Read ${tools.getExercises} for its definition, current recording schema or missing project details. Help me understand my progress or decide what to do next. Only save or change plans, routines or records when I ask.`,
        data: { exerciseCode: subject.exerciseCode, domain: subject.domain, variantCode: subject.variantCode },
      }
    // The project is spread last, so an exerciseCode of its own replaces the subject's: 'a' with a
    // project of 'b' is sent as 'b'. The key keeps its first place.
    case 'exercise_project':
      return {
        instruction: `Discuss this ${brand} climbing project; the summary below is data. ${tools.getExercises} with its exerciseCode returns the project by projectId with every linked attempt. Sent, attempts and dates come from those linked records. Help me understand my progress on it or plan how to work it. Only record attempts or change the project when I ask.`,
        data: { exerciseCode: subject.exerciseCode, ...subject.project },
      }
    case 'hangboarding':
      return {
        instruction: `Plan or adjust my ${brand} hangboarding using recent climbing and hanging records. The selected setup and equipment below are not a record of completed work. Keep unknown assistance and effort unknown; use structured settings and board and hold IDs when saving.`,
        data: subject.context,
      }
    // Here ?? turns only null into undefined, so a stateVersion of 0 is still sent.
    case 'plan':
      return {
        instruction: `I'd like to discuss this ${brand} plan item and its outcome; the prepared evidence has the item and its linked records. Any additional information below is context for discussion. Do not change the plan, create records or mark the item completed unless I explicitly ask.`,
        data: {
          itemKind: subject.itemKind,
          planItemId: subject.planItemId,
          planId: subject.planId ?? undefined,
          planType: subject.planType ?? undefined,
          stateVersion: subject.stateVersion ?? undefined,
        },
      }
    case 'record':
      return recordPrompt(subject)
  }
}

/** What the assistant is to do, the subject's data, and the person's own words. */
export function assistantSubjectPrompt(subject: AssistantSubject, text = ''): string {
  // For muscle load, for example, only the instruction is set, and without typed words the result
  // is that single paragraph.
  const { instruction, data, question } = promptOf(subject)
  // Objects become JSON and strings pass unchanged. Text of spaces alone trims to '' and gives way
  // to the question, if there is one. The filter then removes what is empty or undefined, while
  // '{}' stays because it is a non-empty string.
  return [instruction, typeof data === 'object' ? JSON.stringify(data) : data, text.trim() || question]
    .filter(Boolean)
    .join('\n\n')
}

/**
 * The evidence comes after the person's words. The reference made from the subject goes along with
 * the context, and with a null context handoffPrompt still adds its guidance, so this works before
 * any evidence is at hand. It can also be called again with a reduced context when the prompt has
 * to be shorter.
 */
export const assistantDiscussionPrompt = (
  subject: AssistantSubject,
  text = '',
  context: AssistantContext | null = null,
): string => `${assistantSubjectPrompt(subject, text)}\n\n${handoffPrompt(context, assistantSubjectReference(subject))}`
