/*
 * Holds the written instructions for chest presses with barbell, dumbbells, plates, machines,
 * cables and band, as constant data without logic. An exercise key selects the entry, a language
 * key (en or de) selects the version, and that version gives ordered steps plus separate tips. The
 * steps describe one set from setup through the repetition, and in some entries also how to put
 * the weight down. What to do when a repetition stalls mostly sits in the tips, so showing the
 * steps alone would drop much of the advice on spotters, safety bars and stops.
 */
import type { Guides } from './guide'

/**
 * Loads are given relative to other lifts, so entries depend on each other. With a 60 kg flat
 * bench press, the wide grip's tenth less gives 54, the incline's fifth less 48, and the feet-up
 * start at two thirds 40. Change such a fraction, an angle or a stop height in both languages, as
 * they are plain text nothing compares; decimals differ by language, 1.25 against 1,25. Sequence
 * matters too: in feet_up_bench_press_barbell the feet rise only after the bar is out and come
 * down before it is hooked in. The bench_press tip starting "Alone without either" needs the tip
 * before it.
 */
export const chestPressGuides: Guides = {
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
        'Every heavy set is done between safety bars or with someone who can take the bar.',
        'Alone without either, go light and leave the collars off: a stuck bar can then be tipped to one side until the plates slide off.',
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
        'Bei jedem schweren Satz sind Sicherheitsablagen da oder jemand, der die Stange abnehmen kann.',
        'Allein ohne beides: leichtes Gewicht und keine Verschlüsse, dann kannst du eine festsitzende Stange zur Seite kippen, bis die Scheiben abrutschen.',
      ],
    },
  },
  bench_press_wide_grip_barbell: {
    en: {
      steps: [
        'Lie with your eyes under the bar, shoulder blades together and feet planted.',
        'Grip a hand’s width wider than for your usual bench press, thumbs around the bar, and lift it over your shoulders.',
        'Lower it to your lower chest with your forearms upright.',
        'Touch lightly and press up until your arms are straight.',
      ],
      tips: [
        'If your elbows point straight out to the sides, your shoulders pay: tuck them a little or grip narrower.',
        'Take about a tenth less than usual, and change back if the front of your shoulder hurts.',
        'Heavy sets only between safety bars or with someone who can take the bar.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit den Augen unter die Stange, Schulterblätter zusammen, Füße fest am Boden.',
        'Greif eine Handbreit weiter als bei deinem normalen Bankdrücken, Daumen um die Stange, und heb sie über die Schultern.',
        'Senk sie zur unteren Brust, die Unterarme bleiben senkrecht.',
        'Berühr die Brust leicht und drück hoch, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Zeigen die Ellbogen gerade zur Seite, zahlen die Schultern: Zieh sie etwas an oder greif enger.',
        'Nimm etwa ein Zehntel weniger als sonst und wechsle zurück, wenn es vorn in der Schulter schmerzt.',
        'Schwere Sätze nur zwischen Sicherheitsablagen oder mit jemandem, der die Stange abnehmen kann.',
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
        'Safety bars just below chest height or someone who can take the bar belong to every heavy set.',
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
        'Zu jedem schweren Satz gehören Sicherheitsablagen knapp unter Brusthöhe oder jemand, der die Stange abnehmen kann.',
      ],
    },
  },
  feet_up_bench_press_barbell: {
    en: {
      steps: [
        'Lie under the bar with your feet on the floor, pull your shoulder blades together and lift the bar out.',
        'Only now raise your feet and bend hips and knees to right angles.',
        'Press your lower back gently into the bench and lower the bar to your lower chest.',
        'Press up evenly with both arms, and put your feet down before you hook the bar in.',
      ],
      tips: [
        'If you sway, the weight is too heavy: start with two thirds of your usual one.',
        'Without your feet you can’t catch a bar that tips: safety bars just below chest height, or someone who stands by for every heavy set.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit den Füßen am Boden unter die Stange, zieh die Schulterblätter zusammen und heb sie heraus.',
        'Heb erst jetzt die Füße und beug Hüfte und Knie im rechten Winkel.',
        'Drück den unteren Rücken sanft in die Bank und senk die Stange zur unteren Brust.',
        'Drück mit beiden Armen gleichmäßig hoch und stell die Füße ab, bevor du die Stange einhängst.',
      ],
      tips: [
        'Schwankst du, ist es zu schwer: Beginn mit zwei Dritteln deines üblichen Gewichts.',
        'Ohne Füße fängst du keine kippende Stange ab: Sicherheitsablagen knapp unter Brusthöhe, oder bei jedem schweren Satz steht jemand dabei.',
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
        'The bar is close to your throat: set the safety bars just below chest height, or have someone stand by for every heavy set.',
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
        'Die Stange ist nah am Hals: Stell die Sicherheitsablagen knapp unter Brusthöhe, oder bei jedem schweren Satz steht jemand dabei.',
      ],
    },
  },
  decline_bench_press_barbell: {
    en: {
      steps: [
        'Set the bench to 15 to 30 degrees downwards and the safety bars just below chest height, but above your throat.',
        'Lock your feet in, lie back, pull your shoulder blades together and have the bar handed to you over your lower chest.',
        'Lower it to the lower edge of your chest with your elbows at about 45 to 60 degrees from your body.',
        'Press straight up until your arms are straight, and have someone guide the bar back onto the hooks.',
      ],
      tips: [
        'Someone stands by for every heavy set: your feet are locked in, and a bar that sinks rolls towards your throat.',
        'The usual mistake is a bar that drifts towards your face: keep it over the lower chest all the way.',
        'Head down, the pressure in head and eyes rises: with high blood pressure or glaucoma stay on the flat bench.',
      ],
    },
    de: {
      steps: [
        'Stell die Bank auf 15 bis 30 Grad abwärts und die Sicherheitsablagen knapp unter Brusthöhe, aber höher als den Hals.',
        'Hak die Füße ein, leg dich zurück, zieh die Schulterblätter zusammen und lass dir die Stange über die untere Brust reichen.',
        'Senk sie zur unteren Brustkante, die Ellbogen etwa 45 bis 60 Grad vom Körper entfernt.',
        'Drück gerade hoch, bis die Arme gestreckt sind, und lass dir beim Einhängen helfen.',
      ],
      tips: [
        'Bei jedem schweren Satz steht jemand dabei: Deine Füße sind eingehakt, und eine sinkende Stange rollt Richtung Hals.',
        'Häufigster Fehler: Die Stange wandert zum Gesicht. Halt sie die ganze Zeit über der unteren Brust.',
        'Mit dem Kopf nach unten steigt der Druck in Kopf und Augen: Bei Bluthochdruck oder Glaukom bleib auf der Flachbank.',
      ],
    },
  },
  floor_press_barbell: {
    en: {
      steps: [
        'Lie on the floor inside the rack with your knees bent and the bar above your eyes, on hooks so low that you reach it with slightly bent arms.',
        'Set the safety bars just below where the bar is when your upper arms lie on the floor.',
        'Lift the bar out over your shoulders and lower it until your upper arms touch down, forearms upright.',
        'Pause for a second without relaxing your hands, then press until your arms are straight.',
      ],
      tips: [
        'Bouncing off your elbows bruises them: let your arms land softly.',
        'If the bar won’t go up, leave it on the safety bars and slide out. If your rack has none that low, someone stands by for every heavy set.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit gebeugten Knien im Rack auf den Boden, die Stange über den Augen und so tief eingehängt, dass du sie mit leicht gebeugten Armen erreichst.',
        'Stell die Sicherheitsablagen knapp unter die Höhe, auf der die Stange ist, wenn deine Oberarme am Boden liegen.',
        'Heb die Stange über die Schultern und senk sie, bis die Oberarme aufliegen, die Unterarme sind senkrecht.',
        'Warte eine Sekunde, ohne den Griff zu lockern, und drück, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Abfedern prellt die Ellbogen: Lass die Arme sanft landen.',
        'Geht die Stange nicht hoch, lass sie auf den Ablagen und rutsch heraus. Gibt es keine so tiefen, steht bei jedem schweren Satz jemand dabei.',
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
        'If you get stuck, bring the dumbbells to your chest and from there to the floor beside the bench, which stays clear.',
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
        'Bleibst du stecken, hol die Hanteln zur Brust und leg sie von dort neben der Bank ab. Der Boden dort bleibt frei.',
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
        'If you get stuck, lower the dumbbells to your shoulders and from there to your thighs.',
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
        'Bleibst du stecken, senk die Hanteln zu den Schultern und von dort auf die Oberschenkel.',
      ],
    },
  },
  decline_bench_press_dumbbell: {
    en: {
      steps: [
        'Set the bench to 15 to 30 degrees downwards, lock your feet in and sit with the dumbbells on your thighs.',
        'Hold them close to your chest as you lie back, then press them up over your lower chest.',
        'Lower them beside your lower chest with your forearms upright.',
        'Press up until your arms are straight, without knocking the dumbbells together.',
        'Have them taken from you, or lower them to your chest and put them on the floor one after the other before you sit up.',
      ],
      tips: [
        'Keep the floor on both sides clear: a dumbbell that won’t go up goes down there, never over your face.',
        'If they drift towards your head, press straight at the ceiling: lying like this, it feels like pressing towards your feet.',
        'With high blood pressure or glaucoma stay on the flat bench.',
      ],
    },
    de: {
      steps: [
        'Stell die Bank auf 15 bis 30 Grad abwärts, hak die Füße ein und setz dich mit den Hanteln auf den Oberschenkeln hin.',
        'Halt sie beim Zurücklegen nah an der Brust und drück sie dann über die untere Brust hoch.',
        'Senk sie neben die untere Brust, die Unterarme bleiben senkrecht.',
        'Drück hoch, bis die Arme gestreckt sind, ohne die Hanteln aneinanderzuschlagen.',
        'Lass sie dir abnehmen, oder senk sie zur Brust und leg sie nacheinander auf den Boden, bevor du dich aufsetzt.',
      ],
      tips: [
        'Halt den Boden auf beiden Seiten frei: Was nicht mehr hochgeht, kommt dorthin, nie über das Gesicht.',
        'Wandern sie zum Kopf, drück senkrecht zur Decke: In dieser Lage fühlt sich das an wie Richtung Füße.',
        'Bei Bluthochdruck oder Glaukom bleib auf der Flachbank.',
      ],
    },
  },
  dumbbell_squeeze_press: {
    en: {
      steps: [
        'Lie on a flat bench with a dumbbell in each hand, palms facing each other, and press them together over your chest.',
        'Keep up the pressure and lower them to your breastbone, elbows close to your sides.',
        'Press up just as slowly, still squeezing.',
        'At the end lower them to your chest, then to your thighs, and sit up.',
      ],
      tips: [
        'Most people let go of the squeeze at the top: push hardest there.',
        'Choose about half of your bench press dumbbells, and stop when they begin to slide past each other.',
        'With six-sided dumbbells that lie flat against each other it’s the hex press.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit zwei Kurzhanteln auf eine Flachbank, die Handflächen zueinander, und press sie über der Brust aneinander.',
        'Behalt den Druck bei und senk sie zum Brustbein, die Ellbogen bleiben nah am Körper.',
        'Drück sie genauso langsam hoch und press dabei weiter.',
        'Senk sie am Ende zur Brust, dann auf die Oberschenkel, und setz dich auf.',
      ],
      tips: [
        'Die meisten lassen oben locker: Press gerade dort am stärksten.',
        'Nimm etwa halb so schwere Hanteln wie beim Bankdrücken und hör auf, wenn sie aneinander abrutschen.',
        'Mit sechseckigen Hanteln, die flach aneinanderliegen, ist es die Hex Press.',
      ],
    },
  },
  hex_press_dumbbell: {
    en: {
      steps: [
        'Sit down with two hexagonal dumbbells on your thighs and bring them to your chest as you lie back.',
        'Lay their flat sides together, palms facing each other, and press them up over your chest.',
        'Lower them to your breastbone as one block, without opening a gap.',
        'Press up until your arms are almost straight.',
      ],
      tips: [
        'If the block tips to one side, the stronger arm is too quick: let it wait.',
        'Keep your fingers round the handles and off the heads, where they get pinched.',
        'The flat sides hold better than in the squeeze press with round dumbbells, so you can go a little heavier.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit zwei Hex-Hanteln auf den Oberschenkeln hin und bring sie beim Zurücklegen zur Brust.',
        'Leg die flachen Seiten aneinander, Handflächen zueinander, und drück sie über die Brust hoch.',
        'Senk sie als einen Block zum Brustbein, ohne dass eine Lücke entsteht.',
        'Drück hoch, bis die Arme fast gestreckt sind.',
      ],
      tips: [
        'Kippt der Block zur Seite, ist der stärkere Arm zu schnell: Lass ihn warten.',
        'Lass die Finger am Griff und weg von den Köpfen, dort klemmst du sie ein.',
        'Die flachen Seiten halten besser als runde Hanteln bei der Squeeze Press, es darf also etwas mehr Gewicht sein.',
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
  plate_press: {
    en: {
      steps: [
        'Sit on a bench with a light plate on your thighs, hug it to your chest and lie back.',
        'Grip it left and right by the rim or the holes, fingers and thumbs on different sides.',
        'Press it straight up over your breastbone while your palms push towards each other.',
        'Lower it slowly until it touches your chest.',
      ],
      tips: [
        'The plate likes to drift towards your face: look at it and keep it over the breastbone.',
        'Dry your hands, and bring it down to your chest at the first slip.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit einer leichten Scheibe auf den Oberschenkeln auf eine Bank, drück sie an die Brust und leg dich zurück.',
        'Fass sie links und rechts am Rand oder in den Löchern, Finger und Daumen auf verschiedenen Seiten.',
        'Drück sie senkrecht über das Brustbein, die Handflächen pressen dabei zueinander.',
        'Senk sie langsam, bis sie die Brust berührt.',
      ],
      tips: [
        'Die Scheibe wandert gern zum Gesicht: Schau sie an und halt sie über dem Brustbein.',
        'Trockne dir die Hände ab und hol sie beim ersten Rutschen zur Brust.',
      ],
    },
  },
  plate_squeeze_svend_press: {
    en: {
      steps: [
        'Stand with your feet apart and squeeze two small plates between your palms in front of your breastbone, fingers pointing forwards.',
        'Push them straight out until your arms are almost straight, without easing the pressure.',
        'Hold for a second and draw them back just as slowly.',
      ],
      tips: [
        'The squeeze does the work, not the weight: start with two plates of 1.25 or 2.5 kilos.',
        'If they slip, step back and let them fall; don’t try to catch them.',
        'If your trunk leans back, the plates are too heavy.',
      ],
    },
    de: {
      steps: [
        'Steh mit den Füßen auseinander und press zwei kleine Scheiben vor dem Brustbein zwischen die Handflächen, die Finger zeigen nach vorn.',
        'Schieb sie gerade nach vorn, bis die Arme fast gestreckt sind, ohne den Druck zu lockern.',
        'Halt eine Sekunde und hol sie genauso langsam zurück.',
      ],
      tips: [
        'Das Pressen macht die Arbeit, nicht das Gewicht: Beginn mit zwei Scheiben zu 1,25 oder 2,5 Kilo.',
        'Rutschen sie, tritt zurück und lass sie fallen; fang sie nicht auf.',
        'Lehnt sich der Rumpf zurück, sind die Scheiben zu schwer.',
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
        'When a repetition stalls, turn your wrists and hook in where you are.',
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
        'Stockt eine Wiederholung, dreh die Handgelenke und häng ein, wo du gerade bist.',
      ],
    },
  },
  incline_bench_press_smith_machine: {
    en: {
      steps: [
        'Set the backrest to about 30 degrees and slide the bench until the empty bar comes down on your upper chest.',
        'Set the stops a finger’s width above your chest, lie back and pull your shoulder blades together.',
        'Turn the bar free and lower it with your forearms upright.',
        'Press up without lifting your hips, and hook the bar in at the end.',
      ],
      tips: [
        'A bar that lands on your collarbones strains your shoulders: push the bench towards your head end.',
        'When a repetition stalls, turn your wrists and hook in where you are.',
      ],
    },
    de: {
      steps: [
        'Stell die Lehne auf etwa 30 Grad und schieb die Bank, bis die leere Stange auf der oberen Brust ankommt.',
        'Stell die Anschläge einen Finger breit über die Brust, leg dich zurück und zieh die Schulterblätter zusammen.',
        'Dreh die Stange frei und senk sie, die Unterarme bleiben senkrecht.',
        'Drück hoch, ohne die Hüfte anzuheben, und häng die Stange am Ende ein.',
      ],
      tips: [
        'Landet die Stange auf den Schlüsselbeinen, leiden die Schultern: Schieb die Bank ein Stück Richtung Kopfende.',
        'Stockt eine Wiederholung, dreh die Handgelenke und häng ein, wo du gerade bist.',
      ],
    },
  },
  decline_bench_press_smith_machine: {
    en: {
      steps: [
        'Place the decline bench so that the empty bar comes down on your lower chest, and set the stops a finger’s width above it.',
        'Lock your feet in, lie back, grip wider than your shoulders and turn the bar free.',
        'Lower it slowly with your elbows below the bar.',
        'Press up until your arms are straight, and hook it in at the end of the set.',
      ],
      tips: [
        'Test the path with the empty bar each time: a bench a few centimetres off brings the bar to your throat.',
        'You can hook in at any height by turning your wrists: do it as soon as a repetition stalls.',
        'With high blood pressure or glaucoma stay on the flat bench.',
      ],
    },
    de: {
      steps: [
        'Stell die Negativbank so, dass die leere Stange auf der unteren Brust ankommt, und die Anschläge einen Finger breit darüber.',
        'Hak die Füße ein, leg dich zurück, greif breiter als schulterbreit und dreh die Stange frei.',
        'Senk sie langsam, die Ellbogen bleiben unter der Stange.',
        'Drück hoch, bis die Arme gestreckt sind, und häng sie am Ende des Satzes ein.',
      ],
      tips: [
        'Prüf die Bahn jedes Mal mit leerer Stange: Steht die Bank ein paar Zentimeter falsch, landet die Stange am Hals.',
        'Mit einer Drehung der Handgelenke hängst du sie auf jeder Höhe ein: Tu das, sobald es stockt.',
        'Bei Bluthochdruck oder Glaukom bleib auf der Flachbank.',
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
  iso_lateral_chest_press_machine: {
    en: {
      steps: [
        'Load both sides with the same weight and set the seat so that the handles are level with the middle of your chest.',
        'Sit with your shoulder blades against the pad and your feet flat.',
        'Press until your arms are nearly straight, both together or one after the other.',
        'Let the handles come back slowly until your hands are beside your chest.',
      ],
      tips: [
        'With one arm, your trunk wants to turn away: press the other shoulder into the pad.',
        'The weaker arm sets weight and number for both.',
      ],
    },
    de: {
      steps: [
        'Belade beide Seiten gleich und stell den Sitz so, dass die Griffe auf Höhe der Brustmitte sind.',
        'Setz dich mit den Schulterblättern ans Polster, die Füße stehen flach.',
        'Drück, bis die Arme fast gestreckt sind, beide zugleich oder nacheinander.',
        'Lass die Griffe langsam zurück, bis die Hände neben der Brust sind.',
      ],
      tips: [
        'Einarmig will sich der Rumpf wegdrehen: Drück die andere Schulter ins Polster.',
        'Der schwächere Arm bestimmt Gewicht und Zahl für beide.',
      ],
    },
  },
  incline_chest_press_machine: {
    en: {
      steps: [
        'Lower the seat until the handles start beside your upper chest.',
        'Sit with your back on the pad, pull your shoulder blades together and lift your breastbone.',
        'Press upwards along the lever’s path until your arms are nearly straight.',
        'Return slowly until your hands are back beside your upper chest.',
      ],
      tips: [
        'If the handles start at your neck or your shoulders rise to your ears, set the seat higher.',
        'Expect less weight than on the flat chest press: the front of your shoulders helps and tires first.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so tief, dass die Griffe neben der oberen Brust beginnen.',
        'Setz dich mit dem Rücken ans Polster, zieh die Schulterblätter zusammen und heb das Brustbein.',
        'Drück auf der Bahn des Hebels schräg nach oben, bis die Arme fast gestreckt sind.',
        'Geh langsam zurück, bis die Hände wieder neben der oberen Brust sind.',
      ],
      tips: [
        'Beginnen die Griffe am Hals oder steigen die Schultern zu den Ohren, stell den Sitz höher.',
        'Rechne mit weniger Gewicht als an der geraden Brustpresse: Die vordere Schulter hilft mit und ermüdet zuerst.',
      ],
    },
  },
  decline_bench_press_machine: {
    en: {
      steps: [
        'Set the seat so that the handles start level with your armpits.',
        'Sit with your back on the pad and pull your shoulders back and down.',
        'Press forwards and down until your arms are nearly straight.',
        'Return slowly and stop when your hands are beside your chest.',
      ],
      tips: [
        'If your shoulders roll forwards at the end, stop a little earlier and keep your breastbone up.',
        'If you’re lifted out of the seat, fasten the belt or take less weight.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Griffe auf Achselhöhe beginnen.',
        'Setz dich mit dem Rücken ans Polster und zieh die Schultern nach hinten und unten.',
        'Drück nach vorn und unten, bis die Arme fast gestreckt sind.',
        'Geh langsam zurück und stopp, wenn die Hände neben der Brust sind.',
      ],
      tips: [
        'Rollen die Schultern am Ende nach vorn, stopp etwas früher und halt das Brustbein oben.',
        'Hebt es dich aus dem Sitz, schließ den Gurt oder nimm weniger Gewicht.',
      ],
    },
  },
  bench_press_cable: {
    en: {
      steps: [
        'Put a flat bench midway between two low pulleys, so that the cables meet your shoulders from the side.',
        'Sit down with a handle in each hand, hold both at your chest and lie back.',
        'Press up until your hands are close together over your chest.',
        'Lower them beside your chest with your forearms upright.',
        'At the end bring the handles to your chest, sit up and put them back one after the other.',
      ],
      tips: [
        'The cables pull your hands outwards: if it turns into a fly, take less weight.',
        'Push up evenly, or the stronger side drags you off the bench.',
      ],
    },
    de: {
      steps: [
        'Stell eine Flachbank mittig zwischen zwei untere Züge, sodass die Kabel von der Seite auf Schulterhöhe kommen.',
        'Setz dich mit je einem Griff in der Hand hin, halt beide an der Brust und leg dich zurück.',
        'Drück hoch, bis die Hände über der Brust nah beieinander sind.',
        'Senk sie neben die Brust, die Unterarme bleiben senkrecht.',
        'Hol die Griffe am Ende zur Brust, setz dich auf und häng sie nacheinander zurück.',
      ],
      tips: [
        'Die Kabel ziehen die Hände nach außen: Werden daraus Fliegende, nimm weniger Gewicht.',
        'Drück gleichmäßig, sonst zieht dich die stärkere Seite von der Bank.',
      ],
    },
  },
  chest_press_band: {
    en: {
      steps: [
        'Lay the band flat across your shoulder blades, run it under your armpits and take an end in each hand.',
        'Stand in a short stride with your hands beside your chest and the band already tight.',
        'Press forwards until your arms are straight, and hold for a second where it’s hardest.',
        'Bring your hands back slowly.',
      ],
      tips: [
        'A band that creeps up to your neck sits too high: lay it lower and press level with your chest.',
        'If your back arches, put one foot further forwards and tighten your belly.',
        'Look for tears before you start: the band is stretched close to your face.',
      ],
    },
    de: {
      steps: [
        'Leg das Band flach über die Schulterblätter, führ es unter den Achseln durch und nimm in jede Hand ein Ende.',
        'Steh in einem kurzen Schritt, die Hände sind neben der Brust, das Band ist schon gespannt.',
        'Drück nach vorn, bis die Arme gestreckt sind, und halt eine Sekunde, wo es am schwersten ist.',
        'Hol die Hände langsam zurück.',
      ],
      tips: [
        'Wandert das Band zum Nacken, liegt es zu hoch: Leg es tiefer und drück auf Brusthöhe.',
        'Gehst du ins Hohlkreuz, stell einen Fuß weiter nach vorn und spann den Bauch an.',
        'Such das Band vorher nach Rissen ab: Es steht dicht vor deinem Gesicht unter Spannung.',
      ],
    },
  },
}
