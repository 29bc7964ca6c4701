/*
 * Decodes Brotli buffers off the main thread and answers every request under its own id, with
 * either the bytes or one fixed error text.
 */
import prepareDecoder from 'brotli-dec-wasm/web'
import { decodeBrotliBounded } from './decodeBrotliBounded'
import { type DecodeReply, type DecodeRequest, undecodableMessage } from './decoderMessages'

const prepared = prepareDecoder()
// A failed preparation is reported in the reply to each request.
prepared.catch(() => undefined)

/**
 * Transferring moves the decoded buffer instead of copying it.
 */
const reply = (message: DecodeReply) => self.postMessage(message, { transfer: message.buffer ? [message.buffer] : [] })

self.addEventListener('message', async ({ data: { id, buffer, expectedBytes } }: MessageEvent<DecodeRequest>) => {
  try {
    await prepared
    reply({ id, buffer: decodeBrotliBounded(new Uint8Array(buffer), expectedBytes) })
  } catch {
    reply({ id, error: undecodableMessage })
  }
})
