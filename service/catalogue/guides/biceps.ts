/*
 * Supplies the how-to texts for curl exercises, from barbell and dumbbell to cable, machine,
 * straps and band, in English and German. It is one literal without functions or shared pieces: a
 * key picks the exercise, `en` or `de` picks the language, and `steps` and `tips` hold the lines
 * in order. Since each entry is written out in full, similar curls repeat their advice, and a
 * correction to one doesn't reach its relatives. Several tips also compare one exercise with
 * another, so those entries have to be read and changed together.
 */
import type { Guides } from './guide'

/**
 * Both languages of an entry keep the same number of lines in the same order: two tips, and four
 * steps except in `spider_curl_barbell`, which has five. Some texts depend on each other.
 * `cross_body_hammer_curl` and `pinwheel_curl_dumbbell` are told apart by where the dumbbell
 * stops, `hammer_curl_cable` and `rope_cable_curl` by the turn of the palms. Numbers in the prose
 * need the same care: `exercise_21s_bicep_curl` describes 7 + 7 + 7 = 21 repetitions, so changing
 * one part breaks the total. Apostrophes inside the strings are typographic, because a straight
 * one would end the single-quoted literal.
 */
export const bicepsGuides: Guides = {
  barbell_curl: {
    en: {
      steps: [
        'Stand tall and hold the bar at shoulder width with your palms up.',
        'Keep your upper arms beside your ribs and bend your elbows.',
        'Lift until your forearms are almost upright.',
        'Lower the bar over two to three seconds until your arms are straight.',
      ],
      tips: ['Lean against a wall if your back likes to help.', 'If your wrists ache, use the bent bar.'],
    },
    de: {
      steps: [
        'Steh aufrecht und halt die Stange schulterbreit, die Handflächen zeigen nach oben.',
        'Lass die Oberarme an den Rippen und beug die Ellbogen.',
        'Heb, bis die Unterarme fast senkrecht sind.',
        'Senk die Stange über zwei bis drei Sekunden, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Lehn dich an eine Wand, wenn der Rücken gern mithilft.',
        'Schmerzen die Handgelenke, nimm die SZ-Stange.',
      ],
    },
  },
  drag_curl: {
    en: {
      steps: [
        'Stand with the bar against your thighs, hands at shoulder width, palms up.',
        'Pull your elbows back and let the bar slide up along your body.',
        'Stop at the lower end of your breastbone and tense your biceps.',
        'Let the bar slide down the same way until your arms are straight.',
      ],
      tips: [
        'If the bar leaves your body, your elbows have come forwards: that’s a normal curl.',
        'Don’t shrug it up. If your shoulders rise, take a third off the bar.',
      ],
    },
    de: {
      steps: [
        'Steh mit der Stange an den Oberschenkeln, Hände schulterbreit, Handflächen nach oben.',
        'Zieh die Ellbogen nach hinten und lass die Stange am Körper hochgleiten.',
        'Stopp am unteren Ende des Brustbeins und spann den Bizeps an.',
        'Lass die Stange genauso hinuntergleiten, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Verlässt die Stange den Körper, sind die Ellbogen nach vorn gekommen: Das ist ein normaler Curl.',
        'Zieh sie nicht mit den Schultern hoch. Steigen die Schultern, nimm ein Drittel weg.',
      ],
    },
  },
  exercise_21s_bicep_curl: {
    en: {
      steps: [
        'Stand with a light bar at shoulder width, palms up and arms straight.',
        'Curl seven times from the bottom until your forearms are level.',
        'Go on with seven from there up to your shoulders.',
        'Finish with seven whole ones, from straight arms to the top.',
      ],
      tips: [
        'Take about half of what you usually curl: the set has three parts without a pause.',
        'When your back starts to swing, lean against a wall or end the set there.',
      ],
    },
    de: {
      steps: [
        'Steh mit einer leichten Stange schulterbreit, Handflächen nach oben, die Arme sind gestreckt.',
        'Beug die Arme siebenmal von unten, bis die Unterarme waagerecht sind.',
        'Mach weiter mit sieben von dort bis zu den Schultern.',
        'Zum Schluss kommen sieben ganze, von gestreckten Armen bis oben.',
      ],
      tips: [
        'Nimm etwa die Hälfte deines üblichen Gewichts: Der Satz hat drei Teile ohne Pause.',
        'Fängt der Rücken an zu schwingen, lehn dich an eine Wand oder beende den Satz.',
      ],
    },
  },
  spider_curl_barbell: {
    en: {
      steps: [
        'Lay your chest over the upright side of a preacher bench, or on a bench set to about 45 degrees.',
        'Take the bar from a low box or from someone’s hands, palms up, and let your arms hang.',
        'Curl it up without moving your upper arms and tense for a second.',
        'Lower it slowly until your arms are long.',
        'After the last one, put it down in front of you before you get up.',
      ],
      tips: [
        'If your elbows swing back, the bar is too heavy: a third less than standing is normal.',
        'If the straight bar hurts your wrists, do the same with the EZ bar.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit der Brust über die steile Seite der Scottbank oder auf eine Bank, die auf etwa 45 Grad steht.',
        'Nimm die Stange von einer niedrigen Box oder lass sie dir reichen, Handflächen nach oben, und lass die Arme hängen.',
        'Beug die Arme, ohne die Oberarme zu bewegen, und spann eine Sekunde an.',
        'Senk die Stange langsam, bis die Arme lang sind.',
        'Leg sie nach der letzten Wiederholung vor dir ab, bevor du aufstehst.',
      ],
      tips: [
        'Schwingen die Ellbogen nach hinten, ist die Stange zu schwer: Ein Drittel weniger als im Stehen ist normal.',
        'Tut die gerade Stange an den Handgelenken weh, mach dasselbe mit der SZ-Stange.',
      ],
    },
  },
  preacher_curl_barbell: {
    en: {
      steps: [
        'Set the seat so that your armpits rest on the top edge and your upper arms lie flat.',
        'Take the bar with straight, but not locked, elbows.',
        'Curl until your forearms are just short of upright.',
        'Go down slowly and stop shortly before full stretch.',
      ],
      tips: [
        'The bottom is the weak spot of this curl: never drop into it.',
        'Keep your bottom on the seat when the last one gets hard.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Achseln auf der Kante liegen und die Oberarme flach aufliegen.',
        'Nimm die Stange mit gestreckten, aber nicht durchgedrückten Ellbogen.',
        'Beug die Arme, bis die Unterarme fast senkrecht sind.',
        'Geh langsam hinunter und stopp kurz vor der vollen Streckung.',
      ],
      tips: [
        'Unten liegt die Schwachstelle dieser Übung: Lass dich nie hineinfallen.',
        'Bleib sitzen, wenn die letzte Wiederholung schwer wird.',
      ],
    },
  },
  ez_bar_biceps_curl: {
    en: {
      steps: [
        'Hold the bar on its inner or outer slopes, whichever feels better.',
        'Pull your shoulders back and let your arms hang.',
        'Curl the bar up without letting your elbows travel forwards.',
        'Tense at the top and lower it slowly.',
      ],
      tips: [
        'Change between the narrow and the wide grip every few weeks.',
        'Eight to twelve clean ones build more than six swung ones.',
      ],
    },
    de: {
      steps: [
        'Fass die Stange an den inneren oder äußeren Schrägen, so wie es sich besser anfühlt.',
        'Zieh die Schultern zurück und lass die Arme hängen.',
        'Beug die Arme, ohne dass die Ellbogen nach vorn wandern.',
        'Spann oben an und senk langsam.',
      ],
      tips: [
        'Wechsle alle paar Wochen zwischen engem und weitem Griff.',
        'Acht bis zwölf saubere bringen mehr als sechs geschwungene.',
      ],
    },
  },
  ez_bar_spider_curl: {
    en: {
      steps: [
        'Set a bench to about 45 degrees and lie on it with your chest near the top edge.',
        'Let your arms hang straight down with the bar in your hands.',
        'Curl it up while your upper arms stay upright.',
        'Squeeze for a second and lower to a full hang.',
      ],
      tips: [
        'Ask someone to hand you the bar, or pick it up from a low box.',
        'You’ll need a third less than standing.',
      ],
    },
    de: {
      steps: [
        'Stell eine Bank auf etwa 45 Grad und leg dich mit der Brust nah an die obere Kante.',
        'Lass die Arme mit der Stange senkrecht hängen.',
        'Beug die Arme, die Oberarme bleiben dabei senkrecht.',
        'Spann eine Sekunde an und senk sie bis zum vollen Hang.',
      ],
      tips: [
        'Lass dir die Stange reichen oder nimm sie von einer niedrigen Box.',
        'Du brauchst ein Drittel weniger als im Stehen.',
      ],
    },
  },
  plate_curl: {
    en: {
      steps: [
        'Stand and hold a plate by its rim like a steering wheel, arms long in front of your thighs.',
        'Bring your elbows to your ribs and bend them until the plate is at your chest.',
        'Hold for a second with straight wrists.',
        'Lower it over two to three seconds.',
      ],
      tips: [
        'If you lean back to get it up, take the next smaller plate.',
        'Dry your hands and keep your feet apart: a plate that slips falls straight down.',
      ],
    },
    de: {
      steps: [
        'Steh und halt eine Scheibe am Rand wie ein Lenkrad, die Arme sind lang vor den Oberschenkeln.',
        'Nimm die Ellbogen an die Rippen und beug sie, bis die Scheibe an der Brust ist.',
        'Halt eine Sekunde, die Handgelenke bleiben gerade.',
        'Senk sie über zwei bis drei Sekunden.',
      ],
      tips: [
        'Lehnst du dich zurück, um sie hochzubekommen, nimm die nächstkleinere Scheibe.',
        'Trockne die Hände ab und stell die Füße auseinander: Rutscht die Scheibe, fällt sie gerade nach unten.',
      ],
    },
  },
  kettlebell_curl: {
    en: {
      steps: [
        'Stand and hold the handle by its sides with both hands, the ball hanging below.',
        'Keep your elbows at your ribs and curl until your hands are at chest height.',
        'Hold for a second without letting the ball swing.',
        'Lower it slowly until your arms are straight.',
      ],
      tips: [
        'If the ball swings, so do you: stop at the bottom before each one.',
        'With one hand, hold the middle of the handle and keep your wrist straight. If it bends back, the bell is too heavy.',
      ],
    },
    de: {
      steps: [
        'Steh und fass den Griff mit beiden Händen an den Seiten, die Kugel hängt darunter.',
        'Lass die Ellbogen an den Rippen und beug sie, bis die Hände auf Brusthöhe sind.',
        'Halt eine Sekunde, ohne dass die Kugel schwingt.',
        'Senk sie langsam, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Schwingt die Kugel, schwingst auch du: Halt unten vor jeder Wiederholung an.',
        'Mit einer Hand fasst du den Griff in der Mitte, das Handgelenk bleibt gerade. Knickt es nach hinten, ist die Kettlebell zu schwer.',
      ],
    },
  },
  dumbbell_curl: {
    en: {
      steps: [
        'Stand with a dumbbell in each hand, arms long and palms facing forwards.',
        'Bend your elbows and keep them at your sides.',
        'Lift the weights to shoulder height without swinging.',
        'Lower them slowly until your arms are long again.',
      ],
      tips: [
        'Alternate the arms if you want a breath between repetitions.',
        'Or begin with your palms at your thighs and turn them up on the way: turning is biceps work too.',
      ],
    },
    de: {
      steps: [
        'Steh mit einer Hantel in jeder Hand, die Arme sind lang und die Handflächen zeigen nach vorn.',
        'Beug die Ellbogen und lass sie dabei an den Seiten.',
        'Heb die Gewichte ohne Schwung bis auf Schulterhöhe.',
        'Senk sie langsam, bis die Arme wieder lang sind.',
      ],
      tips: [
        'Wechsle die Arme ab, wenn du zwischendurch durchatmen willst.',
        'Oder beginn mit den Handflächen an den Oberschenkeln und dreh sie unterwegs nach oben: Auch das Drehen ist Arbeit für den Bizeps.',
      ],
    },
  },
  waiter_curl_dumbbell: {
    en: {
      steps: [
        'Stand a dumbbell on end and lay both palms flat under its upper plate, fingers pointing forwards.',
        'Start in front of your hips, elbows at your ribs and almost straight, wrists bent back.',
        'Curl until your hands are at chest height and keep the plate level like a tray.',
        'Lower it slowly, only as far as your palms stay level.',
      ],
      tips: [
        'If the plate tilts towards you, your wrists are curling instead of your elbows.',
        'Take a dumbbell in one piece: on a screwed one the upper plate carries everything.',
      ],
    },
    de: {
      steps: [
        'Stell eine Hantel senkrecht und leg beide Handflächen flach unter die obere Scheibe, die Finger zeigen nach vorn.',
        'Beginn vor der Hüfte: Ellbogen an den Rippen und fast gestreckt, die Handgelenke nach hinten gebeugt.',
        'Beug die Arme, bis die Hände auf Brusthöhe sind, und halt die Scheibe waagerecht wie ein Tablett.',
        'Senk sie langsam, nur so weit die Handflächen waagerecht bleiben.',
      ],
      tips: [
        'Kippt die Scheibe zu dir, beugst du die Handgelenke statt der Ellbogen.',
        'Nimm eine Hantel aus einem Stück: Bei einer verschraubten trägt die obere Scheibe alles.',
      ],
    },
  },
  concentration_curl: {
    en: {
      steps: [
        'Sit on the end of a bench with your feet wide apart and a dumbbell in one hand.',
        'Lean forwards and brace the back of your upper arm against the inside of your thigh.',
        'Curl the dumbbell towards your shoulder with your palm up.',
        'Lower it until your arm is straight. Do all repetitions, then change.',
      ],
      tips: [
        'If you lean away from the weight, your back is lifting it. Stay bent over your arm.',
        'Begin with the weaker arm and do no more with the other.',
      ],
    },
    de: {
      steps: [
        'Setz dich ans Ende einer Bank, die Füße weit auseinander, eine Hantel in einer Hand.',
        'Beug dich vor und stütz die Rückseite des Oberarms innen am Oberschenkel ab.',
        'Heb die Hantel zur Schulter, die Handfläche zeigt nach oben.',
        'Senk sie, bis der Arm gestreckt ist. Mach alle Wiederholungen, dann wechsle.',
      ],
      tips: [
        'Lehnst du dich vom Gewicht weg, hebt der Rücken mit. Bleib über den Arm gebeugt.',
        'Beginn mit dem schwächeren Arm und mach mit dem anderen nicht mehr.',
      ],
    },
  },
  incline_db_curl: {
    en: {
      steps: [
        'Set the bench to 45 to 60 degrees and lean back completely.',
        'Let your arms hang behind your trunk with your palms forwards.',
        'Curl without moving your upper arms.',
        'Lower slowly and enjoy the long stretch.',
      ],
      tips: [
        'Keep your head on the bench, so your shoulders don’t roll forwards.',
        'The flatter the bench, the stronger the stretch: lower it step by step.',
      ],
    },
    de: {
      steps: [
        'Stell die Bank auf 45 bis 60 Grad und lehn dich ganz an.',
        'Lass die Arme hinter dem Rumpf hängen, die Handflächen zeigen nach vorn.',
        'Beug die Arme, ohne die Oberarme zu bewegen.',
        'Senk langsam und nimm die lange Dehnung mit.',
      ],
      tips: [
        'Lass den Kopf an der Bank, damit die Schultern nicht nach vorn rollen.',
        'Je flacher die Bank, desto stärker die Dehnung: Geh schrittweise tiefer.',
      ],
    },
  },
  spider_curl_dumbbell: {
    en: {
      steps: [
        'Set a bench to about 45 degrees, put two dumbbells under its top end and lie on it with your chest.',
        'Pick them up and let your arms hang straight down, palms facing each other.',
        'Curl and turn your palms up, with your upper arms hanging still.',
        'Lower slowly to a full hang and turn your palms back.',
      ],
      tips: [
        'If your elbows travel back, it becomes a row: think of them as hanging on a string.',
        'Keep your feet on the floor and your chin past the edge, so that you can breathe freely.',
      ],
    },
    de: {
      steps: [
        'Stell eine Bank auf etwa 45 Grad, leg zwei Hanteln unter das obere Ende und leg dich mit der Brust darauf.',
        'Heb sie auf und lass die Arme senkrecht hängen, die Handflächen zeigen zueinander.',
        'Beug die Arme und dreh die Handflächen nach oben, die Oberarme hängen ruhig.',
        'Senk langsam bis zum vollen Hang und dreh die Handflächen zurück.',
      ],
      tips: [
        'Wandern die Ellbogen nach hinten, wird es Rudern: Stell dir vor, sie hängen an einer Schnur.',
        'Lass die Füße am Boden und das Kinn über der Kante, dann bekommst du gut Luft.',
      ],
    },
  },
  preacher_curl_dumbbell: {
    en: {
      steps: [
        'Set the seat so that your armpit rests on the top edge and your upper arm lies flat on the pad.',
        'Hold a light dumbbell with your palm up.',
        'Curl until your forearm is just short of upright.',
        'Lower it over three seconds and stop shortly before your arm is straight.',
      ],
      tips: [
        'Never drop into the bottom: a stretched biceps takes a sudden load badly.',
        'Keep your free hand close to the dumbbell. It helps when the last one stalls.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Achsel auf der Kante liegt und der Oberarm flach aufliegt.',
        'Halt eine leichte Hantel, die Handfläche zeigt nach oben.',
        'Beug den Arm, bis der Unterarm fast senkrecht ist.',
        'Senk sie über drei Sekunden und stopp kurz vor der vollen Streckung.',
      ],
      tips: [
        'Lass dich unten nie hineinfallen: Ein gedehnter Bizeps verträgt plötzliche Last schlecht.',
        'Halt die freie Hand nah an der Hantel. Sie hilft, wenn die letzte Wiederholung hängt.',
      ],
    },
  },
  bicep_curl_cable: {
    en: {
      steps: [
        'Fix a straight bar to the low pulley and take a small step back.',
        'Stand upright with your elbows at your sides.',
        'Curl the bar towards your chest.',
        'Resist on the way down until your arms are straight.',
      ],
      tips: [
        'Stand close enough that the cable pulls down rather than forwards.',
        'Good as a last exercise: drop a plate or two and go on without a break.',
      ],
    },
    de: {
      steps: [
        'Häng eine gerade Stange an die untere Umlenkrolle und geh einen kleinen Schritt zurück.',
        'Steh aufrecht, die Ellbogen sind an den Seiten.',
        'Zieh die Stange zur Brust.',
        'Brems auf dem Weg nach unten, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Steh so nah, dass das Kabel nach unten zieht und nicht nach vorn.',
        'Gut als letzte Übung: Nimm ein, zwei Platten weg und mach ohne Pause weiter.',
      ],
    },
  },
  single_arm_curl_cable: {
    en: {
      steps: [
        'Fix a single handle to the low pulley, face the tower and take one step back.',
        'Let your arm hang with the palm forwards and put your free hand on its biceps.',
        'Curl the handle towards your shoulder with your elbow at your side.',
        'Resist the cable until your arm is straight again, then change after the set.',
      ],
      tips: [
        'If your shoulder turns forwards, the cable is pulling you: stand closer or take a plate off.',
        'Hold for a second at the top. Unlike a dumbbell, the cable still pulls there.',
      ],
    },
    de: {
      steps: [
        'Häng einen Einzelgriff an die untere Umlenkrolle, schau zum Turm und geh einen Schritt zurück.',
        'Lass den Arm mit der Handfläche nach vorn hängen und leg die freie Hand auf seinen Bizeps.',
        'Zieh den Griff zur Schulter, der Ellbogen bleibt an der Seite.',
        'Brems das Kabel, bis der Arm wieder gestreckt ist. Wechsle nach dem Satz.',
      ],
      tips: [
        'Dreht sich die Schulter nach vorn, zieht dich das Kabel mit: Steh näher dran oder nimm eine Platte weg.',
        'Halt oben eine Sekunde. Anders als eine Hantel zieht das Kabel dort noch.',
      ],
    },
  },
  behind_the_back_curl_cable: {
    en: {
      steps: [
        'Take a single handle from the low pulley and turn your back to the tower.',
        'Step forwards until the cable draws your arm a little behind your body.',
        'Curl your hand towards your shoulder without letting your elbow come forwards.',
        'Straighten your arm slowly until you feel the stretch, and change after the set.',
      ],
      tips: [
        'The elbow wants to slide forwards. If you can’t hold it back, the weight is too heavy.',
        'If it pulls at the front of your shoulder, stand closer to the tower.',
      ],
    },
    de: {
      steps: [
        'Nimm einen Einzelgriff von der unteren Umlenkrolle und dreh dem Turm den Rücken zu.',
        'Geh nach vorn, bis das Kabel den Arm ein wenig hinter den Körper zieht.',
        'Führ die Hand zur Schulter, ohne dass der Ellbogen nach vorn kommt.',
        'Streck den Arm langsam, bis du die Dehnung spürst. Wechsle nach dem Satz.',
      ],
      tips: [
        'Der Ellbogen will nach vorn rutschen. Kannst du ihn nicht halten, ist das Gewicht zu schwer.',
        'Zieht es vorn in der Schulter, steh näher am Turm.',
      ],
    },
  },
  overhead_curl_cable: {
    en: {
      steps: [
        'Set two facing pulleys a little above your shoulders and take the handles one after the other.',
        'Stand in the middle with your arms spread at shoulder height, palms up.',
        'Curl both hands towards your ears without lowering your elbows.',
        'Let your arms open slowly until they are almost straight.',
      ],
      tips: [
        'Sinking elbows are the usual mistake: take less weight until your upper arms stay level.',
        'Bring the handles back one after the other. If you let go in the middle, they fly to their pulleys.',
      ],
    },
    de: {
      steps: [
        'Stell zwei gegenüberliegende Umlenkrollen etwas über Schulterhöhe und nimm die Griffe nacheinander.',
        'Steh in der Mitte, die Arme sind auf Schulterhöhe ausgebreitet, die Handflächen zeigen nach oben.',
        'Führ beide Hände zu den Ohren, ohne die Ellbogen zu senken.',
        'Lass die Arme langsam aufgehen, bis sie fast gestreckt sind.',
      ],
      tips: [
        'Sinkende Ellbogen sind der übliche Fehler: Nimm weniger, bis die Oberarme waagerecht bleiben.',
        'Bring die Griffe nacheinander zurück. Lässt du in der Mitte los, fliegen sie zu ihren Rollen.',
      ],
    },
  },
  bicep_curl_machine: {
    en: {
      steps: [
        'Set the seat so that your upper arms lie fully on the pad and your elbows are level with the pivot.',
        'Lean your chest against the pad and take the handles with your palms up.',
        'Curl until your hands are near your shoulders.',
        'Let the handles return until your arms are almost straight and the plates just don’t touch.',
      ],
      tips: [
        'If your shoulders creep up to your ears, take a plate off and press your upper arms into the pad.',
        'A pad that slopes down steeply like a desk makes it the preacher curl machine: record that one separately.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Oberarme ganz aufliegen und die Ellbogen auf Höhe der Drehachse sind.',
        'Lehn die Brust an das Polster und nimm die Griffe mit den Handflächen nach oben.',
        'Beug die Arme, bis die Hände nah an den Schultern sind.',
        'Lass die Griffe zurückkommen, bis die Arme fast gestreckt sind und die Platten gerade nicht aufliegen.',
      ],
      tips: [
        'Kriechen die Schultern zu den Ohren, nimm eine Platte weg und drück die Oberarme ins Polster.',
        'Fällt das Polster steil ab wie ein Pult, sind es Scottcurls an der Maschine: Trag die getrennt ein.',
      ],
    },
  },
  preacher_curl_machine: {
    en: {
      steps: [
        'Set the seat so that your armpits rest on the top edge of the sloping pad and your upper arms lie flat.',
        'Check that your elbows are level with the pivot and take the handles with your palms up.',
        'Curl all the way up and squeeze for a second.',
        'Count to three on the way down and turn round just before your arms are straight.',
      ],
      tips: [
        'Don’t let the lever pull your elbows straight: that’s where this curl hurts people.',
        'If your bottom leaves the seat, you lift with your back. Take a plate off.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Achseln auf der Kante des schrägen Polsters liegen und die Oberarme flach aufliegen.',
        'Prüf, ob die Ellbogen auf Höhe der Drehachse sind, und nimm die Griffe mit den Handflächen nach oben.',
        'Beug die Arme ganz und spann eine Sekunde an.',
        'Zähl auf dem Weg nach unten bis drei und dreh um, kurz bevor die Arme gestreckt sind.',
      ],
      tips: [
        'Lass dir vom Hebel nicht die Ellbogen durchdrücken: Genau dort verletzt man sich bei dieser Übung.',
        'Hebt sich das Gesäß vom Sitz, hilft der Rücken. Nimm eine Platte weg.',
      ],
    },
  },
  bicep_curl_suspension: {
    en: {
      steps: [
        'Pull hard on the straps once, face the anchor and take the handles with your palms up.',
        'Walk your feet forwards and lean back on straight arms, body in one line.',
        'Bend your elbows and bring your hands to your temples, elbows at shoulder height.',
        'Straighten your arms slowly until you hang as you began.',
      ],
      tips: [
        'If your elbows sink to your ribs, it has become a row: keep them up and stand more upright.',
        'When your arms are done, step back with one foot and stand up. Don’t let go while you lean.',
      ],
    },
    de: {
      steps: [
        'Zieh einmal kräftig an den Gurten, schau zur Befestigung und nimm die Griffe mit den Handflächen nach oben.',
        'Geh mit den Füßen nach vorn und lehn dich an gestreckten Armen zurück, der Körper ist eine Linie.',
        'Beug die Ellbogen und bring die Hände zu den Schläfen, die Ellbogen bleiben auf Schulterhöhe.',
        'Streck die Arme langsam, bis du wieder hängst wie am Anfang.',
      ],
      tips: [
        'Sinken die Ellbogen zu den Rippen, ist es Rudern geworden: Halt sie oben und steh aufrechter.',
        'Sind die Arme müde, setz einen Fuß zurück und richte dich auf. Lass nie los, solange du hängst.',
      ],
    },
  },
  hammer_curl_dumbbell: {
    en: {
      steps: [
        'Hold the dumbbells at your sides with your thumbs pointing forwards.',
        'Bend your elbows without turning your hands.',
        'Bring the upper end of each dumbbell to your shoulder.',
        'Lower it with the same calm.',
      ],
      tips: [
        'You can usually take a little more here than for normal curls.',
        'Tense your wrist: the dumbbell shouldn’t tip forwards.',
      ],
    },
    de: {
      steps: [
        'Halt die Hanteln an den Seiten, die Daumen zeigen nach vorn.',
        'Beug die Ellbogen, ohne die Hände zu drehen.',
        'Bring das obere Ende jeder Hantel zur Schulter.',
        'Senk sie genauso ruhig wieder ab.',
      ],
      tips: [
        'Hier geht meist etwas mehr Gewicht als bei normalen Curls.',
        'Halt das Handgelenk fest: Die Hantel soll nicht nach vorn kippen.',
      ],
    },
  },
  cross_body_hammer_curl: {
    en: {
      steps: [
        'Stand with a dumbbell in each hand and your thumbs pointing forwards.',
        'Bend one elbow and lead the dumbbell across your front towards the other shoulder, thumb side up.',
        'Stop just before it touches you, with your upper arm close to your ribs.',
        'Lower it on the same path and change arms.',
      ],
      tips: [
        'If your trunk turns along, the dumbbell is swinging: pause at the bottom before you change.',
        'Up to the shoulder is the full way. The pinwheel curl stops at the middle of your chest.',
      ],
    },
    de: {
      steps: [
        'Steh mit einer Hantel in jeder Hand, die Daumen zeigen nach vorn.',
        'Beug einen Ellbogen und führ die Hantel vor dem Körper zur anderen Schulter, die Daumenseite ist oben.',
        'Stopp, kurz bevor sie dich berührt. Der Oberarm bleibt nah an den Rippen.',
        'Senk sie auf demselben Weg und wechsle den Arm.',
      ],
      tips: [
        'Dreht sich der Rumpf mit, schwingt die Hantel: Halt unten an, bevor du wechselst.',
        'Bis zur Schulter ist der ganze Weg. Der Pinwheel Curl endet an der Brustmitte.',
      ],
    },
  },
  pinwheel_curl_dumbbell: {
    en: {
      steps: [
        'Stand with a dumbbell in each hand and your palms facing your thighs.',
        'Lead one forearm inwards and up until the dumbbell is in front of your breastbone.',
        'Hold for a second with your upper arm hanging at your side.',
        'Lower it slowly to your thigh, then do the other side.',
      ],
      tips: [
        'If your elbow lifts out to the side, your shoulder is working: let it hang and take less.',
        'The way is shorter than in the cross-body hammer curl, which goes up to the shoulder, so the weights differ.',
      ],
    },
    de: {
      steps: [
        'Steh mit einer Hantel in jeder Hand, die Handflächen zeigen zu den Oberschenkeln.',
        'Führ einen Unterarm nach innen und oben, bis die Hantel vor dem Brustbein ist.',
        'Halt eine Sekunde, der Oberarm hängt an der Seite.',
        'Senk sie langsam zum Oberschenkel, dann kommt die andere Seite.',
      ],
      tips: [
        'Hebt sich der Ellbogen zur Seite, arbeitet die Schulter: Lass ihn hängen und nimm weniger.',
        'Der Weg ist kürzer als beim Hammercurl zur Gegenschulter, darum unterscheiden sich die Gewichte.',
      ],
    },
  },
  seated_incline_hammer_curl_dumbbell: {
    en: {
      steps: [
        'Set the bench to 45 to 60 degrees and lean back with a dumbbell in each hand.',
        'Let your arms hang straight down, thumbs pointing forwards.',
        'Curl without turning your hands, until your forearms are nearly upright.',
        'Lower slowly until your arms are long again.',
      ],
      tips: [
        'If your elbows creep forwards, the stretch is lost: take a lighter pair.',
        'If it pulls at the front of your shoulders, set the backrest one notch higher.',
      ],
    },
    de: {
      steps: [
        'Stell die Bank auf 45 bis 60 Grad und lehn dich mit einer Hantel in jeder Hand an.',
        'Lass die Arme senkrecht hängen, die Daumen zeigen nach vorn.',
        'Beug die Arme, ohne die Hände zu drehen, bis die Unterarme fast senkrecht sind.',
        'Senk langsam, bis die Arme wieder lang sind.',
      ],
      tips: [
        'Kriechen die Ellbogen nach vorn, ist die Dehnung weg: Nimm ein leichteres Paar.',
        'Zieht es vorn in den Schultern, stell die Lehne eine Raste höher.',
      ],
    },
  },
  hammer_curl_cable: {
    en: {
      steps: [
        'Fix a rope to the low pulley, hold it above the knots with your thumbs up and step back once.',
        'Stand upright with your elbows at your sides.',
        'Curl until the knots are in front of your shoulders, palms facing each other all the way.',
        'Resist the cable until your arms are straight.',
      ],
      tips: [
        'If you lean back to start, your back does the first half. Bend your knees a little and take a plate off.',
        'The hands stay parallel here. In the “Rope curl” you pull the ends apart and turn your palms towards you.',
      ],
    },
    de: {
      steps: [
        'Häng ein Seil an die untere Umlenkrolle, fass es über den Knoten mit den Daumen nach oben und geh einen Schritt zurück.',
        'Steh aufrecht, die Ellbogen sind an den Seiten.',
        'Beug die Arme, bis die Knoten vor den Schultern sind. Die Handflächen zeigen die ganze Zeit zueinander.',
        'Brems das Kabel, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Lehnst du dich zum Start zurück, macht der Rücken die erste Hälfte. Beug die Knie leicht und nimm eine Platte weg.',
        'Hier bleiben die Hände parallel. Bei „Hammercurls mit Seil“ ziehst du die Enden auseinander und drehst die Handflächen zu dir.',
      ],
    },
  },
  rope_cable_curl: {
    en: {
      steps: [
        'Fix a rope to the low pulley and hold it above the knots, palms facing each other.',
        'Start curling with your elbows at your sides.',
        'From halfway, draw the ends apart and turn your palms towards your shoulders.',
        'Squeeze for a second, then turn back and lower slowly.',
      ],
      tips: [
        'That turn is the difference from the hammer curl at the cable. If you can’t finish it, take a plate off.',
        'If your elbows travel forwards, step a little closer to the pulley.',
      ],
    },
    de: {
      steps: [
        'Häng ein Seil an die untere Umlenkrolle und fass es über den Knoten, die Handflächen zeigen zueinander.',
        'Beginn zu beugen, die Ellbogen sind an den Seiten.',
        'Zieh ab der Mitte die Enden auseinander und dreh die Handflächen zu den Schultern.',
        'Spann eine Sekunde an, dann dreh zurück und senk langsam.',
      ],
      tips: [
        'Diese Drehung ist der Unterschied zu den Hammercurls am Kabelzug. Schaffst du sie nicht ganz, nimm eine Platte weg.',
        'Wandern die Ellbogen nach vorn, stell dich etwas näher an die Umlenkrolle.',
      ],
    },
  },
  hammer_curl_band: {
    en: {
      steps: [
        'Look the band over for cracks, stand on its middle with both feet and take one end in each hand.',
        'Let your arms hang with your thumbs pointing forwards.',
        'Bend your elbows until your hands are in front of your shoulders.',
        'Count to three while the band pulls your arms straight.',
      ],
      tips: [
        'If the band whips you down, a lighter one gives you more.',
        'A wider stance makes it harder. Keep the band under the middle of your feet, so it can’t slip off and hit you.',
      ],
    },
    de: {
      steps: [
        'Prüf das Band auf Risse, stell dich mit beiden Füßen auf die Mitte und nimm in jede Hand ein Ende.',
        'Lass die Arme hängen, die Daumen zeigen nach vorn.',
        'Beug die Ellbogen, bis die Hände vor den Schultern sind.',
        'Zähl bis drei, während das Band die Arme streckt.',
      ],
      tips: [
        'Reißt dich das Band nach unten, hast du von einem leichteren mehr.',
        'Ein breiterer Stand macht es schwerer. Das Band liegt unter der Fußmitte, damit es nicht abrutscht und dich trifft.',
      ],
    },
  },
}
