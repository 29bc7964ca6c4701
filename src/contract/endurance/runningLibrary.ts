/*
 * Builds the running library: single routines, multi-week programmes and the groups the routines
 * are listed under, all exported as one frozen object. Small helpers turn seconds, minutes or
 * metres into prescriptions, and the programme tables are composed from them. Early programme
 * weeks mostly reuse the routines themselves, passed through session, while later weeks mostly
 * call the helpers with growing numbers. Changing a routine therefore also changes the programme
 * weeks that include it. The constants are evaluated from top to bottom, so a routine or helper
 * has to be declared above the table that uses it.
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
  exactGoal,
  libraryGroups,
  programmeWeek,
  raceEffort,
  routineOf,
  warmUp,
} from './library'
import { EnduranceSport, RunningSetting } from './sports'

/**
 * Recovery here is the purpose of a session. The step kind of the same name is written out as
 * EnduranceStepKind.Recovery below, because a second short name would clash.
 */
const { Easy, Recovery, Long, Tempo, Intervals, Race } = EndurancePurpose
const { Move, Walk } = EnduranceStepActivity
const { Work } = EnduranceStepKind

/**
 * Prefix for the routines, the groups and the text keys of the programmes, such as
 * running.programmes.beginner.
 */
const copy = 'running'

/**
 * One object shared by every routine and session that starts with a walk, so it must not be
 * changed in place.
 */
const walkingWarmUp = warmUp(300, Walk)
const walkingCoolDown = coolDown(300, Walk)

/**
 * Takes seconds, unlike easy and runWalk further down, which take minutes and convert them.
 */
const run = (seconds: number) => enduranceTimedStep('run', Work, seconds)

/**
 * The third argument of each call names a group, which should also appear in the libraryGroups
 * list at the end.
 */
const routine = routineOf(copy)

/**
 * Six rounds of 45 seconds running and 90 seconds walking make 810 seconds; with the two
 * five-minute walks the routine lasts 23.5 minutes.
 */
const firstRunWalk = routine('first-run-walk', 'first', 'beginner', {
  purpose: Easy,
  steps: [walkingWarmUp, enduranceRepeats(6, 45, 90, true), walkingCoolDown],
})
const longerRunWalk = routine('longer-run-walk', 'longer', 'beginner', {
  purpose: Easy,
  steps: [walkingWarmUp, enduranceRepeats(6, 120, 120, true), walkingCoolDown],
})
const easyContinuous = routine('easy-continuous', 'easy', 'easy', { purpose: Easy, steps: [run(1200)] })
/**
 * The spread has to come first, so that the range of 15 to 25 minutes replaces the fixed 900
 * seconds of the step.
 */
const recoveryRun = routine('recovery-run', 'recovery', 'easy', {
  purpose: Recovery,
  steps: [{ ...run(900), durationSeconds: { lower: 900, upper: 1500 } }],
})
const easyEndurance = routine('easy-endurance', 'endurance', 'endurance', { purpose: Long, steps: [run(2400)] })
const strides = routine('strides', 'strides', 'speed', {
  purpose: Intervals,
  steps: [warmUp(600), enduranceRepeats(4, 15, 75), coolDown(300)],
})
const introFartlek = routine('intro-fartlek', 'fartlek', 'speed', {
  purpose: Intervals,
  steps: [warmUp(600), enduranceRepeats(5, 60, 120), coolDown(300)],
})
const sustainedTempo = routine('sustained-tempo', 'tempo', 'speed', {
  purpose: Tempo,
  steps: [warmUp(600), enduranceTimedStep('tempo', Work, 600, Move, EnduranceEffort.Hard), coolDown(600)],
})
const workRecovery = routine('work-recovery', 'intervals', 'speed', {
  purpose: Intervals,
  steps: [warmUp(600), enduranceRepeats(4, 120, 120), coolDown(600)],
})
/**
 * The block is written out by hand because the walk back has no duration, whereas enduranceRepeats
 * is given a length for both halves. The total time of this routine is therefore open.
 */
const gentleHills = routine('gentle-hills', 'hills', 'terrain', {
  purpose: Intervals,
  steps: [
    warmUp(600),
    {
      id: 'hills',
      repeat: 4,
      steps: [
        enduranceTimedStep('uphill', Work, 30, Move, EnduranceEffort.Moderate),
        { id: 'return', kind: EnduranceStepKind.Recovery, activity: Walk, effort: EnduranceEffort.Easy },
      ],
    },
    coolDown(600),
  ],
})
/**
 * The trail setting belongs to the routine alone; session removes it when the run becomes part of
 * a programme week.
 */
