import type { SocialCommand, SocialMutationResult } from '@/contract/social/socialCommand'
import type { SocialReadRequest } from '@/contract/social/socialReadRequest'
import type { SocialReadResponse } from '@/contract/social/socialReads'
import { InsightOperations } from './insightOperations'

export type SocialPhotoChange = { imageBase64: string } | { remove: true }

/**
 * The social channel. Its answer schemas are large and load with the first call: before the request goes out, so that
 * nothing is changed on the server whose answer could not be read.
 */
export abstract class SocialOperations extends InsightOperations {
  async socialRead(request: SocialReadRequest, signal?: AbortSignal): Promise<SocialReadResponse> {
    const { SocialReadResponseSchema } = await import('@/contract/social/socialReads')
    return SocialReadResponseSchema.parse(
      await this.request('social.php', 'POST', { kind: 'read', request }, undefined, signal),
    )
  }

  async socialCommand(command: SocialCommand): Promise<SocialMutationResult> {
    const { SocialMutationResultSchema } = await import('@/contract/social/socialCommand')
    return SocialMutationResultSchema.parse(await this.request('social.php', 'POST', { kind: 'command', command }))
  }

  async saveSocialPhoto(photo: SocialPhotoChange): Promise<void> {
    await this.request('social-photo.php', 'POST', photo)
  }
}
