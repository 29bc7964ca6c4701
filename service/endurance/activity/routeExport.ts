import type { RouteExport } from '@/contract/reads/routeExport'
import { brandLabel } from '@/contract/sync/brand'
import { Refusal } from '../../http/refusal'
import type { Workspace } from '../../storage/workspace'
import { type RouteSample, routeSamples } from './activityRoute'
import { activitySeries, existingActivity } from './activitySeries'
import { instantsOf } from './sampleChannels'

const longestName = 80
/** Metres; beyond it a value is no elevation, and `toFixed` would give it an exponent in the end. */
const highestElevation = 100_000

/** XML has no way to write control characters, or half of a surrogate pair. */
const xmlText = (text: string) =>
  text.replaceAll(/[\p{Cc}\p{Cs}\uFFFE\uFFFF]/gu, ' ').replaceAll(/[&<>"]/g, (mark) => `&#${mark.charCodeAt(0)};`)

function trackPoint({ latitude, longitude, elevationMeters: height }: RouteSample, instant: number): string {
  // The format has no 180 degrees east, only west.
  const east = longitude.toFixed(7).replace(/^180\./, '-180.')
  const elevation = height !== null && Math.abs(height) <= highestElevation ? `<ele>${height.toFixed(1)}</ele>` : ''
  const time = `<time>${new Date(instant).toISOString()}</time>`
  return `<trkpt lat="${latitude.toFixed(7)}" lon="${east}">${elevation}${time}</trkpt>`
}

/** A GPX 1.1 track with a segment for each break. */
export function routeExport(workspace: Workspace, instanceId: number): RouteExport {
  const { training } = existingActivity(workspace, instanceId)
  const route = routeSamples(activitySeries(workspace, instanceId).samples)
  if (route.length === 0) throw new Refusal(404, 'This activity has no route.')
  const instants = instantsOf(training.at, route)
  const { title } = training.body.data
  const lines = route.flatMap((point, index) => [
    ...(point.breakBefore ? ['</trkseg>', '<trkseg>'] : []),
    trackPoint(point, instants[index] ?? 0),
  ])
  const words = title.match(/[\p{L}\p{N}]+/gu) ?? ['route']
  const name = [...words.join('-').toLowerCase()].slice(0, longestName).join('')
  return {
    filename: `${name}-${workspace.dayOf(training.at)}.gpx`,
    content: [
      '<?xml version="1.0" encoding="UTF-8"?>',
      `<gpx version="1.1" creator="${brandLabel}" xmlns="http://www.topografix.com/GPX/1/1">`,
      `<trk><name>${xmlText(title)}</name>`,
      '<trkseg>',
      ...lines,
      '</trkseg>',
      '</trk>',
      '</gpx>',
      '',
    ].join('\n'),
    pointCount: route.length,
    segmentCount: 1 + route.filter(({ breakBefore }) => breakBefore).length,
    containsTimestamps: true,
  }
}
