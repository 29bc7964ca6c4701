import { Capacitor } from '@capacitor/core'
import { computed, createApp, watch } from 'vue'
import { brandLabel } from '@/contract/sync/brand'
import { AccountController, AccountControllerKey } from '@/core/account/accountController'
import { accountProfileService, profileManagement } from '@/core/account/accountProfileService'
import { chooseCredentialStore } from '@/core/account/chooseCredentialStore'
import { CookieClient } from '@/core/account/cookieClient'
import { DeviceSignInTransport } from '@/core/account/deviceSignIn'
import { GoogleSignInProvider } from '@/core/account/googleSignInProvider'
import { LoginAutofill } from '@/core/account/loginAutofill'
import { defaultApiBase } from '@/core/account/serviceAddresses'
import { themeController } from '@/core/native/appearance/appTheme'
import { applyShellTheme } from '@/core/native/appearance/applyShellTheme'
import { SnapshotCache } from '@/core/cache/snapshotCache'
import { acceptedApiBase } from '@/core/client/acceptedApiBase'
import { CompanionRepository } from '@/core/client/companionRepository'
import { appBetaErrorReports as reports } from '@/core/diagnostics/betaErrorReports'
import { errorFromWindowEvent } from '@/core/diagnostics/errorFromWindowEvent'
import { UsageAnalyticsReporter } from '@/core/diagnostics/usageAnalyticsReporter'
import { applyStoredLocale, localisation, setLocale } from '@/core/locale/localisation'
import { createMeasurementPreferences } from '@/core/locale/measurementPreferences'
import { text } from '@/core/locale/textAccess'
import { isAndroidPlatform } from '@/core/native/platform'
import { CompanionNavigation, CompanionNavigationController } from '@/core/navigation/companionNavigationController'
import { installBackButton } from '@/core/navigation/installBackButton'
import { installPullToRefresh } from '@/core/navigation/installPullToRefresh'
import { LaunchLinkQueue } from '@/core/navigation/launchLinkQueue'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { NetworkStatus } from '@/core/store/networkStatus'
import { createHealthSource } from '@/features/connections/sources/healthSource'
import { ProfilePhotoPicker } from '@/features/connections/profile/profilePhotoPicker'
import { cleanSharedImages } from '@/core/native/shareFile'
import { KudosSummaryBatcher } from '@/features/social/kudos/kudosSummaryBatcher'
import { ownKudos } from '@/features/social/kudos/ownKudos'
import { createSocialHostPort, social } from '@/features/social/host/socialHost'
import { chooseNotificationGateway } from '@/features/today/notifications/delivery/chooseNotificationGateway'
import { NotificationActionHandler } from '@/features/today/notifications/delivery/notificationActionHandler'
import { QueuedNotificationGateway } from '@/features/today/notifications/delivery/queuedNotificationGateway'
import { measurementPreferences } from '@/foundation/formatting/measurementPreferencesStore'
import { favorites } from '@/foundation/kit/buttons/favorites'
import { PageNavigation } from '@/foundation/kit/layout/pageNavigation'
import { PageRefreshRegistry, pageRefresh } from '@/foundation/async/pageRefresh'
import AppRoot from '../shell/AppRoot.vue'
import { createAppRouter } from './appRouter'
import { isInWelcome, startWithWelcome } from './firstRun'
import { endWithPage, followForeground } from './pageLife'
import { fetchLazyPages } from './lazyPages'
import { followPhoneLinks } from './phoneLinks'
import { followRestoredPhoto } from './restoredPhoto'
import { sampleHealth } from './sampleHealth'
import { CompanionStore } from '../store/companionStore'

