/** Whatever is at hand to hold, or to hang from a belt. */
export const anyWeight = ['weight_plate', 'dumbbell', 'kettlebell'] as const
