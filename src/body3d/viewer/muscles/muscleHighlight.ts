export const muscleHighlightColor = '#D6814B'

/** The opacity of a muscle's highlight at levels 0 to 3. */
export const highlightOpacityLevels = [0, 0.25, 0.5, 1] as const

const [unknown, low, moderate, high] = highlightOpacityLevels
export const recoveryLevelOpacity = { unknown, low, moderate, high } as const
