export const glbHeaderBytes = 12
const largestGlbBytes = 64 * 1024 * 1024

/** The declared size is allocated in one piece, so it is checked before anything is. */
export function assertGlbSize(bytes: number | undefined): asserts bytes is number {
  if (bytes === undefined || !Number.isSafeInteger(bytes) || bytes < glbHeaderBytes || bytes > largestGlbBytes) {
    throw new Error('Invalid 3D model size.')
  }
}
