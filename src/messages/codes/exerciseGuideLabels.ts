/*
 * Maps the codes of an exercise's guidance to message keys. The keys are written out because some
 * differ from their codes in spelling.
 */
import type { BodyArea, ExerciseForce, ExerciseMechanic, ExperienceLevel } from '@/contract/exercises/guidance'
import type { MessageKey } from '../messageKey'

/**
 * The Record types ask for a key for every member of each union, so a code added to the contract
 * does not compile until it has a label here.
 */
export const exerciseGuideLabels: {
  readonly forces: Readonly<Record<ExerciseForce, MessageKey>>
  readonly mechanics: Readonly<Record<ExerciseMechanic, MessageKey>>
  /**
   * The codes use underscores and the keys capitals: upper_arms leads to
   * exerciseGuide.areas.upperArms, which joining prefix and code would not give.
   */
  readonly bodyAreas: Readonly<Record<BodyArea, MessageKey>>
  readonly difficulties: Readonly<Record<ExperienceLevel, MessageKey>>
} = {
  forces: {
    push: 'exerciseGuide.forces.push',
    pull: 'exerciseGuide.forces.pull',
    static: 'exerciseGuide.forces.static',
    dynamic: 'exerciseGuide.forces.dynamic',
  },
  mechanics: { compound: 'exerciseGuide.mechanics.compound', isolation: 'exerciseGuide.mechanics.isolation' },
  bodyAreas: {
    back: 'exerciseGuide.areas.back',
    chest: 'exerciseGuide.areas.chest',
    core: 'exerciseGuide.areas.core',
    shoulders: 'exerciseGuide.areas.shoulders',
    upper_arms: 'exerciseGuide.areas.upperArms',
    lower_arms: 'exerciseGuide.areas.lowerArms',
    upper_legs: 'exerciseGuide.areas.upperLegs',
    lower_legs: 'exerciseGuide.areas.lowerLegs',
    full_body: 'exerciseGuide.areas.fullBody',
  },
  difficulties: {
    beginner: 'exerciseGuide.difficulties.beginner',
    intermediate: 'exerciseGuide.difficulties.intermediate',
    advanced: 'exerciseGuide.difficulties.advanced',
  },
}
