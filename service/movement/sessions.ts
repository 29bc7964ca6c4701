import type { RecordSource } from '@/contract/records/recordSource'
import { exercisesByCode } from '../catalogue/exerciseCatalogue'
import { customExercises } from '../catalogue/customExercises'
import { isImported } from '../records/recordOrigin'
import type { Completion } from '../records/records'
import { isPrivate, moveReactions, narrowAudience } from '../social/sessionReactions'
import { recordIndex } from '../storage/recordIndex'
import type { Span } from '../storage/selection'
import { afterEachWrite, kind, type Stored, type Workspace } from '../storage/workspace'
import {
  asLongAs,
  correctedSince,
  countingAmong,
  isMadeUpOf,
  isPartOf,
  likeness,
  overlapping,
  type Recording,
  reportOf,
  sessionsAmong,
} from './sameSession'
import { type Training, type TrainingData, trainings } from './trainings'

/** Why a recording is in no list. */
type Gone =
  /** The person has removed it when it counted, and the session with it. */
  | 'removed'
  /** Its session was removed. It comes back with it. */
  | 'kept away'
  /** It was taken back, or was one recording too many. */
  | 'withdrawn'

export interface KeptRecording extends Recording {
  readonly source: RecordSource | null
  readonly isGone?: Gone | undefined
  readonly counts?: boolean | undefined
  /** It was kept away until another session took it in, such as one that was corrected by mistake. */
  readonly isBorrowed?: true | undefined
}

/**
 * A session, whoever has recorded it. Its id is what comments, kudos and visibility refer to; a recording that comes
 * later finds them in force. It is dated by its first recording.
 */
interface StoredSession {
  recordings: KeptRecording[]
}

const sessionKind = kind<StoredSession>('session')
/** To be raised with the rules of `sameSession.ts`. */
const rulesVersion = 1
const rulesKind = kind<number>('session_rules')

export const sessionsByRecording = recordIndex(sessionKind, 'recording', ({ recordings }) =>
  recordings.map(({ id }) => id),
)
const sessionsByDay = recordIndex(sessionKind, 'day', ({ recordings }) => recordings.flatMap(daysOf))

const countingRecordings = recordIndex(trainings.kind, 'counting', ({ isLeftOut }) => [isLeftOut ? null : 'yes'])
/** By the exercises of the recording that counts. */
export const sessionsByExercise = recordIndex(trainings.kind, 'exercise that counts', ({ isLeftOut, data }) =>
  isLeftOut ? [] : data.details.exercises.map(({ exerciseCode }) => exerciseCode),
)

function daysOf({ told, corrected }: Recording): string[] {
  const days = new Set<string>()
  for (const { start, end } of [told, ...(corrected ? [corrected] : [])]) {
    for (let time = start; time < end; time += 43_200_000) days.add(new Date(time).toISOString().slice(0, 10))
    days.add(new Date(end).toISOString().slice(0, 10))
  }
  return [...days]
}

/** A recording as its session has it: with what only another one has measured. */
function completed(training: Training): Training {
  const { completion, data } = training.body
  if (!completion) return training
  const { heartRate, ...more } = completion
  const { energyKcalLower: _lower, energyKcalUpper: _upper, ...exactly } = data
  const details = heartRate ? { ...data.details, heartRate } : data.details
  return {
    ...training,
    body: { ...training.body, data: { ...('energyKcal' in more ? exactly : data), ...more, details } },
  }
}

/** Of recordings that were read already, those that count. */
export const countedOf = (recordings: readonly Training[]): Training[] =>
  recordings.filter(({ body }) => !body.isLeftOut).map(completed)

/** Every session once: whatever sums, compares or shows sessions to others takes them from here. */
export const listSessions = (workspace: Workspace, span: Span = {}): Training[] =>
  countedOf(trainings.list(workspace, { ...span, where: [...(span.where ?? []), countingRecordings.is('yes')] }))

function sessionWith(workspace: Workspace, recordId: number): Stored<StoredSession> | undefined {
  const [id] = workspace.latestIds(sessionsByRecording, [recordId])
  return id === undefined ? undefined : workspace.get(sessionKind, id)
}

/** What comments, kudos and visibility refer to. */
export const sessionOf = (workspace: Workspace, recordId: number): number =>
  workspace.latestIds(sessionsByRecording, [recordId])[0] ?? 0

/** The other recordings of the same session, without those that were removed. */
export const othersOf = (workspace: Workspace, recordId: number): Training[] =>
  (sessionWith(workspace, recordId)?.body.recordings ?? []).flatMap(({ id }) =>
    id === recordId ? [] : (trainings.find(workspace, id) ?? []),
  )

