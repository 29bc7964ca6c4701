import type { BodyView } from '../assets/manifests'
import type { RegionLevels } from './painting/regionPaint'
import type { Body3dScene } from './scene/body3dScene'

const pictureSize = { width: 360, height: 450 }
const idleMs = 20_000
const capacity = 96

const cache = new Map<string, string>()
const inFlight = new Map<string, Promise<string | undefined>>()
let chain: Promise<unknown> = Promise.resolve()
let scene: Body3dScene | undefined
let failed = false
let disposalTimer: ReturnType<typeof setTimeout> | undefined

function disposeScene(): void {
  scene?.dispose()
  scene = undefined
}

function giveUp(): void {
  failed = true
  disposeScene()
}

/** One hidden scene draws every thumbnail: a live view for each entry of a list would cost a GPU context each. */
async function snapshotScene(): Promise<Body3dScene> {
  if (scene) return scene
  const [{ Body3dScene }, { neutralBodyUrl, body3dManifest }] = await Promise.all([
    import('./scene/body3dScene'),
    import('../assets/body3dAssets'),
  ])
  const ignore = () => undefined
  try {
    const created = new Body3dScene(document.createElement('canvas'), ignore, ignore, giveUp)
    scene = created
    await created.load(neutralBodyUrl, body3dManifest, false, new AbortController().signal)
    return created
  } catch (error) {
    giveUp()
    throw error
  }
}

async function render(levels: RegionLevels, view: BodyView): Promise<string | undefined> {
  if (failed) return undefined
  clearTimeout(disposalTimer)
  try {
    const picture = await (await snapshotScene()).snapshot(view, levels, pictureSize)
    return picture && !failed ? URL.createObjectURL(picture) : undefined
  } catch {
    // The caller shows no thumbnail.
    return undefined
  } finally {
    disposalTimer = setTimeout(disposeScene, idleMs)
  }
}

function remember(key: string, url: string): void {
  cache.set(key, url)
  const [oldest] = cache
  if (!oldest || cache.size <= capacity) return
  cache.delete(oldest[0])
  URL.revokeObjectURL(oldest[1])
}

/** The address of a picture of the body painted with the levels, or nothing where it cannot be drawn. */
export function bodySnapshotUrl(levels: RegionLevels, view: BodyView): Promise<string | undefined> {
  if (failed) return Promise.resolve(undefined)
  const entries = Object.entries(levels).sort(([a], [b]) => a.localeCompare(b))
  const key = `${view}:${JSON.stringify(entries)}`
  const known = cache.get(key) ?? inFlight.get(key)
  if (known) return Promise.resolve(known)

  const request = chain.then(async () => {
    // The levels as they were asked for: the caller's map may have changed while the request waited.
    const url = await render(Object.fromEntries(entries), view)
    if (url) remember(key, url)
    inFlight.delete(key)
    return url
  })
  chain = request
  inFlight.set(key, request)
  return request
}
