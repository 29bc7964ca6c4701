import {
  inject,
  nextTick,
  onScopeDispose,
  provide,
  shallowRef,
  watch,
  type InjectionKey,
  type ShallowRef,
  type WatchSource,
} from 'vue'

export type RecoveryTargetKind = 'retry' | 'heading'

const nothing = () => {}

const isElsewhereInUse = (element: Element | null): boolean =>
  Boolean(element?.closest('dialog, input, select, textarea, [contenteditable]'))

/** A tab of the page was followed: where the next page shows the same tabs, the current one is what changed. */
function followedTab(): () => HTMLElement | undefined {
  const followed = document.activeElement?.closest<HTMLAnchorElement>('main nav:has([aria-current="page"]) a[href]')
  const href = followed?.href
  const currentTabs = () => document.querySelectorAll<HTMLAnchorElement>('main nav a[aria-current="page"]')
  return () => (href ? [...currentTabs()].find((tab) => tab.href === href) : undefined)
}

/**
 * Puts the focus where a screen reader should go on reading: on the heading of a page that has just come, and after a
 * retried load, whose message is gone with the focus, on the retry control that took its place, on a given element or
 * on the heading. Nothing is focused once the person has moved on.
 */
export class RecoveryFocus {
  private readonly targets = new Map<HTMLElement, { readonly kind: RecoveryTargetKind; readonly key: string }>()
  private cancelPending = nothing
  private tryFocus = nothing
  /** The heading that was read on entering the page, until the person goes on from it. */
  private read: HTMLElement | undefined
  private readonly goOn = ({ relatedTarget }: FocusEvent) => {
    if (relatedTarget) this.read = undefined
  }

  register(element: HTMLElement, kind: RecoveryTargetKind, key = 'page'): () => void {
    this.targets.set(element, { kind, key })
    this.tryFocus()
    element.addEventListener('focusout', this.goOn)
    // A page that draws another heading once it has loaded takes the focus away with the first.
    if (kind === 'heading' && this.read?.isConnected === false && document.activeElement === document.body) {
      this.read = element
      element.focus({ preventScroll: true })
    }
    return () => {
      this.targets.delete(element)
    }
  }

  cancel(): void {
    this.cancelPending()
  }

  async retry(
    element: HTMLElement,
    action: () => unknown,
    focusTarget?: () => HTMLElement | null | undefined,
  ): Promise<void> {
    const key = this.targets.get(element)?.key
    const pending = this.begin(element)
    try {
      await action()
    } catch (error) {
      pending.cancel()
      throw error
    }
    await nextTick()
    pending.focusOnce(() => this.successor(key, focusTarget))
  }

  /** To be called before the page is drawn. With the same address, only a heading that wasn't there counts as a page. */
  async enterPage(sameAddress: boolean): Promise<void> {
    const left = sameAddress ? this.heading() : undefined
    if (!sameAddress) this.read = undefined
    const tab = followedTab()
    const pending = this.begin()
    await nextTick()
    if (isElsewhereInUse(document.activeElement) || (left && this.heading() === left)) pending.cancel()
    else pending.focusOnce(() => tab() ?? (this.read = this.heading()))
  }

  /** Whatever the person focuses or presses, other than the given element, ends it. */
  private begin(element?: HTMLElement): {
    cancel: () => void
    focusOnce: (find: () => HTMLElement | undefined) => void
  } {
    this.cancel()
    const listening = new AbortController()
    const cancel = () => {
      listening.abort()
      if (this.cancelPending !== cancel) return
      this.cancelPending = nothing
      this.tryFocus = nothing
    }
    this.cancelPending = cancel
    const options = { capture: true, signal: listening.signal }
    document.addEventListener(
      'focusin',
      ({ target }) => {
        if (target !== element && target !== document.body) cancel()
      },
      options,
    )
    document.addEventListener(
      'pointerdown',
      ({ target }) => {
        if (!(target instanceof Node && element?.contains(target))) cancel()
      },
      options,
    )
    const focusOnce = (find: () => HTMLElement | undefined) => {
      if (listening.signal.aborted) return
      this.tryFocus = () => {
        const target = find()
        if (!target) return
        cancel()
        // What has the focus already would not be read again.
        target.blur()
        target.focus({ preventScroll: true })
      }
      this.tryFocus()
    }
    return { cancel, focusOnce }
  }

  private present(): [HTMLElement, { readonly kind: RecoveryTargetKind; readonly key: string }][] {
    return [...this.targets].filter(([element]) => element.isConnected)
  }

  private heading(): HTMLElement | undefined {
    return this.present().find(([, { kind }]) => kind === 'heading')?.[0]
  }

  private successor(
    key: string | undefined,
    focusTarget?: () => HTMLElement | null | undefined,
  ): HTMLElement | undefined {
    const retry = this.present().find(([, target]) => target.kind === 'retry' && target.key === key)
    if (retry) return retry[0]
    const given = focusTarget?.()
    if (given?.isConnected) return given
    return this.heading()
  }
}

export const recoveryFocus: InjectionKey<RecoveryFocus> = Symbol('recoveryFocus')

const pathOf = (address: string): string => address.replace(/[?#].*/, '')

/**
 * For the app root, with the address of the page that is shown: a change of it ends a pending recovery, and a screen
 * reader hears the heading of the next page.
 */
export function provideRecoveryFocus(address: WatchSource<string | undefined>): void {
  const service = new RecoveryFocus()
  provide(recoveryFocus, service)
  watch(address, (entered, left) => {
    service.cancel()
    if (entered !== undefined && left !== undefined) void service.enterPage(pathOf(entered) === pathOf(left))
  })
  onScopeDispose(() => service.cancel())
}

export function useRecoveryFocus(): RecoveryFocus | undefined {
  return inject(recoveryFocus, undefined)
}

/** The element put into the returned reference can receive the focus after a retry. */
export function useRecoveryFocusTarget(
  kind: RecoveryTargetKind,
  enabled: () => boolean = () => true,
  key: () => string = () => 'page',
): ShallowRef<HTMLElement | null> {
  const element = shallowRef<HTMLElement | null>(null)
  const service = useRecoveryFocus()
  if (service) {
    watch(
      () => [enabled() ? element.value : null, key()] as const,
      ([target, name], _previous, onCleanup) => {
        if (target) onCleanup(service.register(target, kind, name))
      },
      { flush: 'post', immediate: true },
    )
  }
  return element
}
