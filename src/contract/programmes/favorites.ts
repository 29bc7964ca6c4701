import { z } from 'zod'
import { text } from '@/contract/records/textFormats'

/** What a person can mark as a favourite. */
export const favoriteScopes = ['bouldering', 'climbing', 'hangboard_repeaters', 'exercise', 'routine'] as const

export const FavoriteReferenceSchema = z.object({ scope: z.enum(favoriteScopes), code: text(1, 80) })
export type FavoriteReference = z.infer<typeof FavoriteReferenceSchema>
