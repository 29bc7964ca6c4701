/*
 * Tests how a programme run turns into sessions and what is decided after a week. Most cases start
 * from runOf, the third week of the strength programme, and use logged to produce a session that
 * matches the prescription exactly, then change one thing. Because logged takes its timings from
 * programmeSessionRoutine, the decision tests follow the preset table instead of repeating its
 * numbers. The last group checks the command and preference schemas and which statuses count as
 * refusals.
 */
import { describe, expect, it } from 'vitest'
import { reactive } from 'vue'
import { HangboardProgrammeError } from '@/contract/workouts/refusals'
import type { HangboardContext } from './context'
import type { LoggedHangboardSession } from './log'
import { findHangboardPreset } from './presets'
import {
  HangboardPreferencesSchema,
  HangboardProgrammeCommandSchema,
  type HangboardProgrammeRun,
  hangboardProgrammes,
  HangboardProgrammeScheduleSchema,
  hangboardProgressionDecision,
  programmeSessionRoutine,
  programmeStartSetup,
} from './programmes'

const setup: HangboardContext = {
  arms: 'two_arm',
  grip: 'open_hand',
  resistance: 'bodyweight',
  leftHand: { edgeMm: 20, fingerCount: 4 },
  rightHand: { edgeMm: 20, fingerCount: 4 },
}

/**
 * Week 2 counts from 0, so this is the third of six strength weeks, with others both before and
 * after it.
 */
const runOf = (changes: Partial<HangboardProgrammeRun> = {}): HangboardProgrammeRun => ({
  id: 'run',
  programmeId: 'strength',
  week: 2,
  attempt: 1,
  reduced: false,
  setup,
  ...changes,
})

/** A session logged exactly as the run prescribes it. */
function logged(run: HangboardProgrammeRun, session: number, changes: Partial<LoggedHangboardSession> = {}) {
  const { settings, context } = programmeSessionRoutine(run, session)
  // The hang lasts exactly as long as planned, the least that still counts as done.
  const hang = { context, seconds: settings.hang, plannedSeconds: settings.hang }
  return {
    programme: { runId: run.id, week: run.week, attempt: run.attempt, session },
    feedback: { confirmed: true, effort: 'right', discomfort: 'no' },
    hangs: Array.from({ length: settings.sets * settings.repetitions }, () => hang),
    settings,
    ...changes,
  } satisfies LoggedHangboardSession
}

/**
 * Session 1 comes first on purpose: sessions have to be found by their number, not by their place
 * in the list.
 */
const bothLogged = (run: HangboardProgrammeRun) => [logged(run, 1), logged(run, 0)]

it('names only presets that exist, and keeps a required grip within them', () => {
  const faults = hangboardProgrammes.flatMap(({ weeks, requiredGrip }) =>
    weeks.flatMap(({ sessions }) =>
      sessions.filter((session) => {
        // A misspelt id gives no preset and is reported, as is a preset whose own grip differs
        // from the one its programme requires.
        const preset = findHangboardPreset(session)
        return !preset || (requiredGrip && preset.context.grip !== requiredGrip)
      }),
    ),
  )
  expect(faults).toEqual([])
})

describe('session of the week', () => {
  const settingsOf = (changes: Partial<HangboardProgrammeRun>) => programmeSessionRoutine(runOf(changes), 0).settings

  it('reduces the sets, or the repetitions of a single set', () => {
    // Three quarters of four sets is three.
    expect(settingsOf({ week: 1, reduced: true }).sets).toBe(3)
    // With a single set the repetitions shrink instead: 6 × 0.75 is 4.5, rounded down to 4.
    expect(settingsOf({ programmeId: 'capacity', week: 0, reduced: true })).toMatchObject({ sets: 1, repetitions: 4 })
    expect(settingsOf({ week: 1 }).sets).toBe(4)
  })

  it("takes the person's setup, assisted where the session is", () => {
    // The 5 kg were added weight. Once the session turns assisted they would mean something else,
    // so the expected context has no load.
    const run = runOf({ programmeId: 'return', week: 0, setup: { ...setup, resistance: 'added_load', loadKg: 5 } })
    expect(programmeSessionRoutine(run, 0).context).toEqual({ ...setup, resistance: 'assisted' })
    // Without a grip in the setup, the preset's grip fills the gap.
    const withoutGrip = runOf({ programmeId: 'halfcrimp', week: 0, setup: { edgeMm: 18, resistance: 'assisted' } })
    expect(programmeSessionRoutine(withoutGrip, 1).context.grip).toBe('half_crimp')
  })

  it('copies a setup that a screen holds as a reactive object', () => {
    // structuredClone throws on a reactive proxy, so the routine has to copy the setup in another
    // way. The later change to shown proves that the copy is separate.
    const shown = reactive(structuredClone(setup))
    const { context } = programmeSessionRoutine(runOf({ setup: shown }), 0)
    shown.leftHand = { edgeMm: 10 }
    expect(context).toEqual(setup)
  })

  it('reports a week that the programme does not have', () => {
    // Six weeks have the indices 0 to 5, so 6 is the first one out of range.
    expect(() => programmeSessionRoutine(runOf({ week: 6 }), 0)).toThrow('Unknown hangboard programme')
  })
})

