/*
 * Contains the English texts for hangboard training, from short labels to full instructions for
 * sessions and programs. Flat labels come first, followed by nested groups that are looked up by
 * key. `families`, `familyDescriptions` and `trainingGoals` share the same eight keys, so a family
 * needs an entry in all three. `guidance` has a different set of five capitalised keys, such as
 * `Warm_up`, which can't be swapped with `warmup`. Sets, seconds and rests are repeated in the
 * prose, so a change to a session's timing has to be made in its texts as well.
 */
import type { MessageTree } from '../messageTree'

/**
 * A pipe parts singular from plural: "1 hang of 10 s", "4 hangs of 10 s". `sessionDose` reads "3 ×
 * 6 × 7 s" for 3 sets of 6 hangs. A routine's own `guidance` is optional and may hold just some of
 * `effort`, `load`, `next` and `suitable`, so code reading it must allow for absent keys. In
 * `instructions`, \n\n separates two paragraphs. Week keys count from zero but texts from one:
 * "week 2" in `programmes.strength` means `week_1`, the first week with four hangs.
 * `programmeLength` fixes two sessions per week, so 6 weeks mean 12 sessions.
 */
export const hangboarding = {
  actualHangs: 'Hangs: {count} · {seconds} s',
  addedWeight: 'Added weight',
  addedWeightKg: 'Added weight (kg)',
  applyReview: 'Apply review',
  assistance: 'Assistance',
  assistanceKg: 'Assistance (kg)',
  assistedHangs: 'Supported hangs',
  betweenSets: 'between sets',
  boards: 'Boards',
  changeEdges: 'Choose other edges',
  changeRoutine: 'Change routine',
  choose: 'Choose',
  comparableHangs: 'Comparable sessions',
  comparisonScope: 'Same holds, load and timing. Shows how it went, not how strong you are.',
  completedSessions: 'Sessions done: {count}',
  customSession: 'My session',
  date: 'Date',
  decision_advance: 'Continue with the next week’s timings. Keep the load as it is.',
  decision_changedSetup: 'Holds or load changed between the hangs. Check them before you plan more.',
  decision_complete: 'Program finished. Look back at it before you choose the next one.',
  decision_ease: 'The same week with fewer hangs, until you feel recovered.',
  decision_pause: 'Pause the program. Let the discomfort settle before you hang again.',
  decision_pending: 'First say how you have recovered.',
  decision_repeat: 'Repeat this week. To move on, do both sessions in full and rate them.',
  decision_restore: 'The same week again with all hangs. Keep the load as it is.',
  details: 'Details',
  discomfort: 'Finger discomfort',
  discomfort_no: 'No finger discomfort',
  discomfort_yes: 'Finger discomfort',
  discomfortStep:
    'Let the discomfort settle before you hang again, and leave out the hangboard sessions planned until then.',
  duration: 'Duration',
  editSession: 'Adjust session',
  effort: 'Effort',
  effort_easy: 'Easy',
  effort_hard: 'Hard',
  effort_right: 'Just right',
  endConfirm: 'End this program and remove future sessions? Recorded sessions stay in your history.',
  endProgramme: 'End program',
  experience: 'Experience',
  filters: 'Filters',
  guidanceTitle: 'Is this right for me?',
  hangSetup: 'Holds and load',
  hangingTime: '{seconds} s hanging',
  hangsUnknown: 'Hangs not fully recorded',
  history: 'History',
  invalidSettings: 'Check timings and holds. A session can have up to 200 hangs and last four hours.',
  library: 'Library',
  libraryIntro: 'Sessions for every level, from supported hangs to heavy ones.',
  light: 'light',
  load: 'Load',
  loadFailed: 'Your hangboard data could not be loaded. Try again.',
  moveUp: 'Move up',
  myBoards: 'My boards',
  name: 'Name',
  next: 'Next step',
  nextHangs: 'Load for the next hangs',
  nextSessions: 'Next sessions',
  no: 'No',
  noBoards: 'No board yet. Search for yours and add it.',
  noHistory: 'No hangboard sessions recorded yet',
  noMatch: 'These edges cannot be used on {board}. Choose other edges or another board.',
  noRoutines: 'No session matches. Change the search or the filters.',
  noSessions: 'No sessions planned',
  noSessionsYet: 'Your sessions appear here after the first one.',
  openSession: 'Open session',
  programmeEnded: 'Program ended',
  programmeLength: '{weeks} weeks · 2 sessions per week',
  programmeSaved: 'Program saved and sessions planned',
  programmesLabel: 'Programs',
  progress: 'Progress in the program',
  recovery: 'How have you recovered?',
  recovery_discomfort: 'With discomfort',
  recovery_ready: 'Well',
  recovery_tired: 'Still tired',
  regular: 'Regular hangboard training',
  remove: 'Remove',
  removeBoard: 'Remove {board}',
  rest: 'rest',
  retrySave: 'The change is not confirmed yet. Trying again checks and finishes the same save.',
  returning: 'Starting out or returning',
  reviewWeek: 'Review week',
  routineSaved: 'Session saved',
  routinesLabel: 'Sessions',
  saveRoutine: 'Save as my own session',
  saved: 'Saved',
  schedule: 'Plan sessions',
  searchBoards: 'Search boards',
  searchRoutines: 'Search sessions',
  secondSession: 'Second session',
  sessionCount: '{count} session | {count} sessions',
  sessionDose: '{sets} × {repetitions} × {seconds} s',
  sessionHangs: '{count} hang of {seconds} s | {count} hangs of {seconds} s',
  sessionPlanned: 'Session added to your plan',
  sessions: 'Recorded',
  short: 'Under 10 minutes',
  source: 'Training guide behind this session',
  spacing: 'Leave at least one day between sessions.',
  startProgramme: 'Start program',
  status_active: 'running',
  status_complete: 'finished',
  status_paused: 'paused',
  suitable: 'Suitable for',
  time: 'Time',
  timing: 'Timing',
  title: 'Hangboarding',
  totalDuration: '{time} in total',
  train: 'Train',
  unassignedWeight: '{weight}, kind of load not specified',
  unscheduled: 'No date yet',
  useRoutine: 'Use this session',
  useSetup: 'Use these settings again',
  viewProgramme: 'View program',
  warmup: 'Warm up',
  weekNumber: 'Week {number}',
  weeks: 'Weeks',
  yes: 'Yes',
  families: {
    assessment: 'Assessments',
    capacity: 'Endurance',
    grips: 'Grip practice',
    maintenance: 'Maintenance',
    repeaters: 'Repeaters',
    return: 'Getting started',
    strength: 'Strength',
    warmup: 'Warm-ups',
  },
  familyDescriptions: {
    assessment: 'Repeat the same setup and compare.',
    capacity: 'Steady, low-effort intervals.',
    grips: 'Control in a different hand position.',
    maintenance: 'Less volume around your climbing.',
    repeaters: 'Short rests within each set.',
    return: 'Supported hangs after a break.',
    strength: 'Single hangs with full recovery.',
    warmup: 'Prepare for your working hangs.',
  },
  trainingGoals: {
    assessment: 'Find out where you stand',
    capacity: 'Hold on for longer with ease',
    grips: 'Feel at home in another grip',
    maintenance: 'Keep finger strength with little effort',
    repeaters: 'Grip firmly again and again',
    return: 'Get fingers used to load',
    strength: 'Hold smaller edges or more weight',
    warmup: 'Go into training with warm fingers',
  },
  guidance: {
    Assessment: {
      effort: 'Demanding, but end each hang under control.',
      load: 'Take the same edge and load as last time, otherwise the results say little.',
      next: 'Repeat it after four to six weeks of training.',
      suitable: 'Fully grown climbers who hangboard regularly and feel rested.',
    },
    Endurance: {
      effort: 'Forearms may burn towards the end, fingers must never hurt.',
      load: 'Reduce the load until you finish the last hang of every set.',
      next: 'Add load only after two sessions with every hang complete.',
      suitable: 'Fully grown climbers whose arms give out before their fingers do.',
    },
    Return: {
      effort: 'Easy. You could hold on for at least twice as long.',
      load: 'Keep your feet on the ground or a chair and let them carry as much as you like.',
      next: 'Take a little weight off your feet once two sessions felt easy.',
      suitable: 'Beginners on the board and everyone returning after a break.',
    },
    Strength: {
      effort: 'Hard, with about three seconds in reserve at the end of each hang.',
      load: 'Choose an edge or a weight that lets every hang last the full time.',
      next: 'Add one or two kilograms when the last hang feels like the first.',
      suitable: 'Fully grown climbers with two years or more on the wall and healthy fingers.',
    },
    Warm_up: {
      effort: 'Comfortable from start to finish.',
      load: 'Begin with large edges and much support, then take a little of it away.',
      next: 'Go on to your session while your fingers are warm.',
      suitable: 'Everyone who is about to hang or climb.',
    },
  },
  routines: {
    baseline: {
      title: 'Repeatable baseline',
      purpose: 'A reference session at a measured load.',
      about:
        'Four hangs of 10 seconds under fixed conditions show whether your training works. The single result matters less than the comparison with the same session some weeks later.',
      instructions:
        'Pick a day when you feel fresh and warm up as you always do. Note the board, edge and load, because you will need exactly the same next time.\n\nHang four times for 10 seconds with three minutes between. Leave the load unchanged even if it feels light. If a hang ends early, record the time that you really managed.',
    },
    baseline_repeaters: {
      title: 'Repeater baseline',
      purpose: 'Record a fixed set and repeat it later.',
      about:
        'A single set of six hangs tells you how your grip lasts under short rests. Because little time and strength go into it, you can place it before an ordinary session.',
      instructions:
        'Warm up thoroughly and choose a load that makes the sixth hang hard, but possible. Keep it for all future comparisons.\n\nHang for 7 seconds, rest for 3, six times in all. The set is over when your hand opens or your shoulders sink. Enter how long the last hang lasted.',
      guidance: {
        effort: 'The first three hangs feel easy, the last two need concentration.',
        next: 'Compare after a block of repeaters, not from week to week.',
      },
    },
    capacity_long: {
      title: 'Extended intervals',
      purpose: 'A longer block at a light effort.',
      about:
        'Fifteen gentle hangs keep the forearm working for seven minutes without overloading it. Over weeks this improves its blood supply, which helps you to recover at rests on a route.',
      instructions:
        'Stand on the ground or a chair so that your arms carry only part of your weight. Hang for 10 seconds and let go for 20.\n\nDo it fifteen times in one go. Shake out loosely in the breaks and breathe calmly. From the tenth hang on, check whether your forearms stay soft; if they turn hard, give your feet more weight.',
      guidance: {
        effort: 'Never above 4 out of 10, not even at the end.',
        load: 'Start with less load than in the shorter intervals.',
        next: 'Stay at fifteen hangs and add a little load after three good sessions.',
      },
    },
    capacity_short: {
      title: 'Easy intervals',
      purpose: 'Short, supported endurance work.',
      about:
        'Six supported hangs with long breaks get your forearms used to regular work. It takes three minutes and leaves hardly any tiredness, so it fits after climbing or on an easy day.',
      instructions:
        'Choose a comfortable edge and keep both feet on something. Take up the load slowly over the first second.\n\nHang for 10 seconds, rest for 20, and repeat until you have six hangs. Keep your shoulders down and your elbows slightly bent. Afterwards you should feel like doing six more.',
      guidance: {
        effort: 'Light: your forearms get warm, nothing more.',
        next: 'Move on to ten intervals when six no longer feel like training.',
        suitable: 'Newcomers to endurance on the board, and tired days.',
      },
    },
    deload: {
      title: 'Light week',
      purpose: 'A short session with extra support.',
      about:
        'Tendons adapt in the weeks when you do less. Three short hangs keep the movement familiar, while your fingers have time to catch up with the training behind you.',
      instructions:
        'Use a larger edge than usual or let your feet carry clearly more. Hang for 5 seconds, three times, with two minutes between.\n\nUse the rests to notice how your fingers, elbows and shoulders feel. Resist the wish to test yourself because you feel fresh; that freshness is what you are saving for next week.',
      guidance: {
        effort: 'So easy that it hardly seems worth it. It is.',
        next: 'Return to your usual session next week with the load you had before.',
        suitable: 'Every third to fifth week, and after very hard climbing days.',
      },
    },
    density: {
      title: 'Steady intervals · 10 / 20',
      purpose: 'Ten steady, low-effort intervals.',
      about:
        'Ten seconds of load and twenty of rest keep the muscles supplied with oxygen the whole time. You collect a lot of hanging time that way without the burning that costs days of recovery.',
      instructions:
        'Set the support so that the first hang feels almost too easy. Grip with an open hand and let your thumb rest.\n\nFollow the timer for ten intervals. Check your posture in every third one: long neck, active shoulders, quiet feet. If the last two become a fight, note down more support for next time.',
      guidance: {
        effort: 'Even, around 4 out of 10 from the first to the last hang.',
        load: 'About a third of what you can hold for 10 seconds is enough.',
      },
    },
    easy: {
      title: 'Easy hangs',
      purpose: 'Four easy, supported hangs.',
      about:
        'Regular gentle load is what prepares tendons for harder climbing. Four hangs are quickly done, and because your feet help, you decide second by second how much your fingers carry.',
      instructions:
        'Stand under the board with bent knees and take hold of a 20 mm edge with four fingers. Sink down slowly until you feel a clear but pleasant pull.\n\nHold this for 8 seconds and stand up again instead of letting go suddenly. Rest for two minutes. After four hangs you are finished; leave a day before the next session.',
    },
    first_hangs: {
      title: 'First supported hangs',
      purpose: 'Practise taking up the load smoothly.',
      about:
        'Before you train strength, your hands and shoulders should learn how to take hold of a board. Three hangs of 5 seconds are enough to find a safe posture without tiring.',
      instructions:
        'Choose the biggest edge. Pull your shoulder blades slightly down and back before your fingers take any weight, and leave your feet on the floor.\n\nLower yourself over two seconds, hold still and come up again. Do it three times with 90 seconds’ rest. Watch the joints nearest your fingertips: they should stay slightly bent and not buckle.',
      guidance: {
        effort: 'Barely noticeable. This is about posture, not strength.',
        next: 'After two or three sessions go on to three hangs of 8 seconds.',
      },
    },
    grip_crimp: {
      title: 'Supported half crimp',
      purpose: 'Practise the position with foot support.',
      about:
        'In the half crimp the middle finger joints are bent at about a right angle. The position holds small edges well, but loads the fingers differently from an open hand, so it deserves practice of its own.',
      instructions:
        'Put your fingers on the edge, bend them until the middle joints form a right angle and leave the thumb off. Only now let your feet give up some weight.\n\nHold the angle for 7 seconds. If your fingers open, the load was too high: go back to more support. Four hangs with 90 seconds between are enough, with both hands looking the same.',
      guidance: {
        effort: 'Moderate. The finger angle decides when a hang is over.',
        load: 'Use clearly more support than with an open hand.',
        next: 'Reduce the support when all four hangs keep their angle.',
        suitable: 'Climbers who hang safely but have avoided small edges so far.',
      },
    },
    grip_three: {
      title: 'Supported three-finger hangs',
      purpose: 'Practise an open hand with three fingers.',
      about:
        'Pockets and narrow holds have no room for the little finger. With three fingers, each carries more and the hand lies differently on the hold. A deep edge and your feet keep the step small.',
      instructions:
        'Lay index, middle and ring finger on a 25 mm edge and let the little finger hang relaxed beside it. Begin with most of your weight on your feet.\n\nHang for 7 seconds, three times, with two minutes between. The fingers stay long, almost straight. Stop straight away if you feel a pull in the palm or along one finger.',
      guidance: {
        load: 'Let your feet take at least half of your weight at first.',
        next: 'Keep fingers and support the same, and don’t compare with four-finger hangs.',
        suitable: 'Experienced climbers who are preparing for pockets.',
      },
    },
    long_hangs: {
      title: 'Long easy hangs',
      purpose: 'Five thirty-second hangs at a low, steady load.',
      about:
        'Half a minute at a low load is long enough to give tendons and connective tissue a lasting stimulus. It feels like nothing special and suits weeks when you want to do something without getting tired.',
      instructions:
        'Find a position that would let you talk the whole time: feet on a chair, a deep edge, open hand. Take up the load slowly.\n\nStay for 30 seconds and rest for a minute, five times. Make small corrections with your feet if your grip begins to slip. Breathe into your belly and let your jaw relax.',
      guidance: {
        effort: '2 to 3 out of 10. Warmth is welcome, burning is not.',
        load: 'Roughly a fifth of your strongest hang; your feet do the rest.',
      },
    },
    maintenance: {
      title: 'Strength maintenance',
      purpose: 'Two familiar hangs with full recovery.',
      about:
        'Strength that you have built is kept with surprisingly little. Two good hangs a week are often enough while you spend your energy on a project, a trip or a busy job.',
      instructions:
        'Warm up as for a full session, because two hangs are heavy too. Use an edge and a load that you know well.\n\nHang for 10 seconds, rest for three minutes, and hang once more. Then stop, even if a third would work. If you go climbing on the same day, do the hangs first.',
      guidance: {
        load: 'The load of your last strength sessions, without an increase.',
        next: 'Go back to four hangs when you have time to train again.',
      },
    },
    min_edge: {
      title: 'Minimum-edge hangs',
      purpose: 'Body-weight hangs on the smallest edge you can hold.',
      about:
        'Here the edge gets smaller instead of the weight heavier. That trains the precise use of your fingertips which hard routes ask for, and needs no equipment besides a board with several depths.',
      instructions:
        'Find the edge that you can hold at body weight for about 13 seconds in a half crimp. Brush it and check your skin.\n\nHang for 10 seconds, five times, with three minutes between. Put each finger in place with care before you load. When the skin starts to slip or hurt, take the next larger edge for the remaining hangs.',
      guidance: {
        load: 'Add no weight; the edge alone sets the difficulty.',
        next: 'Try an edge 1 to 2 mm smaller when all five hangs last 10 seconds.',
      },
    },
    recruitment: {
      title: 'Short recruitment hangs',
      purpose: 'Brief hangs with full recovery. Adjust the assistance before starting.',
      about:
        'Three strong but short hangs tell your nervous system that power is needed today. Done a few minutes before hard boulders, they can make the first serious attempts feel better.',
      instructions:
        'Do a general warm-up and some easy climbing first. Then take hold of a 20 mm edge and build up tension over a second.\n\nPull firmly for 5 seconds without reaching your limit and let go. Rest for 90 seconds, three hangs in all. Start climbing within ten minutes, as long as the effect lasts.',
      guidance: {
        effort: 'Strong but brief, about 7 out of 10. You should feel awake, not tired.',
        suitable: 'Regular hangboarders right before hard climbing.',
      },
    },
    repeaters: {
      title: 'Repeaters · 7 / 3',
      purpose: 'Six repetitions per set, with short rests.',
      about:
        'Seven seconds of holding and three of letting go resemble the rhythm of climbing. The short rest is not long enough to recover, so you train to hold on while you tire.',
      instructions:
        'Warm up well and adjust the load so that the sixth hang of the first set is hard but sure. Chalk up before you begin, as there is no time later.\n\nHang for 7 seconds, rest for 3, six times per set. Then three minutes off. In the third set your arms may burn; if you lose the grip earlier, reduce the load and finish the set.',
    },
    repeaters_build: {
      title: 'Six-repeat build-up',
      purpose: 'Two sets with two extra repetitions each.',
      about:
        'This session is the bridge between the supported start and full repeaters. The sets grow from four to six hangs, while two sets and a little foot support keep the total small.',
      instructions:
        'Keep the support that worked well with four hangs. Hang for 7 seconds and rest for 3 until you have done six.\n\nRest for three minutes and do a second set. Pay attention to hangs five and six, which are new: the same grip, calm breath, shoulders active. If one of them fails, put a foot down more firmly.',
      guidance: {
        load: 'Change only the number of hangs for now, not the support.',
        next: 'When both sets succeed twice in a row, add the third.',
      },
    },
    repeaters_halfcrimp: {
      title: 'Supported half-crimp repeaters',
      purpose: 'Practise a steady half crimp across short sets.',
      about:
        'Tired fingers tend to slide from a half crimp into an open hand. Short sets with support let you practise keeping the angle even though the hangs come quickly one after another.',
      instructions:
        'Start with more foot support than for single hangs. Set the right angle in the middle joints again before each hang.\n\nHang for 7 seconds, rest for 3, four times. After three minutes comes the second and last set. End a hang early rather than let your fingers open under load, and look at the weaker hand in particular.',
      guidance: {
        load: 'As much support as it takes to keep the angle in hang four.',
        next: 'First take away support, and only then lengthen the sets.',
        suitable: 'Climbers who already master single half-crimp hangs.',
      },
    },
    repeaters_intro: {
      title: 'Supported repeaters',
      purpose: 'Two short sets to learn the rhythm.',
      about:
        'With only 3 seconds between hangs, taking hold has to be quick and clean. Two sets of four supported hangs teach you this rhythm before the load becomes serious.',
      instructions:
        'Stand so that you can reach the edge without a jump. In the short rest open your hands, shake them once and take hold again calmly.\n\nHang for 7 seconds and rest for 3, four times. Take three minutes off and do it once more. If you are late for the next hang, simply join in; the timer doesn’t mind.',
      guidance: {
        effort: 'Easy to moderate. Counting along is the hardest part.',
        next: 'Lengthen the sets to six hangs once the rhythm feels natural.',
        suitable: 'Anyone at home with supported hangs and new to repeaters.',
      },
    },
    repeaters_long: {
      title: 'Repeaters · 10 / 5',
      purpose: 'Longer repetitions in shorter sets.',
      about:
        'Some routes keep you on one hold for a long time while you clip or sort out your feet. Ten seconds per hang train this, and four of them make a set hard enough.',
      instructions:
        'Take less load than for hangs of 7 seconds. Settle into each hang: first the fingers, then the shoulders, then the breath.\n\nHang for 10 seconds and rest for 5, four times, with three minutes between the three sets. Count the last three seconds out loud so that you don’t let go too early. Extra hangs are not needed.',
      guidance: {
        load: 'Begin 10 to 15 percent below your load for repeaters with 7 seconds.',
      },
    },
    repeaters_maintenance: {
      title: 'One repeater set',
      purpose: 'A short session alongside your climbing.',
      about:
        'One full set preserves the endurance that you have built, in a single minute. That makes it easy to attach to the warm-up in weeks when climbing itself is training enough.',
      instructions:
        'Do it when you are warm, before the main part of your climbing and not when your forearms are already full.\n\nHang for 7 seconds and rest for 3, six times. Use your familiar load and leave something in reserve. After that wait five minutes before you get on a hard route or problem.',
      guidance: {
        effort: '6 out of 10. It must not spoil the climbing that follows.',
        next: 'Once or twice a week is enough; there is nothing to increase here.',
        suitable: 'Busy climbing weeks, trips and the time around a project.',
      },
    },
    repeaters_short: {
      title: 'Repeaters · 6 / 4',
      purpose: 'Shorter hangs with a little more rest.',
      about:
        'One second less hanging and one more of rest change a surprising amount: the sets stay cleaner and you can use a slightly higher load. A good choice when 7 / 3 always ends in a fight.',
      instructions:
        'Choose the load of your last 7 / 3 session for the first attempt. Place your fingers at the same spot on the edge each time.\n\nHang for 6 seconds, rest for 4, six times per set, with three minutes between the three sets. Use the fourth second to take hold in good time, so that the hang begins with the signal.',
      guidance: {
        next: 'Return to 7 / 3 with this load when all three sets succeed.',
      },
    },
    return_long: {
      title: 'Supported 10-second hangs',
      purpose: 'Keep the effort easy across all four hangs.',
      about:
        'Two more seconds per hang are the last small step before you train with a real load. Your fingers learn to stay quiet for longer, and your feet still decide how much they carry.',
      instructions:
        'Set yourself up as for the shorter hangs, with a 20 mm edge and an open hand. Don’t reduce the support just because you feel good today.\n\nHang four times for 10 seconds and rest for two minutes each time. In the last three seconds check whether your grip still looks the same as at the beginning.',
      guidance: {
        next: 'Try the short strength session after two weeks without complaints.',
      },
    },
    return_short: {
      title: 'Short return session',
      purpose: 'Three easy, supported hangs.',
      about:
        'After a break your muscles come back within weeks, while tendons take months. Three easy hangs respect this difference and still bring the habit of training back.',
      instructions:
        'Forget the weights from before your break. Put both feet on the ground, take a comfortable edge and let your fingers carry only a part of you.\n\nHold for 8 seconds, three times, with two minutes’ rest. Note in the evening and next morning how your fingers feel. Stiffness that has gone after getting up is fine, pain is not.',
      guidance: {
        next: 'Add a fourth hang after one or two comfortable weeks.',
      },
    },
    seven_fifty_three: {
      title: '7 / 53 hangs',
      purpose: 'Three heavy seven-second hangs per set, each a minute apart.',
      about:
        'Each minute begins with a hang of 7 seconds, followed by 53 seconds’ rest. That is enough for the next hang to be strong again, and so nine heavy hangs fit into a quarter of an hour.',
      instructions:
        'Warm up for a good ten minutes and work up to your load with two lighter hangs. Have the weight belt ready, so that you can take it off in the rests.\n\nHang at the start of every minute, three times per set. After three minutes’ rest come sets two and three. If a hang lasts less than 7 seconds, reduce the load at once instead of squeezing out the rest.',
      guidance: {
        load: 'A weight that you could hold for 10 seconds, not longer.',
        next: 'Add 1 to 2 kg when the ninth hang lasts the full 7 seconds.',
      },
    },
    strength10: {
      title: 'Strength · 10-second hangs',
      purpose: 'Four working hangs with full recovery.',
      about:
        'Ten seconds are long enough to load the tendons and short enough for a high weight. Long rests make each hang as good as the first; quality is what makes fingers stronger, not fatigue.',
      instructions:
        'Come to the board rested and warm, never after hard climbing. Build up tension over a second, with straight wrists and active shoulders.\n\nHang four times for 10 seconds and rest for three minutes in between, seated if possible. Stop each hang with about three seconds in reserve. Twice a week is plenty, with two days between if you can.',
    },
    strength12: {
      title: 'Strength · 12-second hangs',
      purpose: 'Longer hangs with fewer sets.',
      about:
        'Two extra seconds shift the focus from producing force to sustaining it. Three hangs are enough, and four minutes of rest let you start each of them without tiredness.',
      instructions:
        'Reduce the load compared with your 10-second hangs and warm up with the same grip. Set the timer where you can see it without turning your head.\n\nHang for 12 seconds, three times, with four minutes’ rest. Keep breathing, because from second eight on most people hold their breath. End the hang as soon as your fingers begin to open.',
      guidance: {
        load: 'Take about 5 percent less than for hangs of 10 seconds.',
      },
    },
    strength_crimp: {
      title: 'Half-crimp strength',
      purpose: 'Train a familiar half-crimp position.',
      about:
        'Many small edges can only be held with bent fingers. Four hangs of 10 seconds strengthen exactly this position, provided you already hold it safely with less load.',
      instructions:
        'Warm up with open-hand hangs first and then with two light ones in the half crimp. The thumb stays off the fingers.\n\nHang four times for 10 seconds with three minutes between. The right angle in the middle joints is your limit: when it opens, you have reached the end, no matter what the timer says. Skip the session if a finger is tender.',
      guidance: {
        load: 'Start at body weight or below, whatever your open hand can do.',
        next: 'Add at most 1 kg at a time and stay with it for two weeks.',
        suitable: 'Climbers with a steady half crimp and years of regular climbing.',
      },
    },
    strength_low: {
      title: 'Short strength session',
      purpose: 'Three working hangs with full recovery.',
      about:
        'This is the place to find the weight that suits you. One hang fewer than in the full session leaves room to adjust the load and to see how your fingers react the next day.',
      instructions:
        'Begin with a load that seems too light. After the first hang decide whether to take more, the same or less for the second.\n\nHang three times for 10 seconds and rest for three minutes. Write down the load of the third hang: it is your starting point for the coming weeks. Careful estimates pay off here, since later you only repeat them.',
      guidance: {
        next: 'Keep the load and add a fourth hang the week after.',
      },
    },
    strength_short: {
      title: 'Strength · 5-second hangs',
      purpose: 'Brief efforts with long rests.',
      about:
        'The shorter the hang, the more weight is possible. Five seconds train the ability to apply full force quickly, as when you catch a small hold. Joints and skin have little time to complain.',
      instructions:
        'Because the weight is high, take more time for warming up: ten minutes in general and three hangs with rising load.\n\nHang for 5 seconds, five times, with three minutes’ rest. Take up the load quickly but without a jerk. If you need more than a second to find the hold, let go and start again.',
      guidance: {
        next: 'After three weeks change to hangs of 10 seconds with less weight.',
      },
    },
    warmup: {
      title: 'Supported warm-up',
      purpose: 'Use comfortable edges and keep your feet supported.',
      about:
        'Warm fingers are more supple and take load better. Five short hangs with rising load prepare them in about five minutes, whether you go on to the board, the wall or the rock.',
      instructions:
        'Raise your pulse first: a few minutes of brisk walking, jumping or arm circles. Open and close your hands twenty times.\n\nHang for 5 seconds, five times, with 45 seconds between. Begin with your feet carrying most of your weight and take a little away each time. The last hang may feel like work, but not yet like training.',
    },
  },
  programmes: {
    capacity: {
      title: 'Steady endurance',
      purpose: 'Extend easy intervals while keeping the load steady.',
      weeks: {
        week_0: {
          title: 'Start short',
          focus: 'Find the support that makes six intervals feel light.',
        },
        week_1: {
          title: 'Repeat',
          focus: 'Do the same sessions again and watch your shoulders.',
        },
        week_2: {
          title: 'Extend the block',
          focus: 'Go from six to ten intervals without changing the load.',
        },
        week_3: {
          title: 'Light week',
          focus: 'Back to six, so that your forearms can adapt.',
        },
      },
    },
    endurance: {
      title: 'Repeater endurance',
      purpose: 'Build volume with short rests.',
      weeks: {
        week_0: {
          title: 'Find the rhythm',
          focus: 'Learn to take hold again within 3 seconds.',
        },
        week_1: {
          title: 'Extend each set',
          focus: 'Six hangs per set instead of four, with the same support.',
        },
        week_2: {
          title: 'Light week',
          focus: 'Three short single hangs leave room for recovery.',
        },
        week_3: {
          title: 'Return to volume',
          focus: 'Pick up again where you stopped two weeks ago.',
        },
        week_4: {
          title: 'Add a set',
          focus: 'Three full sets. Reduce the load if the last one breaks off.',
        },
        week_5: {
          title: 'Review',
          focus: 'First an easy session, then a set that you can compare later.',
        },
      },
    },
    halfcrimp: {
      title: 'Half-crimp practice',
      purpose: 'Supported single hangs, then short repeater sets.',
      weeks: {
        week_0: {
          title: 'Find the position',
          focus: 'Get to know the right angle in the middle finger joints.',
        },
        week_1: {
          title: 'Repeat',
          focus: 'Same hangs, same support: let the grip become a habit.',
        },
        week_2: {
          title: 'Add repetitions',
          focus: 'Keep the angle although the rests shrink to 3 seconds.',
        },
        week_3: {
          title: 'Light week',
          focus: 'Single hangs again, so that your fingers can adapt.',
        },
      },
    },
    mixed: {
      title: 'Strength and repeaters',
      purpose: 'Alternate single hangs and short-rest sets.',
      weeks: {
        week_0: {
          title: 'Set a repeatable load',
          focus: 'Choose a load that works on both days of the week.',
        },
        week_1: {
          title: 'Repeat',
          focus: 'Confirm the load before anything is added.',
        },
        week_2: {
          title: 'Add one hang',
          focus: 'The strength day grows to four hangs, the other stays as it is.',
        },
        week_3: {
          title: 'Light week',
          focus: 'Two hangs on one day and a single set on the other.',
        },
      },
    },
    return: {
      title: 'Return to hanging',
      purpose: 'Supported hangs after a break.',
      weeks: {
        week_0: {
          title: 'Settle in',
          focus: 'Three hangs per session, with plenty of help from your feet.',
        },
        week_1: {
          title: 'Add one hang',
          focus: 'A fourth hang is the only thing that changes.',
        },
        week_2: {
          title: 'Consolidate',
          focus: 'Let the four hangs become ordinary, without adding load.',
        },
        week_3: {
          title: 'Extend the hang',
          focus: 'Stay for 10 seconds instead of 8 and keep it easy.',
        },
      },
    },
    strength: {
      title: 'Finger strength',
      purpose: 'Single hangs with lighter weeks.',
      weeks: {
        week_0: {
          title: 'Find your load',
          focus: 'Feel your way to a weight with three seconds in reserve.',
        },
        week_1: {
          title: 'Build volume',
          focus: 'Four hangs instead of three at the load you found.',
        },
        week_2: {
          title: 'Light week',
          focus: 'Two hangs are enough to keep what you have gained.',
        },
        week_3: {
          title: 'Return to volume',
          focus: 'Four hangs again. They should feel easier than in week 2.',
        },
        week_4: {
          title: 'Consolidate',
          focus: 'Keep the load once more and improve your posture.',
        },
        week_5: {
          title: 'Review',
          focus: 'A short session, then the same four hangs that you will repeat one day.',
        },
      },
    },
  },
} satisfies MessageTree
