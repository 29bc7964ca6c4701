/*
 * Runs the day-key functions and the date formatter as if the device stood far east, near and far
 * west of UTC, because results for a named zone must not shift with the device's own zone. Each
 * test in that group stubs `TZ` first and then compares whole lists of results. The window check
 * and the ordering of instants stand outside the group.
 */
import { afterEach, describe, expect, it, vi } from 'vitest'
import { addDays, formatZonedDate, formatZonedTime, recentDateWindow, weekStart, windowStart } from './dayKeys'
import { DateFormatter } from './dateFormatter'
import { compareInstants } from './instants'

// Without this, the last stubbed zone would leak into the tests that follow.
afterEach(() => vi.unstubAllEnvs())

// The second column is 12:00 on 10 March on the device's own clock. In Los Angeles the clocks go
// forward that morning, so noon is seven hours behind UTC, not eight.
describe.each([
  ['Pacific/Kiritimati', '2024-03-09T22:00:00.000Z'],
  ['Europe/Zurich', '2024-03-10T11:00:00.000Z'],
  ['America/Los_Angeles', '2024-03-10T19:00:00.000Z'],
])('on a device in %s', (deviceZone, localNoon) => {
  it('gives each instant its date and time in the asked zone', () => {
    vi.stubEnv('TZ', deviceZone)
    // The second text has a space and no offset, so it is read as UTC, not as device time. The
    // last two instants are an hour apart but both show 02:30, first at +02:00, then at +01:00.
    expect(
      [
        ['2024-03-05T23:30:00Z', 'Europe/Berlin'],
        ['2024-03-05 23:30:00', 'UTC'],
        // Both sides of the date line at one moment.
        ['2024-02-29T10:30:00Z', 'Pacific/Kiritimati'],
        ['2024-02-29T10:30:00Z', 'Pacific/Pago_Pago'],
        // The hour that a clock change repeats.
        ['2024-10-27T00:30:00Z', 'Europe/Zurich'],
        ['2024-10-27T01:30:00Z', 'Europe/Zurich'],
      ].map(([instant = '', zone]) => `${formatZonedDate(instant, zone)} ${formatZonedTime(instant, zone)}`),
    ).toEqual([
      '2024-03-06 00:30',
      '2024-03-05 23:30',
      '2024-03-01 00:30',
      '2024-02-28 23:30',
      '2024-10-27 02:30',
      '2024-10-27 02:30',
    ])
  })

  it('counts days across leap days, years and clock changes', () => {
    vi.stubEnv('TZ', deviceZone)
    expect([
      addDays('2024-02-28', 1),
      addDays('2024-03-01', -1),
      addDays('2023-12-31', 1),
      addDays('2024-03-30', 2),
      addDays('2024-10-28', -2),
    ]).toEqual(['2024-02-29', '2024-02-29', '2024-01-01', '2024-04-01', '2024-10-26'])
    // 10 March is a Sunday, weekday 7, so it goes back 1 - 7 = -6 days to the 4th; a Monday moves
    // by 0.
    expect(['2024-03-10', '2024-03-04', '2024-03-31'].map(weekStart)).toEqual([
      '2024-03-04',
      '2024-03-04',
      '2024-03-25',
    ])
    expect(windowStart('2024-03-10', 1)).toBe('2024-03-10')
    // 23:30 UTC is already 00:30 on 3 March in Berlin, and the default seven days include that
    // day, so the window begins six days earlier, across 29 February.
    expect(recentDateWindow('2024-03-02T23:30:00Z', 'Europe/Berlin')).toEqual({
      from: '2024-02-26',
      through: '2024-03-03',
    })
  })

  it('keeps a bare day on its own date', () => {
    vi.stubEnv('TZ', deviceZone)
    const dates = new DateFormatter(() => 'en')
    // Noon UTC on this day is 02:00 on 1 March in Kiritimati, so converting the bare day as an
    // instant would move it.
    expect(formatZonedDate('2024-02-29', 'Pacific/Kiritimati')).toBe('2024-02-29')
    expect(dates.date('2024-02-29', { dateStyle: 'medium', timeZone: 'Pacific/Kiritimati' })).toBe('29 Feb 2024')
    expect(dates.dateRange('2024-02-29', '2024-02-29')).toBe('29 Feb 2024')
    expect(dates.parse('2024-03-10').toISOString()).toBe(localNoon)
  })
})

// Zero and -3 fail the lower limit, 2.5 the test for a whole number.
it.each([0, -3, 2.5])('refuses a window of %s days', (days) => {
  expect(() => windowStart('2024-03-10', days)).toThrow('Window length must be a positive whole number.')
})

it('orders instants by time, whatever their offset; one that cannot be read comes first', () => {
  // In UTC these are 07:00, 08:00, unreadable and 08:00 again, all on 10 March. The two equal
  // times keep their given order because the sort is stable.
  const sorted = ['2024-03-10T09:00:00+02:00', '2024-03-10T08:00:00Z', 'soon', '2024-03-09T23:00:00-09:00'].sort(
    compareInstants,
  )
  expect(sorted).toEqual(['soon', '2024-03-10T09:00:00+02:00', '2024-03-10T08:00:00Z', '2024-03-09T23:00:00-09:00'])
})
