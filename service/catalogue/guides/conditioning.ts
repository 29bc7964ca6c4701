/*
 * Holds the how-to texts for conditioning exercises, in English and German, as plain data that is
 * built once when the module loads. A reader picks an exercise by its key, then a language, and
 * gets two ordered lists: the steps to carry out and the tips that go with them. Nothing is
 * computed here, so what is written is what a consumer of the export receives. One guide stands
 * apart as a constant because two keys share it; the others are written in place. The import is
 * type-only and vanishes at compile time, so the module needs nothing from './guide' at run time.
 */
import type { Guide, Guides } from './guide'

/**
 * Kept outside the map because both mountain_climber and mountain_climbers point to it, so a
 * correction made here reaches the two keys at once. They hold the same object, not copies: code
 * that changed the guide under one key would change it under the other too. To give one key its
 * own wording, write a separate guide for it. The constant has to stay above the map, whose
 * initializer reads it while the module loads; declared below, it would throw a ReferenceError.
 * The order within steps matters, since each one starts from the position the one before it
 * reached.
 */
const mountainClimber: Guide = {
  en: {
    steps: [
      'Start in a push-up position with your hands under your shoulders.',
      'Pull one knee under your chest without lifting your hips.',
      'Swap your legs in one quick change.',
      'Find a rhythm in which your shoulders stay over your hands.',
    ],
    tips: [
      'Put your hands on a bench if your wrists or shoulders tire first.',
      'Slow it down when your feet begin to hop high: quiet feet, tight belly.',
    ],
  },
  de: {
    steps: [
      'Beginn im Liegestütz, die Hände stehen unter den Schultern.',
      'Zieh ein Knie unter die Brust, ohne die Hüfte zu heben.',
      'Wechsle die Beine mit einem schnellen Tausch.',
      'Such einen Rhythmus, bei dem die Schultern über den Händen bleiben.',
    ],
    tips: [
      'Stell die Hände auf eine Bank, wenn Handgelenke oder Schultern zuerst ermüden.',
      'Mach langsamer, wenn die Füße hoch hüpfen: leise Füße, fester Bauch.',
    ],
  },
}

/**
 * Keys are flat: 'burpee.push_up_jump' is one key, quoted because of its dot, and is reached with
 * brackets, not through burpee. In each guide both languages have equally many steps and tips, in
 * matching order, so edit them in pairs. The three stair entries differ by what is counted:
 * stair_climber goes by time, the others by floors or steps. Their tips quote each other's display
 * names, “Stair climber (steps)” and „Treppensteiger (Stufen)“ for instance, so renaming one means
 * editing these strings too. Apostrophes inside texts are typographic; a straight one would end
 * the single-quoted string.
 */
