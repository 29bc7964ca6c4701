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

/**
 * After a retried load has succeeded, the message that held the focus is gone. This puts the focus on the retry
 * control that took its place, on a given element, or on the page heading, unless the person has moved on.
 */
export class RecoveryFocus {
  private readonly targets = new Map<HTMLElement, { readonly kind: RecoveryTargetKind; readonly key: string }>()
  private cancelPending = nothing
  private tryFocus = nothing

  register(element: HTMLElement, kind: RecoveryTargetKind, key = 'page'): () => void {
    this.targets.set(element, { kind, key })
    this.tryFocus()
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
    this.cancel()
    const key = this.targets.get(element)?.key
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
        if (!(target instanceof Node && element.contains(target))) cancel()
      },
      options,
    )

    try {
      await action()
    } catch (error) {
      cancel()
      throw error
    }
    await nextTick()
    if (listening.signal.aborted) return
    this.tryFocus = () => {
      const target = this.successor(key, focusTarget)
      if (!target) return
      cancel()
      target.focus({ preventScroll: true })
    }
    this.tryFocus()
  }

  private successor(
    key: string | undefined,
    focusTarget?: () => HTMLElement | null | undefined,
  ): HTMLElement | undefined {
    const present = [...this.targets].filter(([element]) => element.isConnected)
    const retry = present.find(([, target]) => target.kind === 'retry' && target.key === key)
    if (retry) return retry[0]
    const given = focusTarget?.()
    if (given?.isConnected) return given
    return present.find(([, target]) => target.kind === 'heading')?.[0]
  }
}

export const recoveryFocus: InjectionKey<RecoveryFocus> = Symbol('recoveryFocus')

/** For the app root: a change of the route ends a pending recovery. */
export function provideRecoveryFocus(route: WatchSource): void {
  const service = new RecoveryFocus()
  provide(recoveryFocus, service)
  watch(route, () => service.cancel())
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
