/*
 * Supplies how-to texts for loosening, stretching, warming up and movement sessions such as yoga,
 * Pilates and tai chi, as plain data in one exported object. Each exercise key leads to an English
 * and a German version, and each version to ordered steps and a separate list of tips. Nothing is
 * computed or checked at runtime: the Guides annotation lets the compiler check the structure,
 * while the wording and the match between the languages rest on whoever edits them. Entries
 * mention one another only in prose, so no key is looked up from inside a text.
 */
import type { Guides } from './guide'

/**
 * Keys must stay unique, since the compiler rejects a repeated one and plain JavaScript would keep
 * only the last. Renaming a key breaks lookups that use the old name, whereas rewording a text
 * doesn't. Some texts lean on another entry's movement: yoga_flow and power_yoga both pass through
 * downward dog without explaining it, so keep that name recognisable in both languages. Durations
 * come from several lines together: in yin_yoga, four postures of three minutes with a minute's
 * rest after each take 16 minutes, six of five minutes take 36, before any posture is repeated for
 * the other side.
 */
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
        'Sit or stand upright and look straight ahead.',
        'Tilt your head so that one ear moves towards its shoulder.',
        'Let the other shoulder sink and breathe out.',
        'Return slowly to the middle and change sides.',
      ],
      tips: [
        'For more stretch hold on to the edge of your chair with the hand on the stretched side.',
        'Your nose keeps pointing forwards.',
      ],
    },
    de: {
      steps: [
        'Sitz oder steh aufrecht und schau geradeaus.',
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
        'Stand or sit tall with your elbows at your sides, bent at right angles, and your palms facing each other.',
        'Turn your forearms out and pull your shoulder blades together as if holding a pencil between them.',
        'Slide them down towards your back pockets and hold for five seconds.',
        'Let go completely before you repeat it.',
      ],
      tips: [
        'Your ribs stay down: the movement is in your shoulders, not in your lower back.',
        'Turn your palms up to feel it more.',
      ],
    },
    de: {
      steps: [
        'Steh oder sitz aufrecht, die Ellbogen rechtwinklig gebeugt an den Seiten, die Handflächen zueinander.',
        'Dreh die Unterarme nach außen und zieh die Schulterblätter zusammen, als würdest du einen Stift dazwischen halten.',
        'Schieb sie nach unten Richtung Gesäßtaschen und halt fünf Sekunden.',
        'Lass ganz los, bevor du es wiederholst.',
      ],
      tips: [
        'Die Rippen bleiben unten: Es bewegen sich die Schultern, nicht der untere Rücken.',
        'Dreh die Handflächen nach oben, dann spürst du es stärker.',
      ],
    },
  },
  standing_torso_rotation: {
    en: {
      steps: [
        'Stand at shoulder width with soft knees, your elbows bent at your sides and your forearms pointing ahead.',
        'Turn your chest to one side; head and arms go along, your hips stay almost still.',
        'Pause at the end, then turn back to the middle.',
        'Rest there for a moment and turn to the other side.',
      ],
      tips: ['Begin small and let the turns grow with every few repetitions.', 'A good way to start the day or a run.'],
    },
    de: {
      steps: [
        'Steh schulterbreit mit weichen Knien, die Ellbogen gebeugt an den Seiten, die Unterarme zeigen nach vorn.',
        'Dreh die Brust zu einer Seite; Kopf und Arme gehen mit, die Hüfte bleibt fast ruhig.',
        'Halt am Ende kurz an und dreh dich zur Mitte zurück.',
        'Bleib dort einen Moment und dreh dich zur anderen Seite.',
      ],
      tips: [
        'Fang klein an und lass die Drehungen nach und nach größer werden.',
        'Ein guter Anfang für den Tag oder für einen Lauf.',
      ],
    },
  },
  warm_up: {
    en: {
      steps: [
        'Walk, cycle or skip easily for three to five minutes, until you feel warm and breathe a little deeper.',
        'Circle arms, hips and ankles and swing each leg forwards and sideways, ten times each.',
        'Do the first exercise of the day with no weight, or run a few minutes slowly.',
        'Come closer to the real thing in two or three stages: more weight with fewer repetitions, or three short bursts of speed.',
      ],
      tips: [
        'It should wake you up, not tire you. If your muscles burn, you’ve done too much.',
        'A heavy first set on cold muscles is the usual mistake: the heavier the day, the more light sets come first.',
      ],
    },
    de: {
      steps: [
        'Geh, radle oder hüpf drei bis fünf Minuten locker, bis dir warm ist und du etwas tiefer atmest.',
        'Kreis Arme, Hüfte und Fußgelenke und schwing jedes Bein vor und zur Seite, je zehnmal.',
        'Mach die erste Übung des Tages ohne Gewicht oder lauf ein paar Minuten langsam.',
        'Taste dich in zwei bis drei Stufen heran: mehr Gewicht und weniger Wiederholungen oder drei kurze Steigerungen.',
      ],
      tips: [
        'Es soll dich wecken, nicht ermüden. Brennen die Muskeln, war es zu viel.',
        'Der übliche Fehler ist ein schwerer erster Satz mit kalten Muskeln: Je schwerer der Tag, desto mehr leichte Sätze davor.',
      ],
    },
  },
  downward_dog: {
    en: {
      steps: [
        'Go on all fours with your hands a little ahead of your shoulders, fingers spread.',
        'Tuck your toes under, push the floor away and send your hips up and back.',
        'Keep your knees bent until your back is long, then let your heels sink as far as they go.',
        'Let your head hang between your arms and stay for five to eight breaths.',
        'Lower your knees to the floor, rest with your forehead down and come up slowly.',
      ],
      tips: [
        'A round back is the most frequent mistake: bend your knees more and tip your pelvis forwards.',
        'If your wrists hurt, rest on your forearms. If pressure builds up in your head or eyes, come down at once.',
      ],
    },
    de: {
      steps: [
        'Geh in den Vierfüßlerstand, die Hände etwas vor den Schultern, die Finger gespreizt.',
        'Stell die Zehen auf, drück den Boden weg und schieb die Hüfte nach hinten oben.',
        'Lass die Knie gebeugt, bis der Rücken lang ist, dann lass die Fersen sinken, so weit es geht.',
        'Lass den Kopf zwischen den Armen hängen und bleib fünf bis acht Atemzüge.',
        'Setz die Knie ab, ruh dich mit der Stirn am Boden aus und komm langsam hoch.',
      ],
      tips: [
        'Der häufigste Fehler ist ein runder Rücken: Beug die Knie mehr und kipp das Becken nach vorn.',
        'Tun die Handgelenke weh, stütz dich auf die Unterarme. Steigt der Druck in Kopf oder Augen, komm sofort herunter.',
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
  yoga: {
    en: {
      steps: [
        'Sit for a minute and feel how you are today: tired calls for a quiet style, restless for a moving one.',
        'Loosen your back on all fours, five times round and hollow, then begin with easy standing postures.',
        'Go into each posture as you breathe out, and stay three to five breaths without forcing anything.',
        'Do both sides, and after every bend back a gentle bend forwards.',
        'Lie down for the last five minutes, on your side if you’re pregnant, and let your breath do what it likes.',
      ],
      tips: [
        'Stretching may pull in the muscle, never in the joint. If a knee or your lower back hurts, make the posture smaller.',
        'Leave headstand and shoulder stand to a class: your neck carries you there.',
      ],
    },
    de: {
      steps: [
        'Sitz eine Minute und spür, wie es dir heute geht: Müde braucht einen ruhigen Stil, unruhig einen bewegten.',
        'Lockere den Rücken im Vierfüßlerstand, fünfmal rund und hohl, und fang mit leichten Haltungen im Stehen an.',
        'Geh beim Ausatmen in jede Haltung und bleib drei bis fünf Atemzüge, ohne etwas zu erzwingen.',
        'Üb beide Seiten und nach jeder Rückbeuge eine sanfte Vorbeuge.',
        'Leg dich für die letzten fünf Minuten hin, schwanger auf die Seite, und lass den Atem machen, was er will.',
      ],
      tips: [
        'Ziehen darf es im Muskel, nie im Gelenk. Schmerzt ein Knie oder der untere Rücken, mach die Haltung kleiner.',
        'Kopf- und Schulterstand lernst du besser in einem Kurs: Da trägt dich der Nacken.',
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
  power_yoga: {
    en: {
      steps: [
        'Warm up with four slow sun salutations: up, fold, plank, down, chest up, back to downward dog.',
        'Move from plank towards the floor with your elbows close to your ribs and stop at elbow height.',
        'Hold the standing postures for five to eight breaths with your front knee above the ankle.',
        'Between them go through plank and downward dog again, for 30 to 45 minutes in all.',
        'Slow down for the last ten minutes and end on your back.',
      ],
      tips: [
        'Shoulders that drop below the elbows are what hurts later. Put your knees down before that happens.',
        'If you can only breathe through your mouth, rest on your knees with your forehead down until it’s calm again.',
      ],
    },
    de: {
      steps: [
        'Wärm dich mit vier langsamen Sonnengrüßen auf: hoch, vorbeugen, Brett, ablegen, Brust heben, herabschauender Hund.',
        'Senk dich aus dem Brett mit den Ellbogen nah an den Rippen und stopp auf Ellbogenhöhe.',
        'Halt die Haltungen im Stehen fünf bis acht Atemzüge, das vordere Knie über dem Fußgelenk.',
        'Geh dazwischen wieder durch Brett und herabschauenden Hund, insgesamt 30 bis 45 Minuten.',
        'Werd in den letzten zehn Minuten ruhiger und hör auf dem Rücken auf.',
      ],
      tips: [
        'Schultern, die tiefer als die Ellbogen sinken, tun später weh. Setz vorher die Knie ab.',
        'Kannst du nur noch durch den Mund atmen, ruh dich auf den Knien mit der Stirn am Boden aus, bis es wieder geht.',
      ],
    },
  },
  yin_yoga: {
    en: {
      steps: [
        'Get cushions, a blanket and a timer, and put on something warm.',
        'Go slowly into a posture, such as a forward bend while sitting, until you feel a mild pull.',
        'Put cushions under whatever is hanging in the air, let the muscles go and stay three to five minutes.',
        'Come out with the help of your hands and rest for a minute before the next one.',
        'Four to six postures make a session: forwards, hips, thighs and a gentle twist.',
      ],
      tips: [
        'People begin too deep. Two thirds of what you could do is right, since it grows over the minutes.',
        'Come out at once if something stabs, tingles or goes numb.',
      ],
    },
    de: {
      steps: [
        'Leg Kissen, Decke und Timer bereit und zieh dir etwas Warmes an.',
        'Geh langsam in eine Haltung, etwa die Vorbeuge im Sitzen, bis es leicht zieht.',
        'Schieb Kissen unter alles, was in der Luft hängt, lass die Muskeln los und bleib drei bis fünf Minuten.',
        'Komm mit Hilfe der Hände heraus und ruh dich vor der nächsten Haltung eine Minute aus.',
        'Vier bis sechs Haltungen reichen: nach vorn, für die Hüfte, für die Oberschenkel und eine sanfte Drehung.',
      ],
      tips: [
        'Die meisten fangen zu tief an. Zwei Drittel von dem, was ginge, sind richtig, denn mit den Minuten wird es mehr.',
        'Komm sofort heraus, wenn es sticht, kribbelt oder taub wird.',
      ],
    },
  },
  pilates_session: {
    en: {
      steps: [
        'Lie on your back with bent knees and let your lower back keep its small natural hollow.',
        'Breathe out, draw your lower belly in gently and keep about a third of that tension.',
        'Begin small: lift one foot at a time off the floor and put it back, without your pelvis tipping.',
        'Go on to bridges, side-lying leg lifts and curl-ups, eight to ten slow repetitions each.',
        'Breathe out on the effort, and end after 20 to 40 minutes with a few stretches.',
      ],
      tips: [
        'If your lower back lifts off, your legs are too far away: bend your knees more or keep one foot on the floor.',
        'In curl-ups hold your head in your hands, so that your belly works and not your neck. Pregnant? Leave them out and don’t lie on your back for long.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit gebeugten Knien auf den Rücken und lass dem unteren Rücken seine kleine natürliche Wölbung.',
        'Atme aus, zieh den Unterbauch sanft nach innen und behalt etwa ein Drittel dieser Spannung.',
        'Fang klein an: Heb abwechselnd einen Fuß vom Boden und setz ihn wieder ab, ohne dass das Becken kippt.',
        'Mach mit Schulterbrücke, Beinheben in Seitlage und Aufrollen weiter, je acht bis zehn langsame Wiederholungen.',
        'Atme bei der Anstrengung aus und hör nach 20 bis 40 Minuten mit etwas Dehnen auf.',
      ],
      tips: [
        'Wölbt sich der untere Rücken hoch, sind die Beine zu weit weg: Beug die Knie mehr oder lass einen Fuß am Boden.',
        'Halt beim Aufrollen den Kopf in den Händen, dann arbeitet der Bauch und nicht der Nacken. Schwanger? Lass es weg und lieg nicht lange auf dem Rücken.',
      ],
    },
  },
  tai_chi: {
    en: {
      steps: [
        'Stand at shoulder width with soft knees, as if you were about to sit on a high stool.',
        'Let your arms float up to shoulder height as you breathe in, and sink as you breathe out.',
        'Put all your weight on one leg, set the other heel down empty, and only then shift your weight forwards.',
        'Turn from the waist and let your arms follow, always at the same slow pace.',
        'Repeat one short form for ten to twenty minutes, then stand still for a few breaths.',
      ],
      tips: [
        'Your knee points where your toes point. If it falls inwards, turn your whole foot and not only your leg.',
        'Unsure on your feet? Stay close to a wall or table and take smaller steps.',
      ],
    },
    de: {
      steps: [
        'Steh schulterbreit mit weichen Knien, als wolltest du dich auf einen hohen Hocker setzen.',
        'Lass die Arme beim Einatmen auf Schulterhöhe schweben und beim Ausatmen sinken.',
        'Nimm das ganze Gewicht auf ein Bein, setz die andere Ferse leer auf und verlagere es erst dann nach vorn.',
        'Dreh dich aus der Taille, die Arme folgen, immer im selben langsamen Tempo.',
        'Wiederhol eine kurze Form zehn bis zwanzig Minuten und bleib dann ein paar Atemzüge still stehen.',
      ],
      tips: [
        'Das Knie zeigt dorthin, wo die Zehen hinzeigen. Fällt es nach innen, dreh den ganzen Fuß und nicht nur das Bein.',
        'Stehst du unsicher? Bleib nah an einer Wand oder einem Tisch und mach kleinere Schritte.',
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
