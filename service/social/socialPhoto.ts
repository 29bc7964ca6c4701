/*
 * Serves and saves the photo of a social profile. A GET with a key leads to the photo of whoever
 * holds that key, stripped of its metadata; without one, people get their own photo or its
 * address. Saving decodes the picture, tells its type from the bytes and renews the key, also when
 * the photo is removed.
 */
import { z } from 'zod'
import { operations } from '@/contract/operations/operations'
import { largestPhotoBytes } from '@/contract/records/limits'
import { isShowable } from '@/foundation/pictureSize'
import { withoutMetadata } from '@/foundation/withoutMetadata'
import { Binary } from '../http/apiServer'
import { answering, type Call, type Endpoint, read } from '../http/endpoint'
import { Refusal } from '../http/refusal'
import { photoKeyKind, photoKind, profileKind, renewPhotoKey } from './circle'

/** Named by its bytes: the picture is later served under this type. */
function mediaTypeOf(bytes: Buffer): string | undefined {
  if (bytes.subarray(0, 3).equals(Buffer.from([0xff, 0xd8, 0xff]))) return 'image/jpeg'
  if (bytes.subarray(0, 8).equals(Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'))) return 'image/png'
  // Bytes 4 to 7 hold the length of the file and differ from picture to picture, so they are left
  // out of the comparison.
  if (bytes.toString('latin1', 0, 4) === 'RIFF' && bytes.toString('latin1', 8, 12) === 'WEBP') return 'image/webp'
  return undefined
}

const noPhoto = () => new Refusal(404, 'There is no photo.')

/** An older one may still be too large to be shown. */
function bytesOf(photo: { base64: string }) {
  const bytes = Buffer.from(photo.base64, 'base64')
  if (!isShowable(bytes)) throw noPhoto()
  return bytes
}

const ownPhoto = read({
  request: z.union([z.object({ self: z.literal('1') }), z.object({ info: z.literal('1') })]),
  answer: z.union([z.instanceof(Binary), z.object({ avatarUrl: z.string().nullable() })]),
  run: (workspace, query) => {
    const photo = workspace.setting(photoKind)
    // Having no photo is an ordinary answer here, whereas asking for the picture itself ends in a
    // 404.
    if ('info' in query) return { avatarUrl: photo ? '/api/social-photo.php?self=1' : null }
    if (!photo) throw noPhoto()
    return new Binary(photo.type, bytesOf(photo))
  },
})

function sharedPhoto({ service, query }: Call): Binary {
  const sql = 'SELECT account FROM setting WHERE name = ? AND body = ?'
  // The body of a setting is JSON, so the key is compared in that form, with its quotation marks.
  const row = service.database.get(sql, photoKeyKind.name, JSON.stringify(query['key']))
  const owner = row && service.workspace(Number(row['account']))
  const photo = owner?.setting(profileKind)?.enabled && owner.setting(photoKind)
  // An unknown key, a profile that is switched off and a missing photo all give the same answer.
  if (!photo) throw noPhoto()
  return new Binary(photo.type, Buffer.from(withoutMetadata(bytesOf(photo))))
}

function photoOf(imageBase64: string) {
  // Node skips characters that are not base64 instead of throwing, so broken input only shows in
  // the checks of the bytes below.
  const bytes = Buffer.from(imageBase64, 'base64')
  const type = mediaTypeOf(bytes)
  // The limit applies to the decoded bytes; the base64 text is about a third longer.
  if (!type || bytes.length > largestPhotoBytes || !isShowable(bytes))
    throw new Refusal(422, 'Choose a JPEG, PNG or WebP photo of up to 5 MB and 50 megapixels.')
  return { type, base64: bytes.toString('base64') }
}

export const socialPhoto: readonly Endpoint[] = [
  { file: operations.saveSocialPhoto.file, get: (call) => ('key' in call.query ? sharedPhoto(call) : ownPhoto(call)) },
  answering(operations.saveSocialPhoto, {
    domains: [],
    run(workspace, change) {
      workspace.saveSetting(photoKind, 'remove' in change ? null : photoOf(change.imageBase64))
      renewPhotoKey(workspace)
      return null
    },
  }),
]
