// @vitest-environment happy-dom
import { Filesystem } from '@capacitor/filesystem'
import { Share } from '@capacitor/share'
import { beforeEach, expect, it, vi } from 'vitest'
import { cleanSharedImages, shareFile } from './shareFile'

// Vitest lifts these mocks above the imports, so `shareFile` gets them too. `Directory` has to be
// there because that module reads `Directory.Cache` while it loads.
vi.mock('@capacitor/filesystem', () => ({
  Directory: { Cache: 'CACHE' },
  Filesystem: { readdir: vi.fn(), writeFile: vi.fn(), deleteFile: vi.fn() },
}))
vi.mock('@capacitor/share', () => ({ Share: { share: vi.fn() } }))

const now = Date.parse('2026-03-02T08:00:00Z')
const dayMs = 86_400_000
const entry = (name: string, age: number, type: 'file' | 'directory' = 'file') => ({
  name,
  type,
  mtime: now - age,
  size: 1,
  uri: name,
})

beforeEach(() => {
  // The reset also removes the mocks' answers, so they are set again below. `readdir` must return
  // a promise, since the cleaning before each share calls `catch` on its result.
  vi.resetAllMocks()
  vi.mocked(Filesystem.readdir).mockResolvedValue({ files: [] })
  vi.mocked(Filesystem.writeFile).mockResolvedValue({ uri: 'file:///cache/one.gpx' })
  vi.mocked(Filesystem.deleteFile).mockResolvedValue()
  vi.mocked(Share.share).mockResolvedValue({})
})

it('hands a file to the share sheet under a name of its own', async () => {
  const file = new File(['<gpx/>'], 'Morning run.GPX')
  expect(await shareFile(file, 'Morning run', '')).toBe('shared')
  // The name is a random UUID of 36 characters, and the extension is kept in lower case: `Morning
  // run.GPX` ends in `.gpx`.
  expect(vi.mocked(Filesystem.writeFile).mock.lastCall?.[0]).toMatchObject({
    path: expect.stringMatching(/^shared-images\/[\da-f-]{36}\.gpx$/),
    data: btoa('<gpx/>'),
  })
  // The empty text is left out of the options.
  expect(Share.share).toHaveBeenCalledWith({ title: 'Morning run', files: ['file:///cache/one.gpx'] })

  // Only a message that speaks of cancelling counts as the person's choice; another error reaches
  // the caller.
  vi.mocked(Share.share).mockRejectedValueOnce(new Error('Share canceled'))
  expect(await shareFile(file, 'Morning run')).toBe('cancelled')
  vi.mocked(Share.share).mockRejectedValueOnce(new Error('No app'))
  await expect(shareFile(file, 'Morning run')).rejects.toThrow('No app')
})

// `gpx` has no dot, so cutting out its extension yields the whole name, which is on the list; the
// separate check for a dot is what refuses it.
it.each(['notes.txt', 'gpx'])('does not share %s', async (name) => {
  await expect(shareFile(new File([''], name), 'File')).rejects.toThrow('Unsupported share file format')
  expect(Filesystem.writeFile).not.toHaveBeenCalled()
})

it('clears away what was shared more than a day ago, as far as it can', async () => {
  // A file exactly one day old stays, because only an `mtime` before the limit is cleared; one
  // millisecond more and it goes. The directory stays whatever its age.
  const files = [
    entry('stuck', dayMs + 1),
    entry('old', dayMs + 1),
    entry('day', dayMs),
    entry('in', 9 * dayMs, 'directory'),
  ]
  vi.mocked(Filesystem.readdir).mockResolvedValue({ files })
  // The first deletion, of `stuck`, fails, and `old` must still get its turn.
  vi.mocked(Filesystem.deleteFile).mockRejectedValueOnce(new Error('in use'))
  await cleanSharedImages(now)
  expect(vi.mocked(Filesystem.deleteFile).mock.calls.map(([{ path }]) => path)).toEqual([
    'shared-images/stuck',
    'shared-images/old',
  ])
  vi.mocked(Filesystem.readdir).mockRejectedValueOnce(new Error('no folder'))
  await expect(cleanSharedImages(now)).resolves.toBeUndefined()
})
