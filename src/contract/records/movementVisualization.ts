/**
 * Lists the visualizations that can be chosen, as constants and as a union of their values.
 */
export const MovementVisualization = {
  Targets: 'targets',
  Activity: 'activity',
  ExerciseProgress: 'exercise_progress',
  Strength: 'strength',
  Running: 'running',
  ClimbingGrades: 'climbing_grades',
  ClimbingProjects: 'climbing_projects',
  Hangboard: 'hangboard',
} as const
export type MovementVisualization = (typeof MovementVisualization)[keyof typeof MovementVisualization]
/**
 * Frozen because importers share this one array; it follows the key order above.
 */
export const movementVisualizations = Object.freeze(Object.values(MovementVisualization))
