/*
 * Lists the devices of the account and revokes one of them by its id.
 */
import { z } from 'zod'
import { type Endpoint, read, write } from '../http/endpoint'

export const devices: Endpoint = {
  file: 'devices.php',
  get: read({
    answer: z.object({ devices: z.array(z.object({ id: z.int(), label: z.string() })) }),
    // Picks id and label by hand, which keeps the other fields of a device out of the answer.
    run: (workspace, _query, service) => ({
      devices: service.accounts.devices(workspace.account).map(({ id, label }) => ({ id, label })),
    }),
  }),
  post: write({
    request: z.object({ deviceId: z.int().positive(), action: z.literal('revoke') }),
    answer: z.null(),
    domains: [],
    // The account goes along with the id, as the id comes from the request.
    run: (workspace, { deviceId }, service) => {
      service.accounts.revoke(workspace.account, deviceId)
      return null
    },
  }),
}
