/*
 * Runs the generator from the command line: it checks the names asked for, prepares one skin, and
 * makes and inspects each motion in turn. Without names it does the bodies and all motions. Given
 * a folder for sheets, it writes only contact sheets there and leaves the generated assets alone.
 * Otherwise motions go out as clips or as animated pictures.
 */
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { isMotionKey } from './catalogue'
import { inspect } from './checks/inspect'
import { publishBodies, publishMotion, publishMotionManifest, write } from './files/publish'
import { cachedBody } from './mesh/body'
import { motions, webpMotions } from './motions/all'
import type { Motion } from './motions/motion'
import { takeOf } from './motions/take'
import { animatedWebp } from './pictures/animatedWebp'
import { contactSheet } from './pictures/contactSheet'
import { skinOf } from './rig/skin'

const bodies = 'bodies'

/** Gives the exit status: 1 when a motion fails a check. README.md has the arguments. */
export async function main(root: string, cache: string, args: string[]): Promise<number> {
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: { sheets: { type: 'string' }, quick: { type: 'boolean' } },
  })
  const known: Readonly<Record<string, Motion>> = { ...motions, ...webpMotions }
  const names = positionals.length > 0 ? positionals : [bodies, ...Object.keys(known)]
  // Checked before any work, so one misspelt name stops the run with nothing written. Own
  // properties only, or a name such as toString would pass.
  const unknown = names.filter((name) => name !== bodies && !Object.hasOwn(known, name))
  if (unknown.length > 0) {
    console.error(`Unknown: ${unknown.join(', ')}. Choose from: ${[bodies, ...Object.keys(known)].join(', ')}.`)
    return 1
  }

  const generated = join(root, 'src', 'body3d', 'assets', 'generated')
  const skin = skinOf(cachedBody(join(root, 'tools', 'body'), cache))
  if (names.includes(bodies) && !values.sheets) {
    publishBodies(generated, skin.body)
    publishMotionManifest(generated)
  }

  async function produce(name: string, motion: Motion): Promise<string[]> {
    const take = takeOf(motion, skin)
    // The flag for quick counts only together with sheets; published motions get the default
    // inspection.
    const inspection = inspect(take, values.sheets && values.quick ? 4 : undefined)
    if (values.sheets) write(values.sheets, `${name}.png`, await contactSheet(take))
    else if (isMotionKey(name)) publishMotion(generated, name, take, inspection)
    else write(generated, `animations/${name}.webp`, await animatedWebp(take))
    // Faults do not hold back the output, which is already written; they reach the console and the
    // exit status.
    return inspection.faults
  }

  let status = 0
  // Follows the order of the known motions, not of the arguments, so a name given twice runs once.
  for (const [name, motion] of Object.entries(known).filter(([key]) => names.includes(key))) {
    // An exception becomes a fault of this motion, and the remaining ones still run.
    const faults = await produce(name, motion).catch((error: unknown) => [String(error)])
    console.log([faults.length > 0 ? `${name} FAILS` : name, ...faults].join('\n  '))
    if (faults.length > 0) status = 1
  }
  return status
}
