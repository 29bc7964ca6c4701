import { PerspectiveCamera, type Scene, type WebGLRenderer, WebGLRenderTarget } from 'three'

/** The body meshes and the lights are on this layer too; the equipment is not. */
export const inputLayer = 1

/** Finds a body that the GPU deforms, and rays therefore miss, by drawing the one pixel under a point. */
export class PixelProbe {
  private readonly inputCamera = new PerspectiveCamera()
  private readonly inputTarget = new WebGLRenderTarget(1, 1)
  private readonly inputPixel = new Uint8Array(4)

  constructor(
    private readonly renderer: WebGLRenderer,
    private readonly scene: Scene,
    private readonly camera: PerspectiveCamera,
  ) {}

  hits({ left, top, width, height }: DOMRect, x: number, y: number): boolean {
    if (width < 1 || height < 1 || x < left || y < top || x >= left + width || y >= top + height) return false
    const { renderer, inputCamera, inputTarget, inputPixel } = this
    inputCamera.copy(this.camera)
    inputCamera.layers.set(inputLayer)
    inputCamera.setViewOffset(width, height, Math.floor(x - left), Math.floor(y - top), 1, 1)
    const target = renderer.getRenderTarget()
    try {
      renderer.setRenderTarget(inputTarget)
      renderer.render(this.scene, inputCamera)
      renderer.readRenderTargetPixels(inputTarget, 0, 0, 1, 1, inputPixel)
    } finally {
      renderer.setRenderTarget(target)
    }
    return (inputPixel[3] ?? 0) > 0
  }

  dispose(): void {
    this.inputTarget.dispose()
  }
}
