/*
 * Checks what following a programme does to somebody's energy, protein, active minutes and the
 * sections that Today begins with, and for whom these changes are held back. A test describes a
 * person through profile facts, follows a programme and reads the targets or the whole snapshot.
 * The expected numbers come from the person's reckoned energy need, so a change to the default
 * person shifts most tables. Later tests move the clock to follow a pregnancy, or change
 * programmes to see what is remembered.
 */
import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import { ConditionStatus } from '@/contract/records/profileFacts'
import type { ProgramCode } from '@/contract/records/vocabulary'
import { WorkspaceSchema } from '@/contract/sync/workspace'
import { addDays } from '@/foundation/dates/dayKeys'
import { minimumTarget, rangeTarget } from '@/foundation/targets/targetBuilders'
import { demoPeople } from '../demo/people'
import { conditions } from '../health/conditions'
import { observations } from '../health/observations'
import { setNutritionTarget } from '../nutrition/nutritionPreferences'
import { nutrientTargets } from '../nutrition/nutritionRead'
import { plansInSnapshot } from '../plans/planSnapshot'
import { dailyActivityTargets } from '../profile/activityTargets'
import { currentBasics } from '../profile/currentBasics'
import { replaceFact } from '../profile/profileFacts'
import { Service } from '../service'
import { workspaceReads } from '../snapshot/workspaceReads'
import type { Workspace } from '../storage/workspace'
import { enrollmentOf } from './enrolment'
import { enroll, programInSnapshot, readPrograms } from './programs'

let now: Date
let service: Service
let workspace: Workspace

beforeEach(() => {
  now = new Date('2026-03-05T12:00:00Z')
  service = new Service({ database: ':memory:', now: () => now })
  const [person = expect.fail()] = demoPeople
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'Europe/Zurich' }))
})
afterEach(() => service.close())

/** Born on New Year's Day. */
function be({ sex = 'female', age = 40, height = 165, weight = 82 }) {
  // The defaults make a body mass index of 30.1 and a need of about 2,380 kcal, which is enough
  // weight for the full deficit. Cases that name no other figures rest on this.
  replaceFact(workspace, 'sex_at_birth', sex)
  replaceFact(workspace, 'birth_date', `${2026 - age}-01-01`)
  replaceFact(workspace, 'height', height)
  replaceFact(workspace, 'baseline_weight', weight)
}
const follow = (programCode: ProgramCode, phaseCode: string | null = null) =>
  enroll(workspace, { programCode, phaseCode })

/**
 * A target that the person does not get comes out as undefined, which the rows for young people
 * rely on.
 */
function targets() {
  const found = nutrientTargets(workspace, currentBasics(workspace))
  const targetOf = (code: string) => found.find((entry) => entry.code === code)?.target
  return { energy: targetOf('energy'), protein: targetOf('protein') }
}
const minutes = () => dailyActivityTargets(workspace).at(-1)
/**
 * Parsing against the contract makes a snapshot that breaks the schema fail the test too.
 */
const read = () => WorkspaceSchema.parse(workspaceReads(workspace, plansInSnapshot(workspace)))
const featured = () =>
  read()
    .current.sections.filter((section) => section.featured)
    .map(({ code }) => code)

