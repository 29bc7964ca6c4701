/*
 * Runs one body on one canvas, from loading to picking and playback. `load` replaces the model,
 * sets up regions, fields and materials, frames the camera and ends with a seek, which poses the
 * body and fills the paint's uniforms. From then on the frame loop draws, and changes ask it for a
 * frame through `invalidate`. A model with an engagement profile cannot be picked, and touches on
 * it are tested by the pixel probe instead of a ray. A failed render or a lost context stops the
 * scene for good and is reported once through `onError`.
 */
import { Box3, Vector3, type WebGLRenderer } from 'three'
import { clamp } from '@/foundation/numbers/statistics'
import type { BodyView, ExerciseAnimationAssets, SharedBodyManifest } from '../../assets/manifests'
import { BodyCamera } from '../camera/bodyCamera'
import { type BodyHit, bodyHit, regionAt } from '../camera/bodyHit'
import { BodyInput } from '../camera/bodyInput'
import { PixelProbe } from '../camera/pixelProbe'
import { GlbReader, type ProgressCallback } from '../decoding/glbReader'
import { bodyMeshesOf } from '../painting/muscleFields'
import { bakeProjectionFields, projectionRegions } from '../painting/projectionFields'
import { type RegionLevels, RegionPaint } from '../painting/regionPaint'
import type { BodyModel } from './bodyModel'
import { FrameLoop } from './frameLoop'
import { prepareBodyMesh } from './prepareBodyMesh'
import { readExercise, readStillBody } from './readBodyModel'
import { createLitScene, createRenderer } from './studio'

const idsOf = (regions: readonly { readonly id: string }[]) => regions.map(({ id }) => id)

/** The body on one canvas: standing still to have its muscles picked, or playing an exercise. Load it with `import()`. */
export class Body3dScene {
  /** Called when the person starts to change the view. */
  onViewChanged: () => void = () => undefined

  private readonly renderer: WebGLRenderer
  private readonly scene = createLitScene()
  private readonly view: BodyCamera
  private readonly input: BodyInput
  private readonly probe: PixelProbe
  private readonly paint = new RegionPaint()
  private readonly reader = new GlbReader()
  private readonly loop = new FrameLoop((step) => this.draw(step))
  /**
   * Aborted on disposal. The one signal removes the listeners, marks the scene as stopped and
   * makes a load still under way throw its model away.
   */
  private readonly life = new AbortController()
  private readonly observers: readonly (ResizeObserver | IntersectionObserver)[]

