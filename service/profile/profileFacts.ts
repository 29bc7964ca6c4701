/*
 * Stores a person's facts as dated values and words them for the profile page. Each fact that is
 * saved is merged with the value in force, checked for form and then for plausibility, noted on
 * the timeline and at last written. The note has to come before the writing, because it reads the
 * earlier value from the same records. Reading splits these records into those in force, by
 * section, and the history.
 */
import type { z } from 'zod'
import {
  mostItemsOfFact as mostItems,
  ProfileFactGroup,
  type ProfileFactsUpdate,
  type ProfileFactValue,
  ProfileFactValueKind,
  SexAtBirth,
  type WorkspaceProfileSchema,
} from '@/contract/records/profileFacts'
import { isPlausibleProfileFact } from '@/contract/records/profileFactLimits'
import type { RecordSource } from '@/contract/records/recordSource'
import { dayKey } from '@/contract/records/textFormats'
import { TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { paths } from '@/contract/sync/paths'
import { ProfileFactValues } from '@/foundation/health/profileFactValues'
import { withOthersChanges } from '@/contract/sync/withOthersChanges'
import { profileFactLabelKeys } from '@/messages/codes/profileFactKeys'
import { Refusal } from '../http/refusal'
import { changedMeanwhile } from '../wording/refusalFor'
import { clip, textOf } from '../wording/texts'
import { kind, type Stored, type Workspace } from '../storage/workspace'
import { addChange } from '../timeline/changes'
import { type FactDefinition, factDefinitions, type ShownFact, shownFacts } from './factDefinitions'
import { measurementPreferencesKind } from './measurementPreferencesKind'

/**
 * One value of a code in force at a time is the rule here, and replaceFact keeps it by ending the
 * open ones before it adds another.
 */
interface StoredFact {
  code: string
  value: ProfileFactValue
  /** Days in the account's time zone; without an end the value is in force. */
  from: string
  /**
   * The day on which the next value begins, or on which the fact was cleared. A value replaced on
   * 5 May ends on 5 May, and its successor starts that same day.
   */
  until: string | null
  /** Where someone else wrote it down for the person. */
  source?: RecordSource
}
const factKind = kind<StoredFact>('profile_fact')

const factsInHistory = 200
const longestText = 3000
const sectionLabelKeys: Readonly<Record<ProfileFactGroup, string>> = {
  personal: 'profile.historyGroups.personal',
  food: 'profile.historyGroups.food',
  movement: 'common.movement',
  care: 'profile.historyGroups.care',
  preferences: 'profile.historyGroups.preferences',
}

/**
 * Checks only the form of a value; whether a number or a day is plausible is decided later by
 * isPlausibleProfileFact.
 */
function isValue({ code, valueType }: FactDefinition, value: ProfileFactValue): boolean {
  // Must come first: this fact counts as text, so the last line would let any string through.
  if (code === 'sex_at_birth') return Object.values<unknown>(SexAtBirth).includes(value)
  if (valueType === ProfileFactValueKind.Number) return typeof value === 'number'
  // Only the number of entries is limited here, not what they say.
  if (valueType === ProfileFactValueKind.TextList) return Array.isArray(value) && value.length <= mostItems
  if (valueType === ProfileFactValueKind.Date) return dayKey.safeParse(value).success
  return typeof value === 'string'
}

/** Words facts in the person's language and units. */
export function factValuesOf(workspace: Workspace): ProfileFactValues {
  const { locale } = workspace.person()
  // Kilograms until the person has saved a unit.
  const weightUnit = workspace.setting(measurementPreferencesKind)?.weightUnit ?? 'kg'
  return new ProfileFactValues(
    () => locale,
    (key, parameters) => textOf(locale, key, parameters),
    () => weightUnit,
  )
}

/**
 * Cleared facts are missing from the map, as they have no open record. Should a code be open
 * twice, the one listed later wins.
 */
export const factsInForce = (workspace: Workspace): ReadonlyMap<string, ProfileFactValue> =>
  new Map(workspace.list(factKind).flatMap(({ body }) => (body.until === null ? [[body.code, body.value]] : [])))

/** The day from which the present value holds. */
export const factToldOn = (workspace: Workspace, code: string): string | undefined =>
  workspace.list(factKind).find(({ body }) => body.code === code && body.until === null)?.body.from

/** Every change is a new dated value; the earlier one stays in the history. */
export function replaceFact(
  workspace: Workspace,
  code: string,
  value: ProfileFactValue | null,
  source?: RecordSource,
): void {
  const today = workspace.dayOf()
  // Ends every open record of the code, not just the first, so that none stays in force beside the
  // new one.
  for (const { id, body } of workspace.list(factKind)) {
    if (body.code === code && body.until === null) workspace.save(factKind, id, { ...body, until: today })
  }
  const stored = { code, from: today, until: null, ...(source && { source }) }
  // Null adds nothing: a fact is cleared by ending its record, and its past stays.
  if (value !== null) workspace.add(factKind, workspace.now, { ...stored, value })
}

function addFactChange(
  workspace: Workspace,
  fact: ShownFact,
  value: ProfileFactValue | null,
  source?: RecordSource,
): void {
  // Reads the stored value, so this has to run before replaceFact.
  const before = factsInForce(workspace).get(fact.code) ?? null
  // Compared as JSON because two lists with the same entries are still different objects. The
  // order counts: a, b and b, a are a change.
  if (JSON.stringify(before) === JSON.stringify(value)) return
  // The app writes a number in the person's units; only the service knows what another value stands for.
  const described = (told: ProfileFactValue | null) => ({
    factCode: fact.code,
    unit: fact.unit,
    value: told === null || typeof told === 'number' ? told : shownValue(factValuesOf(workspace), fact, told),
  })
  // A fact told for the first time has no earlier data at all, while a cleared one has later data
  // whose value is null.
  addChange(workspace, {
    entityType: TimelineEntityType.ProfileFact,
    action: TimelineChangeAction.ProfileChange,
    beforeData: before === null ? null : described(before),
    afterData: described(value),
    destination: paths.profile,
    source: source ?? null,
  })
}

export function saveProfileFacts(workspace: Workspace, { facts }: ProfileFactsUpdate, source?: RecordSource): null {
  const today = workspace.dayOf()
  // Read once before the loop, so each fact is merged with what was in force when the request
  // began.
  const recorded = factsInForce(workspace)
  const refuse = () => {
    throw changedMeanwhile(workspace)
  }
  // Facts are written one by one. When a later one is refused, the earlier ones have been written
  // already, and undoing them is left to whatever runs this as one request.
  for (const { factCode, value: sent, replaces } of facts) {
    const definition = factDefinitions.find(({ code }) => code === factCode)
    // A clash for which refuse is called ends the whole save, as it throws.
    const value = withOthersChanges(recorded.get(factCode) ?? null, sent, replaces, refuse)
    // Codes that are only shown, such as cycle_factors, have no definition here and are refused as
    // well. Null passes, since it clears the fact.
    if (!definition || (value !== null && !isValue(definition, value))) {
      throw new Refusal(422, `This value does not fit: ${factCode}.`)
    }
    // Comes after the check of the form, so the value is of the right kind by now. The message
    // names the expected range in the person's own units.
    if (value !== null && !isPlausibleProfileFact(factCode, value, today)) {
      throw new Refusal(422, factValuesOf(workspace).expectation(definition))
    }
    addFactChange(workspace, definition, value, source)
    replaceFact(workspace, factCode, value, source)
  }
  return null
}

/**
 * A text and a list take the same way: both are flattened into entries, worded one by one and
 * joined with commas. When nothing is left to show, a dash stands in.
 */
function shownValue(values: ProfileFactValues, { code, unit, valueType }: ShownFact, value: ProfileFactValue): string {
  if (typeof value === 'number') return values.amount(value, unit)
  const words = [value].flat().map((entry) => values.value(code, valueType, entry))
  return clip(words.join(', '), longestText) || '–'
}

/** The person's facts as the profile page and the welcome read them. */
export function workspaceProfile(workspace: Workspace): z.input<typeof WorkspaceProfileSchema> {
  const person = workspace.person()
  const values = factValuesOf(workspace)
  // A code without a label key is used as the key itself.
  const labelOf = ({ code }: { code: string }) => textOf(person.locale, profileFactLabelKeys[code] ?? code)
  // An empty list only says that what was assumed or told before is no longer true.
  const stored = workspace
    .list(factKind, { newestFirst: true })
    .filter(({ body }) => !Array.isArray(body.value) || body.value.length > 0)
  // Gives a list of one entry, or an empty one for a stored code that shownFacts doesn't have, so
  // flatMap drops such records instead of failing.
  const entryOf = ({ id, body }: Stored<StoredFact>) =>
    shownFacts
      .filter(({ code }) => code === body.code)
      .map((definition) => ({
        id: String(id),
        code: body.code,
        label: labelOf(definition),
        value: shownValue(values, definition, body.value),
        input: body.value,
        effectiveFrom: body.from,
        source: body.source ?? null,
      }))
  // Still newest first, which is why taking the first match below gives the latest value.
  const inForce = stored.filter(({ body }) => body.until === null)

  // Every group gets a section, even without facts. The raw input goes along with the worded
  // value, because personBasics reckons with it. The history is cut to its newest 200 records.
  return {
    sections: Object.values(ProfileFactGroup).map((section) => ({
      code: section,
      label: textOf(person.locale, sectionLabelKeys[section]),
      facts: shownFacts
        .filter((definition) => definition.section === section)
        .flatMap(({ code }) =>
          inForce
            .filter(({ body }) => body.code === code)
            .slice(0, 1)
            .flatMap(entryOf),
        ),
    })),
    targets: [],
    history: stored
      .filter(({ body }) => body.until !== null)
      .slice(0, factsInHistory)
      .flatMap((fact) => entryOf(fact).map((entry) => ({ ...entry, effectiveUntil: fact.body.until }))),
    editable: factDefinitions.map((definition) => ({ ...definition, label: labelOf(definition) })),
  }
}
