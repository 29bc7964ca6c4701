/**
 * Messages between decoder and worker; the id matches a reply to its request.
 */
export interface DecodeRequest {
  readonly id: number
  readonly buffer: ArrayBuffer
  readonly expectedBytes: number
}

export interface DecodeReply {
  readonly id: number
  readonly buffer?: ArrayBuffer
  readonly error?: string
}

export const undecodableMessage = 'The 3D model could not be decoded.'
