/**
 * Decides whether a wheel event zooms or pans, remembering the choice until events pause for more
 * than 180 ms. Ctrl, Shift and non-pixel modes are answered without touching that memory.
 */
export type WheelAction = 'zoom' | 'pan'
type Wheel = Pick<WheelEvent, 'ctrlKey' | 'shiftKey' | 'deltaMode' | 'deltaX' | 'deltaY' | 'timeStamp'>

const inPixels = 0
const gesturePauseMs = 180

const isMouseNotch = (size: number) => size >= 40 && (size % 40 === 0 || size % 50 === 0)

/** A mouse wheel and a touchpad's pinch zoom; two fingers sliding on a touchpad pan. */
export class WheelGestureClassifier {
  private lastTime = -Infinity
  private gesture: WheelAction = 'zoom'

  action({ ctrlKey, shiftKey, deltaMode, deltaX, deltaY, timeStamp }: Wheel): WheelAction {
    if (ctrlKey) return 'zoom'
    if (shiftKey) return 'pan'
    if (deltaMode !== inPixels) return 'zoom'
    // Size is judged at the start of a gesture only, so a fast slide that happens to reach 100
    // keeps panning.
    if (timeStamp - this.lastTime > gesturePauseMs) this.gesture = isMouseNotch(Math.abs(deltaY)) ? 'zoom' : 'pan'
    if (deltaX !== 0) this.gesture = 'pan'
    this.lastTime = timeStamp
    return this.gesture
  }
}
