// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { parse } from 'csv-parse/sync'
import { describe, expect, it, vi } from 'vitest'
import { ref } from 'vue'
import {
  type CycleDay,
  type CyclePeriod,
  type CyclePredictionReason,
  type CycleRead,
  defaultCyclePreferences,
} from '@/contract/records/cycle'
import { inBerlin } from '@tests/support/healthMetrics'
import { mountWithApp, setUpWithApp } from '@tests/support/mountWithApp'
import { csvAddress } from './cycleCsv'
import { changeOf, dayDraft, hasContent, periodDraft } from './cycleDrafts'
import { CyclePresenter } from './cyclePresenter'
import { type CyclePort, useCycleStore } from './cycleStore'
import CycleOverviewCard from './CycleOverviewCard.vue'
import CycleWorkspace from './CycleWorkspace.vue'
import CycleRecordingDialog from './dialogs/CycleRecordingDialog.vue'
import CycleCalendar from './page/CycleCalendar.vue'
import MonthCalendar from './page/MonthCalendar.vue'

/**
 * Two digits are needed for a valid ISO date, as in 2026-03-05.
 */
const march = (day: number) => `2026-03-${String(day).padStart(2, '0')}`
/**
 * The start day doubles as the record id, so period(1, 5) is removed as record 1. A null end
 * stands for a period without a recorded end.
 */
const period = (from: number, through: number | null, more: Partial<CyclePeriod> = {}): CyclePeriod => ({
  recordId: from,
  startedOn: march(from),
  endedOn: through === null ? null : march(through),
  startedOnLower: null,
  startedOnUpper: null,
  endedOnLower: null,
  endedOnUpper: null,
  flow: 'moderate',
  uncertaintyKind: 'exact',
  notes: null,
  ...more,
})
/**
 * Ids start above 100, which keeps them apart from those of the periods.
 */
const entry = (day: number, more: Partial<CycleDay> = {}): CycleDay => ({
  ...dayDraft(march(day)).details,
  recordId: 100 + day,
  notes: '',
  ...more,
})
/**
 * A tracked cycle on 31 March with nothing recorded or predicted, so each test states just the
 * parts it depends on.
 */
const cycleOf = (more: Partial<CycleRead>): CycleRead => ({
  today: march(31),
  trackingStatus: 'active',
  preferences: defaultCyclePreferences,
  factors: [],
  pregnancyProgram: false,
  dueDate: null,
  lastPeriod: null,
  periods: [],
  days: [],
  typicalCycleDays: null,
  typicalPeriodDays: null,
  cycleDay: null,
  completedCycles: [],
  cycleRange: null,
  prediction: null,
  predictionReason: null,
  symptomCounts: [],
  ...more,
})

// A period without an end marks its first day alone, so day 2 is bare. Day 12 is the last of the
// fertile window, and day 24 the first on which a period may start. Day 26 lies in that window
// too, but the recorded period replaces the expected one.
it.each([
  [1, ['Period']],
  [2, []],
  [5, ['Dates approximate', 'Spotting']],
  [12, ['Possibly fertile', 'Daily entry']],
  [24, ['Period expected']],
  [26, ['Period']],
  [28, []],
])('marks the day %s of March', (day, marks) => {
  const data = cycleOf({
    periods: [period(1, null), period(5, 6, { flow: 'spotting', uncertaintyKind: 'estimated_range' }), period(26, 26)],
    days: [entry(12)],
    prediction: {
      expectedOn: march(25),
      startWindow: { from: march(24), through: march(27) },
      periodWindow: null,
      fertileWindow: { from: march(10), through: march(12) },
      basis: 'history',
      cyclesUsed: 3,
    },
  })
  const label = new CyclePresenter(data, inBerlin).dayLabel(march(day))
  // Cutting at the year and dropping the first piece removes the date, whose own commas would
  // otherwise be taken for marks.
  expect(label.slice(label.indexOf('2026')).split(', ').slice(1)).toEqual(marks)
})

// Today is 31 March, so 13 February is 46 days ago and 14 February 45. With too little history the
// hint appears at 46 days but not at 45.
it.each<[CyclePredictionReason | null, number, boolean]>([
  ['outdated_history', 1, true],
  ['variable_cycles', 13, true],
  ['insufficient_history', 13, true],
  ['insufficient_history', 14, false],
  ['breastfeeding', 1, false],
  [null, 1, false],
])('names a possible pregnancy after %s with a last period on %s February: %s', (predictionReason, day, isNamed) => {
  const startedOn = `2026-02-${String(day).padStart(2, '0')}`
  const data = cycleOf({ predictionReason, lastPeriod: period(1, null, { startedOn }) })
  const card = mountWithApp(CycleOverviewCard, { props: { data, formatting: inBerlin } })
  expect(card.text().includes('can also mean a pregnancy')).toBe(isNamed)
})

