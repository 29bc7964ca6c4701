import { inject, type InjectionKey, readonly, type Ref, shallowRef } from 'vue'
import type { SocialClient } from '@/core/client/companionRepository'
import { photoToBase64 } from '@/core/native/photoToBase64'
import { Latest, type Ticket } from '@/foundation/async/latest'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { PhotoSelectionError } from '../people/photoSelectionError'

export interface SocialPort {
  read: SocialClient['socialRead']
  command: SocialClient['socialCommand']
}

/** The phone's own way to choose a photo. */
export interface PhotoPickerPort {
  select(text: TextFunction): Promise<File | null>
  /** What was chosen while the phone restarted the app, or why nothing came of it. */
  readonly restoredPhoto: Readonly<Ref<File | PhotoSelectionError | null>>
  clearRestoredPhoto(): void
}

/** The person's own photo. Both give the address of the photo as the server holds it, or null without one. */
export interface SocialPhotoPort extends Partial<PhotoPickerPort> {
  load(): Promise<string | null>
  save(photo: File | null): Promise<string | null>
}

export interface SocialHost {
  readonly port: SocialPort
  readonly photo: SocialPhotoPort
  /** Lets every load and save that still runs come to nothing. */
  invalidatePendingPhoto(): void
  dispose(): void
}

const publishedPhoto = shallowRef<string | null>(null)
/** The person's photo as the app shows it; the address lives until the host replaces it. */
export const socialPhotoUrl = readonly(publishedPhoto)

function publish(photo: Blob | null): string | null {
  if (publishedPhoto.value) URL.revokeObjectURL(publishedPhoto.value)
  publishedPhoto.value = photo && URL.createObjectURL(photo)
  return publishedPhoto.value
}

export function createSocialHostPort(client: SocialClient, picker?: PhotoPickerPort): SocialHost {
  const latest = new Latest()

  /** Runs photo work in steps; null as soon as another request, or the end of the host, has overtaken it. */
  async function publishLatest(work: (ticket: Ticket) => Promise<Blob | null>): Promise<string | null> {
    const ticket = latest.take()
    const photo = await work(ticket)
    return ticket.current ? publish(photo) : null
  }

  return {
    port: {
      read: (request, signal) => client.socialRead(request, signal),
      command: (command) => client.socialCommand(command),
    },
    photo: {
      ...picker,
      load: () => publishLatest(() => client.loadSocialPhoto()),
      save: (photo) =>
        publishLatest(async (ticket) => {
          const change = photo ? { imageBase64: await photoToBase64(photo) } : { remove: true as const }
          if (!ticket.current) return null
          await client.saveSocialPhoto(change)
          return ticket.current ? client.loadSocialPhoto() : null
        }),
    },
    invalidatePendingPhoto() {
      latest.cancel()
    },
    dispose() {
      latest.dispose()
      publish(null)
    },
  }
}

export const social: InjectionKey<SocialHost> = Symbol('social')

export function useSocialHost(): SocialHost {
  const host = inject(social, null)
  if (!host) throw new Error('Social host unavailable')
  return host
}
