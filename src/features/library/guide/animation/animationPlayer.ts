/**
 * Holds what the video and the WebP player have in common: the controls their owner drives them
 * by, and the arithmetic and drawing for a row of pictures. The canvas is sized once from the
 * combined views; each redraw then clears it and places the pictures from left to right, aligned
 * at the top.
 */
export interface AnimationPlayer {
  setPlaying(playing: boolean): void
  /** Locks the loop to an outside rhythm: `phase` is the wanted fraction of a cycle, `loopMs` the length of one. */
  follow(phase: number, loopMs: number): void
  dispose(): void
}

interface Size {
  readonly width: number
  readonly height: number
}

export const isRhythm = (phase: number, loopMs: number): boolean => loopMs > 0 && Number.isFinite(phase)

/**
 * Needs at least one view: the largest of no heights is -Infinity.
 */
export const sideBySideSize = (views: readonly Size[]): Size => ({
  width: views.reduce((total, { width }) => total + width, 0),
  height: Math.max(...views.map(({ height }) => height)),
})

export function sizedContext(canvas: HTMLCanvasElement, { width, height }: Size): CanvasRenderingContext2D {
  const context = canvas.getContext('2d')
  if (!context) throw new Error('Canvas unavailable')
  // Setting a canvas size also wipes its content and resets the context state.
  canvas.width = width
  canvas.height = height
  return context
}

export function drawSideBySide(
  context: CanvasRenderingContext2D,
  views: readonly (readonly [picture: CanvasImageSource, width: number])[],
): void {
  context.clearRect(0, 0, context.canvas.width, context.canvas.height)
  let left = 0
  for (const [picture, width] of views) {
    context.drawImage(picture, left, 0)
    left += width
  }
}
