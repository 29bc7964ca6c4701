/*
 * Holds the German wording for climbing sessions as one nested object of plain strings, with no
 * logic of its own. The flat keys at the top are labels, messages and short dose lines whose
 * braces mark values to be filled in. Below them, `focus` and `legacyGoal` use the same four keys,
 * one giving a short name and the other a full sentence for each training emphasis. The
 * `catalogue` branch then describes individual sessions by id, with title, summary, grade, purpose
 * and instructions, and adds `blocks` labels where the difficulty changes in numbered stages.
 */
import type { MessageTree } from '../messageTree'

/**
 * Names in braces are part of the contract with whoever fills the text, so translate around them
 * and keep them in both halves of a ` | ` string. The halves are singular and plural: for
 * `exerciseCount`, 1 gives "1 Übung" and 3 gives "3 Übungen". Keep both even where the noun is
 * identical, since `prescriptionProblems` adds "je" only in the plural. Catalogue prose repeats
 * its numbers, so change them together: `boulder_pyramid` promises ten boulders, and its
 * instructions list 4 + 3 + 2 + 1 across `block1` to `block4`. The `\n\n` in instructions
 * separates two paragraphs.
 */
export const climbingSessions: MessageTree = {
  attempt: 'Versuch',
  attemptProgress: '{done} von {total} Versuchen',
  attemptRest: 'Pause zwischen Versuchen',
  attemptRestSeconds: 'Pause zwischen Versuchen (s)',
  attemptsPerClimb: 'Versuche pro Begehung',
  blockProblems: 'Boulder {range} | Boulder {range}',
  blockRoutes: 'Route {range} | Routen {range}',
  climbFinished: 'Begehung abgeschlossen',
  climbNumber: 'Begehung {number}',
  climbRest: 'Pause zwischen Begehungen',
  climbRestSeconds: 'Pause zwischen Begehungen (s)',
  combined: 'Kombinierte Einheiten',
  continue: 'Zur nächsten Begehung',
  create: 'Klettereinheit erstellen',
  createShort: 'Erstellen',
  details: 'Ablauf der Einheit',
  discard: 'Änderungen verwerfen',
  duration: 'Dauer',
  durationMinutes: 'Dauer (min)',
  edit: 'Einheit bearbeiten',
  effort: 'Anstrengung',
  exerciseCount: '{count} Übung | {count} Übungen',
  exercises: 'Übungen',
  finishClimb: 'Mit dieser Begehung fertig',
  focusLabel: 'Schwerpunkt',
  goal: 'Warum es wirkt',
  grade: 'Schwierigkeit',
  holdDose: '{sets} × {seconds} s · {rest} Pause',
  instructions: 'So geht’s',
  loadFailed: 'Deine eigenen Einheiten konnten nicht geladen werden.',
  mine: 'Meine Einheiten',
  minutes: '{count} min',
  name: 'Name',
  next: 'Nächste Einheiten: {category}',
  nextClimb: 'Weiter zur nächsten Begehung',
  noResults: 'Keine Einheiten für diese Suche.',
  offWall: 'Kraft & Ausgleich',
  order: 'Reihenfolge',
  orderByClimb: 'Erst alle Versuche an einer Begehung',
  orderRounds: 'Pro Runde ein Versuch an jeder Begehung',
  player: 'Klettereinheit',
  prescription: '{count} Route · {attempts} | {count} Routen · je {attempts}',
  prescriptionProblems: '{count} Boulder · {attempts} | {count} Boulder · je {attempts}',
  previous: 'Vorherige Einheiten: {category}',
  progress: '{done} von {total} Begehungen fertig',
  record: 'Einheit erfassen',
  remove: 'Einheit löschen',
  removeEffect: 'Bestehende Pläne, Workouts und Aufzeichnungen bleiben erhalten.',
  roundRest: 'Pause zwischen Runden',
  roundRestSeconds: 'Pause zwischen Runden (s)',
  saveFailed:
    'Die Änderung konnte nicht gespeichert werden. Versuche es erneut oder öffne die Einheit erneut, um den aktuellen Stand zu laden.',
  search: 'Einheiten suchen',
  sessionFinished: 'Alle Begehungen geschafft. Gut geklettert!',
  setsDose: '{sets} × {repetitions} · {rest} Pause',
  start: 'Einheit starten',
  structure: 'Aufbau',
  summary: 'Ziel in einem Satz',
  targets: 'Geplante Begehungen',
  training: 'Einheiten',
  withExercises: '{dose} · {count} Übung | {dose} · {count} Übungen',
  focus: {
    endurance: 'Ausdauer',
    power: 'Kraft',
    power_endurance: 'Kraftausdauer',
    technique: 'Technik',
  },
  legacyGoal: {
    endurance: 'Länger klettern, ohne zu ermüden.',
    power: 'Schwerere Einzelzüge schaffen.',
    power_endurance: 'Viele schwere Züge aneinanderreihen.',
    technique: 'Sich kontrollierter und mit weniger Kraft bewegen.',
  },
  catalogue: {
    boulder_warmup: {
      title: 'Aufwärmen am Boulder',
      summary: 'Neun leichte Boulder führen Finger und Schultern behutsam an schwerere Züge heran.',
      grade: 'Von sehr leicht bis zwei Grade unter deinem Maximum',
      purpose:
        'Sehnen und Ringbänder der Finger brauchen länger als Muskeln, bis sie belastbar sind. Die steigende Schwierigkeit gibt ihnen diese Zeit, macht dich warm und lässt deine Füße wieder genau werden. So startest du frischer in die eigentliche Einheit, als wenn du gleich in einen schweren Boulder springst, und der erste ernste Versuch ist kein kalter.',
      instructions:
        'Beweg dich zuerst ein paar Minuten: Arme kreisen, Hüften lockern, Hände öffnen und schließen. Klettere dann vier sehr leichte Boulder an großen Griffen und steig ab, statt zu springen.\n\nWeiter geht es mit drei leichten und zwei mittleren Bouldern, je ein Versuch, mit etwa 90 Sekunden dazwischen. Probiere verschiedene Griffarten aus. Die Unterarme sollen warm werden, nie müde; zieht es in einem Finger, bleib an großen Griffen.',
      blocks: {
        block1: 'Sehr leicht, große Griffe',
        block2: 'Leicht, mindestens vier Grade unter deinem Maximum',
        block3: 'Mittel, zwei bis drei Grade unter deinem Maximum',
      },
    },
    boulder_technique: {
      title: 'Lautlose Füße',
      summary: 'Sechs leichte Boulder, je zweimal geklettert: beim zweiten Mal leiser als beim ersten.',
      grade: 'Drei bis vier Grade unter deinem Maximum',
      purpose:
        'Füße, die genau landen, tragen Gewicht, das sonst deine Arme halten müssten. In leichtem Gelände hast du den Kopf frei, um jeden Schritt zu beobachten, und ein Geräusch verrät sofort, wenn ein Fuß zu schnell ankommt. Wer denselben Boulder gleich wiederholt, macht aus der Korrektur eine Gewohnheit, die später auch unter Anstrengung hält.',
      instructions:
        'Klettere den Boulder einmal wie gewohnt und achte darauf, wo deine Schuhe schaben oder klopfen. Pausiere eine Minute und denk an die zwei lautesten Schritte.\n\nSchau beim zweiten Versuch jeden Tritt an, bis die Zehen darauf stehen, und verlagere erst dann dein Gewicht. Wechsle nach zwei Versuchen den Boulder und pausiere zwei Minuten. Sind alle sechs lautlos, wähle nächstes Mal kleinere Tritte, nicht kleinere Griffe.',
    },
    boulder_downclimb: {
      title: 'Hinauf und wieder hinunter',
      summary: 'Klettere acht Boulder bis oben und jeden Zug rückwärts, bis du wieder auf der Matte stehst.',
      grade: 'Vier Grade unter deinem Maximum',
      purpose:
        'Beim Abklettern lassen dich die Beine langsam ab, und die Augen müssen Tritte unter dir finden. Das schult Körperspannung, das Gedächtnis für Zugfolgen und Ruhe in Positionen, durch die du sonst hindurcheilst. Nebenbei verdoppelst du die Zeit an der Wand, ohne die Finger stärker zu belasten, und ersparst Knöcheln und Knien sechzehn Sprünge.',
      instructions:
        'Such dir vor dem Start die Tritte, die du auf dem Rückweg brauchst. Klettere gleichmäßig hinauf und berühre den letzten Griff mit beiden Händen.\n\nGeh nun denselben Weg zurück: erst einen Fuß tiefer setzen, dann die Hand derselben Seite. Halte die Hüfte nah an der Wand. Mach jeden Boulder zweimal mit einer Minute Pause, danach zwei Minuten. Spring nur ab, wenn du feststeckst und die Matte frei ist.',
    },
    boulder_flash: {
      title: 'Flash-Training',
      summary: 'Acht unbekannte Boulder und je genau ein Versuch. Es zählt der Plan vor dem Start.',
      grade: 'Ein bis zwei Grade unter deinem Maximum',
      purpose:
        'Wer nur einen Versuch hat, muss den Boulder wirklich lesen. Du lernst, vom Boden aus zu erkennen, wie Griffe gemeint sind, wo dein Gewicht hingehört und welcher Zug der schwere wird. Das hilft an jeder neuen Wand und am Fels, und durch Wiederholen von Bekanntem lässt es sich nicht üben.',
      instructions:
        'Wähle acht Boulder, die du nie berührt oder gesehen hast. Nimm dir für jeden zwei Minuten: Geh alle Züge mit den Händen in der Luft durch, benenne den schwersten und leg dir eine zweite Idee dafür zurecht.\n\nDann klettere und bring den Versuch zu Ende, auch wenn der Plan nicht aufgeht; Improvisieren gehört dazu. Vergleiche danach, was du erwartet hast und was geschah. Pausiere drei Minuten und kehre heute nicht zu einem verpassten Boulder zurück.',
    },
    boulder_weakness: {
      title: 'Was du gern vermeidest',
      summary: 'Fünf Boulder in dem Stil, der dir am wenigsten liegt, so leicht, dass du dabei lernst.',
      grade: 'Zwei bis drei Grade unter deinem Maximum',
      purpose:
        'Die meisten wählen, was sie gut können, und so wächst der Abstand zur schwachen Seite jedes Jahr. Platten, Sloper, Hooks oder weite Züge: Woran du vorbeigehst, darin steckt der schnellste Fortschritt. Weil der Grad niedrig ist, übst du die ungewohnte Bewegung selbst und scheiterst nicht bloß an ihr.',
      instructions:
        'Benenne eine Schwäche, bevor du an die Wand gehst, und bleib die ganze Einheit dabei. Lass dir einen der Boulder von jemandem zeigen, der genau das gut kann.\n\nDu hast drei Versuche pro Boulder mit zwei Minuten dazwischen. Ändere jedes Mal eine Sache: die Lage der Hüfte, das Tempo oder den Fuß. Notiere, was geholfen hat. Hör auf, solange es noch Spaß macht, und nimm dir nächste Woche denselben Stil wieder vor.',
    },
    boulder_intervals: {
      title: 'Kräftige Versuche',
      summary: 'Sechs schwere Boulder mit je drei guten Versuchen und einer echten Pause nach jedem.',
      grade: 'Ein Grad unter deinem Maximum',
      purpose:
        'Kraft wächst, wenn Muskeln frisch und hart arbeiten. In drei Minuten füllt sich der größte Teil der schnellen Energie wieder auf, die ein schwerer Boulder verbraucht, sodass auch der achtzehnte Versuch noch gut sein kann. Der feste Rhythmus schützt dich außerdem vor dem üblichen Fehler, viel zu früh wieder einzusteigen.',
      instructions:
        'Wärm dich gründlich auf und wähle sechs Boulder in verschiedenen Stilen, die du in zwei bis fünf Versuchen schaffen könntest. Starte die Pause in dem Moment, in dem du die Wand verlässt.\n\nSetz dich drei Minuten hin, bürste die Griffe und überleg dir eine Verbesserung. Gelingt ein Boulder früh, klettere ihn in den übrigen Versuchen flüssiger. Beende die Einheit, wenn deine Versuche sichtbar kürzer werden, auch wenn noch welche übrig sind.',
    },
    boulder_tension: {
      title: 'Körperspannung',
      summary: 'Vier steile Boulder, bei denen deine Füße vom ersten bis zum letzten Zug an der Wand bleiben.',
      grade: 'Zwei Grade unter deinem Maximum',
      purpose:
        'Im Überhang verbindet der Rumpf Hände und Füße. Gibt er nach, kommen die Füße ab, und die Finger tragen plötzlich alles. Wer steil klettert und dabei keinen Fuß verlieren darf, lernt, mit den Zehen aktiv zu ziehen und Rücken, Po und Bauch im richtigen Moment anzuspannen.',
      instructions:
        'Wähle Boulder an einer steilen Wand, deren Tritte weit von den Händen entfernt sind. Drück vor jedem Zug die Zehen an, als wolltest du den Tritt zu dir ziehen.\n\nLöst sich ein Fuß, ist der Versuch vorbei: Steig ab und finde heraus, welcher Teil des Körpers zuerst nachgab. Drei Versuche pro Boulder, drei Minuten dazwischen. Atme beim schweren Zug aus; wer die Luft anhält, verliert danach Spannung.',
    },
    boulder_limit: {
      title: 'Am eigenen Limit',
      summary: 'Drei Boulder, die gerade noch möglich scheinen, mit bis zu sechs Versuchen und langen Pausen.',
      grade: 'Dein Maximum oder ein Grad darüber',
      purpose:
        'Boulder am Limit verlangen alles zugleich: Fingerkraft, Koordination und den Mut, voll durchzuziehen. Dein Nervensystem lernt dabei, in kürzerer Zeit mehr Muskelfasern einzuschalten. Ein einziger neuer Zug, der heute hält, ist ein Fortschritt, auch wenn du wochenlang nicht oben ankommst.',
      instructions:
        'Komm ausgeruht und wärm dich mindestens 20 Minuten auf. Arbeite zuerst an einzelnen Zügen und beginne mit dem schwersten. Ein Versuch darf aus einem Zug bestehen, er muss nur ernst gemeint sein.\n\nWarte nach jedem Versuch drei Minuten und vier, bevor du den Boulder wechselst. Hör sofort auf, wenn Finger, Ellbogen oder Schulter schmerzen, und auch, wenn die Kraft nachlässt. Zwei Tage ohne hartes Klettern danach gehören zu dieser Einheit.',
    },
    boulder_board: {
      title: 'Kraft am Board',
      summary: 'Acht kurze Boulder am Trainingsboard: die ersten vier zum Einstieg, die anderen schwer.',
      grade: 'Von zwei Graden unter deinem Board-Maximum bis dorthin',
      purpose:
        'Boards haben kleine Griffe, einen steilen Winkel und jahrelang dieselben Boulder. Das macht sie ehrlich: Du siehst, ob du stärker geworden bist. Kurze, kräftige Zugfolgen trainieren Finger und Zugkraft zusammen, und weil du den Grad genau wählen kannst, steigt die Belastung kontrolliert.',
      instructions:
        'Wärm dich zuerst abseits des Boards auf, auch mit den kleinen Griffen, die dich erwarten. Klettere vier Boulder mit je zwei Versuchen und prüfe, ob sich Finger und Schultern gut anfühlen.\n\nDann folgen vier schwere mit je drei Versuchen. Pausiere jedes Mal drei Minuten. Greif wo möglich mit leicht gebeugten Fingern statt voll aufgestellt. Notiere Winkel und Namen der Boulder, damit du in ein paar Wochen vergleichen kannst.',
      blocks: {
        block1: 'Zwei Grade unter deinem Board-Maximum',
        block2: 'Dein Board-Maximum oder knapp darunter',
      },
    },
    boulder_pyramid: {
      title: 'Boulderpyramide',
      summary: 'Zehn Boulder in vier Stufen: jedes Mal weniger, dafür schwerer und mit mehr Versuchen.',
      grade: 'Von drei Graden unter deinem Maximum bis dorthin',
      purpose:
        'Die Pyramide führt dich ohne Belastungssprung zu deinem schwersten Boulder. Die breite Basis sammelt Erfolge und gute Bewegungen, die schmale Spitze verlangt dein Bestes. Wenn du die Ergebnisse notierst, siehst du schnell, wo die Pyramide dünn ist, und genau in diesem Grad lohnt sich weiteres Üben am meisten.',
      instructions:
        'Beginne mit vier Bouldern, die auf Anhieb gelingen sollten, je ein Versuch. Es folgen drei, einen Grad schwerer, mit je zwei Versuchen; nimm dir Zeit, sie zu lesen.\n\nFür die nächsten zwei hast du drei Versuche, für den letzten vier. Pausiere immer drei Minuten. Kommst du auf einer Stufe nicht weiter, bleib dort und steig heute nicht höher. Ein Erfolg an der Spitze ist reichlich.',
      blocks: {
        block1: 'Drei Grade unter deinem Maximum',
        block2: 'Zwei Grade unter deinem Maximum',
        block3: 'Ein Grad unter deinem Maximum',
        block4: 'Dein Maximalgrad',
      },
    },
    boulder_dynamic: {
      title: 'Dynamische Züge',
      summary: 'Fünf Boulder mit Schwung, Zupacken und Sprüngen, bei denen Timing mehr zählt als Kraft.',
      grade: 'Zwei Grade unter deinem Maximum',
      purpose:
        'Ein dynamischer Zug nutzt den Moment, in dem dein Körper kaum etwas wiegt. Triffst du ihn, brauchst du viel weniger Kraft als beim statischen Weitergreifen. Dieses Timing ist eine Fertigkeit wie das Werfen eines Balls: Es wird durch viele frische Versuche besser, und das Zögern verschwindet, sobald du Schwung und Landung kennst.',
      instructions:
        'Prüfe den Landebereich und achte darauf, dass dort niemand steht. Probiere zuerst nur den entscheidenden Zug: tief beginnen, aus den Beinen drücken und die ganze Zeit den Zielgriff ansehen.\n\nPack am höchsten Punkt zu, mit gebeugten Armen und festen Schultern. Drei Versuche pro Boulder, drei Minuten dazwischen. Lande mit weichen Knien und roll nach hinten ab. Lass Sprünge aus, wenn Schulter oder Knöchel Beschwerden machen.',
    },
    boulder_comp_blocks: {
      title: 'Wettkampfrunden',
      summary: 'Fünf Boulder wie im Wettkampf: wenige schnelle Versuche, dann Pause und weiter.',
      grade: 'Ein Grad unter deinem Maximum',
      purpose:
        'Mit nur 30 Sekunden zwischen den Versuchen lernst du, unter Druck zu entscheiden: noch einmal genauso oder anders? Du übst, dich schnell zu erholen, nach einem Sturz ruhig zu bleiben und einen Boulder loszulassen, wenn seine Zeit vorbei ist. Das nützt im Wettkampf und an jedem Abend in einer vollen Halle.',
      instructions:
        'Lass jemand anderen fünf unbekannte Boulder für dich aussuchen oder lose sie aus. Dreh dich erst zum Beginn der Runde um und gib dir eine Minute zum Lesen.\n\nDu hast bis zu vier Versuche mit 30 Sekunden dazwischen. Bist du oben, ist die Runde vorbei. Danach ruhst du vier Minuten mit dem Rücken zur Wand. Zähle Tops und Versuche, wie es im Wettkampf geschieht, und vergleiche mit dem letzten Mal.',
    },
    boulder_4x4: {
      title: '4×4, Boulder für Boulder',
      summary: 'Klettere einen Boulder viermal fast ohne Pause, ruh dich vier Minuten aus und nimm den nächsten.',
      grade: 'Drei Grade unter deinem Maximum',
      purpose:
        'Dieselben Züge viermal nacheinander füllen die Unterarme, bis sie brennen. Dein Körper wird besser darin, diese Ermüdung abzubauen, und du lernst, sauber zu klettern, während sie steigt. Weil du den Boulder nach der ersten Runde auswendig kennst, lenkt dich nichts von Atem, Füßen und gleichmäßigem Tempo ab.',
      instructions:
        'Wähle vier Boulder mit acht bis zwölf Zügen, aus denen du frisch nie fällst. Klettere den ersten, geh zurück zum Start und steig nach 15 Sekunden wieder ein.\n\nNach vier Runden ruhst du vier Minuten und wechselst. Runde drei und vier sollen schwer, aber möglich sein. Fällst du schon in der zweiten, nimm einen leichteren Boulder; fühlt sich die vierte leicht an, nächstes Mal einen schwereren. Nichts für den Tag vor einem Projekt.',
    },
    boulder_4x4_rounds: {
      title: '4×4 in Runden',
      summary: 'Vier verschiedene Boulder hintereinander sind eine Runde. Mach vier mit je vier Minuten dazwischen.',
      grade: 'Zwei bis drei Grade unter deinem Maximum',
      purpose:
        'Der Wechsel zwischen Bouldern ähnelt einer langen Route mehr als das Wiederholen eines einzelnen: Griffe, Winkel und Rhythmus ändern sich, während die Arme dicker werden. Du trainierst Kraftausdauer und lernst zugleich, dich schnell umzustellen. Die längere Pause zwischen den Runden hält die Qualität so hoch, dass die Technik nicht leidet.',
      instructions:
        'Such dir vier Boulder, die nah beieinander liegen, und setz den schwersten an die zweite Stelle, nicht ans Ende. Klettere sie nacheinander, mit nur 15 Sekunden für den Weg.\n\nSchüttle dann die Arme aus, trink etwas und beginne nach vier Minuten die nächste Runde in derselben Reihenfolge. Fällst du, geh direkt zum nächsten Boulder. Verkürze auf drei Runden, wenn es voll ist oder deine Technik zerfällt.',
    },
    boulder_laps: {
      title: 'Drei Runden pro Boulder',
      summary: 'Sechs mittelschwere Boulder, je drei Runden, mit einer halben Minute zum Durchatmen.',
      grade: 'Zwei bis drei Grade unter deinem Maximum',
      purpose:
        'Eine halbe Minute senkt den Puls ein wenig, reicht aber nicht zum Erholen. Du beginnst jede Runde also etwas müder und übst, das Niveau trotzdem zu halten. Verglichen mit kürzeren Pausen dürfen die Boulder schwerer sein. Das macht die Einheit zu einer guten Brücke zwischen reiner Kraft und Ausdauer.',
      instructions:
        'Klettere den Boulder einmal zum Kennenlernen; das ist Runde eins. Nutze die 30 Sekunden zum Chalken und Ausschütteln, nicht zum Reden.\n\nRunde drei soll aussehen wie Runde eins, mit denselben Tritten und demselben Tempo. Pausiere drei Minuten vor dem nächsten Boulder und wechsle zwischen steilen und senkrechten Wänden. Misslingt eine Runde, notiere den Zug: Dort gehen Kraft oder Technik zuerst aus.',
    },
    boulder_circuits: {
      title: 'Lange Zirkel',
      summary: 'Drei Zirkel mit je etwa 25 Zügen, dreimal wiederholt: eine Route ohne Seil.',
      grade: 'Jeder Zug vier Grade unter deinem Boulder-Maximum',
      purpose:
        'Ein bis zwei Minuten gleichmäßiges Klettern: Das ist die Länge, in der sich viele Routen entscheiden. Zirkel bringen genau diese Belastung an die Boulderwand, und du bestimmst, wo ein Rastpunkt kommt und wie schwer es danach wird. Ideal, wenn niemand zum Sichern da ist oder du dich auf eine bestimmte Route vorbereitest.',
      instructions:
        'Bau einen Zirkel, indem du leichte Boulder hinauf, quer und hinunter verbindest, mit einem guten Griff zum Ausschütteln auf halbem Weg. Klettere ihn einmal langsam, um dir die Reihenfolge zu merken.\n\nMach ihn dann dreimal mit drei Minuten Pause. Komm mit dem Gefühl an, dass noch fünf Züge gingen, aber keine fünfzehn. Ruh dich vor dem zweiten Zirkel fünf Minuten aus und lass andere vor, wenn du ihre Boulder kreuzt.',
    },
    boulder_volume: {
      title: 'Ein Dutzend leichte',
      summary: 'Zwölf verschiedene Boulder, je ein Versuch, in einem Tempo, das du den ganzen Abend halten könntest.',
      grade: 'Drei bis vier Grade unter deinem Maximum',
      purpose:
        'Vielfalt lehrt Bewegung: Zwölf Boulder sind zwölf verschiedene Aufgaben für Hände, Füße und Hüfte. Die leichte Belastung gewöhnt Sehnen an regelmäßiges Klettern und verbessert die Durchblutung der Unterarme. So eine Einheit fühlt sich selten großartig an, trägt aber die härteren.',
      instructions:
        'Geh durch die ganze Halle und nimm von jeder Wand etwas mit: Platte, senkrecht, Überhang, Kante. Klettere jeden Boulder einmal, ohne Eile, und komm kontrolliert herunter.\n\nPausiere etwa zwei Minuten, bis du wieder durch die Nase atmen kannst. Fällst du, lass den Boulder und nimm einen leichteren. Am Ende sollst du das Gefühl haben, dich viel bewegt zu haben und noch mehr zu können.',
    },
    boulder_arc: {
      title: 'Zehn Minuten ohne Absetzen',
      summary: 'Drei Blöcke von etwa zehn Minuten leichtem Queren, ohne den Boden zu berühren.',
      grade: 'So leicht, dass du dabei reden kannst',
      purpose:
        'Langes, sanftes Klettern lässt die feinsten Blutgefäße im Unterarm wachsen. So kommt mehr Sauerstoff an, und Ermüdung verschwindet schneller. Das klappt nur, wenn die Anstrengung niedrig bleibt und die Arme nie richtig dick werden. Über viele Wochen gibt dir das längere Reserven in Routen und schnellere Erholung zwischen Versuchen.',
      instructions:
        'Such dir einen Wandteil, an dem du niemanden störst, mit großen Griffen und guten Tritten. Klettere zehn Minuten seitwärts, hinauf und hinunter und wechsle die Richtung, wann du willst.\n\nDie Unterarme dürfen warm und etwas fest werden. Werden sie hart, geh an größere Griffe und schüttle aus, bis es nachlässt. Ruh dich fünf Minuten aus und mach noch zwei Blöcke. Musik oder ein Gespräch hilft gegen Langeweile.',
    },
    boulder_recovery: {
      title: 'Lockeres Erholungsbouldern',
      summary: 'Fünfzehn sehr leichte Boulder, die den Kreislauf anregen, ohne neu zu ermüden.',
      grade: 'Mindestens fünf Grade unter deinem Maximum',
      purpose:
        'Leichte Bewegung am Tag nach einer harten Einheit kann Steifheit lindern und hält die Gelenke geschmeidig. Schlaf oder einen freien Tag ersetzt sie nicht, deshalb liegt der ganze Wert im Zurückhalten. Nutze die Ruhe, um das Klettern zu genießen: lange Arme, weicher Griff und Hüftdrehungen, für die sonst keine Zeit ist.',
      instructions:
        'Bleib an den größten Griffen der Halle und an Wänden, die nicht steil sind. Halte dich nur so fest wie nötig und klettere ab, wo es geht.\n\nEine Minute zwischen den Bouldern genügt. Hör früher auf, wenn du dich nach fünf Bouldern schwerer fühlst als vorher. Bei Schmerzen in Finger oder Gelenk ist heute ein Spaziergang die bessere Wahl. Dehne zum Schluss sanft Schultern und Unterarme.',
    },
    route_warmup: {
      title: 'Aufwärmen am Seil',
      summary: 'Drei Routen, jede etwas schwerer, machen Körper, Kopf und Seilschaft bereit für den Tag.',
      grade: 'Von fünf bis zwei Grade unter deinem Maximum',
      purpose:
        'Ist die erste Route zu schwer, werden die Unterarme dick und erholen sich den ganzen Tag kaum noch. Leichte Meter weiten zuerst die Blutgefäße, damit du später länger frisch bleibst. Außerdem gewöhnt ihr euch wieder aneinander: an die Seilführung, an eure Kommandos und an die Höhe.',
      instructions:
        'Prüft vor jeder Route gegenseitig Knoten, Gurt und Sicherungsgerät. Klettere die erste langsam an großen Griffen und schüttle mehrmals aus, obwohl du es noch nicht brauchst.\n\nDie zweite darf ein bis zwei Grade schwerer sein, die dritte liegt zwei Grade unter deinem Maximum und passt im Stil zu deinem Ziel. Pausiere etwa vier Minuten, beim Sichern vergehen sie von selbst. Warte dann zehn Minuten bis zur ersten schweren Route.',
    },
    route_technique: {
      title: 'Eine Aufgabe pro Route',
      summary: 'Vier leichte Routen, jede mit einer Sache im Blick: Füße, Hüfte, Arme und Atem.',
      grade: 'Drei bis vier Grade unter deinem Maximum',
      purpose:
        'Die Aufmerksamkeit kann sich nur eine Sache auf einmal merken. Hat jede Route eine einzige Aufgabe, spürst du wirklich, was dein Körper tut, und eine ganze Route ist lang genug, damit sich das neue Muster setzt. Nach vier Routen weißt du, welche Aufgabe die schwerste war und was du als Nächstes üben kannst.',
      instructions:
        'Route eins: Setz jeden Fuß nur einmal, ohne nachzubessern. Route zwei: Dreh vor jedem Weitergreifen eine Hüfte zur Wand. Lass dich von unten daran erinnern, wenn du es vergisst.\n\nRoute drei: Lass die Arme gestreckt, solange du dich nicht bewegst. Route vier: Atme bei jedem Zug aus. Pausiere dazwischen drei Minuten und erzähl kurz, wie es lief, bevor ihr wechselt.',
    },
    route_onsight: {
      title: 'Onsight-Tag',
      summary: 'Vier unbekannte Routen mit je einem Versuch. Lesen, entscheiden, weiterklettern.',
      grade: 'Ein bis drei Grade unter deinem Rotpunkt-Maximum',
      purpose:
        'Ein Onsight entscheidet sich daran, wie gut du liest, wo du rastest und wie schnell du dich entschließt. Nichts davon lässt sich in bekannten Routen üben. Lange Pausen geben jedem Versuch eine faire Chance, und du gewöhnst dich daran weiterzuklettern, obwohl du nicht weißt, was kommt.',
      instructions:
        'Sieh dir die Route von zwei Stellen aus an: Finde die Rastpunkte, die Klippstellen und den Abschnitt, der am schwersten aussieht. Leg fest, wo du zügig kletterst und wo du dir Zeit lässt.\n\nAn der Wand gilt: durchziehen. Bist du unsicher, nimm die einfachere Lösung und geh weiter, denn Stehen kostet am meisten. Nach einem Sturz darfst du die Route fertigklettern, der Versuch ist aber vorbei. Pausiere mindestens sechs Minuten und wechsle mit jeder Route den Stil.',
    },
    route_clipping: {
      title: 'Ruhig klippen',
      summary: 'Steig vier bequeme Routen je zweimal vor, bis das Klippen deinen Fluss nicht mehr stört.',
      grade: 'Drei bis vier Grade unter deinem Maximum',
      purpose:
        'Hastiges Klippen aus schlechter Position kostet mehr Kraft als mancher schwere Zug und ist ein häufiger Grund für weite Stürze. Mit Übung findet die Hand den Karabiner ohne Hinsehen, du klippst von guten Griffen, und das Seil kommt im richtigen Moment. Übrig bleibt Ruhe für das eigentliche Klettern.',
      instructions:
        'Übe zuerst am Boden: Klipp mit jeder Hand zwanzigmal, den Schnapper mal links, mal rechts. Achte darauf, dass das Seil von der Wand nach außen durch den Karabiner läuft.\n\nSuch beim ersten Vorstieg an jedem Haken die beste Klippposition, am besten mit dem Karabiner zwischen Hüfte und Gesicht. Klettere die Route beim zweiten Mal zügiger und mit genau diesen Positionen. Zieh in Bodennähe kein Seil mit den Zähnen nach.',
    },
    route_power: {
      title: 'Kurze, harte Routen',
      summary: 'Vier kräftige Routen oder Abschnitte mit je zwei Versuchen und genug Pause, um stark zu bleiben.',
      grade: 'Dein Maximalgrad oder einer darunter',
      purpose:
        'Eine Route ist nur so leicht wie ihr schwerster Zug. Wirst du am Seil stärker, kostet jeder Zug darunter einen kleineren Anteil, und die Ausdauer verbessert sich mit, ohne dass du sie trainierst. Kurze Belastungen mit vier Minuten Pause halten die Ermüdung fern, sodass du wirklich Kraft trainierst.',
      instructions:
        'Wähle Routen mit einer klar schweren Stelle von höchstens zehn Zügen. Klettere ohne Hast bis dorthin, schüttle am letzten guten Griff aus und geh dann entschlossen hindurch.\n\nFällst du, häng dich kurz hinein, such eine bessere Lösung und klettere die Stelle fertig. Pausiere vier Minuten und wechsle nach zwei Versuchen die Route. Toprope ist in Ordnung, wenn dich das Stürzen bremst. Hör auf, wenn die Züge nicht mehr spritzig sind.',
    },
    route_redpoint: {
      title: 'Rotpunkt im Projekt',
      summary: 'Eine Route, bis zu fünf Versuche und lange Pausen: erst die Züge lernen, dann ernst machen.',
      grade: 'Dein Maximum oder ein Grad darüber',
      purpose:
        'Ein Rotpunkt ist vor allem Wissen. Wer jeden Griff, jeden Tritt und jeden Rastpunkt kennt, klettert dieselbe Route mit viel weniger Kraft. Die ersten Versuche sammeln dieses Wissen, und zwölf Minuten Pause geben den Unterarmen Zeit, sich zu leeren, damit der ernste Versuch unbelastet beginnt.',
      instructions:
        'Geh beim ersten Versuch von Haken zu Haken, putz die Griffe und finde in jedem Abschnitt den leichtesten Weg. Klettere die Abschnitte beim zweiten am Stück und leg fest, wo du wie viele Atemzüge rastest.\n\nGeh die Route vor dem dritten Versuch einmal mit geschlossenen Augen durch. Jetzt zählt es: Klettere schnell, wo es schwer ist. Nach einem Sturz kletterst du bis oben weiter, damit das Ende frisch bleibt. Oft sind zwei ernste Versuche am Tag die besten; lass den Rest, wenn die Kraft weg ist.',
    },
    route_intervals: {
      title: 'Routenintervalle',
      summary: 'Drei fordernde Routen, je dreimal, mit Pausen, die ein wenig zu kurz sind.',
      grade: 'Zwei Grade unter deinem Maximum',
      purpose:
        'Nach vier Minuten sind die Unterarme besser, aber nicht leer. Jede Wiederholung beginnt mit einem Rest Müdigkeit und verlangt, dass dein Körper trotzdem arbeitet. So steigt die Zahl der schweren Züge, die du aneinanderreihen kannst, und du merkst, was du mit dicken Armen als Erstes falsch machst.',
      instructions:
        'Wähle Routen ab 15 Metern ohne großen Rastpunkt und klettere die erste dreimal. Gesichert wirst du dabei durchgehend, gewechselt wird nach dem dritten Mal.\n\nBleib zwischen den Wiederholungen auf den Beinen, beweg die Arme und trink etwas. Das dritte Mal soll gerade noch gelingen. Fällst du, klettere von dort weiter. Pausiere sechs Minuten vor der nächsten Route. Mach das höchstens zweimal pro Woche und nicht vor einem Projekttag.',
    },
    route_doubles: {
      title: 'Zweimal am Stück',
      summary: 'Klettere eine Route, lass dich ab und steig sofort wieder ein. Danach zehn Minuten Pause.',
      grade: 'Drei Grade unter deinem Maximum',
      purpose:
        'Zwei Durchgänge hintereinander machen aus einer Hallenroute eine lange wie am Fels. Der zweite beginnt dort, wo die meisten aufhören, und genau da übst du, Rastpunkte zu finden, den Griff zu lockern und ruhig weiterzuatmen. Die lange Pause danach sorgt dafür, dass der nächste Doppelpack genauso gut wird.',
      instructions:
        'Macht aus, dass du zügig abgelassen wirst und nur 30 Sekunden am Boden bleibst. Lass das Seil hängen und klettere den zweiten Durchgang im Toprope, wenn das Abziehen zu lange dauert.\n\nKlettere den ersten zurückhaltend, als wäre die Wand doppelt so hoch. Schüttle im zweiten an jedem Griff aus, der es zulässt. Drei solche Doppelpacks genügen. Endet der zweite vor der Hälfte, nimm eine leichtere Route.',
    },
    route_pyramid: {
      title: 'Routenpyramide',
      summary: 'Sieben Routen steigen in vier Stufen bis zu deinem Maximum, mit fünf Minuten Pause nach jeder.',
      grade: 'Von drei Graden unter deinem Maximum bis dorthin',
      purpose:
        'Wenn du bei der schwersten Route ankommst, stecken dir schon sechs andere in den Armen. Deshalb trainiert diese Einheit die Fähigkeit, spät am Tag noch viel zu geben. Zugleich zeigt dir der langsame Anstieg, ab welchem Grad deine Bewegungen hektisch werden, und dort lohnt sich das Üben.',
      instructions:
        'Wähle für die ersten drei Stufen je zwei Routen und für die Spitze eine. Der Stil darf wechseln, die letzte soll dir liegen. Klettere jede einmal.\n\nVerbring die Pausen mit Sichern, Sitzen und Trinken. Fällst du auf der dritten Stufe, wiederhole zum Schluss diesen Grad, statt höher zu gehen. Schreib die Routen auf und versuch dieselbe Pyramide in drei oder vier Wochen mit weniger Stürzen.',
      blocks: {
        block1: 'Drei Grade unter deinem Maximum',
        block2: 'Zwei Grade unter deinem Maximum',
        block3: 'Ein Grad unter deinem Maximum',
        block4: 'Dein Maximalgrad',
      },
    },
    route_repeats: {
      title: 'Gleiche Route, weniger Aufwand',
      summary: 'Klettere vier Routen je zweimal und nutze das zweite Mal, um Kraft zu sparen.',
      grade: 'Drei Grade unter deinem Maximum',
      purpose:
        'Ausdauer wächst durch viele Meter und durch Züge, die weniger kosten. Die Wiederholung bringt beides: Die Unterarme arbeiten ein zweites Mal, und du weißt schon, wo ein Tritt fehlte oder eine Hand zu fest hielt. Oft fühlt sich die zweite Begehung leichter an, obwohl du müder bist.',
      instructions:
        'Schätze nach der ersten Begehung oben deine Anstrengung von 1 bis 10 ein. Sag, wo du am meisten Kraft verloren hast, und hör dir an, was von unten zu sehen war.\n\nKlettere nach drei Minuten noch einmal und ändere genau an dieser Stelle eine Sache. Deine Zahl sollte um mindestens eins sinken. Pausiere dann vier Minuten und nimm die nächste Route. Bleib immer unter 7, sonst wird aus der Einheit eine andere.',
    },
    route_arc: {
      title: 'Lange leichte Blöcke',
      summary: 'Drei Blöcke von etwa zehn Minuten am Seil: hinauf, hinunter und wieder hinauf ohne Halt.',
      grade: 'Mindestens fünf Grade unter deinem Maximum',
      purpose:
        'Arbeiten Muskeln lange und leicht, verbessert sich ihre Versorgung mit Blut und Sauerstoff. Darauf baut jedes härtere Ausdauertraining auf, und es hilft dir, dich an Rastpunkten mitten in der Route zu erholen. Die Wirkung kommt aus Dauer und Geduld; was dich keuchen lässt, gehört auf einen anderen Tag.',
      instructions:
        'Nutze ein Toprope oder einen Sicherungsautomaten, an dem du abklettern kannst. Klettere eine sehr leichte Route hinauf, an beliebigen Griffen zurück und kehr um, bevor du den Boden erreichst.\n\nWechselt euch nach zehn Minuten ab; die zehn Minuten Sichern sind deine Pause. Halte in den Unterarmen eine leichte, stetige Wärme. Beginnst du, dich festzuklammern, nimm größere Griffe. Wem langweilig wird, der übt Eindrehen oder Übersetzen.',
    },
    route_mileage: {
      title: 'Zehn Routen',
      summary: 'Sammle möglichst viele gute Meter: zehn verschiedene Routen, jede einmal.',
      grade: 'Drei bis fünf Grade unter deinem Maximum',
      purpose:
        'Zehn Routen sind in einer normalen Halle 150 Meter und mehr. So viel Abwechslung lässt Lesen, Klippen und Rasten von selbst laufen, und der Körper lernt, sich über einen langen Tag zu erholen. Eine bessere Vorbereitung auf einen Kletterurlaub, in dem du von früh bis spät am Fels sein willst, gibt es kaum.',
      instructions:
        'Klettert abwechselnd, Route für Route, und geht an der Wand entlang, statt auszusuchen. Beginnt mit der leichtesten und hebt euch die schönste für die Mitte auf.\n\nDrei Minuten zwischen den Routen reichen auf diesem Niveau. Iss nach der fünften eine Kleinigkeit. Bleiben die Unterarme zwischen zwei Routen fest, geh einen Grad zurück. Setz die Füße ab der achten besonders sorgfältig, denn müde wird man nachlässig; prüft den Knoten jedes einzelne Mal.',
    },
    route_recovery: {
      title: 'Ruhiger Tag am Seil',
      summary: 'Sechs sanfte Routen für den Tag zwischen zwei harten oder für einen entspannten Abend mit Freunden.',
      grade: 'Mindestens vier Grade unter deinem Maximum',
      purpose:
        'Leichtes Klettern bewegt steife Schultern durch ihren ganzen Umfang und versorgt müde Unterarme mit frischem Blut. Es hält auch die Freude wach in Wochen, die sonst aus Zielen bestehen. Als Erholung wirkt es nur, wenn du wirklich locker bleibst; eine harte Route mehr, und morgen beginnst du mit weniger.',
      instructions:
        'Nimm lieber Toprope und freundliche Wandneigungen. Klettere in langen, langsamen Bewegungen, streck dich in jeden Zug hinein und halte ab und zu an einem guten Griff, um dich umzusehen.\n\nDrei Minuten Pause, ein Plausch beim Sichern, dann die nächste Route. Tut etwas weh, das heute Morgen noch nicht wehtat, mach Schluss. Schlaf und Essen tun mehr für deine Erholung als Route fünf und sechs.',
    },
    combo_fingers_boulders: {
      title: 'Finger, dann Boulder',
      summary: 'Vier kräftige Hänge, solange du frisch bist, danach fünf schwere Boulder, die sie nutzen.',
      grade: 'Ein Grad unter deinem Maximum',
      purpose:
        'Fingerkraft entwickelt sich am besten mit ausgeruhten Fingern, deshalb kommt das Hangboard zuerst. Vier Hänge sind so wenig, dass Kraft für die Wand bleibt, wo du sie gleich in Bewegung umsetzt. Beides in einer Einheit bedeutet außerdem mehr Tage, an denen sich deine Sehnen ganz erholen.',
      instructions:
        'Wärm dich mit den fünf gestützten Hängen und ein paar leichten Bouldern auf. Häng dann viermal 10 Sekunden mit offener Hand an einer 20-mm-Leiste und pausiere jedes Mal drei Minuten. Am Ende eines Hangs solltest du noch drei Sekunden länger können.\n\nWeiter geht es mit fünf Bouldern an kleinen bis mittleren Griffen, je drei Versuche und drei Minuten dazwischen. Verzichte heute auf voll aufgestellte Finger. Jeder Schmerz im Finger beendet die Einheit.',
    },
    combo_limit_pull: {
      title: 'Harte Boulder und Klimmzüge',
      summary: 'Erst vier Boulder am Limit, dann wenige, aber schwere Klimmzüge und Halteübungen.',
      grade: 'Dein Maximum',
      purpose:
        'Schwere Boulder brauchen einen frischen Kopf und frische Finger, darum stehen sie am Anfang. Danach können deine Arme noch an etwas arbeiten, das weniger Genauigkeit verlangt: reine Zugkraft. Sie macht weite Züge und blockierte Positionen möglich, und an der Stange lässt sie sich genau dosieren.',
      instructions:
        'Arbeite an vier Bouldern mit je bis zu vier Versuchen. Pausiere drei Minuten zwischen Versuchen und vier zwischen Bouldern. Heb dir einen Rest Kraft auf, die Stange kommt noch.\n\nMach drei Sätze zu vier Klimmzügen mit Zusatzgewicht, so schwer, dass ein fünfter gerade noch ginge. Halte dich danach dreimal 10 Sekunden mit gebeugten Armen. Lass dich langsam ab und hör auf, wenn die Ellbogen schmerzen.',
    },
    combo_repeaters_circuits: {
      title: 'Repeaters und Zirkel',
      summary: 'Ermüde die Unterarme am Hangboard vor und klettere damit drei lange Zirkel.',
      grade: 'Zirkel vier Grade unter deinem Boulder-Maximum',
      purpose:
        'Sieben Sekunden hängen und drei Sekunden Pause ahmen den Rhythmus nach, in dem Hände in einer Route zupacken und loslassen. Mit so vorbereiteten Unterarmen fühlen sich auch leichte Zirkel an wie das letzte Drittel einer langen Seillänge. Du trainierst das Festhalten unter Ermüdung, ohne vorher eine Stunde klettern zu müssen.',
      instructions:
        'Wärm dich auf und mach dann drei Sätze mit sechs Hängen von 7 Sekunden, 3 Sekunden dazwischen und drei Minuten zwischen den Sätzen. Entlaste dich mit einem Fuß oder Band, damit auch der letzte Hang jedes Satzes gelingt.\n\nKlettere nach ein paar Minuten drei Zirkel mit etwa 25 Zügen, je zweimal, mit drei Minuten Pause und fünf vor einem neuen Zirkel. Große Griffe sind in Ordnung. Plane danach einen leichten Tag ein.',
    },
    combo_routes_core: {
      title: 'Routen und Rumpf',
      summary: 'Sechs gleichmäßige Routen und zum Schluss drei Übungen, die deine Füße an steilen Wänden halten.',
      grade: 'Drei Grade unter deinem Maximum',
      purpose:
        'Kletterausdauer und ein kräftiger Rumpf ergänzen sich: Je länger du an der Wand bist, desto eher gibt der Bauch nach, und die Füße rutschen. Nach den Routen ist der Rumpf warm, aber nicht verbraucht, ein guter Moment, um ihn zu kräftigen. Wer ihn müde trainiert, kann sich später länger auf ihn verlassen.',
      instructions:
        'Klettere sechs verschiedene Routen je einmal mit drei Minuten dazwischen. Halte einen gleichmäßigen Rhythmus und komm jedes Mal mit dem Gefühl an, dass noch ein paar Meter gingen.\n\nDann folgen drei Sätze mit acht Beinheben im Hang, dreimal 30 Sekunden Hollow Hold und zweimal 30 Sekunden Seitstütz pro Seite. Drück beim Hollow Hold den unteren Rücken in den Boden; hebt er ab, beuge die Knie.',
    },
    combo_arc_antagonist: {
      title: 'Leicht klettern, kräftig drücken',
      summary: 'Schultern vorbereiten, zwei lange leichte Blöcke klettern und trainieren, was sonst zu kurz kommt.',
      grade: 'So leicht, dass die Arme nie dick werden',
      purpose:
        'Beim Klettern ziehst du tausende Male im Monat und drückst fast nie. Liegestütze und Schulterdrücken bringen Brust, Trizeps und vordere Schulter wieder ins Gleichgewicht, was viele als aufrechtere Haltung spüren. Das sanfte Klettern davor baut Ausdauer auf und lässt genug Kraft für saubere Sätze.',
      instructions:
        'Nimm dir acht Minuten für Schulterkreisen, Übungen mit dem Band und kontrolliertes Armheben. Klettere dann etwa zehn Minuten ohne Pause an großen Griffen, ruh dich zehn Minuten aus und wiederhole es einmal.\n\nZum Schluss drei Sätze mit 12 Liegestützen und drei Sätze mit 10-mal Schulterdrücken mit Kurzhanteln, je 90 Sekunden Pause. Wähle ein Gewicht, mit dem noch zwei Wiederholungen gingen. Zieh vor jedem Drücken die Schulterblätter nach unten.',
    },
    combo_routes_boulders: {
      title: 'Von der Matte ans Seil',
      summary: 'Eine halbe Stunde Bouldern für die Kraft und dann drei harte Routen, die sie brauchen.',
      grade: 'Routen ein bis zwei Grade unter deinem Maximum',
      purpose:
        'Beim Bouldern lernst du schwere Züge ohne langen Zustieg kennen; am Seil musst du sie dann mit höherem Puls wiederfinden. Dieser Wechsel schließt die Lücke zwischen der Kraft auf der Matte und den Ergebnissen in Routen. Und er nutzt eine Halle gut aus, die beides bietet.',
      instructions:
        'Bouldere nach dem Aufwärmen 30 Minuten auf hohem, aber nicht maximalem Niveau. Bevorzuge Boulder, die den schweren Stellen deiner Routen ähneln, und hör auf, solange du dich noch stark fühlst.\n\nMach zehn Minuten Pause, bevor du dich einbindest. Klettere drei Routen je zweimal, mit vier Minuten zwischen den Versuchen und fünf vor der nächsten Route. Klettere die schweren Züge schnell und die leichten langsam.',
    },
    climber_pull_strength: {
      title: 'Zugkraft aufbauen',
      summary: 'Schulterblätter, schwere Klimmzüge und blockierte Arme: Kraft für weite, steile Züge.',
      grade: 'Schwer, mit einer oder zwei Wiederholungen Reserve',
      purpose:
        'In steilem Gelände ziehst du dich oft an einem Arm hoch, während der andere schon weitergreift. Wenige Wiederholungen mit Zusatzgewicht trainieren diese Kraft, ohne viel Masse aufzubauen, und das Halten oben überträgt sich direkt auf die Wand. Die erste Übung weckt die Muskeln, die die Schulter stabilisieren.',
      instructions:
        'Beginne mit zwei Sätzen zu acht Schulterblatt-Klimmzügen: Die Arme bleiben gestreckt, nur die Schulterblätter bewegen sich. Dann vier Sätze mit vier Klimmzügen mit Zusatzgewicht und drei Minuten Pause. Ohne Zusatzgewicht zählen sie genauso.\n\nHalte dich dreimal 10 Sekunden mit gebeugten Armen und schließ mit drei Sätzen zu acht Beinheben im Hang ab. Wechsle die Griffbreite von Woche zu Woche. Schmerzende Ellbogen brauchen weniger Gewicht, nicht mehr Aufwärmen.',
    },
    climber_finger_lifts: {
      title: 'Fingerheben',
      summary: 'Heb ein Gewicht mit den Fingerspitzen vom Boden: Fingerkraft, die du fein dosieren kannst.',
      grade: 'Fest, mit drei Sekunden Reserve',
      purpose:
        'Ein Griffblock oder eine kleine Leiste am Band belastet eine Hand nach der anderen, während du mit den Füßen am Boden stehst. Du kannst mit wenigen Kilogramm beginnen und einzeln steigern, die Schultern werden geschont, und du siehst sofort, ob links und rechts sich unterscheiden. Das eignet sich auch, um dich an Fingertraining zu gewöhnen.',
      instructions:
        'Wärm dich mit fünf gestützten Hängen von 5 Sekunden auf. Stell dich dann über das Gewicht, greif die Leiste mit halb gebeugten Fingern und streck die Beine, bis es schwebt.\n\nHalte es 10 Sekunden, setz es sanft ab und pausiere zwei Minuten, insgesamt sechsmal und mit beiden Händen. Der Arm bleibt lang, das Handgelenk gerade. Zum Schluss zwei Sätze mit acht Schulterblatt-Klimmzügen. Erhöhe das Gewicht erst, wenn sich alle sechs gleich anfühlten.',
    },
    climber_core: {
      title: 'Rumpf für Kletternde',
      summary: 'Vier Übungen für einen Rumpf, der Hände und Füße auch im Dach verbindet.',
      grade: 'Fordernd, aber nie mit durchhängendem Rücken',
      purpose:
        'Sit-ups helfen an der Wand wenig, denn beim Klettern muss der Rumpf fest bleiben, während sich Arme und Beine bewegen. Genau das trainieren diese Übungen: gegen das Hohlkreuz, gegen das Verdrehen und mit langen Hebeln. Du merkst es, wenn ein Fuß, der sonst abrutschte, stehen bleibt.',
      instructions:
        'Halte die Hollow-Position dreimal 30 Sekunden und mach dann drei Sätze mit acht Beinheben im Hang ohne Schwung. Pausiere 60 bis 90 Sekunden.\n\nEs folgen drei Sätze mit achtmal Ausrollen mit dem Bauchroller, auf den Knien und nur so weit, wie der Rücken gerade bleibt. Seitstütz rundet ab, zweimal 30 Sekunden pro Seite. Lässt die Haltung nach, verkürze den Hebel oder die Zeit.',
    },
    climber_antagonist: {
      title: 'Drücken als Ausgleich',
      summary: 'Schulterpflege und Druckübungen für alle, die vor allem ziehen.',
      grade: 'Mittel, mit drei Wiederholungen Reserve',
      purpose:
        'Viel Klettern kräftigt die Muskeln, die die Schulter nach vorn und innen ziehen. Bleiben ihre Gegenspieler zurück, sitzt das Gelenk schlechter, und Züge über Kopf werden unangenehm. Face Pulls und Reverse Flys kräftigen die hintere Schulter, Liegestütze und Schulterdrücken die drückende Seite.',
      instructions:
        'Beginne mit acht Minuten Schultervorbereitung, langsam und durch den ganzen Bewegungsumfang. Dann drei Sätze mit 12 Liegestützen und drei Sätze mit 10-mal Schulterdrücken, je 90 Sekunden Pause.\n\nEs folgen Face Pulls mit drei Sätzen zu 15 und Reverse Flys mit zwei Sätzen zu 12. Leichte Gewichte sind hier richtig: Du sollst die Muskeln zwischen den Schulterblättern spüren, nicht den Nacken. Ein- bis zweimal pro Woche genügt, auch an einem leichten Tag.',
    },
    climber_legs_mobility: {
      title: 'Beine und Beweglichkeit',
      summary: 'Kräftige Beine in tiefen Positionen und offene Hüften für hohe Tritte und weites Spreizen.',
      grade: 'Mittel, mit Dehnung, aber ohne Schmerz',
      purpose:
        'Ein hoher Tritt nützt nur, wenn dein Fuß hinaufkommt und du dich von dort hochdrücken kannst. Dafür brauchst du Beweglichkeit und Kraft im selben Winkel. Tiefe Kniebeugen trainieren beides zusammen, und das Dehnen danach nutzt die warmen Muskeln. Jeder Zentimeter in der Hüfte bringt dein Gewicht näher an die Wand.',
      instructions:
        'Mach drei Sätze mit acht Cossack Squats: Sink zu einer Seite, lass das andere Bein gestreckt und halte dich bei Bedarf fest. Dann drei Sätze mit acht Bulgarian Split Squats pro Bein.\n\nDehne dich 12 Minuten: Hüftbeuger, Innenseite der Oberschenkel, Po und Waden. Halte jede Position 30 bis 60 Sekunden und atme ruhig. Geh bis dahin, wo es zieht, nie weiter. Regelmäßigkeit zählt mehr als Tiefe.',
    },
    climber_gym_circuit: {
      title: 'Ganzkörperzirkel',
      summary: 'Rudern, drücken, schwingen, halten: drei flotte Runden für die Fitness abseits der Wand.',
      grade: 'Flott, aber mit sauberen Wiederholungen',
      purpose:
        'Die vier Übungen fordern abwechselnd andere Muskeln. Während eine Gruppe sich erholt, arbeitet die nächste, und dein Puls bleibt oben. In einer guten halben Stunde trainierst du Kraft und Ausdauer zusammen. Die Finger haben dabei Pause, deshalb passt der Zirkel gut in Wochen, in denen sie eine brauchen.',
      instructions:
        'Richte vorher Ringe, etwas freien Platz und eine Kettlebell her. Eine Runde besteht aus 12-mal Rudern an den Ringen, 12 Liegestützen, 15 Kettlebell-Swings und 30 Sekunden Hollow Hold.\n\nGeh nach 45 Sekunden zur nächsten Übung und mach drei Runden. Wähle den Winkel an den Ringen so, dass auch der letzte Zug sauber ist. Beim Swing arbeitet die Hüfte, der Rücken bleibt gerade. Lass lieber eine Wiederholung weg, als zu schummeln.',
    },
    climber_aerobic: {
      title: 'Eine halbe Stunde Rudern',
      summary: 'Gleichmäßiges Rudern für Herz und Kreislauf und Dehnen, solange du noch warm bist.',
      grade: 'So locker, dass du dich unterhalten kannst',
      purpose:
        'Ein trainiertes Herz versorgt auch die Unterarme besser und verkürzt die Zeit, die du zwischen zwei Versuchen brauchst. Bei langen Zustiegen und Mehrseillängen entscheidet es, wie viel fürs Klettern übrig bleibt. Rudern schont die Gelenke und ermüdet die Finger kaum, wenn du den Griff locker hältst.',
      instructions:
        'Rudere 30 Minuten in einem Tempo, bei dem du in ganzen Sätzen sprechen kannst. Drück aus den Beinen, lehn dich leicht zurück und zieh den Griff zu den unteren Rippen; nach vorn geht es ruhig.\n\nDehne dich danach 10 Minuten: Brust, hintere Schulter, Unterarme und Hüfte. Hast du kein Rudergerät, fahr Rad oder geh zügig bergauf. Die Einheit passt auch auf den Tag nach hartem Klettern.',
    },
  },
}
