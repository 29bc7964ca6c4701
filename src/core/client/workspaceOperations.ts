/*
 * Forms the first layer on top of `ServerOperations`; the training, insight and social operations
 * inherit from it in turn. A call may check its input, then sends it through `request`, and
 * usually checks the answer before returning it. Some schemas are imported with the module and are
 * ready at once, while others come from `schemas()`, which is awaited before the request goes out.
 * Errors reach the caller, with two special cases: an unreadable write marker becomes a fixed
 * error, and an unreadable locale answer falls back to the value that was asked for.
 */
import type { AssistantContext, AssistantContextRequest } from '@/contract/assistant/context'
import type { AssistantPreferences, AssistantPreferencesSave } from '@/contract/assistant/preferences'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import {
  type MeasurementOptions,
  MeasurementOptionsSchema,
  type MeasurementPreferences,
  MeasurementPreferencesSchema,
  type MeasurementPreferencesUpdate,
} from '@/contract/exercises/measurementPreferences'
import type { ProgramEnrollmentUpdate, Programs } from '@/contract/programmes/enrolment'
import type { FavoriteReference } from '@/contract/programmes/favorites'
import type { ActivityTargetUpdate, ActivityTargets } from '@/contract/records/activityTargets'
import type { CycleCommand, CycleRead } from '@/contract/records/cycle'
import type { GoalStatusCommand } from '@/contract/records/goalStatusCommand'
import type { ProfileFactsUpdate } from '@/contract/records/profileFacts'
import type { RecordRemovalCommand, RecordRemovalResult, RecordRemovalTarget } from '@/contract/records/recordRemoval'
import {
  type TutorialProgress,
  TutorialProgressSchema,
  type Tutorials,
  TutorialsSchema,
} from '@/contract/records/tutorials'
import type { ConnectionCommand, IntegrationResult, Integrations } from '@/contract/sync/integrations'
import type { NotificationPreferences, NotificationReadCommand } from '@/contract/sync/notifications'
import { type PlanItemEvent, type PlanItemState, PlanItemStateSchema } from '@/contract/sync/planItemEvent'
import { type RealtimeTicket, RealtimeTicketSchema } from '@/contract/sync/realtime'
import { z } from 'zod'
import { ServerOperations } from './serverOperations'

/**
 * Only the read answers with preferences and options together. The save returns the preferences
 * without this envelope and is checked against the inner schema.
 */
const MeasurementPreferencesAnswerSchema = z.object({
  preferences: MeasurementPreferencesSchema,
  options: MeasurementOptionsSchema,
})
/**
 * Accepts a real number only; a marker sent as the text '42' fails the check.
 */
const WriteMarkerSchema = z.object({ marker: z.number() })
/**
 * Any text passes, which is why `saveLocale` returns a string and not a `ContentLanguage`.
 */
const LocaleAnswerSchema = z.object({ locale: z.string() })

/**
 * The target is required and `preview` may be left out, whatever the full command demands.
 */
type RemovalRequest = Pick<RecordRemovalCommand, 'target'> & Partial<Pick<RecordRemovalCommand, 'preview'>>

/** The app's ids are texts, the server's are numbers. */
function removalTarget(target: RecordRemovalTarget): Record<string, string | number> {
  // There is no default case. With strict type checks, a new kind of target without a case here
  // stops compiling, because the function could then end without a result.
  switch (target.kind) {
    case 'record':
      // The text must be numeric: '12' becomes 12, while other text becomes NaN.
      return { kind: target.kind, recordId: Number(target.recordId) }
    case 'exercise':
      // An exercise is named by the record that holds it and by its own instance, so both ids are
      // converted and sent.
      return { kind: target.kind, recordId: Number(target.recordId), instanceId: Number(target.instanceId) }
    case 'activity':
      return { kind: target.kind, activityId: Number(target.activityId) }
    case 'planItem':
      return { kind: target.kind, planItemId: Number(target.planItemId) }
  }
}

/** Keeps the workspace in step with the server; plans, settings, connections and removals. */
export abstract class WorkspaceOperations extends ServerOperations {
  async loadWriteMarker(signal?: AbortSignal): Promise<number> {
    // `safeParse` covers only the shape of the answer. The request is awaited before it, so a
    // network failure or an abort still rejects with its own error.
    const answer = WriteMarkerSchema.safeParse(
      await this.request('write_marker.php', 'GET', undefined, undefined, signal),
    )
    // Replaces the schema's detailed error with one short message.
    if (!answer.success) throw new Error('Invalid write marker')
    return answer.data.marker
  }

