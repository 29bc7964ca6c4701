import { SessionDomain } from '@/contract/records/timelineEntity'

/**
 * In the order in which the library lists them, and with them the hits of a search: the few runs, walks
 * and rows come before the hundreds of exercises whose names also hold their letters, then what needs no weights, then
 * what does: so somebody in a gym sees it without scrolling.
 */
export const categoryDomains = {
  running: SessionDomain.Movement,
  walking: SessionDomain.Movement,
  hiking: SessionDomain.Movement,
  rowing: SessionDomain.Movement,
  calisthenics: SessionDomain.Movement,
  strength: SessionDomain.Movement,
  cycling: SessionDomain.Movement,
  swimming: SessionDomain.Movement,
  open_water_swimming: SessionDomain.Movement,
  climbing: SessionDomain.Movement,
  conditioning: SessionDomain.Movement,
  mobility: SessionDomain.Movement,
  mind_body: SessionDomain.Movement,
  alpine: SessionDomain.Movement,
  snowshoeing: SessionDomain.Movement,
  skating: SessionDomain.Movement,
  kayaking: SessionDomain.Movement,
  canoeing: SessionDomain.Movement,
  stand_up_paddleboarding: SessionDomain.Movement,
  meditation: SessionDomain.Mindfulness,
  breathwork: SessionDomain.Mindfulness,
} as const
export type CategoryCode = keyof typeof categoryDomains
