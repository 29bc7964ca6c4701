/*
 * Contains the German text for a three-dimensional body view: loading, gesture hints, zoom and
 * reset controls, and labels for a movement sequence and its working muscles.
 */
import type { MessageTree } from '../messageTree'

/**
 * The two hints suit different uses: `rotateHint` explains turning and pinching only, while
 * `selectionHint` adds tapping to choose a muscle and points to the muscle layer or the list for
 * deep muscles, which a tap on the surface does not reach.
 */
export const body3d: MessageTree = {
  loadingVisualAssets: '3D-Körper wird geladen',
  rotateHint: 'Zieh zum Drehen, spreiz zwei Finger zum Vergrößern.',
  selectionHint:
    'Tippe einen Muskel an, um ihn zu wählen, und zieh zum Drehen. Tiefe Muskeln erreichst du über die Muskelschicht oder die Liste.',
  zoomIn: 'Vergrößern',
  zoomOut: 'Verkleinern',
  resetView: 'Ansicht zurücksetzen',
  position: 'Stelle im Bewegungsablauf',
  muscleCues: 'Arbeitende Muskeln hervorheben',
}
