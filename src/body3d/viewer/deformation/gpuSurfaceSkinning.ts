/*
 * Skins a mesh on the graphics card. The constructor checks the influences and puts the fixed data
 * into float textures. Each `update` uploads the pose and the residuals, then draws a skin pass
 * whose target is an input of the normal pass. `compile` makes the body's vertex shader read both
 * targets by vertex index.
 */
import {
  BufferAttribute,
  BufferGeometry,
  Camera,
  FloatType,
  GLSL3,
  Mesh,
  NearestFilter,
  NoBlending,
  RawShaderMaterial,
  type Texture,
  type WebGLProgramParametersWithUniforms,
  type WebGLRenderer,
  WebGLRenderTarget,
} from 'three'
import { FloatTable, floatTableShader } from './floatTable'
import type { SkinPose } from './jointPoseClip'
import { readSkinBinding, type SkinBinding } from './skinBinding'
import { fullScreenShader, normalPassShader, skinPassShader, texelsPerRow } from './surfaceShaders'

/**
 * WebGL 2 can render into 32-bit float targets only with this extension; asking for it also
 * enables it.
 */
export const rendersFloats = (renderer: WebGLRenderer): boolean => renderer.extensions.has('EXT_color_buffer_float')

/** For each vertex its first pair and its number of pairs; a pair is the other two corners of one of its triangles. */
function neighbourPairs({ triangles, vertexCount }: SkinBinding) {
  // Groups the pairs by vertex: count, turn the counts into starts, then fill. Triangles 0 1 2 and
  // 0 2 3 give counts 2, 1, 2, 1 and starts 0, 2, 3, 5, and vertex 0 owns the pairs (1, 2) and (2,
  // 3).
  const counts = new Uint32Array(vertexCount)
  for (const vertex of triangles) counts[vertex] = (counts[vertex] ?? 0) + 1
  const starts = new Uint32Array(vertexCount)
  for (let vertex = 1; vertex < vertexCount; vertex++) {
    starts[vertex] = (starts[vertex - 1] ?? 0) + (counts[vertex - 1] ?? 0)
  }
  // Filling advances this copy, because `starts` itself is returned and has to keep the first
  // positions.
  const free = starts.slice()
  const pairs = new Uint32Array(2 * triangles.length)
  triangles.forEach((vertex, corner) => {
    const first = corner - (corner % 3)
    const pair = free[vertex] ?? 0
    free[vertex] = pair + 1
    // The modulo keeps the winding: corners 0, 1, 2 get the pairs (1, 2), (2, 0), (0, 1), so the
    // order within a pair still tells which way the triangle faces.
    pairs[2 * pair] = triangles[first + ((corner + 1) % 3)] ?? 0
    pairs[2 * pair + 1] = triangles[first + ((corner + 2) % 3)] ?? 0
  })
  return { starts, counts, pairs }
}

/** One full-screen draw into a float target that has a texel for each vertex. */
class VertexPass {
  readonly target: WebGLRenderTarget
  private readonly triangle: Mesh<BufferGeometry, RawShaderMaterial>
  private readonly camera = new Camera()

  constructor(fragmentShader: string, vertexCount: number, inputs: Record<string, Texture | boolean>) {
    // The row count rounds up, so the last row may have spare texels. Neighbouring texels belong
    // to unrelated vertices, hence the nearest filter, which blends nothing.
    this.target = new WebGLRenderTarget(texelsPerRow, Math.ceil(vertexCount / texelsPerRow), {
      type: FloatType,
      minFilter: NearestFilter,
      magFilter: NearestFilter,
      depthBuffer: false,
    })
    // One oversized triangle covers the whole square from -1 to 1, so no diagonal edge crosses the
    // target.
    const corners = new BufferAttribute(Float32Array.of(-1, -1, 0, 3, -1, 0, -1, 3, 0), 3)
    const uniforms = Object.entries({ ...inputs, vertexCount }).map(([name, value]) => [name, { value }])
    this.triangle = new Mesh(
      new BufferGeometry().setAttribute('position', corners),
      new RawShaderMaterial({
        glslVersion: GLSL3,
        vertexShader: fullScreenShader,
        fragmentShader,
        uniforms: Object.fromEntries(uniforms),
        depthTest: false,
        depthWrite: false,
        blending: NoBlending,
        toneMapped: false,
      }),
    )
    // The triangle has no place in a scene, so a visibility test against the camera could wrongly
    // drop the draw.
    this.triangle.frustumCulled = false
  }

  /** A target brings its own viewport and scissor, so the renderer's stay as they are. */
  draw(renderer: WebGLRenderer): void {
    renderer.setRenderTarget(this.target)
    renderer.render(this.triangle, this.camera)
  }

  dispose(): void {
    this.target.dispose()
    this.triangle.geometry.dispose()
    this.triangle.material.dispose()
  }
}

