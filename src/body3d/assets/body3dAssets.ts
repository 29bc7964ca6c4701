// Holds all manifests: load it with `import()` once a body is to be shown.
import { anatomicalRegions } from './anatomicalRegions'
import { bodyRecord } from './generated/body'
import type { ExerciseAnimationAssets, MotionRecord, SharedBodyManifest } from './manifests'
import { motionManifest } from './motionManifest'

/**
 * Used both to turn frame ranges into seconds and as the rate stated in each manifest, so the two
 * agree.
 */
const sourceFps = 30

/**
 * Eager loading makes the records available synchronously while this module is evaluated, which
 * the constants below rely on.
 */
const records = Object.values(
  import.meta.glob<MotionRecord>('./generated/motions/*.ts', { eager: true, import: 'default' }),
)
/**
 * These files keep an address of their own; those in the next glob become data URLs inside the
 * bundle.
 */
const files = import.meta.glob<string>('./generated/files/*.bin', {
  eager: true,
  query: '?url&no-inline',
  import: 'default',
})
const embedded = import.meta.glob<string>('./generated/embedded/*.bin', {
  eager: true,
  query: '?url&inline',
  import: 'default',
})

/**
 * Looks among the separate files first, then the embedded ones. Relative addresses are resolved
 * against this module; a data URL is already absolute and ignores the base. A missing file throws
 * while the catalogue is being built, so the import fails instead of a later view.
 */
function addressOf(stem: string): string {
  const address = files[`./generated/files/${stem}.bin`] ?? embedded[`./generated/embedded/${stem}.bin`]
  if (address === undefined) throw new Error(`The 3D catalogue lacks the file ${stem}.`)
  return new URL(address, import.meta.url).href
}

/**
 * Joins one motion's record with the facts of the common body. The clip's file name comes from
 * `exercise`, not from `key`: `frontSquat` loads `barbell-front-squat-clip.glb`. The duration
 * counts steps between frames, so the range 1 to 121 gives 120 / 30 = 4 seconds. The default view
 * and focus are added only when set, so otherwise their properties are absent.
 */
function entryOf(record: MotionRecord): ExerciseAnimationAssets {
  const { exercise, frame_range, defaultView, defaultFocus } = record
  return {
    body: addressOf('shared-body.glb'),
    clip: addressOf(`${exercise}-clip.glb`),
    equipment: addressOf(record.equipmentFile),
    manifest: {
      version: 3,
      format: 'fixed-surface-controls',
      exercise,
      skeletonContract: bodyRecord.skeletonContract,
      sourceSha256: bodyRecord.sourceSha256,
      motionSourceSha256: record.motionSourceSha256,
      bodySha256: bodyRecord.bodySha256,
      clipSha256: record.clipSha256,
      units: 'metres',
      coordinates: 'right-handed Y-up',
      jointCount: bodyRecord.jointCount,
      duration: (frame_range[1] - frame_range[0]) / sourceFps,
      sourceFps,
      influencesPerVertex: 8,
      engagement: {
        version: 1,
        id: `vendrel-${exercise}-engagement-v1`,
        semantics: 'illustrative-engagement',
        scene_sha256: '0'.repeat(64),
        source_fps: sourceFps,
        frame_range,
        phases: record.phases,
        curves: record.curves,
      },
      regions: anatomicalRegions,
      highlightFeatherM: 0.0015,
      bounds: record.bounds,
      sharedBody: bodyRecord.sharedBody,
      clip: record.clip,
      equipment: record.equipment,
      comparison: record.comparison,
      review: record.review,
    },
    ...(defaultView && { defaultView }),
    ...(defaultFocus && { defaultFocus }),
  }
}

/**
 * Gives the catalogue its order, whatever order the record files load in. A key that is not in the
 * manifest has index -1 and would sort to the front.
 */
const motionKeys = Object.keys(motionManifest.motions)

/** By motion key. It has no prototype, so that a mode such as "constructor" finds no entry. */
export const exercise3dAssets: Readonly<Record<string, ExerciseAnimationAssets>> = Object.setPrototypeOf(
  Object.fromEntries(
    records
      .toSorted((a, b) => motionKeys.indexOf(a.key) - motionKeys.indexOf(b.key))
      .map((record) => [record.key, entryOf(record)]),
  ),
  null,
)

/**
 * Turns a lookup that may give undefined into a certain entry, or stops the module's loading with
 * the missing key's name.
 */
function requiredEntry(key: string): ExerciseAnimationAssets {
  const entry = exercise3dAssets[key]
  if (!entry) throw new Error(`The 3D catalogue lacks the motion ${key}.`)
  return entry
}

/**
 * The same object as the catalogue's entry, so comparing by identity works.
 */
export const pullup3dAssets = requiredEntry('pullup')

/**
 * The still body is a file of its own, apart from the `shared-body.glb` that the motions use.
 */
export const neutralBodyUrl = addressOf('body.glb')

/**
 * Describes the still body, and takes the pull-up's duration and engagement from its catalogue
 * entry so that they cannot differ.
 */
export const body3dManifest: SharedBodyManifest = {
  version: 2,
  subdivision: 0,
  regions: anatomicalRegions,
  body: bodyRecord.neutralBody,
  pullup: { duration: pullup3dAssets.manifest.duration, engagement: pullup3dAssets.manifest.engagement },
  highlightFeatherM: 0.004,
  coverageFeatherM: 0.0015,
}
