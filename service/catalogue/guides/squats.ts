/*
 * Holds the written instructions for squat and leg press exercises as plain data, with no logic of
 * its own. Each exercise key leads to an English and a German block, and each block splits its
 * text into ordered steps and separate tips. The two languages run in parallel: within an exercise
 * they have the same number of steps and of tips, in the same order, so a change to one needs its
 * counterpart in the other. The import brings in only a type, so it is erased on compilation and
 * adds no runtime dependency between the modules.
 */
import type { Guides } from './guide'

/**
 * Step order carries safety: catches open after the legs take the load and close before the feet
 * leave. Some texts depend on other entries, so edit them together: hack_squat and
 * hack_squat_ac5a4c58 each quote the other's name and ask for one to be used consistently. Load
 * hints chain too: a 100 kg back squat suggests about 80 kg for front_squat_barbell (four fifths),
 * and zercher_squat starts at half of that, 40 kg. Apostrophes inside the English strings are
 * typographic, because a straight one would end the single-quoted literal unless escaped.
 */
export const squatGuides: Guides = {
  back_squat: {
    en: {
      steps: [
        'Set the bar at chest height, duck under it and let it rest on the muscles below your neck, not on the bone.',
        'Lift it off with both legs, take two short steps back and stand a little wider than your hips, toes slightly out.',
        'Breathe in, brace your trunk and bend hips and knees together, with your knees travelling over your toes.',
        'Go down until your thighs are at least level, then push through the whole foot and breathe out near the top.',
      ],
      tips: [
        'If your heels lift, turn your toes out more or put small plates under them.',
        'Set the safety bars just below your lowest position before you load the bar. If you get stuck, sink onto them and crawl out forwards.',
      ],
    },
    de: {
      steps: [
        'Leg die Stange auf Brusthöhe ab, tauch darunter und lass sie auf den Muskeln unter dem Nacken liegen, nicht auf dem Knochen.',
        'Heb sie mit beiden Beinen heraus, geh zwei kurze Schritte zurück und stell dich etwas breiter als hüftbreit hin, Zehen leicht nach außen.',
        'Atme ein, spann den Rumpf an und beug Hüfte und Knie gleichzeitig. Die Knie wandern dabei über die Zehen.',
        'Geh so tief, dass die Oberschenkel mindestens waagerecht sind, drück dich über den ganzen Fuß hoch und atme oben aus.',
      ],
      tips: [
        'Heben die Fersen ab, dreh die Zehen weiter nach außen oder leg kleine Scheiben darunter.',
        'Stell die Sicherheitsablagen knapp unter deine tiefste Position, bevor du Gewicht auflegst. Kommst du nicht hoch, leg die Stange darauf ab und kriech nach vorn heraus.',
      ],
    },
  },
  full_squat: {
    en: {
      steps: [
        'Squat with the empty bar first and set the safety bars just below the lowest point it reaches: lower than for an ordinary squat.',
        'Lay the bar on the muscles below your neck, lift it out with both legs and step back, feet at shoulder width, toes slightly out.',
        'Breathe in, brace your belly and sit down between your feet, with your knees in line with your toes.',
        'Sink until your hips are well below your knees, heels flat and lower back unchanged.',
        'Stand up without bouncing, hips and chest rising together, and breathe out near the top.',
      ],
      tips: [
        'If your pelvis rolls under at the bottom, you’ve found today’s depth: stop a little higher.',
        'Small plates under your heels help when stiff ankles stop you.',
        'Stuck? Sink back until the safety bars take the weight, then crawl out forwards.',
      ],
    },
    de: {
      steps: [
        'Geh erst mit der leeren Stange in die Hocke und stell die Sicherheitsablagen knapp unter ihren tiefsten Punkt: tiefer als bei der normalen Kniebeuge.',
        'Leg die Stange auf die Muskeln unter dem Nacken, heb sie mit beiden Beinen heraus und geh zurück, Füße schulterbreit, Zehen leicht nach außen.',
        'Atme ein, spann den Bauch an und setz dich zwischen die Füße. Die Knie zeigen in Richtung der Zehen.',
        'Sink, bis die Hüfte deutlich unter den Knien ist. Die Fersen bleiben flach, der untere Rücken behält seine Form.',
        'Steh ohne Wippen auf, Hüfte und Brust steigen gleich schnell, und atme oben aus.',
      ],
      tips: [
        'Rollt das Becken unten ein, ist das heute deine Tiefe: Kehr etwas früher um.',
        'Bremsen dich steife Sprunggelenke, helfen kleine Scheiben unter den Fersen.',
        'Kommst du nicht hoch, sink ab, bis die Ablagen die Stange tragen, und kriech nach vorn heraus.',
      ],
    },
  },
  pause_squat_barbell: {
    en: {
      steps: [
        'Set the safety bars just below your lowest position and take the bar out as for a back squat.',
        'Breathe in, brace your belly and go down under control until your thighs are at least level.',
        'Stay there for two full seconds: knees out, heels down, the air still in your belly.',
        'Stand up out of the stillness, without dipping first, and breathe out near the top.',
      ],
      tips: [
        'The usual mistake is to relax at the bottom, and the back rounds. Stay as tight as on the way down.',
        'Take about a fifth less than for your normal squat, or the pause will shrink. With high blood pressure leave the pause out.',
        'If you can’t get up, sink until the safety bars hold the bar and crawl out forwards.',
      ],
    },
    de: {
      steps: [
        'Stell die Sicherheitsablagen knapp unter deine tiefste Position und heb die Stange heraus wie bei der normalen Kniebeuge.',
        'Atme ein, spann den Bauch an und geh kontrolliert hinunter, bis die Oberschenkel mindestens waagerecht sind.',
        'Bleib zwei volle Sekunden dort: Knie nach außen, Fersen unten, die Luft noch im Bauch.',
        'Steh aus der Ruhe auf, ohne vorher nachzufedern, und atme oben aus.',
      ],
      tips: [
        'Der häufigste Fehler: unten locker werden, und der Rücken wird rund. Bleib so fest wie auf dem Weg nach unten.',
        'Nimm etwa ein Fünftel weniger als sonst, sonst wird die Pause immer kürzer. Bei Bluthochdruck lass sie weg.',
        'Kommst du nicht hoch, sink ab, bis die Ablagen die Stange tragen, und kriech nach vorn heraus.',
      ],
    },
  },
  box_squat: {
    en: {
      steps: [
        'Put a solid, non-slip box into the rack, high enough that your thighs are about level when you sit.',
        'Sit on it with the empty bar and set the safety bars just below the height of the bar.',
        'Lift the bar out and step back until you feel the edge of the box, feet a little wider than your hips.',
        'Breathe in, push your hips back and lower yourself until you sit, your shins almost upright.',
        'Stay tight for a second, then push your feet into the floor and stand up without rocking.',
      ],
      tips: [
        'Never drop onto the box: your spine is between it and the bar. If the last bit is a fall, use a higher box or less weight.',
        'If you can’t get up, stay seated and lean forwards a little until the safety bars take the weight.',
      ],
    },
    de: {
      steps: [
        'Stell eine rutschfeste Box ins Rack, auf der deine Oberschenkel im Sitzen etwa waagerecht sind.',
        'Setz dich mit der leeren Stange darauf und stell die Sicherheitsablagen knapp unter die Höhe der Stange.',
        'Heb die Stange heraus und geh zurück, bis du die Kante der Box spürst, die Füße etwas breiter als hüftbreit.',
        'Atme ein, schieb die Hüfte nach hinten und senk dich ab, bis du sitzt. Die Schienbeine bleiben fast senkrecht.',
        'Bleib eine Sekunde unter Spannung, drück dann die Füße in den Boden und steh ohne Schwung auf.',
      ],
      tips: [
        'Lass dich nie auf die Box fallen: Deine Wirbelsäule ist zwischen ihr und der Stange. Plumpst du das letzte Stück, nimm eine höhere Box oder weniger Gewicht.',
        'Kommst du nicht hoch, bleib sitzen und neig dich etwas vor, bis die Ablagen die Stange tragen.',
      ],
    },
  },
  front_squat_barbell: {
    en: {
      steps: [
        'Step up to the bar, lay it on the front of your shoulders against your throat and hook two or three fingers under it.',
        'Lift your elbows until your upper arms are level, then step back with your feet at hip to shoulder width.',
        'Sit straight down between your feet and keep your chest high.',
        'Stand up by leading with your elbows, so that your upper back doesn’t round.',
      ],
      tips: [
        'If your wrists complain, cross your arms and hold the bar from above.',
        'Expect about four fifths of your back squat.',
        'Set the safety bars just below the bar’s lowest point. If you get stuck, drop your elbows, let the bar fall in front of you and step back.',
      ],
    },
    de: {
      steps: [
        'Tritt an die Stange, leg sie vorn auf die Schultern dicht an den Hals und hak zwei oder drei Finger darunter.',
        'Heb die Ellbogen, bis die Oberarme waagerecht sind, geh zurück und stell die Füße hüft- bis schulterbreit auf.',
        'Setz dich senkrecht zwischen die Füße und halt die Brust hoch.',
        'Steh auf, indem die Ellbogen führen, damit der obere Rücken nicht rund wird.',
      ],
      tips: [
        'Schmerzen die Handgelenke, kreuz die Arme und halt die Stange von oben.',
        'Rechne mit etwa vier Fünfteln deiner normalen Kniebeuge.',
        'Stell die Sicherheitsablagen knapp unter den tiefsten Punkt der Stange. Kommst du nicht hoch, senk die Ellbogen, lass sie nach vorn fallen und tritt zurück.',
      ],
    },
  },
  zercher_squat: {
    en: {
      steps: [
        'Wrap a pad or towel round the middle of the bar and set it at navel height.',
        'Squat with the empty bar once and set the safety bars just below its lowest point.',
        'Take the bar into the crook of your elbows, fists in front of your chest, lift it out and step back to shoulder width.',
        'Breathe in and sit down with an upright back until your elbows reach your thighs.',
        'Push the floor away and let your chest lead; breathe out near the top.',
      ],
      tips: [
        'If the bar drifts away from you, your upper back rounds. Pull it into your belly and keep your fists high.',
        'Can’t get up? Sink until the bar lies on the safety bars, straighten your arms and step back.',
        'Begin with half of your front squat: your elbows need a few weeks to get used to it.',
      ],
    },
    de: {
      steps: [
        'Wickle ein Polster oder Handtuch um die Mitte der Stange und leg sie auf Nabelhöhe ab.',
        'Geh einmal mit der leeren Stange in die Hocke und stell die Sicherheitsablagen knapp unter ihren tiefsten Punkt.',
        'Nimm die Stange in die Ellenbeugen, die Fäuste vor der Brust, heb sie heraus und stell dich schulterbreit hin.',
        'Atme ein und setz dich mit aufrechtem Rücken in die Hocke, bis die Ellbogen an die Oberschenkel kommen.',
        'Drück den Boden weg, die Brust führt, und atme oben aus.',
      ],
      tips: [
        'Wandert die Stange von dir weg, wird der obere Rücken rund. Zieh sie an den Bauch und halt die Fäuste oben.',
        'Kommst du nicht hoch, sink ab, bis die Stange auf den Ablagen liegt, streck die Arme und tritt zurück.',
        'Beginn mit der Hälfte deiner Frontkniebeuge: Die Ellenbeugen brauchen ein paar Wochen Gewöhnung.',
      ],
    },
  },
  overhead_squat: {
    en: {
      steps: [
        'Take the bar on your upper back, as for a squat, and walk clear of the rack; nobody stands in front of you or behind you.',
        'Grip it very wide: with hanging arms it would lie in the crease of your hips.',
        'Dip your knees a little and push the bar up until your elbows are locked and it is above the back of your head.',
        'Pull the bar apart, breathe in and sink slowly between your feet; the bar stays above the middle of your feet.',
        'Stand up fully, then lower the bar to your upper back with soft knees, or drop it in front of you.',
      ],
      tips: [
        'Never try to save a bar that tips. If it goes forwards, push it away and step back; if it goes backwards, let go and step forwards.',
        'That needs rubber plates and a free floor. Learn it with a broomstick, then with the empty bar.',
        'If the bar always drifts forwards, your ankles are often the reason: put small plates under your heels.',
      ],
    },
    de: {
      steps: [
        'Nimm die Stange wie zur Kniebeuge auf den oberen Rücken und geh vom Rack weg. Vor und hinter dir steht niemand.',
        'Greif sehr breit: Bei hängenden Armen läge die Stange in der Hüftbeuge.',
        'Geh leicht in die Knie und stoß die Stange hoch, bis die Ellbogen gestreckt sind und sie über dem Hinterkopf steht.',
        'Zieh die Stange auseinander, atme ein und sink langsam zwischen die Füße. Die Stange bleibt über der Fußmitte.',
        'Steh ganz auf und senk die Stange mit weichen Knien auf den oberen Rücken, oder lass sie vor dir fallen.',
      ],
      tips: [
        'Rette nie eine kippende Stange. Fällt sie nach vorn, drück sie weg und tritt zurück; fällt sie nach hinten, lass los und tritt nach vorn.',
        'Dafür brauchst du Gummischeiben und freien Boden. Lern es mit dem Besenstiel, dann mit der leeren Stange.',
        'Wandert die Stange immer nach vorn, liegt es oft an den Sprunggelenken: Leg kleine Scheiben unter die Fersen.',
      ],
    },
  },
  sumo_squat_barbell: {
    en: {
      steps: [
        'Set the safety bars just below your lowest position and lift the bar out on your upper back, feet under the bar.',
        'Step back, place your feet about one and a half times as wide as your shoulders and turn your toes out.',
        'Breathe in and sit straight down, pushing your knees out in line with your toes.',
        'Stop when your thighs are level, then stand up through the whole foot and tense your glutes.',
      ],
      tips: [
        'If your knees fall inwards on the way up, take weight off or stand a little narrower.',
        'Lift the bar out and put it back with a normal stance: wide feet make every step unsafe.',
        'Can’t get up? Sink until the safety bars take the weight and crawl out forwards.',
      ],
    },
    de: {
      steps: [
        'Stell die Sicherheitsablagen knapp unter deine tiefste Position und heb die Stange mit dem oberen Rücken heraus, die Füße unter der Stange.',
        'Geh zurück, stell die Füße etwa anderthalbmal so breit wie die Schultern und dreh die Zehen nach außen.',
        'Atme ein, setz dich senkrecht nach unten und schieb die Knie in Richtung der Zehen.',
        'Stopp, wenn die Oberschenkel waagerecht sind, steh über den ganzen Fuß auf und spann das Gesäß an.',
      ],
      tips: [
        'Fallen die Knie beim Aufstehen nach innen, nimm Gewicht herunter oder steh etwas enger.',
        'Heb die Stange im normalen Stand heraus und leg sie so auch ab: Mit breiten Füßen wird jeder Schritt wackelig.',
        'Kommst du nicht hoch, sink ab, bis die Ablagen die Stange tragen, und kriech nach vorn heraus.',
      ],
    },
  },
  squat_smith_machine: {
    en: {
      steps: [
        'Put the bar on your upper back and place your feet a small step in front of it.',
        'Turn the bar to free the hooks and stand tall.',
        'Sit back and down along the rails until your thighs are level.',
        'Push up through mid-foot and turn the hooks in when you’re done.',
      ],
      tips: [
        'Feet too far forwards load your knees and lower back, so keep the step small.',
        'Set the stops just below your lowest position: they replace the partner who isn’t there.',
      ],
    },
    de: {
      steps: [
        'Leg die Stange auf den oberen Rücken und stell die Füße einen kleinen Schritt vor sie.',
        'Dreh die Stange aus den Haken und richte dich auf.',
        'Setz dich entlang der Schienen nach hinten und unten, bis die Oberschenkel waagerecht sind.',
        'Drück dich über den Mittelfuß hoch und dreh am Ende die Haken wieder ein.',
      ],
      tips: [
        'Stehen die Füße zu weit vorn, belastet das Knie und unteren Rücken. Der Schritt bleibt klein.',
        'Stell die Anschläge knapp unter deine tiefste Position: Sie helfen, wenn niemand neben dir steht.',
      ],
    },
  },
  hack_squat: {
    en: {
      steps: [
        'Lie back against the pad with your shoulders under the rests and your feet in the middle of the plate.',
        'Straighten your legs, open the safety catch and take a breath.',
        'Lower the sled slowly until your knees are well bent, with your whole back on the pad.',
        'Push up without locking your knees hard at the top.',
      ],
      tips: [
        'Feet lower on the plate mean more work for the thighs, higher ones more for the glutes.',
        'Close the catch before you take your feet off. If you can’t get up, sink until the sled rests on its lower stop and slide out.',
        '“Hack squat” is the same lift. Record it under one of the two, so that your history stays in one piece.',
      ],
    },
    de: {
      steps: [
        'Lehn dich an das Polster, die Schultern unter den Auflagen, die Füße in der Mitte der Platte.',
        'Streck die Beine, öffne die Sicherung und atme ein.',
        'Lass den Schlitten langsam sinken, bis die Knie stark gebeugt sind. Der ganze Rücken bleibt am Polster.',
        'Drück dich hoch, ohne die Knie oben hart durchzustrecken.',
      ],
      tips: [
        'Tiefer stehende Füße fordern mehr die Oberschenkel, höhere mehr das Gesäß.',
        'Schließ die Sicherung, bevor du die Füße wegnimmst. Kommst du nicht hoch, sink, bis der Schlitten unten aufliegt, und rutsch heraus.',
        '„Hack Squat“ ist dieselbe Übung. Trag sie immer unter demselben Namen ein, dann bleibt dein Verlauf beisammen.',
      ],
    },
  },
  hack_squat_ac5a4c58: {
    en: {
      steps: [
        'Lean back with your whole back on the pad, shoulders under the rests, feet at hip width in the middle of the plate.',
        'Straighten your legs to lift the sled, then open the safety catch.',
        'Breathe in and sink slowly for three seconds, as deep as your heels and your lower back keep contact.',
        'Push up through the whole foot, stop just before your knees lock and close the catch after the last one.',
      ],
      tips: [
        'If your heels lift, your feet are too low on the plate.',
        'Set the lower stop just below your deepest point: if you can’t get up, the sled rests on it and you slide out.',
        'It is the same lift as “Hack squat (machine)”. Record it under one of the two, so that your history stays in one piece.',
      ],
    },
    de: {
      steps: [
        'Lehn dich mit dem ganzen Rücken ans Polster, Schultern unter die Auflagen, die Füße hüftbreit in der Mitte der Platte.',
        'Streck die Beine, damit sich der Schlitten hebt, und öffne dann die Sicherung.',
        'Atme ein und sink drei Sekunden lang, so tief, wie Fersen und unterer Rücken anliegen.',
        'Drück dich über den ganzen Fuß hoch, stopp kurz vor gestreckten Knien und schließ nach der letzten die Sicherung.',
      ],
      tips: [
        'Heben die Fersen ab, stehen die Füße zu tief auf der Platte.',
        'Stell den unteren Anschlag knapp unter deinen tiefsten Punkt: Kommst du nicht hoch, liegt der Schlitten dort auf und du rutschst heraus.',
        'Es ist dieselbe Übung wie „Hackenschmidt-Kniebeuge“. Trag sie immer unter demselben Namen ein, dann bleibt dein Verlauf beisammen.',
      ],
    },
  },
  squat_machine: {
    en: {
      steps: [
        'Set the shoulder pads so that you stand under them with slightly bent knees, feet at shoulder width.',
        'Straighten your legs to take the weight, then release the catch.',
        'Hold the handles and sit down between your feet until your thighs are level.',
        'Push up evenly with both legs and put the catch back in before you step out.',
      ],
      tips: [
        'If your heels lift, move your feet forwards until they stay down.',
        'Check the lower stop before the first repetition: it has to carry the weight if you can’t get up.',
      ],
    },
    de: {
      steps: [
        'Stell die Schulterpolster so ein, dass du mit leicht gebeugten Knien darunter stehst, die Füße schulterbreit.',
        'Streck die Beine, nimm das Gewicht auf und lös dann die Sicherung.',
        'Halt dich an den Griffen und setz dich zwischen die Füße, bis die Oberschenkel waagerecht sind.',
        'Drück dich mit beiden Beinen gleichmäßig hoch und schließ die Sicherung, bevor du aussteigst.',
      ],
      tips: [
        'Heben die Fersen ab, stell die Füße weiter nach vorn, bis sie unten bleiben.',
        'Prüf den unteren Anschlag vor der ersten Wiederholung: Er muss das Gewicht tragen, wenn du nicht hochkommst.',
      ],
    },
  },
  pendulum_squat_machine: {
    en: {
      steps: [
        'Sink once without plates and set the stop just below the lowest point that you reach comfortably.',
        'Press your shoulders under the pads and your whole back against the rest, feet at hip width.',
        'Straighten your legs and swing the safety lever open.',
        'Lower yourself for three seconds along the arc, heels flat, until your knees are well bent.',
        'Push up without locking your knees hard and close the lever before you let go.',
      ],
      tips: [
        'Your pelvis rolls off the pad? Stop a little higher or put your feet further up.',
        'Load much less than on the hack squat: the deepest point is the heaviest here.',
        'If you can’t get up, sink onto the stop and slide out sideways.',
      ],
    },
    de: {
      steps: [
        'Geh einmal ohne Scheiben hinunter und stell den Anschlag knapp unter den tiefsten Punkt, der sich gut anfühlt.',
        'Schultern unter die Polster, den ganzen Rücken an die Lehne, die Füße hüftbreit.',
        'Streck die Beine und klapp den Sicherungshebel auf.',
        'Senk dich drei Sekunden lang im Bogen ab, die Fersen flach, bis die Knie stark gebeugt sind.',
        'Drück dich hoch, ohne die Knie hart durchzustrecken, und schließ den Hebel, bevor du loslässt.',
      ],
      tips: [
        'Rollt das Becken vom Polster, kehr früher um oder stell die Füße höher.',
        'Leg viel weniger auf als bei der Hackenschmidt-Kniebeuge: Hier ist es am tiefsten Punkt am schwersten.',
        'Kommst du nicht hoch, sink auf den Anschlag und rutsch seitlich heraus.',
      ],
    },
  },
  belt_squat_machine: {
    en: {
      steps: [
        'Lay the belt over your hip bones, not round your waist, and hook it in while you squat a little.',
        'Stand up with the weight, hold the handles and open the safety lever.',
        'Sit down between your feet with your chest up until your thighs are level or lower.',
        'Push the floor away and stand up without pulling on the handles.',
        'Close the lever, bend your knees until the belt is slack and only then unhook it.',
      ],
      tips: [
        'If the belt pulls you forwards, stand so that it hangs straight down between your feet.',
        'Can’t get up? Go on sinking until the weight rests on its stop and the belt goes slack.',
      ],
    },
    de: {
      steps: [
        'Leg den Gurt über die Hüftknochen, nicht um die Taille, und häng ihn in leichter Hocke ein.',
        'Steh mit dem Gewicht auf, halt dich an den Griffen und öffne den Sicherungshebel.',
        'Setz dich mit aufrechter Brust zwischen die Füße, bis die Oberschenkel waagerecht sind oder tiefer.',
        'Drück den Boden weg und steh auf, ohne an den Griffen zu ziehen.',
        'Schließ den Hebel, geh in die Knie, bis der Gurt locker ist, und häng ihn erst dann aus.',
      ],
      tips: [
        'Zieht dich der Gurt nach vorn, stell dich so, dass er senkrecht zwischen den Füßen hängt.',
        'Kommst du nicht hoch, sink weiter, bis das Gewicht aufliegt und der Gurt locker wird.',
      ],
    },
  },
  leg_press: {
    en: {
      steps: [
        'Sit with your back and hips flat against the pads and put your feet on the plate at hip width.',
        'Extend your legs, release the stops and hold the handles.',
        'Let the plate come towards you until your knees are bent at about a right angle.',
        'Press it away with your whole foot and keep a slight bend in your knees.',
      ],
      tips: [
        'If your bottom lifts off the seat, you’ve gone too deep for today.',
        'Never rest your hands on your knees to help: your thighs should do it alone.',
        'Set the lower stop just behind your deepest point, and turn the stops in again before you take your feet off the plate.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit Rücken und Becken fest an die Polster und stell die Füße hüftbreit auf die Platte.',
        'Streck die Beine, lös die Sicherung und halt dich an den Griffen.',
        'Lass die Platte kommen, bis die Knie etwa im rechten Winkel sind.',
        'Drück sie mit dem ganzen Fuß weg und lass die Knie leicht gebeugt.',
      ],
      tips: [
        'Hebt sich das Gesäß vom Sitz, war es für heute zu tief.',
        'Hilf nicht mit den Händen an den Knien nach: Die Oberschenkel sollen es allein schaffen.',
        'Stell den Anschlag knapp hinter deinen tiefsten Punkt und schließ die Sicherung, bevor du die Füße von der Platte nimmst.',
      ],
    },
  },
  leg_press_horizontal_machine: {
    en: {
      steps: [
        'Move the seat so that your knees are bent at about a right angle when your feet are on the plate.',
        'Sit with your back and bottom flat against the pads, feet at hip width, and hold the handles.',
        'Push until your legs are almost straight; either you slide back or the plate moves away.',
        'Come back over three seconds and push again just before the weights touch.',
      ],
      tips: [
        'Knees that fall inwards are the usual mistake: keep them above your second toes.',
        'Never snap your knees straight at the end.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Knie etwa im rechten Winkel sind, wenn die Füße auf der Platte stehen.',
        'Setz dich mit Rücken und Gesäß fest an die Polster, die Füße hüftbreit, und halt dich an den Griffen.',
        'Drück, bis die Beine fast gestreckt sind. Je nach Gerät fährst du zurück oder die Platte weg.',
        'Komm über drei Sekunden zurück und kehr um, kurz bevor die Gewichte aufsetzen.',
      ],
      tips: [
        'Der häufigste Fehler: Die Knie fallen nach innen. Halt sie über den zweiten Zehen.',
        'Lass die Knie am Ende nie in die Streckung schnappen.',
      ],
    },
  },
  single_leg_press_machine: {
    en: {
      steps: [
        'Load a little less than half of what you press with two legs.',
        'Push the plate away with both feet, release the stops and put one foot on the floor, clear of the sled.',
        'The working foot stands in line with its hip. Lower the plate until your knee is bent at about a right angle.',
        'Press it away with your whole foot and keep the knee over the second toe.',
        'Bring the other foot back up before you turn the stops in and change sides.',
      ],
      tips: [
        'If your pelvis twists or lifts on one side, you’re too deep or it’s too heavy.',
        'Set the lower stop just behind your deepest point: one leg has no helper if it fails.',
      ],
    },
    de: {
      steps: [
        'Leg etwas weniger als die Hälfte von dem auf, was du mit zwei Beinen drückst.',
        'Drück die Platte mit beiden Füßen weg, lös die Sicherung und stell einen Fuß auf den Boden, weg vom Schlitten.',
        'Der arbeitende Fuß steht in Linie mit der Hüfte. Lass die Platte kommen, bis das Knie etwa im rechten Winkel ist.',
        'Drück sie mit dem ganzen Fuß weg, das Knie bleibt über dem zweiten Zeh.',
        'Nimm den anderen Fuß wieder dazu, bevor du die Sicherung schließt und die Seite wechselst.',
      ],
      tips: [
        'Dreht oder hebt sich das Becken auf einer Seite, ist es zu tief oder zu schwer.',
        'Stell den Anschlag knapp hinter deinen tiefsten Punkt: Ein Bein hat keine Hilfe, wenn es versagt.',
      ],
    },
  },
  goblet_squat: {
    en: {
      steps: [
        'Hold a dumbbell upright by its top end, or a kettlebell by its horns, close to your breastbone.',
        'Stand at shoulder width with your toes turned out a little.',
        'Squat until your elbows pass the inside of your knees and stay there for a breath.',
        'Press the floor away and stand up with the weight still touching you.',
      ],
      tips: [
        'Use your elbows to nudge your knees outwards at the bottom.',
        'When your arms tire before your legs, it’s time for the barbell.',
      ],
    },
    de: {
      steps: [
        'Halt eine Kurzhantel aufrecht am oberen Ende oder eine Kettlebell an den Hörnern dicht vor dem Brustbein.',
        'Stell dich schulterbreit hin und dreh die Zehen etwas nach außen.',
        'Geh in die Hocke, bis deine Ellbogen innen an den Knien vorbeikommen, und bleib einen Atemzug dort.',
        'Drück den Boden weg und steh auf, das Gewicht bleibt am Körper.',
      ],
      tips: [
        'Schieb die Knie unten mit den Ellbogen leicht nach außen.',
        'Werden die Arme vor den Beinen müde, ist es Zeit für die Langhantel.',
      ],
    },
  },
  squat_dumbbell: {
    en: {
      steps: [
        'Stand at hip width with a dumbbell hanging at each side, palms inwards.',
        'Push your hips back and bend your knees while the weights sink beside your ankles.',
        'Stop when your thighs are level or your back begins to round.',
        'Stand up evenly over both feet without pulling with your arms.',
      ],
      tips: [
        'Let your shoulders hang back and down, so the dumbbells don’t tip you forwards.',
        'If your grip gives out first, try wrist straps or a goblet squat.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin, an jeder Seite hängt eine Hantel, die Handflächen zeigen nach innen.',
        'Schieb die Hüfte zurück und beug die Knie, während die Gewichte neben den Knöcheln sinken.',
        'Stopp, wenn die Oberschenkel waagerecht sind oder der Rücken rund werden will.',
        'Steh gleichmäßig über beide Füße auf, ohne mit den Armen zu ziehen.',
      ],
      tips: [
        'Lass die Schultern hinten und unten, damit dich die Hanteln nicht nach vorn ziehen.',
        'Gibt der Griff zuerst auf, nimm Zughilfen oder wechsle zum Goblet Squat.',
      ],
    },
  },
  sumo_squat_dumbbell: {
    en: {
      steps: [
        'Stand the dumbbell on its end, place your feet wide around it and turn your toes out.',
        'Squat down with a flat back and take the upper end with both palms from below.',
        'Stand up tall, with your arms hanging straight between your legs.',
        'Sink straight down until the dumbbell almost touches the floor, then push up through the whole foot.',
      ],
      tips: [
        'Don’t reach for the floor with a rounded back: the dumbbell goes as low as your hips do.',
        'Push your knees out in line with your toes, and the weight has room between them.',
      ],
    },
    de: {
      steps: [
        'Stell die Hantel hochkant hin, die Füße breit darum herum, die Zehen nach außen.',
        'Geh mit geradem Rücken in die Hocke und fass das obere Ende mit beiden Handflächen von unten.',
        'Steh ganz auf, die Arme hängen gestreckt zwischen den Beinen.',
        'Sink senkrecht, bis die Hantel fast am Boden ist, und drück dich über den ganzen Fuß hoch.',
      ],
      tips: [
        'Greif nicht mit rundem Rücken nach dem Boden: Die Hantel kommt so tief wie deine Hüfte.',
        'Schieb die Knie in Richtung der Zehen, dann hat das Gewicht Platz dazwischen.',
      ],
    },
  },
  sumo_squat_kettlebell: {
    en: {
      steps: [
        'Stand with your feet wide and your toes turned out, the kettlebell on the floor between your ankles.',
        'Squat down with a flat back, take the handle with both hands and stand up.',
        'Let it hang from straight arms and lower yourself until the bell touches the floor lightly.',
        'Push your knees out, press the floor away and tense your glutes at the top.',
      ],
      tips: [
        'Touch, don’t rest: if the bell takes your weight off, the hardest part is gone.',
        'To go deeper, stand on two low steps of the same height that can’t slide, with the bell in the gap.',
      ],
    },
    de: {
      steps: [
        'Stell dich breit hin, die Zehen nach außen, die Kettlebell am Boden zwischen den Knöcheln.',
        'Geh mit geradem Rücken in die Hocke, fass den Griff mit beiden Händen und steh auf.',
        'Lass sie an gestreckten Armen hängen und senk dich, bis die Kugel leicht den Boden berührt.',
        'Schieb die Knie nach außen, drück den Boden weg und spann oben das Gesäß an.',
      ],
      tips: [
        'Antippen, nicht abstellen: Sonst fällt der schwerste Teil weg.',
        'Willst du tiefer, stell dich auf zwei gleich hohe, rutschfeste Stufen, die Kugel hängt dazwischen.',
      ],
    },
  },
  sissy_squat_weighted: {
    en: {
      steps: [
        'Stand at hip width next to a post, hold on with one hand and hug a light weight to your chest with the other.',
        'Rise onto the balls of your feet and tense your glutes, so that your hips stay straight.',
        'Let your knees travel forwards and your trunk lean back, with knees, hips and shoulders in one line.',
        'Go only as deep as your knees stay free of pain, then pull yourself up with your thighs.',
      ],
      tips: [
        'If your hips bend, it turns into an ordinary squat. Less depth with a straight body is worth more.',
        'Add weight only once you can do ten slow ones without it, and leave it out if your kneecaps ache.',
        'If you can’t get up, let your knees sink to a mat in front of you and put the weight down beside you.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit neben einen Pfosten, halt dich mit einer Hand fest und drück mit der anderen ein leichtes Gewicht an die Brust.',
        'Komm auf die Fußballen und spann das Gesäß an, damit die Hüfte gestreckt bleibt.',
        'Lass die Knie nach vorn und den Oberkörper nach hinten wandern. Knie, Hüfte und Schultern bilden eine Linie.',
        'Geh nur so tief, wie die Knie schmerzfrei bleiben, und zieh dich mit den Oberschenkeln wieder hoch.',
      ],
      tips: [
        'Knickt die Hüfte ein, wird eine normale Kniebeuge daraus. Weniger tief und gestreckt bringt mehr.',
        'Nimm erst Gewicht, wenn zehn langsame ohne gelingen, und lass die Übung weg, wenn die Kniescheiben schmerzen.',
        'Kommst du nicht hoch, lass die Knie auf eine Matte vor dir sinken und leg das Gewicht neben dich.',
      ],
    },
  },
  squat_bodyweight: {
    en: {
      steps: [
        'Stand at shoulder width with your arms by your sides.',
        'Reach your arms forwards as you send your hips back and down.',
        'Keep your heels on the floor and your knees in line with your toes.',
        'Stand up fully and let your arms drop again.',
      ],
      tips: [
        'Put a chair behind you and touch it lightly to find your depth.',
        'Too easy? Take three seconds down and pause at the bottom.',
      ],
    },
    de: {
      steps: [
        'Stell dich schulterbreit hin, die Arme hängen locker.',
        'Streck die Arme nach vorn, während du die Hüfte nach hinten und unten schickst.',
        'Die Fersen bleiben am Boden, die Knie zeigen in Richtung der Zehen.',
        'Steh ganz auf und lass die Arme wieder sinken.',
      ],
      tips: [
        'Stell einen Stuhl hinter dich und tipp ihn leicht an, so findest du deine Tiefe.',
        'Zu leicht? Geh drei Sekunden lang abwärts und warte unten kurz.',
      ],
    },
  },
  sumo_squat: {
    en: {
      steps: [
        'Take a stance about one and a half times as wide as your shoulders and turn your toes out by 45 degrees.',
        'Lower yourself straight down with an upright chest.',
        'Press your knees outwards until you feel a stretch on the inside of your thighs.',
        'Drive up through your heels and tense your glutes at the top.',
      ],
      tips: [
        'If your knees fall inwards, bring your feet a little closer together.',
        'Short pulses in the lower half make the last repetitions count.',
      ],
    },
    de: {
      steps: [
        'Stell dich etwa anderthalbmal so breit wie deine Schultern hin und dreh die Zehen um 45 Grad nach außen.',
        'Senk dich mit aufrechter Brust gerade nach unten.',
        'Drück die Knie nach außen, bis du innen an den Oberschenkeln eine Dehnung spürst.',
        'Schieb dich über die Fersen hoch und spann oben das Gesäß an.',
      ],
      tips: [
        'Fallen die Knie nach innen, stell die Füße etwas enger.',
        'Kleine Wippbewegungen in der unteren Hälfte machen die letzten Wiederholungen wertvoll.',
      ],
    },
  },
  squat_suspension: {
    en: {
      steps: [
        'Hang the straps from something that carries you, hold the handles at belly height and step back until they are tight.',
        'Stand at shoulder width with your elbows beside your ribs.',
        'Sit back and down as deep as you like, and let your arms straighten.',
        'Stand up with your legs and pull only as much as your knees need.',
      ],
      tips: [
        'Hanging in the straps with straight hips turns it into a rowing exercise: the weight belongs on your heels.',
        'Use less pull every week, until two fingers on each handle are enough.',
      ],
    },
    de: {
      steps: [
        'Häng die Gurte an etwas, das dich trägt, halt die Griffe auf Bauchhöhe und geh zurück, bis sie straff sind.',
        'Stell dich schulterbreit hin, die Ellbogen neben den Rippen.',
        'Setz dich nach hinten und unten, so tief du magst, und lass die Arme dabei lang werden.',
        'Steh mit den Beinen auf und zieh nur so viel mit, wie die Knie brauchen.',
      ],
      tips: [
        'Hängst du mit gestreckter Hüfte in den Gurten, wird es Rudern: Das Gewicht gehört auf die Fersen.',
        'Zieh jede Woche weniger mit, bis zwei Finger an jedem Griff reichen.',
      ],
    },
  },
  squat_band: {
    en: {
      steps: [
        'Check the band for cracks and stand on it with the middle of both feet, at shoulder width.',
        'Squat down, pull the upper end over your head and lay it across the back of your shoulders, not on your neck.',
        'Hold the band in front of your shoulders and stand up against the pull.',
        'Sink again slowly until your thighs are level, with your heels on the band.',
      ],
      tips: [
        'Don’t let the band throw you down: the slow way is half of the work.',
        'Squat right down before you take it off. Never step off a tight band, or it will snap up at your face.',
      ],
    },
    de: {
      steps: [
        'Such das Band nach Rissen ab und stell dich mit der Mitte beider Füße darauf, schulterbreit.',
        'Geh in die Hocke, zieh das obere Ende über den Kopf und leg es hinten auf die Schultern, nicht auf den Nacken.',
        'Halt das Band vor den Schultern fest und steh gegen den Zug auf.',
        'Sink langsam wieder ab, bis die Oberschenkel waagerecht sind. Die Fersen bleiben auf dem Band.',
      ],
      tips: [
        'Lass dich vom Band nicht nach unten reißen: Der langsame Weg ist die halbe Arbeit.',
        'Geh zum Ablegen ganz in die Hocke. Steig nie vom gespannten Band, sonst schnellt es dir ins Gesicht.',
      ],
    },
  },
  lateral_squat: {
    en: {
      steps: [
        'Stand with your feet about twice as wide as your shoulders, toes forwards; they stay there for the whole set.',
        'Push your hips back and over one foot until that knee is well bent and the other leg is straight.',
        'Stay low and slide your hips across to the other side.',
        'After the last repetition, come back to the middle and stand up.',
      ],
      tips: [
        'Both soles stay flat. If the inner edge of a foot lifts, stand narrower or stay a little higher.',
        'Hold your arms out in front of you, and your chest won’t drop.',
      ],
    },
    de: {
      steps: [
        'Stell die Füße etwa doppelt so breit wie die Schultern, Zehen nach vorn. Dort bleiben sie den ganzen Satz.',
        'Schieb die Hüfte nach hinten über einen Fuß, bis dieses Knie stark gebeugt und das andere Bein gestreckt ist.',
        'Bleib tief und schieb die Hüfte auf die andere Seite.',
        'Komm nach der letzten Wiederholung zur Mitte und steh auf.',
      ],
      tips: [
        'Beide Sohlen bleiben flach. Hebt ein Fuß innen ab, steh enger oder bleib etwas höher.',
        'Streck die Arme nach vorn, dann sinkt die Brust nicht ab.',
      ],
    },
  },
  cossack_squat: {
    en: {
      steps: [
        'Stand with your feet very wide apart and parallel.',
        'Shift your weight over one foot and sink down on that side with the heel flat.',
        'Let the other leg straighten and rock onto its heel, toes to the ceiling.',
        'Push yourself back to the middle and change sides.',
      ],
      tips: [
        'Hold on to a door frame until your hips and ankles give you more room.',
        'Depth comes with the weeks: only go as low as your heel stays down.',
      ],
    },
    de: {
      steps: [
        'Stell die Füße sehr weit auseinander und parallel.',
        'Verlagere dein Gewicht auf einen Fuß und sink auf dieser Seite tief, die Ferse bleibt flach.',
        'Das andere Bein streckt sich und rollt auf die Ferse, die Zehen zeigen zur Decke.',
        'Drück dich zur Mitte zurück und wechsle die Seite.',
      ],
      tips: [
        'Halt dich am Türrahmen fest, bis Hüfte und Sprunggelenke mehr Platz geben.',
        'Die Tiefe kommt mit den Wochen: Geh nur so weit, wie die Ferse unten bleibt.',
      ],
    },
  },
  assisted_pistol_squats: {
    en: {
      steps: [
        'Stand in front of a post or a firmly hung strap and hold it at belly height with both hands.',
        'Lift one leg straight out in front of you and put your weight on the whole of the other foot.',
        'Sit back and down slowly, your arms getting longer, until your thigh rests on your calf or your heel wants to lift.',
        'Stand up with your leg and pull only to get past the hardest point.',
      ],
      tips: [
        'If the knee falls inwards, point it at your second toe and help more with your arms.',
        'When you need just one hand, try the free pistol squat onto a box.',
      ],
    },
    de: {
      steps: [
        'Stell dich vor einen Pfosten oder einen fest verankerten Gurt und halt dich mit beiden Händen auf Bauchhöhe fest.',
        'Streck ein Bein nach vorn und bring dein Gewicht auf den ganzen anderen Fuß.',
        'Setz dich langsam nach hinten und unten, die Arme werden lang, bis der Oberschenkel auf der Wade liegt oder die Ferse abheben will.',
        'Steh mit dem Bein auf und zieh nur über die schwerste Stelle mit.',
      ],
      tips: [
        'Fällt das Knie nach innen, richte es auf den zweiten Zeh und hilf mehr mit den Armen.',
        'Reicht eine Hand, probier den freien Pistol Squat auf eine Box.',
      ],
    },
  },
  pistol_squat: {
    en: {
      steps: [
        'Stand on one foot and hold the other leg out in front of you.',
        'Stretch your arms forwards as a counterweight and sit back slowly.',
        'Go all the way down until your hamstring rests on your calf.',
        'Lean slightly forwards and stand up without the free heel touching the ground.',
      ],
      tips: [
        'Practise the way down onto a box first and lower the box every week or two.',
        'Holding a small weight in front of you makes the balance easier, not harder.',
      ],
    },
    de: {
      steps: [
        'Stell dich auf einen Fuß und halt das andere Bein nach vorn gestreckt.',
        'Streck die Arme als Gegengewicht aus und setz dich langsam nach hinten.',
        'Geh ganz hinunter, bis die Oberschenkelrückseite auf der Wade liegt.',
        'Lehn dich leicht vor und steh auf, ohne dass die freie Ferse den Boden berührt.',
      ],
      tips: [
        'Übe erst den Weg nach unten auf eine Box und nimm alle ein, zwei Wochen eine niedrigere.',
        'Ein kleines Gewicht vor dem Körper macht die Balance leichter, nicht schwerer.',
      ],
    },
  },
  wall_sit: {
    en: {
      steps: [
        'Lean against a wall and walk your feet forwards by about two foot lengths.',
        'Slide down until hips and knees are bent at right angles.',
        'Press your lower back lightly into the wall and hold, with your arms hanging.',
        'Stand up by pushing through your heels before your form goes.',
      ],
      tips: [
        'Keep breathing: most people hold their breath after twenty seconds.',
        'Start higher up the wall if your kneecaps ache.',
      ],
    },
    de: {
      steps: [
        'Lehn dich an eine Wand und geh mit den Füßen etwa zwei Fußlängen nach vorn.',
        'Rutsch hinunter, bis Hüfte und Knie im rechten Winkel sind.',
        'Drück den unteren Rücken leicht an die Wand und halt die Position, die Arme hängen.',
        'Steh über die Fersen auf, bevor die Haltung zusammenfällt.',
      ],
      tips: [
        'Atme weiter: Nach zwanzig Sekunden halten die meisten die Luft an.',
        'Fang höher an der Wand an, wenn die Kniescheiben schmerzen.',
      ],
    },
  },
  jump_squat: {
    en: {
      steps: [
        'Stand at hip to shoulder width on a floor that doesn’t slip.',
        'Dip quickly to half depth and swing your arms back.',
        'Jump straight up, arms forwards, until hips, knees and ankles are fully stretched.',
        'Land on the balls of your feet, let your heels come down and sink into your knees until you stand still.',
      ],
      tips: [
        'A loud landing means stiff knees. When you can’t land quietly any more, the set is over.',
        'Three to six high jumps with a pause in between do more than twenty tired ones.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüft- bis schulterbreit auf einen rutschfesten Boden.',
        'Geh schnell in die halbe Hocke und nimm die Arme nach hinten.',
        'Spring gerade hoch, die Arme schwingen mit, bis Hüfte, Knie und Sprunggelenke ganz gestreckt sind.',
        'Lande auf den Fußballen, lass die Fersen folgen und federe in die Knie, bis du ruhig stehst.',
      ],
      tips: [
        'Eine laute Landung heißt steife Knie. Kannst du nicht mehr leise landen, ist der Satz vorbei.',
        'Drei bis sechs hohe Sprünge mit Pause bringen mehr als zwanzig müde.',
      ],
    },
  },
  frog_jumps: {
    en: {
      steps: [
        'Stand wider than your shoulders with your toes turned out and two metres of free floor ahead.',
        'Sink into a deep squat and touch the floor between your feet, with your back long.',
        'Swing your arms forwards and leap up and ahead.',
        'Land on the whole foot, sink back into the squat and stand still for a second before the next jump.',
      ],
      tips: [
        'Your knees must not fall inwards when you land: jump less far until they stay over your toes.',
        'Skip it when your knees are sore, and stop as soon as the jumps get shorter.',
      ],
    },
    de: {
      steps: [
        'Stell dich breiter als schulterbreit hin, Zehen nach außen, zwei Meter freier Boden vor dir.',
        'Geh in die tiefe Hocke und berühr mit langem Rücken den Boden zwischen den Füßen.',
        'Schwing die Arme nach vorn und spring nach oben und vorn.',
        'Lande auf dem ganzen Fuß, federe zurück in die Hocke und steh eine Sekunde still, bevor du weiterspringst.',
      ],
      tips: [
        'Fallen die Knie beim Landen nach innen, spring kürzer, bis sie über den Zehen bleiben.',
        'Lass sie weg, wenn die Knie gereizt sind, und hör auf, sobald die Sprünge kürzer werden.',
      ],
    },
  },
}
