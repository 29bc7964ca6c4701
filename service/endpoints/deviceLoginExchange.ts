/*
 * Trades a login code for a device token without a workspace; the new device is labelled "Phone",
 * since the request carries no label.
 */
import { z } from 'zod'
import { type Endpoint, open } from '../http/endpoint'

export const deviceLoginExchange: Endpoint = {
  file: 'device_login_exchange.php',
  post: open(z.object({ code: z.string().min(1).max(200) }), ({ code }, service) => {
    const { token, device } = service.accounts.exchangeCode(code, 'Phone')
    return { token, deviceId: device.id, label: device.label }
  }),
}
