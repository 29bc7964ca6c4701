import type { MessageTree } from '../../messageTree'

/**
 * The library's search looks for parts of words in these texts too: a row that says to “pull up” stands before the
 * pull-up. `service/catalogue/exerciseSearch.test.ts` knows what people look for most.
 */
export const descriptions = {
  ab_scissors:
    'Lie on your back and cross your straight legs over and under each other, with your lower back flat on the floor.',
  ab_wheel_rollout:
    'Roll forwards from your knees only as far as your lower back stays flat, then pull the wheel back with your abs.',
  aerobics: 'Simple steps and jumps to music that keep your heart rate up and train your coordination.',
  air_bike: 'Push and pull the handles while you pedal: the harder you work, the harder the fan pushes back.',
  alpine_skiing:
    'Carve down the piste with your weight over the outside ski; your thighs do the braking and the steering.',
  alternate_nostril_breathing:
    'Close one nostril at a time: breathe out slowly on one side, in on the same side, then switch.',
  antagonist_conditioning:
    'Pressing and opening work for climbers, to balance all the pulling that the wall asks of your shoulders and elbows.',
  aqua_jogging:
    'Run upright in deep water with a flotation belt: full effort for heart and legs, no impact for the joints.',
  arnold_press_dumbbell:
    'Start with your palms facing you and turn them forwards as you press, so the front of the shoulder works all the way.',
  around_the_world:
    'Lying on a bench, sweep two light dumbbells in a wide arc from your hips to above your head and back.',
  assisted_pistol_squats:
    'Hold a post or a strap and give yourself just enough help to squat on one leg and stand up again.',
  back_extension: 'Bend at the hips over the pad and come up until your body forms one line, no further.',
  back_extension_machine:
    'Sit well back in the seat and lean slowly against the pad, moving the weight with your back and not with momentum.',
  back_extension_weighted_hyperextension:
    'Hug a plate to your chest and add load only once twenty clean repetitions without it feel easy.',
  back_squat: 'Bar on your upper back, breathe into your belly, sit down between your feet and drive the floor away.',
  backstroke: 'Keep your hips near the surface, look at the ceiling and let your shoulders roll with every arm.',
  ball_slams: 'Reach tall with the ball, then use your whole trunk to throw it into the floor as hard as you can.',
  band_pullaparts:
    'Hold a light band at shoulder height and draw it apart until it touches your chest; good for posture and as a warm-up.',
  barbell_curl: 'Pin your elbows to your sides and lift the bar without leaning back.',
  barbell_lunge: 'With the bar on your back, step out far enough that your front heel stays down at the bottom.',
  barbell_row: 'Hinge forwards, hold that angle and pull the bar to your lower ribs.',
  battle_ropes: 'With knees soft and chest up, send waves all the way down the ropes until the time is up.',
  bear_crawl: 'Crawl on hands and feet with your knees just off the floor and your back flat and still.',
  behind_the_back_curl_cable:
    'Stand a step in front of the low pulley so that your arm starts behind you and the biceps works from a long stretch.',
  behind_the_back_wrist_curl_barbell:
    'Hold the bar behind your thighs, let it roll to your fingertips and curl it up with your wrists alone.',
  behind_the_neck_press:
    'Only if you get there without any pain: press a light bar from behind your neck, elbows straight below it.',
  belt_squat_machine:
    'Squat with the weight hanging from your hips, so your legs work hard with little load on your back.',
  bench_dips:
    'Hands on the bench behind you, hips close to the edge, and bend your elbows no deeper than a right angle.',
  bench_leg_pull_in: 'Sit across a bench, lean back a little and bring knees and chest together.',
  bench_press:
    'Squeeze your upper back together, plant your feet, bring the bar to your lower chest, then press up and slightly back.',
  bench_press_cable:
    'Set a bench between two low pulleys: the cables pull outwards, so your pecs have to keep the handles together.',
  bench_press_wide_grip_barbell:
    'A grip one hand wider than usual shortens the range and shifts work to the chest; go lighter to spare your shoulders.',
  bent_arm_barbell_pullover:
    'Keep the bend in your elbows fixed and lower the bar behind your head until you feel your lats lengthen.',
  bent_over_row_band:
    'Stand on the band, hinge at the hips and pull your elbows past your ribs; the resistance is greatest at the top.',
  bent_over_row_dumbbell:
    'Two dumbbells hang below your shoulders; row them to your hips while your trunk stays where it is.',
  bent_over_row_smith_machine:
    'The rails guide the bar, so you can give all your attention to drawing your shoulder blades together.',
  bicep_curl_cable: 'The cable keeps pulling even at the top, so pause there for a beat before you let it down.',
  bicep_curl_machine: 'Set the seat so your upper arms lie fully on the pad and your elbows line up with the pivot.',
  bicep_curl_suspension:
    'Lean back on straight arms and curl yourself up to your hands; walk your feet forwards to make it harder.',
  bicycle_crunch: 'Turn your ribs towards the opposite knee and pedal slowly, without pulling on your neck.',
  bicycle_crunch_raised_legs: 'Both feet stay in the air the whole time, so the lower abs never get to rest.',
  bird_dog: 'From all fours, reach out one arm and the opposite leg without letting your hips tip.',
  body_scan_meditation:
    'Let your attention travel from your toes to your head and notice what is there, without having to change it.',
  bouldering:
    'Short, hard problems above mats: read the moves from the ground, rest between tries and climb down where you can.',
  box_breathing: 'Breathe in, hold, breathe out and hold again for four counts each, like walking round a square.',
  box_jump: 'Land as softly as you took off, stand up tall on the box and step down instead of jumping.',
  box_squat: 'Sit back onto a box under control, stay tight for a moment and stand up without rocking.',
  boxing: 'Turn your hip and foot into each punch and bring the hand straight back to your chin.',
  breaststroke: 'Pull, breathe, kick, glide: the long, streamlined glide is where you save energy.',
  breath_awareness_meditation: 'Follow each breath as it comes; when your mind wanders, gently bring it back.',
  breathwork_session:
    'Any breathing pattern you like, sitting or lying down; go back to normal breathing at the first hint of dizziness.',
  bulgarian_split_squat:
    'Rear foot on a bench, most of your weight on the front one, and sink straight down until your thigh is level.',
  bulgarian_split_squat_barbell:
    'Find your foot position without load first, because a bar on your back leaves little room for corrections.',
  burpee: 'Hands down, feet back, feet in, stand up: find a pace that you could still hold in five minutes.',
  burpee_broad_jumps: 'Come out of each burpee with a two-footed leap forwards and land with your knees bent.',
  burpee_over_the_bar:
    'Chest to the floor beside the barbell, then hop sideways across it and go down again on the other side.',
  butterfly:
    'Two kicks to every arm pull, one as the hands enter and one as they leave; the wave starts in your chest.',
  butterfly_pec_deck:
    'Handles level with your chest, and bring them together by squeezing your pecs, not by pushing with your hands.',
  cable_core_pallof_press:
    'Stand side-on to the pulley and press the handle away from your chest without letting the cable turn you.',
  cable_crunch: 'Kneel below the rope and roll your ribs towards your pelvis; your hips stay where they are.',
  cable_fly_crossovers:
    'Step forwards between two high pulleys and bring your slightly bent arms together in a wide arc.',
  cable_pull_through:
    'Face away from the low pulley, let the rope draw your hips back, then squeeze your glutes to stand tall.',
  cable_triceps_pushdown:
    'Only your forearms travel: press the bar to your thighs and let it rise until your elbows are well bent.',
  cable_twist_down_to_up:
    'Pull the handle from beside your knee up past the opposite shoulder, turning on the balls of your feet.',
  cable_twist_up_to_down:
    'Chop diagonally from above your shoulder to the far knee; your arms are just the link, your trunk does the turning.',
  calf_extension_machine:
    'Push the plate away with the balls of your feet and let your heels come back until your calves stretch.',
  calf_press_machine: 'Balls of the feet on the lower edge, knees nearly straight, and leave the safety stops in.',
  calf_raise: 'Rise onto the balls of your feet, hold for a second and take twice as long on the way down.',
  calisthenics_session: 'Your own mix of exercises and skills, with your body as the only weight.',
  canoeing:
    'Plant the single blade well ahead of your knees and pull by turning your trunk; switch sides before one arm tires.',
  chest_dip_assisted: 'Let the machine or band carry part of your weight while you learn to lean forwards and go deep.',
  chest_dip_weighted:
    'Hang a plate from your belt, lean your chest forwards and stop when your shoulders are level with your elbows.',
  chest_fly: 'Open your arms with softly bent elbows until your chest stretches, and close them on the same curve.',
  chest_fly_band: 'Fix the band behind you at chest height; it resists most where your hands meet, so hold that point.',
  chest_fly_machine:
    'Keep your back on the pad and choose a start position in which your hands stay just ahead of your shoulders.',
  chest_press_band:
    'Loop the band round your upper back, grip the ends and press forwards until your arms are straight.',
  chest_press_machine: 'Set the seat so the handles are at mid-chest, then press and keep your neck long.',
  chest_supported_incline_row_dumbbell:
    'Lie face down on an incline bench so your lower back can relax, and row with both arms.',
  chest_supported_reverse_fly_dumbbell:
    'Lie with your chest on an incline bench and lift the dumbbells out to the sides with your rear shoulders.',
  chest_supported_t_bar_row: 'Press your breastbone into the pad and pull until your elbows pass your sides.',
  chest_supported_y_raise_dumbbell:
    'With your chest on the bench and thumbs up, lift very light dumbbells into a Y to work the lower traps.',
  chin_up:
    'Palms towards you give the biceps a bigger share; start from straight arms and bring your collarbones to the bar.',
  chin_up_assisted: 'Use the least assistance that still lets you finish with your chin over the bar.',
  chin_up_weighted: 'Once eight come easily, hang a light plate from a belt and go back to sets of five.',
  clamshell:
    'On your side with your knees bent, open the top knee like a shell and keep your pelvis from rolling back.',
  clap_push_ups: 'Push off hard enough to clap and catch yourself with bent elbows.',
  clean: 'Stand up with the bar fast, pull yourself under it and catch it on your shoulders in a squat.',
  clean_and_jerk: 'Pull the bar from the floor to your shoulders, take a breath, then dip and drive it overhead.',
  clean_and_press:
    'Use your hips to bring the weight to your collarbones, then press it overhead with your arms alone.',
  clean_pull: 'Everything a clean needs except the catch: push the floor, stay over the bar, finish tall with a shrug.',
  climbing:
    'Routes on a rope, indoors or on rock: trust your feet, shake out where you can and check your partner’s knot.',
  close_grip_bench_press:
    'Hands a little closer than usual, elbows near your body; the triceps takes over much of the work.',
  coherent_breathing:
    'About five and a half seconds in, the same out, with no pause between: a calm rhythm for ten minutes.',
  concentration_curl: 'Sitting down, brace your elbow against your inner thigh and curl without moving your shoulder.',
  cossack_squat: 'Shift all the way over one foot, let the other leg straighten and turn its toes up.',
  cross_body_hammer_curl:
    'Curl the dumbbell across your front to the other shoulder, thumb up, to reach the deeper elbow flexors.',
  cross_country_skiing:
    'Push off, then glide with your weight fully on one ski; use both poles and legs on the climbs.',
  crunch: 'Roll your head and ribs off the floor, breathe out as you rise and keep a fist’s gap under your chin.',
  crunch_machine:
    'Curl down from the ribs and hold the handles loosely, so that your abs do the work and not your arms.',
  crunch_weighted: 'Hold a plate on your chest, or above it with straight arms when that gets too easy.',
  curtsy_lunge_dumbbell:
    'Step back and across behind your front leg, with both hips facing forwards; you will feel the side of your glutes.',
  cycling_session: 'Change gear early, pedal at a comfortable cadence and eat before you are hungry on longer rides.',
  dead_bug: 'Lower the opposite arm and leg towards the floor while your lower back never leaves it.',
  dead_hang: 'Hang from the bar with straight arms and breathe: good for grip, shoulders and a long spine.',
  deadlift:
    'Bar over mid-foot and back flat: take the slack out of the bar, then push the floor away and bring your hips through.',
  deadlift_band:
    'Stand on the band, hinge at the hips with a flat back and stand up tall; good practice before heavy weights.',
  deadlift_dumbbell:
    'Slide the dumbbells down your legs to mid-shin, then stand up with hips and shoulders rising together.',
  deadlift_high_pull: 'Use the drive of your hips to float the bar up to your lower chest, elbows above your hands.',
  deadlift_smith_machine:
    'Place your feet so that the fixed bar brushes your shins, and keep your back flat as you stand up.',
  decline_bench_press_barbell:
    'Lock your feet in, bar to the lower edge of your chest, and have someone stand by for every heavy set.',
  decline_bench_press_dumbbell:
    'Take the dumbbells from your thighs as you lie back; getting up again is easier if a partner takes them.',
  decline_bench_press_machine: 'Press forwards and down from armpit level, which works the lower chest most.',
  decline_bench_press_smith_machine:
    'Lie so that the bar comes down to your lower chest, set the safety stops and rack it before your arms give out.',
  decline_chest_fly_dumbbell:
    'With your head lower than your hips, open light dumbbells slowly and only as far as your shoulders are comfortable.',
  decline_crunch: 'Hook your feet in and roll your ribs towards your hips; the steeper the slope, the harder.',
  decline_crunch_weighted:
    'Hook your feet in, hold a plate to your chest and curl your upper back slowly off the bench.',
  decline_push_up: 'Feet on a step, hands on the floor: more load for the upper chest and the front of the shoulders.',
  diamond_push_up:
    'Form a diamond with thumbs and forefingers under your breastbone; this shifts the work to the triceps.',
  diaphragmatic_breathing: 'One hand on your belly, one on your chest: let only the lower one rise.',
  dip: 'Support yourself on the bars, lower until your upper arms are almost level and come back without swinging.',
  downward_dog:
    'Push your hips up and back, bend your knees if you like, and think of a long spine before straight legs.',
  drag_curl: 'Drag the bar up along your body with your elbows travelling backwards.',
  dragon_flag:
    'Hold the bench behind your head and lower your whole body in one straight line, resting only on your shoulders.',
  dragonfly:
    'Similar to the dragon flag: keep ribs and pelvis locked together and bend your knees before your back arches.',
  dumbbell_bench_press:
    'Lower the dumbbells beside your chest, a little deeper than a bar would go, and press both up evenly.',
  dumbbell_curl: 'Palms forwards and elbows at your sides: only your forearms move, and they come down slowly.',
  dumbbell_rdl:
    'Push your hips back with a flat back and lower the dumbbells until you feel a stretch in your hamstrings.',
  dumbbell_reverse_fly: 'Bent forwards, spread your arms to the sides and lead with your elbows, not with your hands.',
  dumbbell_row: 'Rest one hand on a bench and pull the dumbbell towards your hip pocket.',
  dumbbell_shoulder_press: 'Forearms upright under the weights, ribs down, and press until your arms frame your ears.',
  dumbbell_snatch: 'One smooth pull from the floor to overhead: the legs throw it, the arm only steers.',
  dumbbell_squeeze_press:
    'Press the two dumbbells against each other from start to finish; the squeeze is half the exercise.',
  easy_run: 'Slow enough to talk in whole sentences; most of your running can feel like this.',
  elbow_to_knee: 'One ankle rests on the other knee while the opposite elbow comes to meet it.',
  elliptical: 'Stand tall, push through your heels and work the handles, so that your arms share the effort.',
  exercise_21s_bicep_curl:
    'Seven from the bottom to halfway, seven from halfway to the top, seven complete: pick a light bar.',
  ez_bar_biceps_curl: 'Curl with your hands on the angled part of the bar, which is easier on wrists and elbows.',
  ez_bar_spider_curl:
    'With your chest on an incline bench and arms hanging straight down, curl the bar without swinging.',
  face_pull: 'Pull the rope towards your eyebrows and part its ends, so that your hands finish beside your ears.',
  farmers_carry: 'Pick up a heavy weight in each hand and walk upright with short, steady steps.',
  feet_up_bench_press_barbell:
    'Without your feet on the ground you lose some drive: use less weight and find your balance on the bench.',
  fire_hydrants: 'On all fours, lift one bent leg out to the side while your shoulders and pelvis stay level.',
  floor_press_barbell:
    'Press from the floor: your upper arms rest for a moment at the bottom, which is kind to the shoulders.',
  floor_press_dumbbell:
    'Lie on the floor with palms facing each other, pause as your upper arms touch down, then press.',
  floor_triceps_dip:
    'Hands on the floor behind you and hips lifted: bend your elbows straight back, then straighten them again.',
  flutter_kicks: 'Small, quick kicks a hand’s width above the floor; go a little higher if your back lifts.',
  foam_rolling: 'Roll slowly over the muscle, stay on tender spots for a few breaths and leave joints and bones alone.',
  four_seven_eight_breathing:
    'In for four, hold for seven, out for eight: a slow count that many people like before they sleep.',
  frog_jumps: 'Sink into a wide squat, touch the floor and leap forwards; stick every landing before the next.',
  frog_pumps_dumbbell: 'Soles together, knees out, a dumbbell on your hips, and short strong lifts from the glutes.',
  front_lever:
    'Hang from straight arms and hold your body level, facing the ceiling, by driving the bar towards your hips.',
  front_lever_raise:
    'Lift your straight body from the hang to horizontal and lower it again, arms straight throughout.',
  front_raise_band: 'Stand on the band and lift to eye level; the last part is the hardest, so do not rush it.',
  front_raise_barbell: 'An empty bar is plenty: thighs to shoulder height, with no help from your hips.',
  front_raise_cable:
    'Let the cable run between your legs, so the front of your shoulder is under tension from the first degree.',
  front_raise_dumbbell:
    'Raise your arms to shoulder height with your thumbs slightly up and lower them as slowly as you lifted them.',
  front_raise_suspension: 'Lean back on the straps and open your straight arms overhead until your body comes upright.',
  front_squat_barbell:
    'Rest the bar on your shoulders, not in your hands, and keep your elbows high so that you stay upright.',
  full_squat: 'Go down until your hips are well below your knees, as long as your lower back keeps its shape.',
  glute_bridge:
    'On your back with your feet flat, tuck your pelvis first and then lift it until knees, hips and shoulders line up.',
  glute_bridge_barbell:
    'Roll the padded bar into the crease of your hips and lift from the floor; the short range allows a heavy load.',
  glute_ham_raise:
    'With ankles locked in and knees on the pad, lower your straight body slowly and bring it back with your hamstrings.',
  glute_kickback_machine: 'Press the plate back with your heel and stop before your lower back begins to help.',
  glute_kickback_on_floor:
    'On hands and knees, drive one sole towards the ceiling with your knee bent at a right angle.',
  goblet_squat: 'Hold the weight upright at your chest and squat until your elbows are between your knees.',
  good_morning: 'With a light bar on your back, hinge at the hips until your hamstrings tighten, then stand up again.',
  gorilla_row_kettlebell: 'Stand wide over two kettlebells and row one while you push the other into the floor.',
  gravel_ride: 'Tarmac, forest track, farm lane: loose hands, low tyre pressure and eyes on where you want to go.',
  guided_meditation:
    'Play a recording of your own, sit or lie down comfortably and follow the voice. The app brings only the timer.',
  hack_squat: 'Back against the pad and feet a little ahead of you, squat as deep as you can with your heels down.',
  hack_squat_ac5a4c58:
    'Keep your back on the pad and squat deep; the sled takes care of balance, so you can work your thighs hard.',
  hammer_curl_band: 'Thumbs up, band under both feet, and resist it on the way down instead of letting it snap back.',
  hammer_curl_cable: 'Grip the rope with thumbs up and bring its knots to the front of your shoulders.',
  hammer_curl_dumbbell:
    'Curl the dumbbells with your palms facing each other; this grip builds the outer arm and the forearm.',
  handstand_hold: 'Push the floor away, squeeze your legs together and let your fingertips do the balancing.',
  handstand_push_up:
    'Lower your head to a spot ahead of your hands, so that head and hands make a triangle, and press back up.',
  hang_clean:
    'Start with the bar just above your knees, drive your hips forwards sharply and catch it on your shoulders.',
  hang_snatch: 'With a wide grip, let the bar slide to your knees and send it overhead in one go.',
  hangboard_repeaters:
    'Warm up first, then hang with open or half-crimped fingers and active shoulders; stop at any sharp pain.',
  hanging_knee_raise: 'Bring your knees above hip height and let your pelvis curl; the curl is where the abs come in.',
  hanging_leg_raise:
    'Lift your straight legs to horizontal without swinging, and start each repetition from a still hang.',
  heel_taps:
    'Lie with your knees bent and reach sideways for one heel, then the other, shoulders slightly off the floor.',
  hex_press_dumbbell:
    'Flat sides of two hexagonal dumbbells together over your chest; press up without letting a gap appear.',
  high_knee_skips: 'Skip like a child, only higher: the knee drives up and the opposite arm goes with it.',
  high_knees: 'Run on the spot on the balls of your feet and bring each knee up to your belt.',
  hiit: 'Short bursts near your limit with real breaks between; twice a week is enough for most people.',
  hiking: 'Start slowly, drink before you are thirsty and save some energy for the way down.',
  hill_repeats: 'Run up with short, springy steps, walk down until you have your breath back, and go again.',
  hip_abduction_cable:
    'With the strap on the far ankle, stand tall and lift that leg out sideways from the hip, toes forwards.',
  hip_abduction_machine: 'Push your knees apart against the pads and hold the widest point for a breath.',
  hip_adduction_cable: 'The cable draws your near leg outwards; bring it in past the standing leg without twisting.',
  hip_adduction_machine: 'Choose a start width that feels like a mild stretch and close your legs without a jerk.',
  hip_thrust: 'Shoulder blades on the bench, bar in your lap, shins upright at the top and chin tucked in.',
  hip_thrust_bodyweight:
    'With your upper back on a bench or sofa and your ribs down, lift your hips and squeeze for two seconds.',
  hip_thrust_dumbbell:
    'Rest the dumbbell across your hips, steady it with both hands and lift until your trunk is level.',
  hip_thrust_machine:
    'Buckle the belt low over your hip bones, push through your heels and lift until your trunk is level.',
  hip_thrust_smith_machine: 'Put the bench where the bar meets your hip crease exactly and check it with an empty bar.',
  hollow_hold:
    'Keep your lower back flat on the floor and hold your arms and legs as low as you can without it lifting.',
  hollow_rock: 'Keep the banana shape of the hollow hold and rock on it, from shoulder blades to hips.',
  incline_bench_press: 'Set the bench to about thirty degrees and bring the bar to the top of your chest.',
  incline_bench_press_dumbbell:
    'Kick the dumbbells up with your knees, set your shoulders, and press them towards each other above your collarbones.',
  incline_bench_press_smith_machine:
    'Slide the bench until the bar comes down on your upper chest, a hand’s width below your chin.',
  incline_chest_fly_dumbbell:
    'On a low incline, open light dumbbells until your upper chest stretches, without straining your shoulders.',
  incline_chest_press_machine:
    'You push upwards at an angle here, so lower the seat until the handles start beside your upper chest.',
  incline_db_curl:
    'Lie back, let your arms hang behind your body and curl from there; you will need lighter dumbbells than usual.',
  incline_push_ups: 'Hands on a table, a bench or a step: the higher they are, the easier your first good push-up.',
  indoor_trainer_ride:
    'Set up a fan and a towel and ride to a plan; there is no coasting indoors, so every minute is work.',
  inverted_row: 'Lie under a low bar, stiff as a board from heel to head, and row your chest to it.',
  iso_lateral_chest_press_machine: 'Each side has its own lever, so the stronger arm cannot cover for the weaker one.',
  iso_lateral_high_row_machine:
    'Pull the handles down and back to the sides of your chest, driving your elbows towards your hips.',
  iso_lateral_low_row:
    'The handles start low; draw them to your waist and let your shoulder blades slide forwards on the return.',
  iso_lateral_row_machine:
    'Row with both arms together or one at a time; separate levers make each side do its own share.',
  jack_knife_suspension:
    'Feet in the loops, hands on the floor: draw your hips up high with legs straight and return to plank.',
  jackknife_sit_up:
    'Raise your trunk and knees at the same time until they meet above your hips; lie flat again between repetitions.',
  jm_press_barbell:
    'Half close-grip press, half skullcrusher: lower a light bar towards your collarbones with your elbows pointing forwards.',
  jump_rope: 'Turn the rope from your wrists and jump just high enough for it to slip under your feet.',
  jump_shrug:
    'Jump with the bar in your hands and let your shoulders follow up to your ears; it teaches the second pull.',
  jump_squat: 'Dip into a half squat, jump as high as you can and land softly with bent knees.',
  jumping_jack: 'Jump your feet apart as you raise your arms overhead, then jump back; a simple warm-up.',
  jumping_lunge: 'Swap your legs in the air and land in a lunge, with your front knee over the foot.',
  kayaking: 'Put the blade in by your toes and pull it back by rotating your trunk rather than bending your arms.',
  kettlebell_around_the_world:
    'Pass the bell round your waist from hand to hand and stand so firmly that your hips do not follow it.',
  kettlebell_clean: 'Keep the bell close and let your hand slide round the handle, so it lands softly on your forearm.',
  kettlebell_curl: 'Hold the handle by its sides, or in one hand, and curl; the hanging weight also works your wrists.',
  kettlebell_halo: 'Circle the upturned bell closely around your head to loosen stiff shoulders, three times each way.',
  kettlebell_high_pull:
    'At the top of the swing draw your elbow back, so that the bell floats to shoulder height beside you.',
  kettlebell_shoulder_press:
    'From the rack at your shoulder, squeeze the handle hard and press in a slight curve until your arm is locked.',
  kettlebell_snatch:
    'From between your legs to overhead in one swing; punch through at the top before the bell can flip over.',
  kettlebell_swing: 'Snap your hips to send the bell forwards; your arms stay relaxed and only guide it.',
  kettlebell_windmill:
    'Hold the bell overhead with your eyes on it and push your hips sideways until your free hand reaches your front shin.',
  kipping_pull_up:
    'Swing from hollow to arch and use the momentum to clear the bar, but only once you can do strict pull-ups.',
  knee_raise_parallel_bars:
    'Lean firmly on the forearm pads so you do not sink, then draw your knees towards your chest.',
  kneeling_pulldown_band: 'Hang the band over a door anchor, kneel below it and pull your elbows down to your ribs.',
  kneeling_push_up:
    'Knees, hips and shoulders make one line; hips and chest go down together, just as in the full version.',
  l_sit: 'Hold yourself on straight arms with your legs out in front; start with one leg if you need to.',
  landmine_180: 'Swing the end of the bar in an arc from hip to hip with straight arms and let your feet pivot.',
  landmine_row: 'Straddle the bar, hook a handle under it and pull until the plates nearly touch you.',
  landmine_squat_and_press:
    'Squat with the bar end at your breastbone and use the speed of standing up to press it forwards and up.',
  lat_pulldown:
    'Lift your chest, pull the bar to your collarbones and let it rise until your arms are fully stretched.',
  lat_pulldown_band: 'A band and something high to tie it to are enough; spread your hands as you pull.',
  lat_pulldown_close_grip_cable:
    'With the V-handle your elbows pass right in front of you, which gives the lats a longer path.',
  lat_pulldown_machine: 'Lock your thighs under the pads and pull the levers down, leading with your elbows.',
  lateral_band_walks: 'Band above your knees, small steps sideways, and never let it go slack.',
  lateral_box_jump: 'Stand side-on to a low box, jump onto it with both feet and step down on the far side.',
  lateral_leg_raises:
    'Lying on your side, lift the top leg with your heel a touch behind you and your toes pointing forwards.',
  lateral_lunge: 'Take a big step to the side, sit back over that foot and push yourself back to the middle.',
  lateral_raise: 'Lift your arms out to shoulder height; your elbows lead and your hands follow.',
  lateral_raise_band:
    'Stand on the middle of the band and raise your arms a little in front of your body, which is easiest on the shoulders.',
  lateral_raise_cable:
    'Raise the handle from the low pulley out to shoulder height; unlike a dumbbell, the cable resists from the start.',
  lateral_raise_machine: 'Push the pads up to shoulder height with your upper arms and keep your hands relaxed.',
  lateral_squat: 'Feet wide and flat, move your hips from one side to the other and stay low in between.',
  leg_curl: 'Lie face down with the pad just above your heels, and keep your hips on the bench as you bend your knees.',
  leg_extension: 'Straighten your legs fully, hold for a second and lower the weight slowly.',
  leg_press:
    'Lower the sled as far as you can with your pelvis on the seat, then push back without locking your knees.',
  leg_press_horizontal_machine:
    'Sit with your feet on the plate and push until your legs are nearly straight; a gentle start for beginners.',
  leg_raise_parallel_bars:
    'Supported on your arms, raise both legs straight to horizontal; bend them a little if you feel it in your back.',
  lock_off:
    'Hold your chin above your hand with the elbow fully bent, and breathe: the strength for long reaches on the wall.',
  long_run_session:
    'An unhurried run that trains patience and endurance alike; add ten minutes now and then, not every week.',
  loving_kindness_meditation:
    'Wish yourself well, then someone dear, then someone you barely know, in words that feel honest to you.',
  low_cable_fly_crossovers: 'Scoop your hands from hip to eye level, palms up; the upper chest does the lifting.',
  low_row_suspension: 'Lean back on the handles and bring your lower ribs between them; stepping back makes it easier.',
  lunge: 'Step forwards, let the back knee hover above the ground and push off the front heel to return.',
  lunge_dumbbell: 'Lunge with a dumbbell in each hand; your centre of gravity stays low, which makes balancing easier.',
  lying_knee_raise:
    'On your back with your legs stretched out, draw your knees to your chest until your tailbone leaves the floor.',
  lying_leg_raise:
    'Lower your straight legs only as far as your back can stay down; hands under your bottom are allowed.',
  lying_neck_curls: 'With your head over the end of the bench, nod your chin to your chest and lower it again slowly.',
  lying_neck_curls_weighted:
    'Start with the smallest plate on a folded towel over your forehead, move slowly and add weight in very small steps.',
  lying_neck_extension:
    'Face down with your head past the bench, lift it until it is in line with your spine and not beyond.',
  lying_neck_extension_weighted:
    'Hold a light plate to the back of your head with both hands and count three seconds in each direction.',
  mantra_meditation: 'Repeat a word or short phrase quietly and return to it whenever your mind has wandered.',
  meadows_rows_barbell:
    'Stand at right angles to a bar wedged in the corner, grip its thick end overhand and pull the elbow out and back.',
  meditation_session: 'Sit, breathe, and let thoughts come and go; three minutes count as much as thirty.',
  mountain_bike_ride: 'Level pedals, bent elbows and a look far down the trail get you over most roots and rocks.',
  mountain_climber:
    'From a push-up position, bring one foot beneath your chest and swap; each side counts as one repetition.',
  mountain_climbers:
    'Run with your hands on the floor for the whole interval, shoulders over your wrists and hips low.',
  muscle_up: 'One movement, not two: bring the bar to your waist fast, roll forwards over it and straighten your arms.',
  neck_rotation:
    'Turn your head to one side until you can look over your shoulder with ease, breathe out there, and change sides.',
  neck_side_tilt:
    'Let your ear sink towards your shoulder and the other shoulder grow heavy; no pulling with the hand.',
  negative_pull_up:
    'Step or jump to the top and take five seconds to come down; a good way to build up to your first pull-up.',
  no_hang_finger_lift:
    'Lift a loaded grip block off the floor with your fingertips: finger strength in exact doses, feet on the ground.',
  nordic_curl:
    'Kneel with your heels held and fall forwards as slowly as your hamstrings can manage, then catch yourself with your hands.',
  oblique_crunch: 'Lie with both knees dropped to one side and curl straight up, using the obliques on the upper side.',
  one_arm_kettlebell_row: 'In a split stance, lean your free hand on the front thigh and row the bell to your waist.',
  one_arm_push_up: 'Feet wide, hand under your breastbone, and fight the twist from your shoulder to the other hip.',
  open_monitoring_meditation:
    'Rest without a fixed object: sounds, feelings and thoughts may pass while you simply notice them.',
  open_water_swimming: 'Look up every few strokes to hold your line, wear a bright cap or buoy, and never swim alone.',
  overhead_curl_cable:
    'Stand between two high pulleys with arms spread and curl both hands to your ears, keeping your elbows up.',
  overhead_dumbbell_lunge: 'Keep your arms locked overhead and your ribs down, and lunge with short, careful steps.',
  overhead_plate_raise: 'Raise a plate with nearly straight arms from your thighs until it is above your head.',
  overhead_press:
    'Squeeze your glutes, move your chin out of the way, and push your head through once the bar has passed.',
  overhead_press_smith_machine: 'Seat yourself so the guided bar travels just in front of your nose, both ways.',
  overhead_squat:
    'Wide grip, bar above the back of your head, and pull it apart as you sink; a broomstick is a fine first bar.',
  overhead_triceps_extension_cable:
    'Face away from the pulley with your elbows by your temples and straighten your arms forwards and up.',
  partial_glute_bridge_barbell:
    'Stay in the top third, where your glutes are strongest, and pulse without letting the bar touch down.',
  pause_squat_barbell: 'Hold the bottom of the squat for two full seconds without losing tension, then stand up.',
  pendlay_row:
    'Start every repetition from a dead stop on the floor, keep your back level and pull the bar fast to your chest.',
  pendulum_squat_machine:
    'The seat swings on an arc that lets you sink very deep with an upright back; set the stop before you load it.',
  physiological_sigh:
    'Breathe in through your nose, top it up with a second sip of air, and let it all out slowly through your mouth.',
  pike_push_up:
    'Hips high like a tent, and lower your forehead to the floor ahead of your hands; the first step to the handstand push-up.',
  pilates_session: 'Small, precise movements that start from your core and follow your breath.',
  pinwheel_curl_dumbbell:
    'Bring the dumbbell with a neutral grip across your body to the middle of your chest, left and right in turn.',
  pistol_squat:
    'One leg reaches forwards, the other takes you all the way down and back; keep the heel glued to the floor.',
  plank: 'Keep your elbows under your shoulders and your glutes tight, and end the set as soon as your hips sag.',
  plank_pushup: 'Climb from your forearms to your hands and down again, and take turns with the arm that leads.',
  plate_curl:
    'Hold a plate by its rim at nine and three o’clock and curl it to your chest; the grip gets a workout as well.',
  plate_front_raise: 'Hold a plate by its sides and raise it with nearly straight arms to eye level.',
  plate_press:
    'Lie down, grip a light plate firmly by its rim with both hands and press it straight up over your chest, never over your face.',
  plate_squeeze_svend_press:
    'Standing, squeeze two small plates between your palms and push them straight out from your chest; keep your feet clear.',
  power_clean: 'Pull the bar so high that you can catch it with just a slight bend in your knees.',
  power_snatch: 'Bar from the floor to straight arms, caught above a half squat; speed matters more than weight.',
  power_yoga: 'A brisk flow with long holds: you will sweat, and the breath still sets the pace.',
  preacher_curl_barbell: 'Armpits snug on the top of the pad, and do not drop into the stretched bottom position.',
  preacher_curl_dumbbell:
    'Curl one arm at a time over the pad and help with your free hand if you stall on the last repetition.',
  preacher_curl_machine: 'Here the resistance stays even to the top, so squeeze there before you let the handles sink.',
  press_under:
    'Do not push the bar up, push yourself down beneath it into the overhead squat: a speed drill for the snatch.',
  pull_up:
    'Palms forwards, shoulders down first, then pull your elbows towards your ribs until your chin clears the bar.',
  pull_up_assisted: 'Kneel on the pad and reduce the assistance by one plate whenever three sets of eight go well.',
  pull_up_band:
    'Stand in the loop and pull up; the band helps most at the bottom, where pull-ups are hardest to start.',
  pull_up_weighted:
    'A dumbbell between your feet will do for small loads; from ten kilos up a belt is more comfortable.',
  pullover_dumbbell: 'Cup one dumbbell with both hands and lower it behind your head while keeping your ribs down.',
  pullover_machine:
    'Drive the pads down in a wide arc with your upper arms, so that your lats work without help from your grip.',
  push_press: 'A short dip and drive of the legs starts the bar, and your shoulders finish the job.',
  push_up:
    'Hands just outside your ribs, body like a plank, and let your breastbone, not your nose, reach the floor first.',
  push_up_close_grip: 'Hands under your chest a palm apart and elbows brushing your ribs.',
  push_up_weighted: 'Do push-ups in a weighted vest, or have a partner steady a plate on your upper back.',
  rack_pull: 'A deadlift from knee height: a strong upper back and grip without the tiring first half.',
  rear_delt_reverse_fly_cable:
    'Cross the cables, take the left one in your right hand and the other way round, and open your arms wide.',
  rear_delt_reverse_fly_machine:
    'Sit facing the pad and sweep the handles back until your arms are level with your shoulders.',
  rear_kick_machine: 'Lean on the chest support and kick back smoothly from the hip, first one leg, then the other.',
  recumbent_bike: 'A backrest and forward pedals make long, easy sessions pleasant, even with a sore back.',
  renegade_row_dumbbell: 'In a push-up position on two dumbbells, row one at a time while keeping your hips level.',
  reverse_crunch:
    'Keep your upper back on the floor, draw your knees to your chest and curl your pelvis towards the ceiling.',
  reverse_curl_barbell: 'Overhand grip, wrists straight, and about a third less weight than in your normal curl.',
  reverse_curl_cable: 'Palms down on a short bar at the low pulley; your forearms will burn before your biceps does.',
  reverse_curl_dumbbell:
    'Curl with your palms facing down; this strengthens the forearms for climbing and racket sports.',
  reverse_fly_single_arm_cable: 'Stand sideways, reach across your chest for the handle and open that arm like a door.',
  reverse_grip_concentration_curl:
    'Sit as for a concentration curl, but lift a light dumbbell with your palm down to work the forearm.',
  reverse_grip_lat_pulldown_cable:
    'Take the bar at shoulder width with palms facing you and draw your elbows down along your sides.',
  reverse_grip_triceps_pushdown:
    'You are weaker with an underhand grip, so halve the weight and straighten your arms completely.',
  reverse_hyperextension: 'The trunk lies still and the legs swing up behind you, no higher than your back.',
  reverse_lunge: 'Step back instead of forwards: kinder to your knees, and your balance stays over the front foot.',
  reverse_lunge_barbell:
    'Stay above the safety bars, fix your eyes on one spot and do all repetitions on one side first.',
  reverse_lunge_dumbbell: 'Let the dumbbells hang by your legs and step back until both knees are at right angles.',
  reverse_plank:
    'Sit with your hands behind you and lift your hips until your body is straight from shoulders to heels.',
  reverse_wrist_curl_dumbbell:
    'Forearm on your thigh, palm down, and lift the back of your hand with a very small dumbbell.',
  ring_dip: 'Keep the rings close to your body and turn your palms slightly out when your arms are straight.',
  ring_pull_up: 'Let your hands turn freely as you pull, which makes this the gentlest pull-up for your elbows.',
  ring_push_up: 'Steady the rings before you bend your arms, and bring your chest down between your hands.',
  ring_row:
    'Walk your feet forwards to an angle at which you can manage ten repetitions, and pull the rings to your ribs.',
  road_ride: 'Smooth tarmac, steady power: ride the first half so that the second one is still fun.',
  romanian_deadlift:
    'Soft knees that do not bend further, bar against your thighs, hips back until the hamstrings are taut.',
  romanian_deadlift_smith_machine:
    'Set your feet slightly behind the bar line, so you can sit back without the rails getting in the way.',
  rope_cable_curl: 'Let the ends of the rope drift apart on the way up and turn your palms towards you at the top.',
  rope_straight_arm_pulldown:
    'Lean forwards slightly and sweep the rope from forehead height to your hips with nearly straight arms.',
  row: 'Any pull towards your trunk counts here: shoulder blade first, elbow second, hand last.',
  rowing: 'Drop the blades in cleanly, push with your legs, and let the boat glide twice as long as the stroke takes.',
  rowing_erg:
    'Legs, back, arms on the way out; arms, back, legs on the way in. Most of the power comes from your legs.',
  running_interval: 'Run the fast parts evenly, not all out, so that the last is as quick as the first.',
  running_session:
    'Run tall with quick, light steps, and choose a pace that leaves you looking forward to the next run.',
  russian_twist_bodyweight:
    'Lean back until your abs switch on and turn your whole chest, not just your hands, from side to side.',
  russian_twist_weighted: 'Hold a ball or plate in front of your breastbone; the further out, the heavier it gets.',
  scapular_pull_up:
    'Hang with straight arms and lift yourself a few centimetres by drawing only your shoulder blades towards your hips.',
  seal_row_barbell: 'Lie face down on a raised bench and row the bar up to it, keeping your chest on the pad.',
  seal_row_dumbbell: 'Let the dumbbells hang beneath the high bench and pull until your hands reach its edge.',
  seated_cable_row:
    'Stay upright, bring the handle to your navel and reach forwards again without rounding your lower back.',
  seated_cable_row_bar_grip:
    'With palms down your elbows flare a little, and more of the pull lands between the shoulder blades.',
  seated_cable_row_bar_wide_grip:
    'Grip wider than your shoulders and pull to the lower chest; rear shoulders and upper back take the lead.',
  seated_calf_raise:
    'Raise your heels with your knees bent; this works the soleus, the deep calf muscle that runners rely on.',
  seated_chest_flys_cable:
    'Sit between the pulleys with your back against the rest and bring your hands together at chest height.',
  seated_dip_machine: 'Push the handles down past your hips and keep your shoulders away from your ears.',
  seated_incline_hammer_curl_dumbbell: 'Leaning back with thumbs up, curl without letting your elbows creep forwards.',
  seated_lateral_raise_dumbbell:
    'Raise the dumbbells to shoulder height while seated; without help from your legs you will need a lighter pair.',
  seated_leg_curl_machine:
    'Clamp your thighs down and pull your heels under the seat; sitting works the hamstrings in a stretched position.',
  seated_overhead_press_barbell:
    'A steep backrest supports you; start from the safety pins if lifting out of the rack strains your shoulders.',
  seated_overhead_press_dumbbell:
    'Bring the weights up off your thighs one by one, feet wide, and press without arching away from the bench.',
  seated_palms_up_wrist_curl:
    'Rest your forearms on your thighs, let the weight roll to your fingers, then close your hands and curl your wrists.',
  seated_row_machine: 'Adjust the chest pad so you can just reach the handles, and pull without leaving it.',
  seated_shoulder_press_machine: 'Seat high enough that the handles start beside your ears, not behind them.',
  seated_triceps_press:
    'Hold a dumbbell upright in both palms behind your head and straighten your arms to the ceiling.',
  seated_wrist_curl_barbell:
    'Wrists just beyond your knees, an empty bar, and fifteen or more small, complete movements.',
  seated_wrist_extension_barbell:
    'With palms down and forearms on your thighs, raise the bar by bending your wrists back; it balances grip training.',
  shoulder_blade_squeeze:
    'Turn your forearms out, slide your shoulder blades together and down, hold for a breath and let go; a good break from the desk.',
  shoulder_preparation:
    'Arm circles, light band work and scapular pulls, until your shoulders feel warm and ready to climb.',
  shoulder_press_dumbbell:
    'Begin with the dumbbells at ear height and let them travel up in a slight arc, without clinking at the top.',
  shoulder_press_machine_plates:
    'Load both sides equally and test the first press with half the weight, since every lever feels different.',
  shoulder_roll: 'Up to your ears, back, and down: draw slow, generous circles and let your arms dangle.',
  shoulder_taps:
    'From a high plank with feet apart, tap each hand to the opposite shoulder without letting your hips rock.',
  shrug_barbell: 'Lift your shoulders straight up towards your ears, pause and lower them, without rolling them.',
  shrug_cable: 'Stand close to the low pulley and shrug straight up; the cable keeps the tension constant.',
  shrug_dumbbell:
    'Dumbbells at your sides let the traps pull in their natural line; use straps if your grip goes first.',
  shrug_machine: 'The handles hold the load level, so count a full second at the top and another at the bottom.',
  shrug_smith_machine: 'Hook the bar at mid-thigh height and you can start and finish without bending down once.',
  side_bend: 'Slide one hand down the outside of your leg and straighten again with the other side of your waist.',
  side_bend_dumbbell: 'Hold a dumbbell in one hand only, bend to that side and pull yourself upright again.',
  side_lying_lateral_raise:
    'On your side the small dumbbell is heaviest at the very start, exactly where standing raises are light.',
  side_plank:
    'With your elbow under your shoulder, lift your hips into a straight line; put the lower knee down if you need to.',
  single_arm_cable_crossover:
    'One hand sweeps past the middle of your body, further than two ever could; your trunk must not follow.',
  single_arm_cable_row:
    'Let the shoulder reach forwards, then bring your elbow back past your hip without turning your chest.',
  single_arm_curl_cable:
    'Curl the handle with one arm, keeping your elbow at your side and the tension on all the way down.',
  single_arm_landmine_press_barbell:
    'Press the bar end forwards and up from your shoulder; a good choice when pressing overhead pinches.',
  single_arm_lat_pulldown: 'Sit slightly to one side of the cable and draw your elbow down to your waist.',
  single_arm_lateral_raise_cable:
    'Hold on to the frame with one hand and lean away; the other arm rises with the cable running behind your back.',
  single_arm_tricep_extension_dumbbell:
    'With your upper arm beside your ear and the dumbbell behind your neck, straighten your arm from the elbow.',
  single_arm_triceps_pushdown_cable:
    'Take the handle, or just the ball at the end of the cable, and straighten one arm right to the end.',
  single_leg_extensions:
    'Straighten one leg at a time, the weaker first, and do no more repetitions with the stronger one.',
  single_leg_glute_bridge:
    'One foot pushes, the other leg stays stretched out, and both sides of your pelvis rise together.',
  single_leg_hip_thrust:
    'Place the working foot under the middle of your body and finish without tilting to the free side.',
  single_leg_hip_thrust_dumbbell: 'Rest the dumbbell on the hip that works, so the weight goes where the effort is.',
  single_leg_press_machine:
    'Foot in line with the hip, knee over the second toe, and the idle foot safely on the floor.',
  single_leg_romanian_deadlift_barbell:
    'Keep the bar level and your back flat, and let the rear leg rise only as far as your trunk lowers.',
  single_leg_romanian_deadlift_dumbbell:
    'Hold the dumbbell opposite your standing leg and hinge forwards with level hips as your free leg rises behind you.',
  single_leg_standing_calf_raise:
    'Rise and lower on one foot on a step, with a fingertip on the wall; twenty-five full repetitions is a good goal.',
  single_leg_standing_calf_raise_barbell:
    'Stay inside the rack, touch the upright if you wobble and treat balance as part of the exercise.',
  single_leg_standing_calf_raise_dumbbell:
    'Carry the dumbbell on the side of the working calf and steady yourself with your free hand.',
  single_leg_standing_calf_raise_machine:
    'Shoulders under the pads, one heel lowered deep, and use both feet to step out at the end.',
  sissy_squat_weighted:
    'Let your knees travel forwards as you lean back with straight hips; master it without weight first.',
  sit_up: 'Roll up one vertebra at a time until you are sitting, and lower yourself just as slowly.',
  sit_up_weighted: 'Hug the weight to your collarbones; behind your head it would only pull on your neck.',
  skating: 'Push out to the side with bent knees, wear wrist guards, and learn to brake before you pick up speed.',
  ski_erg: 'Reach up, then drive the handles down with your trunk as your knees bend; arms alone tire quickly.',
  ski_touring: 'Slide the skis, do not lift them, and check the avalanche report before you leave the house.',
  skiing: 'A day on skis is hard on your thighs; warm up before the first run and stop before you are too tired.',
  skullcrusher_barbell:
    'Lower the bar just behind your head rather than to your forehead; your elbows keep pointing at the ceiling.',
  skullcrusher_dumbbell: 'Let both dumbbells sink beside your ears with your thumbs towards your face.',
  sled_pull: 'Lean into the strap and take short steps, or walk backwards to work the front of your thighs more.',
  sled_push:
    'With straight arms and your body leaning forwards, drive with every step: hard work that leaves little soreness.',
  smith_machine_bench_press:
    'Line the bench up with an empty bar first; it should come down on the lower end of your breastbone by itself.',
  snatch:
    'From the floor to overhead in a single pull, caught in a deep squat: learn it light and with someone watching.',
  snowboarding:
    'A whole day on the board, lifts and breaks included; tired legs catch edges, so stop while you still feel good.',
  snowboarding_session:
    'Look where you want to go, weight on the front foot, and steer from knees and hips instead of the shoulders.',
  snowshoeing: 'Lift your feet a little higher, place them a little wider and use your poles for support in deep snow.',
  spider_curl_barbell: 'Hang over the upright side of the bench and squeeze at the top, where this curl is hardest.',
  spider_curl_dumbbell: 'Chest against the bench back, upper arms still, and turn your palms up as the dumbbells rise.',
  spiderman: 'In a plank, bring your knee round the outside to your elbow and look at it on the way.',
  spinning: 'Set the saddle at hip height and use enough resistance that you do not bounce in it.',
  split_jerk:
    'Drive the bar off your shoulders and land in a split under it, then bring back the front foot before the rear one.',
  split_squat: 'Keep your feet in a long stride and move straight down and straight up.',
  sprints: 'Few, short and fully rested: walk back after each one and stop as soon as you get slower.',
  squat_band: 'Squat with the band under your feet and over your shoulders; the resistance grows as you stand up.',
  squat_bodyweight: 'Sit back and down as if onto a chair, and reach your arms forwards for balance.',
  squat_dumbbell: 'Dumbbells hang at your sides, and you go down until they pass your calves.',
  squat_machine:
    'With your shoulders snug under the pads, release the catch and squat with your feet placed so that your heels stay down.',
  squat_row: 'Sink into the squat with arms stretched towards the pulley and row as you stand up.',
  squat_smith_machine:
    'With your feet a small step ahead of the bar you can sit back more upright than with a free one.',
  squat_suspension: 'Hold the straps and sink into deep, relaxed squats, pulling on them as much as your knees need.',
  stability_ball_knee_tuck:
    'With shins on the ball and hands on the floor, draw your knees to your chest and roll the ball back under control.',
  stair_climber: 'Stand upright, rest only fingertips on the rails and push each step through the whole foot.',
  stair_machine_floors: 'Climb at a steady pace and count floors instead of minutes; ten is a good start.',
  stair_machine_steps: 'Pick a rhythm you can keep without holding on and watch the number of steps grow.',
  stand_up_paddleboarding:
    'Feet parallel by the handle, knees soft, a leash on your ankle, and keep an eye on offshore wind.',
  standing_cable_glute_kickbacks:
    'With the cuff round your ankle, lean slightly forwards, move the leg back and squeeze your glute.',
  standing_calf_raise: 'Front of the feet on a step, knees straight, heels down deep, and no bouncing.',
  standing_calf_raise_barbell:
    'With the bar on your back and the balls of your feet on a plate, raise your heels slowly to keep your balance.',
  standing_calf_raise_dumbbell: 'Let heavy dumbbells hang from your arms and push up through your big and second toe.',
  standing_calf_raise_machine:
    'With the pads on your shoulders and your body straight, pause in the stretch for three seconds before each rise.',
  standing_calf_raise_smith:
    'Slide a step under the bar, lift it off with your legs and let the rails take care of your balance.',
  standing_leg_curls:
    'Curl one heel up towards your bottom while you stand steady on the other leg, its knee slightly bent.',
  standing_military_press_barbell:
    'Stand with your feet together, brace your abs and press the bar overhead without help from your legs.',
  standing_torso_rotation:
    'Stand tall and turn your chest slowly to left and right, while your hips stay almost still.',
  standing_y_raise_cable:
    'Cross two light cables from below and raise your straight arms into a Y, shoulders staying low.',
  step_up: 'Put your whole foot on the box, lean slightly forwards and stand up without pushing off the back foot.',
  step_up_bodyweight: 'Step up onto a stair or low box five times with one leg, landing softly, then change legs.',
  sternum_pull_up_gironda:
    'Lean far back as you pull and touch the bar with your lower breastbone; an advanced pull-up.',
  straight_arm_lat_pulldown_cable:
    'With straight arms, pull the bar from eye height to your thighs, so that your lats work without the biceps.',
  straight_leg_deadlift:
    'Use a light weight with your knees almost straight, and go only as low as you can with a flat back.',
  stretching_session:
    'Ease into each position until you feel a mild stretch, and hold it for half a minute while breathing calmly.',
  suitcase_carry_dumbbell: 'Carry a heavy dumbbell in one hand and walk upright without leaning to either side.',
  sumo_deadlift:
    'Wide stance, toes out, hands between your knees, and wedge your hips close to the bar before it leaves the floor.',
  sumo_squat: 'Feet wide, toes turned out, and sit straight down between them; the inner thighs help to push.',
  sumo_squat_barbell:
    'With a wide stance and the bar on your back, push your knees out in line with your toes as you squat.',
  sumo_squat_dumbbell: 'Hold one dumbbell by its upper end and lower it straight down between your legs as you squat.',
  sumo_squat_kettlebell: 'Touch the bell lightly to the ground, or stand on two steps to get even lower.',
  superman:
    'Face down, lift arms and legs just a little and make yourself as long as you can; your gaze stays on the floor.',
  suspension_chest_fly:
    'Lean into the straps and let your arms open under control, elbows bent; stand more upright until it feels safe.',
  swim_kick_set: 'Hold a board, or lie on your back without one, and kick from the hip with floppy ankles.',
  swim_pull_set: 'A buoy between your thighs keeps the legs afloat, so you can feel the water with hand and forearm.',
  swimming_freestyle: 'Breathe out into the water, roll to the side for air and reach forwards before each stroke.',
  swimming_session:
    'Any stroke, any mix: steady lengths with short rests train your heart while the water carries you.',
  t_bar_row:
    'Stand over the bar with a flat back and pull the handle to your belly; small plates allow a longer range.',
  tai_chi: 'Slow, flowing shapes that shift your weight from foot to foot and train balance without any strain.',
  tempo_run:
    'Comfortably hard: a few words are possible, a chat is not, and you could go on a little longer at the end.',
  thruster_barbell:
    'Front squat and press in one movement: the bar leaves your shoulders while your legs are still pushing.',
  thruster_kettlebell: 'Bells resting on your forearms, elbows down, squat deep and ride the upswing overhead.',
  toe_touch: 'Lie with your legs upright and reach for your toes by lifting your shoulders, not by throwing your arms.',
  toes_to_bar: 'Hang with straight arms, push down on the bar and raise your legs until your toes touch it.',
  torso_rotation:
    'With your hips locked in place, turn your ribcage against the resistance; start with less range than the machine allows.',
  track_intervals: 'Use the 400-metre laps to check your pace: keep them even, and jog easily in between.',
  trail_run: 'Look three steps ahead, shorten your stride on roots and count time rather than pace.',
  trap_bar_deadlift:
    'Stand inside the bar, grip the handles and stand up with a flat back; it is easier on the back than a straight bar.',
  treadmill: 'A slope of one per cent comes close to running outdoors; look ahead, not at your feet.',
  triceps_dip:
    'Stay upright between the bars and keep your elbows pointing back, so that the arms work more than the chest.',
  triceps_dip_assisted: 'Kneel on the pad, stay upright as you dip, and reduce the assistance as you get stronger.',
  triceps_dip_weighted:
    'Let the hanging plate come to rest before each repetition, since a swinging one pulls you forwards.',
  triceps_extension_barbell:
    'Narrow grip, bar from behind your head to above it; keep your elbows from drifting apart.',
  triceps_extension_cable:
    'With your back to a pulley at head height, keep your upper arms level and straighten your elbows forwards.',
  triceps_extension_dumbbell:
    'Both hands share one dumbbell overhead, and it sinks behind you until your forearms touch your biceps.',
  triceps_extension_machine: 'Elbows on the pad, level with the hinge, then straighten without lifting off the seat.',
  triceps_extension_suspension:
    'Face away from the anchor, bow your forehead towards your hands and push your whole body back up.',
  triceps_kickback_cable:
    'Bend forwards, upper arm along your side, and push the handle back until your arm is straight.',
  triceps_kickback_dumbbell:
    'Only the last few degrees are heavy here, so freeze for a second with your arm straight behind you.',
  triceps_pressdown:
    'The angled handle suits your wrists and allows the heaviest weights; lean in a little and stay there.',
  triceps_pushdown:
    'Keep your elbows at your sides and push the bar down without letting your shoulders roll forwards.',
  triceps_rope_pushdown:
    'Push the rope down and pull its ends apart at the bottom, until your arms are completely straight.',
  turkish_get_up:
    'Move from lying to standing in seven slow steps with a weight overhead; first practise with a shoe balanced on your fist.',
  upright_row_barbell:
    'Grip at shoulder width and stop at the lower chest; a narrower grip or higher pull often irritates the shoulders.',
  upright_row_cable:
    'Stand close to the pulley and pull the bar up along your body to your lower chest, leading with your elbows.',
  upright_row_dumbbell:
    'Lead with your elbows and let your hands drift apart on the way up, which is easier on the shoulders.',
  v_up: 'Lift straight legs and a straight back at once and touch your shins at the peak of the V.',
  vertical_traction_machine:
    'Both arms pull from high above along a fixed curve; sit so that you have to stretch for the handles.',
  waiter_curl_dumbbell: 'Carry the top plate of an upright dumbbell on both palms like a tray and keep it level.',
  walking_lunge: 'Step through from one lunge into the next without stopping, keeping the weights still at your sides.',
  walking_lunge_bodyweight: 'Cross the room in long, low strides and brush the floor with your back knee.',
  walking_lunge_dumbbell: 'Choose dumbbells that your grip can carry for twenty strides, and turn round at ten.',
  walking_lunge_sandbag: 'The sand shifts as you go; hug the bag or shoulder it, and change sides halfway.',
  walking_meditation: 'Walk slowly enough to feel heel, sole and toes touch the ground, one step after another.',
  walking_recovery: 'An easy walk the day after hard training gets the blood moving without adding strain.',
  walking_session:
    'Swing your arms, look ahead, and go briskly enough to feel warm; half an hour does a great deal of good.',
  wall_ball:
    'Squat with the ball under your chin, throw it to the mark as you rise and let the catch take you down again.',
  wall_sit: 'Back flat against the wall, thighs level, hands off your knees, and breathe through the burn.',
  warm_up: 'Five to ten minutes of easy movement, then a light version of what comes next.',
  weighted_pull_up:
    'Few repetitions with a weight on your harness or belt and long rests: the pulling strength that steep climbing needs.',
  wide_elbow_triceps_press_dumbbell:
    'With your elbows pointing outwards, lower the dumbbells to the middle of your chest and raise them with your forearms only.',
  wide_pull_up: 'Grab the bar a hand’s width outside your shoulders; any further only shortens the movement.',
  wrist_roller: 'Arms out, wind the string up hand over hand, and then wind it down again instead of letting it drop.',
  yin_yoga: 'A few poses, well supported by cushions, each held for three to five minutes while your body relaxes.',
  yoga: 'Postures, breath and a few minutes’ rest at the end: choose the style that suits today.',
  yoga_flow: 'One breath, one movement: the postures flow into each other without a break.',
  zercher_squat: 'Cradle the bar in the crook of your elbows, wrapped in a towel, and sit down with your back upright.',
  zottman_curl_dumbbell: 'Curl with your palms up, turn them down at the top and lower slowly in that grip.',
} satisfies MessageTree
