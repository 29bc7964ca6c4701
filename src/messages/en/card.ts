/*
 * Supplies English unit names for values shown on cards, and the name shown for the workspace as a
 * source.
 */
import type { MessageTree } from '../messageTree'

/**
 * Countable units have separate singular and plural keys, such as `rep` and `reps`, so the choice
 * of form is made by whoever picks the key. Abbreviations such as `tbsp` and `kcal_day` have one
 * form for any amount, and `score` reads as "points".
 */
export const card = {
  ui: {
    value: {
      unit: {
        serving: 'serving',
        servings: 'servings',
        piece: 'piece',
        pieces: 'pieces',
        rep: 'rep',
        reps: 'reps',
        tablet: 'tablet',
        tablets: 'tablets',
        capsule: 'capsule',
        capsules: 'capsules',
        drop: 'drop',
        drops: 'drops',
        spray: 'spray',
        sprays: 'sprays',
        dose: 'dose',
        doses: 'doses',
        score: 'points',
        value: 'value',
        kcal_day: 'kcal/day',
        tbsp: 'tbsp',
        tsp: 'tsp',
      },
    },
  },
  source: {
    workspace: 'Zorvel Health',
  },
} satisfies MessageTree