describe('what a programme changes', () => {
  // The range lies 10 percent to either side of the energy, rounded to tens. In the first row
  // 2,380 less 500 is 1,880, which gives 1,690 to 2,070. In the second, a body mass index of 24.2
  // takes about 300 of the 500 kcal from a need of 2,302. Of the two rows for muscle_gain, the
  // second has an index of 33 and gets no surplus: 1,980 to 2,420 surround its plain need of
  // 2,196.
  it.each<[object, ProgramCode, string | null, [number, number], number]>([
    [{}, 'weight_loss', 'active_loss', [1690, 2070], 86],
    [{ age: 35, height: 170, weight: 70 }, 'weight_loss', 'active_loss', [1800, 2200], 84],
    [{ age: 70, height: 158, weight: 70 }, 'weight_loss', 'active_loss', [1780, 2180], 77],
    [{}, 'weight_loss', 'maintenance_transition', [1920, 2340], 86],
    [{}, 'weight_loss', 'baseline_and_setup', [2140, 2620], 66],
    // No diet without medical care goes below 1,200 kcal.
    [{ age: 64, height: 140, weight: 50 }, 'weight_loss', 'active_loss', [1200, 1320], 59],
    [{ height: 170, weight: 65 }, 'muscle_gain', 'active_gain', [2180, 2670], 104],
    [{ height: 150, weight: 75 }, 'muscle_gain', 'active_gain', [1980, 2420], 98],
    [{ height: 170, weight: 65 }, 'running_event', 'taper', [1990, 2430], 78],
    [{ height: 170, weight: 65 }, 'fitness_foundations', 'progress', [1990, 2430], 52],
  ])('%j, %s, %s', (person, program, phase, [lower, upper], protein) => {
    be(person)
    follow(program, phase)
    expect(targets()).toEqual({ energy: rangeTarget(lower, upper), protein: minimumTarget(protein) })
  })

  const activity = (program: ProgramCode, phase: string | null) => {
    be({})
    follow(program, phase)
    return minutes()
  }

  // The value of a day is a seventh of the week, rounded up: 150 / 7 = 21.4 becomes 22. A week of
  // 0 minutes gives no target at all instead of a target of 0.
  it.each<[ProgramCode, string | null, number | null, object]>([
    ['weight_maintenance', null, 29, { basis: 'program', weeklyModerateMinutes: 200 }],
    ['weight_loss', 'active_loss', 22, { basis: 'general', weeklyModerateMinutes: 150 }],
    ['postpartum_recovery', 'rebuilding', 18, { basis: 'program', weeklyModerateMinutes: 120 }],
    ['postpartum_recovery', 'early_recovery', null, { basis: 'program', weeklyModerateMinutes: 0 }],
  ])('%s, %s: %s active minutes a day', (program, phase, value, automatic) => {
    expect(activity(program, phase)).toMatchObject({
      mode: 'automatic',
      target: value === null ? null : { value },
      automatic,
    })
  })

  it.each<[ProgramCode, string | null, string[]]>([
    ['pregnancy', null, ['orientation', 'care', 'next_plan']],
    ['weight_loss', 'baseline_and_setup', ['energy_balance', 'next_plan', 'orientation']],
    ['running_event', 'taper', ['next_plan', 'sleep', 'orientation']],
    ['running_event', 'base', ['next_plan', 'energy_balance', 'orientation']],
    ['fitness_foundations', 'progress', ['next_plan', 'energy_balance', 'orientation']],
  ])('%s, %s, begins Today with %j', (program, phase, first) => {
    be({})
    follow(program, phase)
    // The order counts here, since it is the order in which Today shows the sections.
    expect(featured()).toEqual(first)
  })
})

/**
 * Counts from the fixed day on which the clock starts, not from now, so it suits tests that leave
 * the clock alone.
 */
const daysAgo = (days: number) => addDays('2026-03-05', -days)
const beIll = (title: string, clinicalStatus: ConditionStatus = ConditionStatus.Active) =>
  conditions.add(workspace, now, { title, clinicalStatus })
const weigh = (value: number, days = 0) =>
  observations.add(workspace, `${daysAgo(days)}T07:00:00Z`, { metricCode: 'body_weight', value, unit: 'kg' })

