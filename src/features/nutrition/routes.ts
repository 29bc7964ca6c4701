import { paths } from '@/contract/sync/paths'

export const mealLink = (recordId: string): string => `${paths.nutrition}?meal=${encodeURIComponent(recordId)}`
