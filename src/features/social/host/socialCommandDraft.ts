import type { SocialCommand } from '@/contract/social/socialCommand'

type WithoutKey<Command> = Command extends unknown ? Omit<Command, 'idempotencyKey'> : never

/** A command as the screens give it; whoever sends it adds the key that its retries share. */
export type SocialCommandDraft = WithoutKey<SocialCommand>
