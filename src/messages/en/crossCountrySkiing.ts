/*
 * Supplies the English wording for cross-country skiing, from the start button to the training
 * plans. The top level holds short labels and the messages for an empty history or a failed load.
 * Below it the texts go from broad to specific: groups describe a kind of training, routines a
 * single session, programmes a plan of several stages. Each level has its own fixed shape, so a
 * new entry needs the same fields as its neighbours. The object is plain data without
 * placeholders, and satisfies checks it against MessageTree while its exact keys stay known to the
 * type checker.
 */
import type { MessageTree } from '../messageTree'

/**
 * The keys easy, technique and benchmark occur under both groups and routines, so a lookup needs
 * the full path: groups.easy.title is “Easy skiing”, routines.easy.title is “Easy ski”. Durations
 * and stage counts are written out as prose, so a changed session or plan needs its sentence
 * changed by hand. First glides, for example, describes six times four minutes plus a minute after
 * each, 30 minutes in all; tempo describes twice ten minutes with four between, 24 in all. The
 * recovery texts of fitness and tenK also refer to stages by position. startFailed promises that a
 * retry recovers the same session, which holds only while retrying does not create a second one.
 */
export const crossCountrySkiing = {
  title: 'Cross-country skiing',
  move: 'Ski',
  freeRun: 'Free ski',
  startTitle: 'Start skiing',
  start: 'Start session',
  startFailed: 'The session could not start. Try again to recover the same session.',
  search: 'Search sessions',
  noHistory: 'No ski sessions recorded yet',
  noProgress: 'Your progress appears here after your first recorded session on skis.',
  loadFailed: 'Cross-country skiing could not load. Try again.',
  groups: {
    beginner: {
      title: 'First steps on skis',
      description: 'Short glides with time to catch your breath',
    },
    easy: {
      title: 'Easy skiing',
      description: 'Relaxed sessions for base fitness and recovery',
    },
    endurance: {
      title: 'Endurance',
      description: 'Longer tours at a steady effort',
    },
    technique: {
      title: 'Technique',
      description: 'Balance, glide and a strong pole push',
    },
    speed: {
      title: 'Speed and climbs',
      description: 'Harder efforts with full recovery between them',
    },
    benchmark: {
      title: 'Benchmarks and races',
      description: 'A set distance that you can repeat and compare',
    },
  },
  routines: {
    firstGlide: {
      title: 'First glides',
      purpose: 'Six times four minutes of gliding, with a minute to stand and breathe after each.',
      suitability: 'For your first days on skis. Choose a flat, groomed track.',
    },
    easy: {
      title: 'Easy ski',
      purpose: 'Forty even minutes that build your base.',
      suitability: 'For everyone who can ski half an hour in comfort.',
    },
    recovery: {
      title: 'Recovery ski',
      purpose: 'Twenty to thirty gentle minutes that leave you fresher than before.',
      suitability: 'For the day after a hard session. Stay off steep tracks.',
    },
    long: {
      title: 'Long ski',
      purpose: 'Seventy-five minutes at a pace that allows a conversation.',
      suitability: 'For skiers used to an hour on the track. Take something to drink with you.',
    },
    technique: {
      title: 'Technique blocks',
      purpose: 'Six blocks of three minutes, each with one thing to work on, such as standing longer on one ski.',
      suitability: 'For anyone who glides safely and would like to waste less strength.',
    },
    doublePole: {
      title: 'Double poling',
      purpose: 'Eight minutes of double poling in portions of one minute. It strengthens trunk and arms.',
      suitability: 'For skiers with healthy shoulders and some practice on flat ground.',
    },
    uphill: {
      title: 'Uphill intervals',
      purpose: 'Five hard climbs of three minutes. Ski back down as slowly as you need.',
      suitability: 'For trained skiers who can climb and brake safely.',
    },
    tempo: {
      title: 'Tempo blocks',
      purpose: 'Twice ten minutes close to race effort, with four easy minutes between.',
      suitability: 'For experienced skiers with at least three sessions a week.',
    },
    benchmark: {
      title: '10 km benchmark',
      purpose: 'Ski 10 km evenly and compare with your earlier result on the same track.',
      suitability: 'For rested skiers who already cover the distance in training.',
    },
  },
  programmes: {
    firstSeason: {
      title: 'First season',
      purpose: 'Six stages from the first glides to 45 minutes in one go.',
      eligibility:
        'You can be active for 30 minutes in comfort and have three free days a week. No skiing experience needed.',
      recovery: 'Leave a day between sessions; falling and balancing tire more than the clock shows.',
    },
    fitness: {
      title: 'Winter fitness',
      purpose: 'Two sessions a week that lengthen your tour to 75 minutes.',
      eligibility: 'You ski for 40 minutes in comfort and have two free days a week.',
      recovery: 'The fourth stage is shorter on purpose. If legs or back stay heavy, repeat the stage you are on.',
    },
    tenK: {
      title: '10K preparation',
      purpose: 'Eight stages with climbs and long tours, ending in a 10 km race.',
      eligibility: 'You ski for about 50 minutes in comfort and have time for three sessions a week.',
      recovery: 'Plan the climbs for days when you feel rested. The stage before the race takes the load off.',
    },
  },
} satisfies MessageTree
