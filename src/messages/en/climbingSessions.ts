/*
 * Supplies the English wording for climbing sessions as one nested constant, from button labels to
 * full training descriptions. Short interface strings sit at the top level, while `focus` and
 * `legacyGoal` are keyed by the same four training qualities. `catalogue` maps a session key to
 * its title, summary, grade, purpose and instructions, and adds `blocks` captions where the
 * difficulty changes in steps within a session. Nothing is computed here: text in braces is a slot
 * that has to be filled before display, and a bar separates the singular wording from the plural
 * one.
 */
import type { MessageTree } from '../messageTree'

/**
 * `satisfies` checks the object against `MessageTree` without widening it, so the exact keys stay
 * in its type. Keep slot names such as `{done}` unchanged when rewording, and keep them on both
 * sides of a bar: with a count of 1 the left form of `exerciseCount` reads "1 exercise", with 3
 * the right one reads "3 exercises". `\n\n` splits instructions into paragraphs. Catalogue prose
 * repeats its own arithmetic, so change related numbers together: `boulder_intervals` speaks of
 * attempt eighteen because 6 problems × 3 attempts = 18, and `boulder_pyramid` totals ten from 4 +
 * 3 + 2 + 1.
 */
export const climbingSessions = {
  attempt: 'Attempt',
  attemptProgress: '{done} of {total} attempts',
  attemptRest: 'Rest between attempts',
  attemptRestSeconds: 'Rest between attempts (s)',
  attemptsPerClimb: 'Attempts per climb',
  blockProblems: 'Boulder {range} | Boulders {range}',
  blockRoutes: 'Route {range} | Routes {range}',
  climbFinished: 'Climb finished',
  climbNumber: 'Climb {number}',
  climbRest: 'Rest between climbs',
  climbRestSeconds: 'Rest between climbs (s)',
  combined: 'Combined sessions',
  continue: 'Go to next climb',
  create: 'Create climbing session',
  createShort: 'Create',
  details: 'How to run the session',
  discard: 'Discard changes',
  duration: 'Duration',
  durationMinutes: 'Duration (min)',
  edit: 'Edit session',
  effort: 'Effort',
  exerciseCount: '{count} exercise | {count} exercises',
  exercises: 'Exercises',
  finishClimb: 'Done with this climb',
  focusLabel: 'Focus',
  goal: 'Why it works',
  grade: 'Difficulty',
  holdDose: '{sets} × {seconds} s · {rest} rest',
  instructions: 'How to do it',
  loadFailed: 'Your own sessions could not be loaded.',
  mine: 'My sessions',
  minutes: '{count} min',
  name: 'Name',
  next: 'Next sessions: {category}',
  nextClimb: 'Skip to next climb',
  noResults: 'No sessions match this search.',
  offWall: 'Strength & balance',
  order: 'Order',
  orderByClimb: 'All attempts on one climb first',
  orderRounds: 'One attempt on each climb per round',
  player: 'Climbing session',
  prescription: '{count} route · {attempts} | {count} routes · {attempts} each',
  prescriptionProblems: '{count} boulder · {attempts} | {count} boulders · {attempts} each',
  previous: 'Previous sessions: {category}',
  progress: '{done} of {total} climbs done',
  record: 'Record session',
  remove: 'Delete session',
  removeEffect: 'Existing plans, workouts and recordings are kept.',
  roundRest: 'Rest between rounds',
  roundRestSeconds: 'Rest between rounds (s)',
  saveFailed: 'The change could not be saved. Try again, or reopen the session to load its current state.',
  search: 'Search sessions',
  sessionFinished: 'All climbs done. Well climbed!',
  setsDose: '{sets} × {repetitions} · {rest} rest',
  start: 'Start session',
  structure: 'Structure',
  summary: 'Goal in one sentence',
  targets: 'Planned climbs',
  training: 'Sessions',
  withExercises: '{dose} · {count} exercise | {dose} · {count} exercises',
  focus: {
    endurance: 'Endurance',
    power: 'Power',
    power_endurance: 'Power endurance',
    technique: 'Technique',
  },
  legacyGoal: {
    endurance: 'Climb for longer without tiring.',
    power: 'Manage harder single moves.',
    power_endurance: 'String many hard moves together.',
    technique: 'Move with more control and less strength.',
  },
  catalogue: {
    boulder_warmup: {
      title: 'Boulder warm-up',
      summary: 'Nine easy problems that lead your fingers and shoulders gently towards harder moves.',
      grade: 'From very easy to two grades below your maximum',
      purpose:
        'Tendons and pulleys in the fingers need longer than muscles to get ready for load. Building up gradually gives them that time, warms you through and makes your footwork precise again. You start the real session fresher than if you jumped straight onto a hard problem, and your first serious attempt isn’t a cold one.',
      instructions:
        'Move for a few minutes first: circle your arms, loosen your hips, open and close your hands. Then climb four very easy problems on large holds and step down instead of jumping.\n\nGo on with three easy and two medium problems, one attempt each, with about 90 seconds between them. Try out different grips. Your forearms should feel warm, never tired; if a finger twinges, stay on large holds.',
      blocks: {
        block1: 'Very easy, large holds',
        block2: 'Easy, at least four grades below your maximum',
        block3: 'Medium, two to three grades below your maximum',
      },
    },
    boulder_technique: {
      title: 'Silent feet',
      summary: 'Six easy problems, climbed twice each: the second time must be quieter than the first.',
      grade: 'Three to four grades below your maximum',
      purpose:
        'Precise feet carry weight that your arms would otherwise have to hold. On easy ground you are free to watch every step, and a noise tells you at once when a foot lands too fast. Repeating the problem straight away turns the correction into a habit that lasts when the climbing gets hard.',
      instructions:
        'Climb the problem once as usual and notice where your shoes scrape or knock. Rest for a minute and think about the two loudest steps.\n\nOn the second attempt look at each foothold until your toes are on it, and shift your weight only then. Change the problem after two attempts and rest for two minutes. If all six are silent, choose smaller footholds next time, not smaller handholds.',
    },
    boulder_downclimb: {
      title: 'Up and back down',
      summary: 'Climb eight problems to the top and reverse every move until you stand on the mat again.',
      grade: 'Four grades below your maximum',
      purpose:
        'Climbing down asks your legs to lower you slowly and your eyes to search for footholds below. It trains body tension, memory for sequences and calm in positions that you normally rush through. You also double the time on the wall without extra strain for the fingers, and you save your ankles and knees sixteen jumps.',
      instructions:
        'Before you start, look for the footholds that you will need on the way back. Climb up at an even pace and touch the last hold with both hands.\n\nNow go down the same way: first lower a foot, then the hand on the same side. Keep your hips close to the wall. Do each problem twice with a minute’s rest, then take two minutes. Jump off only when you are stuck and the mat below is free.',
    },
    boulder_flash: {
      title: 'Flash practice',
      summary: 'Eight unknown problems and exactly one attempt at each. What counts is the plan before you start.',
      grade: 'One to two grades below your maximum',
      purpose:
        'With only one attempt you have to read the problem properly. You learn to see from the ground how the holds are meant to be used, where your weight belongs and which move will be the hard one. That skill helps on every new wall and outdoors, and it cannot be trained by repeating what you already know.',
      instructions:
        'Choose eight problems that you have never touched or watched. Take two minutes for each: go through every move with your hands in the air, name the hardest one and have a second idea ready for it.\n\nThen climb, and finish the attempt even if the plan fails; improvising is part of it. Afterwards compare what you expected with what happened. Rest for three minutes before the next problem and don’t go back to a missed one today.',
    },
    boulder_weakness: {
      title: 'What you like to avoid',
      summary: 'Five problems in the style that suits you least, at a difficulty that still lets you learn.',
      grade: 'Two to three grades below your maximum',
      purpose:
        'Most people choose what they are good at, so the gap to their weak side grows every year. Slabs, slopers, heel hooks or big moves: whatever you walk past holds the quickest progress. Because the grade is low, you practise the unfamiliar movement itself and are not simply defeated by it.',
      instructions:
        'Name one weakness before you start climbing and stay with it for the whole session. Ask someone who is good at it to show you one of the problems.\n\nYou have three attempts per problem with two minutes between them. Change one thing each time: the position of your hips, the speed or the foot. Write down which change helped. Go home while it is still fun, and come back to the same style next week.',
    },
    boulder_intervals: {
      title: 'Strong attempts',
      summary: 'Six hard problems with three good attempts each and a proper rest after every one.',
      grade: 'One grade below your maximum',
      purpose:
        'Strength grows when muscles work hard while they are fresh. Three minutes are enough to refill most of the quick energy that a hard problem uses up, so attempt eighteen can still be a good one. The fixed rhythm also protects you from the usual mistake of trying again far too soon.',
      instructions:
        'Warm up thoroughly and pick six problems of different styles that you could do in two to five attempts. Start the timer the moment you leave the wall.\n\nSit down during the three minutes, brush the holds and think about one improvement. If you top a problem early, use the remaining attempts to climb it more smoothly. End the session when your attempts get visibly shorter, even if some are left.',
    },
    boulder_tension: {
      title: 'Body tension',
      summary: 'Four steep problems on which your feet stay on the wall from the first to the last move.',
      grade: 'Two grades below your maximum',
      purpose:
        'In an overhang the trunk connects hands and feet. If it gives way, the feet cut loose and the fingers suddenly carry everything. Climbing steep ground without letting a foot slip teaches you to pull actively with your toes and to tense back, glutes and stomach at the right moment.',
      instructions:
        'Choose problems on a steep wall with footholds far from the hands. Before each move press your toes in as if you wanted to pull the foothold towards you.\n\nIf a foot comes off, the attempt is over: step down and find out which part of the body let go first. Three attempts per problem, three minutes between them. Keep breathing out during the hard move; holding your breath costs tension later.',
    },
    boulder_limit: {
      title: 'At your limit',
      summary: 'Three problems that seem barely possible, with up to six attempts each and long rests.',
      grade: 'Your maximum or one grade above it',
      purpose:
        'Problems at your limit demand everything at once: finger strength, coordination and the will to commit. Your nervous system learns to switch on more muscle fibres in a shorter time. A single new move that holds today is progress, even if you don’t reach the top for weeks.',
      instructions:
        'Come rested and warm up for at least 20 minutes. Work on single moves first, beginning with the hardest. An attempt may be one move; it only has to be a serious one.\n\nWait three minutes after each attempt and four before you change the problem. Stop at once if a finger, elbow or shoulder hurts, and also when your power fades. Two days without hard climbing afterwards are part of this session.',
    },
    boulder_board: {
      title: 'Board power',
      summary: 'Eight short problems on a training board: the first four to get going, the others hard.',
      grade: 'From two grades below your board maximum up to it',
      purpose:
        'Boards offer small holds, a steep angle and the same problems for years. That makes them honest: you can see whether you have become stronger. Short, powerful sequences train fingers and pulling strength together, and because you can choose the grade exactly, the load rises in a controlled way.',
      instructions:
        'Warm up off the board first, including the small holds you are about to use. Climb four problems with two attempts each and check whether fingers and shoulders feel good.\n\nThen come four hard ones with three attempts each. Rest for three minutes every time. Grip with slightly bent fingers instead of a full crimp where you can. Note the angle and the name of each problem, so that you can compare in a few weeks.',
      blocks: {
        block1: 'Two grades below your board maximum',
        block2: 'Your board maximum or just below',
      },
    },
    boulder_pyramid: {
      title: 'Boulder pyramid',
      summary: 'Ten problems in four steps: fewer of them each time, but harder and with more attempts.',
      grade: 'From three grades below your maximum up to it',
      purpose:
        'The pyramid leads you to your hardest problem without a jump in load. The broad base collects successes and good movement, the narrow top asks for your best. If you note the results, you quickly see where the pyramid is thin, and that is the grade to practise more.',
      instructions:
        'Begin with four problems that you should do straight away, one attempt each. Follow with three a grade harder, two attempts each, and take your time to read them.\n\nFor the next two you have three attempts, for the last one four. Rest for three minutes throughout. If you get stuck on one step, stay there and don’t climb any harder today. One success at the top is plenty.',
      blocks: {
        block1: 'Three grades below your maximum',
        block2: 'Two grades below your maximum',
        block3: 'One grade below your maximum',
        block4: 'Your maximum grade',
      },
    },
    boulder_dynamic: {
      title: 'Dynamic moves',
      summary: 'Five problems with swings, catches and jumps, where timing matters more than strength.',
      grade: 'Two grades below your maximum',
      purpose:
        'A dynamic move uses the moment when your body weighs almost nothing. Hit it, and you need far less strength than for a locked-off reach. This timing is a skill like throwing a ball: it improves through many fresh attempts, and hesitation disappears once you know how landing and swing feel.',
      instructions:
        'Check the landing area and make sure that nobody stands there. Try the key move on its own first: start low, push with your legs and look at the target hold the whole time.\n\nCatch it at the highest point, with bent arms and tense shoulders. Three attempts per problem, three minutes between them. Fall with soft knees and roll backwards. Leave out jumps if a shoulder or ankle bothers you.',
    },
    boulder_comp_blocks: {
      title: 'Competition rounds',
      summary: 'Five problems as in a competition: a few quick attempts, then a rest and on to the next.',
      grade: 'One grade below your maximum',
      purpose:
        'With only 30 seconds between attempts you learn to decide under pressure: try the same again or change the plan? You practise recovering quickly, staying calm after a fall and leaving a problem behind when its time is over. It is useful for competitions and for any evening when the gym is full.',
      instructions:
        'Let someone else choose five unknown problems for you, or pick them at random. Turn to the first one only when its round begins and give yourself a minute to read it.\n\nYou have up to four attempts with 30 seconds between them. Once you reach the top, the round is over. Then rest for four minutes with your back to the wall. Count tops and attempts, as the judges would, and compare with your last session.',
    },
    boulder_4x4: {
      title: '4×4, problem by problem',
      summary: 'Climb one problem four times with hardly a break, rest for four minutes and take the next.',
      grade: 'Three grades below your maximum',
      purpose:
        'The same moves four times in a row fill the forearms until they burn. Your body gets better at clearing that fatigue, and you learn to climb cleanly while it rises. Because you know the problem by heart after the first lap, nothing distracts you from breathing, feet and an even pace.',
      instructions:
        'Choose four problems with eight to twelve moves that you never fall off when fresh. Climb the first one, walk back to the start and set off again after 15 seconds.\n\nAfter four laps rest for four minutes and move on. Laps three and four should be hard but possible. If you fall on the second lap, take an easier problem; if the fourth feels light, a harder one next time. Not a session for the day before a project.',
    },
    boulder_4x4_rounds: {
      title: '4×4 in rounds',
      summary: 'Four different problems in a row make a round. Do four rounds with four minutes between them.',
      grade: 'Two to three grades below your maximum',
      purpose:
        'Changing between problems is closer to a long route than repeating one: grips, angles and rhythm vary while the pump builds up. You train power endurance and at the same time learn to adjust quickly. The longer rest between rounds keeps quality high enough for technique to survive.',
      instructions:
        'Look for four problems close together and put the hardest second, not last. Climb them one after the other with only 15 seconds to walk across.\n\nThen shake out your arms, drink something and start the next round after four minutes in the same order. Should you fall, go straight on to the next problem. Cut it to three rounds if the gym is crowded or your technique falls apart.',
    },
    boulder_laps: {
      title: 'Three laps each',
      summary: 'Six medium problems, three laps each, with half a minute to breathe between laps.',
      grade: 'Two to three grades below your maximum',
      purpose:
        'Half a minute is enough to lower your pulse a little, but not to recover. So you begin each lap slightly more tired and practise keeping the quality up anyway. Compared with shorter rests the problems can be harder, which makes this a good bridge between pure power and endurance.',
      instructions:
        'Climb the problem once to get to know it; that is lap one. Use the 30 seconds to chalk up and shake out, not to talk.\n\nAim to make lap three look like lap one, with the same feet and the same speed. Rest for three minutes before the next problem and alternate between steep and vertical walls. If a lap fails, note the move: that is where strength or technique runs out first.',
    },
    boulder_circuits: {
      title: 'Long circuits',
      summary: 'Three circuits of about 25 moves each, repeated three times: a route without a rope.',
      grade: 'Each move four grades below your boulder maximum',
      purpose:
        'Many routes are decided within one to two minutes of steady climbing. Circuits bring exactly this load to the bouldering wall and let you set where a rest comes and how hard it gets after it. They are ideal when you have nobody to belay you or are preparing for a particular route.',
      instructions:
        'Put together a circuit by linking easy problems up, across and down, with a good hold to shake out halfway. Climb it once slowly to learn the order.\n\nThen do it three times with three minutes’ rest. Finish feeling that you could manage five more moves, but not fifteen. Take five minutes before the second circuit, and let others pass when you cross their problems.',
    },
    boulder_volume: {
      title: 'A dozen easy ones',
      summary: 'Twelve different problems, one attempt each, at a pace that you could keep up all evening.',
      grade: 'Three to four grades below your maximum',
      purpose:
        'Variety is what teaches movement: twelve problems mean twelve different puzzles for hands, feet and hips. The light load gets tendons used to regular climbing and improves the blood supply of the forearms. This kind of session rarely feels spectacular, yet it carries the harder ones.',
      instructions:
        'Walk through the whole gym and take something from every wall: slab, vertical, overhang, arête. Climb each problem once, unhurried, and get down in a controlled way.\n\nRest for about two minutes, long enough to breathe through the nose again. If you fall, leave the problem and pick an easier one. At the end you should feel that you have moved a great deal and could still do more.',
    },
    boulder_arc: {
      title: 'Ten minutes without a break',
      summary: 'Three blocks of about ten minutes of easy traversing, without touching the floor.',
      grade: 'So easy that you can talk while climbing',
      purpose:
        'Long, gentle climbing lets the finest blood vessels in the forearm grow, so more oxygen gets in and tiredness clears sooner. That works only if the effort stays low and you never get properly pumped. Many weeks of it give you longer reserves on routes and quicker recovery between attempts.',
      instructions:
        'Look for a part of the wall where you are in nobody’s way, with large holds and good footholds. Climb sideways, up and down for ten minutes and change direction whenever you like.\n\nYour forearms may feel warm and slightly firm; if they get hard, go to bigger holds and shake out until it eases. Rest for five minutes and do two more blocks. Music or a conversation helps against boredom.',
    },
    boulder_recovery: {
      title: 'Easy recovery bouldering',
      summary: 'Fifteen very easy problems that get the blood moving without adding new tiredness.',
      grade: 'At least five grades below your maximum',
      purpose:
        'Light movement on the day after a hard session can ease stiffness, and it keeps joints supple. It does not replace sleep or a day off, so the whole value lies in holding back. Use the calm to enjoy climbing: long arms, soft grips and turns of the hip that you have no time for elsewhere.',
      instructions:
        'Stay on the largest holds in the gym and on walls that are not steep. Hold on only as firmly as you need to, and climb down whenever you can.\n\nA minute between problems is enough. Finish earlier if you feel heavier after five problems than before. With pain in a finger or joint, a walk is the better choice today. Stretch shoulders and forearms gently at the end.',
    },
    route_warmup: {
      title: 'Route warm-up',
      summary: 'Three routes, each a little harder, get body, head and rope partner ready for the day.',
      grade: 'From five down to two grades below your maximum',
      purpose:
        'If the first route is too hard, the forearms fill up and hardly recover for the rest of the day. Easy metres open the blood vessels first, so that later you stay fresh for longer. You and your partner also get used to each other again: rope handling, calls and the height.',
      instructions:
        'Check each other’s knot, harness and belay device before every route. Climb the first one slowly on large holds and shake out several times although you don’t need it yet.\n\nMake the second a grade or two harder, the third two grades below your maximum and in the style of your main goal. Rest for about four minutes, which passes while you belay. Then wait ten minutes before your first hard route.',
    },
    route_technique: {
      title: 'One task per route',
      summary: 'Four easy routes, each with one thing to watch: feet, hips, arms and breath.',
      grade: 'Three to four grades below your maximum',
      purpose:
        'You can only pay attention to one thing at a time. When each route has a single task, you really notice what your body does, and a whole route is long enough for the new pattern to settle. After four routes you know which task was hardest, and so what to practise next.',
      instructions:
        'Route one: place every foot once and don’t correct it. Route two: turn one hip towards the wall before each reach. Ask your partner to call out when you forget.\n\nRoute three: keep your arms straight whenever you are not moving. Route four: breathe out with each move. Rest for three minutes in between and tell your partner how it went before you swap.',
    },
    route_onsight: {
      title: 'Onsight day',
      summary: 'Four unknown routes with one attempt each. Read, decide and keep going.',
      grade: 'One to three grades below your redpoint maximum',
      purpose:
        'An onsight is decided by how well you read, where you rest and how quickly you make up your mind. None of that can be practised on familiar routes. Long breaks give every attempt a fair chance, and you get used to climbing on although you don’t know what comes next.',
      instructions:
        'Study the route from two places: find the rests, the clips and the section that looks hardest. Decide where you will climb quickly and where you will take your time.\n\nOnce on the wall, commit. When unsure, choose the simpler solution and move on, since standing still costs the most. After a fall you may finish the route, but the attempt is over. Rest for at least six minutes, and change the style with every route.',
    },
    route_clipping: {
      title: 'Calm clipping',
      summary: 'Lead four comfortable routes twice each, until clipping no longer interrupts your flow.',
      grade: 'Three to four grades below your maximum',
      purpose:
        'A hasty clip from a bad position costs more strength than many a hard move and is a common reason for long falls. With practice the hand finds the carabiner without a look, you clip from good holds and your partner gives rope at the right time. What remains is calm for the actual climbing.',
      instructions:
        'Practise on the ground first: clip twenty times with each hand, with the gate facing left and right. Make sure that the rope runs from the wall outwards through the carabiner.\n\nOn the first lead look for the best clipping position at each bolt, ideally with the carabiner between hips and face. On the second lead climb the same route faster with exactly these positions. Don’t pull up rope with your teeth near the ground.',
    },
    route_power: {
      title: 'Short and hard routes',
      summary: 'Four powerful routes or sections with two attempts each and enough rest to stay strong.',
      grade: 'Your maximum grade, or one below',
      purpose:
        'A route is only as easy as its hardest move. If you get stronger on the rope, every easier move costs a smaller share of your strength, and endurance improves without being trained. Short efforts with four minutes’ rest keep tiredness out of the way, so that power is what you really train.',
      instructions:
        'Pick routes with one clear hard section of up to ten moves. Climb to it without hurry, shake out at the last good hold and then go through it with full commitment.\n\nIf you fall, hang for a moment, look for a better solution and finish the section. Rest for four minutes, change the route after two attempts. Top rope is fine if falling would hold you back. Finish when the moves no longer feel snappy.',
    },
    route_redpoint: {
      title: 'Redpoint your project',
      summary: 'One route, up to five attempts and long rests: first learn the moves, then go for it.',
      grade: 'Your maximum or one grade above it',
      purpose:
        'A redpoint is mostly knowledge. Whoever knows each hold, each foot and each rest climbs the same route with far less strength. The first attempts are there to collect this knowledge, and rests of twelve minutes give the forearms time to clear, so that the serious attempt starts without a burden.',
      instructions:
        'Go from bolt to bolt on the first attempt, clean the holds and find the easiest way through each section. On the second, climb the sections in one piece and decide where you will rest and for how many breaths.\n\nGo through the route once with closed eyes before the third attempt. Now it counts: climb fast where it is hard. After a fall, climb on to the top to keep the ending fresh. Two serious attempts a day are often the best; leave the others if your strength has gone.',
    },
    route_intervals: {
      title: 'Route intervals',
      summary: 'Three demanding routes, three times each, with rests that are a little too short.',
      grade: 'Two grades below your maximum',
      purpose:
        'After four minutes the forearms are better, but not empty. Each repetition begins with some tiredness left over, and your body has to work anyway. This raises the number of hard moves that you can string together, and you learn what you do wrong first when you are pumped.',
      instructions:
        'Choose routes of 15 metres or more without a big rest and climb the first one three times. Your partner belays throughout; swap after the third time.\n\nBetween repetitions stay on your feet, move your arms and drink. The third time should just about work. If you fall, go on from where you are. Rest for six minutes before the next route. Do this at most twice a week and not before a day on a project.',
    },
    route_doubles: {
      title: 'Twice in one go',
      summary: 'Climb a route, lower off and start again at once. Then rest for a full ten minutes.',
      grade: 'Three grades below your maximum',
      purpose:
        'Two laps in a row make a gym route as long as a big one outdoors. The second begins where most people would stop, and this is where you train to find rests, loosen your grip and keep your breath steady. The long break afterwards allows the next double to be just as good.',
      instructions:
        'Agree with your partner that you are lowered quickly and get only 30 seconds on the ground. Leave the rope in and do the second lap on top rope if pulling it down takes too long.\n\nClimb the first lap with restraint, as if the wall were twice as high. On the second, shake out at every hold that allows it. Three such doubles are enough. If the second lap ends before halfway, choose an easier route.',
    },
    route_pyramid: {
      title: 'Route pyramid',
      summary: 'Seven routes rise in four steps to your maximum, with five minutes’ rest after each.',
      grade: 'From three grades below your maximum up to it',
      purpose:
        'By the time you reach the hardest route, you have six others in your arms. That is why this session trains the ability to give a lot late in the day. The gradual rise also shows you the grade where you start to rush, and that is the one to work on.',
      instructions:
        'Choose two routes for each of the first three steps and one for the top. They may differ in style, but the last one should suit you. Climb each of them once.\n\nSpend the rests belaying, sitting and drinking. If you fall on the third step, repeat that grade at the end instead of going higher. Keep a record of the routes and try to climb the same pyramid with fewer falls in three or four weeks.',
      blocks: {
        block1: 'Three grades below your maximum',
        block2: 'Two grades below your maximum',
        block3: 'One grade below your maximum',
        block4: 'Your maximum grade',
      },
    },
    route_repeats: {
      title: 'Same route, less effort',
      summary: 'Climb four routes twice each and use the second time to save strength.',
      grade: 'Three grades below your maximum',
      purpose:
        'Endurance grows through many metres, and through moves that cost less. The repetition brings both: the forearms work for a second time, and you know where a foot was missing or a hand held on too hard. Often the second ascent feels easier although you are more tired.',
      instructions:
        'On the first ascent rate your effort at the top from 1 to 10. Tell your partner where you lost the most strength, and listen to what they saw from below.\n\nAfter three minutes climb again with one change at exactly this place. Your number should fall by at least one. Then rest for four minutes and take the next route. Stay below 7 all the time, or the session turns into something else.',
    },
    route_arc: {
      title: 'Long easy blocks',
      summary: 'Three blocks of about ten minutes on the rope: up, down and up again without a stop.',
      grade: 'At least five grades below your maximum',
      purpose:
        'When muscles work lightly for a long time, their supply of blood and oxygen improves. All harder endurance training builds on that, and it helps you to recover at rests in the middle of a route. Time and patience do the work; anything that makes you gasp belongs to another day.',
      instructions:
        'Use a top rope or an auto belay that lets you climb down. Go up a very easy route, climb back down on any holds and change direction before you reach the floor.\n\nAfter ten minutes swap; the ten minutes of belaying are your rest. Keep a light, steady warmth in the forearms. If you start to hold on tightly, use bigger holds. Anyone who gets bored can practise turning in or crossing the feet.',
    },
    route_mileage: {
      title: 'Ten routes',
      summary: 'Collect as many good metres as possible: ten different routes, once each.',
      grade: 'Three to five grades below your maximum',
      purpose:
        'Ten routes are 150 metres or more in a normal gym. With so much variety, reading, clipping and resting become automatic, and the body learns to recover over a long day. It is the best preparation for holidays on rock, where you want to climb from morning to evening.',
      instructions:
        'Climb in turns with your partner, route by route, and move along the wall instead of choosing. Start with the easiest and save the most beautiful for the middle.\n\nThree minutes between routes are enough at this level. Eat a little after the fifth. If your forearms stay firm between two routes, go down a grade. From the eighth on, place your feet with special care, for this is where tired people become careless; check the knot every single time.',
    },
    route_recovery: {
      title: 'Easy day on the rope',
      summary: 'Six gentle routes for the day between two hard ones, or for a relaxed evening with friends.',
      grade: 'At least four grades below your maximum',
      purpose:
        'Light climbing moves stiff shoulders through their full range and supplies tired forearms with fresh blood. It also keeps the pleasure alive in weeks that otherwise consist of targets. As recovery it works only if you really stay easy; one hard route too many, and you start tomorrow with less.',
      instructions:
        'Prefer top rope and friendly angles. Climb in long, slow movements, stretch into each reach and stop at a good hold now and then to look around.\n\nThree minutes’ rest, a chat while belaying, then the next route. If something aches that did not ache this morning, call it a day. Sleep and food do more for your recovery than routes five and six.',
    },
    combo_fingers_boulders: {
      title: 'Fingers, then boulders',
      summary: 'Four strong hangs while you are fresh, followed by five hard problems that put them to use.',
      grade: 'One grade below your maximum',
      purpose:
        'Finger strength develops best when the fingers are rested, so the hangboard comes first. Four hangs are few enough to leave power for the wall, where you turn the strength straight into movement. Doing both in one session also gives your tendons more days to recover completely.',
      instructions:
        'Warm up with the five supported hangs and a few easy problems. Then hang four times for 10 seconds on a 20 mm edge with an open hand and rest for three minutes each time. At the end of a hang you should be able to hold on for three seconds more.\n\nContinue with five problems on small or medium holds, three attempts each and three minutes between them. Leave out full crimps today. Any pain in a finger ends the session.',
    },
    combo_limit_pull: {
      title: 'Hard boulders and pull-ups',
      summary: 'First four problems at your limit, then few but heavy pull-ups and holds on the bar.',
      grade: 'Your maximum',
      purpose:
        'Difficult problems need a fresh head and fresh fingers, so they come first. Afterwards your arms can still work on something that asks for less precision: raw pulling strength. It is what makes long reaches and locked positions possible, and on the bar you can control the load exactly.',
      instructions:
        'Work on four problems with up to four attempts each. Rest for three minutes between attempts and four between problems. Save the last bit of strength; you still have the bar to come.\n\nDo three sets of four weighted pull-ups, heavy enough that a fifth would only just work. Then hold yourself with bent arms three times for 10 seconds. Lower yourself slowly and stop if your elbows hurt.',
    },
    combo_repeaters_circuits: {
      title: 'Repeaters and circuits',
      summary: 'Tire your forearms on the hangboard and then climb three long circuits with them.',
      grade: 'Circuits four grades below your boulder maximum',
      purpose:
        'Seven seconds of hanging and three of rest copy the rhythm in which hands take hold and let go on a route. With forearms prepared like this, even easy circuits feel like the last third of a long pitch. You train holding on while tired without having to climb an hour beforehand.',
      instructions:
        'Warm up, then do three sets of six hangs of 7 seconds with 3 seconds between them and three minutes between sets. Reduce your weight with a foot or a band so that the last hang of each set still works.\n\nAfter a few minutes climb three circuits of about 25 moves, twice each, with three minutes’ rest, and five before a new circuit. Large holds are fine. Plan an easy day afterwards.',
    },
    combo_routes_core: {
      title: 'Routes and core',
      summary: 'Six steady routes, and at the end three exercises that keep your feet on steep walls.',
      grade: 'Three grades below your maximum',
      purpose:
        'Climbing endurance and a strong trunk complement each other: the longer you are on the wall, the more your trunk gives way and your feet slip. After the routes the trunk is warm but not used up, a good moment to strengthen it. Trained tired, it also lasts longer when it matters.',
      instructions:
        'Climb six different routes once each with three minutes between them. Keep an even rhythm and finish each one with the feeling that a few more metres would be possible.\n\nThen come three sets of eight hanging leg raises, the hollow hold three times for 30 seconds and the side plank twice for 30 seconds on each side. Press your lower back into the floor in the hollow hold; if it lifts, bend your knees.',
    },
    combo_arc_antagonist: {
      title: 'Easy climbing, strong pushing',
      summary: 'Prepare the shoulders, climb two long easy blocks and train the muscles that climbing neglects.',
      grade: 'So easy that you never get pumped',
      purpose:
        'Climbers pull thousands of times a month and hardly ever push. Push-ups and presses bring chest, triceps and the front of the shoulder back into balance, which many people feel as a more upright posture. The gentle climbing before it builds endurance and leaves enough strength for clean sets.',
      instructions:
        'Spend eight minutes on shoulder circles, band exercises and controlled arm lifts. Then climb without a break for about ten minutes on large holds, rest for ten and repeat it once.\n\nFinish with three sets of 12 push-ups and three sets of 10 shoulder presses with dumbbells, 90 seconds’ rest each. Choose a weight that leaves two repetitions in reserve. Pull your shoulder blades down before every press.',
    },
    combo_routes_boulders: {
      title: 'From mat to rope',
      summary: 'Half an hour of bouldering for power, and then three hard routes that put it to use.',
      grade: 'Routes one to two grades below your maximum',
      purpose:
        'Bouldering shows you hard moves without a long approach; on the rope you then have to find them again with a higher pulse. The change closes the gap between people who are strong on the mat and their results on routes. It also makes good use of a gym that has both.',
      instructions:
        'After warming up, boulder for 30 minutes at a high but not maximal level. Favour problems that resemble the hard sections of your routes, and stop while you still feel strong.\n\nTake ten minutes off before you tie in. Climb three routes twice each, with four minutes between attempts and five before the next route. Concentrate on climbing the hard moves quickly and the easy ones slowly.',
    },
    climber_pull_strength: {
      title: 'Pulling strength',
      summary: 'Shoulder blades, heavy pull-ups and locked arms: strength for long and steep moves.',
      grade: 'Hard, with one or two repetitions in reserve',
      purpose:
        'On steep ground you often pull up on one arm while the other is already reaching. Few repetitions with extra weight train this strength without adding much bulk, and holding at the top carries over directly to the wall. The first exercise wakes up the muscles that stabilise the shoulder.',
      instructions:
        'Start with two sets of eight scapular pull-ups: the arms stay straight, only the shoulder blades move. Then four sets of four weighted pull-ups with three minutes’ rest. Without extra weight they count just as much.\n\nHold yourself with bent arms three times for 10 seconds and end with three sets of eight hanging leg raises. Alternate your grip width from week to week. Elbow pain means less weight, not more warming up.',
    },
    climber_finger_lifts: {
      title: 'Finger lifts',
      summary: 'Lift a weight from the floor with your fingertips: finger strength in small, exact steps.',
      grade: 'Firm, with three seconds in reserve',
      purpose:
        'A lifting block or a small edge on a strap loads one hand at a time while your feet stay on the ground. You can start with a few kilograms and add one at a time, the shoulders are spared, and you see at once whether left and right differ. That makes it suitable for getting used to finger training as well.',
      instructions:
        'Warm up with five supported hangs of 5 seconds. Then stand over the weight, grip the edge with half-bent fingers and straighten your legs until it hovers.\n\nHold it for 10 seconds, put it down softly and rest for two minutes; six times in all, on both hands. Keep the arm long and the wrist straight. Finish with two sets of eight scapular pull-ups. Add weight only when all six felt the same.',
    },
    climber_core: {
      title: 'Core for climbers',
      summary: 'Four exercises for a trunk that connects hands and feet even in a roof.',
      grade: 'Demanding, but never with a sagging back',
      purpose:
        'Sit-ups help little on the wall, because climbing asks the trunk to stay firm while arms and legs move. These exercises train exactly that: against arching, against twisting and with long levers. You will notice it when a foot that used to slip stays where it is.',
      instructions:
        'Hold the hollow position three times for 30 seconds, then do three sets of eight hanging leg raises without swinging. Rest for 60 to 90 seconds.\n\nNext come three sets of eight roll-outs with the wheel, on your knees and only as far as your back stays straight. Side planks round it off, twice for 30 seconds on each side. When your form goes, shorten the lever or the time.',
    },
    climber_antagonist: {
      title: 'Push for balance',
      summary: 'Shoulder care and pushing exercises for everyone who mostly pulls.',
      grade: 'Moderate, with three repetitions in reserve',
      purpose:
        'A lot of climbing strengthens the muscles that pull the shoulder forwards and inwards. If their counterparts fall behind, the joint sits less well and overhead moves become uncomfortable. Face pulls and reverse flyes strengthen the back of the shoulder, push-ups and presses the front of the chain.',
      instructions:
        'Begin with eight minutes of shoulder preparation, slowly and through the full range. Then three sets of 12 push-ups and three sets of 10 shoulder presses, each with 90 seconds’ rest.\n\nFace pulls follow with three sets of 15, reverse flyes with two sets of 12. Light weights are the right choice: you should feel the muscles between your shoulder blades, not your neck. Once or twice a week is enough, on an easy day too.',
    },
    climber_legs_mobility: {
      title: 'Legs and mobility',
      summary: 'Strong legs in deep positions and open hips, for high steps and wide bridges.',
      grade: 'Moderate, with a stretch but without pain',
      purpose:
        'A high foothold is of use only if you can get your foot onto it and then push yourself up from there. That takes mobility and strength at the same angle. Deep squats train both together, and the stretching afterwards makes use of warm muscles. Every centimetre of hip brings your weight closer to the wall.',
      instructions:
        'Do three sets of eight Cossack squats: sink to one side, keep the other leg straight and hold on to something if necessary. Then three sets of eight Bulgarian split squats per leg.\n\nStretch for 12 minutes: hip flexors, inner thighs, glutes and calves. Hold each position for 30 to 60 seconds and breathe calmly. Go to the point where it pulls, never further. Regularity matters more than depth.',
    },
    climber_gym_circuit: {
      title: 'Full-body circuit',
      summary: 'Row, push, swing and hold: three brisk rounds for general fitness off the wall.',
      grade: 'Brisk, but with clean repetitions',
      purpose:
        'The four exercises take turns with different muscles, so one group recovers while the next works and your pulse stays up. In a good half hour you train strength and stamina together. The fingers have a break, which makes the circuit useful in weeks when they need one.',
      instructions:
        'Set up rings, a free space and a kettlebell beforehand. One round consists of 12 ring rows, 12 push-ups, 15 kettlebell swings and a hollow hold of 30 seconds.\n\nMove on to the next exercise after 45 seconds and do three rounds. Choose the angle of the rings so that the last row is still clean. In the swing the hips do the work and your back stays straight. Drop a repetition rather than cheat one.',
    },
    climber_aerobic: {
      title: 'Half an hour of rowing',
      summary: 'Steady rowing for heart and circulation, and stretching while you are still warm.',
      grade: 'Easy enough to hold a conversation',
      purpose:
        'A well-trained heart supplies the forearms better too and shortens the time you need between two attempts. On long approaches and multi-pitch routes it decides how much is left for the climbing. Rowing spares the joints and hardly tires the fingers if you hold the handle loosely.',
      instructions:
        'Row for 30 minutes at a pace that lets you speak in whole sentences. Push with your legs, lean back a little and pull the handle to your lower ribs; the way forward is calm.\n\nStretch for 10 minutes afterwards: chest, back of the shoulders, forearms and hips. If you have no rowing machine, ride a bicycle or walk briskly uphill. The session also suits the day after hard climbing.',
    },
  },
} satisfies MessageTree
