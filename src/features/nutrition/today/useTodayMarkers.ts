/*
 * Keeps the person's choice and order of nutrients and derives the rows from it. The layout is
 * loaded from the store of the preference scope and runs through arranged, candidates and selected
 * into the rows. toggle and reorder go through change(), which replaces the layout and saves it,
 * and the computed values follow.
 */
import { computed, onActivated, shallowRef, watch } from 'vue'
import type { Formatter } from '@/foundation/formatting/formatter'
import {
  emptyOverviewLayout,
  type OverviewLayout,
  OverviewLayoutStore,
} from '@/foundation/kit/overview/overviewLayoutStore'
import { isLimit } from '../insights/targetStates'
import { reorderWithinGroup, toggled } from '../markers/markerOrder'
import type { MealNutrients } from './mealNutrients'
import type { NutrientTarget } from './todayNutrientProgress'
import { TodayNutrientRows } from './todayNutrientRows'

/**
 * Read anew inside the computed values, so a caller should pass a reactive object, such as its
 * props, for changes to arrive.
 */
export interface TodayMarkerSource {
  formatting: Formatter
  meals: MealNutrients
  targets: readonly NutrientTarget[]
  includeEnergy?: boolean
  /** Without it the choice is not remembered. */
  preferenceScope?: string | undefined
}

const codesOf = (choices: readonly { readonly code: string }[]) => choices.map(({ code }) => code)

/** Today's rows as the person has chosen and ordered them. Home and the nutrition page share the choice. */
export function useTodayMarkers(source: Readonly<TodayMarkerSource>) {
  const store = computed(() =>
    source.preferenceScope ? OverviewLayoutStore.forBrowser(`${source.preferenceScope}:today-nutrients`) : undefined,
  )
  // Shallow: only a new object triggers an update, so a layout must be replaced and never altered
  // in place.
  const layout = shallowRef(emptyOverviewLayout)
  // Runs at once for the first load, and again when the scope changes, so that one scope's layout
  // is not carried into another.
  watch(store, (next) => (layout.value = next?.load() ?? emptyOverviewLayout), { immediate: true })
  // A page kept alive is not set up again on return, and the other card may have saved a change
  // meanwhile. Without a store the layout in memory stays.
  onActivated(() => (layout.value = store.value?.load() ?? layout.value))

  // Energy is arranged even where it isn't shown, so that it keeps its place for the other card.
  const presenter = computed(() => new TodayNutrientRows(source.formatting, source.meals, source.targets, true))
  // Still holds the hidden choices, as the order that is saved has to cover them too.
  const arranged = computed(() => OverviewLayoutStore.arrange(presenter.value.choices, layout.value))
  const isOffered = ({ metricCode }: { metricCode: string }) => source.includeEnergy || metricCode !== 'energy'
  const candidates = computed(() => arranged.value.filter(isOffered))
  // Limits go last. The sort is stable, so within the limits and within the rest the person's
  // order stands.
  const selected = computed(() =>
    candidates.value
      .filter(({ code }) => !layout.value.hidden.includes(code))
      .toSorted((a, b) => Number(isLimit(a)) - Number(isLimit(b))),
  )

  // Without a store the change still shows, but lasts only as long as this layout.
  function change(part: Partial<OverviewLayout>): void {
    layout.value = { ...layout.value, ...part }
    store.value?.save(layout.value)
  }

  return {
    candidates,
    selected,
    rows: computed(() => presenter.value.rows(layout.value.hidden, codesOf(selected.value)).filter(isOffered)),
    toggle: (code: string) => change({ hidden: toggled(layout.value.hidden, code) }),
    reorder(code: string, position: number): void {
      // The position counts within the visible choices of the same kind, limits or others, so a
      // move can't cross between them. The new order is worked out over all arranged codes, which
      // lets hidden ones and an energy that isn't offered keep their places.
      const movesLimit = selected.value.some((choice) => choice.code === code && isLimit(choice))
      const group = selected.value.filter((choice) => isLimit(choice) === movesLimit)
      change({ order: reorderWithinGroup(codesOf(arranged.value), codesOf(group), code, position) })
    },
  }
}
