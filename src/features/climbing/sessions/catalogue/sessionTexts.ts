/*
 * Words a session entry for display: a card for the shelves, and figures, exercise lines, facts
 * and blocks for the details. The shape steers most of it, since an empty one means a session
 * without climbing, which gets no climb count, order or rests. The helpers for attempts and dose
 * are shared, so card and details agree. Everything is computed from the entry and the text
 * function, without any state.
 */
import { ClimbingOrder } from '@/contract/exercises/prescription'
import { ClimbingDiscipline } from '@/contract/programmes/climbingSessions'
import { type ClimbingTemplateItem, templateClimbCount } from '@/contract/programmes/climbingTemplates'
import { hangboardExerciseCode } from '@/contract/workouts/guidedExercises'
import { hangboardDose, presetOrFirst, presetText } from '@/features/climbing/hangboard/hangboardLibrary'
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'
import type { ActionIconName } from '@/foundation/kit/icons/actionIcons'
import { formatClock } from '@/foundation/timing/formatClock'
import type { ClimbingSessionCard } from './ClimbingSessionShelf.vue'
import { type ClimbingSessionEntry, templateText } from './sessionCatalogue'

/** One line of a session's exercises. The climbing itself has no icon. */
interface SessionPart {
  readonly icon?: ActionIconName
  readonly exerciseCode: string
  readonly name: string
  readonly dose: string
}

const isBouldering = ({ exerciseCode }: ClimbingSessionEntry) => exerciseCode === ClimbingDiscipline.Bouldering
/**
 * Equal ends give the bare number, so 3 to 3 reads 3 and not 3–3.
 */
const span = (first: number, last: number) => (first === last ? first : `${first}–${last}`)

/**
 * A code without a translation is still readable: its underscores become spaces.
 */
export const climbingExerciseName = (code: string, text: TextFunction): string =>
  textForCode(text, `exercise.names.${code}`) ?? code.replaceAll('_', ' ')

export const extraItems = ({ before = [], after = [] }: ClimbingSessionEntry): ClimbingTemplateItem[] => [
  ...before,
  ...after,
]

/**
 * One climb with an open number leaves the whole label undefined. [2, 3, 3] gives 2–3 and [3, 3]
 * gives 3. An empty shape has no smallest or largest number, so callers must not show the result
 * for one.
 */
function attemptsLabel({ shape }: ClimbingSessionEntry): number | string | undefined {
  const counts = shape.filter((count) => count !== null)
  return counts.length < shape.length ? undefined : span(Math.min(...counts), Math.max(...counts))
}

function climbingDose(entry: ClimbingSessionEntry, text: TextFunction): string {
  const count = attemptsLabel(entry)
  return text(isBouldering(entry) ? 'climbingSessions.prescriptionProblems' : 'climbingSessions.prescription', {
    count: templateClimbCount(entry),
    // Where the count is no number, `n` chooses the plural.
    attempts: text('movement.summary.attemptCount', { count: count ?? text('exercise.edit.unspecified'), n: 2 }),
  })
}

function itemPart(item: ClimbingTemplateItem, text: TextFunction): SessionPart {
  if (item.kind === 'hangboard') {
    const { id, title, settings } = presetOrFirst(item.routineId)
    // The preset's own title stands in where it has no translated one.
    const name = `${climbingExerciseName(hangboardExerciseCode, text)}: ${presetText(id, 'title', text) ?? title}`
    return { icon: 'hangboard', exerciseCode: hangboardExerciseCode, name, dose: hangboardDose(settings, text) }
  }
  const named = { exerciseCode: item.exerciseCode, name: climbingExerciseName(item.exerciseCode, text) }
  if (item.kind === 'time')
    return { ...named, icon: 'pace', dose: text('climbingSessions.minutes', { count: item.minutes }) }
  // Shared by the two kinds that are left, counted sets and timed holds, which differ only in
  // repetitions or seconds.
  const each = { sets: item.sets, rest: formatClock(item.restSeconds) }
  return item.kind === 'sets'
    ? {
        ...named,
        icon: 'dumbbell',
        dose: text('climbingSessions.setsDose', { ...each, repetitions: item.repetitions }),
      }
    : { ...named, icon: 'lap', dose: text('climbingSessions.holdDose', { ...each, seconds: item.seconds }) }
}

/**
 * Lines follow the order of training: exercises before the climbing, the climbing as a single
 * line, exercises after it.
 */
