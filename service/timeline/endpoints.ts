import { TimelinePageSchema } from '@/contract/reads/timelineQuery'
import { type Endpoint, read } from '../http/endpoint'
import { TimelineAddressSchema, timelinePage } from './timelinePage'

const timeline: Endpoint = {
  file: 'companion_timeline.php',
  get: read({ query: TimelineAddressSchema, answer: TimelinePageSchema, run: timelinePage }),
}

export const timelineEndpoints: readonly Endpoint[] = [timeline]
