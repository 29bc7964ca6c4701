/*
 * Describes where an activity came from, for the source icons.
 */
import { ConnectedService } from '@/contract/records/vocabulary'
import { brandLabel } from '@/contract/sync/brand'
import type { RecordOrigin } from '@/foundation/kit/icons/recordSourceInfo'

export const ownOrigin: RecordOrigin = { recordingClient: 'manual_entry', label: brandLabel }

/**
 * A missing or unknown code gives an origin without a service instead of an error.
 */
export const serviceOrigin = (code: string | null | undefined): RecordOrigin => ({
  connectedService: Object.values(ConnectedService).find((service) => service === code),
})
