// @vitest-environment happy-dom
import { ActionSheet } from '@capacitor/action-sheet'
import { Camera } from '@capacitor/camera'
import sharp from 'sharp'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { pendingProfilePhotoKey } from '@/core/native/camera'
import { captureMealPhoto } from './photoCapture'
import { ProfilePhotoPicker } from './profilePhotoPicker'

// Replaces the native sheet, which cannot open in a test. The style constant is needed because the
// picker reads it when it builds the options.
vi.mock('@capacitor/action-sheet', () => ({
  ActionSheet: { showActions: vi.fn() },
  ActionSheetButtonStyle: { Cancel: 'CANCEL' },
}))
vi.mock('@capacitor/camera', () => ({
  Camera: { getPhoto: vi.fn(), pickImages: vi.fn() },
  CameraResultType: { Uri: 'uri' },
  CameraSource: { Camera: 'CAMERA' },
}))

const text = (key: string) => key
/**
 * Lies on the page's own origin, since photos from another address are refused before they are
 * fetched.
 */
const own = { webPath: `${location.origin}/photo.jpg`, format: 'jpeg', saved: false }
const photo = (type = 'image/jpeg', size = 3) => new Blob([new Uint8Array(size)], { type })
/**
 * Stands in for fetch with just the two members these tests need, ok and blob.
 */
const answer = vi.fn(async () => ({ ok: true, blob: async () => photo() }))
vi.stubGlobal('fetch', answer)

/**
 * Must run before the picker is created, because the constructor decides whether to adopt or
 * delete a stored selection.
 */
const pendingOf = (change: object = {}) => {
  const pending = { account: 'mara', method: 'takePhoto', id: 'p', createdAt: Date.now(), ...change }
  localStorage.setItem(pendingProfilePhotoKey, JSON.stringify(pending))
}
const restored = { pluginId: 'Camera', methodName: 'getPhoto', success: true, data: own }

beforeEach(() => {
  vi.clearAllMocks()
  localStorage.clear()
  // Index 0 is the camera and index 1 the gallery. The defaults are set anew each time because
  // some tests replace them for good, not just for one call.
  vi.mocked(ActionSheet.showActions).mockResolvedValue({ index: 0, canceled: false })
  vi.mocked(Camera.getPhoto).mockResolvedValue(own)
  vi.mocked(Camera.pickImages).mockResolvedValue({ photos: [own] })
})

