/*
 * Turns a region's drawing into polygons with bounding boxes, ready for measuring distances.
 * Results are kept by view and region for as long as the module lives, so a drawing is parsed once
 * and its callers share the same outlines.
 */
import { Box2 } from 'three'
import { SVGLoader } from 'three/addons/loaders/SVGLoader.js'
import type { BodyView } from '@/contract/records/muscles'
import { bodyMapProjections } from '../../assets/bodyMapProjections'
import type { Outline } from './outlineDistance'

/**
 * Curved segments become this many straight ones. More would follow the shape closer, but nearby
 * vertices are measured against all edges of an outline.
 */
const stepsPerCurve = 12
const parsed = new Map<string, readonly Outline[]>()

/** The white shapes of a drawing; its black ground and its blur say nothing about the region. */
function parseOutlines(drawing: string): Outline[] {
  const plain = drawing.replace(/<defs\b.*?<\/defs>|\sfilter="[^"]*"/gs, '')
  return new SVGLoader()
    .parse(plain)
    .paths.filter(({ color }) => color.r > 0.5)
    .flatMap(({ subPaths }) => subPaths.map((path) => path.getPoints(stepsPerCurve)))
    .map((points) => ({ points, box: new Box2().setFromPoints(points) }))
}

export function projectionOutlines(view: BodyView, regionId: string): readonly Outline[] {
  const key = `${view}-${regionId}`
  const drawing = bodyMapProjections[key]
  if (drawing === undefined) throw new Error(`Missing anatomical projection: ${key}`)
  const outlines = parsed.get(key) ?? parseOutlines(drawing)
  // Without this check a blank drawing would pass unnoticed: its region would simply lie far
  // outside at all vertices.
  if (outlines.length === 0) throw new Error(`Empty anatomical projection: ${key}`)
  parsed.set(key, outlines)
  return outlines
}
