/*
 * Builds the one answer from which the app fills itself: account, plans, notifications, the domain
 * reads and, if needed, the exercise catalogue. Everything is read through the same workspace, and
 * the plans are built once and handed on to the parts that depend on them. The versions in the
 * answer let a client tell what has changed since its last read.
 */
import type { z } from 'zod'
import type { CompanionSnapshotPatchSchema } from '@/contract/sync/snapshot'
import { personCatalogue } from '../catalogue/personExercises'
import { deliveryIntents } from '../notifications/deliveryIntents'
import { notificationPreferences } from '../notifications/preferences'
import { plansInSnapshot } from '../plans/planSnapshot'
import { clip } from '../wording/texts'
import type { Person, Workspace } from '../storage/workspace'
import { measurementPreferencesKind } from '../profile/measurementPreferencesKind'
import { workspaceReads } from './workspaceReads'

/**
 * Uppercasing can lengthen a letter: ß becomes SS, so two names may give four characters, the most
 * that are kept. Without any name a question mark stands in.
 */
const initialsOf = ({ firstName, lastName }: Person): string =>
  clip([firstName, lastName].map(([first = '']) => first.toUpperCase()).join(''), 4) || '?'

/** The whole workspace in one read; the exercise catalogue is left out for an app that holds its current version. */
export function companionSnapshot(
  workspace: Workspace,
  heldCatalogue: string | undefined,
): z.input<typeof CompanionSnapshotPatchSchema> {
  const person = workspace.person()
  const versions = workspace.versions()
  // The same records make other weeks and averages on the next day.
  const versionToday = (version: number) => `${version} ${workspace.dayOf()}`
  // Needed even when the app holds the catalogue, since its version decides whether the exercises
  // are sent.
  const catalogue = personCatalogue(workspace)
  const plans = plansInSnapshot(workspace)
  const measurementPreferences = workspace.setting(measurementPreferencesKind)
  // Account 7 at marker 52 gets the cursor 7-52, so equal markers of two accounts stay distinct.
  return {
    eventRevision: String(versions.marker),
    contractVersion: 1,
    serverTime: workspace.now.toISOString(),
    timezone: person.timezone,
    syncCursor: `${workspace.account}-${versions.marker}`,
    readVersions: {
      movement: versionToday(versions.movement),
      nutrition: versionToday(versions.nutrition),
      recovery: versionToday(versions.recovery),
    },
    account: {
      id: String(person.id),
      displayName: clip(`${person.firstName} ${person.lastName}`, 120) || person.username,
      initials: initialsOf(person),
      locale: person.locale,
      ...(measurementPreferences ? { measurementPreferences } : {}),
      ...(person.firstRun ? { firstRun: true as const } : {}),
    },
    ...plans,
    deliveryIntents: deliveryIntents(workspace, plans),
    notificationPreferences: notificationPreferences(workspace),
    workspace: workspaceReads(workspace, plans),
    exerciseCatalogueVersion: catalogue.version,
    ...(heldCatalogue === catalogue.version
      ? {}
      : { exercises: catalogue.exercises, exerciseCategories: catalogue.categories }),
  }
}
