/*
 * Measures the work of showing the movement page until its first overview card is drawn.
 */
import type { Cost } from '../cost'
import { firstRenderTime } from '../firstRender'

export default async function (): Promise<Cost> {
  return {
    what: 'First render of the movement page',
    value: await firstRenderTime('/movement', '[data-overview-card]'),
    unit: 'ms',
    aim: 50,
  }
}
