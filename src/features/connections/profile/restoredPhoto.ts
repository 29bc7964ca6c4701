import { App } from '@capacitor/app'
import { watch } from 'vue'
import type { Router } from 'vue-router'
import { paths } from '@/contract/sync/paths'
import type { ProfilePhotoPicker } from './profilePhotoPicker'

/** Leads back to the profile when the phone ended the app while a photo for it was being chosen. */
export async function followRestoredPhoto(
  picker: ProfilePhotoPicker,
  router: Router,
  isActive: () => boolean,
): Promise<() => void> {
  const canShow = () => Boolean(picker.port.restoredPhoto.value) && isActive()
  const stop = watch(
    canShow,
    async (show) => {
      if (!show) return
      await router.isReady()
      if (canShow()) await router.replace(paths.profile)
    },
    { immediate: true },
  )
  const listener = await App.addListener('appRestoredResult', (result) => void picker.restore(result))
  return () => {
    stop()
    void listener.remove()
  }
}
