import type { Guides } from './guide'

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
  cycling_session: {
    en: {
      steps: [
        'Check tyres, brakes and saddle: with your heel on the low pedal your leg should be straight.',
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
        'Prüf Reifen, Bremsen und Sattel: Mit der Ferse auf dem unteren Pedal soll das Bein gestreckt sein.',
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
  hiking: {
    en: {
      steps: [
        'Check the weather, the length and the climb, and tell someone where you’re going.',
        'Set out at a pace at which you can chat.',
        'Uphill take short steps with your whole foot down, downhill bend your knees.',
        'Rest briefly every hour, drink and eat a little.',
      ],
      tips: [
        'Turn back in time: the summit is only half of the way.',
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
        'Kehr rechtzeitig um: Der Gipfel ist erst die halbe Strecke.',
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
        'Steigere dich über drei bis vier leichtere Versuche bis zum ersten richtigen.',
        'Die Fingerstellung darf sich nicht ändern: Geht sie auf, nimm Gewicht weg.',
      ],
    },
  },
}
