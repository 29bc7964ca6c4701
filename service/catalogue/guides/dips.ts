/*
 * Holds the written coaching for dip exercises as plain data: one object literal, built once when
 * the module loads, with no functions or lookups of its own. A reader goes from exercise key to
 * language (`en` or `de`) and then to `steps`, the movement in order, or `tips`, the cues and
 * safety advice around it. Both languages are written out in full beside each other, so nothing is
 * translated or filled in at run time. The import is type-only and disappears on compilation,
 * leaving the module with no runtime dependency on `./guide`. Every importer shares the same
 * object, so editing an array in place would change the text for later readers too.
 */
import type { Guides } from './guide'

/**
 * Keys are the lookup handles, so renaming one breaks any lookup by the old string. Array order
 * carries meaning: each entry has four steps from set-up to the finish of the repetition, and `de`
 * matches `en` item by item, so `ring_dip` has 4 steps and 3 tips in both. Change the two
 * together. Chest variants lean forwards until the shoulders are level with the elbows; triceps
 * variants stay upright and stop at a right angle, so their texts aren't interchangeable. Numbers
 * are localised by hand ("2.5 kilos", "2,5 Kilo"). English apostrophes are typographic; a straight
 * one would end the single-quoted string.
 */
export const dipGuides: Guides = {
  dip: {
    en: {
      steps: [
        'Jump up onto the bars, lock your elbows and push your shoulders down.',
        'Lean your chest forwards a little and let your feet hang behind you.',
        'Bend your elbows until your upper arms are almost level.',
        'Press up to straight arms without shrugging.',
      ],
      tips: [
        'If the front of your shoulder pinches, stay a few centimetres higher.',
        'Two steady seconds down keep you from swinging.',
        'Stuck at the bottom? Put your feet on the floor or a box instead of hanging in your shoulders.',
      ],
    },
    de: {
      steps: [
        'Spring in den Stütz, streck die Ellbogen und drück die Schultern nach unten.',
        'Neig die Brust etwas vor und lass die Füße hinter dir hängen.',
        'Beug die Ellbogen, bis die Oberarme fast waagerecht sind.',
        'Drück dich zum gestreckten Arm hoch, ohne die Schultern hochzuziehen.',
      ],
      tips: [
        'Zwickt es vorn in der Schulter, bleib ein paar Zentimeter höher.',
        'Zwei ruhige Sekunden abwärts verhindern das Schwingen.',
        'Bleibst du unten stecken, stell die Füße auf den Boden oder eine Box, statt in den Schultern zu hängen.',
      ],
    },
  },
  chest_dip_weighted: {
    en: {
      steps: [
        'Hang a plate from a dip belt and put a low box slightly behind you, so that your feet can reach it from the lowest point.',
        'Step up into the support, lock your elbows and let the plate come to rest.',
        'Lean your chest forwards and bend your elbows until your shoulders are level with them.',
        'Press up without swinging, and step onto the box after the last one.',
      ],
      tips: [
        'Deeper isn’t better: with weight, the front of your shoulder takes the extra centimetres.',
        'If you get stuck, stand on the box; don’t drop into your shoulders.',
        'Fifteen clean dips without weight come first.',
      ],
    },
    de: {
      steps: [
        'Häng eine Scheibe an den Dip-Gürtel und stell eine niedrige Box etwas hinter dich, sodass deine Füße sie auch vom tiefsten Punkt erreichen.',
        'Steig in den Stütz, streck die Ellbogen und lass die Scheibe zur Ruhe kommen.',
        'Neig die Brust vor und beug die Ellbogen, bis die Schultern auf ihrer Höhe sind.',
        'Drück dich ohne Schwung hoch und steig nach der letzten Wiederholung auf die Box.',
      ],
      tips: [
        'Tiefer ist nicht besser: Mit Gewicht bezahlt die vordere Schulter jeden Zentimeter mehr.',
        'Bleibst du stecken, stell dich auf die Box, statt in die Schultern zu fallen.',
        'Zuerst kommen fünfzehn saubere Dips ohne Gewicht.',
      ],
    },
  },
  chest_dip_assisted: {
    en: {
      steps: [
        'Choose the help: on the machine more counterweight makes it easier. A band hangs across both handles.',
        'Take the handles, straighten your arms, then put your knees on the pad or in the band.',
        'Lean your chest forwards and bend your elbows until your shoulders are level with them.',
        'Press up while keeping the lean.',
      ],
      tips: [
        'If you come upright on the way up, the triceps takes over: look at the floor ahead of you.',
        'Get off one leg at a time with your arms straight; pad and band shoot up when your weight is gone.',
      ],
    },
    de: {
      steps: [
        'Wähl die Hilfe: An der Maschine macht mehr Gegengewicht es leichter. Ein Band hängt quer über beiden Griffen.',
        'Fass die Griffe, streck die Arme, dann kommen die Knie aufs Polster oder ins Band.',
        'Neig die Brust vor und beug die Ellbogen, bis die Schultern auf ihrer Höhe sind.',
        'Drück dich hoch und bleib dabei vorgeneigt.',
      ],
      tips: [
        'Richtest du dich beim Hochdrücken auf, übernimmt der Trizeps: Schau schräg vor dir auf den Boden.',
        'Steig mit gestreckten Armen ab, ein Bein nach dem anderen; ohne dein Gewicht schnellen Polster und Band hoch.',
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
        'Hang the rings low enough for your feet to reach the floor when your arms give in.',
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
        'Häng die Ringe so tief, dass die Füße den Boden erreichen, wenn die Arme nachgeben.',
      ],
    },
  },
  triceps_dip: {
    en: {
      steps: [
        'Support yourself on straight arms with your body upright and your legs hanging.',
        'Keep your elbows close and bend them backwards; your chest comes forwards no more than balance needs.',
        'Go down until your elbows form a right angle.',
        'Straighten your arms completely and pause for a moment.',
      ],
      tips: [
        'Look ahead, not down: your chest follows your eyes.',
        'Choose the narrower end of the bars if they aren’t parallel.',
        'On high bars put a box below you: a repetition that stalls ends there.',
      ],
    },
    de: {
      steps: [
        'Stütz dich auf gestreckte Arme, der Körper ist aufrecht und die Beine hängen.',
        'Halt die Ellbogen eng und beug sie nach hinten; die Brust kommt nur so weit vor, wie es die Balance braucht.',
        'Geh hinunter, bis die Ellbogen einen rechten Winkel bilden.',
        'Streck die Arme ganz durch und warte kurz.',
      ],
      tips: [
        'Schau nach vorn, nicht nach unten: Die Brust folgt dem Blick.',
        'Laufen die Holme auseinander, nimm das schmalere Ende.',
        'Stell bei hohen Holmen eine Box unter dich: Dort endet eine Wiederholung, die stockt.',
      ],
    },
  },
  triceps_dip_weighted: {
    en: {
      steps: [
        'Hang a plate from a dip belt, with a low box slightly behind you that your feet can reach from the lowest point.',
        'Step up into the support, body upright, and wait until the plate hangs still.',
        'Bend your elbows straight back until they form a right angle.',
        'Straighten your arms completely, and step onto the box after the last one.',
      ],
      tips: [
        'If the plate swings, it pulls you forwards into a chest dip: pause at the top before each repetition.',
        'A repetition that stalls ends on the box, not in a deep hang on your shoulders.',
        'Add 2.5 kilos at a time: elbows get used to the load more slowly than muscles.',
      ],
    },
    de: {
      steps: [
        'Häng eine Scheibe an den Dip-Gürtel und stell eine niedrige Box etwas hinter dich, die deine Füße auch vom tiefsten Punkt erreichen.',
        'Steig in den Stütz, der Körper ist aufrecht, und warte, bis die Scheibe ruhig hängt.',
        'Beug die Ellbogen gerade nach hinten, bis sie einen rechten Winkel bilden.',
        'Streck die Arme ganz durch und steig nach der letzten Wiederholung auf die Box.',
      ],
      tips: [
        'Pendelt die Scheibe, zieht sie dich nach vorn in den Brustdip: Warte oben vor jeder Wiederholung.',
        'Stockt eine Wiederholung, endet sie auf der Box, nicht tief in den Schultern hängend.',
        'Steigere dich um je 2,5 Kilo: Ellbogen gewöhnen sich langsamer an Last als Muskeln.',
      ],
    },
  },
  triceps_dip_assisted: {
    en: {
      steps: [
        'Set the counterweight: more of it makes the dip easier.',
        'Take the narrow handles, straighten your arms and put one knee after the other on the pad.',
        'Stay upright and bend your elbows straight back to a right angle.',
        'Press down until your arms are completely straight.',
      ],
      tips: [
        'If your chest tips forwards, it helps out: look straight ahead and keep your elbows close.',
        'Hold yourself on straight arms while you take one leg after the other off the pad, because it shoots up.',
      ],
    },
    de: {
      steps: [
        'Stell das Gegengewicht ein: Mehr davon macht den Dip leichter.',
        'Fass die engen Griffe, streck die Arme und setz ein Knie nach dem anderen aufs Polster.',
        'Bleib aufrecht und beug die Ellbogen gerade nach hinten bis zum rechten Winkel.',
        'Drück dich hoch, bis die Arme ganz gestreckt sind.',
      ],
      tips: [
        'Kippt die Brust nach vorn, hilft sie mit: Schau geradeaus und halt die Ellbogen eng.',
        'Bleib im gestreckten Stütz, während du ein Bein nach dem anderen vom Polster nimmst, denn es schnellt hoch.',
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
  floor_triceps_dip: {
    en: {
      steps: [
        'Sit with your knees bent and your feet flat, hands behind your hips, fingers pointing to your feet.',
        'Lift your hips a little and straighten your arms.',
        'Bend your elbows straight back until your bottom almost touches the floor.',
        'Push up until your arms are straight, without using your hips.',
      ],
      tips: [
        'If only your hips go up and down, your arms are resting: let your elbows do the bending.',
        'If your wrists or the front of your shoulders hurt, turn your fingers outwards or do close-grip push-ups instead.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit gebeugten Knien und flachen Füßen hin, die Hände hinter der Hüfte, Finger zu den Füßen.',
        'Heb das Gesäß ein wenig und streck die Arme.',
        'Beug die Ellbogen gerade nach hinten, bis das Gesäß fast den Boden berührt.',
        'Drück dich hoch, bis die Arme gestreckt sind, ohne mit der Hüfte nachzuhelfen.',
      ],
      tips: [
        'Geht nur die Hüfte auf und ab, ruhen die Arme: Lass die Ellbogen die Arbeit machen.',
        'Schmerzen Handgelenke oder vordere Schulter, dreh die Finger nach außen oder mach stattdessen enge Liegestütze.',
      ],
    },
  },
  seated_dip_machine: {
    en: {
      steps: [
        'Set the seat so that the handles start beside your lower chest with your elbows at right angles, and fasten the belt if there is one.',
        'Sit upright with your back on the pad and pull your shoulders down.',
        'Push the handles down past your hips until your arms are straight.',
        'Let them rise slowly and stop at the right angle.',
      ],
      tips: [
        'If the handles lift your shoulders to your ears, you’ve let them up too far.',
        'If you’re lifted off the seat, take a plate off.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Griffe neben der unteren Brust beginnen und die Ellbogen im rechten Winkel sind, und schließ den Gurt, falls es einen gibt.',
        'Sitz aufrecht mit dem Rücken am Polster und zieh die Schultern nach unten.',
        'Drück die Griffe an der Hüfte vorbei, bis die Arme gestreckt sind.',
        'Lass sie langsam steigen und stopp beim rechten Winkel.',
      ],
      tips: [
        'Schieben dir die Griffe die Schultern zu den Ohren, hast du sie zu weit hochgelassen.',
        'Hebt es dich vom Sitz, nimm eine Platte weniger.',
      ],
    },
  },
}
