import { SessionDomain } from '@/contract/records/timelineEntity'

/** In the order in which the library lists them. */
export const categoryDomains = {
  strength: SessionDomain.Movement,
  calisthenics: SessionDomain.Movement,
  climbing: SessionDomain.Movement,
  running: SessionDomain.Movement,
  walking: SessionDomain.Movement,
  hiking: SessionDomain.Movement,
  cycling: SessionDomain.Movement,
  swimming: SessionDomain.Movement,
  open_water_swimming: SessionDomain.Movement,
  conditioning: SessionDomain.Movement,
  mobility: SessionDomain.Movement,
  mind_body: SessionDomain.Movement,
  alpine: SessionDomain.Movement,
  snowshoeing: SessionDomain.Movement,
  skating: SessionDomain.Movement,
  rowing: SessionDomain.Movement,
  kayaking: SessionDomain.Movement,
  canoeing: SessionDomain.Movement,
  stand_up_paddleboarding: SessionDomain.Movement,
  meditation: SessionDomain.Mindfulness,
  breathwork: SessionDomain.Mindfulness,
} as const
export type CategoryCode = keyof typeof categoryDomains