/** Whether both recordings tell of one session, and of no other. */
export function areOfOneSession(workspace: Workspace, recordIds: readonly number[]): boolean {
  const [recordId = 0] = recordIds
  const recordings = sessionWith(workspace, recordId)?.body.recordings ?? []
  return recordIds.every((id) => recordings.some((one) => one.id === id && !one.holdsSeveral))
}

/** The recording that stands for a session, by its id. */
export function recordingOf(workspace: Workspace, session: number): Training | undefined {
  const counting = workspace.get(sessionKind, session)?.body.recordings.find(({ counts }) => counts)
  return counting && trainings.find(workspace, counting.id)
}

/** What stands for the session of a recording, which may have been removed or merged since. */
export function shownRecording(workspace: Workspace, recordId: number): Training | undefined {
  const training = trainings.find(workspace, recordId)
  return training && !training.body.isLeftOut ? training : recordingOf(workspace, sessionOf(workspace, recordId))
}

function categoryIn(workspace: Workspace): (exerciseCode: string) => string | undefined {
  return (exerciseCode) =>
    exercisesByCode('en').get(exerciseCode)?.categoryCode ??
    customExercises(workspace, 'en').find(({ code }) => code === exerciseCode)?.categoryCode
}

/** To take back a tick removes nothing that was done; its plan is open already. */
const isTakenBack = ({ body }: Training, before: KeptRecording | undefined, outcomeOf: readonly number[]) =>
  before?.isTick && (outcomeOf.length === 0 || !body.completion)

function whyGone(training: Training, before: KeptRecording | undefined): Gone | undefined {
  const { body } = training
  if (!body.retracted) return undefined
  if (before?.isGone) return before.isGone
  // Only the person's removal remembers the plans that it opened.
  if (!body.outcomeOf || before?.counts === false) return 'withdrawn'
  return isTakenBack(training, before, body.outcomeOf) ? 'withdrawn' : 'removed'
}

/** The other recordings that go along when the person removes one, which is the outcome of these plan items. */
export function removedWith(workspace: Workspace, recordId: number, outcomeOf: readonly number[]): Training[] {
  const recording = sessionWith(workspace, recordId)?.body.recordings.find(({ id }) => id === recordId)
  const training = recording?.counts && trainings.find(workspace, recordId)
  return training && !isTakenBack(training, recording, outcomeOf) ? othersOf(workspace, recordId) : []
}

/** Tells earlier from later, whatever the clock says. */
const newestRecord = ({ database }: Workspace) => Number(database.get('SELECT max(id) AS id FROM record')?.['id'])

/** `before` is what its session knows of it already; `original` is how its source tells it. */
export function described(
  workspace: Workspace,
  training: Training,
  before?: KeptRecording,
  original?: Omit<Training, 'id'>,
): KeptRecording {
  const { id, body } = training
  const categoryOf = categoryIn(workspace)
  const report = reportOf(training, categoryOf)
  const told = original ? reportOf(original, categoryOf) : (before?.told ?? report)
  const isAsTold = told.digest === report.digest
  const isKnown = before?.corrected?.digest === report.digest
  const since = () => (isKnown && before.corrected?.since) || newestRecord(workspace)
  return {
    id,
    isOwn: !isImported(body),
    ...(body.data.details.asPlanned && isAsTold && { isTick: true }),
    told: isAsTold ? report : told,
    ...(!isAsTold && { corrected: { ...report, since: since() } }),
    source: body.source,
    isGone: whyGone(training, before),
    counts: before?.counts,
    holdsSeveral: before?.holdsSeveral,
    isBorrowed: before?.isBorrowed,
  }
}

/** The recordings that a new one would join, the most alike first, and those that were removed too. */
export const recordingsLike = (workspace: Workspace, training: Omit<Training, 'id'>): KeptRecording[] => {
  const recording = described(workspace, { ...training, id: 0 })
  return workspace
    .list(sessionKind, { where: [sessionsByDay.is(...daysOf(recording))] })
    .flatMap(({ body }) => body.recordings)
    .filter((other) => likeness(recording, other) > 0)
    .sort((a, b) => likeness(recording, b) - likeness(recording, a))
}

/** Of the sessions that a watch has recorded as one: the others, as the person has recorded them. */
export function alsoHeldBy(workspace: Workspace, training: Training): Training[] {
  const recordings = sessionWith(workspace, training.id)?.body.recordings ?? []
  if (!recordings.some(({ id, holdsSeveral }) => id === training.id && holdsSeveral)) return []
  return recordingsLike(workspace, training).flatMap(({ id, isOwn }) =>
    isOwn && !recordings.some((one) => one.id === id) ? (trainings.find(workspace, id) ?? []) : [],
  )
}

const lacksEnergy = ({ energyKcal, energyKcalLower }: TrainingData) =>
  energyKcal === null || energyKcalLower !== undefined

