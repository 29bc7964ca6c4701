/*
 * Defines what views and the tutorials store agree on: a fixed catalogue of topics, the state and
 * actions that views may use, and the injection keys that hand these down the component tree. The
 * catalogue says where a topic is offered and which page follows it, while progress is held apart
 * in the state and matched by id. Views read the state and change it through the methods.
 */
import { type Component, inject, type InjectionKey } from 'vue'
import { TutorialId, type TutorialProgress } from '@/contract/records/tutorials'
import { paths } from '@/contract/sync/paths'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import { ToneDomain } from '@/foundation/kit/layout/toneDomain'

/** The page that offers a tutorial. */
export type TutorialSection = 'today' | 'movement'

export interface WorkspaceTutorial {
  readonly id: TutorialId
  readonly section: TutorialSection
  readonly icon: NavigationIconName
  readonly tone: ToneDomain
  /** The page that the finished guide opens. */
  readonly route: string | null
}

/**
 * The order counts: the store filters this list, so topics are offered in the sequence written
 * here. A topic without a page to open has null as its route.
 */
export const workspaceTutorialCatalogue: readonly WorkspaceTutorial[] = Object.freeze([
  { id: TutorialId.Meal, section: 'today', icon: 'nutrition', tone: ToneDomain.Nutrition, route: paths.nutrition },
  { id: TutorialId.Exercise, section: 'today', icon: 'movement', tone: ToneDomain.Movement, route: paths.movement },
  { id: TutorialId.GoalsPlans, section: 'today', icon: 'goals', tone: ToneDomain.Plans, route: paths.goals },
  {
    id: TutorialId.Sharing,
    section: 'today',
    icon: 'people',
    tone: ToneDomain.Social,
    route: `${paths.social}/sharing`,
  },
  { id: TutorialId.Program, section: 'today', icon: 'programs', tone: ToneDomain.Care, route: paths.programs },
  { id: TutorialId.Outdoor, section: 'movement', icon: 'movement', tone: ToneDomain.Movement, route: null },
])

/** The person's tutorials, as views see them; the store behind it keeps the progress with the account. */
export interface WorkspaceTutorials {
  readonly state: {
    readonly progress: readonly TutorialProgress[]
    readonly ready: boolean
    readonly busy: boolean
    readonly error: boolean
    /**
     * The guide that is open, or null. In the store, opening a guide closes the catalogue and the
     * other way round, so the two are not set together.
     */
    readonly active: TutorialId | null
    readonly catalog: TutorialSection | 'all' | null
  }
  progress(id: TutorialId): TutorialProgress | undefined
  pending(section: TutorialSection): readonly WorkspaceTutorial[]
  start(id: TutorialId): void
  complete(id: TutorialId): Promise<boolean>
  skip(id: TutorialId): Promise<boolean>
  retry(): unknown
  overview(section?: TutorialSection | 'all'): void
  close(): void
}

export const workspaceTutorials: InjectionKey<WorkspaceTutorials> = Symbol('workspace-tutorials')

/**
 * Gives undefined where no ancestor provides the tutorials, so callers have to cope without them.
 * Passing the default explicitly also keeps Vue from warning about the missing injection.
 */
export function useWorkspaceTutorials(): WorkspaceTutorials | undefined {
  return inject(workspaceTutorials, undefined)
}

/** The sports to choose from in the tutorial of outdoor recording; takes `text` and emits `navigate`. */
export const tutorialSportLinks: InjectionKey<Component> = Symbol('tutorialSportLinks')
