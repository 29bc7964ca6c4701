/*
 * Supplies the English wording for a catalogue of four-week climbing, cycling, running and
 * strength programs. Shared texts, such as introductions, recovery advice and week notes, sit at
 * the top level, next to one nested group per program with its title, summary, purpose, audience,
 * equipment and time. `workouts` describes the single sessions with a title and guidance. The
 * three layers depend on each other in content: a session's sets and a program's minutes have to
 * fit what the week notes say about progress.
 */
import type { MessageTree } from '../messageTree'

/**
 * Week suffixes count from zero while the prose counts from one: `strengthWeek_1` is the second
 * week and refers back to "week 1", which is `strengthWeek_0`. `projectWeek` and `techniqueWeek`
 * exist for index 2 alone. Numbers are repeated across texts: `squat_day` goes from sets of three
 * to five in week 3, the two extra repetitions of `strengthWeek_2`, and drops from five sets to
 * four in week 4. The longest ride of `cycling_endurance` grows 60, 65, 70. `run_walk` takes six
 * times 135 seconds plus ten minutes, 23.5 in all, hence "about 25".
 */
export const climbingPlans = {
  accessories: 'Do the strength exercises after climbing and stop each set with two clean repetitions in reserve.',
  authorship:
    'These programs were put together by Zorvel Health on the basis of the sources below. With an illness or injury, get individual advice before you start.',
  calendarSummary: '{count} sessions · {first} to {last}',
  cyclingRecovery:
    'Keep a day without hard training between rides. If your legs are still heavy, ride shorter or rest.',
  cyclingWeek_0: 'Find a pace that you could keep up for much longer.',
  cyclingWeek_1: 'Only the longest ride grows by five minutes.',
  cyclingWeek_2: 'Another five minutes for the longest ride; the others stay as they are.',
  cyclingWeek_3: 'All rides are shorter and easy, so that your body can catch up.',
  guidance: 'How to do it',
  inside: 'What’s inside',
  intro: 'Four-week programs with fixed sessions that you can place on your own days.',
  intro_bouldering: 'Four weeks of bouldering with a clear task for every visit to the gym.',
  intro_climbing: 'Four weeks on the rope: from steady mileage to linking your project.',
  intro_cycling: 'Three rides a week that slowly add up to more endurance.',
  intro_running: 'Running and a little strength training, combined so that legs and tendons keep pace.',
  intro_strength: 'Choose by equipment and days. Weights come from your first week, not from a table.',
  projectWeek_2:
    'Climbing time stays the same, so use it for better attempts. The strength exercises get two more repetitions per set.',
  recovery:
    'Leave at least one day between sessions. With pain in fingers, elbows or shoulders, stop and let it settle before you climb again.',
  reviewHint: 'At the end of the four weeks you look back and decide whether to repeat the block or choose another.',
  runningRecovery: 'Leave a day between runs. With pain that changes the way you run, stop and walk home.',
  runningWeek_0: 'Run slowly enough to talk, and learn the strength exercises.',
  runningWeek_1: 'The same sessions again. They should feel a little easier.',
  runningWeek_2: 'The run stays as it is; the strength exercises get two more repetitions per set.',
  runningWeek_3: 'A shorter run and one set of each strength exercise.',
  schedule: 'Schedule program',
  sources: 'Sources',
  startOnOrAfter: 'Start on or after',
  strengthRecovery:
    'Muscles need about two days before they work hard again. Stop an exercise that hurts and choose a pain-free one.',
  strengthWeek_0: 'Find weights that leave you two or three repetitions in reserve at the end of a set.',
  strengthWeek_1: 'Keep the weights from week 1 and make every repetition look the same.',
  strengthWeek_2: 'Two more repetitions per set with the same weight.',
  strengthWeek_3: 'One set fewer per exercise, in most cases two instead of three. The weight stays.',
  supporting: 'Alongside climbing',
  supportingHint: 'Short training for the days when you don’t get to the wall.',
  techniqueWeek_2:
    'Climbing time stays the same; try the tasks on slightly harder climbs. The strength exercises get two more repetitions per set.',
  warmup: 'Warm up for ten minutes: loosen shoulders, hips and fingers, then climb a few very easy moves.',
  warmupHangs: 'Warm up shoulders and fingers first, then do the two short hangs that come before the session.',
  warmupStrength: 'Move for five minutes, then do one light set of the first exercise.',
  week: 'Week {number}',
  week_0: 'Learn the sessions and stay well below your limit.',
  week_1: 'The same again, with calmer breathing and quieter feet.',
  week_2: 'Five more minutes on the wall, and two more repetitions per set of the supporting exercises.',
  week_3: 'A light week: a little over half the climbing time and one set of each supporting exercise.',
  advanced_strength: {
    title: 'Heavy triples',
    summary: 'About 60 minutes · Barbell, rack and pull-up bar',
    purpose: 'Raise your strength in squat, bench press and deadlift with five sets of three.',
    suitable: 'For lifters who have mastered the three lifts and know their weights.',
    equipment: 'You need a barbell, a squat rack with safety bars, a bench and a pull-up bar.',
    time: 'About 60 minutes a session, with 3 minutes’ rest between the heavy sets and 75 seconds between the others.',
  },
  barbell_strength: {
    title: 'Barbell fives',
    summary: 'About 45 minutes · Barbell, rack and pull-up bar',
    purpose: 'Six big lifts in sets of five make the whole body stronger.',
    suitable: 'For people with some barbell practice who would like to train heavier.',
    equipment: 'You need a barbell, a squat rack, a bench and a pull-up bar.',
    time: 'About 45 minutes a session. Rest two and a half minutes between sets.',
  },
  boulder_projects: {
    title: 'Boulder projects',
    summary: 'About 75 minutes · Bouldering gym and pull-up bar',
    purpose: 'Work on hard problems move by move and then repeat what you can already do.',
    suitable: 'For climbers who boulder regularly and have a project in mind.',
    equipment: 'A bouldering wall with problems near your limit, and a bar to hang from.',
    time: 'About 75 minutes a session. Rest several minutes before each serious attempt, 90 seconds between strength sets.',
  },
  boulder_route_practice: {
    title: 'Projects and stamina',
    summary: 'About 75 minutes · Bouldering and route wall',
    purpose: 'One day for hard moves, one for climbing longer without getting pumped.',
    suitable: 'For climbers who are at home on both walls.',
    equipment: 'A gym with boulders and ropes, and a partner to belay.',
    time: 'About 75 minutes on the bouldering day and 60 on the route day, with 90 seconds between strength sets.',
  },
  boulder_technique: {
    title: 'Better boulder technique',
    summary: 'About 50 minutes · Bouldering gym and pull-up bar',
    purpose: 'Practise balance and sequences on easy ground until they come by themselves on harder problems.',
    suitable: 'For beginners who feel that strength is not what they lack.',
    equipment: 'A wall with many easy problems, and a bar for the shoulder exercise.',
    time: 'About 50 minutes a session. Rest until your breathing is calm, and 90 seconds between strength sets.',
  },
  bouldering: {
    title: 'Getting into bouldering',
    summary: 'About 60 minutes · Bouldering gym and pull-up bar',
    purpose: 'Gather movement experience on many problems and grow used to the load step by step.',
    suitable: 'For people in their first months on the wall.',
    equipment: 'A bouldering gym and climbing shoes. A pull-up bar is usually there too.',
    time: 'About 60 minutes a session. Take a minute or two between problems and 90 seconds between strength sets.',
  },
  cycling_consistency: {
    title: 'Regular riding',
    summary: '20 to 40 minutes · Bicycle',
    purpose: 'Make three short rides a week a habit before it gets longer or harder.',
    suitable: 'For newcomers and for getting back on the bike after a break.',
    equipment: 'Any roadworthy bicycle or indoor trainer will do.',
    time: 'Rides of 20, 25 and 30 minutes; the longest grows to 40. There are no rests inside a ride.',
  },
  cycling_endurance: {
    title: 'Cycling endurance',
    summary: '40 to 70 minutes · Bicycle',
    purpose: 'A long ride, an easy one and one with two brisk blocks raise the pace you can hold.',
    suitable: 'For riders who are comfortable on the bike for 45 minutes three times a week.',
    equipment: 'A bicycle that fits you, and a route with few traffic lights.',
    time: 'Rides of 40, 45 and 60 minutes; the longest grows to 70. Between the two brisk blocks you ride easily for 3 minutes.',
  },
  dumbbell_strength: {
    title: 'Muscle with dumbbells',
    summary: 'About 40 minutes · Dumbbells, bench and box',
    purpose: 'Build muscle all over the body without a single machine.',
    suitable: 'For beginners with a few pairs of dumbbells at home or in the gym.',
    equipment: 'Dumbbells in several weights, an adjustable bench and a sturdy box.',
    time: 'About 40 minutes a session, resting 75 seconds between sets.',
  },
  express_strength: {
    title: 'Strength in 20 minutes',
    summary: 'About 20 minutes · Dumbbells',
    purpose: 'Three exercises per session train legs, push and pull when time is short.',
    suitable: 'For full days, and for everyone who would otherwise skip training.',
    equipment: 'One pair of dumbbells.',
    time: 'About 20 minutes a session, with short rests of 45 seconds.',
  },
  five_day_split: {
    title: 'Five-day split',
    summary: 'About 50 minutes · Fully equipped gym',
    purpose: 'Spread a lot of muscle work over four or five days, so that each one stays manageable.',
    suitable: 'For advanced lifters who sleep and eat enough for this much training.',
    equipment: 'A gym with barbell, rack, dumbbells, cable machine, lat pulldown and leg machines.',
    time: 'About 50 minutes a session, with 2 minutes’ rest in the first exercise and 75 seconds afterwards.',
  },
  glutes_legs: {
    title: 'Glutes and legs',
    summary: 'About 40 minutes · Barbell, dumbbells and machines',
    purpose: 'Two days for hips and thighs, with an upper-body day between them.',
    suitable: 'For beginners who would like to shape and strengthen their lower body.',
    equipment: 'A barbell, a bench, dumbbells, a back extension bench, leg curl, lat pulldown and cable machine.',
    time: 'About 40 minutes a session. Rest 2 minutes in the first leg exercise, otherwise 75 seconds.',
  },
  gym_foundation: {
    title: 'First weeks at the gym',
    summary: 'About 40 minutes · Machines and dumbbells',
    purpose: 'Learn eight basic exercises that cover every large muscle group.',
    suitable: 'For your start in the gym or your return after a long time.',
    equipment: 'Leg press, lat pulldown, leg curl, dumbbells and a bench.',
    time: 'About 40 minutes a session, resting 90 seconds between sets.',
  },
  home: {
    title: 'Climbing strength at home',
    summary: 'About 25 minutes · Hangboard, rings and pull-up bar',
    purpose: 'Easy hangs keep your fingers used to load, and the exercises balance out what climbing leaves behind.',
    suitable: 'For climbers with at least a year of regular climbing and pain-free fingers.',
    equipment: 'A hangboard that you can reach with your feet on the ground or a chair, rings and a pull-up bar.',
    time: 'About 25 minutes a session, with 2 minutes’ rest between hangs and 90 seconds between strength sets.',
  },
  home_strength: {
    title: 'Strength without equipment',
    summary: 'About 30 minutes · No equipment',
    purpose: 'Your own body weight is enough to strengthen legs, chest, shoulders and trunk.',
    suitable: 'For beginners, for travelling and for the living room.',
    equipment: 'Nothing but some floor space, and a chair for one exercise.',
    time: 'About 30 minutes a session, resting one minute between sets.',
  },
  hybrid_strength: {
    title: 'Strength meets stamina',
    summary: 'About 40 minutes · Dumbbells, rowing machine and air bike',
    purpose: 'Three strength exercises and ten steady minutes on a machine in one session.',
    suitable: 'For people with training experience who want both without doubling their days.',
    equipment: 'Dumbbells, a rowing machine and an air bike.',
    time: 'About 40 minutes a session. Rest 75 seconds between sets and get your breath back before the last part.',
  },
  kettlebell_strength: {
    title: 'Kettlebell basics',
    summary: 'About 35 minutes · Kettlebell',
    purpose: 'Swings, squats and rows with one weight train strength and stamina together.',
    suitable: 'For beginners with a healthy back. Let someone show you the swing once.',
    equipment: 'One kettlebell and room to swing it.',
    time: 'About 35 minutes a session, with 75 seconds’ rest after each set.',
  },
  machine_strength: {
    title: 'All on machines',
    summary: 'About 40 minutes · Machines and cable machine',
    purpose: 'Guided movements let you work hard without having to balance the weight.',
    suitable: 'For beginners who feel safer on machines than with free weights.',
    equipment: 'Leg press, hack squat, Smith machine, lat pulldown, cable machine, leg curl and leg extension.',
    time: 'About 40 minutes a session. A rest of 75 seconds leaves time to set the next weight.',
  },
  mountain_legs: {
    title: 'Legs for the mountains',
    summary: 'About 40 minutes · Dumbbells and box',
    purpose: 'Climb higher and come down with steadier knees: step-ups, lunges and calves.',
    suitable: 'For hikers, ski tourers and mountain runners before the season.',
    equipment: 'A pair of dumbbells and a box or step at knee height.',
    time: 'About 40 minutes a session, with 90 seconds between sets.',
  },
  pull_up_progress: {
    title: 'Towards your next pull-up',
    summary: 'About 40 minutes · Pull-up bar, band and bench',
    purpose: 'Few repetitions with long rests bring the first pull-up closer, or the next.',
    suitable: 'For everyone who can hang from the bar for 20 seconds. The band takes off as much weight as needed.',
    equipment: 'A pull-up bar, a resistance band and a bench.',
    time: 'About 40 minutes a session. Rest 2 minutes between pulling sets and one minute between the others.',
  },
  push_pull_legs: {
    title: 'Push, pull, legs',
    summary: 'About 50 minutes · Fully equipped gym',
    purpose: 'Each day belongs to muscles that work together, so they get plenty to do and then plenty of rest.',
    suitable: 'For lifters with experience and three days a week.',
    equipment: 'Barbell, rack, bench, dumbbells, lat pulldown, cable machine, leg curl and leg extension.',
    time: 'About 50 minutes a session: 2 minutes’ rest in the opening lift, 75 seconds in the rest.',
  },
  route_projects: {
    title: 'Route projects',
    summary: 'About 75 minutes · Route wall and pull-up bar',
    purpose: 'Take a hard route apart, solve its sections and put them together again.',
    suitable: 'For advanced lead climbers with a route in view.',
    equipment: 'A route wall, lead equipment and a partner with patience.',
    time: 'About 75 minutes a session. Rest at least ten minutes before a serious redpoint attempt, 90 seconds between strength sets.',
  },
  route_technique: {
    title: 'Better route technique',
    summary: 'About 60 minutes · Route wall and pull-up bar',
    purpose: 'Precise feet and good pacing save strength for the last metres.',
    suitable: 'For beginners who reach the top, but with tired forearms.',
    equipment: 'A route wall with easy routes and someone to belay.',
    time: 'About 60 minutes a session. Swap with your partner after every route; strength sets have 90 seconds’ rest.',
  },
  routes: {
    title: 'Getting into routes',
    summary: 'About 60 minutes · Route wall and pull-up bar',
    purpose: 'Many easy metres on the rope give you calm, routine and endurance.',
    suitable: 'For climbers in their first year who can belay safely.',
    equipment: 'A route wall, a harness, a belay device and a partner.',
    time: 'About 60 minutes a session. You rest while you belay, and for 90 seconds between strength sets.',
  },
  run_walk_strength: {
    title: 'Run-walk and strength',
    summary: '15 to 25 minutes · Running shoes',
    purpose: 'Short runs with walks between them and one strength session prepare you for running without a break.',
    suitable: 'For beginners who can walk briskly for half an hour.',
    equipment: 'Running shoes. The strength session needs nothing else.',
    time: 'About 25 minutes for the run and 15 for strength, with 90 seconds between sets.',
  },
  running_strength: {
    title: 'Easy running and strength',
    summary: '15 to 20 minutes · Running shoes',
    purpose: 'An easy run keeps you going while three exercises steady hips, feet and trunk.',
    suitable: 'For runners who manage 20 minutes in one go.',
    equipment: 'Running shoes and a mat or soft floor.',
    time: '20 minutes of running and about 15 of strength. Rest 90 seconds between sets.',
  },
  strength_balance: {
    title: 'Strength and balance',
    summary: 'About 25 minutes · Dumbbells and box',
    purpose: 'Strong legs and a sure stance make stairs, carrying and everyday life easier.',
    suitable: 'For everyone who would like to begin gently, at any age.',
    equipment: 'Light dumbbells, a low box or step, and a wall within reach.',
    time: 'About 25 minutes a session, with one minute between sets or longer if you like.',
  },
  upper_lower: {
    title: 'Upper and lower body',
    summary: 'About 50 minutes · Fully equipped gym',
    purpose: 'Train each half of the body about twice a week, which suits muscle growth well.',
    suitable: 'For lifters with some months of training and three or four days a week.',
    equipment: 'Barbell, rack, bench, dumbbells, pull-up bar, lat pulldown, cable machine, leg curl and leg extension.',
    time: 'About 50 minutes a session. The first exercise has 2 minutes’ rest, the others 75 seconds.',
  },
  wall_skills: {
    title: 'Skills for both walls',
    summary: 'About 60 minutes · Bouldering and route wall',
    purpose: 'Learn balance close to the ground and take it up the rope with good pacing.',
    suitable: 'For beginners who like to boulder as well as climb routes.',
    equipment: 'A gym with both areas, and a partner for the rope.',
    time: 'About 50 minutes of bouldering on one day and 60 on the rope on the other, with 90 seconds between strength sets.',
  },
  workouts: {
    balance: {
      title: 'Balance and body position',
      guidance:
        'Climb easy problems slowly and pause for two seconds before each reach. Then do reverse lunges and push-ups.',
    },
    balance_a: {
      title: 'Steady legs',
      guidance:
        'Goblet squat, step-up, push-up and dumbbell row. Move slowly, and do the push-ups against a wall if the floor is too hard.',
    },
    balance_b: {
      title: 'Steady stance',
      guidance:
        'Split squat, calf raise, shoulder press and bird dog. Keep one hand near the wall whenever you stand on one leg.',
    },
    barbell_deadlift: {
      title: 'Deadlift and overhead press',
      guidance:
        'Deadlift, overhead press and pull-up. Brace your trunk before each lift and set the bar down under control.',
    },
    barbell_squat: {
      title: 'Squat and bench press',
      guidance:
        'Back squat, bench press and barbell row. Set the safety bars first, and end the set when the bar slows down clearly.',
    },
    bench_day: {
      title: 'Bench press day',
      guidance:
        'Five sets of three in the bench press, five of five in week 3 and four of three in week 4, then pull-ups and close-grip bench press. In week 3 take about a tenth less weight for the bench press; only the other exercises keep theirs. Use safety bars or ask someone to spot you.',
    },
    bodyweight_legs: {
      title: 'Shoulders and single legs',
      guidance:
        'Pike push-up, Bulgarian split squat with the rear foot on a chair, lateral lunge and single-leg glute bridge. Give both sides the same number.',
    },
    bodyweight_push: {
      title: 'Push-ups and hips',
      guidance:
        'Push-up, reverse lunge, single-leg glute bridge and bird dog. If push-ups are too hard, put your hands on a table edge.',
    },
    boulder_projects: {
      title: 'Work on a project',
      guidance:
        'Choose one or two problems at your limit and solve them move by move. Rest fully between attempts and stop when you get weaker, then finish with hanging leg raises.',
    },
    boulder_repeats: {
      title: 'Repeat and refine',
      guidance:
        'Climb problems you have already done and look for an easier way each time. Push-ups follow at the end.',
    },
    boulder_sequences: {
      title: 'Read and remember',
      guidance:
        'Plan every hand and foot from the ground, then climb exactly that. End with scapular pull-ups: hang with straight arms and pull only the shoulder blades down.',
    },
    boulders: {
      title: 'Many easy problems',
      guidance:
        'Climb a varied round of problems that work within a few attempts. Then do pull-ups, with a band if you need one.',
    },
    building_ride: {
      title: 'Growing ride',
      guidance:
        'Roll for five minutes, ride evenly, and take the last five minutes easily. This is the ride that gets longer.',
    },
    calisthenics_a: {
      title: 'Chin-ups and push-ups',
      guidance:
        'Scapular pull-up, chin-up, push-up and bench dip. Choose a band that lets you do all five chin-ups without swinging.',
    },
    calisthenics_b: {
      title: 'Pull-ups and dips',
      guidance:
        'Pull-up, pike push-up, hanging leg raise and dip. Lower yourself slowly; the way down makes you strong too.',
    },
    comfortable_ride: {
      title: 'Comfortable ride',
      guidance: 'Ride so that you could tell a story on the way. Change down early on hills.',
    },
    conditioning: {
      title: 'Balance for climbers',
      guidance:
        'Ring row, push-up, hanging leg raise and reverse lunge. Pushing and leg work make up for what the wall rarely asks of you.',
    },
    deadlift_day: {
      title: 'Deadlift day',
      guidance:
        'Five sets of three in the deadlift, five of five in week 3 and four of three in week 4, then overhead press and barbell row. In week 3 take about a tenth less weight for the deadlift; only the other exercises keep theirs. Begin every repetition from a dead stop with a tight back.',
    },
    dumbbell_a: {
      title: 'Dumbbells A',
      guidance:
        'Goblet squat, dumbbell bench press, dumbbell row and Romanian deadlift. Take two seconds for the way down.',
    },
    dumbbell_b: {
      title: 'Dumbbells B',
      guidance:
        'Bulgarian split squat, shoulder press, reverse fly, step-up and incline curl. Use lighter weights for the reverse fly.',
    },
    easy_ride: {
      title: 'Easy ride',
      guidance: 'Stay in a light gear and let others overtake you. The ride should feel almost too easy.',
    },
    easy_run: {
      title: 'Easy run',
      guidance: 'Run at a pace that lets you speak in whole sentences. Walk for a moment if you get out of breath.',
    },
    endurance: {
      title: 'Climb for longer',
      guidance:
        'Choose routes well below your limit and climb them one after another with short breaks. Push-ups round off the day.',
    },
    express_a: {
      title: 'Express A',
      guidance:
        'Goblet squat, push-up and dumbbell row. Put the dumbbells ready beforehand, then the short rests are enough.',
    },
    express_b: {
      title: 'Express B',
      guidance:
        'Romanian deadlift, shoulder press and reverse lunge. Keep the dumbbells close to your legs when you hinge at the hips.',
    },
    footwork: {
      title: 'Quiet feet',
      guidance:
        'Place each foot once, without a sound and without correcting it. Push-ups and hanging leg raises follow.',
    },
    glutes_a: {
      title: 'Glutes A',
      guidance:
        'Hip thrust, Romanian deadlift, Bulgarian split squat and leg curl. Hold the hip thrust for a second at the top.',
    },
    glutes_b: {
      title: 'Glutes B',
      guidance:
        'Goblet squat, step-up, back extension and lateral lunge. Push off with the upper leg alone when you step up.',
    },
    glutes_upper: {
      title: 'Upper body day',
      guidance: 'Dumbbell bench press, lat pulldown, seated cable row and lateral raise. Your legs rest today.',
    },
    gym_dumbbells: {
      title: 'Dumbbells and leg curl',
      guidance:
        'Goblet squat, shoulder press, dumbbell row and leg curl. Start lighter than you think and watch yourself in the mirror.',
    },
    gym_machines: {
      title: 'Machines and bench',
      guidance:
        'Leg press, dumbbell bench press, lat pulldown and Romanian deadlift with dumbbells. Note the seat settings for next time.',
    },
    hangs: {
      title: 'Easy hangs',
      guidance:
        'Keep your feet on the ground or a chair and let the hangs stay easy. Push-ups and scapular pull-ups follow.',
    },
    hybrid_a: {
      title: 'Strength and rowing',
      guidance:
        'Goblet squat, push-up and dumbbell row, then ten minutes on the rowing machine. Push with your legs first and pull with your arms last.',
    },
    hybrid_b: {
      title: 'Strength and air bike',
      guidance:
        'Romanian deadlift, shoulder press and walking lunge, then ten minutes on the air bike. Find a rhythm that you can keep to the end.',
    },
    kettlebell_a: {
      title: 'Kettlebell A',
      guidance: 'Swing, goblet squat, one-arm row and push-up. The swing comes from the hips; your arms only guide.',
    },
    kettlebell_b: {
      title: 'Kettlebell B',
      guidance:
        'Swing, reverse lunge, one-arm row and pike push-up. Hold the kettlebell close to your chest in the lunge.',
    },
    legs: {
      title: 'Legs',
      guidance:
        'Back squat, Romanian deadlift, leg curl, leg extension and calf raise. Save some strength in the squat for the four exercises after it.',
    },
    long_ride: {
      title: 'Long ride',
      guidance:
        'Ride evenly from start to finish and drink before you are thirsty. Take a snack once it lasts over an hour.',
    },
    lower_a: {
      title: 'Lower body A',
      guidance: 'Back squat, Romanian deadlift, leg curl and calf raise. Go only as deep as your back stays straight.',
    },
    lower_b: {
      title: 'Lower body B',
      guidance:
        'Deadlift, Bulgarian split squat, leg extension and hanging leg raise. Start the split squat with your weaker leg.',
    },
    machines_a: {
      title: 'Machines A',
      guidance:
        'Leg press, bench press on the Smith machine, lat pulldown, leg curl and triceps pushdown. Don’t lock your knees at the end of the leg press.',
    },
    machines_b: {
      title: 'Machines B',
      guidance:
        'Hack squat, seated cable row, chest fly, leg extension and face pull. Let the weight stack come down without a clank.',
    },
    mileage: {
      title: 'Metres on the rope',
      guidance: 'Climb several easy routes and shake out at good holds. Finish with scapular pull-ups.',
    },
    mountain_a: {
      title: 'Uphill',
      guidance: 'Goblet squat, step-up, walking lunge and calf raise. Step up without pushing off from the lower foot.',
    },
    mountain_b: {
      title: 'Downhill',
      guidance:
        'Bulgarian split squat, lateral lunge, single-leg glute bridge and bird dog. Lower yourself for three seconds; that is what the descent demands.',
    },
    pull: {
      title: 'Pull',
      guidance:
        'Barbell row, lat pulldown, seated cable row, face pull and dumbbell curl. Begin each pull by drawing your shoulder blades together.',
    },
    push: {
      title: 'Push',
      guidance:
        'Bench press, shoulder press, chest fly, lateral raise and triceps pushdown. Go lighter rather than swing in the lateral raise.',
    },
    route_footwork: {
      title: 'Feet on routes',
      guidance: 'Look at each foothold until your foot stands on it. After climbing come reverse lunges.',
    },
    route_links: {
      title: 'Link the sections',
      guidance: 'Start a little below the hard part and climb through it; each time start lower. Push-ups at the end.',
    },
    route_pacing: {
      title: 'Pace and rest',
      guidance: 'Climb quickly between good holds and rest there until your breath is calm. Then do scapular pull-ups.',
    },
    route_sections: {
      title: 'Solve the sections',
      guidance:
        'Climb your project from bolt to bolt and try at least two solutions for each hard move. Hanging leg raises follow.',
    },
    run_walk: {
      title: 'Run and walk',
      guidance: 'Run for 45 seconds and walk for 90, six times in all. Begin and end with five minutes of walking.',
    },
    runner_strength: {
      title: 'Strength for runners',
      guidance: 'Reverse lunge, push-up and bird dog. Keep your hips level, as you would when running.',
    },
    short_ride: {
      title: 'Short ride',
      guidance: 'Twenty minutes count. Ride from your door so that there is no reason to put it off.',
    },
    squat_day: {
      title: 'Squat day',
      guidance:
        'Five sets of three in the back squat, five of five in week 3 and four of three in week 4, then Romanian deadlift and hanging leg raise. In week 3 take about a tenth less weight for the back squat; only the other exercises keep theirs. Set the safety bars just below your lowest point.',
    },
    tempo_ride: {
      title: 'Two brisk blocks',
      guidance:
        'After ten easy minutes ride briskly for six, easily for three and briskly for six again. You should still manage short sentences.',
    },
    upper_a: {
      title: 'Upper body A',
      guidance:
        'Bench press, barbell row, shoulder press, lat pulldown and dumbbell curl. Press and pull with equal care.',
    },
    upper_b: {
      title: 'Upper body B',
      guidance:
        'Overhead press, pull-up, dumbbell bench press, seated cable row and triceps pushdown. Squeeze your glutes in the overhead press to protect your lower back.',
    },
  },
} satisfies MessageTree
