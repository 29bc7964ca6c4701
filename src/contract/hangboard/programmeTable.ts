/*
 * Lists the hangboard programmes as plain data: for each one its audience, its family and the two
 * preset ids to do in each week. The code in programmes.ts finds an entry by id, picks the week by
 * the run's zero-based index, and resolves the preset ids through findHangboardPreset. Nothing is
 * computed here, so a change to this table directly changes what a run prescribes. The import is
 * of a type only and disappears at run time, which matters because programmes.ts imports this
 * table in turn.
 */
import type { HangboardProgramme } from './programmes'

/**
 * Position carries meaning. A strength run at week 2 gets the two maintenance sessions of the
 * third entry, and finishing the last entry completes the programme, so inserting or removing a
 * week shifts what a run already under way does next. The first session of the first week decides
 * whether the programme starts assisted. Where requiredGrip is set, the presets must use that grip
 * too, which the tests check. The light flag is not read by hangboardProgressionDecision; the
 * lower volume comes from the presets chosen for that week.
 */
export const programmeTable: readonly HangboardProgramme[] = [
  {
    id: 'return',
    experience: 'beginner',
    family: 'return',
    title: 'Return to hanging',
    purpose: 'Supported hangs after a break.',
    for: 'Returning',
    weeks: [
      {
        title: 'Settle in',
        focus: 'Three easy hangs with plenty of support.',
        sessions: ['return-short', 'return-short'],
      },
      {
        title: 'Add one hang',
        focus: 'The same easy hangs, with one more in each session.',
        sessions: ['easy', 'easy'],
      },
      { title: 'Consolidate', focus: 'Repeat the week and keep the support unchanged.', sessions: ['easy', 'easy'] },
      {
        title: 'Extend the hang',
        focus: 'Hang a little longer and keep the effort easy.',
        sessions: ['return-long', 'return-long'],
      },
    ],
  },
  {
    id: 'strength',
    experience: 'intermediate',
    family: 'strength',
    title: 'Finger strength',
    purpose: 'Single hangs with lighter weeks.',
    for: 'Regular hangboarders',
    weeks: [
      {
        title: 'Find your load',
        focus: 'Choose a load that you can repeat in every hang.',
        sessions: ['strength-low', 'strength-low'],
      },
      { title: 'Build volume', focus: 'Four hangs at the load you found.', sessions: ['strength10', 'strength10'] },
      {
        title: 'Light week',
        focus: 'Fewer hangs let your fingers recover.',
        sessions: ['maintenance', 'maintenance'],
        light: true,
      },
      {
        title: 'Return to volume',
        focus: 'Back to four hangs at the same load.',
        sessions: ['strength10', 'strength10'],
      },
      {
        title: 'Consolidate',
        focus: 'Repeat the week with steady, controlled hangs.',
        sessions: ['strength10', 'strength10'],
      },
      {
        title: 'Review',
        focus: 'A short session first, then a baseline to compare with later blocks.',
        sessions: ['maintenance', 'baseline'],
        light: true,
      },
    ],
  },
  {
    id: 'endurance',
    experience: 'intermediate',
    family: 'repeaters',
    title: 'Repeater endurance',
    purpose: 'Build volume with short rests.',
    for: 'Comfortable with supported hangs',
    weeks: [
      {
        title: 'Find the rhythm',
        focus: 'Get used to short rests with plenty of support.',
        sessions: ['repeaters-intro', 'repeaters-intro'],
      },
      {
        title: 'Extend each set',
        focus: 'Two more repetitions in each set.',
        sessions: ['repeaters-build', 'repeaters-build'],
      },
      {
        title: 'Light week',
        focus: 'Short, easy hangs let your fingers recover.',
        sessions: ['deload', 'deload'],
        light: true,
      },
      {
        title: 'Return to volume',
        focus: 'Back to six repetitions at the same load.',
        sessions: ['repeaters-build', 'repeaters-build'],
      },
      {
        title: 'Add a set',
        focus: 'A third set, with everything else unchanged.',
        sessions: ['repeaters', 'repeaters'],
      },
      {
        title: 'Review',
        focus: 'An easy session first, then a set to compare with later blocks.',
        sessions: ['deload', 'baseline-repeaters'],
        light: true,
      },
    ],
  },
  {
    id: 'capacity',
    experience: 'intermediate',
    family: 'capacity',
    title: 'Steady endurance',
    purpose: 'Extend easy intervals while keeping the load steady.',
    for: 'Comfortable with supported hangs',
    weeks: [
      {
        title: 'Start short',
        focus: 'Six easy intervals with a relaxed grip.',
        sessions: ['capacity-short', 'capacity-short'],
      },
      {
        title: 'Repeat',
        focus: 'The same intervals at the same load.',
        sessions: ['capacity-short', 'capacity-short'],
      },
      { title: 'Extend the block', focus: 'Ten intervals at the same light effort.', sessions: ['density', 'density'] },
      {
        title: 'Light week',
        focus: 'Back to six intervals to recover.',
        sessions: ['capacity-short', 'capacity-short'],
        light: true,
      },
    ],
  },
  {
    id: 'halfcrimp',
    experience: 'intermediate',
    family: 'grips',
    requiredGrip: 'half_crimp',
    title: 'Half-crimp practice',
    purpose: 'Supported single hangs, then short repeater sets.',
    for: 'Familiar with supported hanging',
    weeks: [
      {
        title: 'Find the position',
        focus: 'Practise the finger angle in short, supported hangs.',
        sessions: ['grip-crimp', 'grip-crimp'],
      },
      { title: 'Repeat', focus: 'The same hangs with the same support.', sessions: ['grip-crimp', 'grip-crimp'] },
      {
        title: 'Add repetitions',
        focus: 'Keep the position through short repeater sets.',
        sessions: ['repeaters-halfcrimp', 'repeaters-halfcrimp'],
      },
      {
        title: 'Light week',
        focus: 'Back to single hangs to recover.',
        sessions: ['grip-crimp', 'grip-crimp'],
        light: true,
      },
    ],
  },
  {
    id: 'mixed',
    experience: 'intermediate',
    family: 'strength',
    title: 'Strength and repeaters',
    purpose: 'Alternate single hangs and short-rest sets.',
    for: 'Regular hangboarders',
    weeks: [
      {
        title: 'Set a repeatable load',
        focus: 'One session of single hangs and one repeater set.',
        sessions: ['strength-low', 'repeaters-maintenance'],
      },
      {
        title: 'Repeat',
        focus: 'The same two sessions at the same load.',
        sessions: ['strength-low', 'repeaters-maintenance'],
      },
      {
        title: 'Add one hang',
        focus: 'A fourth single hang, with the repeater set unchanged.',
        sessions: ['strength10', 'repeaters-maintenance'],
      },
      {
        title: 'Light week',
        focus: 'Fewer single hangs let your fingers recover.',
        sessions: ['maintenance', 'repeaters-maintenance'],
        light: true,
      },
    ],
  },
]
