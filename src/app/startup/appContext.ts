import type { App } from 'vue'
import type { Router } from 'vue-router'
import type { CompanionNavigationController } from '@/core/navigation/companionNavigationController'
import type { Session } from './session'

/** What a feature's `install.ts` builds its services from, before the app is mounted. */
export interface AppContext extends Session {
  readonly app: App
  readonly router: Router
  readonly navigation: CompanionNavigationController
  /** Runs once the store has been initialised, or the sign-in screen shown in its place. */
  onStarted(step: () => void): void
  /** Runs when the page is left. */
  onPageEnd(dispose: () => void): void
}
