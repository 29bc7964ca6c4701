/*
 * Manages the photo of a meal capture, with flags for work under way and for failure. Picking and
 * sharing both run through `attempt`, which sets the flags and reports errors. A ticket ties each
 * attempt to the latest `cancel`, so work that finishes after it touches neither the flags nor the
 * capture.
 */
import { useFileDialog, useObjectUrl } from '@vueuse/core'
import { reactive, ref } from 'vue'
import type { AssistantHandoffPort } from '@/core/native/assistantHandoff'
import { Latest } from '@/foundation/async/latest'
import type { MealCaptureDraft } from './mealCaptureDraft'
import { mealPhotoTypes, normaliseMealPhoto } from './mealPhoto'

/** Gets a capture its photo: through the phone's camera and gallery, or else through the browser's file dialog. */
export function useMealPhoto(capture: MealCaptureDraft, port: () => AssistantHandoffPort) {
  const latest = new Latest()
  const busy = ref(false)
  const failed = ref(false)

  async function attempt(work: (isWanted: () => boolean) => Promise<unknown>): Promise<void> {
    const ticket = latest.join()
    busy.value = true
    failed.value = false
    try {
      await work(() => ticket.current)
    } catch (error) {
      port().reportFailure?.('photo', error)
      if (ticket.current) failed.value = true
    }
    if (ticket.current) busy.value = false
  }

  // A source that yields no file, as when the person backs out, leaves the present photo in place.
  const keep = (source: () => File | null | undefined | Promise<File | null>) =>
    attempt(async (isWanted) => {
      const file = await source()
      const photo = file && (await normaliseMealPhoto(file))
      // Asked only now, since a cancel may come while the file is being fetched or normalised.
      if (photo && isWanted()) capture.photo = photo
    })

  function fileDialog(options: { capture?: string } = {}): () => void {
    // Without `reset`, choosing the same file twice would bring no change event the second time.
    const dialog = useFileDialog({ accept: mealPhotoTypes.join(','), multiple: false, reset: true, ...options })
    dialog.onChange((files) => {
      const file = files?.[0]
      if (file) void keep(() => file)
    })
    return () => dialog.open()
  }
  const dialogs = { takePhoto: fileDialog({ capture: 'environment' }), choosePhoto: fileDialog() }

  function pick(way: keyof typeof dialogs): void {
    if (busy.value) return
    // Bound to the port because the method is passed on and called by itself, where it would lose
    // its `this`.
    const ofPhone = port()[way]?.bind(port())
    if (ofPhone) void keep(ofPhone)
    else dialogs[way]()
  }

  const share = () => attempt(async () => capture.photo && port().sharePhoto?.(capture.photo))

  function cancel(): void {
    latest.cancel()
    busy.value = false
    failed.value = false
  }

  return reactive({ busy, failed, address: useObjectUrl(() => capture.photo), pick, share, cancel })
}
