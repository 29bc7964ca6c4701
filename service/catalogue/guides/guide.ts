interface Coaching {
  readonly steps: readonly string[]
  readonly tips: readonly string[]
}

/** How an exercise is done, in both languages. */
export interface Guide {
  readonly en: Coaching
  readonly de: Coaching
}

/** By exercise code; a variant that is done differently has its own, under exercise.variant. */
export type Guides = Readonly<Record<string, Guide>>
