import type { ReactionKind } from '@/contract/social/social'

/** The app's own kudos have none: its mark stands for them. */
export const reactionGlyphs: Readonly<Record<ReactionKind, string | null>> = Object.freeze({
  lithmore: null,
  clap: '👏',
  muscle: '💪',
  fire: '🔥',
  star: '⭐',
  heart: '❤️',
  trophy: '🏆',
  runner: '🏃',
  bike: '🚴',
  sparkles: '✨',
})
