/*
 * Publishes a person's routines, lists the ones a viewer may see, and copies a seen routine into
 * the viewer's own workspace. Publishing freezes the content as JSON in a social_publication row,
 * and what others read of it passes through offers, which decides who may see it. Publishing,
 * withdrawing and importing compare the revision the caller last saw with the stored one before
 * they write, and afterwards tell the accounts concerned. An import also records in social_import
 * which local routine holds the copy, so that later reads and imports can find it again.
 */
import { randomUUID } from 'node:crypto'
import { RoutineAudience } from '@/contract/social/social'
import type { SharedRoutine } from '@/contract/social/socialReads'
import type { RoutineSave } from '@/contract/workouts/routine'
import { exercisesByCode } from '../catalogue/exerciseCatalogue'
import { Refusal } from '../http/refusal'
import { currentRoutine, importRoutine, routineKind, saveRoutine } from '../routines/savedRoutines'
import type { Row } from '../storage/database'
import {
  type Answer,
  type Asked,
  type Circle,
  type Command,
  type Member,
  type Receipt,
  sharingChanged,
  unavailable,
} from './circle'
import { matches, pageOf } from './paging'

/** The routine as it was when it was published; later edits stay private until they are published too. */
interface Published {
  /**
   * Is 1 after the first publication and rises by one with each further publication or withdrawal,
   * so a caller who knows of none expects 0.
   */
  revision: number
  /**
   * The version of the owner's routine that the content was taken from. When it differs from the
   * routine's present version, there are edits that haven't been published.
   */
  routineVersion: number
  /**
   * An ISO string in UTC, whose order as text is also its order in time; the sorting in offers
   * depends on that.
   */
  publishedAt: string
  audience: RoutineAudience
  /**
   * Account numbers. publishRoutine fills the list only for the private audience, where it refuses
   * an empty one; for other audiences it is empty.
   */
  recipients: number[]
  content: Pick<RoutineSave, 'title' | 'notes' | 'exercises'>
}

/**
 * The columns are spread after the stored body, so they would win over a property of the same name
 * in the JSON.
 */
const toPublication = (row: Row) => ({
  ...(JSON.parse(String(row['body'])) as Published),
  routineId: Number(row['routine']),
  ref: String(row['ref']),
  owner: Number(row['owner']),
  published: row['published'] === 1,
})
type Publication = ReturnType<typeof toPublication>
type Offer = Publication & { publisher: Member }

/**
 * Asks for the owner too, so the number of somebody else's routine gives undefined, just like a
 * routine that was never published. A withdrawn publication is still found, with published set to
 * false.
 */
function ownPublication({ database, account }: Circle, routineId: number): Publication | undefined {
  const row = database.get('SELECT * FROM social_publication WHERE routine = ? AND owner = ?', routineId, account)
  return row && toPublication(row)
}

/** What the person may see, the newest first. */
function offers(circle: Circle, ref = ''): Offer[] {
  // Read once for all rows. The query sorts equal times by routine number, which gives the pages
  // made from the result a fixed order.
  const visible = circle.visible()
  return circle.database
    .all(
      "SELECT * FROM social_publication WHERE published AND ? IN (ref, '') ORDER BY body ->> 'publishedAt' DESC, routine",
      ref,
    )
    .map(toPublication)
    .flatMap((publication) => {
      // Two conditions must hold: the owner is among the members visible to the viewer, and the
      // audience includes the viewer. For owner 3 with recipients 7 and 9, accounts 3, 7 and 9
      // meet the second one and account 5 doesn't.
      const { owner, audience, recipients } = publication
      const publisher = visible.find(({ account }) => account === owner)
      const isMeant = audience === RoutineAudience.Public || [owner, ...recipients].includes(circle.account)
      return publisher && isMeant ? { ...publication, publisher } : []
    })
}

/**
 * A publication that doesn't exist, was withdrawn or is meant for others ends in the same refusal,
 * so the answer doesn't tell which of these it was.
 */
function offered(circle: Circle, ref: string): Offer {
  const [offer] = offers(circle, ref)
  if (!offer) throw unavailable()
  return offer
}

const importCount = (circle: Circle, routineId: number): number =>
  circle.accounts('SELECT importer FROM social_import WHERE publication = ?', routineId).length

/**
 * Follows the viewer's social_import row to the routine in their workspace. Without a row it looks
 * for id 0; callers take an undefined result to mean that there is no copy.
 */
function localCopy(circle: Circle, { routineId }: Publication) {
  const sql = 'SELECT routine FROM social_import WHERE publication = ? AND importer = ?'
  return circle.workspace.get(
    routineKind,
    Number(circle.database.get(sql, routineId, circle.account)?.['routine'] ?? 0),
  )
}