/** The length, the energy and the pulse that the person's own recording leaves open and a device has measured. */
function completionOf(
  workspace: Workspace,
  { body: { data } }: Training,
  own: KeptRecording,
  others: readonly KeptRecording[],
): Completion | undefined {
  const devices = asLongAs(
    own,
    others.filter(({ isOwn }) => !isOwn),
  )
  const told = devices.flatMap(({ id }) => trainings.find(workspace, id)?.body.data ?? [])
  const [latest] = devices
  // A length that the person has corrected holds, whichever recording they corrected; a planned one doesn't.
  const isCorrected = latest !== undefined && correctedSince(latest) > correctedSince(own)
  const length =
    (isCorrected || own.isTick || data.durationMinutes === null) &&
    told.find(({ durationMinutes }) => durationMinutes !== null)
  const energy = lacksEnergy(data) && told.find((one) => !lacksEnergy(one))
  const pulse = !data.details.heartRate && told.find(({ details }) => details.heartRate)
  if (!length && !energy && !pulse) return undefined
  return {
    ...(length && { durationMinutes: length.durationMinutes }),
    ...(energy && { energyKcal: energy.energyKcal }),
    ...(pulse && { heartRate: pulse.details.heartRate }),
  }
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/** Tells each recording of a session whether it counts. */
function markRecordings(workspace: Workspace, recordings: readonly KeptRecording[]): void {
  for (const recording of recordings) {
    const training = workspace.get(trainings.kind, recording.id)
    if (!training || (recording.isGone && recording.isGone !== 'kept away')) continue
    const { isLeftOut, completion, retracted, ...body }: Training['body'] = training.body
    const others = recordings.filter((other) => other !== recording && !other.isGone)
    const more = recording.counts && recording.isOwn ? completionOf(workspace, training, recording, others) : undefined
    const marked: Training['body'] = {
      ...body,
      ...(recording.isGone ? { retracted: true } : !recording.counts && { isLeftOut: true }),
      ...(more && { completion: more }),
    }
    const isMarked =
      isLeftOut === marked.isLeftOut && retracted === marked.retracted && isSame(completion, marked.completion)
    if (!isMarked) workspace.save(trainings.kind, recording.id, marked)
  }
}

const countedAmong = (recordings: readonly KeptRecording[]): number[] =>
  countingAmong(recordings.filter(({ isGone, holdsSeveral }) => !isGone && !holdsSeveral)).map(({ id }) => id)

/** Keeps what was found to be one session, `known` or a new one. Its recordings are yet to be marked. */
function keepSession(
  workspace: Workspace,
  found: readonly KeptRecording[],
  known?: Stored<StoredSession>,
): { readonly id: number; readonly recordings: readonly KeptRecording[] } {
  const isRemovedNow = found.some(({ isGone, counts }) => isGone === 'removed' && counts)
  const isLeftAlone =
    found.some(({ isGone }) => isGone === 'removed') && found.every((one) => one.isGone ?? one.isBorrowed)
  const isOver = isRemovedNow || isLeftAlone || found.every(({ isGone }) => isGone)
  const group = found.map((one): KeptRecording => {
    if (isOver && !one.isGone) return { ...one, isGone: 'kept away' }
    return one.isGone === 'kept away' && !isOver ? { ...one, isGone: undefined, isBorrowed: true } : one
  })
  const counting = countedAmong(group)
  const recordings = group.map((one) => ({ ...one, counts: counting.includes(one.id) }))
  const at = new Date(Math.min(...recordings.map(({ told }) => told.start))).toISOString()
  const id = known?.id ?? workspace.add(sessionKind, at, { recordings })
  if (known && !isSame(recordings, known.body.recordings)) workspace.save(sessionKind, id, { recordings }, at)
  return { id, recordings }
}

/**
 * Finds out anew which sessions there are around a recording; nothing stands for one that is forgotten. A session keeps
 * its id with the recording that counts.
 */
function arrange(
  workspace: Workspace,
  recordId: number,
  recording: KeptRecording | undefined,
  before?: KeptRecording,
): void {
  const days = [recording, before].flatMap((one) => (one ? daysOf(one) : []))
  const around = workspace.list(sessionKind, { where: [sessionsByDay.is(...new Set(days))] })
  const others = ({ body }: Stored<StoredSession>) => body.recordings.filter(({ id }) => id !== recordId)
  const standsFor = (session: Stored<StoredSession>) =>
    session.body.recordings.find(({ id, counts }) => counts && (id !== recordId || recording)) ??
    others(session)[0] ??
    recording
  const left = new Set(around)
  const kept: (readonly KeptRecording[])[] = []
  for (const found of sessionsAmong([...around.flatMap(others), ...(recording ? [recording] : [])])) {
    const isIn = (one: KeptRecording | undefined) => found.some(({ id }) => id === one?.id)
    const [known, ...united] = around.filter((session) => isIn(standsFor(session)))
    if (known) left.delete(known)
    const isUntouched =
      known?.body.recordings.length === found.length && found.every((one) => known.body.recordings.includes(one))
    if (isUntouched && united.length === 0) continue
    const { id, recordings } = keepSession(workspace, found, known)
    kept.push(recordings)
    for (const other of united) moveReactions(workspace.database, other.id, id)
    // What it shows may have been a part of another session until now.
    const isShown = (one: KeptRecording) =>
      known
        ? recordings.some((other) => other.counts && other.id === one.id)
        : recordings.some((other) => other.id === one.id || likeness(other, one) > 0)
    for (const former of around)
      if (former !== known && former.body.recordings.some(isShown)) narrowAudience(workspace.database, former.id, id)
  }
  for (const { id } of left) workspace.remove(sessionKind, id)
  // Whatever follows from a mark finds all sessions as they are now.
  for (const recordings of kept) markRecordings(workspace, recordings)
}

/** For recordings of which none has a session yet. */
export function beginSessions(workspace: Workspace, recordings: readonly KeptRecording[]): void {
  for (const found of sessionsAmong(recordings)) markRecordings(workspace, keepSession(workspace, found).recordings)
}

/** Those that belong elsewhere, or count otherwise, since the rules have changed. */
function outdatedRecordings(workspace: Workspace): KeptRecording[] {
  const sessions = workspace.list(sessionKind).map(({ body }) => body.recordings)
  const homes = new Map(sessions.flatMap((recordings) => recordings.map((one) => [one, recordings] as const)))
  const isUpToDate = (found: readonly KeptRecording[]) => {
    const [home] = found.map((one) => homes.get(one))
    const counting = countedAmong(found)
    const isKept = (one: KeptRecording) => homes.get(one) === home && Boolean(one.counts) === counting.includes(one.id)
    return home?.length === found.length && found.every(isKept)
  }
  return overlapping([...homes.keys()]).flatMap((together) =>
    together.length === 1 || sessionsAmong(together).every(isUpToDate) ? [] : together,
  )
}

/** At the start, for sessions that earlier rules have arranged. */
export function arrangeAnew(workspace: Workspace): void {
  if (workspace.setting(rulesKind) === rulesVersion) return
  for (const { id: recordId } of outdatedRecordings(workspace)) {
    const recording = sessionWith(workspace, recordId)?.body.recordings.find(({ id }) => id === recordId)
    if (recording) arrange(workspace, recordId, { ...recording }, recording)
  }
  workspace.saveSetting(rulesKind, rulesVersion)
}

/** The one place that decides to which session a recording belongs: after whatever happens to it. */
function settle(workspace: Workspace, recordId: number, original?: Omit<Training, 'id'>): void {
  const session = sessionWith(workspace, recordId)
  const before = session?.body.recordings.find(({ id }) => id === recordId)
  const training = workspace.get(trainings.kind, recordId)
  if (!training) {
    if (!session || !before) return
    // What the person takes back of their own was not there; but what they kept private may come again from a source.
    const isForgotten = before.isOwn && !isPrivate(workspace.database, session.id)
    const isGone = before.counts && !before.isOwn ? 'removed' : 'withdrawn'
    return arrange(workspace, recordId, isForgotten ? undefined : { ...before, isGone, counts: false }, before)
  }
  const now = described(workspace, training, before, original)
  const others = before ? [] : recordingsLike(workspace, training)
  const removed = others.filter(({ isGone }) => isGone === 'removed')
  const isRemoved = removed.some((other) => !isPartOf(other, now)) || isMadeUpOf(now, removed)
  const isKeptAway = isRemoved && !now.isOwn && others.every(({ isGone }) => isGone)
  const recording = isKeptAway ? { ...now, isGone: 'kept away' as const } : now
  // Whoever replaces the whole body of a recording knows nothing of its session.
  const isMarked = Boolean(training.body.isLeftOut) === (before !== undefined && !before.counts && !before.isGone)
  if (!isMarked || !isSame(recording, before)) arrange(workspace, recordId, recording, before)
}
const written = new WeakMap<Workspace, Set<number>>()
afterEachWrite(trainings.kind, (workspace, recordId) => {
  written.set(workspace, (written.get(workspace) ?? new Set()).add(recordId))
  settle(workspace, recordId)
})

/** The ids of the recordings that one command has written, whether it left a change behind or took one back. */
export const writtenThrough = (workspace: Workspace): readonly number[] => [...(written.get(workspace) ?? [])]

/** Says how a recording's source tells it: where that differs, the person has corrected it. */
export const tellOriginal = (workspace: Workspace, recordId: number, original: Omit<Training, 'id'>): void =>
  settle(workspace, recordId, original)
