import { Binary } from '../http/apiServer'

/** An answer as another site gives it, without the envelope of our own API. */
export const plainJson = (body: object): Binary => new Binary('application/json', Buffer.from(JSON.stringify(body)))