describe('decision after a week', () => {
  const run = runOf()
  // Returns the reason code where there is one. Both kinds of pause have the same action, and this
  // keeps a changed setup apart from discomfort.
  const action = (...parameters: Parameters<typeof hangboardProgressionDecision>) => {
    const { action: chosen, reasonCode } = hangboardProgressionDecision(...parameters)
    return reasonCode ?? chosen
  }

  it('advances, completes or restores after two sessions done as prescribed', () => {
    // Index 2 is shown to people as week 3, so the next one is week 4.
    expect(hangboardProgressionDecision(run, bothLogged(run), 'ready')).toMatchObject({
      action: 'advance',
      label: 'Continue to week 4',
    })
    const last = runOf({ week: 5 })
    expect(action(last, bothLogged(last), 'ready')).toBe('complete')
    // The sessions are logged at the reduced volume, which fulfils the week but leads back to its
    // full version, not onwards.
    const reduced = runOf({ week: 1, reduced: true })
    expect(action(reduced, bothLogged(reduced), 'ready')).toBe('restore')
  })

  it('can finish every programme that was started from a body-weight setup', () => {
    for (const programme of hangboardProgrammes) {
      const { id, weeks } = programme
      const actions = weeks.map((_week, week) => {
        // The setup goes through programmeStartSetup as it would at a real start. If the two
        // sessions of a week then called for different setups, the result would be changedSetup
        // and that week could never be passed.
        const current = runOf({ programmeId: id, week, setup: programmeStartSetup(setup, programme) })
        return action(current, bothLogged(current), 'ready')
      })
      expect([id, ...actions]).toEqual([id, ...weeks.slice(1).map(() => 'advance'), 'complete'])
    }
  })

  it('pauses for discomfort before anything else', () => {
    // No recovery is given, so this also shows that reported discomfort is acted on before the
    // review is answered.
    const sore = logged(run, 0, { feedback: { confirmed: true, effort: 'hard', discomfort: 'yes' } })
    expect(action(run, [sore])).toBe('pause')
    expect(action(run, [], 'discomfort')).toBe('pause')
    // An empty recovery stays pending even though both sessions were done as prescribed.
    expect(action(run, bothLogged(run), '')).toBe('pending')
  })

  it('pauses when the setup changed between hangs', () => {
    const smaller = { ...setup, leftHand: { edgeMm: 15, fingerCount: 4 } }
    const onSmaller = logged({ ...run, setup: smaller }, 1)
    // The person is also tired, but a changed setup is dealt with before easing off.
    expect(action(run, [logged(run, 0), onSmaller], 'tired')).toBe('changedSetup')
    // An edge shared by both hands is the same setup as the same edge on each hand.
    const shared = { ...setup, edgeMm: 20, leftHand: { fingerCount: 4 }, rightHand: { fingerCount: 4 } }
    expect(action(run, [logged(run, 0), logged({ ...run, setup: shared }, 1)], 'ready')).toBe('advance')
    // The run's open-hand setup overrides the preset's half crimp. One logged session is enough
    // here, because a wrong grip is noticed without a second session to compare with.
    const halfCrimp = runOf({ programmeId: 'halfcrimp', week: 0 })
    expect(action(halfCrimp, [logged(halfCrimp, 0)], 'ready')).toBe('changedSetup')
  })

  it('eases off when the week was hard', () => {
    const hard = logged(run, 0, { feedback: { confirmed: true, effort: 'hard', discomfort: 'no' } })
    expect(hangboardProgressionDecision(run, [hard], 'ready').label).toBe('Repeat with fewer hangs')
    // Being tired is enough to ease off, even with nothing logged.
    const reduced = runOf({ reduced: true })
    expect(hangboardProgressionDecision(reduced, [], 'tired').label).toBe('Keep the reduced week')
  })

  // The cases below spoil session 0 only. Session 1 is added intact in the test, so the outcome
  // rests on the one fault named in the row.
  const complete = logged(run, 0)
  it.each<[string, LoggedHangboardSession[]]>([
    ['is missing', []],
    ['belongs to another attempt', [logged({ ...run, attempt: 0 }, 0)]],
    ['is not confirmed', [logged(run, 0, { feedback: { confirmed: false, effort: 'right', discomfort: 'no' } })]],
    ['has no effort', [logged(run, 0, { feedback: { confirmed: true, discomfort: 'no' } })]],
    ['has no answer about discomfort', [logged(run, 0, { feedback: { confirmed: true, effort: 'right' } })]],
    ['lacks a hang', [logged(run, 0, { hangs: complete.hangs.slice(1) })]],
    ['has a short hang', [logged(run, 0, { hangs: complete.hangs.map((hang) => ({ ...hang, seconds: 9 })) })]],
    ['has unknown timings', [logged(run, 0, { protocolKnown: false })]],
    ['rested differently', [logged(run, 0, { settings: { ...complete.settings, setRest: 60 } })]],
  ])('repeats the week when a session %s', (_name, first) => {
    expect(action(run, [...first, logged(run, 1)], 'ready')).toBe('repeat')
  })

  it('repeats a reduced week that was done at full volume', () => {
    // Four sets were logged where the reduced week asks for three. Doing more than prescribed does
    // not count as following it.
    const full = runOf({ week: 1 })
    expect(action({ ...full, reduced: true }, bothLogged(full), 'ready')).toBe('repeat')
  })
})

