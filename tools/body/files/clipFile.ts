/*
 * Turns a take into a GLB clip with three parts: joint channels, surface displacements and
 * animation tracks for the equipment. The first two are stored as plain accessors described in the
 * extras, the third as an ordinary glTF animation. All parts share one writer, so equal arrays,
 * such as the key times of moving channels, are stored once. The body signature and the skeleton
 * contract tie the clip to the body it was made for.
 */
import { item } from '../math/numbers'
import { ORIGIN, scale, sub } from '../math/vectors'
import { framesPerSecond } from '../motions/motion'
import type { Key, Take } from '../motions/take'
import { jointNames, joints } from '../rig/skeleton'
import { bodyDigest, skeletonContract } from './bodyFiles'
import { bytePlanes, glbWriter, type GlbWriter } from './glb'
import { surfaceClip } from './residuals'

/** Every frame of a value that moves; two keys of one that is still. */
function keysOf({ keys }: Take, read: (key: Key) => readonly number[]) {
  // Needs at least one key. A value that stays equal over 61 keys keeps only those at 0 and 60 /
  // framesPerSecond, so it still spans the whole clip.
  const all = keys.map((key, index) => ({ time: index / framesPerSecond, value: read(key) }))
  const first = item(all, 0)
  const still = all.every(({ value }) => value.every((part, index) => part === first.value[index]))
  const kept = still ? [first, item(all, all.length - 1)] : all
  return {
    times: Float32Array.from(kept, ({ time }) => time),
    values: Float32Array.from(kept.flatMap(({ value }) => value)),
  }
}

function poseClip(glb: GlbWriter, take: Take) {
  const channel = (kind: string, joint: number, read: (key: Key) => readonly number[]) => {
    const { times, values } = keysOf(take, read)
    // The accessors hold bytes, so their count is four times the number of floats; a reader has to
    // undo the planes first.
    return { kind, joint, times: glb.accessor(bytePlanes(times)), values: glb.accessor(bytePlanes(values)) }
  }
  return {
    version: 2,
    bodySignature: bodyDigest(take.skin.body),
    jointNames,
    signalNames: [],
    parents: joints.map(({ parent }) => parent),
    channelEncoding: 'float32-byteplanes',
    // The viewer knows no default offset: a joint without translation keys would collapse onto its parent.
    channels: joints.flatMap(({ parent, rest }, joint) => [
      channel('translation', joint, (key) =>
        scale(parent < 0 ? key.root : sub(rest, joints[parent]?.rest ?? ORIGIN), 0.001),
      ),
      channel('rotation', joint, (key) => item(key.turns, joint)),
    ]),
  }
}

function equipmentTracks(glb: GlbWriter, take: Take) {
  // The node number is the prop's position in the take, so clipFile must list its nodes in the
  // same order, including props without tracks.
  return take.props.flatMap((prop, node) => {
    const track = (path: string, read: (placement: Key['placements'][number]) => readonly number[]) => {
      const { times, values } = keysOf(take, (key) => read(item(key.placements, node)))
      const input = glb.accessor(times, 'SCALAR', { bounded: true })
      return {
        target: { node, path },
        sampler: { input, output: glb.accessor(values, path === 'rotation' ? 'VEC4' : 'VEC3') },
      }
    }
    if (!prop.place) return []
    return [
      track('translation', ({ at }) => scale(at, 0.001)),
      track('rotation', ({ turn }) => turn),
      track('scale', ({ stretch = 1 }) => [1, stretch, 1]),
    ]
  })
}

export function clipFile(take: Take): Uint8Array {
  const glb = glbWriter()
  const extras = {
    skeletonContract,
    poseClip: poseClip(glb, take),
    surfaceClip: surfaceClip(glb, take.skin.body, take.motion),
  }
  const tracks = equipmentTracks(glb, take)
  const animation = {
    name: 'equipment',
    channels: tracks.map(({ target }, sampler) => ({ sampler, target })),
    samplers: tracks.map(({ sampler }) => sampler),
  }
  // glTF allows neither an empty list of nodes nor one of animations, hence the stand-alone node
  // here and the omission below.
  const nodes = take.props.length > 0 ? take.props.map(({ name }) => ({ name })) : [{ name: 'nothing' }]
  return glb.finish({ nodes, ...(tracks.length > 0 && { animations: [animation] }) }, extras)
}
