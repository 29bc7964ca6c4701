/*
 * Checks how a schedule and a recurrence rule unfold into dates. The cases pin the counting of
 * weeks and months, the default horizon, the caller's window and each refusal.
 */
import { describe, expect, it } from 'vitest'
import { expandRecurrence } from './recurrence'

type Arguments = Parameters<typeof expandRecurrence>
/**
 * The time is the same for each session, so only dates are compared.
 */
const datesFrom = (date: string, recurrence: Arguments[1], window?: Arguments[2]) =>
  expandRecurrence({ date, time: '18:30' }, recurrence, window).map((session) => session.date)

describe('repeated sessions', () => {
  it('are a single one without a recurrence', () => {
    const scheduledFor = { date: '2025-01-06', time: '18:30' }
    // Without a rule the window has no effect: the session of 2025 is returned although the window
    // begins in 2026.
    expect(expandRecurrence(scheduledFor, undefined, { from: '2026-01-01' })).toEqual([scheduledFor])
    expect(() => expandRecurrence({ date: '2025-01-06', time: '6:30' })).toThrow('Use local HH:MM.')
  })

  it('count weeks from the Monday of the first one', () => {
    const everySecondWeek = datesFrom('2025-01-06', { frequency: 'weekly', interval: 2, weekdays: [1, 3] })
    expect(everySecondWeek.slice(0, 4)).toEqual(['2025-01-06', '2025-01-08', '2025-01-20', '2025-01-22'])
    // The default horizon is 366 days after the start, and that last day is included.
    expect(everySecondWeek.at(-1)).toBe('2026-01-07')
    const firstMonday = (interval: number) =>
      datesFrom('2025-01-08', { frequency: 'weekly', interval, weekdays: [1] })[0]
    // Wednesday 8 January lies in week 0, whose Monday is already past. The Monday after it opens
    // week 1, which an interval of 2 skips in favour of the 20th.
    expect([firstMonday(1), firstMonday(2)]).toEqual(['2025-01-13', '2025-01-20'])
  })

  it('take the last day of a month that is too short', () => {
    expect(datesFrom('2024-01-31', { frequency: 'monthly', until: '2024-04-30' })).toEqual([
      '2024-01-31',
      '2024-02-29',
      '2024-03-31',
      '2024-04-30',
    ])
    // The horizon here reaches 1 March 2025, so the shortened anniversary still falls inside.
    expect(datesFrom('2024-02-29', { frequency: 'yearly' })).toEqual(['2024-02-29', '2025-02-28'])
  })

  it('end after a year, or where the caller says', () => {
    // Offsets 0 to 366 are both included, hence 367.
    expect(datesFrom('2025-01-06', { frequency: 'daily' })).toHaveLength(367)
    expect(datesFrom('2025-01-06', { frequency: 'daily', until: '2025-01-06' })).toHaveLength(1)
    const alternateDays = { frequency: 'daily', interval: 2 } as const
    // Alternate days are counted from the start and not from the window: the 7th is offset 1 and
    // drops out.
    expect(datesFrom('2025-01-06', alternateDays, { from: '2025-01-07', through: '2025-01-10' })).toEqual([
      '2025-01-08',
      '2025-01-10',
    ])
    expect(datesFrom('2025-01-06', alternateDays, { from: '2027-01-01' })).toEqual([])
  })

  it('are refused when there are none or too many', () => {
    const never: Arguments[1] = { frequency: 'weekly', weekdays: [5], until: '2025-01-08' }
    expect(() => datesFrom('2025-01-07', never)).toThrow('Choose a weekday that falls within the selected dates.')
    // Even an empty window turns the refusal into an empty list.
    expect(datesFrom('2025-01-07', never, {})).toEqual([])
    expect(() => datesFrom('2025-01-07', { frequency: 'daily', until: '2025-01-06' })).toThrow(
      'The end date must follow the start date.',
    )
    expect(() => datesFrom('2025-01-07', { frequency: 'daily' }, { through: '2027-01-07' })).toThrow(
      'Request at most 400 sessions at once.',
    )
    // A yearly rule would yield few sessions, yet the 4017 days to be walked exceed the limit of
    // 3660.
    expect(() => datesFrom('2025-01-07', { frequency: 'yearly' }, { through: '2036-01-07' })).toThrow(
      'Request at most ten years of sessions at once.',
    )
    expect(() => datesFrom('2025-01-07', { frequency: 'weekly', weekdays: [2, 2] })).toThrow(
      'Choose each weekday only once; Monday is 1.',
    )
  })
})
