/*
 * Supplies the English and German instructions for rows, pulldowns, pull-ups, levers and hangs as
 * constant data assembled once at module load. Lookup goes from exercise key to language to the
 * ordered `steps` and the separate `tips`. Most entries are written inline, but one guide is built
 * first as its own constant and then placed in the map under two keys, so those keys share a
 * single object. Only the map is exported, which makes it the sole way for other modules to reach
 * that shared text. Both imports are types and leave no runtime dependency behind.
 */
import type { Guide, Guides } from './guide'

/**
 * Kept outside the map because two keys, `bent_over_row_dumbbell` and
 * `dumbbell_row.bent_over_two_arm`, describe the same movement. Both hold a reference to this
 * object, not a copy: rewording a step here changes both entries, and code that altered the object
 * at run time through one key would show the change under the other. If the two ever need
 * different text, one of them must get its own literal. The constant has to stay above the map,
 * since the map reads it while the module is being evaluated and a `const` read before its
 * declaration throws a ReferenceError.
 */
const twoDumbbellRow: Guide = {
  en: {
    steps: [
      'Hold two dumbbells and hinge at the hips until your trunk is somewhat above level.',
      'Let the weights hang below your shoulders and set your back flat.',
      'Pull both elbows back towards your hips.',
      'Lower the weights slowly until your arms are long again.',
    ],
    tips: [
      'If your trunk rises with every pull, take less weight.',
      'Squeeze your glutes a little to take load off the lower back.',
    ],
  },
  de: {
    steps: [
      'Nimm zwei Kurzhanteln und beug dich aus der Hüfte vor, bis der Rumpf etwas über der Waagerechten ist.',
      'Lass die Gewichte unter den Schultern hängen und mach den Rücken gerade.',
      'Zieh beide Ellbogen nach hinten zur Hüfte.',
      'Senk die Gewichte langsam, bis die Arme wieder lang sind.',
    ],
    tips: [
      'Richtet sich der Rumpf bei jedem Zug auf, nimm weniger Gewicht.',
      'Spann das Gesäß etwas an, das entlastet den unteren Rücken.',
    ],
  },
}

/**
 * The map is flat. A key with a dot, such as `front_lever.tuck`, is one plain property name, so it
 * needs quotes here and brackets when read: `backGuides['front_lever.tuck']`. Writing
 * `backGuides.front_lever.tuck` would instead look for `tuck` on the `front_lever` guide, which
 * holds just `en` and `de`. Dotted entries carry their complete text and take nothing from the
 * entry named before the dot. That matters for `dumbbell_row`, which describes a one-arm row
 * braced on a bench, while `dumbbell_row.bent_over_two_arm` is an unsupported row with two
 * weights; swapping one for the other would give wrong instructions.
 */
