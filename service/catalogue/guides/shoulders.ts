import type { Guides } from './guide'

export const shoulderGuides: Guides = {
  overhead_press: {
    en: {
      steps: [
        'Take the bar from the rack at collarbone height, hands just outside your shoulders, forearms upright.',
        'Stand at hip width and tighten belly and glutes.',
        'Press the bar up close to your face and lean your head back to let it pass.',
        'Move your head forwards under the bar and lock your arms above your shoulders.',
      ],
      tips: [
        'Hold the bar low in your palm, over the heel of the hand.',
        'If you lean back to finish, the set is over.',
      ],
    },
    de: {
      steps: [
        'Nimm die Stange auf Höhe der Schlüsselbeine aus dem Rack, Hände knapp außerhalb der Schultern, Unterarme senkrecht.',
        'Stell dich hüftbreit hin und spann Bauch und Gesäß an.',
        'Drück die Stange dicht am Gesicht hoch und nimm den Kopf zurück, damit sie vorbeikommt.',
        'Schieb den Kopf wieder unter die Stange und streck die Arme über den Schultern.',
      ],
      tips: [
        'Halt die Stange tief in der Hand, über dem Handballen.',
        'Musst du dich zum Ende zurücklehnen, ist der Satz vorbei.',
      ],
    },
  },
  push_press: {
    en: {
      steps: [
        'Rest the bar on your shoulders with your elbows slightly in front of it.',
        'Bend your knees by a hand’s width with your trunk upright.',
        'Straighten your legs explosively and let the drive lift the bar off your shoulders.',
        'Finish with your arms and catch the weight on soft knees on the way down.',
      ],
      tips: [
        'Dip straight down: if your chest tips forwards, so does the bar.',
        'Start pressing only when your legs are straight.',
      ],
    },
    de: {
      steps: [
        'Leg die Stange auf die Schultern, die Ellbogen etwas davor.',
        'Beug die Knie eine Handbreit, der Rumpf bleibt aufrecht.',
        'Streck die Beine explosiv und lass den Schwung die Stange von den Schultern heben.',
        'Drück mit den Armen zu Ende und fang das Gewicht beim Absenken mit weichen Knien ab.',
      ],
      tips: [
        'Geh senkrecht in die Knie: Kippt die Brust, kippt auch die Stange nach vorn.',
        'Drück erst, wenn die Beine gestreckt sind.',
      ],
    },
  },
  behind_the_neck_press: {
    en: {
      steps: [
        'Take an empty bar on your upper back with a wide grip.',
        'Sit or stand upright and pull your elbows under the bar.',
        'Press straight up until your arms are long.',
        'Lower the bar to the height of your ears, no deeper.',
      ],
      tips: [
        'Test first: can you hold a broomstick there without your head poking forwards?',
        'Any pinching is a clear sign to press in front of your face.',
      ],
    },
    de: {
      steps: [
        'Nimm eine leere Stange mit weitem Griff auf den oberen Rücken.',
        'Sitz oder steh aufrecht und zieh die Ellbogen unter die Stange.',
        'Drück gerade nach oben, bis die Arme lang sind.',
        'Senk die Stange bis auf Ohrenhöhe, nicht tiefer.',
      ],
      tips: [
        'Probier es vorher: Kannst du einen Besenstiel dort halten, ohne dass der Kopf nach vorn geht?',
        'Jedes Zwicken ist ein klares Zeichen, vor dem Gesicht zu drücken.',
      ],
    },
  },
  dumbbell_shoulder_press: {
    en: {
      steps: [
        'Bring the dumbbells to shoulder height and stack your wrists over your elbows.',
        'Brace your trunk, so that your ribs stay down.',
        'Press up until your arms are straight beside your ears.',
        'Lower the weights slowly to your shoulders.',
      ],
      tips: [
        'Let your elbows point slightly forwards: shoulders like that better than straight out.',
        'Palms facing each other give stiff shoulders more room.',
      ],
    },
    de: {
      steps: [
        'Bring die Hanteln auf Schulterhöhe, die Handgelenke stehen über den Ellbogen.',
        'Spann den Rumpf an, damit die Rippen unten bleiben.',
        'Drück hoch, bis die Arme neben den Ohren gestreckt sind.',
        'Senk die Gewichte langsam zu den Schultern.',
      ],
      tips: [
        'Lass die Ellbogen leicht nach vorn zeigen: Das mögen Schultern lieber als ganz zur Seite.',
        'Zueinander gedrehte Handflächen geben steifen Schultern mehr Platz.',
      ],
    },
  },
  seated_overhead_press_dumbbell: {
    en: {
      steps: [
        'Set the backrest nearly upright and sit with your lower back against it.',
        'Help the dumbbells up to your shoulders with your knees, one after the other.',
        'Press them up and slightly inwards without letting them touch.',
        'Bring them down to ear height or a little lower.',
      ],
      tips: ['One notch off upright spares your shoulders.', 'Drop your feet wide: they keep you from sliding.'],
    },
    de: {
      steps: [
        'Stell die Lehne fast senkrecht und setz dich mit dem unteren Rücken daran.',
        'Bring die Hanteln nacheinander mit dem Knie zu den Schultern.',
        'Drück sie hoch und leicht nach innen, ohne dass sie sich berühren.',
        'Senk sie bis auf Ohrenhöhe oder etwas tiefer.',
      ],
      tips: [
        'Eine Raste flacher als senkrecht schont die Schultern.',
        'Stell die Füße breit auf: Sie halten dich auf dem Sitz.',
      ],
    },
  },
  seated_shoulder_press_machine: {
    en: {
      steps: [
        'Adjust the seat until the handles are level with your chin or ears.',
        'Lean back and take the grip that feels natural to your wrists.',
        'Push up until your elbows are almost straight.',
        'Return slowly and turn round before the weights rest.',
      ],
      tips: [
        'The neutral grip is kinder if your machine has one.',
        'Keep a hand’s width between your shoulders and your ears.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Griffe auf Höhe von Kinn oder Ohren sind.',
        'Lehn dich an und nimm den Griff, der sich für die Handgelenke natürlich anfühlt.',
        'Drück hoch, bis die Ellbogen fast gestreckt sind.',
        'Komm langsam zurück und dreh um, bevor die Gewichte aufliegen.',
      ],
      tips: [
        'Der Neutralgriff ist schonender, wenn deine Maschine einen hat.',
        'Lass zwischen Schultern und Ohren eine Handbreit Platz.',
      ],
    },
  },
  lateral_raise: {
    en: {
      steps: [
        'Stand with light dumbbells at your sides and your elbows slightly bent.',
        'Lift your arms out and a little forwards, elbows first.',
        'Stop at shoulder height, with your hands no higher than your elbows.',
        'Lower them over two to three seconds.',
      ],
      tips: [
        'If you need a swing from the knees, take the next lighter pair.',
        'Think of pushing the weights away to the walls: that keeps the neck out of it.',
      ],
    },
    de: {
      steps: [
        'Steh mit leichten Kurzhanteln an den Seiten, die Ellbogen sind leicht gebeugt.',
        'Heb die Arme zur Seite und etwas nach vorn, die Ellbogen führen.',
        'Stopp auf Schulterhöhe, die Hände sind nicht höher als die Ellbogen.',
        'Senk sie über zwei bis drei Sekunden.',
      ],
      tips: [
        'Brauchst du Schwung aus den Knien, nimm das nächstleichtere Paar.',
        'Schieb die Gewichte in Gedanken zu den Wänden, dann hilft der Nacken nicht mit.',
      ],
    },
  },
  lateral_raise_cable: {
    en: {
      steps: [
        'Set the pulley at the bottom, stand side-on and take the handle with the far hand.',
        'Let the cable run in front of your body.',
        'Raise your arm to shoulder height in a wide arc.',
        'Resist the cable all the way back across your body.',
      ],
      tips: [
        'Set the pulley to hand height to make the start heavier.',
        'Hold the frame with your free hand, so that your trunk stays still.',
      ],
    },
    de: {
      steps: [
        'Stell die Umlenkrolle nach unten, stell dich seitlich hin und nimm den Griff mit der entfernten Hand.',
        'Das Kabel läuft vor deinem Körper.',
        'Heb den Arm in einem weiten Bogen bis auf Schulterhöhe.',
        'Brems das Kabel auf dem ganzen Weg zurück.',
      ],
      tips: [
        'Auf Handhöhe eingestellt wird der Anfang schwerer.',
        'Halt dich mit der freien Hand am Gestell fest, damit der Rumpf ruhig bleibt.',
      ],
    },
  },
  side_lying_lateral_raise: {
    en: {
      steps: [
        'Lie on your side with your head on the lower arm and a very light dumbbell in front of your thigh.',
        'Bend the elbow slightly and lock it.',
        'Raise your arm until it points almost to the ceiling.',
        'Stop before the load disappears and lower it slowly.',
      ],
      tips: [
        'Half of your usual lateral raise weight is a good first guess.',
        'Roll your upper shoulder a little forwards to stay on the side of the muscle.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf die Seite, der Kopf liegt auf dem unteren Arm, eine sehr leichte Hantel liegt vor dem Oberschenkel.',
        'Beug den Ellbogen leicht und halt ihn so.',
        'Heb den Arm, bis er fast zur Decke zeigt.',
        'Stopp, bevor die Last verschwindet, und senk ihn langsam.',
      ],
      tips: [
        'Die Hälfte deines üblichen Gewichts beim Seitheben ist ein guter Anfang.',
        'Roll die obere Schulter etwas nach vorn, dann bleibt die Arbeit an der Seite des Muskels.',
      ],
    },
  },
  front_raise_dumbbell: {
    en: {
      steps: [
        'Stand with the dumbbells in front of your thighs, palms towards you.',
        'Raise one arm, or both, straight ahead to eye height.',
        'Keep your trunk upright and your elbow nearly straight.',
        'Lower slowly and begin the next from a standstill.',
      ],
      tips: [
        'Pressing exercises train this muscle as well, so two sets are enough.',
        'Stand against a wall to find out whether you swing.',
      ],
    },
    de: {
      steps: [
        'Steh mit den Hanteln vor den Oberschenkeln, die Handflächen zeigen zu dir.',
        'Heb einen Arm oder beide gerade nach vorn bis auf Augenhöhe.',
        'Der Rumpf bleibt aufrecht, der Ellbogen fast gestreckt.',
        'Senk langsam und beginn die nächste aus dem Stillstand.',
      ],
      tips: [
        'Beim Drücken arbeitet dieser Muskel ohnehin mit, zwei Sätze genügen.',
        'Stell dich an eine Wand, dann merkst du, ob du schwingst.',
      ],
    },
  },
  dumbbell_reverse_fly: {
    en: {
      steps: [
        'Hinge at the hips until your chest faces the floor and let two light dumbbells hang.',
        'Bend your elbows slightly, palms facing each other.',
        'Sweep your arms out to the sides until they are level with your back.',
        'Lower them slowly without relaxing your trunk.',
      ],
      tips: [
        'Keep your shoulder blades fairly still to feel the rear shoulder more.',
        'Rest your forehead on a high bench if your lower back tires.',
      ],
    },
    de: {
      steps: [
        'Beug dich aus der Hüfte vor, bis die Brust zum Boden zeigt, und lass zwei leichte Hanteln hängen.',
        'Beug die Ellbogen leicht, die Handflächen zeigen zueinander.',
        'Führ die Arme zur Seite, bis sie auf Höhe des Rückens sind.',
        'Senk sie langsam, der Rumpf bleibt angespannt.',
      ],
      tips: [
        'Halt die Schulterblätter eher ruhig, dann spürst du die hintere Schulter mehr.',
        'Ermüdet der untere Rücken, leg die Stirn auf eine hohe Bank.',
      ],
    },
  },
  rear_delt_reverse_fly_machine: {
    en: {
      steps: [
        'Sit facing the pad and set the handles to shoulder height.',
        'Start with your arms straight ahead and your chest touching the pad.',
        'Open your arms in a half circle until they are in line with your shoulders.',
        'Let them return without the weights clanking.',
      ],
      tips: [
        'Push outwards, not backwards: that keeps the work behind the shoulder.',
        'Twelve to twenty repetitions feel better here than heavy sets.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit dem Gesicht zum Polster und stell die Griffe auf Schulterhöhe.',
        'Beginn mit nach vorn gestreckten Armen, die Brust liegt am Polster.',
        'Öffne die Arme im Halbkreis, bis sie in einer Linie mit den Schultern sind.',
        'Führ sie zurück, ohne dass die Gewichte aufschlagen.',
      ],
      tips: [
        'Drück nach außen, nicht nach hinten: So bleibt die Arbeit hinten an der Schulter.',
        'Zwölf bis zwanzig Wiederholungen tun hier besser als schwere Sätze.',
      ],
    },
  },
  face_pull: {
    en: {
      steps: [
        'Fix a rope at face height, take the ends with your thumbs towards you and step back.',
        'Pull the middle of the rope towards your nose with your elbows high.',
        'Turn your hands back at the end, so that you look like someone showing both biceps.',
        'Hold for a second and straighten your arms slowly.',
      ],
      tips: [
        'Choose a weight with which you can keep the final position.',
        'Do these after pressing: your posture will thank you.',
      ],
    },
    de: {
      steps: [
        'Befestige ein Seil auf Gesichtshöhe, nimm die Enden mit den Daumen zu dir und geh einen Schritt zurück.',
        'Zieh die Mitte des Seils mit hohen Ellbogen zur Nase.',
        'Dreh die Hände am Ende nach hinten, als würdest du stolz deine Oberarme zeigen.',
        'Halt eine Sekunde und streck die Arme langsam.',
      ],
      tips: [
        'Nimm ein Gewicht, mit dem du die Endposition halten kannst.',
        'Mach sie nach dem Drücken: Deine Haltung dankt es dir.',
      ],
    },
  },
  upright_row_barbell: {
    en: {
      steps: [
        'Hold the bar in front of your thighs, hands at least at shoulder width.',
        'Lead with your elbows and draw the bar up along your body.',
        'Stop when your upper arms are level.',
        'Lower it slowly to straight arms.',
      ],
      tips: [
        'The wider the grip, the easier on your shoulders.',
        'If it pinches at the top, lateral raises do the same job.',
      ],
    },
    de: {
      steps: [
        'Halt die Stange vor den Oberschenkeln, die Hände mindestens schulterbreit.',
        'Führ mit den Ellbogen und zieh die Stange am Körper hoch.',
        'Stopp, wenn die Oberarme waagerecht sind.',
        'Senk sie langsam, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Je weiter der Griff, desto angenehmer für die Schultern.',
        'Zwickt es oben, erledigt Seitheben dieselbe Aufgabe.',
      ],
    },
  },
  shrug_barbell: {
    en: {
      steps: [
        'Take the bar from knee height or from pins and stand up with straight arms.',
        'Raise your shoulders towards your ears without bending your elbows.',
        'Hold at the top for a second.',
        'Let your shoulders sink until your neck feels long.',
      ],
      tips: [
        'Lean forwards very slightly: the bar then clears your thighs.',
        'Half the weight with a full movement does more than twice the weight with a twitch.',
      ],
    },
    de: {
      steps: [
        'Nimm die Stange auf Kniehöhe oder von Ablagen und steh mit gestreckten Armen auf.',
        'Heb die Schultern zu den Ohren, ohne die Ellbogen zu beugen.',
        'Halt oben eine Sekunde.',
        'Lass die Schultern sinken, bis sich der Nacken lang anfühlt.',
      ],
      tips: [
        'Neig dich ganz leicht vor, dann kommt die Stange an den Oberschenkeln vorbei.',
        'Das halbe Gewicht mit vollem Weg bringt mehr als das doppelte mit einem Zucken.',
      ],
    },
  },
  shrug_dumbbell: {
    en: {
      steps: [
        'Stand tall with heavy dumbbells hanging at your sides.',
        'Lift your shoulders straight up, with your head still.',
        'Squeeze for a second at the highest point.',
        'Lower slowly and feel the stretch beside your neck.',
      ],
      tips: [
        'Relax your arms: they are hooks, nothing more.',
        'Don’t push your chin forwards to gain the last centimetre.',
      ],
    },
    de: {
      steps: [
        'Steh aufrecht, schwere Kurzhanteln hängen an den Seiten.',
        'Heb die Schultern gerade nach oben, der Kopf bleibt ruhig.',
        'Spann am höchsten Punkt eine Sekunde an.',
        'Senk langsam und spür die Dehnung neben dem Hals.',
      ],
      tips: [
        'Lass die Arme locker: Sie sind nur Haken.',
        'Schieb für den letzten Zentimeter nicht das Kinn nach vorn.',
      ],
    },
  },
}
