/*
 * Turns the presenter's periods into what a column chart and its legend draw. Heights are
 * percentages of the presenter's maximum, and the readout looks a period up by the index of its
 * column, so both lists must keep the same order. The legend lists the zones, or the plan's marks
 * when a plan is compared and a period has a prescription.
 */
import type { Column } from '@/foundation/kit/charts/columnShapes'
import type { LegendEntry } from '@/foundation/kit/charts/legendEntry'
import { percentOf, type Readout } from '@/foundation/kit/charts/plot'
import type { EnduranceProgressPresenter } from './enduranceProgressPresenter'

const zoneColor = (zone: number) => `var(--effort-${zone})`

/** The presenter's periods as the properties of a column chart. */
export function progressChart(presenter: EnduranceProgressPresenter) {
  const { periods, maximum, format, grouping } = presenter
  // Null stays null, so a period without a value isn't drawn as one of zero.
  const height = (value: number | null) => (value === null ? null : percentOf(value, 0, maximum))

  // The planned part sits on top of the recorded one: with 6 recorded, an extension of 2 and a
  // maximum of 10 it reaches 80 percent. Segments keep their raw values, not percentages.
  const columns = periods.map(({ bar, zones, dateLabel, isCurrent, partial, missing }): Column => ({
    value: height(bar.recorded),
    segments: zones.map(({ zone, value }) => ({ size: value, color: zoneColor(zone) })),
    planned: bar.extension ? height((bar.recorded ?? 0) + bar.extension) : null,
    target: height(bar.planMinimum),
    unknown: missing ? 'dash' : 'none',
    partial: partial || isCurrent,
    current: isCurrent,
    label: dateLabel,
    ...(isCurrent && { note: presenter.currentPeriodLabel }),
  }))

  function readout(index: number): Readout {
    const period = periods[index]
    // An index outside the periods gives an empty title, not an error.
    if (!period) return { title: '' }
    const { startsOn, endsOn, recorded, facts, comparison, coverageNote, description, partial } = period
    // The first month is cut where the window begins, the last one at today.
    const cut = period.isCurrent
      ? format.text('movement.insights.partialPeriod')
      : format.range(format.date(presenter.insights.fromOn), format.date(endsOn))
    return {
      title:
        grouping === 'week'
          ? format.range(period.dateLabel, format.date(endsOn))
          : format.date(startsOn, { month: 'long', year: 'numeric' }),
      value: recorded,
      context: [...facts, comparison, coverageNote, partial && cut].flatMap((line) => line || []),
      description,
    }
  }

  return {
    label: `${presenter.measureLabel}, ${presenter.periodLabel}`,
    columns,
    readout,
    ticks: [
      { at: 50, label: format.number(maximum / 2, { maximumFractionDigits: 2 }) },
      { at: 100, label: format.number(maximum) },
    ],
  }
}

export function progressLegend(presenter: EnduranceProgressPresenter): LegendEntry[] {
  const { text } = presenter.format
  if (!presenter.comparePlan || !presenter.periods.some(({ prescription }) => prescription)) {
    return presenter.zoneLegend.map(({ zone, label }) => ({ label, color: zoneColor(zone) }))
  }
  return [
    { label: text('movement.insights.plan.recorded') },
    { label: text('movement.insights.plan.stillPlanned'), mark: 'planned' },
    { label: presenter.planLegend, mark: 'target' },
  ]
}
