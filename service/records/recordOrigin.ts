/*
 * Tells whether a record came from an integration; one without a source didn't.
 */
import { RecordSourceType } from '@/contract/records/vocabulary'
import type { StoredRecord } from './records'

export const isImported = ({ source }: Pick<StoredRecord, 'source'>): boolean =>
  source?.type === RecordSourceType.Integration
