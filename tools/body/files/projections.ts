/*
 * Draws a region as a white closed curve on black in an SVG, with a mirror image if the drawing
 * asks for one.
 */
import { item, mix, roundTo } from '../math/numbers'
import { mapSize, type Drawing } from '../mesh/drawings'

export function projectionDocument({ mirrored, points }: Drawing): string {
  // The points are control points; the curve passes through the middles between neighbours. The
  // last one wraps round to the first, so the path ends where it began.
  const middleAfter = (index: number) => {
    const [from, to] = [item(points, index), item(points, (index + 1) % points.length)]
    return from.map((value, axis) => roundTo(mix(value, item(to, axis), 0.5), 100)).join(' ')
  }
  const curves = points.map((control, index) => `Q${control.join(' ')} ${middleAfter(index)}`)
  const { width, height } = mapSize
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
    `<rect width="${width}" height="${height}" fill="#000"/>`,
    `<path id="region" fill="#fff" d="M${middleAfter(points.length - 1)} ${curves.join(' ')} Z"/>`,
    ...(mirrored ? [`<use href="#region" transform="translate(${width} 0) scale(-1 1)"/>`] : []),
    '</svg>\n',
  ].join('\n')
}
