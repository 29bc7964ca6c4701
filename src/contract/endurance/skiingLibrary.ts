/*
 * Builds the cross-country skiing library from a handful of parameterised prescriptions. The same
 * builders feed both the single routines and the programme weeks, so a change to a builder such as
 * climbs alters the routine and the sessions alike. Calls without an argument take the default
 * number of repeats, and programmes pass their own number to make a week lighter or heavier.
 */
import { deepFreeze } from '@/contract/programmes/deepFreeze'
import {
  EnduranceEffort,
  type EndurancePrescription,
  EndurancePurpose,
  EnduranceStepActivity,
  EnduranceStepKind,
} from './endurancePrescription'
import {
  coolDown,
  type EnduranceLibrary,
  type EnduranceProgramme,
  enduranceRepeats,
  type EnduranceRoutine,
  enduranceTimedStep,
  libraryGroups,
  programmeWeek,
  raceEffort,
  routineOf,
  warmUp,
} from './library'
import { EnduranceSport } from './sports'

/**
 * Recovery is the session purpose here; the step kind of that name is spelled out in full below to
 * keep the two apart.
 */
const { Easy, Recovery, Long, Tempo, Intervals, Race } = EndurancePurpose
const { Move, Rest } = EnduranceStepActivity
const { Work } = EnduranceStepKind

const copy = 'crossCountrySkiing'

/**
 * One unbroken step without warm-up or cool-down, so ski(40) is exactly 2400 seconds. Passing Long
 * changes the stated purpose, not the structure.
 */
const ski = (minutes: number, purpose: EndurancePurpose = Easy): EndurancePrescription => ({
  purpose,
  steps: [enduranceTimedStep('ski', Work, minutes * 60)],
})
/**
 * Six rounds of four minutes skiing and one minute of rest, with five minutes at either end, take
 * 40 minutes. The pause uses the Rest activity, so the block is spelled out.
 */
const glides = (repeat = 6): EndurancePrescription => ({
  purpose: Easy,
  steps: [
    warmUp(300),
    {
      id: 'glides',
      repeat,
      steps: [enduranceTimedStep('ski', Work, 240), enduranceTimedStep('rest', EnduranceStepKind.Recovery, 60, Rest)],
    },
    coolDown(300),
  ],
})
/**
 * Each repeat adds five minutes to a fixed 20, so technique(4) lasts 40 minutes and the default
 * 50.
 */
const technique = (repeat = 6): EndurancePrescription => ({
  purpose: Easy,
  steps: [warmUp(600), enduranceRepeats(repeat, 180, 120), coolDown(600)],
})
/**
 * The return has an easy effort but no duration, so the length of the session depends on the hill.
 * Only 25 minutes of warm-up and cool-down and three minutes per climb are set.
 */
const climbs = (repeat = 5): EndurancePrescription => ({
  purpose: Intervals,
  steps: [
    warmUp(900),
    {
      id: 'climbs',
      repeat,
      steps: [
        enduranceTimedStep('uphill', Work, 180, Move, EnduranceEffort.Hard),
        { id: 'return', kind: EnduranceStepKind.Recovery, activity: Move, effort: EnduranceEffort.Easy },
      ],
    },
    coolDown(600),
  ],
})
/**
 * Used by the benchmark routine and by the last week of the ten-kilometre programme, which
 * therefore ask for the same session.
 */
const race = (metres: number): EndurancePrescription => ({
  purpose: Race,
  steps: [warmUp(900), raceEffort(metres), coolDown(600)],
})

const routine = routineOf(copy)

/**
 * Two entries go beyond the builders. The recovery routine replaces the fixed 1200 seconds with a
 * range of 20 to 30 minutes, which works only because the spread comes first. The tempo routine
 * has two rounds of ten hard and four easy minutes, 53 minutes in total with its warm-up and
 * cool-down.
 */
