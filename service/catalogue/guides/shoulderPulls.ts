/*
 * Supplies the instruction text for rear-shoulder flies, face pulls, Y raises, upright rows and
 * shrugs as plain constant data. The exercise key selects an entry, the language code selects its
 * wording, and the two arrays there separate what to do in sequence from corrections and advice.
 * Variants of one movement on different equipment are complete entries of their own, so none falls
 * back on another for a step it leaves out. The German is phrased freely instead of word for word,
 * yet it follows the English sentence by sentence in position and in its figures.
 */
import type { Guides } from './guide'

/**
 * Don't assume a fixed number of steps: shrug_smith_machine has five, the others four, because
 * turning the bar back into its hooks is a step of its own and must stay last. Some texts depend
 * on other entries: reverse_fly_single_arm_cable compares its stretch with two crossed cables, the
 * setup in rear_delt_reverse_fly_cable, and both chest-supported entries use a bench at 30 to 45
 * degrees. The three upright rows share one limit, upper arms level or elbows no higher than the
 * shoulders, so changing it in one makes them disagree. Setup checks, such as looking for cracks
 * in band_pullaparts, can sit in tips, so showing steps alone drops them.
 */
export const shoulderPullGuides: Guides = {
  dumbbell_reverse_fly: {
    en: {
      steps: [
        'Hinge at the hips until your chest faces the floor and let two light dumbbells hang.',
        'Bend your elbows slightly, palms facing each other.',
        'Sweep your arms out to the sides until they are level with your back.',
        'Lower them slowly without relaxing your trunk.',
      ],
      tips: [
        'Keep your shoulder blades fairly still to feel the rear shoulder more.',
        'Rest your forehead on a high bench if your lower back tires.',
      ],
    },
    de: {
      steps: [
        'Beug dich aus der Hüfte vor, bis die Brust zum Boden zeigt, und lass zwei leichte Hanteln hängen.',
        'Beug die Ellbogen leicht, die Handflächen zeigen zueinander.',
        'Führ die Arme zur Seite, bis sie auf Höhe des Rückens sind.',
        'Senk sie langsam, der Rumpf bleibt angespannt.',
      ],
      tips: [
        'Halt die Schulterblätter eher ruhig, dann spürst du die hintere Schulter mehr.',
        'Ermüdet der untere Rücken, leg die Stirn auf eine hohe Bank.',
      ],
    },
  },
  chest_supported_reverse_fly_dumbbell: {
    en: {
      steps: [
        'Set a bench to 30 to 45 degrees and lie on it with your chest, feet on the floor.',
        'Let two light dumbbells hang below your shoulders, elbows slightly bent, palms facing each other.',
        'Sweep your arms out to the sides until they are level with your back.',
        'Lower them slowly, without letting them swing under the bench.',
      ],
      tips: [
        'If your elbows bend more and more, it becomes a row: take half the weight.',
        'Keep your chest on the pad and your neck long. If you have to arch up, the dumbbells are too heavy.',
      ],
    },
    de: {
      steps: [
        'Stell eine Bank auf 30 bis 45 Grad und leg dich mit der Brust darauf, die Füße sind am Boden.',
        'Lass zwei leichte Hanteln unter den Schultern hängen, Ellbogen leicht gebeugt, Handflächen zueinander.',
        'Führ die Arme zur Seite, bis sie auf Höhe des Rückens sind.',
        'Senk sie langsam, ohne dass sie unter die Bank schwingen.',
      ],
      tips: [
        'Beugen sich die Ellbogen immer mehr, wird es Rudern: Nimm das halbe Gewicht.',
        'Die Brust bleibt am Polster, der Nacken lang. Musst du dich aufbäumen, sind die Hanteln zu schwer.',
      ],
    },
  },
  rear_delt_reverse_fly_cable: {
    en: {
      steps: [
        'Set two facing pulleys to shoulder height and stand in the middle.',
        'Take the left cable in your right hand and the right one in your left, without handles.',
        'Start with your arms crossed in front of you and open them at shoulder height, elbows nearly straight.',
        'Stop when they are in line with your shoulders and let them cross again slowly.',
      ],
      tips: [
        'If your shoulder blades snap together first, the weight is too heavy for this small muscle.',
        'Change which arm crosses on top from set to set.',
      ],
    },
    de: {
      steps: [
        'Stell zwei gegenüberliegende Umlenkrollen auf Schulterhöhe und steh in der Mitte.',
        'Nimm das linke Kabel in die rechte Hand und das rechte in die linke, ohne Griffe.',
        'Beginn mit gekreuzten Armen vor dir und öffne sie auf Schulterhöhe, die Ellbogen sind fast gestreckt.',
        'Stopp, wenn sie in einer Linie mit den Schultern sind, und lass sie langsam wieder kreuzen.',
      ],
      tips: [
        'Schnappen zuerst die Schulterblätter zusammen, ist das Gewicht für diesen kleinen Muskel zu schwer.',
        'Wechsle von Satz zu Satz, welcher Arm oben kreuzt.',
      ],
    },
  },
  reverse_fly_single_arm_cable: {
    en: {
      steps: [
        'Set the pulley to shoulder height, stand side-on and reach across your chest for the handle with the far hand.',
        'Put your free hand on your hip and point both feet ahead.',
        'Open your arm at shoulder height until it points out to the side.',
        'Resist the cable until your hand is back in front of the other shoulder. Change after the set.',
      ],
      tips: [
        'If your trunk turns along, you’re pulling with your back: take a plate off.',
        'With one arm you get a longer stretch than with two crossed cables, so begin slowly from there.',
      ],
    },
    de: {
      steps: [
        'Stell die Umlenkrolle auf Schulterhöhe, steh seitlich und greif mit der entfernten Hand vor der Brust zum Griff.',
        'Leg die freie Hand an die Hüfte und richte beide Füße nach vorn.',
        'Öffne den Arm auf Schulterhöhe, bis er zur Seite zeigt.',
        'Brems das Kabel, bis die Hand wieder vor der anderen Schulter ist. Wechsle nach dem Satz.',
      ],
      tips: [
        'Dreht sich der Rumpf mit, zieht der Rücken: Nimm eine Platte weg.',
        'Mit einem Arm ist die Dehnung länger als mit zwei gekreuzten Kabeln, also beginn dort langsam.',
      ],
    },
  },
  rear_delt_reverse_fly_machine: {
    en: {
      steps: [
        'Sit facing the pad and set the handles to shoulder height.',
        'Start with your arms straight ahead and your chest touching the pad.',
        'Open your arms in a half circle until they are in line with your shoulders.',
        'Let them return without the weights clanking.',
      ],
      tips: [
        'Push outwards, not backwards: that keeps the work behind the shoulder.',
        'Twelve to twenty repetitions feel better here than heavy sets.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit dem Gesicht zum Polster und stell die Griffe auf Schulterhöhe.',
        'Beginn mit nach vorn gestreckten Armen, die Brust liegt am Polster.',
        'Öffne die Arme im Halbkreis, bis sie in einer Linie mit den Schultern sind.',
        'Führ sie zurück, ohne dass die Gewichte aufschlagen.',
      ],
      tips: [
        'Drück nach außen, nicht nach hinten: So bleibt die Arbeit hinten an der Schulter.',
        'Zwölf bis zwanzig Wiederholungen tun hier besser als schwere Sätze.',
      ],
    },
  },
  face_pull: {
    en: {
      steps: [
        'Fix a rope at face height, take the ends with your thumbs towards you and step back.',
        'Pull the middle of the rope towards your nose with your elbows high.',
        'Turn your hands back at the end, so that you look like someone showing both biceps.',
        'Hold for a second and straighten your arms slowly.',
      ],
      tips: [
        'Choose a weight with which you can keep the final position.',
        'Do these after pressing: your posture will thank you.',
      ],
    },
    de: {
      steps: [
        'Befestige ein Seil auf Gesichtshöhe, nimm die Enden mit den Daumen zu dir und geh einen Schritt zurück.',
        'Zieh die Mitte des Seils mit hohen Ellbogen zur Nase.',
        'Dreh die Hände am Ende nach hinten, als würdest du stolz deine Oberarme zeigen.',
        'Halt eine Sekunde und streck die Arme langsam.',
      ],
      tips: [
        'Nimm ein Gewicht, mit dem du die Endposition halten kannst.',
        'Mach sie nach dem Drücken: Deine Haltung dankt es dir.',
      ],
    },
  },
  band_pullaparts: {
    en: {
      steps: [
        'Hold a light band at shoulder height with straight arms, hands at shoulder width, palms down.',
        'Draw it apart until it touches your chest.',
        'Hold for a second with your shoulders low.',
        'Let it come together slowly, without giving up all the tension.',
      ],
      tips: [
        'If your ribs push forwards or your elbows bend, take your hands wider apart on the band.',
        'Fifteen to twenty before pressing warm the shoulders up. Check the band for cracks first: it’s at face height.',
      ],
    },
    de: {
      steps: [
        'Halt ein leichtes Band mit gestreckten Armen auf Schulterhöhe, Hände schulterbreit, Handflächen nach unten.',
        'Zieh es auseinander, bis es die Brust berührt.',
        'Halt eine Sekunde, die Schultern bleiben tief.',
        'Lass es langsam zusammengehen, ohne die ganze Spannung aufzugeben.',
      ],
      tips: [
        'Schieben sich die Rippen vor oder beugen sich die Ellbogen, fass das Band weiter außen.',
        'Fünfzehn bis zwanzig vor dem Drücken wärmen die Schultern auf. Prüf das Band vorher auf Risse: Es ist auf Gesichtshöhe.',
      ],
    },
  },
  chest_supported_y_raise_dumbbell: {
    en: {
      steps: [
        'Set a bench to 30 to 45 degrees and lie on it with your chest, chin just past the top.',
        'Let two very light dumbbells hang, thumbs pointing forwards.',
        'Raise your straight arms forwards and out into a Y, until they are in line with your back.',
        'Hold for a second and lower them slowly.',
      ],
      tips: [
        'If your shoulders rise to your ears, your neck takes over: slide your shoulder blades down first, and begin without weight.',
        'One or two kilos are plenty for most people.',
      ],
    },
    de: {
      steps: [
        'Stell eine Bank auf 30 bis 45 Grad und leg dich mit der Brust darauf, das Kinn knapp über der Kante.',
        'Lass zwei sehr leichte Hanteln hängen, die Daumen zeigen nach vorn.',
        'Heb die gestreckten Arme schräg nach vorn zum Y, bis sie in einer Linie mit dem Rücken sind.',
        'Halt eine Sekunde und senk sie langsam.',
      ],
      tips: [
        'Steigen die Schultern zu den Ohren, übernimmt der Nacken: Zieh erst die Schulterblätter nach unten und beginn ohne Gewicht.',
        'Ein bis zwei Kilo reichen den meisten völlig.',
      ],
    },
  },
  standing_y_raise_cable: {
    en: {
      steps: [
        'Set two pulleys to the bottom, face them and take each cable in the opposite hand, with the lightest plate.',
        'Step back until both cables are tight and cross in front of your thighs.',
        'Raise your straight arms forwards and out, thumbs up, until they form a Y above your head.',
        'Hold for a second and lower them slowly to your thighs.',
      ],
      tips: [
        'If your back arches on the way up, stop at ear height and tighten your belly.',
        'If you feel it only in your neck, push your shoulders down before you lift.',
      ],
    },
    de: {
      steps: [
        'Stell zwei Umlenkrollen nach unten, schau zu ihnen und nimm jedes Kabel in die gegenüberliegende Hand, mit der leichtesten Platte.',
        'Geh zurück, bis beide Kabel straff sind und sich vor den Oberschenkeln kreuzen.',
        'Heb die gestreckten Arme schräg nach vorn, Daumen nach oben, bis sie über dem Kopf ein Y bilden.',
        'Halt eine Sekunde und senk sie langsam zu den Oberschenkeln.',
      ],
      tips: [
        'Fällst du beim Heben ins Hohlkreuz, stopp auf Ohrhöhe und spann den Bauch an.',
        'Spürst du es nur im Nacken, schieb vor dem Heben die Schultern nach unten.',
      ],
    },
  },
  upright_row_barbell: {
    en: {
      steps: [
        'Hold the bar in front of your thighs, hands at least at shoulder width.',
        'Lead with your elbows and draw the bar up along your body.',
        'Stop when your upper arms are level.',
        'Lower it slowly to straight arms.',
      ],
      tips: [
        'The wider the grip, the easier on your shoulders.',
        'If it pinches at the top, lateral raises do the same job.',
      ],
    },
    de: {
      steps: [
        'Halt die Stange vor den Oberschenkeln, die Hände mindestens schulterbreit.',
        'Führ mit den Ellbogen und zieh die Stange am Körper hoch.',
        'Stopp, wenn die Oberarme waagerecht sind.',
        'Senk sie langsam, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Je weiter der Griff, desto angenehmer für die Schultern.',
        'Zwickt es oben, erledigt Seitheben dieselbe Aufgabe.',
      ],
    },
  },
  upright_row_cable: {
    en: {
      steps: [
        'Fix a bar to the low pulley, grip it at shoulder width and stand close.',
        'Lead with your elbows and draw the bar up along your body.',
        'Stop at your lower chest, with your elbows no higher than your shoulders.',
        'Resist the cable until your arms are straight.',
      ],
      tips: [
        'The usual mistake is a narrow grip pulled up to the chin: it pinches the shoulders. Go wider and lower.',
        'If it still pinches, take lateral raises instead.',
      ],
    },
    de: {
      steps: [
        'Häng eine Stange an die untere Umlenkrolle, greif sie schulterbreit und steh nah dran.',
        'Führ mit den Ellbogen und zieh die Stange am Körper hoch.',
        'Stopp an der unteren Brust, die Ellbogen sind nicht höher als die Schultern.',
        'Brems das Kabel, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Der übliche Fehler ist ein enger Griff bis zum Kinn: Das klemmt in den Schultern. Greif breiter und bleib tiefer.',
        'Zwickt es trotzdem, nimm stattdessen Seitheben.',
      ],
    },
  },
  upright_row_dumbbell: {
    en: {
      steps: [
        'Stand with two dumbbells in front of your thighs, palms towards you.',
        'Lead with your elbows up and out, and let your hands drift apart.',
        'Stop when your upper arms are level and the dumbbells are in front of your chest.',
        'Lower them slowly until your arms are straight.',
      ],
      tips: [
        'If your hands end up higher than your elbows, you’re curling: think of lifting your elbows only.',
        'Never pull higher than your shoulders, however light it feels. If it pinches before that, stop lower.',
      ],
    },
    de: {
      steps: [
        'Steh mit zwei Hanteln vor den Oberschenkeln, die Handflächen zeigen zu dir.',
        'Führ mit den Ellbogen nach oben außen und lass die Hände auseinandergehen.',
        'Stopp, wenn die Oberarme waagerecht und die Hanteln vor der Brust sind.',
        'Senk sie langsam, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Landen die Hände höher als die Ellbogen, beugst du nur die Arme: Denk allein an die Ellbogen.',
        'Zieh nie höher als bis zu den Schultern, auch wenn es leicht ist. Zwickt es vorher, stopp tiefer.',
      ],
    },
  },
  shrug_barbell: {
    en: {
      steps: [
        'Take the bar from knee height or from pins and stand up with straight arms.',
        'Raise your shoulders towards your ears without bending your elbows.',
        'Hold at the top for a second.',
        'Let your shoulders sink until your neck feels long.',
      ],
      tips: [
        'Lean forwards very slightly: the bar then clears your thighs.',
        'Half the weight with a full movement does more than twice the weight with a twitch.',
      ],
    },
    de: {
      steps: [
        'Nimm die Stange auf Kniehöhe oder von Ablagen und steh mit gestreckten Armen auf.',
        'Heb die Schultern zu den Ohren, ohne die Ellbogen zu beugen.',
        'Halt oben eine Sekunde.',
        'Lass die Schultern sinken, bis sich der Nacken lang anfühlt.',
      ],
      tips: [
        'Neig dich ganz leicht vor, dann kommt die Stange an den Oberschenkeln vorbei.',
        'Das halbe Gewicht mit vollem Weg bringt mehr als das doppelte mit einem Zucken.',
      ],
    },
  },
  shrug_dumbbell: {
    en: {
      steps: [
        'Stand tall with heavy dumbbells hanging at your sides.',
        'Lift your shoulders straight up, with your head still.',
        'Squeeze for a second at the highest point.',
        'Lower slowly and feel the stretch beside your neck.',
      ],
      tips: [
        'Relax your arms: they are hooks, nothing more.',
        'Don’t push your chin forwards to gain the last centimetre.',
      ],
    },
    de: {
      steps: [
        'Steh aufrecht, schwere Kurzhanteln hängen an den Seiten.',
        'Heb die Schultern gerade nach oben, der Kopf bleibt ruhig.',
        'Spann am höchsten Punkt eine Sekunde an.',
        'Senk langsam und spür die Dehnung neben dem Hals.',
      ],
      tips: [
        'Lass die Arme locker: Sie sind nur Haken.',
        'Schieb für den letzten Zentimeter nicht das Kinn nach vorn.',
      ],
    },
  },
  shrug_cable: {
    en: {
      steps: [
        'Fix a bar to the low pulley, grip it at shoulder width and stand close, arms straight.',
        'Raise your shoulders straight up towards your ears.',
        'Hold for a second.',
        'Let the cable draw them down until your neck feels long.',
      ],
      tips: [
        'If your elbows bend, your arms are pulling: think of your hands as hooks.',
        'Don’t roll your shoulders: up and down is the whole way.',
      ],
    },
    de: {
      steps: [
        'Häng eine Stange an die untere Umlenkrolle, greif sie schulterbreit und steh nah dran, die Arme sind gestreckt.',
        'Heb die Schultern gerade zu den Ohren.',
        'Halt eine Sekunde.',
        'Lass sie vom Kabel nach unten ziehen, bis sich der Nacken lang anfühlt.',
      ],
      tips: [
        'Beugen sich die Ellbogen, ziehen die Arme mit: Die Hände sind nur Haken.',
        'Lass die Schultern nicht kreisen: Hoch und runter ist der ganze Weg.',
      ],
    },
  },
  shrug_machine: {
    en: {
      steps: [
        'Set the handles, if they move, to where your hands hang, and load both sides equally.',
        'Stand between them, bend your knees to take hold and stand up with a flat back.',
        'Raise your shoulders towards your ears with straight arms and count one second.',
        'Let them sink and count another second at the bottom.',
      ],
      tips: [
        'If you bounce off your knees, the load is too heavy for your neck: take a third off.',
        'To finish, bend your knees until the levers rest on their stops, then let go.',
      ],
    },
    de: {
      steps: [
        'Stell die Griffe, wenn das geht, dorthin, wo deine Hände hängen, und belade beide Seiten gleich.',
        'Stell dich dazwischen, geh zum Greifen in die Knie und steh mit geradem Rücken auf.',
        'Heb die Schultern mit gestreckten Armen zu den Ohren und zähl eine Sekunde.',
        'Lass sie sinken und zähl unten noch eine.',
      ],
      tips: [
        'Wippst du aus den Knien, ist die Last zu schwer für den Nacken: Nimm ein Drittel weg.',
        'Geh am Ende in die Knie, bis die Hebel aufliegen, und lass erst dann los.',
      ],
    },
  },
  shrug_smith_machine: {
    en: {
      steps: [
        'Hook the bar in at mid-thigh height and set the stops just below.',
        'Stand with the bar touching your thighs, grip it at shoulder width and turn it out of the hooks.',
        'Raise your shoulders straight up with long arms and hold for a second.',
        'Let them sink completely.',
        'Turn the bar back in and check that both hooks hold before you let go.',
      ],
      tips: [
        'If your chin pokes forwards at the top, take weight off: your neck stays long.',
        'When your grip fails, lower the bar onto the stops instead of searching for the hooks.',
      ],
    },
    de: {
      steps: [
        'Häng die Stange auf halber Oberschenkelhöhe ein und stell die Stopper knapp darunter.',
        'Steh so, dass die Stange die Oberschenkel berührt, greif sie schulterbreit und dreh sie aus den Haken.',
        'Heb die Schultern mit langen Armen gerade hoch und halt eine Sekunde.',
        'Lass sie ganz sinken.',
        'Dreh die Stange wieder ein und prüf, ob beide Haken halten, bevor du loslässt.',
      ],
      tips: [
        'Schiebt sich oben das Kinn vor, nimm Gewicht weg: Der Nacken bleibt lang.',
        'Lässt der Griff nach, senk die Stange auf die Stopper, statt die Haken zu suchen.',
      ],
    },
  },
}
