import type { ShareScope } from '@/contract/social/shareScope'
import { SocialDomain } from '@/contract/social/social'

/** The domains of which a scope shares anything, in the order that every social screen keeps. */
export const sharedDomains = (scope: ShareScope): SocialDomain[] =>
  Object.values(SocialDomain).filter((domain) => scope[domain].history || scope[domain].targets)
