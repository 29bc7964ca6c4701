/*
 * Takes the app from an empty page to a running session. The session is opened first, and one
 * context made from it is shared by the steps that follow: services are provided and features
 * installed, then the app is mounted, and only after that are links, gestures and the background
 * followed and the store initialised. Features add to two lists through the context: steps that
 * run once at the end of the start, and disposers that run when the page ends. A sign-in by link
 * stops the start early, since the page is about to be loaded again.
 */
import { Capacitor } from '@capacitor/core'
import { whenever } from '@vueuse/core'
import { type App, createApp, watch } from 'vue'
import { brandLabel } from '@/contract/sync/brand'
import { paths } from '@/contract/sync/paths'
import { keepAtSignIn } from '@/core/account/keepAtSignIn'
import { themeController } from '@/core/native/appearance/appTheme'
import { applyShellTheme } from '@/core/native/appearance/applyShellTheme'
import { appBetaErrorReports as reports } from '@/core/diagnostics/betaErrorReports'
import { errorFromWindowEvent } from '@/core/diagnostics/errorFromWindowEvent'
import { applyStoredLocale, loadAllMessages, setLocale } from '@/core/locale/localisation'
import { isAndroidPlatform } from '@/core/native/platform'
import { CompanionNavigationController } from '@/core/navigation/companionNavigationController'
import { installBackButton } from '@/core/navigation/installBackButton'
import { installPullToRefresh } from '@/core/navigation/installPullToRefresh'
import { LaunchLinkQueue } from '@/core/navigation/launchLinkQueue'
import { cleanSharedImages } from '@/core/native/shareFile'
import { homeCards } from '@/features/today/home/homeCards'
import NextPlanCard from '@/features/today/home/NextPlanCard.vue'
import { PageRefreshRegistry } from '@/foundation/async/pageRefresh'
import { recoverDeviceStorage } from '@/foundation/storage/deviceStorage'
import { firstPaint } from '@/foundation/timing/firstPaint'
import AppRoot from '../shell/AppRoot.vue'
import { createAppRouter } from './appRouter'
import { isInWelcome, startWithWelcome } from './firstRun'
import { keepInvitationEntry } from './invitationEntry'
import { endWithPage, followForeground } from './pageLife'
import { afterFirstPaint, fetchLazyPages, fetchSigns } from './lazyPages'
import { followPhoneLinks } from './phoneLinks'

import type { AppContext } from './appContext'
import { provideCoreServices } from './coreServices'
import { openSession, type Session } from './session'
import { installFeatures } from '../features'
import { homeCardLoaders } from '../homeCards'

/** On a phone that restarts the app while it is busy with much else. */
const longestRecovery = 10_000

/** For steps of which nothing else depends: what fails is reported, or shown, where it happens. */
const ignoreFailure = () => undefined

/** Builds the services of the page in their order, shows the app and starts the session. */
export async function appStartup(): Promise<void> {
  // `session` is declared further down. The function given here runs at the first scroll, which
  // follows the mounting, so it has its value by then.
  const router = createAppRouter(() => untilReady(session))
  const app = createApp(AppRoot)
  document.title = brandLabel
  // Set before the first `await`, so that what goes wrong while the session is being opened is
  // reported too.
  reportUncaughtErrors(app)
  if (Capacitor.isNativePlatform()) {
    themeController.subscribe((theme) => void applyShellTheme(theme).catch(ignoreFailure))
    void cleanSharedImages()
  }

  const session = await openSession()
  const navigation = new CompanionNavigationController(router, session.store)
  const startSteps: (() => void)[] = []
  const disposers = [navigation.install(), () => themeController.destroy()]
  const context: AppContext = {
    ...session,
    app,
    router,
    navigation,
    // Steps are only collected here and run in the loop at the end of the start. One that is added
    // after that loop would never run, so features have to register theirs while they are
    // installed.
    onStarted: (step) => void startSteps.push(step),
    onPageEnd: (dispose) => void disposers.push(dispose),
  }
  const links = createLinkQueue(context)
  const refreshes = new PageRefreshRegistry()
  provideCoreServices(context, refreshes)
  provideHomeCards(app)
  // What the device holds is then the first thing on screen, without the loading screen in between.
  await Promise.all([installFeatures(context), applyStoredLocale(), session.prepared, recoverDeviceStorage()])
  // Installing the router begins the first navigation. What the first page injects or reads
  // therefore has to be in place before this line.
  app.use(router).mount('#corvane-app')

  followAccountLocale(context)
  if (isAndroidPlatform()) await followPhoneGestures(context, refreshes)
  const { signedIn } = await followLinks(context, links)
  await pauseInBackground(context)
  // The list is read when the page ends, not now, so disposers added later, such as the one from
  // `startSession`, run as well. They run in the order in which they were added, and the session
  // goes last.
  endWithPage(() => {
    for (const dispose of disposers) dispose()
    session.dispose()
  })

  // A sign-in by link is about to reload the page.
  if (signedIn) return
  if (session.needsSignIn) await keepAtSignIn(router)
  else await startSession(context)
  // Reached after the sign-in screen as well as after a started session, so a step can't count on
  // an account being there.
  for (const step of startSteps) step()
}

