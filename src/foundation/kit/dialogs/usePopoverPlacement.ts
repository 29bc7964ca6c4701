import { autoUpdate } from '@floating-ui/dom'
import { onScopeDispose, reactive } from 'vue'
import { placePopover, type Box, type PopoverAlign } from './popoverPlacement'

export type PlacementStyle = {
  left: string
  top: string
  maxHeight: string
  maxWidth: string
}

/** What the person sees: smaller than the window while the on-screen keyboard is open or the page is zoomed. */
function visibleView(): Box {
  const view = window.visualViewport
  const left = view?.offsetLeft ?? 0
  const top = view?.offsetTop ?? 0
  return {
    left,
    top,
    right: left + (view?.width ?? window.innerWidth),
    bottom: top + (view?.height ?? window.innerHeight),
  }
}

/** Keeps an open popover beside its anchor; the owner binds the placement and calls `position` after opening. */
export function usePopoverPlacement(
  anchor: () => Element | null | undefined,
  popover: () => HTMLElement | null | undefined,
  align: () => PopoverAlign = () => 'end',
): { readonly placement: PlacementStyle; position(): void } {
  const placement = reactive<PlacementStyle>({ left: '0px', top: '0px', maxHeight: '', maxWidth: '' })
  let followed: { readonly anchor: Element; readonly panel: HTMLElement; stop(): void } | undefined

  function stopFollowing(): void {
    followed?.stop()
    followed = undefined
  }

  function place(anchorElement: Element, panel: HTMLElement): void {
    if (!panel.matches(':popover-open')) return stopFollowing()
    const { left, top, maxHeight, maxWidth } = placePopover(
      anchorElement.getBoundingClientRect(),
      { width: panel.offsetWidth, height: panel.scrollHeight + panel.offsetHeight - panel.clientHeight },
      visibleView(),
      align(),
    )
    placement.left = `${left}px`
    placement.top = `${top}px`
    placement.maxHeight = `${maxHeight}px`
    placement.maxWidth = `${maxWidth}px`
  }

  function position(): void {
    const anchorElement = anchor()
    const panel = popover()
    if (!anchorElement || !panel?.matches(':popover-open')) return stopFollowing()
    if (followed?.anchor === anchorElement && followed.panel === panel) return place(anchorElement, panel)
    stopFollowing()
    // Runs the update at once, and again on every scroll, resize and change of either size.
    const stop = autoUpdate(anchorElement, panel, () => place(anchorElement, panel))
    followed = { anchor: anchorElement, panel, stop }
  }

  onScopeDispose(stopFollowing)
  return { placement, position }
}
