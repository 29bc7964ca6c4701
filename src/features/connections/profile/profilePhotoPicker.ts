/*
 * Lets a person choose a profile photo and carries the choice across a restart of the app. Before
 * the camera or gallery opens, a small record of the selection is stored; it is deleted when the
 * choice ends normally. After a restart the constructor adopts that record if it fits the account
 * and is recent, and a result handed in later is accepted only against it. Tickets guard each
 * wait, so a photo that arrives after an invalidation is dropped. The port offers the outside
 * world selecting, the restored photo and clearing it.
 */
import { ActionSheet, ActionSheetButtonStyle } from '@capacitor/action-sheet'
import { readonly, shallowRef } from 'vue'
import { largestPhotoBytes, photoTypes } from '@/contract/records/limits'
import {
  cameraErrorCode,
  isCameraCancelled,
  pendingProfilePhotoKey,
  pendingProfilePhotoLifetimeMs,
  profilePhotoCameraOptions,
} from '@/core/native/camera'
import { PhotoSelectionError } from '@/features/social/people/photoSelectionError'
import type { PhotoPickerPort } from '@/features/social/host/socialHost'
import { Latest } from '@/foundation/async/latest'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { type DeviceStorage, deviceStorage } from '@/foundation/storage/deviceStorage'
import { isPlainObject, type PlainObject } from '@/foundation/storage/json'
import { type StoredValue, storedValue } from '@/foundation/storage/storedValue'
import { fetchPickedPhoto, type PickedPhoto, pickPhoto } from './photoCapture'

export interface PendingPhotoSelection {
  account: string
  method: 'takePhoto' | 'chooseFromGallery'
  id: string
  createdAt: number
}

const pendingSelection = {
  parse(stored: unknown): PendingPhotoSelection {
    // Anything but an object becomes an empty one, so that it fails the check below and not the
    // destructuring.
    const { account, method, id, createdAt }: PlainObject = isPlainObject(stored) ? stored : {}
    const isKnown = method === 'takePhoto' || method === 'chooseFromGallery'
    if (!isKnown || typeof account !== 'string' || typeof id !== 'string' || typeof createdAt !== 'number') {
      throw new Error('This is no pending selection.')
    }
    return { account, method, id, createdAt }
  },
}

/** What the phone hands over when it had to end the app while the camera was open. */
export interface RestoredPluginResult {
  pluginId: string
  methodName: string
  success: boolean
  /**
   * Unknown on purpose: the shape depends on the method, and photoIn picks out what it can use.
   */
  data?: unknown
  error?: { message: string }
}

/** How the camera plugin names the two ways in a restored result. */
const restoredMethods = { takePhoto: 'getPhoto', chooseFromGallery: 'pickImages' } as const

/** The photo of a restored result: itself, or the first of those that were picked. */
function photoIn(data: unknown): PickedPhoto {
  const { photos, webPath, path }: PlainObject = isPlainObject(data) ? data : {}
  // For { photos: [a, b] } the result is that of a. An empty list leads to undefined and so to an
  // object without paths.
  if (Array.isArray(photos)) return photoIn(photos[0])
  return { ...(typeof webPath === 'string' && { webPath }), ...(typeof path === 'string' && { path }) }
}

export async function readPickedPhoto(picked: PickedPhoto): Promise<File> {
  const photo = await fetchPickedPhoto(picked)
  // A photo of exactly the largest size is still accepted; an empty file is not.
  if (!photoTypes.includes(photo.type) || photo.size < 1 || photo.size > largestPhotoBytes) {
    throw new Error('Invalid photo file')
  }
  // The name is fixed, so the original file name is not passed on; the type is kept.
  return new File([photo], 'profile-photo', { type: photo.type })
}

function selectionError(error: unknown): PhotoSelectionError {
  const code = cameraErrorCode(error)
  // The camera plugin has codes only in its newer versions; the others say it in words.
  const words = code === undefined && error instanceof Error ? error.message : ''
  // The code decides where there is one, because words is then empty and cannot match.
  const isRefused = (refusal: string, place: string) => code === refusal || words.includes(`denied access to ${place}`)
  if (isRefused('OS-PLUG-CAMR-0003', 'camera')) return new PhotoSelectionError('camera_permission')
  return new PhotoSelectionError(isRefused('OS-PLUG-CAMR-0005', 'photos') ? 'library_permission' : 'unavailable')
}

/**
 * Chooses the person's profile photo with the phone's camera or gallery. The phone may end the app meanwhile; the
 * photo then reaches the next start, for the same account and for ten minutes.
 */
export class ProfilePhotoPicker {
  readonly port: PhotoPickerPort
  private readonly restoredPhoto = shallowRef<File | PhotoSelectionError | null>(null)
  /**
   * Blocks a second selection and also keeps restore away from the record of the one in progress.
   */
  private selecting = false
  private readonly latest = new Latest()
  /** Without it choosing works all the same, as long as the phone keeps the app. */
  private readonly stored: StoredValue<PendingPhotoSelection>
  /** The stored selection that this picker may go on with. */
  private requestId: string | null = null

