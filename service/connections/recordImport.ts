/*
 * Takes a source's records into the workspace, follows their later changes and deletions, and
 * counts what became of each. A receipt per source record links its external id to the stored
 * record and holds a fingerprint of the data as imported. Comparing that with what is stored now
 * shows whether the person has changed it, and such a record is left alone. The other methods rest
 * on these receipts, so a record and its receipt must be written together. Menstrual flows take a
 * path of their own, because they fill entries of cycle days.
 */
import { createHash } from 'node:crypto'
import type { RecordSource } from '@/contract/records/recordSource'
import { TargetMetric } from '@/contract/records/target'
import { RecordType } from '@/contract/records/timelineEntity'
import { RecordSourceType } from '@/contract/records/vocabulary'
import { connectedServiceLabel } from '@/contract/sync/connectedServices'
import type { HealthRecord } from '@/contract/sync/healthRecord'
import type { HealthRecordReference, IntegrationResultCounts, SkippedRecord } from '@/contract/sync/integrations'
import { addDays } from '@/foundation/dates/dayKeys'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { cycleDayKind, dayInstant, nothingNoted, periodsUntil } from '../cycle/cycleRecords'
import { saveImportedSeries } from '../endurance/activity/importedSeries'
import { mergeIfClear } from '../endurance/activity/mergeRecordings'
import { tellOriginal } from '../movement/sessions'
import { instanceIdOf } from '../movement/trainings'
import { addRecord, findRecord, recordKindOf, retractRecord } from '../records/records'
import { kind, type Stored, type Workspace } from '../storage/workspace'
import { isInKeptYears } from '../storage/years'
import { tellOfEarlier } from './earlierImports'
import { importCategoryOf, dayAt, directOrigin, type OwnRecord, ownRecord } from './importedRecords'
import { type Twin, twinOf } from './importedTwins'
import type { StoredConnection } from './storedConnections'

interface Receipt {
  /**
   * For a flow this is the id of the cycle day's entry, not of a record.
   */
  recordId: number
  fingerprint: string
  /** The record came by the source's other route, which alone follows it. */
  byOtherRoute?: true
}

/** What an import made of a source's record. It has the source's id, and is dated by the source's last change. */
const receiptKind = kind<Receipt>('import_receipt')

const mostSkippedRecords = 50
const earliest = Date.UTC(1970, 0)
/** A device's clock may be a little ahead. */
const clockTolerance = dayMilliseconds

/** By Health Connect's code. */
const flows = [null, 'light', 'moderate', 'heavy'] as const

/**
 * Depends on the order of the keys: the same data built in another order would look like a change.
 */
const fingerprintOf = (data: object) => createHash('sha256').update(JSON.stringify(data)).digest('base64url')

/**
 * A name that `add` and `remove` must share, or a deletion wouldn't find the receipt.
 */
const flowName = (externalRecordId: string) => `flow ${externalRecordId}`

/**
 * The same data is no news, whatever its date, and neither is a version older than the one already
 * taken. Different data with the same date does count as news.
 */
const isNoNews = ({ at, body }: Stored<Receipt>, fingerprint: string, modifiedAt: string) =>
  fingerprint === body.fingerprint || Date.parse(modifiedAt) < Date.parse(at)

export const nothingImported: IntegrationResultCounts = { imported: 0, updated: 0, unchanged: 0, preserved: 0 }

function toSkipped(record: HealthRecord): SkippedRecord {
  const { externalRecordId, recordType, dataOriginPackageName, observedAt } = record
  return {
    externalRecordId,
    recordType,
    dataOriginPackageName,
    ...('startedAt' in record ? { occurredAt: record.startedAt, endedAt: record.endedAt } : { occurredAt: observedAt }),
    ...(recordType === 'exercise' && {
      title: record.title,
      sourceType: record.exerciseType,
      activity: record.activity,
    }),
  }
}

type Outcome = Exclude<keyof IntegrationResultCounts, 'skippedRecords'>

