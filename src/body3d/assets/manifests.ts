export type BodyView = 'front' | 'back' | 'side' | 'quarter'

/** Describes one stored file exactly. Without `compression` the file is a plain GLB or a gzip stream. */
export interface AssetTransferInfo {
  readonly glbBytes?: number
  readonly transferBytes: number
  readonly vertices?: number
  readonly triangles?: number
  readonly sourceSha256?: string
  readonly compression?: string
  readonly encoder?: string
}

export interface AnatomicalRegion {
  readonly id: string
  readonly label: string
}

export type EngagementPoint = readonly [frame: number, level: number]

/** Which regions are tinted when. The levels are authored colour cues, not measured activation. */
export interface EngagementProfile {
  readonly version: number
  readonly id: string
  readonly semantics: 'illustrative-engagement'
  readonly scene_sha256: string
  readonly source_fps: number
  readonly frame_range: readonly [first: number, last: number]
  readonly phases: readonly { readonly frame: number; readonly label: string }[]
  /** By region id, alone or followed by `.L` or `.R`. */
  readonly curves: Readonly<Record<string, readonly EngagementPoint[]>>
}

export interface Bounds {
  readonly min: readonly [x: number, y: number, z: number]
  readonly max: readonly [x: number, y: number, z: number]
}

/** How far the skin of the shipped clip lies from the skin of the solved motion, on a sample of its vertices. */
export interface ClipComparison {
  readonly maxMm: number
  readonly p95Mm: number
  readonly rmsMm: number
  readonly normalAreaRmsDeg: number
  readonly normalP99Deg: number
  readonly sourceSamples: number
  readonly independentSamples: number
}

export interface ClipReview {
  /** The clip passed the generator's checks of contacts, joints and technique. */
  readonly geometryPassed: boolean
  /** The viewer's picture was compared with a reference picture, in the frames that `shadedVisualScope` names. */
  readonly shadedVisualPassed: boolean
  /** Only its author has looked at this version of the clip. */
  readonly visualReviewPending: boolean
  readonly physicalAndroidPerformanceVerified: boolean
  readonly shadedVisualScope: string
}

export interface ExerciseAnimationManifest {
  readonly version: 3
  readonly format: 'fixed-surface-controls'
  readonly exercise: string
  readonly skeletonContract: string
  readonly sourceSha256: string
  readonly motionSourceSha256: string
  readonly bodySha256: string
  readonly clipSha256: string
  readonly units: 'metres'
  readonly coordinates: 'right-handed Y-up'
  readonly jointCount: number
  readonly duration: number
  readonly sourceFps: number
  readonly influencesPerVertex: number
  readonly engagement: EngagementProfile
  readonly regions: readonly AnatomicalRegion[]
  readonly highlightFeatherM: number
  readonly bounds: Bounds
  readonly sharedBody: AssetTransferInfo
  readonly clip: AssetTransferInfo
  readonly equipment: AssetTransferInfo
  readonly comparison: ClipComparison
  readonly review: ClipReview
}

export interface SharedBodyManifest {
  readonly version: 2
  readonly subdivision: number
  readonly regions: readonly AnatomicalRegion[]
  readonly body: AssetTransferInfo & { readonly sourceSha256: string }
  /** What an animated load without an exercise falls back to. */
  readonly pullup: { readonly duration: number; readonly engagement: EngagementProfile }
  readonly highlightFeatherM: number
  readonly coverageFeatherM: number
}

export interface ExerciseAnimationAssets {
  readonly body: string
  readonly clip: string
  /** The address of a file, or a `data:` address for the smallest models. */
  readonly equipment: string
  readonly manifest: ExerciseAnimationManifest
  readonly defaultView?: BodyView
  readonly defaultFocus?: 'upper-body'
}

/** What the generator records of the two bodies. */
export interface BodyRecord extends Pick<
  ExerciseAnimationManifest,
  'skeletonContract' | 'sourceSha256' | 'bodySha256' | 'jointCount' | 'sharedBody'
> {
  readonly neutralBody: SharedBodyManifest['body']
}

/** What the generator records of one motion; the rest of its manifest is the same for all. */
export interface MotionRecord
  extends
    Pick<
      ExerciseAnimationManifest,
      'exercise' | 'motionSourceSha256' | 'clipSha256' | 'bounds' | 'clip' | 'equipment' | 'comparison' | 'review'
    >,
    Pick<EngagementProfile, 'frame_range' | 'phases' | 'curves'>,
    Pick<ExerciseAnimationAssets, 'defaultView' | 'defaultFocus'> {
  readonly key: string
  readonly equipmentFile: string
}
