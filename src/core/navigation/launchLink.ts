import { resolveSharedLink } from '@/contract/sync/sharedLinks'
import type { NavigationDestination } from './navigationDestination'

/** The app's own link to one of its routes. */
export const appRouteLink = (route: string): string => `corvane://open?route=${encodeURIComponent(route)}`

type Reader = (segment: string) => NavigationDestination

const places: readonly (readonly [path: RegExp, read: Reader])[] = [
  [/^plan-items\/([^/]+)$/, (planItemId) => ({ kind: 'plan-item', planItemId })],
  [/^recipes\/([^/]+)$/, (recipeId) => ({ kind: 'recipe', recipeId })],
  [/^exercises\/([^/]+)$/, (exerciseCode) => ({ kind: 'exercise', exerciseCode })],
  [/^shopping$/, () => ({ kind: 'shopping' })],
  [/^days\/(\d{4}-\d{2}-\d{2})$/, (day) => ({ kind: 'plan-day', day })],
  [/^plans\/([^/]+)$/, (planId) => ({ kind: 'plan', planId })],
  [/^goals\/([^/]+)$/, (goalId) => ({ kind: 'goal', goalId })],
  [/^week-review$/, () => ({ kind: 'week-review' })],
  [/^current$/, () => ({ kind: 'current' })],
  [
    /^notifications(?:\/([^/]+))?$/,
    (notificationId) => ({ kind: 'notifications', notificationId: notificationId || null }),
  ],
]

/** The place in the app that a link from outside names, or null when it is none of ours. */
export function parseLaunchLink(url: string, apiBase: string): NavigationDestination | null {
  const route = resolveSharedLink(url, apiBase)
  if (route) return { kind: 'workspace', route }
  // Read as text: older web views take the host of an unknown scheme for a part of its path.
  const location = /^corvane:\/{1,3}([^?#]+)/i.exec(url)?.[1]
  if (location === undefined) return null
  for (const [path, read] of places) {
    const match = path.exec(location)
    if (!match) continue
    try {
      return read(decodeURIComponent(match[1] ?? ''))
    } catch {
      return null // a broken percent sequence
    }
  }
  return null
}