/** Takes a source's records in, each once. What the person has corrected or removed stays as they left it. */
export class RecordImport {
  readonly counts: IntegrationResultCounts

  constructor(
    private readonly workspace: Workspace,
    private readonly connection: StoredConnection,
    soFar = nothingImported,
  ) {
    // The counts are changed in place. Without the copy, the shared `nothingImported` or the
    // stored run would change along with them.
    this.counts = structuredClone(soFar)
  }

  count(outcome: Outcome): void {
    // Some outcomes, such as skipped, are missing from `nothingImported` and start at 0 here.
    this.counts[outcome] = (this.counts[outcome] ?? 0) + 1
  }

  add(record: HealthRecord): void {
    const category = importCategoryOf(record)
    // The category must be one the person has connected, and the dates must be plausible, before a
    // record is converted.
    const isWanted =
      this.connection.categories.includes(category) && this.isPossible(record.lastModifiedAt) && isInKeptYears(record)
    // A flow with an impossible date falls through to `ownRecord`, which returns nothing for it,
    // and so is skipped.
    if (isWanted && record.recordType === 'menstrual_flow' && this.isPossible(record.observedAt))
      return this.takeFlow(record)
    const own = isWanted ? ownRecord(this.workspace, record, this.connection.service) : undefined
    if (own && this.isPossible(own.at)) {
      // Daily steps go by their date, so a new total for a day updates that day's record instead
      // of adding another.
      const name = record.recordType === 'steps_daily' ? record.date : record.externalRecordId
      this.take(`${category} ${name}`, own, record.lastModifiedAt, record.dataOriginPackageName)
      return
    }
    // The count covers every skipped record, but the list stops at 50: with 60 skipped, 60 are
    // counted and the first 50 described.
    this.count('skipped')
    const listed = (this.counts.skippedRecords ??= [])
    if (listed.length < mostSkippedRecords) listed.push(toSkipped(record))
  }

  /** `origin` tells the routes of one source apart. */
  take(name: string, own: OwnRecord, modifiedAt: string, origin: string): void {
    const { workspace } = this
    const source = this.sourceOf(origin)
    const fingerprint = fingerprintOf(own.data)
    const receipt = this.receiptOf(name)
    // First sight of this record: it is a twin of a known one, a period that overlaps another, or
    // new.
    if (!receipt) {
      const twin = twinOf(workspace, own, this.connection.service, origin)
      // Set only for a training that comes straight from the source while its twin is still as its
      // own receipt left it. A workout that the person has corrected keeps their version and is
      // handled as an ordinary twin below.
      const outline =
        twin && own.type === RecordType.Training && origin === directOrigin && this.untouchedReceiptOf(twin)
      if (twin && outline) {
        // The phone told when the workout was; the source itself tells its sets too, and follows it from now on.
        this.follow(twin.id, own, source)
        // The roles change here: the phone's receipt now yields to the other route, so its later
        // updates count as unchanged, and the new receipt does the following.
        workspace.save(receiptKind, outline.id, { ...outline.body, byOtherRoute: true })
        workspace.add(receiptKind, modifiedAt, { recordId: twin.id, fingerprint }, this.externalId(name))
        return this.count('updated')
      }
      if (twin) {
        // Remembered, or this route would bring the record back once the person has removed it.
        workspace.add(
          receiptKind,
          modifiedAt,
          { recordId: twin.id, fingerprint, byOtherRoute: true },
          this.externalId(name),
        )
        return this.count('unchanged')
      }
      // Leaves no receipt, so the period is looked at afresh when it comes again.
      if (this.isKnownPeriod(own)) return this.count('preserved')
      // What a device measures day after day is no change for the timeline. A weight is: the energy need and the food
      // targets follow it, and it may be a guest's.
      const recordId =
        own.type === RecordType.Observation && own.data.metricCode !== TargetMetric.BodyWeight
          ? workspace.add(recordKindOf(own.type), own.at, { data: own.data, source })
          : addRecord(workspace, own.type, own.at, own.data, { source, changedAt: this.timelineDay(own.at) })
      tellOfEarlier(workspace, source, own.at)
      workspace.add(receiptKind, modifiedAt, { recordId, fingerprint }, this.externalId(name))
      // Read again after `tellOfEarlier`: a record that stands retracted by now keeps its receipt
      // but gets no series, and counts as preserved.
      if (findRecord(workspace, recordId)?.record.body.retracted) return this.count('preserved')
      this.takeSeries(recordId, own)
      return this.count('imported')
    }
    // The order matters for the counts: the other route's records come first, then what the person
    // has changed, and only then is the news weighed.
    if (receipt.body.byOtherRoute) return this.count('unchanged')
    if (!this.isUntouched(receipt.body)) return this.count('preserved')
    if (isNoNews(receipt, fingerprint, modifiedAt)) return this.count('unchanged')
    const { recordId } = receipt.body
    this.follow(recordId, own, source)
    // The receipt takes the new fingerprint and date. With the old fingerprint, the next sync
    // would take this update for a change by the person.
    workspace.save(receiptKind, receipt.id, { ...receipt.body, fingerprint }, modifiedAt)
    this.takeSeries(recordId, own)
    this.count('updated')
  }

