/*
 * Supplies written instructions for calf exercises as one constant object, with no functions and
 * no work beyond building it at load. A lookup goes from exercise key to language, `en` or `de`,
 * and then to two string arrays: `steps`, which run in order from setting up to finishing, and
 * `tips`, which hold advice that doesn't depend on sequence. Both languages sit side by side under
 * the same key, so a change to an exercise has to be made in each. The import is type-only and is
 * erased on compilation, so loading this module doesn't load `./guide` at run time.
 */
import type { Guides } from './guide'

/**
 * Both languages of an entry have equally many steps and tips, in matching order:
 * `calf_press_machine` has five steps and two tips in each. Keep them paired, numbers included:
 * "twenty-five" in `calf_raise` is "fünfundzwanzig" in German. Step order matters: in
 * `standing_calf_raise_smith` the hooks are turned in before stepping down. One
 * `standing_calf_raise` tip mentions a figure on flat ground, so its wording depends on that
 * picture. Apostrophes in the text are the curly ’, since a straight one would end the
 * single-quoted string unless escaped. The annotation checks the literal against `Guides`, and
 * importers see that type, not the literal's own.
 */
export const calfGuides: Guides = {
  calf_raise: {
    en: {
      steps: [
        'Stand at hip width and rest your fingertips on a wall.',
        'Push up onto the balls of your feet as high as you can.',
        'Pause for a second at the top.',
        'Lower your heels over three seconds until they touch the floor.',
      ],
      tips: [
        'Press through your big toes, so your ankles don’t roll outwards.',
        'When twenty-five are easy, do them on one leg.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin und leg die Fingerspitzen an eine Wand.',
        'Drück dich so hoch wie möglich auf die Fußballen.',
        'Warte oben eine Sekunde.',
        'Senk die Fersen über drei Sekunden, bis sie den Boden berühren.',
      ],
      tips: [
        'Drück über die großen Zehen, damit die Knöchel nicht nach außen kippen.',
        'Gehen fünfundzwanzig leicht, mach sie auf einem Bein.',
      ],
    },
  },
  standing_calf_raise: {
    en: {
      steps: [
        'Stand on the edge of a step with the front third of your feet and hold on to something.',
        'Let your heels sink below the edge until your calves are stretched.',
        'Rise as high as you can with straight knees.',
        'Stop for a moment at both ends of the movement.',
      ],
      tips: [
        'The pause at the bottom takes the bounce out of your Achilles tendon.',
        'Barefoot or in thin shoes you get a better hold on the edge.',
        'On flat ground, as the figure does it, the way is shorter: good to begin with.',
      ],
    },
    de: {
      steps: [
        'Stell dich mit dem vorderen Drittel der Füße auf eine Stufenkante und halt dich fest.',
        'Lass die Fersen unter die Kante sinken, bis die Waden gedehnt sind.',
        'Steig mit gestreckten Knien so hoch wie möglich.',
        'Halt an beiden Enden der Bewegung kurz an.',
      ],
      tips: [
        'Die Pause unten nimmt der Achillessehne den Schwung.',
        'Barfuß oder in dünnen Schuhen hast du mehr Halt an der Kante.',
        'Auf ebenem Boden, wie es die Figur zeigt, ist der Weg kürzer: gut für den Anfang.',
      ],
    },
  },
  single_leg_standing_calf_raise: {
    en: {
      steps: [
        'Stand on a firm step with the front third of one foot, a fingertip on the wall, the other foot off the step.',
        'Let the heel sink below the edge until your calf is stretched.',
        'Rise over your big toe as high as you can, with a straight knee.',
        'Hold for a second, lower over three and finish one side before you change.',
      ],
      tips: [
        'The last centimetres at the top are the first to go missing. Count only the full ones.',
        'If your Achilles tendon is sore, do them on the floor, without sinking below the edge.',
      ],
    },
    de: {
      steps: [
        'Stell dich mit dem vorderen Drittel eines Fußes auf eine feste Stufe, ein Finger an der Wand, der andere Fuß in der Luft.',
        'Lass die Ferse unter die Kante sinken, bis die Wade gedehnt ist.',
        'Steig mit gestrecktem Knie so hoch wie möglich über den großen Zeh.',
        'Halt eine Sekunde, senk dich über drei und mach eine Seite fertig, bevor du wechselst.',
      ],
      tips: [
        'Oben fehlen zuerst die letzten Zentimeter. Zähl nur die ganzen.',
        'Ist die Achillessehne gereizt, mach sie am Boden, ohne unter die Kante zu sinken.',
      ],
    },
  },
  standing_calf_raise_machine: {
    en: {
      steps: [
        'Set the pads to shoulder height, step onto the edge and straighten your legs to lift them.',
        'Lower your heels as far as they go and stay there for two seconds.',
        'Push up onto your toes without bending your knees.',
        'Put the weight back by bending your knees, not by rounding your back.',
      ],
      tips: [
        'Calves carry you all day: they need full range more than speed.',
        'Eight to fifteen slow repetitions are plenty.',
      ],
    },
    de: {
      steps: [
        'Stell die Polster auf Schulterhöhe, tritt auf die Kante und heb sie an, indem du die Beine streckst.',
        'Senk die Fersen, so weit es geht, und bleib zwei Sekunden dort.',
        'Drück dich auf die Zehen, ohne die Knie zu beugen.',
        'Setz das Gewicht mit den Knien ab, nicht mit rundem Rücken.',
      ],
      tips: [
        'Waden tragen dich den ganzen Tag: Sie brauchen vollen Weg, nicht Tempo.',
        'Acht bis fünfzehn langsame Wiederholungen reichen völlig.',
      ],
    },
  },
  single_leg_standing_calf_raise_machine: {
    en: {
      steps: [
        'Set the pads to shoulder height, step onto the edge with both feet and stand up to take the weight.',
        'Put one foot in the middle and let the other hang behind you.',
        'Lower the heel as deep as it goes and wait for a second.',
        'Push up over the big toe without bending the knee, and come down slowly.',
        'Use both feet to change sides, and again at the end, when you bend your knees to put the weight back.',
      ],
      tips: ['If your hip sinks to the free side, the weight is too heavy: begin with less than half.'],
    },
    de: {
      steps: [
        'Stell die Polster auf Schulterhöhe, tritt mit beiden Füßen auf die Kante und heb das Gewicht an, indem du dich aufrichtest.',
        'Stell einen Fuß in die Mitte und lass den anderen hinten hängen.',
        'Senk die Ferse, so tief es geht, und warte eine Sekunde.',
        'Drück dich über den großen Zeh hoch, ohne das Knie zu beugen, und komm langsam herunter.',
        'Nimm beide Füße, um die Seite zu wechseln und um das Gewicht mit gebeugten Knien abzusetzen.',
      ],
      tips: ['Sinkt die Hüfte zur freien Seite, ist es zu schwer: Beginn mit weniger als der Hälfte.'],
    },
  },
  calf_extension_machine: {
    en: {
      steps: [
        'Sit with your back against the rest and put the balls of your feet on the lower edge of the plate.',
        'Move the seat until your legs are almost straight and your calves are slightly stretched.',
        'Push the plate away with the balls of your feet as far as your ankles allow.',
        'Hold for a second and let your heels come back over three seconds.',
      ],
      tips: [
        'If your knees bend and stretch, your thighs do the pushing: only the ankles move.',
        'Shoes with grip keep your feet from slipping off the edge.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit dem Rücken an die Lehne und stell die Fußballen auf die Unterkante der Platte.',
        'Schieb den Sitz so, dass die Beine fast gestreckt und die Waden leicht gedehnt sind.',
        'Drück die Platte mit den Fußballen weg, so weit es die Sprunggelenke zulassen.',
        'Halt eine Sekunde und lass die Fersen über drei Sekunden zurückkommen.',
      ],
      tips: [
        'Beugen und strecken sich die Knie, schieben die Oberschenkel: Nur die Sprunggelenke bewegen sich.',
        'Schuhe mit Grip verhindern, dass die Füße von der Kante rutschen.',
      ],
    },
  },
  calf_press_machine: {
    en: {
      steps: [
        'Sit in the leg press, push the plate away with your whole feet and leave the safety stops in.',
        'Walk your feet down until only the balls stand on the lower edge; your knees stay slightly bent.',
        'Let the plate push your toes back until your calves are stretched.',
        'Press it away with the balls of your feet, hold for a second and go back slowly.',
        'Walk your feet up to the middle of the plate before you let it come back.',
      ],
      tips: [
        'If a foot slips, the whole sled comes at you. That’s why the stops stay in and the soles have to be dry.',
        'Don’t lock your knees: the weight would hang on the joints.',
      ],
    },
    de: {
      steps: [
        'Setz dich in die Beinpresse, drück die Platte mit den ganzen Füßen weg und lass die Sicherung eingehängt.',
        'Wandere mit den Füßen nach unten, bis nur noch die Ballen auf der Unterkante stehen. Die Knie bleiben leicht gebeugt.',
        'Lass die Platte die Zehen zurückdrücken, bis die Waden gedehnt sind.',
        'Drück sie mit den Fußballen weg, halt eine Sekunde und geh langsam zurück.',
        'Stell die Füße wieder in die Mitte der Platte, bevor du sie zurückkommen lässt.',
      ],
      tips: [
        'Rutscht ein Fuß ab, kommt dir der ganze Schlitten entgegen. Darum bleibt die Sicherung drin, und die Sohlen sind trocken.',
        'Streck die Knie nicht durch, sonst hängt das Gewicht an den Gelenken.',
      ],
    },
  },
  standing_calf_raise_smith: {
    en: {
      steps: [
        'Put a step or a thick plate under the bar, stand on it and set the stops a hand’s width below your shoulders.',
        'Put the balls of your feet on the edge and the bar on your upper back, straighten your legs and turn the hooks free.',
        'Let your heels sink until your calves are stretched.',
        'Rise as high as you can with straight knees and hold for a second.',
        'After the last one, turn the hooks in before you step down.',
      ],
      tips: [
        'If the step tips or slides, stop: it has to be wide, flat and right under the bar.',
        'Bouncing out of the stretch spares the calf and strains the tendon. Wait for a second at the bottom.',
      ],
    },
    de: {
      steps: [
        'Leg eine Stufe oder dicke Scheibe unter die Stange, stell dich darauf und stell die Anschläge eine Handbreit unter die Schultern.',
        'Stell dich mit den Fußballen auf die Kante, die Stange auf dem oberen Rücken, streck die Beine und dreh die Haken frei.',
        'Lass die Fersen sinken, bis die Waden gedehnt sind.',
        'Steig mit gestreckten Knien so hoch wie möglich und halt eine Sekunde.',
        'Dreh nach der letzten die Haken ein, bevor du heruntersteigst.',
      ],
      tips: [
        'Kippt oder rutscht die Stufe, hör auf: Sie muss breit und flach sein und genau unter der Stange liegen.',
        'Wippen aus der Dehnung schont die Wade und reizt die Sehne. Warte unten eine Sekunde.',
      ],
    },
  },
  standing_calf_raise_barbell: {
    en: {
      steps: [
        'Lay two flat plates side by side in the rack and set the safety bars a hand’s width below the bar when you stand on them.',
        'Lift the bar out on your upper back and put the balls of your feet on the plates, heels on the floor.',
        'Rise slowly over your big toes as high as you can, with straight knees.',
        'Hold for a second and lower your heels over three seconds.',
        'Step off the plates first, then walk the bar back.',
      ],
      tips: [
        'Most people tip forwards because they rise too fast. Keep your weight over the balls of your feet and your eyes on one spot.',
        'If you lose your balance, bend your knees and let the safety bars take the weight.',
      ],
    },
    de: {
      steps: [
        'Leg zwei flache Scheiben nebeneinander ins Rack und stell die Sicherheitsablagen eine Handbreit unter die Stange, wenn du darauf stehst.',
        'Heb die Stange mit dem oberen Rücken heraus und stell die Fußballen auf die Scheiben, die Fersen auf den Boden.',
        'Steig mit gestreckten Knien langsam über die großen Zehen so hoch wie möglich.',
        'Halt eine Sekunde und senk die Fersen über drei Sekunden.',
        'Steig zuerst von den Scheiben und bring dann die Stange zurück.',
      ],
      tips: [
        'Die meisten kippen nach vorn, weil sie zu schnell steigen. Halt das Gewicht über den Fußballen und den Blick auf einem Punkt.',
        'Verlierst du das Gleichgewicht, beug die Knie und lass die Ablagen die Stange tragen.',
      ],
    },
  },
  single_leg_standing_calf_raise_barbell: {
    en: {
      steps: [
        'Set the safety bars a hand’s width below the bar when you stand with it on your upper back.',
        'Lift a light bar out, stay between the uprights and shift your weight onto one foot.',
        'Let the other foot hover just above the floor behind you.',
        'Rise slowly over your big toe, hold for a second and lower the heel over three seconds.',
        'Finish the side, put both feet down and change.',
      ],
      tips: [
        'If you wobble, put the free foot down first; if that’s not enough, bend your knees until the safety bars hold the bar.',
        'Your balance sets the weight here. For a really heavy calf raise, use a machine.',
      ],
    },
    de: {
      steps: [
        'Stell die Sicherheitsablagen eine Handbreit unter die Stange, wenn du mit ihr auf dem oberen Rücken stehst.',
        'Heb eine leichte Stange heraus, bleib zwischen den Pfosten und verlagere das Gewicht auf einen Fuß.',
        'Der andere Fuß schwebt hinter dir knapp über dem Boden.',
        'Steig langsam über den großen Zeh hoch, halt eine Sekunde und senk die Ferse über drei Sekunden.',
        'Mach die Seite fertig, stell beide Füße ab und wechsle.',
      ],
      tips: [
        'Wackelst du, setz zuerst den freien Fuß ab. Reicht das nicht, beug die Knie, bis die Ablagen die Stange tragen.',
        'Das Gewicht bestimmt hier deine Balance. Richtig schweres Wadenheben gehört an die Maschine.',
      ],
    },
  },
  standing_calf_raise_dumbbell: {
    en: {
      steps: [
        'Hold a heavy dumbbell in each hand and stand at hip width.',
        'Rise onto the balls of your feet in one smooth movement.',
        'Hold for a second without rocking forwards.',
        'Come down slowly and start the next one from a quiet stand.',
      ],
      tips: [
        'On a step or a plate your calves get a longer way.',
        'If balance is the problem, use one dumbbell and hold on with the free hand.',
      ],
    },
    de: {
      steps: [
        'Halt in jeder Hand eine schwere Kurzhantel und stell dich hüftbreit hin.',
        'Steig in einer fließenden Bewegung auf die Fußballen.',
        'Halt eine Sekunde, ohne nach vorn zu kippen.',
        'Komm langsam herunter und beginn die nächste aus dem ruhigen Stand.',
      ],
      tips: [
        'Auf einer Stufe oder Scheibe haben die Waden einen längeren Weg.',
        'Fehlt die Balance, nimm eine Hantel und halt dich mit der freien Hand fest.',
      ],
    },
  },
  single_leg_standing_calf_raise_dumbbell: {
    en: {
      steps: [
        'Hold the dumbbell on the side of the working calf and rest the other hand on a wall.',
        'Stand on that foot, on the floor or on the edge of a step, and lift the other one.',
        'Rise over your big toe as high as you can, with a straight knee.',
        'Hold for a second, lower the heel over three and swap dumbbell and foot after the set.',
      ],
      tips: [
        'Pulling yourself up on the wall is the usual cheat: two fingers are enough for balance.',
        'If your ankle rolls outwards, press the big toe down or take a lighter dumbbell.',
      ],
    },
    de: {
      steps: [
        'Halt die Hantel auf der Seite der arbeitenden Wade und leg die andere Hand an eine Wand.',
        'Stell dich auf diesen Fuß, am Boden oder auf einer Stufenkante, und heb den anderen.',
        'Steig mit gestrecktem Knie so hoch wie möglich über den großen Zeh.',
        'Halt eine Sekunde, senk die Ferse über drei und tausch nach dem Satz Hantel und Fuß.',
      ],
      tips: [
        'Gern schummelt die Hand an der Wand mit: Zwei Finger reichen für die Balance.',
        'Kippt der Knöchel nach außen, drück den großen Zeh in den Boden oder nimm eine leichtere Hantel.',
      ],
    },
  },
  seated_calf_raise: {
    en: {
      steps: [
        'Sit down, put the balls of your feet on the edge and the pad just above your knees.',
        'Release the catch and let your heels sink.',
        'Push your heels up as high as they go and hold briefly.',
        'Lower them over three seconds and keep your hands off the lever.',
      ],
      tips: [
        'Without a machine, a plate or dumbbell on your knees does the same.',
        'Twelve to twenty repetitions match this enduring muscle.',
        'Push the catch back in before you pull your knees out.',
      ],
    },
    de: {
      steps: [
        'Setz dich, stell die Fußballen auf die Kante und leg das Polster knapp über die Knie.',
        'Lös die Sicherung und lass die Fersen sinken.',
        'Drück die Fersen so hoch wie möglich und halt kurz.',
        'Senk sie über drei Sekunden, die Hände bleiben vom Hebel weg.',
      ],
      tips: [
        'Ohne Maschine tut es eine Scheibe oder Kurzhantel auf den Knien.',
        'Zwölf bis zwanzig Wiederholungen passen zu diesem ausdauernden Muskel.',
        'Schließ die Sicherung, bevor du die Knie herausziehst.',
      ],
    },
  },
}