function shownOffer(circle: Circle, offer: Offer): SharedRoutine {
  const { ref, content, revision, publishedAt, audience, routineId } = offer
  const exercises = exercisesByCode(circle.workspace.person().locale)
  // Only the owner gets the routine's own number. Others know the publication by its ref, and
  // their own copy by localRoutineId.
  const isOwner = offer.owner === circle.account
  // The copy's source holds the revision it was imported from. With importedRevision 2 beside
  // revision 4, a client can tell that the copy is behind.
  const copy = localCopy(circle, offer)
  return {
    publicationRef: ref,
    publisher: circle.shown(offer.publisher),
    title: content.title,
    revision,
    publishedAt,
    audience,
    exerciseLabels: content.exercises
      .slice(0, 3)
      .map(({ exerciseCode }) => exercises.get(exerciseCode)?.label ?? exerciseCode),
    exerciseCount: content.exercises.length,
    importCount: importCount(circle, routineId),
    isOwner,
    ownerRoutineId: isOwner ? routineId : null,
    url: circle.link('routine', ref),
    localRoutineId: copy?.id ?? null,
    localVersion: copy?.body.version ?? null,
    importedRevision: copy?.body.source?.provider === 'social' ? copy.body.source.revision : null,
  }
}

export function readRoutines(circle: Circle, request: Asked<'routines'>): Answer<'routines'> {
  const { query, publisherHandle, own } = request
  // Filters before paging, so pages are cut from matches alone. Only the requested handle is put
  // in lower case, which relies on profiles keeping theirs that way.
  const found = offers(circle).filter(
    ({ owner, content, publisher: { profile } }) =>
      (!own || owner === circle.account) &&
      (!publisherHandle || profile.handle === publisherHandle.toLowerCase()) &&
      matches(query, content.title, profile.handle),
  )
  const { items, nextCursor } = pageOf(found, request)
  return { kind: 'routines', routines: items.map((offer) => shownOffer(circle, offer)), nextCursor }
}

export function readRoutine(circle: Circle, { publicationRef }: Asked<'routine'>): Answer<'routine'> {
  const offer = offered(circle, publicationRef)
  // Labels and fields come from today's catalogue in the viewer's language, while the exercises
  // themselves are those of the published content. A code without a definition is shown as its own
  // label, with no fields.
  const definitions = exercisesByCode(circle.workspace.person().locale)
  const exercises = offer.content.exercises.map((exercise) => {
    const definition = definitions.get(exercise.exerciseCode)
    return {
      ...exercise,
      label: definition?.label ?? exercise.exerciseCode,
      variantLabel: definition?.variants?.find(({ code }) => code === exercise.variant)?.label,
      schemaCode: definition?.schema?.code ?? '',
      fields: (definition?.schema?.fields ?? []).map((field) => {
        const { code, label, valueKind, unitSymbol, scaleFamilyCode, scope, required, options } = field
        return { fieldCode: code, label, valueKind, unitSymbol, scaleFamilyCode, scope, required, options }
      }),
    }
  })
  return { kind: 'routine', publication: shownOffer(circle, offer), routine: { ...offer.content, exercises } }
}

export function readPublication(
  circle: Circle,
  { routineId }: Asked<'routine_publication'>,
): Answer<'routine_publication'> {
  const { body } = currentRoutine(circle.workspace, routineId)
  // Without a publication the revision reads 0, which is what publishRoutine expects for a first
  // one. Recipients who are no longer visible to the owner are left out of the answer, though the
  // stored body still holds their accounts.
  const held = ownPublication(circle, routineId)
  return {
    kind: 'routine_publication',
    routineId,
    routineVersion: body.version,
    title: body.title,
    publicationRef: held?.ref ?? null,
    revision: held?.revision ?? 0,
    publishedRoutineVersion: held?.routineVersion ?? null,
    published: held?.published ?? false,
    audience: held?.audience ?? RoutineAudience.Private,
    recipients: circle
      .visible()
      .flatMap((member) => (held?.recipients.includes(member.account) ? circle.shown(member) : [])),
    importCount: importCount(circle, routineId),
  }
}

