import { z } from 'zod'
import { Binary } from '../http/apiServer'
import { type Endpoint, read, write } from '../http/endpoint'
import { Refusal } from '../http/refusal'
import { Circle, photoKind } from './circle'

const largestPhoto = 5 * 1024 * 1024

/** Named by its bytes: the picture is later served under this type. */
function mediaTypeOf(bytes: Buffer): string | undefined {
  if (bytes.subarray(0, 3).equals(Buffer.from([0xff, 0xd8, 0xff]))) return 'image/jpeg'
  if (bytes.subarray(0, 8).equals(Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'))) return 'image/png'
  if (bytes.toString('latin1', 0, 4) === 'RIFF' && bytes.toString('latin1', 8, 12) === 'WEBP') return 'image/webp'
  return undefined
}

export const socialPhoto: Endpoint = {
  file: 'social-photo.php',
  get: read({
    query: z.union([
      z.object({ self: z.literal('1') }),
      z.object({ info: z.literal('1') }),
      z.object({ profile: z.string() }),
    ]),
    answer: z.union([z.instanceof(Binary), z.object({ avatarUrl: z.string().nullable() })]),
    run: (workspace, query) => {
      const circle = new Circle(workspace)
      const { account } = 'profile' in query ? circle.member({ profileRef: query.profile }) : workspace
      const photo = circle.workspace.of(account).setting(photoKind)
      if ('info' in query) return { avatarUrl: photo ? '/api/social-photo.php?self=1' : null }
      if (!photo) throw new Refusal(404, 'There is no photo.')
      return new Binary(photo.type, Buffer.from(photo.base64, 'base64'))
    },
  }),
  post: write({
    request: z.union([z.object({ imageBase64: z.string().min(1) }), z.object({ remove: z.literal(true) })]),
    answer: z.null(),
    domains: [],
    run: (workspace, change) => {
      if ('remove' in change) {
        workspace.saveSetting(photoKind, null)
        return null
      }
      const bytes = Buffer.from(change.imageBase64, 'base64')
      const type = mediaTypeOf(bytes)
      if (!type || bytes.length > largestPhoto)
        throw new Refusal(422, 'Choose a JPEG, PNG or WebP photo of up to 5 MB.')
      workspace.saveSetting(photoKind, { type, base64: bytes.toString('base64') })
      return null
    },
  }),
}
