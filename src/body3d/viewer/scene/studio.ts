import { DirectionalLight, HemisphereLight, Scene, WebGLRenderer } from 'three'
import { inputLayer } from '../camera/pixelProbe'

const largestPixelRatio = 1.75

/** Draws on a transparent ground, so that the page shows around the body. */
export function createRenderer(canvas: HTMLCanvasElement): WebGLRenderer {
  const renderer = new WebGLRenderer({ canvas, antialias: true, alpha: true, powerPreference: 'low-power' })
  renderer.setPixelRatio(Math.min(devicePixelRatio, largestPixelRatio))
  renderer.setClearColor(0x000000, 0)
  return renderer
}

export function createLitScene(): Scene {
  const key = new DirectionalLight('#ffffff', 2.8)
  key.position.set(-3, 5, 5)
  const rim = new DirectionalLight('#cbdcf0', 1.5)
  rim.position.set(3, 3, -4)
  const lights = [new HemisphereLight('#fff5e5', '#707e86', 2), key, rim]
  for (const light of lights) light.layers.enable(inputLayer)
  return new Scene().add(...lights)
}
