/*
 * Sorts pointer, wheel and key events on the canvas into those for the camera, those for picking a
 * muscle and those left to the page. Capturing listeners decide first: a press or wheel beside the
 * body is withheld from the orbit controls, while an accepted press passes on and its pointer id
 * is remembered until release or cancellation. A press that stays within the slop goes to the tap
 * picker, which reports back through the host. Wheel pans and keys drive the camera directly and
 * then ask the host to redraw, whereas wheel zooms are left to the controls.
 */
import type { BodyCamera } from './bodyCamera'
import { TapPicker } from './tapPicker'

type WheelAction = 'zoom' | 'pan'
type Wheel = Pick<WheelEvent, 'ctrlKey' | 'shiftKey' | 'deltaMode' | 'deltaX' | 'deltaY' | 'timeStamp'>

const inPixels = 0
/**
 * A longer silence than this ends a wheel gesture; a gap of exactly 180 ms still continues it.
 */
const gesturePauseMs = 180

/**
 * Tells coarse wheel steps from fine touchpad ones by size: 100, 120 and 240 pass, while 4, 30 and
 * 90 do not.
 */
const isMouseNotch = (size: number) => size >= 40 && (size % 40 === 0 || size % 50 === 0)

/** A mouse wheel and a touchpad's pinch zoom; two fingers sliding on a touchpad pan. */
class WheelGestureClassifier {
  /**
   * Makes the first event start a gesture, whatever its timestamp.
   */
  private lastTime = -Infinity
  private gesture: WheelAction = 'zoom'

  action({ ctrlKey, shiftKey, deltaMode, deltaX, deltaY, timeStamp }: Wheel): WheelAction {
    // Modifier keys and non-pixel modes decide for a single event and leave the remembered gesture
    // and its time alone.
    if (ctrlKey) return 'zoom'
    if (shiftKey) return 'pan'
    if (deltaMode !== inPixels) return 'zoom'
    if (timeStamp - this.lastTime > gesturePauseMs) this.gesture = isMouseNotch(Math.abs(deltaY)) ? 'zoom' : 'pan'
    // Sideways movement turns the gesture into a pan, and it remains one until a pause.
    if (deltaX !== 0) this.gesture = 'pan'
    this.lastTime = timeStamp
    return this.gesture
  }
}

/** What input asks of the scene and tells it. */
export interface InputHost {
  isStopped(): boolean
  canPick(): boolean
  hitsBody(x: number, y: number): boolean
  /**
   * A surface pick arrives after the double-tap wait, not during the release that caused it.
   */
  pickAt(x: number, y: number, deep: boolean): void
  /**
   * Called before a key pans, zooms or turns the view, but not for Home or the wheel.
   */
  viewChanged(): void
  outsideWheel(event: WheelEvent): void
  invalidate(): void
}

/**
 * Inclusive: a press that strays 6 px is still a tap.
 */
const tapSlopPixels = 6
const linePixels = 16
const keyPans: Readonly<Record<string, readonly [number, number]>> = {
  ArrowLeft: [-24, 0],
  ArrowRight: [24, 0],
  ArrowUp: [0, -24],
  ArrowDown: [0, 24],
}
/**
 * Factors on the camera distance, so values below 1 move closer; 1.18 roughly undoes 0.85.
 */
const keyZooms: Readonly<Record<string, number>> = { '+': 0.85, '=': 0.85, '-': 1.18 }
/**
 * Radians around the vertical axis.
 */
const keyTurns: Readonly<Record<string, number>> = { ArrowLeft: -0.15, ArrowRight: 0.15 }

/** A gesture that begins on the body belongs to the view; one that begins beside it belongs to the page. */
export class BodyInput {
  /** Where a press began that may still become a tap. */
  private pointer: { x: number; y: number } | undefined
  /**
   * Pointers whose press was let through. While one is held, further presses join the gesture
   * wherever they land.
   */
  private readonly controlPointers = new Set<number>()
  private readonly wheelGesture = new WheelGestureClassifier()
  private readonly picking = new TapPicker((x, y, deep) => this.host.pickAt(x, y, deep))