const trailEasy = routine('trail-easy', 'trail', 'terrain', {
  purpose: Easy,
  setting: RunningSetting.Trail,
  steps: [run(1800)],
})
/**
 * The middle step is measured by distance, not time, so only the 20 minutes around it are fixed.
 */
const benchmark = routine('benchmark', 'benchmark', 'benchmark', {
  purpose: Race,
  steps: [
    warmUp(600),
    { id: 'measured-effort', kind: Work, activity: Move, distanceMetres: exactGoal(5000) },
    coolDown(600),
  ],
})

/** A library routine as a programme session: on any ground, and no longer tied to the routine. */
function session({ prescription }: EnduranceRoutine): EndurancePrescription {
  // Taking the two fields out by name leaves everything else in rest. The copy is shallow: the
  // steps are still the same array as in the routine.
  const { templateId: _templateId, setting: _setting, ...rest } = prescription
  return rest
}

/**
 * Takes routines where programmeWeek takes prescriptions, and fixes the phase to base. Weeks of
 * another phase that want a routine call session themselves, as the half marathon does with its
 * tempo run.
 */
const baseWeek = (...routines: EnduranceRoutine[]) => programmeWeek('base', routines.map(session))

/**
 * The minutes count the running only: easy(20) is 1200 seconds of running and lasts 30 minutes
 * with both walks.
 */
const easy = (minutes: number): EndurancePrescription => ({
  purpose: Easy,
  steps: [walkingWarmUp, run(minutes * 60), walkingCoolDown],
})
/**
 * For runWalk(4, 3, 2) the middle part is 4 × (180 + 120) = 1200 seconds, of which 12 minutes are
 * running.
 */
const runWalk = (repeat: number, runMinutes: number, walkMinutes: number): EndurancePrescription => ({
  purpose: Easy,
  steps: [walkingWarmUp, enduranceRepeats(repeat, runMinutes * 60, walkMinutes * 60, true), walkingCoolDown],
})
/**
 * With the default of five repeats the steps match those of the intro fartlek, 30 minutes in all;
 * each repeat more or less shifts that by three minutes. The two are separate definitions, so a
 * change to one does not reach the other.
 */
const intervals = (repeat = 5): EndurancePrescription => ({
  purpose: Intervals,
  steps: [warmUp(600), enduranceRepeats(repeat, 60, 120), coolDown(300)],
})
const race = (metres: number): EndurancePrescription => ({
  purpose: Race,
  steps: [walkingWarmUp, raceEffort(metres), walkingCoolDown],
})
/**
 * The three entries are one and the same object, not copies, so an edit to one session would show
 * in all three.
 */
const thrice = (prescription: EndurancePrescription) => [prescription, prescription, prescription]

/**
 * Each week holds as many sessions as the frequency of its programme, and the last week is the
 * finish. Where distanceMetres is set, the closing race uses the same number, so both have to
 * change together. The load grows in small steps: the build weeks of the first programme go
 * through 12, 16, 18 and 20 minutes of running split by walks, and only then ask for 20 minutes
 * without a break.
 */
