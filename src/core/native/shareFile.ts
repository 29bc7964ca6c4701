import { Directory, Filesystem } from '@capacitor/filesystem'
import { Share, type ShareOptions } from '@capacitor/share'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { photoToBase64 } from './photoToBase64'

const folder = { path: 'shared-images', directory: Directory.Cache }
const sharedExtensions = ['fit', 'gpx', 'png']

/** Hands a workout, a route or a picture to the phone's share sheet. */
export async function shareFile(file: File, title: string, text?: string): Promise<'shared' | 'cancelled'> {
  const extension = file.name.slice(file.name.lastIndexOf('.') + 1).toLowerCase()
  if (!file.name.includes('.') || !sharedExtensions.includes(extension)) {
    throw new Error('Unsupported share file format')
  }
  await cleanSharedImages()
  const { uri } = await Filesystem.writeFile({
    path: `${folder.path}/${crypto.randomUUID()}.${extension}`,
    directory: folder.directory,
    data: await photoToBase64(file),
    recursive: true,
  })
  return openShareSheet({ title, ...(text && { text }), files: [uri] })
}

/** Closing the sheet without a choice is no failure. */
export async function openShareSheet(options: ShareOptions): Promise<'shared' | 'cancelled'> {
  try {
    await Share.share(options)
    return 'shared'
  } catch (error) {
    if (error instanceof Error && /cancel/i.test(error.message)) return 'cancelled'
    throw error
  }
}

export const shareFileRecord = ({ file, title, url }: { file: File; title: string; url: string }) =>
  shareFile(file, title, url)

/** The app that received a file may still read it after the sheet has closed, so it stays for a day. */
export async function cleanSharedImages(now = Date.now()): Promise<void> {
  // There is no folder before the first share, and what stays now goes next time.
  const { files } = await Filesystem.readdir(folder).catch(() => ({ files: [] }))
  for (const { name, type, mtime } of files) {
    if (type !== 'file' || mtime >= now - dayMilliseconds) continue
    await Filesystem.deleteFile({ ...folder, path: `${folder.path}/${name}` }).catch(() => undefined)
  }
}