describe('a gap in which a period seems to be missing', () => {
  // The length of 28 days is half of the gap of 56, as if one period were missing.
  const preferences = { ...defaultCyclePreferences, initialCycleDays: 28 }
  // The gap runs from 5 January to 2 March, 56 days later.
  const data = cycleOf({ preferences, openGaps: [{ startedOn: '2026-01-05', days: 56 }] })

  async function openPage() {
    // The answer to a write has no open gaps, so the question goes away once a write succeeds.
    const port = { read: async () => data, write: vi.fn<CyclePort['write']>(async () => cycleOf({})) }
    // Attached to the document because a test below looks for the dialog there.
    const page = mountWithApp(CycleWorkspace, { props: { port, formatting: inBerlin }, attachTo: document.body })
    await flushPromises()
    // A missing button is skipped without an error; the assertions that follow then fail instead.
    const press = async (name: string) => {
      await page
        .findAll('.inset button')
        .find((button) => button.text() === name)
        ?.trigger('click')
      await flushPromises()
    }
    return { page, port, press }
  }

  it('is asked about, and the answer is kept beside the other settings', async () => {
    const { page, port, press } = await openPage()
    expect(page.text()).toContain('56 days passed between your periods of 5 Jan 2026 and 2 Mar 2026')
    // The first answer fails, which must leave the question open so that it can be answered again.
    port.write.mockRejectedValueOnce(new Error('offline'))
    await press('Leave it out')
    expect(page.get('.inset [role=alert]').text()).toContain('could not be saved')
    await press('It was one long cycle')
    const answeredGaps = [{ startedOn: '2026-01-05', isCycle: true }]
    // The last call is the second answer. The whole preferences are sent with it, so the other
    // settings are not lost.
    expect(port.write.mock.lastCall?.[0]).toMatchObject({
      kind: 'settings',
      data: { preferences: { ...preferences, answeredGaps } },
    })
    expect(page.text()).not.toContain('Is a period missing?')
  })

  it('can be filled with the forgotten period, about where it was', async () => {
    const { press } = await openPage()
    await press('Add period')
    // 2 February is 28 days after 5 January.
    expect(document.querySelector<HTMLInputElement>('dialog[open] input[type=date]')?.value).toBe('2026-02-02')
  })
})

it('shows what the device knows while the cycle can’t be read, but exports only the whole history', async () => {
  const kept = cycleOf({ periods: [period(1, 5)], cycleDay: 31 })
  const port = { read: vi.fn<CyclePort['read']>().mockRejectedValueOnce(new Error('offline')), write: vi.fn() }
  // The spread copies the reference to the same mock, so changing port.read later also affects the
  // mounted page.
  const page = mountWithApp(CycleWorkspace, { props: { port: { ...port, kept: () => kept }, formatting: inBerlin } })
  await flushPromises()
  // The s flag lets the dot match line breaks, and the pattern also fixes the order: the failure
  // comes before the kept data.
  expect(page.text()).toMatch(/could not be loaded.*Cycle day 31/s)
  // The kept copy may be incomplete, so no download is offered from it.
  expect(page.find('[download]').exists()).toBe(false)
  port.read.mockResolvedValue(kept)
  // A changed key makes the page read again, this time with success.
  await page.setProps({ refreshKey: 'connected' })
  await flushPromises()
  expect(page.text()).not.toContain('could not be loaded')
  expect(page.find('[download]').exists()).toBe(true)
})

// The data is read once, for 10 March; later days come from the today property alone.
it('goes on with the day on a page that is left open, and names no next period that has passed', async () => {
  const startWindow = { from: march(9), through: march(11) }
  const prediction = {
    expectedOn: march(10),
    startWindow,
    periodWindow: null,
    fertileWindow: null,
    basis: 'history',
    cyclesUsed: 3,
  } as const
  const port = { read: async () => cycleOf({ today: march(10), cycleDay: 28, prediction }), write: vi.fn() }
  const page = mountWithApp(CycleWorkspace, { props: { port, formatting: inBerlin, today: march(10) } })
  await flushPromises()
  // The cycle day grows by one with each date. The start window ends on 11 March, so on the 12th
  // the prediction is no longer named.
  for (const [day, heading, isExpected] of [
    [10, 'Cycle day 28', true],
    [11, 'Cycle day 29', true],
    [12, 'Cycle day 30', false],
  ] as const) {
    await page.setProps({ today: march(day) })
    expect([page.text().includes(heading), page.text().includes('Next period expected')]).toEqual([true, isExpected])
  }
})

