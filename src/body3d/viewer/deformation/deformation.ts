import type { WebGLProgramParametersWithUniforms } from 'three'

/** Moves the body's surface to a time of its clip. */
export interface Deformation {
  /** Tells apart the shader programs that `compile` produces. */
  readonly variant: string
  update(time: number): void
  /** Adds the engine's part to the vertex stage of the body's material. */
  compile?(shader: WebGLProgramParametersWithUniforms): void
  dispose?(): void
}
