import type { Guide, Guides } from './guide'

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

export const wholeBodyGuides: Guides = {
  mountain_climber: mountainClimber,
  mountain_climbers: mountainClimber,
  power_clean: {
    en: {
      steps: [
        'Stand over the bar as for a deadlift, hands just outside your legs, shoulders in front of the bar.',
        'Push the floor away and keep the bar close until it’s above your knees.',
        'Jump up through your hips and legs and shrug.',
        'Whip your elbows round and catch the bar on your shoulders with slightly bent knees.',
      ],
      tips: ['Learn it from the hang first, with an empty bar.', 'Arms that bend early steal the power of your legs.'],
    },
    de: {
      steps: [
        'Stell dich wie beim Kreuzheben über die Stange, Hände knapp außerhalb der Beine, Schultern vor der Stange.',
        'Drück den Boden weg und halt die Stange nah, bis sie über den Knien ist.',
        'Spring aus Hüfte und Beinen hoch und zieh die Schultern nach.',
        'Reiß die Ellbogen herum und fang die Stange mit leicht gebeugten Knien auf den Schultern.',
      ],
      tips: [
        'Lern es zuerst aus dem Hang und mit leerer Stange.',
        'Arme, die zu früh beugen, stehlen den Beinen die Kraft.',
      ],
    },
  },
  turkish_get_up: {
    en: {
      steps: [
        'Lie on your back, press the bell up with one arm and bend the knee on that side; the other arm and leg lie at 45 degrees.',
        'Roll onto your free elbow, then onto your hand, with your eyes on the bell.',
        'Lift your hips, sweep the straight leg under you and kneel.',
        'Straighten your trunk and stand up. Then go back through every step in reverse.',
      ],
      tips: [
        'Your wrist stays straight and the bell stays above your shoulder all the time.',
        'One repetition per side and a pause: that’s a set.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, drück die Kettlebell mit einem Arm hoch und beug das Knie dieser Seite. Der andere Arm und das andere Bein liegen im Winkel von 45 Grad.',
        'Roll dich auf den freien Ellbogen und dann auf die Hand, der Blick bleibt an der Kettlebell.',
        'Heb die Hüfte, führ das gestreckte Bein unter dir durch und knie dich hin.',
        'Richte den Rumpf auf und steh auf. Dann geh jeden Schritt in umgekehrter Reihenfolge zurück.',
      ],
      tips: [
        'Das Handgelenk bleibt gerade und die Kettlebell immer über der Schulter.',
        'Eine Wiederholung pro Seite und eine Pause: Das ist ein Satz.',
      ],
    },
  },
  kettlebell_windmill: {
    en: {
      steps: [
        'Press the bell overhead and turn both feet 45 degrees away from it.',
        'Push your hip out under the loaded arm and put most of your weight on that leg.',
        'Slide your free hand down the inside of the front leg, looking up at the bell.',
        'Stop when your back wants to round, and stand up by tensing your glutes.',
      ],
      tips: [
        'Do a few with an empty hand before you take the weight.',
        'The front knee may bend a little; the arm with the bell stays straight.',
      ],
    },
    de: {
      steps: [
        'Drück die Kettlebell über den Kopf und dreh beide Füße 45 Grad von ihr weg.',
        'Schieb die Hüfte unter dem belasteten Arm hinaus und nimm das meiste Gewicht auf dieses Bein.',
        'Lass die freie Hand innen am vorderen Bein hinabgleiten, der Blick geht zur Kettlebell.',
        'Stopp, wenn der Rücken rund werden will, und richte dich mit angespanntem Gesäß auf.',
      ],
      tips: [
        'Mach ein paar mit leerer Hand, bevor du das Gewicht nimmst.',
        'Das vordere Knie darf sich beugen, der obere Arm nicht.',
      ],
    },
  },
  farmers_carry: {
    en: {
      steps: [
        'Stand between two heavy weights and lift them like a deadlift.',
        'Pull your shoulders back, look ahead and tighten your belly.',
        'Walk with short, quick steps in a straight line.',
        'Stop before you turn or put the weights down.',
      ],
      tips: [
        'Half your body weight in both hands together is a good start.',
        'If your fingers open, the distance was long enough.',
      ],
    },
    de: {
      steps: [
        'Stell dich zwischen zwei schwere Gewichte und heb sie an wie beim Kreuzheben.',
        'Zieh die Schultern zurück, schau nach vorn und spann den Bauch an.',
        'Geh mit kurzen, schnellen Schritten geradeaus.',
        'Bleib stehen, bevor du umdrehst oder absetzt.',
      ],
      tips: [
        'Das halbe Körpergewicht in beiden Händen zusammen ist ein guter Anfang.',
        'Gehen die Finger auf, war die Strecke lang genug.',
      ],
    },
  },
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
}
