/** The code of the answer that ends the device's sign-in; any other refusal of a signed-in device is temporary. */
export const invalidDeviceTokenCode = 'invalid_device_token'
