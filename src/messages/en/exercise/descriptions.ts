import type { MessageTree } from '../../messageTree'

export const descriptions = {
  ab_scissors:
    'Lie on your back and cross your straight legs over and under each other, with your lower back pressed into the floor.',
  ab_wheel_rollout:
    'Roll forwards from your knees only as far as your lower back stays flat, then pull the wheel home with your abs.',
  aerobics: 'Simple steps and jumps to music that keep your pulse up and your coordination awake.',
  air_bike: 'Push and pull the handles while you pedal: the harder you work, the harder the fan pushes back.',
  alpine_skiing:
    'Carve down the piste with your weight over the outside ski; your thighs do the braking and the steering.',
  alternate_nostril_breathing:
    'Close one nostril at a time and let each slow breath in begin on the side where the last one left.',
  antagonist_conditioning:
    'Pressing and opening work for climbers, to balance all the pulling that the wall asks of your shoulders and elbows.',
  aqua_jogging:
    'Run upright in deep water with a flotation belt: full effort for heart and legs, no impact for the joints.',
  arnold_press_dumbbell:
    'Start with your palms facing you and turn them forwards as you press, so the front of the shoulder works all the way.',
  around_the_world:
    'Lying on a bench, sweep two light dumbbells in a wide arc from your hips to above your head and back.',
  assisted_pistol_squats:
    'Hold a post or a strap and give yourself just enough help to sit down on one leg and stand up again.',
  back_extension: 'Bend at the hips over the pad and come up until your body forms one line, no further.',
  back_extension_machine:
    'Sit deep in the seat and lean back against the pad slowly, so your back extensors move the stack and not your momentum.',
  back_extension_weighted_hyperextension:
    'Hug a plate to your chest and add load only once twenty clean repetitions without it feel easy.',
  back_squat: 'Bar on your upper back, breathe into your belly, sit down between your feet and drive the floor away.',
  backstroke: 'Keep your hips near the surface, look at the ceiling and let your shoulders roll with every arm.',
  ball_slams:
    'Reach tall with the ball, then throw it into the floor with your whole trunk as if you meant to leave a mark.',
  band_pullaparts:
    'Hold a light band at shoulder height and draw it apart until it touches your chest; good for posture and as a warm-up.',
  barbell_curl: 'Pin your elbows to your sides and lift the bar without leaning back.',
  barbell_lunge: 'With the bar on your back, step out long enough that your front heel stays down at the bottom.',
  barbell_row: 'Hinge forwards, hold that angle and pull the bar to your lower ribs.',
  battle_ropes:
    'Knees soft, chest up, and send waves down the ropes all the way to the anchor for as long as the clock runs.',
  bear_crawl: 'Crawl on hands and feet with your knees just off the floor and your back quiet enough to carry a cup.',
  behind_the_back_curl_cable:
    'Stand a step in front of the low pulley so that your arm starts behind you and the biceps works from a long stretch.',
  behind_the_back_wrist_curl_barbell:
    'Hold the bar behind your thighs, let it roll to your fingertips and curl it up with your wrists alone.',
  behind_the_neck_press:
    'Only for shoulders that get there without pain: press a light bar from behind your neck, elbows straight below it.',
  belt_squat_machine: 'The weight hangs from your hips, so your legs can work hard while your back has the day off.',
  bench_dips:
    'Hands on the bench behind you, hips close to the edge, and bend your elbows no deeper than a right angle.',
  bench_leg_pull_in: 'Sit on the end of a bench, lean back a little and bring knees and chest together.',
  bench_press: 'Shoulder blades together, feet planted, bar to your lower chest, then press up and slightly back.',
  bench_press_cable:
    'Set a bench between two low pulleys: the cables pull outwards, so your chest has to keep the handles together.',
  bench_press_wide_grip_barbell:
    'Hands about a palm wider than usual shorten the way and shift work to the chest; go lighter to spare your shoulders.',
  bent_arm_barbell_pullover:
    'Keep the bend in your elbows fixed and lower the bar behind your head until you feel your lats lengthen.',
  bent_over_row_band:
    'Stand on the band, fold at the hips and pull your elbows past your ribs; it gets heaviest where you squeeze.',
  bent_over_row_dumbbell:
    'Two dumbbells hang below your shoulders; row them to your hips while your trunk stays where it is.',
  bent_over_row_smith_machine:
    'The rails guide the bar, so you can give all your attention to drawing your shoulder blades together.',
  bicep_curl_cable: 'The cable keeps pulling even at the top, so pause there for a beat before you let it down.',
  bicep_curl_machine: 'Set the seat so your upper arms lie fully on the pad and your elbows line up with the pivot.',
  bicep_curl_suspension:
    'Lean back on straight arms and curl yourself up to your hands; walk your feet forwards to make it harder.',
  bicycle_crunch: 'Turn your ribs towards the opposite knee and take your time: slow pedalling beats fast elbows.',
  bicycle_crunch_raised_legs:
    'Both feet stay in the air the whole time, so the lower abs never get to rest between sides.',
  bird_dog: 'From all fours, reach out one arm and the opposite leg without letting your hips tip.',
  body_scan_meditation:
    'Let your attention travel from your toes to your head and notice what is there, without having to change it.',
  bouldering:
    'Short, hard problems above mats: read the moves from the ground, rest between tries and step down where you can.',
  box_breathing: 'Breathe in, hold, breathe out and hold again for four counts each, like walking round a square.',
  box_jump: 'Land as softly as you took off, stand up tall on the box and step down instead of jumping.',
  box_squat: 'Sit back onto a box under control, stay tight for a moment and stand up without rocking.',
  boxing: 'Turn your hip and foot into each punch and bring the hand straight back to your chin.',
  breaststroke: 'Pull, breathe, kick, glide: the long, narrow glide is where you save strength.',
  breath_awareness_meditation:
    'Follow each breath as it comes; when your mind wanders, bring it back as kindly as you would a child.',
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
    'Stand side-on to the pulley and press the handle away from your chest while the cable tries in vain to turn you.',
  cable_crunch: 'Kneel below the rope and roll your ribs towards your pelvis; your hips stay where they are.',
  cable_fly_crossovers:
    'Step forwards between two high pulleys and hug your arms around a big barrel until your hands meet.',
  cable_pull_through:
    'Face away from the low pulley, let the rope draw your hips back and finish tall with your glutes.',
  cable_triceps_pushdown:
    'Only your forearms travel: press the bar to your thighs and let it rise until your elbows are well bent.',
  cable_twist_down_to_up:
    'Pull the handle from beside your knee up past the opposite shoulder, turning on the balls of your feet.',
  cable_twist_up_to_down:
    'Chop diagonally from above your shoulder to the far knee; your arms are just the link, your trunk does the turning.',
  calf_extension_machine:
    'Push the plate away with the balls of your feet and let your heels come back until your calves feel long.',
  calf_press_machine: 'Balls of the feet on the lower edge, knees nearly straight, and leave the safety stops in.',
  calf_raise: 'Rise onto your big toes, hold for a second and take twice as long on the way down.',
  calisthenics_session: 'Your own mix of pull-ups, dips, push-ups and skills, with your body as the only weight.',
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
    'Loop the band round your upper back, grip the ends and press forwards; the travel-bag version of the bench press.',
  chest_press_machine: 'Seat height first: the handles belong at mid-chest, then press without shrugging.',
  chest_supported_incline_row_dumbbell:
    'Lie face down on an incline bench so your lower back can relax, and row with both arms.',
  chest_supported_reverse_fly_dumbbell:
    'With your chest on the bench there is nothing to swing with, which leaves the lift to your rear shoulders.',
  chest_supported_t_bar_row: 'Press your breastbone into the pad and pull until your elbows pass your sides.',
  chest_supported_y_raise_dumbbell:
    'Lift very light dumbbells with thumbs up into a Y; this one is for the lower traps, not for the ego.',
  chin_up:
    'Palms towards you give the biceps a bigger share; start from straight arms and bring your collarbones to the bar.',
  chin_up_assisted: 'Pick the smallest help that still lets you finish with your chin over the bar.',
  chin_up_weighted: 'Once eight come easily, hang a little iron from a belt and go back to sets of five.',
  clamshell:
    'On your side with your knees bent, open the top knee like a shell and keep your pelvis from rolling back.',
  clap_push_ups: 'Push off hard enough to clap and catch yourself with bent elbows.',
  clean: 'Stand up with the bar fast, pull yourself under it and catch it on your shoulders in a squat.',
  clean_and_jerk:
    'From the floor to the shoulders, a short breath, then dip and drive overhead: a whole sport in one lift.',
  clean_and_press: 'Bring the weight to your shoulders with your legs, then press it up strictly without them.',
  clean_pull: 'Everything a clean needs except the catch: push the floor, stay over the bar, finish tall with a shrug.',
  climbing:
    'Routes on a rope, indoors or on rock: trust your feet, shake out where you can and check your partner’s knot.',
  close_grip_bench_press: 'Hands at shoulder width, elbows near your body; the triceps takes over much of the work.',
  coherent_breathing:
    'About five and a half seconds in, the same out, with no pause between: a calm rhythm for ten minutes.',
  concentration_curl: 'Sitting down, brace your elbow against the inner thigh and leave your shoulder out of it.',
  cossack_squat: 'Shift all the way over one foot, let the other leg straighten and turn its toes up.',
  cross_body_hammer_curl:
    'Curl the dumbbell across your front to the other shoulder, thumb up, to reach the deeper elbow flexors.',
  cross_country_skiing: 'Push, glide, and stand on one ski long enough to enjoy it; poles and legs share the climb.',
  crunch: 'Curl your shoulder blades off the floor and breathe out on the way up; your chin keeps a fist’s distance.',
  crunch_machine: 'Bend from the ribs and hold the handles loosely, or your arms will steal the work from your abs.',
  crunch_weighted: 'Hold a plate on your chest, or above it with straight arms when that gets too easy.',
  curtsy_lunge_dumbbell:
    'Step back and across as if greeting a queen, with both hips facing forwards; you will feel the side of your glutes.',
  cycling_session:
    'Change gear early, keep your legs turning at a rhythm you like and eat before you are hungry on longer rides.',
  dead_bug: 'Lower the opposite arm and leg towards the floor while your lower back never leaves it.',
  dead_hang: 'Hang from the bar with straight arms and breathe: good for grip, shoulders and a long spine.',
  deadlift: 'Bar over mid-foot, slack out, back flat, then push the floor away and bring your hips through.',
  deadlift_band: 'Stand on the band and practise the hip hinge before heavy weights come into it.',
  deadlift_dumbbell: 'Let the dumbbells slide along your legs down to mid-shin and stand up in one piece.',
  deadlift_high_pull: 'Use the drive of your hips to float the bar up to your lower chest, elbows above your hands.',
  deadlift_smith_machine: 'Place your feet so that the fixed bar brushes your shins; the rails will not adapt to you.',
  decline_bench_press_barbell:
    'Lock your feet in, bar to the lower edge of your chest, and have someone there for the last set.',
  decline_bench_press_dumbbell:
    'Take the dumbbells from your thighs as you lie back; getting up again is easier if a partner takes them.',
  decline_bench_press_machine: 'Press forwards and down from your armpits, which asks most of the lower chest.',
  decline_bench_press_smith_machine:
    'Lie so that the bar lands just below your nipples, and turn the hooks in before your arms give up.',
  decline_chest_fly_dumbbell: 'Head lower than hips, light dumbbells, and a slow opening that your shoulders enjoy.',
  decline_crunch: 'Hook your feet in and peel your upper back off the bench; the slope makes each centimetre count.',
  decline_crunch_weighted: 'A plate held to your chest turns fifteen easy crunches into ten honest ones.',
  decline_push_up: 'Feet on a step, hands on the floor: more load for the upper chest and the front of the shoulders.',
  diamond_push_up: 'Thumbs and forefingers form a diamond under your breastbone, and the triceps gets the bill.',
  diaphragmatic_breathing: 'One hand on your belly, one on your chest: let only the lower one rise.',
  dip: 'Support yourself on the bars, lower until your upper arms are level and press up without swinging.',
  downward_dog:
    'Push your hips up and back, bend your knees if you like, and think of a long spine before straight legs.',
  drag_curl: 'Drag the bar up along your body with your elbows travelling backwards.',
  dragon_flag: 'Hold the bench behind your head and lower your whole body like a plank that rests on its shoulders.',
  dragonfly:
    'Close kin of the dragon flag: keep ribs and pelvis locked together and bend your knees before your back arches.',
  dumbbell_bench_press: 'Each arm has to hold its own course, and your hands may sink a little deeper than with a bar.',
  dumbbell_curl: 'Turn your little finger up and out as you lift; that last twist is biceps work too.',
  dumbbell_rdl: 'Send your hips back as if to close a car door and stop when your hamstrings say so.',
  dumbbell_reverse_fly: 'Bent forwards, spread your arms to the sides and lead with your elbows, not with your hands.',
  dumbbell_row: 'Rest one hand on a bench and pull the dumbbell towards your hip pocket.',
  dumbbell_shoulder_press: 'Forearms upright under the weights, ribs down, and press until your arms frame your ears.',
  dumbbell_snatch: 'One smooth pull from the floor to overhead: the legs throw it, the arm only steers.',
  dumbbell_squeeze_press:
    'Press the two dumbbells against each other from start to finish; the squeeze is half the exercise.',
  easy_run: 'Slow enough to talk in whole sentences; most of your running can feel like this.',
  elbow_to_knee: 'One ankle rests on the other knee while the opposite elbow comes to meet it.',
  elliptical: 'Stand tall, push through your heels and use the handles, so that your arms earn their share.',
  exercise_21s_bicep_curl:
    'Seven from the bottom to halfway, seven from halfway to the top, seven complete: pick a light bar.',
  ez_bar_biceps_curl: 'The bent bar lets your wrists sit at their natural angle, which many elbows thank you for.',
  ez_bar_spider_curl: 'Chest on an incline bench, arms hanging straight down, and not an inch of swing to help you.',
  face_pull: 'Pull the rope towards your eyebrows and part its ends, so that your hands finish beside your ears.',
  farmers_carry: 'Pick up something heavy in each hand and walk as if nobody should notice.',
  feet_up_bench_press_barbell:
    'Without your feet on the ground there is no leg drive: use less weight and find your balance on the bench.',
  fire_hydrants: 'On all fours, lift one bent leg out to the side while your shoulders and pelvis stay level.',
  floor_press_barbell:
    'Press from the floor: your upper arms rest for a moment at the bottom, which is kind to the shoulders.',
  floor_press_dumbbell: 'All you need is a bit of floor; turn your palms inwards and press after a short stop.',
  floor_triceps_dip: 'Sit with your hands behind you, lift your hips and bend your elbows towards the back wall.',
  flutter_kicks: 'Small, quick kicks a hand’s width above the floor; raise your legs a little if your back lifts.',
  foam_rolling: 'Roll slowly over the muscle, stay on tender spots for a few breaths and leave joints and bones alone.',
  four_seven_eight_breathing:
    'In for four, hold for seven, out for eight: a slow count that many people like before they sleep.',
  frog_jumps: 'Sink into a wide squat, touch the floor and leap forwards; stick every landing before the next.',
  frog_pumps_dumbbell: 'Soles together, knees out, a dumbbell on your hips, and short strong lifts from the glutes.',
  front_lever: 'Hang from straight arms and hold your body level, face up, by pulling the bar towards your hips.',
  front_lever_raise: 'Lift your straight body from the hang to level and lower it again, arms long throughout.',
  front_raise_band: 'Stand on the band and lift to eye level; the last stretch is the hardest, so do not rush it.',
  front_raise_barbell: 'An empty bar is plenty: thighs to shoulder height, with no help from your hips.',
  front_raise_cable:
    'Let the cable run between your legs, so the front of your shoulder is under tension from the first degree.',
  front_raise_dumbbell: 'Raise one arm at a time with your thumb slightly up and put it down as slowly as it rose.',
  front_raise_suspension: 'Lean back on the straps and open your straight arms overhead until your body comes upright.',
  front_squat_barbell:
    'The bar lies on your shoulders, not in your hands; keep your elbows high and your trunk follows.',
  full_squat: 'Go down until your hips are well below your knees, as long as your lower back keeps its shape.',
  glute_bridge:
    'On your back with your feet flat, tuck your pelvis first and then lift it until knees, hips and shoulders line up.',
  glute_bridge_barbell:
    'Roll the padded bar into the crease of your hips and lift from the floor; short way, big load.',
  glute_ham_raise:
    'Ankles locked in, knees on the pad: let your body down like a drawbridge and pull it up with your hamstrings.',
  glute_kickback_machine: 'Press the plate back with your heel and stop before your lower back begins to help.',
  glute_kickback_on_floor:
    'On hands and knees, push one sole up towards the ceiling with your knee bent at a right angle.',
  goblet_squat:
    'Hold the weight at your chest like a cup you would hate to spill and let your elbows dip between your knees.',
  good_morning: 'With a light bar on your back, bow from the hips until your hamstrings tighten and rise again.',
  gorilla_row_kettlebell: 'Stand wide over two kettlebells and row one while you push the other into the floor.',
  gravel_ride: 'Tarmac, forest track, farm lane: loose hands, low tyre pressure and eyes on where you want to go.',
  guided_meditation: 'Sit or lie down comfortably and let a voice do the leading; there is nothing to get right.',
  hack_squat: 'Back against the pad, feet a little ahead of you, and bend your knees as deep as your heels stay down.',
  hack_squat_ac5a4c58:
    'The sled balances for you, which makes it a good place to take your thighs to their last clean repetition.',
  hammer_curl_band: 'Thumbs up, band under both feet, and resist it on the way down instead of letting it snap back.',
  hammer_curl_cable: 'Grip the rope with thumbs up and bring its knots to the front of your shoulders.',
  hammer_curl_dumbbell: 'Carry the dumbbells like two hammers; the neutral grip builds the outer arm and the forearm.',
  handstand_hold: 'Push the floor away, squeeze your legs together and let your fingertips do the balancing.',
  handstand_push_up:
    'Lower your head to a spot ahead of your hands, so that head and hands make a triangle, and press back up.',
  hang_clean: 'Start just above your knees: a short, sharp push of the hips has to be enough.',
  hang_snatch: 'With a wide grip, let the bar slide to your knees and send it overhead in one go.',
  hangboard_repeaters:
    'Warm up first, then hang with open or half-crimped fingers and active shoulders; stop at any sharp pain.',
  hanging_knee_raise: 'Bring your knees above hip height and let your pelvis curl; the curl is where the abs come in.',
  hanging_leg_raise: 'Lift your long legs to level without swinging, and start each one from a quiet hang.',
  heel_taps:
    'Lie with your knees bent and reach sideways for one heel, then the other, shoulders slightly off the floor.',
  hex_press_dumbbell:
    'Flat sides of two hexagonal dumbbells together over your chest; press up without letting a gap appear.',
  high_knee_skips: 'Skip like a child, only higher: the knee drives up and the opposite arm goes with it.',
  high_knees: 'Run on the spot on the balls of your feet and bring each knee up to your belt.',
  hiit: 'Short bursts near your limit with real breaks between; twice a week is enough for most people.',
  hiking:
    'Start slower than you feel like, drink before you are thirsty and keep a little in your legs for the way down.',
  hill_repeats: 'Run up with short, springy steps, walk down until your breath is back, and go again.',
  hip_abduction_cable: 'Strap on the far ankle, stand tall and lead the leg out sideways from the hip, toes forwards.',
  hip_abduction_machine: 'Push your knees apart against the pads and hold the widest point for a breath.',
  hip_adduction_cable: 'The cable draws your near leg outwards; bring it in past the standing leg without twisting.',
  hip_adduction_machine: 'Choose a start width that feels like a mild stretch and close your legs without a jerk.',
  hip_thrust: 'Shoulder blades on the bench, bar in your lap, shins upright at the top and chin tucked in.',
  hip_thrust_bodyweight:
    'Learn the path here: upper back on a sofa edge, ribs down, two seconds of squeeze at the top.',
  hip_thrust_dumbbell:
    'Stand the dumbbell across your hips, steady it with both hands and lift until your trunk is level.',
  hip_thrust_machine: 'Buckle the belt low over your hip bones, and enjoy that nothing has to be rolled into place.',
  hip_thrust_smith_machine: 'Put the bench where the bar meets your hip crease exactly and check it with an empty bar.',
  hollow_hold: 'Press your lower back into the floor and hover arms and legs as low as it lets you.',
  hollow_rock: 'Keep the banana shape of the hollow hold and rock on it, from shoulder blades to hips.',
  incline_bench_press: 'Set the bench to about thirty degrees and bring the bar to the top of your chest.',
  incline_bench_press_dumbbell:
    'Kick the dumbbells up with your knees, set your shoulders, and press them towards each other above your collarbones.',
  incline_bench_press_smith_machine:
    'Slide the bench until the bar comes down on your upper chest, a hand’s width below your chin.',
  incline_chest_fly_dumbbell:
    'A gentle slope sends the stretch into the upper chest; light dumbbells keep it out of the shoulder joint.',
  incline_chest_press_machine:
    'You push upwards at an angle here, so lower the seat until the handles start beside your upper chest.',
  incline_db_curl: 'Lie back and let your arms hang behind your body; from there even small weights feel serious.',
  incline_push_ups: 'Hands on a table, a bench or a step: the higher they are, the easier your first good push-up.',
  indoor_trainer_ride: 'Fan on, towel over the handlebar, and a clear plan, because indoors every minute is pedalled.',
  inverted_row: 'Lie under a low bar, stiff as a board from heel to head, and pull your chest up to it.',
  iso_lateral_chest_press_machine: 'Each side has its own lever, so the stronger arm cannot cover for the weaker one.',
  iso_lateral_high_row_machine:
    'Pull from above and in front down to your chest sides, with your elbows heading for your back pockets.',
  iso_lateral_low_row:
    'The handles start low; draw them to your waist and let your shoulder blades slide forwards on the return.',
  iso_lateral_row_machine: 'Row both arms together or one after the other and find out which side has been slacking.',
  jack_knife_suspension:
    'Feet in the loops, hands on the floor: draw your hips up high with legs straight and return to plank.',
  jackknife_sit_up:
    'Trunk and knees rise at the same time and meet above your hips; lie down long again between repetitions.',
  jm_press_barbell:
    'Half close-grip press, half skullcrusher: lower a light bar towards your collarbones with your elbows pointing forwards.',
  jump_rope: 'Turn the rope from your wrists and jump just high enough for it to slip under your feet.',
  jump_shrug:
    'Jump with the bar in your hands and let your shoulders follow up to your ears; it teaches the second pull.',
  jump_squat: 'Dip into a half squat, jump as high as you can and take the landing with your whole foot.',
  jumping_jack: 'Arms and legs out, arms and legs in: the oldest warm-up still works.',
  jumping_lunge: 'Swap your legs in the air and land in a lunge, with your front knee over the foot.',
  kayaking: 'Put the blade in by your toes and wind your trunk up and out again; your arms mostly hold on.',
  kettlebell_around_the_world:
    'Pass the bell round your waist from hand to hand and stand so firmly that your hips do not follow it.',
  kettlebell_clean:
    'Keep the bell close and let your hand slide round the handle, so it lands on your forearm without a knock.',
  kettlebell_curl: 'Hold the handle by its sides, or by the horn with one hand; the low weight also works your wrist.',
  kettlebell_halo: 'Circle the upturned bell closely around your head to loosen stiff shoulders, three times each way.',
  kettlebell_high_pull:
    'At the top of the swing draw your elbow back, so that the bell floats to shoulder height beside you.',
  kettlebell_shoulder_press:
    'From the rack at your shoulder, squeeze the handle hard and press in a slight curve until your arm is locked.',
  kettlebell_snatch:
    'From between your legs to overhead in one swing; punch through at the top before the bell can flip over.',
  kettlebell_swing: 'A snap of the hips sends the bell forwards, and your arms are only the rope it hangs on.',
  kettlebell_windmill:
    'One arm holds the bell up, your eyes stay on it, and your hips slide sideways until the free hand finds the shin.',
  kipping_pull_up:
    'Swing from hollow to arch and ride that momentum over the bar, but only after strict pull-ups are yours.',
  knee_raise_parallel_bars:
    'Push down into the forearm pads so you do not sink, then draw your knees up towards your chest.',
  kneeling_pulldown_band: 'Hang the band over a door anchor, kneel below it and pull your elbows down to your ribs.',
  kneeling_push_up:
    'Knees, hips and shoulders make one line; hips and chest go down together, just as in the full version.',
  l_sit: 'Push yourself up from straight arms and hold your legs out in front, even if at first it is only one.',
  landmine_180: 'Swing the end of the bar in an arc from hip to hip with long arms and let your feet turn along.',
  landmine_row: 'Straddle the bar, hook a handle under it and pull until the plates nearly touch you.',
  landmine_squat_and_press:
    'Squat with the bar end at your breastbone and use the speed of standing up to press it forwards and up.',
  lat_pulldown:
    'Pull the bar to your collarbones with a proud chest, and let it rise until your shoulders are tall again.',
  lat_pulldown_band: 'A band and something high to tie it to are enough; spread your hands as you pull.',
  lat_pulldown_close_grip_cable:
    'With the V-handle your elbows pass right in front of you, which gives the lats a longer path.',
  lat_pulldown_machine:
    'The levers know the way; fix your thighs under the pads and think of your elbows, not your hands.',
  lateral_band_walks: 'Band above your knees, small steps sideways, and never let it go slack.',
  lateral_box_jump: 'Stand side-on to a low box, jump onto it with both feet and climb down on the far side.',
  lateral_leg_raises:
    'Lying on your side, lift the top leg with your heel a touch behind you and your toes pointing forwards.',
  lateral_lunge: 'Take a big step to the side, sit back over that foot and push yourself home to the middle.',
  lateral_raise: 'Lift your arms out to shoulder height; your elbows lead and your hands follow.',
  lateral_raise_band:
    'Stand on the middle of the band and raise your arms a little in front of your body, where shoulders like it best.',
  lateral_raise_cable: 'The low pulley loads the first few degrees that a dumbbell leaves out.',
  lateral_raise_machine: 'Push the pads up with your upper arms and relax your hands; they have no job here.',
  lateral_squat: 'Feet wide and flat, move your hips from one side to the other and stay low in between.',
  leg_curl: 'Face down, pad just above your heels, and keep your hips on the bench as your legs fold.',
  leg_extension: 'Straighten your legs fully, hold for a second, and return more slowly than the stack would like.',
  leg_press: 'Lower the sled until your pelvis wants to roll off the seat, then stop just before that and push.',
  leg_press_horizontal_machine:
    'You push yourself away from the plate while sitting; a friendly start for knees that are new to this.',
  leg_raise_parallel_bars:
    'Supported on your arms, raise both legs straight until they point forwards; bend them a little if your back pulls.',
  lock_off:
    'Pull up, hold your chin above the hand with the elbow fully bent, and breathe: the strength for long reaches on the wall.',
  long_run_session:
    'An unhurried run that trains patience and endurance alike; add ten minutes now and then, not every week.',
  loving_kindness_meditation:
    'Wish yourself well, then someone dear, then someone you barely know, in words that feel honest to you.',
  low_cable_fly_crossovers: 'Scoop your hands from hip to eye level, palms up; the upper chest does the lifting.',
  low_row_suspension:
    'Hang from the handles at a slant and pull your lower ribs between them; stepping back makes it lighter.',
  lunge: 'Step forwards, let the back knee hover above the ground and push off the front heel to return.',
  lunge_dumbbell: 'With a dumbbell in each hand your centre stays low, so this is the steadiest way to load a lunge.',
  lying_knee_raise: 'On your back, roll your knees towards your chest until your tailbone leaves the floor.',
  lying_leg_raise:
    'Lower your straight legs only as far as your back can stay down; hands under your bottom are allowed.',
  lying_neck_curls:
    'Head over the end of the bench, nod your chin to your chest and lower it gently, without any haste.',
  lying_neck_curls_weighted:
    'Start with the smallest plate on a folded towel over your forehead; necks grow strong in small steps.',
  lying_neck_extension:
    'Face down with your head past the bench, lift it until it is in line with your spine and not beyond.',
  lying_neck_extension_weighted:
    'Hold a light plate to the back of your head with both hands and count three seconds in each direction.',
  mantra_meditation: 'Repeat a word or short phrase quietly and return to it whenever you notice that it has gone.',
  meadows_rows_barbell:
    'Stand at right angles to a bar wedged in the corner, grip its thick end overhand and pull the elbow out and back.',
  meditation_session: 'Sit, breathe, and let thoughts come and go; three minutes count as much as thirty.',
  mountain_bike_ride: 'Level pedals, bent elbows and a look far down the trail get you over most roots and rocks.',
  mountain_climber:
    'From a push-up position, set one foot beneath your chest and swap; each knee that arrives counts as one.',
  mountain_climbers:
    'Run with your hands on the floor for the whole interval, shoulders over your wrists and hips low.',
  muscle_up: 'Pull high and fast, roll your chest over the bar and press out the dip: one movement, not two.',
  neck_rotation:
    'Turn your head to one side until you can look over your shoulder with ease, breathe out there, and change sides.',
  neck_side_tilt:
    'Let your ear sink towards your shoulder and the other shoulder grow heavy; no pulling with the hand.',
  negative_pull_up:
    'Step or jump to the top and take five seconds to come down; this is how the first full pull-up is earned.',
  no_hang_finger_lift:
    'Lift a loaded grip block off the floor with your fingertips: finger strength in exact doses, feet on the ground.',
  nordic_curl:
    'Kneel with your heels held and fall forwards as slowly as your hamstrings can manage, then catch yourself with your hands.',
  oblique_crunch: 'Lie with both knees dropped to one side and curl straight up; the upper flank does the work.',
  one_arm_kettlebell_row:
    'In a split stance, lean your free forearm on the front thigh and row the bell to your waist.',
  one_arm_push_up: 'Feet wide, hand under your breastbone, and fight the twist from your shoulder to the opposite hip.',
  open_monitoring_meditation:
    'Rest without a fixed object: sounds, feelings and thoughts may pass while you simply notice them.',
  open_water_swimming: 'Look up every few strokes to hold your line, wear a bright cap or buoy, and never swim alone.',
  overhead_curl_cable:
    'Stand between two high pulleys with arms spread, and curl both hands to your ears like a strongman on a poster.',
  overhead_dumbbell_lunge:
    'Arms locked overhead, ribs held down, and short, careful steps: your trunk is tested before your legs are.',
  overhead_plate_raise: 'Steer a plate from your thighs all the way up until it hangs above your crown.',
  overhead_press:
    'Squeeze your glutes, move your chin out of the way, and push your head through once the bar has passed.',
  overhead_press_smith_machine: 'Seat yourself so the guided bar travels just in front of your nose, both ways.',
  overhead_squat:
    'Wide grip, bar above the back of your head, and pull it apart as you sink; a broomstick is a fine first bar.',
  overhead_triceps_extension_cable:
    'Turn your back to the pulley, elbows by your temples, and stretch forwards and up; the long head loves this angle.',
  partial_glute_bridge_barbell:
    'Stay in the top third, where your glutes are strongest, and pulse without letting the bar touch down.',
  pause_squat_barbell:
    'Sit at the bottom for two full seconds without going soft; nothing teaches a firm low position better.',
  pendlay_row:
    'Every pull starts from a dead stop on the floor, with your back level and the bar flying to your chest.',
  pendulum_squat_machine:
    'The seat swings on an arc that lets you sink very deep with an upright back; set the stop before you load it.',
  physiological_sigh:
    'Breathe in through your nose, top it up with a second sip of air, and let it all out slowly through your mouth.',
  pike_push_up:
    'Hips high like a tent, and lower your forehead to the floor ahead of your hands; the first step to the handstand push-up.',
  pilates_session: 'Small, exact movements that begin in the centre and are carried by the breath.',
  pinwheel_curl_dumbbell:
    'Bring the dumbbell with a neutral grip across your body to the middle of your chest, left and right in turn.',
  pistol_squat:
    'One leg reaches forwards, the other takes you all the way down and back; keep the heel glued to the floor.',
  plank: 'Elbows under your shoulders, glutes tight, and end the set when your hips sag, not when the clock says so.',
  plank_pushup: 'Climb from your forearms to your hands and down again, and take turns with the arm that leads.',
  plate_curl:
    'Hold a plate by its rim at nine and three o’clock and curl it to your chest; the grip gets a workout as well.',
  plate_front_raise: 'Steering-wheel grip, and up until you can look through the hole in the middle.',
  plate_press: 'Lie down, pin a plate between flat palms above your chest and push it to the ceiling.',
  plate_squeeze_svend_press:
    'Standing, crush two small plates between your palms and push them straight out from your breastbone.',
  power_clean: 'Pull the bar so high that you can catch it with just a slight bend in your knees.',
  power_snatch: 'Bar from the floor to straight arms, caught above a half squat; speed matters more than weight.',
  power_yoga: 'A brisk flow with long holds: you will sweat, and the breath still sets the pace.',
  preacher_curl_barbell: 'Armpits snug on the top of the pad, and do not drop into the stretched bottom position.',
  preacher_curl_dumbbell:
    'Take one arm at a time over the pad and help with the free hand when the last repetition sticks.',
  preacher_curl_machine: 'Here the resistance stays even to the top, so squeeze there before you let the handles sink.',
  press_under:
    'Do not push the bar up, push yourself down beneath it into the overhead squat: a speed drill for the snatch.',
  pull_up:
    'Palms forwards, shoulders down first, then pull your elbows towards your ribs until your chin clears the bar.',
  pull_up_assisted: 'Kneel on the pad and lower the help by one plate whenever three sets of eight go well.',
  pull_up_band: 'The loop under your foot lifts most at the bottom, just where pull-ups are hardest to start.',
  pull_up_weighted:
    'A dumbbell between your feet will do for small loads; from ten kilos up a belt is more comfortable.',
  pullover_dumbbell: 'Cup one dumbbell with both hands and lower it behind your head while your ribs stay closed.',
  pullover_machine:
    'Drive the arm pads down in a big half circle; nothing else isolates the lats so well, since your hands are out of it.',
  push_press: 'A short dip and drive of the legs starts the bar, and your shoulders finish the job.',
  push_up: 'Hands under your shoulders, body like a plank, and let your chest, not your nose, reach the floor first.',
  push_up_close_grip: 'Hands under your chest a palm apart and elbows brushing your ribs.',
  push_up_weighted:
    'A weighted vest sits better than a plate on your back, but a helpful friend can balance the plate.',
  rack_pull: 'A deadlift from knee height: a strong upper back and grip without the tiring first half.',
  rear_delt_reverse_fly_cable:
    'Cross the cables, take the left one in your right hand and the other way round, and open your arms wide.',
  rear_delt_reverse_fly_machine:
    'Sit facing the pad and sweep the handles back until your arms are level with your shoulders.',
  rear_kick_machine:
    'Lean on the chest support and kick back from the hip in one calm line, first one leg, then the other.',
  recumbent_bike: 'A backrest and forward pedals make long, easy sessions pleasant, even with a sore back.',
  renegade_row_dumbbell:
    'In a push-up position on two dumbbells, row one while your hips pretend nothing is happening.',
  reverse_crunch: 'The upper body rests and the pelvis rolls: knees to the chest, then a little towards the ceiling.',
  reverse_curl_barbell: 'Overhand grip, wrists straight, and about a third less weight than in your normal curl.',
  reverse_curl_cable: 'Palms down on a short bar at the low pulley; your forearms will burn before your biceps does.',
  reverse_curl_dumbbell:
    'Lift with your knuckles to the ceiling; climbers and racket players get tougher elbows this way.',
  reverse_fly_single_arm_cable: 'Stand sideways, reach across your chest for the handle and open that arm like a door.',
  reverse_grip_concentration_curl:
    'The same seat as the usual concentration curl, but palm down: small dumbbell, big forearm.',
  reverse_grip_lat_pulldown_cable:
    'Take the bar at shoulder width with palms facing you and draw your elbows down along your sides.',
  reverse_grip_triceps_pushdown:
    'An underhand grip takes your strength away, so halve the weight and straighten your arms completely.',
  reverse_hyperextension: 'The trunk lies still and the legs swing up behind you, no higher than your back.',
  reverse_lunge: 'Step back instead of forwards: kinder to your knees, and your balance stays over the front foot.',
  reverse_lunge_barbell: 'Step out of the rack, fix your eyes on one spot and do all repetitions on one side first.',
  reverse_lunge_dumbbell: 'Let the dumbbells hang by your legs and reach back until both knees are bent square.',
  reverse_plank:
    'Hands behind you, belly up, and push your hips to the ceiling; it opens everything that sitting closes.',
  reverse_wrist_curl_dumbbell:
    'Forearm on your thigh, palm down, and lift the back of your hand with a very small dumbbell.',
  ring_dip: 'Keep the rings close to your body and turn your palms slightly out when your arms are straight.',
  ring_pull_up: 'Your hands may turn as they please, which makes rings the gentlest pull-up for elbows.',
  ring_push_up: 'Steady the rings before you bend your arms, and bring your chest down between your hands.',
  ring_row: 'Walk your feet forwards until the angle is right for ten, and bring the rings to your ribs.',
  road_ride: 'Smooth tarmac, steady power: ride the first half so that the second one is still fun.',
  romanian_deadlift:
    'Soft knees that do not bend further, bar against your thighs, hips back until the hamstrings are taut.',
  romanian_deadlift_smith_machine:
    'Set your feet slightly behind the bar line, so you can sit back without the rails getting in the way.',
  rope_cable_curl: 'Let the ends of the rope drift apart on the way up and turn your little fingers out at the top.',
  rope_straight_arm_pulldown:
    'Lean forwards a touch and sweep the rope from forehead height to your hips with nearly straight arms.',
  row: 'Any pull towards your trunk counts here: shoulder blade first, elbow second, hand last.',
  rowing: 'Drop the blades in cleanly, push with your legs, and glide twice as long as you pull.',
  rowing_erg:
    'Legs, back, arms on the way out; arms, back, legs on the way in. Most of the power comes from your legs.',
  running_interval: 'Run the fast parts evenly, not all out, so that the last is as quick as the first.',
  running_session:
    'Run tall with quick, light steps, and choose a pace that leaves you looking forward to the next run.',
  russian_twist_bodyweight:
    'Lean back until your abs switch on and turn your whole chest, not just your hands, from side to side.',
  russian_twist_weighted: 'Hold a ball or plate in front of your breastbone; the further out, the heavier it gets.',
  scapular_pull_up:
    'Hang with straight arms and lift yourself a few centimetres by pulling only your shoulder blades down.',
  seal_row_barbell: 'Flat on a raised bench with the bar below it, you row with no chance of cheating.',
  seal_row_dumbbell: 'Let the dumbbells hang beneath the high bench and pull until your hands reach its edge.',
  seated_cable_row:
    'Stay upright, bring the handle to your navel and reach forwards again without rounding your lower back.',
  seated_cable_row_bar_grip:
    'With palms down your elbows flare a little, and more of the pull lands between the shoulder blades.',
  seated_cable_row_bar_wide_grip:
    'Grip wider than your shoulders and pull to the lower chest; rear shoulders and upper back take the lead.',
  seated_calf_raise: 'With bent knees it is the soleus that works, the deep calf muscle that runners live on.',
  seated_chest_flys_cable:
    'A bench with a backrest between the pulleys keeps your trunk calm, and your hands meet at heart height.',
  seated_dip_machine: 'Push the handles down past your hips and keep your shoulders away from your ears.',
  seated_incline_hammer_curl_dumbbell: 'Leaning back with thumbs up, curl without letting your elbows creep forwards.',
  seated_lateral_raise_dumbbell: 'Sitting takes the knees and hips out of it; expect to need the next lighter pair.',
  seated_leg_curl_machine:
    'Clamp your thighs down and pull your heels under the seat; the stretched hip makes the hamstrings work long.',
  seated_overhead_press_barbell:
    'A steep backrest supports you; start from the safety pins if lifting out of the rack strains your shoulders.',
  seated_overhead_press_dumbbell:
    'Bring the weights up off your thighs one by one, feet wide, and press without arching away from the bench.',
  seated_palms_up_wrist_curl:
    'Rest your forearms on your thighs, let the weight roll to your fingers and close hand and wrist again.',
  seated_row_machine: 'Adjust the chest pad so you can just reach the handles, and pull without leaving it.',
  seated_shoulder_press_machine: 'Seat high enough that the handles start beside your ears, not behind them.',
  seated_triceps_press:
    'Hold a dumbbell upright in both palms behind your head and straighten your arms to the ceiling.',
  seated_wrist_curl_barbell:
    'Wrists just beyond your knees, an empty bar, and fifteen or more small, complete movements.',
  seated_wrist_extension_barbell:
    'Knuckles up and a loose grip: raise the bar by bending your hands back, the counterweight to all gripping.',
  shoulder_blade_squeeze:
    'Sit tall, slide your shoulder blades together and down, hold for a breath and let go: a break for desk backs.',
  shoulder_preparation:
    'Arm circles, light band work and scapular pulls, until your shoulders feel warm and willing for the wall.',
  shoulder_press_dumbbell:
    'Begin with the dumbbells at ear height and let them travel up in a slight arc, without clinking at the top.',
  shoulder_press_machine_plates:
    'Load both sides equally and test the first press with half the weight, since every lever feels different.',
  shoulder_roll: 'Up to your ears, back, and down: draw slow, generous circles and let your arms dangle.',
  shoulder_taps:
    'High plank, feet apart, one hand to the opposite shoulder; a glass of water on your back should survive.',
  shrug_barbell: 'Lift your shoulders straight up towards your ears, pause, and leave the rolling to others.',
  shrug_cable: 'Stand close to the low pulley and shrug against a pull that never lets go.',
  shrug_dumbbell:
    'Dumbbells at your sides let the traps pull in their natural line; use straps if your grip goes first.',
  shrug_machine: 'The handles hold the load level, so count a full second at the top and another at the bottom.',
  shrug_smith_machine: 'Hook the bar at mid-thigh height and you can start and finish without bending down once.',
  side_bend: 'Slide one hand down the outside of your leg and pull yourself upright with the other flank.',
  side_bend_dumbbell: 'One dumbbell only: with one in each hand they would simply balance each other out.',
  side_lying_lateral_raise:
    'On your side the small dumbbell is heaviest at the very start, exactly where standing raises are light.',
  side_plank: 'Elbow under your shoulder, lift your hips and grow long; put the lower knee down if you need to.',
  single_arm_cable_crossover:
    'One hand sweeps past the middle of your body, further than two ever could; your trunk must not follow.',
  single_arm_cable_row:
    'Let the shoulder reach forwards, then bring your elbow back past your hip without turning your chest.',
  single_arm_curl_cable:
    'Place the free hand on the working biceps: you will notice at once when it stops doing the job.',
  single_arm_landmine_press_barbell:
    'Press the bar end forwards and up from your shoulder; a good choice when pressing overhead pinches.',
  single_arm_lat_pulldown: 'Sit a bit to the side of the cable and draw your elbow down into your flank.',
  single_arm_lateral_raise_cable:
    'Hold on to the frame with one hand and lean away; the other arm rises with the cable running behind your back.',
  single_arm_tricep_extension_dumbbell:
    'Upper arm beside your ear, dumbbell behind your neck, and only the elbow opens.',
  single_arm_triceps_pushdown_cable:
    'Take the handle, or just the ball at the end of the cable, and straighten one arm right to the end.',
  single_leg_extensions: 'Train the weaker leg first and give the stronger one no more than that.',
  single_leg_glute_bridge:
    'One foot pushes, the other knee stays over your hip, and both sides of your pelvis rise together.',
  single_leg_hip_thrust:
    'Place the working foot under the middle of your body and finish without tilting to the free side.',
  single_leg_hip_thrust_dumbbell: 'Rest the dumbbell on the hip that works, so the weight goes where the effort is.',
  single_leg_press_machine:
    'Foot in line with the hip, knee over the second toe, and the idle foot safely on the floor.',
  single_leg_romanian_deadlift_barbell:
    'The bar keeps your shoulders level for you; let the rear leg rise only as far as your trunk sinks.',
  single_leg_romanian_deadlift_dumbbell:
    'Dumbbell in the hand opposite your standing leg, hips square to the floor, and tip like a scale.',
  single_leg_standing_calf_raise:
    'Twenty-five full ones on a step, with a fingertip on the wall, is a fair goal for healthy ankles.',
  single_leg_standing_calf_raise_barbell:
    'Stay inside the rack, touch the upright if you wobble and treat balance as part of the exercise.',
  single_leg_standing_calf_raise_dumbbell:
    'Carry the dumbbell on the side of the working calf and steady yourself with your free hand.',
  single_leg_standing_calf_raise_machine:
    'Shoulders under the pads, one heel lowered deep, and use both feet to step out at the end.',
  sissy_squat_weighted:
    'Knees travel forwards, body leans back, hips stay open: a tough one for the thighs, so earn it without weight first.',
  sit_up: 'Roll up bone by bone until you sit, and take the way down just as seriously.',
  sit_up_weighted: 'Hug the weight to your collarbones; behind your head it would only pull on your neck.',
  skating: 'Long strokes to the side, knees bent, wrist guards on, and learn to brake before you learn to fly.',
  ski_erg: 'Reach up, fall into the handles with your trunk and let your knees give; arms alone tire in a minute.',
  ski_touring: 'Slide the skis, do not lift them, and check the avalanche report before you leave the house.',
  skiing: 'A day on skis asks a lot of your thighs; warm up before the first run and skip the one too many.',
  skullcrusher_barbell:
    'Lower the bar just behind your head rather than to your forehead; your elbows keep pointing at the ceiling.',
  skullcrusher_dumbbell: 'Let both dumbbells sink beside your ears with your thumbs towards your face.',
  sled_pull: 'Lean into the strap and take short steps, or walk backwards if you want your thighs to talk.',
  sled_push: 'Arms long, body at a slant, and drive with every step: hard work that leaves hardly any soreness.',
  smith_machine_bench_press:
    'Line the bench up with an empty bar first; it should come down on your lower chest by itself.',
  snatch:
    'From the floor to overhead in a single pull, caught in a deep squat: learn it light and with someone watching.',
  snowboarding: 'Lifts, runs and breaks all belong to it; tired legs catch edges, so leave while it still feels good.',
  snowboarding_session:
    'Look where you want to go, weight on the front foot, and steer from knees and hips instead of the shoulders.',
  snowshoeing: 'Lift your feet a little higher, set them a little wider and let the poles carry some of the deep snow.',
  spider_curl_barbell: 'Hang over the upright side of the bench and squeeze at the top, where this curl is hardest.',
  spider_curl_dumbbell: 'Chest against the bench back, upper arms still, and turn your palms up as the dumbbells rise.',
  spiderman: 'In a plank, bring your knee round the outside to your elbow and look at it on the way.',
  spinning: 'Saddle at hip height, enough resistance that your legs never bounce, and music that pushes for you.',
  split_jerk:
    'Drive the bar off your shoulders and land in a split under it, then bring back the front foot before the rear one.',
  split_squat: 'Feet stay in a long stride, and you move like a lift: straight down, straight up.',
  sprints: 'Few, short and fully rested: walk back after each one and stop as soon as you get slower.',
  squat_band: 'Band under your feet and over your shoulders: light at the bottom, and it pushes you to stand up fully.',
  squat_bodyweight:
    'Sit down as if the chair stood a little too far back, and let your arms float forwards for balance.',
  squat_dumbbell: 'Dumbbells hang at your sides, and you go down until they pass your calves.',
  squat_machine:
    'Shoulders snug under the pads, release the catch and find the foot height at which your heels stay put.',
  squat_row: 'Sink into the squat with arms stretched towards the pulley and row as you stand up.',
  squat_smith_machine:
    'With your feet a small step ahead of the bar you can sit back more upright than with a free one.',
  squat_suspension:
    'Use the straps as a handrail for deep, relaxed squats, with as much pull as your knees would like.',
  stability_ball_knee_tuck:
    'Shins on the ball, hands on the floor: roll it towards you and stop it before it runs away.',
  stair_climber: 'Stand upright, rest only fingertips on the rails and push each step through the whole foot.',
  stair_machine_floors:
    'Count storeys instead of minutes: ten of them are a proper climb, and the lift is never broken.',
  stair_machine_steps: 'Pick a rhythm you can keep without holding on and watch the number of steps grow.',
  stand_up_paddleboarding:
    'Feet parallel by the handle, knees soft, a leash on your ankle, and keep an eye on offshore wind.',
  standing_cable_glute_kickbacks:
    'Cuff round your ankle, lean slightly forwards and bring the leg back until the glute is short and firm.',
  standing_calf_raise: 'Front of the feet on a step, knees straight, heels down deep, and no bouncing.',
  standing_calf_raise_barbell:
    'A plate under your toes and a bar on your back make a full calf machine; move slowly, or you will sway.',
  standing_calf_raise_dumbbell: 'Let heavy dumbbells hang from your arms and push up through your big and second toe.',
  standing_calf_raise_machine:
    'Pads on your shoulders, body in one piece; three seconds in the stretch are worth more than three extra plates.',
  standing_calf_raise_smith:
    'Slide a step under the bar, lift it off with your legs and let the rails take care of your balance.',
  standing_leg_curls: 'One heel moves up to your bottom while the other leg stands quietly with a soft knee.',
  standing_military_press_barbell:
    'Feet together like a soldier and nothing but the shoulders at work; your belly stays hard as a drum.',
  standing_torso_rotation:
    'Stand loosely, turn from the waist to left and right and let your arms swing along by themselves.',
  standing_y_raise_cable:
    'Cross two light cables from below and raise your straight arms into a Y, shoulders staying low.',
  step_up: 'Whole foot on the box, lean slightly forwards and stand up without pushing off from below.',
  step_up_bodyweight: 'A stair will do; take five quiet steps with one leg before it is the other one’s turn.',
  sternum_pull_up_gironda:
    'Lean far back as you pull and touch the bar with your lower breastbone: for the day when normal pull-ups bore you.',
  straight_arm_lat_pulldown_cable:
    'Stiff arms, bar from eye height to your thighs: your lats learn to pull without any help from the biceps.',
  straight_leg_deadlift: 'Knees almost locked and light weight; go only as low as your back can stay long.',
  stretching_session:
    'Ease into each position until it pulls pleasantly, and stay there for half a minute with a calm breath.',
  suitcase_carry_dumbbell:
    'A heavy dumbbell in one hand wants to bend you sideways, so walk perfectly upright to spite it.',
  sumo_deadlift:
    'Wide stance, toes out, hands between your knees, and wedge your hips close to the bar before it leaves the floor.',
  sumo_squat: 'Feet wide, toes turned out, and sit straight down between them; the inner thighs help to push.',
  sumo_squat_barbell: 'Push your knees out over your little toes, so the bar can rise between two strong pillars.',
  sumo_squat_dumbbell: 'Hold one dumbbell by its upper end and let it sink between your legs like a plumb line.',
  sumo_squat_kettlebell: 'Touch the bell lightly to the ground, or stand on two steps to get even lower.',
  superman:
    'Face down, lift arms and legs just a little and make yourself as long as you can; your gaze stays on the floor.',
  suspension_chest_fly:
    'Lean into the straps and let your arms open under control, elbows bent; stand more upright until it feels safe.',
  swim_kick_set: 'Hold a board, or lie on your back without one, and kick from the hip with floppy ankles.',
  swim_pull_set: 'A buoy between your thighs keeps the legs afloat, so you can feel the water with hand and forearm.',
  swimming_freestyle: 'Breathe out into the water, roll to the side for air and reach forwards before you pull.',
  swimming_session:
    'Any stroke, any mix: steady lengths with short rests train your heart while the water carries you.',
  t_bar_row:
    'Stand over the bar with your chest proud and pull the handle to your belly; small plates allow a longer way.',
  tai_chi: 'Slow, flowing shapes that shift your weight from foot to foot and train balance without any strain.',
  tempo_run:
    'Comfortably hard: a few words are possible, a chat is not, and you could go on a little longer at the end.',
  thruster_barbell:
    'Front squat and press in one breath: the bar leaves your shoulders while your legs are still pushing.',
  thruster_kettlebell: 'Bells resting on your forearms, elbows down, squat deep and ride the upswing overhead.',
  toe_touch: 'Lie with your legs upright and reach for your toes by lifting your shoulders, not by throwing your arms.',
  toes_to_bar: 'Press down on the bar with straight arms and fold yourself shut until your toes touch it.',
  torso_rotation:
    'Hips locked in place, turn your ribcage against the resistance, and start with less range than the device allows.',
  track_intervals:
    'Four hundred metres a lap make pacing honest: even laps, easy jogging between, and spikes can wait.',
  trail_run: 'Look three steps ahead, shorten your stride on roots and count time rather than pace.',
  trap_bar_deadlift:
    'You stand inside the weight instead of behind it, which spares the back and makes this the friendliest way to lift heavy.',
  treadmill: 'A slope of one per cent comes close to running outdoors; look ahead, not at your feet.',
  triceps_dip:
    'Stay upright between the bars and keep your elbows pointing back, so that the arms work more than the chest.',
  triceps_dip_assisted: 'The knee pad takes some kilos off you; ask a little less of it each fortnight.',
  triceps_dip_weighted:
    'Let the hanging plate come to rest before each repetition, since a swinging one pulls you forwards.',
  triceps_extension_barbell:
    'Narrow grip, bar from behind your head to above it; keep your elbows from drifting apart.',
  triceps_extension_cable:
    'Fix your upper arms in one place, wherever the pulley hangs, and let nothing but your elbows open and close.',
  triceps_extension_dumbbell:
    'Both hands share one dumbbell overhead, and it sinks behind you until your forearms touch your biceps.',
  triceps_extension_machine: 'Elbows on the pad, level with the hinge, then straighten without lifting off the seat.',
  triceps_extension_suspension:
    'Face away from the anchor, bow your forehead towards your hands and push your whole body back up.',
  triceps_kickback_cable:
    'Bend forwards, upper arm along your side, and draw the cable back until the arm is one line.',
  triceps_kickback_dumbbell:
    'Only the last few degrees are heavy here, so freeze for a second with your arm straight behind you.',
  triceps_pressdown:
    'The angled handle suits your wrists and allows the heaviest pushdowns; lean in a little and stay there.',
  triceps_pushdown: 'Thumbs on top, knuckles forwards, and let no shoulder creep in front of the bar.',
  triceps_rope_pushdown:
    'Spread the rope at the bottom as if tearing it in two; those last centimetres are why you chose it.',
  turkish_get_up:
    'From lying to standing with a weight above you, in seven calm steps; practise them with a shoe on your fist.',
  upright_row_barbell:
    'Grip at shoulder width and stop at the lower chest; narrower and higher often annoys the shoulders.',
  upright_row_cable: 'Stand right at the pulley and let your elbows lead the bar up along your shirt buttons.',
  upright_row_dumbbell: 'Free hands may drift apart on the way up, so your shoulders can choose their own path.',
  v_up: 'Lift straight legs and a straight back at once and touch your shins at the peak of the V.',
  vertical_traction_machine:
    'Both arms pull from high above along a fixed curve; sit so that you have to stretch for the handles.',
  waiter_curl_dumbbell: 'Carry the top plate of an upright dumbbell on both palms like a tray and keep it level.',
  walking_lunge: 'Step through from one lunge into the next without a stop in the middle, weights quiet at your sides.',
  walking_lunge_bodyweight: 'Cross the room in long, low strides and brush the floor with your back knee.',
  walking_lunge_dumbbell: 'Choose dumbbells that your grip can carry for twenty strides, and turn round at ten.',
  walking_lunge_sandbag: 'The sand shifts as you go; hug the bag or shoulder it, and change sides halfway.',
  walking_meditation: 'Walk slowly enough to feel heel, sole and toes touch the ground, one step after another.',
  walking_recovery: 'An easy walk the day after hard training gets the blood moving and asks for nothing.',
  walking_session:
    'Swing your arms, look ahead, and go briskly enough to feel warm; half an hour does a great deal of good.',
  wall_ball:
    'Squat with the ball under your chin, throw it to the mark as you rise and let the catch take you down again.',
  wall_sit: 'Back flat against the wall, thighs level, hands off your knees, and breathe through the burn.',
  warm_up: 'Five to ten minutes of easy movement, then a light version of what comes next.',
  weighted_pull_up:
    'Few repetitions with a weight on your harness or belt and long rests: the pulling strength that steep climbing needs.',
  wide_elbow_triceps_press_dumbbell:
    'Elbows point outwards, the dumbbells dip to the middle of your chest, and only the lower arms swing up again.',
  wide_pull_up: 'Grab the bar a hand’s width outside your shoulders; any further only shortens the movement.',
  wrist_roller: 'Arms out, wind the string up hand over hand, and then wind it down again instead of letting it drop.',
  yin_yoga: 'Few poses, cushions everywhere, and three to five minutes in each, until your body lets go.',
  yoga: 'Postures, breath and a few minutes’ rest at the end: choose the style that suits today.',
  yoga_flow: 'One breath, one movement: the postures run into each other without a break.',
  zercher_squat: 'Cradle the bar in the crook of your elbows, wrapped in a towel, and sit down with your back upright.',
  zottman_curl_dumbbell:
    'Up with the palms facing you, turn over at the top, and down with the backs of your hands on top.',
} satisfies MessageTree
