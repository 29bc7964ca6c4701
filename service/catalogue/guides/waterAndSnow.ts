/*
 * Supplies fixed how-to texts for water and snow activities in English and German, as plain data
 * with no logic of its own. A reader goes from activity key to language code, `en` or `de`, and
 * finds two string lists: `steps`, which follow the order of doing, and `tips`, which hold
 * warnings and fixes for common mistakes. The two languages run in parallel, with the same number
 * of steps and tips under each activity and the same advice at each position. The import is
 * type-only, so it is erased on compilation and `./guide` is not loaded at run time on account of
 * this module.
 */
import type { Guides } from './guide'

/**
 * Change both languages together: in `ski_touring` the second tip gives 35 degrees at level 2 and
 * 30 at level 3 in `en` and `de` alike, and nothing here compares them. Keep the order of `steps`,
 * since later ones build on earlier ones; in `rowing` the blades drop in before the legs push.
 * Similar keys differ in scope: `skiing` and `snowboarding` cover a day on the piste,
 * `alpine_skiing` and `snowboarding_session` the turning technique. Apostrophes inside the texts
 * are the curly ’, because a straight one would end the single-quoted string unless escaped.
 */
export const waterAndSnowGuides: Guides = {
  open_water_swimming: {
    en: {
      steps: [
        'Take someone who swims or paddles beside you, a bright cap and a buoy on a belt. Ask locals about currents and boats.',
        'Wade in slowly, wet your face and neck, and wait until your breath is calm. That takes a minute or two.',
        'Swim along the shore rather than straight out, where you could stand up or get out soon.',
        'Look ahead every six to eight strokes, steer by a tree or a house, and turn round at half of your time.',
        'Get out while you still feel warm, dry yourself at once and put on a hat and warm clothes.',
      ],
      tips: [
        'Fear or cramp? Roll on to your back, hold the buoy, breathe out long and wave with one arm.',
        'Shivering, clumsy fingers or slow thoughts mean out now. Below 18 °C wear a wetsuit and stay only for minutes at first. With heart trouble or high blood pressure avoid cold water.',
        'Don’t go in during a thunderstorm, in high waves or after alcohol.',
      ],
    },
    de: {
      steps: [
        'Nimm jemanden mit, der neben dir schwimmt oder paddelt, dazu eine helle Kappe und eine Boje am Gurt. Frag Ortskundige nach Strömung und Booten.',
        'Geh langsam hinein, mach Gesicht und Nacken nass und warte, bis der Atem ruhig ist. Das dauert ein, zwei Minuten.',
        'Schwimm am Ufer entlang statt geradeaus hinaus, dort, wo du bald stehen oder aussteigen könntest.',
        'Schau alle sechs bis acht Züge nach vorn, ziel auf einen Baum oder ein Haus und dreh nach der halben Zeit um.',
        'Steig aus, solange dir noch warm ist, trockne dich sofort ab und zieh Mütze und warme Sachen an.',
      ],
      tips: [
        'Angst oder Krampf? Dreh dich auf den Rücken, halt dich an der Boje fest, atme lang aus und wink mit einem Arm.',
        'Zittern, klamme Finger oder träge Gedanken heißen: sofort raus. Unter 18 °C trag einen Neoprenanzug und bleib anfangs nur Minuten. Bei Herzproblemen oder Bluthochdruck meide kaltes Wasser.',
        'Geh bei Gewitter, hohen Wellen und nach Alkohol nicht ins Wasser.',
      ],
    },
  },
  swimming_session: {
    en: {
      steps: [
        'Swim in a pool with a lifeguard, and choose a lane whose speed suits you.',
        'Begin with four easy lengths in any stroke.',
        'Swim eight to twelve times one or two lengths, and rest 20 seconds at the wall after each.',
        'Change the stroke when your shoulders tire, and end with four slow lengths.',
      ],
      tips: [
        'Holding your breath is what makes you tired: breathe out steadily under water.',
        'Never take a row of fast deep breaths to dive further. You can pass out under water without feeling it come.',
      ],
    },
    de: {
      steps: [
        'Schwimm in einem Bad mit Aufsicht und such dir eine Bahn, deren Tempo zu dir passt.',
        'Fang mit vier lockeren Bahnen in irgendeinem Stil an.',
        'Schwimm acht- bis zwölfmal ein oder zwei Bahnen und mach danach jeweils 20 Sekunden Pause am Rand.',
        'Wechsle den Stil, wenn die Schultern müde werden, und hör mit vier langsamen Bahnen auf.',
      ],
      tips: [
        'Müde macht vor allem das Luftanhalten: Atme unter Wasser gleichmäßig aus.',
        'Atme nie mehrmals schnell und tief, um weiter tauchen zu können. Du kannst unter Wasser ohnmächtig werden, ohne es zu merken.',
      ],
    },
  },
  swimming_freestyle: {
    en: {
      steps: [
        'Lie flat in the water and look at the bottom of the pool.',
        'Put one hand in ahead of its shoulder, reach forwards and press the water back past your hip.',
        'Roll your body to that side and breathe in with half your face in the water.',
        'Breathe out steadily under water and keep a light kick from the hips.',
      ],
      tips: [
        'Sinking legs usually come from a raised head.',
        'Count your strokes per length: fewer at the same time means better technique.',
      ],
    },
    de: {
      steps: [
        'Lieg flach im Wasser und schau auf den Beckenboden.',
        'Tauch eine Hand vor der Schulter ein, streck dich nach vorn und drück das Wasser bis hinter die Hüfte.',
        'Roll den Körper zur Seite und atme ein, das halbe Gesicht bleibt im Wasser.',
        'Atme unter Wasser gleichmäßig aus und schlag leicht aus der Hüfte mit den Beinen.',
      ],
      tips: [
        'Sinkende Beine kommen meist von einem gehobenen Kopf.',
        'Zähl die Züge pro Bahn: Weniger in derselben Zeit heißt bessere Technik.',
      ],
    },
  },
  backstroke: {
    en: {
      steps: [
        'Push off from the wall on your back with your ears in the water and your belly near the surface.',
        'Lift one arm straight, thumb first, and put it in above its shoulder, little finger first.',
        'Bend your elbow and press the water towards your feet, until your hand is beside your thigh.',
        'Let your shoulders roll with each arm and kick steadily from the hips.',
        'Count your strokes from the flags to the wall once, slowly. From then on you know when to reach for it.',
      ],
      tips: [
        'If you seem to sit in the water, push your hips up and look straight at the ceiling.',
        'Without flags stop early and look round: heads hit the wall more often than you’d think.',
      ],
    },
    de: {
      steps: [
        'Stoß dich in Rückenlage vom Rand ab, die Ohren im Wasser, der Bauch dicht unter der Oberfläche.',
        'Heb einen Arm gestreckt heraus, Daumen zuerst, und tauch ihn über der Schulter ein, kleiner Finger zuerst.',
        'Beug den Ellbogen und drück das Wasser zu den Füßen, bis die Hand neben dem Oberschenkel ist.',
        'Lass die Schultern mit jedem Arm rollen und schlag gleichmäßig aus der Hüfte mit den Beinen.',
        'Zähl einmal in Ruhe die Züge von den Fähnchen bis zum Rand. Dann weißt du immer, wann er kommt.',
      ],
      tips: [
        'Sitzt du eher im Wasser, schieb die Hüfte hoch und schau senkrecht zur Decke.',
        'Hör ohne Fähnchen früh auf und schau dich um: Köpfe stoßen öfter an den Rand, als man denkt.',
      ],
    },
  },
  breaststroke: {
    en: {
      steps: [
        'Lie stretched out with your face in the water, hands together in front.',
        'Sweep your hands outwards and in again below your chin, and breathe in as your head comes up.',
        'Draw your heels towards your bottom with your knees no wider than your shoulders, and turn your feet out.',
        'Kick back and together while your arms shoot forwards and your face goes down again.',
        'Glide with straight arms and legs until you begin to slow down, and breathe out.',
      ],
      tips: [
        'Don’t pull past your shoulders: the hands get stuck at your hips and your head sinks.',
        'If the insides of your knees hurt, kick narrower and softer. Swimming with your head up strains your neck.',
      ],
    },
    de: {
      steps: [
        'Lieg lang gestreckt mit dem Gesicht im Wasser, die Hände vorn zusammen.',
        'Führ die Hände nach außen und unter dem Kinn wieder zusammen und atme ein, wenn der Kopf hochkommt.',
        'Zieh die Fersen zum Po, die Knie höchstens schulterbreit, und dreh die Füße nach außen.',
        'Schlag die Beine nach hinten zusammen, während die Arme nach vorn schießen und das Gesicht wieder eintaucht.',
        'Gleite mit gestreckten Armen und Beinen, bis du langsamer wirst, und atme dabei aus.',
      ],
      tips: [
        'Zieh nicht weiter als bis zu den Schultern: Sonst hängen die Hände an der Hüfte fest und der Kopf sinkt.',
        'Schmerzen die Knie innen, schlag enger und sanfter. Wer den Kopf oben lässt, plagt den Nacken.',
      ],
    },
  },
  butterfly: {
    en: {
      steps: [
        'Learn the wave first: arms in front, press your chest down and let hips and legs follow, four times 15 metres.',
        'Put both hands in at shoulder width and kick.',
        'Pull under your body towards your hips with high elbows, and kick again as your hands leave the water.',
        'Breathe in as they pull, chin just above the water, and have your face down before your arms come over.',
        'Swing the arms forwards low and loose. Swim half a length at a time and rest until it’s easy again.',
      ],
      tips: [
        'A late breath with a high head makes the hips sink, and then the shoulders do all the work.',
        'Stop as soon as your arms no longer clear the water. If your shoulder pinches, go back to one arm at a time.',
      ],
    },
    de: {
      steps: [
        'Lern zuerst die Welle: Arme vorn, drück die Brust nach unten und lass Hüfte und Beine folgen, viermal 15 Meter.',
        'Tauch beide Hände schulterbreit ein und schlag mit den Beinen.',
        'Zieh mit hohen Ellbogen unter dem Körper zur Hüfte und schlag noch einmal, wenn die Hände das Wasser verlassen.',
        'Atme beim Ziehen ein, das Kinn knapp über dem Wasser. Das Gesicht ist wieder unten, bevor die Arme vorkommen.',
        'Schwing die Arme flach und locker nach vorn. Schwimm je eine halbe Bahn und mach Pause, bis es wieder leicht geht.',
      ],
      tips: [
        'Wer spät und mit hohem Kopf atmet, lässt die Hüfte sinken, und dann machen die Schultern alles allein.',
        'Hör auf, sobald die Arme nicht mehr frei über das Wasser kommen. Zwickt die Schulter, üb wieder mit einem Arm.',
      ],
    },
  },
  swim_kick_set: {
    en: {
      steps: [
        'Hold the board at its far end with straight arms and your face in the water, or lie on your back without one.',
        'Kick from the hips, up and down about the width of a foot, with toes pointed and ankles loose.',
        'With the board, lift your head to breathe and lay it down again at once.',
        'Swim six to eight lengths and rest 20 to 30 seconds after each.',
      ],
      tips: [
        'If you’re hardly moving, you’re cycling with your knees: keep your legs longer and kick smaller.',
        'Cramp in the calf? Hold the wall, stretch your leg and pull your toes towards you.',
      ],
    },
    de: {
      steps: [
        'Halt das Brett am vorderen Ende, Arme gestreckt, Gesicht im Wasser, oder leg dich ohne Brett auf den Rücken.',
        'Schlag aus der Hüfte auf und ab, etwa eine Fußlänge weit, die Zehen gestreckt, die Fußgelenke locker.',
        'Heb mit dem Brett den Kopf zum Atmen und leg ihn gleich wieder ab.',
        'Schwimm sechs bis acht Bahnen und mach nach jeder 20 bis 30 Sekunden Pause.',
      ],
      tips: [
        'Kommst du kaum voran, radelst du mit den Knien: Lass die Beine länger und schlag kleiner.',
        'Krampf in der Wade? Halt dich am Rand fest, streck das Bein und zieh die Zehen zu dir.',
      ],
    },
  },
  swim_pull_set: {
    en: {
      steps: [
        'Clamp the buoy between your thighs, as high as it goes, and leave your legs still.',
        'Put your hand in ahead of its shoulder and tip fingertips and forearm downwards, with the elbow staying high.',
        'Press the water back past your hip, then bring the arm forwards loosely.',
        'Breathe every third stroke and swim four to eight lengths, with 20 seconds’ rest after each.',
      ],
      tips: [
        'If your legs swing from side to side, your hand crosses the middle: put it in wider.',
        'It loads your shoulders more than ordinary swimming. Stop when it pinches, and leave hand paddles for later.',
      ],
    },
    de: {
      steps: [
        'Klemm den Pull Buoy möglichst weit oben zwischen die Oberschenkel und lass die Beine ruhig.',
        'Tauch die Hand vor der Schulter ein und kipp Fingerspitzen und Unterarm nach unten, der Ellbogen bleibt hoch.',
        'Drück das Wasser bis hinter die Hüfte und bring den Arm locker nach vorn.',
        'Atme bei jedem dritten Zug und schwimm vier bis acht Bahnen mit je 20 Sekunden Pause.',
      ],
      tips: [
        'Schlingern die Beine, greift die Hand über die Mitte: Tauch sie weiter außen ein.',
        'Das belastet die Schultern mehr als normales Schwimmen. Hör auf, wenn es zwickt, und lass Paddles für später.',
      ],
    },
  },
  aqua_jogging: {
    en: {
      steps: [
        'Fasten the belt tightly round your waist, so that it can’t slip up to your chest.',
        'Go into deep water next to the wall and hang upright, head above water.',
        'Lift one knee to hip height, then push the foot down and back, as if you were running on the spot.',
        'Swing your bent arms along with closed hands and lean forwards very slightly.',
        'After ten easy minutes do one minute fast and one slowly, ten times, and then jog out.',
      ],
      tips: [
        'If you paddle with your hands or lie on your front, you’re swimming. Get upright and take smaller steps.',
        'The belt is no life jacket: only go where you could swim back without it.',
      ],
    },
    de: {
      steps: [
        'Schnall den Gürtel fest um die Taille, damit er nicht zur Brust hochrutscht.',
        'Geh am Beckenrand ins tiefe Wasser und häng aufrecht darin, der Kopf ist über Wasser.',
        'Heb ein Knie auf Hüfthöhe und drück den Fuß nach unten hinten, als würdest du auf der Stelle laufen.',
        'Schwing die gebeugten Arme mit geschlossenen Händen mit und neig dich ganz leicht nach vorn.',
        'Lauf nach zehn lockeren Minuten im Wechsel eine Minute schnell und eine langsam, zehnmal, dann lauf aus.',
      ],
      tips: [
        'Wer mit den Händen paddelt oder sich flach legt, schwimmt. Richte dich auf und mach kleinere Schritte.',
        'Der Gürtel ist keine Rettungsweste: Geh nur dorthin, von wo du ohne ihn zurückschwimmen könntest.',
      ],
    },
  },
  kayaking: {
    en: {
      steps: [
        'Put on a buoyancy aid and clothes for the water, not for the air. Check wind and weather and go with someone.',
        'Practise capsizing in chest-deep water with someone beside the boat: lean forwards, pull the spray deck’s loop and push yourself out.',
        'Sit upright with your feet against the rests and your knees under the deck.',
        'Put the blade in by your toes, turn your trunk towards that side, and take it out at your hip.',
        'Stay near the shore, set out against the wind and turn round at half of your time.',
      ],
      tips: [
        'Pulling with your arms tires you within minutes. Keep them nearly straight and turn your chest.',
        'If you capsize, hold on to the boat: it floats, and it’s easier to see than a head.',
        'Keep away from weirs, even small ones: the water below holds boat and swimmer.',
      ],
    },
    de: {
      steps: [
        'Zieh eine Schwimmweste an und Kleidung für das Wasser, nicht für die Luft. Prüf Wind und Wetter und fahr nicht allein.',
        'Üb das Kentern in brusttiefem Wasser mit jemandem neben dem Boot: Beug dich vor, zieh die Schlaufe der Spritzdecke und drück dich heraus.',
        'Sitz aufrecht, die Füße an den Stützen, die Knie unter dem Deck.',
        'Setz das Blatt neben den Zehen ein, dreh den Rumpf zu dieser Seite und heb es an der Hüfte heraus.',
        'Bleib in Ufernähe, fahr zuerst gegen den Wind und dreh nach der halben Zeit um.',
      ],
      tips: [
        'Wer mit den Armen zieht, ist nach Minuten müde. Lass sie fast gestreckt und dreh die Brust.',
        'Kenterst du, halt dich am Boot fest: Es schwimmt und ist leichter zu sehen als ein Kopf.',
        'Halt dich von Wehren fern, auch von kleinen: Das Wasser darunter hält Boot und Mensch fest.',
      ],
    },
  },
  canoeing: {
    en: {
      steps: [
        'Put on a buoyancy aid, tie down your bags and tell someone where you’ll land.',
        'Step into the middle of the boat with both hands on its edges, and sit or kneel at once.',
        'One hand on top of the grip, one just above the blade: reach ahead of your knees and put the blade in upright.',
        'Turn your trunk to bring the boat up to the paddle, and take the blade out at your hip.',
        'Whoever sits at the back steers. Change sides together every ten to fifteen strokes.',
      ],
      tips: [
        'Don’t stand up and don’t lean over the edge: kneeling is the safest when it rocks.',
        'If you capsize, hold on to the boat, always on the upstream side, so that it can’t press you against a rock.',
        'Land well before any weir and carry the boat round it.',
      ],
    },
    de: {
      steps: [
        'Zieh eine Schwimmweste an, bind das Gepäck fest und sag jemandem, wo ihr anlegt.',
        'Steig in die Mitte des Boots, beide Hände an den Rändern, und setz oder knie dich sofort hin.',
        'Eine Hand oben auf dem Knauf, eine knapp über dem Blatt: Greif weit vor die Knie und setz das Blatt senkrecht ein.',
        'Zieh das Boot mit der Drehung des Rumpfs zum Paddel und heb das Blatt an der Hüfte heraus.',
        'Wer hinten sitzt, steuert. Wechselt alle zehn bis fünfzehn Schläge gemeinsam die Seite.',
      ],
      tips: [
        'Steh nicht auf und lehn dich nicht über den Rand: Wenn es schaukelt, ist Knien am sichersten.',
        'Kentert ihr, halt dich am Boot fest, immer auf der Seite, von der die Strömung kommt. Sonst drückt es dich gegen Steine.',
        'Leg lange vor jedem Wehr an und trag das Boot herum.',
      ],
    },
  },
  stand_up_paddleboarding: {
    en: {
      steps: [
        'Wear a buoyancy aid and the leash, and look at the wind: if it blows away from the shore, stay on land.',
        'Kneel on the board in knee-deep water and paddle a few strokes.',
        'Put one foot after the other beside the handle, hip-width apart, and stand up with soft knees and your gaze ahead.',
        'Reach forwards, put the whole blade in, pull it to your feet and change sides every few strokes.',
        'Set out against the wind, stay near the shore and kneel down when it gets choppy.',
      ],
      tips: [
        'Looking at your feet makes you wobble. If you fall, fall flat beside the board and climb on again from the side.',
        'The board floats: stay with it instead of swimming for the shore.',
        'On rivers never tie the leash to your ankle, where you can’t reach it. Use a belt that opens with one pull.',
      ],
    },
    de: {
      steps: [
        'Trag Schwimmweste und Leine und achte auf den Wind: Weht er vom Ufer weg, bleib an Land.',
        'Knie dich im knietiefen Wasser aufs Brett und mach ein paar Schläge.',
        'Stell einen Fuß nach dem anderen hüftbreit neben den Griff und steh mit weichen Knien auf, den Blick nach vorn.',
        'Greif weit nach vorn, tauch das ganze Blatt ein, zieh es bis zu den Füßen und wechsle alle paar Schläge die Seite.',
        'Fahr zuerst gegen den Wind, bleib in Ufernähe und knie dich hin, wenn es kabbelig wird.',
      ],
      tips: [
        'Der Blick auf die Füße macht wacklig. Fällst du, fall flach neben das Brett und steig von der Seite wieder auf.',
        'Das Brett schwimmt: Bleib dabei, statt zum Ufer zu schwimmen.',
        'Bind die Leine auf Flüssen nie ans Fußgelenk, dort kommst du nicht heran. Nimm einen Gurt, der mit einem Zug aufgeht.',
      ],
    },
  },
  rowing: {
    en: {
      steps: [
        'Go with a club or someone who rows, check that the shoes let go of your heels, and wear a buoyancy aid in cold water.',
        'Hold both handles as you step in, and close the rowlocks before you push off.',
        'Sit forward with straight arms, turn the blades upright and let them drop into the water.',
        'Push with your legs, then lean back a little, and only then draw the handles to your ribs.',
        'Press the handles down to lift the blades out, turn them flat and roll forwards slowly: arms, trunk, legs.',
        'Look over your shoulder every five strokes, since you’re travelling backwards.',
      ],
      tips: [
        'Bending your arms before your legs are straight is the usual mistake, and it makes your back sore.',
        'If a blade gets caught under water, stop pulling and let its handle swing past you. The other blade lies flat on the water and keeps you upright.',
        'If you capsize, stay with the boat. It floats.',
      ],
    },
    de: {
      steps: [
        'Fahr mit einem Verein oder jemandem, der rudert, prüf, ob die Schuhe die Fersen freigeben, und trag bei kaltem Wasser eine Schwimmweste.',
        'Halt beim Einsteigen beide Griffe fest und schließ die Dollen, bevor du ablegst.',
        'Sitz vorn mit gestreckten Armen, stell die Blätter senkrecht und lass sie ins Wasser fallen.',
        'Drück mit den Beinen, lehn dich dann etwas zurück und zieh erst zuletzt die Griffe zu den Rippen.',
        'Drück die Griffe nach unten, dreh die Blätter flach und roll langsam vor: Arme, Rumpf, Beine.',
        'Schau alle fünf Schläge über die Schulter, denn du fährst rückwärts.',
      ],
      tips: [
        'Der übliche Fehler sind Arme, die sich beugen, bevor die Beine gestreckt sind. Das rächt sich im Rücken.',
        'Bleibt ein Blatt unter Wasser hängen, hör auf zu ziehen und lass den Griff an dir vorbei. Das andere liegt flach auf dem Wasser und stützt dich.',
        'Kenterst du, bleib beim Boot. Es schwimmt.',
      ],
    },
  },
  ski_touring: {
    en: {
      steps: [
        'Read the avalanche report and the weather, choose a tour that suits both, and tell someone when you’ll be back.',
        'Pack probe, shovel, map and a warm layer, wear the transceiver switched on under your jacket, and check each other’s at the start.',
        'Stick the skins on, free your heels and slide the skis forwards without lifting them, at a pace at which you can talk.',
        'On the way up, keep ten metres apart on steep slopes.',
        'Turn back at the time you agreed on, even just below the top: the sun makes the snow heavier by the hour.',
        'At the top take the skins off and lock heels and boots. Ski steep slopes one at a time, from one safe place to the next.',
      ],
      tips: [
        'Never go alone, and go with a guide until you’ve taken an avalanche course. Equipment is no use to those who haven’t practised.',
        'At danger level 2 stay on slopes below 35 degrees, at 3 below 30 with nothing steeper above you, at 4 and 5 on open pistes.',
        'Tracks of others prove nothing. If the snow cracks or settles with a thump, go back the way you came.',
      ],
    },
    de: {
      steps: [
        'Lies Lawinenlagebericht und Wetter, wähl eine Tour, die zu beiden passt, und sag jemandem, wann du zurück bist.',
        'Pack Sonde, Schaufel, Karte und etwas Warmes ein, trag das LVS-Gerät eingeschaltet am Körper und prüft es am Start gegenseitig.',
        'Kleb die Felle auf, lös die Fersen und schieb die Ski, ohne sie zu heben, in einem Tempo, bei dem du reden kannst.',
        'Haltet im Aufstieg an steilen Hängen zehn Meter Abstand.',
        'Kehr zur vereinbarten Zeit um, auch knapp unter dem Gipfel: Die Sonne macht den Schnee stündlich schwerer.',
        'Nimm oben die Felle ab und verriegle Fersen und Schuhe. Fahrt steile Hänge einzeln ab, von einem sicheren Platz zum nächsten.',
      ],
      tips: [
        'Geh nie allein, und bis zum Lawinenkurs nur mit Bergführung. Die Ausrüstung hilft nur, wenn ihr damit geübt habt.',
        'Bleib bei Stufe 2 auf Hängen unter 35 Grad, bei 3 unter 30 und ohne Steileres darüber, bei 4 und 5 auf offenen Pisten.',
        'Spuren beweisen nichts. Reißt der Schnee oder setzt er sich mit einem Wumm, geh auf deiner Spur zurück.',
      ],
    },
  },
  snowshoeing: {
    en: {
      steps: [
        'Choose a marked snowshoe trail, read the avalanche report and the weather, and tell someone where you’re going.',
        'Fasten the binding over the ball of your foot, so that your heel can lift freely.',
        'Walk with your feet a little wider and higher than usual, with a pole in each hand.',
        'Uphill kick the front teeth in, downhill bend your knees and put your weight on your heels.',
        'Turn round when half of the time until dark is gone, and take a headlamp all the same.',
      ],
      tips: [
        'The usual fall comes from treading on your own shoe. Take small steps and turn in an arc, not on the spot.',
        'Avalanches take hikers too: leave the trail only with transceiver, probe, shovel and someone who knows the area.',
      ],
    },
    de: {
      steps: [
        'Nimm einen markierten Schneeschuhweg, lies Lawinenlagebericht und Wetter und sag jemandem, wohin du gehst.',
        'Schnall die Bindung über dem Fußballen fest, sodass sich die Ferse frei heben kann.',
        'Geh etwas breiter und mit höheren Schritten als sonst, in jeder Hand einen Stock.',
        'Tritt bergauf die vorderen Zacken in den Schnee, bergab beug die Knie und belaste die Fersen.',
        'Dreh um, wenn die halbe Zeit bis zur Dunkelheit vorbei ist, und nimm trotzdem eine Stirnlampe mit.',
      ],
      tips: [
        'Man stürzt meist, weil man sich auf den eigenen Schuh tritt. Mach kleine Schritte und dreh im Bogen, nicht auf der Stelle.',
        'Lawinen treffen auch Wandernde: Verlass den Weg nur mit LVS-Gerät, Sonde, Schaufel und jemandem, der sich auskennt.',
      ],
    },
  },
  skiing: {
    en: {
      steps: [
        'Have the bindings set for your weight and skill, and put on a helmet.',
        'Swing your legs, bend your knees ten times and take an easy run first.',
        'Ski only as fast as you can stop within what you see. Whoever is below you has the right of way.',
        'Wait at the edge of the piste where others can see you, never below a crest.',
        'Eat and drink at midday and ride the lift down when your thighs shake.',
      ],
      tips: [
        'Most accidents happen on the last run, with tired legs. Stop one run earlier than you’d like to.',
        'When you fall, keep your arms in front, let yourself slide and don’t try to get up before you’ve stopped.',
        'Stay on open pistes. Beyond the markers nobody has checked for avalanches.',
      ],
    },
    de: {
      steps: [
        'Lass die Bindung auf Gewicht und Können einstellen und setz einen Helm auf.',
        'Schwing die Beine, beug zehnmal die Knie und nimm zuerst eine leichte Abfahrt.',
        'Fahr nur so schnell, dass du anhalten kannst, so weit du siehst. Wer unter dir fährt, hat Vorrang.',
        'Warte am Pistenrand, wo dich andere sehen, nie unter einer Kuppe.',
        'Iss und trink mittags etwas und fahr mit der Bahn hinunter, wenn die Oberschenkel zittern.',
      ],
      tips: [
        'Die meisten Unfälle passieren auf der letzten Abfahrt, mit müden Beinen. Hör eine früher auf, als du möchtest.',
        'Stürzt du, halt die Arme vorn, lass dich rutschen und steh erst auf, wenn du still liegst.',
        'Bleib auf offenen Pisten. Hinter der Markierung hat niemand die Lawinengefahr geprüft.',
      ],
    },
  },
  alpine_skiing: {
    en: {
      steps: [
        'Stand with your skis at hip width, shins against the boots and hands where you can see them.',
        'Start across the slope, rise a little and let the skis turn downhill.',
        'Put your weight on the ski that will be the outer one and press its inside edge into the snow.',
        'Keep pressing until the skis point across the slope and you’ve slowed down, then begin the next turn.',
      ],
      tips: [
        'Fear makes you lean back, and then the skis run away. Push your shins forwards, above all where it’s steep.',
        'Too fast? Keep turning until you point slightly uphill: that stops you every time.',
        'Learn the snowplough and stopping on a gentle slope with a helmet on, best of all in a lesson.',
      ],
    },
    de: {
      steps: [
        'Steh mit den Ski hüftbreit, die Schienbeine an den Schuhen, die Hände im Blickfeld.',
        'Fahr quer zum Hang los, richte dich etwas auf und lass die Ski talwärts drehen.',
        'Bring das Gewicht auf den Ski, der außen sein wird, und drück seine Innenkante in den Schnee.',
        'Drück weiter, bis die Ski quer zum Hang stehen und du langsamer bist, dann kommt der nächste Schwung.',
      ],
      tips: [
        'Aus Angst lehnt man sich zurück, und dann laufen die Ski davon. Schieb die Schienbeine nach vorn, gerade wenn es steil ist.',
        'Zu schnell? Dreh weiter, bis du leicht bergauf zeigst: So kommst du immer zum Stehen.',
        'Lern Pflug und Anhalten mit Helm auf einem flachen Hang, am besten im Skikurs.',
      ],
    },
  },
  cross_country_skiing: {
    en: {
      steps: [
        'Stand in the track with bent ankles and knees, and take a few steps without poles.',
        'Press one ski down briefly, push yourself off and glide on the other with all your weight.',
        'Plant the pole beside the opposite foot and push it back past your hip.',
        'When you stop gliding, push off with the other leg. Downhill bend your knees and hold the poles behind you.',
        'Before bends step out of the track and slow down in a wedge.',
      ],
      tips: [
        'If you shuffle instead of gliding, your weight is between the skis. Try to stand on one leg for a second.',
        'If it gets too fast, sit down sideways into the snow, and then clear the track at once.',
        'Read how long the trail is and when it gets dark: the way back takes longer.',
      ],
    },
    de: {
      steps: [
        'Steh mit gebeugten Fußgelenken und Knien in der Spur und geh ein paar Schritte ohne Stöcke.',
        'Drück einen Ski kurz nach unten, stoß dich ab und gleite mit dem ganzen Gewicht auf dem anderen.',
        'Setz den Stock neben dem gegenüberliegenden Fuß ein und drück ihn bis hinter die Hüfte.',
        'Gleitest du aus, stoß dich mit dem anderen Bein ab. Geh bergab in die Knie und halt die Stöcke nach hinten.',
        'Steig vor Kurven aus der Spur und brems im Pflug.',
      ],
      tips: [
        'Schlurfst du, statt zu gleiten, liegt das Gewicht zwischen den Ski. Versuch, eine Sekunde auf einem Bein zu stehen.',
        'Wird es zu schnell, setz dich seitlich in den Schnee und mach danach sofort die Loipe frei.',
        'Schau, wie lang die Loipe ist und wann es dunkel wird: Der Rückweg dauert länger.',
      ],
    },
  },
  snowboarding: {
    en: {
      steps: [
        'Put on a helmet and wrist guards, and warm up ankles, knees and hips.',
        'For the lift take your back foot out of the binding, and at the top ride straight out of the way before you stop.',
        'Begin with two easy runs and strap in at the edge of the piste, where others can see you.',
        'Ride only as fast as you can stop within what you see. Whoever is below you has the right of way.',
        'Take a break before you need one, and finish when you start to catch edges.',
      ],
      tips: [
        'A board slides off by itself: never put it down without turning it base up or holding it.',
        'Stay on open pistes. In deep snow between trees people have fallen in head first and not got out alone.',
      ],
    },
    de: {
      steps: [
        'Zieh Helm und Handgelenkschoner an und wärm Fußgelenke, Knie und Hüfte auf.',
        'Nimm für den Lift den hinteren Fuß aus der Bindung und fahr oben erst aus dem Weg, bevor du anhältst.',
        'Fang mit zwei leichten Abfahrten an und schnall dich am Pistenrand an, wo dich andere sehen.',
        'Fahr nur so schnell, dass du anhalten kannst, so weit du siehst. Wer unter dir fährt, hat Vorrang.',
        'Mach Pause, bevor du sie brauchst, und hör auf, wenn du anfängst zu verkanten.',
      ],
      tips: [
        'Ein Board rutscht von allein los: Leg es nur mit der Bindung nach unten ab oder halt es fest.',
        'Bleib auf offenen Pisten. Im Tiefschnee zwischen Bäumen sind schon Leute kopfüber versunken und allein nicht herausgekommen.',
      ],
    },
  },
  snowboarding_session: {
    en: {
      steps: [
        'Stand across a gentle slope with soft knees and press the uphill edge into the snow. Let go a little to slide, press to stop.',
        'Practise that facing down the slope and facing up it, until you can stop at any time.',
        'For a turn shift your weight to the front foot and let the board point downhill.',
        'Look where you want to go, turn knees and hips there and press the new uphill edge in.',
      ],
      tips: [
        'Most hard falls come from the downhill edge digging in. Keep the board on its uphill edge, even where it’s flat.',
        'When you fall forwards, land on your forearms with closed fists. Backwards, sit down, chin on your chest, hands in front.',
      ],
    },
    de: {
      steps: [
        'Steh mit weichen Knien quer zu einem flachen Hang und drück die Bergkante in den Schnee. Gib nach zum Rutschen, drück zum Anhalten.',
        'Üb das mit dem Gesicht zum Tal und mit dem Gesicht zum Berg, bis du jederzeit anhalten kannst.',
        'Verlagere für den Schwung das Gewicht auf den vorderen Fuß und lass das Board talwärts zeigen.',
        'Schau, wohin du willst, dreh Knie und Hüfte dorthin und drück die neue Bergkante in den Schnee.',
      ],
      tips: [
        'Die meisten harten Stürze kommen von der Talkante, die sich eingräbt. Bleib auf der Bergkante, auch wo es flach ist.',
        'Fällst du nach vorn, lande mit Fäusten auf den Unterarmen. Nach hinten setz dich hin, Kinn zur Brust, Hände nach vorn.',
      ],
    },
  },
}