  private model: BodyModel | undefined
  private playing = false
  private time = 0
  private duration = 0
  private speed = 1
  /**
   * True once the pixel probe has been used for the current model; `unload` resets it.
   */
  private inputReady = false
  private failed = false

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly onPick: (regionId: string) => void,
    private readonly onTime: (seconds: number) => void,
    private readonly onError: (message: string) => void,
    private readonly onAnatomy: (deep: boolean) => void = () => undefined,
    onOutsideWheel: (event: WheelEvent) => void = () => undefined,
  ) {
    this.renderer = createRenderer(canvas)
    // The caller disposes the scene when it fails, which must not happen in the middle of a render.
    this.renderer.debug.onShaderError = () =>
      queueMicrotask(() => this.fail('The 3D view is unavailable on this device.'))

    this.view = new BodyCamera(canvas)
    this.view.controls.addEventListener('change', () => this.loop.invalidate())
    this.view.controls.addEventListener('start', () => this.onViewChanged())
    this.probe = new PixelProbe(this.renderer, this.scene, this.view.camera)

    const { signal } = this.life
    this.input = new BodyInput(
      canvas,
      this.view,
      {
        isStopped: () => this.isStopped,
        canPick: () => this.canPick,
        hitsBody: (x, y) => this.inputHitsBody(x, y),
        pickAt: (x, y, deep) => this.pickAt(x, y, deep),
        viewChanged: () => this.onViewChanged(),
        outsideWheel: onOutsideWheel,
        invalidate: () => this.loop.invalidate(),
      },
      signal,
    )
    canvas.addEventListener('webglcontextlost', (event) => this.loseContext(event), { signal })
    document.addEventListener('visibilitychange', () => this.loop.restart(), { signal })
    this.observers = [
      new ResizeObserver(() => this.resizeCanvas()),
      new IntersectionObserver((entries) => this.loop.setVisible(entries.at(-1)?.isIntersecting ?? true)),
    ]
    for (const observer of this.observers) observer.observe(canvas)
  }

  /** One at a time: to load something else, abort the running load and let it end. */
  async load(
    bodyUrl: string,
    manifest: SharedBodyManifest,
    animated: boolean,
    signal: AbortSignal,
    exercise?: ExerciseAnimationAssets,
    keepFraming = false,
    onProgress?: ProgressCallback,
  ): Promise<void> {
    // Taken before the wait: `unload` sets the duration to 0, so a seek during loading would clamp
    // the time to 0.
    const startTime = keepFraming ? this.time : 0
    // The old model goes first, so two models are never held at once.
    this.unload()
    const context = { reader: this.reader, signal, onProgress }
    const model = await (exercise
      ? readExercise(exercise, this.renderer, context)
      : readStillBody({ url: bodyUrl, entry: manifest.body }, context))
    // The scene does not own this model yet, so nothing else would dispose it.
    if (signal.aborted || this.life.signal.aborted) return model.dispose()

    // Assigned before `show`, so that the `unload` below also disposes a model that was only half
    // set up.
    this.model = model
    try {
      this.show(model, manifest, animated, exercise)
      const bounds = exercise?.manifest.bounds
      if (keepFraming) this.view.frame()
      else {
        // Without bounds in an exercise manifest, the box is measured from the vertices
        // themselves, the slower and tighter way of `setFromObject`.
        this.view.frame(
          bounds
            ? new Box3(new Vector3(...bounds.min), new Vector3(...bounds.max))
            : new Box3().setFromObject(model.root, true),
        )
        this.preset(exercise?.defaultView ?? (animated ? 'quarter' : 'front'))
      }
      this.resizeCanvas()
      // The kept time is clamped to the new duration: 7 s carried into an exercise of 5 s starts
      // at 5, and a still body starts at 0.
      this.seek(startTime)
    } catch (error) {
      this.unload()
      throw error
    }
  }

  setPlaying(playing: boolean): void {
    // The wish to play is remembered even when there is nothing to play. `setDuration` applies it
    // again, so playing may be requested before the load has finished.
    this.playing = playing
    this.loop.setPlaying(playing && this.duration > 0)
  }

  setSpeed(factor: number): void {
    this.speed = factor
  }

  setSelection(selected: Iterable<string>, cues: boolean, levels?: RegionLevels, deepOnly = false): void {
    const { paint } = this
    paint.selected = new Set(selected)
    paint.cues = cues
    paint.levels = levels
    paint.deepOnly = deepOnly
    this.repaint()
  }

  seek(seconds: number): void {
    this.poseAt(clamp(seconds, 0, this.duration))
    this.loop.invalidate()
  }

  preset(view: BodyView): void {
    this.view.preset(view)
    this.loop.invalidate()
  }

  zoom(factor: number): void {
    this.onViewChanged()
    this.view.zoom(factor)
    this.loop.invalidate()
  }

  focusUpperBody(): void {
    this.view.focusUpperBody()
    this.loop.invalidate()
  }

  /** A PNG of the body painted with the levels. Size, painting and camera stay as the picture needed them. */
  snapshot(
    view: BodyView,
    levels: RegionLevels | undefined,
    { width, height }: { readonly width: number; readonly height: number },
  ): Promise<Blob | null> {
    this.resize(width, height)
    this.setSelection([], false, levels)
    this.preset(view)
    // The image is requested in the same task as the render, because a drawing buffer that is not
    // preserved may be cleared once the page is composited. That is also why this does not wait
    // for the frame loop.
    this.renderer.render(this.scene, this.view.camera)
    return new Promise((resolve) => this.canvas.toBlob(resolve, 'image/png'))
  }

  unload(): void {
    this.inputReady = false
    // A tap that began on the old model must not end as a pick on the next one.
    this.input.cancelTap()
    this.model?.dispose()
    this.model = undefined
    this.setDuration(0)
  }

  dispose(): void {
    // Aborting comes first: it removes the listener for context loss, so the loss forced at the
    // end is not reported as a failure.
    this.life.abort()
    this.loop.stop()
    this.unload()
    this.reader.dispose()
    for (const observer of this.observers) observer.disconnect()
    this.view.controls.dispose()
    this.probe.dispose()
    this.renderer.dispose()
    // A page may hold only about 16 contexts, and the collector is slow to free them.
    if (!this.renderer.getContext().isContextLost()) this.renderer.forceContextLoss()
  }

  private get isStopped(): boolean {
    return this.failed || this.life.signal.aborted
  }

  private get canPick(): boolean {
    return this.model !== undefined && this.paint.pickingEnabled
  }

  private show(model: BodyModel, manifest: SharedBodyManifest, animated: boolean, exercise?: ExerciseAnimationAssets) {
    const { regions, highlightFeatherM } = exercise?.manifest ?? manifest
    // `animated` decides, not the exercise: when it is false there is no motion even if an
    // exercise was passed. Without an exercise, the shared manifest's own motion plays.
    const motion = animated ? (exercise?.manifest ?? manifest.pullup) : undefined
    // This order sets the channels. Projection regions follow the body's own, so with 15 of those
    // the first projection region gets channel 15, which is the offset handed to
    // `bakeProjectionFields` below.
    const regionIds = idsOf(motion ? regions : [...manifest.regions, ...projectionRegions])
    this.paint.setRegions(regionIds, highlightFeatherM, motion?.engagement)
    this.setDuration(motion?.duration ?? 0)

    for (const mesh of bodyMeshesOf(model.root)) {
      // A moving body's region list leaves the projection regions out, so it has no channels to
      // bake them into.
      if (!motion) bakeProjectionFields(mesh.geometry, manifest.regions.length, manifest.body.sourceSha256)
      prepareBodyMesh(mesh, this.paint, this.canvas, model.deformation)
    }
    this.scene.add(model.root)
    if (motion) model.startAnimation()
    // World matrices are otherwise refreshed only by a render, and the camera framing measures the
    // model before the first one.
    model.root.updateMatrixWorld(true)
  }

  private setDuration(seconds: number): void {
    this.duration = seconds
    this.setPlaying(this.playing)
  }

  /**
   * Model, colours and the caller's clock take the same time here, for a seek as well as for a
   * played frame.
   */
  private poseAt(time: number): void {
    this.time = time
    this.model?.pose(time)
    this.paint.updateColors(time)
    this.onTime(time)
  }

  private repaint(): void {
    this.paint.updateColors(this.time)
    this.loop.invalidate()
  }

  private resize(width: number, height: number): void {
    // `false` leaves the canvas's CSS size alone, so a snapshot can use its own pixel size without
    // moving the page's layout.
    this.renderer.setSize(width, height, false)
    this.view.resize(width, height, this.model !== undefined)
  }

  private resizeCanvas(): void {
    const { clientWidth, clientHeight } = this.canvas
    // A canvas without a layout measures 0; the last usable size stays in force until the observer
    // reports a real one.
    if (clientWidth < 1 || clientHeight < 1) return
    this.resize(clientWidth, clientHeight)
    this.loop.invalidate()
  }

  private draw(stepSeconds: number): void {
    this.attempt(() => {
      // Playback wraps around: at 3.98 s of 4, a step of 0.016 s at double speed gives 4.012,
      // which becomes 0.012. The check on the duration matters because a remainder by 0 is NaN.
      if (this.playing && this.duration > 0) this.poseAt((this.time + stepSeconds * this.speed) % this.duration)
      this.view.controls.update()
      this.renderer.render(this.scene, this.view.camera)
    })
    // The timer lets the drawn frame go first and moves the probe's shader work to a later task.
    if (this.lacksInput) setTimeout(() => this.attempt(() => this.prepareInput()))
  }

  private attempt(render: () => void): void {
    try {
      // The thrown error is dropped here and the caller gets one fixed message.
      render()
    } catch {
      this.fail('The 3D view could not be rendered.')
    }
  }

  private get lacksInput(): boolean {
    return !this.isStopped && this.model !== undefined && !this.paint.pickingEnabled && !this.inputReady
  }

  /** The input pass has a shader of its own: compiled right after the first frame, it delays neither that nor a touch. */
  private prepareInput(): void {
    // Checked again because a touch, an unload or a disposal may have come before the timer fired.
    if (!this.lacksInput) return
    const { left, top, width, height } = this.canvas.getBoundingClientRect()
    // The answer is ignored; the call is made so that the probe runs once, at the centre of the
    // canvas.
    this.inputHitsBody(left + width / 2, top + height / 2)
  }

  private inputHitsBody(x: number, y: number): boolean {
    if (!this.model) return false
    if (this.paint.pickingEnabled) return this.bodyHit(x, y) !== undefined
    // Set before the probe runs, so a probe that throws is not prepared a second time.
    this.inputReady = true
    return this.probe.hits(this.canvas.getBoundingClientRect(), x, y)
  }

  private bodyHit(x: number, y: number): BodyHit | undefined {
    return this.model && bodyHit(this.model.root, this.view.camera, this.canvas.getBoundingClientRect(), x, y)
  }

  private pickAt(x: number, y: number, deep: boolean): void {
    const hit = this.canPick && this.bodyHit(x, y)
    if (!hit) return
    const region = regionAt(hit, this.paint.regionIds, deep, this.paint.uniforms.feather.value)
    // A deep pick that finds no deep region changes nothing. An ordinary pick on bare skin goes
    // on: it returns to the full layer without reporting a region.
    if (deep && region === undefined) return
    this.paint.deepOnly = deep
    // The layer is announced before the region, so the caller already knows it when the pick
    // arrives.
    this.onAnatomy(deep)
    this.repaint()
    if (region !== undefined) this.onPick(region)
  }

  private loseContext(event: Event): void {
    // Browsers restore a lost context only if this event's default is prevented.
    event.preventDefault()
    this.fail('The 3D view was interrupted. Reload the model to continue.')
  }

  private fail(message: string): void {
    // Later failures, and those after disposal, stay silent, so the caller hears of one at most.
    if (this.isStopped) return
    this.failed = true
    this.loop.stop()
    this.onError(message)
  }
}
