/*
 * Defines which history and targets are shared in each domain, and how such scopes are checked and
 * compared. The plain scope schema checks the shape alone; the limited one adds size limits, and
 * the follow selection pairs two scopes and keeps history apart from targets. Nutrition has just
 * two flags and no codes, so the code that handles codes loops over the session domains, while the
 * code that handles flags loops over the share domains.
 */
import { z } from 'zod'
import { text } from '@/contract/records/textFormats'
import { sessionDomains } from '@/contract/records/timelineEntity'

export const FollowComponent = { History: 'history', Targets: 'targets' } as const
export type FollowComponent = (typeof FollowComponent)[keyof typeof FollowComponent]

export const socialCode = text(1, 80)

const ShareScopeComponentSchema = z.object({
  history: z.boolean(),
  targets: z.boolean(),
  categoryCodes: z.array(socialCode),
  exerciseCodes: z.array(socialCode),
})
export type ShareScopeComponent = z.infer<typeof ShareScopeComponentSchema>

export const ShareScopeSchema = z.object({
  nutrition: z.object({ history: z.boolean(), targets: z.boolean() }),
  movement: ShareScopeComponentSchema,
  mindfulness: ShareScopeComponentSchema,
})
export type ShareScope = z.infer<typeof ShareScopeSchema>

/**
 * Builds new objects and arrays on every call, so changing one empty scope leaves the others as
 * they were.
 */
export function emptyShareScope(): ShareScope {
  return {
    nutrition: { history: false, targets: false },
    movement: { history: false, targets: false, categoryCodes: [], exerciseCodes: [] },
    mindfulness: { history: false, targets: false, categoryCodes: [], exerciseCodes: [] },
  }
}

const shareDomains = ['nutrition', ...sessionDomains] as const
const codeLimits = { categoryCodes: 16, exerciseCodes: 64 } as const
const codeFields = ['categoryCodes', 'exerciseCodes'] as const

export const LimitedShareScopeSchema = ShareScopeSchema.superRefine((scope, context) => {
  // Runs across both fields and all session domains, because lists within their count limits can
  // still be too long together: 64 codes of 80 characters make 5120.
  let characters = 0
  for (const domain of sessionDomains) {
    for (const field of codeFields) {
      const codes = scope[domain][field]
      characters += codes.reduce((sum, code) => sum + code.length, 0)
      // The characters are added before this skip, so a list within its count limit still weighs
      // in the total.
      if (codes.length <= codeLimits[field]) continue
      context.addIssue({
        code: 'custom',
        path: [domain, field],
        message: `Select at most ${codeLimits[field]} ${field}; whole groups include their current and future exercises.`,
      })
    }
  }
  if (characters > 4000) {
    context.addIssue({
      code: 'custom',
      message: 'Selected category/exercise codes exceed 4000 characters. Select whole groups or fewer exact exercises.',
    })
  }
})

export const FollowSelectionSchema = z
  .object({ historyScope: ShareScopeSchema, targetScope: ShareScopeSchema })
  .superRefine(({ historyScope, targetScope }, context) => {
    for (const [name, scope] of Object.entries({ historyScope, targetScope })) {
      for (const domain of sessionDomains) {
        const { history, targets, categoryCodes, exerciseCodes } = scope[domain]
        // A component with either flag on may hold codes or none; one with both flags off must
        // hold none.
        if (history || targets || categoryCodes.length + exerciseCodes.length === 0) continue
        context.addIssue({
          code: 'custom',
          path: [name, domain],
          message: 'An inactive follow component must not contain selectors.',
        })
      }
    }
    for (const domain of shareDomains) {
      // The history scope may not switch on targets, nor the target scope history. A domain that
      // breaks both rules gets one issue.
      if (!historyScope[domain].targets && !targetScope[domain].history) continue
      context.addIssue({
        code: 'custom',
        path: [domain],
        message: 'History and target follow selections must remain separate.',
      })
    }
  })
export type FollowSelection = z.infer<typeof FollowSelectionSchema>

export const isShared = ({ history, targets }: ShareScope['nutrition']): boolean => history || targets

/** Those of which the history or the targets are shared. */
export const sharedDomains = (scope: ShareScope): (keyof ShareScope)[] =>
  shareDomains.filter((domain) => isShared(scope[domain]))

/**
 * Checks both directions, so order and repeats do not matter: a, b, a equals b, a. With a against
 * a, b the first check passes and the second fails.
 */
export const sameCodeSet = (a: readonly string[], b: readonly string[]): boolean =>
  a.every((code) => b.includes(code)) && b.every((code) => a.includes(code))

/**
 * Codes are compared even where both flags are off, so two inactive components with different
 * codes are not the same.
 */
export const sameShareScope = (a: ShareScope, b: ShareScope): boolean =>
  shareDomains.every((domain) => a[domain].history === b[domain].history && a[domain].targets === b[domain].targets) &&
  sessionDomains.every((domain) => codeFields.every((field) => sameCodeSet(a[domain][field], b[domain][field])))
