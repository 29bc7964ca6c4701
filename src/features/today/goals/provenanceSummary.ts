/*
 * Tells where something was recorded from and when. It wraps a plain provenance and words it
 * through the host on each read, and blank texts are treated like missing ones.
 */
import type { RecordSourceType } from '@/contract/records/vocabulary'
import type { MessageKey } from '@/messages/messageKey'
import type { GoalHost } from './goalHost'

/**
 * The Record type demands a key for every source type, so a new type does not compile until it has
 * a message here.
 */
const sourceTypeKeys: Readonly<Record<RecordSourceType, MessageKey>> = {
  conversation: 'provenance.conversation',
  document: 'provenance.document',
  integration: 'provenance.integration',
  ai_inference: 'provenance.inference',
  manual_import: 'provenance.import',
}

export interface Provenance {
  readonly sourceType: RecordSourceType
  readonly sourceLabel: string | null
  readonly sourceExcerpt: string | null
  readonly occurredAt: string
}

/** Where a goal's definition or a record comes from. */
export class ProvenanceSummary {
  constructor(
    private readonly host: GoalHost,
    private readonly provenance: Provenance,
  ) {}

  get sourceLabel(): string {
    const { sourceLabel, sourceType } = this.provenance
    // Uses "||" and not "??" because a label of blanks trims to an empty string, which must also
    // give way to the name of the source type.
    return sourceLabel?.trim() || this.host.formatting.text(sourceTypeKeys[sourceType])
  }

  get sourceExcerpt(): string | undefined {
    // An excerpt that is blank becomes undefined, so a screen can leave it out with one check.
    return this.provenance.sourceExcerpt?.trim() || undefined
  }

  get dateDescription(): string {
    const { formatting, dates } = this.host
    return `${formatting.text('provenance.recorded')} ${dates.date(this.provenance.occurredAt)}`
  }

  get sourceHeading(): string {
    return this.host.formatting.text('common.source')
  }

  get whenHeading(): string {
    return this.host.formatting.text('components.when')
  }
}
