import { z } from 'zod'
import { CustomExerciseSchema } from '@/contract/exercises/exerciseRecords'
import { FavoriteReferenceSchema, type FavoriteReference } from '@/contract/programmes/favorites'
import { type Endpoint, read, write } from '../http/endpoint'
import { kind, type Workspace } from '../storage/workspace'
import { addCustomExercise } from './customExercises'

const favoritesKind = kind<FavoriteReference[]>('favorites')
const favoritesOf = (workspace: Workspace) => workspace.setting(favoritesKind) ?? []

const favorites: Endpoint = {
  file: 'favorites.php',
  get: read({ answer: z.array(FavoriteReferenceSchema), run: favoritesOf }),
  post: write({
    request: FavoriteReferenceSchema.extend({ favorite: z.boolean() }),
    answer: z.array(FavoriteReferenceSchema),
    domains: [],
    run(workspace, { scope, code, favorite }) {
      const others = favoritesOf(workspace).filter((known) => known.scope !== scope || known.code !== code)
      const changed = favorite ? [...others, { scope, code }] : others
      workspace.saveSetting(favoritesKind, changed)
      return changed
    },
  }),
}

const customExercise: Endpoint = {
  file: 'custom-exercises.php',
  post: write({
    request: CustomExerciseSchema,
    answer: z.object({ exerciseCode: z.string() }),
    domains: ['movement'],
    clientId: ({ requestId }) => requestId,
    run: (workspace, exercise) => ({ exerciseCode: addCustomExercise(workspace, exercise) }),
  }),
}

export const catalogueEndpoints: readonly Endpoint[] = [favorites, customExercise]
