import { z } from 'zod'

export const DeviceTokenErrorCode = { InvalidDeviceToken: 'invalid_device_token' } as const
export type DeviceTokenErrorCode = (typeof DeviceTokenErrorCode)[keyof typeof DeviceTokenErrorCode]

/** The answer that ends the device's sign-in; any other refusal of a signed-in device is temporary. */
export const DeviceTokenErrorSchema = z.object({
  ok: z.literal(false),
  code: z.enum(DeviceTokenErrorCode),
  error: z.string().min(1),
})
export type DeviceTokenError = z.infer<typeof DeviceTokenErrorSchema>
