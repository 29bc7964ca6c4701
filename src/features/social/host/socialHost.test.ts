// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest'
import { createSocialHostPort, socialPhotoUrl } from './socialHost'

/**
 * Addresses created and not yet revoked; one left over here would be a leaked photo.
 */
const alive = new Set<string>()
let made = 0
vi.spyOn(URL, 'createObjectURL').mockImplementation(() => {
  const url = `blob:${++made}`
  alive.add(url)
  return url
})
vi.spyOn(URL, 'revokeObjectURL').mockImplementation((url) => void alive.delete(url))

let onServer: Blob | null
const client = {
  socialRead: vi.fn(),
  socialCommand: vi.fn(),
  loadSocialPhoto: async () => onServer,
  saveSocialPhoto: vi.fn(async (change: object) => {
    onServer = 'remove' in change ? null : new Blob([JSON.stringify(change)])
  }),
}
const photo = (name: string) => new File([name], name, { type: 'image/png' })

// The client is shared by the tests, so its photo and recorded calls are reset; the addresses are
// not.
beforeEach(() => {
  onServer = null
  client.saveSocialPhoto.mockClear()
})

it('shows the photo that was chosen last, and holds no other', async () => {
  const host = createSocialHostPort(client)
  const results = await Promise.all([host.photo.save(photo('a')), host.photo.save(photo('b'))])
  // The second save overtakes the first while that is still being encoded, so 'a' resolves with
  // null and never reaches the server.
  expect(results).toEqual([null, socialPhotoUrl.value])
  expect(client.saveSocialPhoto.mock.calls).toEqual([[{ imageBase64: btoa('b') }]])
  expect([...alive]).toEqual([socialPhotoUrl.value])

  expect(await host.photo.save(null)).toBeNull()
  expect(client.saveSocialPhoto).toHaveBeenLastCalledWith({ remove: true })
  expect([socialPhotoUrl.value, alive.size]).toEqual([null, 0])
})

it('shows nothing of an account that has been left', async () => {
  onServer = new Blob(['x'])
  const host = createSocialHostPort(client)
  const loading = host.photo.load()
  host.invalidatePendingPhoto()
  // The load was overtaken, so its photo isn't published although the server has one. Invalidating
  // affects only work already running, and the next load succeeds.
  expect(await loading).toBeNull()
  expect(await host.photo.load()).toBe(socialPhotoUrl.value)
  host.dispose()
  // After dispose a load gives null, and the published address has been revoked.
  expect([await host.photo.load(), socialPhotoUrl.value, alive.size]).toEqual([null, null, 0])
})