/** Reads whose failure the view that asked for them shows. */
const handledOperations = [
  'loadBootstrap',
  'loadWriteMarker',
  'loadEventTicket',
  'loadPrograms',
  'setProgram',
  'loadTimeline',
  'loadSleepOverview',
  'loadMuscleRecovery',
  'loadSleepHistory',
  'loadSleepArchive',
  'loadHangboardHistory',
  'loadTrainingHistory',
  'loadMealHistory',
  'loadSleepTimeline',
  'loadMovementProgress',
  'loadExerciseEvidence',
  'loadTrainingProgrammes',
  'loadMindfulnessProgress',
  'loadEnduranceWorkout',
  'loadEnduranceActivities',
  'loadEnduranceHistory',
  'loadRunningRouteExport',
  'loadPlanTrainingSessions',
  'loadConnections',
  'connectionCommand',
  'loadMeasurementPreferences',
  'loadAssistantPreferences',
  // The plan item's own card says what became of a refused change.
  'appendPlanItemEvent',
] as const satisfies readonly (keyof CompanionRepository)[]

/** For steps of which nothing else depends: what fails is reported, or shown, where it happens. */
const ignoreFailure = () => undefined

/** Builds the services of the page in their order, shows the app and starts the session. */
export async function appStartup(): Promise<void> {
  const isNative = Capacitor.isNativePlatform()
  const isAndroid = isAndroidPlatform()
  const disposers: (() => void)[] = []

  const router = createAppRouter()
  document.title = brandLabel
  if (isNative) themeController.subscribe((theme) => void applyShellTheme(theme).catch(ignoreFailure))
  window.addEventListener('error', (event) => reports.report('runtime', errorFromWindowEvent(event)))
  window.addEventListener('unhandledrejection', ({ reason }) => reports.report('unhandled promise', reason))

  const credentials = reports.observe(chooseCredentialStore(), 'credentials')
  const credential = await credentials.load().catch(() => null)
  const analytics = isNative && credential ? new UsageAnalyticsReporter(credential, reports) : null
  analytics?.start()

  const cacheScope = credential ? JSON.stringify([credential.apiBase, credential.deviceId]) : 'browser-session'
  const cache = new SnapshotCache(
    cacheScope,
    isNative && credential !== null && credential.cacheScopeVersion !== 1,
    credential?.apiBase,
  )
  const notifications = new QueuedNotificationGateway(
    reports.observe(chooseNotificationGateway(credential), 'notifications'),
  )
  const account: AccountController = new AccountController({
    credentials,
    credential,
    cache,
    signIn: reports.observe(new DeviceSignInTransport(), 'account', ['signIn', 'exchangeLoginCode', 'signOut']),
    autofill: reports.observe(new LoginAutofill(), 'login autofill'),
    clearExternalSession: () => new GoogleSignInProvider().clear(),
    hasPendingChanges: () => store.state.pendingCommands.length > 0,
    sendPendingChanges: () => store.confirmations.flush(),
    endSession: async () => {
      photoPicker?.dispose()
      socialHost.dispose()
      analytics?.stop()
      await store.endSession()
      cache.retire()
      await notifications.end()
    },
  })

  const asksForSignIn = location.hash.startsWith('#/sign-in')
  const needsSignIn = !credential && (isNative || asksForSignIn)
  const prepared = needsSignIn ? undefined : cache.prepare()
  const apiOption = new URLSearchParams(location.search).get('api')
  const apiBase = credential?.apiBase ?? acceptedApiBase(apiOption, location.href) ?? defaultApiBase()
  const createClient = () => new CompanionRepository({ apiBase, token: async () => credential?.token ?? null })
  const client = credential ? createClient() : new CookieClient(apiBase, () => account.followCookie())
  const store: CompanionStore = new CompanionStore({
    repository: account.guard(reports.observe(client, 'api', handledOperations)),
    notifications,
    cache: reports.observe(cache, 'cache'),
    network: reports.observe(new NetworkStatus(), 'network'),
    health: reports.observe(createHealthSource(sampleHealth), 'healthConnect'),
  })
  const isActive = () => store.state.ready && !account.changing

  const navigation = new CompanionNavigationController(router, store)
  disposers.push(navigation.install(), () => themeController.destroy())
  const notificationActions = new NotificationActionHandler(store, navigation)

  const photoPicker = isAndroid ? new ProfilePhotoPicker(credential && cacheScope) : null
  const socialHost = createSocialHostPort(account.guardSocial(createClient()), photoPicker?.port)
  if (isNative) void cleanSharedImages()
  if (!needsSignIn) socialHost.photo.load().catch(ignoreFailure)
  disposers.push(
    () => socialHost.dispose(),
    watch(
      () => account.changing,
      (changing) => {
        if (!changing) return
        photoPicker?.invalidate()
        socialHost.invalidatePendingPhoto()
      },
    ),
  )

  const app = createApp(AppRoot)
  app.config.errorHandler = (error, _component, place) => reports.report(`Vue: ${place}`, error)
  // What the device holds is then the first thing on screen, without the loading screen in between.
  await Promise.all([applyStoredLocale(), prepared])
  const refreshes = new PageRefreshRegistry()
  app
    .use(router)
    .use(localisation)
    .provide(CompanionStoreKey, store)
    .provide(favorites, store.favorites)
    .provide(social, socialHost)
    .provide(ownKudos, new KudosSummaryBatcher(socialHost.port, () => store.snapshotVersion))
    .provide(profileManagement, accountProfileService(account))
    .provide(measurementPreferences, createMeasurementPreferences(store))
    .provide(CompanionNavigation, navigation)
    .provide(PageNavigation, {
      canReturn: navigation.screens.canReturn,
      backLabel: computed(() => text('common.back')),
      back: () => navigation.screens.back(),
    })
    .provide(AccountControllerKey, account)
    .provide(pageRefresh, refreshes)
    .mount('#corvane-app')

  if (isAndroid) disposers.push(await installBackButton((minimize) => navigation.screens.systemBack(minimize)))
  watch(
    () => store.state.bootstrap?.account.locale,
    (locale) => {
      if (locale) setLocale(locale).catch((error: unknown) => reports.report('locale', error))
    },
    { immediate: true, flush: 'sync' },
  )
  if (isAndroid) {
    const refreshAll = async () => {
      await store.refreshFromUser()
      await refreshes.refresh()
    }
    disposers.push(
      await installPullToRefresh(() => isActive() && router.currentRoute.value.name !== 'sign-in', refreshAll),
    )
  }

  if (photoPicker) disposers.push(await followRestoredPhoto(photoPicker, router, isActive))
  const canOpenLinks = () => isActive() && !needsSignIn && !isInWelcome(router, store.state)
  const links = new LaunchLinkQueue(navigation, canOpenLinks, credential?.apiBase ?? account.apiBase())
  disposers.push(
    startWithWelcome(router, store.state, links),
    watch(canOpenLinks, (canOpen) => {
      if (canOpen) links.resume().catch(ignoreFailure)
    }),
  )
  const phoneLinks = isNative ? await followPhoneLinks(account, links) : null
  if (phoneLinks) disposers.push(phoneLinks.dispose)

  const startHealthSync = async () => {
    if (isActive()) await store.connections.startAutomatic()
  }
  const resume = () => {
    if (needsSignIn || account.changing) return
    void store.resume()
    void startHealthSync()
  }
  disposers.push(await followForeground(isNative, { pause: () => store.pause(), resume }))
  endWithPage(() => {
    analytics?.stop()
    for (const dispose of disposers) dispose()
    store.dispose()
  })

  // A sign-in by link is about to reload the page.
  if (phoneLinks?.signedIn) return
  if (needsSignIn) await router.replace('/sign-in')
  else {
    if (asksForSignIn) await router.replace('/current')
    await store.initialize()
    photoPicker?.noticeInterruptedSelection()
    void startHealthSync()
    disposers.push(fetchLazyPages(router))
  }
  disposers.push(
    notifications.listenForActions(
      (action) =>
        notificationActions
          .handle(action)
          .catch(() => void store.messages.showError(text('mobile.feedback.reminderOpenFailed'))),
      () => void router.push('/workout'),
    ),
  )
}
