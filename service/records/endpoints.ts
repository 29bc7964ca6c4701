/*
 * Binds the operation that removes a record to its handler, with the domains it concerns.
 */
import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { removeRecord } from './recordRemoval'

export const recordEndpoints: readonly Endpoint[] = [
  answering(operations.removeRecord, { domains: ['movement', 'nutrition', 'recovery'], run: removeRecord }),
]
