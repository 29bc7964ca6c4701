/*
 * Checks how the product endpoints treat known, unknown and malformed barcodes with outside access
 * on and off. Each case starts its own service from the setting under test.
 */
import { expect, it } from 'vitest'
import { TestService } from '@tests/support/testService'
import { readSettings } from '../settings'

const unknown = 'api/v2/product/4006381333931.json?fields=brands,quantity&app_name=Lithmore'

it.each([
  [undefined, 302, `https://world.openfoodfacts.org/${unknown}`],
  ['off', 404, null],
])('sends an unknown barcode on, and nothing else, with ZORVEL_OUTSIDE=%s', async (setting, status, location) => {
  const running = await TestService.start({ outside: readSettings({ ZORVEL_OUTSIDE: setting }).outside })
  async function ask(path: string) {
    // Redirects are not followed, so the status and target can be read and the test never calls
    // the public site.
    const response = await fetch(`${running.address}/api/products/${path}`, { redirect: 'manual' })
    return [response.status, response.headers.get('location')]
  }
  try {
    expect(await ask(unknown)).toEqual([status, location])
    expect(await ask('api/v2/product/2001010000200.json')).toEqual([200, null])
    // Extra text after the digits is refused even when unknown barcodes are sent on.
    expect(await ask('product/4006381333931@elsewhere.example')).toEqual([404, null])
  } finally {
    await running.close()
  }
})

it('takes no misspelled setting for "on"', () => {
  expect(() => readSettings({ ZORVEL_OUTSIDE: 'false' })).toThrow('must be "on" or "off"')
})
