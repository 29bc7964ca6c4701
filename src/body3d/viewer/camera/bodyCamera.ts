import { type Box3, MathUtils, PerspectiveCamera, Vector3 } from 'three'
import { OrbitControls } from 'three/addons/controls/OrbitControls.js'
import type { BodyView } from '../../assets/manifests'

const viewDirections: Readonly<Record<BodyView, readonly [number, number, number]>> = {
  front: [0, 0.04, 1],
  back: [0, 0.04, -1],
  side: [1, 0.04, 0],
  quarter: [0.8, 0.15, 1],
}
const fieldOfView = 36
const tanHalfView = Math.tan(MathUtils.degToRad(fieldOfView / 2))
const fitMargin = 1.08
const polarMargin = 0.12

/** A camera that orbits a box and keeps it in the picture. */
export class BodyCamera {
  readonly camera = new PerspectiveCamera(fieldOfView, 1, 0.03, 60)
  readonly controls: OrbitControls
  private framing = { center: new Vector3(0, 1, 0), size: new Vector3(1, 2, 1), radius: 1 }
  private hasSize = false
  /** A hidden canvas has no size, so the last framing is repeated once its true shape is known. */
  private reframe: (() => void) | undefined

  constructor(canvas: HTMLElement) {
    this.controls = new OrbitControls(this.camera, canvas)
    this.controls.enableDamping = true
    this.controls.dampingFactor = 0.12
    this.controls.minPolarAngle = polarMargin
    this.controls.maxPolarAngle = Math.PI - polarMargin
    // The controls claim every touch; only those that begin on the body are ours.
    canvas.style.touchAction = ''
  }

  /** Without bounds the present framing stays. */
  frame(bounds?: Box3): void {
    if (bounds) {
      const size = bounds.getSize(new Vector3())
      this.framing = { center: bounds.getCenter(new Vector3()), size, radius: size.length() / 2 }
    }
    this.controls.minDistance = 0.25 * this.framing.radius
    this.controls.maxDistance = 10 * this.framing.radius
  }

  /** The distance at which the box fits the view, seen along a unit direction from the target to the camera. */
  fitDistance(direction: Vector3): number {
    const right = new Vector3(direction.z, 0, -direction.x).normalize()
    const up = direction.clone().cross(right)
    const needs = Array.from({ length: 8 }, (_, bits) => {
      const corner = new Vector3(bits & 1, (bits >> 1) & 1, bits >> 2).subScalar(0.5).multiply(this.framing.size)
      const reach = Math.max(Math.abs(corner.dot(right)) / this.camera.aspect, Math.abs(corner.dot(up)))
      return corner.dot(direction) + reach / tanHalfView
    })
    return fitMargin * Math.max(0, ...needs)
  }

  preset(view: BodyView): void {
    const direction = new Vector3(...viewDirections[view]).normalize()
    this.reframe = () => this.place(this.framing.center, direction, this.fitDistance(direction))
    this.reframe()
  }

  focusUpperBody(): void {
    const direction = this.offset().normalize()
    this.reframe = () => {
      const { center, radius } = this.framing
      const narrowerHalf = Math.atan(tanHalfView * Math.min(1, this.camera.aspect))
      this.place(center.clone().setY(center.y + 0.58 * radius), direction, (0.5 * radius) / Math.sin(narrowerHalf))
    }
    this.reframe()
  }

  zoom(factor: number): void {
    this.setOffset(this.offset().multiplyScalar(factor))
  }

  turn(radians: number): void {
    this.setOffset(this.offset().applyAxisAngle(this.camera.up, radians))
  }

  /** A body that is shown keeps its apparent size. */
  resize(width: number, height: number, showsBody: boolean): void {
    const direction = this.offset().normalize()
    const fitBefore = this.fitDistance(direction)
    this.camera.aspect = width / height
    this.camera.updateProjectionMatrix()
    if (!this.hasSize) this.reframe?.()
    else if (showsBody && fitBefore > 0) this.zoom(this.fitDistance(direction) / fitBefore)
    this.hasSize = true
  }

  private offset(): Vector3 {
    return this.camera.position.clone().sub(this.controls.target)
  }

  /** The controls keep the distance within its limits. */
  private setOffset(offset: Vector3): void {
    this.camera.position.copy(this.controls.target).add(offset)
    this.controls.update()
  }

  private place(target: Vector3, direction: Vector3, distance: number): void {
    // An undamped update uses up the swing of the last gesture, which would otherwise carry the new view away.
    this.controls.enableDamping = false
    this.controls.update()
    this.controls.enableDamping = true
    this.controls.target.copy(target)
    this.setOffset(direction.clone().multiplyScalar(distance))
  }
}
