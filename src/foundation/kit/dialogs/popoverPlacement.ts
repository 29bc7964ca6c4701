/**
 * Computes where a popover goes and how large it may grow, from the boxes of its anchor and the
 * view and the size of its content. It first picks the side, then derives the height limit from
 * the room there, and the position from both. It only does arithmetic, so the caller measures
 * beforehand and applies the result.
 */
export type PopoverAlign = 'start' | 'end'

export interface Box {
  readonly left: number
  readonly top: number
  readonly right: number
  readonly bottom: number
}

export interface PopoverPlacement {
  readonly left: number
  readonly top: number
  readonly maxHeight: number
  readonly maxWidth: number
}

const margin = 12
const gap = 8

/** Below the anchor where the content fits or there is at least as much room as above; never outside the view. */
export function placePopover(
  anchor: Box,
  content: { readonly width: number; readonly height: number },
  view: Box,
  align: PopoverAlign,
): PopoverPlacement {
  const left = view.left + margin
  const right = view.right - margin
  const top = view.top + margin
  const bottom = view.bottom - margin
  // Keeps both edges inside the margins even when the anchor lies outside the view, so neither
  // room turns negative while the view is taller than its two margins.
  const within = (value: number) => Math.max(top, Math.min(bottom, value))

  const below = within(anchor.bottom + gap)
  const above = within(anchor.top - gap)
  const roomBelow = bottom - below
  const roomAbove = above - top
  const isBelow = content.height <= roomBelow || roomBelow >= roomAbove
  const maxHeight = isBelow ? roomBelow : roomAbove
  const preferredLeft = align === 'start' ? anchor.left : anchor.right - content.width

  // The left margin is applied last and wins: content wider than the view starts there and is
  // limited by maxWidth.
  return {
    left: Math.max(left, Math.min(preferredLeft, right - content.width)),
    top: isBelow ? below : above - Math.min(content.height, maxHeight),
    maxHeight,
    maxWidth: right - left,
  }
}