export const conditioningGuides: Guides = {
  burpee: {
    en: {
      steps: [
        'Squat down and put your hands on the floor in front of your feet.',
        'Step or jump your feet back into a push-up position.',
        'Bring them forwards again, outside your hands.',
        'Stand up straight and take a breath.',
      ],
      tips: [
        'Stepping instead of jumping keeps your heart rate where you can go on.',
        'Land with your whole feet, so your back stays flat as you stand up.',
      ],
    },
    de: {
      steps: [
        'Geh in die Hocke und setz die Hände vor den Füßen auf.',
        'Steig oder spring mit den Füßen zurück in den Liegestütz.',
        'Hol sie wieder nach vorn, außen neben die Hände.',
        'Steh ganz auf und atme einmal durch.',
      ],
      tips: [
        'Steigen statt springen hält den Puls dort, wo du weitermachen kannst.',
        'Lande auf dem ganzen Fuß, dann bleibt der Rücken beim Aufstehen gerade.',
      ],
    },
  },
  'burpee.push_up_jump': {
    en: {
      steps: [
        'Drop into a squat, plant your hands and jump back into a push-up position.',
        'Lower your chest to the floor and push up.',
        'Jump your feet towards your hands.',
        'Leap up with your arms overhead and land softly, ready for the next one.',
      ],
      tips: [
        'Breathe out on the push-up and again on the jump.',
        'A jump of a hand’s width is enough: the number counts, not the height.',
      ],
    },
    de: {
      steps: [
        'Geh in die Hocke, setz die Hände auf und spring zurück in den Liegestütz.',
        'Senk die Brust zum Boden und drück dich hoch.',
        'Spring mit den Füßen zu den Händen.',
        'Spring mit den Armen über dem Kopf hoch und lande weich, bereit für die nächste.',
      ],
      tips: [
        'Atme beim Liegestütz aus und noch einmal beim Sprung.',
        'Eine Handbreit Sprunghöhe genügt: Es zählt die Zahl, nicht die Höhe.',
      ],
    },
  },
  burpee_broad_jumps: {
    en: {
      steps: [
        'Squat down, put your hands on the floor and step or jump back into a push-up position.',
        'Lower your chest to the floor and push up.',
        'Bring your feet outside your hands and come up into a half squat.',
        'Swing your arms and jump forwards with both feet.',
        'Land on your whole feet with bent knees and stand still for a moment before you go down again.',
      ],
      tips: [
        'Measure the jump by the landing: if your knees fall inwards or you stumble on, jump shorter.',
        'Clear the track and use a floor that doesn’t slip.',
      ],
    },
    de: {
      steps: [
        'Geh in die Hocke, setz die Hände auf und steig oder spring zurück in den Liegestütz.',
        'Senk die Brust zum Boden und drück dich hoch.',
        'Hol die Füße außen neben die Hände und komm in die halbe Hocke.',
        'Schwing die Arme und spring mit beiden Füßen nach vorn.',
        'Lande auf dem ganzen Fuß mit gebeugten Knien und steh kurz still, bevor du wieder hinuntergehst.',
      ],
      tips: [
        'Miss den Sprung an der Landung: Fallen die Knie nach innen oder stolperst du weiter, spring kürzer.',
        'Räum die Bahn frei und such einen Boden, der nicht rutscht.',
      ],
    },
  },
  burpee_over_the_bar: {
    en: {
      steps: [
        'Lay the barbell on the floor, wedge it so that it can’t roll and stand beside it.',
        'Squat down, put your hands on the floor and step or jump back.',
        'Lower your chest to the floor, push up and bring your feet back under you.',
        'Hop sideways over the bar with both feet and land with soft knees.',
        'Go down again on the other side.',
      ],
      tips: [
        'Most people trip when they’re tired: pull your knees up, or step over the bar, which counts too.',
        'Go down a good foot’s length from the bar, so that you don’t hit it with your head or elbow.',
      ],
    },
    de: {
      steps: [
        'Leg die Langhantel auf den Boden, sichere sie gegen Wegrollen und stell dich daneben.',
        'Geh in die Hocke, setz die Hände auf und steig oder spring zurück.',
        'Senk die Brust zum Boden, drück dich hoch und hol die Füße wieder unter dich.',
        'Hüpf mit beiden Füßen seitlich über die Stange und lande mit weichen Knien.',
        'Geh auf der anderen Seite wieder hinunter.',
      ],
      tips: [
        'Die meisten stolpern, wenn sie müde sind: Zieh die Knie hoch oder steig hinüber, auch das zählt.',
        'Geh gut eine Fußlänge neben der Stange hinunter, damit du nicht mit Kopf oder Ellbogen anstößt.',
      ],
    },
  },
  mountain_climber: mountainClimber,
  mountain_climbers: mountainClimber,
  jumping_jack: {
    en: {
      steps: [
        'Stand upright with your feet together and your arms by your sides.',
        'Jump your feet a little wider than your shoulders and swing your arms out and up.',
        'Jump back and bring your arms down.',
        'Land on the balls of your feet with soft knees and breathe evenly.',
      ],
      tips: [
        'Loud landings go to your knees and shins: jump lower.',
        'Stepping out to one side after the other spares your joints and keeps the rhythm.',
      ],
    },
    de: {
      steps: [
        'Steh aufrecht, Füße zusammen, Arme an den Seiten.',
        'Spring mit den Füßen etwas weiter als schulterbreit auseinander und schwing die Arme seitlich nach oben.',
        'Spring zurück und nimm die Arme herunter.',
        'Lande auf den Fußballen mit weichen Knien und atme gleichmäßig.',
      ],
      tips: [
        'Laute Landungen gehen auf Knie und Schienbeine: Spring flacher.',
        'Abwechselnd zur Seite zu steigen schont die Gelenke und hält den Rhythmus.',
      ],
    },
  },
  box_jump: {
    en: {
      steps: [
        'Stand half a metre in front of the box.',
        'Bend your knees quickly and swing your arms back.',
        'Jump up with your arms and land in the middle of the box on both feet.',
        'Stand up straight, then climb down one foot at a time.',
      ],
      tips: [
        'If you land in a deep squat, the box is too high for today.',
        'Three to five jumps with full rest make you springier than twenty tired ones.',
      ],
    },
    de: {
      steps: [
        'Stell dich einen halben Meter vor die Box.',
        'Geh schnell in die Knie und schwing die Arme nach hinten.',
        'Spring mit den Armen hoch und lande mit beiden Füßen in der Mitte der Box.',
        'Richte dich ganz auf und steig mit einem Fuß nach dem anderen ab.',
      ],
      tips: [
        'Landest du in der tiefen Hocke, ist die Box für heute zu hoch.',
        'Drei bis fünf Sprünge mit voller Pause machen dich sprungkräftiger als zwanzig müde.',
      ],
    },
  },
  lateral_box_jump: {
    en: {
      steps: [
        'Stand side-on to a low, steady box, a forearm’s length away from it.',
        'Bend your knees, swing your arms and jump up and sideways with both feet.',
        'Land in the middle of the box on your whole feet, knees above your toes, and stand up.',
        'Step down on the far side, one foot at a time, and jump back from there.',
      ],
      tips: [
        'Begin with a box below knee height: sideways you can jump less high than forwards.',
        'If the outer foot lands on the edge, start closer to the box. A padded box spares your shins.',
        'End the set when the landings get loud.',
      ],
    },
    de: {
      steps: [
        'Stell dich seitlich zu einer niedrigen, standfesten Box, eine Unterarmlänge entfernt.',
        'Geh in die Knie, schwing die Arme und spring mit beiden Füßen seitlich hinauf.',
        'Lande mit ganzem Fuß in der Mitte der Box, die Knie über den Zehen, und richte dich auf.',
        'Steig auf der anderen Seite mit einem Fuß nach dem anderen ab und spring von dort zurück.',
      ],
      tips: [
        'Beginn mit einer Box unter Kniehöhe: Seitlich springst du weniger hoch als nach vorn.',
        'Landet der äußere Fuß auf der Kante, beginn näher an der Box. Eine gepolsterte schont die Schienbeine.',
        'Beende den Satz, wenn die Landungen laut werden.',
      ],
    },
  },
  high_knees: {
    en: {
      steps: [
        'Stand upright with your elbows bent and find a light jog on the spot.',
        'Lift each knee to hip height and let the opposite arm swing along.',
        'Land on the ball of your foot right below your hip.',
        'Run until the time is over, then walk on the spot until your breath is calmer.',
      ],
      tips: [
        'If you lean back, your knees only seem to rise: stay tall and lift them a little less.',
        'Twenty seconds of running and forty of walking are a good start.',
      ],
    },
    de: {
      steps: [
        'Steh aufrecht mit gebeugten Ellbogen und trab locker auf der Stelle.',
        'Heb jedes Knie auf Hüfthöhe, der Gegenarm schwingt mit.',
        'Lande auf dem Fußballen genau unter der Hüfte.',
        'Lauf, bis die Zeit um ist, und geh dann auf der Stelle, bis der Atem ruhiger wird.',
      ],
      tips: [
        'Lehnst du dich zurück, steigen die Knie nur scheinbar: Bleib aufrecht und heb sie etwas weniger.',
        'Zwanzig Sekunden Laufen und vierzig Sekunden Gehen sind ein guter Anfang.',
      ],
    },
  },
  high_knee_skips: {
    en: {
      steps: [
        'Choose a flat stretch of twenty to thirty metres and start with easy skips: step, hop, other side.',
        'Push off through the ball of one foot and drive the other knee up to hip height.',
        'Let the opposite arm swing up with it.',
        'Land on the foot you pushed off from, softly, and step on to the other side.',
      ],
      tips: [
        'If the rhythm gets lost, go back to walking with high knees and add the hop later.',
        'Aim for height, not distance. Two or three rounds after a warm-up are enough.',
      ],
    },
    de: {
      steps: [
        'Such dir eine ebene Strecke von zwanzig bis dreißig Metern und beginn locker: Schritt, Hüpfer, andere Seite.',
        'Drück dich über einen Fußballen ab und treib das andere Knie auf Hüfthöhe.',
        'Lass den Gegenarm mit hochschwingen.',
        'Lande weich auf dem Fuß, von dem du abgesprungen bist, und mach den Schritt zur anderen Seite.',
      ],
      tips: [
        'Geht der Rhythmus verloren, geh mit hohen Knien und nimm den Hüpfer später dazu.',
        'Spring hoch, nicht weit. Zwei, drei Runden nach dem Aufwärmen genügen.',
      ],
    },
  },
  jump_rope: {
    en: {
      steps: [
        'Stand on the middle of the rope: the handles should reach your armpits.',
        'Hold your hands at hip height, a little in front of your body.',
        'Turn the rope with your wrists and jump two or three centimetres high.',
        'Land on the balls of your feet with soft knees.',
      ],
      tips: [
        'Begin with thirty seconds on and thirty off.',
        'A mat or a wooden floor is kinder to your shins than concrete.',
      ],
    },
    de: {
      steps: [
        'Stell dich auf die Mitte des Seils: Die Griffe sollen bis zu den Achseln reichen.',
        'Halt die Hände auf Hüfthöhe, etwas vor dem Körper.',
        'Dreh das Seil aus den Handgelenken und spring zwei bis drei Zentimeter hoch.',
        'Lande auf den Fußballen mit weichen Knien.',
      ],
      tips: [
        'Beginn mit dreißig Sekunden Springen und dreißig Sekunden Pause.',
        'Matte oder Holzboden schonen die Schienbeine mehr als Beton.',
      ],
    },
  },
  bear_crawl: {
    en: {
      steps: [
        'Kneel on all fours, hands under your shoulders, and lift your knees a few centimetres off the floor.',
        'Move one hand and the opposite foot forwards by a short step.',
        'Follow with the other pair and keep your back flat.',
        'Crawl until the time or the track is over and put your knees down.',
      ],
      tips: [
        'If your bottom sways or rises, your steps are too long.',
        'If your wrists hurt, support yourself on your fists or take a break.',
      ],
    },
    de: {
      steps: [
        'Geh in den Vierfüßlerstand, Hände unter den Schultern, und heb die Knie ein paar Zentimeter vom Boden.',
        'Setz eine Hand und den gegenüberliegenden Fuß einen kurzen Schritt vor.',
        'Hol das andere Paar nach, der Rücken bleibt flach.',
        'Krabble, bis Zeit oder Strecke zu Ende ist, und setz die Knie ab.',
      ],
      tips: [
        'Schwankt oder steigt das Gesäß, sind die Schritte zu lang.',
        'Schmerzen die Handgelenke, stütz dich auf die Fäuste oder mach eine Pause.',
      ],
    },
  },
  battle_ropes: {
    en: {
      steps: [
        'Hold one end in each hand and step forwards until the ropes hang in a loose curve.',
        'Bend your knees and lean your trunk slightly forwards.',
        'Whip one arm up and down, then the other, in a fast rhythm.',
        'Keep the waves even until the time is over.',
      ],
      tips: [
        'Closer to the anchor is harder: the rope gets heavier.',
        'Start with twenty seconds of work and forty of rest.',
      ],
    },
    de: {
      steps: [
        'Nimm in jede Hand ein Ende und geh so weit vor, dass die Seile locker durchhängen.',
        'Beug die Knie und neig den Rumpf leicht vor.',
        'Schlag einen Arm auf und ab, dann den anderen, in schnellem Rhythmus.',
        'Halt die Wellen gleichmäßig, bis die Zeit um ist.',
      ],
      tips: [
        'Näher an der Verankerung wird es schwerer, weil du mehr Seil bewegst.',
        'Beginn mit zwanzig Sekunden Arbeit und vierzig Sekunden Pause.',
      ],
    },
  },
  treadmill: {
    en: {
      steps: [
        'Stand on the side rails, clip on the safety key and start the belt slowly.',
        'Step on and walk for three to five minutes.',
        'Raise the speed in small steps until you reach your pace.',
        'Finish with a few minutes of walking before you get off.',
      ],
      tips: [
        'Run in the front half of the belt and leave the handrail alone.',
        'A slope of four to six per cent makes walking a proper workout.',
      ],
    },
    de: {
      steps: [
        'Stell dich auf die seitlichen Trittflächen, befestige den Sicherheitsclip und starte das Band langsam.',
        'Steig auf und geh drei bis fünf Minuten.',
        'Erhöh das Tempo in kleinen Schritten, bis es passt.',
        'Geh zum Schluss ein paar Minuten aus, bevor du absteigst.',
      ],
      tips: [
        'Lauf auf der vorderen Hälfte des Bandes und lass den Handlauf los.',
        'Mit vier bis sechs Prozent Steigung wird auch Gehen ein richtiges Training.',
      ],
    },
  },
  elliptical: {
    en: {
      steps: [
        'Step onto the lower pedal first and hold the fixed handles until you’re moving.',
        'Stand upright with your whole feet on the pedals.',
        'Push and pull the moving handles in time with your legs.',
        'Choose a resistance at which 60 to 70 steps a minute feel smooth.',
      ],
      tips: [
        'Pedalling backwards for a minute now and then gives your thighs a new task.',
        'If your feet go numb, wriggle your toes and shift your weight to your heels.',
      ],
    },
    de: {
      steps: [
        'Steig zuerst auf das untere Pedal und halt dich an den festen Griffen, bis es läuft.',
        'Steh aufrecht, die ganzen Füße sind auf den Pedalen.',
        'Drück und zieh die beweglichen Griffe im Takt der Beine.',
        'Wähl einen Widerstand, bei dem sich 60 bis 70 Schritte pro Minute rund anfühlen.',
      ],
      tips: [
        'Tritt ab und zu eine Minute rückwärts, das fordert die Oberschenkel anders.',
        'Schlafen die Füße ein, beweg die Zehen und verlagere das Gewicht auf die Fersen.',
      ],
    },
  },
  recumbent_bike: {
    en: {
      steps: [
        'Set the seat so that your knee stays slightly bent when the pedal is furthest away.',
        'Lean your whole back against the rest and fasten the straps over your feet.',
        'Pedal easily for five minutes, then raise the resistance until your breath gets deeper.',
        'Keep to 60 to 80 turns a minute and let the last few minutes fade out.',
      ],
      tips: [
        'If you slide forwards or lock your knees, the seat is too far back.',
        'If your knees ache, take less resistance and pedal a little faster.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass das Knie leicht gebeugt bleibt, wenn das Pedal am weitesten weg ist.',
        'Lehn den ganzen Rücken an und schließ die Riemen über den Füßen.',
        'Tritt fünf Minuten locker und erhöh dann den Widerstand, bis der Atem tiefer wird.',
        'Bleib bei 60 bis 80 Umdrehungen pro Minute und lass die letzten Minuten ausklingen.',
      ],
      tips: [
        'Rutschst du nach vorn oder drückst die Knie durch, steht der Sitz zu weit hinten.',
        'Schmerzen die Knie, nimm weniger Widerstand und tritt etwas schneller.',
      ],
    },
  },
  spinning: {
    en: {
      steps: [
        'Set the saddle to hip height: at the lowest point your knee stays slightly bent. Put the handlebar level with it or a little higher.',
        'Fasten your shoes and pedal easily for five minutes.',
        'Turn up the resistance until your legs push and you sit still in the saddle.',
        'Stand up only with enough resistance, hips over the pedals and hands light on the bar.',
        'Take the resistance down slowly and pedal for a few minutes until your pulse has settled.',
      ],
      tips: [
        'On many of these bikes the pedals keep turning with the wheel. Never take your feet out while they move: press the brake knob and wait until they stand still.',
        'Bouncing in the saddle means too little resistance, not too little fitness.',
      ],
    },
    de: {
      steps: [
        'Stell den Sattel auf Hüfthöhe: Am tiefsten Punkt bleibt das Knie leicht gebeugt. Der Lenker ist gleich hoch oder etwas höher.',
        'Mach die Schuhe fest und tritt fünf Minuten locker.',
        'Dreh den Widerstand auf, bis die Beine schieben und du ruhig im Sattel sitzt.',
        'Steh nur mit genug Widerstand auf, die Hüfte über den Pedalen, die Hände leicht am Lenker.',
        'Nimm den Widerstand langsam zurück und tritt ein paar Minuten, bis der Puls sich beruhigt hat.',
      ],
      tips: [
        'Bei vielen dieser Räder drehen die Pedale mit dem Schwungrad weiter. Nimm die Füße nie heraus, solange sie sich bewegen: Drück den Bremsknopf und warte, bis sie stehen.',
        'Wer im Sattel hüpft, hat zu wenig Widerstand, nicht zu wenig Kondition.',
      ],
    },
  },
  air_bike: {
    en: {
      steps: [
        'Set the saddle to hip height, so that your knee stays slightly bent at the lowest point.',
        'Start with your legs and let your arms join in.',
        'Push and pull the handles evenly with a quiet trunk.',
        'For intervals speed up over three seconds, and keep pedalling lightly in the breaks.',
      ],
      tips: [
        'It always feels easy for the first ten seconds: hold back a little.',
        'Put your feet on the rests now and then and work with your arms alone.',
      ],
    },
    de: {
      steps: [
        'Stell den Sattel auf Hüfthöhe, sodass das Knie am tiefsten Punkt leicht gebeugt bleibt.',
        'Beginn mit den Beinen und nimm die Arme dazu.',
        'Drück und zieh die Griffe gleichmäßig, der Rumpf bleibt ruhig.',
        'Werd bei Intervallen über drei Sekunden schneller und tritt in den Pausen locker weiter.',
      ],
      tips: [
        'Die ersten zehn Sekunden fühlen sich immer leicht an: Halt dich etwas zurück.',
        'Stell die Füße ab und zu auf die Rasten und arbeite nur mit den Armen.',
      ],
    },
  },
  rowing_erg: {
    en: {
      steps: [
        'Strap your feet in across the widest part and sit with upright shins and long arms.',
        'Push with your legs first, then open your hips, and pull the handle to your lower ribs last.',
        'Return in the opposite order: arms, trunk, knees.',
        'Take twice as long to come forwards as to push off.',
      ],
      tips: [
        'Set the damper to the middle: a higher number is heavier, not better.',
        'Between 20 and 24 strokes a minute you learn to put power into each one.',
      ],
    },
    de: {
      steps: [
        'Schnall die Füße an der breitesten Stelle fest und sitz mit senkrechten Schienbeinen und langen Armen.',
        'Drück zuerst mit den Beinen, öffne dann die Hüfte und zieh zuletzt den Griff zu den unteren Rippen.',
        'Zurück geht es umgekehrt: Arme, Rumpf, Knie.',
        'Nimm dir für den Weg nach vorn doppelt so viel Zeit wie für den Schub.',
      ],
      tips: [
        'Stell den Luftwiderstand auf die Mitte: Eine höhere Zahl ist schwerer, nicht besser.',
        'Bei 20 bis 24 Schlägen pro Minute lernst du, Kraft in jeden einzelnen zu legen.',
      ],
    },
  },
  ski_erg: {
    en: {
      steps: [
        'Stand a forearm’s length from the machine at hip width and hold the handles above head height, elbows slightly bent.',
        'Tighten your belly and pull the handles down by folding at the hips, with your knees giving way a little.',
        'Finish with your arms until your hands are beside your thighs.',
        'Stand up again and let the cords lead your hands back up.',
      ],
      tips: [
        'If your arms tire after a minute, they’re doing it alone: let your trunk fall into the pull first.',
        'Set the damper to the middle, and look for long strokes before you look for fast ones.',
        'Lead the handles all the way up at the end: if you let go, they snap back.',
      ],
    },
    de: {
      steps: [
        'Steh eine Unterarmlänge vor dem Gerät, hüftbreit, und halt die Griffe über Kopfhöhe, die Ellbogen leicht gebeugt.',
        'Spann den Bauch an und zieh die Griffe herunter, indem du die Hüfte beugst, die Knie geben etwas nach.',
        'Zieh mit den Armen zu Ende, bis die Hände neben den Oberschenkeln sind.',
        'Richte dich wieder auf und lass die Hände von den Seilen nach oben führen.',
      ],
      tips: [
        'Sind die Arme nach einer Minute müde, arbeiten sie allein: Lass zuerst den Rumpf in den Zug fallen.',
        'Stell den Luftwiderstand auf die Mitte und such erst lange Züge, dann schnelle.',
        'Führ die Griffe am Ende ganz nach oben: Lässt du los, schnellen sie zurück.',
      ],
    },
  },
  stair_climber: {
    en: {
      steps: [
        'Hold the rails, step on and begin at a slow speed.',
        'Put your whole foot on each step.',
        'Straighten your hip with every push and keep your trunk upright.',
        'Let go of the rails once you feel safe.',
      ],
      tips: [
        'Leaning on your arms makes the display happier than your legs.',
        'Ten minutes are plenty for the first time.',
        'For those who climb by the clock. Floors and steps have their own stair climber in the list.',
      ],
    },
    de: {
      steps: [
        'Halt dich fest, steig auf und beginn langsam.',
        'Setz den ganzen Fuß auf jede Stufe.',
        'Streck bei jedem Schritt die Hüfte und halt den Rumpf aufrecht.',
        'Lass die Griffe los, sobald du dich sicher fühlst.',
      ],
      tips: [
        'Wer sich auf die Arme stützt, trainiert die Anzeige statt der Beine.',
        'Zehn Minuten reichen beim ersten Mal völlig.',
        'Für alle, die nach der Uhr steigen. Stockwerke und Stufen haben in der Liste einen eigenen Treppensteiger.',
      ],
    },
  },
  stair_machine_floors: {
    en: {
      steps: [
        'Choose a number of floors, hold the rails and start the steps slowly.',
        'Climb the first two floors easily, then go up to a speed at which you can still speak in short sentences.',
        'Put your whole foot on each step and stand upright, with only your fingertips on the rails.',
        'Take the last floor slowly, stop the machine and get off when the steps stand still.',
      ],
      tips: [
        'Here your floors count. If your machine shows steps, choose “Stair climber (steps)”.',
        'If you hang on the rails, the floors come without your legs: go slower instead.',
        'Know where the stop button is before you start.',
      ],
    },
    de: {
      steps: [
        'Nimm dir eine Zahl von Stockwerken vor, halt dich fest und starte die Stufen langsam.',
        'Steig zwei Stockwerke locker und geh dann auf ein Tempo, bei dem du noch kurze Sätze sprechen kannst.',
        'Setz den ganzen Fuß auf jede Stufe und steh aufrecht, nur die Fingerspitzen liegen auf.',
        'Nimm das letzte Stockwerk langsam, halt die Maschine an und steig ab, wenn die Stufen stehen.',
      ],
      tips: [
        'Hier zählen die Stockwerke. Zeigt deine Maschine Stufen, nimm „Treppensteiger (Stufen)“.',
        'Hängst du an den Griffen, kommen die Stockwerke ohne deine Beine: Geh lieber langsamer.',
        'Merk dir vor dem Start, wo der Stoppknopf ist.',
      ],
    },
  },
  stair_machine_steps: {
    en: {
      steps: [
        'Hold the rails, step on and start slowly.',
        'Find a rhythm that you can keep with your hands off the rails, and stay there for five minutes.',
        'Push each step down with your whole foot and straighten your hip.',
        'Slow down for the last minute, stop the machine and read off your steps before you get off.',
      ],
      tips: [
        'Here your steps count. If your machine shows floors, choose “Stair climber (floors)”.',
        'Tiptoeing tires your calves before your heart: bring your heel onto the step.',
        'When you stumble or get dizzy, hold on and press stop.',
      ],
    },
    de: {
      steps: [
        'Halt dich fest, steig auf und beginn langsam.',
        'Such einen Rhythmus, den du freihändig hältst, und bleib fünf Minuten dabei.',
        'Drück jede Stufe mit dem ganzen Fuß hinunter und streck die Hüfte.',
        'Werd in der letzten Minute langsamer, halt die Maschine an und lies die Stufen ab, bevor du absteigst.',
      ],
      tips: [
        'Hier zählen die Stufen. Zeigt deine Maschine Stockwerke, nimm „Treppensteiger (Stockwerke)“.',
        'Auf Zehenspitzen ermüden die Waden vor dem Herzen: Setz auch die Ferse auf.',
        'Stolperst du oder wird dir schwindlig, halt dich fest und drück Stopp.',
      ],
    },
  },
  aerobics: {
    en: {
      steps: [
        'March on the spot for five minutes and let your arms swing.',
        'Learn each sequence with your feet first, then add the arms.',
        'Keep to a pace at which you can still speak in short sentences.',
        'Go back to marching for the last five minutes and stretch your calves.',
      ],
      tips: [
        'If you lose the sequence, march on and join in again at the next beat.',
        'Step instead of jumping if your knees or your pelvic floor complain: the pulse stays up.',
        'Wear shoes that hold you sideways.',
      ],
    },
    de: {
      steps: [
        'Marschier fünf Minuten auf der Stelle und lass die Arme schwingen.',
        'Lern jede Folge zuerst mit den Füßen und nimm dann die Arme dazu.',
        'Bleib in einem Tempo, bei dem du noch kurze Sätze sprechen kannst.',
        'Marschier in den letzten fünf Minuten wieder und dehn die Waden.',
      ],
      tips: [
        'Verlierst du die Folge, marschier weiter und steig beim nächsten Takt wieder ein.',
        'Steig statt zu springen, wenn Knie oder Beckenboden sich melden: Der Puls bleibt oben.',
        'Trag Schuhe, die seitlich Halt geben.',
      ],
    },
  },
  hiit: {
    en: {
      steps: [
        'Warm up for ten minutes until you’re sweating lightly.',
        'Choose a movement that stays clean when you’re tired: cycling, rowing, running uphill.',
        'Go hard for thirty seconds, so that you couldn’t talk any more.',
        'Move easily for sixty to ninety seconds until you can speak again.',
        'Repeat six to eight times and cool down for five minutes.',
      ],
      tips: [
        'If the first round is your fastest, you started too hard: the last one should be just as good.',
        'Stop for the day when you can’t keep the pace, and leave two days before the next session.',
        'Pain in your chest, dizziness or a racing heart that doesn’t settle: stop and get help. If you’re pregnant, have a heart condition or high blood pressure, or after a long break, ask your doctor first.',
      ],
    },
    de: {
      steps: [
        'Wärm dich zehn Minuten auf, bis du leicht schwitzt.',
        'Wähl eine Bewegung, die auch müde sauber bleibt: Radfahren, Rudern, bergauf laufen.',
        'Gib dreißig Sekunden so viel, dass du nicht mehr reden könntest.',
        'Beweg dich sechzig bis neunzig Sekunden locker, bis du wieder sprechen kannst.',
        'Wiederhol das sechs- bis achtmal und lass fünf Minuten ausklingen.',
      ],
      tips: [
        'Ist die erste Runde deine schnellste, war der Anfang zu hart: Die letzte soll genauso gut sein.',
        'Hör für heute auf, wenn du das Tempo nicht mehr hältst, und lass bis zum nächsten Mal zwei Tage Pause.',
        'Schmerzen in der Brust, Schwindel oder Herzrasen, das nicht nachlässt: Hör auf und hol Hilfe. Bist du schwanger, hast du Herzprobleme oder Bluthochdruck oder lange pausiert, frag vorher ärztlich nach.',
      ],
    },
  },
  boxing: {
    en: {
      steps: [
        'Wrap your hands, put gloves on and stand with one foot in front at shoulder width, knees soft, fists at your chin.',
        'Turn hip and back foot into the punch and send the fist out in a straight line.',
        'Hit with the two big knuckles and a straight wrist, and breathe out.',
        'Bring the hand straight back to your chin and move your feet before the next one.',
        'Work in rounds of two or three minutes with a minute’s rest.',
      ],
      tips: [
        'The other hand tends to drop when you punch: glue it to your cheek.',
        'If your wrist bends on the bag, hit more softly until it stays straight.',
        'Spar only with headgear, a gum shield and someone in charge. After a blow to the head that leaves you dazed, stop and see a doctor.',
      ],
    },
    de: {
      steps: [
        'Bandagier die Hände, zieh Handschuhe an und stell dich schulterbreit hin, ein Fuß vorn, Knie weich, Fäuste am Kinn.',
        'Dreh Hüfte und hinteren Fuß in den Schlag und schick die Faust in gerader Linie los.',
        'Triff mit den beiden großen Knöcheln und geradem Handgelenk und atme dabei aus.',
        'Hol die Hand gerade ans Kinn zurück und beweg die Füße, bevor du wieder schlägst.',
        'Arbeite in Runden von zwei oder drei Minuten mit einer Minute Pause.',
      ],
      tips: [
        'Beim Schlagen sinkt gern die andere Hand: Kleb sie an die Wange.',
        'Knickt am Sandsack das Handgelenk ein, schlag weicher, bis es gerade bleibt.',
        'Sparring nur mit Kopfschutz, Mundschutz und jemandem, der aufpasst. Bist du nach einem Treffer am Kopf benommen, hör auf und lass dich ärztlich untersuchen.',
      ],
    },
  },
  calisthenics_session: {
    en: {
      steps: [
        'Warm up for ten minutes: circle wrists and shoulders, hang from the bar, do a few easy push-ups.',
        'Start with the skill you’re learning, such as a handstand or an L-sit, while you’re fresh.',
        'Go on with a pull and a push, for example pull-ups and dips, three to five sets each with two minutes’ rest.',
        'Finish with your legs and your trunk.',
      ],
      tips: [
        'Stop each set one or two repetitions before your form goes.',
        'Tendons adapt more slowly than muscles: add one harder form at a time, and ease off if an elbow aches the next day.',
        'Pull hard on bar and rings before you hang your whole weight on them.',
      ],
    },
    de: {
      steps: [
        'Wärm dich zehn Minuten auf: Handgelenke und Schultern kreisen, an der Stange hängen, ein paar leichte Liegestütze.',
        'Beginn mit dem Skill, den du gerade lernst, etwa Handstand oder L-Sitz, solange du frisch bist.',
        'Mach mit einer Zug- und einer Druckübung weiter, zum Beispiel Klimmzügen und Dips, je drei bis fünf Sätze mit zwei Minuten Pause.',
        'Zum Schluss kommen Beine und Rumpf.',
      ],
      tips: [
        'Beende jeden Satz ein oder zwei Wiederholungen, bevor die Haltung zerfällt.',
        'Sehnen passen sich langsamer an als Muskeln: Nimm immer nur eine schwerere Form dazu und mach weniger, wenn am nächsten Tag ein Ellbogen schmerzt.',
        'Zieh kräftig an Stange und Ringen, bevor du dein ganzes Gewicht daran hängst.',
      ],
    },
  },
}
