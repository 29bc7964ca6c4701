/*
 * Supplies the English labels and gesture hints for a 3D body that can be turned, zoomed and
 * tapped to choose muscles.
 */
import type { MessageTree } from '../messageTree'

/**
 * `selectionHint` also names the layer switch and the list, because deep muscles can't be reached
 * by tapping the surface.
 */
export const body3d = {
  loadingVisualAssets: 'Loading the 3D body',
  rotateHint: 'Drag to turn, pinch to zoom.',
  selectionHint:
    'Tap a muscle to choose it, drag to turn. You reach deep muscles through the layer switch or the list.',
  zoomIn: 'Zoom in',
  zoomOut: 'Zoom out',
  resetView: 'Reset view',
  position: 'Position in the movement',
  muscleCues: 'Highlight working muscles',
} satisfies MessageTree
