import type { HangboardBoard, HangboardHold, HoldRegion } from '../../src/contract/hangboard/boards'

/** About the width of every board, so that a hold's depth is to scale with it. */
const boardMillimetres = 600
const lightWood = [240, 214, 172] as const
const darkWood = [208, 168, 116] as const
/** Shade takes more blue than red, which keeps it warm. */
const shadeByChannel = [0.85, 1.05, 1.35] as const

const clamp = (value: number) => Math.min(1, Math.max(0, value))
const smooth = (value: number) => clamp(value) ** 2 * (3 - 2 * clamp(value))

/** How far a point lies inside a rounded rectangle; negative outside. */
function inside({ x, y, w, h, r }: HoldRegion, px: number, py: number): number {
  const radius = Math.min(r, w / 2, h / 2)
  const dx = Math.abs(px - x - w / 2) - w / 2 + radius
  const dy = Math.abs(py - y - h / 2) - h / 2 + radius
  return radius - Math.hypot(Math.max(dx, 0), Math.max(dy, 0)) - Math.min(0, Math.max(dx, dy))
}

/** Smooth noise from 0 to 1, the same on every run. */
function noise(x: number, y: number): number {
  const [left, top] = [Math.floor(x), Math.floor(y)]
  const corner = (i: number, j: number) => Math.abs(Math.sin((left + i) * 127.1 + (top + j) * 311.7) * 43758.5453) % 1
  const along = (j: number) => corner(0, j) + (corner(1, j) - corner(0, j)) * smooth(x - left)
  return along(0) + (along(1) - along(0)) * smooth(y - top)
}

/** Growth rings that wander along the plank, and the fine fibres between them; in millimetres. */
function grain(x: number, y: number): number {
  const ring = y / 7 + 3 * noise(x / 190, y / 45) + 0.4 * noise(x / 35, y / 12)
  return (
    0.45 * (0.5 + 0.5 * Math.sin(ring * 2 * Math.PI)) ** 3 +
    0.3 * noise(x / 22, y * 1.3) +
    0.25 * noise(x / 260, y / 30)
  )
}

/** Pixels of wood that a hold takes away at a point. Edges and pockets are sunk, slopers and jugs fall away upwards. */
function cut({ kind, depthMm = 30, region }: HangboardHold, x: number, y: number, scale: number): number {
  const wall = smooth(inside(region, x, y) / (3.5 * scale) + 0.35)
  const rise = clamp(1 - (y - region.y) / region.h)
  if (kind === 'sloper') return wall * region.h * 0.5 * rise ** 1.4
  if (kind === 'jug') return wall * region.h * 0.6 * (1 - Math.sqrt(1 - rise ** 2) + 0.25 * rise)
  return wall * (4 + Math.min(depthMm, 50) * 0.45) * scale
}

/** The board as RGB pixels: a plank that fills the view box, with each hold carved under its region, lit from above. */
export function drawBoard({ viewBox, width, height, holds }: HangboardBoard): Uint8Array {
  const [left = 0, top = 0, w = width, h = height] = viewBox.split(' ').map(Number)
  const scale = w / boardMillimetres
  const plank = { x: left, y: top, w, h, r: 20 * scale }
  const depths = Float32Array.from({ length: w * h }, (_, index) => {
    const [x, y] = [left + (index % w), top + Math.floor(index / w)]
    const rim = 5 * scale * (1 - clamp(inside(plank, x, y) / (7 * scale))) ** 2
    return holds.reduce((deepest, hold) => Math.max(deepest, cut(hold, x, y, scale)), rim)
  })
  const depthAt = (x: number, y: number) =>
    depths[Math.round(clamp(y / (h - 1)) * (h - 1)) * w + Math.round(clamp(x / (w - 1)) * (w - 1))] ?? 0

  function light(x: number, y: number): number {
    const depth = depthAt(x, y)
    const [dx, dy] = [(depthAt(x + 1, y) - depthAt(x - 1, y)) / 2, (depthAt(x, y + 1) - depthAt(x, y - 1)) / 2]
    const facing = Math.max(0, (0.8 - 0.15 * dx - 0.58 * dy) / Math.hypot(dx, dy, 1))
    let shadow = 0
    for (let step = 1; step < 24 * scale; step++) {
      shadow = Math.max(shadow, smooth((depth - depthAt(x - step * 0.25, y - step) - step * 1.5) / (8 * scale) + 0.1))
    }
    return (0.52 + 0.6 * facing * (1 - 0.7 * shadow)) * (1 - 0.24 * clamp(depth / (24 * scale)))
  }

  const pixels = Uint8Array.from({ length: width * height * 3 }, (_, index) => darkWood[index % 3] ?? 0)
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++) {
      const tint = grain(x / scale, (y + depthAt(x, y) * 0.4) / scale)
      const brightness = light(x, y)
      for (const channel of [0, 1, 2] as const) {
        const wood = lightWood[channel] + (darkWood[channel] - lightWood[channel]) * tint
        pixels[((top + y) * width + left + x) * 3 + channel] = Math.min(
          255,
          wood * brightness ** shadeByChannel[channel],
        )
      }
    }
  }
  return pixels
}
