import { Color, SRGBColorSpace } from 'three'

/** A theme variable as it resolves at the canvas. One that is not attached to a themed page gets the fallback. */
export function themeColour(canvas: HTMLCanvasElement, variable: string, fallback: string): Color {
  canvas.style.color = `var(${variable}, ${fallback})`
  // three reads neither `oklch()` nor `light-dark()`: the browser paints a pixel and we read that.
  const probe = document.createElement('canvas').getContext('2d', { willReadFrequently: true })
  if (!probe) return new Color(fallback)
  probe.fillStyle = getComputedStyle(canvas).color || fallback
  probe.fillRect(0, 0, 1, 1)
  const [red = 0, green = 0, blue = 0] = probe.getImageData(0, 0, 1, 1).data
  return new Color().setRGB(red / 255, green / 255, blue / 255, SRGBColorSpace)
}