it('keeps the word on contraception below the fertile days', () => {
  const window = { from: march(10), through: march(12) }
  const prediction = {
    expectedOn: march(25),
    startWindow: window,
    periodWindow: null,
    basis: 'history',
    cyclesUsed: 3,
  } as const
  // The two calendars differ in nothing but the fertile window, so the window alone decides on the
  // warning.
  const calendarWith = (fertileWindow: typeof window | null) => {
    const cycle = new CyclePresenter(cycleOf({ prediction: { ...prediction, fertileWindow } }), inBerlin)
    return mountWithApp(CycleCalendar, { props: { cycle, modelValue: march(1) } }).text()
  }
  expect(calendarWith(window)).toContain('Do not use these estimates for contraception')
  expect(calendarWith(null)).not.toContain('contraception')
})

describe('the export', () => {
  const csvOf = (more: Partial<CycleRead>) => new CyclePresenter(cycleOf(more), inBerlin).csv
  // The byte order mark is stripped here; otherwise it would stick to the first header cell.
  const rowsOf = (more: Partial<CycleRead>): string[][] => parse(csvOf(more), { bom: true })

  it('is read back as it was recorded', () => {
    // Quotes, a comma and a line break are the characters that need quoting in CSV.
    const notes = 'She said "rest",\r\nso I did'
    const days = [
      entry(2, { symptoms: ['cramps', 'acne'], basalTemperatureC: 36.55, sexualActivity: false, dateUncertain: true }),
    ]
    // The flow that was not recorded must come out blank, while an explicit false must come out as
    // No.
    const [header, ...rows] = rowsOf({ periods: [period(1, null, { notes, flow: 'not_recorded' })], days })
    expect(header).toHaveLength(12)
    expect(rows).toEqual([
      ['Period', march(1), '', '', '', '', '', '', '', '', 'No', notes],
      ['Daily entry', march(2), '', '', 'Cramps, Spots', '', '', '36.55', '', 'No', 'Yes', ''],
    ])
  })

  // The leading apostrophe makes a spreadsheet take the cell as text. Blanks, tabs and line breaks
  // before the sign must not get around that.
  it.each(['=1+1', '+1', '@SUM(A1)', '  -1', '\n=1', '\tx', '\rx'])('keeps a spreadsheet from running %j', (notes) => {
    // Row 1 is the first after the header, and the note is the last column.
    expect(rowsOf({ days: [entry(1, { notes })] })[1]?.at(-1)).toBe(`'${notes}`)
  })

  // encodeURIComponent throws on a lone surrogate, so it has to be replaced by U+FFFD first.
  it('survives a note that ends in half a character', () => {
    expect(decodeURIComponent(csvAddress(csvOf({ days: [entry(1, { notes: '🌸\ud83c' })] })))).toContain('🌸\uFFFD')
  })
})

