import { motionKeyFor, motionManifest } from '@/body3d/assets/motionManifest'
import { repdbAnimationFiles } from '@/body3d/assets/repdbAnimationFiles'
import {
  type ExerciseGuidance,
  mergeGuidanceVariant,
  type VariantGuidance,
  type VisualizationReference,
} from '@/contract/exercises/guidance'
import {
  type AuthoredVisualizationManifest,
  AuthoredVisualizationProvider,
  ExerciseVisualizationRegistry,
  RepdbVisualizationProvider,
  type ResolvedVisualization,
} from '@/contract/exercises/visualization'
import { paths } from '@/contract/sync/paths'

export interface ExerciseVisualization extends ResolvedVisualization {
  /** The key of a 3D motion, which comes without flat animations. */
  readonly model3d?: string
}

/** Every authored movement is a 3D motion so far. */
const authoredVisualizationManifest: AuthoredVisualizationManifest = { version: 1, exercises: [] }

const providers = new ExerciseVisualizationRegistry([
  new RepdbVisualizationProvider(repdbAnimationFiles, `#${paths.about}`),
  new AuthoredVisualizationProvider(authoredVisualizationManifest, {}),
])

export const exerciseVisualization = {
  resolve(reference: VisualizationReference | null | undefined, locale: string): ExerciseVisualization | null {
    const model3d = motionKeyFor(reference)
    if (!model3d) return providers.resolve(reference, locale)
    return { model3d, animations: [], attribution: motionManifest.motions[model3d]?.attribution ?? null }
  },
}

/** Equal for the same pictures: every new snapshot resolves them anew, which must not start a failed one again. */
export const visualizationKey = (visualization: ExerciseVisualization | null | undefined): string =>
  visualization?.model3d ?? visualization?.animations.map(({ url }) => url).join(' ') ?? ''

/** Which forms of an exercise have a moving picture. */
export function visualizedVariants<Variant extends { readonly guidance?: VariantGuidance | undefined }>(
  guidance: ExerciseGuidance | null | undefined,
  variants: readonly Variant[],
  locale: string,
): { base: boolean; variants: (Variant & { visualized: boolean })[] } {
  const resolves = (own: ExerciseGuidance | null | undefined) =>
    exerciseVisualization.resolve(own?.visualization, locale) !== null
  return {
    base: resolves(guidance),
    variants: variants.map((variant) => ({
      ...variant,
      visualized: resolves(mergeGuidanceVariant(guidance, variant.guidance)),
    })),
  }
}
