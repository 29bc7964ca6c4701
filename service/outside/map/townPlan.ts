/*
 * Lays out a made-up town in metres around the centre of the simulated track, and the routes that
 * follow its ways. Small generators build ovals, a winding river and street grids, which townPlan
 * groups by kind for drawing. routeOn turns some of the same ways into routes that give a position
 * and height for a distance. Since drawing and routes share the loops, changing one moves both the
 * line on the map and whoever follows it.
 */
import { offsetFromCentre, simulatedLoopMetres } from '@/foundation/tracking/simulatedTrack'
import type { GeographicPoint } from '@/foundation/training/routeGeometry'

/** Metres east and north of the centre of the simulated track, which the made-up town is drawn around. */
export type Spot = readonly [east: number, north: number]
export type Way = readonly Spot[]

const along = (count: number, spotAt: (share: number) => Spot): Way =>
  Array.from({ length: count + 1 }, (_, index) => spotAt(index / count))

/** A closed curve from its east end, counter-clockwise; `wobble` takes it away from the ellipse. */
function oval([east, north]: Spot, width: number, height: number, wobble = 0, phase = 0): Way {
  // The 180 steps give 181 points.
  return along(180, (share) => {
    // The remainder turns the last share, 1, into 0, so the curve ends on exactly the point it
    // began with. Areas and rounds rely on that.
    const angle = 2 * Math.PI * (share % 1)
    // The two waves together stay within 1.5 times `wobble`: 0.06 moves the curve by at most 9 %
    // of its reach.
    const reach = 1 + wobble * (Math.sin(3 * angle + phase) + 0.5 * Math.sin(5 * angle + 2 * phase))
    return [east + width * reach * Math.cos(angle), north + height * reach * Math.sin(angle)]
  })
}

const riverNorth = (east: number) => -1050 + 170 * Math.sin(east / 620) + 50 * Math.sin(east / 230)

/**
 * The offset is measured due north, not at right angles to the bank. With `from` greater than `to`
 * the way runs west.
 */
const besideRiver = (from: number, to: number, offset: number): Way =>
  along(160, (share) => {
    const east = from + share * (to - from)
    return [east, riverNorth(east) + offset]
  })

export const townRadius = 4200

/** Straight streets, turned a little against north and cut off at the edge of the town. */
function grid(spacing: number): Way[] {
  const [cos, sin] = [Math.cos(0.2), Math.sin(0.2)]
  const turned = (x: number, y: number): Spot => [x * cos - y * sin, x * sin + y * cos]
  // Leaving out the outermost line keeps each offset below the radius, so the root below stays
  // real. A spacing of 700 gives a count of 5 and 11 offsets, from -3150 to 3850.
  const count = Math.floor(townRadius / spacing) - 1
  return Array.from({ length: 2 * count + 1 }, (_, index) => (index - count + 0.5) * spacing).flatMap((offset) => {
    const reach = Math.sqrt(townRadius ** 2 - offset ** 2)
    return [
      [turned(offset, -reach), turned(offset, reach)],
      [turned(-reach, offset), turned(reach, offset)],
    ]
  })
}

const parkLoop = oval([0, 0], simulatedLoopMetres.east, simulatedLoopMetres.north)
const lakeLoop = oval([0, 0], 470, 270, 0.06, 1)
/**
 * Goes east on the north bank, returns west on the south bank, and ends on its first point to
 * close the round.
 */
const riverLoop: Way = [
  ...besideRiver(-1900, 1900, 85),
  ...besideRiver(1900, -1900, -85),
  [-1900, riverNorth(-1900) + 85],
]
const forestLoop = oval([-1500, 1500], 620, 430, 0.14, 2)
const ringRoad = oval([0, 200], 3300, 2700, 0.04, 0.5)

/**
 * The keys become the `kind` of the drawn features, which the map style filters by, so a renamed
 * key must be renamed there too. Parks and lakes are filled and need closed ways.
 */
export const townPlan = {
  parks: [
    oval([0, 0], 790, 530, 0.035, 2),
    oval([-1500, 1500], 900, 680, 0.05, 1),
    oval([1650, 1150], 330, 260, 0.07, 4),
  ],
  lakes: [oval([0, 0], 380, 200, 0.08, 1), oval([1680, 1130], 110, 70, 0.1, 3)],
  rivers: [besideRiver(-6000, 6000, 0)],
  streets: grid(140),
  avenues: grid(700),
  ringRoads: [ringRoad],
  paths: [
    parkLoop,
    lakeLoop,
    riverLoop,
    forestLoop,
    [
      [470, 0],
      [800, 0],
    ],
    [
      [-420, 0],
      [-820, 0],
    ],
    [
      [0, 400],
      [0, 520],
    ],
    [
      [0, -400],
      [0, riverNorth(0) + 85],
    ],
  ],
} as const satisfies Record<string, readonly Way[]>

export interface TownRoute {
  /** Of one round. */
  readonly metres: number
  /** Beyond one round it begins the next. */
  at(metres: number): GeographicPoint & { elevation: number }
}

/** Nearly flat, with a hill in the forest. */
const elevationAt = ([east, north]: Spot) =>
  35 +
  5 * Math.sin(east / 330) * Math.sin(north / 260) +
  45 * Math.exp(-((east + 1900) ** 2 + (north - 1750) ** 2) / 500 ** 2)

/**
 * Measures the way once, storing for each leg the distance at which it ends; `at` then searches
 * those ends. The way should be closed, or a position would jump from its end to its start after
 * each round.
 */
function routeOn(way: Way): TownRoute {
  let total = 0
  const legs = way.slice(1).map((to, index) => {
    const from = way[index] ?? to
    const length = Math.hypot(to[0] - from[0], to[1] - from[1])
    total += length
    return { from, to, length, end: total }
  })
  return {
    metres: total,
    at(metres) {
      // On a round of 1000 m, 2300 m lies at 300 m of the third round.
      const within = metres % total
      // The strict comparison passes over legs of no length, whose end equals that of the leg
      // before, so the division below never meets a zero.
      const leg = legs.find(({ end }) => end > within)
      if (!leg) throw new Error(`No spot lies ${metres} m along a route.`)
      const { from, to, length, end } = leg
      // The share of the leg still to go, counted back from its end: at 95 m on a leg of 20 m that
      // ends at 100 m, it is 0.25.
      const left = (end - within) / length
      const spot: Spot = [to[0] + left * (from[0] - to[0]), to[1] + left * (from[1] - to[1])]
      return { ...offsetFromCentre(...spot), elevation: elevationAt(spot) }
    },
  }
}

/** The rounds that can be run or ridden on the drawn ways. */
export const townRoutes = {
  park: routeOn(parkLoop),
  lake: routeOn(lakeLoop),
  river: routeOn(riverLoop),
  forest: routeOn(forestLoop),
  ring: routeOn(ringRoad),
} as const