describe('saving', () => {
  // The stored history already holds an overlap and, below, two entries for one day. Such records
  // must stay editable.
  const [first, overlapping] = [period(1, 5), period(4, 6)]
  const twin = entry(2, { recordId: 7 })
  const stored = cycleOf({ periods: [first, overlapping], days: [entry(2), twin] })

  // Waits for the first read, since the checks compare a draft with the loaded records.
  async function loadedStore(version?: () => unknown) {
    const port = {
      read: vi.fn<CyclePort['read']>(async () => stored),
      write: vi.fn<CyclePort['write']>(async () => cycleOf({})),
    }
    const { result: store } = setUpWithApp(() => useCycleStore(port, inBerlin.text, version))
    await flushPromises()
    return { port, ...store }
  }

  // 5 March lies within stored periods and 7 March is the first day after them. The drafts made
  // from stored records keep their dates, so the existing overlap or double entry doesn't block
  // them.
  it.each([
    ['a new period within another', periodDraft(march(5)), 'cycle.overlap' as const],
    ['a period that keeps its dates', { ...periodDraft('', first), notes: 'Long' }, undefined],
    ['a period on the day after another', periodDraft(march(7)), undefined],
    ['a second entry of a day', dayDraft(march(2)), 'cycle.dayExists' as const],
    ['an entry that keeps its date', dayDraft('', twin), undefined],
  ])('checks %s before anything is sent', async (_name, draft, problem) => {
    const { port, save } = await loadedStore()
    // The run resolves to false for a refused change instead of throwing, and the write count
    // shows that nothing was sent.
    expect(await save.run(changeOf(draft))).toBe(!problem)
    expect(port.write).toHaveBeenCalledTimes(problem ? 0 : 1)
    expect(save.failure?.reason).toBe(problem && inBerlin.text(problem))
  })

  // The same id lets the receiver recognise a repeat if the first attempt did arrive.
  it('repeats a failed write under its id, and a changed one under another', async () => {
    const { port, save } = await loadedStore()
    port.write.mockRejectedValue(new Error('offline'))
    // The first two changes are equal and share an id; the third has another date and needs a new
    // one.
    for (const day of [20, 20, 21]) await save.run(changeOf(periodDraft(march(day))))
    const [id, repeated, changed] = port.write.mock.calls.map(([{ data }]) => data.requestId)
    expect([repeated === id, changed === id]).toEqual([true, false])
  })

  it('follows a change made elsewhere, but not while a write may be repeated', async () => {
    const version = ref(1)
    const { port, cycle, save } = await loadedStore(() => version.value)
    // The write may have been stored although its answer was lost, so it has to remain repeatable.
    port.write.mockRejectedValue(new Error('answer lost'))
    await save.run(changeOf(periodDraft(march(20))))
    port.read.mockResolvedValue(cycleOf({ periods: [period(20, null)] }))
    version.value = 2
    await flushPromises()
    // The new version is known by now, but the data on show is still that of the first read.
    expect(cycle.data).toEqual(stored)

    // Giving up the repeat releases the read that was held back.
    save.reset()
    await flushPromises()
    expect(cycle.data?.periods).toEqual([period(20, null)])
  })

  it('lets no read that began earlier hide what was saved', async () => {
    const { port, cycle, remove } = await loadedStore()
    // A placeholder until the promise below stores its resolver here, which happens synchronously.
    let answer = (_data: CycleRead) => {}
    // Keeps the read pending, so the test decides when the old data arrives.
    port.read.mockReturnValue(new Promise((resolve) => (answer = resolve)))
    const reading = cycle.reload()
    await remove.run(1)
    // The old data, with both periods, arrives after the removal was saved and must be ignored.
    answer(stored)
    await reading
    expect(cycle.data?.periods).toEqual([])
  })

  // False is an answer and differs from null, while a note of blanks says nothing.
  it('counts a plain “no” as the content of a day, but no blank note', () => {
    expect(hasContent({ ...dayDraft(march(1)), notes: ' ' })).toBe(false)
    expect(hasContent(dayDraft('', entry(1, { sexualActivity: false })))).toBe(true)
  })
})

// Starts on the 31st, a day that February lacks, so adding a month to the date as it stands would
// skip to March.
it('shows six weeks from a Monday, turns from 31 January to February, and follows the keys', async () => {
  const labels = { previousLabel: 'Previous', nextLabel: 'Next', todayLabel: 'Today', dayLabel: (date: string) => date }
  const calendar = mountWithApp(MonthCalendar, {
    props: { ...labels, modelValue: '2026-01-31', today: march(1), formatting: inBerlin },
  })
  const dates = () => calendar.findAll('[data-date]').map((day) => day.attributes('data-date'))
  // 1 January 2026 is a Thursday, so the grid begins on Monday, 29 December, and 6 × 7 gives 42
  // days.
  expect([dates().length, dates()[0]]).toEqual([42, '2025-12-29'])
  await calendar.get('[aria-label=Next]').trigger('click')
  expect(calendar.text()).toContain('February 2026')
  // One row down is seven days later: 27 February becomes 6 March, which turns the page.
  await calendar.get('[data-date="2026-02-27"]').trigger('keydown', { key: 'ArrowDown' })
  await flushPromises()
  expect(calendar.text()).toContain('March 2026')
  // The focus has to follow to the new day, or the next key would have no effect.
  expect(document.activeElement?.getAttribute('data-date')).toBe(march(6))
})

it('says of a removed period where it can be brought back, and of a day that it is gone for good', async () => {
  const { text } = inBerlin
  // Nothing is stored, as the wording of the question depends on the kind of record alone.
  const port: CyclePort = { read: async () => null, write: async () => null }
  const { result: store } = setUpWithApp(() => useCycleStore(port, text))
  const dialog = mountWithApp(CycleRecordingDialog, { props: { store, today: march(31), text } })
  // Presses remove in the open dialog and returns the text of the last open one, which is the
  // question on top of it.
  const question = async () => {
    await flushPromises()
    await dialog.get(`dialog[open] [aria-label="${text('cycle.remove')}"]`).trigger('click')
    return dialog.findAll('dialog[open]').at(-1)?.text()
  }
  dialog.vm.openPeriod(march(1), period(1, 5))
  expect(await question()).toContain(text('removal.bringBack'))
  dialog.vm.openDay(march(9), entry(9))
  expect(await question()).toContain(text('removal.forGood'))
})