  async loadEventTicket(signal?: AbortSignal): Promise<RealtimeTicket> {
    // The two undefined values stand for the body and the timeout, so that the signal arrives as
    // the fifth argument.
    return RealtimeTicketSchema.parse(await this.request('events_ticket.php', 'GET', undefined, undefined, signal))
  }

  async appendPlanItemEvent(event: PlanItemEvent): Promise<PlanItemState> {
    // The event is posted unchecked, and the result is the item's state as the server reports it.
    return PlanItemStateSchema.parse(await this.request('companion_plan_item_event.php', 'POST', event))
  }

  async setGoalStatus({ goalId, action }: Pick<GoalStatusCommand, 'goalId' | 'action'>): Promise<void> {
    // The goal's id is a text in the app and is turned into a number for the server, as in
    // `removalTarget`.
    await this.request('goal_status.php', 'POST', { goalId: Number(goalId), action })
  }

  async markNotificationsRead({ notificationIds }: Pick<NotificationReadCommand, 'notificationIds'>): Promise<void> {
    // The body is built anew from the ids, so other fields on the caller's object are not sent
    // along.
    await this.request('notification_read.php', 'POST', { notificationIds })
  }

  async saveNotificationPreferences(preferences: NotificationPreferences): Promise<NotificationPreferences> {
    const { NotificationPreferencesSchema } = await this.schemas()
    // Wrapped in a `preferences` field on the way out, but read without a wrapper on the way back.
    return NotificationPreferencesSchema.parse(
      await this.request('notification-preferences.php', 'POST', { preferences }),
    )
  }

  async loadPrograms(): Promise<Programs> {
    const { ProgramsSchema } = await this.schemas()
    return ProgramsSchema.parse(await this.request('programs.php', 'GET'))
  }

  async setProgram(update: ProgramEnrollmentUpdate): Promise<Programs> {
    const { ProgramEnrollmentUpdateSchema, ProgramsSchema } = await this.schemas()
    // Sends what the schema returns and not the caller's object. An update that doesn't fit
    // rejects here, before the server is asked to change anything.
    const body = ProgramEnrollmentUpdateSchema.parse(update)
    return ProgramsSchema.parse(await this.request('programs.php', 'POST', body))
  }

  async loadTutorials(): Promise<Tutorials> {
    return TutorialsSchema.parse(await this.request('tutorials.php', 'GET'))
  }

  /**
   * Takes the progress of one tutorial and resolves to the same type as `loadTutorials`, so the
   * answer can replace the caller's copy.
   */
  async saveTutorial(progress: TutorialProgress): Promise<Tutorials> {
    const body = TutorialProgressSchema.parse(progress)
    return TutorialsSchema.parse(await this.request('tutorials.php', 'POST', body))
  }

  async completeWelcome(): Promise<void> {
    // The step is a fixed value; the answer is dropped, so only a failed request is noticed.
    await this.request('onboarding.php', 'POST', { step: 'welcome' })
  }

  async saveProfileFacts(update: ProfileFactsUpdate): Promise<void> {
    const { ProfileFactsUpdateSchema } = await this.schemas()
    // The argument is parsed before `request` is called, so invalid facts never leave the app.
    await this.request('profile-facts.php', 'POST', ProfileFactsUpdateSchema.parse(update))
  }

  async saveLocale(locale: ContentLanguage): Promise<string> {
    const answer = LocaleAnswerSchema.safeParse(await this.request('locale.php', 'POST', { locale }))
    // The server's value wins when the answer can be read: { locale: 'en' } gives 'en', whatever
    // was asked for. An answer without a text in `locale` gives the requested value, since the
    // request itself has succeeded by then.
    return answer.success ? answer.data.locale : locale
  }

  async loadMeasurementPreferences(): Promise<{ preferences: MeasurementPreferences; options: MeasurementOptions }> {
    return MeasurementPreferencesAnswerSchema.parse(await this.request('measurement-preferences.php', 'GET'))
  }

  /** Fields that are left out keep the values saved before. */
  async saveMeasurementPreferences(preferences: MeasurementPreferencesUpdate): Promise<MeasurementPreferences> {
    return MeasurementPreferencesSchema.parse(
      await this.request('measurement-preferences.php', 'POST', { preferences }),
    )
  }

