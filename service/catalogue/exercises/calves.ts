/*
 * Holds the calf raises as plain data in two groups, one worked with the body's own weight and one
 * with added load. Both spread the same base, so force, mechanic, level and muscles are written
 * once, and an entry carries fields only where it needs its own.
 */
import type { ExerciseGroup } from '../exerciseGroup'
import { withOwnBody, withWeights } from './trainingKinds'

/** Straight knees load the outer calf muscle first, bent ones the deep soleus. */
const calfRaise = {
  force: 'push',
  mechanic: 'isolation',
  level: 'beginner',
  primary: ['gastrocnemius'],
  supporting: ['soleus'],
} as const

/**
 * `equipment` is an empty list in the first group but null in the second, so don't fold the two
 * into one value. seated_calf_raise swaps both muscle lists, because replacing `primary` alone
 * would leave soleus in both.
 */
export const calves: readonly ExerciseGroup[] = [
  {
    ...withOwnBody,
    ...calfRaise,
    equipment: [],
    exercises: {
      calf_raise: { motion: 'standing-calf-raise' },
      standing_calf_raise: { equipment: ['box'], motion: 'standing-calf-raise' },
      single_leg_standing_calf_raise: { equipment: ['box'] },
    },
  },
  {
    ...withWeights,
    ...calfRaise,
    equipment: null,
    exercises: {
      standing_calf_raise_machine: {},
      single_leg_standing_calf_raise_machine: {},
      calf_extension_machine: {},
      calf_press_machine: { equipment: ['leg_press'] },
      standing_calf_raise_smith: { equipment: ['smith_machine'] },
      standing_calf_raise_barbell: { level: 'intermediate', equipment: ['barbell', 'squat_rack'] },
      single_leg_standing_calf_raise_barbell: { level: 'intermediate', equipment: ['barbell', 'squat_rack'] },
      standing_calf_raise_dumbbell: { equipment: ['dumbbell'], motion: 'dumbbell-calf-raise' },
      single_leg_standing_calf_raise_dumbbell: { equipment: ['dumbbell'] },
      seated_calf_raise: { primary: ['soleus'], supporting: ['gastrocnemius'] },
    },
  },
]
