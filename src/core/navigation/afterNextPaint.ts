/*
 * Waits for Vue's update and then two animation frames, because the first frame's callback still
 * runs before that frame is painted.
 */
import { nextTick } from 'vue'

const nextFrame = () => new Promise<void>((resolve) => requestAnimationFrame(() => resolve()))

export async function afterNextPaint(): Promise<void> {
  await nextTick()
  await nextFrame()
  await nextFrame()
}
