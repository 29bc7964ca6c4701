/*
 * Holds written coaching text for shoulder exercises as one constant object: presses first, then
 * lateral raises, then front raises. Each exercise key leads to an English and a German version,
 * and each version has an ordered list of steps and a separate list of tips. Nothing is computed
 * here, so a reader of the data goes from exercise key to language to list, for example
 * overhead_press, then de, then tips, which gives three strings. The import is type-only and
 * disappears when compiled, so this module loads nothing from './guide' at run time.
 */
import type { Guides } from './guide'

/**
 * Both languages keep matching list lengths, four to six steps and two or three tips:
 * seated_overhead_press_barbell has six and three in each. Edit them together, because steps build
 * on one another in order. Some tips refer to sibling entries in prose: dumbbell_shoulder_press
 * and shoulder_press_dumbbell quote each other's titles and differ in turning at the shoulders or
 * the ears, and plate_front_raise passes on to overhead_plate_raise above eye height. The compiler
 * can't check such references, so renaming an exercise means searching the text in both languages.
 * Apostrophes are typographic because a straight one would end the single-quoted string.
 */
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
        'Stuck? Bring the bar back to your shoulders and rack it. If it gets away from you, push it forwards, let go and step back.',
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
        'Hängen geblieben? Hol die Stange auf die Schultern zurück und leg sie ab. Entgleitet sie dir, stoß sie nach vorn, lass los und geh zurück.',
      ],
    },
  },
  standing_military_press_barbell: {
    en: {
      steps: [
        'Set the bar at collarbone height in the rack and the safety bars a hand’s width lower.',
        'Grip it just outside your shoulders, take it onto the front of them and step back.',
        'Put your feet together and tighten belly and glutes.',
        'Press the bar up close to your face, with straight knees, and bring your head forwards under it.',
        'Lower it to your shoulders and walk it back into the rack.',
      ],
      tips: [
        'Feet together is what sets it apart from the overhead press: expect less weight. If you sway, put them at hip width and record an overhead press.',
        'If you lean back to finish, the set is over.',
        'Stuck? Bring the bar back to your shoulders and rack it. If it gets away from you, push it forwards, let go and step back.',
      ],
    },
    de: {
      steps: [
        'Leg die Stange auf Höhe der Schlüsselbeine ins Rack und stell die Sicherheitsablagen eine Handbreit tiefer.',
        'Greif knapp außerhalb der Schultern, nimm die Stange vorn auf die Schultern und geh zurück.',
        'Stell die Füße zusammen und spann Bauch und Gesäß an.',
        'Drück die Stange mit gestreckten Knien dicht am Gesicht hoch und schieb den Kopf wieder darunter.',
        'Senk sie auf die Schultern und bring sie zurück ins Rack.',
      ],
      tips: [
        'Die geschlossenen Füße sind der Unterschied zum Schulterdrücken: Rechne mit weniger Gewicht. Wenn du schwankst, stell sie hüftbreit und trag Schulterdrücken ein.',
        'Musst du dich zum Ende zurücklehnen, ist der Satz vorbei.',
        'Hängen geblieben? Hol die Stange auf die Schultern zurück und leg sie ab. Entgleitet sie dir, stoß sie nach vorn, lass los und geh zurück.',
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
        'If you lose the bar overhead, let go and step away from it: back if it falls in front of you, forwards if it falls behind.',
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
        'Verlierst du die Stange über dem Kopf, lass los und geh von ihr weg: zurück, wenn sie vor dir fällt, nach vorn, wenn sie hinter dir fällt.',
      ],
    },
  },
  seated_overhead_press_barbell: {
    en: {
      steps: [
        'Put the bench in the rack with the backrest one notch off upright, and set the safety bars at the height of your collarbones when you sit.',
        'Sit with your back against it, feet wide, and grip the bar just outside your shoulders.',
        'Have it handed to you, or press it off the safety bars, until your arms are straight above your shoulders.',
        'Lower it in front of your face to your chin, forearms upright.',
        'Press up close to your face and bring your head back in line.',
        'After the last one, let it down in front of you onto the safety bars.',
      ],
      tips: [
        'Get someone to stand behind you for every heavy set. Reaching back alone for a rack behind your head strains the shoulders.',
        'Stuck? The safety bars take it there too, so never train without them: otherwise it lands on your thighs.',
        'If your lower back leaves the backrest, take weight off.',
      ],
    },
    de: {
      steps: [
        'Stell die Bank ins Rack, die Lehne eine Raste flacher als senkrecht, und die Sicherheitsablagen auf Höhe deiner Schlüsselbeine im Sitzen.',
        'Setz dich mit dem Rücken an die Lehne, Füße breit, und greif die Stange knapp außerhalb der Schultern.',
        'Lass sie dir reichen oder drück sie von den Ablagen hoch, bis die Arme über den Schultern gestreckt sind.',
        'Senk sie vor dem Gesicht bis zum Kinn, die Unterarme bleiben senkrecht.',
        'Drück dicht am Gesicht hoch und nimm den Kopf wieder in die Linie.',
        'Senk sie nach der letzten Wiederholung vor dir auf die Sicherheitsablagen.',
      ],
      tips: [
        'Bei jedem schweren Satz steht jemand hinter dir. Allein nach einer Halterung hinter dem Kopf zu greifen, stresst die Schultern.',
        'Hängen geblieben? Auch dann fangen die Ablagen die Stange. Trainier nie ohne sie, sonst landet sie auf den Oberschenkeln.',
        'Löst sich der untere Rücken von der Lehne, nimm Gewicht weg.',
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
        'Press inside the rack, with the safety bars just below your shoulders. If you get stuck, let the bar down onto your upper back, then rack it.',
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
        'Drück im Rack, die Sicherheitsablagen knapp unter Schulterhöhe. Bleibst du hängen, lass die Stange auf den oberen Rücken sinken und leg sie dann ab.',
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
        'The “Shoulder press (dumbbell)” turns round at the ears, with the palms forwards. Choose one of them and stay with it.',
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
        '„Überkopfdrücken (Kurzhantel)“ kehrt schon an den Ohren um, mit den Handflächen nach vorn. Entscheide dich für eins und bleib dabei.',
      ],
    },
  },
  shoulder_press_dumbbell: {
    en: {
      steps: [
        'Stand at hip width and bring the dumbbells up to your ears, one after the other, palms facing forwards.',
        'Set your forearms upright and tighten belly and glutes.',
        'Press up in a slight arc until your arms are straight, without clinking the weights.',
        'Lower them to ear height and go straight into the next one.',
      ],
      tips: [
        'If your back arches, the pair is too heavy, or one foot belongs ahead of the other.',
        'Palms forwards and turning round at the ears: the “Dumbbell shoulder press” goes down to your shoulders. Choose one of them and stay with it, so your history stays in one place.',
        'When you can’t press any more, lower the dumbbells to your shoulders first, then to your sides.',
      ],
    },
    de: {
      steps: [
        'Steh hüftbreit und bring die Hanteln nacheinander auf Ohrhöhe, die Handflächen zeigen nach vorn.',
        'Stell die Unterarme senkrecht und spann Bauch und Gesäß an.',
        'Drück in leichtem Bogen hoch, bis die Arme gestreckt sind, ohne dass die Gewichte klirren.',
        'Senk sie bis auf Ohrhöhe und mach gleich weiter.',
      ],
      tips: [
        'Fällst du ins Hohlkreuz, ist das Paar zu schwer, oder ein Fuß gehört vor den anderen.',
        'Handflächen nach vorn und Umkehr an den Ohren: „Schulterdrücken (Kurzhantel)“ geht bis zu den Schultern. Entscheide dich für eins und bleib dabei, dann bleibt dein Verlauf beisammen.',
        'Geht keine Wiederholung mehr, senk die Hanteln erst zu den Schultern, dann an die Seiten.',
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
  arnold_press_dumbbell: {
    en: {
      steps: [
        'Sit against an upright backrest and help the dumbbells up to your shoulders with your knees.',
        'Begin in front of your shoulders, palms facing you and elbows in front of your ribs.',
        'Open your elbows and turn your palms forwards as you press.',
        'Finish with straight arms above your shoulders, palms forwards.',
        'Turn back on the same path on the way down.',
      ],
      tips: [
        'Turn all the way through the lift, not all at once at the bottom: if it pinches there, press without turning.',
        'Take a fifth less than in the normal press. At the end, lower the dumbbells to your shoulders, then to your thighs.',
      ],
    },
    de: {
      steps: [
        'Setz dich an eine senkrechte Lehne und bring die Hanteln mit den Knien zu den Schultern.',
        'Beginn vor den Schultern, die Handflächen zeigen zu dir, die Ellbogen sind vor den Rippen.',
        'Öffne die Ellbogen und dreh die Handflächen beim Drücken nach vorn.',
        'Oben sind die Arme über den Schultern gestreckt, die Handflächen zeigen nach vorn.',
        'Dreh auf dem Weg nach unten genauso zurück.',
      ],
      tips: [
        'Verteil die Drehung auf den ganzen Weg, statt sie unten auf einmal zu machen. Zwickt es dort, drück ohne Drehung.',
        'Nimm ein Fünftel weniger als beim normalen Drücken. Senk die Hanteln am Ende erst zu den Schultern, dann auf die Oberschenkel.',
      ],
    },
  },
  kettlebell_shoulder_press: {
    en: {
      steps: [
        'Bring the kettlebell to your shoulder with both hands: the ball rests on your forearm, your fist is below your chin.',
        'Stand at hip width, squeeze the handle and tighten belly and glutes.',
        'Press up in a slight outward curve, with your forearm upright and your wrist straight.',
        'Lock your arm beside your ear and hold for a moment.',
        'Pull it back down to your shoulder. Change sides after the set.',
      ],
      tips: [
        'If your hip pushes out to the side to help, take the next lighter bell.',
        'Stuck halfway? Let it back down to your shoulder. If it drifts out of reach, let it fall and step away: keep the floor around you clear.',
      ],
    },
    de: {
      steps: [
        'Bring die Kettlebell mit beiden Händen zur Schulter: Die Kugel liegt am Unterarm, die Faust ist unter dem Kinn.',
        'Steh hüftbreit, drück den Griff fest und spann Bauch und Gesäß an.',
        'Drück in leichtem Bogen nach außen hoch, der Unterarm bleibt senkrecht, das Handgelenk gerade.',
        'Streck den Arm neben dem Ohr durch und halt kurz.',
        'Zieh sie zurück zur Schulter. Wechsle nach dem Satz die Seite.',
      ],
      tips: [
        'Weicht die Hüfte zur Seite aus, um zu helfen, nimm die nächstleichtere.',
        'Auf halbem Weg hängen geblieben? Lass sie zurück zur Schulter. Driftet sie weg, lass sie fallen und geh zur Seite: Der Boden um dich herum ist frei.',
      ],
    },
  },
  single_arm_landmine_press_barbell: {
    en: {
      steps: [
        'Put one end of the bar into a landmine sleeve, or into a corner on a towel, and load the other end.',
        'Lift that end to your shoulder with both hands and stand in a stride, the leg of the free side in front.',
        'Lean in slightly and press forwards and up until your arm is straight.',
        'Let your shoulder blade follow at the end.',
        'Lower it slowly to the front of your shoulder. Change sides after the set.',
      ],
      tips: [
        'If your trunk turns with the bar, take weight off and point both hips ahead.',
        'Take hold with both hands before you change sides or put it down, and use a collar: the sleeve is tilted.',
      ],
    },
    de: {
      steps: [
        'Steck ein Ende der Stange in eine Landmine oder auf einem Handtuch in eine Ecke und belade das andere.',
        'Heb dieses Ende mit beiden Händen zur Schulter und geh in Schrittstellung, das Bein der freien Seite ist vorn.',
        'Lehn dich leicht hinein und drück nach vorn oben, bis der Arm gestreckt ist.',
        'Lass am Ende das Schulterblatt mitgehen.',
        'Senk sie langsam vorn zur Schulter. Wechsle nach dem Satz die Seite.',
      ],
      tips: [
        'Dreht sich der Rumpf mit, nimm Gewicht weg und richte beide Hüften nach vorn.',
        'Fass mit beiden Händen zu, bevor du wechselst oder ablegst, und nimm einen Verschluss: Das Ende steht schräg.',
      ],
    },
  },
  overhead_press_smith_machine: {
    en: {
      steps: [
        'Put a bench with a nearly upright backrest in the machine, so that the bar passes just in front of your nose.',
        'Set the stops at the height of your chin when you sit, so the bar can’t come lower.',
        'Grip a little wider than your shoulders, press up and turn the bar out of its hooks.',
        'Lower it to your chin and press until your arms are almost straight.',
        'Turn it back in and check that both hooks hold before you let go.',
      ],
      tips: [
        'If you have to poke your head forwards or back, move the bench, not your neck.',
        'Stuck? Turn your wrists and the hooks catch on the next peg, or let the bar down onto the stops.',
      ],
    },
    de: {
      steps: [
        'Stell eine Bank mit fast senkrechter Lehne so in die Maschine, dass die Stange knapp vor der Nase vorbeiläuft.',
        'Stell die Stopper auf die Höhe deines Kinns im Sitzen, dann kann die Stange nicht tiefer.',
        'Greif etwas breiter als schulterbreit, drück hoch und dreh die Stange aus den Haken.',
        'Senk sie bis zum Kinn und drück, bis die Arme fast gestreckt sind.',
        'Dreh sie wieder ein und prüf, ob beide Haken halten, bevor du loslässt.',
      ],
      tips: [
        'Musst du den Kopf vor- oder zurücknehmen, verschieb die Bank und nicht den Hals.',
        'Hängen geblieben? Dreh die Handgelenke, dann greifen die Haken in die nächste Raste, oder lass die Stange auf die Stopper sinken.',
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
  shoulder_press_machine_plates: {
    en: {
      steps: [
        'Load both sides equally and set the seat so that the handles are level with your chin or ears.',
        'Lean back, put your feet wide and grip so that your forearms are upright.',
        'Press until your arms are almost straight.',
        'Lower slowly and turn round before the levers hit their stops.',
      ],
      tips: [
        'Try the first set with half of what you press on the machine with a weight stack: levers differ a lot.',
        'If one side runs ahead, take weight off and let the weaker arm set the pace.',
        'Lower the levers onto their stops before you let go, and unload the sides in turn.',
      ],
    },
    de: {
      steps: [
        'Belade beide Seiten gleich und stell den Sitz so, dass die Griffe auf Höhe von Kinn oder Ohren sind.',
        'Lehn dich an, stell die Füße breit und greif so, dass die Unterarme senkrecht stehen.',
        'Drück, bis die Arme fast gestreckt sind.',
        'Senk langsam und dreh um, bevor die Hebel anschlagen.',
      ],
      tips: [
        'Mach den ersten Satz mit der Hälfte von dem, was du an der Maschine mit Gewichtsblock drückst: Hebel sind sehr verschieden.',
        'Eilt eine Seite voraus, nimm Gewicht weg und lass den schwächeren Arm das Tempo bestimmen.',
        'Leg die Hebel ganz ab, bevor du loslässt, und entlade die Seiten abwechselnd.',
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
  seated_lateral_raise_dumbbell: {
    en: {
      steps: [
        'Sit upright on the end of a bench, feet flat, with light dumbbells hanging beside your hips.',
        'Bend your elbows slightly and lead with them out and a little forwards.',
        'Stop at shoulder height.',
        'Lower over two to three seconds, and begin the next from a standstill.',
      ],
      tips: [
        'If your trunk rocks back to start, take the next lighter pair: you’ll need less than standing anyway.',
        'Keep the dumbbells off the bench at the bottom, or the muscle rests with every one.',
      ],
    },
    de: {
      steps: [
        'Setz dich aufrecht ans Ende einer Bank, Füße flach, leichte Hanteln hängen neben der Hüfte.',
        'Beug die Ellbogen leicht und führ mit ihnen zur Seite und etwas nach vorn.',
        'Stopp auf Schulterhöhe.',
        'Senk über zwei bis drei Sekunden und beginn die nächste aus dem Stillstand.',
      ],
      tips: [
        'Wippt der Rumpf zum Start zurück, nimm das nächstleichtere Paar: Das brauchst du hier ohnehin eher als im Stehen.',
        'Leg die Hanteln unten nicht auf der Bank ab, sonst ruht der Muskel jedes Mal aus.',
      ],
    },
  },
  side_lying_lateral_raise: {
    en: {
      steps: [
        'Lie on your side, propped on your lower forearm, and hold a very light dumbbell just above your thigh.',
        'Bend your upper elbow slightly and lock it.',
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
        'Leg dich auf die Seite, stütz dich auf den unteren Unterarm und halt eine sehr leichte Hantel knapp über dem Oberschenkel.',
        'Beug den oberen Ellbogen leicht und halt ihn so.',
        'Heb den Arm, bis er fast zur Decke zeigt.',
        'Stopp, bevor die Last verschwindet, und senk ihn langsam.',
      ],
      tips: [
        'Die Hälfte deines üblichen Gewichts beim Seitheben ist ein guter Anfang.',
        'Roll die obere Schulter etwas nach vorn, dann bleibt die Arbeit an der Seite des Muskels.',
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
  single_arm_lateral_raise_cable: {
    en: {
      steps: [
        'Set the pulley to the bottom, stand side-on and take the handle with the far hand, the cable running behind your back.',
        'Hold the frame with the other hand, feet close to it, and lean away until that arm is straight.',
        'Raise the working arm to shoulder height, elbow slightly bent.',
        'Resist the cable until your hand is back at your hip. Change after the set.',
      ],
      tips: [
        'If you pull yourself up to the frame, the lean does the work: stay as far out as you began.',
        'In the plain lateral raise at the cable you stand upright and the cable runs in front of you.',
      ],
    },
    de: {
      steps: [
        'Stell die Umlenkrolle nach unten, stell dich seitlich hin und nimm den Griff mit der entfernten Hand, das Kabel läuft hinter dem Rücken.',
        'Halt dich mit der anderen Hand am Gestell fest, die Füße nah dran, und lehn dich weg, bis dieser Arm gestreckt ist.',
        'Heb den arbeitenden Arm bis auf Schulterhöhe, der Ellbogen ist leicht gebeugt.',
        'Brems das Kabel, bis die Hand wieder an der Hüfte ist. Wechsle nach dem Satz.',
      ],
      tips: [
        'Ziehst du dich zum Gestell hin, macht der Körper die Arbeit: Bleib so weit draußen wie am Anfang.',
        'Beim einfachen Seitheben am Kabelzug stehst du aufrecht, und das Kabel läuft vor dir.',
      ],
    },
  },
  lateral_raise_machine: {
    en: {
      steps: [
        'Set the seat so that your shoulders are level with the pivots.',
        'Sit upright and lay your upper arms against the pads, hands loose.',
        'Push the pads up with your elbows to shoulder height.',
        'Lower slowly and turn round before the plates touch.',
      ],
      tips: [
        'If you grip hard and shrug, the neck takes over: open your hands and take a plate off.',
        'If your machine pinches at the top, stop a hand’s width lower.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Schultern auf Höhe der Drehachsen sind.',
        'Setz dich aufrecht hin und leg die Oberarme an die Polster, die Hände sind locker.',
        'Drück die Polster mit den Ellbogen bis auf Schulterhöhe.',
        'Senk langsam und dreh um, bevor die Platten aufliegen.',
      ],
      tips: [
        'Greifst du fest zu und ziehst die Schultern hoch, übernimmt der Nacken: Öffne die Hände und nimm eine Platte weg.',
        'Zwickt es oben, stopp eine Handbreit tiefer.',
      ],
    },
  },
  lateral_raise_band: {
    en: {
      steps: [
        'Look the band over for cracks, stand on its middle with both feet and take an end in each hand.',
        'Bend your elbows slightly and begin with some tension at your hips.',
        'Raise your arms out and a little forwards to shoulder height.',
        'Count to three on the way down, so the band doesn’t pull you.',
      ],
      tips: [
        'If you only get halfway, the band is too strong: stand on it with one foot, or take a lighter one.',
        'Hold the ends in your fists, not looped round your fingers.',
      ],
    },
    de: {
      steps: [
        'Prüf das Band auf Risse, stell dich mit beiden Füßen auf die Mitte und nimm in jede Hand ein Ende.',
        'Beug die Ellbogen leicht und beginn an der Hüfte mit etwas Zug.',
        'Heb die Arme zur Seite und etwas nach vorn bis auf Schulterhöhe.',
        'Zähl auf dem Weg nach unten bis drei, damit dich das Band nicht zieht.',
      ],
      tips: [
        'Kommst du nur halb hoch, ist das Band zu stark: Stell dich mit nur einem Fuß darauf oder nimm ein leichteres.',
        'Halt die Enden in der Faust, statt sie um die Finger zu wickeln.',
      ],
    },
  },
  front_raise_dumbbell: {
    en: {
      steps: [
        'Stand with the dumbbells in front of your thighs, palms towards you.',
        'Raise both arms, or one at a time, straight ahead to shoulder height.',
        'Keep your trunk upright and your elbows nearly straight.',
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
        'Heb beide Arme, oder einen nach dem anderen, gerade nach vorn bis auf Schulterhöhe.',
        'Der Rumpf bleibt aufrecht, die Ellbogen sind fast gestreckt.',
        'Senk langsam und beginn die nächste aus dem Stillstand.',
      ],
      tips: [
        'Beim Drücken arbeitet dieser Muskel ohnehin mit, zwei Sätze genügen.',
        'Stell dich an eine Wand, dann merkst du, ob du schwingst.',
      ],
    },
  },
  front_raise_barbell: {
    en: {
      steps: [
        'Stand with an empty or very light bar in front of your thighs, hands at shoulder width, palms towards you.',
        'Tighten your glutes and raise the bar with nearly straight arms.',
        'Stop at shoulder height.',
        'Lower it over three seconds and pause at your thighs.',
      ],
      tips: [
        'If your hips push the bar off, change to dumbbells: the lightest pair weighs less than any bar.',
        'Lift with your shoulders low. If they creep towards your ears, the set is over.',
      ],
    },
    de: {
      steps: [
        'Steh mit einer leeren oder sehr leichten Stange vor den Oberschenkeln, Hände schulterbreit, die Handflächen zeigen zu dir.',
        'Spann das Gesäß an und heb die Stange mit fast gestreckten Armen.',
        'Stopp auf Schulterhöhe.',
        'Senk sie über drei Sekunden und halt an den Oberschenkeln kurz an.',
      ],
      tips: [
        'Stößt die Hüfte die Stange an, wechsle zu Kurzhanteln: Das leichteste Paar wiegt weniger als jede Stange.',
        'Die Schultern bleiben tief. Kriechen sie zu den Ohren, ist der Satz vorbei.',
      ],
    },
  },
  front_raise_cable: {
    en: {
      steps: [
        'Fix a short bar or rope to the low pulley, turn your back to it and let the cable run between your legs.',
        'Take a small step forwards, so that the cable is tight with your hands at your thighs.',
        'Raise your nearly straight arms to eye height.',
        'Resist the cable all the way down to your thighs.',
      ],
      tips: [
        'If you fold forwards or lean back, take a plate off and put one foot ahead.',
        'To get out, lower the bar, step back to the tower and only then step over the cable.',
      ],
    },
    de: {
      steps: [
        'Häng eine kurze Stange oder ein Seil an die untere Umlenkrolle, dreh ihr den Rücken zu und lass das Kabel zwischen den Beinen durchlaufen.',
        'Geh einen kleinen Schritt nach vorn, sodass das Kabel mit den Händen an den Oberschenkeln schon straff ist.',
        'Heb die fast gestreckten Arme bis auf Augenhöhe.',
        'Brems das Kabel auf dem ganzen Weg zu den Oberschenkeln.',
      ],
      tips: [
        'Knickst du nach vorn ein oder lehnst dich zurück, nimm eine Platte weg und stell einen Fuß vor.',
        'Zum Aussteigen senk die Stange, geh rückwärts zum Turm und steig erst dann über das Kabel.',
      ],
    },
  },
  plate_front_raise: {
    en: {
      steps: [
        'Stand and hold a plate by its rim like a steering wheel, arms long in front of your thighs.',
        'Bend your elbows a little and keep them so.',
        'Raise the plate until you look through the hole in its middle.',
        'Lower it over two to three seconds.',
      ],
      tips: [
        'If you swing it up from the hips, take the next smaller plate.',
        'It ends at eye height. If it goes on above your head, record it as an overhead plate raise.',
      ],
    },
    de: {
      steps: [
        'Steh und halt eine Scheibe am Rand wie ein Lenkrad, die Arme sind lang vor den Oberschenkeln.',
        'Beug die Ellbogen ein wenig und halt sie so.',
        'Heb die Scheibe, bis du durch das Loch in der Mitte schaust.',
        'Senk sie über zwei bis drei Sekunden.',
      ],
      tips: [
        'Schwingst du sie aus der Hüfte hoch, nimm die nächstkleinere Scheibe.',
        'Auf Augenhöhe ist Schluss. Geht es weiter über den Kopf, trag Scheibenheben über Kopf ein.',
      ],
    },
  },
  overhead_plate_raise: {
    en: {
      steps: [
        'Stand at hip width and hold a light plate by its rim in front of your thighs.',
        'Tighten your belly and raise the plate in a wide arc with nearly straight arms.',
        'Go on past your eyes until it’s above the crown of your head.',
        'Lower it slowly on the same path.',
      ],
      tips: [
        'If your lower back arches before you reach the top, that’s your limit for today: stop there.',
        'Dry hands, thumbs round the rim. It passes over your face twice in each repetition.',
      ],
    },
    de: {
      steps: [
        'Steh hüftbreit und halt eine leichte Scheibe am Rand vor den Oberschenkeln.',
        'Spann den Bauch an und heb die Scheibe mit fast gestreckten Armen in einem weiten Bogen.',
        'Führ sie an den Augen vorbei, bis sie über dem Scheitel steht.',
        'Senk sie langsam auf demselben Weg.',
      ],
      tips: [
        'Fällst du ins Hohlkreuz, bevor du oben bist, ist das heute deine Grenze: Stopp dort.',
        'Trockne Hände, Daumen um den Rand. Die Scheibe kommt bei jeder Wiederholung zweimal am Gesicht vorbei.',
      ],
    },
  },
  front_raise_band: {
    en: {
      steps: [
        'Look the band over for cracks, stand on its middle and hold an end in each hand in front of your thighs.',
        'Raise your nearly straight arms to eye height, palms down.',
        'Hold for a second where the band pulls hardest.',
        'Lower over three seconds.',
      ],
      tips: [
        'If you lean back to get the last bit, stand on it with one foot only and leave more band free.',
        'The band runs up in front of you: keep it under the middle of your feet, so it can’t slip off towards your face.',
      ],
    },
    de: {
      steps: [
        'Prüf das Band auf Risse, stell dich auf die Mitte und halt vor den Oberschenkeln in jeder Hand ein Ende.',
        'Heb die fast gestreckten Arme bis auf Augenhöhe, die Handflächen zeigen nach unten.',
        'Halt eine Sekunde dort, wo das Band am stärksten zieht.',
        'Senk über drei Sekunden.',
      ],
      tips: [
        'Lehnst du dich für das letzte Stück zurück, stell dich nur mit einem Fuß darauf und lass mehr Band frei.',
        'Das Band läuft vor dir hoch: Es liegt unter der Fußmitte, damit es nicht abrutscht und ins Gesicht schnellt.',
      ],
    },
  },
  front_raise_suspension: {
    en: {
      steps: [
        'Pull hard on the straps once, face the anchor and take the handles with your palms down.',
        'Walk your feet forwards and lean back with straight arms at chest height, body in one line.',
        'Raise your straight arms overhead until your body comes upright.',
        'Let yourself back slowly, with your arms returning to chest height.',
      ],
      tips: [
        'If your hips sink or your elbows bend, you take the work off your shoulders: stand more upright and tighten your glutes.',
        'When your shoulders tire, bend your elbows, step back with one foot and stand up. Don’t let go while you lean.',
      ],
    },
    de: {
      steps: [
        'Zieh einmal kräftig an den Gurten, schau zur Befestigung und nimm die Griffe mit den Handflächen nach unten.',
        'Geh mit den Füßen nach vorn und lehn dich zurück, die Arme sind auf Brusthöhe gestreckt, der Körper ist eine Linie.',
        'Heb die gestreckten Arme über den Kopf, bis du aufrecht stehst.',
        'Lass dich langsam zurück, die Arme kommen wieder auf Brusthöhe.',
      ],
      tips: [
        'Sinkt die Hüfte oder beugen sich die Ellbogen, nimmst du den Schultern die Arbeit ab: Steh aufrechter und spann das Gesäß an.',
        'Sind die Schultern müde, beug die Ellbogen, setz einen Fuß zurück und richte dich auf. Lass nie los, solange du hängst.',
      ],
    },
  },
}
