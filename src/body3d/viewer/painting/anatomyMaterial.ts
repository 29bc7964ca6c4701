import { Color, type Mesh, MeshStandardMaterial } from 'three'
import { z } from 'zod'
import type { Deformation } from '../deformation/deformation'
import { deepMuscleIds } from '../muscles/muscleCatalogue'
import { muscleHighlightColor } from '../muscles/muscleHighlight'
import { anatomyFragmentShader, anatomyVertexShader } from './anatomyShader'
import { groupCountFor } from './muscleFields'
import type { RegionPaint } from './regionPaint'
import { themeColour } from './themeColour'

const linearColour = z.tuple([z.number(), z.number(), z.number()]).transform((parts) => new Color().fromArray(parts))
const SkinAndShortsSchema = z.tuple([linearColour, linearColour])

/** The standard material with skin, shorts, painted regions and outlines. */
export function anatomyMaterial(
  { geometry, userData }: Mesh,
  paint: RegionPaint,
  canvas: HTMLCanvasElement,
  deformation: Deformation | undefined,
): MeshStandardMaterial {
  const groups = groupCountFor(paint.regionIds.length)
  const [skin = new Color(), shorts] = SkinAndShortsSchema.safeParse(userData.coverageColors).data ?? []
  const hasCoverage = geometry.hasAttribute('_coverage') && shorts !== undefined

  const material = new MeshStandardMaterial({ vertexColors: geometry.hasAttribute('color'), roughness: 0.8 })
  material.customProgramCacheKey = () => ['anatomy', hasCoverage, groups, deformation?.variant ?? 'legacy'].join()
  material.onBeforeCompile = (shader) => {
    const deepFlags = paint.uniforms.weights.value.map((_, channel) =>
      Number(deepMuscleIds.has(paint.regionIds[channel] ?? '')),
    )
    Object.assign(shader.uniforms, paint.uniforms, {
      deepFlags: { value: deepFlags },
      muscleColour: { value: new Color(muscleHighlightColor) },
      selectionColour: { value: themeColour(canvas, '--domain-movement-strong', '#00476e') },
      skinColour: { value: skin },
      shortsColour: { value: shorts ?? skin },
    })
    shader.vertexShader = anatomyVertexShader(shader.vertexShader, groups, hasCoverage)
    shader.fragmentShader = anatomyFragmentShader(shader.fragmentShader, groups, hasCoverage)
    deformation?.compile?.(shader)
  }
  return material
}
