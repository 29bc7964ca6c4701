/*
 * Holds the instructions for rowing exercises as static data, with English and German side by
 * side. Each exercise key leads to an `en` and a `de` block, and each block carries ordered
 * `steps` plus separate `tips`. Nothing is computed on request: the object is built once when the
 * module loads, and importers share that one instance. One guide is kept in a constant of its own
 * because two keys draw on it, one using it as it is and the other extending its tips. The two
 * languages run in parallel, so a step or tip added, removed or moved in one needs the same change
 * in the other.
 */
import type { Guide, Guides } from './guide'

/**
 * Shared source for two entries of the map below, so a change of wording here reaches both.
 * `bent_over_row_dumbbell` points at this very object, while `'dumbbell_row.bent_over_two_arm'`
 * spreads it and reuses the same `steps` arrays. Changing those arrays at run time would therefore
 * show under both keys. It has to stay above the map: a `const` can't be read before its
 * declaration has run, and the map reads it while the module loads. Text that fits just one of the
 * two keys belongs in that entry, not here.
 */
const twoDumbbellRow: Guide = {
  en: {
    steps: [
      'Hold two dumbbells and hinge at the hips until your trunk is somewhat above level.',
      'Let the weights hang below your shoulders and set your back flat.',
      'Pull both elbows back towards your hips.',
      'Lower the weights slowly until your arms are long again.',
    ],
    tips: [
      'If your trunk rises with every pull, take less weight.',
      'Squeeze your glutes a little to take load off the lower back.',
    ],
  },
  de: {
    steps: [
      'Nimm zwei Kurzhanteln und beug dich aus der Hüfte vor, bis der Rumpf etwas über der Waagerechten ist.',
      'Lass die Gewichte unter den Schultern hängen und mach den Rücken gerade.',
      'Zieh beide Ellbogen nach hinten zur Hüfte.',
      'Senk die Gewichte langsam, bis die Arme wieder lang sind.',
    ],
    tips: [
      'Richtet sich der Rumpf bei jedem Zug auf, nimm weniger Gewicht.',
      'Spann das Gesäß etwas an, das entlastet den unteren Rücken.',
    ],
  },
}

/**
 * In `'dumbbell_row.bent_over_two_arm'` the order of the spreads matters. `...twoDumbbellRow.en`
 * first brings in `steps` and `tips`, then the `tips` written after it replaces the inherited one
 * with a new array: two shared tips plus one of its own, so four steps and three tips. With the
 * spread last, the shared `tips` would win and the third would vanish. German works the same way.
 * That key is quoted because of its dot. The added tip names the other exercise in plain text, so
 * renaming that exercise won't update it.
 */
