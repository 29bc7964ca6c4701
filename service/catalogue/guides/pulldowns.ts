/*
 * Holds the written instructions for pulldown and pullover exercises as plain data, in English and
 * German. Each exercise key leads to an en and a de block, and each block has steps, which are
 * carried out in array order, and tips, which stand apart from that sequence. The two languages
 * are separate texts that match by position, so a step or tip at one index covers the same point
 * in both. Nothing is computed here, and the import is type-only, so it leaves no runtime
 * dependency on the guide module.
 */
import type { Guides } from './guide'

/**
 * The Guides annotation makes the compiler check every entry's shape. Edit both languages
 * together: each entry has four steps per language and equal numbers of tips, two in most and
 * three in pullover_dumbbell and bent_arm_barbell_pullover. The German is worded freely, so
 * compare meaning, not phrasing. Keep step order, since later steps rely on earlier ones: in
 * pullover_machine the foot lever brings the pads forwards before it is released. Several tips
 * carry safety advice, such as standing up before letting go, so shortening them loses more than
 * style. Apostrophes are typographic (’) because a straight one would end these single-quoted
 * strings unless escaped.
 */
export const pulldownGuides: Guides = {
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
  lat_pulldown_close_grip_cable: {
    en: {
      steps: [
        'Hang the V-handle on the high pulley, take it standing and sit down with your thighs under the pads.',
        'Lean back slightly, lift your breastbone and let your shoulders be drawn up.',
        'Pull the handle to your upper chest with your elbows passing close in front of you.',
        'Let it rise slowly until your arms are straight.',
      ],
      tips: [
        'If you sway back with every pull, it has become a row: take less weight.',
        'Stand up with the handle until the plates rest, and only then let go.',
      ],
    },
    de: {
      steps: [
        'Häng den V-Griff an den oberen Zug, fass ihn im Stehen und setz dich, die Oberschenkel unter den Polstern.',
        'Lehn dich leicht zurück, heb das Brustbein und lass die Schultern steigen.',
        'Zieh den Griff zur oberen Brust, die Ellbogen laufen eng vor dem Körper.',
        'Lass ihn langsam steigen, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Pendelst du bei jedem Zug zurück, ist es Rudern geworden: Nimm weniger Gewicht.',
        'Steh mit dem Griff auf, bis die Platten aufliegen, und lass erst dann los.',
      ],
    },
  },
  reverse_grip_lat_pulldown_cable: {
    en: {
      steps: [
        'Grip the bar at shoulder width with your palms facing you and sit down with your thighs under the pads.',
        'Lift your breastbone and pull your shoulders down before your arms bend.',
        'Draw your elbows down along your sides until the bar reaches your upper chest.',
        'Return slowly until your arms are straight.',
      ],
      tips: [
        'If your shoulders roll forwards at the bottom, stop a little higher or take a plate off.',
        'A pull in the wrist or the inner elbow asks for a V-handle instead of the bar.',
      ],
    },
    de: {
      steps: [
        'Greif die Stange schulterbreit mit den Handflächen zu dir und setz dich, die Oberschenkel unter den Polstern.',
        'Heb das Brustbein und zieh die Schultern nach unten, bevor sich die Arme beugen.',
        'Zieh die Ellbogen seitlich am Körper hinab, bis die Stange an der oberen Brust ist.',
        'Geh langsam zurück, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Rollen die Schultern unten nach vorn, stopp etwas höher oder nimm eine Platte weniger.',
        'Zieht es im Handgelenk oder innen am Ellbogen, nimm den V-Griff statt der Stange.',
      ],
    },
  },
  single_arm_lat_pulldown: {
    en: {
      steps: [
        'Hang a single handle on the high pulley, take it and sit slightly to one side, so that the cable comes down over your working shoulder.',
        'Lock your thighs in and let the cable draw that shoulder up.',
        'Pull the shoulder down first, then your elbow to your waist.',
        'Let your arm go long again slowly, and match the number with the other.',
      ],
      tips: [
        'Your trunk wants to bend towards the elbow: put your free hand on your thigh and stay tall.',
        'Start with the weaker arm and less than half the weight that you pull with both.',
      ],
    },
    de: {
      steps: [
        'Häng einen Einzelgriff an den oberen Zug, fass ihn und setz dich etwas seitlich, sodass das Kabel über der ziehenden Schulter herunterkommt.',
        'Klemm die Oberschenkel unter die Polster und lass die Schulter steigen.',
        'Zieh zuerst die Schulter nach unten, dann den Ellbogen in die Flanke.',
        'Lass den Arm langsam wieder lang werden und mach mit dem anderen gleich viele.',
      ],
      tips: [
        'Der Rumpf neigt sich gern zum Ellbogen: Leg die freie Hand auf den Oberschenkel und bleib aufrecht.',
        'Beginn mit dem schwächeren Arm und weniger als der Hälfte dessen, was du beidarmig ziehst.',
      ],
    },
  },
  lat_pulldown_machine: {
    en: {
      steps: [
        'Set the thigh pads so that they hold you down without pinching; if you load plates, put the same on both sides.',
        'Stand up to take the handles and sit down with them.',
        'Lead with your elbows and pull until your hands are beside your shoulders.',
        'Let the levers up slowly until your arms are long.',
      ],
      tips: [
        'If your bottom leaves the seat, the levers are lifting you: tighten the pads or take less weight.',
        'Stand up with the handles at the end; let go while sitting and the levers shoot up.',
      ],
    },
    de: {
      steps: [
        'Stell die Polster so, dass sie die Oberschenkel halten, ohne zu drücken; legst du Scheiben auf, dann auf beiden Seiten gleich viel.',
        'Steh auf, um die Griffe zu fassen, und setz dich mit ihnen hin.',
        'Führ mit den Ellbogen und zieh, bis die Hände neben den Schultern sind.',
        'Lass die Hebel langsam hoch, bis die Arme lang sind.',
      ],
      tips: [
        'Hebt es dich vom Sitz, stell die Polster enger oder nimm weniger Gewicht.',
        'Steh am Ende mit den Griffen auf; lässt du im Sitzen los, schnellen die Hebel hoch.',
      ],
    },
  },
  vertical_traction_machine: {
    en: {
      steps: [
        'Set the seat so low that you have to stretch for the handles.',
        'Sit upright, lock your thighs in if there are pads, and let your shoulders rise.',
        'Pull your shoulders down, then the handles along their curve until they’re beside your shoulders.',
        'Hold for a second and let your arms go long again slowly.',
      ],
      tips: [
        'A seat that’s too high cuts off the best part, the stretch at the top.',
        'Its weights don’t compare with those of other pulldown machines: record each under its own name.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so tief, dass du dich nach den Griffen strecken musst.',
        'Sitz aufrecht, klemm die Oberschenkel ein, falls es Polster gibt, und lass die Schultern steigen.',
        'Zieh zuerst die Schultern nach unten, dann die Griffe auf ihrer Bahn, bis sie neben den Schultern sind.',
        'Halt eine Sekunde und lass die Arme langsam wieder lang werden.',
      ],
      tips: [
        'Ein zu hoher Sitz nimmt dir das Beste: die Dehnung ganz oben.',
        'Die Gewichte sind mit denen anderer Latzugmaschinen nicht vergleichbar: Trag jede unter ihrem Namen ein.',
      ],
    },
  },
  lat_pulldown_band: {
    en: {
      steps: [
        'Hang a long band over something high that can’t come loose, such as a pull-up bar, and sit down below it.',
        'Take an end in each hand, arms long and the band already tight.',
        'Pull your elbows down to your sides and spread your hands until they’re beside your shoulders.',
        'Hold for a second and let your arms rise slowly.',
      ],
      tips: [
        'If you lean back to win the last centimetres, grip the band lower instead.',
        'Check it for tears and tug at it first: a band that gives way up there hits your face.',
      ],
    },
    de: {
      steps: [
        'Häng ein langes Band über etwas Hohes, das sich nicht lösen kann, zum Beispiel eine Klimmzugstange, und setz dich darunter.',
        'Nimm in jede Hand ein Ende, die Arme sind lang, das Band ist schon gespannt.',
        'Zieh die Ellbogen an die Seiten und die Hände auseinander, bis sie neben den Schultern sind.',
        'Halt eine Sekunde und lass die Arme langsam steigen.',
      ],
      tips: [
        'Lehnst du dich für die letzten Zentimeter zurück, greif das Band lieber tiefer.',
        'Such es nach Rissen ab und zieh einmal kräftig: Löst es sich dort oben, trifft es dich im Gesicht.',
      ],
    },
  },
  kneeling_pulldown_band: {
    en: {
      steps: [
        'Fix the band with a door anchor at the top of a closed door that opens away from you, and lock the door if you can.',
        'Kneel in front of it, hips straight, and reach up to the ends with long arms.',
        'Pull your elbows down and back to your ribs, hands close together.',
        'Return slowly until you feel the stretch under your arms.',
      ],
      tips: [
        'If your hips bend as you pull, your belly is doing the work: tighten your glutes and stay tall.',
        'Tug at the anchor and look for tears before each session, and keep your face out of the band’s line.',
      ],
    },
    de: {
      steps: [
        'Befestige das Band mit einem Türanker oben an einer geschlossenen Tür, die von dir weg aufgeht, und schließ sie möglichst ab.',
        'Knie dich davor, die Hüfte ist gestreckt, und greif mit langen Armen nach den Enden.',
        'Zieh die Ellbogen nach unten und hinten zu den Rippen, die Hände bleiben eng beieinander.',
        'Geh langsam zurück, bis du die Dehnung unter den Armen spürst.',
      ],
      tips: [
        'Knickt die Hüfte beim Ziehen ein, arbeitet der Bauch: Spann das Gesäß an und bleib aufrecht.',
        'Zieh vor jedem Training am Anker, such nach Rissen und halt das Gesicht aus der Zugrichtung.',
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
  rope_straight_arm_pulldown: {
    en: {
      steps: [
        'Clip the rope to the high pulley, take an end in each hand and step back.',
        'Lean forwards a little with your hands at forehead height and your elbows almost straight.',
        'Sweep the rope down to your hips and draw the ends apart at the bottom.',
        'Let it rise slowly until your lats stretch.',
      ],
      tips: [
        'If your elbows bend on the way down, the triceps has taken over: go lighter.',
        'The rope lets your hands pass your hips, where a bar would stop at your thighs.',
      ],
    },
    de: {
      steps: [
        'Häng das Seil an den oberen Zug, nimm in jede Hand ein Ende und geh einen Schritt zurück.',
        'Neig dich etwas vor, die Hände sind auf Stirnhöhe, die Ellbogen fast gestreckt.',
        'Zieh das Seil im Bogen zur Hüfte und unten die Enden auseinander.',
        'Lass es langsam steigen, bis du die Dehnung im Latissimus spürst.',
      ],
      tips: [
        'Beugen sich die Ellbogen auf dem Weg nach unten, hat der Trizeps übernommen: Nimm weniger Gewicht.',
        'Mit dem Seil kommen die Hände an der Hüfte vorbei, eine Stange stoppt an den Oberschenkeln.',
      ],
    },
  },
  pullover_machine: {
    en: {
      steps: [
        'Set the seat so that your shoulders are level with the machine’s pivot, and fasten the belt.',
        'Bring the arm pads forwards with the foot lever and lay your upper arms against them.',
        'Take your feet off the lever slowly and let your arms go back as far as is comfortable.',
        'Drive the pads down in a wide arc until your elbows are beside your body, and return slowly.',
      ],
      tips: [
        'Don’t push with your hands: they only rest on the bar.',
        'Catch the weight with the foot lever before you take your arms out.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Schultern auf Höhe der Drehachse sind, und schließ den Gurt.',
        'Hol die Armpolster mit dem Fußhebel nach vorn und leg die Oberarme daran.',
        'Gib den Fußhebel langsam frei und lass die Arme nur so weit zurück, wie es angenehm ist.',
        'Drück die Polster im großen Bogen nach unten, bis die Ellbogen neben dem Körper sind, und geh langsam zurück.',
      ],
      tips: [
        'Drück nicht mit den Händen: Sie liegen nur auf der Stange.',
        'Fang das Gewicht mit dem Fußhebel ab, bevor du die Arme herausnimmst.',
      ],
    },
  },
  pullover_dumbbell: {
    en: {
      steps: [
        'Sit on a bench with one dumbbell on your thigh, hold it to your chest and lie back with your head right at the end.',
        'Lay both palms flat under the upper plate, thumbs round the handle, and hold it over your chest with slightly bent elbows.',
        'Lower it in an arc behind your head until your upper arms are in line with your trunk.',
        'Bring it back over your chest on the same path.',
      ],
      tips: [
        'If your lower ribs rise, you’ve gone too far: the stretch belongs in your lats and chest, not your back.',
        'It passes over your face: use a dumbbell with fixed heads, or check that the screws are tight.',
        'Keep the floor behind your head clear; one that won’t come back up goes down there.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit einer Kurzhantel auf dem Oberschenkel auf eine Bank, halt sie an die Brust und leg dich zurück, sodass der Kopf gerade noch am Ende aufliegt.',
        'Leg beide Handflächen unter die obere Scheibe, Daumen um den Griff, und halt sie mit leicht gebeugten Ellbogen über die Brust.',
        'Senk sie im Bogen hinter den Kopf, bis die Oberarme in einer Linie mit dem Rumpf sind.',
        'Führ sie auf demselben Weg zurück über die Brust.',
      ],
      tips: [
        'Heben sich die unteren Rippen, war es zu weit: Die Dehnung gehört in Latissimus und Brust, nicht in den Rücken.',
        'Sie geht über dein Gesicht: Nimm eine mit festen Köpfen oder prüf, ob die Verschlüsse fest sind.',
        'Halt den Boden hinter dem Kopf frei; kommt sie nicht mehr hoch, legst du sie dort ab.',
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
      tips: [
        'Keep your lower ribs down, or the stretch goes into your back.',
        'Clips on the bar are a must here.',
        'Keep the floor behind your head clear: if the bar won’t come back, let it down there, not over your face.',
      ],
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
        'Halt den Boden hinter dem Kopf frei: Kommt die Stange nicht zurück, lass sie dort hinunter, nicht über das Gesicht.',
      ],
    },
  },
}
