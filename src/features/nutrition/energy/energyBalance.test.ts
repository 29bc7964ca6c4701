// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import type { EnergyBalanceDay as HistoryDay } from '@/contract/reads/energyBalance'
import { englishFormatting as formatting } from '@tests/support/exerciseHistories'
import { mountWithApp } from '@tests/support/mountWithApp'
import EnergyBalanceChart from './EnergyBalanceChart.vue'
import { EnergyBalanceDay } from './energyBalanceDay'
import { EnergyBalanceHistoryPresenter } from './energyBalanceHistoryPresenter'

/**
 * Null bounds mark an amount without a range.
 */
const exactly = (value: number) => ({ value, lower: null, upper: null })
/**
 * A minimum carries its figure in `value`; the two range fields stay null.
 */
const atLeast = (value: number) => ({ operator: 'minimum', value, lowerValue: null, upperValue: null }) as const
/** 2000 kcal were used. */
const dayOf = (eaten: number, more: Partial<HistoryDay> = {}): HistoryDay => ({
  date: '2026-03-01',
  consumed: exactly(eaten),
  baseline: exactly(1650),
  active: exactly(350),
  foodComplete: true,
  complete: true,
  ...more,
})

// With 2000 kcal used, 1600 eaten is 400 short, and 2300 to 2500 eaten is 300 to 500 over. An
// incomplete 1964.6 gives −35.4, shown as about −40 with a sign instead of the word deficit.
// Without active energy there is no balance to state.
it.each([
  [dayOf(1600), '400 kcal deficit'],
  [dayOf(0, { consumed: { value: 2400, lower: 2300, upper: 2500, estimated: true } }), '300–500 kcal surplus'],
  [dayOf(1964.6, { foodComplete: false }), '≈ −40 kcal'],
  [dayOf(1600, { active: null }), undefined],
])('says no more of a balance than is known, case %#', (day, said) => {
  expect(new EnergyBalanceDay(day, formatting).balanceRange()).toBe(said)
})

it('calls what was eaten the least, where some food has no energy', () => {
  const eaten = { value: 2400, lower: 2300, upper: 2500, estimated: true }
  // An incomplete total is stated by the least it can be: the single value 1600, or the lower
  // bound 2300 of a range from 2300 to 2500.
  const shown = [dayOf(1600), dayOf(1600, { foodComplete: false }), dayOf(0, { consumed: eaten, foodComplete: false })]
  expect(shown.map((day) => new EnergyBalanceDay(day, formatting).food())).toEqual([
    '1,600 kcal',
    '≥ 1,600 kcal',
    '≥ 2,300 kcal',
  ])
})

it('puts both lanes and their targets on one scale', () => {
  const { foodTrack, usedTrack, usedTarget, scale } = new EnergyBalanceDay(
    dayOf(1000),
    formatting,
    atLeast(2500),
    atLeast(400),
  )
  const at = (energy: number) => (energy / scale) * 100
  // The largest figure is the food target of 2500, which is padded to 2700. The target for energy
  // used is the baseline of 1650 plus the 400 of activity.
  expect([scale, usedTarget?.value, foodTrack?.target]).toEqual([2700, 2050, at(2500)])
  // The active bar starts where the baseline ends, at 1650, and reaches 2000. The bracket spans
  // the gap from the 1000 eaten to the 2000 used.
  expect(usedTrack).toMatchObject({
    bars: [{ to: at(1650) }, { from: at(1650), to: at(2000) }],
    target: at(2050),
    bracket: { from: at(1000), to: at(2000) },
  })
  // 2000 eaten against 2000 used leaves no gap to bracket.
  expect(new EnergyBalanceDay(dayOf(2000), formatting).usedTrack?.bracket).toBeNull()
})

it('warns of food beyond the target, but not of a morning below it or of an incomplete total', () => {
  const target = { operator: 'range', value: null, lowerValue: 1800, upperValue: 2200 } as const
  // 3000 lies above the range of 1800 to 2200 and is coloured. 500 lies below it but may still
  // grow during the day, and the last total is incomplete, so neither is judged.
  const days = [dayOf(3000), dayOf(500), dayOf(3000, { foodComplete: false })]
  expect(days.map((day) => new EnergyBalanceDay(day, formatting, target).foodTrack?.bars[0]?.color)).toEqual([
    'var(--outside-target)',
    undefined,
    undefined,
  ])
})

// Against 2000 used these days come to −430, +100 and +95, and the ends of the axis lie beyond
// them at 500, 200 and 110. Both ends are equally far from zero whichever sign the balance has. A
// day without food has no balance, which leaves the zero line alone.
it.each([
  [dayOf(1570), ['+500', '0', '−500']],
  [dayOf(2100), ['+200', '0', '−200']],
  [dayOf(2095), ['+110', '0', '−110']],
  [dayOf(0, { consumed: null }), ['0']],
])('scales the history to its largest balance, case %#', (day, labels) => {
  expect(new EnergyBalanceHistoryPresenter([day], formatting).ticks.map(({ label }) => label)).toEqual(labels)
})

it('shows a chosen past day without targets, and today again once that day has left the week', async () => {
  // Today is 900 eaten against 2000 used, a deficit of 1,100. The day before it, at 2300, has a
  // surplus of 300, so the texts below tell which day is shown.
  const today = dayOf(900, { date: '2026-03-02', complete: false })
  const snapshot = { ...today, asOf: '2026-03-02T12:00:00Z', foodTarget: null, history: [dayOf(2300), today] }
  const card = mountWithApp(EnergyBalanceChart, {
    props: { snapshot, formatting, foodTarget: atLeast(2000) },
    slots: { actions: '<button name="add">Add a meal</button>' },
  })
  const action = card.get('button[name=add]')
  const details = card.get('details')
  // The state is set by hand and the event sent after it, so the card learns of the opening
  // without a real click.
  details.element.open = true
  await details.trigger('toggle')
  await card.get('[role=slider]').trigger('keydown', { key: 'ArrowLeft' })
  expect(card.text()).toContain('300 surplus')
  expect(card.text()).not.toContain('Your targets')
  expect(action.isVisible()).toBe(false)

  // The chosen day is no longer in the history, so the card falls back to today.
  await card.setProps({ snapshot: { ...snapshot, history: [today] } })
  expect(card.text()).toMatch(/Add a meal.*1,100 deficit.*Your targets/)
  // The same one as before, with whatever it was in the middle of.
  expect([action.isVisible(), card.element.contains(action.element)]).toEqual([true, true])
})

it('names the sessions that the active energy leaves out, two at once', () => {
  const unestimatedSessions = ['Bouldering', 'Yoga', 'Rowing'].map((title, index) => ({
    recordId: index + 1,
    title,
    occurredAt: '2026-03-01T09:00:00Z',
  }))
  const snapshot = { ...dayOf(1600, { unestimatedSessions }), asOf: '2026-03-01T12:00:00Z', foodTarget: null }
  const card = mountWithApp(EnergyBalanceChart, { props: { snapshot, formatting } })
  // Two sessions are named at once and the third comes after the control that counts the one left.
  // The asterisk marks the active figure as not the whole amount.
  expect(card.text()).toMatch(/Active 350 \*.*Bouldering.*Yoga.*Show remaining sessions \(1\).*Rowing/)
})
