/*
 * Describes meditation and breathing exercises as two groups of plain data that share everything
 * but their category.
 */
import type { ExerciseGroup } from '../exerciseGroup'

/**
 * Force and mechanic are null and the muscle lists empty, as no movement is trained.
 */
const practice = {
  schema: 'mindfulness_practice',
  force: null,
  mechanic: null,
  level: 'beginner',
  primary: [],
  supporting: [],
  equipment: [],
} as const

/**
 * Only open_monitoring_meditation departs from the shared fields, with a higher level.
 */
export const mindfulness: readonly ExerciseGroup[] = [
  {
    category: 'meditation',
    ...practice,
    exercises: {
      meditation_session: {},
      guided_meditation: {},
      breath_awareness_meditation: {},
      body_scan_meditation: {},
      loving_kindness_meditation: {},
      mantra_meditation: {},
      walking_meditation: {},
      open_monitoring_meditation: { level: 'intermediate' },
    },
  },
  {
    category: 'breathwork',
    ...practice,
    exercises: {
      breathwork_session: {},
      diaphragmatic_breathing: {},
      coherent_breathing: {},
      box_breathing: {},
      four_seven_eight_breathing: {},
      alternate_nostril_breathing: {},
      physiological_sigh: {},
    },
  },
]
