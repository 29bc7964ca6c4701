/*
 * Holds the written coaching text for push-up variations, from the kneeling form up to the free
 * handstand version, as one constant object with no logic. Each key names an exercise and leads to
 * an English and a German block, and each block carries ordered steps and separate tips. A reader
 * picks the exercise first, then the language, then walks the arrays from the start. Nothing is
 * computed or shared between entries, so a sentence that two exercises have in common is written
 * out in both. The type import is erased on compilation and leaves only the data at run time.
 */
import type { Guides } from './guide'

/**
 * Keys are matched as exact strings, so keep their uneven spelling: incline_push_ups and
 * clap_push_ups are plural, plank_pushup lacks an underscore. The dotted handstand key needs
 * quotes and bracket access, being one flat property rather than a child of handstand_push_up.
 * Step order carries safety: in push_up_weighted the plate comes off before you move. Both
 * languages hold equal counts in matching order, so change them together, numbers included: twenty
 * push-ups before clap_push_ups is zwanzig in German. The eye-pressure and dizziness warning
 * stands word for word in both handstand entries; edit both. Curly apostrophes keep single-quoted
 * strings from ending early.
 */
export const pushUpGuides: Guides = {
  push_up: {
    en: {
      steps: [
        'Place your hands under your shoulders and stretch your legs back onto your toes.',
        'Tighten your belly and glutes, so that you form one line from head to heels.',
        'Lower your chest to a fist’s height above the floor, elbows pointing back at an angle.',
        'Push the floor away until your arms are straight.',
      ],
      tips: [
        'Screw your hands outwards into the floor to steady your shoulders.',
        'When your hips drop, finish the set on your knees or with your hands on a bench.',
      ],
    },
    de: {
      steps: [
        'Setz die Hände unter die Schultern und streck die Beine nach hinten auf die Zehen.',
        'Spann Bauch und Gesäß an, sodass vom Kopf bis zu den Fersen eine Linie entsteht.',
        'Senk die Brust bis eine Faust hoch über den Boden, die Ellbogen zeigen schräg nach hinten.',
        'Drück den Boden weg, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Schraub die Hände nach außen in den Boden, das stabilisiert die Schultern.',
        'Sinkt die Hüfte ab, mach den Satz auf den Knien fertig oder mit den Händen auf einer Bank.',
      ],
    },
  },
  kneeling_push_up: {
    en: {
      steps: [
        'Kneel on a mat and walk your hands forwards until your body is straight from head to knees.',
        'Put your hands slightly wider than your shoulders.',
        'Lower chest and hips together towards the floor.',
        'Push up without leaving your hips behind.',
      ],
      tips: [
        'Rest on the soft part just above your kneecaps.',
        'From three sets of twelve you can begin each set with one or two full push-ups.',
      ],
    },
    de: {
      steps: [
        'Knie dich auf eine Matte und geh mit den Händen nach vorn, bis du vom Kopf bis zu den Knien gerade bist.',
        'Setz die Hände etwas breiter als die Schultern auf.',
        'Senk Brust und Hüfte gemeinsam zum Boden.',
        'Drück dich hoch, ohne dass die Hüfte zurückbleibt.',
      ],
      tips: [
        'Stütz dich auf die weiche Stelle knapp über den Kniescheiben.',
        'Ab drei Sätzen mit zwölf kannst du jeden Satz mit ein, zwei ganzen Liegestützen beginnen.',
      ],
    },
  },
  incline_push_ups: {
    en: {
      steps: [
        'Put your hands on the edge of something that can’t slide, at shoulder width.',
        'Walk your feet back until your body is straight.',
        'Bring your chest to the edge between your hands.',
        'Press yourself away until your elbows are straight.',
      ],
      tips: [
        'Table, chair, step, floor: go one height lower when fifteen feel smooth.',
        'Touch the edge with your breastbone, not with your throat.',
      ],
    },
    de: {
      steps: [
        'Setz die Hände schulterbreit auf eine Kante, die nicht wegrutschen kann.',
        'Geh mit den Füßen zurück, bis der Körper gerade ist.',
        'Bring die Brust zwischen den Händen an die Kante.',
        'Drück dich weg, bis die Ellbogen gestreckt sind.',
      ],
      tips: [
        'Tisch, Stuhl, Stufe, Boden: Geh eine Höhe tiefer, wenn fünfzehn flüssig gehen.',
        'Das Brustbein berührt die Kante, nicht der Hals.',
      ],
    },
  },
  decline_push_up: {
    en: {
      steps: [
        'Put your hands on the floor at shoulder width and your toes on a step or a bench that can’t slide away.',
        'Tighten belly and glutes until you form one line from head to heels.',
        'Lower your chest towards the floor and look slightly ahead of your hands.',
        'Push up until your arms are straight.',
      ],
      tips: [
        'Sagging hips are the usual mistake, and the higher your feet, the sooner it happens: start at knee height or lower.',
        'To finish, step down with one foot after the other.',
      ],
    },
    de: {
      steps: [
        'Setz die Hände schulterbreit auf den Boden und die Zehen auf eine Stufe oder Bank, die nicht wegrutscht.',
        'Spann Bauch und Gesäß an, bis du vom Kopf bis zu den Fersen eine Linie bist.',
        'Senk die Brust zum Boden und schau etwas vor die Hände.',
        'Drück dich hoch, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Häufigster Fehler ist die durchhängende Hüfte, und je höher die Füße, desto eher passiert es: Beginn höchstens auf Kniehöhe.',
        'Steig zum Schluss mit einem Fuß nach dem anderen herunter.',
      ],
    },
  },
  push_up_close_grip: {
    en: {
      steps: [
        'Put your hands below your chest with a palm’s width between your thumbs, fingers pointing forwards.',
        'Stretch your body into one line and tighten your belly.',
        'Lower your chest towards your hands with your elbows brushing your ribs.',
        'Push up until your elbows are straight.',
      ],
      tips: [
        'Elbows that swing outwards take the work from your triceps: go on your knees before they do.',
        'If your wrists hurt, move your hands apart a little or hold on to two dumbbells.',
      ],
    },
    de: {
      steps: [
        'Setz die Hände unter die Brust, zwischen den Daumen eine Handbreit Platz, die Finger zeigen nach vorn.',
        'Mach dich vom Kopf bis zu den Fersen gerade und spann den Bauch an.',
        'Senk die Brust zu den Händen, die Ellbogen streifen die Rippen.',
        'Drück dich hoch, bis die Ellbogen gestreckt sind.',
      ],
      tips: [
        'Weichen die Ellbogen nach außen aus, verliert der Trizeps die Arbeit: Geh vorher auf die Knie.',
        'Schmerzen die Handgelenke, setz die Hände etwas weiter oder stütz dich auf zwei Kurzhanteln.',
      ],
    },
  },
  diamond_push_up: {
    en: {
      steps: [
        'Put your hands together below your breastbone until thumbs and forefingers form a diamond.',
        'Stretch your legs back, feet a little apart, and make your body one line.',
        'Lower your breastbone to your hands with your elbows pointing back at an angle.',
        'Push up until your arms are straight.',
      ],
      tips: [
        'With the diamond below your face your shoulders do the work: keep it under the breastbone.',
        'If your wrists or elbows complain, use the close grip with a palm between your hands.',
      ],
    },
    de: {
      steps: [
        'Leg die Hände unter dem Brustbein aneinander, bis Daumen und Zeigefinger eine Raute bilden.',
        'Streck die Beine nach hinten, die Füße etwas auseinander, und mach den Körper zu einer Linie.',
        'Senk das Brustbein zu den Händen, die Ellbogen zeigen schräg nach hinten.',
        'Drück dich hoch, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Liegt die Raute unter dem Gesicht, arbeiten die Schultern: Sie gehört unter das Brustbein.',
        'Melden sich Handgelenke oder Ellbogen, nimm den engen Liegestütz mit einer Handbreit Abstand.',
      ],
    },
  },
  push_up_weighted: {
    en: {
      steps: [
        'Put on a weighted vest and fasten it tightly, or take up the push-up position and have someone lay a plate on your upper back.',
        'Tighten belly and glutes, so that the weight doesn’t push your hips down.',
        'Lower your chest to a fist’s height above the floor.',
        'Push up until your arms are straight; after the last one have the plate taken off before you move.',
      ],
      tips: [
        'The plate lies between your shoulder blades, never on your lower back or neck, and a hand stays on it.',
        'If your hips sag, the weight is too heavy: twenty clean push-ups without it come first.',
      ],
    },
    de: {
      steps: [
        'Zieh eine Gewichtsweste an und schließ sie eng, oder geh in den Liegestütz und lass dir eine Scheibe auf den oberen Rücken legen.',
        'Spann Bauch und Gesäß an, damit das Gewicht die Hüfte nicht nach unten drückt.',
        'Senk die Brust bis eine Faust hoch über den Boden.',
        'Drück dich hoch, bis die Arme gestreckt sind; lass dir die Scheibe am Ende abnehmen, bevor du dich bewegst.',
      ],
      tips: [
        'Die Scheibe liegt zwischen den Schulterblättern, nie auf dem unteren Rücken oder dem Nacken, und eine Hand bleibt darauf.',
        'Hängt die Hüfte durch, ist es zu schwer: Zuerst kommen zwanzig saubere Liegestütze ohne Gewicht.',
      ],
    },
  },
  ring_push_up: {
    en: {
      steps: [
        'Hang both rings a hand’s width above the floor, shoulder-width apart, and check straps and buckles.',
        'Support yourself on straight arms with your body in one line, and wait until the rings are still.',
        'Lower your chest between your hands with your elbows close to your ribs.',
        'Push up and turn your palms slightly forwards at the top.',
      ],
      tips: [
        'Rings that drift apart pull at your shoulders: keep them below you, or put your knees down.',
        'Too shaky? Hang them at hip height: the steeper you stand, the easier it gets.',
      ],
    },
    de: {
      steps: [
        'Häng beide Ringe eine Handbreit über dem Boden und schulterbreit auf und prüf Bänder und Schnallen.',
        'Stütz dich auf gestreckte Arme, der Körper ist eine Linie, und warte, bis die Ringe ruhig sind.',
        'Senk die Brust zwischen die Hände, die Ellbogen bleiben nah an den Rippen.',
        'Drück dich hoch und dreh die Handflächen oben leicht nach vorn.',
      ],
      tips: [
        'Gehen die Ringe auseinander, reißt es an den Schultern: Halt sie unter dir oder setz die Knie ab.',
        'Zu wackelig? Häng sie auf Hüfthöhe: Je steiler du stehst, desto leichter wird es.',
      ],
    },
  },
  clap_push_ups: {
    en: {
      steps: [
        'Take up a push-up position on a floor that doesn’t slip, hands slightly wider than your shoulders.',
        'Lower yourself under control until your chest is a fist’s height above the floor.',
        'Push off so hard that your hands leave the floor, and clap once below your chest.',
        'Bring your hands back to shoulder width, land with bent elbows and sink straight into the next one.',
      ],
      tips: [
        'Twenty clean push-ups come first; then practise the flight without the clap, or with your hands on a bench that can’t slide.',
        'Stiff arms on landing hurt wrists and elbows: catch yourself as softly as a cat.',
        'Stop when the clap gets hurried: the next one lands on your face.',
      ],
    },
    de: {
      steps: [
        'Geh auf einem rutschfesten Boden in den Liegestütz, die Hände etwas breiter als die Schultern.',
        'Senk dich kontrolliert, bis die Brust eine Faust hoch über dem Boden ist.',
        'Drück dich so kräftig ab, dass die Hände abheben, und klatsch einmal unter der Brust.',
        'Bring die Hände zurück auf Schulterbreite, lande mit gebeugten Ellbogen und sink gleich in die nächste Wiederholung.',
      ],
      tips: [
        'Zuerst kommen zwanzig saubere Liegestütze; dann übe den Absprung ohne Klatschen oder mit den Händen auf einer Bank, die nicht rutscht.',
        'Steife Arme beim Landen schaden Handgelenken und Ellbogen: Fang dich weich ab wie eine Katze.',
        'Hör auf, wenn das Klatschen knapp wird: Beim nächsten Mal landest du auf dem Gesicht.',
      ],
    },
  },
  one_arm_push_up: {
    en: {
      steps: [
        'Take up a push-up position with your feet clearly wider than your shoulders.',
        'Put one hand below your breastbone and the other on your back or thigh.',
        'Tighten belly and glutes and lower yourself with your elbow close to your ribs.',
        'Push up without letting your shoulder or hip turn, and change arms after the set.',
      ],
      tips: [
        'If your trunk twists, put your hand on a bench or a table first and go lower week by week.',
        'Keep the free hand ready to catch you, and lower your knees when the arm gives in.',
        'Twenty-five clean push-ups are a fair entry ticket.',
      ],
    },
    de: {
      steps: [
        'Geh in den Liegestütz, die Füße stehen deutlich breiter als die Schultern.',
        'Setz eine Hand unter das Brustbein, die andere liegt auf dem Rücken oder am Oberschenkel.',
        'Spann Bauch und Gesäß an und senk dich, der Ellbogen bleibt nah an den Rippen.',
        'Drück dich hoch, ohne dass Schulter oder Hüfte aufdrehen, und wechsle nach dem Satz den Arm.',
      ],
      tips: [
        'Verdreht sich der Rumpf, beginn mit der Hand auf einer Bank oder einem Tisch und geh von Woche zu Woche tiefer.',
        'Die freie Hand bleibt bereit, dich aufzufangen; gibt der Arm nach, setz die Knie ab.',
        'Fünfundzwanzig saubere Liegestütze sind eine faire Eintrittskarte.',
      ],
    },
  },
  plank_pushup: {
    en: {
      steps: [
        'Begin on your forearms, elbows below your shoulders, feet wider than your hips.',
        'Put one hand where its elbow was, then the other, and push up until your arms are straight.',
        'Go back down onto one forearm after the other.',
        'Start with the other arm next time.',
      ],
      tips: [
        'Swaying hips are the usual mistake: set your feet wider and climb more slowly.',
        'Use a mat, and place your elbows instead of dropping onto them.',
      ],
    },
    de: {
      steps: [
        'Beginn auf den Unterarmen, die Ellbogen sind unter den Schultern, die Füße breiter als die Hüfte.',
        'Setz eine Hand dorthin, wo ihr Ellbogen war, dann die andere, und drück dich hoch, bis die Arme gestreckt sind.',
        'Geh nacheinander auf die Unterarme zurück.',
        'Beginn beim nächsten Mal mit dem anderen Arm.',
      ],
      tips: [
        'Häufigster Fehler ist die schaukelnde Hüfte: Stell die Füße weiter auseinander und steig langsamer.',
        'Nimm eine Matte und setz die Ellbogen ab, statt dich darauf fallen zu lassen.',
      ],
    },
  },
  pike_push_up: {
    en: {
      steps: [
        'Start in a push-up position and walk your feet forwards until your hips are high.',
        'Look at your feet and keep your legs as straight as your hamstrings allow.',
        'Bend your elbows and lower the top of your head to the floor ahead of your hands.',
        'Press back up until your ears are between your arms.',
      ],
      tips: [
        'Put your feet on a box when ten are easy: more of your weight lands on your shoulders.',
        'Elbows point back, not out.',
      ],
    },
    de: {
      steps: [
        'Beginn im Liegestütz und geh mit den Füßen nach vorn, bis die Hüfte hoch steht.',
        'Schau zu den Füßen, die Beine sind so gestreckt, wie es die Beinrückseite zulässt.',
        'Beug die Ellbogen und senk den Scheitel vor den Händen zum Boden.',
        'Drück dich hoch, bis die Ohren zwischen den Armen sind.',
      ],
      tips: [
        'Stell die Füße auf eine Box, wenn zehn leicht gehen: Dann tragen die Schultern mehr.',
        'Die Ellbogen zeigen nach hinten, nicht zur Seite.',
      ],
    },
  },
  handstand_push_up: {
    en: {
      steps: [
        'Put your hands a hand’s length from a wall at shoulder width and kick up until your heels touch it.',
        'Press yourself tall, ribs in and glutes tight.',
        'Lower your head slowly to a mat a little in front of your hands.',
        'Push straight up until your elbows lock.',
      ],
      tips: [
        'Begin with the way down only: touch the mat, keep pressing with your hands and bring one foot down after the other.',
        'Stack mats under your head and take one away every week or two.',
        'Come down if you feel pressure in your eyes or get dizzy. With high blood pressure or glaucoma, leave it out.',
      ],
    },
    de: {
      steps: [
        'Setz die Hände schulterbreit eine Handlänge vor die Wand und schwing dich hoch, bis die Fersen sie berühren.',
        'Mach dich lang, Rippen rein und Gesäß fest.',
        'Senk den Kopf langsam auf eine Matte etwas vor den Händen.',
        'Drück dich gerade hoch, bis die Ellbogen gestreckt sind.',
      ],
      tips: [
        'Beginn nur mit dem Weg nach unten: Berühr die Matte, drück mit den Händen weiter und hol einen Fuß nach dem anderen herunter.',
        'Leg Matten unter den Kopf und nimm alle ein, zwei Wochen eine weg.',
        'Komm herunter, wenn du Druck in den Augen spürst oder dir schwindlig wird. Bei hohem Blutdruck oder grünem Star lass es aus.',
      ],
    },
  },
  'handstand_push_up.freestanding_parallettes': {
    en: {
      steps: [
        'Set the bars at shoulder width with clear space all around and kick up into a steady handstand.',
        'Lean your shoulders slightly forwards as you bend your elbows.',
        'Sink until your head passes below your hands, with your body in one line.',
        'Press up and bring your shoulders back over the grips.',
      ],
      tips: [
        'Hold a free handstand for thirty seconds before you try the first one.',
        'Know your way out: turn to one side and step down.',
        'Come down if you feel pressure in your eyes or get dizzy. With high blood pressure or glaucoma, leave it out.',
      ],
    },
    de: {
      steps: [
        'Stell die Griffe schulterbreit auf, sorg ringsum für Platz und schwing dich in einen ruhigen Handstand.',
        'Schieb die Schultern leicht nach vorn, während du die Ellbogen beugst.',
        'Sink, bis der Kopf unter Handhöhe kommt, der Körper bleibt eine Linie.',
        'Drück dich hoch und bring die Schultern zurück über die Griffe.',
      ],
      tips: [
        'Halt erst dreißig Sekunden freien Handstand, bevor du den ersten Versuch machst.',
        'Kenn deinen Ausstieg: Dreh dich zur Seite und steig ab.',
        'Komm herunter, wenn du Druck in den Augen spürst oder dir schwindlig wird. Bei hohem Blutdruck oder grünem Star lass es aus.',
      ],
    },
  },
}