const routines: EnduranceRoutine[] = [
  routine('ski-first-glide', 'firstGlide', 'beginner', glides()),
  routine('ski-easy', 'easy', 'easy', ski(40)),
  routine('ski-recovery', 'recovery', 'easy', {
    purpose: Recovery,
    steps: [{ ...enduranceTimedStep('ski', Work, 1200), durationSeconds: { lower: 1200, upper: 1800 } }],
  }),
  routine('ski-long', 'long', 'endurance', ski(75, Long)),
  routine('ski-technique', 'technique', 'technique', technique()),
  routine('ski-double-pole', 'doublePole', 'technique', {
    purpose: Intervals,
    steps: [warmUp(600), enduranceRepeats(8, 60, 60), coolDown(600)],
  }),
  routine('ski-uphill', 'uphill', 'speed', climbs()),
  routine('ski-tempo', 'tempo', 'speed', {
    purpose: Tempo,
    steps: [
      warmUp(900),
      {
        id: 'tempo-blocks',
        repeat: 2,
        steps: [
          enduranceTimedStep('tempo', Work, 600, Move, EnduranceEffort.Hard),
          enduranceTimedStep('easy', EnduranceStepKind.Recovery, 240),
        ],
      },
      coolDown(600),
    ],
  }),
  routine('ski-benchmark', 'benchmark', 'benchmark', race(10_000)),
]

/**
 * The number of sessions in each week equals the frequency. The race distance of the last
 * programme is written twice, in distanceMetres and in its final week, and the two must agree.
 */
const programmes: EnduranceProgramme[] = [
  {
    id: 'ski-first-season',
    experience: 'beginner',
    copy: `${copy}.programmes.firstSeason`,
    frequency: 3,
    weeks: [
      programmeWeek('base', [glides(), glides(), glides()]),
      programmeWeek('base', [glides(), ski(30), glides(7)]),
      programmeWeek('build', [ski(30), technique(4), ski(35)]),
      programmeWeek('build', [ski(35), technique(), ski(40)]),
      programmeWeek('recovery', [ski(30), ski(30), ski(35)]),
      programmeWeek('finish', [ski(40), technique(), ski(45)]),
    ],
  },
  {
    id: 'ski-general-fitness',
    experience: 'intermediate',
    copy: `${copy}.programmes.fitness`,
    frequency: 2,
    weeks: [
      programmeWeek('base', [ski(40), ski(45)]),
      programmeWeek('base', [technique(), ski(50)]),
      programmeWeek('build', [ski(40), ski(60, Long)]),
      programmeWeek('recovery', [ski(35), ski(45)]),
      programmeWeek('build', [climbs(4), ski(65, Long)]),
      programmeWeek('finish', [ski(40), ski(75, Long)]),
    ],
  },
  {
    id: 'ski-ten-kilometre',
    experience: 'intermediate',
    copy: `${copy}.programmes.tenK`,
    frequency: 3,
    distanceMetres: 10_000,
    weeks: [
      programmeWeek('base', [ski(40), technique(), ski(50, Long)]),
      programmeWeek('base', [ski(40), climbs(4), ski(55, Long)]),
      programmeWeek('build', [ski(45), climbs(), ski(60, Long)]),
      programmeWeek('recovery', [ski(35), technique(), ski(45, Long)]),
      programmeWeek('build', [ski(45), climbs(6), ski(70, Long)]),
      programmeWeek('build', [ski(45), climbs(6), ski(75, Long)]),
      programmeWeek('taper', [ski(35), climbs(3), ski(45, Long)]),
      programmeWeek('finish', [ski(30), ski(20), race(10_000)]),
    ],
  },
]

/**
 * Each group used by a routine above has to be in this list.
 */
export const skiingLibrary: EnduranceLibrary = deepFreeze({
  sport: EnduranceSport.CrossCountrySkiing,
  copy,
  groups: libraryGroups(copy, ['beginner', 'easy', 'endurance', 'technique', 'speed', 'benchmark']),
  routines,
  programmes,
})
