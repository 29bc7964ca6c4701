/*
 * Supplies the written coaching for leg curls and leg extensions, in English and German, as one
 * constant object with no functions and no work beyond building it at load. A reader picks an
 * exercise key, then en or de, and gets two lists: steps, to be followed from first to last, and
 * tips, which stand apart from that sequence. The import is type-only, so it is erased when
 * compiled and this module loads nothing from ./guide at run time. The keys leg_curl,
 * seated_leg_curl_machine and leg_extension also occur in legGuides in legs.ts with the same
 * wording, so a change to one of those texts belongs in both places.
 */
import type { Guides } from './guide'

/**
 * Keys are matched by exact spelling, plurals included: standing_leg_curls is found, while
 * standing_leg_curl gives undefined. The two languages match item by item, so index 2 of leg_curl
 * steps is the heel curl in both; insert, move or drop a step in en and de together. List lengths
 * vary, so take them from the array: nordic_curl has five steps and three tips, leg_curl four and
 * two. Numbers live inside the sentences and need changing twice, as with "two to three seconds"
 * and "zwei bis drei Sekunden". Step order also carries safety: nordic_curl tests the ankle hold
 * before the lean.
 */
export const legCurlAndExtensionGuides: Guides = {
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
  standing_leg_curls: {
    en: {
      steps: [
        'Set the roller just above your heel and the thigh pad just above your knee.',
        'Put your weight on the other leg, bend that knee slightly and hold the handles.',
        'Curl the heel towards your bottom without moving the thigh.',
        'Pause at the top, straighten the leg over three seconds and change after the set.',
      ],
      tips: [
        'If your hip pushes forwards or your back arches, take a plate off.',
        'Begin with the weaker leg and give the other the same number.',
      ],
    },
    de: {
      steps: [
        'Stell die Rolle knapp über die Ferse und das Oberschenkelpolster knapp über das Knie.',
        'Bring dein Gewicht auf das andere Bein, beug dessen Knie leicht und halt dich an den Griffen.',
        'Zieh die Ferse zum Gesäß, ohne den Oberschenkel zu bewegen.',
        'Halt oben kurz, streck das Bein über drei Sekunden und wechsle nach dem Satz.',
      ],
      tips: [
        'Schiebt die Hüfte nach vorn oder gehst du ins Hohlkreuz, nimm eine Platte weniger.',
        'Fang mit dem schwächeren Bein an und mach mit dem anderen gleich viele.',
      ],
    },
  },
  nordic_curl: {
    en: {
      steps: [
        'Kneel on the pad, lock your ankles in and pull once against the hold to make sure that it carries you.',
        'Straighten your hips, tense your glutes and hold your hands open in front of your chest.',
        'Lean forwards from the knees as one piece and brake with your hamstrings for as long as you can.',
        'When you start to fall, catch yourself on your hands with bent elbows, as at the bottom of a push-up.',
        'Push off lightly with your hands and pull yourself upright.',
      ],
      tips: [
        'If your hips bend, the load is gone: go less far forwards with a straight body.',
        'Two sets of three to five are enough in the first weeks; the soreness can last for days.',
        'Stop at once if something stabs or cramps at the back of your thigh. A band from behind round your chest takes off some weight.',
      ],
    },
    de: {
      steps: [
        'Knie dich auf das Polster, fixier die Knöchel und prüf mit einem kräftigen Zug, ob alles hält.',
        'Streck die Hüfte, spann das Gesäß an und halt die offenen Hände vor der Brust bereit.',
        'Lehn dich am Stück aus den Knien nach vorn und brems mit der Beinrückseite, so lange du kannst.',
        'Wenn du fällst, fang dich mit gebeugten Ellbogen auf den Händen ab, wie unten im Liegestütz.',
        'Drück dich mit den Händen leicht ab und zieh dich wieder hoch.',
      ],
      tips: [
        'Knickt die Hüfte ein, ist die Last weg: Geh weniger weit, aber gestreckt.',
        'In den ersten Wochen reichen zwei Sätze mit drei bis fünf. Der Muskelkater kann Tage dauern.',
        'Hör sofort auf, wenn es hinten im Oberschenkel sticht oder krampft. Ein Band von hinten um die Brust nimmt dir Gewicht ab.',
      ],
    },
  },
  glute_ham_raise: {
    en: {
      steps: [
        'Set the foot plate so that your knees rest just behind the top of the pad, and check that the ankle rollers are locked.',
        'Start upright on your knees, hips straight, glutes tight, hands in front of your chest.',
        'Lower your straight body slowly until it is level with the floor.',
        'Press your toes into the plate and pull yourself up with your hamstrings, without bending at the hips.',
      ],
      tips: [
        'If you have to fold at the hips to get up, go down only as far as you can return from.',
        'Put a box in front of you at pad height: if your hamstrings give out, you catch yourself on it with your hands.',
        'Three to five clean ones are a good set. To climb out, hold the handles before you free your feet.',
      ],
    },
    de: {
      steps: [
        'Stell die Fußplatte so ein, dass die Knie knapp hinter dem höchsten Punkt des Polsters liegen, und prüf, ob die Knöchelrollen eingerastet sind.',
        'Beginn aufrecht auf den Knien, Hüfte gestreckt, Gesäß fest, die Hände vor der Brust.',
        'Senk den gestreckten Körper langsam, bis er waagerecht ist.',
        'Drück die Zehen in die Platte und zieh dich mit der Beinrückseite hoch, ohne in der Hüfte einzuknicken.',
      ],
      tips: [
        'Musst du in der Hüfte einknicken, um hochzukommen, geh nur so tief, wie du gestreckt zurückkommst.',
        'Stell eine Box in Polsterhöhe vor dich: Versagt die Beinrückseite, fängst du dich mit den Händen darauf ab.',
        'Drei bis fünf saubere sind ein guter Satz. Halt dich zum Aussteigen fest, bevor du die Füße löst.',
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
  single_leg_extensions: {
    en: {
      steps: [
        'Set the backrest so that your knee is level with the pivot and the roller sits on your lower shin.',
        'Let one leg hang and put the weaker one behind the roller first.',
        'Straighten it over a second and tense the thigh at the top.',
        'Lower the weight over three seconds, then do the same number with the other leg.',
      ],
      tips: [
        'If your bottom lifts or you lean to one side, the weight is too heavy for one leg. Begin with less than half.',
        'If the kneecap grinds, leave out the last bend.',
      ],
    },
    de: {
      steps: [
        'Stell die Lehne so, dass das Knie auf Höhe der Drehachse ist und die Rolle unten auf dem Schienbein liegt.',
        'Lass ein Bein hängen und nimm zuerst das schwächere hinter die Rolle.',
        'Streck es in einer Sekunde und spann den Oberschenkel oben an.',
        'Senk das Gewicht über drei Sekunden und mach mit dem anderen Bein gleich viele.',
      ],
      tips: [
        'Hebt sich das Gesäß oder lehnst du dich zur Seite, ist es für ein Bein zu schwer. Beginn mit weniger als der Hälfte.',
        'Reibt die Kniescheibe, lass die tiefste Beugung weg.',
      ],
    },
  },
}