  remove(reference: HealthRecordReference): void {
    const name = 'date' in reference ? reference.date : reference.externalRecordId
    const isFlow = reference.category === 'menstrual_flow'
    // Must be built just as in `add`: the category and the external id, or the date for daily
    // steps.
    const receipt = this.receiptOf(isFlow ? flowName(name) : `${reference.category} ${name}`)
    // A record that the other route follows isn't removed by this one.
    if (!receipt || receipt.body.byOtherRoute) return
    // A deletion older than the version last taken is out of date. One without a date is carried
    // out.
    if (reference.modifiedAt && Date.parse(reference.modifiedAt) < Date.parse(receipt.at)) return
    if (!(isFlow ? this.isUntouchedDay(receipt.body) : this.isUntouched(receipt.body))) return this.count('preserved')
    // The entry of a cycle day is deleted outright, while a record is only retracted.
    if (isFlow) this.workspace.remove(cycleDayKind, receipt.body.recordId)
    else retractRecord(this.workspace, receipt.body.recordId)
    // With the receipt gone, the source can bring the record again later as a new one.
    this.workspace.remove(receiptKind, receipt.id)
    this.count('removed')
  }

  /**
   * Overwrites the stored data, source and date with the source's version. Callers must have made
   * sure that the person hasn't changed the record.
   */
  private follow(recordId: number, own: OwnRecord, source: RecordSource): void {
    this.workspace.save(recordKindOf(own.type), recordId, { data: own.data, source }, own.at)
    if (own.type === RecordType.Training)
      tellOriginal(this.workspace, recordId, { at: own.at, body: { data: own.data, source } })
  }

  private takeSeries(recordId: number, own: OwnRecord): void {
    if (own.type !== RecordType.Training || !own.series) return
    // The series belongs to the first exercise, which `ownSession` numbers 1.
    const instanceId = instanceIdOf(recordId, { number: 1 })
    saveImportedSeries(this.workspace, instanceId, own.series)
    mergeIfClear(this.workspace, instanceId)
  }

