/*
 * Holds the coaching text for forearm and neck exercises as one constant keyed by exercise code,
 * with English and German side by side. Nothing here computes or changes anything: a reader picks
 * an exercise by its code, then a language, then the ordered steps or the looser tips. The entries
 * run from reverse curls through wrist work to neck work, where the unweighted movements come
 * before the weighted ones that build on them. The import is type-only, so it is erased at compile
 * time and the data has no runtime dependency on the module that declares the shape.
 */
import type { Guides } from './guide'

/**
 * The annotation makes the compiler demand both languages, each with steps and tips, but keys are
 * plain strings, so a misspelt code still compiles and a lookup under the right one gives
 * undefined. Array order is the order of the movement: wrist_roller, then de, then steps[2] is the
 * third step, rolling the plate up. Both languages hold equally many steps and tips per entry,
 * which the type doesn't check, so edit them in pairs. The two seated palms-up wrist curls
 * describe each other's finger roll, and all four neck entries repeat the warning to stop; change
 * such texts together.
 */
export const forearmAndNeckGuides: Guides = {
  reverse_curl_dumbbell: {
    en: {
      steps: [
        'Hold light dumbbells in front of your thighs with the backs of your hands up.',
        'Lock your wrists straight.',
        'Bend your elbows until your forearms are nearly upright.',
        'Lower them slowly over three seconds.',
      ],
      tips: [
        'If your wrists sag, the dumbbells are too heavy.',
        'Wrap a towel round the handles to train your grip at the same time.',
      ],
    },
    de: {
      steps: [
        'Halt leichte Kurzhanteln vor den Oberschenkeln, die Handrücken zeigen nach oben.',
        'Halt die Handgelenke gerade.',
        'Beug die Ellbogen, bis die Unterarme fast senkrecht sind.',
        'Senk sie langsam über drei Sekunden.',
      ],
      tips: [
        'Knicken die Handgelenke ab, sind die Hanteln zu schwer.',
        'Wickle ein Handtuch um die Griffe, dann trainierst du zugleich die Griffkraft.',
      ],
    },
  },
  reverse_curl_barbell: {
    en: {
      steps: [
        'Stand with the bar in front of your thighs, hands at shoulder width, backs of the hands up.',
        'Close your thumbs round the bar and straighten your wrists.',
        'Bend your elbows until your forearms are nearly upright.',
        'Lower the bar over three seconds.',
      ],
      tips: [
        'If your wrists drop, the forearms are beaten: take a third less than in your normal curl.',
        'With the EZ bar your hands slope a little, which many wrists prefer.',
      ],
    },
    de: {
      steps: [
        'Steh mit der Stange vor den Oberschenkeln, Hände schulterbreit, die Handrücken zeigen nach oben.',
        'Schließ die Daumen um die Stange und halt die Handgelenke gerade.',
        'Beug die Ellbogen, bis die Unterarme fast senkrecht sind.',
        'Senk die Stange über drei Sekunden.',
      ],
      tips: [
        'Knicken die Handgelenke ab, sind die Unterarme überfordert: Nimm ein Drittel weniger als bei normalen Curls.',
        'An der SZ-Stange stehen die Hände etwas schräg, das mögen viele Handgelenke lieber.',
      ],
    },
  },
  reverse_curl_cable: {
    en: {
      steps: [
        'Hang a short straight bar on the low pulley and grip it with the backs of your hands up.',
        'Take a small step back and bring your elbows to your sides.',
        'Curl until the bar is at chest height, with straight wrists.',
        'Resist the cable all the way down.',
      ],
      tips: [
        'If your elbows swing forwards to finish, stop lower or take a plate off.',
        'Fifteen slow ones are better here than eight heavy ones: the forearm tires before the biceps.',
      ],
    },
    de: {
      steps: [
        'Häng eine kurze gerade Stange an die untere Umlenkrolle und greif sie mit den Handrücken nach oben.',
        'Geh einen kleinen Schritt zurück und nimm die Ellbogen an die Seiten.',
        'Beug die Arme, bis die Stange auf Brusthöhe ist, die Handgelenke bleiben gerade.',
        'Brems das Kabel auf dem ganzen Weg nach unten.',
      ],
      tips: [
        'Schwingen die Ellbogen am Ende nach vorn, stopp tiefer oder nimm eine Platte weg.',
        'Fünfzehn langsame sind hier besser als acht schwere: Der Unterarm ermüdet vor dem Bizeps.',
      ],
    },
  },
  reverse_grip_concentration_curl: {
    en: {
      steps: [
        'Sit on the end of a bench with your feet wide and a light dumbbell in one hand.',
        'Brace the back of your upper arm against the inside of your thigh and turn your palm down.',
        'Curl towards your shoulder with the back of your hand leading.',
        'Lower slowly until your arm is straight, and change after the set.',
      ],
      tips: [
        'If your wrist sags or turns, halve the weight: here the forearm sets the limit.',
        'Touch the top of your forearm with your free hand. It should be hard all the way.',
      ],
    },
    de: {
      steps: [
        'Setz dich ans Ende einer Bank, die Füße weit auseinander, eine leichte Hantel in einer Hand.',
        'Stütz die Rückseite des Oberarms innen am Oberschenkel ab und dreh die Handfläche nach unten.',
        'Beug den Arm zur Schulter, der Handrücken führt.',
        'Senk langsam, bis der Arm gestreckt ist. Wechsle nach dem Satz.',
      ],
      tips: [
        'Knickt oder dreht sich das Handgelenk, nimm die Hälfte: Hier setzt der Unterarm die Grenze.',
        'Leg die freie Hand auf den Unterarm. Er sollte den ganzen Weg fest sein.',
      ],
    },
  },
  zottman_curl_dumbbell: {
    en: {
      steps: [
        'Curl two dumbbells up with your palms facing you.',
        'Stop at the top and turn your palms away from you.',
        'Lower the weights slowly with the backs of your hands on top.',
        'Turn your palms forwards again at the bottom.',
      ],
      tips: [
        'Choose the weight for the way down: it’s the harder half.',
        'Take four seconds for each descent and your forearms are done after three sets.',
      ],
    },
    de: {
      steps: [
        'Heb zwei Kurzhanteln mit den Handflächen zu dir.',
        'Halt oben an und dreh die Handflächen von dir weg.',
        'Senk die Gewichte langsam, die Handrücken sind oben.',
        'Dreh die Handflächen unten wieder nach vorn.',
      ],
      tips: [
        'Wähl das Gewicht für den Weg nach unten: Er ist die schwerere Hälfte.',
        'Mit vier Sekunden abwärts haben die Unterarme nach drei Sätzen genug.',
      ],
    },
  },
  behind_the_back_wrist_curl_barbell: {
    en: {
      steps: [
        'Put the bar on a bench or rack at the height of your hands and stand with your back to it.',
        'Grip it behind you at hip width with your palms facing backwards, and stand up straight.',
        'Let the bar roll down into your fingers.',
        'Close your fingers and curl your wrists, so that the bar moves back and up.',
      ],
      tips: [
        'If your elbows bend, your arms are lifting: keep them long and take less.',
        'Put the bar back while you can still close your hand. If it slips, it lands on your heels.',
      ],
    },
    de: {
      steps: [
        'Leg die Stange auf Höhe deiner Hände auf eine Bank oder ins Rack und stell dich mit dem Rücken davor.',
        'Greif sie hinter dir hüftbreit, die Handflächen zeigen nach hinten, und steh aufrecht.',
        'Lass die Stange in die Finger rollen.',
        'Schließ die Finger und beug die Handgelenke, sodass die Stange nach hinten oben wandert.',
      ],
      tips: [
        'Beugen sich die Ellbogen, heben die Arme mit: Lass sie lang und nimm weniger.',
        'Leg die Stange ab, solange du die Hand noch schließen kannst. Rutscht sie, landet sie auf den Fersen.',
      ],
    },
  },
  seated_wrist_curl_barbell: {
    en: {
      steps: [
        'Sit on a bench with an empty bar and lay your forearms on your thighs, palms up.',
        'Let your wrists hang just beyond your knees, with your fingers closed round the bar.',
        'Lower your hands as far as they go without pain.',
        'Curl them up as high as you can, with your forearms lying still.',
      ],
      tips: [
        'If your forearms lift off, the bar is too heavy. Fifteen to twenty small, whole movements are right.',
        'Your fingers stay closed here. In the “Seated palms-up wrist curl” the weight rolls down into them.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit leerer Stange auf eine Bank und leg die Unterarme auf die Oberschenkel, Handflächen nach oben.',
        'Die Handgelenke ragen knapp über die Knie, die Finger sind um die Stange geschlossen.',
        'Senk die Hände, so weit es ohne Schmerz geht.',
        'Beug sie so hoch wie möglich, die Unterarme bleiben liegen.',
      ],
      tips: [
        'Heben sich die Unterarme, ist die Stange zu schwer. Fünfzehn bis zwanzig kleine, ganze Bewegungen sind richtig.',
        'Die Finger bleiben hier geschlossen. Bei „Handgelenkbeugen sitzend“ rollt das Gewicht in die Finger.',
      ],
    },
  },
  seated_palms_up_wrist_curl: {
    en: {
      steps: [
        'Sit on a bench with a light bar or two dumbbells and lay your forearms on your thighs, palms up.',
        'Let your hands sink beyond your knees and open them until the weight rolls to your fingers.',
        'Close your fingers one joint after the other.',
        'Curl your wrists up and hold for a second.',
      ],
      tips: [
        'Roll only to the middle joints of your fingers: beyond that the weight falls on your feet.',
        'That roll is what the seated wrist curl with the barbell leaves out, so expect to lift less here.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit einer leichten Stange oder zwei Hanteln auf eine Bank und leg die Unterarme auf die Oberschenkel, Handflächen nach oben.',
        'Lass die Hände über die Knie sinken und öffne sie, bis das Gewicht in die Finger rollt.',
        'Schließ die Finger Glied für Glied.',
        'Beug die Handgelenke nach oben und halt eine Sekunde.',
      ],
      tips: [
        'Lass es nur bis zu den mittleren Fingergelenken rollen: Danach fällt es auf die Füße.',
        'Dieses Rollen lässt das sitzende Handgelenkbeugen mit der Langhantel aus. Rechne hier also mit weniger Gewicht.',
      ],
    },
  },
  wrist_roller: {
    en: {
      steps: [
        'Hang a small plate on the string and hold the roller with both hands, backs of the hands up.',
        'Raise your straight arms to just below shoulder height, so that the plate hangs clear of your toes.',
        'Roll it away from you, one wrist after the other, until the plate is at the top.',
        'Unwind it with the same small turns until the plate is back at the floor.',
      ],
      tips: [
        'If your shoulders give out first, rest your forearms on a rack or the back of a bench.',
        'Don’t let it spin down: the way back is half the training, and your toes are below.',
      ],
    },
    de: {
      steps: [
        'Häng eine kleine Scheibe an die Schnur und halt die Rolle mit beiden Händen, die Handrücken zeigen nach oben.',
        'Heb die gestreckten Arme bis knapp unter Schulterhöhe, sodass die Scheibe vor den Zehen hängt.',
        'Dreh die Rolle von dir weg, ein Handgelenk nach dem anderen, bis die Scheibe oben ist.',
        'Wickle sie mit denselben kleinen Drehungen ab, bis die Scheibe wieder am Boden ist.',
      ],
      tips: [
        'Geben zuerst die Schultern nach, leg die Unterarme auf ein Rack oder eine Banklehne.',
        'Lass sie nicht hinuntersausen: Der Rückweg ist das halbe Training, und unten sind deine Zehen.',
      ],
    },
  },
  seated_wrist_extension_barbell: {
    en: {
      steps: [
        'Sit on a bench with an empty bar and lay your forearms on your thighs, backs of the hands up.',
        'Let your hands hang just beyond your knees with a loose, closed grip.',
        'Raise the backs of your hands as high as they go.',
        'Lower them slowly to the full hang.',
      ],
      tips: [
        'This side of the forearm is weak: if the empty bar is too much, take two small dumbbells.',
        'If your elbows lift off your thighs, the set is over.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit leerer Stange auf eine Bank und leg die Unterarme auf die Oberschenkel, Handrücken nach oben.',
        'Lass die Hände knapp über die Knie hängen, der Griff ist locker, aber geschlossen.',
        'Heb die Handrücken so hoch wie möglich.',
        'Senk sie langsam bis ganz nach unten.',
      ],
      tips: [
        'Diese Seite des Unterarms ist schwach: Ist die leere Stange zu viel, nimm zwei kleine Kurzhanteln.',
        'Heben sich die Ellbogen von den Oberschenkeln, ist der Satz vorbei.',
      ],
    },
  },
  reverse_wrist_curl_dumbbell: {
    en: {
      steps: [
        'Sit down, lay one forearm on your thigh with the palm down and let your hand hang beyond your knee.',
        'Hold a very small dumbbell and put your free hand on the forearm.',
        'Raise the back of your hand as high as it goes.',
        'Lower it over three seconds. Change after the set.',
      ],
      tips: [
        'If your hand tips to one side, the dumbbell is too heavy.',
        'Sore on the outside of the elbow? Do only the slow way down and help it up with your other hand.',
      ],
    },
    de: {
      steps: [
        'Setz dich, leg einen Unterarm mit der Handfläche nach unten auf den Oberschenkel und lass die Hand über das Knie hängen.',
        'Halt eine sehr kleine Hantel und leg die freie Hand auf den Unterarm.',
        'Heb den Handrücken so hoch wie möglich.',
        'Senk ihn über drei Sekunden. Wechsle nach dem Satz.',
      ],
      tips: [
        'Kippt die Hand zu einer Seite, ist die Hantel zu schwer.',
        'Ist der Ellbogen außen gereizt, mach nur den langsamen Weg nach unten und hilf mit der anderen Hand hoch.',
      ],
    },
  },
  lying_neck_curls: {
    en: {
      steps: [
        'Lie on your back on a bench with your shoulders at its end and your head beyond it.',
        'Hold your head level, in line with your back.',
        'Nod your chin towards your chest as if you wanted to look at your belt.',
        'Lower your head slowly until it’s level again, no further.',
      ],
      tips: [
        'Don’t push your chin up to the ceiling: tuck it first, then roll your head up.',
        'Ten slow ones are enough to begin with. After a neck injury, ask a doctor first.',
        'Stop at once if you get dizzy, your head hurts or an arm tingles.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit dem Rücken auf eine Bank, die Schultern am Ende, der Kopf ragt darüber hinaus.',
        'Halt den Kopf waagerecht, in einer Linie mit dem Rücken.',
        'Nick mit dem Kinn zur Brust, als wolltest du deinen Gürtel ansehen.',
        'Senk den Kopf langsam, bis er wieder waagerecht ist, nicht weiter.',
      ],
      tips: [
        'Schieb das Kinn nicht zur Decke: Zieh es erst ein, dann roll den Kopf hoch.',
        'Zehn langsame reichen am Anfang. Nach einer Verletzung am Hals hol dir erst ärztlichen Rat.',
        'Hör sofort auf, wenn dir schwindlig wird, der Kopf schmerzt oder ein Arm kribbelt.',
      ],
    },
  },
  lying_neck_extension: {
    en: {
      steps: [
        'Lie face down on a bench with your collarbones at its end and your head beyond it.',
        'Let your head sink slowly until you look at the floor under your chest.',
        'Lift it until it’s in line with your back, looking straight down.',
        'Hold for two seconds and lower it again.',
      ],
      tips: [
        'Higher than the line pinches the neck: keep looking at the floor, not ahead.',
        'Ten slow ones are enough to begin with. After a neck injury, ask a doctor first.',
        'Stop at once if you get dizzy, your head hurts or an arm tingles.',
      ],
    },
    de: {
      steps: [
        'Leg dich bäuchlings auf eine Bank, die Schlüsselbeine am Ende, der Kopf ragt darüber hinaus.',
        'Lass den Kopf langsam sinken, bis du auf den Boden unter deiner Brust schaust.',
        'Heb ihn, bis er in einer Linie mit dem Rücken ist und der Blick senkrecht nach unten geht.',
        'Halt zwei Sekunden und senk ihn wieder.',
      ],
      tips: [
        'Höher als die Linie staucht den Nacken: Schau weiter auf den Boden, nicht nach vorn.',
        'Zehn langsame reichen am Anfang. Nach einer Verletzung am Hals hol dir erst ärztlichen Rat.',
        'Hör sofort auf, wenn dir schwindlig wird, der Kopf schmerzt oder ein Arm kribbelt.',
      ],
    },
  },
  lying_neck_curls_weighted: {
    en: {
      steps: [
        'Lie on your back on a bench with your shoulders at its end, a folded towel and the smallest plate on your chest.',
        'Lay the towel and the plate on your forehead and hold the plate with both hands all the time.',
        'Tuck your chin and roll your head up slowly.',
        'Lower it over three seconds until it’s level, no further.',
        'After the last one, take the plate back to your chest before you sit up.',
      ],
      tips: [
        'Begin when twenty without weight are easy, and add the smallest plate you have every second week at most.',
        'No jerks and no last hard repetition here. Stop at once if you get dizzy, your head hurts or an arm tingles.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit dem Rücken auf eine Bank, die Schultern am Ende, ein gefaltetes Handtuch und die kleinste Scheibe auf der Brust.',
        'Leg Handtuch und Scheibe auf die Stirn und halt die Scheibe die ganze Zeit mit beiden Händen.',
        'Zieh das Kinn ein und roll den Kopf langsam hoch.',
        'Senk ihn über drei Sekunden, bis er waagerecht ist, nicht weiter.',
        'Nimm die Scheibe nach der letzten Wiederholung zurück auf die Brust, bevor du dich aufsetzt.',
      ],
      tips: [
        'Fang damit an, wenn zwanzig ohne Gewicht leichtfallen, und leg höchstens alle zwei Wochen die kleinste Scheibe drauf, die du hast.',
        'Hier gibt es keinen Ruck und keine letzte schwere Wiederholung. Hör sofort auf, wenn dir schwindlig wird, der Kopf schmerzt oder ein Arm kribbelt.',
      ],
    },
  },
  lying_neck_extension_weighted: {
    en: {
      steps: [
        'Lie face down on a bench with your collarbones at its end and the smallest plate within reach.',
        'Lay it on the back of your head and hold it with both hands all the time.',
        'Let your head sink over three seconds until you look at the floor under your chest.',
        'Lift it over three seconds until it’s in line with your back, no higher.',
        'Put the plate down before you get up.',
      ],
      tips: [
        'Begin when twenty without weight are easy. Your hands only hold the plate, they don’t push.',
        'Leave a few repetitions in reserve, always. Stop at once if you get dizzy, your head hurts or an arm tingles.',
      ],
    },
    de: {
      steps: [
        'Leg dich bäuchlings auf eine Bank, die Schlüsselbeine am Ende, die kleinste Scheibe liegt in Reichweite.',
        'Leg sie auf den Hinterkopf und halt sie die ganze Zeit mit beiden Händen.',
        'Lass den Kopf über drei Sekunden sinken, bis du auf den Boden unter deiner Brust schaust.',
        'Heb ihn über drei Sekunden, bis er in einer Linie mit dem Rücken ist, nicht höher.',
        'Leg die Scheibe ab, bevor du aufstehst.',
      ],
      tips: [
        'Fang damit an, wenn zwanzig ohne Gewicht leichtfallen. Die Hände halten die Scheibe nur, sie drücken nicht.',
        'Hör immer ein paar Wiederholungen vor dem Ende auf. Und sofort, wenn dir schwindlig wird, der Kopf schmerzt oder ein Arm kribbelt.',
      ],
    },
  },
}