export function publishRoutine(circle: Circle, command: Command<'publish_routine'>): Receipt {
  const { routineId, audience } = command
  const { account } = circle.enabledMe()
  const { version, title, notes, exercises } = currentRoutine(circle.workspace, routineId).body
  const held = ownPublication(circle, routineId)
  // Guards against two kinds of stale view. If two devices both publish from revision 3, the first
  // makes it 4 and the second is refused; and a routine edited since the person looked at it isn't
  // published unseen.
  if ((held?.revision ?? 0) !== command.expectedRevision || version !== command.expectedRoutineVersion) {
    throw sharingChanged()
  }
  // Nobody else could record an exercise that the person made for themselves.
  if (!exercises.every(({ exerciseCode }) => exercisesByCode('en').has(exerciseCode))) {
    throw new Refusal(422, 'A selected exercise is unavailable.')
  }
  // Recipients sent along with another audience are ignored, so no list lingers behind a public
  // routine.
  const refs = audience === RoutineAudience.Private ? command.recipientProfileRefs : []
  const recipients = refs.map((profileRef) => circle.member({ profileRef }).account)
  if (audience === RoutineAudience.Private && recipients.length === 0)
    throw new Refusal(422, 'Choose who gets this routine.')
  // Built anew each time: the recipients replace the earlier list and aren't added to it.
  const body: Published = {
    revision: command.expectedRevision + 1,
    routineVersion: version,
    publishedAt: circle.workspace.now.toISOString(),
    audience,
    recipients,
    content: { title, notes, exercises },
  }
  // The ref outlives new revisions and withdrawals, so a link that was handed out earlier leads to
  // the routine again once it is republished.
  const publicationRef = held?.ref ?? randomUUID()
  const sql = `INSERT INTO social_publication (routine, ref, owner, published, body) VALUES (?, ?, ?, 1, ?)
    ON CONFLICT (routine) DO UPDATE SET published = 1, body = excluded.body`
  // On conflict the row keeps its ref and owner, and published goes back to 1, which also revives
  // a withdrawn publication.
  circle.database.run(sql, routineId, publicationRef, account, JSON.stringify(body))
  circle.tellAudience()
  // Former recipients are told too, because they may just have lost the routine. When 7 and 9
  // become 9 and 12, the calls go to 9, 12, 7 and 9.
  for (const recipient of [...recipients, ...(held?.recipients ?? [])]) circle.tell(recipient)
  return { publicationRef, revision: body.revision, audience }
}

export function withdrawRoutine(circle: Circle, { routineId, expectedRevision }: Command<'withdraw_routine'>): Receipt {
  // The row stays, with its content and recipients, and copies already imported aren't touched.
  // The revision rises as well, so a publish command prepared before the withdrawal is refused.
  const held = ownPublication(circle, routineId)
  if (!held) throw unavailable()
  if (held.revision !== expectedRevision) throw sharingChanged()
  const sql = `UPDATE social_publication SET published = 0, body = json_set(body, '$.revision', (body ->> 'revision') + 1)
    WHERE routine = ?`
  circle.database.run(sql, routineId)
  circle.tellAudience()
  for (const recipient of held.recipients) circle.tell(recipient)
  return { publicationRef: held.ref, revision: expectedRevision + 1 }
}

/** A copy that is there already is replaced only by a command that names it in its present version. */
export function importPublication(circle: Circle, command: Command<'import_routine'>): Receipt {
  const { workspace } = circle
  const offer = offered(circle, command.publicationRef)
  const { ref, revision, content, publisher } = offer
  const copy = localCopy(circle, offer)
  // Without a copy, the command must leave out both the id and the version, as undefined has to
  // equal undefined. With copy 40 in version 3 it must name exactly 40 and 3, so a copy edited
  // meanwhile isn't overwritten.
  const namesCopy = copy?.id === command.localRoutineId && copy?.body.version === command.expectedLocalVersion
  if (revision !== command.expectedRevision || !namesCopy) throw sharingChanged()
  const { displayName: publisherName, handle: publisherHandle } = publisher.profile
  // Stored with the copy; shownOffer reads the provider and revision back to report
  // importedRevision.
  const source = { provider: 'social', publicationRef: ref, publisherName, publisherHandle, revision } as const
  // An existing copy is overwritten under its own id, so whatever refers to that id still finds
  // it. A new routine can't have plan items yet, hence the empty list.
  const { routineId, preservedPlanItems } = copy
    ? saveRoutine(workspace, { ...content, routineId: copy.id }, source)
    : { routineId: importRoutine(workspace, content, source), preservedPlanItems: [] }
  const sql = 'INSERT OR REPLACE INTO social_import (publication, importer, routine) VALUES (?, ?, ?)'
  circle.database.run(sql, offer.routineId, circle.account, routineId)
  circle.tell(offer.owner)
  circle.outdated.add(circle.account)
  // Assumes that a save raises the version by one and that a new routine starts at 1: a copy in
  // version 3 is reported as 4.
  const routineVersion = (copy?.body.version ?? 0) + 1
  return {
    publicationRef: ref,
    routineId,
    routineVersion,
    preservedPlanItems,
    importCount: importCount(circle, offer.routineId),
  }
}