describe('who is left out', () => {
  // What weight loss puts first for people who are not to lose weight: the energy balance is gone
  // from the list.
  const withoutLoss = ['orientation', 'next_plan']
  const usual = ['energy_balance', 'next_plan', 'orientation']
  const nothing = { energy: undefined, protein: undefined }

  // A row gives the person, the sentence they are told and what differs from the usual outcome.
  // Where protein is 66 g, the programme's own 86 g has been held back and 0.8 g for each of the
  // 82 kg remains. The row for age 18 shows that being of age in law is not enough for this
  // programme.
  it.each<[string, () => void, RegExp, Partial<{ focus: string[]; protein: number; week: number; targets: object }>]>([
    [
      'pregnant',
      () => replaceFact(workspace, 'due_date', '2026-08-01'),
      /^In pregnancy/,
      { focus: withoutLoss, protein: 90, week: 150 },
    ],
    [
      'after a birth',
      () => replaceFact(workspace, 'due_date', daysAgo(40)),
      /^After a birth/,
      { focus: withoutLoss, protein: 107, week: 150 },
    ],
    [
      'soon after a birth, without breastfeeding',
      () => (replaceFact(workspace, 'due_date', daysAgo(40)), replaceFact(workspace, 'cycle_factors', [])),
      /^After a birth/,
      { focus: withoutLoss, protein: 66, week: 150 },
    ],
    ['18', () => be({ age: 18 }), /adults only/, { focus: withoutLoss, targets: nothing, week: 150 }],
    ['17', () => be({ age: 17 }), /adults only/, { focus: withoutLoss, targets: nothing, week: 420 }],
    [
      'once treated for bulimia',
      () => beIll('Bulimia nervosa', ConditionStatus.Resolved),
      /^This program leaves your energy target/,
      { focus: withoutLoss, protein: 66 },
    ],
    [
      'treated for it in German',
      () => beIll('Ess-Brech-Sucht'),
      /people who treat you/,
      { focus: withoutLoss, protein: 66 },
    ],
    ['of little weight', () => be({ weight: 54 }), /^You weigh little/, { focus: withoutLoss, protein: 65 }],
    ['80', () => be({ age: 80 }), /^At your age/, {}],
    ['65 and a little overweight', () => be({ age: 65, weight: 78 }), /^From 65 on/, { protein: 85 }],
    ['of a healthy weight', () => be({ weight: 60 }), /^Your weight is in the healthy range/, { protein: 72 }],
  ])('%s', (_name, beSo, sentence, { focus = usual, protein = 86, week = 200, targets: expected }) => {
    // Sets the default person first, so a row needs to add just what is special. Rows that call be
    // again overwrite all four facts.
    be({})
    beSo()
    // Taken after the special facts and before the programme. This phase would take 250 kcal from
    // the default person, so an unchanged energy shows that the exception works.
    const before = targets()
    follow('weight_loss', 'maintenance_transition')
    expect(targets()).toEqual(expected ?? { energy: before.energy, protein: minimumTarget(protein) })
    expect(featured()).toEqual(focus)
    expect(minutes()?.automatic.weeklyModerateMinutes).toBe(week)
    const { phases = [] } = readPrograms(workspace).programs.find(({ code }) => code === 'weight_loss') ?? {}
    // In a summary the sentence follows other text, so the anchor at its start has to go before it
    // can be searched for.
    const said = sentence.source.replace('^', '')
    expect(programInSnapshot(workspace)?.summary).toMatch(new RegExp(`strength\\. .*${said}`))
    // The first phase asks for no deficit and so needs no such sentence; the two after it carry
    // it.
    expect(phases.map(({ summary }) => new RegExp(said).test(summary))).toEqual([false, true, true])
  })

  it('tells everybody else whom to ask first, only where they choose the phase', () => {
    be({})
    follow('weight_loss', 'active_loss')
    const { phases = [] } = readPrograms(workspace).programs.find(({ code }) => code === 'weight_loss') ?? {}
    // The advice stands in the two phases that change the food, where it can still bear on the
    // choice. The summary of the followed programme ends without it.
    expect(phases.filter(({ summary }) => summary.includes('With diabetes'))).toHaveLength(2)
    expect(programInSnapshot(workspace)?.summary).toMatch(/^Eat slightly less .*training\.$/)
  })

  it('keeps the protein of diseased kidneys, and the food of an eating disorder in every programme', () => {
    be({ height: 170, weight: 65 })
    const before = targets()
    beIll('Chronic kidney disease')
    // Kidney disease holds back the protein alone. This phase leaves the energy as it was, so all
    // targets can be compared with those from before.
    follow('muscle_gain', 'consolidation')
    expect(targets()).toEqual(before)
    beIll('Anorexia')
    // The phase with a surplus, chosen on purpose: an eating disorder has to hold back energy and
    // protein together, also in a programme for gaining weight.
    follow('muscle_gain', 'active_gain')
    expect([targets(), featured()]).toEqual([before, ['next_plan', 'energy_balance', 'orientation']])
    expect(programInSnapshot(workspace)?.summary).not.toMatch(/Eat/)
  })

  it('goes by the mean of two weeks, not by a single weighing', () => {
    be({ height: 170 })
    // The 90 kg from 20 days ago fall outside the two weeks. Counted are 66, 66 and 66, and the 73
    // weighed below: 271 / 4 = 67.75.
    for (const days of [20, 10, 6, 3]) weigh(days === 20 ? 90 : 66, days)
    follow('weight_loss', 'active_loss')
    weigh(73)
    // 67.8 kg are a body mass index of 23.4.
    const need = 575.77 - 7.01 * 40 + 6.6 * 170 + 12.14 * 73
    // The need goes by the latest weight, 73 kg, while the share of the deficit goes by the mean.
    // With 73 kg for both, the index would be 25.3 and the whole 500 kcal would go. The -1 allows
    // for the rounding to tens.
    expect(targets().energy?.lowerValue).toBeCloseTo((need - 500 * 0.225) * 0.9, -1)
  })
})

