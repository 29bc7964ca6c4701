/*
 * Does the arithmetic of share scopes: merging lays an inherited scope under another, and the
 * difference takes it away again, leaving only what is added. Both ask first whether the inherited
 * components cover the part, because codes with fewer components do not stand in for it. Editing
 * builds on the difference, so an edited domain is stored without what is inherited. Inputs are
 * left unchanged.
 */
import { type SessionDomain, sessionDomains } from '@/contract/records/timelineEntity'
import type { ShareScope, ShareScopeComponent } from '@/contract/social/shareScope'
import type { SocialReadResponse } from '@/contract/social/socialReads'
import { jsonClone } from '@/foundation/storage/json'

export type ShareCatalogue = Omit<Extract<SocialReadResponse, { kind: 'catalogue' }>, 'kind'>
export type CatalogueExercise = ShareCatalogue['exercises'][number]
type Flags = ShareScope['nutrition']

const distinct = (codes: readonly string[]) => [...new Set(codes)]

/**
 * Returns a new list either way; adding a code that is present changes nothing.
 */
export const withCode = (codes: readonly string[], code: string, isOn: boolean): string[] =>
  isOn ? distinct([...codes, code]) : codes.filter((other) => other !== code)

export function fullShareScope({ categories }: Pick<ShareCatalogue, 'categories'>): ShareScope {
  // The exercise list stays empty because the categories already include their exercises.
  const whole = (domain: SessionDomain) => ({
    history: true,
    targets: true,
    categoryCodes: categories.filter((category) => category.domain === domain).map(({ code }) => code),
    exerciseCodes: [],
  })
  return { nutrition: { history: true, targets: true }, movement: whole('movement'), mindfulness: whole('mindfulness') }
}

export const exerciseInSharedCategory = (scope: ShareScope, { domain, categoryCode }: CatalogueExercise): boolean =>
  scope[domain].categoryCodes.includes(categoryCode)

/** Whether the inherited part has every component that the part has. Only then do its codes count for the part. */
export const scopeCoversDomain = (part: Flags, inherited?: Flags): boolean =>
  inherited !== undefined && (inherited.history || !part.history) && (inherited.targets || !part.targets)

export function mergeShareScopes(scope: ShareScope, inherited?: ShareScope): ShareScope {
  const merged = jsonClone(scope)
  if (!inherited) return merged
  for (const domain of ['nutrition', ...sessionDomains] as const) {
    // The flags are joined even where the codes below are not.
    merged[domain].history ||= inherited[domain].history
    merged[domain].targets ||= inherited[domain].targets
  }
  for (const domain of sessionDomains) {
    // If the scope has targets and the inherited one only history, taking over its codes would
    // show their targets as shared too.
    if (!scopeCoversDomain(scope[domain], inherited[domain])) continue
    for (const field of ['categoryCodes', 'exerciseCodes'] as const) {
      merged[domain][field] = distinct([...scope[domain][field], ...inherited[domain][field]])
    }
  }
  return merged
}

/** What a scope adds to the inherited one. */
export function shareScopeDifference(
  scope: ShareScope,
  inherited?: ShareScope,
  known: readonly CatalogueExercise[] = [],
): ShareScope {
  // Returns the very same object here, not a copy.
  if (!inherited) return scope
  // Codes left in the part need their flags beside them, even inherited ones. Adding cycling where
  // history is public keeps history true, or cycling would show nothing. Without codes, only a
  // flag that is new remains.
  const addedFlags = (domain: keyof ShareScope, hasOwnCodes = false): Flags => ({
    history: scope[domain].history && (hasOwnCodes || !inherited[domain].history),
    targets: scope[domain].targets && (hasOwnCodes || !inherited[domain].targets),
  })
  const added = (domain: SessionDomain): ShareScopeComponent => {
    const [part, given] = [scope[domain], inherited[domain]]
    const isCovered = scopeCoversDomain(part, given)
    // An exercise can be given by its own code or through its category. The second needs it among
    // the known ones; otherwise its code is kept.
    const isGiven = (code: string) =>
      given.exerciseCodes.includes(code) ||
      known.some((one) => one.code === code && one.domain === domain && exerciseInSharedCategory(inherited, one))
    const categoryCodes = part.categoryCodes.filter((code) => !(isCovered && given.categoryCodes.includes(code)))
    const exerciseCodes = part.exerciseCodes.filter((code) => !(isCovered && isGiven(code)))
    // The codes are filtered first, since whether any remain decides the flags.
    return { ...addedFlags(domain, categoryCodes.length + exerciseCodes.length > 0), categoryCodes, exerciseCodes }
  }
  return { nutrition: addedFlags('nutrition'), movement: added('movement'), mindfulness: added('mindfulness') }
}

export function editShareScopeDomain<Domain extends keyof ShareScope>(
  scope: ShareScope,
  domain: Domain,
  edit: (part: ShareScope[Domain]) => void,
  inherited?: ShareScope,
  known: readonly CatalogueExercise[] = [],
): ShareScope {
  const edited = jsonClone(scope)
  // The callback must change the part in place, as its return value is ignored.
  edit(edited[domain])
  // Only the edited domain is reduced; the others keep what they held, even if it repeats the
  // inherited scope.
  return { ...edited, [domain]: shareScopeDifference(edited, inherited, known)[domain] }
}
