import { expect, it } from 'vitest'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { at, startedWorkout } from '@tests/support/liveWorkout'
import { setTargets } from './exerciseCard'

await loadLocaleMessages('en')

function targetsOf(uppers: number[]) {
  const entries = uppers.map((upper) => ({ values: [], ranges: [{ fieldCode: 'weight', lower: 50, upper }] }))
  const { definitions, exercises, snapshot } = startedWorkout({
    kind: 'exercises',
    title: 'Gym',
    exercises: [{ exerciseCode: 'back_squat', prescription: { entries } }],
  })
  return setTargets({ definition: at(definitions), exercise: at(exercises), origin: at(snapshot), text })
}

it('says a range that all sets share once, and differing ones under their sets', () => {
  expect(targetsOf([60, 60])).toEqual({ headingNotes: { weight: 'Target: 50–60' }, hints: [[], []] })
  expect(targetsOf([60, 70])).toEqual({ headingNotes: {}, hints: [['Target 50 to 60 kg'], ['Target 50 to 70 kg']] })
})
