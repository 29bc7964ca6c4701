/*
 * Holds exercise instructions as plain data: one object literal, built once when the module loads,
 * with no functions or lookups of its own. A reader goes from an exercise key to a language, `en`
 * or `de`, and from there to two string arrays, `steps` and `tips`. The steps form a sequence from
 * setting up to finishing a repetition or set, so their array order carries meaning. The tips
 * stand beside that sequence and cover common mistakes, safety and ways to get out of a failed
 * repetition. The imported type is used for checking only and leaves nothing behind at run time.
 */
import type { Guides } from './guide'

/**
 * Both languages of an entry keep equal array lengths and match index by index:
 * `deadlift_high_pull` has five steps and three tips in each, and `steps[3]` is the fast hip
 * stretch in both. Add, drop or move a line in `en` and `de` together, or the same index will
 * describe different movements. Some texts lean on other entries: `straight_leg_deadlift`
 * contrasts its knees with the Romanian deadlift, so changing one can falsify the other.
 * Apostrophes inside the strings are typographic (’), because a straight one would end the
 * single-quoted literal. `const` fixes the binding only; importers share this one object.
 */
export const deadliftAndBackExtensionGuides: Guides = {
  deadlift: {
    en: {
      steps: [
        'Stand at hip width with the bar over the middle of your feet, a thumb’s width from your shins.',
        'Bend down, grip just outside your legs and bring your shins to the bar without moving it.',
        'Lift your chest, flatten your back and pull gently until the bar clicks against the plates.',
        'Push the floor away, keep the bar on your legs and stand up straight, then return the same way.',
      ],
      tips: [
        'Breathe in before each pull and set the bar down fully between repetitions.',
        'If your hips shoot up first, the weight is too heavy or you began too low.',
        'Stuck halfway? Put the bar down again. Don’t round your back to save a repetition.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin, die Stange über der Mitte deiner Füße, einen Daumen breit vor den Schienbeinen.',
        'Beug dich hinunter, greif knapp außerhalb der Beine und bring die Schienbeine an die Stange, ohne sie zu bewegen.',
        'Heb die Brust, mach den Rücken gerade und zieh sanft, bis die Stange an den Scheiben anliegt.',
        'Drück den Boden weg, führ die Stange an den Beinen entlang, steh ganz auf und setz sie auf demselben Weg ab.',
      ],
      tips: [
        'Atme vor jedem Zug ein und setz die Stange zwischen den Wiederholungen ganz ab.',
        'Schießt die Hüfte zuerst hoch, ist es zu schwer oder du hast zu tief angefangen.',
        'Bleibst du auf halbem Weg hängen, setz die Stange wieder ab. Keine Wiederholung ist einen runden Rücken wert.',
      ],
    },
  },
  sumo_deadlift: {
    en: {
      steps: [
        'Place your feet wide, shins close to the bar, toes turned out.',
        'Grip inside your legs with straight arms and drop your hips until your back is flat.',
        'Push your knees outwards and spread the floor with your feet.',
        'Stand up with your chest leading and finish with hips and knees straight at the same time.',
      ],
      tips: [
        'The start is slow by nature: stay patient and don’t jerk.',
        'Keep your toes clear of the plates when you put the bar down.',
      ],
    },
    de: {
      steps: [
        'Stell die Füße weit auseinander, die Schienbeine dicht an der Stange, die Zehen nach außen.',
        'Greif mit gestreckten Armen zwischen den Beinen und senk die Hüfte, bis der Rücken gerade ist.',
        'Drück die Knie nach außen und schieb den Boden mit den Füßen auseinander.',
        'Steh mit der Brust voran auf und streck Hüfte und Knie gleichzeitig.',
      ],
      tips: [
        'Der Anfang ist immer langsam: Bleib geduldig und reiß nicht.',
        'Halt die Zehen von den Scheiben fern, wenn du absetzt.',
      ],
    },
  },
  rack_pull: {
    en: {
      steps: [
        'Set the pins of the rack so that the bar lies just below your kneecaps, and stand with it touching your legs.',
        'Grip just outside your thighs, push your hips back, flatten your back and pull gently until the bar stops rattling.',
        'Breathe in, push your hips forwards and slide the bar up your thighs until you stand straight.',
        'Push your hips back again and set the bar down on the pins slowly, keeping your fingers clear of them.',
      ],
      tips: [
        'Don’t lean back at the top: tall, with tight glutes, is the end.',
        'The short way tempts you to load too much. If your back rounds before the bar moves, take plates off.',
        'If you can’t finish one, lower it onto the pins. Never catch it on bent knees and push it up with your thighs.',
      ],
    },
    de: {
      steps: [
        'Stell die Ablagen im Rack so, dass die Stange knapp unter den Kniescheiben liegt, und stell dich so nah, dass sie deine Beine berührt.',
        'Greif knapp außerhalb der Oberschenkel, schieb die Hüfte zurück, mach den Rücken gerade und zieh sanft, bis nichts mehr klappert.',
        'Atme ein, schieb die Hüfte nach vorn und lass die Stange an den Oberschenkeln hochgleiten, bis du aufrecht stehst.',
        'Schieb die Hüfte wieder zurück und leg die Stange langsam ab. Die Finger bleiben von den Ablagen weg.',
      ],
      tips: [
        'Lehn dich oben nicht zurück: Aufrecht mit festem Gesäß ist das Ende.',
        'Der kurze Weg verführt dazu, zu viel aufzulegen. Wird der Rücken rund, bevor sich die Stange bewegt, nimm Scheiben herunter.',
        'Schaffst du eine nicht, senk sie auf die Ablagen. Stütz die Stange nie auf die gebeugten Knie, um sie hochzudrücken.',
      ],
    },
  },
  deadlift_high_pull: {
    en: {
      steps: [
        'Clear the space in front of you and stand at hip width with the bar over the middle of your feet.',
        'Grip a little wider than your shoulders, flatten your back and lift your chest.',
        'Push the floor away steadily and keep the bar on your legs until it has passed your knees.',
        'Now stretch hips and knees fast, and only then draw your elbows up and out, until the bar floats to your lower chest.',
        'Let it sink along your body to your thighs, bend your hips and set it down.',
      ],
      tips: [
        'The usual mistake is to pull early with the arms. They stay long until your hips are straight.',
        'No higher than your lower chest: elbows above shoulder height pinch the shoulder.',
        'If the bar gets away from you, let go and step back. Learn it with a light bar and with someone watching.',
      ],
    },
    de: {
      steps: [
        'Schaff Platz vor dir und stell dich hüftbreit hin, die Stange über der Fußmitte.',
        'Greif etwas breiter als schulterbreit, mach den Rücken gerade und heb die Brust.',
        'Drück den Boden gleichmäßig weg und führ die Stange an den Beinen entlang, bis sie über den Knien ist.',
        'Streck jetzt Hüfte und Knie schnell und zieh erst dann die Ellbogen nach oben und außen, bis die Stange zur unteren Brust schwebt.',
        'Lass sie am Körper zu den Oberschenkeln sinken, beug die Hüfte und setz sie ab.',
      ],
      tips: [
        'Der häufigste Fehler: zu früh mit den Armen ziehen. Sie bleiben lang, bis die Hüfte gestreckt ist.',
        'Nicht höher als bis zur unteren Brust: Ellbogen über Schulterhöhe klemmen die Schulter ein.',
        'Gerät dir die Stange außer Kontrolle, lass los und tritt zurück. Lern es mit wenig Gewicht und lass jemanden zusehen.',
      ],
    },
  },
  trap_bar_deadlift: {
    en: {
      steps: [
        'Step into the frame and stand with your ankles level with the handles.',
        'Bend hips and knees, take the handles in the middle and pull your shoulders back.',
        'Push through the whole foot and stand up without leaning back.',
        'Lower the frame under control until the plates touch down.',
      ],
      tips: [
        'Use the high handles while you learn: they shorten the way.',
        'If the frame tips, you’ve gripped too far forwards or back.',
      ],
    },
    de: {
      steps: [
        'Steig in den Rahmen und stell dich so, dass die Knöchel auf Höhe der Griffe sind.',
        'Beug Hüfte und Knie, fass die Griffe in der Mitte und zieh die Schultern zurück.',
        'Drück dich über den ganzen Fuß hoch, ohne dich nach hinten zu lehnen.',
        'Lass den Rahmen kontrolliert sinken, bis die Scheiben aufsetzen.',
      ],
      tips: [
        'Nimm am Anfang die hohen Griffe: Sie verkürzen den Weg.',
        'Kippt der Rahmen, hast du zu weit vorn oder hinten gegriffen.',
      ],
    },
  },
  deadlift_smith_machine: {
    en: {
      steps: [
        'Set the stops so that the bar lies on them at the middle of your shins, hooks turned out. If it won’t go that low, stand on plates.',
        'Stand so close that the bar touches your shins, feet at hip width, and grip just outside your legs.',
        'Push your hips back, flatten your back and breathe in.',
        'Push the floor away and stand up straight, without leaning back.',
        'Send your hips back first and lower the bar onto the stops.',
      ],
      tips: [
        'The rails only go up and down. If the bar pushes you backwards or forwards, move your feet, not your back.',
        'Keep your wrists still, so that the hooks don’t catch halfway.',
      ],
    },
    de: {
      steps: [
        'Stell die Anschläge so ein, dass die Stange mit ausgedrehten Haken auf Höhe der Schienbeinmitte aufliegt. Geht sie nicht so tief, stell dich auf Scheiben.',
        'Stell dich so nah hin, dass die Stange die Schienbeine berührt, die Füße hüftbreit, und greif knapp außerhalb der Beine.',
        'Schieb die Hüfte zurück, mach den Rücken gerade und atme ein.',
        'Drück den Boden weg und steh ganz auf, ohne dich zurückzulehnen.',
        'Schieb zuerst die Hüfte zurück und senk die Stange auf die Anschläge.',
      ],
      tips: [
        'Die Schienen kennen nur hoch und runter. Schiebt dich die Stange vor oder zurück, versetz die Füße, nicht den Rücken.',
        'Halt die Handgelenke ruhig, damit die Haken nicht unterwegs einrasten.',
      ],
    },
  },
  deadlift_dumbbell: {
    en: {
      steps: [
        'Stand at hip width with a dumbbell beside the outside of each foot.',
        'Push your hips back, bend your knees, take the handles and make your back flat.',
        'Push the floor away and stand up, hips and shoulders rising together, the weights close to your legs.',
        'Send your hips back and let the dumbbells slide down to the middle of your shins, then go again.',
      ],
      tips: [
        'If your back rounds to reach the floor, put the dumbbells on two low steps or plates.',
        'Bending the knees first makes it a squat: your hips start every way down.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin, außen neben jedem Fuß steht eine Kurzhantel.',
        'Schieb die Hüfte zurück, beug die Knie, fass die Griffe und mach den Rücken gerade.',
        'Drück den Boden weg und steh auf. Hüfte und Schultern steigen gemeinsam, die Gewichte bleiben dicht an den Beinen.',
        'Schieb die Hüfte zurück und lass die Hanteln bis zur Mitte der Schienbeine gleiten, dann geht es wieder hoch.',
      ],
      tips: [
        'Wird der Rücken rund, um den Boden zu erreichen, stell die Hanteln auf zwei niedrige Stufen oder Scheiben.',
        'Beugst du zuerst die Knie, wird es eine Kniebeuge: Jeder Weg nach unten beginnt mit der Hüfte.',
      ],
    },
  },
  deadlift_band: {
    en: {
      steps: [
        'Check the band for cracks and stand on its middle with both feet at hip width.',
        'Push your hips back with a flat back and take hold of the band at each side, low enough that it is already tight.',
        'Stand up tall against the pull, your arms hanging long.',
        'Push your hips back again slowly until your hands are at the middle of your shins.',
      ],
      tips: [
        'The pull is strongest at the top: finish with your glutes and don’t lean back.',
        'Bend down before you step off. A tight band that slips from under your foot hits you in the face.',
      ],
    },
    de: {
      steps: [
        'Such das Band nach Rissen ab und stell dich mit beiden Füßen hüftbreit auf die Mitte.',
        'Schieb mit geradem Rücken die Hüfte zurück und fass das Band auf beiden Seiten so tief, dass es schon spannt.',
        'Steh gegen den Zug ganz auf, die Arme hängen lang.',
        'Schieb die Hüfte langsam wieder zurück, bis die Hände auf Höhe der Schienbeinmitte sind.',
      ],
      tips: [
        'Oben zieht es am stärksten: Streck dich mit dem Gesäß und lehn dich nicht zurück.',
        'Beug dich hinunter, bevor du vom Band steigst. Rutscht es gespannt unter dem Fuß weg, trifft es dich ins Gesicht.',
      ],
    },
  },
  romanian_deadlift: {
    en: {
      steps: [
        'Stand with the bar at your thighs, hands at shoulder width, knees unlocked.',
        'Push your hips straight back and let the bar slide down your legs.',
        'Stop just below the knees, or as soon as your back would have to round.',
        'Bring your hips forwards until you stand tall, with the bar still touching you.',
      ],
      tips: [
        'Your shins stay upright: the knees don’t travel.',
        'Three seconds down do more for your hamstrings than another plate.',
      ],
    },
    de: {
      steps: [
        'Stell dich mit der Stange an den Oberschenkeln hin, Hände schulterbreit, Knie nicht durchgedrückt.',
        'Schieb die Hüfte gerade nach hinten und lass die Stange an den Beinen hinabgleiten.',
        'Stopp knapp unter den Knien oder sobald der Rücken rund werden müsste.',
        'Bring die Hüfte nach vorn, bis du aufrecht stehst. Die Stange bleibt am Körper.',
      ],
      tips: [
        'Die Schienbeine bleiben senkrecht: Die Knie wandern nicht.',
        'Drei Sekunden abwärts bringen der Beinrückseite mehr als eine weitere Scheibe.',
      ],
    },
  },
  straight_leg_deadlift: {
    en: {
      steps: [
        'Lift a light bar to your thighs as in a normal deadlift and stand at hip width.',
        'Straighten your knees almost fully and leave them like that.',
        'Push your hips back and lower the bar close to your legs, as low as your back stays flat.',
        'Stop there for a moment, then bring your hips forwards until you stand tall.',
      ],
      tips: [
        'Most people chase the floor with a rounded back. Mid-shin is low enough, for many just below the knee.',
        'The difference from the Romanian deadlift is in the knees: almost straight here, softly bent there. Take about a third less weight.',
      ],
    },
    de: {
      steps: [
        'Heb eine leichte Stange wie beim normalen Kreuzheben bis an die Oberschenkel und stell dich hüftbreit hin.',
        'Streck die Knie fast ganz und lass sie so.',
        'Schieb die Hüfte zurück und senk die Stange dicht an den Beinen, so tief, wie der Rücken gerade bleibt.',
        'Halt dort kurz an und bring die Hüfte nach vorn, bis du aufrecht stehst.',
      ],
      tips: [
        'Die meisten wollen mit rundem Rücken zum Boden. Die Schienbeinmitte reicht, oft schon knapp unter dem Knie.',
        'Den Unterschied zum rumänischen Kreuzheben machen die Knie: hier fast gestreckt, dort leicht gebeugt. Nimm etwa ein Drittel weniger Gewicht.',
      ],
    },
  },
  good_morning: {
    en: {
      steps: [
        'Bow forwards once with the empty bar and set the safety bars just below the lowest point it reaches.',
        'Lay the bar on the muscles of your upper back, not on your neck, lift it out and step back to hip width.',
        'Soften your knees, breathe in and brace your belly.',
        'Push your hips straight back and let your trunk tip forwards until your hamstrings are tight, at the latest when it is almost level.',
        'Bring your hips forwards to stand up, and breathe out near the top.',
      ],
      tips: [
        'If your back rounds, you went too deep or too heavy. Begin with the empty bar and stay far below your squat weight.',
        'Hold the bar firmly against your back, so that it can’t roll towards your neck.',
        'Can’t get up? Bend your knees until the safety bars take the weight, then crawl out from under it.',
      ],
    },
    de: {
      steps: [
        'Verbeug dich einmal mit der leeren Stange und stell die Sicherheitsablagen knapp unter ihren tiefsten Punkt.',
        'Leg die Stange auf die Muskeln des oberen Rückens, nicht auf den Nacken, heb sie heraus und stell dich hüftbreit hin.',
        'Beug die Knie leicht, atme ein und spann den Bauch an.',
        'Schieb die Hüfte gerade nach hinten und lass den Oberkörper kippen, bis die Beinrückseite spannt, höchstens bis fast in die Waagerechte.',
        'Bring die Hüfte nach vorn, richte dich auf und atme oben aus.',
      ],
      tips: [
        'Wird der Rücken rund, war es zu tief oder zu schwer. Beginn mit der leeren Stange und bleib weit unter deinem Kniebeugengewicht.',
        'Zieh die Stange fest an den Rücken, damit sie nicht zum Nacken rollt.',
        'Kommst du nicht hoch, beug die Knie, bis die Ablagen die Stange tragen, und kriech darunter hervor.',
      ],
    },
  },
  romanian_deadlift_smith_machine: {
    en: {
      steps: [
        'Hook the bar in at the middle of your thighs, set the stops a hand’s width below your knees and grip at shoulder width.',
        'Turn the hooks free and stand tall, with your feet slightly behind the line of the bar.',
        'Keep your knees softly bent and push your hips back until the bar is just below your knees or your hamstrings are tight.',
        'Bring your hips forwards to stand tall; after the last one, turn the hooks in at the top.',
      ],
      tips: [
        'If the bar presses into your thighs, step back a little: the rails won’t make room for you.',
        'When your knees bend further on the way down, the hamstrings have nothing to do. Move only your hips.',
      ],
    },
    de: {
      steps: [
        'Häng die Stange auf Höhe der Oberschenkelmitte ein, stell die Anschläge eine Handbreit unter die Knie und greif schulterbreit.',
        'Dreh die Haken frei und richte dich auf, die Füße knapp hinter der Linie der Stange.',
        'Lass die Knie leicht gebeugt und schieb die Hüfte zurück, bis die Stange knapp unter den Knien ist oder die Beinrückseite spannt.',
        'Bring die Hüfte nach vorn, bis du aufrecht stehst. Nach der letzten drehst du die Haken oben ein.',
      ],
      tips: [
        'Drückt die Stange gegen die Oberschenkel, geh etwas zurück: Die Schienen machen dir keinen Platz.',
        'Beugen sich die Knie auf dem Weg nach unten weiter, hat die Beinrückseite nichts zu tun. Nur die Hüfte bewegt sich.',
      ],
    },
  },
  dumbbell_rdl: {
    en: {
      steps: [
        'Hold two dumbbells in front of your thighs, palms towards you.',
        'Soften your knees and reach your hips towards the wall behind you.',
        'Let the weights travel close to your legs down to mid-shin at most.',
        'Squeeze your glutes to come back up, without leaning back at the top.',
      ],
      tips: [
        'Keep the back of your neck long and look at the floor two metres ahead.',
        'No stretch in the hamstrings? Then you’re bending your knees instead of your hips.',
      ],
    },
    de: {
      steps: [
        'Halt zwei Kurzhanteln vor den Oberschenkeln, die Handflächen zeigen zu dir.',
        'Beug die Knie leicht und schieb die Hüfte zur Wand hinter dir.',
        'Führ die Gewichte dicht an den Beinen höchstens bis zur Mitte der Schienbeine.',
        'Spann das Gesäß an und richte dich auf, ohne dich oben zurückzulehnen.',
      ],
      tips: [
        'Halt den Nacken lang und schau zwei Meter vor dir auf den Boden.',
        'Keine Dehnung in der Beinrückseite? Dann beugst du die Knie statt der Hüfte.',
      ],
    },
  },
  single_leg_romanian_deadlift_barbell: {
    en: {
      steps: [
        'Lift a light bar to your thighs with both legs, hands at shoulder width.',
        'Shift your weight onto one foot and bend that knee a little; the toes of the other foot just touch the floor behind you.',
        'Push your hips back and let your trunk sink and the free leg rise, as one straight piece.',
        'Keep the bar level and close to the standing leg, and stop when your hamstring is tight or your hips begin to turn.',
        'Bring your hip forwards until you stand tall, then put the foot down.',
      ],
      tips: [
        'If the free hip opens to the side, point the toes of that foot at the floor.',
        'If you lose your balance, put the free foot down at once. If that’s not enough, let go of the bar and step back.',
        'Master it with one dumbbell first: ten quiet repetitions on each side.',
      ],
    },
    de: {
      steps: [
        'Heb eine leichte Stange mit beiden Beinen an die Oberschenkel, Hände schulterbreit.',
        'Verlagere das Gewicht auf einen Fuß und beug dieses Knie leicht. Die Zehen des anderen Fußes tippen hinter dir auf den Boden.',
        'Schieb die Hüfte zurück. Der Oberkörper sinkt, das freie Bein steigt, beide bleiben eine Linie.',
        'Halt die Stange waagerecht und nah am Standbein und stopp, wenn die Beinrückseite spannt oder die Hüfte sich drehen will.',
        'Bring die Hüfte nach vorn, bis du aufrecht stehst, und setz dann den Fuß ab.',
      ],
      tips: [
        'Dreht die freie Hüfte auf, richte die Zehen dieses Fußes zum Boden.',
        'Verlierst du das Gleichgewicht, setz sofort den freien Fuß ab. Reicht das nicht, lass die Stange los und tritt zurück.',
        'Lern es erst mit einer Kurzhantel: zehn ruhige Wiederholungen pro Seite.',
      ],
    },
  },
  single_leg_romanian_deadlift_dumbbell: {
    en: {
      steps: [
        'Hold a dumbbell in one hand and stand on the opposite foot, with that knee slightly bent.',
        'Push your hips back and let the free leg rise behind you while the dumbbell sinks beside your standing shin.',
        'Stop when your trunk is almost level or your hamstring is tight, both hip bones facing the floor.',
        'Bring your hip forwards and stand up tall; finish the side, then swap hand and foot.',
      ],
      tips: [
        'If your back rounds, you’re reaching for the floor. The dumbbell only goes as low as your hips push it.',
        'Wobbling? Rest two fingers of the free hand on a wall, or leave the rear toes on the floor.',
      ],
    },
    de: {
      steps: [
        'Nimm eine Kurzhantel in eine Hand und stell dich auf den Fuß der anderen Seite, dieses Knie leicht gebeugt.',
        'Schieb die Hüfte zurück und lass das freie Bein hinten steigen, während die Hantel neben dem Schienbein des Standbeins sinkt.',
        'Stopp, wenn der Oberkörper fast waagerecht ist oder die Beinrückseite spannt. Beide Hüftknochen zeigen zum Boden.',
        'Bring die Hüfte nach vorn und steh ganz auf. Mach die Seite fertig, dann tausch Hand und Fuß.',
      ],
      tips: [
        'Wird der Rücken rund, greifst du nach dem Boden. Die Hantel sinkt nur so weit, wie die Hüfte zurückgeht.',
        'Wackelst du, leg zwei Finger der freien Hand an die Wand oder lass die hinteren Zehen am Boden.',
      ],
    },
  },
  cable_pull_through: {
    en: {
      steps: [
        'Fix the rope to the lowest pulley, stand over the cable with your back to the machine and take both ends between your legs.',
        'Walk two or three steps forwards until the weight lifts, and stand a little wider than your hips.',
        'Let the rope pull your hips back, with a flat back and soft knees, until your hands are well behind your knees.',
        'Push your hips forwards and stand tall; your arms stay long and only hold on.',
        'To finish, walk backwards to the machine until the weight rests.',
      ],
      tips: [
        'If your arms pull, they’re doing your hips’ work. Think of pushing the cable away with your pelvis.',
        'If the stack pulls you off your feet, it’s too heavy: this is a hinge for clean repetitions.',
      ],
    },
    de: {
      steps: [
        'Häng das Seil unten ein, stell dich mit dem Rücken zum Gerät über das Kabel und fass beide Enden zwischen den Beinen.',
        'Geh zwei, drei Schritte nach vorn, bis das Gewicht abhebt, und stell dich etwas breiter als hüftbreit hin.',
        'Lass die Hüfte vom Seil nach hinten ziehen, Rücken gerade, Knie leicht gebeugt, bis die Hände weit hinter den Knien sind.',
        'Schieb die Hüfte nach vorn und steh ganz auf. Die Arme bleiben lang und halten nur fest.',
        'Geh am Ende rückwärts zum Gerät, bis das Gewicht aufliegt.',
      ],
      tips: [
        'Ziehen die Arme, nehmen sie der Hüfte die Arbeit ab. Stell dir vor, du schiebst das Kabel mit dem Becken weg.',
        'Reißt dich das Gewicht nach hinten, ist es zu schwer: Hier zählen saubere Wiederholungen.',
      ],
    },
  },
  kettlebell_swing: {
    en: {
      steps: [
        'Place the bell an arm’s length in front of you and stand a little wider than your hips.',
        'Hinge forwards, grip it with both hands and hike it back between your thighs.',
        'Snap your hips straight and let the bell float up to chest height.',
        'Wait for it to fall, fold at the hips at the last moment and go again.',
      ],
      tips: [
        'At the top you stand like a plank: glutes and belly tight, no leaning back.',
        'If your shoulders tire, you’re lifting with your arms.',
        'Nobody stands in front of you: with sweaty hands the bell can fly.',
      ],
    },
    de: {
      steps: [
        'Stell die Kettlebell eine Armlänge vor dich und steh etwas breiter als hüftbreit.',
        'Beug dich aus der Hüfte vor, greif sie mit beiden Händen und zieh sie schwungvoll zwischen die Oberschenkel.',
        'Streck die Hüfte schnell und lass die Kettlebell bis auf Brusthöhe schweben.',
        'Warte, bis sie fällt, beug die Hüfte erst im letzten Moment und mach weiter.',
      ],
      tips: [
        'Oben stehst du wie ein Brett: Gesäß und Bauch fest, kein Zurücklehnen.',
        'Ermüden die Schultern, hebst du mit den Armen.',
        'Vor dir steht niemand: Aus nassen Händen kann die Kettlebell fliegen.',
      ],
    },
  },
  back_extension: {
    en: {
      steps: [
        'Adjust the pad so that its edge lies just below your hip bones, and hook your feet in.',
        'Cross your arms on your chest and bend forwards from the hips with a long back.',
        'Come up until head, hips and heels form one line.',
        'Hold for a second and lower yourself again in your own time.',
      ],
      tips: [
        'Coming up further only pinches your lower back.',
        'Round your upper back a little and squeeze your glutes if you want to feel them more.',
      ],
    },
    de: {
      steps: [
        'Stell das Polster so ein, dass die Kante knapp unter den Hüftknochen liegt, und fixier die Füße.',
        'Kreuz die Arme vor der Brust und beug dich mit langem Rücken aus der Hüfte vor.',
        'Komm hoch, bis Kopf, Hüfte und Fersen eine Linie bilden.',
        'Halt eine Sekunde und senk dich in Ruhe wieder ab.',
      ],
      tips: [
        'Weiter hoch klemmt nur den unteren Rücken ein.',
        'Runde den oberen Rücken leicht und spann das Gesäß an, wenn du es stärker spüren willst.',
      ],
    },
  },
  back_extension_weighted_hyperextension: {
    en: {
      steps: [
        'Set the edge of the pad just below your hip bones, hook your feet in and only then take the weight.',
        'Hug it to your chest with both arms and make one line from head to heels.',
        'Bend forwards slowly from the hips with a long back until your hamstrings tighten.',
        'Come up again until you’re in line, hold for a second and go no further.',
        'After the last one, put the weight on the floor in front of you and then climb out.',
      ],
      tips: [
        'Swinging up and overarching is what hurts backs here. If you need a swing, take a lighter plate.',
        'If you get stuck at the bottom, let the weight go onto the floor and push yourself up with your hands.',
      ],
    },
    de: {
      steps: [
        'Stell die Polsterkante knapp unter die Hüftknochen, fixier die Füße und nimm erst dann das Gewicht.',
        'Drück es mit beiden Armen an die Brust und bild vom Kopf bis zu den Fersen eine Linie.',
        'Beug dich mit langem Rücken langsam aus der Hüfte vor, bis die Beinrückseite spannt.',
        'Komm hoch, bis du wieder eine Linie bist, halt eine Sekunde und geh nicht weiter.',
        'Leg das Gewicht nach der letzten vor dir auf den Boden und steig dann aus.',
      ],
      tips: [
        'Schwung und Hohlkreuz sind es, was hier dem Rücken schadet. Brauchst du Schwung, nimm eine leichtere Scheibe.',
        'Kommst du unten nicht mehr hoch, lass das Gewicht auf den Boden und stütz dich mit den Händen hoch.',
      ],
    },
  },
  back_extension_machine: {
    en: {
      steps: [
        'Set the seat so that the turning point of the lever is level with your hips, and the roller lies across your shoulder blades.',
        'Sit right at the back, feet firm on the rest, and fasten the belt if there is one.',
        'Begin bent forwards with a long back and lean against the roller until your trunk is just past upright.',
        'Come forwards again over three seconds, without letting the weights touch.',
      ],
      tips: [
        'Don’t throw your head back: your neck moves with your back.',
        'Start with a light weight and fifteen repetitions; if your lower back complains, shorten the way, and stop if it stings.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Drehachse auf Höhe der Hüfte ist und die Rolle quer auf den Schulterblättern liegt.',
        'Setz dich ganz nach hinten, die Füße fest auf die Stütze, und schließ den Gurt, wenn es einen gibt.',
        'Beginn mit langem Rücken in der Vorbeuge und drück die Rolle zurück, bis der Oberkörper knapp hinter der Senkrechten ist.',
        'Komm über drei Sekunden wieder nach vorn, ohne dass die Gewichte aufsetzen.',
      ],
      tips: [
        'Wirf den Kopf nicht zurück: Der Nacken bewegt sich mit dem Rücken mit.',
        'Fang leicht an, mit fünfzehn Wiederholungen. Meldet sich der untere Rücken, verkürz den Weg; sticht es, hör auf.',
      ],
    },
  },
  reverse_hyperextension: {
    en: {
      steps: [
        'Lie face down on a high bench that can’t tip, with your hips at the edge and your legs hanging.',
        'Hold on to the bench with both hands and press your belly into the pad.',
        'Tense your glutes and lift both legs until they are level with your back.',
        'Hold for a second and lower them slowly, without swinging.',
      ],
      tips: [
        'If your lower back arches, you went too high: level is the end.',
        'On a light bench, ask someone to sit on the far end, or use the back extension bench the wrong way round.',
      ],
    },
    de: {
      steps: [
        'Leg dich bäuchlings auf eine hohe, kippsichere Bank, die Hüfte an der Kante, die Beine hängen.',
        'Halt dich mit beiden Händen an der Bank fest und drück den Bauch ins Polster.',
        'Spann das Gesäß an und heb beide Beine, bis sie auf Höhe des Rückens sind.',
        'Halt eine Sekunde und senk sie langsam, ohne zu schwingen.',
      ],
      tips: [
        'Gehst du ins Hohlkreuz, war es zu hoch: Auf Rückenhöhe ist Schluss.',
        'Ist die Bank leicht, lass jemanden auf dem anderen Ende sitzen oder leg dich verkehrt herum auf die Rückenstreckerbank.',
      ],
    },
  },
  superman: {
    en: {
      steps: [
        'Lie face down with your arms stretched out in front of you and your forehead just above the floor.',
        'Tense your glutes and make yourself long, fingertips and toes reaching apart.',
        'Lift arms, chest and legs a hand’s width and hold for two or three seconds, breathing on.',
        'Lower everything slowly and rest for a breath.',
      ],
      tips: [
        'Looking up strains your neck: keep your eyes on the floor.',
        'If your lower back pinches, lift only one arm and the opposite leg.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Bauch, die Arme nach vorn gestreckt, die Stirn knapp über dem Boden.',
        'Spann das Gesäß an und mach dich lang, Fingerspitzen und Zehen ziehen auseinander.',
        'Heb Arme, Brust und Beine eine Handbreit an, halt zwei bis drei Sekunden und atme weiter.',
        'Senk alles langsam ab und ruh dich einen Atemzug lang aus.',
      ],
      tips: [
        'Wer nach vorn schaut, überlastet den Nacken: Der Blick bleibt am Boden.',
        'Klemmt es im unteren Rücken, heb nur einen Arm und das Bein der anderen Seite.',
      ],
    },
  },
}
