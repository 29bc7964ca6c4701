/*
 * Holds the written coaching text for curls and triceps exercises, as one constant built when the
 * module loads; there is no logic here and nothing is computed later. A reader picks an exercise
 * by its key, then a language, `en` or `de`, and gets two lists: `steps`, which run in the order
 * the movement is performed, and `tips`, which stand on their own. The two languages are full
 * parallel texts, not a base with overrides, so a change to one usually needs the same change in
 * the other. The imported type is used for checking and is erased from the emitted JavaScript.
 */
import type { Guides } from './guide'

/**
 * Each entry keeps four steps and two tips per language, with the same position meaning the same
 * thing in both: in `incline_db_curl`, the first step says 45 to 60 degrees in `en` and 45 bis 60
 * Grad in `de`. Numbers therefore have to be changed in pairs. Step order matters because later
 * steps lean on earlier ones; in `zottman_curl_dumbbell` the palms turn in step 2, so step 3 can
 * lower with the backs of the hands on top. English apostrophes are the curly ’, which sits inside
 * single-quoted strings without escaping; a straight one would end the string.
 */
export const armGuides: Guides = {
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
  dumbbell_curl: {
    en: {
      steps: [
        'Stand with a dumbbell in each hand and your palms facing your thighs.',
        'Bend your elbows and turn your palms up as the weights pass your hips.',
        'Lift to shoulder height with still elbows.',
        'Turn back and lower until your arms are long.',
      ],
      tips: [
        'Alternate the arms if you want a breath between repetitions.',
        'Grip the handle closer to the thumb side: turning then takes more work.',
      ],
    },
    de: {
      steps: [
        'Steh mit einer Hantel in jeder Hand, die Handflächen zeigen zu den Oberschenkeln.',
        'Beug die Ellbogen und dreh die Handflächen nach oben, sobald die Gewichte an der Hüfte vorbei sind.',
        'Heb bis auf Schulterhöhe, die Ellbogen bleiben ruhig.',
        'Dreh zurück und senk, bis die Arme lang sind.',
      ],
      tips: [
        'Wechsle die Arme ab, wenn du zwischendurch durchatmen willst.',
        'Fass den Griff näher an der Daumenseite, dann kostet das Drehen mehr Kraft.',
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
  cable_triceps_pushdown: {
    en: {
      steps: [
        'Stand in front of the high pulley, grip the bar overhand and bring your elbows to your sides.',
        'Lean forwards slightly with soft knees.',
        'Press the bar down until your arms are straight and hold for a moment.',
        'Let it rise until your forearms are just above level.',
      ],
      tips: [
        'If your shoulders roll forwards, you’re pushing with your body weight.',
        'Change the handle now and then: bar, V-grip or rope.',
      ],
    },
    de: {
      steps: [
        'Stell dich vor die obere Umlenkrolle, greif die Stange im Obergriff und nimm die Ellbogen an die Seiten.',
        'Neig dich leicht vor, die Knie sind weich.',
        'Drück die Stange nach unten, bis die Arme gestreckt sind, und halt kurz.',
        'Lass sie steigen, bis die Unterarme knapp über der Waagerechten sind.',
      ],
      tips: [
        'Rollen die Schultern nach vorn, drückst du mit dem Körpergewicht.',
        'Wechsle ab und zu den Griff: Stange, V-Griff oder Seil.',
      ],
    },
  },
  triceps_rope_pushdown: {
    en: {
      steps: [
        'Hold the rope just above its knots with your palms facing each other.',
        'Fix your elbows beside your ribs.',
        'Push down and draw the ends apart beside your thighs.',
        'Bring them together again on the slow way up.',
      ],
      tips: ['Less weight than with the bar is normal.', 'Take a step back if the rope rubs against your body.'],
    },
    de: {
      steps: [
        'Halt das Seil knapp über den Knoten, die Handflächen zeigen zueinander.',
        'Fixier die Ellbogen neben den Rippen.',
        'Drück nach unten und zieh die Enden neben den Oberschenkeln auseinander.',
        'Führ sie auf dem langsamen Weg nach oben wieder zusammen.',
      ],
      tips: [
        'Weniger Gewicht als mit der Stange ist normal.',
        'Geh einen Schritt zurück, wenn das Seil am Körper reibt.',
      ],
    },
  },
  overhead_triceps_extension_cable: {
    en: {
      steps: [
        'Fix a rope to the pulley at about hip height, turn round and bring it over your head.',
        'Step into a stride and lean forwards with your elbows beside your ears.',
        'Straighten your arms forwards and up.',
        'Bend your elbows slowly until your hands are behind your head.',
      ],
      tips: [
        'Tighten your belly: the cable wants to pull you into an arch.',
        'The stretched position is the valuable one, so don’t cut it short.',
      ],
    },
    de: {
      steps: [
        'Häng ein Seil etwa auf Hüfthöhe ein, dreh dich um und bring es über den Kopf.',
        'Geh in Schrittstellung und neig dich vor, die Ellbogen sind neben den Ohren.',
        'Streck die Arme nach vorn oben.',
        'Beug die Ellbogen langsam, bis die Hände hinter dem Kopf sind.',
      ],
      tips: [
        'Spann den Bauch an: Das Kabel will dich ins Hohlkreuz ziehen.',
        'Die gedehnte Position ist die wertvolle, also kürz sie nicht ab.',
      ],
    },
  },
  triceps_extension_dumbbell: {
    en: {
      steps: [
        'Hold one dumbbell with both hands under its upper plate and lift it over your head.',
        'Point your elbows forwards and keep them close to your head.',
        'Lower the weight behind your neck until your elbows are fully bent.',
        'Straighten your arms without moving your upper arms.',
      ],
      tips: [
        'Check that the dumbbell is screwed tight before it goes over your head.',
        'Sit against a backrest if your lower back arches.',
      ],
    },
    de: {
      steps: [
        'Halt eine Hantel mit beiden Händen unter der oberen Scheibe und heb sie über den Kopf.',
        'Richte die Ellbogen nach vorn und halt sie nah am Kopf.',
        'Senk das Gewicht hinter den Nacken, bis die Ellbogen ganz gebeugt sind.',
        'Streck die Arme, ohne die Oberarme zu bewegen.',
      ],
      tips: [
        'Prüf, ob die Hantel fest verschraubt ist, bevor sie über den Kopf geht.',
        'Setz dich an eine Lehne, wenn du ins Hohlkreuz fällst.',
      ],
    },
  },
  skullcrusher_barbell: {
    en: {
      steps: [
        'Lie on a bench and hold the bar above your shoulders with a grip narrower than your shoulders.',
        'Tilt your upper arms slightly towards your head.',
        'Bend your elbows and let the bar sink just behind your crown.',
        'Extend your arms again without swinging your shoulders.',
      ],
      tips: [
        'The bent bar is friendlier to wrists and elbows.',
        'Elbow pain? Go down more slowly, or switch to the cable.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf eine Bank und halt die Stange über den Schultern, enger als schulterbreit.',
        'Neig die Oberarme leicht zum Kopf.',
        'Beug die Ellbogen und lass die Stange knapp hinter den Scheitel sinken.',
        'Streck die Arme wieder, ohne mit den Schultern zu schwingen.',
      ],
      tips: [
        'Die SZ-Stange ist freundlicher zu Handgelenken und Ellbogen.',
        'Schmerzen im Ellbogen? Senk langsamer oder wechsle ans Kabel.',
      ],
    },
  },
  triceps_kickback_dumbbell: {
    en: {
      steps: [
        'Bend forwards with one hand on a bench and lift the other elbow to the height of your back.',
        'Let the forearm hang straight down with a light dumbbell.',
        'Extend your elbow until the whole arm is level.',
        'Hold for a second and bend it slowly.',
      ],
      tips: ['If the upper arm drops, so does the effect.', 'Turn your palm up at the end for a stronger squeeze.'],
    },
    de: {
      steps: [
        'Beug dich mit einer Hand auf der Bank vor und heb den anderen Ellbogen auf Rückenhöhe.',
        'Der Unterarm hängt mit einer leichten Hantel senkrecht.',
        'Streck den Ellbogen, bis der ganze Arm waagerecht ist.',
        'Halt eine Sekunde und beug ihn langsam.',
      ],
      tips: [
        'Sinkt der Oberarm, sinkt auch die Wirkung.',
        'Dreh die Handfläche am Ende nach oben, dann spannt es stärker.',
      ],
    },
  },
}
