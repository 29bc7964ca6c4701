/*
 * Decides which targets the overview and the daily list show, from a snapshot of attainments, the
 * proposed codes and the person's stored choice. A refresh rebuilds what is available and shown
 * but leaves the choice as it is, while a toggle or a move replaces the choice, shows it and saves
 * it. The state sits in shallow refs, so a change must assign a new value; altering a list in
 * place would not reach the views.
 */
import { shallowRef } from 'vue'
import type { NutrientAttainment } from '../insights/nutrientAttainment'
import { isLimit } from '../insights/targetStates'
import { reorderWithinGroup, toggled } from './markerOrder'
import type { NutritionMarkerStore, StoredMarkers } from './nutritionMarkerStore'

type Codes = readonly string[]
type Pane = keyof StoredMarkers

/**
 * The order of the arguments is the order of preference, and an empty list passes the turn to the
 * next.
 */
const firstFilled = (...lists: string[][]) => lists.find((list) => list.length > 0) ?? []

/** Which targets the averages and the daily values show, and in which order. */
export class NutritionTargetSelection {
  private readonly targetsByCode = shallowRef<ReadonlyMap<string, NutrientAttainment>>(new Map())
  private readonly shown = shallowRef<StoredMarkers>({ overview: [], daily: [] })
  /** The person's last word. A target that is gone for a while comes back to its place. */
  private chosen: StoredMarkers

  constructor(
    attainments: readonly NutrientAttainment[],
    overviewCodes: Codes,
    dailyCodes: Codes,
    suppressedCodes: ReadonlySet<string>,
    private readonly preferences?: Pick<NutritionMarkerStore, 'load' | 'save'>,
  ) {
    // Must come before refresh, which reads the choice.
    this.chosen = preferences?.load() ?? { overview: [], daily: [] }
    this.refresh(attainments, overviewCodes, dailyCodes, suppressedCodes)
  }

  refresh(
    attainments: readonly NutrientAttainment[],
    overviewCodes: Codes,
    dailyCodes: Codes,
    suppressedCodes: ReadonlySet<string>,
  ): void {
    const isProposed = (code: string) => overviewCodes.includes(code) && !suppressedCodes.has(code)
    // Codes without a proposal share one rank after all proposed ones. The sort is stable, so they
    // keep the order of the attainments.
    const rank = ({ metricCode }: NutrientAttainment) =>
      overviewCodes.includes(metricCode) ? overviewCodes.indexOf(metricCode) : overviewCodes.length
    const showable = attainments
      .filter(({ hasRecordedValues, metricCode }) => hasRecordedValues || isProposed(metricCode))
      .toSorted((a, b) => rank(a) - rank(b))
    const order = showable.map(({ metricCode }) => metricCode)
    // Keeps the person's own order and leaves out codes that this snapshot cannot show.
    const kept = (pane: Pane) => this.chosen[pane].filter((code) => order.includes(code))
    const listedIn = (codes: Codes) => order.filter((code) => codes.includes(code))

    // The choice comes first, then the proposal, then the first available target. The overview is
    // thus empty only when nothing is available. The daily list falls back to the first of the
    // overview in the same way.
    const overview = firstFilled(kept('overview'), listedIn(overviewCodes), order.slice(0, 1))
    this.targetsByCode.value = new Map(showable.map((attainment) => [attainment.metricCode, attainment]))
    this.shown.value = { overview, daily: firstFilled(kept('daily'), listedIn(dailyCodes), overview.slice(0, 1)) }
  }

  get availableTargets(): NutrientAttainment[] {
    return [...this.targetsByCode.value.values()]
  }

  get overviewTargets(): NutrientAttainment[] {
    return this.targetsOf('overview')
  }

  get dailyTargets(): NutrientAttainment[] {
    return this.targetsOf('daily')
  }

  toggleOverview(code: string): void {
    this.toggle('overview', code)
  }

  toggleDaily(code: string): void {
    this.toggle('daily', code)
  }

  /** Limits move among limits, the others among the others. */
  reorderOverview(code: string, index: number): void {
    // An unknown code counts as no limit. It is then missing from the group, and the order stays
    // as it was.
    const movesLimit = isLimit(this.targetsByCode.value.get(code) ?? {})
    const group = this.overviewTargets
      .filter((target) => isLimit(target) === movesLimit)
      .map(({ metricCode }) => metricCode)
    this.choose('overview', reorderWithinGroup(this.shown.value.overview, group, code, index))
  }

  reorderDaily(code: string, index: number): void {
    const { daily } = this.shown.value
    this.choose('daily', reorderWithinGroup(daily, daily, code, index))
  }

  private targetsOf(pane: Pane): NutrientAttainment[] {
    // A code without a target adds nothing, so the result has no gaps.
    return this.shown.value[pane].flatMap((code) => this.targetsByCode.value.get(code) ?? [])
  }

  private toggle(pane: Pane, code: string): void {
    const codes = toggled(this.shown.value[pane], code)
    // Ignores a code that is not available, and the switching off of the last one: with only
    // 'protein' shown, toggling it gives an empty list and nothing is saved.
    if (this.targetsByCode.value.has(code) && codes.length > 0) this.choose(pane, codes)
  }

  private choose(pane: Pane, codes: string[]): void {
    // Starts from what is shown, so the pane that was not touched is stored too. Its proposed
    // codes become part of the choice with the first change to either pane.
    this.chosen = { ...this.shown.value, [pane]: codes }
    this.shown.value = this.chosen
    this.preferences?.save(this.chosen)
  }
}
