/*
 * Holds the links and introductions with which three sections lead a person further into the app.
 * It is plain data: titles and introductions are message keys, to be translated where they are
 * shown. The links of a section are reached through `explorationLinks`, which adds one that
 * depends on the person's profile, while the other constants are used as they are.
 */
import type { RouteLocationRaw } from 'vue-router'
import { paths } from '@/contract/sync/paths'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import type { ToneDomain } from '@/foundation/kit/layout/toneDomain'
import type { MessageKey } from '@/messages/messageKey'

export type ExplorationSection = 'today' | 'movement' | 'nutrition'

export interface ExplorationLink {
  readonly title: MessageKey
  readonly to: RouteLocationRaw
  readonly icon: NavigationIconName
  readonly domain: ToneDomain
}

export const chooseWorkoutLink = `${paths.workout}?choose=1`

export const introductions: Readonly<Record<ExplorationSection, MessageKey>> = {
  today: 'exploration.welcome',
  movement: 'exploration.movementBody',
  nutrition: 'exploration.nutritionBody',
}

export const firstSteps: readonly ExplorationLink[] = [
  { title: 'mealAssistant.add', to: paths.nutrition, icon: 'nutrition', domain: 'nutrition' },
  { title: 'exploration.recordExercise', to: paths.movement, icon: 'movement', domain: 'movement' },
]

/**
 * The `Record` type asks for every section, so a new one does not compile until it has its links
 * here and its text in `introductions`. Icon and domain are chosen separately: health, for
 * example, takes the tone of 'measurements'.
 */
const links: Readonly<Record<ExplorationSection, readonly ExplorationLink[]>> = {
  today: [
    { title: 'common.goals', to: paths.goals, icon: 'goals', domain: 'goals' },
    { title: 'common.plans', to: paths.plans, icon: 'plans', domain: 'plans' },
    { title: 'healthData.title', to: paths.health, icon: 'health', domain: 'measurements' },
    { title: 'common.mindfulness', to: paths.mindfulness, icon: 'mindfulness', domain: 'mindfulness' },
  ],
  movement: [
    { title: 'exploration.routinesTitle', to: paths.routines, icon: 'routines', domain: 'movement' },
    { title: 'exploration.exercisesTitle', to: paths.exercises, icon: 'exercises', domain: 'movement' },
    { title: 'exploration.programsTitle', to: paths.trainingProgrammes, icon: 'calendar', domain: 'movement' },
  ],
  nutrition: [
    { title: 'nutrition.tabs.meals', to: `${paths.nutrition}?section=meals`, icon: 'nutrition', domain: 'nutrition' },
    { title: 'common.nutrients', to: paths.nutrients, icon: 'nutrients', domain: 'nutrition' },
    { title: 'common.supplements', to: paths.supplements, icon: 'supplements', domain: 'nutrition' },
  ],
}

/**
 * Kept out of the table above because it is offered only under a condition.
 */
const completeProfile: ExplorationLink = {
  title: 'nutrition.completeProfile',
  to: `${paths.profile}#profile-completion`,
  icon: 'profile',
  domain: 'nutrition',
}

/**
 * Builds a new array on each call, so a caller may reorder it without changing the table. With
 * `needsNutritionProfile` set, 'nutrition' gives four links, the profile last; 'movement' still
 * gives its three, because the flag counts for nutrition alone.
 */
export const explorationLinks = (section: ExplorationSection, needsNutritionProfile: boolean): ExplorationLink[] => [
  ...links[section],
  ...(section === 'nutrition' && needsNutritionProfile ? [completeProfile] : []),
]
