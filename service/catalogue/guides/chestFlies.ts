/*
 * Holds the written instructions for chest fly exercises, on a bench, machine, cables, band or
 * suspension handles, as one constant object with no logic. Each exercise key leads to an English
 * and a German version, and each version to a list of steps and a list of tips. Steps run in the
 * order the movement is carried out, from setting up to the return, while tips hold corrections,
 * limits and warnings. The import is type-only, so it disappears when compiled and this module
 * loads nothing from the guide module at run time; the type serves to check the object's shape.
 */
import type { Guides } from './guide'

/**
 * Keep both languages in step when editing: chest_fly has four steps and two tips in each,
 * decline_chest_fly_dumbbell five and three. List order carries meaning, since later steps say
 * "them" or "the same arc" and depend on what came before. Some advice leans on a neighbouring
 * entry: chest_fly_machine sends readers with bent-arm pads to the pec deck, which the German text
 * calls Butterfly, matching butterfly_pec_deck. Apostrophes inside the English text are the curly
 * kind, because a straight one would end the single-quoted string. A key repeated within this
 * literal is a TypeScript error.
 */
export const chestFlyGuides: Guides = {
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
  incline_chest_fly_dumbbell: {
    en: {
      steps: [
        'Set the backrest to about 30 degrees and lie back with two light dumbbells over your upper chest, palms facing each other.',
        'Bend your elbows slightly and keep that angle.',
        'Open your arms until your hands are level with your chest and you feel a stretch.',
        'Bring them together on the same arc, over your collarbones.',
      ],
      tips: [
        'Too much weight shows when your elbows bend on the way up: take the next lighter pair.',
        'At the end bring the dumbbells together over your chest and down to your thighs; don’t drop them with your arms out.',
      ],
    },
    de: {
      steps: [
        'Stell die Lehne auf etwa 30 Grad und leg dich mit zwei leichten Kurzhanteln über der oberen Brust zurück, Handflächen zueinander.',
        'Beug die Ellbogen leicht und behalt den Winkel bei.',
        'Öffne die Arme, bis die Hände auf Brusthöhe sind und du eine Dehnung spürst.',
        'Führ sie auf demselben Bogen über den Schlüsselbeinen zusammen.',
      ],
      tips: [
        'Beugen sich die Ellbogen auf dem Weg nach oben, ist es zu schwer: Nimm das nächstleichtere Paar.',
        'Führ die Hanteln am Ende über der Brust zusammen und auf die Oberschenkel; lass sie nicht mit offenen Armen fallen.',
      ],
    },
  },
  decline_chest_fly_dumbbell: {
    en: {
      steps: [
        'Set the bench to about 15 degrees downwards, lock your feet in and hold two light dumbbells to your chest as you lie back.',
        'Press them up over your lower chest, palms facing each other, and bend your elbows slightly.',
        'Open your arms slowly until your hands are level with your chest.',
        'Close them again on the same arc.',
        'Bring the dumbbells to your chest and put them on the floor one after the other before you sit up.',
      ],
      tips: [
        'The weights drift towards your head by themselves: keep them over your lower chest.',
        'If the arc gets stuck, bend your elbows and bring the dumbbells in to your chest.',
        'With high blood pressure or glaucoma do flies on the flat bench.',
      ],
    },
    de: {
      steps: [
        'Stell die Bank auf etwa 15 Grad abwärts, hak die Füße ein und halt zwei leichte Kurzhanteln beim Zurücklegen an der Brust.',
        'Drück sie über die untere Brust, Handflächen zueinander, und beug die Ellbogen leicht.',
        'Öffne die Arme langsam, bis die Hände auf Brusthöhe sind.',
        'Schließ sie auf demselben Bogen.',
        'Hol die Hanteln zur Brust und leg sie nacheinander auf den Boden, bevor du dich aufsetzt.',
      ],
      tips: [
        'Die Gewichte wandern von allein zum Kopf: Halt sie über der unteren Brust.',
        'Kommst du nicht mehr hoch, beug die Ellbogen und hol die Hanteln an die Brust.',
        'Bei Bluthochdruck oder Glaukom mach Fliegende auf der Flachbank.',
      ],
    },
  },
  around_the_world: {
    en: {
      steps: [
        'Lie on a flat bench with two very light dumbbells beside your hips, palms up and elbows slightly bent.',
        'Sweep your arms out and up in a wide arc, level with the bench, until the dumbbells are above your head.',
        'Go back to your hips on the same arc, just as slowly.',
      ],
      tips: [
        'One to four kilos are enough: on long arms the weight pulls at your shoulders.',
        'If it pinches when your hands pass your shoulders, turn back at shoulder height.',
        'Ribs that rise as your arms go overhead mean you’ve gone too far.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf eine Flachbank, zwei sehr leichte Kurzhanteln neben der Hüfte, Handflächen nach oben, Ellbogen leicht gebeugt.',
        'Führ die Arme auf Bankhöhe in weitem Bogen nach außen und oben, bis die Hanteln über dem Kopf sind.',
        'Geh auf demselben Bogen genauso langsam zur Hüfte zurück.',
      ],
      tips: [
        'Ein bis vier Kilo genügen: Am langen Arm zieht das Gewicht an der Schulter.',
        'Zwickt es, wenn die Hände an den Schultern vorbeikommen, kehr auf Schulterhöhe um.',
        'Heben sich die Rippen, wenn die Arme über den Kopf gehen, war es zu weit.',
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
  chest_fly_machine: {
    en: {
      steps: [
        'Set the seat so that the handles are level with your chest, and the start position so that your hands stay just ahead of your shoulders.',
        'Sit with your back on the pad and hold the handles with long, slightly bent arms.',
        'Bring your hands together in a wide arc and squeeze for a second.',
        'Open your arms slowly as far as the stop.',
      ],
      tips: [
        'If your shoulders come off the pad, you’re pushing with them: less weight, breastbone up.',
        'Here your arms stay long; a machine with pads for bent arms is the pec deck.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Griffe auf Brusthöhe sind, und den Start so, dass die Hände knapp vor den Schultern bleiben.',
        'Setz dich mit dem Rücken ans Polster und halt die Griffe mit langen, leicht gebeugten Armen.',
        'Führ die Hände im weiten Bogen zusammen und spann eine Sekunde an.',
        'Öffne die Arme langsam bis zum Anschlag.',
      ],
      tips: [
        'Lösen sich die Schultern vom Polster, drückst du mit ihnen: weniger Gewicht, Brustbein hoch.',
        'Hier bleiben die Arme lang; eine Maschine mit Polstern für gebeugte Arme ist der Butterfly.',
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
  low_cable_fly_crossovers: {
    en: {
      steps: [
        'Set both pulleys to the bottom, take the handles with palms forwards and step ahead into a short stride.',
        'Start with your hands beside your hips and your elbows slightly bent.',
        'Scoop your hands up and together until they meet at eye level, palms up.',
        'Lower them slowly on the same path until your chest stretches.',
      ],
      tips: [
        'If your shoulders rise with your hands, take less weight and keep your neck long.',
        'Bending your elbows on the way up makes it a curl: the angle stays.',
      ],
    },
    de: {
      steps: [
        'Stell beide Umlenkrollen ganz nach unten, nimm die Griffe mit den Handflächen nach vorn und mach einen kurzen Schritt vor.',
        'Beginn mit den Händen neben der Hüfte, die Ellbogen sind leicht gebeugt.',
        'Führ die Hände nach oben zusammen, bis sie sich auf Augenhöhe treffen, Handflächen nach oben.',
        'Senk sie langsam auf demselben Weg, bis du die Dehnung in der Brust spürst.',
      ],
      tips: [
        'Steigen die Schultern mit den Händen, nimm weniger Gewicht und mach den Nacken lang.',
        'Beugst du auf dem Weg nach oben die Ellbogen, wird es ein Curl: Der Winkel bleibt.',
      ],
    },
  },
  single_arm_cable_crossover: {
    en: {
      steps: [
        'Set one pulley at shoulder height or above, take the handle and stand side-on with your feet apart.',
        'Step away until the cable is tight with your arm out to the side, elbow slightly bent.',
        'Sweep your hand down and across until it’s past the middle of your body.',
        'Hold for a second, return slowly, and do as many on the other side.',
      ],
      tips: [
        'If your hips or chest turn with the hand, the weight is too heavy.',
        'Lay your free hand on the working side of your chest: you’ll feel whether it does the job.',
      ],
    },
    de: {
      steps: [
        'Stell eine Umlenkrolle auf Schulterhöhe oder höher, nimm den Griff und stell dich seitlich dazu, Füße auseinander.',
        'Geh so weit weg, dass das Kabel bei seitlich ausgestrecktem Arm gespannt ist, der Ellbogen ist leicht gebeugt.',
        'Führ die Hand nach unten und vor dem Körper vorbei, bis sie über die Mitte hinaus ist.',
        'Halt eine Sekunde, geh langsam zurück und mach auf der anderen Seite gleich viele.',
      ],
      tips: [
        'Drehen sich Hüfte oder Brust mit, ist es zu schwer.',
        'Leg die freie Hand auf die arbeitende Brustseite: So spürst du, ob sie die Arbeit macht.',
      ],
    },
  },
  seated_chest_flys_cable: {
    en: {
      steps: [
        'Put a bench with an upright backrest between two pulleys set at chest height, slightly in front of them.',
        'Take one handle after the other, sit down and lean your back against the rest.',
        'Bring your hands together in front of your chest with slightly bent elbows.',
        'Open your arms slowly until your hands are in line with your chest.',
      ],
      tips: [
        'If your back leaves the rest, the cables are too heavy.',
        'Put the handles back one at a time, turning with the cable rather than reaching behind you.',
      ],
    },
    de: {
      steps: [
        'Stell eine Bank mit aufrechter Lehne zwischen zwei Züge auf Brusthöhe, ein kleines Stück davor.',
        'Nimm einen Griff nach dem anderen, setz dich und lehn den Rücken an.',
        'Führ die Hände mit leicht gebeugten Ellbogen vor der Brust zusammen.',
        'Öffne die Arme langsam, bis die Hände in einer Linie mit der Brust sind.',
      ],
      tips: [
        'Löst sich der Rücken von der Lehne, sind die Kabel zu schwer.',
        'Häng die Griffe einzeln zurück und dreh dich dabei mit, statt hinter dich zu greifen.',
      ],
    },
  },
  chest_fly_band: {
    en: {
      steps: [
        'Fix the band behind you at chest height to something that can’t give way, and take an end in each hand.',
        'Step forwards until it’s tight with your arms open, and stand in a short stride.',
        'Bring your hands together in front of your chest with slightly bent elbows, and hold for two seconds.',
        'Let your arms open slowly, no further than your shoulders.',
      ],
      tips: [
        'If the band throws your arms back, step closer to the anchor.',
        'Look for tears and tug at the anchor first: it’s behind you, where you won’t see it slip.',
      ],
    },
    de: {
      steps: [
        'Befestige das Band auf Brusthöhe hinter dir an etwas, das nicht nachgibt, und nimm in jede Hand ein Ende.',
        'Geh nach vorn, bis es bei offenen Armen gespannt ist, und steh in einem kurzen Schritt.',
        'Führ die Hände mit leicht gebeugten Ellbogen vor der Brust zusammen und halt zwei Sekunden.',
        'Lass die Arme langsam aufgehen, höchstens bis auf Schulterlinie.',
      ],
      tips: [
        'Reißt dir das Band die Arme zurück, geh näher an die Befestigung.',
        'Such vorher nach Rissen und zieh einmal kräftig: Die Befestigung ist hinter dir, du siehst nicht, wenn sie rutscht.',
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
        'If your arms open further than you can close them, take a step forwards: you’re standing again.',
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
        'Gehen die Arme weiter auf, als du sie schließen kannst, mach einen Schritt nach vorn: Dann stehst du wieder.',
      ],
    },
  },
}
