/**
 * Names the two scope modes once, as runtime values and type.
 */
export const ScopeMode = { Following: 'following', Available: 'available' } as const
export type ScopeMode = (typeof ScopeMode)[keyof typeof ScopeMode]
