/*
 * Holds how-to texts for trunk exercises as plain data, in English and German. Each exercise key
 * leads to an `en` and a `de` block, and each block carries `steps`, the movement in the order it
 * is performed, and `tips`, which give easier variants, corrections and signs to stop. Nothing is
 * computed here: a reader picks the exercise, then the language, then walks the arrays. The
 * imported type only checks the shape at compile time and is erased from the emitted JavaScript,
 * so loading this module builds one object and nothing else.
 */
import type { Guides } from './guide'

/**
 * Both languages keep equal array lengths, so `handstand_hold` has five steps and three tips in
 * each; change them together, since string arrays alone would not reveal a skew. Array order
 * matters: `dragon_flag` must roll up before it lowers. Some texts lean on other entries: `v_up`
 * sends people to the jackknife sit-up, `toes_to_bar` to the hanging leg raise, `hollow_rock` to
 * the hollow hold, and `dragonfly` to the dragon flag, so renaming or rewriting one means checking
 * the others. The `plank` tip also describes a figure with straight arms. English apostrophes are
 * typographic because a straight one would end the single-quoted string.
 */
export const trunkGuides: Guides = {
  lying_knee_raise: {
    en: {
      steps: [
        'Lie on your back with your legs stretched out and your hands beside your hips.',
        'Press your lower back down and draw your knees up towards your chest.',
        'Go on until your tailbone leaves the floor.',
        'Stretch your legs out again slowly and let your heels hover just above the floor.',
      ],
      tips: [
        'If your back arches as your legs get long, stretch them higher or tap the floor with your heels.',
        'The reverse crunch leaves out the stretching: there your knees stay above your hips and only the pelvis rolls.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit gestreckten Beinen auf den Rücken, die Hände neben der Hüfte.',
        'Drück den unteren Rücken nach unten und zieh die Knie zur Brust.',
        'Zieh weiter, bis das Steißbein abhebt.',
        'Streck die Beine langsam wieder aus und lass die Fersen knapp über dem Boden schweben.',
      ],
      tips: [
        'Wird der Rücken hohl, wenn die Beine lang werden, streck sie höher aus oder tipp mit den Fersen auf.',
        'Beim Reverse Crunch fällt das Strecken weg: Dort bleiben die Knie über der Hüfte, und nur das Becken rollt.',
      ],
    },
  },
  lying_leg_raise: {
    en: {
      steps: [
        'Lie on your back with your hands beside or under your hips.',
        'Press your lower back down and lift your legs until they point to the ceiling.',
        'Lower them slowly with your back still on the floor.',
        'Turn round the moment it wants to lift.',
      ],
      tips: ['Bend your knees to shorten the lever.', 'Lift your hips a little at the top to end with the abs.'],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, die Hände liegen neben oder unter der Hüfte.',
        'Drück den unteren Rücken nach unten und heb die Beine, bis sie zur Decke zeigen.',
        'Senk sie langsam, der Rücken bleibt am Boden.',
        'Dreh um, sobald er abheben will.',
      ],
      tips: [
        'Beug die Knie, um den Hebel zu verkürzen.',
        'Heb oben die Hüfte etwas an, dann endet die Bewegung im Bauch.',
      ],
    },
  },
  ab_scissors: {
    en: {
      steps: [
        'Lie on your back with your hands under your bottom and raise your straight legs to about 45 degrees.',
        'Press your lower back into the floor and keep it there.',
        'Open your legs a little and cross them, first one on top, then the other.',
        'Bend your knees to put your feet down when the set is over.',
      ],
      tips: [
        'The lower your legs, the harder it is: raise them as soon as a hand would fit under your back.',
        'Keep your head down if your neck gets tired before your belly.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, die Hände unter dem Gesäß, und heb die gestreckten Beine auf etwa 45 Grad.',
        'Drück den unteren Rücken in den Boden und lass ihn dort.',
        'Öffne die Beine etwas und kreuz sie, mal liegt das eine oben, mal das andere.',
        'Beug die Knie, um die Füße abzustellen, wenn der Satz vorbei ist.',
      ],
      tips: [
        'Je tiefer die Beine, desto schwerer: Heb sie, sobald eine Hand unter den Rücken passen würde.',
        'Leg den Kopf ab, wenn der Nacken vor dem Bauch ermüdet.',
      ],
    },
  },
  flutter_kicks: {
    en: {
      steps: [
        'Lie on your back with your hands under your bottom and press your lower back down.',
        'Lift your straight legs a hand’s width off the floor.',
        'Kick up and down from the hips in small, quick beats, as in the water.',
        'Breathe evenly and bend your knees to put your feet down when the time is over.',
      ],
      tips: [
        'If your back lifts, raise your legs at once: higher is easier.',
        'Big kicks are mostly swing. Keep each one no higher than a hand.',
        'Twenty seconds without a hollow back are a good start.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, die Hände unter dem Gesäß, und drück den unteren Rücken nach unten.',
        'Heb die gestreckten Beine eine Handbreit vom Boden.',
        'Schlag aus der Hüfte klein und schnell auf und ab, wie im Wasser.',
        'Atme gleichmäßig und beug die Knie, um die Füße abzustellen, wenn die Zeit um ist.',
      ],
      tips: [
        'Hebt der Rücken ab, nimm sofort die Beine höher: Das ist leichter.',
        'Große Schläge sind vor allem Schwung. Keiner ist höher als eine Hand.',
        'Zwanzig Sekunden ohne Hohlkreuz sind ein guter Anfang.',
      ],
    },
  },
  jackknife_sit_up: {
    en: {
      steps: [
        'Lie flat on your back with your arms stretched out behind your head.',
        'Breathe out and lift your trunk and your bent knees at the same time.',
        'Let both meet above your hips, with your hands beside your knees and your back long.',
        'Lie down again slowly until arms and legs are stretched out.',
      ],
      tips: [
        'If your legs come first and your trunk follows with a jerk, do it more slowly with your hands beside your hips.',
        'With straight legs it becomes the V-up.',
      ],
    },
    de: {
      steps: [
        'Leg dich flach auf den Rücken, die Arme hinter dem Kopf ausgestreckt.',
        'Atme aus und heb Rumpf und gebeugte Knie gleichzeitig.',
        'Beide treffen sich über der Hüfte, die Hände neben den Knien, der Rücken lang.',
        'Leg dich langsam wieder ab, bis Arme und Beine gestreckt sind.',
      ],
      tips: [
        'Kommen erst die Beine und dann mit einem Ruck der Rumpf, mach es langsamer, mit den Händen neben der Hüfte.',
        'Mit gestreckten Beinen wird daraus der V-up.',
      ],
    },
  },
  v_up: {
    en: {
      steps: [
        'Lie flat on your back with your arms stretched out behind your head and your legs together.',
        'Press your lower back into the floor and breathe out.',
        'Lift straight legs and a long back at the same time and reach for your shins.',
        'Lower both slowly and stop just above the floor for the next one.',
      ],
      tips: [
        'If your knees bend or your back rounds, do the jackknife sit-up: the same movement with bent knees.',
        'Balance on your bottom, not on your tailbone. A folded mat helps.',
      ],
    },
    de: {
      steps: [
        'Leg dich flach auf den Rücken, die Arme hinter dem Kopf ausgestreckt, die Beine geschlossen.',
        'Drück den unteren Rücken in den Boden und atme aus.',
        'Heb gestreckte Beine und langen Rücken gleichzeitig und greif zu den Schienbeinen.',
        'Senk beides langsam und stopp knapp über dem Boden für die nächste.',
      ],
      tips: [
        'Beugen sich die Knie oder wird der Rücken rund, mach den Klappmesser-Sit-up: dieselbe Bewegung mit gebeugten Knien.',
        'Balancier auf dem Gesäß, nicht auf dem Steißbein. Eine gefaltete Matte hilft.',
      ],
    },
  },
  bench_leg_pull_in: {
    en: {
      steps: [
        'Sit across a bench, hold the edge behind you and lean back.',
        'Stretch your legs out in front of you, about as high as the bench.',
        'Pull your knees to your chest and lean forwards to meet them.',
        'Stretch out again without resting your feet.',
      ],
      tips: ['Use your hands for balance only.', 'Hold a light dumbbell between your feet once twenty are easy.'],
    },
    de: {
      steps: [
        'Setz dich quer auf eine Bank, halt dich hinter dir an der Kante und lehn dich zurück.',
        'Streck die Beine nach vorn aus, etwa auf Höhe der Bank.',
        'Zieh die Knie zur Brust und komm ihnen mit dem Oberkörper entgegen.',
        'Streck dich wieder aus, ohne die Füße abzulegen.',
      ],
      tips: [
        'Die Hände sind nur für das Gleichgewicht da.',
        'Klemm eine leichte Hantel zwischen die Füße, wenn zwanzig leicht gehen.',
      ],
    },
  },
  stability_ball_knee_tuck: {
    en: {
      steps: [
        'Lie over the ball and walk your hands forwards until your shins rest on it.',
        'Hold a straight line from head to ankles.',
        'Draw your knees to your chest and let the ball roll under your feet.',
        'Push it back slowly and stop before your hips sag.',
      ],
      tips: [
        'With the ball under your thighs it’s much easier.',
        'Your shoulders stay over your hands the whole time.',
      ],
    },
    de: {
      steps: [
        'Leg dich über den Ball und geh mit den Händen nach vorn, bis die Schienbeine darauf liegen.',
        'Halt eine gerade Linie vom Kopf bis zu den Knöcheln.',
        'Zieh die Knie zur Brust und lass den Ball unter die Füße rollen.',
        'Schieb ihn langsam zurück und stopp, bevor die Hüfte durchhängt.',
      ],
      tips: [
        'Mit dem Ball unter den Oberschenkeln ist es viel leichter.',
        'Die Schultern bleiben die ganze Zeit über den Händen.',
      ],
    },
  },
  jack_knife_suspension: {
    en: {
      steps: [
        'Hang the loops at the height of your shins, kneel with your back to the anchor and put your feet in, soles up.',
        'Walk your hands forwards and lift your knees into a push-up position, shoulders over your hands.',
        'Push your hips up high with straight legs and look back at your feet.',
        'Sink back slowly until your body is straight, and no further.',
      ],
      tips: [
        'If your hips sag below the line, your lower back takes over: bend your knees to your chest instead or stop.',
        'To get out, put your knees on the floor first and then take out one foot after the other.',
      ],
    },
    de: {
      steps: [
        'Häng die Schlaufen auf Höhe der Schienbeine, knie mit dem Rücken zur Aufhängung und steck die Füße hinein, die Sohlen nach oben.',
        'Geh mit den Händen nach vorn und heb die Knie in den Liegestütz, die Schultern über den Händen.',
        'Schieb die Hüfte mit gestreckten Beinen weit nach oben und schau zu den Füßen.',
        'Sink langsam zurück, bis der Körper gerade ist, und nicht weiter.',
      ],
      tips: [
        'Hängt die Hüfte durch, übernimmt der untere Rücken: Zieh stattdessen die gebeugten Knie zur Brust oder hör auf.',
        'Zum Aussteigen setz zuerst die Knie auf den Boden und nimm dann einen Fuß nach dem anderen heraus.',
      ],
    },
  },
  knee_raise_parallel_bars: {
    en: {
      steps: [
        'Step up, rest your forearms on the pads with your back against the rest and push your shoulders down.',
        'Let your legs hang until they’re still.',
        'Breathe out, draw your knees up and roll your pelvis in until your lower back rounds.',
        'Lower your legs slowly and step back onto the footrests at the end.',
      ],
      tips: [
        'If your shoulders creep up to your ears, end the set: you’re hanging in the joint.',
        'Knees to hip height train mostly the hip flexors. The last part, in which the pelvis rolls, is for the belly.',
      ],
    },
    de: {
      steps: [
        'Steig hoch, leg die Unterarme auf die Polster, den Rücken an die Lehne, und drück die Schultern nach unten.',
        'Lass die Beine hängen, bis sie ruhig sind.',
        'Atme aus, zieh die Knie hoch und roll das Becken ein, bis der untere Rücken rund wird.',
        'Senk die Beine langsam und steig zum Schluss zurück auf die Tritte.',
      ],
      tips: [
        'Wandern die Schultern zu den Ohren, beende den Satz: Du hängst im Gelenk.',
        'Knie auf Hüfthöhe trainieren vor allem die Hüftbeuger. Das letzte Stück, in dem das Becken rollt, gehört dem Bauch.',
      ],
    },
  },
  leg_raise_parallel_bars: {
    en: {
      steps: [
        'Support yourself on the forearm pads or with straight arms on the bars and push your shoulders down.',
        'Hold your legs together and wait until they’re still.',
        'Breathe out and raise them straight until they’re level.',
        'Roll your pelvis in a little at the top and lower your legs over two seconds.',
      ],
      tips: [
        'If you swing or your back arches on the way down, bend your knees a little.',
        'Stop while your arms still hold you safely, and step down onto a footrest or box instead of dropping.',
      ],
    },
    de: {
      steps: [
        'Stütz dich auf die Unterarmpolster oder mit gestreckten Armen auf die Holme und drück die Schultern nach unten.',
        'Halt die Beine zusammen und warte, bis sie ruhig sind.',
        'Atme aus und heb sie gestreckt bis zur Waagerechten.',
        'Roll oben das Becken etwas ein und senk die Beine über zwei Sekunden.',
      ],
      tips: [
        'Schwingst du oder wird der Rücken beim Senken hohl, beug die Knie etwas.',
        'Hör auf, solange die Arme dich sicher halten, und steig auf einen Tritt oder eine Box ab, statt dich fallen zu lassen.',
      ],
    },
  },
  hanging_knee_raise: {
    en: {
      steps: [
        'Hang from the bar with active shoulders and wait until you’re still.',
        'Tilt your pelvis and pull your knees towards your chest.',
        'Hold for a second with your lower back rounded.',
        'Lower your legs slowly so that no swing begins.',
      ],
      tips: [
        'Forearm loops help if your grip gives out first.',
        'Knees to hip height is only the beginning: the last part is what trains the abs.',
      ],
    },
    de: {
      steps: [
        'Häng mit aktiven Schultern an der Stange und warte, bis du ruhig bist.',
        'Kipp das Becken und zieh die Knie zur Brust.',
        'Halt eine Sekunde, der untere Rücken ist rund.',
        'Senk die Beine langsam, damit kein Schwung entsteht.',
      ],
      tips: [
        'Armschlaufen helfen, wenn der Griff zuerst aufgibt.',
        'Knie auf Hüfthöhe sind erst der Anfang: Das letzte Stück trainiert den Bauch.',
      ],
    },
  },
  hanging_leg_raise: {
    en: {
      steps: [
        'Hang with straight arms, shoulders pulled down and legs together.',
        'Raise your straight legs to hip height or higher.',
        'Roll your pelvis up at the end.',
        'Lower them over two seconds and stop the swing before the next one.',
      ],
      tips: [
        'Lift bent knees and lower straight legs as a step in between.',
        'Push the bar slightly down and forwards to steady your trunk.',
      ],
    },
    de: {
      steps: [
        'Häng mit gestreckten Armen, Schultern unten, Beine zusammen.',
        'Heb die gestreckten Beine auf Hüfthöhe oder höher.',
        'Roll am Ende das Becken ein.',
        'Senk sie über zwei Sekunden und stopp den Schwung vor der nächsten.',
      ],
      tips: [
        'Als Zwischenschritt heb gebeugte Knie und senk gestreckte Beine.',
        'Drück die Stange leicht nach unten und vorn, das beruhigt den Rumpf.',
      ],
    },
  },
  toes_to_bar: {
    en: {
      steps: [
        'Hang from the bar at shoulder width, thumbs around it, and wait until you’re still.',
        'Press the bar down and forwards with straight arms, so that your trunk leans back a little.',
        'Breathe out, raise your legs and roll your pelvis up until your toes touch the bar.',
        'Lower your legs slowly and stop the swing before the next one.',
      ],
      tips: [
        'If you can only do it with a swing, train the hanging leg raise first. A swing you can’t stop tears your hands off the bar.',
        'Until your hamstrings give you more room, bend your knees on the way up and stretch them only at the top.',
        'Get off when you hang still, with a box under your feet if the bar is high.',
      ],
    },
    de: {
      steps: [
        'Häng dich schulterbreit an die Stange, Daumen darum, und warte, bis du ruhig bist.',
        'Drück die Stange mit gestreckten Armen nach unten und vorn, sodass sich der Rumpf etwas zurücklehnt.',
        'Atme aus, heb die Beine und roll das Becken hoch, bis die Zehen die Stange berühren.',
        'Senk die Beine langsam und stopp den Schwung vor der nächsten.',
      ],
      tips: [
        'Geht es nur mit Schwung, trainier zuerst das Beinheben im Hang. Schwung, den du nicht stoppen kannst, reißt dir die Hände von der Stange.',
        'Solange die Beinrückseiten noch bremsen, beug die Knie auf dem Weg nach oben und streck sie erst am Ende.',
        'Steig ab, wenn du ruhig hängst, bei einer hohen Stange auf eine Box.',
      ],
    },
  },
  plank: {
    en: {
      steps: [
        'Rest on your forearms, elbows under your shoulders, and put your toes on the floor.',
        'Lift your hips until head, back and heels are in line.',
        'Tilt your pelvis back a little and squeeze your glutes.',
        'Hold and keep breathing.',
      ],
      tips: [
        'On your hands with straight arms, as the figure does it, it’s a little easier and just as good to begin with.',
        'Thirty tense seconds beat two minutes of hanging about.',
      ],
    },
    de: {
      steps: [
        'Stütz dich auf die Unterarme, Ellbogen unter den Schultern, und stell die Zehen auf.',
        'Heb die Hüfte, bis Kopf, Rücken und Fersen eine Linie bilden.',
        'Kipp das Becken etwas nach hinten und spann das Gesäß an.',
        'Halt und atme weiter.',
      ],
      tips: [
        'Auf den Händen mit gestreckten Armen, wie es die Figur zeigt, ist es etwas leichter und für den Anfang genauso gut.',
        'Dreißig Sekunden mit voller Spannung schlagen zwei Minuten Durchhängen.',
      ],
    },
  },
  side_plank: {
    en: {
      steps: [
        'Lie on your side with your elbow under your shoulder and your feet stacked.',
        'Raise your hips until your body is straight.',
        'Put your free hand on your hip or stretch it up.',
        'Hold, lower yourself slowly and change sides.',
      ],
      tips: [
        'Push the floor away, so you don’t sink into your shoulder.',
        'One foot in front of the other gives you more balance.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf die Seite, der Ellbogen ist unter der Schulter, die Füße liegen aufeinander.',
        'Heb die Hüfte, bis der Körper gerade ist.',
        'Leg die freie Hand an die Hüfte oder streck sie nach oben.',
        'Halt, senk dich langsam ab und wechsle die Seite.',
      ],
      tips: [
        'Drück den Boden weg, damit du nicht in die Schulter sinkst.',
        'Ein Fuß vor dem anderen gibt mehr Gleichgewicht.',
      ],
    },
  },
  reverse_plank: {
    en: {
      steps: [
        'Sit with your legs stretched out and put your hands behind your hips, fingers towards your feet or to the side.',
        'Push through hands and heels and lift your hips until your body is straight.',
        'Open your chest, squeeze your glutes and look at the ceiling.',
        'Hold, keep breathing and lower your bottom slowly.',
      ],
      tips: [
        'If your hips sink, bend your knees and put your feet flat: a table is better than a hammock.',
        'If it pinches at the front of your shoulders, turn your fingers outwards or rest on your forearms.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit gestreckten Beinen hin und stell die Hände hinter der Hüfte auf, Finger zu den Füßen oder zur Seite.',
        'Drück dich über Hände und Fersen hoch, bis der Körper gerade ist.',
        'Öffne die Brust, spann das Gesäß an und schau zur Decke.',
        'Halt, atme weiter und senk das Gesäß langsam ab.',
      ],
      tips: [
        'Sinkt die Hüfte, beug die Knie und stell die Füße flach auf: Ein Tisch ist besser als eine Hängematte.',
        'Zwickt es vorn in den Schultern, dreh die Finger nach außen oder stütz dich auf die Unterarme.',
      ],
    },
  },
  hollow_hold: {
    en: {
      steps: [
        'Lie on your back and press your lower back into the floor.',
        'Lift your head and shoulders and reach your arms past your ears.',
        'Stretch your legs and let them hover.',
        'Hold as low as you can without losing contact with the floor.',
      ],
      tips: [
        'Arms beside your body or bent knees make it easier at once.',
        'Slide a hand under your back: if it fits, raise your legs.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken und drück den unteren Rücken in den Boden.',
        'Heb Kopf und Schultern und streck die Arme an den Ohren vorbei.',
        'Streck die Beine und lass sie schweben.',
        'Halt sie so tief, wie der Rücken am Boden bleibt.',
      ],
      tips: [
        'Arme neben dem Körper oder gebeugte Knie machen es sofort leichter.',
        'Schieb eine Hand unter den Rücken: Passt sie hinein, heb die Beine höher.',
      ],
    },
  },
  l_sit: {
    en: {
      steps: [
        'Stand or sit between two bars that don’t wobble and put your hands on them beside your hips.',
        'Lock your elbows and push your shoulders down until your bottom lifts.',
        'Draw your knees up and stretch your legs forwards until they’re level.',
        'Hold and breathe in small breaths. Put your feet down before your shoulders sink.',
      ],
      tips: [
        'Build it up: first both knees bent, then one leg straight, then both.',
        'Cramp in your thighs is common. Put your legs down, shake them out and make the next hold shorter.',
        'Five times ten seconds bring more than one long fight.',
      ],
    },
    de: {
      steps: [
        'Steh oder sitz zwischen zwei Holmen, die nicht wackeln, und leg die Hände neben der Hüfte darauf.',
        'Streck die Ellbogen durch und drück die Schultern nach unten, bis das Gesäß abhebt.',
        'Zieh die Knie hoch und streck die Beine nach vorn, bis sie waagerecht sind.',
        'Halt und atme in kleinen Zügen. Stell die Füße ab, bevor die Schultern einsinken.',
      ],
      tips: [
        'Bau es auf: erst beide Knie gebeugt, dann ein Bein gestreckt, dann beide.',
        'Krämpfe in den Oberschenkeln sind häufig. Stell die Beine ab, schüttle sie aus und halt das nächste Mal kürzer.',
        'Fünfmal zehn Sekunden bringen mehr als ein langer Kampf.',
      ],
    },
  },
  handstand_hold: {
    en: {
      steps: [
        'Clear the floor on all sides, put your hands down at shoulder width and spread your fingers.',
        'Step forwards with one foot, swing the other leg up and push off gently until both legs meet above you.',
        'Push the floor away until your shoulders touch your ears, ribs in and legs squeezed together.',
        'If you tip over your fingers, press them into the floor. If you fall back towards your feet, press the heels of your hands.',
        'Breathe on, and step down one foot at a time before your arms get shaky.',
      ],
      tips: [
        'Practise the way out first: when you tip over, turn to one side, move one hand forwards and step down.',
        'Start with your belly to a wall, feet walking up it. If your back hollows, pull your ribs in.',
        'Come down if you feel pressure in your eyes or get dizzy. With high blood pressure or glaucoma, leave it out.',
      ],
    },
    de: {
      steps: [
        'Mach ringsum den Boden frei, setz die Hände schulterbreit auf und spreiz die Finger.',
        'Mach mit einem Fuß einen Schritt nach vorn, schwing das andere Bein hoch und stoß dich sanft ab, bis sich beide Beine oben treffen.',
        'Schieb den Boden weg, bis die Schultern an den Ohren sind, Rippen rein, Beine zusammengepresst.',
        'Kippst du über die Finger, drück sie in den Boden. Fällst du zurück zu den Füßen, drück die Handballen.',
        'Atme weiter und steig mit einem Fuß nach dem anderen ab, bevor die Arme zittern.',
      ],
      tips: [
        'Übe zuerst den Ausstieg: Kippst du über, dreh dich zur Seite, setz eine Hand vor und steig ab.',
        'Beginn mit dem Bauch zur Wand und geh mit den Füßen daran hoch. Wird der Rücken hohl, zieh die Rippen ein.',
        'Komm herunter, wenn du Druck in den Augen spürst oder dir schwindlig wird. Bei hohem Blutdruck oder grünem Star lass es aus.',
      ],
    },
  },
  dead_bug: {
    en: {
      steps: [
        'Lie on your back, arms to the ceiling, hips and knees bent at right angles.',
        'Breathe out and press your lower back down.',
        'Lower one arm behind you and the opposite leg forwards.',
        'Bring both back and change sides.',
      ],
      tips: [
        'Breathe out fully each time: it sets the tension for you.',
        'Tap the floor with a bent leg if the stretched one pulls your back up.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, Arme zur Decke, Hüfte und Knie im rechten Winkel.',
        'Atme aus und drück den unteren Rücken nach unten.',
        'Senk einen Arm nach hinten und das gegenüberliegende Bein nach vorn.',
        'Hol beide zurück und wechsle die Seite.',
      ],
      tips: [
        'Atme jedes Mal ganz aus: Das stellt die Spannung von selbst her.',
        'Tipp den Boden mit gebeugtem Bein an, wenn das gestreckte den Rücken hochzieht.',
      ],
    },
  },
  bird_dog: {
    en: {
      steps: [
        'Kneel on all fours with a flat back.',
        'Slide one foot back and the opposite hand forwards.',
        'Lift both until they are level with your back and hold for three seconds.',
        'Bring them in slowly and change sides.',
      ],
      tips: [
        'Imagine a cup of tea on your lower back.',
        'Length matters more than height: reach with heel and fingertips.',
      ],
    },
    de: {
      steps: [
        'Geh mit geradem Rücken in den Vierfüßlerstand.',
        'Schieb einen Fuß nach hinten und die gegenüberliegende Hand nach vorn.',
        'Heb beide auf Rückenhöhe und halt drei Sekunden.',
        'Hol sie langsam zurück und wechsle die Seite.',
      ],
      tips: [
        'Stell dir eine Tasse Tee auf dem unteren Rücken vor.',
        'Länge zählt mehr als Höhe: Streck dich über Ferse und Fingerspitzen.',
      ],
    },
  },
  shoulder_taps: {
    en: {
      steps: [
        'Start in a push-up position with your hands under your shoulders and your feet wider than your hips.',
        'Tighten belly and glutes and shift your weight a little onto one hand.',
        'Tap the free hand to the opposite shoulder and put it down without a sound.',
        'Change sides without letting your hips rock.',
      ],
      tips: [
        'Hips that tip mean that you’re too fast or too narrow: slow down and widen your feet.',
        'Too hard? Put your hands on a bench.',
      ],
    },
    de: {
      steps: [
        'Beginn im Liegestütz, die Hände unter den Schultern, die Füße weiter als hüftbreit.',
        'Spann Bauch und Gesäß an und verlagere das Gewicht etwas auf eine Hand.',
        'Tipp mit der freien Hand an die andere Schulter und setz sie lautlos wieder ab.',
        'Wechsle die Seite, ohne dass die Hüfte schaukelt.',
      ],
      tips: [
        'Kippt die Hüfte, bist du zu schnell oder stehst zu eng: Mach langsamer und stell die Füße weiter.',
        'Zu schwer? Stell die Hände auf eine Bank.',
      ],
    },
  },
  spiderman: {
    en: {
      steps: [
        'Rest on your forearms, elbows under your shoulders, and make your body straight.',
        'Lift one foot and bring the knee round the outside to your elbow.',
        'Look at it on the way and keep your hips at their height.',
        'Put the foot back slowly and change sides.',
      ],
      tips: [
        'If your bottom rises, the knee has come too far: a shorter path with a still back is worth more.',
        'Breathe out as the knee comes, and you won’t hold your breath.',
      ],
    },
    de: {
      steps: [
        'Stütz dich auf die Unterarme, die Ellbogen unter den Schultern, und mach den Körper gerade.',
        'Heb einen Fuß und führ das Knie außen herum zum Ellbogen.',
        'Schau ihm entgegen und halt die Hüfte auf ihrer Höhe.',
        'Setz den Fuß langsam zurück und wechsle die Seite.',
      ],
      tips: [
        'Steigt das Gesäß, war der Weg zu weit: Ein kürzerer mit ruhigem Rücken ist mehr wert.',
        'Atme aus, wenn das Knie kommt, dann hältst du die Luft nicht an.',
      ],
    },
  },
  hollow_rock: {
    en: {
      steps: [
        'Lie on your back, press your lower back down and lift shoulders, arms and straight legs into the hollow hold.',
        'Rock towards your shoulder blades and back towards your hips.',
        'Let the whole body tip like a bowl: the angle between trunk and legs stays the same.',
        'Stop as soon as your lower back loses its round shape.',
      ],
      tips: [
        'If you swing with your legs or arms, the shape is lost: rock less far.',
        'Hold the hollow hold for thirty seconds first. Bent knees or arms by your sides make both easier.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, drück den unteren Rücken nach unten und heb Schultern, Arme und gestreckte Beine in den Hollow Hold.',
        'Schaukle zu den Schulterblättern und zurück zum Becken.',
        'Lass den ganzen Körper kippen wie eine Schale: Der Winkel zwischen Rumpf und Beinen bleibt gleich.',
        'Hör auf, sobald der untere Rücken seine Rundung verliert.',
      ],
      tips: [
        'Holst du mit Beinen oder Armen Schwung, geht die Form verloren: Schaukle weniger weit.',
        'Halt zuerst dreißig Sekunden Hollow Hold. Gebeugte Knie oder Arme am Körper machen beides leichter.',
      ],
    },
  },
  ab_wheel_rollout: {
    en: {
      steps: [
        'Kneel on a mat with the wheel below your shoulders.',
        'Round your back slightly and tighten your glutes.',
        'Roll forwards, hips and arms together.',
        'Pull the wheel back with your belly before your lower back gives way.',
      ],
      tips: [
        'Roll towards a wall: it stops you at a distance you can manage.',
        'Five good ones are a full set in the beginning.',
      ],
    },
    de: {
      steps: [
        'Knie dich auf eine Matte, das Rad steht unter den Schultern.',
        'Mach den Rücken leicht rund und spann das Gesäß an.',
        'Roll nach vorn, Hüfte und Arme bewegen sich gemeinsam.',
        'Zieh das Rad mit dem Bauch zurück, bevor der untere Rücken nachgibt.',
      ],
      tips: [
        'Roll auf eine Wand zu: Sie stoppt dich an einer Stelle, die du schaffst.',
        'Fünf gute sind am Anfang ein ganzer Satz.',
      ],
    },
  },
  dragon_flag: {
    en: {
      steps: [
        'Lie on a heavy bench that can’t tip and hold on to it behind your head, elbows close to your ears.',
        'Draw your knees in, roll your hips up and stretch your legs to the ceiling. You rest on your shoulder blades, not on your neck.',
        'Squeeze your glutes and make one straight line from your shoulders to your toes.',
        'Lower this line slowly until just above the bench.',
        'Come back up in one piece, or bend your knees and roll up again.',
      ],
      tips: [
        'When your hips bend or your back arches, the repetition is over: pull your knees in and put your bottom down.',
        'Start with the way down only, three to five times. If your neck feels pressure, stop.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf eine schwere Bank, die nicht kippen kann, und halt dich hinter dem Kopf an ihr fest, die Ellbogen nah an den Ohren.',
        'Zieh die Knie an, roll die Hüfte hoch und streck die Beine zur Decke. Du liegst auf den Schulterblättern, nicht auf dem Nacken.',
        'Spann das Gesäß an und bilde eine gerade Linie von den Schultern bis zu den Zehen.',
        'Senk diese Linie langsam bis knapp über die Bank.',
        'Komm in einem Stück wieder hoch, oder beug die Knie und roll dich neu auf.',
      ],
      tips: [
        'Knickt die Hüfte ein oder wird der Rücken hohl, ist die Wiederholung vorbei: Zieh die Knie an und setz das Gesäß ab.',
        'Beginn nur mit dem Weg nach unten, drei- bis fünfmal. Spürst du Druck im Nacken, hör auf.',
      ],
    },
  },
  dragonfly: {
    en: {
      steps: [
        'Lie on a heavy bench that can’t tip and hold on to it behind your head.',
        'Draw your knees to your chest and roll up until you rest on your shoulder blades, not on your neck.',
        'Keep ribs and pelvis locked together and lower your body with bent knees.',
        'Stretch your legs only as far as your back stays straight.',
        'Draw your knees in again and roll back up.',
      ],
      tips: [
        'Here the knees may bend. Once they stay straight all the way down and up, it’s the dragon flag.',
        'If your back arches, pull your knees in at once and put your bottom down.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf eine schwere Bank, die nicht kippen kann, und halt dich hinter dem Kopf an ihr fest.',
        'Zieh die Knie zur Brust und roll dich hoch, bis du auf den Schulterblättern liegst, nicht auf dem Nacken.',
        'Halt Rippen und Becken fest verbunden und senk den Körper mit gebeugten Knien.',
        'Streck die Beine nur so weit, wie der Rücken gerade bleibt.',
        'Zieh die Knie wieder an und roll dich zurück nach oben.',
      ],
      tips: [
        'Hier dürfen sich die Knie beugen. Bleiben sie den ganzen Weg hinunter und hinauf gestreckt, ist es die Dragon Flag.',
        'Wird der Rücken hohl, zieh sofort die Knie an und setz das Gesäß ab.',
      ],
    },
  },
  cable_core_pallof_press: {
    en: {
      steps: [
        'Set the pulley to chest height, stand side-on to it and take the handle to your breastbone with both hands.',
        'Step away until the cable pulls, feet at shoulder width and knees soft.',
        'Breathe out and press your hands straight forwards.',
        'Hold for two seconds, bring them back slowly and change sides after the set.',
      ],
      tips: [
        'If your hands drift towards the pulley, take less weight: they stay in front of your breastbone.',
        'The further you reach, the harder it gets. Hips and shoulders keep facing forwards.',
      ],
    },
    de: {
      steps: [
        'Stell die Umlenkrolle auf Brusthöhe, steh seitlich zu ihr und nimm den Griff mit beiden Händen ans Brustbein.',
        'Geh zur Seite, bis das Kabel zieht, die Füße schulterbreit, die Knie weich.',
        'Atme aus und drück die Hände gerade nach vorn.',
        'Halt zwei Sekunden, hol sie langsam zurück und wechsle nach dem Satz die Seite.',
      ],
      tips: [
        'Wandern die Hände zur Rolle, nimm weniger Gewicht: Sie bleiben vor dem Brustbein.',
        'Je weiter du dich streckst, desto schwerer wird es. Hüfte und Schultern zeigen weiter nach vorn.',
      ],
    },
  },
}