/** Surface skinning in two passes, positions and normals, which the body's shader reads by vertex index. */
export class GpuSurfaceSkinning {
  readonly mode = 'gpu'
  readonly skinPass: VertexPass
  readonly normalPass: VertexPass
  /**
   * Holds each table made by `table`, so that `dispose` can free their textures.
   */
  private readonly tables: FloatTable[] = []
  private readonly matrices: FloatTable
  private readonly rotations: FloatTable
  private readonly residuals: FloatTable

  constructor(
    private readonly renderer: WebGLRenderer,
    geometry: BufferGeometry,
    jointCount: number,
    carriesByDominantJoint: boolean,
  ) {
    if (!rendersFloats(renderer)) throw new Error('Floating-point surface rendering is unavailable.')
    const binding = readSkinBinding(geometry, {
      topology: 'Incomplete native surface.',
      influences: 'Missing native influences.',
    })
    const { vertexCount, rest, volume, joints, weights, triangles } = binding
    // Checked up front because a texture lookup with a bad joint number raises no error in the
    // shader.
    const isValid =
      joints.every((joint) => Number.isInteger(joint) && joint >= 0 && joint < jointCount) &&
      weights.every((weight) => Number.isFinite(weight) && weight >= 0)
    if (!isValid) throw new Error('Invalid native influence.')

    // Four items for each joint, one per matrix row: joint 2 occupies items 8 to 11.
    this.matrices = this.table(4 * jointCount)
    this.rotations = this.table(jointCount)
    this.residuals = this.table(vertexCount)
    this.skinPass = new VertexPass(skinPassShader, vertexCount, {
      restPoints: this.table(vertexCount).write(rest, 3).write(volume, 1, 3).texture,
      jointIds: this.table(2 * vertexCount).write(joints).texture,
      weights: this.table(2 * vertexCount).write(weights).texture,
      matrices: this.matrices.texture,
      rotations: this.rotations.texture,
      residuals: this.residuals.texture,
      carriesByDominantJoint,
    })
    const { starts, counts, pairs } = neighbourPairs(binding)
    this.normalPass = new VertexPass(normalPassShader, vertexCount, {
      positions: this.skinPass.target.texture,
      topology: this.table(vertexCount).write(starts, 1).write(counts, 1, 1).texture,
      neighbours: this.table(triangles.length).write(pairs, 2).texture,
    })
    // Floats hold whole numbers exactly up to 2^24, which bounds the vertex numbers that this
    // attribute can carry.
    const indices = new Float32Array(vertexCount).map((_, vertex) => vertex)
    geometry.setAttribute('_surface_index', new BufferAttribute(indices, 1))
  }

  update(pose: SkinPose, residual: Float32Array): void {
    this.matrices.write(pose.skin)
    this.rotations.write(pose.rotations)
    this.residuals.write(residual, 3)

    const { renderer } = this
    // The passes borrow the body's renderer, so what they change is saved here and restored even
    // if a draw throws. Switching these off keeps the draws from clearing, from updating shadow
    // maps automatically and from taking the headset's camera.
    const { autoClear, shadowMap, xr } = renderer
    const target = renderer.getRenderTarget()
    const updatesShadows = shadowMap.autoUpdate
    const usesXr = xr.enabled
    renderer.autoClear = shadowMap.autoUpdate = xr.enabled = false
    try {
      // Must come first: the normal pass reads the positions written here.
      this.skinPass.draw(renderer)
      this.normalPass.draw(renderer)
    } finally {
      renderer.autoClear = autoClear
      shadowMap.autoUpdate = updatesShadows
      xr.enabled = usesXr
      renderer.setRenderTarget(target)
    }
  }

  compile(shader: WebGLProgramParametersWithUniforms): void {
    // The uniforms refer to the targets' textures, so later updates show without another compile.
    shader.uniforms.surfacePositions = { value: this.skinPass.target.texture }
    shader.uniforms.surfaceNormals = { value: this.normalPass.target.texture }
    // `$&` puts the matched include back, and the added line after it overwrites what that chunk
    // took from the mesh's attributes. Later chunks then work on the skinned normal and position.
    // A shader without one of the includes keeps its own value there.
    shader.vertexShader = /* glsl */ `
      attribute float _surface_index;
      uniform highp sampler2D surfacePositions, surfaceNormals;
      ${floatTableShader}
      ${shader.vertexShader}`
      .replace('#include <beginnormal_vertex>', '$&\nobjectNormal = item(surfaceNormals, int(_surface_index)).xyz;')
      .replace('#include <begin_vertex>', '$&\ntransformed = item(surfacePositions, int(_surface_index)).xyz;')
  }

  dispose(): void {
    for (const { texture } of this.tables) texture.dispose()
    this.skinPass.dispose()
    this.normalPass.dispose()
  }

  private table(itemCount: number): FloatTable {
    const { maxTextureSize } = this.renderer.capabilities
    const tooLarge = 'Native surface texture exceeds device limits.'
    const table = new FloatTable(itemCount, texelsPerRow, maxTextureSize, tooLarge)
    this.tables.push(table)
    return table
  }
}