export function sessionParts(entry: ClimbingSessionEntry, text: TextFunction): SessionPart[] {
  const { exerciseCode, shape, before = [], after = [] } = entry
  // A function, so that the dose is worked out only when there are climbs to describe.
  const climbing = () => ({
    exerciseCode,
    name: climbingExerciseName(exerciseCode, text),
    dose: climbingDose(entry, text),
  })
  return [
    ...before.map((item) => itemPart(item, text)),
    ...(shape.length > 0 ? [climbing()] : []),
    ...after.map((item) => itemPart(item, text)),
  ]
}

function prescriptionText(entry: ClimbingSessionEntry, text: TextFunction): string {
  const count = extraItems(entry).length
  // Without climbs there is no dose, so the number of exercises stands in for it.
  if (entry.shape.length === 0) return text('climbingSessions.exerciseCount', { count })
  const dose = climbingDose(entry, text)
  return count > 0 ? text('climbingSessions.withExercises', { dose, count }) : dose
}

export function sessionCard(entry: ClimbingSessionEntry, text: TextFunction): ClimbingSessionCard {
  const { code, title, summary, focus, minutes, shape } = entry
  // The shape is left out when empty instead of being passed as an empty list. Icons appear once
  // each, in the order of the parts, and the climbing line adds none.
  return {
    code,
    title,
    summary,
    focus,
    focusLabel: text(`climbingSessions.focus.${focus}`),
    duration: text('climbingSessions.minutes', { count: minutes }),
    prescription: prescriptionText(entry, text),
    ...(shape.length > 0 && { shape }),
    icons: [...new Set(sessionParts(entry, text).flatMap(({ icon }) => icon ?? []))],
  }
}

export function sessionFigures(entry: ClimbingSessionEntry, text: TextFunction): { label: string; value: string }[] {
  const extras = extraItems(entry).length
  // Prepared in any case, but used below only if the shape holds climbs.
  const climbs = [
    {
      label: text(isBouldering(entry) ? 'exercise.climbing.problems' : 'exercise.climbing.routes'),
      value: String(templateClimbCount(entry)),
    },
    {
      label: text('climbingSessions.attemptsPerClimb'),
      value: String(attemptsLabel(entry) ?? text('exercise.edit.unspecified')),
    },
  ]
  return [
    { label: text('climbingSessions.duration'), value: text('climbingSessions.minutes', { count: entry.minutes }) },
    ...(entry.shape.length > 0 ? climbs : []),
    ...(extras > 0 ? [{ label: text('climbingSessions.exercises'), value: String(extras) }] : []),
  ]
}

/** What the shorter and the longer rest lie between. */
export const restNames = (order: ClimbingOrder | undefined) =>
  order === ClimbingOrder.Rounds ? (['climbRest', 'roundRest'] as const) : (['attemptRest', 'climbRest'] as const)

/**
 * An entry without an order reads as climb by climb, the same default that the rest names use.
 */
export const orderText = (order: ClimbingOrder | undefined, text: TextFunction): string =>
  text(order === ClimbingOrder.Rounds ? 'climbingSessions.orderRounds' : 'climbingSessions.orderByClimb')

export function sessionFacts(entry: ClimbingSessionEntry, text: TextFunction): { label: string; value: string }[] {
  // Off the wall there is no climbing grade, so the same text is shown as the effort, without
  // order or rests.
  if (entry.shape.length === 0) return [{ label: text('climbingSessions.effort'), value: entry.grade }]
  // The names depend on the order. In rounds the short rest lies between climbs and the long one
  // between rounds; otherwise they lie between attempts and between climbs.
  const [shorter, longer] = restNames(entry.order)
  return [
    { label: text('climbingSessions.grade'), value: entry.grade },
    { label: text('climbingSessions.order'), value: orderText(entry.order, text) },
    { label: text(`climbingSessions.${shorter}`), value: formatClock(entry.attemptRestSeconds) },
    { label: text(`climbingSessions.${longer}`), value: formatClock(entry.restSeconds) },
  ]
}

/** Empty for a session whose climbs are all alike. */
export function sessionStructure(entry: ClimbingSessionEntry, text: TextFunction) {
  // Own sessions end here too, as they are built as a single block.
  if (entry.blocks.length < 2) return []
  let climbed = 0
  // The index is raised by one because the block texts are keyed from block1.
  return entry.blocks.map(({ climbs: count, attempts }, index) => {
    // Must be read before the count is added. After a block of 4, the next one of 3 starts at 4 +
    // 1 and ends at 4 + 3, which gives 5–7.
    const range = span(climbed + 1, climbed + count)
    climbed += count
    return {
      title: text(isBouldering(entry) ? 'climbingSessions.blockProblems' : 'climbingSessions.blockRoutes', {
        count,
        range,
      }),
      detail: templateText(entry.code, `blocks.block${index + 1}`, text),
      fact: text('movement.summary.attemptCount', { count: attempts }),
    }
  })
}
