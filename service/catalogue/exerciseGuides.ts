/*
 * Merges the coaching guides of all movement families into one lookup from code to guide. Each
 * imported file contributes an object keyed by code, and the spreads lay these side by side. The
 * guidance code reads the result with an exercise code, or with a dotted code such as
 * 'front_lever.tuck' for a variant, and treats a code that has no entry as having no instructions.
 */
import { bentOverRowGuides } from './guides/bentOverRows'
import { bicepsGuides } from './guides/biceps'
import { calfGuides } from './guides/calves'
import { chestFlyGuides } from './guides/chestFlies'
import { chestPressGuides } from './guides/chestPresses'
import { conditioningGuides } from './guides/conditioning'
import { crunchGuides } from './guides/crunches'
import { deadliftAndBackExtensionGuides } from './guides/deadliftsAndBackExtensions'
import { dipGuides } from './guides/dips'
import { forearmAndNeckGuides } from './guides/forearmsAndNeck'
import type { Guides } from './guides/guide'
import { hipGuides } from './guides/hips'
import { legCurlAndExtensionGuides } from './guides/legCurlsAndExtensions'
import { lungeGuides } from './guides/lunges'
import { mindfulnessGuides } from './guides/mindfulness'
import { mobilityGuides } from './guides/mobility'
import { pulldownGuides } from './guides/pulldowns'
import { pullUpGuides } from './guides/pullUps'
import { pushUpGuides } from './guides/pushUps'
import { shoulderPullGuides } from './guides/shoulderPulls'
import { shoulderGuides } from './guides/shoulders'
import { sportGuides } from './guides/sports'
import { squatGuides } from './guides/squats'
import { supportedRowGuides } from './guides/supportedRows'
import { tricepsGuides } from './guides/triceps'
import { trunkGuides } from './guides/trunk'
import { waterAndSnowGuides } from './guides/waterAndSnow'
import { wholeBodyGuides } from './guides/wholeBody'

/**
 * Codes have to be unique across these objects. If two of them held the same code, the later
 * spread would silently replace the whole guide of the earlier one, steps and tips in both
 * languages, since nothing is merged below the top level.
 */
export const exerciseGuides: Guides = {
  ...squatGuides,
  ...lungeGuides,
  ...deadliftAndBackExtensionGuides,
  ...hipGuides,
  ...legCurlAndExtensionGuides,
  ...calfGuides,
  ...chestPressGuides,
  ...chestFlyGuides,
  ...pushUpGuides,
  ...dipGuides,
  ...shoulderGuides,
  ...shoulderPullGuides,
  ...bentOverRowGuides,
  ...supportedRowGuides,
  ...pulldownGuides,
  ...pullUpGuides,
  ...bicepsGuides,
  ...tricepsGuides,
  ...forearmAndNeckGuides,
  ...crunchGuides,
  ...trunkGuides,
  ...wholeBodyGuides,
  ...conditioningGuides,
  ...mobilityGuides,
  ...sportGuides,
  ...waterAndSnowGuides,
  ...mindfulnessGuides,
}
