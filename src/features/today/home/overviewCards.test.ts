/*
 * Checks the home cards against the real table and the English messages. It covers three things:
 * that the message keys resolve, that the choices come in the right order with the right flags,
 * and that a card code leads to the expected tone and surface classes.
 */
import { beforeAll, describe, expect, it } from 'vitest'
import { MovementVisualization } from '@/contract/records/movementVisualization'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { overviewCardContentKeys } from '@/foundation/kit/overview/overviewCardContent'
import {
  trainingStatusBands,
  trainingStatusCardTitles,
  trainingStatusSports,
} from '@/features/insights/status/trainingStatusCards'
import { overviewCardChoices, overviewCardRegistry } from './overviewCardRegistry'
import { overviewCardToneClass } from './overviewCardTone'

beforeAll(() => loadLocaleMessages('en'))

it('has a message for every card, band and sport', () => {
  const keys = [
    ...Object.values(overviewCardRegistry).map(({ title }) => title),
    ...Object.values(overviewCardContentKeys),
    ...Object.values(trainingStatusCardTitles),
    ...Object.values(trainingStatusBands),
    ...Object.values(trainingStatusSports).flatMap(({ label, method, linkText }) => [label, method, linkText]),
  ]
  // A key that comes back unchanged has no message. Comparing the list, not its length, names the
  // missing keys when the test fails.
  expect(keys.filter((key) => text(key) === key)).toEqual([])
})

describe('the cards on offer', () => {
  // 'priority_markers' is not in the table: it must be dropped although it is featured.
  const sections = [
    { code: 'sleep', featured: true },
    { code: 'priority_markers', featured: true },
    { code: 'care', featured: false },
  ]

  it('begin with the default ones and offer each known card once', () => {
    const choices = overviewCardChoices(sections, true, false)
    // Without the cycle six defaults remain; then comes 'care' from the sections, then
    // 'orientation' as the table's first card not yet listed.
    expect(choices.slice(0, 8).map(({ code }) => code)).toEqual([
      'next_plan',
      'energy_balance',
      'nutrients',
      'readiness',
      'sleep',
      'training_status',
      'care',
      'orientation',
    ])
    // The one card less is the cycle, which the last argument turns off.
    expect(choices).toHaveLength(Object.keys(overviewCardRegistry).length - 1)
    expect(choices.filter(({ featured }) => featured)).toEqual([
      { code: 'sleep', featured: true, defaultVisible: true },
    ])
  })

  it('include the cycle only for those who track it', () => {
    // No section names the cycle here, so it comes from the defaults alone.
    expect(overviewCardChoices([], false, true).find(({ code }) => code === 'cycle')?.defaultVisible).toBe(true)
  })
})

// 'sleep' has a tone apart from its wellbeing domain, 'stress' only a surface. 'last_session' has
// no surface of its own and falls back to movement, and the inherited name 'toString' gets no
// surface at all.
it.each([
  ['sleep', 'tone-sleep overview-surface surface-sleep'],
  ['stress', 'tone-wellbeing overview-surface surface-stress'],
  ['last_session', 'tone-movement overview-surface surface-movement'],
  [MovementVisualization.Running, 'tone-movement overview-surface surface-endurance'],
  ['toString', 'tone-other'],
])('shows the card %s as %s', (code, classes) => {
  expect(overviewCardToneClass(code)).toBe(classes)
})
