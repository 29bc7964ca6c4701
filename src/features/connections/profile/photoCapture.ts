import type { GalleryImageOptions } from '@capacitor/camera'
import { Capacitor } from '@capacitor/core'
import { isCameraCancelled } from '@/core/native/camera'

export interface PickedPhoto {
  /** The photo's address in the web view, or on the phone. */
  webPath?: string
  path?: string
}

const mealPhotoOptions = { quality: 85, width: 1600, height: 1600, correctOrientation: true } as const

export async function pickPhoto(
  source: 'camera' | 'gallery',
  options: Pick<GalleryImageOptions, 'quality' | 'width' | 'height' | 'correctOrientation'>,
): Promise<PickedPhoto | undefined> {
  const { Camera, CameraResultType, CameraSource } = await import('@capacitor/camera')
  if (source === 'gallery') return (await Camera.pickImages({ ...options, limit: 1 })).photos[0]
  return Camera.getPhoto({
    ...options,
    source: CameraSource.Camera,
    resultType: CameraResultType.Uri,
    saveToGallery: false,
  })
}

/** Only what the phone serves under the app's own address: anything else is no photo that was just picked. */
export async function fetchPickedPhoto({ webPath, path }: PickedPhoto): Promise<Blob> {
  const address = webPath ?? (path && Capacitor.convertFileSrc(path))
  if (!address || new URL(address, location.href).origin !== location.origin) throw new Error('Invalid photo path')
  const response = await fetch(address)
  if (!response.ok) throw new Error('Photo unavailable')
  return response.blob()
}

/** A photo of a meal for the person's assistant; null when the person changes their mind. */
export async function captureMealPhoto(source: 'camera' | 'gallery'): Promise<File | null> {
  try {
    const picked = await pickPhoto(source, mealPhotoOptions)
    if (!picked) return null
    const photo = await fetchPickedPhoto(picked)
    // The camera plugin copies the photo's place into the file, and this one leaves for somebody else's app.
    const { withoutMetadata } = await import('@/foundation/withoutMetadata')
    return new File([withoutMetadata(new Uint8Array(await photo.arrayBuffer()))], 'meal.jpg', { type: photo.type })
  } catch (error) {
    if (isCameraCancelled(error)) return null
    throw error
  }
}
