import { paths } from '@/contract/sync/paths'

export const sourceLink = (sourceId: string | number): string => `${paths.sources}/${encodeURIComponent(sourceId)}`