export const backGuides: Guides = {
  barbell_row: {
    en: {
      steps: [
        'Lift the bar with a flat back and hinge until your trunk is between 30 and 45 degrees above level.',
        'Bend your knees slightly and let the bar hang from straight arms.',
        'Row it to the lower ribs and squeeze your shoulder blades together.',
        'Let it down under control without changing your hip angle.',
      ],
      tips: [
        'Keep the bar close: if it drifts away, your lower back pays.',
        'An underhand grip brings in more biceps and lower lats.',
      ],
    },
    de: {
      steps: [
        'Heb die Stange mit geradem Rücken an und beug dich vor, bis der Rumpf 30 bis 45 Grad über der Waagerechten ist.',
        'Beug die Knie leicht und lass die Stange an gestreckten Armen hängen.',
        'Zieh sie zu den unteren Rippen und drück die Schulterblätter zusammen.',
        'Lass sie kontrolliert hinunter, der Hüftwinkel bleibt gleich.',
      ],
      tips: [
        'Halt die Stange nah am Körper: Wandert sie weg, bezahlt der untere Rücken.',
        'Im Untergriff arbeiten Bizeps und unterer Latissimus mehr mit.',
      ],
    },
  },
  bent_over_row_dumbbell: twoDumbbellRow,
  'dumbbell_row.bent_over_two_arm': twoDumbbellRow,
  dumbbell_row: {
    en: {
      steps: [
        'Put one knee and the same hand on a bench and the other foot on the floor.',
        'Let the dumbbell hang below your shoulder with your back level.',
        'Draw your elbow up and back past your ribs.',
        'Lower the weight until you feel your shoulder blade slide forwards.',
      ],
      tips: [
        'Don’t twist your chest open to gain height.',
        'Start with the weaker arm and match its number with the other.',
      ],
    },
    de: {
      steps: [
        'Stütz ein Knie und die Hand derselben Seite auf eine Bank, der andere Fuß steht am Boden.',
        'Lass die Hantel unter der Schulter hängen, der Rücken ist waagerecht.',
        'Zieh den Ellbogen nach oben und hinten an den Rippen vorbei.',
        'Senk das Gewicht, bis du spürst, wie das Schulterblatt nach vorn gleitet.',
      ],
      tips: [
        'Dreh die Brust nicht auf, um höher zu kommen.',
        'Beginn mit dem schwächeren Arm und mach mit dem anderen gleich viele.',
      ],
    },
  },
  one_arm_kettlebell_row: {
    en: {
      steps: [
        'Take a long stride and rest your forearm on the front thigh.',
        'Grip the bell beside your front foot with the free arm.',
        'Row it to your waist with your elbow brushing your side.',
        'Put it back down almost to the floor and keep your shoulders level.',
      ],
      tips: [
        'Lengthen the stride if you bump into your own knee.',
        'Hold the bell at the top for a second: that’s where a swing shows.',
      ],
    },
    de: {
      steps: [
        'Mach einen langen Schritt und stütz den Unterarm auf den vorderen Oberschenkel.',
        'Greif die Kettlebell neben dem vorderen Fuß mit dem freien Arm.',
        'Zieh sie zur Taille, der Ellbogen streift an der Seite entlang.',
        'Senk sie fast bis zum Boden, die Schultern bleiben auf einer Höhe.',
      ],
      tips: [
        'Mach den Schritt länger, wenn du an dein eigenes Knie stößt.',
        'Halt die Kettlebell oben eine Sekunde: Dort zeigt sich jeder Schwung.',
      ],
    },
  },
  t_bar_row: {
    en: {
      steps: [
        'Stand over the loaded end with a foot on each side and grip the handle.',
        'Lift it with your legs and hinge forwards with a flat back.',
        'Pull the plates towards your belly until your elbows pass your body.',
        'Lower them until your arms are straight, without putting them down.',
      ],
      tips: [
        'Small plates leave room for a longer pull.',
        'Keep your chin tucked in rather than looking up into the mirror.',
      ],
    },
    de: {
      steps: [
        'Stell dich mit je einem Fuß links und rechts über das beladene Ende und fass den Griff.',
        'Heb es mit den Beinen an und beug dich mit geradem Rücken vor.',
        'Zieh die Scheiben zum Bauch, bis die Ellbogen am Körper vorbei sind.',
        'Senk sie, bis die Arme gestreckt sind, ohne abzusetzen.',
      ],
      tips: [
        'Kleine Scheiben lassen mehr Platz für einen langen Zug.',
        'Zieh das Kinn ein, statt nach oben in den Spiegel zu schauen.',
      ],
    },
  },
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
  lat_pulldown: {
    en: {
      steps: [
        'Adjust the thigh pads, grip the bar a little wider than your shoulders and sit down with it.',
        'Lean back slightly and lift your breastbone.',
        'Pull your elbows down to your sides until the bar reaches your collarbones.',
        'Let it up slowly until your arms are straight.',
      ],
      tips: [
        'Behind the neck brings nothing but sore shoulders.',
        'Hook your thumbs over the bar if your forearms tire first.',
      ],
    },
    de: {
      steps: [
        'Stell die Polster für die Oberschenkel ein, greif die Stange etwas breiter als schulterbreit und setz dich mit ihr hin.',
        'Lehn dich leicht zurück und heb das Brustbein.',
        'Zieh die Ellbogen an die Seiten, bis die Stange bei den Schlüsselbeinen ist.',
        'Lass sie langsam hoch, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Hinter den Nacken zu ziehen bringt nur gereizte Schultern.',
        'Leg die Daumen mit über die Stange, wenn die Unterarme zuerst ermüden.',
      ],
    },
  },
  straight_arm_lat_pulldown_cable: {
    en: {
      steps: [
        'Set the pulley high, hold a bar at shoulder width and take a step back.',
        'Bend forwards a little and start with your arms in front of your face.',
        'Press the bar down in an arc to your thighs with nearly straight elbows.',
        'Let it rise until you feel the stretch under your arms.',
      ],
      tips: ['Once your elbows bend, the triceps takes over.', 'Two light sets before pull-ups wake up your lats.'],
    },
    de: {
      steps: [
        'Stell die Umlenkrolle nach oben, fass eine Stange schulterbreit und geh einen Schritt zurück.',
        'Beug dich etwas vor, die Arme beginnen vor dem Gesicht.',
        'Drück die Stange mit fast gestreckten Ellbogen im Bogen zu den Oberschenkeln.',
        'Lass sie steigen, bis du die Dehnung unter den Armen spürst.',
      ],
      tips: [
        'Beugen sich die Ellbogen, übernimmt der Trizeps.',
        'Zwei leichte Sätze vor den Klimmzügen wecken den Latissimus.',
      ],
    },
  },
  bent_arm_barbell_pullover: {
    en: {
      steps: [
        'Lie on a bench with a light bar over your chest, hands at shoulder width, elbows bent.',
        'Move the bar over your face and down behind your head.',
        'Stop when your upper arms are in line with your trunk.',
        'Pull it back along the same path with your elbows at the same angle.',
      ],
      tips: ['Keep your lower ribs down, or the stretch goes into your back.', 'Clips on the bar are a must here.'],
    },
    de: {
      steps: [
        'Leg dich mit einer leichten Stange über der Brust auf eine Bank, Hände schulterbreit, Ellbogen gebeugt.',
        'Führ die Stange über das Gesicht hinter den Kopf.',
        'Stopp, wenn die Oberarme in einer Linie mit dem Rumpf sind.',
        'Zieh sie auf demselben Weg zurück, der Ellbogenwinkel bleibt gleich.',
      ],
      tips: [
        'Halt die unteren Rippen unten, sonst geht die Dehnung in den Rücken.',
        'Verschlüsse an der Stange sind hier Pflicht.',
      ],
    },
  },
  pull_up: {
    en: {
      steps: [
        'Grip the bar a little wider than your shoulders, palms forwards, and hang with straight arms.',
        'Pull your shoulders down and tighten your belly.',
        'Drive your elbows towards your ribs until your chin is over the bar.',
        'Lower yourself over two to three seconds to a full hang.',
      ],
      tips: [
        'Cross your feet or keep your legs slightly in front: both stop the swinging.',
        'Several small sets a day build the first five faster than one big one.',
      ],
    },
    de: {
      steps: [
        'Greif die Stange etwas breiter als schulterbreit, Handflächen nach vorn, und häng mit gestreckten Armen.',
        'Zieh die Schultern nach unten und spann den Bauch an.',
        'Führ die Ellbogen zu den Rippen, bis das Kinn über der Stange ist.',
        'Lass dich über zwei bis drei Sekunden ganz aushängen.',
      ],
      tips: [
        'Überkreuz die Füße oder halt die Beine leicht nach vorn: Beides stoppt das Schwingen.',
        'Mehrere kleine Sätze am Tag bringen die ersten fünf schneller als ein großer.',
      ],
    },
  },
  pull_up_assisted: {
    en: {
      steps: [
        'Choose the counterweight: more weight means more help.',
        'Take the handles, then put one knee after the other on the pad.',
        'Pull up until your chin reaches your hands.',
        'Let yourself down slowly until your arms are straight.',
      ],
      tips: [
        'Get off one leg at a time, and hold on until the pad is up.',
        'Add a few slow lowerings without the machine once a week.',
      ],
    },
    de: {
      steps: [
        'Wähl das Gegengewicht: Mehr Gewicht heißt mehr Hilfe.',
        'Nimm die Griffe, dann kommt ein Knie nach dem anderen auf das Polster.',
        'Zieh dich hoch, bis das Kinn auf Höhe der Hände ist.',
        'Lass dich langsam hinunter, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Steig mit einem Bein nach dem anderen ab und halt dich fest, bis das Polster oben ist.',
        'Mach einmal in der Woche ein paar langsame Negative ohne Maschine dazu.',
      ],
    },
  },
  scapular_pull_up: {
    en: {
      steps: [
        'Hang from the bar with straight arms and relaxed shoulders.',
        'Without bending your elbows, pull your shoulder blades down and slightly together.',
        'Your body rises by a few centimetres: hold there for two seconds.',
        'Sink back into the hang slowly.',
      ],
      tips: [
        'Keep a toe on a box if the full hang is too much.',
        'Eight of these make a good warm-up before climbing and pull-ups.',
      ],
    },
    de: {
      steps: [
        'Häng mit gestreckten Armen und lockeren Schultern an der Stange.',
        'Zieh die Schulterblätter nach unten und leicht zusammen, ohne die Ellbogen zu beugen.',
        'Der Körper steigt ein paar Zentimeter: Halt dort zwei Sekunden.',
        'Sink langsam in den Hang zurück.',
      ],
      tips: [
        'Lass einen Fuß auf einer Box, wenn der volle Hang zu viel ist.',
        'Acht davon sind ein gutes Aufwärmen vor dem Klettern und vor Klimmzügen.',
      ],
    },
  },
  chin_up: {
    en: {
      steps: [
        'Grip the bar at shoulder width with your palms facing you.',
        'Hang with straight arms and draw your shoulders down.',
        'Pull your chest towards the bar with your elbows in front of you.',
        'Lower yourself all the way down.',
      ],
      tips: [
        'Ease off at the first sign of elbow pain: rings or a neutral grip are gentler.',
        'Can’t do one yet? Jump up and come down as slowly as you can.',
      ],
    },
    de: {
      steps: [
        'Greif die Stange schulterbreit, die Handflächen zeigen zu dir.',
        'Häng mit gestreckten Armen und zieh die Schultern nach unten.',
        'Zieh die Brust zur Stange, die Ellbogen bleiben vor dir.',
        'Lass dich ganz hinunter.',
      ],
      tips: [
        'Mach beim ersten Ziehen im Ellbogen langsamer: Ringe oder Neutralgriff sind sanfter.',
        'Noch keiner möglich? Spring hoch und komm so langsam wie möglich herunter.',
      ],
    },
  },
  muscle_up: {
    en: {
      steps: [
        'Hang with your thumbs over the bar and start from a small swing, hollow to arched.',
        'Pull hard as you swing back, and aim the bar at your hips, not your chin.',
        'At the highest point throw your chest over the bar and turn your wrists.',
        'Press out the dip until your arms are straight.',
      ],
      tips: [
        'Ten chest-high pull-ups and ten dips are a fair entry ticket.',
        'One elbow over first is hard on the shoulder: go back to a band or a lower bar.',
      ],
    },
    de: {
      steps: [
        'Häng mit den Daumen über der Stange und beginn mit einem kleinen Schwung zwischen Hollow- und Bogenposition.',
        'Zieh beim Zurückschwingen kräftig und ziel mit der Stange auf die Hüfte, nicht aufs Kinn.',
        'Wirf am höchsten Punkt die Brust über die Stange und dreh die Handgelenke.',
        'Drück den Dip aus, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Zehn Klimmzüge bis zur Brust und zehn Dips sind eine faire Eintrittskarte.',
        'Kommt ein Ellbogen zuerst hinüber, leidet die Schulter: Geh zurück zum Band oder zu einer tieferen Stange.',
      ],
    },
  },
  'muscle_up.rings_false_grip': {
    en: {
      steps: [
        'Lay the heels of your hands on the rings, so that your wrists are bent over them, and hang.',
        'Pull slowly with the rings close together until they touch your chest.',
        'Lean forwards, slide your elbows back along your ribs and roll your shoulders over the rings.',
        'Press up and turn the rings out at the top.',
      ],
      tips: [
        'Practise the grip in short hangs first: the skin on your wrists needs time.',
        'Train the turnover with your feet on the floor and the rings at chest height.',
      ],
    },
    de: {
      steps: [
        'Leg die Handballen so auf die Ringe, dass die Handgelenke darüber gebeugt sind, und häng dich hinein.',
        'Zieh langsam, die Ringe bleiben eng beieinander, bis sie die Brust berühren.',
        'Lehn dich vor, führ die Ellbogen an den Rippen nach hinten und roll die Schultern über die Ringe.',
        'Drück dich hoch und dreh die Ringe oben nach außen.',
      ],
      tips: [
        'Übe den Griff erst in kurzen Hängen: Die Haut am Handgelenk braucht Zeit.',
        'Trainier den Übergang mit den Füßen am Boden und den Ringen auf Brusthöhe.',
      ],
    },
  },
  front_lever: {
    en: {
      steps: [
        'Hang with straight arms, hands at shoulder width, and pull your shoulders down.',
        'Press the bar towards your hips without bending your elbows.',
        'Bring your body up until shoulders, hips and heels are level.',
        'Hold with glutes and belly tight, then lower with control.',
      ],
      tips: [
        'Work in holds of five to ten seconds and move on when three of them are steady.',
        'If your hips sag, go back one position.',
      ],
    },
    de: {
      steps: [
        'Häng mit gestreckten Armen, Hände schulterbreit, und zieh die Schultern nach unten.',
        'Drück die Stange zur Hüfte, ohne die Ellbogen zu beugen.',
        'Bring den Körper hoch, bis Schultern, Hüfte und Fersen auf einer Höhe sind.',
        'Halt mit festem Gesäß und Bauch und senk dich kontrolliert.',
      ],
      tips: [
        'Halt jeweils fünf bis zehn Sekunden und geh weiter, wenn drei davon ruhig sind.',
        'Hängt die Hüfte durch, geh eine Position zurück.',
      ],
    },
  },
  'front_lever.tuck': {
    en: {
      steps: [
        'Hang with straight arms and pull your knees to your chest.',
        'Lean back and press the bar towards your hips.',
        'Stop when your back is level with the floor.',
        'Hold for as long as your elbows stay straight.',
      ],
      tips: [
        'Round your back as much as you like here; you’ll flatten it in the next step.',
        'Four holds of eight seconds with full rest are a good session.',
      ],
    },
    de: {
      steps: [
        'Häng mit gestreckten Armen und zieh die Knie zur Brust.',
        'Lehn dich zurück und drück die Stange zur Hüfte.',
        'Stopp, wenn der Rücken parallel zum Boden ist.',
        'Halt, solange die Ellbogen gestreckt bleiben.',
      ],
      tips: [
        'Der Rücken darf hier rund sein, gerade wird er im nächsten Schritt.',
        'Viermal acht Sekunden mit voller Pause sind eine gute Einheit.',
      ],
    },
  },
  'front_lever.single_leg': {
    en: {
      steps: [
        'Start from the advanced tuck with a flat back.',
        'Push one leg out until it’s in line with your trunk.',
        'Keep the other knee close to your chest.',
        'Hold, change legs in the next set and give both the same time.',
      ],
      tips: [
        'Point the toes of the straight leg: it stops the knee from softening.',
        'Bring the bent knee further out bit by bit on the way to the full lever.',
      ],
    },
    de: {
      steps: [
        'Beginn im Advanced Tuck mit geradem Rücken.',
        'Schieb ein Bein hinaus, bis es in einer Linie mit dem Rumpf ist.',
        'Das andere Knie bleibt nah an der Brust.',
        'Halt, wechsle im nächsten Satz das Bein und gib beiden dieselbe Zeit.',
      ],
      tips: [
        'Streck die Zehen des langen Beins, dann bleibt auch das Knie fest.',
        'Bring das gebeugte Knie auf dem Weg zum vollen Front Lever nach und nach weiter hinaus.',
      ],
    },
  },
  dead_hang: {
    en: {
      steps: [
        'Step up to the bar and grip it at shoulder width with your whole hand.',
        'Take your feet off slowly and let your arms go long.',
        'Keep a little tension in your shoulders and breathe calmly.',
        'Step down before your fingers slip open.',
      ],
      tips: [
        'Begin with three times twenty seconds and add five each week.',
        'With sensitive shoulders, leave part of your weight on your toes.',
      ],
    },
    de: {
      steps: [
        'Steig zur Stange hoch und greif sie schulterbreit mit der ganzen Hand.',
        'Nimm die Füße langsam weg und lass die Arme lang werden.',
        'Behalt etwas Spannung in den Schultern und atme ruhig.',
        'Steig ab, bevor die Finger aufgehen.',
      ],
      tips: [
        'Beginn mit dreimal zwanzig Sekunden und leg jede Woche fünf drauf.',
        'Bei empfindlichen Schultern bleibt ein Teil des Gewichts auf den Zehen.',
      ],
    },
  },
  weighted_pull_up: {
    en: {
      steps: [
        'Hang the weight from your belt or harness so that it sits between your thighs.',
        'Step up to the bar instead of jumping, and let the weight come to rest.',
        'Pull evenly until your chin is over the bar.',
        'Lower yourself over three seconds and stop at the first repetition that gets slow.',
      ],
      tips: [
        'Ten clean pull-ups without weight come first.',
        'Rest for three minutes: this is about strength, not about breath.',
      ],
    },
    de: {
      steps: [
        'Häng das Gewicht so an Gürtel oder Klettergurt, dass es zwischen den Oberschenkeln hängt.',
        'Steig zur Stange hoch, statt zu springen, und lass das Gewicht zur Ruhe kommen.',
        'Zieh gleichmäßig, bis das Kinn über der Stange ist.',
        'Lass dich über drei Sekunden ab und hör auf, sobald eine Wiederholung langsam wird.',
      ],
      tips: [
        'Zuerst kommen zehn saubere Klimmzüge ohne Gewicht.',
        'Mach drei Minuten Pause: Es geht um Kraft, nicht um Atem.',
      ],
    },
  },
  lock_off: {
    en: {
      steps: [
        'Pull up with both arms until your chin is over the bar.',
        'Shift your weight to one side and keep that elbow tight against your ribs.',
        'Take as much weight off the other hand as you can, and hold.',
        'Bring the hand back, lower yourself slowly and change sides.',
      ],
      tips: [
        'Leave two fingers of the free hand on the bar until five seconds are steady.',
        'Train the half-bent elbow as well: the next hold rarely waits at chin height.',
      ],
    },
    de: {
      steps: [
        'Zieh dich mit beiden Armen hoch, bis das Kinn über der Stange ist.',
        'Verlagere das Gewicht auf eine Seite, der Ellbogen bleibt fest an den Rippen.',
        'Nimm so viel Gewicht wie möglich von der anderen Hand und halt.',
        'Greif wieder zu, lass dich langsam ab und wechsle die Seite.',
      ],
      tips: [
        'Lass zwei Finger der freien Hand an der Stange, bis fünf Sekunden ruhig gehen.',
        'Trainier auch den halb gebeugten Ellbogen: Der nächste Griff wartet selten auf Kinnhöhe.',
      ],
    },
  },
}
