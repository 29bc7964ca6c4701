/*
 * Checks that a body and a clip describe the same skeleton and turns the clip's stored channels
 * into plain arrays of times and values. `matchPoseContracts` comes first, because
 * `readPoseChannels` takes its result and resolves joint and signal numbers against the names in
 * it. A single bad channel rejects the whole read.
 */
import type { TypedArray } from 'three'
import type { GLTF } from 'three/addons/loaders/GLTFLoader.js'
import { z } from 'zod'
import { accessorIndex, allFinite, assetExtra, joinBytePlanes, parseContract, readAccessor } from './gltfData'
import { isTimeline } from './keyTimes'

const skeleton = { bodySignature: z.string(), jointNames: z.array(z.string()), signalNames: z.array(z.string()) }
const JointBodySchema = z.object({ ...skeleton, version: z.literal(1), rest: accessorIndex })
/**
 * Channels stay unknown at this stage; `readPoseChannels` parses them one by one and reports a bad
 * one with its own message.
 */
const PoseClipSchema = z.object({
  ...skeleton,
  version: z.literal([1, 2]),
  parents: z.array(z.number()),
  channelEncoding: z.unknown().optional(),
  channels: z.array(z.unknown()),
})
const ChannelSchema = z.object({
  kind: z.string(),
  joint: z.int().nullish(),
  signal: z.int().nullish(),
  times: accessorIndex,
  values: accessorIndex,
})

export interface PoseContracts {
  readonly body: z.infer<typeof JointBodySchema>
  readonly clip: z.infer<typeof PoseClipSchema>
}

export interface PoseChannel {
  readonly kind: string
  /** The index of the signal for a signal, else of the joint. */
  readonly target: number
  readonly times: Float32Array
  readonly values: Float32Array
}

/**
 * A kind that isn't listed here, such as a translation, counts as three values a key.
 */
const valuesPerKey: Readonly<Record<string, number>> = { rotation: 4, volumeRotation: 4, affine: 12, signal: 1 }
const invalidChannel = 'Invalid native animation channel.'

/**
 * Order matters as much as content, since channels and regions refer to joints and signals by
 * their index.
 */
const sameNames = (a: readonly string[], b: readonly string[]) =>
  a.length === b.length && a.every((name, index) => name === b[index])

/** The body's contract and the clip's `poseClip`, if both speak of the same skeleton. */
export function matchPoseContracts(bodyContract: unknown, clipFile: GLTF, failure: string): PoseContracts {
  const body = parseContract(JointBodySchema, bodyContract, failure)
  const clip = parseContract(PoseClipSchema, assetExtra(clipFile, 'poseClip'), failure)
  const matches =
    body.bodySignature === clip.bodySignature &&
    sameNames(body.jointNames, clip.jointNames) &&
    sameNames(body.signalNames, clip.signalNames) &&
    clip.parents.length === body.jointNames.length
  if (!matches) throw new Error(failure)
  return { body, clip }
}

/**
 * Clips without an encoding hold plain floats. The byte-plane form spreads the four bytes of each
 * float over separate planes, so its length has to be a multiple of 4.
 */
function decodeFloats(stored: TypedArray, encoding: unknown = 'float32'): Float32Array {
  if (encoding === 'float32') return new Float32Array(stored)
  if (encoding !== 'float32-byteplanes' || stored.length % 4 !== 0) throw new Error('Invalid joint channel encoding.')
  const floats = new Float32Array(joinBytePlanes(stored).buffer)
  // Joined bytes can form any bit pattern, NaN and infinity included, so this can be judged only
  // after joining.
  if (!allFinite(floats)) throw new Error('Non-finite joint channel.')
  return floats
}

export function readPoseChannels(clipFile: GLTF, { clip }: PoseContracts): Promise<PoseChannel[]> {
  const read = async (accessor: number) => decodeFloats(await readAccessor(clipFile, accessor), clip.channelEncoding)
  return Promise.all(
    clip.channels.map(async (stored) => {
      const channel = parseContract(ChannelSchema, stored, invalidChannel)
      const [times, values] = await Promise.all([read(channel.times), read(channel.values)])
      const { kind } = channel
      // A missing index becomes -1, which the range check below refuses along with indices past
      // the end of the names.
      const target = (kind === 'signal' ? channel.signal : channel.joint) ?? -1
      const targets = kind === 'signal' ? clip.signalNames : clip.jointNames
      // Two keys of a rotation need 8 values, two keys of a translation 6.
      const isWhole = isTimeline(times) && values.length === times.length * (valuesPerKey[kind] ?? 3)
      if (target < 0 || target >= targets.length || !isWhole) throw new Error(invalidChannel)
      return { kind, target, times, values }
    }),
  )
}
