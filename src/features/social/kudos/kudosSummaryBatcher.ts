import type { KudosSummary } from '@/contract/social/social'
import { VersionedCache } from '@/core/cache/versionedCache'
import type { OwnKudosPort } from './ownKudos'
import type { SocialPort } from '../host/socialHost'
import { isAnswer } from '../host/socialSession'

/** As many as the server answers at once. */
const largestBatch = 50

interface Batch {
  readonly recordIds: Set<number>
  readonly summaries: Promise<ReadonlyMap<number, KudosSummary>>
}

/** Lets every card of a list ask for its own record's kudos, and reads them together. */
export class KudosSummaryBatcher implements OwnKudosPort {
  private batch: Batch | null = null
  private readonly cache: VersionedCache<[recordId: number], KudosSummary | null>

  constructor(
    private readonly port: Pick<SocialPort, 'read'>,
    readonly version: () => unknown,
    readonly available: () => boolean = () => true,
  ) {
    const read = async (recordId: number) => (await this.batched(recordId)).get(recordId) ?? null
    this.cache = new VersionedCache(read, version, 500)
  }

  summary(recordId: number): Promise<KudosSummary | null> {
    return this.cache.load(recordId)
  }

  private batched(recordId: number): Batch['summaries'] {
    if (!this.batch || this.batch.recordIds.size >= largestBatch) {
      const recordIds = new Set<number>()
      this.batch = { recordIds, summaries: this.readTogether(recordIds) }
    }
    this.batch.recordIds.add(recordId)
    return this.batch.summaries
  }

  private async readTogether(recordIds: ReadonlySet<number>): Promise<ReadonlyMap<number, KudosSummary>> {
    // Two turns, in which all who ask in the same run of the app have joined.
    await Promise.resolve()
    await Promise.resolve()
    if (this.batch?.recordIds === recordIds) this.batch = null
    const answer = await this.port.read({ op: 'kudos_summaries', recordIds: [...recordIds] })
    const summaries = isAnswer(answer, 'kudos_summaries') ? answer.summaries : []
    return new Map(summaries.map(({ recordId, nice }) => [recordId, nice]))
  }
}