  /**
   * May resolve to null, because the response schema lets an answer without preferences through.
   * Callers have to handle that case, unlike after a save.
   */
  async loadAssistantPreferences(): Promise<AssistantPreferences | null> {
    const { AssistantPreferencesResponseSchema } = await this.schemas()
    const answer = await this.request('assistant-preferences.php', 'GET')
    return AssistantPreferencesResponseSchema.parse(answer).preferences
  }

  async saveAssistantPreferences(change: AssistantPreferencesSave): Promise<AssistantPreferences> {
    const { AssistantPreferencesResponseSchema, AssistantPreferencesSchema } = await this.schemas()
    const answer = await this.request('assistant-preferences.php', 'POST', change)
    // Checked twice on purpose: the response schema opens the envelope but allows null, and the
    // second schema refuses it. That is what lets this method promise preferences where the load
    // can't.
    return AssistantPreferencesSchema.parse(AssistantPreferencesResponseSchema.parse(answer).preferences)
  }

  async loadAssistantContext(request: AssistantContextRequest): Promise<AssistantContext> {
    const { AssistantContextSchema } = await this.schemas()
    // A read, though it is sent as POST, because the request travels in the body and not in the
    // query.
    return AssistantContextSchema.parse(await this.request('assistant-context.php', 'POST', request))
  }

  async loadDailyActivityTargets(): Promise<ActivityTargets> {
    const { ActivityTargetsSchema } = await this.schemas()
    return ActivityTargetsSchema.parse(await this.request('daily-activity-targets.php', 'GET'))
  }

  async saveDailyActivityTarget(update: ActivityTargetUpdate): Promise<ActivityTargets> {
    const { ActivityTargetUpdateSchema, ActivityTargetsSchema } = await this.schemas()
    // One target is checked and sent; the answer is read with the same schema as the load, so it
    // holds the targets as a whole.
    const body = ActivityTargetUpdateSchema.parse(update)
    return ActivityTargetsSchema.parse(await this.request('daily-activity-targets.php', 'POST', body))
  }

  async loadCycle(): Promise<CycleRead | null> {
    const { CycleAnswerSchema } = await this.schemas()
    // The schema is the nullable form of the cycle read, so null is a valid answer and not an
    // error.
    return CycleAnswerSchema.parse(await this.request('cycle-tracking.php', 'GET'))
  }

  async saveCycle(command: CycleCommand): Promise<CycleRead | null> {
    const { CycleAnswerSchema, CycleCommandSchema } = await this.schemas()
    // The command is checked before it is sent. The answer can be null here too, so a caller must
    // not take a successful save to mean that there is cycle data.
    const body = CycleCommandSchema.parse(command)
    return CycleAnswerSchema.parse(await this.request('cycle-tracking.php', 'POST', body))
  }

  async loadConnections(): Promise<Integrations> {
    const { IntegrationsSchema } = await this.schemas()
    return IntegrationsSchema.parse(await this.request('connections.php', 'GET'))
  }

  async connectionCommand(command: ConnectionCommand): Promise<IntegrationResult> {
    const { IntegrationResultSchema } = await this.schemas()
    // The command goes out as given, to the same file that `loadConnections` reads; only the
    // result is checked.
    return IntegrationResultSchema.parse(await this.request('connections.php', 'POST', command))
  }

  /**
   * The list is not validated, so its type is a promise made by the contract alone. The same holds
   * for `saveFavorite`.
   */
  loadFavorites(): Promise<FavoriteReference[]> {
    return this.request('favorites.php', 'GET')
  }

  /** Answers the whole list after the change. */
  saveFavorite(change: FavoriteReference & { favorite: boolean }): Promise<FavoriteReference[]> {
    return this.request('favorites.php', 'POST', change)
  }

  /** With `preview`, tells what the removal would do and removes nothing. */
  async removeRecord({ target, preview }: RemovalRequest): Promise<RecordRemovalResult> {
    // This schema drops fields it doesn't know instead of refusing the answer. It is awaited
    // first, because a removal should not be sent when its answer couldn't be read.
    const { RemovalAnswerSchema } = await this.schemas()
    // Spreading false adds nothing, so `preview` appears in the body only when it is true.
    // Removing record '12' sends { target: { kind: 'record', recordId: 12 } }, and that body asks
    // for the real removal.
    const body = { target: removalTarget(target), ...(preview === true && { preview }) }
    return RemovalAnswerSchema.parse(await this.request('record_removal.php', 'POST', body))
  }
}
