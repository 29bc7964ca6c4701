import type { Guides } from './guide'

export const trunkGuides: Guides = {
  crunch: {
    en: {
      steps: [
        'Lie on your back with your feet flat and your fingertips at your temples.',
        'Press your lower back gently into the floor.',
        'Breathe out and roll your head and shoulder blades up.',
        'Hold for a second and roll down without dropping.',
      ],
      tips: [
        'Your elbows stay wide: hands that pull strain the neck.',
        'The movement is short. Higher isn’t better, slower is.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, die Füße stehen flach, die Fingerspitzen sind an den Schläfen.',
        'Drück den unteren Rücken sanft in den Boden.',
        'Atme aus und roll Kopf und Schulterblätter hoch.',
        'Halt eine Sekunde und roll dich ab, ohne dich fallen zu lassen.',
      ],
      tips: [
        'Die Ellbogen bleiben weit: Ziehende Hände belasten den Nacken.',
        'Der Weg ist kurz. Höher ist nicht besser, langsamer schon.',
      ],
    },
  },
  sit_up: {
    en: {
      steps: [
        'Lie down with your knees bent and your arms crossed on your chest.',
        'Tuck your chin and roll up, one vertebra after the other.',
        'Sit up until your chest is close to your thighs.',
        'Roll back down just as slowly.',
      ],
      tips: [
        'Leave your feet free if you can: fixed feet hand the work to your hip flexors.',
        'If your back complains, crunches and dead bugs do the same without strain.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit gebeugten Knien hin, die Arme sind vor der Brust gekreuzt.',
        'Zieh das Kinn ein und roll dich Wirbel für Wirbel hoch.',
        'Komm hoch, bis die Brust nah an den Oberschenkeln ist.',
        'Roll dich genauso langsam ab.',
      ],
      tips: [
        'Lass die Füße möglichst frei: Fixiert arbeiten vor allem die Hüftbeuger.',
        'Meldet sich der Rücken, leisten Crunches und Dead Bugs dasselbe ohne Belastung.',
      ],
    },
  },
  bicycle_crunch: {
    en: {
      steps: [
        'Lie on your back, lift your shoulder blades and bring your knees over your hips.',
        'Stretch one leg away and turn your chest towards the other knee.',
        'Change sides without putting your shoulders down.',
        'Take about two seconds for each side.',
      ],
      tips: ['Turn your ribs and not just your elbow.', 'Stretch the leg higher if your lower back lifts.'],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, heb die Schulterblätter und bring die Knie über die Hüfte.',
        'Streck ein Bein weg und dreh die Brust zum anderen Knie.',
        'Wechsle die Seite, ohne die Schultern abzulegen.',
        'Nimm dir für jede Seite etwa zwei Sekunden.',
      ],
      tips: ['Dreh die Rippen und nicht nur den Ellbogen.', 'Streck das Bein höher, wenn der untere Rücken abhebt.'],
    },
  },
  russian_twist_bodyweight: {
    en: {
      steps: [
        'Sit with bent knees and lean back until your belly tightens.',
        'Fold your hands in front of your chest and keep your back long.',
        'Turn your shoulders to one side, then to the other.',
        'Breathe out at each turn.',
      ],
      tips: [
        'Heels on the floor first; lift them when twenty are calm.',
        'Your knees stay in the middle: only the trunk turns.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit gebeugten Knien hin und lehn dich zurück, bis der Bauch sich anspannt.',
        'Falte die Hände vor der Brust und halt den Rücken lang.',
        'Dreh die Schultern zur einen, dann zur anderen Seite.',
        'Atme bei jeder Drehung aus.',
      ],
      tips: [
        'Zuerst bleiben die Fersen am Boden. Heb sie an, wenn zwanzig ruhig gehen.',
        'Die Knie bleiben in der Mitte: Nur der Rumpf dreht sich.',
      ],
    },
  },
  cable_crunch: {
    en: {
      steps: [
        'Kneel in front of the high pulley and hold the rope beside your ears.',
        'Hinge forwards slightly and keep your hips at that height.',
        'Breathe out and curl your elbows towards your thighs.',
        'Unroll slowly until your belly is long again.',
      ],
      tips: [
        'Sitting down onto your heels turns it into a hip exercise.',
        'Raise the weight like in any other lift: abs grow with load, too.',
      ],
    },
    de: {
      steps: [
        'Knie dich vor die obere Umlenkrolle und halt das Seil neben den Ohren.',
        'Beug dich leicht vor, die Hüfte bleibt auf dieser Höhe.',
        'Atme aus und roll die Ellbogen zu den Oberschenkeln.',
        'Roll dich langsam auf, bis der Bauch wieder lang ist.',
      ],
      tips: [
        'Setzt du dich auf die Fersen, wird es eine Hüftübung.',
        'Steigere das Gewicht wie bei anderen Übungen: Auch Bauchmuskeln wachsen mit der Last.',
      ],
    },
  },
  lying_leg_raise: {
    en: {
      steps: [
        'Lie on your back with your hands beside or under your hips.',
        'Press your lower back down and lift your legs until they point to the ceiling.',
        'Lower them slowly with your back still on the floor.',
        'Turn round the moment it wants to lift.',
      ],
      tips: ['Bend your knees to shorten the lever.', 'Lift your hips a little at the top to end with the abs.'],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, die Hände liegen neben oder unter der Hüfte.',
        'Drück den unteren Rücken nach unten und heb die Beine, bis sie zur Decke zeigen.',
        'Senk sie langsam, der Rücken bleibt am Boden.',
        'Dreh um, sobald er abheben will.',
      ],
      tips: [
        'Beug die Knie, um den Hebel zu verkürzen.',
        'Heb oben die Hüfte etwas an, dann endet die Bewegung im Bauch.',
      ],
    },
  },
  hanging_knee_raise: {
    en: {
      steps: [
        'Hang from the bar with active shoulders and wait until you’re still.',
        'Tilt your pelvis and pull your knees towards your chest.',
        'Hold for a second with your lower back rounded.',
        'Lower your legs slowly so that no swing begins.',
      ],
      tips: [
        'Forearm loops help if your grip gives out first.',
        'Knees to hip height is only the beginning: the last part is what trains the abs.',
      ],
    },
    de: {
      steps: [
        'Häng mit aktiven Schultern an der Stange und warte, bis du ruhig bist.',
        'Kipp das Becken und zieh die Knie zur Brust.',
        'Halt eine Sekunde, der untere Rücken ist rund.',
        'Senk die Beine langsam, damit kein Schwung entsteht.',
      ],
      tips: [
        'Armschlaufen helfen, wenn der Griff zuerst aufgibt.',
        'Knie auf Hüfthöhe sind erst der Anfang: Das letzte Stück trainiert den Bauch.',
      ],
    },
  },
  hanging_leg_raise: {
    en: {
      steps: [
        'Hang with straight arms, shoulders pulled down and legs together.',
        'Raise your straight legs to hip height or higher.',
        'Roll your pelvis up at the end.',
        'Lower them over two seconds and stop the swing before the next one.',
      ],
      tips: [
        'Lift bent knees and lower straight legs as a step in between.',
        'Push the bar slightly down and forwards to steady your trunk.',
      ],
    },
    de: {
      steps: [
        'Häng mit gestreckten Armen, Schultern unten, Beine zusammen.',
        'Heb die gestreckten Beine auf Hüfthöhe oder höher.',
        'Roll am Ende das Becken ein.',
        'Senk sie über zwei Sekunden und stopp den Schwung vor der nächsten.',
      ],
      tips: [
        'Als Zwischenschritt heb gebeugte Knie und senk gestreckte Beine.',
        'Drück die Stange leicht nach unten und vorn, das beruhigt den Rumpf.',
      ],
    },
  },
  bench_leg_pull_in: {
    en: {
      steps: [
        'Sit across the end of a bench, hold the edge behind you and lean back.',
        'Stretch your legs out just above the floor.',
        'Pull your knees to your chest and lean forwards to meet them.',
        'Stretch out again without resting your feet.',
      ],
      tips: ['Use your hands for balance only.', 'Hold a light dumbbell between your feet once twenty are easy.'],
    },
    de: {
      steps: [
        'Setz dich auf das Ende einer Bank, halt dich hinter dir an der Kante und lehn dich zurück.',
        'Streck die Beine knapp über dem Boden aus.',
        'Zieh die Knie zur Brust und komm ihnen mit dem Oberkörper entgegen.',
        'Streck dich wieder aus, ohne die Füße abzulegen.',
      ],
      tips: [
        'Die Hände sind nur für das Gleichgewicht da.',
        'Klemm eine leichte Hantel zwischen die Füße, wenn zwanzig leicht gehen.',
      ],
    },
  },
  stability_ball_knee_tuck: {
    en: {
      steps: [
        'Lie over the ball and walk your hands forwards until your shins rest on it.',
        'Hold a straight line from head to ankles.',
        'Draw your knees to your chest and let the ball roll under your feet.',
        'Push it back slowly and stop before your hips sag.',
      ],
      tips: [
        'With the ball under your thighs it’s much easier.',
        'Your shoulders stay over your hands the whole time.',
      ],
    },
    de: {
      steps: [
        'Leg dich über den Ball und geh mit den Händen nach vorn, bis die Schienbeine darauf liegen.',
        'Halt eine gerade Linie vom Kopf bis zu den Knöcheln.',
        'Zieh die Knie zur Brust und lass den Ball unter die Füße rollen.',
        'Schieb ihn langsam zurück und stopp, bevor die Hüfte durchhängt.',
      ],
      tips: [
        'Mit dem Ball unter den Oberschenkeln ist es viel leichter.',
        'Die Schultern bleiben die ganze Zeit über den Händen.',
      ],
    },
  },
  ab_wheel_rollout: {
    en: {
      steps: [
        'Kneel on a mat with the wheel below your shoulders.',
        'Round your back slightly and tighten your glutes.',
        'Roll forwards, hips and arms together.',
        'Pull the wheel back with your belly before your lower back gives way.',
      ],
      tips: [
        'Roll towards a wall: it stops you at a distance you can manage.',
        'Five good ones are a full set in the beginning.',
      ],
    },
    de: {
      steps: [
        'Knie dich auf eine Matte, das Rad steht unter den Schultern.',
        'Mach den Rücken leicht rund und spann das Gesäß an.',
        'Roll nach vorn, Hüfte und Arme bewegen sich gemeinsam.',
        'Zieh das Rad mit dem Bauch zurück, bevor der untere Rücken nachgibt.',
      ],
      tips: [
        'Roll auf eine Wand zu: Sie stoppt dich an einer Stelle, die du schaffst.',
        'Fünf gute sind am Anfang ein ganzer Satz.',
      ],
    },
  },
  plank: {
    en: {
      steps: [
        'Rest on your forearms, elbows under your shoulders, and put your toes on the floor.',
        'Lift your hips until head, back and heels are in line.',
        'Tilt your pelvis back a little and squeeze your glutes.',
        'Hold and keep breathing.',
      ],
      tips: [
        'On your hands with straight arms, as the figure does it, it’s a little easier and just as good to begin with.',
        'Thirty tense seconds beat two minutes of hanging about.',
      ],
    },
    de: {
      steps: [
        'Stütz dich auf die Unterarme, Ellbogen unter den Schultern, und stell die Zehen auf.',
        'Heb die Hüfte, bis Kopf, Rücken und Fersen eine Linie bilden.',
        'Kipp das Becken etwas nach hinten und spann das Gesäß an.',
        'Halt und atme weiter.',
      ],
      tips: [
        'Auf den Händen mit gestreckten Armen, wie es die Figur zeigt, ist es etwas leichter und für den Anfang genauso gut.',
        'Dreißig Sekunden mit voller Spannung schlagen zwei Minuten Durchhängen.',
      ],
    },
  },
  side_plank: {
    en: {
      steps: [
        'Lie on your side with your elbow under your shoulder and your feet stacked.',
        'Raise your hips until your body is straight.',
        'Put your free hand on your hip or stretch it up.',
        'Hold, lower yourself slowly and change sides.',
      ],
      tips: [
        'Push the floor away, so you don’t sink into your shoulder.',
        'One foot in front of the other gives you more balance.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf die Seite, der Ellbogen ist unter der Schulter, die Füße liegen aufeinander.',
        'Heb die Hüfte, bis der Körper gerade ist.',
        'Leg die freie Hand an die Hüfte oder streck sie nach oben.',
        'Halt, senk dich langsam ab und wechsle die Seite.',
      ],
      tips: [
        'Drück den Boden weg, damit du nicht in die Schulter sinkst.',
        'Ein Fuß vor dem anderen gibt mehr Gleichgewicht.',
      ],
    },
  },
  hollow_hold: {
    en: {
      steps: [
        'Lie on your back and press your lower back into the floor.',
        'Lift your head and shoulders and reach your arms past your ears.',
        'Stretch your legs and let them hover.',
        'Hold as low as you can without losing contact with the floor.',
      ],
      tips: [
        'Arms beside your body or bent knees make it easier at once.',
        'Slide a hand under your back: if it fits, raise your legs.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken und drück den unteren Rücken in den Boden.',
        'Heb Kopf und Schultern und streck die Arme an den Ohren vorbei.',
        'Streck die Beine und lass sie schweben.',
        'Halt sie so tief, wie der Rücken am Boden bleibt.',
      ],
      tips: [
        'Arme neben dem Körper oder gebeugte Knie machen es sofort leichter.',
        'Schieb eine Hand unter den Rücken: Passt sie hinein, heb die Beine höher.',
      ],
    },
  },
  dead_bug: {
    en: {
      steps: [
        'Lie on your back, arms to the ceiling, hips and knees bent at right angles.',
        'Breathe out and press your lower back down.',
        'Lower one arm behind you and the opposite leg forwards.',
        'Bring both back and change sides.',
      ],
      tips: [
        'Breathe out fully each time: it sets the tension for you.',
        'Tap the floor with a bent leg if the stretched one pulls your back up.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, Arme zur Decke, Hüfte und Knie im rechten Winkel.',
        'Atme aus und drück den unteren Rücken nach unten.',
        'Senk einen Arm nach hinten und das gegenüberliegende Bein nach vorn.',
        'Hol beide zurück und wechsle die Seite.',
      ],
      tips: [
        'Atme jedes Mal ganz aus: Das stellt die Spannung von selbst her.',
        'Tipp den Boden mit gebeugtem Bein an, wenn das gestreckte den Rücken hochzieht.',
      ],
    },
  },
  bird_dog: {
    en: {
      steps: [
        'Kneel on all fours with a flat back.',
        'Slide one foot back and the opposite hand forwards.',
        'Lift both until they are level with your back and hold for three seconds.',
        'Bring them in slowly and change sides.',
      ],
      tips: [
        'Imagine a cup of tea on your lower back.',
        'Length matters more than height: reach with heel and fingertips.',
      ],
    },
    de: {
      steps: [
        'Geh mit geradem Rücken in den Vierfüßlerstand.',
        'Schieb einen Fuß nach hinten und die gegenüberliegende Hand nach vorn.',
        'Heb beide auf Rückenhöhe und halt drei Sekunden.',
        'Hol sie langsam zurück und wechsle die Seite.',
      ],
      tips: [
        'Stell dir eine Tasse Tee auf dem unteren Rücken vor.',
        'Länge zählt mehr als Höhe: Streck dich über Ferse und Fingerspitzen.',
      ],
    },
  },
}
