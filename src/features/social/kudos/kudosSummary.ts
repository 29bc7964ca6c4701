/*
 * Derives a new kudos summary, leaving the given one untouched, by subtracting the person's former
 * reaction before adding the new one.
 */
import { type KudosSummary, type ReactionKind, reactionKinds } from '@/contract/social/social'

const [plainKudos] = reactionKinds

/** The summary after the person's own reaction became `kind`, or was taken back. */
export function updateKudos(summary: KudosSummary, kind: ReactionKind | null): KudosSummary {
  const counts = new Map(summary.kinds?.map((entry) => [entry.kind, entry.count]))
  if (summary.mine) {
    const previous = summary.mineKind ?? plainKudos
    counts.set(previous, (counts.get(previous) ?? 1) - 1)
  }
  // Clap 2 and fire 1, switched from clap to fire, become clap 1 and fire 2, while the total stays
  // at 3.
  if (kind) counts.set(kind, Math.max(0, counts.get(kind) ?? 0) + 1)
  return {
    count: Math.max(0, summary.count + (kind ? 1 : 0) - (summary.mine ? 1 : 0)),
    mine: kind !== null,
    mineKind: kind,
    kinds: [...counts].filter(([, count]) => count > 0).map(([reaction, count]) => ({ kind: reaction, count })),
  }
}