export const bentOverRowGuides: Guides = {
  barbell_row: {
    en: {
      steps: [
        'Lift the bar with a flat back and hinge until your trunk is between 30 and 45 degrees above level.',
        'Bend your knees slightly and let the bar hang from straight arms.',
        'Row it to the lower ribs and squeeze your shoulder blades together.',
        'Let it down under control without changing your hip angle.',
      ],
      tips: [
        'Keep the bar close: if it drifts away, your lower back pays.',
        'An underhand grip brings in more biceps and lower lats.',
      ],
    },
    de: {
      steps: [
        'Heb die Stange mit geradem Rücken an und beug dich vor, bis der Rumpf 30 bis 45 Grad über der Waagerechten ist.',
        'Beug die Knie leicht und lass die Stange an gestreckten Armen hängen.',
        'Zieh sie zu den unteren Rippen und drück die Schulterblätter zusammen.',
        'Lass sie kontrolliert hinunter, der Hüftwinkel bleibt gleich.',
      ],
      tips: [
        'Halt die Stange nah am Körper: Wandert sie weg, bezahlt der untere Rücken.',
        'Im Untergriff arbeiten Bizeps und unterer Latissimus mehr mit.',
      ],
    },
  },
  pendlay_row: {
    en: {
      steps: [
        'Put the loaded bar on the floor over the middle of your feet; with small plates, lay it on blocks at mid-shin height.',
        'Hinge with bent knees until your back is flat and level, and grip a little wider than your shoulders.',
        'Breathe in, brace your trunk and pull the bar fast to your lower chest.',
        'Lower it just as directly, let it come to rest and set your back again before the next pull.',
      ],
      tips: [
        'If your trunk rises to meet the bar, the weight is too heavy.',
        'A back that rounds at the bottom needs higher blocks, not more effort.',
      ],
    },
    de: {
      steps: [
        'Leg die beladene Stange über der Fußmitte auf den Boden; mit kleinen Scheiben auf Blöcke, bis sie auf halber Schienbeinhöhe liegt.',
        'Beug dich mit gebeugten Knien vor, bis der Rücken gerade und waagerecht ist, und greif etwas breiter als schulterbreit.',
        'Atme ein, spann den Rumpf an und zieh die Stange schnell zur unteren Brust.',
        'Senk sie auf direktem Weg, lass sie ganz zur Ruhe kommen und richte den Rücken vor dem nächsten Zug neu ein.',
      ],
      tips: [
        'Kommt der Rumpf der Stange entgegen, ist sie zu schwer.',
        'Wird der Rücken unten rund, brauchst du höhere Blöcke, nicht mehr Willen.',
      ],
    },
  },
  t_bar_row: {
    en: {
      steps: [
        'Stand over the loaded end with a foot on each side and grip the handle.',
        'Lift it with your legs and hinge forwards with a flat back.',
        'Pull the plates towards your belly until your elbows pass your body.',
        'Lower them until your arms are straight, without putting them down.',
      ],
      tips: [
        'Small plates leave room for a longer pull.',
        'Keep your chin tucked in rather than looking up into the mirror.',
      ],
    },
    de: {
      steps: [
        'Stell dich mit je einem Fuß links und rechts über das beladene Ende und fass den Griff.',
        'Heb es mit den Beinen an und beug dich mit geradem Rücken vor.',
        'Zieh die Scheiben zum Bauch, bis die Ellbogen am Körper vorbei sind.',
        'Senk sie, bis die Arme gestreckt sind, ohne abzusetzen.',
      ],
      tips: [
        'Kleine Scheiben lassen mehr Platz für einen langen Zug.',
        'Zieh das Kinn ein, statt nach oben in den Spiegel zu schauen.',
      ],
    },
  },
  landmine_row: {
    en: {
      steps: [
        'Push the empty end of the bar into a landmine holder or a padded corner, load the other end with small plates and secure them with a clip.',
        'Straddle the bar with the anchor behind you and hook a V-handle under it just behind the plates.',
        'Lift it with your legs, then hinge until your trunk is somewhat above level, back flat and arms long.',
        'Pull the handle to your belly until the plates nearly touch you.',
        'Lower it to straight arms; after the last one bend your knees to put the bar down.',
      ],
      tips: [
        'It’s the T-bar row without a stand: hold the loose handle in its middle, or the bar tips to one side.',
        'If you have to jerk your trunk up to start the pull, take a plate off.',
      ],
    },
    de: {
      steps: [
        'Steck das leere Ende der Stange in eine Landmine-Halterung oder eine gepolsterte Ecke, belade das andere mit kleinen Scheiben und sichere sie mit einem Verschluss.',
        'Stell dich über die Stange, die Verankerung hinter dir, und häng einen V-Griff knapp hinter den Scheiben darunter.',
        'Heb sie mit den Beinen an und beug dich vor, bis der Rumpf etwas über der Waagerechten ist, Rücken gerade, Arme lang.',
        'Zieh den Griff zum Bauch, bis die Scheiben dich fast berühren.',
        'Senk sie, bis die Arme gestreckt sind; nach der letzten Wiederholung geh zum Ablegen in die Knie.',
      ],
      tips: [
        'Das ist T-Bar-Rudern ohne Gerät: Halt den losen Griff genau mittig, sonst kippt die Stange zur Seite.',
        'Musst du den Rumpf hochreißen, um in den Zug zu kommen, nimm eine Scheibe herunter.',
      ],
    },
  },
  meadows_rows_barbell: {
    en: {
      steps: [
        'Wedge one end of the bar into a landmine holder or a padded corner and load the other with small plates and a clip.',
        'Stand at right angles to the loaded end, put the foot further from the bar in front and rest that forearm on its thigh.',
        'Hinge with a flat back, grip the thick end overhand with the other hand and let it draw your shoulder down.',
        'Pull your elbow out and back until your hand is beside your ribs.',
        'Lower slowly until your back stretches, and do the same number on the other side.',
      ],
      tips: [
        'If your chest turns open at the top, the weight is too heavy.',
        'The thick end tires your hand first: use straps or end the set before it slips.',
      ],
    },
    de: {
      steps: [
        'Klemm ein Ende der Stange in eine Landmine-Halterung oder eine gepolsterte Ecke und belade das andere mit kleinen Scheiben und Verschluss.',
        'Stell dich quer zum beladenen Ende, den Fuß, der weiter von der Stange weg ist, nach vorn, und stütz den Unterarm dieser Seite auf den Oberschenkel.',
        'Beug dich mit geradem Rücken vor, fass das dicke Ende mit der anderen Hand im Obergriff und lass die Schulter sinken.',
        'Zieh den Ellbogen nach außen und hinten, bis die Hand neben den Rippen ist.',
        'Senk langsam, bis du die Dehnung im Rücken spürst, und mach auf der anderen Seite gleich viele.',
      ],
      tips: [
        'Dreht sich die Brust oben auf, ist es zu schwer.',
        'Am dicken Ende ermüdet die Hand zuerst: Nimm Zughilfen oder hör auf, bevor sie abrutscht.',
      ],
    },
  },
  bent_over_row_smith_machine: {
    en: {
      steps: [
        'Hook the bar in just above your knees and set the stops at mid-shin height.',
        'Grip a little wider than your shoulders, set your back flat, turn the bar free and stand up with it.',
        'Hinge until your trunk is 30 to 45 degrees above level and the bar hangs below your shoulders.',
        'Row it to your lower ribs and draw your shoulder blades together.',
        'Lower it until your arms are long; after the last one stand up and hook it in.',
      ],
      tips: [
        'The bar can only go straight up and down: if it misses your ribs, move your feet, not your back.',
        'Coming upright with each pull turns it into a shrug: take less weight.',
      ],
    },
    de: {
      steps: [
        'Häng die Stange knapp über den Knien ein und stell die Anschläge auf halbe Schienbeinhöhe.',
        'Greif etwas breiter als schulterbreit, mach den Rücken gerade, dreh die Stange frei und richte dich mit ihr auf.',
        'Beug dich vor, bis der Rumpf 30 bis 45 Grad über der Waagerechten ist und die Stange unter den Schultern hängt.',
        'Zieh sie zu den unteren Rippen und die Schulterblätter zueinander.',
        'Senk sie, bis die Arme lang sind; nach der letzten Wiederholung richte dich auf und häng sie ein.',
      ],
      tips: [
        'Die Stange kann nur senkrecht laufen: Trifft sie die Rippen nicht, versetz die Füße, nicht den Rücken.',
        'Richtest du dich bei jedem Zug auf, wird ein Schulterheben daraus: Nimm weniger Gewicht.',
      ],
    },
  },
  bent_over_row_dumbbell: twoDumbbellRow,
  'dumbbell_row.bent_over_two_arm': {
    en: {
      ...twoDumbbellRow.en,
      tips: [
        ...twoDumbbellRow.en.tips,
        'This is the “Bent-over row (dumbbell)”: record it there, so that your progress stays in one place.',
      ],
    },
    de: {
      ...twoDumbbellRow.de,
      tips: [
        ...twoDumbbellRow.de.tips,
        'Das ist „Vorgebeugtes Rudern (Kurzhantel)“: Erfasse es dort, dann bleibt dein Fortschritt an einem Ort.',
      ],
    },
  },
  dumbbell_row: {
    en: {
      steps: [
        'Put one knee and the same hand on a bench and the other foot on the floor.',
        'Let the dumbbell hang below your shoulder with your back level.',
        'Draw your elbow up and back past your ribs.',
        'Lower the weight until you feel your shoulder blade slide forwards.',
      ],
      tips: [
        'Don’t twist your chest open to gain height.',
        'Start with the weaker arm and match its number with the other.',
      ],
    },
    de: {
      steps: [
        'Stütz ein Knie und die Hand derselben Seite auf eine Bank, der andere Fuß steht am Boden.',
        'Lass die Hantel unter der Schulter hängen, der Rücken ist waagerecht.',
        'Zieh den Ellbogen nach oben und hinten an den Rippen vorbei.',
        'Senk das Gewicht, bis du spürst, wie das Schulterblatt nach vorn gleitet.',
      ],
      tips: [
        'Dreh die Brust nicht auf, um höher zu kommen.',
        'Beginn mit dem schwächeren Arm und mach mit dem anderen gleich viele.',
      ],
    },
  },
  one_arm_kettlebell_row: {
    en: {
      steps: [
        'Take a long stride and rest one hand on the front thigh, just above the knee.',
        'Grip the bell beside your front foot with the free arm.',
        'Row it to your waist with your elbow brushing your side.',
        'Put it back down almost to the floor and keep your shoulders level.',
      ],
      tips: [
        'Lengthen the stride if you bump into your own knee.',
        'Hold the bell at the top for a second: that’s where a swing shows.',
      ],
    },
    de: {
      steps: [
        'Mach einen langen Schritt und stütz eine Hand knapp über dem Knie auf den vorderen Oberschenkel.',
        'Greif die Kettlebell neben dem vorderen Fuß mit dem freien Arm.',
        'Zieh sie zur Taille, der Ellbogen streift an der Seite entlang.',
        'Senk sie fast bis zum Boden, die Schultern bleiben auf einer Höhe.',
      ],
      tips: [
        'Mach den Schritt länger, wenn du an dein eigenes Knie stößt.',
        'Halt die Kettlebell oben eine Sekunde: Dort zeigt sich jeder Schwung.',
      ],
    },
  },
  gorilla_row_kettlebell: {
    en: {
      steps: [
        'Put two kettlebells side by side between your feet and stand clearly wider than your shoulders.',
        'Hinge with bent knees and a flat back, and grip both handles.',
        'Push one bell into the floor with a straight arm and row the other to your waist.',
        'Set it down quietly and change arms.',
      ],
      tips: [
        'Your shoulders stay level: if your chest turns towards the rowing arm, take lighter bells.',
        'Choose bells with a broad, flat base; one that tips under your hand bends your wrist.',
      ],
    },
    de: {
      steps: [
        'Stell zwei Kettlebells nebeneinander zwischen die Füße und steh deutlich breiter als schulterbreit.',
        'Beug dich mit gebeugten Knien und geradem Rücken vor und fass beide Griffe.',
        'Drück die eine mit gestrecktem Arm in den Boden und zieh die andere zur Taille.',
        'Setz sie leise ab und wechsle den Arm.',
      ],
      tips: [
        'Die Schultern bleiben auf einer Höhe: Dreht sich die Brust zum ziehenden Arm, nimm leichtere Kettlebells.',
        'Nimm welche mit breitem, flachem Boden; kippt eine unter der Hand weg, knickt das Handgelenk.',
      ],
    },
  },
  renegade_row_dumbbell: {
    en: {
      steps: [
        'Put two hexagonal dumbbells at shoulder width, grip them with palms facing each other and take up a push-up position.',
        'Set your feet wider than your hips and tighten your glutes and belly.',
        'Push one dumbbell into the floor, and only then row the other to your waist.',
        'Put it down without a bang, find your balance and change sides.',
      ],
      tips: [
        'If your hips turn or tip, set your feet wider or take lighter dumbbells.',
        'Round dumbbells roll away under your weight: don’t use them here.',
        'Hold the handles with straight wrists and stop when they begin to bend.',
      ],
    },
    de: {
      steps: [
        'Leg zwei sechseckige Kurzhanteln schulterbreit hin, fass sie mit den Handflächen zueinander und geh in den Liegestütz.',
        'Stell die Füße breiter als die Hüfte und spann Gesäß und Bauch an.',
        'Drück eine Hantel in den Boden und zieh erst dann die andere zur Taille.',
        'Setz sie leise ab, finde dein Gleichgewicht und wechsle die Seite.',
      ],
      tips: [
        'Dreht oder kippt die Hüfte, stell die Füße breiter oder nimm leichtere Hanteln.',
        'Runde Hanteln rollen unter dir weg: Nimm sie hier nicht.',
        'Halt die Handgelenke gerade und hör auf, wenn sie einknicken.',
      ],
    },
  },
  bent_over_row_band: {
    en: {
      steps: [
        'Stand on the middle of the band with both feet hip-width apart and take an end in each hand.',
        'Hinge with a flat back until your trunk is somewhat above level; the band should already be tight.',
        'Pull your elbows past your ribs and hold for a second where it’s hardest.',
        'Let your arms go long slowly, without letting the band go slack.',
      ],
      tips: [
        'The tight band wants to pull you down and round your back: step narrower and keep your chest long.',
        'Look for tears before you start and keep the band under the middle of your feet, so that it can’t snap up.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit mit beiden Füßen auf die Mitte des Bands und nimm in jede Hand ein Ende.',
        'Beug dich mit geradem Rücken vor, bis der Rumpf etwas über der Waagerechten ist; das Band ist da schon gespannt.',
        'Zieh die Ellbogen an den Rippen vorbei und halt eine Sekunde, wo es am schwersten ist.',
        'Lass die Arme langsam lang werden, ohne dass das Band durchhängt.',
      ],
      tips: [
        'Das gespannte Band will dich nach unten und in den Rundrücken ziehen: Stell dich enger und mach die Brust lang.',
        'Such das Band vorher nach Rissen ab und steh mit der Fußmitte darauf, damit es nicht hochschnellt.',
      ],
    },
  },
}