it('leaves the person’s own targets alone, and says whose the others are', () => {
  be({})
  follow('weight_loss', 'active_loss')
  // Joins the label with its origin, so that one comparison covers both.
  const told = () =>
    Object.fromEntries(
      read().nutrition.recommendations.map((entry) => [
        entry.code,
        `${entry.targetLabel}, ${entry.generalReference ? 'general' : 'not general'}`,
      ]),
    )
  expect(told()).toMatchObject({ energy: '1,690–2,070 kcal, not general', iron: '18–40 mg, general' })
  // The other nutrients follow the middle of the person's own range, 1,600 kcal: 45 to 65 percent
  // as carbohydrate at 4 kcal a gram are 180 to 260 g, 20 to 35 percent as fat at 9 kcal are 36 to
  // 62 g.
  setNutritionTarget(workspace, {
    requestId: '',
    metricCode: 'energy',
    target: { operator: 'range', lowerValue: 1500, upperValue: 1700 },
  })
  expect(told()).toMatchObject({
    energy: '1,500–1,700 kcal, not general',
    carbohydrate: '180–260 g, general',
    fat: '36–62 g, general',
    protein: '≥ 86 g, not general',
  })
  // An energy that is too little for anybody is nothing to reckon the others from.
  setNutritionTarget(workspace, {
    requestId: '',
    metricCode: 'energy',
    target: { operator: 'range', lowerValue: 600, upperValue: 800 },
  })
  // The person's range is shown as they set it, but carbohydrate is reckoned from the programme's
  // 1,880 kcal: 45 percent of it are 211 g.
  expect(told()).toMatchObject({ energy: '600–800 kcal, not general', carbohydrate: '211–305 g, not general' })
})

it('follows a due date through the phases of a pregnancy, past it and into the time after the birth', () => {
  be({})
  replaceFact(workspace, 'due_date', '2026-06-04')
  follow('pregnancy', 'first_trimester')
  // Moves the clock for good, so the days have to be asked for in order of time.
  const told = (day: string) => {
    now = new Date(`${day}T12:00:00Z`)
    workspace = service.workspace(workspace.account)
    const program = programInSnapshot(workspace)
    return [program?.phaseLabel, program?.phaseStart, /due date has passed/.test(program?.summary ?? '')]
  }
  // The person chose the first trimester, yet the due date decides. The second began before the
  // enrolment, so its start is shown as the day of enrolling.
  expect(told('2026-03-05')).toEqual(['2nd trimester', '2026-03-05', false])
  expect(readPrograms(workspace).active?.phaseCode).toBe('second_trimester')
  expect(told('2026-03-12')).toEqual(['3rd trimester', '2026-03-12', false])
  expect(told('2026-06-05')).toEqual(['3rd trimester', '2026-03-12', true])
  // A month past the due date no phase is named any more, while the summary still says that the
  // date has passed.
  expect(told('2026-07-05')).toEqual([null, null, true])
})

it('leads on from a pregnancy whose child came before the due date', () => {
  be({})
  replaceFact(workspace, 'due_date', '2026-03-20')
  follow('pregnancy')
  // The due date is still 15 days ahead; breastfeeding is what tells that the child has been born.
  replaceFact(workspace, 'cycle_factors', ['breastfeeding'])
  expect(programInSnapshot(workspace)).toMatchObject({
    phaseLabel: null,
    summary: expect.stringMatching(/trimester\. After the birth, .*Postpartum/) as string,
  })
})

it.each<[ProgramCode, string, RegExp]>([
  ['pregnancy', 'second_trimester', /In pregnancy/],
  ['postpartum_recovery', 'early_recovery', /After a birth/],
])('remembers what the programme %s told, until the person leaves', (program, phase, sentence) => {
  be({})
  follow(program, phase)
  expect(programInSnapshot(workspace)?.summary).toMatch(/Add your due date/)
  const goTo = (day: string) => {
    now = new Date(`${day}T12:00:00Z`)
    workspace = service.workspace(workspace.account)
  }
  goTo('2026-03-20')
  // Two changes in a row, because the second has to hand on what the first remembered and not
  // replace it with running_event.
  follow('running_event', 'base')
  follow('weight_loss', 'active_loss')
  expect(enrollmentOf(workspace)?.told).toMatchObject({ programCode: program, startedOn: '2026-03-05' })
  expect(programInSnapshot(workspace)?.summary).toMatch(sentence)
  // 2,140 is the lower end without any deficit, so weight loss takes nothing from the food while
  // the pregnancy or birth is remembered.
  expect(targets().energy?.lowerValue).toBeGreaterThanOrEqual(2140)
  // Leaving drops the remembered enrolment. The same programme then brings its full deficit, 1,690
  // to 2,070 kcal.
  enroll(workspace, { programCode: null, phaseCode: null })
  follow('weight_loss', 'active_loss')
  expect(targets().energy).toEqual(rangeTarget(1690, 2070))
})