  /** Listens until the signal aborts. */
  constructor(
    private readonly canvas: HTMLElement,
    private readonly view: BodyCamera,
    private readonly host: InputHost,
    signal: AbortSignal,
  ) {
    // Capturing listeners run before those of the orbit controls and can withhold an event from them.
    canvas.addEventListener('pointerdown', (event) => this.press(event), { signal, capture: true })
    // A passive listener could not prevent the page from scrolling during a pan.
    canvas.addEventListener('wheel', (event) => this.wheel(event), { signal, capture: true, passive: false })
    canvas.addEventListener('touchstart', (event) => this.touch(event), { signal, passive: false })
    canvas.addEventListener('pointermove', (event) => this.move(event), { signal })
    canvas.addEventListener('pointerup', (event) => this.release(event), { signal })
    canvas.addEventListener('pointercancel', (event) => this.cancel(event), { signal })
    canvas.addEventListener('keydown', (event) => this.key(event), { signal })
  }

  cancelTap(): void {
    // Drops the press in progress as well as an earlier tap that still waits for its partner.
    this.pointer = undefined
    this.picking.cancel()
  }

  private press(event: PointerEvent): void {
    const { clientX: x, clientY: y } = event
    // The hit test is skipped when input is stopped or a gesture is already under way.
    if (this.host.isStopped() || (this.controlPointers.size === 0 && !this.host.hitsBody(x, y))) {
      event.stopImmediatePropagation()
      return
    }
    this.controlPointers.add(event.pointerId)
    const canTap = event.isPrimary && event.button === 0 && !event.shiftKey && !event.ctrlKey && !event.metaKey
    if (canTap) this.pointer = { x, y }
    else this.cancelTap()
  }

  private touch(event: TouchEvent): void {
    // The browser sends pointerdown before touchstart, so the set already includes this finger
    // when the page's scrolling is prevented.
    if (this.controlPointers.size > 0) event.preventDefault()
  }

  private move({ clientX, clientY }: PointerEvent): void {
    if (this.pointer && Math.hypot(clientX - this.pointer.x, clientY - this.pointer.y) > tapSlopPixels) this.cancelTap()
  }

  private release({ pointerId, clientX, clientY, timeStamp }: PointerEvent): void {
    this.controlPointers.delete(pointerId)
    const { pointer } = this
    this.pointer = undefined
    // Measured again because the release can lie elsewhere than the last reported move.
    const isTap = pointer && Math.hypot(clientX - pointer.x, clientY - pointer.y) <= tapSlopPixels
    if (isTap && this.host.canPick()) this.picking.tap(clientX, clientY, timeStamp)
  }

  private cancel({ pointerId }: PointerEvent): void {
    this.controlPointers.delete(pointerId)
    this.cancelTap()
  }

  private wheel(event: WheelEvent): void {
    // Scrolling drops a waiting tap, since its point may no longer show the same part of the body.
    this.picking.cancel()
    if (this.host.isStopped()) return
    if (!this.host.hitsBody(event.clientX, event.clientY)) {
      // The default is not prevented, so the page can scroll while the controls stay still.
      event.stopImmediatePropagation()
      this.host.outsideWheel(event)
    } else if (this.wheelGesture.action(event) === 'pan') {
      event.preventDefault()
      event.stopImmediatePropagation()
      this.pointer = undefined
      // Indexed by deltaMode: pixels, lines, pages. One line right and three down give a pan of
      // -16, -48.
      const pixels = [1, linePixels, this.canvas.clientHeight][event.deltaMode] ?? 1
      this.view.controls.pan(-event.deltaX * pixels, -event.deltaY * pixels)
      this.host.invalidate()
    }
  }

  private key(event: KeyboardEvent): void {
    // With Shift the horizontal arrows match both a pan and a turn; the pan is tested first below.
    const pan = event.shiftKey ? keyPans[event.key] : undefined
    const zoom = keyZooms[event.key]
    const turn = keyTurns[event.key]
    if (pan || zoom || turn) this.host.viewChanged()

    if (pan) this.view.controls.pan(...pan)
    else if (zoom) this.view.zoom(zoom)
    else if (turn) this.view.turn(turn)
    else if (event.key === 'Home') this.view.preset('front')
    else return
    // Reached for handled keys only; others keep their default.
    event.preventDefault()
    this.host.invalidate()
  }
}
