import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { WorkspaceCurrent } from '@/contract/sync/workspace'
import { formatWorkspaceDate } from '@/core/locale/workspaceFormatting'
import { pregnancyProgressPercent } from '@/foundation/health/pregnancyProgress'

type Pregnancy = NonNullable<WorkspaceCurrent['pregnancy']>

/** A pregnancy with its due date in words and the share of it that has passed. */
export const pregnancyProgress = (
  { week, day, trimester, dueDate, daysToDue }: Pregnancy,
  locale?: ContentLanguage,
): Pregnancy & { readonly percent: number } => ({
  week,
  day,
  trimester,
  dueDate: formatWorkspaceDate(dueDate, locale),
  daysToDue,
  percent: pregnancyProgressPercent(week, day),
})
