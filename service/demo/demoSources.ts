/*
 * Fixed record sources for demo entries that come from an assistant, a device or a document;
 * `sourceOf` fills the shared fields and `deviceOf` adds the connected service.
 */
import type { RecordSource } from '@/contract/records/recordSource'
import { ConnectedService, RecordSourceType } from '@/contract/records/vocabulary'

/**
 * `more` is spread last, so it can replace the null `quote` and `reason`.
 */
const sourceOf = (type: RecordSourceType, label: string, more: Partial<RecordSource> = {}): RecordSource => ({
  type,
  label,
  quote: null,
  reason: null,
  ...more,
})
const deviceOf = (label: string, connectedService: ConnectedService) =>
  sourceOf(RecordSourceType.Integration, label, { connectedService })

/** Where the demo people's records come from when they don't write them themselves. */
export const demoSources = {
  assistant: sourceOf(RecordSourceType.Conversation, 'ChatGPT', { recordingClient: 'ChatGPT' }),
  watch: deviceOf('Polar', ConnectedService.Polar),
  scale: deviceOf('Withings', ConnectedService.Withings),
  ring: deviceOf('Oura', ConnectedService.Oura),
  labReport: sourceOf(RecordSourceType.Document, 'Lab report, Dr Weber'),
}
