/*
 * Holds how timeline categories look and which choices the filters offer. Icons and tones are
 * looked up per category, while the two option functions build localised lists for category and
 * source, each starting with the choice for all.
 */
import { TimelineCategory, TimelineHighlights, timelineCategories } from '@/contract/reads/timeline'
import type { TimelineQuery } from '@/contract/reads/timelineQuery'
import { type RecordSourceType, recordSourceTypes } from '@/contract/records/vocabulary'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import { toneClass, ToneDomain } from '@/foundation/kit/layout/toneDomain'

/**
 * The Record type demands an icon for every category, so a new category doesn't compile until it
 * has one here.
 */
const categoryIcons: Readonly<Record<TimelineCategory, NavigationIconName>> = {
  nutrition: 'nutrition',
  medication: 'supplements',
  movement: 'movement',
  mindfulness: 'mindfulness',
  measurements: 'body',
  wellbeing: 'health',
  cycle: 'calendar',
  care: 'health',
  plans: 'plans',
  profile: 'profile',
  other: 'history',
}

export const categoryIcon = (category: TimelineCategory): NavigationIconName => categoryIcons[category]

/**
 * Every category but the profile doubles as its own tone domain, so a new one must also be a
 * ToneDomain or be mapped here.
 */
export const categoryDomain = (category: TimelineCategory): ToneDomain =>
  category === TimelineCategory.Profile ? ToneDomain.Plans : category

export const categoryToneClass = (category: TimelineCategory): string => toneClass(categoryDomain(category))

/**
 * 'all' is a choice for the screen and no value of the query; useTimelineFilters leaves the field
 * out for it.
 */
export type CategoryFilter = NonNullable<TimelineQuery['category']> | 'all'
export type SourceFilter = RecordSourceType | 'all'

export interface FilterOption<Value> {
  readonly value: Value
  readonly label: string
}

export const timelineCategoryOptions = (text: TextFunction): FilterOption<CategoryFilter>[] => [
  { value: 'all', label: text('common.all') },
  { value: TimelineHighlights.Highlights, label: text('timeline.highlights') },
  ...timelineCategories.map((value) => ({ value, label: text(`activities.category.${value}`) })),
]

export const timelineSourceOptions = (text: TextFunction): FilterOption<SourceFilter>[] => [
  { value: 'all', label: text('common.all') },
  ...recordSourceTypes.map((value) => {
    // Two sources have a message key that differs from their value: ai_inference is labelled by
    // inference. The option keeps the original value, since that is what gets filtered on.
    const kind = value === 'ai_inference' ? 'inference' : value === 'manual_import' ? 'import' : value
    return { value, label: text(`activities.sourceKind.${kind}`) }
  }),
]
