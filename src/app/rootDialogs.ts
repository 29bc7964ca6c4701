import type { LoadComponent } from './startup/lazyPages'
import type { CompanionStore } from './store/companionStore'

export interface RootDialog {
  /** A component without properties, which finds its state in the store or by injection. */
  readonly load: LoadComponent
  /** Keeps the dialog's code out of the start: it is mounted when this first holds, and then stays. */
  readonly when?: (store: CompanionStore) => boolean
}

/** The dialogs that any screen can open. They exist while a snapshot is held. */
export const rootDialogs: readonly RootDialog[] = [
  { load: () => import('@/features/recording/recorded/RemovalDialog.vue') },
]