describe('choosing a photo', () => {
  it('gives the photo, and remembers the choice only while it lasts', async () => {
    vi.mocked(Camera.getPhoto).mockImplementation(async () => {
      // Checked while the camera is open, the moment at which the phone might end the app. If this
      // fails, select rejects and the test fails with it.
      expect(localStorage.getItem(pendingProfilePhotoKey)).toContain('"account":"mara","method":"takePhoto"')
      return own
    })
    expect(await new ProfilePhotoPicker('mara').port.select(text)).toMatchObject({ type: 'image/jpeg', size: 3 })
    expect(localStorage.getItem(pendingProfilePhotoKey)).toBeNull()
  })

  // Each case breaks one condition and leaves the other at a valid default, so the three checks
  // are tested separately.
  it.each([
    ['no photo', { type: 'image/gif' }],
    ['an empty file', { size: 0 }],
    ['a file that is too large', { size: 6 * 1024 * 1024 }],
  ])('refuses %s', async (_name, { type = 'image/png', size = 3 }: { type?: string; size?: number }) => {
    answer.mockResolvedValueOnce({ ok: true, blob: async () => photo(type, size) })
    await expect(new ProfilePhotoPicker('mara').port.select(text)).rejects.toMatchObject({ code: 'unavailable' })
  })

  it('reads nothing from another address', async () => {
    vi.mocked(Camera.getPhoto).mockResolvedValue({ ...own, webPath: 'https://elsewhere.example/photo.jpg' })
    await expect(new ProfilePhotoPicker('mara').port.select(text)).rejects.toMatchObject({ code: 'unavailable' })
    // The meal capture lets the original error through, whereas the picker turns it into its own
    // code.
    await expect(captureMealPhoto('camera')).rejects.toThrow('Invalid photo path')
    expect(answer).not.toHaveBeenCalled()
  })

  it('tells a refused permission from a changed mind', async () => {
    const { select } = new ProfilePhotoPicker('mara').port
    const refuse = (code: string) =>
      vi.mocked(Camera.getPhoto).mockRejectedValueOnce(Object.assign(new Error('cancelled?'), { code }))
    refuse('OS-PLUG-CAMR-0003')
    await expect(select(text)).rejects.toMatchObject({ code: 'camera_permission' })
    // This error carries no code, so the wording has to reveal the refused permission.
    vi.mocked(Camera.getPhoto).mockRejectedValueOnce(new Error('User denied access to camera'))
    await expect(select(text)).rejects.toMatchObject({ code: 'camera_permission' })
    refuse('OS-PLUG-CAMR-0006')
    expect(await select(text)).toBeNull()
    refuse('OS-PLUG-CAMR-0006')
    expect(await captureMealPhoto('camera')).toBeNull()
    // Without an account select ends before the sheet is shown.
    expect(await new ProfilePhotoPicker(null).port.select(text)).toBeNull()
  })

  it('hands a meal photo on without the place where it was taken', async () => {
    // The description is written into the EXIF data as readable text, so a search through the
    // bytes can show whether metadata survived.
    const taken = await sharp({ create: { width: 8, height: 8, channels: 3, background: 'teal' } })
      .withExif({ IFD0: { ImageDescription: 'At home' } })
      .jpeg()
      .toBuffer()
    answer.mockResolvedValueOnce({
      ok: true,
      blob: async () => new Blob([new Uint8Array(taken)], { type: 'image/jpeg' }),
    })
    const meal = await captureMealPhoto('gallery')
    const handed = Buffer.from((await meal?.arrayBuffer()) ?? new ArrayBuffer(0))
    expect([taken.includes('At home'), handed.includes('At home')]).toEqual([true, false])
    // Comparing the decoded pixels proves that removing the metadata left the picture itself
    // unchanged.
    expect(await sharp(handed).raw().toBuffer()).toEqual(await sharp(taken).raw().toBuffer())
  })

  it('drops the photo when the account changes meanwhile', async () => {
    const picker = new ProfilePhotoPicker('mara')
    vi.mocked(Camera.getPhoto).mockImplementation(async () => {
      // Invalidating while the camera is open makes the running selection stale, so the photo that
      // still arrives is dropped without an error.
      picker.invalidate()
      return own
    })
    expect(await picker.port.select(text)).toBeNull()
  })
})

describe('a photo from before the phone restarted the app', () => {
  it('is taken up once', async () => {
    pendingOf()
    const picker = new ProfilePhotoPicker('mara')
    // A result from the other method does not match the stored 'takePhoto' and must leave the
    // selection in place for the right one.
    await picker.restore({ ...restored, methodName: 'pickImages' })
    expect(picker.port.restoredPhoto.value).toBeNull()
    await picker.restore(restored)
    expect(picker.port.restoredPhoto.value).toBeInstanceOf(File)
    picker.port.clearRestoredPhoto()
    // The first matching result used up the stored selection, so the same result has no effect
    // now.
    await picker.restore(restored)
    expect(picker.port.restoredPhoto.value).toBeNull()
  })

  it('comes out of the gallery too', async () => {
    pendingOf({ method: 'chooseFromGallery' })
    const picker = new ProfilePhotoPicker('mara')
    // The gallery returns a list, of which the first photo is taken.
    await picker.restore({ ...restored, methodName: 'pickImages', data: { photos: [own] } })
    expect(picker.port.restoredPhoto.value).toBeInstanceOf(File)
  })

  it.each([
    ['another account', { account: 'jonas' }],
    ['more than ten minutes ago', { createdAt: Date.now() - 601_000 }],
    ['a clock that was set back', { createdAt: Date.now() + 60_000 }],
  ])('is forgotten after %s', async (_name, change) => {
    pendingOf(change)
    const picker = new ProfilePhotoPicker('mara')
    // Creating the picker is enough to delete the entry. The calls after it show that nothing can
    // bring it back.
    expect(localStorage.getItem(pendingProfilePhotoKey)).toBeNull()
    await picker.restore(restored)
    picker.noticeInterruptedSelection()
    expect(picker.port.restoredPhoto.value).toBeNull()
  })

  it('is reported when it got lost', async () => {
    pendingOf()
    const picker = new ProfilePhotoPicker('mara')
    picker.noticeInterruptedSelection()
    expect(picker.port.restoredPhoto.value).toMatchObject({ code: 'interrupted' })
    // Reporting the interruption keeps the stored selection, so a late result can still replace
    // the notice with a more exact error.
    await picker.restore({ ...restored, success: false, error: { message: 'No space left' } })
    expect(picker.port.restoredPhoto.value).toMatchObject({ code: 'unavailable' })
  })
})
