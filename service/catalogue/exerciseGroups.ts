/*
 * Joins the exercise groups of each training area into one flat, read-only list. Every area file
 * supplies an array of groups, and the spreads put them one after another without nesting.
 */
import type { ExerciseGroup } from './exerciseGroup'
import { armsAndNeck } from './exercises/armsAndNeck'
import { back } from './exercises/back'
import { calves } from './exercises/calves'
import { chestAndPushUps } from './exercises/chestAndPushUps'
import { climbing } from './exercises/climbing'
import { conditioning } from './exercises/conditioning'
import { enduranceExercises } from './exercises/enduranceSports'
import { hipsAndHamstrings } from './exercises/hipsAndHamstrings'
import { mindfulness } from './exercises/mindfulness'
import { mobilityAndYoga } from './exercises/mobilityAndYoga'
import { shoulders } from './exercises/shoulders'
import { squatsAndLunges } from './exercises/squatsAndLunges'
import { trunk } from './exercises/trunk'
import { wholeBodyLifts } from './exercises/wholeBodyLifts'

/**
 * Groups stand in the order of these spreads, and inside an area in that area's own order. The
 * spread copies references only, so the list shares its group objects with the area arrays.
 */
export const exerciseGroups: readonly ExerciseGroup[] = [
  ...squatsAndLunges,
  ...hipsAndHamstrings,
  ...calves,
  ...chestAndPushUps,
  ...shoulders,
  ...back,
  ...armsAndNeck,
  ...trunk,
  ...wholeBodyLifts,
  ...conditioning,
  ...mobilityAndYoga,
  ...climbing,
  ...enduranceExercises,
  ...mindfulness,
]