  constructor(
    private readonly account: string | null,
    storage: DeviceStorage | undefined = deviceStorage(),
  ) {
    this.stored = storedValue(pendingProfilePhotoKey, pendingSelection, () => storage)
    this.port = {
      select: (text) => this.select(text),
      restoredPhoto: readonly(this.restoredPhoto),
      clearRestoredPhoto: () => this.invalidate(),
    }
    const pending = this.pending()
    // The id is taken over only here and in remember. A record of another account or past its time
    // is deleted, so it cannot be picked up later.
    if (pending && this.belongsToAccount(pending)) this.requestId = pending.id
    else if (pending) this.stored.remove()
  }

  belongsToAccount({ account, createdAt }: PendingPhotoSelection): boolean {
    const age = Date.now() - createdAt
    // A negative age means that the clock was set back; such a record cannot be dated and does not
    // count.
    return account === this.account && age >= 0 && age <= pendingProfilePhotoLifetimeMs
  }

  pending(): PendingPhotoSelection | null {
    return this.stored.read() ?? null
  }

  async restore({ pluginId, methodName, success, data, error }: RestoredPluginResult): Promise<void> {
    const pending = this.ownPending()
    if (pluginId !== 'Camera' || !pending) return
    if (methodName !== restoredMethods[pending.method]) return
    // Removed before the photo is read, so a second delivery of the same result finds nothing to
    // take up.
    this.stored.remove()
    const ticket = this.latest.take()
    if (!success) {
      // The plugin's plain error object is put onto a real Error, giving the check both message
      // and code. A cancellation is dropped silently.
      const cancelled = isCameraCancelled(Object.assign(new Error(error?.message), error))
      if (!cancelled) this.restoredPhoto.value = new PhotoSelectionError('unavailable')
      return
    }
    // A failed read becomes a value, so restore does not reject because of a bad photo.
    const photo = await readPickedPhoto(photoIn(data)).catch(() => new PhotoSelectionError('unavailable'))
    if (ticket.current) this.restoredPhoto.value = photo
  }

  /** After a start that brought no result: says so where a photo was being chosen. */
  noticeInterruptedSelection(): void {
    // Leaves the record in storage, so a result that comes in late can still replace this notice.
    if (!this.restoredPhoto.value && this.ownPending())
      this.restoredPhoto.value = new PhotoSelectionError('interrupted')
  }

  invalidate(): void {
    this.latest.cancel()
    this.restoredPhoto.value = null
    // Compares the ids, since the stored record may by now belong to another selection.
    if (this.requestId && this.pending()?.id === this.requestId) this.stored.remove()
    this.requestId = null
  }

  dispose(): void {
    this.latest.dispose()
    this.invalidate()
  }

  private ownPending(): PendingPhotoSelection | null {
    // While a selection is running, the record belongs to select, which cleans it up itself.
    const pending = this.latest.disposed || this.selecting ? null : this.pending()
    return pending && pending.id === this.requestId && this.belongsToAccount(pending) ? pending : null
  }

  /**
   * Resolves to null when the person cancels or the selection is outdated, and rejects with a
   * PhotoSelectionError when something fails.
   */
  private async select(text: TextFunction): Promise<File | null> {
    if (this.latest.disposed || this.account === null || this.selecting) return null
    // Must come before the ticket is taken, because invalidating afterwards would cancel the new
    // selection as well.
    this.invalidate()
    const ticket = this.latest.take()
    this.selecting = true
    let id: string | null = null
    try {
      const { index } = await ActionSheet.showActions({
        title: text('social.choosePhotoTitle'),
        options: [
          { title: text('social.takePhoto') },
          { title: text('social.choosePhoto') },
          { title: text('common.cancel'), style: ActionSheetButtonStyle.Cancel },
        ],
      })
      // Index 2 is the cancel button; any other unexpected index ends the same way.
      if (!ticket.current || (index !== 0 && index !== 1)) return null
      // Stored before the camera opens, as the app may be ended from that moment on and this code
      // would not continue.
      id = this.remember(this.account, index === 0 ? 'takePhoto' : 'chooseFromGallery')
      const picked = await pickPhoto(index === 0 ? 'camera' : 'gallery', profilePhotoCameraOptions)
      if (!picked || !ticket.current) return null
      const photo = await readPickedPhoto(picked)
      return ticket.current ? photo : null
    } catch (error) {
      // Errors of an outdated selection are swallowed, because nobody is waiting for that choice
      // any more.
      if (!ticket.current || isCameraCancelled(error)) return null
      throw selectionError(error)
    } finally {
      // Stays null if the sheet was cancelled, so there is no record to delete. Otherwise the
      // record goes after success and failure alike.
      if (id !== null && this.pending()?.id === id) this.stored.remove()
      this.selecting = false
    }
  }

  private remember(account: string, method: PendingPhotoSelection['method']): string {
    const pending: PendingPhotoSelection = { account, method, id: crypto.randomUUID(), createdAt: Date.now() }
    this.requestId = pending.id
    this.stored.write(pending)
    return pending.id
  }
}
