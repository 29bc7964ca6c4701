/*
 * Holds how-to texts for meditation and breathing exercises as one constant lookup object, with no
 * functions and no work done beyond building it on load. A lookup goes from exercise key to
 * language, en or de, and from there to two lists: steps, which are to be carried out in order,
 * and tips, which add corrections, easier variants and reasons to stop. The shape comes from
 * Guides, imported as a type only, so this import leaves nothing behind at runtime. Every importer
 * gets the same object, so a change made to it by one would be seen by the others.
 */
import type { Guides } from './guide'

/**
 * Order matters inside steps, because later lines build on earlier ones. Both languages keep the
 * same number of steps and tips in each entry, so edit them in pairs, above all the warnings about
 * dizziness, water and driving. Numbers within an entry depend on each other: in
 * four_seven_eight_breathing a round is 4 + 7 + 8 = 19 counts, so six rounds are 114 counts, about
 * two minutes at one count a second. Change the counts and the rounds or minutes must follow.
 * Apostrophes in the texts are typographic, as a straight one would end the single-quoted string.
 */
export const mindfulnessGuides: Guides = {
  meditation_session: {
    en: {
      steps: [
        'Set a timer for five to ten minutes, so that you needn’t look at the clock.',
        'Sit upright on a chair or cushion with your hands in your lap, and close your eyes or lower your gaze.',
        'Take three slower breaths, then let your breath come and go as it likes.',
        'When you notice that you’re following a thought, let it go and feel your body sitting there.',
        'When the timer rings, open your eyes and stretch before you stand up.',
      ],
      tips: [
        'Thoughts are no failure: noticing them is the exercise.',
        'If sitting still makes you more and more uneasy, open your eyes, look round the room and stop for today.',
      ],
    },
    de: {
      steps: [
        'Stell einen Timer auf fünf bis zehn Minuten, dann musst du nicht auf die Uhr schauen.',
        'Setz dich aufrecht auf einen Stuhl oder ein Kissen, leg die Hände in den Schoß und schließ oder senk die Augen.',
        'Atme dreimal langsamer, dann lass den Atem kommen und gehen, wie er mag.',
        'Merkst du, dass du einem Gedanken folgst, lass ihn ziehen und spür, wie dein Körper dasitzt.',
        'Wenn der Timer klingelt, öffne die Augen und streck dich, bevor du aufstehst.',
      ],
      tips: [
        'Gedanken sind kein Fehler: Sie zu bemerken ist die Übung.',
        'Wirst du beim Stillsitzen immer unruhiger, öffne die Augen, schau dich im Raum um und lass es für heute gut sein.',
      ],
    },
  },
  guided_meditation: {
    en: {
      steps: [
        'Choose a recording of five to fifteen minutes and silence your phone’s messages.',
        'Sit or lie down, loosen what’s tight and set the volume so low that you have to listen a little.',
        'Do what the voice suggests, and leave out whatever doesn’t suit you.',
        'If you’ve missed a few sentences, join in again at the next one.',
        'Stay as you are for a moment after the last word, then get up slowly.',
      ],
      tips: [
        'Always falling asleep? Sit instead of lying down, or keep it for the evening.',
        'Never listen at the wheel or on a bike.',
      ],
    },
    de: {
      steps: [
        'Such dir eine Aufnahme von fünf bis fünfzehn Minuten aus und stell die Mitteilungen am Handy stumm.',
        'Setz oder leg dich hin, lockere, was drückt, und stell den Ton so leise, dass du ein wenig hinhören musst.',
        'Mach, was die Stimme vorschlägt, und lass weg, was dir nicht guttut.',
        'Hast du ein paar Sätze verpasst, steig beim nächsten wieder ein.',
        'Bleib nach dem letzten Wort noch kurz so und steh dann langsam auf.',
      ],
      tips: [
        'Du schläfst immer ein? Setz dich hin, statt zu liegen, oder heb es dir für den Abend auf.',
        'Hör nie am Steuer oder auf dem Rad zu.',
      ],
    },
  },
  breath_awareness_meditation: {
    en: {
      steps: [
        'Sit upright with relaxed shoulders and set a timer for five to ten minutes.',
        'Find the place where you feel your breath best: nostrils, chest or belly.',
        'Stay with that place for the whole breath in, the whole breath out and the small pause after it.',
        'If your mind has wandered, return with the next breath in.',
      ],
      tips: [
        'Don’t steer your breath. If it feels forced, listen to the room for a minute and come back.',
        'If you keep drifting off, count the breaths out from one to ten and begin again.',
      ],
    },
    de: {
      steps: [
        'Setz dich aufrecht mit lockeren Schultern hin und stell einen Timer auf fünf bis zehn Minuten.',
        'Such die Stelle, an der du den Atem am besten spürst: Nase, Brust oder Bauch.',
        'Bleib dort, das ganze Einatmen lang, das ganze Ausatmen lang und in der kleinen Pause danach.',
        'Sind die Gedanken abgeschweift, komm mit dem nächsten Einatmen zurück.',
      ],
      tips: [
        'Lenk den Atem nicht. Fühlt er sich gezwungen an, hör eine Minute den Geräuschen im Raum zu und komm dann zurück.',
        'Driftest du ständig weg, zähl die Ausatmer von eins bis zehn und fang wieder vorn an.',
      ],
    },
  },
  body_scan_meditation: {
    en: {
      steps: [
        'Lie on your back with your legs apart and your arms beside you, and cover yourself if you get cold easily.',
        'Begin with the toes of one foot: warm, cold, tingling or nothing at all, everything counts.',
        'Move on slowly, two or three breaths for each place: foot, lower leg, thigh, then the other leg.',
        'Go on through pelvis, belly, chest, back, hands, arms, shoulders and neck up to the top of your head.',
        'Feel the whole body for a few breaths, move fingers and toes, roll on to your side and sit up.',
      ],
      tips: [
        'It takes ten to twenty minutes. With less time do only legs and back rather than rushing through.',
        'If a place hurts or upsets you, go on to one that feels neutral, or open your eyes and stop.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, die Beine etwas auseinander, die Arme neben dir, und deck dich zu, wenn du schnell frierst.',
        'Fang bei den Zehen eines Fußes an: warm, kalt, ein Kribbeln oder gar nichts, alles zählt.',
        'Wandere langsam weiter, zwei bis drei Atemzüge je Stelle: Fuß, Unterschenkel, Oberschenkel, dann das andere Bein.',
        'Weiter geht es durch Becken, Bauch, Brust, Rücken, Hände, Arme, Schultern und Hals bis zum Scheitel.',
        'Spür ein paar Atemzüge lang den ganzen Körper, beweg Finger und Zehen, roll dich auf die Seite und setz dich auf.',
      ],
      tips: [
        'Das dauert zehn bis zwanzig Minuten. Hast du weniger Zeit, nimm nur Beine und Rücken, statt zu hetzen.',
        'Tut eine Stelle weh oder wühlt sie dich auf, geh zu einer, die sich neutral anfühlt, oder öffne die Augen und hör auf.',
      ],
    },
  },
  loving_kindness_meditation: {
    en: {
      steps: [
        'Sit comfortably, and lay a hand on your chest if you like.',
        'Say silently to yourself: may I be safe, may I be well, may I live with ease. Repeat it for two minutes.',
        'Picture someone you’re fond of and say the same sentences to them.',
        'Then take someone you hardly know, perhaps from the bakery or the bus.',
        'End with everyone at once and three quiet breaths.',
      ],
      tips: [
        'You needn’t feel anything. Warmth comes with practice, or some other day.',
        'If it’s hard to begin with yourself, begin with a child or an animal. Leave people who hurt you out of it.',
      ],
    },
    de: {
      steps: [
        'Setz dich bequem hin und leg, wenn du magst, eine Hand auf die Brust.',
        'Sag dir im Stillen: Möge ich sicher sein, möge es mir gut gehen, möge ich leicht leben. Wiederhol es zwei Minuten.',
        'Stell dir jemanden vor, den du gernhast, und sag ihm dieselben Sätze.',
        'Nimm dann jemanden, den du kaum kennst, vielleicht vom Bäcker oder aus dem Bus.',
        'Schließ mit allen zusammen und drei ruhigen Atemzügen.',
      ],
      tips: [
        'Du musst nichts dabei fühlen. Die Wärme kommt mit der Übung oder an einem anderen Tag.',
        'Fällt es dir schwer, bei dir anzufangen, fang mit einem Kind oder einem Tier an. Wer dich verletzt hat, bleibt draußen.',
      ],
    },
  },
  mantra_meditation: {
    en: {
      steps: [
        'Choose one word or short phrase that you like the sound of, and keep it for the whole session.',
        'Sit upright, close your eyes and breathe a few times without the word.',
        'Say it silently, at first once with every breath out, then as often as it comes by itself.',
        'When you notice that it’s gone, begin again without hurry.',
        'Stop saying it after ten to fifteen minutes and sit for one more before you get up.',
      ],
      tips: [
        'Don’t hammer it out: let the word become quieter, until it’s almost only a thought.',
        'Choose something calm. “Don’t be afraid” keeps the fear in mind, “here” doesn’t.',
      ],
    },
    de: {
      steps: [
        'Such dir ein Wort oder einen kurzen Satz, dessen Klang du magst, und bleib die ganze Zeit dabei.',
        'Setz dich aufrecht hin, schließ die Augen und atme ein paarmal ohne das Wort.',
        'Sag es im Stillen, erst einmal je Ausatmen, dann so oft, wie es von selbst kommt.',
        'Merkst du, dass es weg ist, fang ohne Eile wieder an.',
        'Hör nach zehn bis fünfzehn Minuten damit auf und bleib noch eine Minute sitzen.',
      ],
      tips: [
        'Hämmere es nicht: Lass das Wort leiser werden, bis es fast nur noch ein Gedanke ist.',
        'Nimm etwas Ruhiges. „Keine Angst“ hält die Angst im Kopf, „hier“ nicht.',
      ],
    },
  },
  walking_meditation: {
    en: {
      steps: [
        'Choose ten to twenty level paces without traffic, indoors or out, barefoot if the floor allows it.',
        'Stand for a moment and feel both soles.',
        'Lift one foot, move it forwards and set it down from heel to toes, before the other one leaves the ground.',
        'At the end stop, breathe once, turn round and walk back.',
        'Go on for ten minutes. When your thoughts run ahead, return to the foot that’s moving.',
      ],
      tips: [
        'Let your gaze rest a few metres ahead: looking down at your feet makes you sway.',
        'If you wobble, take shorter steps or walk beside a wall.',
      ],
    },
    de: {
      steps: [
        'Such dir zehn bis zwanzig ebene Schritte ohne Verkehr, drinnen oder draußen, barfuß, wenn der Boden es zulässt.',
        'Steh einen Moment still und spür beide Sohlen.',
        'Heb einen Fuß, führ ihn nach vorn und setz ihn von der Ferse zu den Zehen auf, erst dann löst sich der andere.',
        'Bleib am Ende stehen, atme einmal durch, dreh dich um und geh zurück.',
        'Mach zehn Minuten so weiter. Laufen die Gedanken voraus, komm zu dem Fuß zurück, der sich gerade bewegt.',
      ],
      tips: [
        'Lass den Blick ein paar Meter voraus ruhen: Wer auf die Füße schaut, schwankt.',
        'Wackelst du, mach kürzere Schritte oder geh an einer Wand entlang.',
      ],
    },
  },
  open_monitoring_meditation: {
    en: {
      steps: [
        'Sit upright, eyes half open, and follow your breath for two or three minutes until you’ve settled.',
        'Then let go of the breath and notice whatever comes by itself: a sound, an itch, a thought, a mood.',
        'Name it silently in one word, such as hearing, itching or planning, and wait for the next thing.',
        'After ten to fifteen minutes return to your breath for a moment and finish.',
      ],
      tips: [
        'You’ll get caught up in a thought again and again. Naming it is how you get out, and back to your breath if not.',
        'Practise breath awareness first. If hard memories come up, open your eyes, feel your feet and stop.',
      ],
    },
    de: {
      steps: [
        'Setz dich aufrecht hin, die Augen halb offen, und folg zwei bis drei Minuten dem Atem, bis du angekommen bist.',
        'Lass dann den Atem los und bemerk, was von selbst kommt: ein Geräusch, ein Jucken, ein Gedanke, eine Stimmung.',
        'Benenn es still mit einem Wort, etwa Hören, Jucken oder Planen, und warte auf das Nächste.',
        'Kehr nach zehn bis fünfzehn Minuten kurz zum Atem zurück und hör auf.',
      ],
      tips: [
        'Du wirst immer wieder an einem Gedanken hängen bleiben. Benenn ihn, und wenn das nicht reicht, geh zurück zum Atem.',
        'Üb zuerst die Atemmeditation. Kommen schwere Erinnerungen hoch, öffne die Augen, spür die Füße und hör auf.',
      ],
    },
  },
  breathwork_session: {
    en: {
      steps: [
        'Sit or lie somewhere you can’t fall, and loosen your belt.',
        'Choose a pattern. If you have none, breathe in through your nose for four counts and out for six.',
        'Keep the breaths soft and quiet for three to ten minutes.',
        'Then stop counting, breathe as usual for a minute and only then stand up.',
      ],
      tips: [
        'If you get dizzy, tingly or short of air, stop the pattern and breathe normally.',
        'Never in water or at the wheel: fast breathing and holding your breath can make you pass out without warning.',
        'If you’re pregnant or have epilepsy or trouble with heart, lungs or blood pressure, leave out both.',
      ],
    },
    de: {
      steps: [
        'Setz oder leg dich dorthin, wo du nicht fallen kannst, und lockere den Gürtel.',
        'Such dir ein Muster aus. Hast du keins, atme durch die Nase ein und zähl bis vier, dann aus und zähl bis sechs.',
        'Atme drei bis zehn Minuten so weiter, weich und leise.',
        'Hör dann auf zu zählen, atme eine Minute wie sonst auch und steh erst danach auf.',
      ],
      tips: [
        'Wird dir schwindlig, kribbelt es oder fehlt dir Luft, brich das Muster ab und atme normal.',
        'Nie im Wasser oder am Steuer: Schnelles Atmen und Luftanhalten können dich ohne Vorwarnung ohnmächtig machen.',
        'Lass beides weg, wenn du schwanger bist, Epilepsie hast oder Herz, Lunge oder Blutdruck Probleme machen.',
      ],
    },
  },
  diaphragmatic_breathing: {
    en: {
      steps: [
        'Lie on your back with bent knees, one hand on your belly and one on your chest.',
        'Breathe in through your nose for about four seconds and let your belly lift the lower hand.',
        'Breathe out for about six seconds and let the hand sink by itself.',
        'Continue for five minutes. Later do the same sitting, then standing.',
      ],
      tips: [
        'Don’t push your belly out with your muscles: it rises because air flows in.',
        'If you get dizzy you’re breathing too deeply. Take smaller breaths or have a break, and don’t practise in water or at the wheel.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit gebeugten Knien auf den Rücken, eine Hand auf dem Bauch, eine auf der Brust.',
        'Atme etwa vier Sekunden durch die Nase ein und lass den Bauch die untere Hand heben.',
        'Atme etwa sechs Sekunden aus und lass die Hand von selbst sinken.',
        'Mach fünf Minuten so weiter. Später geht es auch im Sitzen, dann im Stehen.',
      ],
      tips: [
        'Drück den Bauch nicht mit den Muskeln heraus: Er hebt sich, weil Luft einströmt.',
        'Wird dir schwindlig, atmest du zu tief. Atme flacher oder mach eine Pause, und üb nicht im Wasser oder am Steuer.',
      ],
    },
  },
  coherent_breathing: {
    en: {
      steps: [
        'Sit or lie comfortably and breathe out once completely.',
        'Breathe in through your nose for five to six seconds, as softly as if you were smelling something.',
        'Breathe out for just as long and go straight into the next breath.',
        'Stay with it for five to ten minutes, then let your breath run free.',
      ],
      tips: [
        'Slow doesn’t mean deep. If you feel you need air, begin with four seconds each way.',
        'Stop when you get dizzy, and never practise in water or at the wheel: it can make you drowsy.',
      ],
    },
    de: {
      steps: [
        'Setz oder leg dich bequem hin und atme einmal ganz aus.',
        'Atme fünf bis sechs Sekunden durch die Nase ein, so sanft, als würdest du an etwas riechen.',
        'Atme genauso lange aus und geh ohne Pause in den nächsten Atemzug.',
        'Bleib fünf bis zehn Minuten dabei und lass den Atem dann wieder frei.',
      ],
      tips: [
        'Langsam heißt nicht tief. Hast du das Gefühl, dass Luft fehlt, fang mit vier Sekunden an.',
        'Hör auf, wenn dir schwindlig wird, und üb nie im Wasser oder am Steuer: Es kann schläfrig machen.',
      ],
    },
  },
  box_breathing: {
    en: {
      steps: [
        'Sit upright with your feet on the floor and breathe out.',
        'Breathe in through your nose and count to four.',
        'Hold for four with a loose throat and relaxed shoulders.',
        'Breathe out for four, and wait for four before the next breath in.',
        'Repeat it for two to five minutes.',
      ],
      tips: [
        'If you have to gasp after the pause, count only to three.',
        'Stop when you get dizzy, and never practise in water or at the wheel.',
        'If you’re pregnant or have trouble with heart, lungs or blood pressure, leave out the pauses.',
      ],
    },
    de: {
      steps: [
        'Setz dich aufrecht hin, die Füße am Boden, und atme aus.',
        'Atme durch die Nase ein und zähl dabei bis vier.',
        'Halt den Atem und zähl wieder bis vier, die Kehle locker, die Schultern weich.',
        'Atme aus und zähl bis vier, dann warte und zähl noch einmal bis vier.',
        'Wiederhol das zwei bis fünf Minuten.',
      ],
      tips: [
        'Musst du nach der Pause nach Luft schnappen, zähl nur bis drei.',
        'Hör auf, wenn dir schwindlig wird, und üb nie im Wasser oder am Steuer.',
        'Lass die Pausen weg, wenn du schwanger bist oder Herz, Lunge oder Blutdruck Probleme machen.',
      ],
    },
  },
  four_seven_eight_breathing: {
    en: {
      steps: [
        'Sit with your back supported or lie in bed, and breathe out completely through your mouth.',
        'Close your mouth and breathe in quietly through your nose while you count to four.',
        'Hold your breath for seven counts without pressing.',
        'Breathe out through your mouth for eight counts, with a soft sound.',
        'Go on for about two minutes, which is six rounds, then breathe as usual.',
      ],
      tips: [
        'If seven is too long, count faster. The proportion matters, not the seconds.',
        'Stop when you get dizzy, and never practise in water or at the wheel.',
        'If you’re pregnant or have trouble with heart, lungs or blood pressure, leave out the hold.',
      ],
    },
    de: {
      steps: [
        'Setz dich angelehnt hin oder leg dich ins Bett und atme durch den Mund ganz aus.',
        'Schließ den Mund, atme leise durch die Nase ein und zähl dabei bis vier.',
        'Halt den Atem, ohne zu pressen, und zähl bis sieben.',
        'Atme mit einem leisen Geräusch durch den Mund aus und zähl bis acht.',
        'Mach etwa zwei Minuten so weiter, das sind sechs Runden, dann atme wie sonst auch.',
      ],
      tips: [
        'Sind dir sieben zu lang, zähl schneller. Es kommt auf das Verhältnis an, nicht auf die Sekunden.',
        'Hör auf, wenn dir schwindlig wird, und üb nie im Wasser oder am Steuer.',
        'Lass das Anhalten weg, wenn du schwanger bist oder Herz, Lunge oder Blutdruck Probleme machen.',
      ],
    },
  },
  alternate_nostril_breathing: {
    en: {
      steps: [
        'Sit upright and bring your right hand to your nose: the thumb for the right side, the ring finger for the left.',
        'Close the right nostril and breathe in through the left for four counts.',
        'Close the left, open the right and breathe out for four counts.',
        'Breathe in on the right, change, and breathe out on the left: that’s one round.',
        'Do ten rounds, lower your hand and take a few breaths through both sides.',
      ],
      tips: [
        'Touch the nostril only lightly. Pressing bends your nose and narrows the open side as well.',
        'With a blocked nose leave it for another day.',
        'Stop if you get dizzy or short of air, and never practise in water or at the wheel.',
      ],
    },
    de: {
      steps: [
        'Setz dich aufrecht hin und führ die rechte Hand zur Nase: der Daumen für rechts, der Ringfinger für links.',
        'Verschließ das rechte Nasenloch, atme links ein und zähl bis vier.',
        'Verschließ das linke, öffne das rechte, atme aus und zähl bis vier.',
        'Atme rechts ein, wechsle und atme links aus: Das ist eine Runde.',
        'Mach zehn Runden, nimm die Hand herunter und atme ein paarmal durch beide Seiten.',
      ],
      tips: [
        'Berühr den Nasenflügel nur leicht. Wer drückt, verbiegt die Nase und macht auch die offene Seite eng.',
        'Verschieb es, wenn die Nase verstopft ist.',
        'Hör auf, wenn dir schwindlig wird oder Luft fehlt, und üb nie im Wasser oder am Steuer.',
      ],
    },
  },
  physiological_sigh: {
    en: {
      steps: [
        'Stay where you are, sitting if you can, and let your shoulders drop.',
        'Breathe in through your nose until your lungs feel nearly full.',
        'Without breathing out, take one more short sip of air through your nose.',
        'Let all of it flow out slowly through your mouth, twice as long as you breathed in.',
        'One sigh already helps. Go on for about two minutes, then breathe as usual.',
      ],
      tips: [
        'The long breath out is what calms you: don’t blow it out in one go.',
        'If you get dizzy, take a few normal breaths between two sighs, or stop. Never do it in water or at the wheel.',
      ],
    },
    de: {
      steps: [
        'Bleib, wo du bist, am besten im Sitzen, und lass die Schultern sinken.',
        'Atme durch die Nase ein, bis sich die Lunge fast voll anfühlt.',
        'Nimm, ohne auszuatmen, noch einen kurzen Schluck Luft durch die Nase.',
        'Lass alles langsam durch den Mund hinausströmen, doppelt so lange, wie du eingeatmet hast.',
        'Schon ein Seufzer hilft. Mach etwa zwei Minuten so weiter, dann atme wie sonst auch.',
      ],
      tips: [
        'Das lange Ausatmen beruhigt: Pust die Luft nicht auf einmal hinaus.',
        'Wird dir schwindlig, atme zwischen zwei Seufzern ein paarmal normal oder hör auf. Nie im Wasser oder am Steuer.',
      ],
    },
  },
}
