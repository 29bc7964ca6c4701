/*
 * Builds the list of known hangboards with their pictures and holds, and looks boards and holds up
 * by id. Each board takes its rows from `holdTable`, and `holdsOfRow` expands a row into one
 * centre hold or a left and right pair. This happens once, when the module loads, and the lookups
 * then search the finished list. Hold ids are derived from the board id, the row key and the
 * position in the row, so changing any of these breaks ids stored elsewhere.
 */
import { holdTable, type HoldRow } from './holdTable'

/**
 * Serves both as the source of the id type and as a list at run time. A test expects the same
 * order in `hangboardBoards`.
 */
export const hangboardBoardIds = [
  'beastmaker_1000',
  'beastmaker_2000',
  'grindstone',
  'simulator_3d',
  'triple_rung',
] as const
export type HangboardBoardId = (typeof hangboardBoardIds)[number]

export const hangboardHoldKinds = ['jug', 'sloper', 'edge', 'pocket'] as const
export type HangboardHoldKind = (typeof hangboardHoldKinds)[number]
export type HangboardHoldSide = 'left' | 'right' | 'center'

/** A rounded rectangle in picture pixels. */
export interface HoldRegion {
  readonly x: number
  readonly y: number
  readonly w: number
  readonly h: number
  readonly r: number
}

export interface HangboardHold {
  readonly id: string
  readonly label: string
  readonly side: HangboardHoldSide
  readonly depthMm?: number
  readonly approximate?: boolean
  readonly fingerCount: number
  readonly kind: HangboardHoldKind
  /**
   * Present on left and right holds, each naming the other; absent on centre holds.
   */
  readonly pairedHoldId?: string
  readonly region: HoldRegion
}

export interface HangboardBoard {
  readonly id: HangboardBoardId
  readonly name: string
  readonly image: string
  /** The part of the picture to show: left, top, width and height in its pixels. */
  readonly viewBox: string
  /**
   * Width and height are those of the whole picture, not of the shown part: the grindstone picture
   * is 2048 high, of which `viewBox` shows 585.
   */
  readonly width: number
  readonly height: number
  readonly sourceUrl: string
  readonly holds: readonly HangboardHold[]
}

function holdsOfRow(boardId: HangboardBoardId, row: HoldRow): HangboardHold[] {
  // `key` and `regions` are taken out here; the remaining fields of the row are the same for each
  // of its holds.
  const { key, regions, ...shared } = row
  const ids = [`${boardId}__${key}__0`, `${boardId}__${key}__1`]
  return regions.map(([x, y, w, h, r], index) => {
    // The index goes into the id and decides the side, so the left region must come first in a
    // row.
    const hold = { ...shared, id: `${boardId}__${key}__${index}`, region: { x, y, w, h, r } }
    if (regions.length === 1) return { ...hold, side: 'center' }
    // `1 - index` swaps 0 and 1: hold 0 gets the id ending in `__1` as its pair, and hold 1 the
    // one ending in `__0`. This works for rows of exactly two regions.
    return { ...hold, side: index === 0 ? 'left' : 'right', pairedHoldId: ids[1 - index] }
  })
}

/**
 * Must stand above `hangboardBoards`, whose initializer calls it while the module loads.
 */
const holdsOf = (boardId: HangboardBoardId) => holdTable[boardId].flatMap((row) => holdsOfRow(boardId, row))

export const hangboardBoards: readonly HangboardBoard[] = [
  {
    id: 'beastmaker_1000',
    name: 'Beastmaker 1000',
    image: 'beastmaker-1000.jpg',
    viewBox: '0 0 1200 353',
    width: 1200,
    height: 353,
    sourceUrl: 'https://www.beastmaker.co.uk/',
    holds: holdsOf('beastmaker_1000'),
  },
  {
    id: 'beastmaker_2000',
    name: 'Beastmaker 2000',
    image: 'beastmaker-2000.jpg',
    viewBox: '0 0 1200 353',
    width: 1200,
    height: 353,
    sourceUrl: 'https://www.beastmaker.co.uk/',
    holds: holdsOf('beastmaker_2000'),
  },
  {
    id: 'grindstone',
    name: 'Tension Grindstone',
    image: 'grindstone.png',
    viewBox: '0 730 2048 585',
    width: 2048,
    height: 2048,
    sourceUrl: 'https://tensionclimbing.com/',
    holds: holdsOf('grindstone'),
  },
  {
    id: 'simulator_3d',
    name: 'Metolius Simulator 3D',
    image: 'simulator-3d.jpg',
    viewBox: '38 60 835 285',
    width: 1200,
    height: 394,
    sourceUrl: 'https://www.metoliusclimbing.com/',
    holds: holdsOf('simulator_3d'),
  },
  {
    id: 'triple_rung',
    name: 'Lattice Triple Rung',
    image: 'lattice-front.jpg',
    viewBox: '15 65 775 205',
    width: 800,
    height: 507,
    sourceUrl: 'https://latticetraining.com/',
    holds: holdsOf('triple_rung'),
  },
]

export function findHangboardBoard(boardId: string | undefined): HangboardBoard | undefined {
  return hangboardBoards.find((board) => board.id === boardId)
}

/**
 * Looks only among the holds of the given board, so an id from another board, an unknown board or
 * a missing argument gives `undefined`.
 */
export function findHangboardHold(boardId: string | undefined, holdId: string | undefined): HangboardHold | undefined {
  return findHangboardBoard(boardId)?.holds.find((hold) => hold.id === holdId)
}
