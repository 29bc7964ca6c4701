/** The size of a target: taps that lie closer together hit the same one. */
const reach = 44
const doubleTapMilliseconds = 400
/** For `dropRestOfDoubleTap`, where something no longer covers other controls: nobody answers sooner to what they see. */
export const answerMilliseconds = 600
/** For `dropRestOfDoubleTap`, where nobody means to tap twice: a tap made in doubt comes later than a double tap. */
export const doubtMilliseconds = 1000

let lastPress = { x: NaN, y: NaN }
/** Of the last press: the finger was still tapping. */
let goesOn = false
let quietUntil = -Infinity
let dropsCounted = false

/** Browsers count a finger's taps only up to three, and no slow ones. */
function onPress({ pointerType, clientX: x, clientY: y, timeStamp }: PointerEvent): void {
  const isInPlace = Math.hypot(x - lastPress.x, y - lastPress.y) < reach
  // Whoever goes on elsewhere has seen the change.
  if (!isInPlace) quietUntil = -Infinity
  goesOn = pointerType === 'touch' && isInPlace && timeStamp < quietUntil
  if (goesOn) quietUntil = Math.max(quietUntil, timeStamp + doubleTapMilliseconds)
  lastPress = { x, y }
}

/** `detail` counts the clicks that follow one another quickly in one place; a key press counts none. */
function onClick(event: MouseEvent): void {
  if (event.detail === 0) return
  if (goesOn || (dropsCounted && event.detail > 1)) {
    event.preventDefault()
    event.stopImmediatePropagation()
  } else dropsCounted = false
}

globalThis.addEventListener?.('pointerdown', onPress, true)
// The press is dropped too: it would move the focus and select a word.
for (const part of ['mousedown', 'click'] as const) globalThis.addEventListener?.(part, onClick, true)

/**
 * For when other controls have come under the finger: the taps that go on in its place were not meant for them, nor is any
 * other one there for some `milliseconds`.
 */
export function dropRestOfDoubleTap(milliseconds = 0): void {
  dropsCounted = true
  if (milliseconds > 0) quietUntil = Math.max(quietUntil, performance.now() + milliseconds)
}
