/*
 * Holds the how-to texts for rowing exercises, from barbell, cable and machine rows to rings and
 * straps, as one constant object with no logic of its own. Each exercise key leads to an English
 * and a German block, and each block splits into steps, which are performed in sequence, and tips,
 * which stand apart from that sequence. A reader goes from exercise key to language to one of the
 * two lists. The import is type-only, so it is erased on compilation and this module loads nothing
 * at runtime.
 */
import type { Guides } from './guide'

/**
 * Keep both languages of an entry in step: their lists have equal lengths, e.g. seal_row_barbell
 * has four steps and three tips in each, and figures such as 30 to 45 degrees must change in both.
 * Step order matters, because later steps say "it" or "them" for things named earlier, and
 * chest_supported_t_bar_row ends by hooking the bar back in. Wording may differ between languages
 * where the advice agrees. Apostrophes inside the texts are typographic (’); a straight one would
 * end the single-quoted string unless escaped. const blocks reassignment only, so a change to the
 * object reaches every importer.
 */
export const supportedRowGuides: Guides = {
  row: {
    en: {
      steps: [
        'Set your trunk first: long back, tight belly, shoulders away from your ears.',
        'Begin each pull by moving your shoulder blades back.',
        'Follow with your elbows until your hands reach your trunk.',
        'Return slowly and let your shoulders glide forwards at the end.',
      ],
      tips: [
        'Pulling to the waist works the lats, pulling to the chest the upper back.',
        'For every press you train, plan at least one row.',
      ],
    },
    de: {
      steps: [
        'Stell zuerst den Rumpf ein: langer Rücken, fester Bauch, Schultern weg von den Ohren.',
        'Beginn jeden Zug mit den Schulterblättern.',
        'Dann folgen die Ellbogen, bis die Hände am Rumpf sind.',
        'Geh langsam zurück und lass die Schultern am Ende nach vorn gleiten.',
      ],
      tips: [
        'Ziehen zur Taille trainiert den Latissimus, Ziehen zur Brust den oberen Rücken.',
        'Plan für jede Druckübung mindestens einmal Rudern ein.',
      ],
    },
  },
  chest_supported_t_bar_row: {
    en: {
      steps: [
        'Set the footplate so that the top of the pad ends below your collarbones and your throat is free.',
        'Lean your breastbone on the pad, grip the handles and lift the bar off its rest.',
        'Pull until your elbows pass your sides and hold for a moment.',
        'Lower until your arms are straight and your shoulder blades slide apart.',
        'Hook the bar back in before you let go.',
      ],
      tips: [
        'If your chest leaves the pad, your back is helping: reduce the load.',
        'Handles that point inwards train the lats more, the wide ones the upper back.',
      ],
    },
    de: {
      steps: [
        'Stell die Fußplatte so, dass das Polster unter den Schlüsselbeinen endet und der Hals frei ist.',
        'Lehn das Brustbein ans Polster, fass die Griffe und heb die Stange aus der Ablage.',
        'Zieh, bis die Ellbogen am Körper vorbei sind, und halt kurz.',
        'Senk, bis die Arme gestreckt sind und die Schulterblätter auseinandergleiten.',
        'Häng die Stange wieder ein, bevor du loslässt.',
      ],
      tips: [
        'Löst sich die Brust vom Polster, hilft der Rücken mit: Nimm weniger Gewicht.',
        'Die engen Griffe fordern mehr den Latissimus, die breiten mehr den oberen Rücken.',
      ],
    },
  },
  chest_supported_incline_row_dumbbell: {
    en: {
      steps: [
        'Set the backrest to 30 to 45 degrees and lay a dumbbell on each side of it.',
        'Lie on it face down with your head above the edge and your toes on the floor, and pick up the dumbbells.',
        'Let them hang below your shoulders, then pull both elbows back past your ribs.',
        'Lower them slowly until your shoulder blades slide apart.',
      ],
      tips: [
        'If your chest lifts off the bench, you’re swinging: take lighter dumbbells.',
        'Look at the floor ahead of you, so that your neck stays long.',
      ],
    },
    de: {
      steps: [
        'Stell die Lehne auf 30 bis 45 Grad und leg links und rechts davon je eine Kurzhantel hin.',
        'Leg dich bäuchlings darauf, der Kopf ist über der Kante, die Zehen stehen am Boden, und nimm die Hanteln auf.',
        'Lass sie unter den Schultern hängen und zieh beide Ellbogen an den Rippen vorbei nach hinten.',
        'Senk sie langsam, bis die Schulterblätter auseinandergleiten.',
      ],
      tips: [
        'Hebt sich die Brust von der Bank, holst du Schwung: Nimm leichtere Hanteln.',
        'Schau schräg vor dir auf den Boden, dann bleibt der Nacken lang.',
      ],
    },
  },
  seal_row_barbell: {
    en: {
      steps: [
        'Put a flat bench on two solid boxes, high enough for your arms to hang straight with the bar just off the floor, and shake it: nothing may rock.',
        'Lie on it face down with your head beyond the end, and grip the bar clearly wider than the bench.',
        'Pull it towards the underside of the bench and draw your shoulder blades together.',
        'Lower it slowly until your arms are long.',
      ],
      tips: [
        'Chest, hips and legs stay on the bench: lifting them is the only way to cheat here.',
        'Fingers between bar and bench get crushed, so stop just before it touches.',
        'A bar that won’t come up simply goes to the floor: let it down and then get off.',
      ],
    },
    de: {
      steps: [
        'Stell eine Flachbank auf zwei stabile Kästen, so hoch, dass die Arme gestreckt hängen und die Stange knapp über dem Boden ist, und rüttle daran: Nichts darf wackeln.',
        'Leg dich bäuchlings darauf, der Kopf ragt über das Ende, und greif die Stange deutlich breiter als die Bank.',
        'Zieh sie zur Unterseite der Bank und die Schulterblätter zueinander.',
        'Senk sie langsam, bis die Arme lang sind.',
      ],
      tips: [
        'Brust, Hüfte und Beine bleiben auf der Bank: Nur wer sie anhebt, kann hier schummeln.',
        'Finger zwischen Stange und Bank werden gequetscht, also stopp kurz vor der Berührung.',
        'Geht die Stange nicht mehr hoch, leg sie einfach am Boden ab und steig dann von der Bank.',
      ],
    },
  },
  seal_row_dumbbell: {
    en: {
      steps: [
        'Raise a flat bench on two solid boxes until your arms can hang straight, check that it can’t rock, and put the dumbbells under it.',
        'Lie face down with your head beyond the end and take the dumbbells with palms facing each other.',
        'Pull your elbows up along your sides until your hands are level with the bench.',
        'Lower the dumbbells until your arms are long, without touching the floor.',
      ],
      tips: [
        'Legs that kick up with every pull mean too much weight.',
        'Keep your knuckles clear of the edge: row beside the bench, not against it.',
      ],
    },
    de: {
      steps: [
        'Stell eine Flachbank auf zwei stabile Kästen, bis die Arme gestreckt hängen können, prüf, dass nichts wackelt, und leg die Kurzhanteln darunter.',
        'Leg dich bäuchlings hin, der Kopf ragt über das Ende, und nimm die Hanteln mit den Handflächen zueinander.',
        'Zieh die Ellbogen seitlich am Körper hoch, bis die Hände auf Höhe der Bank sind.',
        'Senk die Hanteln, bis die Arme lang sind, ohne den Boden zu berühren.',
      ],
      tips: [
        'Schlagen die Beine bei jedem Zug hoch, ist es zu viel Gewicht.',
        'Pass auf die Knöchel auf: Rudere neben der Bank, nicht gegen die Kante.',
      ],
    },
  },
  seated_cable_row: {
    en: {
      steps: [
        'Put your feet on the rests, knees slightly bent, and sit up straight with long arms.',
        'Pull the handle to your navel and bring your chest towards it.',
        'Hold for a moment with your shoulder blades together.',
        'Let your arms be drawn forwards while your trunk stays nearly upright.',
      ],
      tips: [
        'Swaying back and forth trains momentum: ten degrees are enough.',
        'Slide back on the seat if the plates touch down before your arms are straight.',
      ],
    },
    de: {
      steps: [
        'Stell die Füße auf die Stützen, Knie leicht gebeugt, und sitz mit langen Armen aufrecht.',
        'Zieh den Griff zum Nabel und komm ihm mit der Brust entgegen.',
        'Halt kurz, die Schulterblätter sind zusammen.',
        'Lass die Arme nach vorn ziehen, der Rumpf bleibt fast aufrecht.',
      ],
      tips: [
        'Vor- und Zurückschaukeln trainiert nur den Schwung: Zehn Grad genügen.',
        'Rutsch auf dem Sitz nach hinten, wenn die Platten aufsetzen, bevor die Arme gestreckt sind.',
      ],
    },
  },
  seated_cable_row_bar_grip: {
    en: {
      steps: [
        'Clip a straight bar to the low pulley, grip it overhand at shoulder width and put your feet on the rests.',
        'Push yourself back with your legs until your arms are long, and sit upright with soft knees.',
        'Pull the bar to the bottom end of your breastbone, elbows a little away from your sides.',
        'Hold for a second, then let your arms and shoulder blades be drawn forwards.',
      ],
      tips: [
        'If your wrists bend at the end, you’re pulling with your hands: lead with your elbows.',
        'Put the bar back by bending your knees and sliding forwards, not by reaching with a round back.',
      ],
    },
    de: {
      steps: [
        'Häng eine gerade Stange an den unteren Zug, greif sie schulterbreit im Obergriff und stell die Füße auf die Stützen.',
        'Schieb dich mit den Beinen zurück, bis die Arme lang sind, und sitz aufrecht mit lockeren Knien.',
        'Zieh die Stange zum unteren Ende des Brustbeins, die Ellbogen stehen etwas ab.',
        'Halt eine Sekunde und lass dann Arme und Schulterblätter nach vorn gleiten.',
      ],
      tips: [
        'Knicken die Handgelenke am Ende ab, ziehst du mit den Händen: Führ mit den Ellbogen.',
        'Leg die Stange ab, indem du die Knie beugst und nach vorn rutschst, nicht mit rundem Rücken.',
      ],
    },
  },
  seated_cable_row_bar_wide_grip: {
    en: {
      steps: [
        'Clip a long bar to the low pulley and grip it overhand, a hand’s width outside your shoulders.',
        'Put your feet on the rests, push back with your legs and sit upright with long arms.',
        'Pull the bar to your lower chest with your elbows pointing out to the sides.',
        'Squeeze your shoulder blades together for a second and return slowly.',
      ],
      tips: [
        'Pull to your belly and the lats take over again: the bar belongs higher here.',
        'Plan less weight than with the close handle; shoulders at your ears mean it’s too much.',
      ],
    },
    de: {
      steps: [
        'Häng eine lange Stange an den unteren Zug und greif sie im Obergriff, eine Handbreit außerhalb der Schultern.',
        'Stell die Füße auf die Stützen, schieb dich mit den Beinen zurück und sitz mit langen Armen aufrecht.',
        'Zieh die Stange zur unteren Brust, die Ellbogen zeigen nach außen.',
        'Drück die Schulterblätter eine Sekunde zusammen und geh langsam zurück.',
      ],
      tips: [
        'Ziehst du zum Bauch, übernimmt wieder der Latissimus: Die Stange gehört hier höher.',
        'Plan weniger Gewicht ein als mit dem engen Griff; Schultern an den Ohren heißen: zu viel.',
      ],
    },
  },
  single_arm_cable_row: {
    en: {
      steps: [
        'Set the pulley at navel height, take the handle in one hand and step back until the plates lift.',
        'Put the opposite foot forwards and bend your knees a little.',
        'Let the cable draw your shoulder forwards without turning your chest.',
        'Pull your elbow close to your side until it’s past your hip, and hold briefly.',
        'Return slowly and do as many with the other arm.',
      ],
      tips: [
        'Rest your free hand on your breastbone: it tells you when your trunk turns with the pull.',
        'If you have to lean back to hold the weight, it’s too heavy.',
      ],
    },
    de: {
      steps: [
        'Stell die Umlenkrolle auf Nabelhöhe, nimm den Griff in eine Hand und geh zurück, bis sich die Platten heben.',
        'Stell den Fuß der Gegenseite nach vorn und beug die Knie ein wenig.',
        'Lass das Kabel die Schulter nach vorn ziehen, ohne dass sich die Brust dreht.',
        'Zieh den Ellbogen eng am Körper, bis er an der Hüfte vorbei ist, und halt kurz.',
        'Geh langsam zurück und mach mit dem anderen Arm gleich viele.',
      ],
      tips: [
        'Leg die freie Hand aufs Brustbein: Sie merkt, wenn sich der Rumpf mitdreht.',
        'Musst du dich zurücklehnen, um das Gewicht zu halten, ist es zu schwer.',
      ],
    },
  },
  squat_row: {
    en: {
      steps: [
        'Set the pulley at belly height, take the handle in both hands and step back until the plates lift.',
        'Stand at shoulder width and sit down into the squat with long arms and a long back.',
        'Push through your whole foot to stand up, and begin to row when you’re halfway.',
        'Finish upright with the handle at your waist and your shoulder blades together.',
        'Stretch your arms first, then sit down again.',
      ],
      tips: [
        'Legs first, arms second: pulling too early tips you forwards.',
        'If the cable lifts your heels or rounds your back, take less weight.',
      ],
    },
    de: {
      steps: [
        'Stell die Umlenkrolle auf Bauchhöhe, fass den Griff mit beiden Händen und geh zurück, bis sich die Platten heben.',
        'Steh schulterbreit und setz dich mit langen Armen und langem Rücken in die Hocke.',
        'Drück dich über den ganzen Fuß hoch und fang auf halber Höhe an zu rudern.',
        'Am Ende stehst du aufrecht, der Griff ist an der Taille, die Schulterblätter sind zusammen.',
        'Streck zuerst die Arme und setz dich dann wieder.',
      ],
      tips: [
        'Erst die Beine, dann die Arme: Wer zu früh zieht, kippt nach vorn.',
        'Zieht dich das Kabel auf die Zehen oder in den Rundrücken, nimm weniger Gewicht.',
      ],
    },
  },
  seated_row_machine: {
    en: {
      steps: [
        'Set the chest pad so that you can only just reach the handles.',
        'Lean your breastbone against it and put your feet down firmly.',
        'Pull your elbows straight back and hold for a second.',
        'Stretch your arms slowly and let your shoulder blades spread.',
      ],
      tips: [
        'If your chest leaves the pad, reduce the load.',
        'One arm at a time shows you differences between the sides.',
      ],
    },
    de: {
      steps: [
        'Stell das Brustpolster so, dass du die Griffe gerade noch erreichst.',
        'Lehn das Brustbein daran und stell die Füße fest auf.',
        'Zieh die Ellbogen gerade nach hinten und halt eine Sekunde.',
        'Streck die Arme langsam und lass die Schulterblätter auseinandergleiten.',
      ],
      tips: [
        'Löst sich die Brust vom Polster, nimm weniger Gewicht.',
        'Einarmig merkst du Unterschiede zwischen den Seiten.',
      ],
    },
  },
  iso_lateral_row_machine: {
    en: {
      steps: [
        'Load both sides with the same weight and set the seat so that the handles are level with your lower chest.',
        'Lean your breastbone against the pad and plant your feet.',
        'Pull your elbows back past your ribs, both together or one after the other.',
        'Hold briefly, then straighten your arms slowly until your shoulder blades spread.',
      ],
      tips: [
        'With one arm at a time, keep hold of the other handle, so that your trunk doesn’t turn.',
        'The weaker side sets the weight and the number for both.',
      ],
    },
    de: {
      steps: [
        'Belade beide Seiten gleich und stell den Sitz so, dass die Griffe auf Höhe der unteren Brust sind.',
        'Lehn das Brustbein ans Polster und stell die Füße fest auf.',
        'Zieh die Ellbogen an den Rippen vorbei, beide zugleich oder nacheinander.',
        'Halt kurz und streck die Arme dann langsam, bis die Schulterblätter auseinandergehen.',
      ],
      tips: [
        'Rudere einarmig, ohne den anderen Griff loszulassen, dann dreht sich der Rumpf nicht mit.',
        'Die schwächere Seite bestimmt Gewicht und Zahl für beide.',
      ],
    },
  },
  iso_lateral_low_row: {
    en: {
      steps: [
        'Load both sides alike and set the seat so that your arms reach forwards and down to the handles.',
        'Press your breastbone against the pad and let your shoulders glide forwards.',
        'Draw the handles to your waist with your elbows close to your sides.',
        'Return over two seconds until your arms are straight.',
      ],
      tips: [
        'If your hands end at your chest instead of your waist, set the seat higher.',
        'Leaning back to finish the pull takes the work from your lats: stay on the pad.',
      ],
    },
    de: {
      steps: [
        'Belade beide Seiten gleich und stell den Sitz so, dass die Arme schräg nach unten zu den Griffen reichen.',
        'Drück das Brustbein ans Polster und lass die Schultern nach vorn gleiten.',
        'Zieh die Griffe zur Taille, die Ellbogen bleiben eng am Körper.',
        'Geh in zwei Sekunden zurück, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Enden die Hände an der Brust statt an der Taille, stell den Sitz höher.',
        'Wer sich für das letzte Stück zurücklehnt, nimmt dem Latissimus die Arbeit: Bleib am Polster.',
      ],
    },
  },
  iso_lateral_high_row_machine: {
    en: {
      steps: [
        'Load both sides alike and set the seat so that you have to stretch for the handles.',
        'Stand up to take them, then sit down with them and press your chest or thighs against the pads.',
        'Pull down and back to the sides of your chest, elbows towards your hips.',
        'Let the handles up slowly until your arms are long and your shoulders rise a little.',
      ],
      tips: [
        'Throwing your trunk back starts the weight, not the muscle: go lighter and begin with your shoulder blades.',
        'After the last one stand up with the handles and lead them to their stop; let go early and the levers fly up.',
      ],
    },
    de: {
      steps: [
        'Belade beide Seiten gleich und stell den Sitz so, dass du dich nach den Griffen strecken musst.',
        'Steh auf, um sie zu fassen, setz dich mit ihnen hin und drück Brust oder Oberschenkel an die Polster.',
        'Zieh nach unten und hinten zu den Seiten der Brust, die Ellbogen Richtung Hüfte.',
        'Lass die Griffe langsam hoch, bis die Arme lang sind und die Schultern etwas steigen.',
      ],
      tips: [
        'Wirfst du dich zurück, arbeitet der Schwung: Nimm weniger Gewicht und beginn mit den Schulterblättern.',
        'Steh nach der letzten Wiederholung mit den Griffen auf und führ sie zum Anschlag; lässt du früher los, schnellen die Hebel hoch.',
      ],
    },
  },
  ring_row: {
    en: {
      steps: [
        'Hang the rings at hip height, hold them and lean back with straight arms.',
        'Walk your feet forwards until the angle suits you.',
        'Pull your chest to the rings and turn your palms inwards on the way.',
        'Lower yourself in one piece until your arms are long.',
      ],
      tips: [
        'Feet further forwards or on a box make it harder.',
        'Keep your hips up: they like to leave the party first.',
      ],
    },
    de: {
      steps: [
        'Häng die Ringe auf Hüfthöhe, halt sie fest und lehn dich mit gestreckten Armen zurück.',
        'Geh mit den Füßen nach vorn, bis der Winkel passt.',
        'Zieh die Brust zu den Ringen und dreh dabei die Handflächen nach innen.',
        'Lass dich als Ganzes ab, bis die Arme lang sind.',
      ],
      tips: [
        'Mit den Füßen weiter vorn oder auf einer Box wird es schwerer.',
        'Halt die Hüfte oben: Sie gibt gern als Erste auf.',
      ],
    },
  },
  inverted_row: {
    en: {
      steps: [
        'Set a bar at hip height, lie under it and grip it a little wider than your shoulders.',
        'Stretch your body from heels to head and lift your hips.',
        'Pull until your lower chest touches the bar.',
        'Go down slowly to straight arms without sagging.',
      ],
      tips: [
        'Bend your knees and put your feet flat if straight legs are too hard.',
        'This is the best preparation for your first pull-up.',
      ],
    },
    de: {
      steps: [
        'Leg eine Stange auf Hüfthöhe, leg dich darunter und greif etwas breiter als schulterbreit.',
        'Streck den Körper von den Fersen bis zum Kopf und heb die Hüfte.',
        'Zieh dich hoch, bis die untere Brust die Stange berührt.',
        'Geh langsam zum gestreckten Arm zurück, ohne durchzuhängen.',
      ],
      tips: [
        'Stell die Füße mit gebeugten Knien auf, wenn gestreckte Beine zu schwer sind.',
        'Die beste Vorbereitung auf deinen ersten Klimmzug.',
      ],
    },
  },
  low_row_suspension: {
    en: {
      steps: [
        'Set the straps to half their length, face the anchor and hold the handles with palms facing each other.',
        'Lean back on straight arms with your body in one line from heels to head.',
        'Pull your lower ribs up between the handles, elbows brushing your sides.',
        'Lower yourself slowly until your arms are long.',
      ],
      tips: [
        'Step back to stand steeper if your hips sag or your shoulders creep up.',
        'Test the anchor with a strong tug before you lean into it: if it gives, you fall on your back.',
      ],
    },
    de: {
      steps: [
        'Stell die Gurte auf halbe Länge, dreh dich zur Aufhängung und halt die Griffe mit den Handflächen zueinander.',
        'Lehn dich an gestreckten Armen zurück, der Körper ist von den Fersen bis zum Kopf eine Linie.',
        'Zieh die unteren Rippen zwischen die Griffe, die Ellbogen streifen am Körper entlang.',
        'Lass dich langsam ab, bis die Arme lang sind.',
      ],
      tips: [
        'Geh einen Schritt zurück und steh steiler, wenn die Hüfte durchhängt oder die Schultern hochwandern.',
        'Zieh einmal kräftig an der Aufhängung, bevor du dich hineinlehnst: Gibt sie nach, fällst du auf den Rücken.',
      ],
    },
  },
}
