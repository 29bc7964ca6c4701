/*
 * Holds the how-to texts for endurance, skating, hiking and climbing activities as one constant
 * object, with no logic of its own. A reader goes from an activity key to a language, `en` or
 * `de`, and from there to two lists: `steps`, which walk through the session from preparation to
 * finish, and `tips`, which add warnings and ways to judge the effort. Both languages of an entry
 * carry the same advice in the same order, so a change to one needs the matching change in the
 * other. The import is type-only and vanishes when compiled, so loading this data doesn't load
 * './guide' at run time.
 */
import type { Guides } from './guide'

/**
 * The order of `steps` carries meaning: in `skating` the ice step says "instead" and relies on the
 * braking step before it. Each entry has equally many steps and tips in both languages, for
 * example five and three in `long_run_session`. Durations and counts exist only as prose, so
 * nothing ties them together: `indoor_trainer_ride` adds up to 10 + 3 × 8 + 2 × 4 + 5 = 47
 * minutes, and a new number must be written into both languages. The growth-plate tip is repeated
 * word for word in `hangboard_repeaters` and `no_hang_finger_lift`, so edit both. English
 * apostrophes are typographic (’), which keeps them from ending the single-quoted strings.
 */
export const sportGuides: Guides = {
  running_session: {
    en: {
      steps: [
        'Walk briskly or jog slowly for the first five minutes.',
        'Run upright, look ahead and let your feet land below your body.',
        'Swing your arms from the shoulders with loose hands.',
        'Slow down gradually and walk the last few minutes.',
      ],
      tips: [
        'You should be able to talk on most runs. If not, slow down.',
        'Add minutes before speed, and a day of rest between your first runs.',
      ],
    },
    de: {
      steps: [
        'Geh die ersten fünf Minuten zügig oder trab langsam.',
        'Lauf aufrecht, schau nach vorn und setz die Füße unter dem Körper auf.',
        'Schwing die Arme aus den Schultern, die Hände sind locker.',
        'Werd nach und nach langsamer und geh die letzten Minuten.',
      ],
      tips: [
        'Bei den meisten Läufen solltest du reden können. Wenn nicht, werd langsamer.',
        'Steigere erst die Minuten, dann das Tempo, und mach zwischen den ersten Läufen einen Tag Pause.',
      ],
    },
  },
  easy_run: {
    en: {
      steps: [
        'Walk for two minutes and then jog off slower than you feel like.',
        'Say a whole sentence aloud now and then. If you run out of breath before the end, slow down or walk.',
        'Take short, quick steps and let your shoulders hang.',
        'After 20 to 45 minutes you should feel that you could do it again. Walk the last few.',
      ],
      tips: [
        'Nearly everyone runs their easy runs too fast, and then the hard ones too slowly.',
        'Walking uphill keeps it easy and isn’t cheating.',
      ],
    },
    de: {
      steps: [
        'Geh zwei Minuten und trab dann langsamer los, als du Lust hast.',
        'Sag ab und zu einen ganzen Satz laut. Geht dir vorher die Luft aus, lauf langsamer oder geh.',
        'Mach kurze, schnelle Schritte und lass die Schultern hängen.',
        'Nach 20 bis 45 Minuten solltest du das Gefühl haben, es ginge noch einmal. Geh die letzten Minuten.',
      ],
      tips: [
        'Fast alle laufen ihre lockeren Läufe zu schnell und die harten dann zu langsam.',
        'Wer bergauf geht, schummelt nicht, sondern bleibt locker.',
      ],
    },
  },
  long_run_session: {
    en: {
      steps: [
        'Eat something light two hours before and choose a route with water, or a way home at half distance.',
        'Start slower than on a short run, so slow that talking is no effort.',
        'From the first hour on drink a few mouthfuls every 20 minutes, and on more than 90 minutes eat something sweet as well.',
        'Keep your steps short when your legs get heavy, and walk for a minute before your posture falls apart.',
        'Walk for five minutes at the end, then eat and drink within the hour.',
      ],
      tips: [
        'The first third decides: if it feels quick, it’s too quick.',
        'Stop when a pain changes the way you run.',
        'Feeling cold or confused in the heat is an emergency: get into the shade, cool yourself with water and call for help.',
      ],
    },
    de: {
      steps: [
        'Iss zwei Stunden vorher etwas Leichtes und wähl eine Strecke mit Wasser oder mit einem Heimweg auf halber Länge.',
        'Lauf langsamer los als bei einem kurzen Lauf, so langsam, dass Reden keine Mühe macht.',
        'Trink nach der ersten Stunde alle 20 Minuten ein paar Schlucke und iss bei mehr als 90 Minuten auch etwas Süßes.',
        'Werden die Beine schwer, mach kurze Schritte und geh eine Minute, bevor die Haltung zerfällt.',
        'Geh zum Schluss fünf Minuten, dann iss und trink innerhalb einer Stunde.',
      ],
      tips: [
        'Das erste Drittel entscheidet: Fühlt es sich flott an, ist es zu schnell.',
        'Hör auf, wenn ein Schmerz deinen Laufstil verändert.',
        'Frierst du in der Hitze oder bist durcheinander, ist das ein Notfall: Geh in den Schatten, kühl dich mit Wasser und ruf Hilfe.',
      ],
    },
  },
  trail_run: {
    en: {
      steps: [
        'Check the weather and the daylight, tell someone your route, and take phone, water and a jacket.',
        'Run the first kilometres easily, until your ankles have got used to uneven ground.',
        'Uphill take small steps, and walk with your hands on your thighs where it’s steep.',
        'Downhill stay light: quick short steps, soft knees and your arms out for balance.',
        'Turn back when the weather changes or you’d have to hurry to be home before dark.',
      ],
      tips: [
        'Leaning back and braking with your heels is how people slip. Stay over your feet and slow down earlier.',
        'If your foot turns over, walk. On tired legs the second twist is the bad one.',
      ],
    },
    de: {
      steps: [
        'Schau nach Wetter und Tageslicht, sag jemandem deine Strecke und nimm Handy, Wasser und Jacke mit.',
        'Lauf die ersten Kilometer locker, bis sich die Fußgelenke an den unebenen Boden gewöhnt haben.',
        'Mach bergauf kleine Schritte und geh mit den Händen auf den Oberschenkeln, wo es steil wird.',
        'Bleib bergab leicht: schnelle kurze Schritte, weiche Knie und die Arme als Balancierstange.',
        'Kehr um, wenn das Wetter umschlägt oder du dich beeilen müsstest, um vor der Dunkelheit zurück zu sein.',
      ],
      tips: [
        'Wer sich zurücklehnt und mit den Fersen bremst, rutscht aus. Bleib über den Füßen und werd früher langsamer.',
        'Bist du umgeknickt, geh. Mit müden Beinen ist das zweite Mal das schlimme.',
      ],
    },
  },
  tempo_run: {
    en: {
      steps: [
        'Jog for ten to fifteen minutes and add three short bursts of speed.',
        'Over two minutes speed up to a pace at which you can still bring out three or four words.',
        'Hold it for 15 to 20 minutes with an even breath and relaxed hands.',
        'Jog for ten minutes until you can chat again.',
      ],
      tips: [
        'It’s not a race: if you have to fight for the last five minutes, you began too fast.',
        'The first time, run twice eight minutes with two minutes of jogging between.',
      ],
    },
    de: {
      steps: [
        'Trab zehn bis fünfzehn Minuten und häng drei kurze Steigerungen an.',
        'Werd über zwei Minuten schneller, bis du gerade noch drei, vier Wörter herausbringst.',
        'Halt das 15 bis 20 Minuten mit gleichmäßigem Atem und lockeren Händen.',
        'Trab zehn Minuten aus, bis du wieder plaudern kannst.',
      ],
      tips: [
        'Es ist kein Rennen: Musst du um die letzten fünf Minuten kämpfen, bist du zu schnell losgelaufen.',
        'Lauf beim ersten Mal zweimal acht Minuten mit zwei Minuten Trab dazwischen.',
      ],
    },
  },
  running_interval: {
    en: {
      steps: [
        'Jog for ten minutes, and then run three times 20 seconds, faster each time.',
        'Run fast for two or three minutes, so that you could just manage one minute more.',
        'Jog or walk for two minutes, until you no longer pant.',
        'Do five rounds and jog for ten minutes at the end.',
      ],
      tips: [
        'Everyone runs the first one too fast. Hold back, and let the last one be the quickest.',
        'Once a week is enough, with an easy day before and after.',
        'Stop if you feel sick or dizzy, and call for help if it hurts or presses in your chest.',
      ],
    },
    de: {
      steps: [
        'Trab zehn Minuten und lauf dann dreimal 20 Sekunden, jedes Mal schneller.',
        'Lauf zwei bis drei Minuten schnell, sodass du gerade noch eine Minute länger könntest.',
        'Trab oder geh zwei Minuten, bis du nicht mehr keuchst.',
        'Mach fünf Runden und trab zum Schluss zehn Minuten aus.',
      ],
      tips: [
        'Die erste Runde laufen alle zu schnell. Halt dich zurück, die letzte soll die flotteste sein.',
        'Einmal pro Woche reicht, davor und danach ein ruhiger Tag.',
        'Hör auf, wenn dir schlecht oder schwindlig wird, und ruf Hilfe, wenn es in der Brust schmerzt oder drückt.',
      ],
    },
  },
  track_intervals: {
    en: {
      steps: [
        'Jog four laps on the outer lanes and add three bursts of speed along the straight.',
        'Run one lap on the inner lane and take the time at 200 metres: both halves should be equal.',
        'Step off the inner lane and jog 200 metres.',
        'Repeat it six times, and jog two laps the other way round if the track is empty.',
      ],
      tips: [
        'If a lap is more than three seconds slower than the one before, you’re done for today.',
        'Look over your shoulder before you cross a lane: whoever runs fast can’t dodge you.',
      ],
    },
    de: {
      steps: [
        'Trab vier Runden auf den äußeren Bahnen und mach auf der Geraden drei Steigerungen.',
        'Lauf eine Runde auf der Innenbahn und nimm die Zeit bei 200 Metern: Beide Hälften sollten gleich sein.',
        'Verlass die Innenbahn und trab 200 Meter.',
        'Mach das sechsmal und trab zwei Runden aus, andersherum, wenn die Bahn leer ist.',
      ],
      tips: [
        'Ist eine Runde über drei Sekunden langsamer als die davor, reicht es für heute.',
        'Schau über die Schulter, bevor du eine Bahn kreuzt: Wer schnell läuft, kann nicht ausweichen.',
      ],
    },
  },
  hill_repeats: {
    en: {
      steps: [
        'Jog for ten to fifteen minutes to an even slope that takes 30 to 60 seconds and has no traffic.',
        'Run up with short steps, high knees and strong arms, your gaze a few metres ahead.',
        'Lean into the slope from your ankles and stay tall in your hips.',
        'Turn round at the top, walk down and wait until your breath is calm.',
        'Do four the first time, later up to ten, and jog home.',
      ],
      tips: [
        'Bending at the waist costs air and power: think of pushing the hill away behind you.',
        'Don’t race down. That’s what makes knees and thighs sore.',
      ],
    },
    de: {
      steps: [
        'Trab zehn bis fünfzehn Minuten zu einem gleichmäßigen Hang ohne Verkehr, der 30 bis 60 Sekunden dauert.',
        'Lauf mit kurzen Schritten, hohen Knien und kräftigen Armen hinauf, den Blick ein paar Meter voraus.',
        'Lehn dich aus den Fußgelenken in den Hang und bleib in der Hüfte lang.',
        'Dreh oben um, geh hinunter und warte, bis der Atem ruhig ist.',
        'Mach beim ersten Mal vier, später bis zu zehn, und trab nach Hause.',
      ],
      tips: [
        'Wer in der Taille einknickt, verliert Luft und Kraft: Stell dir vor, du schiebst den Berg hinter dich.',
        'Renn nicht hinunter. Genau das geht auf Knie und Oberschenkel.',
      ],
    },
  },
  sprints: {
    en: {
      steps: [
        'Warm up for fifteen minutes: jog, swing your legs, skip with high knees.',
        'Run 50 metres three times, at about 60, 75 and 90 percent.',
        'Sprint 30 to 60 metres on a flat, dry surface: tall, on the balls of your feet, with loose jaw and hands.',
        'Let it run out over 20 metres instead of stopping short.',
        'Walk back and rest two to three minutes. Four to six are enough.',
      ],
      tips: [
        'Reaching forwards with your foot is the mistake that tears hamstrings. Set it down below your hips.',
        'Stop at the first twinge in the back of your thigh, even if it’s the second sprint.',
        'New to it? Sprint up a gentle hill for the first four weeks: that’s kinder to your muscles.',
      ],
    },
    de: {
      steps: [
        'Wärm dich fünfzehn Minuten auf: traben, Beine schwingen, hüpfen mit hohen Knien.',
        'Lauf dreimal 50 Meter, mit etwa 60, 75 und 90 Prozent.',
        'Sprinte 30 bis 60 Meter auf ebenem, trockenem Boden: groß, auf den Ballen, Kiefer und Hände locker.',
        'Lauf über 20 Meter aus, statt abrupt zu bremsen.',
        'Geh zurück und mach zwei bis drei Minuten Pause. Vier bis sechs reichen.',
      ],
      tips: [
        'Wer mit dem Fuß weit nach vorn greift, zerrt sich hinten den Oberschenkel. Setz ihn unter der Hüfte auf.',
        'Hör beim ersten Ziepen hinten im Oberschenkel auf, auch wenn es erst der zweite Sprint ist.',
        'Neu dabei? Sprinte die ersten vier Wochen einen sanften Hügel hinauf: Das schont die Muskeln.',
      ],
    },
  },
  walking_session: {
    en: {
      steps: [
        'Choose a round that brings you back to where you began.',
        'Roll from heel to toes and let your arms swing.',
        'After a few minutes go faster, until you breathe deeper but can still talk.',
        'Ease off towards the end.',
      ],
      tips: [
        'A hill or a flight of stairs on the way raises the effort without any hurry.',
        'Three times ten minutes count just as much as half an hour at once.',
      ],
    },
    de: {
      steps: [
        'Such dir eine Runde, die dich an den Anfang zurückbringt.',
        'Roll von der Ferse zu den Zehen ab und lass die Arme schwingen.',
        'Geh nach ein paar Minuten schneller, bis du tiefer atmest, aber noch reden kannst.',
        'Lass es gegen Ende ruhiger werden.',
      ],
      tips: [
        'Ein Hügel oder eine Treppe unterwegs macht es anstrengender, ganz ohne Eile.',
        'Dreimal zehn Minuten zählen genauso viel wie eine halbe Stunde am Stück.',
      ],
    },
  },
  walking_recovery: {
    en: {
      steps: [
        'Put on comfortable shoes and choose a flat way.',
        'Stroll for 20 to 30 minutes, slowly enough to breathe through your nose.',
        'Swing your arms loosely and take longer steps once your legs feel less stiff.',
        'Finish before you get tired.',
      ],
      tips: [
        'If you begin to sweat, you’re training again: slow down.',
        'Sore muscles ease as you walk. If a joint hurts more with every minute, go home and rest it.',
      ],
    },
    de: {
      steps: [
        'Zieh bequeme Schuhe an und nimm einen flachen Weg.',
        'Schlendere 20 bis 30 Minuten, so langsam, dass du durch die Nase atmen kannst.',
        'Lass die Arme locker schwingen und mach längere Schritte, sobald die Beine weniger steif sind.',
        'Hör auf, bevor du müde wirst.',
      ],
      tips: [
        'Kommst du ins Schwitzen, trainierst du schon wieder: Geh langsamer.',
        'Muskelkater lässt beim Gehen nach. Schmerzt ein Gelenk mit jeder Minute mehr, geh nach Hause und schon es.',
      ],
    },
  },
  cycling_session: {
    en: {
      steps: [
        'Put on your helmet and check tyres, brakes and saddle: with your heel on the low pedal your leg should be straight.',
        'Ride the first ten minutes in an easy gear.',
        'Turn your legs 80 to 90 times a minute and change gear before it gets hard.',
        'Roll home for five minutes with hardly any pressure.',
      ],
      tips: [
        'Drink a few mouthfuls every fifteen minutes, and take food on rides of over ninety.',
        'Change your hand position often, and keep your elbows soft.',
      ],
    },
    de: {
      steps: [
        'Setz den Helm auf und prüf Reifen, Bremsen und Sattel: Mit der Ferse auf dem unteren Pedal soll das Bein gestreckt sein.',
        'Fahr die ersten zehn Minuten in einem leichten Gang.',
        'Tritt 80- bis 90-mal pro Minute und schalte, bevor es schwer wird.',
        'Roll zum Schluss fünf Minuten fast ohne Druck aus.',
      ],
      tips: [
        'Trink alle fünfzehn Minuten ein paar Schlucke und nimm bei mehr als neunzig Minuten etwas zu essen mit.',
        'Wechsle oft die Griffposition und halt die Ellbogen locker.',
      ],
    },
  },
  road_ride: {
    en: {
      steps: [
        'Put on your helmet, try both brakes, pump up the tyres and switch on the lights.',
        'Ride easily for the first ten minutes, hands on the brake hoods and elbows soft.',
        'Keep up an effort at which you can still talk, and change down before each climb.',
        'Brake before the bend, not in it, and hold the inner pedal up.',
        'Eat and drink every half hour, and take the last ten minutes gently.',
      ],
      tips: [
        'Ride a door’s width away from parked cars and don’t weave in and out between them.',
        'Turn round before half of your strength is gone, and begin against the wind.',
      ],
    },
    de: {
      steps: [
        'Setz den Helm auf, probier beide Bremsen, pump die Reifen auf und mach das Licht an.',
        'Roll die ersten zehn Minuten locker, die Hände an den Bremsgriffen, die Ellbogen weich.',
        'Fahr so, dass du noch reden kannst, und schalte vor jedem Anstieg herunter.',
        'Brems vor der Kurve, nicht in ihr, und lass das innere Pedal oben.',
        'Iss und trink jede halbe Stunde etwas und fahr die letzten zehn Minuten ruhig.',
      ],
      tips: [
        'Halt zu parkenden Autos eine Türbreite Abstand und schlängle dich nicht zwischen ihnen durch.',
        'Dreh um, bevor die halbe Kraft weg ist, und fahr zuerst gegen den Wind.',
      ],
    },
  },
  gravel_ride: {
    en: {
      steps: [
        'Let some air out of the tyres, within the range on their side, and pack a spare tube, pump and tool.',
        'On loose ground stay seated, pedal evenly and let the bike dance under you.',
        'Look for the firm line and steer gently: where you look is where you’ll go.',
        'Brake early with both brakes on the straight, and let go of the front one before you turn.',
        'Downhill hold the lower part of the bars, level your pedals and slide your hips back.',
      ],
      tips: [
        'Pulling hard on the front brake in gravel takes the wheel away from you. Slow down sooner instead.',
        'Reception is poor in the woods: tell someone your round, and turn back while it’s light.',
      ],
    },
    de: {
      steps: [
        'Lass etwas Luft aus den Reifen, im Rahmen der Angabe auf der Flanke, und pack Schlauch, Pumpe und Werkzeug ein.',
        'Bleib auf losem Boden sitzen, tritt gleichmäßig und lass das Rad unter dir tänzeln.',
        'Such die feste Spur und lenk sanft: Du fährst dorthin, wo du hinschaust.',
        'Brems früh und auf der Geraden mit beiden Bremsen und lass die vordere los, bevor du einlenkst.',
        'Greif bergab unten am Lenker, stell die Pedale waagerecht und schieb die Hüfte nach hinten.',
      ],
      tips: [
        'Ein harter Griff zur Vorderbremse zieht dir im Schotter das Rad weg. Werd lieber früher langsam.',
        'Im Wald ist der Empfang schlecht: Sag jemandem deine Runde und kehr um, solange es hell ist.',
      ],
    },
  },
  mountain_bike_ride: {
    en: {
      steps: [
        'Wear a helmet, gloves and knee pads, and try the brakes before the first descent.',
        'Stand on level pedals for the downhill: knees and elbows bent, hips above the saddle, one finger on each brake.',
        'Slow down before roots and rocks, then let go of the brakes and roll over them straight.',
        'Uphill sit on the tip of the saddle and lean forwards, so that the front wheel stays down.',
        'Get off and look at whatever you can’t judge. Pushing is part of it.',
      ],
      tips: [
        'Stiff arms and a look at the rock in front of you throw you off. Bend your elbows and look for the exit.',
        'If you have to bail out, drop the bike and step off behind it or uphill.',
        'Don’t ride unknown trails alone, and stop while your hands can still brake.',
      ],
    },
    de: {
      steps: [
        'Trag Helm, Handschuhe und Knieschoner und probier die Bremsen vor der ersten Abfahrt.',
        'Steh bergab auf waagerechten Pedalen: Knie und Ellbogen gebeugt, Hüfte über dem Sattel, je ein Finger an der Bremse.',
        'Werd vor Wurzeln und Steinen langsamer, lass dann die Bremsen los und roll gerade darüber.',
        'Rutsch bergauf auf die Sattelspitze und beug dich vor, damit das Vorderrad unten bleibt.',
        'Steig ab und schau dir an, was du nicht einschätzen kannst. Schieben gehört dazu.',
      ],
      tips: [
        'Steife Arme und der Blick auf den Stein vor dir werfen dich ab. Beug die Ellbogen und such den Ausweg.',
        'Musst du abspringen, lass das Rad los und steig nach hinten oder zur Bergseite ab.',
        'Fahr unbekannte Trails nicht allein und hör auf, solange die Hände noch bremsen können.',
      ],
    },
  },
  indoor_trainer_ride: {
    en: {
      steps: [
        'Clamp the bike in and rock it: nothing may wobble. Put the fan in front and two full bottles within reach.',
        'Pedal easily for ten minutes and raise your cadence to about 90.',
        'Ride three times eight minutes so hard that you can only speak in short sentences, with four easy ones between.',
        'Pedal lightly for five minutes and get off slowly.',
      ],
      tips: [
        'Stand up for ten pedal strokes every few minutes. Otherwise your seat goes numb, since you never roll.',
        'Heat is what stops you indoors. If you get dizzy or stop sweating, get off and cool down.',
      ],
    },
    de: {
      steps: [
        'Spann das Rad ein und rüttle daran: Nichts darf wackeln. Stell den Ventilator davor und zwei volle Flaschen in Reichweite.',
        'Tritt zehn Minuten locker und steigere die Trittfrequenz auf etwa 90.',
        'Fahr dreimal acht Minuten so kräftig, dass nur noch kurze Sätze gehen, mit je vier lockeren dazwischen.',
        'Tritt fünf Minuten leicht aus und steig langsam ab.',
      ],
      tips: [
        'Steh alle paar Minuten für zehn Tritte auf. Sonst schläft dir der Po ein, weil du nie rollst.',
        'Drinnen bremst dich die Hitze. Wird dir schwindlig oder schwitzt du nicht mehr, steig ab und kühl dich ab.',
      ],
    },
  },
  skating: {
    en: {
      steps: [
        'Put on helmet, wrist guards and knee pads, and choose a smooth, level place without traffic.',
        'Stand with your heels together and toes apart, bend your knees and keep your hands in front of you.',
        'Push one foot out to the side, glide on the other, and bring the first one back under your hips.',
        'Practise braking next: weight on the back leg, the foot with the brake forwards, and lift its toes until the rubber drags.',
        'On ice press both heels outwards instead, as in a snowplough. Skate on a lake only once it’s officially open.',
        'Only then go faster, and stay away from slopes on which you can’t brake.',
      ],
      tips: [
        'When you begin to fall, go down on your knees and slide on the pads. Leaning back lands you on your head.',
        'Stiff legs make you wobble: bend them until your knees hide your toes.',
      ],
    },
    de: {
      steps: [
        'Zieh Helm, Handgelenk- und Knieschoner an und such dir einen glatten, ebenen Platz ohne Verkehr.',
        'Steh mit den Fersen zusammen und den Zehen auseinander, beug die Knie und halt die Hände vor dir.',
        'Drück einen Fuß zur Seite weg, gleite auf dem anderen und hol den ersten wieder unter die Hüfte.',
        'Üb dann das Bremsen: Gewicht aufs hintere Bein, den Fuß mit dem Stopper nach vorn und die Zehen hoch, bis der Gummi schleift.',
        'Drück auf Eis stattdessen beide Fersen nach außen wie beim Schneepflug. Geh nur auf Seen, die freigegeben sind.',
        'Werd erst danach schneller und meid Gefälle, auf denen du nicht bremsen kannst.',
      ],
      tips: [
        'Kippst du, geh auf die Knie und rutsch auf den Schonern. Wer sich zurücklehnt, landet auf dem Hinterkopf.',
        'Steife Beine wackeln: Beug sie, bis die Knie die Zehen verdecken.',
      ],
    },
  },
  hiking: {
    en: {
      steps: [
        'Check the weather, the length and the climb, and tell someone where you’re going.',
        'Set out at a pace at which you can chat.',
        'Uphill take short steps with your whole foot down, downhill bend your knees.',
        'Rest briefly every hour, drink and eat a little.',
      ],
      tips: [
        'Turn back in time: the summit is only half of the way. When you hear thunder, get off the ridge and away from lone trees.',
        'Poles take a good part of the load off your knees on the descent.',
      ],
    },
    de: {
      steps: [
        'Prüf Wetter, Länge und Höhenmeter und sag jemandem, wohin du gehst.',
        'Geh in einem Tempo los, bei dem du plaudern kannst.',
        'Bergauf kurze Schritte mit dem ganzen Fuß, bergab weiche Knie.',
        'Mach jede Stunde eine kurze Pause, trink und iss eine Kleinigkeit.',
      ],
      tips: [
        'Kehr rechtzeitig um: Der Gipfel ist erst die halbe Strecke. Hörst du Donner, geh vom Grat herunter und weg von einzelnen Bäumen.',
        'Stöcke nehmen den Knien im Abstieg einen guten Teil der Last ab.',
      ],
    },
  },
  climbing: {
    en: {
      steps: [
        'Warm up for ten minutes and climb two easy routes first.',
        'Check knot, harness and belay device with your partner before every start.',
        'Place your feet precisely and push yourself up with your legs.',
        'Rest on straight arms, shake out and plan the next moves from there.',
      ],
      tips: [
        'Clip from a good hold with the carabiner between hips and face, not high above your head.',
        'Write down the grade and the number of tries: that shows your progress best.',
      ],
    },
    de: {
      steps: [
        'Wärm dich zehn Minuten auf und klettere zuerst zwei leichte Routen.',
        'Prüft vor jedem Start gegenseitig Knoten, Gurt und Sicherungsgerät.',
        'Setz die Füße genau und drück dich mit den Beinen hoch.',
        'Ruh dich an gestreckten Armen aus, schüttle aus und plan von dort die nächsten Züge.',
      ],
      tips: [
        'Klippe von einem guten Griff aus, mit dem Karabiner zwischen Hüfte und Gesicht, nicht weit über dem Kopf.',
        'Notier Grad und Zahl der Versuche: Das zeigt deinen Fortschritt am besten.',
      ],
    },
  },
  bouldering: {
    en: {
      steps: [
        'Warm up shoulders, fingers and hips, then climb a few problems well below your limit.',
        'Look at a problem from below and decide which hand and foot go where.',
        'Try it with full attention and rest two to four minutes before the next attempt.',
        'Climb down if you can, or land on both feet, bend your knees and roll back.',
      ],
      tips: [
        'Look before you stand anywhere: nobody should be below a climber.',
        'Stop while you’re still strong. Fingers need longer to recover than muscles.',
      ],
    },
    de: {
      steps: [
        'Wärm Schultern, Finger und Hüfte auf und klettere ein paar Boulder weit unter deinem Limit.',
        'Schau dir den Boulder von unten an und überleg, welche Hand und welcher Fuß wohin gehen.',
        'Versuch ihn mit voller Aufmerksamkeit und mach zwei bis vier Minuten Pause bis zum nächsten Versuch.',
        'Klettere ab, wenn es geht, oder lande auf beiden Füßen, beug die Knie und roll nach hinten ab.',
      ],
      tips: [
        'Schau, wo du stehst: Unter Kletternden sollte niemand sein.',
        'Hör auf, solange du noch Kraft hast. Finger erholen sich langsamer als Muskeln.',
      ],
    },
  },
  hangboard_repeaters: {
    en: {
      steps: [
        'Warm up for at least ten minutes and end with a few easy hangs on big holds.',
        'Put your fingers on the edge, half-crimped or open, and pull your shoulders down.',
        'Take your weight off the floor smoothly and hang with slightly bent elbows.',
        'Step down at the end of the time, rest as planned and repeat.',
      ],
      tips: [
        'Wait until you’ve finished growing, at about 16 to 18: before that, hard finger training can damage the growth plates in your fingers.',
        'Choose an edge on which you could hang for three seconds more.',
        'In your first year of climbing the wall itself is the better finger training.',
      ],
    },
    de: {
      steps: [
        'Wärm dich mindestens zehn Minuten auf, zum Schluss mit ein paar leichten Hängen an großen Griffen.',
        'Leg die Finger halb aufgestellt oder offen auf die Leiste und zieh die Schultern nach unten.',
        'Nimm das Gewicht langsam vom Boden und häng mit leicht gebeugten Ellbogen.',
        'Steig am Ende der Zeit ab, mach die geplante Pause und wiederhol es.',
      ],
      tips: [
        'Warte, bis du ausgewachsen bist, etwa mit 16 bis 18: Vorher kann hartes Fingertraining die Wachstumsfugen der Finger schädigen.',
        'Wähl eine Leiste, an der du noch drei Sekunden länger hängen könntest.',
        'Im ersten Kletterjahr ist die Wand selbst das bessere Fingertraining.',
      ],
    },
  },
  no_hang_finger_lift: {
    en: {
      steps: [
        'Load the block, stand over it and lay your fingers on the edge, half-crimped or open.',
        'Straighten your arm and pull your shoulder back.',
        'Lift by straightening your legs until the weight is just off the floor.',
        'Hold for the planned time, put it down gently and change hands.',
      ],
      tips: [
        'Wait until you’ve finished growing, at about 16 to 18: before that, hard finger training can damage the growth plates in your fingers.',
        'Build up over three or four lighter lifts before the first real one.',
        'The finger position must not change: if it opens, take weight off.',
      ],
    },
    de: {
      steps: [
        'Belade den Block, stell dich darüber und leg die Finger halb aufgestellt oder offen auf die Leiste.',
        'Streck den Arm und zieh die Schulter zurück.',
        'Heb mit den Beinen, bis das Gewicht knapp über dem Boden schwebt.',
        'Halt die geplante Zeit, setz sanft ab und wechsle die Hand.',
      ],
      tips: [
        'Warte, bis du ausgewachsen bist, etwa mit 16 bis 18: Vorher kann hartes Fingertraining die Wachstumsfugen der Finger schädigen.',
        'Steigere dich über drei bis vier leichtere Versuche bis zum ersten richtigen.',
        'Die Fingerstellung darf sich nicht ändern: Geht sie auf, nimm Gewicht weg.',
      ],
    },
  },
  antagonist_conditioning: {
    en: {
      steps: [
        'Do it after easy climbing or on a day off, two or three times a week.',
        'Do 8 to 12 push-ups. At the top, push the floor away until your shoulder blades move apart.',
        'Do 8 to 12 more with your hands at shoulder width and your elbows close to your ribs.',
        'Turn your forearms outwards against a light band with your elbows at your sides, fifteen times.',
        'Pull the band apart in front of your chest, fifteen times, rest for a minute and do two more rounds.',
      ],
      tips: [
        'Shoulders that creep up to your ears spoil it: put your knees down or take a lighter band.',
        'Never before hard climbing. Tired shoulders hold you worse on the wall.',
      ],
    },
    de: {
      steps: [
        'Mach es nach leichtem Klettern oder an einem freien Tag, zwei- bis dreimal pro Woche.',
        'Mach 8 bis 12 Liegestütze. Schieb oben den Boden weg, bis die Schulterblätter auseinandergehen.',
        'Mach noch 8 bis 12 mit den Händen schulterbreit und den Ellbogen nah an den Rippen.',
        'Dreh die Unterarme mit anliegenden Ellbogen gegen ein leichtes Band nach außen, fünfzehnmal.',
        'Zieh das Band vor der Brust auseinander, fünfzehnmal, mach eine Minute Pause und dann noch zwei Runden.',
      ],
      tips: [
        'Wandern die Schultern zu den Ohren, bringt es nichts: Setz die Knie ab oder nimm ein leichteres Band.',
        'Nie vor hartem Klettern: Müde Schultern halten dich an der Wand schlechter.',
      ],
    },
  },
}
