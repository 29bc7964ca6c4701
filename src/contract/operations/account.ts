/*
 * Describes the requests for profile, settings, notifications, favourites, connections and
 * assistants as data, without sending anything. Each entry ties a server file to the schemas of
 * its request and answer; `ask` shapes the caller's parameters into a body, and `result` picks
 * what the caller gets back. A write without `ask` sends its one parameter unchanged. Writes that
 * spread `noAnswer` give the caller nothing, whatever came back.
 */
import { z } from 'zod'
import { AssistantContextRequestSchema, AssistantContextSchema } from '@/contract/assistant/context'
import {
  AssistantPreferencesResponseSchema,
  AssistantPreferencesSaveSchema,
  AssistantPreferencesSchema,
} from '@/contract/assistant/preferences'
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { FavoriteReferenceSchema } from '@/contract/programmes/favorites'
import {
  ActivityTargetsSchema,
  type ActivityTargetUpdate,
  ActivityTargetUpdateSchema,
} from '@/contract/records/activityTargets'
import { type ProfileFactsUpdate, ProfileFactsUpdateSchema } from '@/contract/records/profileFacts'
import { ConnectionCommandSchema, IntegrationResultSchema, IntegrationsSchema } from '@/contract/sync/integrations'
import {
  type NotificationPreferences,
  NotificationPreferencesSchema,
  type NotificationReadCommand,
  NotificationReadCommandSchema,
} from '@/contract/sync/notifications'
import { noAnswer, reads, writes } from './operation'

/**
 * One shape serves adding and removing: the flag carries the wanted state beside the reference.
 */
const FavoriteChangeSchema = FavoriteReferenceSchema.extend({ favorite: z.boolean() })
/**
 * Used twice, as the declared answer of `saveLocale` and again in its `result`, where the actual
 * check happens.
 */
const LocaleAnswerSchema = z.object({ locale: z.string() })

/** The person's profile, settings, connections and assistants. */
export const accountOperations = {
  completeWelcome: writes('onboarding.php', {
    request: z.object({ step: z.literal('welcome') }),
    // Takes no parameters, since the schema admits just this one step.
    ask: () => ({ step: 'welcome' }),
    ...noAnswer,
  }),
  saveProfileFacts: writes('profile-facts.php', {
    request: ProfileFactsUpdateSchema,
    // Parsing here makes an update that breaks the schema throw before there is a body to send.
    ask: (update: ProfileFactsUpdate) => ProfileFactsUpdateSchema.parse(update),
    ...noAnswer,
  }),
  saveLocale: writes('locale.php', {
    request: z.object({ locale: z.enum(ContentLanguage) }),
    answer: LocaleAnswerSchema,
    // The bare locale is wrapped here, and `result` receives that same bare value as its second
    // parameter.
    ask: (locale: ContentLanguage) => ({ locale }),
    checked: false,
    // The answer arrives unchecked, so it is checked here without throwing. If it has no text in
    // `locale`, the caller gets back the locale that was asked for, so an unusable answer does not
    // turn a save into an error.
    result: (answer, locale) => LocaleAnswerSchema.safeParse(answer).data?.locale ?? locale,
  }),
  loadDailyActivityTargets: reads('daily-activity-targets.php', { answer: ActivityTargetsSchema }),
  saveDailyActivityTarget: writes('daily-activity-targets.php', {
    request: ActivityTargetUpdateSchema,
    answer: ActivityTargetsSchema,
    ask: (update: ActivityTargetUpdate) => ActivityTargetUpdateSchema.parse(update),
  }),

  markNotificationsRead: writes('notification_read.php', {
    request: NotificationReadCommandSchema.pick({ notificationIds: true }),
    // Builds a new object with the ids alone, so other fields of a passed command stay out of the
    // body, matching the picked request schema.
    ask: ({ notificationIds }: Pick<NotificationReadCommand, 'notificationIds'>) => ({ notificationIds }),
    ...noAnswer,
  }),
  saveNotificationPreferences: writes('notification-preferences.php', {
    request: z.object({
      preferences: NotificationPreferencesSchema,
      /** As the screen had them, so that what was switched elsewhere since then stays. */
      replaces: NotificationPreferencesSchema.optional(),
    }),
    answer: NotificationPreferencesSchema,
    // Two parameters become the two fields of the body. The second may be omitted, and the request
    // then names no earlier state to compare with.
    ask: (preferences: NotificationPreferences, replaces?: NotificationPreferences) => ({ preferences, replaces }),
  }),

  loadFavorites: reads('favorites.php', { answer: FavoriteReferenceSchema.array(), checked: false }),
  /** Answers the whole list after the change. */
  saveFavorite: writes('favorites.php', {
    request: FavoriteChangeSchema,
    // Accepts any text as scope and code from the caller and leaves it to the schema to refuse
    // unsuitable ones by throwing.
    ask: (change: { scope: string; code: string; favorite: boolean }) => FavoriteChangeSchema.parse(change),
    answer: FavoriteReferenceSchema.array(),
    checked: false,
  }),

  loadConnections: reads('connections.php', { answer: IntegrationsSchema }),
  connectionCommand: writes('connections.php', {
    request: ConnectionCommandSchema,
    answer: IntegrationResultSchema,
  }),

  loadAssistantPreferences: reads('assistant-preferences.php', {
    answer: AssistantPreferencesResponseSchema,
    // Unwraps the preferences, so other parts of the answer do not reach the caller.
    result: ({ preferences }) => preferences,
  }),
  saveAssistantPreferences: writes('assistant-preferences.php', {
    request: AssistantPreferencesSaveSchema,
    answer: AssistantPreferencesResponseSchema,
    // Parses the unwrapped preferences once more with their own schema, so the caller gets that
    // schema's output; preferences that do not fit it throw, even though the save has already been
    // answered.
    result: ({ preferences }) => AssistantPreferencesSchema.parse(preferences),
  }),
  /** Posted, because what it asks for does not fit into an address. */
  loadAssistantContext: writes('assistant-context.php', {
    request: AssistantContextRequestSchema,
    answer: AssistantContextSchema,
  }),
}
