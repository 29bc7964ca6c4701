import type { ShareScope } from '@/contract/social/shareScope'
import type { SocialProfile } from '@/contract/social/social'
import type { SocialPort } from '../host/socialHost'
import { isAnswer, readOn } from '../host/socialSession'

export interface PrivateShare {
  readonly recipient: SocialProfile
  readonly scope: ShareScope
}

/** All that the person shares with chosen people: the settings hold a page of it. */
export async function readPrivateShares(port: SocialPort, signal: AbortSignal): Promise<readonly PrivateShare[]> {
  const shares: PrivateShare[] = []
  let cursor: string | null = null
  const readPage = async () => {
    const answer = await port.read({ op: 'settings', cursor: cursor ?? undefined }, signal)
    if (!isAnswer(answer, 'settings')) return
    shares.push(...answer.privateShares)
    cursor = answer.nextCursor
  }
  await readPage()
  await readOn(() => cursor, readPage)
  return shares
}

/** What somebody sees by their private share, if they have one. */
export const heldScopeOf = (
  shares: readonly PrivateShare[] | null | undefined,
  profile: SocialProfile | null,
): ShareScope | undefined => shares?.find(({ recipient }) => recipient.profileRef === profile?.profileRef)?.scope