  /** A day has one entry: the flow fills a day that has none, and is followed until the person changes that entry. */
  private takeFlow(record: Extract<HealthRecord, { recordType: 'menstrual_flow' }>): void {
    const { workspace } = this
    const name = flowName(record.externalRecordId)
    const date = dayAt(Date.parse(record.observedAt), record.zoneOffsetSeconds, workspace.person().timezone)
    const sourceLabel = record.dataOriginAppName ?? connectedServiceLabel(this.connection.service)
    // Code 2 gives `moderate`; 0 and codes outside the list give null. The fields of
    // `nothingNoted` come first, so the whole entry can be fingerprinted and compared with what is
    // stored.
    const entry = { ...nothingNoted, date, flow: flows[record.flow] ?? null, sourceLabel }
    const fingerprint = fingerprintOf(entry)
    const receipt = this.receiptOf(name)
    if (receipt && !this.isUntouchedDay(receipt.body)) return this.count('preserved')
    if (receipt && isNoNews(receipt, fingerprint, record.lastModifiedAt)) return this.count('unchanged')
    const day = { from: dayInstant(date), before: dayInstant(addDays(date, 1)) }
    // Any other entry on that day wins. The flow's own entry is left out of the search, or it
    // would block its own update; the check also applies when the source has moved the flow to
    // another day.
    if (workspace.list(cycleDayKind, day).some(({ id }) => id !== receipt?.body.recordId))
      return this.count('preserved')
    if (receipt) {
      // Saved with the day's instant too, so that a corrected date moves the entry.
      workspace.save(cycleDayKind, receipt.body.recordId, entry, day.from)
      workspace.save(receiptKind, receipt.id, { ...receipt.body, fingerprint }, record.lastModifiedAt)
      return this.count('updated')
    }
    const recordId = workspace.add(cycleDayKind, day.from, entry)
    workspace.add(receiptKind, record.lastModifiedAt, { recordId, fingerprint }, this.externalId(name))
    this.count('imported')
  }

  /** Periods must not overlap. */
  private isKnownPeriod({ type, data }: OwnRecord): boolean {
    if (type !== RecordType.MenstrualPeriod) return false
    const [latest] = periodsUntil(this.workspace, data.endedOn ?? data.startedOn, 1)
    // An overlap in even one day counts: for a period from 10 to 14 May, a stored one that ends on
    // 10 May is known, one that ends on 9 May isn't. A period without an end is taken to last for
    // its first day.
    return latest !== undefined && (latest.endedOn ?? latest.startedOn) >= data.startedOn
  }

  private externalId(name: string): string {
    // The account is part of the id, so the same name in two remote accounts gives two receipts.
    // Changing this format would cut existing receipts off from their records.
    const { service, transport, remoteAccount = 0 } = this.connection
    return `${service} ${transport} ${remoteAccount} ${name}`
  }

  private receiptOf(name: string) {
    const id = this.workspace.idOfImported(receiptKind, this.externalId(name))
    return id === undefined ? undefined : this.workspace.get(receiptKind, id)
  }

  /** Where a new record stands in the timeline: a device's clock may be ahead. */
  private timelineDay(at: string): string {
    return Date.parse(at) < this.workspace.now.getTime() ? at : this.workspace.now.toISOString()
  }

  private isPossible(instant: string): boolean {
    // A date that can't be parsed gives NaN, which fails both comparisons and so isn't possible.
    return Date.parse(instant) >= earliest && Date.parse(instant) <= this.workspace.now.getTime() + clockTolerance
  }

  /**
   * True while the stored data still has the fingerprint of the import. A missing or retracted
   * record counts as touched.
   */
  private isUntouched({ recordId, fingerprint }: Receipt): boolean {
    const body = findRecord(this.workspace, recordId)?.record.body
    return body !== undefined && !body.retracted && fingerprintOf(body.data) === fingerprint
  }

  /**
   * Searches the receipts dated from the twin's own time on.
   */
  private untouchedReceiptOf({ id, at }: Twin): Stored<Receipt> | undefined {
    return this.workspace
      .list(receiptKind, { from: at })
      .find(({ body }) => body.recordId === id && this.isUntouched(body))
  }

  private isUntouchedDay({ recordId, fingerprint }: Receipt): boolean {
    const entry = this.workspace.get(cycleDayKind, recordId)?.body
    return entry !== undefined && fingerprintOf(entry) === fingerprint
  }

  /**
   * The package name is stored with the record, since `twinOf` tells the routes apart by it later.
   */
  private sourceOf(dataOriginPackageName: string): RecordSource {
    const { service } = this.connection
    return {
      type: RecordSourceType.Integration,
      label: connectedServiceLabel(service),
      connectedService: service,
      dataOriginPackageName,
      quote: null,
      reason: null,
    }
  }
}
