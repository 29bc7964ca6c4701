/*
 * Holds the how-to texts for bar and ring pulling exercises, from hangs and pull-ups to muscle-ups
 * and front levers, as one constant object with no logic. A lookup goes from exercise key to
 * language, `en` or `de`, and then to `steps`, which are in the order of execution, and `tips`,
 * which stand beside them. Both languages of an entry carry the same number of steps and tips, so
 * an edit to one needs its counterpart in the other. The import is type-only and is erased on
 * compilation, so loading this module does not load `./guide`.
 */
import type { Guides } from './guide'

/**
 * Dotted keys such as `'front_lever.tuck'` are flat strings, quoted because a dot can't stand in a
 * bare key, and need bracket access. They inherit nothing: `'front_lever.with_band'` and
 * `'front_lever_raise.with_band'` repeat the same first step, so a change to it belongs in both.
 * `weighted_pull_up` and `pull_up_weighted` are separate entries whose tips name each other by
 * title, “Pull-up (weighted)” and “Weighted pull-up”, in plain text that no compiler checks, so a
 * renamed title must be changed here by hand in both languages. Apostrophes inside the texts are
 * typographic (’), since a straight one would end the single-quoted string.
 */
export const pullUpGuides: Guides = {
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
  wide_pull_up: {
    en: {
      steps: [
        'Grip the bar a hand’s width outside your shoulders, palms forwards, thumbs around it.',
        'Hang with straight arms and pull your shoulders down.',
        'Pull your elbows down towards your sides until your chin is over the bar.',
        'Lower yourself over two to three seconds until your arms are straight.',
      ],
      tips: [
        'An even wider grip only shortens the movement and strains your shoulders.',
        'Half repetitions are the usual mistake here: do fewer, but from a full hang.',
      ],
    },
    de: {
      steps: [
        'Greif die Stange eine Handbreit außerhalb der Schultern, Handflächen nach vorn, Daumen herum.',
        'Häng mit gestreckten Armen und zieh die Schultern nach unten.',
        'Zieh die Ellbogen nach unten zum Körper, bis das Kinn über der Stange ist.',
        'Lass dich in zwei bis drei Sekunden ab, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Noch breiter gegriffen wird nur der Weg kürzer, und die Schultern leiden.',
        'Halbe Wiederholungen sind hier der häufigste Fehler: Mach weniger, aber aus dem vollen Hang.',
      ],
    },
  },
  sternum_pull_up_gironda: {
    en: {
      steps: [
        'Grip the bar at shoulder width with your thumbs firmly around it, and hang with straight arms.',
        'Pull your shoulders down, lift your breastbone and look up at the bar.',
        'Lean further back the higher you pull, until your lower breastbone touches the bar.',
        'Come back along the same curve and end in a quiet hang.',
      ],
      tips: [
        'When only your chin still reaches the bar, the set is over.',
        'You’re almost lying in the air up there: dry hands, a full grip and no kick with the legs.',
        'Ten strict pull-ups to the collarbones come first.',
      ],
    },
    de: {
      steps: [
        'Greif die Stange schulterbreit, die Daumen fest herum, und häng mit gestreckten Armen.',
        'Zieh die Schultern nach unten, heb das Brustbein und schau zur Stange.',
        'Lehn dich umso weiter zurück, je höher du kommst, bis das untere Brustbein die Stange berührt.',
        'Geh auf demselben Bogen zurück in einen ruhigen Hang.',
      ],
      tips: [
        'Kommt nur noch das Kinn zur Stange, ist der Satz vorbei.',
        'Oben liegst du fast waagerecht in der Luft: trockene Hände, voller Griff und kein Schwung aus den Beinen.',
        'Vorher kommen zehn strikte Klimmzüge bis zu den Schlüsselbeinen.',
      ],
    },
  },
  kipping_pull_up: {
    en: {
      steps: [
        'Choose a fixed bar with free space in front and behind, step up and grip it just outside your shoulders, thumbs around it.',
        'Swing from your shoulders: chest forwards into an arch, then legs forwards into the hollow, body tight throughout.',
        'As you swing back in the hollow, press the bar down, drive your hips up and pull your chin over it.',
        'Push yourself away from the bar at the top, so that you glide back into the arch instead of dropping straight down.',
        'After the last one let the swing die out, and then step down.',
      ],
      tips: [
        'Strict pull-ups first: fewer than eight, and your shoulders can’t catch the swing.',
        'Most shoulders are hurt by falling into a loose hang: when the rhythm goes, the set is over.',
        'Never let go in mid-swing, and stop before your skin tears or your grip slips.',
      ],
    },
    de: {
      steps: [
        'Nimm eine feste Stange mit Platz davor und dahinter, steig hoch und greif knapp außerhalb der Schultern, Daumen herum.',
        'Schwing aus den Schultern: Brust vor in den Bogen, dann Beine vor in die Hollow-Position, der Körper bleibt fest.',
        'Drück beim Zurückschwingen aus der Hollow-Position die Stange nach unten, bring die Hüfte hoch und zieh das Kinn darüber.',
        'Drück dich oben von der Stange weg, damit du in den Bogen zurückgleitest, statt senkrecht zu fallen.',
        'Lass nach der letzten Wiederholung den Schwung auspendeln und steig dann ab.',
      ],
      tips: [
        'Erst strikte Klimmzüge: Unter acht können die Schultern den Schwung nicht abfangen.',
        'Schultern verletzen sich meist beim Fallen in den lockeren Hang: Geht der Rhythmus verloren, ist der Satz vorbei.',
        'Lass nie im Schwung los und hör auf, bevor die Haut reißt oder der Griff rutscht.',
      ],
    },
  },
  ring_pull_up: {
    en: {
      steps: [
        'Hang both rings at the same height, shoulder-width apart, and load them with half your weight first.',
        'Hang with straight arms, let your palms turn as they like and pull your shoulders down.',
        'Pull with the rings close to your shoulders until your chin is above your hands.',
        'Lower yourself slowly until your arms are straight and the rings are still.',
      ],
      tips: [
        'If the rings drift outwards, pull your elbows closer to your ribs.',
        'Keep your legs slightly in front of you and still: rings turn every kick into a swing.',
      ],
    },
    de: {
      steps: [
        'Häng beide Ringe gleich hoch und schulterbreit auf und belaste sie zuerst mit deinem halben Gewicht.',
        'Häng mit gestreckten Armen, lass die Handflächen drehen, wie sie mögen, und zieh die Schultern nach unten.',
        'Zieh dich hoch, die Ringe nah an den Schultern, bis das Kinn über den Händen ist.',
        'Lass dich langsam ab, bis die Arme gestreckt und die Ringe ruhig sind.',
      ],
      tips: [
        'Wandern die Ringe nach außen, zieh die Ellbogen enger zu den Rippen.',
        'Halt die Beine leicht vor dir und still: Ringe machen aus jedem Tritt ein Pendeln.',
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
        'This one is for the short, heavy sets in training for climbing; for longer sets there’s “Pull-up (weighted)”.',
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
        'Das ist die Übung für kurze, schwere Sätze im Klettertraining; für längere gibt es „Klimmzug (mit Gewicht)“.',
      ],
    },
  },
  pull_up_weighted: {
    en: {
      steps: [
        'Hang a plate from a dip belt between your thighs, or hold a light dumbbell between your feet.',
        'Step up to the bar from a box, grip a little wider than your shoulders and take your feet off slowly.',
        'Pull without kicking until your chin is over the bar.',
        'Lower yourself over two to three seconds until your arms are straight.',
        'Step back onto the box: jumping down with the weight lands it in your back and knees.',
      ],
      tips: [
        'Ten clean pull-ups come first; then add 2.5 kilos at a time.',
        'Set a dumbbell down on the box before you stand, and keep others away: it drops when your feet tire.',
        'For the short, heavy sets in training for climbing there’s “Weighted pull-up”.',
      ],
    },
    de: {
      steps: [
        'Häng eine Scheibe am Dip-Gürtel zwischen die Oberschenkel oder klemm eine leichte Kurzhantel zwischen die Füße.',
        'Steig von einer Box zur Stange, greif etwas breiter als schulterbreit und nimm die Füße langsam weg.',
        'Zieh dich ohne Beinschwung hoch, bis das Kinn über der Stange ist.',
        'Lass dich in zwei bis drei Sekunden ab, bis die Arme gestreckt sind.',
        'Steig auf die Box zurück: Beim Abspringen landet das Gewicht in Rücken und Knien.',
      ],
      tips: [
        'Zuerst kommen zehn saubere Klimmzüge; dann steigere dich um je 2,5 Kilo.',
        'Setz eine Hantel auf der Box ab, bevor du dich hinstellst, und halt andere fern: Sie fällt, wenn die Füße müde werden.',
        'Für die kurzen, schweren Sätze im Klettertraining gibt es „Klimmzug mit Zusatzgewicht“.',
      ],
    },
  },
  pull_up_band: {
    en: {
      steps: [
        'Loop the band over the bar and pull one end through the other until it’s tight.',
        'Step onto a box, grip the bar and press one foot into the loop until that leg is straight.',
        'Sink into the hang, pull your shoulders down and bring your chin over the bar.',
        'Lower yourself over three seconds instead of letting the band catch you.',
        'Step back onto the box with the free foot, and hold the band with one hand while you take the other foot out.',
      ],
      tips: [
        'A foot that slips out sends the band into your face: put the middle of your shoe in it, and check it for tears.',
        'If you bounce out of the bottom, the band is too strong: take a thinner one when three sets of eight feel easy.',
      ],
    },
    de: {
      steps: [
        'Leg das Band über die Stange und zieh ein Ende durch das andere, bis es fest sitzt.',
        'Steig auf eine Box, greif die Stange und drück einen Fuß in die Schlaufe, bis das Bein gestreckt ist.',
        'Sink in den Hang, zieh die Schultern nach unten und bring das Kinn über die Stange.',
        'Lass dich in drei Sekunden ab, statt dich vom Band auffangen zu lassen.',
        'Steig mit dem freien Fuß zurück auf die Box und halt das Band mit einer Hand fest, während du den anderen herausnimmst.',
      ],
      tips: [
        'Rutscht der Fuß heraus, trifft dich das Band im Gesicht: Stell die Mitte des Schuhs hinein und such es nach Rissen ab.',
        'Federst du unten heraus, ist das Band zu stark: Nimm ein dünneres, wenn dreimal acht leicht gehen.',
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
  negative_pull_up: {
    en: {
      steps: [
        'Put a steady box under the bar and grip it a little wider than your shoulders.',
        'Step or jump up until your chin is over the bar and your elbows are at your ribs.',
        'Take your feet off and sink evenly for five seconds, all the way to straight arms.',
        'Put your feet back on the box and climb up again: nothing is pulled here.',
      ],
      tips: [
        'Most people are slow at the top and drop through the bottom half: that half counts most.',
        'Stop when you can’t make three seconds any more, and leave two days between sessions: slow lowering makes you sore.',
      ],
    },
    de: {
      steps: [
        'Stell eine standfeste Box unter die Stange und greif etwas breiter als schulterbreit.',
        'Steig oder spring hoch, bis das Kinn über der Stange ist und die Ellbogen an den Rippen sind.',
        'Nimm die Füße weg und sink fünf Sekunden lang gleichmäßig, bis die Arme ganz gestreckt sind.',
        'Stell die Füße wieder auf die Box und steig hoch: Gezogen wird hier nicht.',
      ],
      tips: [
        'Die meisten sind oben langsam und fallen durch die untere Hälfte: Gerade die zählt.',
        'Hör auf, wenn du keine drei Sekunden mehr schaffst, und lass zwei Tage Pause: Langsames Ablassen gibt Muskelkater.',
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
  chin_up_weighted: {
    en: {
      steps: [
        'Hang a light plate from a dip belt, so that it rests between your thighs.',
        'Step up from a box, grip the bar at shoulder width with your palms facing you, and let the plate come to rest.',
        'Pull your shoulders down, then your chest towards the bar until your chin is over it.',
        'Lower yourself over three seconds to straight arms, and step back onto the box after the last one.',
      ],
      tips: [
        'Dropping quickly into the stretched arm is what inflames elbows: slow down, or leave the weight off for a while.',
        'Begin with 2.5 kilos for sets of five, and end the set before your legs start to help.',
      ],
    },
    de: {
      steps: [
        'Häng eine leichte Scheibe so an den Dip-Gürtel, dass sie zwischen den Oberschenkeln liegt.',
        'Steig von einer Box zur Stange, greif sie schulterbreit mit den Handflächen zu dir und lass die Scheibe zur Ruhe kommen.',
        'Zieh erst die Schultern nach unten, dann die Brust zur Stange, bis das Kinn darüber ist.',
        'Lass dich in drei Sekunden ab, bis die Arme gestreckt sind, und steig nach der letzten Wiederholung auf die Box zurück.',
      ],
      tips: [
        'Wer schnell in den gestreckten Arm fällt, reizt die Ellbogen: Werd langsamer oder lass das Gewicht eine Weile weg.',
        'Beginn mit 2,5 Kilo für Fünfersätze und hör auf, bevor die Beine mithelfen.',
      ],
    },
  },
  chin_up_assisted: {
    en: {
      steps: [
        'Set the help on the machine: more counterweight makes it easier. With a band, stand on a box to step into it.',
        'Take the grip with your palms facing you at shoulder width, then put your knees on the pad or a foot in the band.',
        'Pull your chest up with your elbows in front of you until your chin is over your hands.',
        'Lower yourself slowly until your arms are straight.',
      ],
      tips: [
        'Take help away when three sets of eight go well; too much of it and you only learn to bounce.',
        'Get off one leg at a time and keep hold until the pad is up or the band is slack.',
      ],
    },
    de: {
      steps: [
        'Stell an der Maschine die Hilfe ein: Mehr Gegengewicht macht es leichter. In ein Band steigst du von einer Box aus.',
        'Fass den Griff schulterbreit mit den Handflächen zu dir, dann kommen die Knie aufs Polster oder ein Fuß ins Band.',
        'Zieh die Brust hoch, die Ellbogen bleiben vor dir, bis das Kinn über den Händen ist.',
        'Lass dich langsam ab, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Nimm Hilfe weg, sobald dreimal acht gut gehen; mit zu viel davon lernst du nur zu federn.',
        'Steig mit einem Bein nach dem anderen ab und halt dich fest, bis das Polster oben oder das Band locker ist.',
      ],
    },
  },
  muscle_up: {
    en: {
      steps: [
        'Hang with your thumbs around the bar and start from a small swing, hollow to arched.',
        'Pull hard as you swing back, and aim the bar at your hips, not your chin.',
        'At the highest point throw your chest over the bar and turn your wrists.',
        'Press out the dip until your arms are straight.',
      ],
      tips: [
        'Ten chest-high pull-ups and ten dips are a fair entry ticket.',
        'One elbow over first is hard on the shoulder: go back to a band or a lower bar.',
        'Stuck halfway? Sink back into the hang with your hands closed, and never let go in mid-swing.',
      ],
    },
    de: {
      steps: [
        'Greif mit den Daumen um die Stange, häng dich hin und beginn mit einem kleinen Schwung zwischen Hollow- und Bogenposition.',
        'Zieh beim Zurückschwingen kräftig und ziel mit der Stange auf die Hüfte, nicht aufs Kinn.',
        'Wirf am höchsten Punkt die Brust über die Stange und dreh die Handgelenke.',
        'Drück den Dip aus, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Zehn Klimmzüge bis zur Brust und zehn Dips sind eine faire Eintrittskarte.',
        'Kommt ein Ellbogen zuerst hinüber, leidet die Schulter: Geh zurück zum Band oder zu einer tieferen Stange.',
        'Bleibst du auf halbem Weg stecken, sink mit geschlossenen Händen in den Hang zurück und lass nie im Schwung los.',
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
  'front_lever.advanced_tuck': {
    en: {
      steps: [
        'Start from the tuck with your arms straight and your shoulders pulled down.',
        'Move your knees away from your chest until your hips are bent at a right angle.',
        'Flatten your back and keep it level with the floor.',
        'Hold for as long as your back stays flat, then bring your knees in and lower yourself.',
      ],
      tips: [
        'If your hips sink as your knees move away, open them only half as far.',
        'Three steady holds of ten seconds are the ticket to the next position.',
      ],
    },
    de: {
      steps: [
        'Beginn im Tuck mit gestreckten Armen und tiefen Schultern.',
        'Schieb die Knie von der Brust weg, bis die Hüfte im rechten Winkel gebeugt ist.',
        'Mach den Rücken gerade und halt ihn waagerecht.',
        'Halt, solange der Rücken gerade bleibt, zieh dann die Knie an und senk dich ab.',
      ],
      tips: [
        'Sinkt die Hüfte, wenn sich die Knie entfernen, öffne sie nur halb so weit.',
        'Dreimal zehn ruhige Sekunden sind die Eintrittskarte zur nächsten Position.',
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
  'front_lever.bent_leg': {
    en: {
      steps: [
        'Start from the advanced tuck with a flat back and straight arms.',
        'Open your hips until trunk and thighs form one level line.',
        'Leave your lower legs folded back and tighten your glutes.',
        'Hold, then draw your knees in before you lower yourself.',
      ],
      tips: [
        'If your lower back arches, tuck your pelvis and draw your ribs in, or bend your hips a little.',
        'Stretch your lower legs bit by bit on the way to the full lever.',
      ],
    },
    de: {
      steps: [
        'Beginn im Advanced Tuck mit geradem Rücken und gestreckten Armen.',
        'Öffne die Hüfte, bis Rumpf und Oberschenkel eine waagerechte Linie bilden.',
        'Lass die Unterschenkel nach hinten gebeugt und spann das Gesäß an.',
        'Halt und zieh die Knie an, bevor du dich absenkst.',
      ],
      tips: [
        'Gehst du ins Hohlkreuz, kipp das Becken und zieh die Rippen ein, oder beug die Hüfte etwas.',
        'Streck die Unterschenkel auf dem Weg zum vollen Front Lever nach und nach.',
      ],
    },
  },
  'front_lever.with_band': {
    en: {
      steps: [
        'Loop a strong band over the middle of the bar, step into it from a box and pull it up until it lies across your bottom.',
        'Hang with straight arms, pull your shoulders down and press the bar towards your hips.',
        'Hold when shoulders, hips and heels are level.',
        'Lower yourself slowly, and stand on the box before you climb out of the band.',
      ],
      tips: [
        'If you can hold for more than fifteen seconds, take a thinner band.',
        'Leave it at your hips: from your feet it can slip off and hit your face.',
      ],
    },
    de: {
      steps: [
        'Schling ein kräftiges Band um die Mitte der Stange, steig von einer Box aus hinein und zieh es hoch, bis es unter dem Gesäß liegt.',
        'Häng mit gestreckten Armen, zieh die Schultern nach unten und drück die Stange Richtung Hüfte.',
        'Halt, wenn Schultern, Hüfte und Fersen auf einer Höhe sind.',
        'Senk dich langsam und stell dich auf die Box, bevor du aus dem Band steigst.',
      ],
      tips: [
        'Schaffst du mehr als fünfzehn Sekunden, nimm ein dünneres Band.',
        'Lass es an der Hüfte: Von den Füßen kann es abrutschen und dich im Gesicht treffen.',
      ],
    },
  },
  front_lever_raise: {
    en: {
      steps: [
        'Hang with straight arms, hands at shoulder width, thumbs around the bar, and pull your shoulders down.',
        'Bring your legs into the position that you’re training and keep it to the end.',
        'Press the bar towards your hips and rise until your trunk is level with the floor.',
        'Hold for a second, then take three seconds down into the hang, arms still straight.',
      ],
      tips: [
        'Bent elbows make it a row: go back to an easier leg position, from the tuck onwards.',
        'Stop while you can still lower yourself slowly: dropping out of the lever tears at shoulders and elbows.',
        'Three to five clean ones are a full set.',
      ],
    },
    de: {
      steps: [
        'Häng mit gestreckten Armen, Hände schulterbreit, Daumen um die Stange, und zieh die Schultern nach unten.',
        'Bring die Beine in die Position, die du gerade trainierst, und behalt sie bis zum Schluss bei.',
        'Drück die Stange Richtung Hüfte und steig, bis der Rumpf waagerecht ist.',
        'Halt eine Sekunde und senk dich in drei Sekunden in den Hang, die Arme bleiben gestreckt.',
      ],
      tips: [
        'Mit gebeugten Ellbogen wird es Rudern: Geh zurück zu einer leichteren Beinposition, angefangen beim Tuck.',
        'Hör auf, solange du dich noch langsam senken kannst: Ein Sturz aus der Waagerechten reißt an Schultern und Ellbogen.',
        'Drei bis fünf saubere sind ein ganzer Satz.',
      ],
    },
  },
  'front_lever_raise.with_band': {
    en: {
      steps: [
        'Loop a strong band over the middle of the bar, step into it from a box and pull it up until it lies across your bottom.',
        'Hang with straight arms and pull your shoulders down, glutes and belly tight.',
        'Press the bar towards your hips until shoulders, hips and heels are level.',
        'Lower yourself over three seconds, and put your feet on the box before you climb out of the band.',
      ],
      tips: [
        'If the band throws you up, it’s doing the work: take a thinner one.',
        'At your feet it would help more, but it can slip off and hit your face: leave it at your hips.',
      ],
    },
    de: {
      steps: [
        'Schling ein kräftiges Band um die Mitte der Stange, steig von einer Box aus hinein und zieh es hoch, bis es unter dem Gesäß liegt.',
        'Häng mit gestreckten Armen und zieh die Schultern nach unten, Gesäß und Bauch sind fest.',
        'Drück die Stange Richtung Hüfte, bis Schultern, Hüfte und Fersen auf einer Höhe sind.',
        'Senk dich in drei Sekunden und stell die Füße auf die Box, bevor du aus dem Band steigst.',
      ],
      tips: [
        'Schleudert dich das Band hoch, arbeitet es für dich: Nimm ein dünneres.',
        'An den Füßen hilft es mehr, kann aber abrutschen und dich im Gesicht treffen: Lass es an der Hüfte.',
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
}
