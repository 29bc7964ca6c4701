/** Sets with a weight, from the barbell to the machine. */
export const withWeights = { category: 'strength', schema: 'strength_set' } as const

/** Sets against a band or straps, whose resistance has no weight to write down. */
export const withoutScale = { category: 'strength', schema: 'bodyweight_set' } as const

export const withOwnBody = { category: 'calisthenics', schema: 'bodyweight_set' } as const
