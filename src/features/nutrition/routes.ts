import type { RouteLocationRaw, RouteRecordRaw } from 'vue-router'
import type { NutritionWindowCode } from '@/contract/reads/nutrition'
import { paths } from '@/contract/sync/paths'

export const mealLink = (recordId: string): string => `${paths.nutrition}?meal=${encodeURIComponent(recordId)}`

/** Where a planned meal is recorded, as eaten at its time. The address asks for it only on the day on which it is made. */
export const recordPlannedMealLink = (planItemId: string, today: string | null): RouteLocationRaw => ({
  path: paths.nutrition,
  query: { planned: planItemId, on: today },
})

/** With a window, the way back leads to the nutrition page in that window. */
export const nutrientLink = (code: string, window?: NutritionWindowCode): RouteLocationRaw => ({
  path: `${paths.nutrients}/${encodeURIComponent(code)}`,
  query: { window },
})

export const supplementLink = (code: string): string => `${paths.supplements}/${encodeURIComponent(code)}`

export const nutritionRoutes: readonly RouteRecordRaw[] = [
  {
    path: paths.nutrition,
    name: 'nutrition',
    component: () => import('./page/NutritionView.vue'),
    meta: { tab: 'nutrition', navigation: 'root' },
  },
  {
    path: paths.nutrients,
    name: 'nutrients',
    component: () => import('./nutrients/NutrientIndexView.vue'),
    meta: { tab: 'more', parent: paths.more },
  },
  {
    path: `${paths.nutrients}/:nutrientCode`,
    name: 'nutrient',
    component: () => import('./nutrients/NutrientView.vue'),
    props: true,
    meta: {
      tab: 'nutrition',
      parent: ({ query: { window } }) => (window ? { path: paths.nutrition, query: { window } } : paths.nutrients),
    },
  },
  {
    path: paths.supplements,
    name: 'supplements',
    component: () => import('./supplements/SupplementIndexView.vue'),
    meta: { tab: 'more', parent: paths.more },
  },
  {
    path: `${paths.supplements}/:supplementCode`,
    name: 'supplement',
    component: () => import('./supplements/SupplementView.vue'),
    props: true,
    meta: { tab: 'more', parent: paths.supplements },
  },
]
