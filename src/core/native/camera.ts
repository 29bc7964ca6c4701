import type { ImageOptions } from '@capacitor/camera'

export const pendingProfilePhotoKey = 'lithmore-pending-profile-photo'
export const pendingProfilePhotoLifetimeMs = 600_000

/** The plugin cannot leave out a photo's metadata; the server removes it before anybody else sees the photo. */
export const profilePhotoCameraOptions = {
  quality: 90,
  width: 1024,
  height: 1024,
  correctOrientation: true,
} as const satisfies Partial<ImageOptions>

export function cameraErrorCode(error: unknown): string | undefined {
  if (typeof error !== 'object' || error === null || !('code' in error)) return undefined
  return typeof error.code === 'string' ? error.code : undefined
}

const cancelledCodes: readonly string[] = ['OS-PLUG-CAMR-0006', 'OS-PLUG-CAMR-0020']

/** Whether the person closed the camera or the gallery without a photo. */
export function isCameraCancelled(error: unknown): boolean {
  const code = cameraErrorCode(error)
  if (code !== undefined) return cancelledCodes.includes(code)
  return error instanceof Error && /cancel/i.test(error.message)
}
