/*
 * Gives photo selection a fixed set of failure codes, an error that carries one of them, and the
 * way from a caught value to its message.
 */
import type { MessageKey } from '@/messages/messageKey'

export const PhotoSelectionCode = {
  CameraPermission: 'camera_permission',
  LibraryPermission: 'library_permission',
  Interrupted: 'interrupted',
  Unavailable: 'unavailable',
} as const
export type PhotoSelectionCode = (typeof PhotoSelectionCode)[keyof typeof PhotoSelectionCode]

export class PhotoSelectionError extends Error {
  override readonly name = 'PhotoSelectionError'

  constructor(readonly code: PhotoSelectionCode) {
    super('Photo selection failed.')
  }
}

/**
 * Keyed by every code, so a new code does not compile until it has a message.
 */
const messageKeys: Readonly<Record<PhotoSelectionCode, MessageKey>> = {
  camera_permission: 'social.photoPermission',
  library_permission: 'social.photoLibraryPermission',
  interrupted: 'social.photoInterrupted',
  unavailable: 'social.photoError',
}

/**
 * Anything thrown that is not a `PhotoSelectionError` is reported as unavailable.
 */
export const photoSelectionErrorKey = (error: unknown): MessageKey =>
  messageKeys[error instanceof PhotoSelectionError ? error.code : 'unavailable']
