/*
 * Holds the lunge, split squat and step-up instructions as plain data, with no logic: a lookup
 * from an exercise key to its texts in English (`en`) and German (`de`). Each language carries
 * `steps`, which is ordered and reads from setup to finish, and `tips`, which covers corrections,
 * safety and the choice between similar exercises. The two languages run in parallel, with equal
 * numbers of steps and tips per exercise, so a change to one belongs in the other too. The import
 * is type-only and vanishes when compiled, so loading this module pulls in nothing from `./guide`
 * at run time.
 */
import type { Guides } from './guide'

/**
 * Keep step order: `reverse_lunge_barbell` sets the safety bars before loading, and its warning
 * against throwing the bar backwards relies on them. Some texts depend on others: `walking_lunge`
 * and `walking_lunge_dumbbell` quote each other's display titles as typed text, so a renamed title
 * must be changed here by hand, in both languages. The `bulgarian_split_squat` tip about twelve
 * repetitions mentions dumbbells in the figure, so it must match that picture. Strings use single
 * quotes, so apostrophes are the curly ’; a straight one, as in “don't”, would end the string
 * unless escaped.
 */
export const lungeGuides: Guides = {
  barbell_lunge: {
    en: {
      steps: [
        'Carry the bar on your upper back and stand with your feet at hip width.',
        'Take a long step forwards and keep your feet on two separate tracks.',
        'Drop your back knee towards the floor until both knees are bent at right angles.',
        'Push off the front foot and step back to where you began.',
      ],
      tips: [
        'Start with the empty bar: balance is the first limit here.',
        'A longer step works the glutes more, a shorter one the thighs.',
        'Lunge between safety bars, set just below the bar’s lowest point. You can’t throw it off backwards: your rear leg is there.',
      ],
    },
    de: {
      steps: [
        'Trag die Stange auf dem oberen Rücken und stell dich hüftbreit hin.',
        'Mach einen langen Schritt nach vorn, die Füße bleiben auf zwei getrennten Spuren.',
        'Senk das hintere Knie zum Boden, bis beide Knie im rechten Winkel sind.',
        'Stoß dich vorn ab und tritt zurück in die Ausgangsposition.',
      ],
      tips: [
        'Beginn mit der leeren Stange: Die Balance ist hier die erste Grenze.',
        'Ein längerer Schritt fordert mehr das Gesäß, ein kürzerer mehr die Oberschenkel.',
        'Bleib zwischen Sicherheitsablagen, knapp unter dem tiefsten Punkt der Stange. Nach hinten abwerfen kannst du sie nicht: Dort ist dein Bein.',
      ],
    },
  },
  reverse_lunge_barbell: {
    en: {
      steps: [
        'Sink into a lunge with the empty bar and set the safety bars just below the height it reaches.',
        'Lift the bar out on your upper back and take one short step back, so that the safety bars stay under it all the time.',
        'Fix your eyes on one spot, breathe in and reach one foot straight back onto its ball.',
        'Lower yourself until the rear knee almost touches the floor, with most of the weight on the front foot.',
        'Push up through the whole front foot and bring the rear foot home; do one side, pause, then the other.',
      ],
      tips: [
        'Never throw the bar off backwards: your rear leg is there. If you’re stuck, put the knee down and let the safety bars take the weight.',
        'If you tip sideways, step back in line with your hip and not behind the other foot.',
      ],
    },
    de: {
      steps: [
        'Geh mit der leeren Stange in den Ausfallschritt und stell die Sicherheitsablagen knapp unter die Höhe, die sie dort hat.',
        'Heb die Stange mit dem oberen Rücken heraus und geh einen kurzen Schritt zurück, sodass die Ablagen immer unter ihr bleiben.',
        'Halt den Blick auf einem Punkt, atme ein und setz einen Fuß gerade nach hinten auf den Ballen.',
        'Senk dich, bis das hintere Knie fast am Boden ist. Das meiste Gewicht trägt der vordere Fuß.',
        'Drück dich über den ganzen vorderen Fuß hoch und hol den hinteren zurück. Erst eine Seite, kurze Pause, dann die andere.',
      ],
      tips: [
        'Wirf die Stange nie nach hinten ab: Dort ist dein Bein. Kommst du nicht hoch, setz das Knie ab und lass die Ablagen die Stange tragen.',
        'Kippst du zur Seite, tritt gerade nach hinten und nicht hinter den anderen Fuß.',
      ],
    },
  },
  bulgarian_split_squat_barbell: {
    en: {
      steps: [
        'Put a low bench across the rack and find your distance without weight: with the rear foot on it, your front shin stays nearly upright.',
        'Set the safety bars just below the height that the bar has when your rear knee almost touches the floor.',
        'Lift the bar out on your upper back, place the front foot and then lay the top of the rear foot on the bench.',
        'Breathe in and sink straight down until your front thigh is level.',
        'Push up through the whole front foot; after the last repetition, take the rear foot down before you walk the bar back.',
      ],
      tips: [
        'Never tip the bar off backwards: it would land on your rear leg. If you’re stuck, sink until the safety bars take it.',
        'If you wobble, your feet are in one line. Move the front one a hand’s width to the side.',
        'Stop two repetitions before you have to; for the last bit of effort, dumbbells are the better choice.',
      ],
    },
    de: {
      steps: [
        'Stell eine niedrige Bank quer ins Rack und such den Abstand ohne Gewicht: Liegt der hintere Fuß darauf, bleibt das vordere Schienbein fast senkrecht.',
        'Stell die Sicherheitsablagen knapp unter die Höhe, die die Stange hat, wenn das hintere Knie fast am Boden ist.',
        'Heb die Stange mit dem oberen Rücken heraus, setz den vorderen Fuß und leg dann den hinteren Fußrücken auf die Bank.',
        'Atme ein und sink senkrecht, bis der vordere Oberschenkel waagerecht ist.',
        'Drück dich über den ganzen vorderen Fuß hoch. Nimm am Ende erst den hinteren Fuß von der Bank, dann bring die Stange zurück.',
      ],
      tips: [
        'Wirf die Stange nie nach hinten ab: Dort ist dein Bein. Kommst du nicht hoch, sink ab, bis die Ablagen sie tragen.',
        'Wackelst du, stehen die Füße auf einer Linie. Setz den vorderen eine Handbreit zur Seite.',
        'Hör zwei Wiederholungen früher auf als nötig. Zum Ausreizen sind Kurzhanteln besser.',
      ],
    },
  },
  lunge_dumbbell: {
    en: {
      steps: [
        'Stand at hip width with a dumbbell hanging in each hand.',
        'Take a long step forwards and put the whole foot down, on its own track beside the other.',
        'Sink straight down until the rear knee is just above the floor.',
        'Push back firmly through the front foot to standing and change legs.',
      ],
      tips: [
        'If your front heel lifts, take a longer step.',
        'If the step back makes you stumble, do the split squat first, where your feet stay in place.',
        'Can’t get up? Put the rear knee down and the dumbbells on the floor.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin, in jeder Hand hängt eine Hantel.',
        'Mach einen langen Schritt nach vorn und setz den ganzen Fuß auf, auf seiner eigenen Spur neben dem anderen.',
        'Sink senkrecht, bis das hintere Knie knapp über dem Boden ist.',
        'Drück dich mit dem vorderen Fuß kräftig zurück in den Stand und wechsle das Bein.',
      ],
      tips: [
        'Hebt die vordere Ferse ab, mach einen längeren Schritt.',
        'Stolperst du beim Zurückkommen, üb erst den Split Squat, da bleiben die Füße stehen.',
        'Kommst du nicht hoch, setz das hintere Knie ab und stell die Hanteln auf den Boden.',
      ],
    },
  },
  reverse_lunge_dumbbell: {
    en: {
      steps: [
        'Stand at hip width with the dumbbells hanging beside your thighs.',
        'Step back with one leg and keep most of the load over the front foot.',
        'Go down until the rear knee nearly touches and the weights hang level with your front shin.',
        'Stand up through the front heel and repeat, or change legs.',
      ],
      tips: [
        'Don’t swing the dumbbells to get up.',
        'Do all repetitions on one side if changing costs you your balance.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin, die Hanteln hängen neben den Oberschenkeln.',
        'Mach mit einem Bein einen Schritt zurück, die Last bleibt vor allem über dem vorderen Fuß.',
        'Geh hinunter, bis das hintere Knie fast aufsetzt und die Gewichte auf Höhe des vorderen Schienbeins hängen.',
        'Steh über die vordere Ferse auf und wiederhol es oder wechsle das Bein.',
      ],
      tips: [
        'Hol beim Aufstehen keinen Schwung mit den Hanteln.',
        'Mach erst eine Seite fertig, wenn dich der Wechsel aus dem Gleichgewicht bringt.',
      ],
    },
  },
  split_squat: {
    en: {
      steps: [
        'Hold a dumbbell in each hand and take a long stride; the rear heel stays up.',
        'Share your weight between both feet, a little more on the front one.',
        'Bend both knees until the rear one hovers above the floor.',
        'Straighten your legs without moving your feet.',
      ],
      tips: [
        'Learn it without weights, with one hand on a wall.',
        'If you wobble, put your feet further apart sideways, not lengthways.',
      ],
    },
    de: {
      steps: [
        'Halt in jeder Hand eine Hantel und mach einen langen Schritt, die hintere Ferse bleibt oben.',
        'Verteil dein Gewicht auf beide Füße, vorn etwas mehr.',
        'Beug beide Knie, bis das hintere knapp über dem Boden schwebt.',
        'Streck die Beine, ohne die Füße zu versetzen.',
      ],
      tips: [
        'Lern die Bewegung ohne Gewicht, mit einer Hand an der Wand.',
        'Wackelst du, stell die Füße seitlich weiter auseinander, nicht in der Länge.',
      ],
    },
  },
  step_up: {
    en: {
      steps: [
        'Stand in front of a box that brings your thigh to level at most, with a dumbbell in each hand.',
        'Put your whole foot on the box and lean your weight over it.',
        'Stand up on that leg until your hip is straight.',
        'Lower yourself slowly with the same leg and touch down softly.',
      ],
      tips: [
        'Lift the toes of the lower foot first: then it can’t cheat.',
        'A lower box with clean repetitions beats a high one with a jump.',
      ],
    },
    de: {
      steps: [
        'Stell dich vor eine Box, auf der dein Oberschenkel höchstens waagerecht steht, in jeder Hand eine Hantel.',
        'Setz den ganzen Fuß auf die Box und bring dein Gewicht darüber.',
        'Steh auf diesem Bein auf, bis die Hüfte gestreckt ist.',
        'Lass dich mit demselben Bein langsam hinunter und setz weich auf.',
      ],
      tips: [
        'Heb zuerst die Zehen des unteren Fußes: Dann kann er nicht mithelfen.',
        'Eine niedrige Box mit sauberen Wiederholungen schlägt eine hohe mit Absprung.',
      ],
    },
  },
  walking_lunge: {
    en: {
      steps: [
        'Pick up two equal weights and make sure you have ten clear metres ahead.',
        'Step into a lunge and let the rear knee come close to the floor.',
        'Rise on the front leg and carry the rear foot straight through to the next step.',
        'Keep your chest at the same angle the whole way.',
      ],
      tips: [
        'Touch down beside the front foot for a moment if the passing step is too shaky.',
        'Count steps per leg, so both get the same share.',
        'For dumbbells and kettlebells alike. If you only ever use dumbbells, “Walking lunge (dumbbell)” does the same.',
      ],
    },
    de: {
      steps: [
        'Nimm zwei gleiche Gewichte und sorg für zehn freie Meter vor dir.',
        'Mach einen Ausfallschritt und lass das hintere Knie nah an den Boden kommen.',
        'Steh auf dem vorderen Bein auf und führ den hinteren Fuß direkt in den nächsten Schritt.',
        'Halt den Oberkörper die ganze Strecke im selben Winkel.',
      ],
      tips: [
        'Setz den Fuß kurz neben dem vorderen ab, wenn der Durchgang zu wackelig ist.',
        'Zähl die Schritte pro Bein, damit beide gleich viel tun.',
        'Für Kurzhanteln und Kettlebells. Nimmst du immer Kurzhanteln, passt auch „Ausfallschritte im Gehen (Kurzhantel)“.',
      ],
    },
  },
  walking_lunge_dumbbell: {
    en: {
      steps: [
        'Clear a straight lane of ten strides and pick up the dumbbells with a flat back.',
        'Take a long step and sink until your rear knee is just above the floor, the dumbbells still at your sides.',
        'Stand up on the front leg and swing the rear foot through into the next step.',
        'Turn round standing up, with both feet on the floor, and walk the lane back.',
      ],
      tips: [
        'If the dumbbells swing, you’re hurrying: stand tall for a moment between two steps.',
        'When your grip goes, put the dumbbells down; don’t let them pull your shoulders forwards.',
        'For dumbbells only. If you use kettlebells as well, “Walking lunge (weighted)” keeps it all in one history.',
      ],
    },
    de: {
      steps: [
        'Such dir eine freie Bahn von zehn Schritten und heb die Hanteln mit geradem Rücken auf.',
        'Mach einen langen Schritt und sink, bis das hintere Knie knapp über dem Boden ist. Die Hanteln hängen ruhig an den Seiten.',
        'Steh auf dem vorderen Bein auf und führ den hinteren Fuß direkt in den nächsten Schritt.',
        'Dreh im Stehen um, beide Füße am Boden, und geh die Bahn zurück.',
      ],
      tips: [
        'Schwingen die Hanteln, bist du zu schnell: Richte dich zwischen zwei Schritten kurz ganz auf.',
        'Lässt der Griff nach, stell die Hanteln ab, statt dir die Schultern nach vorn ziehen zu lassen.',
        'Nur für Kurzhanteln. Nimmst du auch mal Kettlebells, bleibt unter „Ausfallschritte im Gehen mit Gewicht“ alles in einem Verlauf.',
      ],
    },
  },
  walking_lunge_sandbag: {
    en: {
      steps: [
        'Squat down close to the bag, pull it into your lap and stand up with your arms wrapped round it.',
        'Hug it high against your chest, or lay it across one shoulder.',
        'Lunge forwards with an upright trunk until the rear knee is just above the floor.',
        'Stand up on the front leg and go straight into the next step; halfway, stand still and change shoulders.',
      ],
      tips: [
        'If the bag pulls you forwards, hug it higher or take shorter steps.',
        'If you lose your balance, let the bag drop in front of you or off the shoulder; don’t fall with it.',
      ],
    },
    de: {
      steps: [
        'Geh dicht am Sack in die Hocke, zieh ihn auf den Schoß und steh mit umschlungenen Armen auf.',
        'Drück ihn hoch an die Brust oder leg ihn quer über eine Schulter.',
        'Geh mit aufrechtem Oberkörper in den Ausfallschritt, bis das hintere Knie knapp über dem Boden ist.',
        'Steh auf dem vorderen Bein auf und geh direkt in den nächsten Schritt. Auf halber Strecke bleibst du stehen und wechselst die Schulter.',
      ],
      tips: [
        'Zieht dich der Sack nach vorn, halt ihn höher oder mach kürzere Schritte.',
        'Verlierst du das Gleichgewicht, lass den Sack vor dir oder von der Schulter fallen, statt mit ihm zu stürzen.',
      ],
    },
  },
  curtsy_lunge_dumbbell: {
    en: {
      steps: [
        'Stand at hip width with a light dumbbell in each hand.',
        'Step one foot back and across, as in a curtsy, and land on the ball behind the outside of your front foot.',
        'Sink until your front thigh is almost level, with both hip bones facing forwards.',
        'Push up through the whole front foot, step back to the start and change sides.',
      ],
      tips: [
        'If your front knee twists inwards, cross less far: it must point where your toes point.',
        'Try it without weights first, and choose the reverse lunge if your knee complains.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin, in jeder Hand eine leichte Hantel.',
        'Setz einen Fuß wie beim Knicks schräg nach hinten, auf den Ballen, ein Stück außen hinter den vorderen Fuß.',
        'Sink, bis der vordere Oberschenkel fast waagerecht ist. Beide Hüftknochen zeigen nach vorn.',
        'Drück dich über den ganzen vorderen Fuß hoch, komm zurück in den Stand und wechsle die Seite.',
      ],
      tips: [
        'Dreht sich das vordere Knie nach innen, kreuz weniger weit: Es zeigt dorthin, wo die Zehen hinzeigen.',
        'Üb erst ohne Gewicht, und nimm den Ausfallschritt rückwärts, wenn das Knie sich meldet.',
      ],
    },
  },
  overhead_dumbbell_lunge: {
    en: {
      steps: [
        'Clear two metres around you, lift the dumbbells to your shoulders and press them up until your elbows are locked.',
        'Pull your ribs down, so that your lower back doesn’t arch, and keep your upper arms beside your ears.',
        'Take a short step forwards and sink until your rear knee almost touches the floor.',
        'Push back through the front foot to standing, steady the weights and change legs.',
        'At the end, bring the dumbbells to your shoulders first and only then to the floor.',
      ],
      tips: [
        'If your back arches or your elbows bend, the set is over, even if your legs could do more.',
        'If a dumbbell tips, let it fall to the side and step away; don’t reach after it.',
        'Practise with a single light dumbbell: half of what you press is plenty.',
      ],
    },
    de: {
      steps: [
        'Schaff zwei Meter Platz um dich, heb die Hanteln auf die Schultern und drück sie hoch, bis die Ellbogen gestreckt sind.',
        'Zieh die Rippen nach unten, damit du nicht ins Hohlkreuz gehst. Die Oberarme bleiben neben den Ohren.',
        'Mach einen kurzen Schritt nach vorn und sink, bis das hintere Knie fast am Boden ist.',
        'Drück dich mit dem vorderen Fuß zurück in den Stand, bring die Hanteln zur Ruhe und wechsle das Bein.',
        'Nimm die Hanteln am Ende erst auf die Schultern und dann zum Boden.',
      ],
      tips: [
        'Gehst du ins Hohlkreuz oder beugen sich die Ellbogen, ist der Satz vorbei, auch wenn die Beine noch könnten.',
        'Kippt eine Hantel, lass sie zur Seite fallen und tritt weg; greif nicht hinterher.',
        'Üb mit einer einzelnen leichten Hantel: Die Hälfte von dem, was du sonst drückst, reicht.',
      ],
    },
  },
  lunge: {
    en: {
      steps: [
        'Stand tall, and let your arms swing along as in walking.',
        'Step forwards and land softly, heel first.',
        'Sink until your front thigh is level and your back knee is a hand’s width above the floor.',
        'Push the floor away with the front foot and return to standing.',
      ],
      tips: [
        'Look at a point ahead of you rather than at your feet.',
        'If the front knee hurts, try the lunge backwards.',
      ],
    },
    de: {
      steps: [
        'Stell dich aufrecht hin und lass die Arme wie beim Gehen mitschwingen.',
        'Mach einen Schritt nach vorn und setz weich mit der Ferse auf.',
        'Sink, bis der vordere Oberschenkel waagerecht und das hintere Knie eine Handbreit über dem Boden ist.',
        'Drück den Boden mit dem vorderen Fuß weg und komm zurück in den Stand.',
      ],
      tips: [
        'Schau auf einen Punkt vor dir statt auf deine Füße.',
        'Schmerzt das vordere Knie, probier den Ausfallschritt rückwärts.',
      ],
    },
  },
  reverse_lunge: {
    en: {
      steps: [
        'Stand at hip width and shift your weight onto one foot.',
        'Reach the other foot back and land on its ball.',
        'Lower yourself until both knees are bent at right angles.',
        'Pull yourself up with the front leg and bring the rear foot home.',
      ],
      tips: [
        'Keep the whole front foot on the floor, big toe included.',
        'Step back in line with your hip, not behind the other foot.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin und verlagere das Gewicht auf einen Fuß.',
        'Setz den anderen Fuß weit nach hinten auf den Ballen.',
        'Senk dich ab, bis beide Knie im rechten Winkel sind.',
        'Zieh dich mit dem vorderen Bein hoch und hol den hinteren Fuß zurück.',
      ],
      tips: [
        'Der ganze vordere Fuß bleibt am Boden, auch der große Zeh.',
        'Tritt gerade nach hinten, nicht hinter den anderen Fuß.',
      ],
    },
  },
  walking_lunge_bodyweight: {
    en: {
      steps: [
        'Stand tall at one end of the room, hands on your hips.',
        'Take a long stride and sink until your rear knee brushes the floor.',
        'Stand up on the front leg and bring the rear foot past it into the next stride.',
        'Keep your feet on two tracks, as wide apart as your hips.',
      ],
      tips: [
        'If you sway, you’re walking on a tightrope: put each foot further out.',
        'Let the knee brush the floor, never bang on it. On hard ground, stop a finger’s width above.',
      ],
    },
    de: {
      steps: [
        'Stell dich an einem Ende des Raums aufrecht hin, die Hände an den Hüften.',
        'Mach einen langen Schritt und sink, bis das hintere Knie den Boden streift.',
        'Steh auf dem vorderen Bein auf und führ den hinteren Fuß daran vorbei in den nächsten Schritt.',
        'Die Füße bleiben auf zwei Spuren, so breit wie die Hüfte.',
      ],
      tips: [
        'Schwankst du, gehst du wie auf einem Seil: Setz die Füße weiter nach außen.',
        'Das Knie streift den Boden, es schlägt nicht auf. Auf hartem Grund stoppst du einen Finger breit darüber.',
      ],
    },
  },
  step_up_bodyweight: {
    en: {
      steps: [
        'Stand in front of a stair or a low box that can’t slide, and put one whole foot on it.',
        'Lean forwards until your weight is over that foot.',
        'Stand up until your hip is straight, and only then put the other foot down beside it.',
        'Step down slowly with the other foot, touch the floor softly and finish one leg before you change.',
      ],
      tips: [
        'If you push off with the lower foot, the upper leg does half of the work: lift those toes first.',
        'Keep a banister or a wall within reach when you’re tired.',
      ],
    },
    de: {
      steps: [
        'Stell dich vor eine Treppenstufe oder eine niedrige, rutschfeste Box und setz einen ganzen Fuß darauf.',
        'Neig dich vor, bis dein Gewicht über diesem Fuß ist.',
        'Steh auf, bis die Hüfte gestreckt ist, und stell erst dann den anderen Fuß daneben.',
        'Steig mit dem anderen Fuß langsam hinunter, setz leise auf und mach ein Bein fertig, bevor du wechselst.',
      ],
      tips: [
        'Stößt sich der untere Fuß ab, arbeitet das obere Bein nur halb: Heb unten zuerst die Zehen.',
        'Hab ein Geländer oder eine Wand in Reichweite, wenn du müde bist.',
      ],
    },
  },
  lateral_lunge: {
    en: {
      steps: [
        'Stand with your feet together.',
        'Step out to one side, about twice your shoulder width, and point both feet forwards.',
        'Push your hips back over the bent leg while the other one stays straight.',
        'Push off firmly and step back to the start.',
      ],
      tips: [
        'Stretch your arms forwards to keep your chest up.',
        'Feel the stretch on the inside of the straight leg, but don’t bounce in it.',
      ],
    },
    de: {
      steps: [
        'Stell die Füße nebeneinander.',
        'Mach einen Schritt zur Seite, etwa doppelt schulterbreit, beide Füße zeigen nach vorn.',
        'Schieb die Hüfte über dem gebeugten Bein nach hinten, das andere bleibt gestreckt.',
        'Drück dich kräftig ab und komm zurück in die Mitte.',
      ],
      tips: [
        'Streck die Arme nach vorn, dann bleibt die Brust oben.',
        'Spür die Dehnung innen am gestreckten Bein, aber wippe nicht hinein.',
      ],
    },
  },
  bulgarian_split_squat: {
    en: {
      steps: [
        'Stand about two foot lengths in front of a bench or chair and lay the top of one foot on it.',
        'Hop the front foot into a place where your shin can stay nearly upright.',
        'Lower your back knee until it almost touches the floor.',
        'Push up through the front heel and finish all repetitions before you change legs.',
      ],
      tips: [
        'Think of the rear leg as a kickstand: it balances and doesn’t push.',
        'Begin without weights. When twelve are easy, hold a dumbbell in each hand, as the figure does.',
        'Lean your chest forwards a little to bring the glutes in.',
      ],
    },
    de: {
      steps: [
        'Stell dich etwa zwei Fußlängen vor eine Bank oder einen Stuhl und leg einen Fußrücken darauf.',
        'Rück den vorderen Fuß so zurecht, dass das Schienbein fast senkrecht bleiben kann.',
        'Senk das hintere Knie, bis es den Boden beinahe berührt.',
        'Drück dich über die vordere Ferse hoch und mach alle Wiederholungen, bevor du wechselst.',
      ],
      tips: [
        'Das hintere Bein ist nur ein Ständer: Es hält die Balance und drückt nicht.',
        'Beginn ohne Gewicht. Gehen zwölf leicht, nimm in jede Hand eine Hantel, wie es die Figur zeigt.',
        'Neig die Brust etwas vor, dann arbeitet das Gesäß mehr mit.',
      ],
    },
  },
  jumping_lunge: {
    en: {
      steps: [
        'Start in a long lunge with your rear knee just above the floor and your trunk upright.',
        'Swing your arms up, push off with both feet and change legs in the air.',
        'Land with the whole front foot and the ball of the rear one at the same time.',
        'Sink softly into the next lunge, with the front knee over the foot, and steady yourself before you jump again.',
      ],
      tips: [
        'If your rear knee hits the floor, jump lower and sink less deep.',
        'Stop when the landing gets loud or the front knee wobbles inwards; lunges without the jump finish the set.',
      ],
    },
    de: {
      steps: [
        'Beginn in einem langen Ausfallschritt, das hintere Knie knapp über dem Boden, der Oberkörper aufrecht.',
        'Schwing die Arme hoch, drück dich mit beiden Füßen ab und wechsle in der Luft die Beine.',
        'Lande gleichzeitig mit dem ganzen vorderen Fuß und dem Ballen des hinteren.',
        'Federe weich in den nächsten Ausfallschritt, das vordere Knie über dem Fuß, und fang dich, bevor du weiterspringst.',
      ],
      tips: [
        'Schlägt das hintere Knie auf, spring flacher und sink weniger tief.',
        'Hör auf, wenn die Landung laut wird oder das vordere Knie nach innen wackelt. Den Satz beendest du mit Ausfallschritten ohne Sprung.',
      ],
    },
  },
}
