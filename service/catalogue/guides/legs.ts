/*
 * Holds the English and German instructions for leg and hip training as one constant lookup
 * object, running from squats and presses through lunges, deadlifts, glute work and thigh machines
 * to calf raises. Data is read by exercise key, then language, then steps or tips; the texts are
 * finished sentences with no placeholders to fill in. The entries are independent in code, though
 * some tips send the reader to another exercise by its everyday name, as squat_dumbbell does with
 * the goblet squat. Three entries share key and text with legCurlAndExtensionGuides; if both
 * objects are spread into one, the later spread supplies those three.
 */
import type { Guides } from './guide'

/**
 * String keys keep insertion order, so looping over this object gives the exercises as written,
 * back_squat first. English texts use the curved apostrophe, as in "doesn’t"; a straight one would
 * end the single-quoted string unless escaped. German says Scheibe for a disc on a bar and Platte
 * for the surface the feet push on, where English has "plate" for both. Some advice is relative:
 * front_squat_barbell expects about four fifths of the back squat, so 100 kg there means roughly
 * 80 kg here. Keep release and lock steps in place: hack_squat opens the catch only after the legs
 * are straight.
 */
export const legGuides: Guides = {
  back_squat: {
    en: {
      steps: [
        'Set the bar at chest height, duck under it and let it rest on the muscles below your neck, not on the bone.',
        'Lift it off with both legs, take two short steps back and stand a little wider than your hips, toes slightly out.',
        'Breathe in, brace your trunk and bend hips and knees together, with your knees travelling over your toes.',
        'Go down until your thighs are at least level, then push through the whole foot and breathe out near the top.',
      ],
      tips: [
        'If your heels lift, turn your toes out more or put small plates under them.',
        'Set the safety bars just below your lowest position before you load the bar.',
      ],
    },
    de: {
      steps: [
        'Leg die Stange auf Brusthöhe ab, tauch darunter und lass sie auf den Muskeln unter dem Nacken liegen, nicht auf dem Knochen.',
        'Heb sie mit beiden Beinen heraus, geh zwei kurze Schritte zurück und stell dich etwas breiter als hüftbreit hin, Zehen leicht nach außen.',
        'Atme ein, spann den Rumpf an und beug Hüfte und Knie gleichzeitig. Die Knie wandern dabei über die Zehen.',
        'Geh so tief, dass die Oberschenkel mindestens waagerecht sind, drück dich über den ganzen Fuß hoch und atme oben aus.',
      ],
      tips: [
        'Heben die Fersen ab, dreh die Zehen weiter nach außen oder leg kleine Scheiben darunter.',
        'Stell die Sicherheitsablagen knapp unter deine tiefste Position, bevor du Gewicht auflegst.',
      ],
    },
  },
  front_squat_barbell: {
    en: {
      steps: [
        'Step up to the bar, lay it on the front of your shoulders against your throat and hook two or three fingers under it.',
        'Lift your elbows until your upper arms are level, then step back with your feet at hip to shoulder width.',
        'Sit straight down between your feet and keep your chest high.',
        'Stand up by leading with your elbows, so that your upper back doesn’t round.',
      ],
      tips: [
        'If your wrists complain, cross your arms and hold the bar from above.',
        'Expect about four fifths of your back squat.',
      ],
    },
    de: {
      steps: [
        'Tritt an die Stange, leg sie vorn auf die Schultern dicht an den Hals und hak zwei oder drei Finger darunter.',
        'Heb die Ellbogen, bis die Oberarme waagerecht sind, geh zurück und stell die Füße hüft- bis schulterbreit auf.',
        'Setz dich senkrecht zwischen die Füße und halt die Brust hoch.',
        'Steh auf, indem die Ellbogen führen, damit der obere Rücken nicht rund wird.',
      ],
      tips: [
        'Schmerzen die Handgelenke, kreuz die Arme und halt die Stange von oben.',
        'Rechne mit etwa vier Fünfteln deiner normalen Kniebeuge.',
      ],
    },
  },
  goblet_squat: {
    en: {
      steps: [
        'Hold a dumbbell upright by its top end, or a kettlebell by its horns, close to your breastbone.',
        'Stand at shoulder width with your toes turned out a little.',
        'Squat until your elbows pass the inside of your knees and stay there for a breath.',
        'Press the floor away and stand up with the weight still touching you.',
      ],
      tips: [
        'Use your elbows to nudge your knees outwards at the bottom.',
        'When your arms tire before your legs, it’s time for the barbell.',
      ],
    },
    de: {
      steps: [
        'Halt eine Kurzhantel aufrecht am oberen Ende oder eine Kettlebell an den Hörnern dicht vor dem Brustbein.',
        'Stell dich schulterbreit hin und dreh die Zehen etwas nach außen.',
        'Geh in die Hocke, bis deine Ellbogen innen an den Knien vorbeikommen, und bleib einen Atemzug dort.',
        'Drück den Boden weg und steh auf, das Gewicht bleibt am Körper.',
      ],
      tips: [
        'Schieb die Knie unten mit den Ellbogen leicht nach außen.',
        'Werden die Arme vor den Beinen müde, ist es Zeit für die Langhantel.',
      ],
    },
  },
  squat_dumbbell: {
    en: {
      steps: [
        'Stand at hip width with a dumbbell hanging at each side, palms inwards.',
        'Push your hips back and bend your knees while the weights sink beside your ankles.',
        'Stop when your thighs are level or your back begins to round.',
        'Stand up evenly over both feet without pulling with your arms.',
      ],
      tips: [
        'Let your shoulders hang back and down, so the dumbbells don’t tip you forwards.',
        'If your grip gives out first, try wrist straps or a goblet squat.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin, an jeder Seite hängt eine Hantel, die Handflächen zeigen nach innen.',
        'Schieb die Hüfte zurück und beug die Knie, während die Gewichte neben den Knöcheln sinken.',
        'Stopp, wenn die Oberschenkel waagerecht sind oder der Rücken rund werden will.',
        'Steh gleichmäßig über beide Füße auf, ohne mit den Armen zu ziehen.',
      ],
      tips: [
        'Lass die Schultern hinten und unten, damit dich die Hanteln nicht nach vorn ziehen.',
        'Gibt der Griff zuerst auf, nimm Zughilfen oder wechsle zum Goblet Squat.',
      ],
    },
  },
  squat_bodyweight: {
    en: {
      steps: [
        'Stand at shoulder width with your arms by your sides.',
        'Reach your arms forwards as you send your hips back and down.',
        'Keep your heels on the floor and your knees in line with your toes.',
        'Stand up fully and let your arms drop again.',
      ],
      tips: [
        'Put a chair behind you and touch it lightly to find your depth.',
        'Too easy? Take three seconds down and pause at the bottom.',
      ],
    },
    de: {
      steps: [
        'Stell dich schulterbreit hin, die Arme hängen locker.',
        'Streck die Arme nach vorn, während du die Hüfte nach hinten und unten schickst.',
        'Die Fersen bleiben am Boden, die Knie zeigen in Richtung der Zehen.',
        'Steh ganz auf und lass die Arme wieder sinken.',
      ],
      tips: [
        'Stell einen Stuhl hinter dich und tipp ihn leicht an, so findest du deine Tiefe.',
        'Zu leicht? Geh drei Sekunden lang abwärts und warte unten kurz.',
      ],
    },
  },
  sumo_squat: {
    en: {
      steps: [
        'Take a stance about one and a half times as wide as your shoulders and turn your toes out by 45 degrees.',
        'Lower yourself straight down with an upright chest.',
        'Press your knees outwards until you feel a stretch on the inside of your thighs.',
        'Drive up through your heels and tense your glutes at the top.',
      ],
      tips: [
        'If your knees fall inwards, bring your feet a little closer together.',
        'Short pulses in the lower half make the last repetitions count.',
      ],
    },
    de: {
      steps: [
        'Stell dich etwa anderthalbmal so breit wie deine Schultern hin und dreh die Zehen um 45 Grad nach außen.',
        'Senk dich mit aufrechter Brust gerade nach unten.',
        'Drück die Knie nach außen, bis du innen an den Oberschenkeln eine Dehnung spürst.',
        'Schieb dich über die Fersen hoch und spann oben das Gesäß an.',
      ],
      tips: [
        'Fallen die Knie nach innen, stell die Füße etwas enger.',
        'Kleine Wippbewegungen in der unteren Hälfte machen die letzten Wiederholungen wertvoll.',
      ],
    },
  },
  cossack_squat: {
    en: {
      steps: [
        'Stand with your feet very wide apart and parallel.',
        'Shift your weight over one foot and sink down on that side with the heel flat.',
        'Let the other leg straighten and rock onto its heel, toes to the ceiling.',
        'Push yourself back to the middle and change sides.',
      ],
      tips: [
        'Hold on to a door frame until your hips and ankles give you more room.',
        'Depth comes with the weeks: only go as low as your heel stays down.',
      ],
    },
    de: {
      steps: [
        'Stell die Füße sehr weit auseinander und parallel.',
        'Verlagere dein Gewicht auf einen Fuß und sink auf dieser Seite tief, die Ferse bleibt flach.',
        'Das andere Bein streckt sich und rollt auf die Ferse, die Zehen zeigen zur Decke.',
        'Drück dich zur Mitte zurück und wechsle die Seite.',
      ],
      tips: [
        'Halt dich am Türrahmen fest, bis Hüfte und Sprunggelenke mehr Platz geben.',
        'Die Tiefe kommt mit den Wochen: Geh nur so weit, wie die Ferse unten bleibt.',
      ],
    },
  },
  pistol_squat: {
    en: {
      steps: [
        'Stand on one foot and hold the other leg out in front of you.',
        'Stretch your arms forwards as a counterweight and sit back slowly.',
        'Go all the way down until your hamstring rests on your calf.',
        'Lean slightly forwards and stand up without the free heel touching the ground.',
      ],
      tips: [
        'Practise the way down onto a box first and lower the box every week or two.',
        'Holding a small weight in front of you makes the balance easier, not harder.',
      ],
    },
    de: {
      steps: [
        'Stell dich auf einen Fuß und halt das andere Bein nach vorn gestreckt.',
        'Streck die Arme als Gegengewicht aus und setz dich langsam nach hinten.',
        'Geh ganz hinunter, bis die Oberschenkelrückseite auf der Wade liegt.',
        'Lehn dich leicht vor und steh auf, ohne dass die freie Ferse den Boden berührt.',
      ],
      tips: [
        'Übe erst den Weg nach unten auf eine Box und nimm alle ein, zwei Wochen eine niedrigere.',
        'Ein kleines Gewicht vor dem Körper macht die Balance leichter, nicht schwerer.',
      ],
    },
  },
  squat_smith_machine: {
    en: {
      steps: [
        'Put the bar on your upper back and place your feet a small step in front of it.',
        'Turn the bar to free the hooks and stand tall.',
        'Sit back and down along the rails until your thighs are level.',
        'Push up through mid-foot and turn the hooks in when you’re done.',
      ],
      tips: [
        'Feet too far forwards load your knees and lower back, so keep the step small.',
        'Set the stops: they replace the partner who isn’t there.',
      ],
    },
    de: {
      steps: [
        'Leg die Stange auf den oberen Rücken und stell die Füße einen kleinen Schritt vor sie.',
        'Dreh die Stange aus den Haken und richte dich auf.',
        'Setz dich entlang der Schienen nach hinten und unten, bis die Oberschenkel waagerecht sind.',
        'Drück dich über den Mittelfuß hoch und dreh am Ende die Haken wieder ein.',
      ],
      tips: [
        'Stehen die Füße zu weit vorn, belastet das Knie und unteren Rücken. Der Schritt bleibt klein.',
        'Stell die Anschläge ein: Sie helfen, wenn niemand neben dir steht.',
      ],
    },
  },
  hack_squat: {
    en: {
      steps: [
        'Lie back against the pad with your shoulders under the rests and your feet in the middle of the plate.',
        'Straighten your legs, open the safety catch and take a breath.',
        'Lower the sled slowly until your knees are well bent, with your whole back on the pad.',
        'Push up without locking your knees hard at the top.',
      ],
      tips: [
        'Feet lower on the plate mean more work for the thighs, higher ones more for the glutes.',
        'Close the catch before you take your feet off.',
      ],
    },
    de: {
      steps: [
        'Lehn dich an das Polster, die Schultern unter den Auflagen, die Füße in der Mitte der Platte.',
        'Streck die Beine, öffne die Sicherung und atme ein.',
        'Lass den Schlitten langsam sinken, bis die Knie stark gebeugt sind. Der ganze Rücken bleibt am Polster.',
        'Drück dich hoch, ohne die Knie oben hart durchzustrecken.',
      ],
      tips: [
        'Tiefer stehende Füße fordern mehr die Oberschenkel, höhere mehr das Gesäß.',
        'Schließ die Sicherung, bevor du die Füße wegnimmst.',
      ],
    },
  },
  leg_press: {
    en: {
      steps: [
        'Sit with your back and hips flat against the pads and put your feet on the plate at hip width.',
        'Extend your legs, release the stops and hold the handles.',
        'Let the plate come towards you until your knees are bent at about a right angle.',
        'Press it away with your whole foot and keep a slight bend in your knees.',
      ],
      tips: [
        'If your bottom lifts off the seat, you’ve gone too deep for today.',
        'Never rest your hands on your knees to help: your thighs should do it alone.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit Rücken und Becken fest an die Polster und stell die Füße hüftbreit auf die Platte.',
        'Streck die Beine, lös die Sicherung und halt dich an den Griffen.',
        'Lass die Platte kommen, bis die Knie etwa im rechten Winkel sind.',
        'Drück sie mit dem ganzen Fuß weg und lass die Knie leicht gebeugt.',
      ],
      tips: [
        'Hebt sich das Gesäß vom Sitz, war es für heute zu tief.',
        'Hilf nicht mit den Händen an den Knien nach: Die Oberschenkel sollen es allein schaffen.',
      ],
    },
  },
  wall_sit: {
    en: {
      steps: [
        'Lean against a wall and walk your feet forwards by about two foot lengths.',
        'Slide down until hips and knees are bent at right angles.',
        'Press your lower back lightly into the wall and hold, with your arms hanging.',
        'Stand up by pushing through your heels before your form goes.',
      ],
      tips: [
        'Keep breathing: most people hold their breath after twenty seconds.',
        'Start higher up the wall if your kneecaps ache.',
      ],
    },
    de: {
      steps: [
        'Lehn dich an eine Wand und geh mit den Füßen etwa zwei Fußlängen nach vorn.',
        'Rutsch hinunter, bis Hüfte und Knie im rechten Winkel sind.',
        'Drück den unteren Rücken leicht an die Wand und halt die Position, die Arme hängen.',
        'Steh über die Fersen auf, bevor die Haltung zusammenfällt.',
      ],
      tips: [
        'Atme weiter: Nach zwanzig Sekunden halten die meisten die Luft an.',
        'Fang höher an der Wand an, wenn die Kniescheiben schmerzen.',
      ],
    },
  },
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
        'Neig die Brust etwas vor, dann arbeitet das Gesäß mehr mit.',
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
  lunge: {
    en: {
      steps: [
        'Stand tall with your hands on your hips.',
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
        'Stell dich aufrecht hin, die Hände an den Hüften.',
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
  deadlift: {
    en: {
      steps: [
        'Stand at hip width with the bar over the middle of your feet, a thumb’s width from your shins.',
        'Bend down, grip just outside your legs and bring your shins to the bar without moving it.',
        'Lift your chest, flatten your back and pull gently until the bar clicks against the plates.',
        'Push the floor away, keep the bar on your legs and stand up straight, then return the same way.',
      ],
      tips: [
        'Breathe in before each pull and set the bar down fully between repetitions.',
        'If your hips shoot up first, the weight is too heavy or you began too low.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin, die Stange über der Mitte deiner Füße, einen Daumen breit vor den Schienbeinen.',
        'Beug dich hinunter, greif knapp außerhalb der Beine und bring die Schienbeine an die Stange, ohne sie zu bewegen.',
        'Heb die Brust, mach den Rücken gerade und zieh sanft, bis die Stange an den Scheiben anliegt.',
        'Drück den Boden weg, führ die Stange an den Beinen entlang, steh ganz auf und setz sie auf demselben Weg ab.',
      ],
      tips: [
        'Atme vor jedem Zug ein und setz die Stange zwischen den Wiederholungen ganz ab.',
        'Schießt die Hüfte zuerst hoch, ist es zu schwer oder du hast zu tief angefangen.',
      ],
    },
  },
  sumo_deadlift: {
    en: {
      steps: [
        'Place your feet wide, shins close to the bar, toes turned out.',
        'Grip inside your legs with straight arms and drop your hips until your back is flat.',
        'Push your knees outwards and spread the floor with your feet.',
        'Stand up with your chest leading and finish with hips and knees straight at the same time.',
      ],
      tips: [
        'The start is slow by nature: stay patient and don’t jerk.',
        'Keep your toes clear of the plates when you put the bar down.',
      ],
    },
    de: {
      steps: [
        'Stell die Füße weit auseinander, die Schienbeine dicht an der Stange, die Zehen nach außen.',
        'Greif mit gestreckten Armen zwischen den Beinen und senk die Hüfte, bis der Rücken gerade ist.',
        'Drück die Knie nach außen und schieb den Boden mit den Füßen auseinander.',
        'Steh mit der Brust voran auf und streck Hüfte und Knie gleichzeitig.',
      ],
      tips: [
        'Der Anfang ist immer langsam: Bleib geduldig und reiß nicht.',
        'Halt die Zehen von den Scheiben fern, wenn du absetzt.',
      ],
    },
  },
  trap_bar_deadlift: {
    en: {
      steps: [
        'Step into the frame and stand with your ankles level with the handles.',
        'Bend hips and knees, take the handles in the middle and pull your shoulders back.',
        'Push through the whole foot and stand up without leaning back.',
        'Lower the frame under control until the plates touch down.',
      ],
      tips: [
        'Use the high handles while you learn: they shorten the way.',
        'If the frame tips, you’ve gripped too far forwards or back.',
      ],
    },
    de: {
      steps: [
        'Steig in den Rahmen und stell dich so, dass die Knöchel auf Höhe der Griffe sind.',
        'Beug Hüfte und Knie, fass die Griffe in der Mitte und zieh die Schultern zurück.',
        'Drück dich über den ganzen Fuß hoch, ohne dich nach hinten zu lehnen.',
        'Lass den Rahmen kontrolliert sinken, bis die Scheiben aufsetzen.',
      ],
      tips: [
        'Nimm am Anfang die hohen Griffe: Sie verkürzen den Weg.',
        'Kippt der Rahmen, hast du zu weit vorn oder hinten gegriffen.',
      ],
    },
  },
  romanian_deadlift: {
    en: {
      steps: [
        'Stand with the bar at your thighs, hands at shoulder width, knees unlocked.',
        'Push your hips straight back and let the bar slide down your legs.',
        'Stop just below the knees, or as soon as your back would have to round.',
        'Bring your hips forwards until you stand tall, with the bar still touching you.',
      ],
      tips: [
        'Your shins stay upright: the knees don’t travel.',
        'Three seconds down do more for your hamstrings than another plate.',
      ],
    },
    de: {
      steps: [
        'Stell dich mit der Stange an den Oberschenkeln hin, Hände schulterbreit, Knie nicht durchgedrückt.',
        'Schieb die Hüfte gerade nach hinten und lass die Stange an den Beinen hinabgleiten.',
        'Stopp knapp unter den Knien oder sobald der Rücken rund werden müsste.',
        'Bring die Hüfte nach vorn, bis du aufrecht stehst. Die Stange bleibt am Körper.',
      ],
      tips: [
        'Die Schienbeine bleiben senkrecht: Die Knie wandern nicht.',
        'Drei Sekunden abwärts bringen der Beinrückseite mehr als eine weitere Scheibe.',
      ],
    },
  },
  dumbbell_rdl: {
    en: {
      steps: [
        'Hold two dumbbells in front of your thighs, palms towards you.',
        'Soften your knees and reach your hips towards the wall behind you.',
        'Let the weights travel close to your legs down to mid-shin at most.',
        'Squeeze your glutes to come back up, without leaning back at the top.',
      ],
      tips: [
        'Keep the back of your neck long and look at the floor two metres ahead.',
        'No stretch in the hamstrings? Then you’re bending your knees instead of your hips.',
      ],
    },
    de: {
      steps: [
        'Halt zwei Kurzhanteln vor den Oberschenkeln, die Handflächen zeigen zu dir.',
        'Beug die Knie leicht und schieb die Hüfte zur Wand hinter dir.',
        'Führ die Gewichte dicht an den Beinen höchstens bis zur Mitte der Schienbeine.',
        'Spann das Gesäß an und richte dich auf, ohne dich oben zurückzulehnen.',
      ],
      tips: [
        'Halt den Nacken lang und schau zwei Meter vor dir auf den Boden.',
        'Keine Dehnung in der Beinrückseite? Dann beugst du die Knie statt der Hüfte.',
      ],
    },
  },
  kettlebell_swing: {
    en: {
      steps: [
        'Place the bell an arm’s length in front of you and stand a little wider than your hips.',
        'Hinge forwards, grip it with both hands and hike it back between your thighs.',
        'Snap your hips straight and let the bell float up to chest height.',
        'Wait for it to fall, fold at the hips at the last moment and go again.',
      ],
      tips: [
        'At the top you stand like a plank: glutes and belly tight, no leaning back.',
        'If your shoulders tire, you’re lifting with your arms.',
      ],
    },
    de: {
      steps: [
        'Stell die Kettlebell eine Armlänge vor dich und steh etwas breiter als hüftbreit.',
        'Beug dich aus der Hüfte vor, greif sie mit beiden Händen und zieh sie schwungvoll zwischen die Oberschenkel.',
        'Streck die Hüfte schnell und lass die Kettlebell bis auf Brusthöhe schweben.',
        'Warte, bis sie fällt, beug die Hüfte erst im letzten Moment und mach weiter.',
      ],
      tips: [
        'Oben stehst du wie ein Brett: Gesäß und Bauch fest, kein Zurücklehnen.',
        'Ermüden die Schultern, hebst du mit den Armen.',
      ],
    },
  },
  back_extension: {
    en: {
      steps: [
        'Adjust the pad so that its edge lies just below your hip bones, and hook your feet in.',
        'Cross your arms on your chest and bend forwards from the hips with a long back.',
        'Come up until head, hips and heels form one line.',
        'Hold for a second and lower yourself again in your own time.',
      ],
      tips: [
        'Coming up further only pinches your lower back.',
        'Round your upper back a little and squeeze your glutes if you want to feel them more.',
      ],
    },
    de: {
      steps: [
        'Stell das Polster so ein, dass die Kante knapp unter den Hüftknochen liegt, und fixier die Füße.',
        'Kreuz die Arme vor der Brust und beug dich mit langem Rücken aus der Hüfte vor.',
        'Komm hoch, bis Kopf, Hüfte und Fersen eine Linie bilden.',
        'Halt eine Sekunde und senk dich in Ruhe wieder ab.',
      ],
      tips: [
        'Weiter hoch klemmt nur den unteren Rücken ein.',
        'Runde den oberen Rücken leicht und spann das Gesäß an, wenn du es stärker spüren willst.',
      ],
    },
  },
  hip_thrust: {
    en: {
      steps: [
        'Sit on the floor with your shoulder blades against a bench and roll the padded bar over your hips.',
        'Put your feet flat on the floor so that your shins will be upright at the top.',
        'Drive your hips up until your trunk is level, with your chin on your chest.',
        'Hold for a second and lower your hips nearly to the floor.',
      ],
      tips: [
        'Tilt your pelvis back at the top instead of arching your lower back.',
        'If you feel your thighs more than your glutes, move your feet a little further away.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit den Schulterblättern an eine Bank auf den Boden und roll die gepolsterte Stange über die Hüfte.',
        'Stell die Füße so auf, dass die Schienbeine oben senkrecht stehen.',
        'Drück die Hüfte hoch, bis der Rumpf waagerecht ist, das Kinn bleibt an der Brust.',
        'Halt eine Sekunde und senk die Hüfte fast bis zum Boden.',
      ],
      tips: [
        'Kipp oben das Becken nach hinten, statt ins Hohlkreuz zu gehen.',
        'Spürst du die Oberschenkel mehr als das Gesäß, stell die Füße etwas weiter weg.',
      ],
    },
  },
  glute_bridge: {
    en: {
      steps: [
        'Lie on your back with your feet a hand’s width in front of your bottom.',
        'Press your lower back into the floor and tighten your glutes.',
        'Lift your hips until shoulders, hips and knees are in line.',
        'Stay there for two seconds and roll down again.',
      ],
      tips: [
        'Push through your heels; your toes may lift.',
        'A cramp in the hamstrings means that your feet are too far away.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, die Füße stehen eine Handbreit vor dem Gesäß.',
        'Drück den unteren Rücken in den Boden und spann das Gesäß an.',
        'Heb die Hüfte, bis Schultern, Hüfte und Knie eine Linie bilden.',
        'Bleib zwei Sekunden oben und roll dich wieder ab.',
      ],
      tips: [
        'Drück über die Fersen, die Zehen dürfen abheben.',
        'Ein Krampf in der Beinrückseite heißt: Die Füße stehen zu weit weg.',
      ],
    },
  },
  single_leg_glute_bridge: {
    en: {
      steps: [
        'Lie on your back with one foot flat on the floor and the other knee pulled over your hip.',
        'Brace your belly and push the standing foot into the floor.',
        'Raise your hips while both hip bones stay at the same height.',
        'Lower them slowly, finish the set and change sides.',
      ],
      tips: [
        'Put your hands on your hip bones to notice when one side drops.',
        'Straighten the free leg to make it harder.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, ein Fuß steht am Boden, das andere Knie ist über die Hüfte gezogen.',
        'Spann den Bauch an und drück den stehenden Fuß in den Boden.',
        'Heb das Becken, beide Hüftknochen bleiben auf gleicher Höhe.',
        'Senk es langsam ab, mach den Satz fertig und wechsle die Seite.',
      ],
      tips: [
        'Leg die Hände auf die Hüftknochen, dann merkst du, wenn eine Seite absinkt.',
        'Streck das freie Bein, wenn es schwerer werden soll.',
      ],
    },
  },
  glute_kickback_on_floor: {
    en: {
      steps: [
        'Get on all fours with your hands under your shoulders and your knees under your hips.',
        'Brace your belly, so that your lower back can’t sag.',
        'Raise one leg with the knee bent until the thigh is in line with your back.',
        'Bring it down without putting weight on it and go again.',
      ],
      tips: [
        'Small and clean: if your back arches, you went too high.',
        'Hold a light dumbbell in the hollow of the knee for more work.',
      ],
    },
    de: {
      steps: [
        'Geh in den Vierfüßlerstand, Hände unter den Schultern, Knie unter der Hüfte.',
        'Spann den Bauch an, damit der untere Rücken nicht durchhängt.',
        'Heb ein Bein mit gebeugtem Knie, bis der Oberschenkel in einer Linie mit dem Rücken ist.',
        'Senk es ab, ohne es zu belasten, und mach weiter.',
      ],
      tips: [
        'Klein und sauber: Geht der Rücken ins Hohlkreuz, war es zu hoch.',
        'Klemm für mehr Arbeit eine leichte Kurzhantel in die Kniekehle.',
      ],
    },
  },
  hip_abduction_machine: {
    en: {
      steps: [
        'Sit back in the seat with the pads on the outside of your knees.',
        'Hold the handles and press your legs apart without leaning back.',
        'Pause at the widest point.',
        'Let the pads return slowly, but stop before the weights touch.',
      ],
      tips: [
        'Lean forwards a little to shift the work towards the upper glutes.',
        'Sets of fifteen and more suit these muscles well.',
      ],
    },
    de: {
      steps: [
        'Setz dich ganz nach hinten, die Polster liegen außen an den Knien.',
        'Halt dich fest und drück die Beine auseinander, ohne dich zurückzulehnen.',
        'Warte kurz am weitesten Punkt.',
        'Lass die Polster langsam zurückkommen, aber stopp, bevor die Gewichte aufsetzen.',
      ],
      tips: [
        'Lehn dich etwas vor, dann arbeitet der obere Teil des Gesäßes mehr.',
        'Diesen Muskeln tun Sätze mit fünfzehn und mehr Wiederholungen gut.',
      ],
    },
  },
  hip_adduction_machine: {
    en: {
      steps: [
        'Set the width so that your inner thighs are only slightly stretched at the start.',
        'Sit upright with your back against the pad.',
        'Squeeze your knees together evenly and hold for a second.',
        'Open again slowly and stay in control in the stretch.',
      ],
      tips: [
        'Begin light: inner thighs are quick to get sore.',
        'Don’t cross your ankles, or one leg will do the other’s work.',
      ],
    },
    de: {
      steps: [
        'Stell die Weite so ein, dass die Innenseiten am Anfang nur leicht gedehnt sind.',
        'Setz dich aufrecht an das Rückenpolster.',
        'Drück die Knie gleichmäßig zusammen und halt eine Sekunde.',
        'Öffne langsam und behalt auch in der Dehnung die Kontrolle.',
      ],
      tips: [
        'Fang leicht an: Die Innenseiten bekommen schnell Muskelkater.',
        'Überkreuz die Füße nicht, sonst arbeitet ein Bein für das andere mit.',
      ],
    },
  },
  leg_curl: {
    en: {
      steps: [
        'Lie face down with your kneecaps just past the edge of the bench and the roller above your heels.',
        'Hold the handles and press your hips into the pad.',
        'Curl your heels towards your bottom as far as you can.',
        'Take two or three seconds to straighten your legs almost fully.',
      ],
      tips: [
        'Pull your toes towards your shins to keep the calves from cramping.',
        'Hips that lift off say: take a plate off.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Bauch, die Kniescheiben knapp hinter der Kante, die Rolle über den Fersen.',
        'Halt dich fest und drück die Hüfte ins Polster.',
        'Zieh die Fersen so weit wie möglich zum Gesäß.',
        'Nimm dir zwei bis drei Sekunden, bis die Beine fast gestreckt sind.',
      ],
      tips: [
        'Zieh die Zehen zum Schienbein, dann krampfen die Waden nicht.',
        'Hebt die Hüfte ab, heißt das: eine Platte weniger.',
      ],
    },
  },
  seated_leg_curl_machine: {
    en: {
      steps: [
        'Sit so that your knees line up with the pivot and lock the pad onto your thighs.',
        'Start with straight legs and the roller behind your ankles.',
        'Draw your heels down and back under the seat.',
        'Let them come forwards slowly until you feel your hamstrings lengthen.',
      ],
      tips: [
        'Lean forwards a little: the longer muscle grows better.',
        'Push your back into the rest rather than pulling on the handles.',
      ],
    },
    de: {
      steps: [
        'Setz dich so, dass die Knie auf Höhe der Drehachse sind, und fixier das Polster auf den Oberschenkeln.',
        'Beginn mit gestreckten Beinen, die Rolle liegt hinter den Knöcheln.',
        'Zieh die Fersen nach unten und unter den Sitz.',
        'Lass sie langsam nach vorn, bis du die Dehnung in der Beinrückseite spürst.',
      ],
      tips: [
        'Lehn dich etwas vor: Der gedehnte Muskel wächst besser.',
        'Drück den Rücken an die Lehne, statt an den Griffen zu ziehen.',
      ],
    },
  },
  leg_extension: {
    en: {
      steps: [
        'Adjust the backrest until your knees are level with the pivot, and the roller sits on your lower shins.',
        'Hold the handles and keep your thighs on the seat.',
        'Straighten your legs and tense your thighs for a second.',
        'Lower the weight over two to three seconds.',
      ],
      tips: [
        'If the kneecap grinds, shorten the movement and leave out the last bend.',
        'This one suits the end of a leg session, with ten to fifteen repetitions.',
      ],
    },
    de: {
      steps: [
        'Stell die Lehne so, dass die Knie auf Höhe der Drehachse sind und die Rolle unten auf den Schienbeinen liegt.',
        'Halt dich fest und lass die Oberschenkel auf dem Sitz.',
        'Streck die Beine und spann die Oberschenkel eine Sekunde an.',
        'Senk das Gewicht über zwei bis drei Sekunden.',
      ],
      tips: [
        'Reibt die Kniescheibe, verkürz den Weg und lass die tiefste Beugung weg.',
        'Passt gut ans Ende eines Beintrainings, mit zehn bis fünfzehn Wiederholungen.',
      ],
    },
  },
  calf_raise: {
    en: {
      steps: [
        'Stand at hip width and rest your fingertips on a wall.',
        'Push up onto the balls of your feet as high as you can.',
        'Pause for a second at the top.',
        'Lower your heels over three seconds until they touch the floor.',
      ],
      tips: [
        'Press through your big toes, so your ankles don’t roll outwards.',
        'When twenty-five are easy, do them on one leg.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin und leg die Fingerspitzen an eine Wand.',
        'Drück dich so hoch wie möglich auf die Fußballen.',
        'Warte oben eine Sekunde.',
        'Senk die Fersen über drei Sekunden, bis sie den Boden berühren.',
      ],
      tips: [
        'Drück über die großen Zehen, damit die Knöchel nicht nach außen kippen.',
        'Gehen fünfundzwanzig leicht, mach sie auf einem Bein.',
      ],
    },
  },
  standing_calf_raise: {
    en: {
      steps: [
        'Stand on the edge of a step with the front third of your feet and hold on to something.',
        'Let your heels sink below the edge until your calves are stretched.',
        'Rise as high as you can with straight knees.',
        'Stop for a moment at both ends of the movement.',
      ],
      tips: [
        'The pause at the bottom takes the bounce out of your Achilles tendon.',
        'Barefoot or in thin shoes you get a better hold on the edge.',
      ],
    },
    de: {
      steps: [
        'Stell dich mit dem vorderen Drittel der Füße auf eine Stufenkante und halt dich fest.',
        'Lass die Fersen unter die Kante sinken, bis die Waden gedehnt sind.',
        'Steig mit gestreckten Knien so hoch wie möglich.',
        'Halt an beiden Enden der Bewegung kurz an.',
      ],
      tips: [
        'Die Pause unten nimmt der Achillessehne den Schwung.',
        'Barfuß oder in dünnen Schuhen hast du mehr Halt an der Kante.',
      ],
    },
  },
  standing_calf_raise_dumbbell: {
    en: {
      steps: [
        'Hold a heavy dumbbell in each hand and stand at hip width.',
        'Rise onto the balls of your feet in one smooth movement.',
        'Hold for a second without rocking forwards.',
        'Come down slowly and start the next one from a quiet stand.',
      ],
      tips: [
        'On a step or a plate your calves get a longer way.',
        'If balance is the problem, use one dumbbell and hold on with the free hand.',
      ],
    },
    de: {
      steps: [
        'Halt in jeder Hand eine schwere Kurzhantel und stell dich hüftbreit hin.',
        'Steig in einer fließenden Bewegung auf die Fußballen.',
        'Halt eine Sekunde, ohne nach vorn zu kippen.',
        'Komm langsam herunter und beginn die nächste aus dem ruhigen Stand.',
      ],
      tips: [
        'Auf einer Stufe oder Scheibe haben die Waden einen längeren Weg.',
        'Fehlt die Balance, nimm eine Hantel und halt dich mit der freien Hand fest.',
      ],
    },
  },
  standing_calf_raise_machine: {
    en: {
      steps: [
        'Set the pads to shoulder height, step onto the edge and straighten your legs to lift them.',
        'Lower your heels as far as they go and stay there for two seconds.',
        'Push up onto your toes without bending your knees.',
        'Put the weight back by bending your knees, not by rounding your back.',
      ],
      tips: [
        'Calves carry you all day: they need full range more than speed.',
        'Eight to fifteen slow repetitions are plenty.',
      ],
    },
    de: {
      steps: [
        'Stell die Polster auf Schulterhöhe, tritt auf die Kante und heb sie an, indem du die Beine streckst.',
        'Senk die Fersen, so weit es geht, und bleib zwei Sekunden dort.',
        'Drück dich auf die Zehen, ohne die Knie zu beugen.',
        'Setz das Gewicht mit den Knien ab, nicht mit rundem Rücken.',
      ],
      tips: [
        'Waden tragen dich den ganzen Tag: Sie brauchen vollen Weg, nicht Tempo.',
        'Acht bis fünfzehn langsame Wiederholungen reichen völlig.',
      ],
    },
  },
  seated_calf_raise: {
    en: {
      steps: [
        'Sit down, put the balls of your feet on the edge and the pad just above your knees.',
        'Release the catch and let your heels sink.',
        'Push your heels up as high as they go and hold briefly.',
        'Lower them over three seconds and keep your hands off the lever.',
      ],
      tips: [
        'Without a machine, a plate or dumbbell on your knees does the same.',
        'Twelve to twenty repetitions match this enduring muscle.',
      ],
    },
    de: {
      steps: [
        'Setz dich, stell die Fußballen auf die Kante und leg das Polster knapp über die Knie.',
        'Lös die Sicherung und lass die Fersen sinken.',
        'Drück die Fersen so hoch wie möglich und halt kurz.',
        'Senk sie über drei Sekunden, die Hände bleiben vom Hebel weg.',
      ],
      tips: [
        'Ohne Maschine tut es eine Scheibe oder Kurzhantel auf den Knien.',
        'Zwölf bis zwanzig Wiederholungen passen zu diesem ausdauernden Muskel.',
      ],
    },
  },
}
