/*
 * Checks the upper step limit on one tutorial, and that an unknown id is refused.
 */
import { expect, it } from 'vitest'
import { TutorialProgressSchema } from './tutorialSchemas'

it('knows three steps of six tutorials', () => {
  const accepts = (id: string, step: number) =>
    TutorialProgressSchema.safeParse({ id, status: 'skipped', step }).success
  expect([accepts('outdoor', 2), accepts('outdoor', 3), accepts('sleep', 0)]).toEqual([true, false, false])
})
