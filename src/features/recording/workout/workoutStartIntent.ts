/*
 * Turns the query of a link into a checked workout start, or undefined when the schema refuses it.
 * A loose request is put together first, and the schema alone judges it, so missing or malformed
 * values may pass through as undefined.
 */
import type { LocationQuery } from 'vue-router'
import { climbingTemplateStart } from '@/contract/programmes/climbingTemplates'
import { cutText } from '@/contract/records/cutText'
import { type WorkoutStartSource, WorkoutStartSourceSchema } from '@/contract/workouts/workoutCommand'

const longestTitle = 160

/** For a title that the app puts together: a longer one would have every command refused. */
export const workoutTitle = (words: string): string => cutText(words, longestTitle).trim()

type NameOf = (exerciseCode: string) => string

function askedSource(query: LocationQuery, nameOf: NameOf): unknown {
  const textOf = (key: string) => (typeof query[key] === 'string' ? query[key] : undefined)
  // Takes digits alone: '12' gives 12, while '-1', '1.5', an empty text or a repeated key give
  // undefined.
  const numberOf = (key: string) => (/^\d+$/.test(textOf(key) ?? '') ? Number(query[key]) : undefined)
  const [template, code, title, version] = [
    textOf('climbingSession'),
    textOf('builtInCode'),
    textOf('title'),
    numberOf('version'),
  ]
  const [templateId, routineId, planItemId] = ['climbingSessionId', 'routineId', 'planItemId'].map(numberOf)

  // The first match wins, so this order decides when a link names several things. An id of 0
  // counts as absent.
  if (template !== undefined) return climbingTemplateStart(template, title)
  if (templateId) return { kind: 'climbing_session', templateId, version }
  if (code !== undefined) return { kind: 'builtin', code, version }
  if (routineId) return { kind: 'routine', routineId, version }
  if (planItemId) return { kind: 'plan', planItemId, expectedStateVersion: numberOf('stateVersion') }

  // A repeated key comes as an array and a single one as a string; flat() evens them out.
  const codes = [query['exerciseCode']].flat().filter((value) => typeof value === 'string')
  // With two or more codes the variant is dropped, not put on each of them.
  const variant = codes.length === 1 ? textOf('variant') : undefined
  return {
    kind: 'exercises',
    title: title ?? workoutTitle(codes.map(nameOf).join(', ')),
    exercises: codes.map((exerciseCode) => ({ exerciseCode, ...(variant && { variant }) })),
  }
}

/** What a link to the workout asks to start. */
export const parseWorkoutStartIntent = (query: LocationQuery, nameOf: NameOf): WorkoutStartSource | undefined =>
  WorkoutStartSourceSchema.safeParse(askedSource(query, nameOf)).data
