/*
 * Holds the written coaching for abdominal and trunk exercises, from floor crunches to cable,
 * machine and barbell variations, as one constant with no logic of its own. Data is reached in
 * three hops: exercise key, then language code, then either the steps or the tips. Steps are an
 * ordered sequence running from setting up through the movement to the return or change of side,
 * while tips are separate remarks on common mistakes, easier or harder options and when to stop.
 * The type import is erased at compile time, so it only checks the shape and loads nothing at
 * runtime.
 */
import type { Guides } from './guide'

/**
 * English and German stay parallel: an entry has as many steps and tips in one language as in the
 * other, in the same order, so edit both together. For example, cable_twist_down_to_up has five
 * steps and two tips in each. Some texts lean on other entries: bicycle_crunch_raised_legs says a
 * heel may rest in the ordinary version, which holds only while bicycle_crunch keeps that tip.
 * Apostrophes inside the strings are typographic, because a straight one would end the
 * single-quoted literal. The const fixes the binding, not the contents, so importers share one
 * mutable object.
 */
export const crunchGuides: Guides = {
  crunch: {
    en: {
      steps: [
        'Lie on your back with your feet flat and your fingertips at your temples.',
        'Press your lower back gently into the floor.',
        'Breathe out and roll your head and shoulder blades up.',
        'Hold for a second and roll down without dropping.',
      ],
      tips: [
        'Your elbows stay wide: hands that pull strain the neck.',
        'The movement is short. Higher isn’t better, slower is.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, die Füße stehen flach, die Fingerspitzen sind an den Schläfen.',
        'Drück den unteren Rücken sanft in den Boden.',
        'Atme aus und roll Kopf und Schulterblätter hoch.',
        'Halt eine Sekunde und roll dich ab, ohne dich fallen zu lassen.',
      ],
      tips: [
        'Die Ellbogen bleiben weit: Ziehende Hände belasten den Nacken.',
        'Der Weg ist kurz. Höher ist nicht besser, langsamer schon.',
      ],
    },
  },
  toe_touch: {
    en: {
      steps: [
        'Lie on your back and stretch your legs to the ceiling, knees slightly bent if your hamstrings pull.',
        'Reach your arms up towards your feet.',
        'Breathe out and lift your shoulder blades until your fingers come close to your toes.',
        'Roll down slowly and keep your legs where they are.',
      ],
      tips: [
        'Throwing your arms up gives you height without work: let your ribs bring the hands closer.',
        'It doesn’t matter whether you reach your toes. What counts is that your shoulder blades leave the floor.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken und streck die Beine zur Decke, die Knie leicht gebeugt, wenn es hinten zieht.',
        'Streck die Arme zu den Füßen hoch.',
        'Atme aus und heb die Schulterblätter, bis die Finger nah an den Zehen sind.',
        'Roll dich langsam ab, die Beine bleiben, wo sie sind.',
      ],
      tips: [
        'Mit geworfenen Armen kommst du hoch, ohne zu arbeiten: Lass die Rippen die Hände näher bringen.',
        'Ob du die Zehen erreichst, ist egal. Es zählt, dass die Schulterblätter abheben.',
      ],
    },
  },
  decline_crunch: {
    en: {
      steps: [
        'Set the bench to a gentle slope, sit at the high end and hook your feet in.',
        'Lie back slowly and put your fingertips to your temples.',
        'Breathe out and curl your ribs towards your hips until your shoulder blades leave the bench. Your lower back stays on it.',
        'Roll down without dropping.',
      ],
      tips: [
        'Coming up all the way makes it a sit-up and hands the work to your hip flexors.',
        'To get off, hold on to the bench and pull yourself up before you free your feet.',
        'If your head throbs or you get dizzy, sit up and do your crunches on the floor. With high blood pressure start there.',
      ],
    },
    de: {
      steps: [
        'Stell die Bank leicht schräg, setz dich ans hohe Ende und häng die Füße ein.',
        'Leg dich langsam zurück, die Fingerspitzen sind an den Schläfen.',
        'Atme aus und roll die Rippen zum Becken, bis die Schulterblätter von der Bank abheben. Der untere Rücken bleibt liegen.',
        'Roll dich ab, ohne dich fallen zu lassen.',
      ],
      tips: [
        'Kommst du ganz hoch, wird es ein Sit-up, und die Hüftbeuger übernehmen.',
        'Zum Absteigen halt dich an der Bank fest und zieh dich hoch, bevor du die Füße löst.',
        'Pocht der Kopf oder wird dir schwindlig, setz dich auf und mach Crunches am Boden. Mit hohem Blutdruck fang gleich dort an.',
      ],
    },
  },
  sit_up: {
    en: {
      steps: [
        'Lie down with your knees bent and your arms crossed on your chest.',
        'Tuck your chin and roll up, one vertebra after the other.',
        'Sit up until your chest is close to your thighs.',
        'Roll back down just as slowly.',
      ],
      tips: [
        'Leave your feet free if you can: fixed feet hand the work to your hip flexors.',
        'If your back complains, crunches and dead bugs do the same without strain.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit gebeugten Knien hin, die Arme sind vor der Brust gekreuzt.',
        'Zieh das Kinn ein und roll dich Wirbel für Wirbel hoch.',
        'Komm hoch, bis die Brust nah an den Oberschenkeln ist.',
        'Roll dich genauso langsam ab.',
      ],
      tips: [
        'Lass die Füße möglichst frei: Fixiert arbeiten vor allem die Hüftbeuger.',
        'Meldet sich der Rücken, leisten Crunches und Dead Bugs dasselbe ohne Belastung.',
      ],
    },
  },
  reverse_crunch: {
    en: {
      steps: [
        'Lie on your back, arms beside you, with your knees bent above your hips.',
        'Press your hands lightly into the floor and breathe out.',
        'Curl your pelvis up until your tailbone lifts and your knees come towards your face.',
        'Lower it slowly, one vertebra after the other, and stop when your knees are above your hips again.',
      ],
      tips: [
        'If you swing your legs to get up, make the movement smaller: the pelvis rolls, the knees just go along.',
        'Hold on to something heavy behind your head if your shoulders lift.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, die Arme neben dir, die Knie gebeugt über der Hüfte.',
        'Drück die Hände leicht in den Boden und atme aus.',
        'Roll das Becken ein, bis das Steißbein abhebt und die Knie zum Gesicht kommen.',
        'Senk es langsam, Wirbel für Wirbel, und stopp, wenn die Knie wieder über der Hüfte sind.',
      ],
      tips: [
        'Holst du mit den Beinen Schwung, mach die Bewegung kleiner: Das Becken rollt, die Knie gehen nur mit.',
        'Halt dich hinter dem Kopf an etwas Schwerem fest, wenn die Schultern abheben.',
      ],
    },
  },
  heel_taps: {
    en: {
      steps: [
        'Lie on your back with your knees bent, feet flat and arms beside you.',
        'Lift your shoulder blades slightly and keep them there.',
        'Bend sideways and reach for one heel, then for the other.',
        'Lower your shoulders when both sides have done their number.',
      ],
      tips: [
        'Move your feet closer to your bottom if you can’t reach your heels, rather than pulling with your neck.',
        'Look at the ceiling and leave a fist’s width between your chin and your chest.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, Knie gebeugt, Füße flach, die Arme neben dir.',
        'Heb die Schulterblätter leicht an und lass sie oben.',
        'Beug dich zur Seite und tipp an die eine Ferse, dann an die andere.',
        'Leg die Schultern ab, wenn beide Seiten ihre Zahl geschafft haben.',
      ],
      tips: [
        'Erreichst du die Fersen nicht, stell die Füße näher ans Gesäß, statt mit dem Nacken zu ziehen.',
        'Schau zur Decke und lass eine Faust Platz zwischen Kinn und Brust.',
      ],
    },
  },
  oblique_crunch: {
    en: {
      steps: [
        'Lie on your back with your knees bent and let both sink to one side, as far as is comfortable.',
        'Turn your shoulders back until both lie flat, and put your fingertips to your temples.',
        'Breathe out and curl straight up, ribs towards the upper hip.',
        'Roll down slowly. After the set let your knees sink to the other side.',
      ],
      tips: [
        'The movement is only a few centimetres: pulling on your head doesn’t make it more.',
        'If your lower back pulls, put a cushion between your knees and the floor.',
      ],
    },
    de: {
      steps: [
        'Leg dich mit gebeugten Knien auf den Rücken und lass beide zu einer Seite sinken, so weit es angenehm ist.',
        'Dreh die Schultern zurück, bis beide flach liegen, die Fingerspitzen sind an den Schläfen.',
        'Atme aus und roll dich gerade hoch, die Rippen zur oberen Hüfte.',
        'Roll dich langsam ab. Nach dem Satz sinken die Knie zur anderen Seite.',
      ],
      tips: [
        'Der Weg ist nur ein paar Zentimeter lang: Am Kopf zu ziehen macht ihn nicht länger.',
        'Zieht es im unteren Rücken, leg ein Kissen zwischen Knie und Boden.',
      ],
    },
  },
  elbow_to_knee: {
    en: {
      steps: [
        'Lie on your back with one foot flat and rest the other ankle on that knee.',
        'Put the hand opposite the raised knee to your temple and the other arm on the floor.',
        'Breathe out, lift that shoulder and turn your ribs until the elbow comes close to the knee.',
        'Lower yourself slowly. Change sides after the set.',
      ],
      tips: [
        'If only the elbow moves forwards, your belly isn’t working: turn your breastbone towards the knee.',
        'The knee waits where it is. The two don’t have to touch.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, ein Fuß steht flach, der andere Knöchel liegt auf diesem Knie.',
        'Leg die Hand gegenüber dem erhobenen Knie an die Schläfe und den anderen Arm auf den Boden.',
        'Atme aus, heb diese Schulter und dreh die Rippen, bis der Ellbogen nah am Knie ist.',
        'Senk dich langsam ab. Wechsle nach dem Satz die Seite.',
      ],
      tips: [
        'Wandert nur der Ellbogen nach vorn, arbeitet der Bauch nicht: Dreh das Brustbein zum Knie.',
        'Das Knie wartet, wo es ist. Berühren müssen sich die beiden nicht.',
      ],
    },
  },
  bicycle_crunch: {
    en: {
      steps: [
        'Lie on your back, lift your shoulder blades and bring your knees over your hips.',
        'Stretch one leg away and turn your chest towards the other knee.',
        'Change sides without putting your shoulders down.',
        'Take about two seconds for each side.',
      ],
      tips: [
        'Turn your ribs and not just your elbow.',
        'Stretch the leg higher if your lower back lifts.',
        'Let a heel rest on the floor between the sides if you need to.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, heb die Schulterblätter und bring die Knie über die Hüfte.',
        'Streck ein Bein weg und dreh die Brust zum anderen Knie.',
        'Wechsle die Seite, ohne die Schultern abzulegen.',
        'Nimm dir für jede Seite etwa zwei Sekunden.',
      ],
      tips: [
        'Dreh die Rippen und nicht nur den Ellbogen.',
        'Streck das Bein höher, wenn der untere Rücken abhebt.',
        'Setz zwischen den Seiten eine Ferse ab, wenn du es brauchst.',
      ],
    },
  },
  bicycle_crunch_raised_legs: {
    en: {
      steps: [
        'Lie on your back, lift your shoulder blades and raise both legs, knees above your hips and shins level.',
        'Stretch one leg away until it hovers and turn your chest towards the other knee.',
        'Draw it back above your hip before you stretch out the other one.',
        'Put neither foot down until the set is over.',
      ],
      tips: [
        'In the ordinary bicycle crunch a heel may rest between the sides. Here both legs stay up.',
        'Stretch the leg more towards the ceiling as soon as your lower back lifts.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, heb die Schulterblätter und beide Beine, die Knie über der Hüfte, die Unterschenkel waagerecht.',
        'Streck ein Bein weg, bis es schwebt, und dreh die Brust zum anderen Knie.',
        'Hol es wieder über die Hüfte, bevor du das andere streckst.',
        'Setz keinen Fuß ab, bis der Satz vorbei ist.',
      ],
      tips: [
        'Beim normalen Fahrrad-Crunch darf eine Ferse zwischen den Seiten ruhen. Hier bleiben beide Beine oben.',
        'Streck das Bein mehr zur Decke, sobald der untere Rücken abhebt.',
      ],
    },
  },
  russian_twist_bodyweight: {
    en: {
      steps: [
        'Sit with bent knees and lean back until your belly tightens.',
        'Fold your hands in front of your chest and keep your back long.',
        'Turn your shoulders to one side, then to the other.',
        'Breathe out at each turn.',
      ],
      tips: [
        'Heels on the floor first; lift them when twenty are calm.',
        'Your knees stay in the middle: only the trunk turns.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit gebeugten Knien hin und lehn dich zurück, bis der Bauch sich anspannt.',
        'Falte die Hände vor der Brust und halt den Rücken lang.',
        'Dreh die Schultern zur einen, dann zur anderen Seite.',
        'Atme bei jeder Drehung aus.',
      ],
      tips: [
        'Zuerst bleiben die Fersen am Boden. Heb sie an, wenn zwanzig ruhig gehen.',
        'Die Knie bleiben in der Mitte: Nur der Rumpf dreht sich.',
      ],
    },
  },
  crunch_weighted: {
    en: {
      steps: [
        'Sit with bent knees, take the weight to your chest with both hands and lie back.',
        'Press your lower back gently into the floor.',
        'Breathe out and roll your head and shoulder blades up, with the weight resting on your breastbone.',
        'Hold for a second and roll down slowly.',
      ],
      tips: [
        'Too easy? Hold the weight above your chest with straight arms and push it to the ceiling. Use a lighter one for that.',
        'Don’t hold it behind your head: there it pulls on your neck.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit gebeugten Knien hin, nimm das Gewicht mit beiden Händen an die Brust und leg dich zurück.',
        'Drück den unteren Rücken sanft in den Boden.',
        'Atme aus und roll Kopf und Schulterblätter hoch, das Gewicht ruht auf dem Brustbein.',
        'Halt eine Sekunde und roll dich langsam ab.',
      ],
      tips: [
        'Zu leicht? Halt das Gewicht mit gestreckten Armen über der Brust und schieb es zur Decke. Nimm dafür ein leichteres.',
        'Halt es nicht hinter den Kopf: Dort zieht es am Nacken.',
      ],
    },
  },
  crunch_machine: {
    en: {
      steps: [
        'Set the seat so that the machine’s pivot is level with your lower ribs, and put your feet where they belong.',
        'Lean against the pad and hold the handles loosely.',
        'Breathe out and curl your ribs towards your hips.',
        'Return slowly and turn round before the weights rest.',
      ],
      tips: [
        'If you feel your arms or the front of your hips, take less weight and round your back more.',
        'The right weight is one that you can hold at the bottom for a second.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass der Drehpunkt der Maschine auf Höhe der unteren Rippen ist, und die Füße dorthin, wo sie vorgesehen sind.',
        'Lehn dich ans Polster und halt die Griffe locker.',
        'Atme aus und roll die Rippen zum Becken.',
        'Komm langsam zurück und dreh um, bevor die Gewichte aufliegen.',
      ],
      tips: [
        'Spürst du die Arme oder die Hüfte vorn, nimm weniger Gewicht und mach den Rücken runder.',
        'Das Gewicht passt, wenn du es unten eine Sekunde halten kannst.',
      ],
    },
  },
  cable_crunch: {
    en: {
      steps: [
        'Kneel in front of the high pulley and hold the rope beside your ears.',
        'Hinge forwards slightly and keep your hips at that height.',
        'Breathe out and curl your elbows towards your thighs.',
        'Unroll slowly until your belly is long again.',
      ],
      tips: [
        'Sitting down onto your heels turns it into a hip exercise.',
        'Raise the weight like in any other lift: abs grow with load, too.',
      ],
    },
    de: {
      steps: [
        'Knie dich vor die obere Umlenkrolle und halt das Seil neben den Ohren.',
        'Beug dich leicht vor, die Hüfte bleibt auf dieser Höhe.',
        'Atme aus und roll die Ellbogen zu den Oberschenkeln.',
        'Roll dich langsam auf, bis der Bauch wieder lang ist.',
      ],
      tips: [
        'Setzt du dich auf die Fersen, wird es eine Hüftübung.',
        'Steigere das Gewicht wie bei anderen Übungen: Auch Bauchmuskeln wachsen mit der Last.',
      ],
    },
  },
  decline_crunch_weighted: {
    en: {
      steps: [
        'Set the bench to a gentle slope, sit at the high end, hook your feet in and hug the weight to your chest.',
        'Lie back slowly.',
        'Breathe out and curl your upper back off the bench. Your lower back stays on it.',
        'Roll down just as slowly, with the weight still on your breastbone.',
      ],
      tips: [
        'Twelve clean ones without a weight come first.',
        'If you can’t get up again, put the weight on the floor beside you, hold on to the bench and pull yourself up.',
        'Stop if your head throbs or you get dizzy. With high blood pressure stay on the flat floor.',
      ],
    },
    de: {
      steps: [
        'Stell die Bank leicht schräg, setz dich ans hohe Ende, häng die Füße ein und drück das Gewicht an die Brust.',
        'Leg dich langsam zurück.',
        'Atme aus und roll den oberen Rücken von der Bank. Der untere Rücken bleibt liegen.',
        'Roll dich genauso langsam ab, das Gewicht bleibt auf dem Brustbein.',
      ],
      tips: [
        'Zwölf saubere ohne Gewicht kommen zuerst.',
        'Kommst du nicht mehr hoch, leg das Gewicht neben dir auf den Boden, halt dich an der Bank fest und zieh dich auf.',
        'Hör auf, wenn der Kopf pocht oder dir schwindlig wird. Mit hohem Blutdruck bleib auf dem flachen Boden.',
      ],
    },
  },
  sit_up_weighted: {
    en: {
      steps: [
        'Sit with bent knees, hug the weight to your collarbones and roll down slowly.',
        'Tuck your chin and breathe out as you roll up.',
        'Sit up until your chest is close to your thighs, with the weight still touching you.',
        'Take two to three seconds for the way back.',
      ],
      tips: [
        'If you throw the weight forwards to get up, it’s too heavy.',
        'If your feet lift, put them under something solid and stop as soon as your lower back pulls.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit gebeugten Knien hin, drück das Gewicht ans Schlüsselbein und roll dich langsam ab.',
        'Zieh das Kinn ein und atme aus, während du dich hochrollst.',
        'Komm hoch, bis die Brust nah an den Oberschenkeln ist, das Gewicht bleibt am Körper.',
        'Nimm dir für den Rückweg zwei bis drei Sekunden.',
      ],
      tips: [
        'Wirfst du das Gewicht nach vorn, um hochzukommen, ist es zu schwer.',
        'Heben die Füße ab, klemm sie unter etwas Festes und hör auf, sobald es im unteren Rücken zieht.',
      ],
    },
  },
  russian_twist_weighted: {
    en: {
      steps: [
        'Sit with bent knees and your heels on the floor and hold the weight in front of your breastbone.',
        'Lean back with a long back until your belly tightens.',
        'Turn your chest to one side and take the weight with you, then to the other.',
        'Breathe out at each turn and come back to the middle before you put the weight down.',
      ],
      tips: [
        'Touching the floor with the weight isn’t the aim: if only your arms swing, your trunk rests.',
        'Hold it further out before you take a heavier one.',
        'If your lower back pulls, sit more upright.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit gebeugten Knien hin, die Fersen am Boden, und halt das Gewicht vor dem Brustbein.',
        'Lehn dich mit langem Rücken zurück, bis der Bauch sich anspannt.',
        'Dreh die Brust zur einen Seite und nimm das Gewicht mit, dann zur anderen.',
        'Atme bei jeder Drehung aus und komm zur Mitte zurück, bevor du das Gewicht ablegst.',
      ],
      tips: [
        'Den Boden mit dem Gewicht zu berühren ist nicht das Ziel: Schwingen nur die Arme, ruht der Rumpf.',
        'Halt es erst weiter vom Körper weg, bevor du ein schwereres nimmst.',
        'Zieht es im unteren Rücken, sitz aufrechter.',
      ],
    },
  },
  cable_twist_down_to_up: {
    en: {
      steps: [
        'Set the pulley to its lowest position and stand side-on to it, a long step away and feet wide.',
        'Bend your knees, turn to the pulley and take the handle with both hands beside your near knee.',
        'Stand up and pull it across your body with long arms until it’s above the opposite shoulder.',
        'Turn on the ball of your near foot as you go.',
        'Let the cable take you back slowly. Change sides after the set.',
      ],
      tips: [
        'If your arms bend, they’re doing the lifting: take less weight and turn your ribs.',
        'Hips and chest turn together. A foot that stays stuck leaves the twist to your knee and lower back.',
      ],
    },
    de: {
      steps: [
        'Stell die Umlenkrolle ganz nach unten und steh seitlich zu ihr, einen langen Schritt entfernt, die Füße weit.',
        'Geh in die Knie, dreh dich zur Rolle und nimm den Griff mit beiden Händen neben dem nahen Knie.',
        'Steh auf und zieh ihn mit langen Armen quer vor dem Körper hoch, bis er über der anderen Schulter ist.',
        'Dreh dabei auf dem Ballen des nahen Fußes mit.',
        'Lass dich vom Kabel langsam zurückführen. Wechsle nach dem Satz die Seite.',
      ],
      tips: [
        'Beugen sich die Arme, heben sie das Gewicht: Nimm weniger und dreh die Rippen.',
        'Hüfte und Brust drehen gemeinsam. Klebt der Fuß am Boden, müssen Knie und unterer Rücken die Drehung ausbaden.',
      ],
    },
  },
  cable_twist_up_to_down: {
    en: {
      steps: [
        'Set the pulley above head height and stand side-on to it, a long step away and feet wide.',
        'Turn to the pulley and take the handle with both hands above your near shoulder.',
        'Breathe out, turn away and pull it down across your body to the far knee, bending your knees a little.',
        'Let it go back up slowly until your chest faces the pulley again. Change sides after the set.',
      ],
      tips: [
        'If you feel your shoulders most, your arms are pulling: keep them long and let your trunk turn them.',
        'Don’t round your back to get lower: the knees bend.',
      ],
    },
    de: {
      steps: [
        'Stell die Umlenkrolle über Kopfhöhe und steh seitlich zu ihr, einen langen Schritt entfernt, die Füße weit.',
        'Dreh dich zur Rolle und nimm den Griff mit beiden Händen über der nahen Schulter.',
        'Atme aus, dreh dich weg und zieh ihn quer vor dem Körper zum fernen Knie, die Knie geben etwas nach.',
        'Lass ihn langsam wieder hoch, bis die Brust zur Rolle zeigt. Wechsle nach dem Satz die Seite.',
      ],
      tips: [
        'Spürst du vor allem die Schultern, ziehen die Arme: Halt sie lang und lass sie vom Rumpf drehen.',
        'Mach den Rücken nicht rund, um tiefer zu kommen: Die Knie beugen sich.',
      ],
    },
  },
  torso_rotation: {
    en: {
      steps: [
        'Set the starting angle with the pin, a notch less than you can turn, before you get on.',
        'Sit or kneel upright with your hips firmly between the pads and your chest against the rest.',
        'Breathe out and turn your ribs slowly to the other side.',
        'Come back just as slowly and stop before the weights rest. Then set the pin for the other side.',
      ],
      tips: [
        'Swinging off the end position is what hurts backs here: begin each turn from a standstill.',
        'If turning hurts, leave the machine and do the Pallof press: it trains the same muscles without a twist.',
      ],
    },
    de: {
      steps: [
        'Stell den Startwinkel mit dem Stift ein, eine Raste weniger, als du drehen kannst, bevor du dich hineinsetzt.',
        'Sitz oder knie aufrecht, die Hüfte fest zwischen den Polstern, die Brust an der Stütze.',
        'Atme aus und dreh die Rippen langsam zur anderen Seite.',
        'Komm genauso langsam zurück und stopp, bevor die Gewichte aufliegen. Stell den Stift dann für die andere Seite um.',
      ],
      tips: [
        'Schwung aus der Endposition schadet hier dem Rücken: Beginn jede Drehung aus dem Stillstand.',
        'Tut das Drehen weh, lass die Maschine und mach die Pallof Press: Sie trainiert dieselben Muskeln ohne Verdrehen.',
      ],
    },
  },
  landmine_180: {
    en: {
      steps: [
        'Fix one end of the bar in a landmine or a corner and lift the other with both hands to face height, arms nearly straight.',
        'Stand a little wider than your shoulders with soft knees.',
        'Lead the end of the bar down in an arc to one hip and let the far foot turn with you.',
        'Stop it there with your belly, bring it back up over the middle and down to the other side.',
      ],
      tips: [
        'Start with the empty bar: at arm’s length it’s heavier than it looks.',
        'If your back rounds or the bar pulls you over, stop higher than your hip.',
        'When you’re done, bring the bar end to your chest and squat to put it down, with your feet out of the way.',
      ],
    },
    de: {
      steps: [
        'Steck ein Ende der Stange in eine Landmine oder eine Ecke und heb das andere mit beiden Händen auf Gesichtshöhe, die Arme fast gestreckt.',
        'Steh etwas breiter als schulterbreit mit weichen Knien.',
        'Führ das Stangenende im Bogen hinunter zu einer Hüfte, der ferne Fuß dreht mit.',
        'Stopp es dort mit dem Bauch, bring es über die Mitte wieder hoch und zur anderen Seite hinunter.',
      ],
      tips: [
        'Beginn mit der leeren Stange: Am langen Arm ist sie schwerer, als sie aussieht.',
        'Wird der Rücken rund oder zieht dich die Stange mit, stopp höher als an der Hüfte.',
        'Hol das Stangenende zum Schluss an die Brust und geh zum Ablegen in die Hocke, die Füße sind aus dem Weg.',
      ],
    },
  },
  side_bend_dumbbell: {
    en: {
      steps: [
        'Stand at hip width with a dumbbell in one hand and put the other hand to your head or hip.',
        'Let the weight slide down the outside of your leg until you feel a stretch on the far side of your waist.',
        'Pull yourself upright with that side and stop when you stand straight.',
        'Change hands after the set.',
      ],
      tips: [
        'A second dumbbell on the other side would only balance the first.',
        'If your hips push out or your chest turns, imagine standing between two panes of glass.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin, eine Kurzhantel in einer Hand, die andere Hand ist am Kopf oder an der Hüfte.',
        'Lass das Gewicht außen am Bein hinabgleiten, bis du in der anderen Flanke eine Dehnung spürst.',
        'Zieh dich mit dieser Flanke wieder hoch und stopp, wenn du gerade stehst.',
        'Wechsle nach dem Satz die Hand.',
      ],
      tips: [
        'Eine zweite Hantel auf der anderen Seite würde die erste nur ausgleichen.',
        'Schiebt die Hüfte hinaus oder dreht die Brust, stell dir vor, du stehst zwischen zwei Glasscheiben.',
      ],
    },
  },
  side_bend: {
    en: {
      steps: [
        'Stand at hip width with one arm hanging and the other hand at your head.',
        'Slide the hanging hand down the outside of your leg and let your head go with it.',
        'Stop when the far side of your waist is long, and pull yourself upright with it.',
        'Do the same number on the other side.',
      ],
      tips: [
        'Bend straight to the side: leaning forwards brings the hand lower but not the waist to work.',
        'When twenty feel like nothing, take a dumbbell into the hanging hand.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin, ein Arm hängt, die andere Hand ist am Kopf.',
        'Lass die hängende Hand außen am Bein hinabgleiten, der Kopf geht mit.',
        'Stopp, wenn die andere Flanke lang ist, und zieh dich mit ihr wieder hoch.',
        'Mach auf der anderen Seite genauso viele.',
      ],
      tips: [
        'Beug dich genau zur Seite: Nach vorn geneigt kommt die Hand tiefer, aber die Flanke arbeitet nicht.',
        'Spürst du bei zwanzig nichts mehr, nimm eine Kurzhantel in die hängende Hand.',
      ],
    },
  },
}
