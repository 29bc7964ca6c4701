/*
 * Simulates the native plugins of an Android phone inside a browser page and installs them on one
 * shared PhoneBridge when the module is imported. Calls are answered by promises, and where a
 * person has to decide, by showSystemDialog. Events go the other way, through bridge.emit, from
 * page visibility or from the global simulatedPhone object. The import has to run before the
 * bridge's library is loaded.
 */
import type { ShowActionsOptions } from '@capacitor/action-sheet'
import { openableAddress } from '@/foundation/webAddress'
import type { AppearancePlugin } from '../corvaneAppearance'
import type { AssistantPlugin } from '../corvaneAssistant'
import type { AutofillPlugin } from '../corvaneAutofill'
import type { GoogleSignInPlugin } from '../corvaneGoogleSignIn'
import type { RefreshPlugin } from '../corvaneRefresh'
import { CorvaneActivityRecorder, recorderScript } from './activityRecorder'
import { CorvaneHealthConnect, CorvaneSecureStorage } from './healthData'
import { SimulatedHealthSync } from './healthSync'
import { simulateNotifications } from './notifications'
import { PhoneBridge, phoneError } from './phoneBridge'
import { showSystemDialog } from './systemDialog'

const bridge = new PhoneBridge()
const healthSync = new SimulatedHealthSync(bridge)

/**
 * Throws before any window opens when openableAddress gives nothing back. Inside the async
 * openClaudeSetup that throw becomes a rejected promise, as a plugin call would fail.
 */
function openAddress(address: string): void {
  const url = openableAddress(address)
  if (!url) throw phoneError('The address cannot be opened.', 'invalid_address')
  window.open(url, '_blank', 'noopener')
}

const CorvaneAssistant: AssistantPlugin = {
  openClaudeSetup: async ({ url }) => openAddress(url),
  installed: async () => ({ providers: ['chatgpt', 'claude'] }),
  async open({ prompt, url, imageBase64 }) {
    // Only a missing image counts as no photo; an empty string would still be reported as shared.
    const photoShared = imageBase64 !== undefined
    // The URL constructor throws on a malformed address, so such a call rejects before a dialog
    // appears.
    const title = `Handed to ${new URL(url).host}${photoShared ? ', with a photo' : ''}`
    // The phone answers once the other app is open, not when the person comes back.
    void showSystemDialog(title, ['Open in the browser', 'Back to the app'], prompt).then(
      (choice) => choice === 0 && openAddress(url),
    )
    return { photoShared }
  },
  shareTargets: async () => ({ providers: ['chatgpt', 'claude'] }),
}

const CorvaneAppearance: AppearancePlugin = {
  setBackground: async ({ color }) =>
    document.querySelector('meta[name="theme-color"]')?.setAttribute('content', color),
}

const CorvaneAutofill: AutofillPlugin = { begin: async () => {}, commit: async () => {}, cancel: async () => {} }

const CorvaneGoogleSignIn: GoogleSignInPlugin = {
  signIn: async ({ nonce }) => {
    const choice = await showSystemDialog('Choose an account', ['person@example.com', 'Cancel'])
    // Place 0 is the account. Cancel gives 1 and dismissing the dialog gives -1, and both must
    // reject.
    if (choice !== 0) throw phoneError('The person closed the account list.', 'cancelled')
    return { credential: `simulated-google-credential.${nonce}` }
  },
  clear: async () => {},
}

/**
 * Read by pullToRefresh below, which sends nothing until configure has been called with enabled
 * true.
 */
let refreshEnabled = false
const CorvaneRefresh: Omit<RefreshPlugin, 'addListener'> = {
  configure: async ({ enabled }) => {
    refreshEnabled = enabled
  },
  complete: async () => {},
}

/**
 * Shared by minimizeApp and the visibility listener, so both send the same event shape.
 */
const setActive = (isActive: boolean) => bridge.emit('App', 'appStateChange', { isActive })

const App = {
  getLaunchUrl: async () => undefined,
  getState: async () => ({ isActive: !document.hidden }),
  /** The app is behind the launcher until the person touches it again. */
  minimizeApp: async () => {
    setActive(false)
    // With once, the first touch brings the app back and removes the listener; further touches
    // send no event.
    addEventListener('pointerdown', () => setActive(true), { once: true })
  },
}

const ActionSheet = {
  // The dialog's result is passed on as the index: the second option gives 1, a dismissed sheet
  // -1.
  showActions: async ({ title = '', options }: ShowActionsOptions) => ({
    index: await showSystemDialog(
      title,
      options.map((option) => option.title),
    ),
  }),
}

const Share = {
  canShare: async () => ({ value: true }),
  share: async ({ title = 'Share' }: { title?: string }) => {
    const choice = await showSystemDialog(title, ['Share', 'Cancel'])
    // As with signing in, both Cancel and a dismissed dialog end in a rejection.
    if (choice !== 0) throw phoneError('Share canceled', 'cancelled')
    return { activityType: 'simulated' }
  },
}

bridge.install({
  App,
  ActionSheet,
  Share,
  StatusBar: { setStyle: async () => {} },
  ...simulateNotifications(bridge),
  CorvaneActivityRecorder,
  CorvaneAppearance,
  CorvaneAssistant,
  CorvaneAutofill,
  CorvaneGoogleSignIn,
  CorvaneHealthConnect,
  CorvaneHealthSync: healthSync.plugin,
  CorvaneRefresh,
  CorvaneSecureStorage,
})

// Hiding the browser tab counts as the app going to the background.
document.addEventListener('visibilitychange', () => setActive(!document.hidden))

/** The gestures that a desktop browser lacks, for the console and for tests. */
Object.assign(globalThis, {
  simulatedPhone: {
    // The history length includes the current page, so a length of 1 means there is nothing to go
    // back to.
    back: () => bridge.emit('App', 'backButton', { canGoBack: history.length > 1 }),
    openUrl: (url: string) => bridge.emit('App', 'appUrlOpen', { url }),
    answerNotification: (answer: { actionId: string; notification: object }) =>
      bridge.emit('LocalNotifications', 'localNotificationActionPerformed', answer),
    recorder: recorderScript,
    // Acts on the same instance whose plugin was installed above; a second instance would not
    // affect the app.
    failNextHealthSync: () => healthSync.failNext(),
    pullToRefresh: () => refreshEnabled && bridge.emit('CorvaneRefresh', 'refresh'),
  },
})
