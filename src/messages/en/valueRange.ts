/*
 * English patterns that wrap an already formatted value, with its bounds or its unit where needed.
 */
import type { MessageTree } from '../messageTree'

/**
 * `readMessage` inserts values as they are, so rounding belongs to the caller.
 */
export const valueRange = {
  approximate: 'about {value}',
  exact: '{value}',
  estimated: '{value}, plausibly {lower} to {upper} {unit}',
  deficit: '{amount} deficit',
  surplus: '{amount} surplus',
} satisfies MessageTree
