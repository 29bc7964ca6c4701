import { beforeAll, expect, it } from 'vitest'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { Formatter } from '@/foundation/formatting/formatter'
import { formatTrainingStatusAmount, hasTrainingStatusCard } from './trainingStatusCards'

beforeAll(() => loadLocaleMessages('en'))
const formatting = new Formatter(
  () => 'en',
  text,
  (_code, fallback) => fallback,
)

it('scales training amounts, with a fraction where it matters', () => {
  expect(formatTrainingStatusAmount('endurance', 90, formatting)).toBe('1.5')
  expect(formatTrainingStatusAmount('endurance', 600, formatting)).toBe('10')
  expect(formatTrainingStatusAmount('strength', 10.4, formatting)).toBe('10')
  expect(formatTrainingStatusAmount('climbing', 0, formatting)).toBe('0')
})

it('shows a training card once its own kind has sessions or progress', () => {
  const status = {
    statuses: [
      { kind: 'strength' as const, activity: { sessions: 2 }, progress: null },
      { kind: 'climbing' as const, activity: { sessions: 0 }, progress: null },
    ],
  }
  const codes = ['training_status', 'strength_status', 'climbing_status', 'sleep']
  expect(codes.filter((code) => hasTrainingStatusCard(status, code))).toEqual(['training_status', 'strength_status'])
  expect(hasTrainingStatusCard(null, 'training_status')).toBe(false)
})
