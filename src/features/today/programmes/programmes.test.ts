/*
 * Checks the programme rules against a real template, and the enrolment store against a mocked
 * port. The rule tests call plain functions with fixed dates and a fixed time zone. The store
 * tests share `enrollment`, which hands out a store that has already loaded, and then change what
 * the port answers to play a change elsewhere or a lost connection.
 */
import { describe, expect, it, vi } from 'vitest'
import type { ProgramEnrollmentUpdate } from '@/contract/programmes/enrolment'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { findProgramme } from '@/foundation/planning/trainingPlanTemplate'
import { type Program, ProgramEnrollmentStore } from './programEnrollmentStore'
import { nextBlock, nextBlockStart, programmeMatchesFilters, type ProgrammePlan } from './programmeRules'

const { text } = englishFormatting

// Each row overrides one or two of the empty filters. The first passes on the 3 alone, as 5 is out
// of range. The third shows that the goal is compared, not the id, which does contain the word.
it.each([
  [{ days: [3, 5] }, true],
  [{ days: [4] }, false],
  [{ goals: ['strength'] }, false],
  [{ equipment: ['dumbbell'], difficulty: ['beginner'] }, true],
  [{ equipment: ['no_equipment'] }, false],
])('a dumbbell programme of two or three days passes %j: %s', (filters, passes) => {
  const programme = findProgramme('express_strength')
  expect(
    programme && programmeMatchesFilters(programme, { goals: [], difficulty: [], equipment: [], days: [], ...filters }),
  ).toBe(passes)
})

it('follows a demanding block with four light weeks, two days after its last session', () => {
  const light = nextBlock('express_strength', 'comfortable', text).weeks.map(({ sessions }) => sessions)
  // Makes sure that the first and last weeks differ; otherwise the next check could pass without
  // any week having been replaced.
  expect(light[0]).not.toEqual(light[3])
  expect(nextBlock('express_strength', 'demanding', text).weeks.map(({ sessions }) => sessions)).toEqual(
    Array(4).fill(light[3]),
  )

  const session = { planItemId: 1, title: '', hasRecording: false, substituted: false }
  // The cancelled session is the later one. If it counted, the first start would be 29 March.
  const sessions: ProgrammePlan['sessions'] = [
    { ...session, status: 'pending', scheduledAt: '2026-03-20T23:30:00Z' },
    { ...session, status: 'cancelled', scheduledAt: '2026-03-27T10:00:00Z' },
  ]
  // The first `now` lies before the last session, so the session decides; the second lies after it
  // and decides itself.
  const starts = ['2026-03-16T10:00:00Z', '2026-04-01T10:00:00Z'].map((now) =>
    nextBlockStart({ sessions }, now, 'Europe/Berlin'),
  )
  expect(starts).toEqual(['2026-03-23', '2026-04-03'])
})

describe('the enrolment', () => {
  const gain: Program = { code: 'muscle_gain', title: 'Gain', summary: '', phases: [] }
  // The active program differs from `gain`, so choosing `gain` is a switch that has to be
  // confirmed.
  const enrolled = (phaseCode: string) => ({
    programs: [gain],
    active: { id: '1', programCode: 'pregnancy' as const, phaseCode },
  })

  async function enrollment() {
    const port = {
      load: vi.fn(async () => enrolled('first')),
      save: vi.fn(async (_change: ProgramEnrollmentUpdate) => enrolled('first')),
      isConflict: () => true,
    }
    const store = new ProgramEnrollmentStore(port)
    // Without this the store would count as unavailable, and `choose` and `save` would return at
    // once.
    await store.load()
    return { store, port }
  }

  it('asks before a switch, and expects the enrolment that the person saw then', async () => {
    const { store, port } = await enrollment()
    await store.choose(gain)
    // The enrolment moves on between the question and the confirmation. The save must still send
    // `first`, so that the port can notice the change.
    port.load.mockResolvedValue(enrolled('second'))
    await store.load()
    expect(await store.save(gain)).toBe('saved')
    expect(port.save.mock.calls).toMatchObject([
      [{ programCode: 'muscle_gain', phaseCode: null, expectedEnrollment: { phaseCode: 'first' } }],
    ])
  })

  it('shows the server’s phase again after a refusal, and locks when it can’t be read', async () => {
    const { store, port } = await enrollment()
    store.drafts.pregnancy = 'third'
    port.save.mockRejectedValue(new Error('conflict'))
    // The reload after the refusal fails as well. The draft can return to `first` only because the
    // catalogue keeps its earlier data, and the failed load is what makes the store unavailable.
    port.load.mockRejectedValue(new Error('offline'))
    expect(await store.save(null)).toBeUndefined()
    expect([store.saveFailure?.isConflict, store.drafts.pregnancy, store.unavailable]).toEqual([true, 'first', true])
  })
})
