/*
 * Supplies the German text for four-week training programmes in climbing, bouldering, running,
 * cycling and strength. It combines three kinds of text: shared labels and weekly advice at the
 * top level, one object per programme, and the single sessions under `workouts`. Each programme
 * object has the same six keys, from `title` to `time`, and each workout has `title` and
 * `guidance`. Programme keys share the top level with labels such as `recovery` and `week`, so a
 * new programme must not reuse one of those names. `boulder_projects` exists both as a programme
 * and as a workout, and the two are told apart only by their path.
 */
import type { MessageTree } from '../messageTree'

/**
 * Week keys count from 0 while the text counts from 1: `strengthWeek_2` describes what `squat_day`
 * calls week 3. These texts must agree on the numbers. Sets of three plus two repetitions give the
 * "fünf zu fünf" of week 3, and one set fewer gives the four sets of three in week 4.
 * `cyclingWeek_1` and `cyclingWeek_2` add five minutes each, which takes the longest ride from 30
 * to 40 or from 60 to 70. In `run_walk`, six rounds of 45 + 90 seconds make 13.5 minutes, and ten
 * minutes of walking bring that near the stated 25.
 */
export const climbingPlans: MessageTree = {
  accessories:
    'Mach die Kraftübungen nach dem Klettern und hör bei jedem Satz auf, solange noch zwei saubere Wiederholungen gingen.',
  authorship:
    'Diese Programme hat Zorvel Health auf Grundlage der folgenden Quellen zusammengestellt. Hol dir bei Krankheit oder Verletzung vor dem Start persönlichen Rat.',
  calendarSummary: '{count} Einheiten · {first} bis {last}',
  cyclingRecovery:
    'Lass zwischen den Fahrten einen Tag ohne hartes Training. Sind die Beine noch schwer, fahr kürzer oder ruh dich aus.',
  cyclingWeek_0: 'Finde ein Tempo, das du noch viel länger halten könntest.',
  cyclingWeek_1: 'Nur die längste Fahrt wird fünf Minuten länger.',
  cyclingWeek_2: 'Noch einmal fünf Minuten für die längste Fahrt, die anderen bleiben gleich.',
  cyclingWeek_3: 'Alle Fahrten sind kürzer und locker, damit dein Körper nachkommt.',
  guidance: 'So geht’s',
  inside: 'Was drinsteckt',
  intro: 'Vierwochenprogramme mit festen Einheiten, die du auf deine Tage legst.',
  intro_bouldering: 'Vier Wochen Bouldern mit einer klaren Aufgabe für jeden Hallenbesuch.',
  intro_climbing: 'Vier Wochen am Seil: von ruhigen Klettermetern bis zum Verbinden deines Projekts.',
  intro_cycling: 'Drei Fahrten pro Woche, aus denen langsam mehr Ausdauer wird.',
  intro_running: 'Laufen und etwas Krafttraining, so kombiniert, dass Beine und Sehnen mitkommen.',
  intro_strength:
    'Wähle nach Geräten und Tagen. Die Gewichte ergeben sich aus deiner ersten Woche, nicht aus einer Tabelle.',
  projectWeek_2:
    'Die Kletterzeit bleibt gleich, nutze sie für bessere Versuche. Die Kraftübungen bekommen zwei Wiederholungen mehr pro Satz.',
  recovery:
    'Lass mindestens einen Tag zwischen den Einheiten. Hör bei Schmerzen in Fingern, Ellbogen oder Schultern auf und klettere erst wieder, wenn sie abgeklungen sind.',
  reviewHint:
    'Nach den vier Wochen blickst du zurück und entscheidest, ob du den Block wiederholst oder einen anderen wählst.',
  runningRecovery:
    'Lass einen Tag zwischen den Läufen. Hör auf und geh nach Hause, wenn Schmerzen deinen Laufstil verändern.',
  runningWeek_0: 'Lauf so langsam, dass du reden kannst, und lerne die Kraftübungen kennen.',
  runningWeek_1: 'Noch einmal dieselben Einheiten. Sie sollten sich etwas leichter anfühlen.',
  runningWeek_2: 'Der Lauf bleibt gleich, die Kraftübungen bekommen zwei Wiederholungen mehr pro Satz.',
  runningWeek_3: 'Ein kürzerer Lauf und je ein Satz der Kraftübungen.',
  schedule: 'Programm einplanen',
  sources: 'Quellen',
  startOnOrAfter: 'Start ab',
  strengthRecovery:
    'Muskeln brauchen etwa zwei Tage, bis sie wieder hart arbeiten. Brich eine Übung ab, die schmerzt, und wähle eine schmerzfreie.',
  strengthWeek_0: 'Finde Gewichte, mit denen am Ende des Satzes noch zwei oder drei Wiederholungen möglich wären.',
  strengthWeek_1: 'Behalte die Gewichte aus Woche 1 und lass jede Wiederholung gleich aussehen.',
  strengthWeek_2: 'Zwei Wiederholungen mehr pro Satz mit demselben Gewicht.',
  strengthWeek_3: 'Ein Satz weniger pro Übung, meist also zwei statt drei. Das Gewicht bleibt.',
  supporting: 'Neben dem Klettern',
  supportingHint: 'Kurzes Training für die Tage, an denen du nicht an die Wand kommst.',
  techniqueWeek_2:
    'Die Kletterzeit bleibt gleich, probiere die Aufgaben in etwas schwereren Bouldern oder Routen. Die Kraftübungen bekommen zwei Wiederholungen mehr pro Satz.',
  warmup: 'Wärm dich zehn Minuten auf: Schultern, Hüften und Finger lockern, dann ein paar sehr leichte Züge klettern.',
  warmupHangs: 'Wärm zuerst Schultern und Finger auf und mach dann die zwei kurzen Hänge vor der Einheit.',
  warmupStrength: 'Beweg dich fünf Minuten und mach dann einen leichten Satz der ersten Übung.',
  week: 'Woche {number}',
  week_0: 'Lern die Einheiten kennen und bleib deutlich unter deinem Limit.',
  week_1: 'Noch einmal dasselbe, mit ruhigerem Atem und leiseren Füßen.',
  week_2: 'Fünf Minuten mehr an der Wand und bei den ergänzenden Übungen zwei Wiederholungen mehr pro Satz.',
  week_3: 'Eine leichte Woche: gut die Hälfte der Kletterzeit und je ein Satz der ergänzenden Übungen.',
  advanced_strength: {
    title: 'Schwere Dreier',
    summary: 'Etwa 60 Minuten · Langhantel, Rack und Klimmzugstange',
    purpose: 'Steigere mit fünf Sätzen zu je drei Wiederholungen deine Kraft in Kniebeuge, Bankdrücken und Kreuzheben.',
    suitable: 'Für alle, die die drei Übungen beherrschen und ihre Gewichte kennen.',
    equipment: 'Du brauchst eine Langhantel, ein Rack mit Sicherheitsablage, eine Bank und eine Klimmzugstange.',
    time: 'Etwa 60 Minuten pro Einheit, mit 3 Minuten Pause zwischen den schweren Sätzen und 75 Sekunden zwischen den übrigen.',
  },
  barbell_strength: {
    title: 'Fünfer mit der Langhantel',
    summary: 'Etwa 45 Minuten · Langhantel, Rack und Klimmzugstange',
    purpose: 'Sechs große Übungen in Fünfersätzen machen den ganzen Körper stärker.',
    suitable: 'Für Menschen mit etwas Langhantelerfahrung, die schwerer trainieren möchten.',
    equipment: 'Du brauchst eine Langhantel, ein Rack, eine Bank und eine Klimmzugstange.',
    time: 'Etwa 45 Minuten pro Einheit. Mach zwischen den Sätzen zweieinhalb Minuten Pause.',
  },
  boulder_projects: {
    title: 'Boulderprojekte',
    summary: 'Etwa 75 Minuten · Boulderhalle und Klimmzugstange',
    purpose: 'Arbeite Zug für Zug an schweren Bouldern und wiederhole danach, was du schon kannst.',
    suitable: 'Für alle, die regelmäßig bouldern und ein Projekt im Kopf haben.',
    equipment: 'Eine Wand mit Bouldern nahe an deinem Limit und eine Stange zum Hängen.',
    time: 'Etwa 75 Minuten pro Einheit. Pausiere vor jedem ernsten Versuch mehrere Minuten, zwischen Kraftsätzen 90 Sekunden.',
  },
  boulder_route_practice: {
    title: 'Projekte und Ausdauer',
    summary: 'Etwa 75 Minuten · Boulder- und Kletterwand',
    purpose: 'Ein Tag für schwere Züge, einer für längeres Klettern ohne dicke Arme.',
    suitable: 'Für alle, die an beiden Wänden zu Hause sind.',
    equipment: 'Eine Halle mit Boulder- und Seilbereich und jemand zum Sichern.',
    time: 'Etwa 75 Minuten am Bouldertag und 60 am Routentag, mit 90 Sekunden Pause zwischen Kraftsätzen.',
  },
  boulder_technique: {
    title: 'Bessere Bouldertechnik',
    summary: 'Etwa 50 Minuten · Boulderhalle und Klimmzugstange',
    purpose: 'Übe Gleichgewicht und Zugfolgen in leichtem Gelände, bis sie in schwereren Bouldern von selbst kommen.',
    suitable: 'Für den Anfang, wenn dir eher Technik als Kraft fehlt.',
    equipment: 'Eine Wand mit vielen leichten Bouldern und eine Stange für die Schulterübung.',
    time: 'Etwa 50 Minuten pro Einheit. Pausiere, bis dein Atem ruhig ist, und zwischen Kraftsätzen 90 Sekunden.',
  },
  bouldering: {
    title: 'Einstieg ins Bouldern',
    summary: 'Etwa 60 Minuten · Boulderhalle und Klimmzugstange',
    purpose: 'Sammle an vielen Bouldern Bewegungserfahrung und gewöhne dich Schritt für Schritt an die Belastung.',
    suitable: 'Für die ersten Monate an der Wand.',
    equipment: 'Eine Boulderhalle und Kletterschuhe. Eine Klimmzugstange gibt es dort meist auch.',
    time: 'Etwa 60 Minuten pro Einheit. Pausiere ein bis zwei Minuten zwischen Bouldern und 90 Sekunden zwischen Kraftsätzen.',
  },
  cycling_consistency: {
    title: 'Regelmäßig Rad fahren',
    summary: '20 bis 40 Minuten · Fahrrad',
    purpose: 'Mach drei kurze Fahrten pro Woche zur Gewohnheit, bevor es länger oder härter wird.',
    suitable: 'Für den Einstieg und für die Rückkehr aufs Rad nach einer Pause.',
    equipment: 'Jedes verkehrssichere Fahrrad oder ein Rollentrainer genügt.',
    time: 'Fahrten von 20, 25 und 30 Minuten, die längste wächst auf 40. Pausen innerhalb der Fahrt gibt es nicht.',
  },
  cycling_endurance: {
    title: 'Ausdauer auf dem Rad',
    summary: '40 bis 70 Minuten · Fahrrad',
    purpose: 'Eine lange, eine lockere und eine Fahrt mit zwei zügigen Blöcken heben das Tempo, das du halten kannst.',
    suitable: 'Für alle, die dreimal pro Woche 45 Minuten bequem fahren.',
    equipment: 'Ein passendes Fahrrad und eine Strecke mit wenigen Ampeln.',
    time: 'Fahrten von 40, 45 und 60 Minuten, die längste wächst auf 70. Zwischen den zwei zügigen Blöcken fährst du 3 Minuten locker.',
  },
  dumbbell_strength: {
    title: 'Muskeln mit Kurzhanteln',
    summary: 'Etwa 40 Minuten · Kurzhanteln, Bank und Box',
    purpose: 'Baue am ganzen Körper Muskeln auf, ganz ohne Maschinen.',
    suitable: 'Für den Einstieg mit ein paar Kurzhanteln zu Hause oder im Studio.',
    equipment: 'Kurzhanteln in mehreren Gewichten, eine verstellbare Bank und eine stabile Box.',
    time: 'Etwa 40 Minuten pro Einheit bei 75 Sekunden Pause zwischen den Sätzen.',
  },
  express_strength: {
    title: 'Kraft in 20 Minuten',
    summary: 'Etwa 20 Minuten · Kurzhanteln',
    purpose: 'Drei Übungen pro Einheit trainieren Beine, Drücken und Ziehen, wenn die Zeit knapp ist.',
    suitable: 'Für volle Tage und alle, die das Training sonst ausfallen ließen.',
    equipment: 'Ein Paar Kurzhanteln.',
    time: 'Etwa 20 Minuten pro Einheit mit kurzen Pausen von 45 Sekunden.',
  },
  five_day_split: {
    title: 'Fünf-Tage-Split',
    summary: 'Etwa 50 Minuten · Komplett ausgestattetes Studio',
    purpose: 'Verteile viel Muskelarbeit auf vier oder fünf Tage, damit jeder einzelne überschaubar bleibt.',
    suitable: 'Für Fortgeschrittene, die für so viel Training genug schlafen und essen.',
    equipment: 'Ein Studio mit Langhantel, Rack, Kurzhanteln, Kabelzug, Latzug und Beinmaschinen.',
    time: 'Etwa 50 Minuten pro Einheit, mit 2 Minuten Pause bei der ersten Übung und danach 75 Sekunden.',
  },
  glutes_legs: {
    title: 'Po und Beine',
    summary: 'Etwa 40 Minuten · Langhantel, Kurzhanteln und Maschinen',
    purpose: 'Zwei Tage für Hüften und Oberschenkel, dazwischen einer für den Oberkörper.',
    suitable: 'Für den Einstieg, wenn du den Unterkörper formen und kräftigen möchtest.',
    equipment: 'Langhantel, Bank, Kurzhanteln, Rückenstreckerbank, Beinbeuger, Latzug und Kabelzug.',
    time: 'Etwa 40 Minuten pro Einheit. Pausiere bei der ersten Beinübung 2 Minuten, sonst 75 Sekunden.',
  },
  gym_foundation: {
    title: 'Die ersten Wochen im Studio',
    summary: 'Etwa 40 Minuten · Maschinen und Kurzhanteln',
    purpose: 'Lerne acht Grundübungen kennen, die alle großen Muskelgruppen abdecken.',
    suitable: 'Für den Start im Studio oder die Rückkehr nach langer Zeit.',
    equipment: 'Beinpresse, Latzug, Beinbeuger, Kurzhanteln und eine Bank.',
    time: 'Etwa 40 Minuten pro Einheit mit 90 Sekunden Pause zwischen den Sätzen.',
  },
  home: {
    title: 'Kletterkraft für zu Hause',
    summary: 'Etwa 25 Minuten · Hangboard, Ringe und Klimmzugstange',
    purpose:
      'Leichte Hänge halten die Finger an Belastung gewöhnt, die Übungen gleichen aus, was beim Klettern zu kurz kommt.',
    suitable: 'Für alle mit mindestens einem Jahr regelmäßigem Klettern und schmerzfreien Fingern.',
    equipment:
      'Ein Hangboard, das du mit den Füßen am Boden oder auf einem Stuhl erreichst, Ringe und eine Klimmzugstange.',
    time: 'Etwa 25 Minuten pro Einheit, mit 2 Minuten Pause zwischen den Hängen und 90 Sekunden zwischen Kraftsätzen.',
  },
  home_strength: {
    title: 'Kraft ohne Geräte',
    summary: 'Etwa 30 Minuten · Keine Geräte',
    purpose: 'Dein eigenes Körpergewicht reicht, um Beine, Brust, Schultern und Rumpf zu kräftigen.',
    suitable: 'Für den Einstieg, für Reisen und fürs Wohnzimmer.',
    equipment: 'Nur etwas Platz auf dem Boden und für eine Übung ein Stuhl.',
    time: 'Etwa 30 Minuten pro Einheit mit einer Minute Pause zwischen den Sätzen.',
  },
  hybrid_strength: {
    title: 'Kraft trifft Ausdauer',
    summary: 'Etwa 40 Minuten · Kurzhanteln, Rudergerät und Air Bike',
    purpose: 'Drei Kraftübungen und zehn gleichmäßige Minuten am Gerät in einer Einheit.',
    suitable: 'Für Trainingserfahrene, die beides wollen, ohne die Trainingstage zu verdoppeln.',
    equipment: 'Kurzhanteln, ein Rudergerät und ein Air Bike.',
    time: 'Etwa 40 Minuten pro Einheit. Pausiere 75 Sekunden zwischen Sätzen und komm vor dem letzten Teil wieder zu Atem.',
  },
  kettlebell_strength: {
    title: 'Grundlagen mit der Kettlebell',
    summary: 'Etwa 35 Minuten · Kettlebell',
    purpose: 'Swings, Kniebeugen und Rudern mit einem Gewicht trainieren Kraft und Ausdauer zugleich.',
    suitable: 'Für den Einstieg mit gesundem Rücken. Lass dir den Swing einmal zeigen.',
    equipment: 'Eine Kettlebell und Platz zum Schwingen.',
    time: 'Etwa 35 Minuten pro Einheit mit 75 Sekunden Pause nach jedem Satz.',
  },
  machine_strength: {
    title: 'Alles an Maschinen',
    summary: 'Etwa 40 Minuten · Maschinen und Kabelzug',
    purpose: 'Geführte Bewegungen lassen dich hart arbeiten, ohne dass du das Gewicht ausbalancieren musst.',
    suitable: 'Für den Einstieg, wenn du dich an Maschinen sicherer fühlst als mit freien Gewichten.',
    equipment: 'Beinpresse, Hackenschmidt-Maschine, Multipresse, Latzug, Kabelzug, Beinbeuger und Beinstrecker.',
    time: 'Etwa 40 Minuten pro Einheit. In 75 Sekunden Pause kannst du das nächste Gewicht einstellen.',
  },
  mountain_legs: {
    title: 'Beine für die Berge',
    summary: 'Etwa 40 Minuten · Kurzhanteln und Box',
    purpose: 'Komm höher hinauf und mit ruhigeren Knien hinunter: Step-ups, Ausfallschritte und Waden.',
    suitable: 'Für Wanderungen, Skitouren und Bergläufe, am besten vor der Saison.',
    equipment: 'Ein Paar Kurzhanteln und eine Box oder Stufe in Kniehöhe.',
    time: 'Etwa 40 Minuten pro Einheit mit 90 Sekunden zwischen den Sätzen.',
  },
  pull_up_progress: {
    title: 'Auf dem Weg zum nächsten Klimmzug',
    summary: 'Etwa 40 Minuten · Klimmzugstange, Band und Bank',
    purpose: 'Wenige Wiederholungen mit langen Pausen bringen dich dem ersten Klimmzug näher, oder dem nächsten.',
    suitable: 'Für alle, die 20 Sekunden an der Stange hängen können. Das Band nimmt dir so viel Gewicht ab wie nötig.',
    equipment: 'Eine Klimmzugstange, ein Widerstandsband und eine Bank.',
    time: 'Etwa 40 Minuten pro Einheit. Pausiere 2 Minuten zwischen Zugsätzen und eine Minute zwischen den übrigen.',
  },
  push_pull_legs: {
    title: 'Drücken, Ziehen, Beine',
    summary: 'Etwa 50 Minuten · Komplett ausgestattetes Studio',
    purpose: 'Jeder Tag gehört Muskeln, die zusammenarbeiten. Sie haben viel zu tun und danach viel Ruhe.',
    suitable: 'Für Trainingserfahrene mit drei Tagen pro Woche.',
    equipment: 'Langhantel, Rack, Bank, Kurzhanteln, Latzug, Kabelzug, Beinbeuger und Beinstrecker.',
    time: 'Etwa 50 Minuten pro Einheit: 2 Minuten Pause bei der Hauptübung, 75 Sekunden bei den anderen.',
  },
  route_projects: {
    title: 'Routenprojekte',
    summary: 'Etwa 75 Minuten · Kletterwand und Klimmzugstange',
    purpose: 'Zerlege eine schwere Route, löse ihre Abschnitte und setze sie wieder zusammen.',
    suitable: 'Für Fortgeschrittene im Vorstieg mit einer Route im Blick.',
    equipment: 'Eine Kletterwand, Vorstiegsausrüstung und jemand mit Geduld am anderen Ende des Seils.',
    time: 'Etwa 75 Minuten pro Einheit. Pausiere vor einem ernsten Rotpunktversuch mindestens zehn Minuten, zwischen Kraftsätzen 90 Sekunden.',
  },
  route_technique: {
    title: 'Bessere Routentechnik',
    summary: 'Etwa 60 Minuten · Kletterwand und Klimmzugstange',
    purpose: 'Genaue Füße und ein gutes Tempo sparen Kraft für die letzten Meter.',
    suitable: 'Für alle, die oben ankommen, aber mit müden Unterarmen.',
    equipment: 'Eine Kletterwand mit leichten Routen und jemand zum Sichern.',
    time: 'Etwa 60 Minuten pro Einheit. Wechselt euch nach jeder Route ab; Kraftsätze haben 90 Sekunden Pause.',
  },
  routes: {
    title: 'Einstieg ins Routenklettern',
    summary: 'Etwa 60 Minuten · Kletterwand und Klimmzugstange',
    purpose: 'Viele leichte Meter am Seil bringen Ruhe, Routine und Ausdauer.',
    suitable: 'Für das erste Kletterjahr, sobald du sicher sichern kannst.',
    equipment: 'Eine Kletterwand, Gurt, Sicherungsgerät und jemand, der mitkommt.',
    time: 'Etwa 60 Minuten pro Einheit. Beim Sichern ruhst du dich aus, zwischen Kraftsätzen 90 Sekunden.',
  },
  run_walk_strength: {
    title: 'Laufen, Gehen und Kraft',
    summary: '15 bis 25 Minuten · Laufschuhe',
    purpose: 'Kurze Läufe mit Gehpausen und eine Krafteinheit bereiten dich auf das Laufen ohne Pause vor.',
    suitable: 'Für den Einstieg, wenn du eine halbe Stunde zügig gehen kannst.',
    equipment: 'Laufschuhe. Für die Krafteinheit brauchst du sonst nichts.',
    time: 'Etwa 25 Minuten für den Lauf und 15 für die Kraft, mit 90 Sekunden zwischen den Sätzen.',
  },
  running_strength: {
    title: 'Lockeres Laufen und Kraft',
    summary: '15 bis 20 Minuten · Laufschuhe',
    purpose: 'Ein lockerer Lauf hält dich in Schwung, drei Übungen stabilisieren Hüfte, Füße und Rumpf.',
    suitable: 'Für alle, die 20 Minuten am Stück laufen.',
    equipment: 'Laufschuhe und eine Matte oder ein weicher Boden.',
    time: '20 Minuten Laufen und etwa 15 Minuten Kraft. Pausiere 90 Sekunden zwischen den Sätzen.',
  },
  strength_balance: {
    title: 'Kraft und Gleichgewicht',
    summary: 'Etwa 25 Minuten · Kurzhanteln und Box',
    purpose: 'Kräftige Beine und ein sicherer Stand erleichtern Treppen, Tragen und den Alltag.',
    suitable: 'Für alle, die sanft beginnen möchten, auch in späteren Jahren.',
    equipment: 'Leichte Kurzhanteln, eine niedrige Box oder Stufe und eine Wand in Reichweite.',
    time: 'Etwa 25 Minuten pro Einheit mit einer Minute zwischen den Sätzen, gern auch mehr.',
  },
  upper_lower: {
    title: 'Oberkörper und Unterkörper',
    summary: 'Etwa 50 Minuten · Komplett ausgestattetes Studio',
    purpose: 'Trainiere jede Körperhälfte etwa zweimal pro Woche, was dem Muskelaufbau gut bekommt.',
    suitable: 'Für alle mit einigen Monaten Training und drei oder vier Tagen pro Woche.',
    equipment: 'Langhantel, Rack, Bank, Kurzhanteln, Klimmzugstange, Latzug, Kabelzug, Beinbeuger und Beinstrecker.',
    time: 'Etwa 50 Minuten pro Einheit. Die erste Übung hat 2 Minuten Pause, die anderen 75 Sekunden.',
  },
  wall_skills: {
    title: 'Können für beide Wände',
    summary: 'Etwa 60 Minuten · Boulder- und Kletterwand',
    purpose: 'Lerne Gleichgewicht in Bodennähe und nimm es mit gutem Tempo ans Seil mit.',
    suitable: 'Für den Einstieg, wenn du gern boulderst und Routen kletterst.',
    equipment: 'Eine Halle mit beiden Bereichen und jemand fürs Seil.',
    time: 'Etwa 50 Minuten Bouldern am einen und 60 am Seil am anderen Tag, mit 90 Sekunden zwischen Kraftsätzen.',
  },
  workouts: {
    balance: {
      title: 'Gleichgewicht und Körperposition',
      guidance:
        'Klettere leichte Boulder langsam und halte vor jedem Weitergreifen zwei Sekunden inne. Danach Ausfallschritte rückwärts und Liegestütze.',
    },
    balance_a: {
      title: 'Sichere Beine',
      guidance:
        'Goblet Squat, Step-up, Liegestütz und Kurzhantelrudern. Beweg dich langsam und mach die Liegestütze an der Wand, wenn der Boden zu schwer ist.',
    },
    balance_b: {
      title: 'Sicherer Stand',
      guidance:
        'Split Squat, Wadenheben, Schulterdrücken und Bird Dog. Lass eine Hand nahe an der Wand, sobald du auf einem Bein stehst.',
    },
    barbell_deadlift: {
      title: 'Kreuzheben und Schulterdrücken',
      guidance:
        'Kreuzheben, Schulterdrücken und Klimmzug. Spann den Rumpf vor jedem Heben an und setz die Stange kontrolliert ab.',
    },
    barbell_squat: {
      title: 'Kniebeuge und Bankdrücken',
      guidance:
        'Kniebeuge, Bankdrücken und Langhantelrudern. Stell zuerst die Sicherheitsablage ein und beende den Satz, wenn die Stange deutlich langsamer wird.',
    },
    bench_day: {
      title: 'Bankdrücktag',
      guidance:
        'Fünf Sätze zu drei im Bankdrücken, in Woche\u00a03 fünf zu fünf und in Woche\u00a04 vier zu drei, danach Klimmzüge und enges Bankdrücken. Nimm in Woche\u00a03 beim Bankdrücken etwa ein Zehntel weniger Gewicht; nur bei den anderen Übungen bleibt es gleich. Nutze die Sicherheitsablage oder lass dir helfen.',
    },
    bodyweight_legs: {
      title: 'Schultern und einbeinige Übungen',
      guidance:
        'Pike-Liegestütz, Bulgarian Split Squat mit dem hinteren Fuß auf einem Stuhl, seitlicher Ausfallschritt und einbeiniges Beckenheben. Mach auf beiden Seiten gleich viele.',
    },
    bodyweight_push: {
      title: 'Liegestütze und Hüfte',
      guidance:
        'Liegestütz, Ausfallschritt rückwärts, einbeiniges Beckenheben und Bird Dog. Sind Liegestütze zu schwer, stütz die Hände auf eine Tischkante.',
    },
    boulder_projects: {
      title: 'Am Projekt arbeiten',
      guidance:
        'Wähle einen oder zwei Boulder an deinem Limit und löse sie Zug für Zug. Erhol dich zwischen Versuchen ganz, hör auf, wenn du schwächer wirst, und schließ mit Beinheben im Hang ab.',
    },
    boulder_repeats: {
      title: 'Wiederholen und verfeinern',
      guidance:
        'Klettere Boulder, die du schon geschafft hast, und such jedes Mal einen leichteren Weg. Zum Schluss folgen Liegestütze.',
    },
    boulder_sequences: {
      title: 'Lesen und merken',
      guidance:
        'Plane vom Boden aus jede Hand und jeden Fuß und klettere genau das. Zum Abschluss Schulterblatt-Klimmzüge: mit gestreckten Armen hängen und nur die Schulterblätter nach unten ziehen.',
    },
    boulders: {
      title: 'Viele leichte Boulder',
      guidance:
        'Klettere eine bunte Runde aus Bouldern, die in wenigen Versuchen gelingen. Danach Klimmzüge, bei Bedarf mit Band.',
    },
    building_ride: {
      title: 'Wachsende Fahrt',
      guidance:
        'Roll fünf Minuten ein, fahr gleichmäßig und lass die letzten fünf Minuten locker ausklingen. Diese Fahrt wird länger.',
    },
    calisthenics_a: {
      title: 'Klimmzüge im Untergriff und Liegestütze',
      guidance:
        'Schulterblatt-Klimmzug, Klimmzug im Untergriff, Liegestütz und Bankdips. Nimm ein Band, mit dem alle fünf Klimmzüge ohne Schwung gelingen.',
    },
    calisthenics_b: {
      title: 'Klimmzüge und Dips',
      guidance:
        'Klimmzug, Pike-Liegestütz, Beinheben im Hang und Dips. Lass dich langsam ab, auch der Weg nach unten macht stark.',
    },
    comfortable_ride: {
      title: 'Gemütliche Fahrt',
      guidance: 'Fahr so, dass du unterwegs eine Geschichte erzählen könntest. Schalte an Steigungen früh herunter.',
    },
    conditioning: {
      title: 'Ausgleich für Kletternde',
      guidance:
        'Rudern an den Ringen, Liegestütz, Beinheben im Hang und Ausfallschritt rückwärts. Drücken und Beinarbeit gleichen aus, was die Wand selten verlangt.',
    },
    deadlift_day: {
      title: 'Kreuzhebetag',
      guidance:
        'Fünf Sätze zu drei im Kreuzheben, in Woche\u00a03 fünf zu fünf und in Woche\u00a04 vier zu drei, danach Schulterdrücken und Langhantelrudern. Nimm in Woche\u00a03 beim Kreuzheben etwa ein Zehntel weniger Gewicht; nur bei den anderen Übungen bleibt es gleich. Beginne jede Wiederholung aus dem Stillstand mit festem Rücken.',
    },
    dumbbell_a: {
      title: 'Kurzhanteln A',
      guidance:
        'Goblet Squat, Bankdrücken mit Kurzhanteln, Kurzhantelrudern und rumänisches Kreuzheben. Nimm dir für den Weg nach unten zwei Sekunden.',
    },
    dumbbell_b: {
      title: 'Kurzhanteln B',
      guidance:
        'Bulgarian Split Squat, Schulterdrücken, Reverse Fly, Step-up und Curls auf der Schrägbank. Nimm für den Reverse Fly leichtere Gewichte.',
    },
    easy_ride: {
      title: 'Lockere Fahrt',
      guidance: 'Bleib in einem leichten Gang und lass dich überholen. Die Fahrt darf sich fast zu leicht anfühlen.',
    },
    easy_run: {
      title: 'Lockerer Lauf',
      guidance:
        'Lauf in einem Tempo, bei dem du in ganzen Sätzen reden kannst. Geh einen Moment, wenn du außer Atem kommst.',
    },
    endurance: {
      title: 'Länger klettern',
      guidance:
        'Wähle Routen deutlich unter deinem Limit und klettere sie mit kurzen Pausen nacheinander. Liegestütze runden den Tag ab.',
    },
    express_a: {
      title: 'Express A',
      guidance:
        'Goblet Squat, Liegestütz und Kurzhantelrudern. Leg die Hanteln vorher bereit, dann reichen die kurzen Pausen.',
    },
    express_b: {
      title: 'Express B',
      guidance:
        'Rumänisches Kreuzheben, Schulterdrücken und Ausfallschritt rückwärts. Führ die Hanteln beim Vorbeugen nah an den Beinen.',
    },
    footwork: {
      title: 'Leise Füße',
      guidance:
        'Setz jeden Fuß nur einmal, lautlos und ohne Nachbessern. Danach folgen Liegestütze und Beinheben im Hang.',
    },
    glutes_a: {
      title: 'Po A',
      guidance:
        'Hip Thrust, rumänisches Kreuzheben, Bulgarian Split Squat und Beinbeuger. Halte den Hip Thrust oben eine Sekunde.',
    },
    glutes_b: {
      title: 'Po B',
      guidance:
        'Goblet Squat, Step-up, Rückenstrecker und seitlicher Ausfallschritt. Drück dich beim Step-up nur mit dem oberen Bein hoch.',
    },
    glutes_upper: {
      title: 'Oberkörpertag',
      guidance: 'Bankdrücken mit Kurzhanteln, Latzug, Rudern am Kabelzug und Seitheben. Deine Beine haben heute Pause.',
    },
    gym_dumbbells: {
      title: 'Kurzhanteln und Beinbeuger',
      guidance:
        'Goblet Squat, Schulterdrücken, Kurzhantelrudern und Beinbeuger. Beginne leichter, als du denkst, und sieh dir im Spiegel zu.',
    },
    gym_machines: {
      title: 'Maschinen und Bank',
      guidance:
        'Beinpresse, Kurzhantel-Bankdrücken, Latzug und rumänisches Kreuzheben mit Kurzhanteln. Notier dir die Sitzeinstellungen fürs nächste Mal.',
    },
    hangs: {
      title: 'Leichte Hänge',
      guidance:
        'Lass die Füße am Boden oder auf einem Stuhl und die Hänge leicht. Danach Liegestütze und Schulterblatt-Klimmzüge.',
    },
    hybrid_a: {
      title: 'Kraft und Rudern',
      guidance:
        'Goblet Squat, Liegestütz und Kurzhantelrudern, dann zehn Minuten am Rudergerät. Drück zuerst mit den Beinen und zieh zuletzt mit den Armen.',
    },
    hybrid_b: {
      title: 'Kraft und Air Bike',
      guidance:
        'Rumänisches Kreuzheben, Schulterdrücken und Ausfallschritte im Gehen, dann zehn Minuten auf dem Air Bike. Finde einen Rhythmus, den du bis zum Ende hältst.',
    },
    kettlebell_a: {
      title: 'Kettlebell A',
      guidance:
        'Swing, Goblet Squat, einarmiges Rudern und Liegestütz. Der Schwung kommt aus der Hüfte, die Arme führen nur.',
    },
    kettlebell_b: {
      title: 'Kettlebell B',
      guidance:
        'Swing, Ausfallschritt rückwärts, einarmiges Rudern und Pike-Liegestütz. Halte die Kettlebell beim Ausfallschritt nah an der Brust.',
    },
    legs: {
      title: 'Beine',
      guidance:
        'Kniebeuge, rumänisches Kreuzheben, Beinbeuger, Beinstrecker und Wadenheben. Heb dir bei der Kniebeuge etwas Kraft für die vier Übungen danach auf.',
    },
    long_ride: {
      title: 'Lange Fahrt',
      guidance:
        'Fahr vom Anfang bis zum Ende gleichmäßig und trink, bevor du Durst hast. Nimm etwas zu essen mit, sobald es über eine Stunde dauert.',
    },
    lower_a: {
      title: 'Unterkörper A',
      guidance:
        'Kniebeuge, rumänisches Kreuzheben, Beinbeuger und Wadenheben. Geh nur so tief, wie dein Rücken gerade bleibt.',
    },
    lower_b: {
      title: 'Unterkörper B',
      guidance:
        'Kreuzheben, Bulgarian Split Squat, Beinstrecker und Beinheben im Hang. Beginne den Split Squat mit dem schwächeren Bein.',
    },
    machines_a: {
      title: 'Maschinen A',
      guidance:
        'Beinpresse, Bankdrücken an der Multipresse, Latzug, Beinbeuger und Trizepsdrücken. Drück die Knie an der Beinpresse nicht ganz durch.',
    },
    machines_b: {
      title: 'Maschinen B',
      guidance:
        'Hackenschmidt-Kniebeuge, Rudern am Kabelzug, Fliegende, Beinstrecker und Face Pull. Lass den Gewichtsblock lautlos herunter.',
    },
    mileage: {
      title: 'Meter am Seil',
      guidance:
        'Klettere mehrere leichte Routen und schüttle an guten Griffen aus. Zum Abschluss Schulterblatt-Klimmzüge.',
    },
    mountain_a: {
      title: 'Bergauf',
      guidance:
        'Goblet Squat, Step-up, Ausfallschritte im Gehen und Wadenheben. Steig auf, ohne dich mit dem unteren Fuß abzustoßen.',
    },
    mountain_b: {
      title: 'Bergab',
      guidance:
        'Bulgarian Split Squat, seitlicher Ausfallschritt, einbeiniges Beckenheben und Bird Dog. Lass dich drei Sekunden lang ab, genau das verlangt der Abstieg.',
    },
    pull: {
      title: 'Ziehen',
      guidance:
        'Langhantelrudern, Latzug, Rudern am Kabelzug, Face Pull und Bizepscurls. Beginne jeden Zug, indem du die Schulterblätter zusammenziehst.',
    },
    push: {
      title: 'Drücken',
      guidance:
        'Bankdrücken, Schulterdrücken, Fliegende, Seitheben und Trizepsdrücken. Nimm beim Seitheben lieber weniger Gewicht als Schwung.',
    },
    route_footwork: {
      title: 'Füße in Routen',
      guidance: 'Schau jeden Tritt an, bis dein Fuß darauf steht. Nach dem Klettern kommen Ausfallschritte rückwärts.',
    },
    route_links: {
      title: 'Abschnitte verbinden',
      guidance:
        'Steig knapp unter der schweren Stelle ein und klettere sie durch, jedes Mal ein Stück tiefer beginnend. Am Ende Liegestütze.',
    },
    route_pacing: {
      title: 'Tempo und Rast',
      guidance:
        'Klettere zügig zwischen guten Griffen und raste dort, bis dein Atem ruhig ist. Danach Schulterblatt-Klimmzüge.',
    },
    route_sections: {
      title: 'Abschnitte lösen',
      guidance:
        'Klettere dein Projekt von Haken zu Haken und probiere für jeden schweren Zug mindestens zwei Lösungen. Danach Beinheben im Hang.',
    },
    run_walk: {
      title: 'Laufen und gehen',
      guidance: 'Lauf 45 Sekunden und geh 90, insgesamt sechsmal. Geh am Anfang und am Ende fünf Minuten.',
    },
    runner_strength: {
      title: 'Kraft fürs Laufen',
      guidance: 'Ausfallschritt rückwärts, Liegestütz und Bird Dog. Halte das Becken gerade, so wie beim Laufen.',
    },
    short_ride: {
      title: 'Kurze Fahrt',
      guidance:
        'Zwanzig Minuten zählen. Fahr direkt vor der Haustür los, dann gibt es keinen Grund, es zu verschieben.',
    },
    squat_day: {
      title: 'Kniebeugetag',
      guidance:
        'Fünf Sätze zu drei in der Kniebeuge, in Woche\u00a03 fünf zu fünf und in Woche\u00a04 vier zu drei, danach rumänisches Kreuzheben und Beinheben im Hang. Nimm in Woche\u00a03 bei der Kniebeuge etwa ein Zehntel weniger Gewicht; nur bei den anderen Übungen bleibt es gleich. Stell die Sicherheitsablage knapp unter deinen tiefsten Punkt.',
    },
    tempo_ride: {
      title: 'Zwei zügige Blöcke',
      guidance:
        'Fahr nach zehn lockeren Minuten sechs zügig, drei locker und noch einmal sechs zügig. Ein paar Worte solltest du dabei noch sprechen können.',
    },
    upper_a: {
      title: 'Oberkörper A',
      guidance:
        'Bankdrücken, Langhantelrudern, Schulterdrücken, Latzug und Bizepscurls. Drück und zieh mit gleicher Sorgfalt.',
    },
    upper_b: {
      title: 'Oberkörper B',
      guidance:
        'Schulterdrücken, Klimmzug, Bankdrücken mit Kurzhanteln, Rudern am Kabelzug und Trizepsdrücken. Spann beim Schulterdrücken den Po an, das schont den unteren Rücken.',
    },
  },
}
