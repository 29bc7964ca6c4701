/*
 * Builds a standard three material whose shader also paints clothing, muscle highlights and
 * outlines. The paint's uniform objects are handed to the shader themselves, so later changes to
 * levels or selection show without a new material. The number of channel groups is fixed here from
 * `paint.regionIds`, so the regions must be set before the material is made.
 */
import { Color, type Mesh, MeshStandardMaterial, SRGBColorSpace } from 'three'
import { z } from 'zod'
import type { Deformation } from '../deformation/deformation'
import { deepMuscleIds } from '../muscles/muscleCatalogue'
import { muscleHighlightColor } from '../muscles/muscleHighlight'
import { anatomyFragmentShader, anatomyVertexShader } from './anatomyShader'
import { groupCountFor } from './muscleFields'
import type { RegionPaint } from './regionPaint'

/** A theme variable as it resolves at the canvas. One that is not attached to a themed page gets the fallback. */
function themeColour(canvas: HTMLCanvasElement, variable: string, fallback: string): Color {
  // Only a style on the canvas itself lets the page's cascade resolve the variable. The inline
  // colour stays on the canvas afterwards.
  canvas.style.color = `var(${variable}, ${fallback})`
  // three reads neither `oklch()` nor `light-dark()`: the browser paints a pixel and we read that.
  const probe = document.createElement('canvas').getContext('2d', { willReadFrequently: true })
  if (!probe) return new Color(fallback)
  probe.fillStyle = getComputedStyle(canvas).color || fallback
  probe.fillRect(0, 0, 1, 1)
  const [red = 0, green = 0, blue = 0] = probe.getImageData(0, 0, 1, 1).data
  return new Color().setRGB(red / 255, green / 255, blue / 255, SRGBColorSpace)
}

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
  // Colours that are absent or malformed give no data: skin falls back to three's default white,
  // and without shorts the clothing code is left out of the shader.
  const [skin = new Color(), shorts] = SkinAndShortsSchema.safeParse(userData.coverageColors).data ?? []
  const hasCoverage = geometry.hasAttribute('_coverage') && shorts !== undefined

  const material = new MeshStandardMaterial({ vertexColors: geometry.hasAttribute('color'), roughness: 0.8 })
  // three shares compiled programs between materials with equal keys, so the key names what
  // changes the shader text, as in `anatomy,true,5,legacy`. Colours and flags are uniforms and
  // need no place in it.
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
    // Comes last, so the deformation works on source that already holds the muscle code.
    deformation?.compile?.(shader)
  }
  return material
}
