/*
 * Holds written coaching text for pressing, fly, push-up and dip exercises as one constant object,
 * with no logic of its own. A lookup goes from exercise key to language, en or de, and then to two
 * lists: steps, which run in order from set-up through the movement, and tips, which stand apart
 * from that sequence. The two languages are parallel versions of the same instructions, so a
 * change to an angle, count or hand position in one has to be made in the other. The imported type
 * is used only as an annotation, so the compiler checks the shape while the running code just
 * reads plain strings.
 */
import type { Guides } from './guide'

/**
 * Keys are flat strings: 'handstand_push_up.freestanding_parallettes' is quoted because of its dot
 * and is read with brackets, not as a path into handstand_push_up. It carries its full text and
 * takes nothing from that entry. Each language block has four steps and two tips, and position
 * matters: bench_press.en.steps[2] lowers the bar and steps[3] presses it, matching the same
 * indexes in de. Some texts lean on other exercises, so keep them consistent: the incline tip of a
 * fifth less turns 100 kg flat into about 80 kg. Apostrophes inside the texts are typographic,
 * since a straight one would end the single-quoted string.
 */
export const chestGuides: Guides = {
  bench_press: {
    en: {
      steps: [
        'Lie with your eyes under the bar, pull your shoulder blades together and plant your feet.',
        'Grip a little wider than your shoulders, thumbs around the bar, and lift it over your shoulders.',
        'Lower it to your lower chest with your elbows at about 45 to 60 degrees from your body.',
        'Touch lightly, then press up and slightly back until your arms are straight.',
      ],
      tips: [
        'Your bottom stays on the bench and your wrists stay above your elbows.',
        'Train heavy sets with safety pins or someone who can take the bar.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit den Augen unter die Stange, zieh die Schulterblätter zusammen und stell die Füße fest auf.',
        'Greif etwas breiter als schulterbreit, Daumen um die Stange, und heb sie über die Schultern.',
        'Senk sie zur unteren Brust, die Ellbogen etwa 45 bis 60 Grad vom Körper entfernt.',
        'Berühr die Brust leicht, drück dann nach oben und ein wenig zurück, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Das Gesäß bleibt auf der Bank, die Handgelenke bleiben über den Ellbogen.',
        'Schwere Sätze gehören zwischen Sicherheitsablagen oder zu jemandem, der die Stange abnehmen kann.',
      ],
    },
  },
  incline_bench_press: {
    en: {
      steps: [
        'Raise the backrest to about 30 degrees and sit back with your shoulder blades tight.',
        'Unrack the bar and hold it straight above your collarbones.',
        'Lower it to the upper chest with your forearms upright.',
        'Press straight up without lifting your hips.',
      ],
      tips: [
        'Steeper than 45 degrees and your shoulders take over.',
        'Plan about a fifth less than on the flat bench.',
      ],
    },
    de: {
      steps: [
        'Stell die Lehne auf etwa 30 Grad und setz dich mit festen Schulterblättern zurück.',
        'Heb die Stange heraus und halt sie senkrecht über den Schlüsselbeinen.',
        'Senk sie zur oberen Brust, die Unterarme bleiben senkrecht.',
        'Drück gerade nach oben, ohne die Hüfte anzuheben.',
      ],
      tips: [
        'Steiler als 45 Grad übernehmen die Schultern.',
        'Plan etwa ein Fünftel weniger ein als auf der Flachbank.',
      ],
    },
  },
  close_grip_bench_press: {
    en: {
      steps: [
        'Lie down as for the bench press and grip the bar at shoulder width.',
        'Lift it out and tuck your elbows towards your ribs.',
        'Lower the bar to the bottom end of your breastbone.',
        'Press up and finish by straightening your elbows completely.',
      ],
      tips: [
        'Hands closer than shoulder width only bend your wrists.',
        'Stop a repetition before failure: the triceps gives out without warning.',
      ],
    },
    de: {
      steps: [
        'Leg dich hin wie beim Bankdrücken und greif die Stange schulterbreit.',
        'Heb sie heraus und führ die Ellbogen an die Rippen.',
        'Senk die Stange zum unteren Ende des Brustbeins.',
        'Drück hoch und streck am Ende die Ellbogen ganz durch.',
      ],
      tips: [
        'Enger als schulterbreit knicken nur die Handgelenke ab.',
        'Hör eine Wiederholung vor dem Ende auf: Der Trizeps versagt ohne Vorwarnung.',
      ],
    },
  },
  dumbbell_bench_press: {
    en: {
      steps: [
        'Sit down with the dumbbells on your thighs and use your knees to help them up as you lie back.',
        'Hold them above your chest with your palms facing your feet.',
        'Lower them beside your chest until you feel a stretch, forearms upright.',
        'Press up in a slight arc and stop before the weights touch.',
      ],
      tips: [
        'Turn your palms half inwards if your shoulders prefer it.',
        'After the last repetition bring your knees up and let the weights pull you into sitting.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit den Hanteln auf den Oberschenkeln hin und hilf mit den Knien nach, während du dich zurücklegst.',
        'Halt sie über der Brust, die Handflächen zeigen zu den Füßen.',
        'Senk sie neben die Brust, bis du eine Dehnung spürst. Die Unterarme bleiben senkrecht.',
        'Drück sie in einem leichten Bogen hoch und stopp, bevor sie sich berühren.',
      ],
      tips: [
        'Dreh die Handflächen halb nach innen, wenn das deinen Schultern lieber ist.',
        'Zieh nach der letzten Wiederholung die Knie an und lass dich von den Gewichten aufrichten.',
      ],
    },
  },
  incline_bench_press_dumbbell: {
    en: {
      steps: [
        'Set the bench to about 30 degrees and kick the dumbbells up to your shoulders one at a time.',
        'Pull your shoulder blades back and start with straight arms above your collarbones.',
        'Lower the weights beside your upper chest, elbows slightly below the bench.',
        'Press them up and a little towards each other.',
      ],
      tips: [
        'Keep your ribs down: an arched back turns the incline into a flat press.',
        'Move up in the smallest steps the rack offers.',
      ],
    },
    de: {
      steps: [
        'Stell die Bank auf etwa 30 Grad und bring die Hanteln einzeln mit dem Knie zur Schulter.',
        'Zieh die Schulterblätter zurück und beginn mit gestreckten Armen über den Schlüsselbeinen.',
        'Senk die Gewichte neben die obere Brust, die Ellbogen kommen etwas unter die Bank.',
        'Drück sie hoch und ein wenig zueinander.',
      ],
      tips: [
        'Die Rippen bleiben unten: Ein Hohlkreuz macht aus der Schräge wieder eine Flachbank.',
        'Steigere dich in den kleinsten Schritten, die das Regal hergibt.',
      ],
    },
  },
  smith_machine_bench_press: {
    en: {
      steps: [
        'Place the bench so that the bar meets your lower chest, and set the stops a finger’s width above it.',
        'Lie down, grip wider than your shoulders and turn the bar free.',
        'Lower it under control, with elbows below the bar.',
        'Press up and hook the bar in at the end of the set.',
      ],
      tips: [
        'As the path is fixed, your body has to fit: move the bench, not your shoulders.',
        'Good for the last sets of the day, when your stabilisers are already tired.',
      ],
    },
    de: {
      steps: [
        'Stell die Bank so, dass die Stange auf die untere Brust trifft, und die Anschläge einen Finger breit darüber.',
        'Leg dich hin, greif breiter als schulterbreit und dreh die Stange frei.',
        'Senk sie kontrolliert, die Ellbogen bleiben unter der Stange.',
        'Drück sie hoch und häng sie am Ende des Satzes ein.',
      ],
      tips: [
        'Die Bahn ist fest, also muss dein Körper passen: Verschieb die Bank, nicht die Schultern.',
        'Gut für die letzten Sätze des Tages, wenn die stabilisierenden Muskeln schon müde sind.',
      ],
    },
  },
  chest_press_machine: {
    en: {
      steps: [
        'Choose a seat height that puts the handles level with the middle of your chest.',
        'Sit with your back and head on the pad and your feet flat.',
        'Press the handles forwards until your arms are nearly straight.',
        'Bring them back slowly until your hands are beside your chest.',
      ],
      tips: [
        'Use the foot lever, if there is one, to start from a comfortable position.',
        'Shoulders creeping up to your ears mean too much weight.',
      ],
    },
    de: {
      steps: [
        'Wähl eine Sitzhöhe, bei der die Griffe auf Höhe der Brustmitte sind.',
        'Setz dich mit Rücken und Kopf ans Polster, die Füße stehen flach.',
        'Drück die Griffe nach vorn, bis die Arme fast gestreckt sind.',
        'Führ sie langsam zurück, bis die Hände neben der Brust sind.',
      ],
      tips: [
        'Gibt es einen Fußhebel, starte damit aus einer bequemen Position.',
        'Wandern die Schultern zu den Ohren, ist es zu viel Gewicht.',
      ],
    },
  },
  chest_fly: {
    en: {
      steps: [
        'Lie on a flat bench with two light dumbbells above your chest, palms facing each other.',
        'Bend your elbows slightly and keep that angle from now on.',
        'Open your arms until your hands are level with your chest.',
        'Bring them together again as if hugging a thick tree.',
      ],
      tips: [
        'If your elbows bend more on the way up, it has become a press: go lighter.',
        'Stop the descent where the stretch is pleasant, not where the joint pulls.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit zwei leichten Kurzhanteln auf eine Flachbank, sie sind über der Brust, die Handflächen zeigen zueinander.',
        'Beug die Ellbogen leicht und behalt diesen Winkel von jetzt an bei.',
        'Öffne die Arme, bis die Hände auf Höhe der Brust sind.',
        'Führ sie wieder zusammen, als würdest du einen dicken Baum umarmen.',
      ],
      tips: [
        'Beugen sich die Ellbogen beim Heben stärker, ist es ein Drücken geworden: Nimm weniger Gewicht.',
        'Stopp dort, wo die Dehnung angenehm ist, nicht dort, wo das Gelenk zieht.',
      ],
    },
  },
  butterfly_pec_deck: {
    en: {
      steps: [
        'Set the seat so that your upper arms are level when you hold the handles.',
        'Sit tall with your shoulder blades against the pad.',
        'Bring the handles together in front of your chest and squeeze for a second.',
        'Let them swing back slowly until your arms are just in line with your body.',
      ],
      tips: [
        'Lead with your elbows and keep your grip loose.',
        'Limit the start position at the lever if your shoulders feel stretched.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass deine Oberarme waagerecht sind, wenn du die Griffe hältst.',
        'Sitz aufrecht, die Schulterblätter liegen am Polster.',
        'Führ die Griffe vor der Brust zusammen und spann eine Sekunde an.',
        'Lass sie langsam zurück, bis die Arme gerade in einer Linie mit dem Körper sind.',
      ],
      tips: [
        'Führ mit den Ellbogen und greif locker.',
        'Begrenz die Startposition am Hebel, wenn es in den Schultern zieht.',
      ],
    },
  },
  cable_fly_crossovers: {
    en: {
      steps: [
        'Set both pulleys above head height, take the handles and step forwards into a short stride.',
        'Lean slightly forwards with your elbows softly bent.',
        'Draw your hands down and together until they meet in front of your hips.',
        'Open your arms again slowly until you feel your chest stretch.',
      ],
      tips: [
        'Cross your hands alternately for a little extra contraction.',
        'If the cables pull you backwards, take less weight or a longer stride.',
      ],
    },
    de: {
      steps: [
        'Stell beide Umlenkrollen über Kopfhöhe, nimm die Griffe und mach einen kurzen Schritt nach vorn.',
        'Neig dich leicht vor, die Ellbogen sind weich gebeugt.',
        'Zieh die Hände nach unten zusammen, bis sie sich vor der Hüfte treffen.',
        'Öffne die Arme langsam, bis du die Dehnung in der Brust spürst.',
      ],
      tips: [
        'Kreuz die Hände abwechselnd für etwas mehr Anspannung.',
        'Ziehen dich die Kabel nach hinten, nimm weniger Gewicht oder einen längeren Schritt.',
      ],
    },
  },
  suspension_chest_fly: {
    en: {
      steps: [
        'Face away from the anchor, hold the handles in front of your chest and lean forwards like a plank.',
        'Bend your elbows slightly and lock that angle.',
        'Let your arms open to the sides while your whole body sinks.',
        'Bring your hands together to lift yourself back up.',
      ],
      tips: [
        'The more upright you stand, the easier it gets: find the angle at which ten are possible.',
        'Tighten your glutes, or your hips will sag first.',
      ],
    },
    de: {
      steps: [
        'Dreh der Aufhängung den Rücken zu, halt die Griffe vor der Brust und lehn dich wie ein Brett nach vorn.',
        'Beug die Ellbogen leicht und behalt den Winkel bei.',
        'Lass die Arme zur Seite aufgehen, während der ganze Körper sinkt.',
        'Führ die Hände zusammen und heb dich so wieder hoch.',
      ],
      tips: [
        'Je aufrechter du stehst, desto leichter wird es: Such den Winkel, in dem zehn möglich sind.',
        'Spann das Gesäß an, sonst hängt zuerst die Hüfte durch.',
      ],
    },
  },
  push_up: {
    en: {
      steps: [
        'Place your hands under your shoulders and stretch your legs back onto your toes.',
        'Tighten your belly and glutes, so that you form one line from head to heels.',
        'Lower your chest to a fist’s height above the floor, elbows pointing back at an angle.',
        'Push the floor away until your arms are straight.',
      ],
      tips: [
        'Screw your hands outwards into the floor to steady your shoulders.',
        'When your hips drop, finish the set on your knees or with your hands on a bench.',
      ],
    },
    de: {
      steps: [
        'Setz die Hände unter die Schultern und streck die Beine nach hinten auf die Zehen.',
        'Spann Bauch und Gesäß an, sodass vom Kopf bis zu den Fersen eine Linie entsteht.',
        'Senk die Brust bis eine Faust hoch über den Boden, die Ellbogen zeigen schräg nach hinten.',
        'Drück den Boden weg, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Schraub die Hände nach außen in den Boden, das stabilisiert die Schultern.',
        'Sinkt die Hüfte ab, mach den Satz auf den Knien fertig oder mit den Händen auf einer Bank.',
      ],
    },
  },
  kneeling_push_up: {
    en: {
      steps: [
        'Kneel on a mat and walk your hands forwards until your body is straight from head to knees.',
        'Put your hands slightly wider than your shoulders.',
        'Lower chest and hips together towards the floor.',
        'Push up without leaving your hips behind.',
      ],
      tips: [
        'Rest on the soft part just above your kneecaps.',
        'From three sets of twelve you can begin each set with one or two full push-ups.',
      ],
    },
    de: {
      steps: [
        'Knie dich auf eine Matte und geh mit den Händen nach vorn, bis du vom Kopf bis zu den Knien gerade bist.',
        'Setz die Hände etwas breiter als die Schultern auf.',
        'Senk Brust und Hüfte gemeinsam zum Boden.',
        'Drück dich hoch, ohne dass die Hüfte zurückbleibt.',
      ],
      tips: [
        'Stütz dich auf die weiche Stelle knapp über den Kniescheiben.',
        'Ab drei Sätzen mit zwölf kannst du jeden Satz mit ein, zwei ganzen Liegestützen beginnen.',
      ],
    },
  },
  incline_push_ups: {
    en: {
      steps: [
        'Put your hands on the edge of something that can’t slide, at shoulder width.',
        'Walk your feet back until your body is straight.',
        'Bring your chest to the edge between your hands.',
        'Press yourself away until your elbows are straight.',
      ],
      tips: [
        'Table, chair, step, floor: go one height lower when fifteen feel smooth.',
        'Touch the edge with your breastbone, not with your throat.',
      ],
    },
    de: {
      steps: [
        'Setz die Hände schulterbreit auf eine Kante, die nicht wegrutschen kann.',
        'Geh mit den Füßen zurück, bis der Körper gerade ist.',
        'Bring die Brust zwischen den Händen an die Kante.',
        'Drück dich weg, bis die Ellbogen gestreckt sind.',
      ],
      tips: [
        'Tisch, Stuhl, Stufe, Boden: Geh eine Höhe tiefer, wenn fünfzehn flüssig gehen.',
        'Das Brustbein berührt die Kante, nicht der Hals.',
      ],
    },
  },
  pike_push_up: {
    en: {
      steps: [
        'Start in a push-up position and walk your feet forwards until your hips are high.',
        'Look at your feet and keep your legs as straight as your hamstrings allow.',
        'Bend your elbows and lower the top of your head to the floor ahead of your hands.',
        'Press back up until your ears are between your arms.',
      ],
      tips: [
        'Put your feet on a box when ten are easy: more of your weight lands on your shoulders.',
        'Elbows point back, not out.',
      ],
    },
    de: {
      steps: [
        'Beginn im Liegestütz und geh mit den Füßen nach vorn, bis die Hüfte hoch steht.',
        'Schau zu den Füßen, die Beine sind so gestreckt, wie es die Beinrückseite zulässt.',
        'Beug die Ellbogen und senk den Scheitel vor den Händen zum Boden.',
        'Drück dich hoch, bis die Ohren zwischen den Armen sind.',
      ],
      tips: [
        'Stell die Füße auf eine Box, wenn zehn leicht gehen: Dann tragen die Schultern mehr.',
        'Die Ellbogen zeigen nach hinten, nicht zur Seite.',
      ],
    },
  },
  handstand_push_up: {
    en: {
      steps: [
        'Put your hands a hand’s length from a wall at shoulder width and kick up until your heels touch it.',
        'Press yourself tall, ribs in and glutes tight.',
        'Lower your head slowly to a mat a little in front of your hands.',
        'Push straight up until your elbows lock.',
      ],
      tips: [
        'Begin with the way down only and roll or step out of it.',
        'Stack mats under your head and take one away every week or two.',
      ],
    },
    de: {
      steps: [
        'Setz die Hände schulterbreit eine Handlänge vor die Wand und schwing dich hoch, bis die Fersen sie berühren.',
        'Mach dich lang, Rippen rein und Gesäß fest.',
        'Senk den Kopf langsam auf eine Matte etwas vor den Händen.',
        'Drück dich gerade hoch, bis die Ellbogen gestreckt sind.',
      ],
      tips: [
        'Beginn nur mit dem Weg nach unten und roll oder steig dann heraus.',
        'Leg Matten unter den Kopf und nimm alle ein, zwei Wochen eine weg.',
      ],
    },
  },
  'handstand_push_up.freestanding_parallettes': {
    en: {
      steps: [
        'Set the bars at shoulder width with clear space all around and kick up into a steady handstand.',
        'Lean your shoulders slightly forwards as you bend your elbows.',
        'Sink until your head passes below your hands, with your body in one line.',
        'Press up and bring your shoulders back over the grips.',
      ],
      tips: [
        'Hold a free handstand for thirty seconds before you try the first one.',
        'Know your way out: turn to one side and step down.',
      ],
    },
    de: {
      steps: [
        'Stell die Griffe schulterbreit auf, sorg ringsum für Platz und schwing dich in einen ruhigen Handstand.',
        'Schieb die Schultern leicht nach vorn, während du die Ellbogen beugst.',
        'Sink, bis der Kopf unter Handhöhe kommt, der Körper bleibt eine Linie.',
        'Drück dich hoch und bring die Schultern zurück über die Griffe.',
      ],
      tips: [
        'Halt erst dreißig Sekunden freien Handstand, bevor du den ersten Versuch machst.',
        'Kenn deinen Ausstieg: Dreh dich zur Seite und steig ab.',
      ],
    },
  },
  dip: {
    en: {
      steps: [
        'Jump up onto the bars, lock your elbows and push your shoulders down.',
        'Lean your chest forwards a little and cross your feet behind you.',
        'Bend your elbows until your upper arms are level with the bars.',
        'Press up to straight arms without shrugging.',
      ],
      tips: [
        'If the front of your shoulder pinches, stay a few centimetres higher.',
        'Two steady seconds down keep you from swinging.',
      ],
    },
    de: {
      steps: [
        'Spring in den Stütz, streck die Ellbogen und drück die Schultern nach unten.',
        'Neig die Brust etwas vor und überkreuz die Füße hinter dir.',
        'Beug die Ellbogen, bis die Oberarme auf Höhe der Holme sind.',
        'Drück dich zum gestreckten Arm hoch, ohne die Schultern hochzuziehen.',
      ],
      tips: [
        'Zwickt es vorn in der Schulter, bleib ein paar Zentimeter höher.',
        'Zwei ruhige Sekunden abwärts verhindern das Schwingen.',
      ],
    },
  },
  triceps_dip: {
    en: {
      steps: [
        'Support yourself on straight arms with your body upright and your legs hanging.',
        'Keep your elbows close and bend them backwards.',
        'Go down until they form a right angle.',
        'Straighten your arms completely and pause for a moment.',
      ],
      tips: [
        'Look ahead, not down: your chest follows your eyes.',
        'Choose the narrower end of the bars if they aren’t parallel.',
      ],
    },
    de: {
      steps: [
        'Stütz dich auf gestreckte Arme, der Körper ist aufrecht und die Beine hängen.',
        'Halt die Ellbogen eng und beug sie nach hinten.',
        'Geh hinunter, bis sie einen rechten Winkel bilden.',
        'Streck die Arme ganz durch und warte kurz.',
      ],
      tips: [
        'Schau nach vorn, nicht nach unten: Die Brust folgt dem Blick.',
        'Laufen die Holme auseinander, nimm das schmalere Ende.',
      ],
    },
  },
  ring_dip: {
    en: {
      steps: [
        'Hang the rings at shoulder width and jump into a support with your arms against your sides.',
        'Turn the rings out slightly and wait until they stop shaking.',
        'Lower yourself with the rings close to your armpits.',
        'Press up and turn your palms out again at the top.',
      ],
      tips: [
        'Master a thirty-second support hold before the first dip.',
        'Let the straps touch your arms: that steadies you.',
      ],
    },
    de: {
      steps: [
        'Häng die Ringe schulterbreit auf und spring in den Stütz, die Arme liegen am Körper an.',
        'Dreh die Ringe leicht nach außen und warte, bis sie ruhig sind.',
        'Senk dich ab, die Ringe bleiben nah an den Achseln.',
        'Drück dich hoch und dreh die Handflächen oben wieder nach außen.',
      ],
      tips: [
        'Halt den Stütz erst dreißig Sekunden, bevor du den ersten Dip machst.',
        'Lass die Bänder an den Armen anliegen, das gibt Ruhe.',
      ],
    },
  },
  bench_dips: {
    en: {
      steps: [
        'Sit on the edge of a bench, grip it beside your hips and slide forwards off it.',
        'Bend your knees to make it easier, or stretch your legs to make it harder.',
        'Lower your hips close to the bench until your elbows are bent at right angles.',
        'Push up until your arms are straight.',
      ],
      tips: [
        'Pull your shoulders back and down before you bend your arms.',
        'If your shoulders don’t like the position, do narrow push-ups instead.',
      ],
    },
    de: {
      steps: [
        'Setz dich auf die Bankkante, greif neben die Hüfte und rutsch nach vorn hinunter.',
        'Beug die Knie, dann ist es leichter, oder streck die Beine, dann wird es schwerer.',
        'Senk die Hüfte dicht an der Bank, bis die Ellbogen im rechten Winkel sind.',
        'Drück dich hoch, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Zieh die Schultern nach hinten und unten, bevor du die Arme beugst.',
        'Mögen deine Schultern die Haltung nicht, mach stattdessen enge Liegestütze.',
      ],
    },
  },
  floor_press_dumbbell: {
    en: {
      steps: [
        'Lie on the floor with your knees bent and the dumbbells beside your chest.',
        'Press them up until your arms are straight above your shoulders.',
        'Lower them until your upper arms rest on the floor, and pause for a second.',
        'Press again without bouncing off your elbows.',
      ],
      tips: [
        'Keep your elbows at 45 degrees from your body.',
        'Roll onto your side with one dumbbell at a time to get up.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit gebeugten Knien auf den Boden, die Hanteln sind neben der Brust.',
        'Drück sie hoch, bis die Arme über den Schultern gestreckt sind.',
        'Senk sie, bis die Oberarme auf dem Boden liegen, und warte eine Sekunde.',
        'Drück wieder, ohne mit den Ellbogen abzufedern.',
      ],
      tips: [
        'Halt die Ellbogen im Winkel von 45 Grad zum Körper.',
        'Leg zum Aufstehen eine Hantel nach der anderen seitlich ab.',
      ],
    },
  },
}