/** By then the page has been rendered in the place of the start screen. */
const untilReady = ({ store }: Session) =>
  new Promise<void>((resolve) => {
    // `immediate` serves a store that is ready before anybody waits for it. Otherwise `post` holds
    // the callback back until Vue has updated the page for the change.
    whenever(
      () => store.state.ready,
      () => resolve(),
      { immediate: true, once: true, flush: 'post' },
    )
  })

function reportUncaughtErrors(app: App): void {
  window.addEventListener('error', (event) => reports.reportUncaught('runtime', errorFromWindowEvent(event)))
  window.addEventListener('unhandledrejection', ({ reason }) => reports.reportUncaught('unhandled promise', reason))
  // Vue catches what components and their hooks throw and hands it to this handler, so the two
  // listeners on the window don't cover it.
  app.config.errorHandler = (error, _component, place) => reports.reportUncaught(`Vue: ${place}`, error)
}

function provideHomeCards(app: App): void {
  // Each loader is wrapped before it is provided, so no card's code is fetched until the first
  // screen is drawn. The card of the next plan is imported directly and comes with the app.
  const cards = Object.entries(homeCardLoaders).map(([code, load]) => [code, afterFirstPaint(load)])
  app.provide(homeCards, { next_plan: NextPlanCard, ...Object.fromEntries(cards) })
}

function followAccountLocale({ store }: AppContext): void {
  // Comes after the stored language was applied, so the account's own choice wins once it is
  // known. Without a bootstrap there is no locale, and the stored one stays.
  watch(
    () => store.state.bootstrap?.account.locale,
    (locale) => {
      if (locale) setLocale(locale).catch((error: unknown) => reports.report('locale', error))
    },
    { immediate: true, flush: 'sync' },
  )
}

async function followPhoneGestures(context: AppContext, refreshes: PageRefreshRegistry): Promise<void> {
  const { router, store, navigation, isActive, onPageEnd } = context
  // One after the other: the pages refresh once the store has finished, and not at all if the
  // store's refresh fails.
  const refreshAll = async () => {
    await store.refreshFromUser()
    await refreshes.refresh()
  }
  onPageEnd(await installBackButton((minimize) => navigation.screens.systemBack(minimize)))
  onPageEnd(await installPullToRefresh(() => isActive() && router.currentRoute.value.name !== 'sign-in', refreshAll))
}

const canOpenLinks = ({ router, store, needsSignIn, isActive }: AppContext) =>
  isActive() && !needsSignIn && !isInWelcome(router, store.state)

/** Before the first request, whose answer may end the session. */
function createLinkQueue(context: AppContext): LaunchLinkQueue {
  const { account, credential, navigation, onSessionEnd } = context
  const links = new LaunchLinkQueue(navigation, () => canOpenLinks(context), credential?.apiBase ?? account.apiBase())
  // `keepInvitationEntry` reads the address right away; only the function it returns waits for the
  // end of the session.
  onSessionEnd(keepInvitationEntry(links))
  return links
}

async function followLinks(context: AppContext, links: LaunchLinkQueue): Promise<{ signedIn: boolean }> {
  const { router, store, account, onPageEnd } = context
  onPageEnd(startWithWelcome(router, store.state, links))
  onPageEnd(
    whenever(
      () => canOpenLinks(context),
      () => void links.resume().catch(ignoreFailure),
    ),
  )
  if (!Capacitor.isNativePlatform()) return { signedIn: false }
  const { signedIn, dispose } = await followPhoneLinks(account, links)
  onPageEnd(dispose)
  return { signedIn }
}

async function pauseInBackground(context: AppContext): Promise<void> {
  const { store, account, needsSignIn, onPageEnd } = context
  const resume = () => {
    // Coming back to the foreground must not wake the store while there is nobody signed in or the
    // account is being changed.
    if (needsSignIn || account.changing) return
    void store.resume()
    startHealthSync(context)
  }
  onPageEnd(await followForeground(Capacitor.isNativePlatform(), { pause: () => store.pause(), resume }))
}

async function startSession(context: AppContext): Promise<void> {
  const { router, store, asksForSignIn, onPageEnd } = context
  if (asksForSignIn) await router.replace(paths.current)
  // Needed as soon as something is changed, when the network may have gone.
  void firstPaint()
    .then(() => import('@/core/cache/changeChecks'))
    .catch(ignoreFailure)
  // The pages open after it. What they then read would else be stored over what is still missing.
  await recoverDeviceStorage(longestRecovery)
  await store.initialize()
  startHealthSync(context)
  firstPaint().then(loadAllMessages).catch(ignoreFailure)
  // The two needs are fetched before any page. What is still waiting is called off when the page
  // ends.
  onPageEnd(fetchLazyPages(router, [store.loadMovementProgress, fetchSigns]))
}

function startHealthSync({ store, isActive }: AppContext): void {
  if (isActive()) void store.connections.startAutomatic()
}
