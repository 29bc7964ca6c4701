/*
 * Describes the holds of five hangboards as plain data, without computing anything. Each board id
 * leads to a list of rows, and a row covers either a single hold or both holds of a left and right
 * pair, so that kind, depth and finger count are written once for the two. Pairing, switching and
 * matching work with these same measures: they decide which holds resemble each other, which lie
 * near enough to a wanted depth and how many fingers a hand gets by default. Changing a number
 * here can therefore change what those functions choose.
 */
import type { HangboardBoardId, HangboardHoldKind } from './boards'

/** One centre hold, or a mirrored pair of holds, with its regions in picture pixels. */
export interface HoldRow {
  /**
   * Unique within a board but not across boards: sloper35 exists on both beastmaker_1000 and
   * beastmaker_2000. The hold ids in the tests join the board id, this key and a position, as in
   * grindstone__edge20__1, so a renamed key no longer agrees with ids written that way. The number
   * in many keys repeats the depth, or the angle of a sloper, but the switching and matching code
   * reads depthMm and not the key. When a depth changes, the key does not follow by itself.
   */
  readonly key: string
  /**
   * Text for people, shared by both holds of a pair, which is why many labels are plural. The
   * angle of a sloper stands only here and in the key. It has no field of its own, so pairing and
   * matching can't tell a 35° sloper from a 20° one by its angle.
   */
  readonly label: string
  /**
   * Matching accepts only holds of one kind: the wanted one, else that of the hand's current hold,
   * else edge. Turning a pocket into an edge therefore moves it from one search to the other.
   * Pairing is less strict and adds a cost of 1000 for a different kind. That is more than the
   * depths and finger counts in this table can add up to, so a hold of the same kind wins wherever
   * the board has another one.
   */
  readonly kind: HangboardHoldKind
  /**
   * Set on the edges and pockets here, from 8 to 55 mm, and left out on jugs and slopers. A hold
   * without a depth is never a candidate when matching by depth, so a context that knows only its
   * jugs finds nothing on another board. Pairing counts a missing depth as 0, which makes two
   * slopers equal in depth. Switching to such a hold leaves the hand's edgeMm undefined, even if
   * it had a value before.
   */
  readonly depthMm?: number
  /**
   * Either true or absent, never false. It appears only on the two beastmaker boards, where the 10
   * mm edges of beastmaker_1000 are the one row with a depth and without this mark. The mark does
   * not widen the tolerance in matching. It only breaks ties: between choices that are equal in
   * depth difference, evenness, pairing and the number of holds shallower than wanted, the one
   * with fewer approximate holds wins.
   */
  readonly approximate?: true
  /**
   * The room for one hand, from 1 for the monos to 4. Matching treats it as a lower limit, so
   * three fingers may go on a four-finger edge but four fingers find no place in a three-finger
   * pocket. Switching uses it as the default count for a hand that keeps none of its own. In
   * pairing, each finger of difference costs 50, as much as 5 mm of depth.
   */
  readonly fingerCount: number
  /**
   * Two regions stand in the order left, right, matching the 0 and 1 at the end of the ids in the
   * tests. The sides have their own numbers and need not be equal: the jugs of beastmaker_1000 are
   * 169 and 145 wide. A single region may also lie beside the middle. The upper pockets of
   * beastmaker_2000 sit next to each other but are 40 and 20 mm deep, and since a row holds one
   * depth, they need two rows.
   */
  readonly regions: readonly [centre: RegionNumbers] | readonly [left: RegionNumbers, right: RegionNumbers]
}

/** Left, top, width, height and corner radius. */
type RegionNumbers = readonly [x: number, y: number, w: number, h: number, r: number]

/**
 * The Record type makes the compiler demand an entry for each board id, so a new id needs its rows
 * here. Coordinates belong to the picture of their own board and can't be compared between boards:
 * regions reach x = 1950 on grindstone but only 846 on simulator_3d. The order of rows may matter
 * too. Matching keeps the earlier of two equal choices, and for 30 mm pockets on simulator_3d the
 * tests expect three30, which stands before the equally deep two30.
 */
