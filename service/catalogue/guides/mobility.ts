import type { Guides } from './guide'

export const mobilityGuides: Guides = {
  neck_rotation: {
    en: {
      steps: [
        'Sit or stand tall and let your shoulders drop.',
        'Turn your head slowly to one side until you feel a gentle limit.',
        'Stay there for a breath out.',
        'Come back to the middle, pause and turn to the other side.',
      ],
      tips: [
        'Your chin stays at one height, as if it slid along a shelf.',
        'Stop if you get dizzy or feel it in your arm.',
      ],
    },
    de: {
      steps: [
        'Sitz oder steh aufrecht und lass die Schultern sinken.',
        'Dreh den Kopf langsam zu einer Seite, bis du eine sanfte Grenze spürst.',
        'Bleib dort für ein Ausatmen.',
        'Komm zur Mitte zurück, warte kurz und dreh zur anderen Seite.',
      ],
      tips: [
        'Das Kinn bleibt auf einer Höhe, als würde es über ein Regal gleiten.',
        'Hör auf, wenn dir schwindlig wird oder es in den Arm zieht.',
      ],
    },
  },
  neck_side_tilt: {
    en: {
      steps: [
        'Sit upright and look straight ahead.',
        'Tilt your head so that one ear moves towards its shoulder.',
        'Let the other shoulder sink and breathe out.',
        'Return slowly to the middle and change sides.',
      ],
      tips: [
        'Hold on to the edge of your chair with the lower hand for more stretch.',
        'Your nose keeps pointing forwards.',
      ],
    },
    de: {
      steps: [
        'Sitz aufrecht und schau geradeaus.',
        'Neig den Kopf, sodass ein Ohr zur Schulter wandert.',
        'Lass die andere Schulter sinken und atme aus.',
        'Komm langsam zur Mitte zurück und wechsle die Seite.',
      ],
      tips: [
        'Halt dich auf der gedehnten Seite an der Stuhlkante fest, dann zieht es mehr.',
        'Die Nase zeigt weiter nach vorn.',
      ],
    },
  },
  shoulder_roll: {
    en: {
      steps: [
        'Let your arms hang and breathe in.',
        'Draw your shoulders up towards your ears.',
        'Roll them back and let them sink with your breath out.',
        'Continue in even circles, then change direction.',
      ],
      tips: [
        'Make the circles as big as they go without pain.',
        'Ten circles every hour at the desk do more than fifty in the evening.',
      ],
    },
    de: {
      steps: [
        'Lass die Arme hängen und atme ein.',
        'Zieh die Schultern zu den Ohren.',
        'Roll sie nach hinten und lass sie beim Ausatmen sinken.',
        'Mach gleichmäßige Kreise weiter und wechsle dann die Richtung.',
      ],
      tips: [
        'Mach die Kreise so groß, wie es ohne Schmerz geht.',
        'Zehn Kreise jede Stunde am Schreibtisch bringen mehr als fünfzig am Abend.',
      ],
    },
  },
  shoulder_blade_squeeze: {
    en: {
      steps: [
        'Sit on the front half of your chair with your hands on your thighs.',
        'Pull your shoulder blades together as if holding a pencil between them.',
        'Slide them down towards your back pockets and hold for five seconds.',
        'Let go completely before you repeat it.',
      ],
      tips: [
        'Your ribs stay down: the movement is in your shoulders, not in your lower back.',
        'Turn your palms out to feel it more.',
      ],
    },
    de: {
      steps: [
        'Setz dich auf die vordere Hälfte des Stuhls, die Hände liegen auf den Oberschenkeln.',
        'Zieh die Schulterblätter zusammen, als würdest du einen Stift dazwischen halten.',
        'Schieb sie nach unten Richtung Gesäßtaschen und halt fünf Sekunden.',
        'Lass ganz los, bevor du es wiederholst.',
      ],
      tips: [
        'Die Rippen bleiben unten: Es bewegen sich die Schultern, nicht der untere Rücken.',
        'Dreh die Handflächen nach außen, dann spürst du es stärker.',
      ],
    },
  },
  standing_torso_rotation: {
    en: {
      steps: [
        'Stand at shoulder width with soft knees and loose arms.',
        'Turn your chest to one side and let your head follow.',
        'Pause at the end, then swing back through the middle to the other side.',
        'Let the opposite heel lift if it wants to.',
      ],
      tips: ['Begin small and let the turns grow with every few repetitions.', 'A good way to start the day or a run.'],
    },
    de: {
      steps: [
        'Steh schulterbreit mit weichen Knien und lockeren Armen.',
        'Dreh die Brust zu einer Seite, der Kopf folgt.',
        'Halt am Ende kurz an und schwing durch die Mitte zur anderen Seite.',
        'Lass die gegenüberliegende Ferse abheben, wenn sie möchte.',
      ],
      tips: [
        'Fang klein an und lass die Drehungen nach und nach größer werden.',
        'Ein guter Anfang für den Tag oder für einen Lauf.',
      ],
    },
  },
  stretching_session: {
    en: {
      steps: [
        'Warm up for five minutes, or stretch straight after training.',
        'Choose four to six positions for the muscles you used or that feel tight.',
        'Go into each one until it pulls clearly but pleasantly, and stay for 30 to 60 seconds.',
        'Breathe out slowly and go a little further when the muscle lets go.',
      ],
      tips: [
        'Two or three times a week is what makes you more supple, not one long evening.',
        'Before jumps and sprints, swing your legs and arms instead of holding.',
      ],
    },
    de: {
      steps: [
        'Wärm dich fünf Minuten auf oder dehn dich direkt nach dem Training.',
        'Wähl vier bis sechs Positionen für die Muskeln, die gearbeitet haben oder sich fest anfühlen.',
        'Geh in jede hinein, bis es deutlich, aber angenehm zieht, und bleib 30 bis 60 Sekunden.',
        'Atme langsam aus und geh etwas weiter, wenn der Muskel nachgibt.',
      ],
      tips: [
        'Zwei- bis dreimal pro Woche macht dich beweglicher als ein langer Abend.',
        'Schwing vor Sprüngen und Sprints Beine und Arme, statt zu halten.',
      ],
    },
  },
  foam_rolling: {
    en: {
      steps: [
        'Lay the muscle on the roller and support the rest of your weight with hands and feet.',
        'Roll slowly, about three centimetres a second, from one end of the muscle to the other.',
        'Stay on a tender spot until it eases, 20 to 30 seconds at most.',
        'Spend one to two minutes on each muscle.',
      ],
      tips: [
        'You should still be able to breathe calmly: pain makes muscles tighten.',
        'Leave out your lower back, your neck and the hollows of your knees.',
      ],
    },
    de: {
      steps: [
        'Leg den Muskel auf die Rolle und fang das übrige Gewicht mit Händen und Füßen ab.',
        'Roll langsam, etwa drei Zentimeter pro Sekunde, von einem Ende des Muskels zum anderen.',
        'Bleib auf einer empfindlichen Stelle, bis sie nachlässt, höchstens 20 bis 30 Sekunden.',
        'Nimm dir für jeden Muskel ein bis zwei Minuten.',
      ],
      tips: [
        'Du solltest ruhig weiteratmen können: Bei Schmerz spannt sich der Muskel an.',
        'Lass unteren Rücken, Hals und Kniekehlen aus.',
      ],
    },
  },
  yoga_flow: {
    en: {
      steps: [
        'Stand at the front of your mat, breathe in and raise your arms.',
        'Breathe out and fold forwards, then step back into a plank.',
        'Lower yourself, lift your chest as you breathe in and push back into downward dog as you breathe out.',
        'Stay for five breaths, walk your feet forwards and stand up again.',
      ],
      tips: [
        'Let your breath lead: if it gets short, leave out a posture.',
        'End with a few minutes on your back, even when time is short.',
      ],
    },
    de: {
      steps: [
        'Stell dich vorn auf die Matte, atme ein und heb die Arme.',
        'Atme aus und beug dich vor, dann geh zurück in die Bretthaltung.',
        'Senk dich ab, heb beim Einatmen die Brust und schieb dich beim Ausatmen in den herabschauenden Hund.',
        'Bleib fünf Atemzüge, geh mit den Füßen nach vorn und richte dich auf.',
      ],
      tips: [
        'Lass den Atem führen: Wird er kurz, lass eine Haltung aus.',
        'Beende die Übung mit ein paar Minuten auf dem Rücken, auch wenn die Zeit knapp ist.',
      ],
    },
  },
  shoulder_preparation: {
    en: {
      steps: [
        'Swing your arms in big circles, ten forwards and ten back.',
        'Pull a light band apart in front of your chest, fifteen times.',
        'Turn your forearms outwards against the band with your elbows at your sides, ten times.',
        'Hang from a bar and pull your shoulder blades down, eight times.',
      ],
      tips: [
        'The band should be so light that nothing gets tired.',
        'Five to eight minutes are enough; then start with easy climbs.',
      ],
    },
    de: {
      steps: [
        'Schwing die Arme in großen Kreisen, zehnmal nach vorn und zehnmal nach hinten.',
        'Zieh ein leichtes Band vor der Brust auseinander, fünfzehnmal.',
        'Dreh die Unterarme mit anliegenden Ellbogen gegen das Band nach außen, zehnmal.',
        'Häng dich an eine Stange und zieh die Schulterblätter nach unten, achtmal.',
      ],
      tips: [
        'Das Band sollte so leicht sein, dass nichts ermüdet.',
        'Fünf bis acht Minuten reichen, danach geht es mit leichten Routen oder Bouldern los.',
      ],
    },
  },
}
