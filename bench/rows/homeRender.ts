/*
 * Measures the work of showing home until its first entry is drawn.
 */
import type { Cost } from '../cost'
import { firstRenderTime } from '../firstRender'

export default async function (): Promise<Cost> {
  return { what: 'First render of home', value: await firstRenderTime('/current', 'article'), unit: 'ms', aim: 50 }
}