export const holdTable: Readonly<Record<HangboardBoardId, readonly HoldRow[]>> = {
  beastmaker_1000: [
    {
      key: 'jugs',
      label: 'Top jugs',
      kind: 'jug',
      fingerCount: 4,
      regions: [
        [90, 36, 169, 51, 20],
        [936, 36, 145, 51, 20],
      ],
    },
    {
      key: 'sloper35',
      label: '35° slopers',
      kind: 'sloper',
      fingerCount: 4,
      regions: [
        [271, 38, 178, 58, 9],
        [745, 38, 180, 58, 9],
      ],
    },
    { key: 'sloper20', label: '20° sloper', kind: 'sloper', fingerCount: 4, regions: [[458, 36, 280, 55, 8]] },
    {
      key: 'small',
      label: 'Small four-finger edges',
      kind: 'edge',
      depthMm: 10,
      fingerCount: 4,
      regions: [
        [84, 97, 152, 43, 20],
        [960, 97, 150, 43, 20],
      ],
    },
    {
      key: 'three30',
      label: 'Upper three-finger pockets',
      kind: 'pocket',
      depthMm: 30,
      approximate: true,
      fingerCount: 3,
      regions: [
        [464, 99, 112, 40, 20],
        [617, 99, 113, 40, 20],
      ],
    },
    {
      key: 'four45',
      label: 'Deep four-finger edges',
      kind: 'edge',
      depthMm: 45,
      approximate: true,
      fingerCount: 4,
      regions: [
        [69, 168, 160, 41, 20],
        [967, 168, 158, 41, 20],
      ],
    },
    {
      key: 'two50',
      label: 'Deep two-finger pockets',
      kind: 'pocket',
      depthMm: 50,
      approximate: true,
      fingerCount: 2,
      regions: [
        [261, 168, 78, 41, 20],
        [857, 168, 77, 41, 20],
      ],
    },
    {
      key: 'three45',
      label: 'Deep three-finger pockets',
      kind: 'pocket',
      depthMm: 45,
      approximate: true,
      fingerCount: 3,
      regions: [
        [370, 168, 115, 41, 20],
        [712, 168, 113, 41, 20],
      ],
    },
    {
      key: 'center53',
      label: 'Centre four-finger pocket',
      kind: 'pocket',
      depthMm: 53,
      approximate: true,
      fingerCount: 4,
      regions: [[514, 168, 168, 41, 20]],
    },
    {
      key: 'four20',
      label: 'Lower four-finger edges',
      kind: 'edge',
      depthMm: 20,
      approximate: true,
      fingerCount: 4,
      regions: [
        [158, 249, 168, 40, 20],
        [869, 249, 166, 40, 20],
      ],
    },
    {
      key: 'two25',
      label: 'Lower two-finger pockets',
      kind: 'pocket',
      depthMm: 25,
      approximate: true,
      fingerCount: 2,
      regions: [
        [360, 249, 77, 39, 20],
        [757, 249, 78, 39, 20],
      ],
    },
    {
      key: 'three20',
      label: 'Lower three-finger pockets',
      kind: 'pocket',
      depthMm: 20,
      approximate: true,
      fingerCount: 3,
      regions: [
        [471, 249, 109, 39, 20],
        [615, 249, 109, 39, 20],
      ],
    },
  ],
  beastmaker_2000: [
    {
      key: 'sloper45',
      label: '45° slopers',
      kind: 'sloper',
      fingerCount: 4,
      regions: [
        [50, 38, 180, 72, 8],
        [961, 38, 180, 72, 8],
      ],
    },
    {
      key: 'sloper35',
      label: '35° slopers',
      kind: 'sloper',
      fingerCount: 4,
      regions: [
        [237, 38, 183, 51, 8],
        [772, 38, 184, 51, 8],
      ],
    },
    { key: 'sloper20', label: '20° sloper', kind: 'sloper', fingerCount: 4, regions: [[429, 38, 336, 51, 8]] },
    {
      key: 'upper40',
      label: 'Upper left three-finger pocket',
      kind: 'pocket',
      depthMm: 40,
      approximate: true,
      fingerCount: 3,
      regions: [[464, 99, 111, 39, 20]],
    },
    {
      key: 'upper20',
      label: 'Upper right three-finger pocket',
      kind: 'pocket',
      depthMm: 20,
      approximate: true,
      fingerCount: 3,
      regions: [[620, 99, 111, 39, 20]],
    },
    {
      key: 'four33',
      label: 'Deep four-finger edges',
      kind: 'edge',
      depthMm: 33,
      approximate: true,
      fingerCount: 4,
      regions: [
        [61, 166, 149, 40, 20],
        [984, 166, 148, 40, 20],
      ],
    },
    {
      key: 'mono55',
      label: 'Deep monos',
      kind: 'pocket',
      depthMm: 55,
      approximate: true,
      fingerCount: 1,
      regions: [
        [235, 162, 37, 34, 20],
        [921, 162, 38, 34, 20],
      ],
    },
    {
      key: 'split35',
      label: 'Stepped pocket · shallow side',
      kind: 'pocket',
      depthMm: 35,
      approximate: true,
      fingerCount: 2,
      regions: [
        [296, 166, 43, 38, 12],
        [856, 166, 42, 38, 12],
      ],
    },
    {
      key: 'split50',
      label: 'Stepped pocket · deep side',
      kind: 'pocket',
      depthMm: 50,
      approximate: true,
      fingerCount: 2,
      regions: [
        [340, 166, 38, 38, 14],
        [816, 166, 38, 38, 14],
      ],
    },
    {
      key: 'two30',
      label: 'Deep two-finger pockets',
      kind: 'pocket',
      depthMm: 30,
      approximate: true,
      fingerCount: 2,
      regions: [
        [408, 167, 83, 39, 20],
        [705, 167, 81, 39, 20],
      ],
    },
    {
      key: 'center52',
      label: 'Centre deep edge',
      kind: 'edge',
      depthMm: 52,
      approximate: true,
      fingerCount: 4,
      regions: [[520, 167, 155, 38, 20]],
    },
    {
      key: 'four15',
      label: 'Lower four-finger edges',
      kind: 'edge',
      depthMm: 15,
      approximate: true,
      fingerCount: 4,
      regions: [
        [65, 250, 146, 39, 20],
        [982, 250, 149, 39, 20],
      ],
    },
    {
      key: 'mono27',
      label: 'Lower monos',
      kind: 'pocket',
      depthMm: 27,
      approximate: true,
      fingerCount: 1,
      regions: [
        [237, 250, 36, 38, 20],
        [921, 250, 36, 38, 20],
      ],
    },
    {
      key: 'two20',
      label: 'Lower outer two-finger pockets',
      kind: 'pocket',
      depthMm: 20,
      approximate: true,
      fingerCount: 2,
      regions: [
        [299, 251, 81, 37, 20],
        [816, 251, 81, 37, 20],
      ],
    },
    {
      key: 'two22',
      label: 'Lower inner two-finger pockets',
      kind: 'pocket',
      depthMm: 22,
      approximate: true,
      fingerCount: 2,
      regions: [
        [406, 251, 77, 37, 20],
        [712, 251, 78, 37, 20],
      ],
    },
    {
      key: 'center21',
      label: 'Centre lower edge',
      kind: 'edge',
      depthMm: 21,
      approximate: true,
      fingerCount: 4,
      regions: [[506, 251, 183, 38, 20]],
    },
  ],
  grindstone: [
    {
      key: 'jug',
      label: 'Top bar jug',
      kind: 'jug',
      fingerCount: 4,
      regions: [
        [96, 766, 680, 32, 12],
        [1272, 766, 678, 32, 12],
      ],
    },
    {
      key: 'edge10',
      label: '10 mm edges',
      kind: 'edge',
      depthMm: 10,
      fingerCount: 4,
      regions: [
        [105, 821, 345, 61, 20],
        [1281, 821, 336, 61, 20],
      ],
    },
    {
      key: 'edge8',
      label: '8 mm edges',
      kind: 'edge',
      depthMm: 8,
      fingerCount: 4,
      regions: [
        [455, 821, 317, 61, 20],
        [1621, 821, 321, 61, 20],
      ],
    },
    {
      key: 'edge30',
      label: '30 mm edges',
      kind: 'edge',
      depthMm: 30,
      fingerCount: 4,
      regions: [
        [131, 978, 344, 88, 20],
        [1275, 978, 305, 88, 20],
      ],
    },
    {
      key: 'edge25',
      label: '25 mm edges',
      kind: 'edge',
      depthMm: 25,
      fingerCount: 4,
      regions: [
        [480, 978, 302, 88, 20],
        [1585, 978, 305, 88, 20],
      ],
    },
    {
      key: 'center50',
      label: 'Centre one-arm edge',
      kind: 'edge',
      depthMm: 50,
      fingerCount: 4,
      regions: [[869, 978, 305, 90, 20]],
    },
    {
      key: 'edge20',
      label: '20 mm edges',
      kind: 'edge',
      depthMm: 20,
      fingerCount: 4,
      regions: [
        [137, 1149, 341, 88, 20],
        [1275, 1149, 304, 88, 20],
      ],
    },
    {
      key: 'edge15',
      label: '15 mm edges',
      kind: 'edge',
      depthMm: 15,
      fingerCount: 4,
      regions: [
        [483, 1149, 305, 88, 20],
        [1584, 1149, 303, 88, 20],
      ],
    },
  ],
  simulator_3d: [
    {
      key: 'jugs',
      label: 'Outer jugs',
      kind: 'jug',
      fingerCount: 4,
      regions: [
        [64, 128, 99, 33, 20],
        [744, 128, 102, 33, 20],
      ],
    },
    {
      key: 'flat',
      label: 'Flat slopers',
      kind: 'sloper',
      fingerCount: 4,
      regions: [
        [174, 125, 121, 42, 20],
        [610, 125, 124, 42, 20],
      ],
    },
    {
      key: 'round',
      label: 'Round slopers',
      kind: 'sloper',
      fingerCount: 4,
      regions: [
        [300, 105, 94, 48, 20],
        [513, 105, 94, 48, 20],
      ],
    },
    {
      key: 'three30',
      label: '30 mm three-finger pockets',
      kind: 'pocket',
      depthMm: 30,
      fingerCount: 3,
      regions: [
        [77, 161, 70, 29, 20],
        [758, 161, 73, 29, 20],
      ],
    },
    {
      key: 'edge25',
      label: '25 mm edges',
      kind: 'edge',
      depthMm: 25,
      fingerCount: 4,
      regions: [
        [98, 201, 101, 31, 20],
        [709, 201, 101, 31, 20],
      ],
    },
    {
      key: 'edge19',
      label: '19 mm edges',
      kind: 'edge',
      depthMm: 19,
      fingerCount: 4,
      regions: [
        [204, 185, 93, 29, 20],
        [611, 185, 93, 29, 20],
      ],
    },
    {
      key: 'edge36',
      label: '36 mm edges',
      kind: 'edge',
      depthMm: 36,
      fingerCount: 4,
      regions: [
        [303, 170, 93, 36, 20],
        [515, 170, 90, 36, 20],
      ],
    },
    {
      key: 'three15',
      label: '15 mm three-finger pockets',
      kind: 'pocket',
      depthMm: 15,
      fingerCount: 3,
      regions: [
        [141, 251, 70, 29, 20],
        [696, 251, 73, 29, 20],
      ],
    },
    {
      key: 'three35',
      label: '35 mm three-finger pockets',
      kind: 'pocket',
      depthMm: 35,
      fingerCount: 3,
      regions: [
        [234, 236, 73, 28, 20],
        [601, 236, 73, 28, 20],
      ],
    },
    {
      key: 'three17',
      label: '17 mm three-finger pockets',
      kind: 'pocket',
      depthMm: 17,
      fingerCount: 3,
      regions: [
        [326, 225, 72, 28, 20],
        [511, 225, 72, 28, 20],
      ],
    },
    {
      key: 'edge14',
      label: '14 mm edges',
      kind: 'edge',
      depthMm: 14,
      fingerCount: 4,
      regions: [
        [186, 291, 94, 27, 20],
        [628, 291, 96, 27, 20],
      ],
    },
    {
      key: 'two30',
      label: '30 mm two-finger pockets',
      kind: 'pocket',
      depthMm: 30,
      fingerCount: 2,
      regions: [
        [298, 278, 46, 27, 20],
        [570, 278, 44, 27, 20],
      ],
    },
    {
      key: 'two14',
      label: '14 mm two-finger pockets',
      kind: 'pocket',
      depthMm: 14,
      fingerCount: 2,
      regions: [
        [364, 270, 43, 26, 20],
        [505, 270, 42, 26, 20],
      ],
    },
    { key: 'centerjug', label: 'Centre jug', kind: 'jug', fingerCount: 4, regions: [[409, 77, 90, 39, 20]] },
    {
      key: 'center50',
      label: '50 mm three-finger pocket',
      kind: 'pocket',
      depthMm: 50,
      fingerCount: 3,
      regions: [[418, 127, 77, 29, 20]],
    },
    {
      key: 'center37',
      label: '37 mm three-finger pocket',
      kind: 'pocket',
      depthMm: 37,
      fingerCount: 3,
      regions: [[420, 181, 74, 29, 20]],
    },
    {
      key: 'center28',
      label: '28 mm two-finger pocket',
      kind: 'pocket',
      depthMm: 28,
      fingerCount: 2,
      regions: [[429, 231, 54, 28, 20]],
    },
    {
      key: 'center32',
      label: '32 mm two-finger pocket',
      kind: 'pocket',
      depthMm: 32,
      fingerCount: 2,
      regions: [[435, 280, 43, 26, 20]],
    },
  ],
  triple_rung: [
    {
      key: 'edge45',
      label: '45 mm top edge',
      kind: 'edge',
      depthMm: 45,
      fingerCount: 4,
      regions: [
        [48, 80, 344, 20, 4],
        [412, 80, 345, 20, 4],
      ],
    },
    {
      key: 'edge10',
      label: '10 mm middle edge',
      kind: 'edge',
      depthMm: 10,
      fingerCount: 4,
      regions: [
        [43, 128, 349, 20, 4],
        [412, 128, 350, 20, 4],
      ],
    },
    {
      key: 'edge20',
      label: '20 mm lower edge',
      kind: 'edge',
      depthMm: 20,
      fingerCount: 4,
      regions: [
        [31, 197, 361, 22, 5],
        [412, 197, 363, 22, 5],
      ],
    },
  ],
}
