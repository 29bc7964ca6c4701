/*
 * Signs a person in by name and password and answers with a token for the device.
 */
import { z } from 'zod'
import { type Endpoint, open } from '../http/endpoint'

/**
 * A missing, blank or overlong label becomes "Phone", while a bad username or password field fails
 * the request.
 */
const Credentials = z.object({
  username: z.string().min(1).max(255),
  password: z.string().min(1).max(1000),
  deviceLabel: z.string().trim().min(1).max(120).catch('Phone'),
})

export const deviceToken: Endpoint = {
  file: 'device_token.php',
  post: open(Credentials, ({ username, password, deviceLabel }, service) => {
    const { token, device } = service.accounts.signIn(username, password, deviceLabel)
    return { token, deviceId: device.id, label: device.label }
  }),
}
