/*
 * Calculates with share scopes: takes one component out, joins two, finds what two have in common,
 * and checks one before it is kept. The results are put together by byDomain, which empties a
 * movement or mindfulness area that is switched off or names no code. Whether a scope covers an
 * exercise is decided by lists, which works with groups rather than bare categories.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { type SessionDomain, sessionDomains } from '@/contract/records/timelineEntity'
import {
  emptyShareScope,
  type FollowComponent,
  isShared,
  type ShareScope,
  type ShareScopeComponent,
} from '@/contract/social/shareScope'
import { categoryDomains } from '../catalogue/categories'
import { Refusal } from '../http/refusal'
import { textOf } from '../wording/texts'

export type Exercises = ReadonlyMap<string, ExerciseDefinition>

const distinct = (codes: readonly string[]) => [...new Set(codes)]

/**
 * The four boat categories appear in scopes only under this group. groupsOf doesn't return
 * 'rowing' itself, so checkedScope refuses a scope that names it.
 */
const boatGroup = 'rowing_and_paddling'
const boatCategories = ['rowing', 'kayaking', 'canoeing', 'stand_up_paddleboarding']

/** The group that shares a category. A scope names at most 16, and sharing everything has to name them all. */
export const groupOf = (categoryCode: string): string =>
  boatCategories.includes(categoryCode) ? boatGroup : categoryCode

export const groupsOf = (domain: SessionDomain): string[] =>
  distinct(Object.entries(categoryDomains).flatMap(([code, own]) => (own === domain ? groupOf(code) : [])))

export const groupLabel = (locale: ContentLanguage, code: string): string =>
  textOf(locale, code === boatGroup ? 'social.rowingAndPaddling' : `exercise.categoryNames.${code}`)

/**
 * Looks at the codes alone; whether history or targets are shared is for the caller to check. A
 * kayaking exercise is covered by its own code or by 'rowing_and_paddling', an unknown exercise by
 * nothing.
 */
export const lists = (part: ShareScopeComponent, exercise: ExerciseDefinition | undefined): boolean =>
  exercise !== undefined &&
  (part.exerciseCodes.includes(exercise.code) || part.categoryCodes.includes(groupOf(exercise.categoryCode)))

function byDomain(
  nutrition: ShareScope['nutrition'],
  partOf: (domain: SessionDomain) => ShareScopeComponent,
): ShareScope {
  // Flags without codes and codes without flags both share nothing, so either becomes the empty
  // part. Nutrition has no codes and passes unchanged.
  const effective = (domain: SessionDomain) => {
    const part = partOf(domain)
    return isShared(part) && part.categoryCodes.length + part.exerciseCodes.length > 0
      ? part
      : emptyShareScope()[domain]
  }
  return { nutrition, movement: effective('movement'), mindfulness: effective('mindfulness') }
}

/** The history or the targets of a scope alone. */
export function componentOf(scope: ShareScope, component: FollowComponent): ShareScope {
  // The computed key overwrites one of the two false values: for 'history', a part that shares
  // both keeps history and loses targets.
  const flags = (part: ShareScope['nutrition']) => ({ history: false, targets: false, [component]: part[component] })
  return byDomain(flags(scope.nutrition), (domain) => ({ ...scope[domain], ...flags(scope[domain]) }))
}

/** Exact only within one component: joined with another's, a list of codes would count for both. */
export function union(a: ShareScope, b: ShareScope): ShareScope {
  // Joining the history of running with the targets of cycling would set both flags over both
  // codes, and so share the targets of running too.
  const flags = (domain: keyof ShareScope) => ({
    history: a[domain].history || b[domain].history,
    targets: a[domain].targets || b[domain].targets,
  })
  return byDomain(flags('nutrition'), (domain) => ({
    ...flags(domain),
    categoryCodes: distinct([...a[domain].categoryCodes, ...b[domain].categoryCodes]),
    exerciseCodes: distinct([...a[domain].exerciseCodes, ...b[domain].exerciseCodes]),
  }))
}

export function intersection(a: ShareScope, b: ShareScope, exercises: Exercises): ShareScope {
  // An exercise code stays if both scopes cover it, by code or by group. If one names
  // 'rowing_and_paddling' and the other a single rowing exercise, no group is left but that
  // exercise is.
  const flags = (domain: keyof ShareScope) => ({
    history: a[domain].history && b[domain].history,
    targets: a[domain].targets && b[domain].targets,
  })
  return byDomain(flags('nutrition'), (domain) => ({
    ...flags(domain),
    categoryCodes: a[domain].categoryCodes.filter((code) => b[domain].categoryCodes.includes(code)),
    exerciseCodes: distinct([...a[domain].exerciseCodes, ...b[domain].exerciseCodes]).filter((code) =>
      [a, b].every((scope) => lists(scope[domain], exercises.get(code))),
    ),
  }))
}

/** A scope as it is kept: the codes of an area that is switched off are dropped. */
export function checkedScope(scope: ShareScope, exercises: Exercises): ShareScope {
  // Areas that are switched off go unchecked, because their codes are dropped at the end anyway.
  for (const domain of sessionDomains.filter((candidate) => isShared(scope[candidate]))) {
    const { categoryCodes, exerciseCodes } = scope[domain]
    if (categoryCodes.length + exerciseCodes.length === 0) {
      throw new Refusal(422, 'Select at least one group or exercise for shared activity.')
    }
    if (!categoryCodes.every((code) => groupsOf(domain).includes(code))) {
      throw new Refusal(422, 'A selected activity group is unavailable.')
    }
    if (!exerciseCodes.every((code) => exercises.get(code)?.domain === domain)) {
      throw new Refusal(422, 'A selected exercise is unavailable.')
    }
  }
  // Joining with the empty scope adds nothing; it serves to remove duplicate codes and to pass the
  // scope through byDomain.
  return union(scope, emptyShareScope())
}
