/*
 * Works out how the tick box of a group or exercise stands, and what scope results from changing
 * it. The scope being edited holds only its own part, with the inherited scope laid under it for
 * display. Reading and changing both rely on the same coverage rule from the scope helpers, so a
 * tick that is shown as inherited is also not stored twice.
 */
import type { SessionDomain } from '@/contract/records/timelineEntity'
import { FollowComponent, isShared, type ShareScope } from '@/contract/social/shareScope'
import {
  type CatalogueExercise,
  editShareScopeDomain,
  exerciseInSharedCategory,
  mergeShareScopes,
  scopeCoversDomain,
  withCode,
} from './shareScopes'

export type CodeField = 'categoryCodes' | 'exerciseCodes'

export interface ScopeInEditor {
  readonly scope: ShareScope
  readonly inherited: ShareScope | undefined
  readonly known: readonly CatalogueExercise[]
}

export interface ScopeChoice {
  readonly ticked: boolean
  readonly locked: boolean
  /** Everyone sees all that ticking it would give, or only these components of it. */
  readonly publicly: 'wholly' | readonly FollowComponent[] | undefined
  readonly inGroup: boolean
}

/** How a group or an exercise stands in the editor. */
export function scopeChoice(
  { scope, inherited, known }: ScopeInEditor,
  domain: SessionDomain,
  field: CodeField,
  code: string,
): ScopeChoice {
  const shown = mergeShareScopes(scope, inherited)
  // An exercise missing from the known ones cannot be placed in a group, so only its own code can
  // tick it.
  const exercise = field === 'exerciseCodes' ? known.find((one) => one.code === code) : undefined
  const isInGroupOf = (other: ShareScope) => exercise !== undefined && exerciseInSharedCategory(other, exercise)
  const inGroup = isInGroupOf(shown)
  const ticked = inGroup || shown[domain][field].includes(code)
  // Nothing inherited gives this code, so only a ticked group can lock an exercise.
  if (!inherited || !(inherited[domain][field].includes(code) || isInGroupOf(inherited))) {
    return { ticked, inGroup, locked: inGroup, publicly: undefined }
  }
  // If the scope has history and targets but the inherited one only history, the code is not
  // covered: it stays open to a tick of its own, and `publicly` lists just history.
  const isCovered = scopeCoversDomain(scope[domain], inherited[domain])
  const components = Object.values(FollowComponent).filter((component) => inherited[domain][component])
  return { ticked, inGroup, locked: inGroup || isCovered, publicly: isCovered ? 'wholly' : components }
}

/** The first code of a domain that shows only inherited components brings these components with it. */
export function withScopeChoice(
  { scope, inherited, known }: ScopeInEditor,
  domain: SessionDomain,
  field: CodeField,
  code: string,
  isOn: boolean,
): ShareScope {
  function edit(part: ShareScope[SessionDomain]): void {
    // This must run before the code is added, because it looks at the part as it was. A part that
    // already shares something keeps its own components.
    if (isOn && inherited && !isShared(part)) {
      part.history = inherited[domain].history
      part.targets = inherited[domain].targets
    }
    part[field] = withCode(part[field], code, isOn)
  }
  return editShareScopeDomain(scope, domain, edit, inherited, known)
}
