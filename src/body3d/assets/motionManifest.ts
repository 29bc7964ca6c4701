import { motions } from './generated/motionReferences'

export interface MotionEntry {
  /** The `exercise` of the motion's animation manifest. */
  readonly asset: string
  /** The visualizations that this motion shows, each written `provider/reference`. */
  readonly references: readonly string[]
  readonly attribution?: { readonly label: string; readonly url: string }
}

export const motionManifest: { readonly version: 1; readonly motions: Readonly<Record<string, MotionEntry>> } = {
  version: 1,
  motions,
}

const keysByReference = new Map(
  Object.entries(motionManifest.motions).flatMap(([key, { references }]) =>
    references.map((reference) => [reference, key] as const),
  ),
)

/** The key of the 3D motion that shows a visualization: valid as the mode of a 3D view. */
export function motionKeyFor(
  visualization: { readonly provider: string; readonly reference: string } | null | undefined,
): string | undefined {
  return visualization ? keysByReference.get(`${visualization.provider}/${visualization.reference}`) : undefined
}
