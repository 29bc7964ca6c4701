/** Looks a message up by its key; a key without a message comes back as it is. A plural form follows `count`. */
export type TextFunction = (key: string, parameters?: Record<string, unknown>) => string
