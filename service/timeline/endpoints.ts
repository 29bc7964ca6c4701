/*
 * Answers the operation that loads the timeline with the page from timelinePage.
 */
import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { timelinePage } from './timelinePage'

export const timelineEndpoints: readonly Endpoint[] = [answering(operations.loadTimeline, timelinePage)]