const programmes: EnduranceProgramme[] = [
  {
    id: 'beginner-consistency',
    experience: 'beginner',
    copy: `${copy}.programmes.beginner`,
    frequency: 3,
    weeks: [
      baseWeek(firstRunWalk, firstRunWalk, firstRunWalk),
      baseWeek(firstRunWalk, longerRunWalk, firstRunWalk),
      baseWeek(longerRunWalk, longerRunWalk, longerRunWalk),
      programmeWeek('build', thrice(runWalk(4, 3, 2))),
      programmeWeek('build', thrice(runWalk(4, 4, 2))),
      programmeWeek('build', thrice(runWalk(3, 6, 2))),
      programmeWeek('build', thrice(runWalk(2, 10, 2))),
      programmeWeek('build', [easy(20), easy(22), easy(24)]),
      programmeWeek('finish', [easy(25), easy(27), easy(30)]),
    ],
  },
  {
    id: 'return-after-break',
    experience: 'beginner',
    copy: `${copy}.programmes.returning`,
    frequency: 3,
    weeks: [
      baseWeek(firstRunWalk, firstRunWalk, firstRunWalk),
      baseWeek(longerRunWalk, firstRunWalk, longerRunWalk),
      baseWeek(longerRunWalk, longerRunWalk, longerRunWalk),
      programmeWeek('build', thrice(runWalk(4, 3, 2))),
      programmeWeek('build', thrice(runWalk(3, 6, 2))),
      programmeWeek('finish', [easy(15), easy(18), easy(20)]),
    ],
  },
  {
    id: 'general-fitness',
    experience: 'beginner',
    copy: `${copy}.programmes.fitness`,
    frequency: 2,
    weeks: [
      baseWeek(easyContinuous, easyContinuous),
      baseWeek(easyContinuous, easyContinuous),
      baseWeek(easyContinuous, easyContinuous),
      programmeWeek('build', [easy(20), easy(25)]),
      programmeWeek('base', [easy(20), easy(25)]),
      programmeWeek('build', [easy(20), easy(30)]),
      programmeWeek('recovery', [easy(20), easy(25)]),
      programmeWeek('finish', [easy(25), easy(30)]),
    ],
  },
  {
    id: 'five-kilometre-base',
    experience: 'intermediate',
    copy: `${copy}.programmes.fiveK`,
    frequency: 3,
    distanceMetres: 5000,
    weeks: [
      baseWeek(easyContinuous, easyContinuous, trailEasy),
      baseWeek(easyContinuous, introFartlek, trailEasy),
      baseWeek(easyContinuous, introFartlek, trailEasy),
      programmeWeek('recovery', [easy(20), easy(20), easy(25)]),
      programmeWeek('build', [easy(25), intervals(), easy(30)]),
      programmeWeek('build', [easy(25), intervals(), easy(35)]),
      programmeWeek('taper', [easy(20), intervals(3), easy(25)]),
      programmeWeek('finish', [easy(15), easy(10), race(5000)]),
    ],
  },
  {
    id: 'ten-kilometre-base',
    experience: 'intermediate',
    copy: `${copy}.programmes.tenK`,
    frequency: 3,
    distanceMetres: 10_000,
    weeks: [
      baseWeek(easyContinuous, trailEasy, easyEndurance),
      baseWeek(easyContinuous, introFartlek, easyEndurance),
      baseWeek(easyContinuous, introFartlek, easyEndurance),
      programmeWeek('recovery', [easy(20), easy(20), easy(35)]),
      programmeWeek('build', [easy(25), intervals(3), easy(45)]),
      programmeWeek('build', [easy(25), intervals(3), easy(50)]),
      programmeWeek('recovery', [easy(25), easy(25), easy(40)]),
      programmeWeek('build', [easy(30), intervals(3), easy(55)]),
      programmeWeek('build', [easy(30), intervals(3), easy(60)]),
      programmeWeek('recovery', [easy(25), intervals(3), easy(50)]),
      programmeWeek('taper', [easy(20), intervals(2), easy(35)]),
      programmeWeek('finish', [easy(15), easy(10), race(10_000)]),
    ],
  },
  {
    id: 'half-marathon-base',
    experience: 'intermediate',
    copy: `${copy}.programmes.halfMarathon`,
    frequency: 3,
    distanceMetres: 21_097,
    weeks: [
      programmeWeek('base', [easy(30), intervals(), easy(60)]),
      programmeWeek('base', [easy(30), session(sustainedTempo), easy(65)]),
      programmeWeek('build', [easy(35), intervals(), easy(75)]),
      programmeWeek('recovery', [easy(30), easy(30), easy(55)]),
      programmeWeek('build', [easy(35), session(sustainedTempo), easy(85)]),
      programmeWeek('build', [easy(40), intervals(6), easy(95)]),
      programmeWeek('recovery', [easy(30), easy(30), easy(70)]),
      programmeWeek('build', [easy(40), session(sustainedTempo), easy(105)]),
      programmeWeek('build', [easy(40), intervals(6), easy(115)]),
      programmeWeek('recovery', [easy(35), intervals(4), easy(80)]),
      programmeWeek('taper', [easy(30), intervals(3), easy(60)]),
      programmeWeek('finish', [easy(25), easy(15), race(21_097)]),
    ],
  },
]

/**
 * A routine declared above is not offered until it is added to this list too, even if a programme
 * already uses it. The settings are read from RunningSetting, so a new setting appears here by
 * itself.
 */
export const runningLibrary: EnduranceLibrary = deepFreeze({
  sport: EnduranceSport.Running,
  copy,
  settings: Object.values(RunningSetting),
  workoutFile: true,
  groups: libraryGroups(copy, ['beginner', 'easy', 'endurance', 'speed', 'terrain', 'benchmark']),
  routines: [
    firstRunWalk,
    longerRunWalk,
    easyContinuous,
    recoveryRun,
    easyEndurance,
    strides,
    introFartlek,
    sustainedTempo,
    workRecovery,
    gentleHills,
    trailEasy,
    benchmark,
  ],
  programmes,
})
