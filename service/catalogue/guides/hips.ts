/*
 * Supplies the instructions for glute, hip abduction and hip adduction exercises as a single
 * constant, looked up by exercise code and then by language. Each entry separates what to do in
 * sequence from advice on mistakes, load and getting out of the exercise. Loaded and bodyweight
 * forms of a movement have separate entries, because setup and exit differ: a bar has to be rolled
 * away over the legs, while a dumbbell is lifted off to one side. Everything is literal data that
 * exists once the module has loaded, with no calls to make first.
 */
import type { Guides } from './guide'

/**
 * Some steps depend on their position: in hip_thrust_machine, steps[4], the fifth and last, closes
 * the lever before the belt is undone, so inserting or sorting steps must keep that order in both
 * languages. Entries also lean on each other. The glute kickback and rear kick machines quote each
 * other's display names to tell plate from roller, so renaming either means editing the other's
 * tips in English and German. The partial barbell bridge refers back to the bridge setup. The
 * strings use the typographic ’ because a straight apostrophe would end a single-quoted literal
 * unless escaped. Readonly is checked at compile time only; nothing is frozen at runtime.
 */
export const hipGuides: Guides = {
  hip_thrust: {
    en: {
      steps: [
        'Sit on the floor with your shoulder blades against a bench that can’t slide or tip, and roll the padded bar over your hips.',
        'Put your feet flat on the floor so that your shins will be upright at the top.',
        'Drive your hips up until your trunk is level, with your chin on your chest.',
        'Hold for a second and lower your hips nearly to the floor.',
      ],
      tips: [
        'Tilt your pelvis back at the top instead of arching your lower back.',
        'If you feel your thighs more than your glutes, move your feet a little further away.',
        'Use full-size plates, so that the bar can roll over your legs. If you can’t finish one, sit down and roll it towards your feet. Pregnant? Leave the bar out.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit den Schulterblättern an eine rutsch- und kippsichere Bank auf den Boden und roll die gepolsterte Stange über die Hüfte.',
        'Stell die Füße so auf, dass die Schienbeine oben senkrecht stehen.',
        'Drück die Hüfte hoch, bis der Rumpf waagerecht ist, das Kinn bleibt an der Brust.',
        'Halt eine Sekunde und senk die Hüfte fast bis zum Boden.',
      ],
      tips: [
        'Kipp oben das Becken nach hinten, statt ins Hohlkreuz zu gehen.',
        'Spürst du die Oberschenkel mehr als das Gesäß, stell die Füße etwas weiter weg.',
        'Nimm große Scheiben, damit die Stange über deine Beine rollen kann. Schaffst du eine nicht, setz dich hin und roll sie zu den Füßen. Schwanger? Dann ohne Stange.',
      ],
    },
  },
  hip_thrust_smith_machine: {
    en: {
      steps: [
        'Put a non-slip bench behind the bar, so that the bar meets the crease of your hips exactly; try it without plates.',
        'Set the stops just above your hips when you sit on the floor, so that the bar can’t sink onto you.',
        'Pad the bar, lean your shoulder blades on the bench and place your feet flat at hip width.',
        'Lift your hips, turn the hooks free and drive up until your trunk is level and your shins are upright.',
        'Lower yourself to just above the stops; after the last one, turn the hooks in at the top.',
      ],
      tips: [
        'If the bar slides towards your belly or thighs, move the bench, because the rails don’t give way. Pregnant? Leave the bar out.',
        'Don’t arch your lower back at the top: ribs down, chin on your chest.',
      ],
    },
    de: {
      steps: [
        'Stell eine rutschfeste Bank quer hinter die Stange, sodass diese genau die Hüftbeuge trifft. Probier es ohne Scheiben.',
        'Stell die Anschläge knapp über deine Hüfte, wenn du am Boden sitzt, damit die Stange nicht auf dich sinken kann.',
        'Wickle ein Polster um die Stange, lehn die Schulterblätter an die Bank und stell die Füße hüftbreit flach auf.',
        'Heb die Hüfte an, dreh die Haken frei und drück dich hoch, bis der Rumpf waagerecht ist und die Schienbeine senkrecht stehen.',
        'Senk dich bis knapp über die Anschläge. Nach der letzten drehst du die Haken oben ein.',
      ],
      tips: [
        'Rutscht die Stange zum Bauch oder zu den Oberschenkeln, verschieb die Bank: Die Schienen geben nicht nach. Schwanger? Dann ohne Stange.',
        'Geh oben nicht ins Hohlkreuz: Rippen runter, Kinn an die Brust.',
      ],
    },
  },
  hip_thrust_machine: {
    en: {
      steps: [
        'Sit down with your shoulder blades against the upper edge of the pad and fasten the belt low across your hip bones.',
        'Place your feet at hip width, so that your shins will be upright at the top.',
        'Lift your hips to take the weight, then open the lever.',
        'Push through your heels until your trunk is level, hold for a second and lower your hips slowly.',
        'Close the lever before you undo the belt.',
      ],
      tips: [
        'A belt on the belly presses the air out of you: it lies on bone.',
        'If you feel your lower back, tuck your pelvis before you lift, and stop at level.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit den Schulterblättern an die Oberkante des Polsters und schließ den Gurt tief über den Hüftknochen.',
        'Stell die Füße hüftbreit so auf, dass die Schienbeine oben senkrecht stehen.',
        'Heb die Hüfte, nimm das Gewicht auf und öffne dann den Hebel.',
        'Drück dich über die Fersen hoch, bis der Rumpf waagerecht ist, halt eine Sekunde und senk die Hüfte langsam.',
        'Schließ den Hebel, bevor du den Gurt löst.',
      ],
      tips: [
        'Ein Gurt auf dem Bauch drückt dir die Luft weg: Er liegt auf dem Knochen.',
        'Spürst du den unteren Rücken, kipp das Becken vor dem Heben nach hinten und hör in der Waagerechten auf.',
      ],
    },
  },
  hip_thrust_dumbbell: {
    en: {
      steps: [
        'Push a bench against a wall, sit on the floor in front of it and lean your shoulder blades on its edge.',
        'Lay the dumbbell across the crease of your hips, on a folded towel, and hold it with both hands.',
        'Feet flat at hip width: push through your heels and lift until your trunk is level.',
        'Hold for a second with tight glutes and sink until your bottom is just above the floor.',
      ],
      tips: [
        'Your chin stays on your chest and your ribs stay down, or your lower back does the lifting.',
        'To get out, sit down and lift the dumbbell off to one side with both hands.',
      ],
    },
    de: {
      steps: [
        'Schieb eine Bank an die Wand, setz dich davor auf den Boden und lehn die Schulterblätter an die Kante.',
        'Leg die Hantel auf einem gefalteten Handtuch quer in die Hüftbeuge und halt sie mit beiden Händen.',
        'Die Füße stehen flach und hüftbreit: Drück dich über die Fersen hoch, bis der Rumpf waagerecht ist.',
        'Halt eine Sekunde mit festem Gesäß und sink, bis du knapp über dem Boden bist.',
      ],
      tips: [
        'Das Kinn bleibt an der Brust, die Rippen bleiben unten, sonst hebt der untere Rücken.',
        'Setz dich am Ende hin und heb die Hantel mit beiden Händen zur Seite herunter.',
      ],
    },
  },
  single_leg_hip_thrust_dumbbell: {
    en: {
      steps: [
        'Sit with your shoulder blades against a bench that can’t slide and lay the dumbbell on the hip of the working leg.',
        'Place that foot under the middle of your body and lift the other one off the floor, knee bent.',
        'Hold the dumbbell with both hands and push through the heel until your trunk is level.',
        'Lower your hips slowly, finish the side and move the dumbbell over.',
      ],
      tips: [
        'If the free side sinks, take a lighter dumbbell: both hip bones rise together.',
        'If you get stuck or wobble, put the free foot down and sit.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit den Schulterblättern an eine rutschfeste Bank und leg die Hantel auf die Hüfte des arbeitenden Beins.',
        'Stell diesen Fuß mittig vor dich und heb den anderen mit gebeugtem Knie vom Boden.',
        'Halt die Hantel mit beiden Händen und drück dich über die Ferse hoch, bis der Rumpf waagerecht ist.',
        'Senk die Hüfte langsam, mach die Seite fertig und leg die Hantel um.',
      ],
      tips: [
        'Sinkt die freie Seite ab, nimm eine leichtere Hantel: Beide Hüftknochen steigen gemeinsam.',
        'Kommst du nicht hoch oder wackelst du, stell den freien Fuß ab und setz dich.',
      ],
    },
  },
  glute_bridge_barbell: {
    en: {
      steps: [
        'Use full-size plates, so that the bar can roll over your legs. Wrap a thick pad round its middle.',
        'Sit with straight legs, roll the bar into the crease of your hips and lie back.',
        'Put your feet flat a hand’s width in front of your bottom and hold the bar with both hands.',
        'Tuck your pelvis and push up through your heels until shoulders, hips and knees are in line.',
        'Hold for a second and lower the bar slowly until your bottom touches the floor.',
      ],
      tips: [
        'The bar must not roll onto your belly: your hands hold it on the hips the whole time. Pregnant? Leave the bar out.',
        'Can’t finish one? Lie down flat, straighten your legs and roll the bar down towards your feet.',
        'Feel it in your hamstrings? Bring your heels closer.',
      ],
    },
    de: {
      steps: [
        'Nimm große Scheiben, damit die Stange über deine Beine rollen kann, und wickle ein dickes Polster um ihre Mitte.',
        'Setz dich mit gestreckten Beinen hin, roll die Stange in die Hüftbeuge und leg dich zurück.',
        'Stell die Füße eine Handbreit vor dem Gesäß flach auf und halt die Stange mit beiden Händen.',
        'Kipp das Becken nach hinten und drück dich über die Fersen hoch, bis Schultern, Hüfte und Knie eine Linie bilden.',
        'Halt eine Sekunde und senk die Stange langsam, bis das Gesäß den Boden berührt.',
      ],
      tips: [
        'Die Stange darf nicht auf den Bauch rollen: Die Hände halten sie die ganze Zeit auf der Hüfte. Schwanger? Dann ohne Stange.',
        'Schaffst du eine nicht, leg dich flach hin, streck die Beine und roll die Stange zu den Füßen.',
        'Spürst du es in der Beinrückseite, stell die Fersen näher heran.',
      ],
    },
  },
  partial_glute_bridge_barbell: {
    en: {
      steps: [
        'Set up as for the glute bridge: full-size plates, a thick pad, the bar in the crease of your hips and both hands on it.',
        'Lift your hips all the way until shoulders, hips and knees are in line.',
        'Lower them by a third only, and push up again without a pause.',
        'After the last one, lower the bar slowly to the floor.',
      ],
      tips: [
        'Only the top third: if the bar sinks further, it’s the ordinary bridge with too much weight.',
        'When the burn makes your lower back arch, the set is over. Lie down, straighten your legs and roll the bar away.',
      ],
    },
    de: {
      steps: [
        'Richte dich ein wie beim Beckenheben: große Scheiben, dickes Polster, die Stange in der Hüftbeuge und beide Hände daran.',
        'Heb die Hüfte ganz, bis Schultern, Hüfte und Knie eine Linie bilden.',
        'Senk sie nur um ein Drittel und drück ohne Pause wieder hoch.',
        'Senk die Stange nach der letzten langsam zum Boden.',
      ],
      tips: [
        'Nur das obere Drittel: Sinkt die Stange weiter, ist es normales Beckenheben mit zu viel Gewicht.',
        'Treibt dich das Brennen ins Hohlkreuz, ist der Satz vorbei. Leg dich hin, streck die Beine und roll die Stange weg.',
      ],
    },
  },
  frog_pumps_dumbbell: {
    en: {
      steps: [
        'Lie on your back, put the soles of your feet together close to your bottom and let your knees fall outwards.',
        'Lay the dumbbell across your hips on a towel and hold it with both hands.',
        'Press the outer edges of your feet into the floor and push your hips up quickly.',
        'Tense your glutes for a moment at the top and sink until you almost touch the floor.',
      ],
      tips: [
        'Tuck your chin and press your lower back down first, or the small of your back will do the pumping.',
        'If your knees or groin pull, bring your feet a little further away. Twenty to thirty repetitions suit this one.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, die Fußsohlen nah am Gesäß aneinander, und lass die Knie nach außen fallen.',
        'Leg die Hantel auf einem Handtuch quer auf die Hüfte und halt sie mit beiden Händen.',
        'Drück die Außenkanten der Füße in den Boden und die Hüfte zügig nach oben.',
        'Spann das Gesäß oben kurz an und sink, bis du den Boden fast berührst.',
      ],
      tips: [
        'Zieh zuerst das Kinn heran und drück den unteren Rücken zum Boden, sonst pumpt das Kreuz.',
        'Zieht es in den Knien oder Leisten, stell die Füße etwas weiter weg. Zwanzig bis dreißig Wiederholungen passen hier gut.',
      ],
    },
  },
  glute_bridge: {
    en: {
      steps: [
        'Lie on your back with your feet a hand’s width in front of your bottom.',
        'Press your lower back into the floor and tighten your glutes.',
        'Lift your hips until shoulders, hips and knees are in line.',
        'Stay there for two seconds and roll down again.',
      ],
      tips: [
        'Push through your heels; your toes may lift.',
        'A cramp in the hamstrings means that your feet are too far away.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, die Füße stehen eine Handbreit vor dem Gesäß.',
        'Drück den unteren Rücken in den Boden und spann das Gesäß an.',
        'Heb die Hüfte, bis Schultern, Hüfte und Knie eine Linie bilden.',
        'Bleib zwei Sekunden oben und roll dich wieder ab.',
      ],
      tips: [
        'Drück über die Fersen, die Zehen dürfen abheben.',
        'Ein Krampf in der Beinrückseite heißt: Die Füße stehen zu weit weg.',
      ],
    },
  },
  single_leg_glute_bridge: {
    en: {
      steps: [
        'Lie on your back with one foot flat on the floor and stretch the other leg up at an angle.',
        'Brace your belly and push the standing foot into the floor.',
        'Raise your hips until they are in line with your shoulders and knee, both hip bones at the same height.',
        'Lower them slowly, finish the set and change sides.',
      ],
      tips: [
        'Put your hands on your hip bones to notice when one side drops.',
        'Pull the free knee over your hip to make it easier.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, ein Fuß steht am Boden, das andere Bein ist schräg nach oben gestreckt.',
        'Spann den Bauch an und drück den stehenden Fuß in den Boden.',
        'Heb das Becken, bis es mit Schultern und Knie eine Linie bildet, beide Hüftknochen auf gleicher Höhe.',
        'Senk es langsam ab, mach den Satz fertig und wechsle die Seite.',
      ],
      tips: [
        'Leg die Hände auf die Hüftknochen, dann merkst du, wenn eine Seite absinkt.',
        'Zieh das freie Knie über die Hüfte, wenn es leichter werden soll.',
      ],
    },
  },
  hip_thrust_bodyweight: {
    en: {
      steps: [
        'Sit on the floor and lean your shoulder blades on the edge of a bench or sofa that can’t slide.',
        'Place your feet flat at hip width, far enough away that your shins are upright at the top.',
        'Push through your heels and lift your hips until your trunk is level.',
        'Squeeze your glutes for two seconds and lower your hips nearly to the floor.',
      ],
      tips: [
        'Look at your knees, not at the ceiling: then your back can’t arch.',
        'Once twenty are easy, do them on one leg or take a dumbbell.',
      ],
    },
    de: {
      steps: [
        'Setz dich auf den Boden und lehn die Schulterblätter an die Kante einer rutschfesten Bank oder eines Sofas.',
        'Stell die Füße hüftbreit flach auf, so weit weg, dass die Schienbeine oben senkrecht stehen.',
        'Drück dich über die Fersen hoch, bis der Rumpf waagerecht ist.',
        'Spann das Gesäß zwei Sekunden an und senk die Hüfte fast bis zum Boden.',
      ],
      tips: [
        'Schau zu den Knien, nicht zur Decke: Dann gehst du nicht ins Hohlkreuz.',
        'Gehen zwanzig leicht, mach sie auf einem Bein oder nimm eine Kurzhantel.',
      ],
    },
  },
  single_leg_hip_thrust: {
    en: {
      steps: [
        'Lean your shoulder blades on a bench that can’t slide and place one foot under the middle of your body.',
        'Lift the other foot and hold that knee above your hip.',
        'Push through the heel on the floor until your trunk is level.',
        'Hold for a second with both hip bones at the same height, lower slowly and finish the side.',
      ],
      tips: [
        'If your pelvis tips to the free side, rise less high until it stays level.',
        'A cramp in the hamstring means that your foot is too far away.',
      ],
    },
    de: {
      steps: [
        'Lehn die Schulterblätter an eine rutschfeste Bank und stell einen Fuß mittig vor dich.',
        'Heb den anderen Fuß und halt dieses Knie über der Hüfte.',
        'Drück dich über die Ferse am Boden hoch, bis der Rumpf waagerecht ist.',
        'Halt eine Sekunde, beide Hüftknochen gleich hoch, senk dich langsam und mach die Seite fertig.',
      ],
      tips: [
        'Kippt das Becken zur freien Seite, komm weniger hoch, bis es gerade bleibt.',
        'Ein Krampf in der Beinrückseite heißt: Der Fuß steht zu weit weg.',
      ],
    },
  },
  glute_kickback_machine: {
    en: {
      steps: [
        'Stand in the machine, lean your forearms or chest on the support and put one foot on the plate.',
        'Bend the standing knee a little and brace your belly.',
        'Press the plate back and up with your heel until your hip is straight.',
        'Hold for a second and let it come back slowly, without the weights touching.',
      ],
      tips: [
        'Stop as soon as your lower back wants to arch: the rest of the way isn’t your glutes.',
        'Take your foot off only when the plate is back at rest.',
        'Here the foot pushes a plate. If a roller lies behind your leg, it’s the “Rear kick (machine)”.',
      ],
    },
    de: {
      steps: [
        'Stell dich in die Maschine, stütz Unterarme oder Brust auf und setz einen Fuß auf die Platte.',
        'Beug das Standbein leicht und spann den Bauch an.',
        'Drück die Platte mit der Ferse nach hinten und oben, bis die Hüfte gestreckt ist.',
        'Halt eine Sekunde und lass sie langsam zurückkommen, ohne dass die Gewichte aufsetzen.',
      ],
      tips: [
        'Hör auf, sobald du ins Hohlkreuz willst: Der Rest des Weges kommt nicht aus dem Gesäß.',
        'Nimm den Fuß erst weg, wenn die Platte wieder ruht.',
        'Hier drückt der Fuß eine Platte. Liegt eine Rolle hinter dem Bein, ist es der „Rear Kick (Maschine)“.',
      ],
    },
  },
  rear_kick_machine: {
    en: {
      steps: [
        'Set the chest support so that you lean forwards a little, and hold the handles.',
        'Hook one leg in front of the roller, so that it lies just above the back of your knee or on your heel.',
        'Push the roller back from the hip, with the knee at the same angle all the way.',
        'Stop when your thigh is in line with your back, then let the leg come forwards slowly and change sides after the set.',
      ],
      tips: [
        'If your chest comes off the support, you’re swinging: take a lighter weight.',
        'Here a roller lies behind your leg. If you push a plate with your foot, it’s the “Glute kickback (machine)”.',
      ],
    },
    de: {
      steps: [
        'Stell die Bruststütze so ein, dass du dich leicht vorlehnst, und halt dich an den Griffen.',
        'Stell ein Bein vor die Rolle, sodass sie knapp über der Kniekehle oder an der Ferse liegt.',
        'Drück die Rolle aus der Hüfte nach hinten. Der Winkel im Knie bleibt gleich.',
        'Stopp, wenn der Oberschenkel in einer Linie mit dem Rücken ist, lass das Bein langsam nach vorn und wechsle nach dem Satz.',
      ],
      tips: [
        'Löst sich die Brust von der Stütze, holst du Schwung: Nimm weniger Gewicht.',
        'Hier liegt eine Rolle hinter dem Bein. Drückt der Fuß eine Platte, ist es der „Glute Kickback (Maschine)“.',
      ],
    },
  },
  standing_cable_glute_kickbacks: {
    en: {
      steps: [
        'Fasten the cuff round one ankle at the lowest pulley, face the machine and hold on to it.',
        'Step back until the cable is tight, lean forwards a little and soften the standing knee.',
        'Move the leg straight back from the hip until your glute is hard.',
        'Hold for a second and let it come forwards slowly, until the foot is beside the other.',
      ],
      tips: [
        'Thirty centimetres are plenty. If your back arches, you’ve gone past your hip.',
        'Let the weight down before you undo the cuff.',
      ],
    },
    de: {
      steps: [
        'Leg die Manschette am unteren Zug um ein Fußgelenk, schau zum Gerät und halt dich daran fest.',
        'Geh zurück, bis das Kabel spannt, lehn dich leicht vor und beug das Standbein etwas.',
        'Führ das Bein aus der Hüfte gerade nach hinten, bis das Gesäß fest ist.',
        'Halt eine Sekunde und lass es langsam nach vorn, bis der Fuß neben dem anderen ist.',
      ],
      tips: [
        'Dreißig Zentimeter reichen. Gehst du ins Hohlkreuz, war es weiter, als die Hüfte kann.',
        'Setz das Gewicht ab, bevor du die Manschette löst.',
      ],
    },
  },
  glute_kickback_on_floor: {
    en: {
      steps: [
        'Get on all fours with your hands under your shoulders and your knees under your hips.',
        'Brace your belly, so that your lower back can’t sag.',
        'Raise one leg with the knee bent until the thigh is in line with your back.',
        'Bring it down without putting weight on it and go again.',
      ],
      tips: [
        'Small and clean: if your back arches, you went too high.',
        'Hold a light dumbbell in the hollow of the knee for more work.',
      ],
    },
    de: {
      steps: [
        'Geh in den Vierfüßlerstand, Hände unter den Schultern, Knie unter der Hüfte.',
        'Spann den Bauch an, damit der untere Rücken nicht durchhängt.',
        'Heb ein Bein mit gebeugtem Knie, bis der Oberschenkel in einer Linie mit dem Rücken ist.',
        'Senk es ab, ohne es zu belasten, und mach weiter.',
      ],
      tips: [
        'Klein und sauber: Geht der Rücken ins Hohlkreuz, war es zu hoch.',
        'Klemm für mehr Arbeit eine leichte Kurzhantel in die Kniekehle.',
      ],
    },
  },
  hip_abduction_machine: {
    en: {
      steps: [
        'Sit back in the seat with the pads on the outside of your knees.',
        'Hold the handles and press your legs apart without leaning back.',
        'Pause at the widest point.',
        'Let the pads return slowly, but stop before the weights touch.',
      ],
      tips: [
        'Lean forwards a little to shift the work towards the upper glutes.',
        'Sets of fifteen and more suit these muscles well.',
      ],
    },
    de: {
      steps: [
        'Setz dich ganz nach hinten, die Polster liegen außen an den Knien.',
        'Halt dich fest und drück die Beine auseinander, ohne dich zurückzulehnen.',
        'Warte kurz am weitesten Punkt.',
        'Lass die Polster langsam zurückkommen, aber stopp, bevor die Gewichte aufsetzen.',
      ],
      tips: [
        'Lehn dich etwas vor, dann arbeitet der obere Teil des Gesäßes mehr.',
        'Diesen Muskeln tun Sätze mit fünfzehn und mehr Wiederholungen gut.',
      ],
    },
  },
  hip_abduction_cable: {
    en: {
      steps: [
        'Stand sideways to the lowest pulley and fasten the cuff round the ankle that is further away.',
        'Hold on to the machine and step out until the cable is tight in front of your standing leg.',
        'Lift the outer leg to the side from the hip, toes forwards, trunk upright.',
        'Hold for a second and bring it back slowly, almost to the other foot.',
      ],
      tips: [
        'Leaning over makes the leg look higher, but the hip does less: a small lift standing tall is the aim.',
        'If your toes turn up, other muscles take over. Lead with the heel.',
      ],
    },
    de: {
      steps: [
        'Stell dich seitlich zum unteren Zug und leg die Manschette um das Fußgelenk, das weiter weg ist.',
        'Halt dich am Gerät fest und geh so weit weg, bis das Kabel vor dem Standbein spannt.',
        'Führ das äußere Bein aus der Hüfte zur Seite, Zehen nach vorn, Oberkörper aufrecht.',
        'Halt eine Sekunde und führ es langsam zurück, fast bis zum anderen Fuß.',
      ],
      tips: [
        'Lehnst du dich weg, kommt das Bein höher, aber die Hüfte tut weniger: lieber ein kurzer Weg und aufrecht.',
        'Drehen die Zehen nach oben, übernehmen andere Muskeln. Die Ferse führt.',
      ],
    },
  },
  lateral_band_walks: {
    en: {
      steps: [
        'Put a loop band just above your knees and stand at hip width, so that it is already tight.',
        'Push your hips back a little and bend your knees, as if about to sit.',
        'Step sideways with the leading foot and let the other follow only to hip width.',
        'Take ten steps one way and ten back, at the same height.',
      ],
      tips: [
        'If your knees fall inwards, the band is too strong: press them out over your toes.',
        'Round the ankles it gets harder. Rocking from side to side means you’re not ready for that yet.',
      ],
    },
    de: {
      steps: [
        'Zieh ein Miniband knapp über die Knie und stell dich hüftbreit hin, sodass es schon spannt.',
        'Schieb die Hüfte etwas zurück und beug die Knie, als wolltest du dich setzen.',
        'Mach mit dem vorderen Fuß einen Schritt zur Seite und zieh den anderen nur bis hüftbreit nach.',
        'Geh zehn Schritte in die eine und zehn in die andere Richtung, immer auf gleicher Höhe.',
      ],
      tips: [
        'Fallen die Knie nach innen, ist das Band zu stark: Drück sie über die Zehen nach außen.',
        'Um die Knöchel wird es schwerer. Schaukelt der Oberkörper dabei, ist es noch zu früh dafür.',
      ],
    },
  },
  clamshell: {
    en: {
      steps: [
        'Lie on your side with your head on your arm, hips and knees bent and your heels in line with your back.',
        'Stack your hip bones one above the other and rest the free hand on the upper one.',
        'Keep your feet together and open the top knee as far as your pelvis stays still.',
        'Hold for two seconds and close it slowly.',
      ],
      tips: [
        'If the pelvis rolls back, the knee opens wider but the glute works less: lean forwards a touch.',
        'A loop band above your knees makes it harder.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf die Seite, den Kopf auf den Arm, Hüfte und Knie gebeugt, die Fersen in einer Linie mit dem Rücken.',
        'Die Hüftknochen liegen genau übereinander, die freie Hand ruht auf dem oberen.',
        'Lass die Füße zusammen und öffne das obere Knie so weit, wie das Becken stillhält.',
        'Halt zwei Sekunden und schließ es langsam.',
      ],
      tips: [
        'Rollt das Becken nach hinten, geht das Knie weiter auf, aber das Gesäß tut weniger: Lehn dich einen Hauch nach vorn.',
        'Ein Miniband über den Knien macht es schwerer.',
      ],
    },
  },
  fire_hydrants: {
    en: {
      steps: [
        'Get on all fours, hands under your shoulders, knees under your hips.',
        'Brace your belly and shift a little weight into both hands.',
        'Lift one knee out to the side, bent as it is, until your pelvis wants to tip.',
        'Pause there for a second, lower the knee without resting on it and go on.',
      ],
      tips: [
        'If your trunk leans away from the leg, lift less high: the hip moves, the back is a table.',
        'Sore wrists? Rest on your forearms.',
      ],
    },
    de: {
      steps: [
        'Geh in den Vierfüßlerstand, Hände unter den Schultern, Knie unter der Hüfte.',
        'Spann den Bauch an und bring etwas Gewicht auf beide Hände.',
        'Heb ein Knie gebeugt zur Seite, bis das Becken kippen will.',
        'Halt dort eine Sekunde, senk das Knie, ohne es abzulegen, und mach weiter.',
      ],
      tips: [
        'Weicht der Oberkörper zur anderen Seite aus, heb weniger hoch: Die Hüfte bewegt sich, der Rücken ist ein Tisch.',
        'Schmerzen die Handgelenke, stütz dich auf die Unterarme.',
      ],
    },
  },
  lateral_leg_raises: {
    en: {
      steps: [
        'Lie on your side in one line, the lower knee bent for balance, your head on your arm.',
        'Straighten the top leg and take it slightly behind you, toes forwards.',
        'Lift it with the heel leading until it is a little higher than your hip.',
        'Hold for a second and lower it over three seconds.',
      ],
      tips: [
        'If the leg drifts forwards, the front of the hip does the work: lie with your back along a wall and slide the heel up it.',
        'Your waist stays long. If you shorten it, the leg is too high.',
      ],
    },
    de: {
      steps: [
        'Leg dich in einer Linie auf die Seite, das untere Knie für den Halt gebeugt, den Kopf auf dem Arm.',
        'Streck das obere Bein und nimm es ein wenig nach hinten, die Zehen zeigen nach vorn.',
        'Heb es mit der Ferse voran, bis es etwas höher als die Hüfte ist.',
        'Halt eine Sekunde und senk es über drei Sekunden.',
      ],
      tips: [
        'Wandert das Bein nach vorn, arbeitet der Hüftbeuger: Leg dich mit dem Rücken an eine Wand und lass die Ferse daran hochgleiten.',
        'Die Taille bleibt lang. Knickst du dort ein, ist das Bein zu hoch.',
      ],
    },
  },
  hip_adduction_machine: {
    en: {
      steps: [
        'Set the width so that your inner thighs are only slightly stretched at the start.',
        'Sit upright with your back against the pad.',
        'Squeeze your knees together evenly and hold for a second.',
        'Open again slowly and stay in control in the stretch.',
      ],
      tips: [
        'Begin light: inner thighs are quick to get sore.',
        'Don’t cross your ankles, or one leg will do the other’s work.',
      ],
    },
    de: {
      steps: [
        'Stell die Weite so ein, dass die Innenseiten am Anfang nur leicht gedehnt sind.',
        'Setz dich aufrecht an das Rückenpolster.',
        'Drück die Knie gleichmäßig zusammen und halt eine Sekunde.',
        'Öffne langsam und behalt auch in der Dehnung die Kontrolle.',
      ],
      tips: [
        'Fang leicht an: Die Innenseiten bekommen schnell Muskelkater.',
        'Überkreuz die Füße nicht, sonst arbeitet ein Bein für das andere mit.',
      ],
    },
  },
  hip_adduction_cable: {
    en: {
      steps: [
        'Stand sideways to the lowest pulley, one big step away, and fasten the cuff round the ankle nearer to it.',
        'Hold on to something firm and put your weight on the outer leg.',
        'Let the cable draw the near leg out until you feel a mild stretch inside your thigh.',
        'Bring it in and slightly past the standing leg, pause and let it go back slowly.',
      ],
      tips: [
        'If your pelvis turns, take less weight: both hip bones keep facing forwards.',
        'Don’t let the cable jerk the leg out. That’s how groins get strained.',
      ],
    },
    de: {
      steps: [
        'Stell dich einen großen Schritt entfernt seitlich zum unteren Zug und leg die Manschette um das nähere Fußgelenk.',
        'Halt dich an etwas Festem und bring dein Gewicht auf das äußere Bein.',
        'Lass das Kabel das nahe Bein nach außen ziehen, bis du innen am Oberschenkel eine leichte Dehnung spürst.',
        'Führ es nach innen und ein Stück am Standbein vorbei, halt kurz und lass es langsam zurück.',
      ],
      tips: [
        'Dreht sich das Becken, nimm weniger Gewicht: Beide Hüftknochen zeigen nach vorn.',
        'Lass das Bein nicht nach außen reißen. So zerrt man sich die Leiste.',
      ],
    },
  },
}
