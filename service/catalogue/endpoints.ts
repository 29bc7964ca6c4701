/*
 * Connects the operations for favourites and for a person's own exercises to the workspace. The
 * favourites are a single setting, read and written back as a whole list, which is empty until
 * something is saved.
 */
import { operations } from '@/contract/operations/operations'
import type { FavoriteReference } from '@/contract/programmes/favorites'
import { answering, type Endpoint } from '../http/endpoint'
import { kind, type Workspace } from '../storage/workspace'
import { addCustomExercise } from './customExercises'

const favoritesKind = kind<FavoriteReference[]>('favorites')
const favoritesOf = (workspace: Workspace) => workspace.setting(favoritesKind) ?? []

export const catalogueEndpoints: readonly Endpoint[] = [
  answering(operations.loadFavorites, favoritesOf),
  answering(operations.saveFavorite, {
    domains: [],
    run(workspace, { scope, code, favorite }) {
      // Scope and code together identify a favourite. Taking the pair out first serves removal and
      // also prevents duplicates; marking it again moves it to the end.
      const others = favoritesOf(workspace).filter((known) => known.scope !== scope || known.code !== code)
      const changed = favorite ? [...others, { scope, code }] : others
      workspace.saveSetting(favoritesKind, changed)
      return changed
    },
  }),
  answering(operations.saveCustomExercise, {
    domains: ['movement'],
    clientId: ({ requestId }) => requestId,
    run: (workspace, exercise) => ({ exerciseCode: addCustomExercise(workspace, exercise) }),
  }),
]
