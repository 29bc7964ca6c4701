/*
 * Sets up everything one account's session needs, starting from the stored credential, because the
 * API address, the cache scope, analytics and the notification gateway all follow from it. The
 * account controller comes before the client that it guards, and the store comes last, on top of
 * that guarded client. Several closures handed out earlier name `store` before it is declared, so
 * none of them may run until the store has been constructed. The cache scope also names the
 * channel between windows, so windows of different scopes don't hear each other.
 */
import { Capacitor } from '@capacitor/core'
import { AccountController, type SignInReason } from '@/core/account/accountController'
import { chooseCredentialStore } from '@/core/account/chooseCredentialStore'
import { DeviceSignInTransport } from '@/core/account/deviceSignIn'
import { GoogleSignInProvider } from '@/core/account/googleSignInProvider'
import { LoginAutofill } from '@/core/account/loginAutofill'
import { defaultApiBase } from '@/core/account/serviceAddresses'
import { SnapshotCache } from '@/core/cache/snapshotCache'
import { acceptedApiBase } from '@/core/client/acceptedApiBase'
import { CompanionRepository, type CookieSession } from '@/core/client/companionRepository'
import { appBetaErrorReports as reports } from '@/core/diagnostics/betaErrorReports'
import { UsageAnalyticsReporter } from '@/core/diagnostics/usageAnalyticsReporter'
import { NetworkStatus } from '@/core/store/networkStatus'
import { firstPaint } from '@/foundation/timing/firstPaint'
import { createHealthSource } from '@/features/connections/sources/healthSource'
import { chooseNotificationGateway } from '@/features/today/notifications/delivery/chooseNotificationGateway'
import { QueuedNotificationGateway } from '@/features/today/notifications/delivery/queuedNotificationGateway'
import { sampleHealth } from './sampleHealth'
import { CompanionStore } from '../store/companionStore'

/**
 * Derived from what `openSession` returns, so a member added there belongs to the type without a
 * second declaration.
 */
export type Session = Awaited<ReturnType<typeof openSession>>

/** Builds what belongs to the signed-in account. A change of account ends all of it and reloads the page. */
export async function openSession() {
  const isNative = Capacitor.isNativePlatform()
  // Filled through `onSessionEnd` and emptied by nobody: the callbacks run, in order of
  // registration, when the account controller ends the session.
  const sessionEnds: ((how?: SignInReason) => unknown)[] = []

  const credentials = reports.observe(chooseCredentialStore(), 'credentials')
  // A store that fails has been reported, and the person can sign in again.
  const credential = await credentials.load().catch(() => null)
  const analytics = isNative && credential ? new UsageAnalyticsReporter(credential, reports) : null
  analytics?.start()

  const apiOption = new URLSearchParams(location.search).get('api')
  // The credential's own address wins, so an `api` parameter in the page's address has no effect
  // on a device that holds a credential. Without one, the parameter counts if `acceptedApiBase`
  // lets it through, and otherwise the default applies.
  const apiBase = credential?.apiBase ?? acceptedApiBase(apiOption, location.href) ?? defaultApiBase()
  const cookie: CookieSession | undefined = credential
    ? undefined
    : { apiBase, shownAccount: () => store.state.bootstrap?.account.id }
  // The JSON form keeps address and device apart as two values, so two different pairs cannot run
  // together into the same scope.
  const cacheScope = credential ? JSON.stringify([credential.apiBase, credential.deviceId]) : 'browser-session'
  const cache = new SnapshotCache(
    cacheScope,
    isNative && credential !== null && credential.cacheScopeVersion !== 1,
    apiBase,
  )
  const notifications = new QueuedNotificationGateway(
    reports.observe(chooseNotificationGateway(credential), 'notifications'),
  )
  const account: AccountController = new AccountController({
    credentials,
    credential,
    cookie,
    otherWindows: typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel(`corvane:${cacheScope}`),
    cache,
    signIn: reports.observe(new DeviceSignInTransport(), 'account', [
      'signIn',
      'exchangeLoginCode',
      'accountOf',
      'signOut',
      'endCookieSession',
    ]),
    autofill: reports.observe(new LoginAutofill(), 'login autofill'),
    clearExternalSession: () => new GoogleSignInProvider().clear(),
    hasPendingChanges: () => store.state.pendingCommands.length > 0,
    sendPendingChanges: () => store.confirmations.flush(),
    endSession: async (how) => {
      // The async wrapper turns a callback that throws at once into a rejection, and `allSettled`
      // keeps one failure from stopping the rest of the ending.
      await Promise.allSettled(sessionEnds.map(async (end) => end(how)))
      analytics?.stop()
      // Has to come before `cache.retire()`, since the store still writes its unsent changes
      // through this cache.
      await store.endSession()
      cache.retire()
      await notifications.end()
    },
  })

  const asksForSignIn = location.hash.startsWith('#/sign-in')
  // A browser without a credential asks for sign-in only at `#/sign-in`; at any other hash it goes
  // on with the cookie session. A phone without a credential needs sign-in at every address.
  const needsSignIn = !credential && (isNative || asksForSignIn)
  const prepared = needsSignIn ? undefined : cache.prepare()
  const token = async () => credential?.token ?? null
  const createClient = () => new CompanionRepository({ apiBase, cookie, token, calm: firstPaint })
  const client = createClient()
  const repository = account.guard(reports.observe(client, 'api', 'all'))
  const store: CompanionStore = new CompanionStore({
    repository,
    notifications,
    // The app works without its database, and says so where a change depends on it.
    cache: reports.observe(cache, 'cache', ['load', 'restorePending', 'save', 'saveLast']),
    network: reports.observe(new NetworkStatus(), 'network'),
    health: reports.observe(createHealthSource(sampleHealth), 'healthConnect'),
  })

  return {
    credential,
    cacheScope,
    apiBase,
    account,
    store,
    notifications,
    /** Its failures are reported, and a session that has ended signs the device out. */
    client: repository,
    /** A further client, neither observed nor guarded. */
    createClient,
    asksForSignIn,
    needsSignIn,
    /** Settles once what the device holds has been read. */
    prepared,
    // False as well while the account is being changed, though the store still holds a ready state
    // then.
    isActive: () => store.state.ready && !account.changing,
    /** Runs first when the account is signed out or changed. */
    onSessionEnd: (end: (how?: SignInReason) => unknown) => void sessionEnds.push(end),
    // Leaves the cache, the notification gateway and the registered callbacks alone; ending those
    // is the work of `endSession` above.
    dispose() {
      analytics?.stop()
      store.dispose()
    },
  }
}
