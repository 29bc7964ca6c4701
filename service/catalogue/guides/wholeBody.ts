/*
 * Holds the written coaching for whole-body lifts, from barbell cleans and snatches to kettlebell
 * work, loaded carries and sled drills, as plain static data with no logic. Each exercise key
 * leads to an English and a German version, and each version splits into ordered steps, which take
 * the lifter through the movement, and tips, which cover loads, typical mistakes and often how to
 * get away from a failed lift. The two languages mirror each other entry by entry, so a change of
 * meaning in one needs the same change in the other. The import is type-only and leaves nothing
 * behind at run time.
 */
import type { Guides } from './guide'

/**
 * Step order carries meaning: a later step often says "it" or "there" for something an earlier one
 * introduced, so moving or dropping a line can leave it without a subject. Both languages keep
 * equal counts, for example six steps and three tips each for snatch, but four and two for
 * farmers_carry. Keys are data for lookups, so renaming one breaks whoever reads it by that name.
 * Apostrophes in the texts are the curly ’ because a straight one would end the single-quoted
 * string. Tips on dropping the weight differ by lift, so don't copy them across unread.
 */
export const wholeBodyGuides: Guides = {
  clean: {
    en: {
      steps: [
        'Stand at hip width with the bar over the middle of your feet. Grip it just outside your legs, back flat, shoulders slightly in front of the bar.',
        'Push the floor away and keep the bar close to your legs until it’s above your knees.',
        'Straighten hips and legs explosively, arms still long, and shrug.',
        'Pull yourself down into a squat, whip your elbows forwards and catch the bar on your shoulders, not in your hands.',
        'Stand up with high elbows. Lower a light bar over your thighs to the floor and let a heavy one fall in front of you.',
      ],
      tips: [
        'Learn it light and with someone watching: first the front squat, then the clean from the hang, then from the floor.',
        'Low elbows hit your knees in the squat and can injure your wrists. Use less weight until they come up fast.',
        'If you miss the catch or can’t stand up, push the bar forwards off your shoulders, let go and jump back. For that you need rubber plates and two metres of free floor.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin, die Stange ist über der Fußmitte. Greif sie knapp außerhalb der Beine, Rücken gerade, Schultern etwas vor der Stange.',
        'Drück den Boden weg und halt die Stange nah an den Beinen, bis sie über den Knien ist.',
        'Streck Hüfte und Beine explosiv, die Arme noch lang, und zieh die Schultern hoch.',
        'Zieh dich nach unten in die Hocke, reiß die Ellbogen nach vorn und fang die Stange auf den Schultern, nicht in den Händen.',
        'Steh mit hohen Ellbogen auf. Senk eine leichte Stange über die Oberschenkel zum Boden, eine schwere lass vor dir fallen.',
      ],
      tips: [
        'Lern es mit wenig Gewicht und lass jemanden zusehen: erst die Frontkniebeuge, dann das Umsetzen aus dem Hang, dann vom Boden.',
        'Tiefe Ellbogen schlagen in der Hocke auf die Knie, das kann die Handgelenke verletzen. Nimm weniger Gewicht, bis sie schnell hochkommen.',
        'Misslingt das Fangen oder kommst du nicht hoch, stoß die Stange nach vorn von den Schultern, lass los und spring zurück. Dafür brauchst du Gummischeiben und zwei Meter freien Boden.',
      ],
    },
  },
  hang_clean: {
    en: {
      steps: [
        'Lift the bar like a deadlift, hands just outside your legs, and stand up straight.',
        'Push your hips back and let the bar slide down your thighs to just above your knees, shoulders in front of it.',
        'Jump up through your hips and legs and shrug, with the bar close to your shirt.',
        'Whip your elbows forwards and catch it on your shoulders with bent knees.',
        'Stand up, let the bar down to your thighs on soft knees and start again from there.',
      ],
      tips: [
        'If you have to hop forwards to catch it, the bar has left your body: press it against your thighs until you jump.',
        'If it doesn’t reach your shoulders, let it fall in front of you and step back. Keep the floor there clear.',
      ],
    },
    de: {
      steps: [
        'Heb die Stange wie beim Kreuzheben, Hände knapp außerhalb der Beine, und steh gerade.',
        'Schieb die Hüfte zurück und lass die Stange an den Oberschenkeln bis knapp über die Knie gleiten, die Schultern sind davor.',
        'Spring aus Hüfte und Beinen hoch und zieh die Schultern nach, die Stange bleibt nah am Shirt.',
        'Reiß die Ellbogen nach vorn und fang sie mit gebeugten Knien auf den Schultern.',
        'Steh auf, lass die Stange mit weichen Knien auf die Oberschenkel sinken und beginn von dort neu.',
      ],
      tips: [
        'Musst du zum Fangen nach vorn hüpfen, war die Stange zu weit weg: Drück sie an die Oberschenkel, bis du springst.',
        'Kommt sie nicht bis zu den Schultern, lass sie vor dir fallen und geh zurück. Halt den Boden dort frei.',
      ],
    },
  },
  power_clean: {
    en: {
      steps: [
        'Stand over the bar as for a deadlift, hands just outside your legs, shoulders in front of the bar.',
        'Push the floor away and keep the bar close until it’s above your knees.',
        'Jump up through your hips and legs and shrug.',
        'Whip your elbows round and catch the bar on your shoulders with slightly bent knees.',
      ],
      tips: [
        'Learn it from the hang first, with an empty bar.',
        'Arms that bend early steal the power of your legs.',
        'If it doesn’t reach your shoulders, let it fall in front of you and step back. Keep the floor there clear.',
      ],
    },
    de: {
      steps: [
        'Stell dich wie beim Kreuzheben über die Stange, Hände knapp außerhalb der Beine, Schultern vor der Stange.',
        'Drück den Boden weg und halt die Stange nah, bis sie über den Knien ist.',
        'Spring aus Hüfte und Beinen hoch und zieh die Schultern nach.',
        'Reiß die Ellbogen herum und fang die Stange mit leicht gebeugten Knien auf den Schultern.',
      ],
      tips: [
        'Lern es zuerst aus dem Hang und mit leerer Stange.',
        'Arme, die zu früh beugen, stehlen den Beinen die Kraft.',
        'Kommt sie nicht bis zu den Schultern, lass sie vor dir fallen und geh zurück. Halt den Boden dort frei.',
      ],
    },
  },
  clean_pull: {
    en: {
      steps: [
        'Set up as for a clean: bar over the middle of your feet, hands just outside your legs, back flat.',
        'Push the floor away and keep your shoulders over the bar until it’s past your knees.',
        'Straighten hips and legs fast, rise onto your toes and shrug with long arms.',
        'Bend hips and knees at once and follow the bar back to the floor with a flat back.',
      ],
      tips: [
        'If your elbows bend, you’re trying to lift with your arms. They are only ropes here.',
        'When you can no longer finish tall and fast, the bar is too heavy.',
        'Lifting straps are fine here, but not in a clean: there you must be able to let go.',
      ],
    },
    de: {
      steps: [
        'Stell dich hin wie zum Umsetzen: Stange über der Fußmitte, Hände knapp außerhalb der Beine, Rücken gerade.',
        'Drück den Boden weg und bleib mit den Schultern über der Stange, bis sie an den Knien vorbei ist.',
        'Streck Hüfte und Beine schnell, geh auf die Zehen und zieh mit langen Armen die Schultern hoch.',
        'Beug sofort Hüfte und Knie und begleite die Stange mit geradem Rücken zum Boden.',
      ],
      tips: [
        'Beugen sich die Ellbogen, willst du mit den Armen heben. Sie sind hier nur Seile.',
        'Kommst du oben nicht mehr lang und schnell an, ist die Stange zu schwer.',
        'Zughilfen sind hier in Ordnung, beim Umsetzen nicht: Dort musst du loslassen können.',
      ],
    },
  },
  jump_shrug: {
    en: {
      steps: [
        'Stand at hip width and hold a light bar in front of your thighs, hands just outside your legs.',
        'Push your hips back until the bar is just above your knees, with a flat back and your weight on your whole feet.',
        'Jump straight up with long arms and let your shoulders follow to your ears.',
        'Land softly with bent knees, the bar against your thighs, and stand still before the next jump.',
      ],
      tips: [
        'Start with the empty bar. If you hardly leave the floor, take weight off.',
        'Don’t bend your elbows to bring the bar higher: the jump lifts it, your shoulders only finish.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin und halt eine leichte Stange vor den Oberschenkeln, Hände knapp außerhalb der Beine.',
        'Schieb die Hüfte zurück, bis die Stange knapp über den Knien ist, Rücken gerade, Gewicht auf dem ganzen Fuß.',
        'Spring mit langen Armen gerade hoch und lass die Schultern bis zu den Ohren folgen.',
        'Lande weich mit gebeugten Knien, die Stange an den Oberschenkeln, und steh still, bevor du wieder springst.',
      ],
      tips: [
        'Beginn mit der leeren Stange. Hebst du kaum ab, nimm Gewicht herunter.',
        'Beug nicht die Ellbogen, um die Stange höher zu bringen: Der Sprung hebt sie, die Schultern vollenden nur.',
      ],
    },
  },
  clean_and_jerk: {
    en: {
      steps: [
        'Clean the bar: push the floor away, jump up through hips and legs and catch it on your shoulders in a squat.',
        'Stand up, put your feet at hip width and take a breath. The bar rests on your shoulders, not in your hands.',
        'Bend your knees by a hand’s width with an upright trunk and drive the bar up at once.',
        'Jump into a split, one foot forwards and one back, and push yourself under the bar until your arms are straight.',
        'Bring back the front foot, then the rear one, and stand still.',
        'Let the bar fall in front of you and keep your hands on it until it’s past your hips.',
      ],
      tips: [
        'Learn it light and with someone watching, the clean and the jerk separately at first.',
        'If the bar stays in front, push it away and step back. If it goes behind you, let go and step forwards. Never try to save it.',
        'You need rubber plates and free floor on all sides.',
      ],
    },
    de: {
      steps: [
        'Setz die Stange um: Drück den Boden weg, spring aus Hüfte und Beinen hoch und fang sie in der Hocke auf den Schultern.',
        'Steh auf, stell die Füße hüftbreit hin und atme einmal durch. Die Stange liegt auf den Schultern, nicht in den Händen.',
        'Beug die Knie eine Handbreit, der Rumpf bleibt aufrecht, und stoß die Stange sofort nach oben.',
        'Spring in den Ausfallschritt, ein Fuß vor, einer zurück, und drück dich unter die Stange, bis die Arme gestreckt sind.',
        'Hol erst den vorderen, dann den hinteren Fuß zurück und steh still.',
        'Lass die Stange vor dir fallen, die Hände bleiben daran, bis sie an der Hüfte vorbei ist.',
      ],
      tips: [
        'Lern es mit wenig Gewicht und lass jemanden zusehen, am Anfang Umsetzen und Stoßen getrennt.',
        'Bleibt die Stange vorn, drück sie weg und geh zurück. Kippt sie nach hinten, lass los und geh nach vorn. Versuch nie, sie zu retten.',
        'Du brauchst Gummischeiben und freien Boden nach allen Seiten.',
      ],
    },
  },
  clean_and_press: {
    en: {
      steps: [
        'Stand over the bar as for a deadlift, hands just outside your legs, back flat.',
        'Push the floor away, jump up through hips and legs and catch the bar on your shoulders with slightly bent knees.',
        'Stand up straight and tighten belly and glutes.',
        'Press the bar up close to your face, without any help from your legs, until your arms are straight above your shoulders.',
        'Lower it to your shoulders, on soft knees to your thighs and with a flat back to the floor.',
      ],
      tips: [
        'Your press sets the weight: the clean will feel light.',
        'If you lean back to finish, the set is over: your lower back is carrying the bar.',
        'If the bar gets stuck, let it come back to your shoulders. If it won’t stay there, push it forwards and step back.',
      ],
    },
    de: {
      steps: [
        'Stell dich wie beim Kreuzheben über die Stange, Hände knapp außerhalb der Beine, Rücken gerade.',
        'Drück den Boden weg, spring aus Hüfte und Beinen hoch und fang die Stange mit leicht gebeugten Knien auf den Schultern.',
        'Steh gerade und spann Bauch und Gesäß an.',
        'Drück die Stange dicht am Gesicht hoch, ganz ohne Hilfe der Beine, bis die Arme über den Schultern gestreckt sind.',
        'Senk sie auf die Schultern, mit weichen Knien auf die Oberschenkel und mit geradem Rücken zum Boden.',
      ],
      tips: [
        'Das Drücken bestimmt das Gewicht: Das Umsetzen fühlt sich dann leicht an.',
        'Musst du dich zum Ende zurücklehnen, ist der Satz vorbei: Dann trägt der untere Rücken die Stange.',
        'Bleibt die Stange stecken, lass sie auf die Schultern zurück. Hält sie dort nicht, drück sie nach vorn weg und geh zurück.',
      ],
    },
  },
  split_jerk: {
    en: {
      steps: [
        'Set the rack to chest height, take the bar on your shoulders, step back until there’s free floor all round you and stand at hip width.',
        'Bend your knees by a hand’s width with your heels down and your trunk upright, and drive up at once.',
        'As the bar leaves your shoulders, jump one foot forwards and the other back and punch your arms straight.',
        'Land with an upright front shin, a soft rear knee and the bar above the back of your head.',
        'Bring back the front foot, then move the rear one up to it.',
        'Lower the bar to your shoulders, catch it on soft knees and walk it into the rack.',
      ],
      tips: [
        'Learn it with a broomstick, then light and with someone watching. Mark where your feet land.',
        'A split that is too short leaves the bar in front of you: step further forwards, not only back.',
        'If the bar falls forwards, push it away and step back. If it falls behind you, let go and step forwards. Use rubber plates.',
      ],
    },
    de: {
      steps: [
        'Stell das Rack auf Brusthöhe, nimm die Stange auf die Schultern, geh zurück, bis ringsum Platz ist, und stell dich hüftbreit hin.',
        'Beug die Knie eine Handbreit, Fersen am Boden, Rumpf aufrecht, und stoß dich sofort hoch.',
        'Sobald die Stange die Schultern verlässt, spring mit einem Fuß nach vorn und mit dem anderen zurück und streck die Arme durch.',
        'Lande mit senkrechtem vorderen Schienbein und weichem hinteren Knie, die Stange ist über dem Hinterkopf.',
        'Hol den vorderen Fuß zurück und stell dann den hinteren daneben.',
        'Senk die Stange auf die Schultern, federe mit den Knien nach und geh mit ihr ins Rack.',
      ],
      tips: [
        'Lern es mit einem Besenstiel, dann mit wenig Gewicht, und lass jemanden zusehen. Markier, wo deine Füße landen.',
        'Ist der Schritt zu kurz, bleibt die Stange vor dir: Spring weiter nach vorn, nicht nur nach hinten.',
        'Fällt die Stange nach vorn, drück sie weg und geh zurück. Fällt sie nach hinten, lass los und geh nach vorn. Nimm Gummischeiben.',
      ],
    },
  },
  snatch: {
    en: {
      steps: [
        'Grip the bar so wide that it lies in the crease of your hips when you stand. Set up with it over the middle of your feet, back flat, shoulders slightly in front.',
        'Push the floor away and keep the bar close until it’s above your knees.',
        'Straighten hips and legs explosively as it reaches your hips, and shrug.',
        'Pull yourself under the bar into a deep squat and punch your arms straight.',
        'Stand up with locked arms, the bar above the back of your head, and wait until it’s still.',
        'Let it fall in front of you and keep your hands on it until it’s past your hips.',
      ],
      tips: [
        'Learn it light and with someone watching. Start with a broomstick and the overhead squat.',
        'If the bar falls forwards, push it away and jump back. If it falls behind you, let go and jump forwards. You need rubber plates and free floor on both sides.',
        'A bar that swings out in an arc was pushed away by your hips: let it brush past your shirt.',
      ],
    },
    de: {
      steps: [
        'Greif so breit, dass die Stange im Stehen in der Hüftbeuge liegt. Stell dich mit ihr über der Fußmitte auf, Rücken gerade, Schultern etwas davor.',
        'Drück den Boden weg und halt die Stange nah, bis sie über den Knien ist.',
        'Streck Hüfte und Beine explosiv, wenn sie an der Hüfte ankommt, und zieh die Schultern hoch.',
        'Zieh dich unter die Stange in die tiefe Hocke und streck die Arme mit einem Schlag.',
        'Steh mit gestreckten Armen auf, die Stange über dem Hinterkopf, und warte, bis sie ruhig ist.',
        'Lass sie vor dir fallen, die Hände bleiben daran, bis sie an der Hüfte vorbei ist.',
      ],
      tips: [
        'Lern es mit wenig Gewicht und lass jemanden zusehen. Beginn mit Besenstiel und Überkopfkniebeuge.',
        'Fällt die Stange nach vorn, drück sie weg und spring zurück. Fällt sie nach hinten, lass los und spring nach vorn. Du brauchst Gummischeiben und freien Boden auf beiden Seiten.',
        'Fliegt die Stange in einem Bogen, hat die Hüfte sie weggestoßen: Lass sie am Shirt entlangstreifen.',
      ],
    },
  },
  hang_snatch: {
    en: {
      steps: [
        'Grip the bar so wide that it lies in the crease of your hips, lift it like a deadlift and stand up straight.',
        'Push your hips back and let it slide down your thighs to your knees, with a flat back.',
        'Jump up through hips and legs and shrug, with the bar close to your body.',
        'Drop into a squat and punch your arms straight, so that the bar arrives above the back of your head.',
        'Stand up and wait until it’s still. Bring it down to your hips on soft knees or, with rubber plates, let it fall in front of you.',
      ],
      tips: [
        'Learn it light and with someone watching. It’s a good first step towards the snatch from the floor.',
        'If you rush the way down, the bar swings forwards: stop for a moment at your knees.',
        'If you lose the bar in front, push it away and jump back; behind you, let go and jump forwards. Keep both sides clear.',
      ],
    },
    de: {
      steps: [
        'Greif so breit, dass die Stange in der Hüftbeuge liegt, heb sie wie beim Kreuzheben und steh gerade.',
        'Schieb die Hüfte zurück und lass sie an den Oberschenkeln bis zu den Knien gleiten, der Rücken bleibt gerade.',
        'Spring aus Hüfte und Beinen hoch und zieh die Schultern nach, die Stange bleibt nah am Körper.',
        'Tauch in die Hocke und streck die Arme mit einem Schlag, sodass die Stange über dem Hinterkopf ankommt.',
        'Steh auf und warte, bis sie ruhig ist. Bring sie mit weichen Knien zur Hüfte oder lass sie, mit Gummischeiben, vor dir fallen.',
      ],
      tips: [
        'Lern es mit wenig Gewicht und lass jemanden zusehen. Es ist ein guter erster Schritt zum Reißen vom Boden.',
        'Hast du es auf dem Weg nach unten eilig, schwingt die Stange nach vorn: Halt an den Knien kurz an.',
        'Verlierst du die Stange nach vorn, drück sie weg und spring zurück; nach hinten lass los und spring nach vorn. Halt beide Seiten frei.',
      ],
    },
  },
  power_snatch: {
    en: {
      steps: [
        'Take a wide grip, the bar over the middle of your feet, back flat and shoulders slightly in front of it.',
        'Push the floor away and keep the bar close until it’s above your knees.',
        'Jump up through hips and legs and shrug.',
        'Punch your arms straight and catch the bar above your head with your knees only half bent.',
        'Stand up, wait until it’s still and let it fall in front of you with your hands on it.',
      ],
      tips: [
        'Learn it light and with someone watching. If you have to catch it lower than a half squat, the weight is too heavy for this form.',
        'Bent arms that press the last bit out strain your elbows: jump higher or take weight off.',
        'If you lose the bar in front, push it away and step back; behind you, let go and step forwards. Use rubber plates.',
      ],
    },
    de: {
      steps: [
        'Greif breit, die Stange über der Fußmitte, Rücken gerade, Schultern etwas davor.',
        'Drück den Boden weg und halt die Stange nah, bis sie über den Knien ist.',
        'Spring aus Hüfte und Beinen hoch und zieh die Schultern nach.',
        'Streck die Arme mit einem Schlag und fang die Stange über dem Kopf, die Knie sind nur halb gebeugt.',
        'Steh auf, warte, bis sie ruhig ist, und lass sie vor dir fallen, die Hände bleiben daran.',
      ],
      tips: [
        'Lern es mit wenig Gewicht und lass jemanden zusehen. Musst du sie tiefer als in der halben Hocke fangen, ist es für diese Form zu schwer.',
        'Wer das letzte Stück mit gebeugten Armen nachdrückt, belastet die Ellbogen: Spring höher oder nimm Gewicht herunter.',
        'Verlierst du die Stange nach vorn, drück sie weg und geh zurück; nach hinten lass los und geh nach vorn. Nimm Gummischeiben.',
      ],
    },
  },
  press_under: {
    en: {
      steps: [
        'Set the rack to chest height, take a light bar on your upper back, step well clear and grip as wide as for a snatch.',
        'Stand as you do for a squat, toes slightly out, and breathe in.',
        'Sink without any push from your legs and straighten your arms at the same time, so that the bar stays at its height.',
        'Arrive in the overhead squat with locked arms, the bar above the back of your head.',
        'Stand up, lower the bar to your upper back on soft knees and begin again.',
      ],
      tips: [
        'Start with a broomstick, then the empty bar. You must be steady in the overhead squat first.',
        'If the bar rises, you’re pressing it up: think of your head going down, not of your hands going up.',
        'If it falls forwards, push it away and step back. If it falls behind you, let go and step forwards.',
      ],
    },
    de: {
      steps: [
        'Stell das Rack auf Brusthöhe, nimm eine leichte Stange auf den oberen Rücken, geh weit genug weg und greif so breit wie beim Reißen.',
        'Stell dich hin wie zur Kniebeuge, Zehen leicht nach außen, und atme ein.',
        'Sink ohne Schwung aus den Beinen und streck gleichzeitig die Arme, sodass die Stange auf ihrer Höhe bleibt.',
        'Komm mit gestreckten Armen in der Überkopfkniebeuge an, die Stange über dem Hinterkopf.',
        'Steh auf, senk die Stange mit weichen Knien auf den oberen Rücken und beginn neu.',
      ],
      tips: [
        'Beginn mit einem Besenstiel, dann mit der leeren Stange. Die Überkopfkniebeuge muss vorher sicher sitzen.',
        'Steigt die Stange, drückst du sie hoch: Denk an den Kopf, der sinkt, nicht an die Hände, die steigen.',
        'Fällt sie nach vorn, drück sie weg und geh zurück. Fällt sie nach hinten, lass los und geh nach vorn.',
      ],
    },
  },
  dumbbell_snatch: {
    en: {
      steps: [
        'Put the dumbbell on the floor between your feet and stand a little wider than your hips.',
        'Bend hips and knees with a flat back and grip it with one hand, the other arm held out to the side.',
        'Stand up explosively and let your elbow lead the weight up close to your body.',
        'Punch your hand up and catch it on soft knees with a straight arm above your shoulder.',
        'Stand still, bring it to your shoulder first and then to the floor with a flat back. Change hands after each one or after the set.',
      ],
      tips: [
        'A dumbbell that swings out in a wide arc pulls at your shoulder: move it as if you were closing a zip.',
        'If it tips over at the top, let it fall and step away. Keep the floor around you clear.',
      ],
    },
    de: {
      steps: [
        'Stell die Hantel zwischen die Füße auf den Boden und steh etwas breiter als hüftbreit.',
        'Beug Hüfte und Knie mit geradem Rücken und greif sie mit einer Hand, der andere Arm ist zur Seite gestreckt.',
        'Steh explosiv auf und lass den Ellbogen das Gewicht nah am Körper hochführen.',
        'Stoß die Hand nach oben und fang es mit weichen Knien, der Arm ist über der Schulter gestreckt.',
        'Steh still, bring die Hantel erst zur Schulter und dann mit geradem Rücken zum Boden. Wechsle die Hand nach jeder Wiederholung oder nach dem Satz.',
      ],
      tips: [
        'Schwingt die Hantel in weitem Bogen, zerrt sie an der Schulter: Führ sie, als würdest du einen Reißverschluss schließen.',
        'Kippt sie oben weg, lass sie fallen und geh zur Seite. Halt den Boden um dich frei.',
      ],
    },
  },
  thruster_barbell: {
    en: {
      steps: [
        'Take the bar from a rack at chest height or clean it, and let it rest on your shoulders with your elbows in front of it.',
        'Squat at shoulder width until your thighs are at least level, heels down and chest high.',
        'Stand up fast and let the bar leave your shoulders while your legs are still pushing.',
        'Press it up close to your face until your arms are straight.',
        'Bring it back to your shoulders and sink into the next squat.',
      ],
      tips: [
        'If your elbows drop in the squat, the bar rolls forwards and takes your back with it. Lift them before you stand up.',
        'Breathe in at the top and out as you press: sets of ten get long.',
        'If you can’t get up or the bar gets stuck, push it forwards off your shoulders and step back. Keep the floor in front of you clear.',
      ],
    },
    de: {
      steps: [
        'Nimm die Stange auf Brusthöhe aus dem Rack oder setz sie um. Sie liegt auf den Schultern, die Ellbogen sind davor.',
        'Geh schulterbreit in die Hocke, bis die Oberschenkel mindestens waagerecht sind, Fersen unten, Brust hoch.',
        'Steh schnell auf und lass die Stange die Schultern verlassen, während die Beine noch schieben.',
        'Drück sie dicht am Gesicht hoch, bis die Arme gestreckt sind.',
        'Hol sie zurück auf die Schultern und sink in die nächste Hocke.',
      ],
      tips: [
        'Sinken die Ellbogen in der Hocke, rollt die Stange nach vorn und nimmt den Rücken mit. Heb sie an, bevor du aufstehst.',
        'Atme oben ein und beim Drücken aus: Zehn Wiederholungen werden lang.',
        'Kommst du nicht hoch oder bleibt die Stange stecken, stoß sie nach vorn von den Schultern und geh zurück. Halt den Boden vor dir frei.',
      ],
    },
  },
  landmine_squat_and_press: {
    en: {
      steps: [
        'Fix one end of the bar in a landmine or a corner, lift the other with a flat back and hold it with both hands at your breastbone.',
        'Stand at shoulder width and lean slightly towards the bar.',
        'Squat until your elbows are between your knees, with your heels down.',
        'Stand up fast and use the speed to press the end of the bar forwards and up until your arms are straight.',
        'Bring it back to your breastbone before you squat again.',
      ],
      tips: [
        'In a corner, wrap the end in a towel and lay a heavy plate over it, so that it can’t jump out.',
        'If your heels lift, you’re leaning too far: step closer to the bar.',
      ],
    },
    de: {
      steps: [
        'Steck ein Ende der Stange in eine Landmine oder eine Ecke, heb das andere mit geradem Rücken und halt es mit beiden Händen am Brustbein.',
        'Stell dich schulterbreit hin und lehn dich leicht zur Stange.',
        'Geh in die Hocke, bis die Ellbogen zwischen den Knien sind, die Fersen bleiben unten.',
        'Steh schnell auf und drück mit dem Schwung das Stangenende nach vorn oben, bis die Arme gestreckt sind.',
        'Hol es ans Brustbein zurück, bevor du wieder in die Hocke gehst.',
      ],
      tips: [
        'Wickle in der Ecke ein Handtuch um das Ende und leg eine schwere Scheibe darüber, damit es nicht herausspringt.',
        'Heben die Fersen ab, lehnst du dich zu weit vor: Geh näher an die Stange.',
      ],
    },
  },
  thruster_kettlebell: {
    en: {
      steps: [
        'Clean a kettlebell to each shoulder. They rest on your forearms, wrists straight and elbows down by your ribs.',
        'Squat deep at shoulder width and let your elbows sink inside your knees.',
        'Stand up fast and ride the upswing into the press.',
        'Finish with straight arms beside your ears.',
        'Let the bells come back to your shoulders, give way with your knees and sink into the next squat.',
      ],
      tips: [
        'Bent wrists tire first: hold the handle low in your palm, knuckles to the ceiling.',
        'Start with a single bell and change sides after each set.',
        'If one arm stays behind, bring both bells back to your shoulders. If you can’t hold them, let them fall in front of you and step back.',
      ],
    },
    de: {
      steps: [
        'Bring an jede Schulter eine Kettlebell. Sie liegen auf den Unterarmen, Handgelenke gerade, Ellbogen unten an den Rippen.',
        'Geh schulterbreit tief in die Hocke und lass die Ellbogen innen an den Knien sinken.',
        'Steh schnell auf und nimm den Schwung mit in das Drücken.',
        'Ende mit gestreckten Armen neben den Ohren.',
        'Lass die Kettlebells auf die Schultern zurück, gib mit den Knien nach und sink in die nächste Hocke.',
      ],
      tips: [
        'Abgeknickte Handgelenke ermüden zuerst: Halt den Griff tief in der Hand, die Knöchel zeigen zur Decke.',
        'Beginn mit nur einer Kettlebell und wechsle nach jedem Satz die Seite.',
        'Bleibt ein Arm zurück, hol beide auf die Schultern. Kannst du sie nicht halten, lass sie vor dir fallen und geh zurück.',
      ],
    },
  },
  wall_ball: {
    en: {
      steps: [
        'Stand an arm’s length from the wall at shoulder width and hold the ball under your chin, hands on its sides.',
        'Squat until your thighs are at least level, with your chest high.',
        'Stand up explosively and throw the ball at a mark about three metres up.',
        'Keep your hands raised, catch it with soft arms and let it take you into the next squat.',
      ],
      tips: [
        'If the ball pulls you forwards, you’re too far from the wall.',
        'Four to six kilos are plenty at first.',
        'If it comes back crooked, step aside and let it drop: stretched fingers get hurt.',
      ],
    },
    de: {
      steps: [
        'Stell dich eine Armlänge vor die Wand, schulterbreit, und halt den Ball unterm Kinn, die Hände seitlich daran.',
        'Geh in die Hocke, bis die Oberschenkel mindestens waagerecht sind, die Brust bleibt hoch.',
        'Steh explosiv auf und wirf den Ball an eine Marke in etwa drei Metern Höhe.',
        'Lass die Hände oben, fang ihn mit weichen Armen und sink mit ihm in die nächste Hocke.',
      ],
      tips: [
        'Zieht dich der Ball nach vorn, stehst du zu weit von der Wand.',
        'Vier bis sechs Kilo reichen am Anfang völlig.',
        'Kommt er schief zurück, geh zur Seite und lass ihn fallen: Gestreckte Finger verletzen sich leicht.',
      ],
    },
  },
  kettlebell_clean: {
    en: {
      steps: [
        'Place the bell a foot’s length in front of you, stand a little wider than your hips and grip it with one hand.',
        'Hinge forwards with a flat back and hike it back between your thighs.',
        'Snap your hips straight and keep your elbow at your ribs, so that the bell rises close to your body.',
        'Loosen your fingers and let your hand slide round the handle until the bell lies on your forearm, fist below your chin.',
        'Let it roll off your arm and fold at the hips as it passes between your thighs.',
      ],
      tips: [
        'If it bangs on your forearm, the arc is too wide: pull it up close instead of round the outside.',
        'A straight wrist carries the weight, a bent one hurts.',
        'If the bell gets away from you, let it fall and step back.',
      ],
    },
    de: {
      steps: [
        'Stell die Kettlebell eine Fußlänge vor dich, steh etwas breiter als hüftbreit und greif sie mit einer Hand.',
        'Beug dich mit geradem Rücken aus der Hüfte vor und zieh sie schwungvoll zwischen die Oberschenkel.',
        'Streck die Hüfte schnell und lass den Ellbogen an den Rippen, dann steigt die Kettlebell nah am Körper.',
        'Lockere die Finger und lass die Hand um den Henkel gleiten, bis die Kugel am Unterarm liegt, die Faust ist unter dem Kinn.',
        'Lass sie vom Arm abrollen und beug die Hüfte, wenn sie zwischen die Oberschenkel schwingt.',
      ],
      tips: [
        'Schlägt sie auf den Unterarm, ist der Bogen zu weit: Zieh sie eng hoch statt außen herum.',
        'Ein gerades Handgelenk trägt das Gewicht, ein geknicktes schmerzt.',
        'Entgleitet dir die Kettlebell, lass sie fallen und geh zurück.',
      ],
    },
  },
  kettlebell_high_pull: {
    en: {
      steps: [
        'Stand a little wider than your hips with the bell a foot’s length in front of you. Hinge forwards with a flat back and hike it back between your thighs with one hand.',
        'Snap your hips straight and let it float up in front of you.',
        'At chest height draw your elbow back, level with your shoulder, until the bell is beside it.',
        'Push your hand forwards again and let the bell fall back into the swing.',
      ],
      tips: [
        'The hips lift, the arm only steers: if your shoulder tires first, swing harder or go lighter.',
        'Keep your wrist straight, so that the bell doesn’t flop towards your face.',
        'If your shoulder pinches, keep the elbow lower.',
      ],
    },
    de: {
      steps: [
        'Steh etwas breiter als hüftbreit, die Kettlebell eine Fußlänge vor dir. Beug dich mit geradem Rücken aus der Hüfte vor und zieh sie mit einer Hand schwungvoll zwischen die Oberschenkel.',
        'Streck die Hüfte schnell und lass sie vor dir hochschweben.',
        'Zieh auf Brusthöhe den Ellbogen auf Schulterhöhe zurück, bis die Kettlebell neben der Schulter ist.',
        'Schieb die Hand wieder nach vorn und lass die Kettlebell in den Schwung zurückfallen.',
      ],
      tips: [
        'Die Hüfte hebt, der Arm lenkt nur: Ermüdet die Schulter zuerst, schwing kräftiger oder nimm weniger Gewicht.',
        'Halt das Handgelenk gerade, damit die Kugel nicht zum Gesicht klappt.',
        'Zwickt es in der Schulter, lass den Ellbogen tiefer.',
      ],
    },
  },
  kettlebell_snatch: {
    en: {
      steps: [
        'Stand a little wider than your hips with the bell a foot’s length in front of you. Hinge forwards with a flat back and hike it back between your thighs with one hand.',
        'Snap your hips straight and let your elbow lead the bell up close to your body.',
        'At head height loosen your fingers and punch your hand up through the handle.',
        'Stand still with a straight arm above your shoulder, the bell lying on your forearm.',
        'Tip it over to the front, let it fall close to your body and fold at the hips as it swings back.',
      ],
      tips: [
        'Master the swing, the clean and the high pull first, and learn this one light with someone watching.',
        'A bruised forearm means that you punched too late: do it before the bell flips over.',
        'Stop when your grip slips. If the bell gets away from you, let it fall and step back; nobody stands in front of you.',
      ],
    },
    de: {
      steps: [
        'Steh etwas breiter als hüftbreit, die Kettlebell eine Fußlänge vor dir. Beug dich mit geradem Rücken aus der Hüfte vor und zieh sie mit einer Hand schwungvoll zwischen die Oberschenkel.',
        'Streck die Hüfte schnell und lass den Ellbogen die Kettlebell nah am Körper hochführen.',
        'Lockere auf Kopfhöhe die Finger und stoß die Hand durch den Henkel nach oben.',
        'Steh still, der Arm ist über der Schulter gestreckt, die Kugel liegt am Unterarm.',
        'Kipp sie nach vorn, lass sie nah am Körper fallen und beug die Hüfte, wenn sie zurückschwingt.',
      ],
      tips: [
        'Swing, Clean und High Pull müssen vorher sitzen. Lern den Snatch mit wenig Gewicht und lass jemanden zusehen.',
        'Blaue Flecken am Unterarm heißen, dass du zu spät kommst: Stoß durch, bevor die Kugel umschlägt.',
        'Hör auf, wenn der Griff rutscht. Entgleitet dir die Kettlebell, lass sie fallen und geh zurück; vor dir steht niemand.',
      ],
    },
  },
  turkish_get_up: {
    en: {
      steps: [
        'Lie on your back, press the bell up with one arm and bend the knee on that side; the other arm and leg lie at 45 degrees.',
        'Roll onto your free elbow, then onto your hand, with your eyes on the bell.',
        'Lift your hips, sweep the straight leg under you and kneel.',
        'Straighten your trunk and stand up. Then go back through every step in reverse.',
      ],
      tips: [
        'Your wrist stays straight and the bell stays above your shoulder all the time.',
        'One repetition per side and a pause: that’s a set.',
        'Practise with an empty hand, then with a shoe on your fist. If the bell tips, push it away from you and let it fall. Don’t catch it.',
      ],
    },
    de: {
      steps: [
        'Leg dich auf den Rücken, drück die Kettlebell mit einem Arm hoch und beug das Knie dieser Seite. Der andere Arm und das andere Bein liegen im Winkel von 45 Grad.',
        'Roll dich auf den freien Ellbogen und dann auf die Hand, der Blick bleibt an der Kettlebell.',
        'Heb die Hüfte, führ das gestreckte Bein unter dir durch und knie dich hin.',
        'Richte den Rumpf auf und steh auf. Dann geh jeden Schritt in umgekehrter Reihenfolge zurück.',
      ],
      tips: [
        'Das Handgelenk bleibt gerade und die Kettlebell immer über der Schulter.',
        'Eine Wiederholung pro Seite und eine Pause: Das ist ein Satz.',
        'Übe mit leerer Hand, dann mit einem Schuh auf der Faust. Kippt die Kettlebell, stoß sie von dir weg und lass sie fallen. Fang sie nicht.',
      ],
    },
  },
  kettlebell_windmill: {
    en: {
      steps: [
        'Press the bell overhead and turn both feet 45 degrees away from it.',
        'Push your hip out under the loaded arm and put most of your weight on that leg.',
        'Slide your free hand down the inside of the front leg, looking up at the bell.',
        'Stop when your back wants to round, and stand up by tensing your glutes.',
      ],
      tips: [
        'Do a few with an empty hand before you take the weight.',
        'The front knee may bend a little; the arm with the bell stays straight.',
        'If the bell tips, let it fall away from you and step back. Keep the floor around you clear.',
      ],
    },
    de: {
      steps: [
        'Drück die Kettlebell über den Kopf und dreh beide Füße 45 Grad von ihr weg.',
        'Schieb die Hüfte unter dem belasteten Arm hinaus und nimm das meiste Gewicht auf dieses Bein.',
        'Lass die freie Hand innen am vorderen Bein hinabgleiten, der Blick geht zur Kettlebell.',
        'Stopp, wenn der Rücken rund werden will, und richte dich mit angespanntem Gesäß auf.',
      ],
      tips: [
        'Mach ein paar mit leerer Hand, bevor du das Gewicht nimmst.',
        'Das vordere Knie darf sich beugen, der obere Arm nicht.',
        'Kippt die Kettlebell, lass sie von dir weg fallen und geh zurück. Halt den Boden um dich frei.',
      ],
    },
  },
  ball_slams: {
    en: {
      steps: [
        'Stand at shoulder width and hold the ball in front of your belly with both hands.',
        'Raise it above your head and rise onto your toes until your whole front is long.',
        'Throw it into the floor just in front of your feet: belly first, arms last, with bending knees.',
        'Squat down to the ball with a flat back and lift it for the next one.',
      ],
      tips: [
        'Use a slam ball that stays where it lands: a bouncing one comes back into your face.',
        'If only your arms get tired, reach higher and fold your trunk over the throw.',
      ],
    },
    de: {
      steps: [
        'Stell dich schulterbreit hin und halt den Ball mit beiden Händen vor dem Bauch.',
        'Heb ihn über den Kopf und geh auf die Zehen, bis deine ganze Vorderseite lang ist.',
        'Schleudere ihn knapp vor den Füßen auf den Boden: erst der Bauch, zuletzt die Arme, und die Knie geben nach.',
        'Geh mit geradem Rücken in die Hocke und heb ihn für den nächsten Wurf auf.',
      ],
      tips: [
        'Nimm einen Slam Ball, der liegen bleibt: Ein springender kommt dir ins Gesicht zurück.',
        'Werden nur die Arme müde, streck dich höher und klapp den Rumpf mit in den Wurf.',
      ],
    },
  },
  kettlebell_around_the_world: {
    en: {
      steps: [
        'Stand at hip width and hold the bell in front of your hips with both hands.',
        'Let go with one hand and lead the bell round your side behind your back.',
        'Take it over with the other hand there and bring it to the front again.',
        'Do half of the circles in each direction.',
      ],
      tips: [
        'If your hips circle along, slow down or take a lighter bell: standing still is the exercise.',
        'Pass it on only when the other hand has a firm hold, and keep your feet out from under it.',
      ],
    },
    de: {
      steps: [
        'Stell dich hüftbreit hin und halt die Kettlebell mit beiden Händen vor der Hüfte.',
        'Lass mit einer Hand los und führ sie an der Seite entlang hinter den Rücken.',
        'Übernimm sie dort mit der anderen Hand und bring sie wieder nach vorn.',
        'Mach die Hälfte der Kreise in jede Richtung.',
      ],
      tips: [
        'Kreist die Hüfte mit, werd langsamer oder nimm eine leichtere Kettlebell: Das Stillstehen ist die Übung.',
        'Lass erst los, wenn die andere Hand fest zugegriffen hat, und halt die Füße aus der Fallbahn.',
      ],
    },
  },
  kettlebell_halo: {
    en: {
      steps: [
        'Hold a light bell upside down by its horns in front of your breastbone and stand at hip width.',
        'Lift it to eye height and lead it past one ear to the back of your head.',
        'Let it sink a little towards your neck there, with your elbows close to your head.',
        'Bring it past the other ear to the front and circle back the other way.',
      ],
      tips: [
        'Your head stays still and the bell goes round it. If you have to duck, go slower.',
        'If your ribs stick out at the back of the circle, tighten your glutes or take a lighter bell.',
      ],
    },
    de: {
      steps: [
        'Halt eine leichte Kettlebell umgedreht an den Hörnern vor dem Brustbein und stell dich hüftbreit hin.',
        'Heb sie auf Augenhöhe und führ sie an einem Ohr vorbei hinter den Kopf.',
        'Lass sie dort etwas zum Nacken sinken, die Ellbogen bleiben nah am Kopf.',
        'Bring sie am anderen Ohr vorbei nach vorn und kreis in die andere Richtung zurück.',
      ],
      tips: [
        'Der Kopf bleibt still, die Kettlebell geht um ihn herum. Musst du dich ducken, mach langsamer.',
        'Schieben sich hinten die Rippen vor, spann das Gesäß an oder nimm weniger Gewicht.',
      ],
    },
  },
  farmers_carry: {
    en: {
      steps: [
        'Stand between two heavy weights and lift them like a deadlift.',
        'Pull your shoulders back, look ahead and tighten your belly.',
        'Walk with short, quick steps in a straight line.',
        'Stop before you turn or put the weights down.',
      ],
      tips: [
        'Half your body weight in both hands together is a good start.',
        'If your fingers open, the distance was long enough.',
      ],
    },
    de: {
      steps: [
        'Stell dich zwischen zwei schwere Gewichte und heb sie an wie beim Kreuzheben.',
        'Zieh die Schultern zurück, schau nach vorn und spann den Bauch an.',
        'Geh mit kurzen, schnellen Schritten geradeaus.',
        'Bleib stehen, bevor du umdrehst oder absetzt.',
      ],
      tips: [
        'Das halbe Körpergewicht in beiden Händen zusammen ist ein guter Anfang.',
        'Gehen die Finger auf, war die Strecke lang genug.',
      ],
    },
  },
  suitcase_carry_dumbbell: {
    en: {
      steps: [
        'Stand beside a heavy dumbbell, bend hips and knees and lift it with a flat back.',
        'Stand tall with your shoulders level and your free arm hanging.',
        'Walk straight ahead with short steps, without the weight leaning on your leg.',
        'Stop, put it down with a flat back and carry it the same distance in the other hand.',
      ],
      tips: [
        'Most people lean away from the weight: imagine a second one of the same size in your empty hand.',
        'A quarter of your body weight is a good start.',
      ],
    },
    de: {
      steps: [
        'Stell dich neben eine schwere Hantel, beug Hüfte und Knie und heb sie mit geradem Rücken.',
        'Steh aufrecht, die Schultern sind auf einer Höhe, der freie Arm hängt.',
        'Geh mit kurzen Schritten geradeaus, ohne das Gewicht ans Bein zu lehnen.',
        'Bleib stehen, stell es mit geradem Rücken ab und trag es genauso weit in der anderen Hand.',
      ],
      tips: [
        'Die meisten lehnen sich vom Gewicht weg: Stell dir in der leeren Hand ein zweites, gleich schweres vor.',
        'Ein Viertel deines Körpergewichts ist ein guter Anfang.',
      ],
    },
  },
  sled_push: {
    en: {
      steps: [
        'Grip the posts at chest height with straight arms and step back until your body leans forwards in one line.',
        'Tighten your belly and keep your back flat and your head in line with it.',
        'Push off with the ball of one foot after the other, in short, strong steps.',
        'Slow down over the last steps and stand up when the sled has stopped.',
      ],
      tips: [
        'If your hips rise or your back rounds, take weight off.',
        'Choose a load that keeps moving for fifteen to twenty metres: getting a stuck sled going is the hardest part.',
      ],
    },
    de: {
      steps: [
        'Greif die Stangen auf Brusthöhe mit gestreckten Armen und geh zurück, bis der Körper in einer Linie schräg steht.',
        'Spann den Bauch an, Rücken und Kopf bilden eine Linie.',
        'Drück dich abwechselnd über die Fußballen ab, mit kurzen, kräftigen Schritten.',
        'Werd auf den letzten Schritten langsamer und richte dich auf, wenn der Schlitten steht.',
      ],
      tips: [
        'Steigt die Hüfte oder wird der Rücken rund, nimm Gewicht herunter.',
        'Wähl eine Last, die fünfzehn bis zwanzig Meter in Bewegung bleibt: Am schwersten ist es, einen stehenden Schlitten anzuschieben.',
      ],
    },
  },
  sled_pull: {
    en: {
      steps: [
        'Put the belt round your hips or hold one strap in each hand, and walk away until the straps are tight.',
        'Forwards: lean into the pull and push off with short, strong steps.',
        'Backwards: face the sled, sit back with straight arms and a flat back and push off with the balls of your feet.',
        'Let the sled run out before you stand up and turn round.',
      ],
      tips: [
        'Don’t start with a jerk: take up the slack first, then set off.',
        'Walking backwards, you can’t see the way: clear it first and don’t lean so far that you’d fall if a strap slipped.',
      ],
    },
    de: {
      steps: [
        'Leg den Gurt um die Hüfte oder nimm in jede Hand ein Zugband und geh los, bis die Bänder gespannt sind.',
        'Vorwärts: Lehn dich in den Zug und drück dich mit kurzen, kräftigen Schritten ab.',
        'Rückwärts: Schau zum Schlitten, setz dich mit gestreckten Armen und geradem Rücken nach hinten und drück dich über die Fußballen ab.',
        'Lass den Schlitten auslaufen, bevor du dich aufrichtest und umdrehst.',
      ],
      tips: [
        'Reiß nicht an: Spann erst das Band und geh dann los.',
        'Rückwärts siehst du den Weg nicht: Räum ihn vorher frei und lehn dich nicht so weit zurück, dass du fällst, wenn ein Band rutscht.',
      ],
    },
  },
}
