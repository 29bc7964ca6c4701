/*
 * Holds the written instructions for triceps exercises as one constant object, with no logic of
 * its own. A lookup goes from exercise key to language, `en` or `de`, and then to `steps`, the
 * ordered walk through one exercise, or `tips`, the corrections and safety advice. Both languages
 * of an entry carry the same number of steps and tips in matching order, so an edit to one needs
 * its counterpart in the other. The import is type-only and vanishes at compile time, so `Guides`
 * checks the shape of the data without adding a runtime dependency.
 */
import type { Guides } from './guide'

/**
 * Steps must stay in order, because later ones lean on earlier ones: in `cable_triceps_pushdown`,
 * "Let it rise" means the bar pressed down one step before. Some tips name another exercise by its
 * displayed title instead of its key, so renaming one leaves them stale without a type error. For
 * example, `triceps_pushdown` keeps to the straight bar so weights stay comparable, and sends
 * changing handles to “Triceps pushdown”, the case `cable_triceps_pushdown` describes. Apostrophes
 * inside the English text are the curly ’, since a straight one would end the single-quoted string
 * unless escaped.
 */
export const tricepsGuides: Guides = {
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
        'Change the handle now and then. If you always use the same one, record the pushdown with that name.',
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
        'Wechsle ab und zu den Griff. Nimmst du immer denselben, trag das Trizepsdrücken mit seinem Namen ein.',
      ],
    },
  },
  triceps_pushdown: {
    en: {
      steps: [
        'Hang a straight bar on the high pulley and grip it at shoulder width, thumbs on top.',
        'Stand close with your elbows at your sides and your forearms just above level.',
        'Push the bar down to your thighs until your arms are straight.',
        'Let it rise slowly to where you began, without your elbows travelling along.',
      ],
      tips: [
        'If your shoulders roll over the bar, take a plate off and lift your breastbone.',
        'It’s always the straight bar here, so your weights stay comparable. For changing handles there is the plain “Triceps pushdown”.',
      ],
    },
    de: {
      steps: [
        'Häng eine gerade Stange an die obere Umlenkrolle und greif sie schulterbreit, die Daumen liegen obenauf.',
        'Steh nah dran, die Ellbogen an den Seiten, die Unterarme knapp über der Waagerechten.',
        'Drück die Stange zu den Oberschenkeln, bis die Arme gestreckt sind.',
        'Lass sie langsam zum Anfang steigen, ohne dass die Ellbogen mitwandern.',
      ],
      tips: [
        'Rollen die Schultern über die Stange, nimm eine Platte weg und heb das Brustbein.',
        'Hier ist es immer die gerade Stange, so bleiben deine Gewichte vergleichbar. Für wechselnde Griffe gibt es „Trizepsdrücken (Kabelzug)“.',
      ],
    },
  },
  triceps_pressdown: {
    en: {
      steps: [
        'Hang the V-bar on the high pulley and hold its slopes with your thumbs higher than your little fingers.',
        'Lean forwards a little from the hips and bring your elbows to your sides.',
        'Press down until your arms are straight in front of your thighs.',
        'Let the bar come up slowly until your forearms are just above level.',
      ],
      tips: [
        'It allows the most weight of all pushdowns, so compare it only with itself and not with the rope.',
        'If you drop your chest to get it moving, you press with your body: lighten it until the lean stays the same.',
      ],
    },
    de: {
      steps: [
        'Häng den V-Griff an die obere Umlenkrolle und fass die Schrägen, die Daumen sind höher als die kleinen Finger.',
        'Neig dich aus der Hüfte leicht vor und nimm die Ellbogen an die Seiten.',
        'Drück nach unten, bis die Arme vor den Oberschenkeln gestreckt sind.',
        'Lass den Griff langsam hochkommen, bis die Unterarme knapp über der Waagerechten sind.',
      ],
      tips: [
        'So geht von allen Varianten am meisten Gewicht. Vergleich es darum nur mit sich selbst, nicht mit dem Seil.',
        'Lässt du zum Start die Brust fallen, drückst du mit dem Körper: Nimm so viel weg, bis deine Neigung gleich bleibt.',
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
  reverse_grip_triceps_pushdown: {
    en: {
      steps: [
        'Hang a straight bar on the high pulley and grip it at shoulder width with your palms up.',
        'Pull it down until your elbows are at your sides.',
        'Straighten your arms until the bar is in front of your thighs.',
        'Let it rise until your forearms are level.',
      ],
      tips: [
        'Close your thumbs round the bar: in this grip it slips out of the fingers easily and shoots up.',
        'If your wrists bend back, halve the weight or take a single handle.',
      ],
    },
    de: {
      steps: [
        'Häng eine gerade Stange an die obere Umlenkrolle und greif sie schulterbreit, die Handflächen zeigen nach oben.',
        'Zieh sie herunter, bis die Ellbogen an den Seiten sind.',
        'Streck die Arme, bis die Stange vor den Oberschenkeln ist.',
        'Lass sie steigen, bis die Unterarme waagerecht sind.',
      ],
      tips: [
        'Schließ die Daumen um die Stange: In diesem Griff rutscht sie leicht aus den Fingern und schnellt hoch.',
        'Knicken die Handgelenke nach hinten, nimm die Hälfte oder einen Einzelgriff.',
      ],
    },
  },
  single_arm_triceps_pushdown_cable: {
    en: {
      steps: [
        'Stand in front of the high pulley and take the handle, or the ball at the end of the cable, in one hand.',
        'Bring your elbow to your side and put your free hand on your hip.',
        'Push down until your arm is straight beside your thigh and hold for a second.',
        'Let your hand rise until your forearm is just above level. Do all repetitions, then change.',
      ],
      tips: [
        'If your trunk leans or turns towards the weight, take one plate off.',
        'Begin with the weaker arm and do no more with the other.',
      ],
    },
    de: {
      steps: [
        'Stell dich vor die obere Umlenkrolle und nimm den Griff oder die Kugel am Kabelende in eine Hand.',
        'Nimm den Ellbogen an die Seite und leg die freie Hand an die Hüfte.',
        'Drück nach unten, bis der Arm neben dem Oberschenkel gestreckt ist, und halt eine Sekunde.',
        'Lass die Hand steigen, bis der Unterarm knapp über der Waagerechten ist. Mach alle Wiederholungen, dann wechsle.',
      ],
      tips: [
        'Neigt oder dreht sich der Rumpf zum Gewicht, nimm eine Platte weg.',
        'Beginn mit dem schwächeren Arm und mach mit dem anderen nicht mehr.',
      ],
    },
  },
  triceps_extension_cable: {
    en: {
      steps: [
        'Fix a rope to the pulley at head height, take its ends and turn your back to the tower.',
        'Step forwards into a stride, with your hands beside your head and your elbows pointing ahead.',
        'Straighten your arms forwards until they are long in front of you.',
        'Bend your elbows slowly until your hands are back beside your ears.',
      ],
      tips: [
        'Your upper arms stay level. If they sink, your chest is pushing: take less weight.',
        'Here you push straight ahead. With the rope coming from below and your arms overhead, it’s the overhead triceps extension.',
      ],
    },
    de: {
      steps: [
        'Häng ein Seil auf Kopfhöhe ein, nimm die Enden und dreh dem Turm den Rücken zu.',
        'Geh nach vorn in Schrittstellung, die Hände sind neben dem Kopf, die Ellbogen zeigen nach vorn.',
        'Streck die Arme nach vorn, bis sie lang vor dir sind.',
        'Beug die Ellbogen langsam, bis die Hände wieder neben den Ohren sind.',
      ],
      tips: [
        'Die Oberarme bleiben waagerecht. Sinken sie, drückt die Brust mit: Nimm weniger Gewicht.',
        'Hier drückst du gerade nach vorn. Kommt das Seil von unten und sind die Arme über dem Kopf, ist es Trizepsstrecken über Kopf.',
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
  triceps_kickback_cable: {
    en: {
      steps: [
        'Set the pulley to the bottom, face the tower and take the end of the cable in one hand.',
        'Hinge forwards until your back is nearly level and rest your free hand on your thigh.',
        'Lift your upper arm along your side, so that your elbow points back.',
        'Straighten your elbow until the whole arm is one line, and hold for a second.',
        'Bend it slowly without your elbow sinking.',
      ],
      tips: [
        'If your elbow drops, you swing instead of stretching: two plates fewer are no shame here.',
        'A light weight with a second’s hold at the end is worth more than a heavy one that swings.',
      ],
    },
    de: {
      steps: [
        'Stell die Umlenkrolle nach unten, schau zum Turm und nimm das Kabelende in eine Hand.',
        'Beug dich aus der Hüfte vor, bis der Rücken fast waagerecht ist, und stütz die freie Hand auf den Oberschenkel.',
        'Heb den Oberarm an die Seite, der Ellbogen zeigt nach hinten.',
        'Streck den Ellbogen, bis der ganze Arm eine Linie ist, und halt eine Sekunde.',
        'Beug ihn langsam, ohne dass der Ellbogen sinkt.',
      ],
      tips: [
        'Sinkt der Ellbogen, schwingst du, statt zu strecken: Zwei Platten weniger sind hier keine Schande.',
        'Leicht und am Ende eine Sekunde gehalten bringt mehr als schwer und geschwungen.',
      ],
    },
  },
  triceps_extension_machine: {
    en: {
      steps: [
        'Set the seat so that your upper arms lie on the pad and your elbows are level with the hinge.',
        'Take the handles and press your back or chest against its pad.',
        'Push until your arms are straight, without slamming into the end.',
        'Let the handles return until you feel a stretch and the plates just don’t touch.',
      ],
      tips: [
        'If your bottom lifts off the seat, the weight is too heavy or the seat too low.',
        'Let go only when the plates rest: the lever comes back fast.',
      ],
    },
    de: {
      steps: [
        'Stell den Sitz so, dass die Oberarme auf dem Polster liegen und die Ellbogen auf Höhe der Drehachse sind.',
        'Nimm die Griffe und drück Rücken oder Brust an das Polster.',
        'Drück, bis die Arme gestreckt sind, ohne in den Anschlag zu knallen.',
        'Lass die Griffe zurückkommen, bis du eine Dehnung spürst und die Platten gerade nicht aufliegen.',
      ],
      tips: [
        'Hebt sich das Gesäß vom Sitz, ist das Gewicht zu schwer oder der Sitz zu tief.',
        'Lass erst los, wenn die Platten aufliegen: Der Hebel kommt schnell zurück.',
      ],
    },
  },
  triceps_extension_suspension: {
    en: {
      steps: [
        'Set the handles to chest height, pull hard on the straps once and turn your back to the anchor.',
        'Hold the handles at forehead height with straight arms and lean into them, body in one line.',
        'Bend only your elbows until your forehead is between your hands.',
        'Push your hands away until your arms are straight.',
      ],
      tips: [
        'Hips that sag or push back take the work away: tighten your glutes before each one.',
        'The nearer your feet are to the anchor, the harder it gets. When your arms give out, step forwards with one foot.',
      ],
    },
    de: {
      steps: [
        'Stell die Griffe auf Brusthöhe, zieh einmal kräftig an den Gurten und dreh der Befestigung den Rücken zu.',
        'Halt die Griffe mit gestreckten Armen auf Stirnhöhe und lehn dich hinein, der Körper ist eine Linie.',
        'Beug nur die Ellbogen, bis die Stirn zwischen den Händen ist.',
        'Drück die Hände weg, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Eine Hüfte, die durchhängt oder nach hinten ausweicht, nimmt die Arbeit weg: Spann vor jeder Wiederholung das Gesäß an.',
        'Je näher die Füße an der Befestigung stehen, desto schwerer. Geben die Arme nach, mach einen Schritt nach vorn.',
      ],
    },
  },
  triceps_kickback_dumbbell: {
    en: {
      steps: [
        'Hinge forwards with a flat back, a light dumbbell in each hand, and lift your elbows to the height of your back.',
        'Let your forearms hang straight down.',
        'Extend your elbows until your arms are level.',
        'Hold for a second and bend them slowly.',
      ],
      tips: [
        'If your upper arms drop, so does the effect.',
        'If your lower back tires first, work one arm at a time with the other hand on a bench.',
      ],
    },
    de: {
      steps: [
        'Beug dich mit geradem Rücken vor, in jeder Hand eine leichte Hantel, und heb die Ellbogen auf Rückenhöhe.',
        'Lass die Unterarme senkrecht hängen.',
        'Streck die Ellbogen, bis die Arme waagerecht sind.',
        'Halt eine Sekunde und beug sie langsam.',
      ],
      tips: [
        'Sinken die Oberarme, sinkt auch die Wirkung.',
        'Wird der untere Rücken zuerst müde, nimm einen Arm nach dem anderen und stütz die freie Hand auf eine Bank.',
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
  single_arm_tricep_extension_dumbbell: {
    en: {
      steps: [
        'Stand or sit upright and press one light dumbbell over your head.',
        'Bring your upper arm beside your ear and support it with your free hand.',
        'Bend your elbow and let the dumbbell sink behind your neck.',
        'Straighten your arm until it points to the ceiling, then change sides.',
      ],
      tips: [
        'If your elbow wanders out to the side, the weight is too heavy for one arm.',
        'Keep your free hand close: it helps the dumbbell up when the last one stalls.',
      ],
    },
    de: {
      steps: [
        'Steh oder sitz aufrecht und drück eine leichte Hantel über den Kopf.',
        'Nimm den Oberarm neben das Ohr und stütz ihn mit der freien Hand.',
        'Beug den Ellbogen und lass die Hantel hinter den Nacken sinken.',
        'Streck den Arm, bis er zur Decke zeigt, und wechsle dann die Seite.',
      ],
      tips: [
        'Wandert der Ellbogen zur Seite, ist das Gewicht für einen Arm zu schwer.',
        'Lass die freie Hand in der Nähe: Sie hilft der Hantel hoch, wenn die letzte Wiederholung hängt.',
      ],
    },
  },
  seated_triceps_press: {
    en: {
      steps: [
        'Sit against an upright backrest with one dumbbell standing on your thigh.',
        'Take it with both palms under the upper plate and lift it over your head.',
        'Lower it behind your head, elbows pointing forwards, until your forearms touch your upper arms.',
        'Straighten your arms to the ceiling.',
        'To finish, bring it over your head to your chest and set it on your thigh.',
      ],
      tips: [
        'Seated, your legs can’t help: expect a little less than in the standing triceps extension.',
        'If your elbows open like wings, go lighter. If you stall, ask someone to lift the dumbbell from behind.',
        'Check that it’s screwed tight before it goes over your head.',
      ],
    },
    de: {
      steps: [
        'Setz dich an eine senkrechte Lehne, eine Hantel steht auf dem Oberschenkel.',
        'Fass sie mit beiden Handflächen unter der oberen Scheibe und heb sie über den Kopf.',
        'Senk sie hinter den Kopf, die Ellbogen zeigen nach vorn, bis die Unterarme die Oberarme berühren.',
        'Streck die Arme zur Decke.',
        'Bring sie am Ende über den Kopf zur Brust und stell sie auf dem Oberschenkel ab.',
      ],
      tips: [
        'Im Sitzen helfen die Beine nicht: Rechne mit etwas weniger als beim Trizepsstrecken im Stehen.',
        'Gehen die Ellbogen auf wie Flügel, nimm weniger. Kommst du nicht mehr hoch, lass dir die Hantel von hinten abnehmen.',
        'Prüf, ob sie fest verschraubt ist, bevor sie über den Kopf geht.',
      ],
    },
  },
  wide_elbow_triceps_press_dumbbell: {
    en: {
      steps: [
        'Lie on a flat bench and hold two light dumbbells over your chest, palms facing your feet.',
        'Point your elbows straight out to the sides.',
        'Fold your forearms inwards until the dumbbells touch the middle of your chest.',
        'Open your elbows again until your arms are straight above you.',
      ],
      tips: [
        'If the dumbbells sink towards your belly or neck, your upper arms are helping. Stop, set your elbows again and go on lighter.',
        'Half the weight of your dumbbell skullcrusher is a good start. If it stings inside the elbow, stay with the cable.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf eine flache Bank und halt zwei leichte Hanteln über der Brust, die Handflächen zeigen zu den Füßen.',
        'Richte die Ellbogen gerade zur Seite.',
        'Klapp die Unterarme nach innen, bis die Hanteln die Brustmitte berühren.',
        'Öffne die Ellbogen wieder, bis die Arme über dir gestreckt sind.',
      ],
      tips: [
        'Sinken die Hanteln zum Bauch oder zum Hals, helfen die Oberarme mit. Stopp, richte die Ellbogen neu aus und mach leichter weiter.',
        'Die Hälfte vom Gewicht deiner Kurzhantel-Skullcrusher ist ein guter Anfang. Sticht es innen im Ellbogen, bleib beim Kabel.',
      ],
    },
  },
  skullcrusher_dumbbell: {
    en: {
      steps: [
        'Sit down with a light dumbbell on each thigh, lie back and bring them up over your chest.',
        'Hold them above your shoulders with your palms facing each other.',
        'Bend only your elbows and let the weights sink beside your ears.',
        'Straighten your arms without moving your upper arms.',
        'At the end, bring the dumbbells to your chest and onto your thighs as you sit up.',
      ],
      tips: [
        'If your elbows drift outwards, take a lighter pair: the weights must pass beside your face, not over it.',
        'Stuck at the bottom? Pull your elbows down to your ribs and press the dumbbells up from your chest.',
      ],
    },
    de: {
      steps: [
        'Setz dich mit einer leichten Hantel auf jedem Oberschenkel hin, leg dich zurück und bring sie über die Brust.',
        'Halt sie über den Schultern, die Handflächen zeigen zueinander.',
        'Beug nur die Ellbogen und lass die Gewichte neben die Ohren sinken.',
        'Streck die Arme, ohne die Oberarme zu bewegen.',
        'Bring die Hanteln am Ende zur Brust und beim Aufsetzen auf die Oberschenkel.',
      ],
      tips: [
        'Wandern die Ellbogen nach außen, nimm ein leichteres Paar: Die Gewichte müssen neben dem Gesicht vorbei, nicht darüber.',
        'Unten hängen geblieben? Zieh die Ellbogen an die Rippen und drück die Hanteln von der Brust hoch.',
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
        'The bar passes over your face: close your thumbs round it and have someone stand by for every heavy set.',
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
        'Die Stange kommt über dein Gesicht: Schließ die Daumen darum, und bei jedem schweren Satz steht jemand bereit.',
      ],
    },
  },
  triceps_extension_barbell: {
    en: {
      steps: [
        'Grip the bar narrower than your shoulders, bring it to your chest and press it over your head.',
        'Stand with one foot ahead of the other, belly and glutes tight, elbows pointing forwards.',
        'Bend only your elbows and let the bar sink behind your head until you feel a stretch.',
        'Straighten your arms until the bar is above the crown of your head again.',
        'After the last one, lower it in front of your face to your chest.',
      ],
      tips: [
        'If your elbows drift apart or your back arches, the bar is too heavy. The bent bar is kinder to wrists and elbows.',
        'Stop two repetitions early: nothing catches the bar behind your head.',
        'Stuck all the same? Let it sink onto your upper back as for a squat, not onto your neck, then walk it into a rack or have someone take it.',
      ],
    },
    de: {
      steps: [
        'Greif die Stange enger als schulterbreit, bring sie zur Brust und drück sie über den Kopf.',
        'Stell einen Fuß vor den anderen, Bauch und Gesäß sind fest, die Ellbogen zeigen nach vorn.',
        'Beug nur die Ellbogen und lass die Stange hinter den Kopf sinken, bis du eine Dehnung spürst.',
        'Streck die Arme, bis die Stange wieder über dem Scheitel steht.',
        'Senk sie nach der letzten Wiederholung vor dem Gesicht zur Brust.',
      ],
      tips: [
        'Wandern die Ellbogen auseinander oder fällst du ins Hohlkreuz, ist die Stange zu schwer. Die SZ-Stange schont Handgelenke und Ellbogen.',
        'Hör zwei Wiederholungen früher auf: Hinter dem Kopf fängt nichts die Stange auf.',
        'Doch hängen geblieben? Lass sie wie bei der Kniebeuge auf den oberen Rücken sinken, nicht auf den Nacken, dann bring sie ins Rack oder lass sie dir abnehmen.',
      ],
    },
  },
  jm_press_barbell: {
    en: {
      steps: [
        'Put the bench in the rack and set the safety bars a little higher than your throat. Test with the empty bar: it has to come to rest without touching you.',
        'Grip the bar at shoulder width, thumbs around it, and hold it above your upper chest.',
        'Lower it slowly towards your collarbones, with your elbows pointing towards your feet, not out to the sides.',
        'Stop a hand’s width above your collarbones, when your forearms fold against your upper arms.',
        'Press it up on the same path until your arms are straight.',
      ],
      tips: [
        'Your elbows have to get used to it: learn it with the empty bar and stay well below your close-grip press.',
        'If your elbows sink beside your ribs, it has become a bench press. Take weight off and keep them up.',
        'Stuck? Let the bar down onto the safety bars. Have someone stand by for every heavy set all the same: it hangs over your throat.',
      ],
    },
    de: {
      steps: [
        'Stell die Bank ins Rack und die Sicherheitsablagen etwas höher als deine Kehle. Probier es mit leerer Stange: Sie muss aufliegen, ohne dich zu berühren.',
        'Greif die Stange schulterbreit, Daumen herum, und halt sie über der oberen Brust.',
        'Senk sie langsam Richtung Schlüsselbeine, die Ellbogen zeigen zu den Füßen und nicht zur Seite.',
        'Stopp eine Handbreit über den Schlüsselbeinen, wenn die Unterarme an den Oberarmen anliegen.',
        'Drück sie auf demselben Weg hoch, bis die Arme gestreckt sind.',
      ],
      tips: [
        'Die Ellbogen müssen sich daran gewöhnen: Lern es mit leerer Stange und bleib deutlich unter deinem engen Bankdrücken.',
        'Sinken die Ellbogen neben die Rippen, ist es Bankdrücken geworden. Nimm Gewicht weg und halt sie oben.',
        'Hängen geblieben? Lass die Stange auf die Sicherheitsablagen sinken. Trotzdem steht bei jedem schweren Satz jemand bereit: Sie hängt über deiner Kehle.',
      ],
    },
  },
}