describe('commands', () => {
  const sessions = [
    { date: '2026-03-02', time: '17:00' },
    { date: '2026-03-05', time: '17:00' },
  ]
  const start = {
    action: 'start',
    requestId: '5b7c1e0a-3f53-4c56-9a4c-0a3c5a1f2b11',
    programmeId: 'halfcrimp',
    setup,
    sessions,
  }

  it('starts a programme only with its required grip', () => {
    // The whole list of issues is compared, so the grip must be the only complaint, placed on the
    // field that the person has to change.
    expect(HangboardProgrammeCommandSchema.safeParse(start).error?.issues).toEqual([
      { code: 'custom', path: ['setup', 'grip'], message: 'Choose half crimp for this programme.' },
    ])
    const halfCrimp = hangboardProgrammes.find(({ id }) => id === start.programmeId)
    // Two things are adjusted at once: the grip becomes half crimp, and the first session is
    // assisted, so the mode changes and the 10 kg are dropped.
    const adjusted = halfCrimp && programmeStartSetup({ ...setup, resistance: 'added_load', loadKg: 10 }, halfCrimp)
    expect(adjusted).toEqual({ ...setup, grip: 'half_crimp', resistance: 'assisted' })
    expect(HangboardProgrammeCommandSchema.safeParse({ ...start, setup: adjusted }).success).toBe(true)
  })

  it('plans exactly two sessions at real times', () => {
    const accepts = (schedule: unknown) => HangboardProgrammeScheduleSchema.safeParse(schedule).success
    expect(accepts(sessions)).toBe(true)
    expect(accepts(sessions.slice(1))).toBe(false)
    expect(accepts([...sessions, ...sessions])).toBe(false)
    // 24:00 is refused because the hours of a day end at 23.
    expect(accepts(sessions.map(({ date }) => ({ date, time: '24:00' })))).toBe(false)
  })

  it('takes each board once, in the order given', () => {
    const boards = ['grindstone', 'beastmaker_1000']
    expect(HangboardPreferencesSchema.parse({ boards })).toEqual({ boards })
    const twice = HangboardPreferencesSchema.safeParse({ boards: ['grindstone', 'grindstone'] })
    expect(twice.error?.issues[0]?.message).toBe('Choose each board once.')
  })

  it('treats only refusals as refusals', () => {
    // 401 and 500 are left out: they must not be taken for a refusal of the command.
    expect([400, 401, 404, 409, 422, 500].filter((status) => HangboardProgrammeError.matchesStatus(status))).toEqual([
      400, 404, 409, 422,
    ])
  })
})
