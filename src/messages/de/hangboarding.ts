/*
 * Holds the German texts for hangboard training, from short interface labels to full routine
 * instructions and weekly programme notes. Flat keys come first, then nested groups. families,
 * familyDescriptions and trainingGoals share one set of lowercase keys, while guidance uses its
 * own capitalised set, so a key from one does not fit the other. Routines carry a title, purpose,
 * about and instructions, and many add guidance of their own with some or all of the fields
 * effort, load, next and suitable. Programmes describe their progression week by week.
 */
import type { MessageTree } from '../messageTree'

/**
 * Prefixes such as decision_, recovery_ and status_ group one text per state. Names in braces must
 * stay as spelled, and " | " splits singular from plural in sessionCount and sessionHangs. Week
 * keys count from zero but prose counts from one: in strength, week_3 says "Woche 2" and means
 * week_1, the earlier week with four hangs. Prose also repeats timings, so a changed dose needs
 * new text: capacity_short is 6 × (10 + 20) = 180 seconds, its "drei Minuten". In instructions,
 * \n\n separates paragraphs.
 */
export const hangboarding: MessageTree = {
  actualHangs: 'Hänge: {count} · {seconds} s',
  addedWeight: 'Zusatzgewicht',
  addedWeightKg: 'Zusatzgewicht (kg)',
  applyReview: 'Auswertung übernehmen',
  assistance: 'Unterstützung',
  assistanceKg: 'Unterstützung (kg)',
  assistedHangs: 'Gestützte Hänge',
  betweenSets: 'zwischen Sätzen',
  boards: 'Boards',
  changeEdges: 'Andere Leisten wählen',
  changeRoutine: 'Routine wechseln',
  choose: 'Auswählen',
  comparableHangs: 'Vergleichbare Einheiten',
  comparisonScope: 'Gleiche Griffe, Last und Zeiten. Zeigt die Ausführung, keinen Kraftwert.',
  completedSessions: 'Erledigte Einheiten: {count}',
  customSession: 'Eigene Einheit',
  date: 'Datum',
  decision_advance: 'Weiter mit den Zeiten der nächsten Woche. Lass die Last unverändert.',
  decision_changedSetup: 'Griffe oder Last haben sich zwischen den Hängen geändert. Prüfe sie, bevor du weiter planst.',
  decision_complete: 'Programm geschafft. Blick zurück, bevor du das nächste wählst.',
  decision_ease: 'Dieselbe Woche mit weniger Hängen, bis du dich erholt fühlst.',
  decision_pause: 'Programm pausieren. Lass die Beschwerden abklingen, bevor du wieder hängst.',
  decision_pending: 'Zuerst die Erholung beurteilen.',
  decision_repeat:
    'Diese Woche wiederholen. Mach für den nächsten Schritt beide Einheiten vollständig und bewerte sie.',
  decision_restore: 'Dieselbe Woche noch einmal mit allen Hängen. Lass die Last unverändert.',
  details: 'Details',
  discomfort: 'Fingerbeschwerden',
  discomfort_no: 'Keine Fingerbeschwerden',
  discomfort_yes: 'Fingerbeschwerden',
  discomfortStep:
    'Lass die Beschwerden abklingen, bevor du wieder hängst, und lass die bis dahin geplanten Einheiten am Board aus.',
  duration: 'Dauer',
  editSession: 'Einheit anpassen',
  effort: 'Anstrengung',
  effort_easy: 'Leicht',
  effort_hard: 'Schwer',
  effort_right: 'Genau richtig',
  endConfirm: 'Programm beenden und zukünftige Einheiten entfernen? Aufgezeichnete Einheiten bleiben im Verlauf.',
  endProgramme: 'Programm beenden',
  experience: 'Erfahrung',
  filters: 'Filter',
  guidanceTitle: 'Passt das zu mir?',
  hangSetup: 'Griffe und Last',
  hangingTime: '{seconds} s Hängezeit',
  hangsUnknown: 'Hänge nicht vollständig erfasst',
  history: 'Verlauf',
  invalidSettings: 'Prüfe Zeiten und Griffe. Eine Einheit kann bis zu 200 Hänge enthalten und vier Stunden dauern.',
  library: 'Bibliothek',
  libraryIntro: 'Einheiten für jedes Niveau, von gestützten bis zu schweren Hängen.',
  light: 'leicht',
  load: 'Last',
  loadFailed: 'Deine Hangboarddaten konnten nicht geladen werden. Versuche es erneut.',
  moveUp: 'Nach oben',
  myBoards: 'Meine Boards',
  name: 'Name',
  next: 'Nächster Schritt',
  nextHangs: 'Last für die nächsten Hänge',
  nextSessions: 'Nächste Einheiten',
  no: 'Nein',
  noBoards: 'Noch kein Board. Suche deines und füge es hinzu.',
  noHistory: 'Noch keine Hangboardeinheiten erfasst',
  noMatch: 'Diese Leisten lassen sich auf {board} nicht verwenden. Wähle andere Leisten oder ein anderes Board.',
  noRoutines: 'Keine Einheit passt. Ändere die Suche oder die Filter.',
  noSessions: 'Keine Einheiten geplant',
  noSessionsYet: 'Nach der ersten erscheinen hier deine Einheiten.',
  openSession: 'Einheit öffnen',
  programmeEnded: 'Programm beendet',
  programmeLength: '{weeks} Wochen · 2 Einheiten pro Woche',
  programmeSaved: 'Programm gespeichert und Einheiten geplant',
  programmesLabel: 'Programme',
  progress: 'Fortschritt im Programm',
  recovery: 'Wie hast du dich erholt?',
  recovery_discomfort: 'Mit Beschwerden',
  recovery_ready: 'Gut',
  recovery_tired: 'Noch müde',
  regular: 'Regelmäßiges Hangboardtraining',
  remove: 'Entfernen',
  removeBoard: '{board} entfernen',
  rest: 'Pause',
  retrySave: 'Die Änderung ist noch nicht bestätigt. Erneut versuchen prüft und beendet denselben Speichervorgang.',
  returning: 'Einstieg oder Wiedereinstieg',
  reviewWeek: 'Woche auswerten',
  routineSaved: 'Einheit gespeichert',
  routinesLabel: 'Einheiten',
  saveRoutine: 'Als eigene Einheit speichern',
  saved: 'Gespeichert',
  schedule: 'Einheiten planen',
  searchBoards: 'Boards suchen',
  searchRoutines: 'Einheiten suchen',
  secondSession: 'Zweite Einheit',
  sessionCount: '{count} Einheit | {count} Einheiten',
  sessionDose: '{sets} × {repetitions} × {seconds} s',
  sessionHangs: '{count} Hang à {seconds} s | {count} Hänge à {seconds} s',
  sessionPlanned: 'Einheit in deinen Plan aufgenommen',
  sessions: 'Erfasst',
  short: 'Unter 10 Minuten',
  source: 'Trainingsanleitung zu dieser Einheit',
  spacing: 'Lass mindestens einen Tag zwischen den Einheiten.',
  startProgramme: 'Programm starten',
  status_active: 'läuft',
  status_complete: 'abgeschlossen',
  status_paused: 'pausiert',
  suitable: 'Geeignet für',
  time: 'Uhrzeit',
  timing: 'Zeiten',
  title: 'Hangboarding',
  totalDuration: '{time} insgesamt',
  train: 'Trainieren',
  unassignedWeight: '{weight}, Art der Last nicht angegeben',
  unscheduled: 'Noch ohne Termin',
  useRoutine: 'Diese Einheit nutzen',
  useSetup: 'Diese Einstellungen wieder nutzen',
  viewProgramme: 'Programm ansehen',
  warmup: 'Aufwärmen',
  weekNumber: 'Woche {number}',
  weeks: 'Wochen',
  yes: 'Ja',
  families: {
    assessment: 'Standortbestimmung',
    capacity: 'Ausdauer',
    grips: 'Griffarten üben',
    maintenance: 'Erhalten',
    repeaters: 'Repeaters',
    return: 'Einstieg',
    strength: 'Maximalkraft',
    warmup: 'Aufwärmen',
  },
  familyDescriptions: {
    assessment: 'Dieselbe Ausführung wiederholen und vergleichen.',
    capacity: 'Gleichmäßige Intervalle mit wenig Anstrengung.',
    grips: 'Kontrolle in einer anderen Handhaltung.',
    maintenance: 'Weniger Umfang neben deinem Klettern.',
    repeaters: 'Kurze Pausen innerhalb jedes Satzes.',
    return: 'Gestützte Hänge nach einer Pause.',
    strength: 'Einzelne Hänge mit voller Erholung.',
    warmup: 'Vorbereitung auf die eigentlichen Hänge.',
  },
  trainingGoals: {
    assessment: 'Herausfinden, wo du stehst',
    capacity: 'Länger locker festhalten',
    grips: 'In einer anderen Griffart sicher werden',
    maintenance: 'Fingerkraft mit wenig Aufwand erhalten',
    repeaters: 'Immer wieder fest zugreifen',
    return: 'Finger an Belastung gewöhnen',
    strength: 'Kleinere Leisten oder mehr Gewicht halten',
    warmup: 'Mit warmen Fingern ins Training gehen',
  },
  guidance: {
    Assessment: {
      effort: 'Fordernd, aber beende jeden Hang kontrolliert.',
      load: 'Nimm dieselbe Leiste und Last wie beim letzten Mal, sonst sagt der Vergleich wenig.',
      next: 'Wiederhole sie nach vier bis sechs Trainingswochen.',
      suitable: 'Alle, die ausgewachsen sind, regelmäßig am Hangboard trainieren und sich ausgeruht fühlen.',
    },
    Endurance: {
      effort: 'Die Unterarme dürfen gegen Ende brennen, die Finger nie schmerzen.',
      load: 'Verringere die Last, bis auch der letzte Hang jedes Satzes gelingt.',
      next: 'Steigere die Last erst, wenn zweimal alle Hänge gelungen sind.',
      suitable: 'Alle, die ausgewachsen sind und bei denen die Ausdauer vor der Kraft nachlässt.',
    },
    Return: {
      effort: 'Leicht. Du könntest mindestens doppelt so lange halten.',
      load: 'Lass die Füße am Boden oder auf einem Stuhl und gib ihnen so viel Gewicht, wie du willst.',
      next: 'Nimm etwas Gewicht von den Füßen, sobald sich zwei Einheiten leicht anfühlten.',
      suitable: 'Alle, die neu am Board sind oder nach einer Pause zurückkommen.',
    },
    Strength: {
      effort: 'Schwer, mit etwa drei Sekunden Reserve am Ende jedes Hangs.',
      load: 'Wähle Leiste oder Gewicht so, dass alle Hänge die volle Zeit dauern.',
      next: 'Ein bis zwei Kilogramm mehr, wenn sich der letzte Hang wie der erste anfühlt.',
      suitable: 'Alle, die ausgewachsen sind, seit mindestens zwei Jahren klettern und gesunde Finger haben.',
    },
    Warm_up: {
      effort: 'Vom Anfang bis zum Ende angenehm.',
      load: 'Beginne mit großen Leisten und viel Unterstützung und nimm dann etwas davon weg.',
      next: 'Geh zu deiner Einheit über, solange die Finger warm sind.',
      suitable: 'Alle, die gleich hängen oder klettern wollen.',
    },
  },
  routines: {
    baseline: {
      title: 'Wiederholbarer Ausgangswert',
      purpose: 'Eine Vergleichseinheit mit gemessener Last.',
      about:
        'Vier Hänge von 10 Sekunden unter festen Bedingungen zeigen, ob dein Training wirkt. Das einzelne Ergebnis zählt weniger als der Vergleich mit derselben Einheit einige Wochen später.',
      instructions:
        'Nimm einen Tag, an dem du dich frisch fühlst, und wärm dich auf wie immer. Notiere Board, Leiste und Last, denn nächstes Mal brauchst du genau dieselben.\n\nHäng viermal 10 Sekunden mit drei Minuten Pause. Lass die Last gleich, auch wenn sie sich leicht anfühlt. Endet ein Hang früher, erfasse die Zeit, die du wirklich geschafft hast.',
    },
    baseline_repeaters: {
      title: 'Repeaters-Ausgangswert',
      purpose: 'Einen festen Satz erfassen und später wiederholen.',
      about:
        'Ein einziger Satz mit sechs Hängen verrät, wie lange dein Griff bei kurzen Pausen hält. Weil er wenig Zeit und Kraft kostet, passt er vor eine gewöhnliche Einheit.',
      instructions:
        'Wärm dich gründlich auf und wähle eine Last, bei der der sechste Hang knapp, aber möglich ist. Ändere sie für künftige Vergleiche nicht mehr.\n\nHäng 7 Sekunden, pausiere 3, insgesamt sechsmal. Der Satz ist vorbei, wenn sich die Hand öffnet oder die Schultern absinken. Trag ein, wie lange der letzte Hang gedauert hat.',
      guidance: {
        effort: 'Die ersten drei Hänge fallen leicht, die letzten zwei brauchen Konzentration.',
        next: 'Vergleiche nach einem Block Repeaters, nicht von Woche zu Woche.',
      },
    },
    capacity_long: {
      title: 'Verlängerte Intervalle',
      purpose: 'Ein längerer Block mit geringer Anstrengung.',
      about:
        'Fünfzehn sanfte Hänge lassen den Unterarm sieben Minuten arbeiten, ohne ihn zu überlasten. Über Wochen verbessert das seine Durchblutung und hilft dir, dich an Rastpunkten zu erholen.',
      instructions:
        'Stell dich auf den Boden oder einen Stuhl, sodass die Arme nur einen Teil deines Gewichts tragen. Häng 10 Sekunden und lass 20 Sekunden los.\n\nMach das fünfzehnmal am Stück. Schüttle in den Pausen locker aus und atme ruhig. Prüfe ab dem zehnten Hang, ob die Unterarme weich bleiben; werden sie hart, gib den Füßen mehr Gewicht.',
      guidance: {
        effort: 'Nie über 4 von 10, auch nicht am Schluss.',
        load: 'Beginne mit weniger Last als bei den kürzeren Intervallen.',
        next: 'Bleib bei fünfzehn Hängen und steigere nach drei guten Einheiten etwas die Last.',
      },
    },
    capacity_short: {
      title: 'Leichte Intervalle',
      purpose: 'Kurze Ausdauerarbeit mit Unterstützung.',
      about:
        'Sechs gestützte Hänge mit langen Pausen gewöhnen die Unterarme an regelmäßige Arbeit. Das dauert drei Minuten und ermüdet kaum, passt also nach dem Klettern oder an einen leichten Tag.',
      instructions:
        'Wähle eine bequeme Leiste und stell beide Füße auf. Nimm die Last in der ersten Sekunde langsam auf.\n\nHäng 10 Sekunden, pausiere 20 und wiederhole das, bis es sechs Hänge sind. Halte die Schultern unten und die Ellbogen leicht gebeugt. Danach solltest du Lust auf sechs weitere haben.',
      guidance: {
        effort: 'Leicht: Die Unterarme werden warm, mehr nicht.',
        next: 'Geh zu zehn Intervallen über, wenn sich sechs nicht mehr wie Training anfühlen.',
        suitable: 'Den Einstieg in Ausdauer am Board und müde Tage.',
      },
    },
    deload: {
      title: 'Leichte Woche',
      purpose: 'Eine kurze Einheit mit mehr Unterstützung.',
      about:
        'Sehnen passen sich in den Wochen an, in denen du weniger tust. Drei kurze Hänge halten die Bewegung vertraut, während die Finger das Training der letzten Zeit aufholen.',
      instructions:
        'Nimm eine größere Leiste als sonst oder lass die Füße deutlich mehr tragen. Häng dreimal 5 Sekunden mit zwei Minuten dazwischen.\n\nAchte in den Pausen darauf, wie sich Finger, Ellbogen und Schultern anfühlen. Widersteh dem Wunsch, dich zu testen, weil du frisch bist; genau diese Frische sammelst du für die nächste Woche.',
      guidance: {
        effort: 'So leicht, dass es sich kaum zu lohnen scheint. Es lohnt sich.',
        next: 'Kehr nächste Woche mit der bisherigen Last zu deiner üblichen Einheit zurück.',
        suitable: 'Jede dritte bis fünfte Woche und die Zeit nach sehr harten Klettertagen.',
      },
    },
    density: {
      title: 'Stetige Intervalle · 10 / 20',
      purpose: 'Zehn gleichmäßige Intervalle mit wenig Anstrengung.',
      about:
        'Zehn Sekunden Belastung und zwanzig Sekunden Pause versorgen die Muskeln durchgehend mit Sauerstoff. So sammelst du viel Hängezeit ohne das Brennen, das Tage an Erholung kostet.',
      instructions:
        'Stell die Unterstützung so ein, dass sich der erste Hang fast zu leicht anfühlt. Greif mit offener Hand und lass den Daumen ruhen.\n\nFolge dem Timer zehn Intervalle lang. Prüfe in jedem dritten deine Haltung: langer Nacken, aktive Schultern, ruhige Füße. Werden die letzten zwei zum Kampf, notiere dir für das nächste Mal mehr Unterstützung.',
      guidance: {
        effort: 'Gleichmäßig um 4 von 10, vom ersten bis zum letzten Hang.',
        load: 'Etwa ein Drittel dessen, was du 10 Sekunden halten kannst, genügt.',
      },
    },
    easy: {
      title: 'Leichte Hänge',
      purpose: 'Vier leichte Hänge mit Unterstützung.',
      about:
        'Regelmäßige sanfte Belastung bereitet Sehnen auf härteres Klettern vor. Vier Hänge sind schnell gemacht, und weil die Füße helfen, bestimmst du in jeder Sekunde, wie viel die Finger tragen.',
      instructions:
        'Stell dich mit gebeugten Knien unter das Board und greif mit vier Fingern eine 20-mm-Leiste. Sink langsam tiefer, bis du einen deutlichen, aber angenehmen Zug spürst.\n\nHalte das 8 Sekunden und steh dann wieder auf, statt plötzlich loszulassen. Pausiere zwei Minuten. Nach vier Hängen bist du fertig; lass bis zur nächsten Einheit einen Tag Pause.',
    },
    first_hangs: {
      title: 'Erste gestützte Hänge',
      purpose: 'Üben, die Last sanft aufzunehmen.',
      about:
        'Bevor du Kraft trainierst, sollten Hände und Schultern lernen, wie man ein Board greift. Drei Hänge von 5 Sekunden genügen, um eine sichere Haltung zu finden, ohne müde zu werden.',
      instructions:
        'Wähle die größte Leiste. Zieh die Schulterblätter leicht nach unten und hinten, bevor die Finger Gewicht tragen, und lass die Füße am Boden.\n\nSenk dich über zwei Sekunden ab, halte still und komm wieder hoch. Mach das dreimal mit 90 Sekunden Pause. Achte auf die vordersten Fingergelenke: Sie bleiben leicht gebeugt und knicken nicht durch.',
      guidance: {
        effort: 'Kaum spürbar. Es geht um Haltung, nicht um Kraft.',
        next: 'Geh nach zwei oder drei Einheiten zu drei Hängen von 8 Sekunden über.',
      },
    },
    grip_crimp: {
      title: 'Gestützter Half Crimp',
      purpose: 'Die Position mit den Füßen am Boden üben.',
      about:
        'Beim Half Crimp (Finger halb aufgestellt) sind die mittleren Gelenke etwa im rechten Winkel gebeugt. So hältst du kleine Leisten gut, belastest die Finger aber anders als mit offener Hand. Darum lohnt sich eigenes Üben.',
      instructions:
        'Leg die Finger auf die Leiste, beuge sie, bis die mittleren Gelenke einen rechten Winkel bilden, und lass den Daumen weg. Erst jetzt geben die Füße etwas Gewicht ab.\n\nHalte den Winkel 7 Sekunden. Öffnen sich die Finger, war die Last zu hoch: Geh zurück zu mehr Unterstützung. Vier Hänge mit 90 Sekunden dazwischen genügen, beide Hände sehen gleich aus.',
      guidance: {
        effort: 'Mittel. Der Fingerwinkel entscheidet, wann ein Hang vorbei ist.',
        load: 'Nimm deutlich mehr Unterstützung als mit offener Hand.',
        next: 'Verringere die Unterstützung, wenn alle vier Hänge den Winkel halten.',
        suitable: 'Alle, die sicher hängen und kleine Leisten bisher meiden.',
      },
    },
    grip_three: {
      title: 'Gestützte Drei-Finger-Hänge',
      purpose: 'Die offene Hand mit drei Fingern üben.',
      about:
        'In Löchern und an schmalen Griffen fehlt Platz für den kleinen Finger. Mit dreien trägt jeder mehr, und die Hand liegt anders am Griff. Eine tiefe Leiste und deine Füße halten den Schritt klein.',
      instructions:
        'Leg Zeige-, Mittel- und Ringfinger auf eine 25-mm-Leiste und lass den kleinen Finger locker daneben hängen. Beginne mit dem größten Teil deines Gewichts auf den Füßen.\n\nHäng dreimal 7 Sekunden mit zwei Minuten dazwischen. Die Finger bleiben lang und fast gestreckt. Hör sofort auf, wenn es in der Handfläche oder entlang eines Fingers zieht.',
      guidance: {
        load: 'Lass die Füße anfangs mindestens die Hälfte deines Gewichts tragen.',
        next: 'Bleib bei Fingern und Unterstützung und vergleiche nicht mit Vier-Finger-Hängen.',
        suitable: 'Erfahrene, die sich auf Löcher vorbereiten.',
      },
    },
    long_hangs: {
      title: 'Lange leichte Hänge',
      purpose: 'Fünf Hänge von dreißig Sekunden mit geringer, stetiger Last.',
      about:
        'Eine halbe Minute mit geringer Last reicht, um Sehnen und Bindegewebe anhaltend zu fordern. Das fühlt sich unauffällig an und passt in Wochen, in denen du etwas tun willst, ohne müde zu werden.',
      instructions:
        'Such dir eine Position, in der du die ganze Zeit reden könntest: Füße auf einem Stuhl, tiefe Leiste, offene Hand. Nimm die Last langsam auf.\n\nBleib 30 Sekunden und pausiere eine Minute, insgesamt fünfmal. Gleiche mit den Füßen aus, wenn der Griff zu rutschen beginnt. Atme in den Bauch und lass den Kiefer locker.',
      guidance: {
        effort: '2 bis 3 von 10. Wärme ist willkommen, Brennen nicht.',
        load: 'Rund ein Fünftel deines stärksten Hangs, den Rest tragen die Füße.',
      },
    },
    maintenance: {
      title: 'Fingerkraft erhalten',
      purpose: 'Zwei vertraute Hänge mit voller Erholung.',
      about:
        'Aufgebaute Kraft bleibt mit erstaunlich wenig erhalten. Zwei gute Hänge pro Woche reichen oft, während deine Energie in ein Projekt, eine Reise oder volle Arbeitstage geht.',
      instructions:
        'Wärm dich auf wie für eine ganze Einheit, denn auch zwei Hänge sind schwer. Nimm Leiste und Last, die du gut kennst.\n\nHäng 10 Sekunden, pausiere drei Minuten und häng noch einmal. Dann ist Schluss, auch wenn ein dritter ginge. Kletterst du am selben Tag, mach die Hänge vorher.',
      guidance: {
        load: 'Die Last deiner letzten Krafteinheiten, ohne Steigerung.',
        next: 'Kehr zu vier Hängen zurück, wenn wieder Zeit fürs Training ist.',
      },
    },
    min_edge: {
      title: 'Hänge an der kleinsten Leiste',
      purpose: 'Hänge mit Körpergewicht an der kleinsten Leiste, die du hältst.',
      about:
        'Hier wird die Leiste kleiner statt das Gewicht größer. Das schult den genauen Einsatz der Fingerkuppen, den schwere Routen verlangen, und braucht nur ein Board mit mehreren Tiefen.',
      instructions:
        'Such die Leiste, an der du dein Körpergewicht mit Half Crimp etwa 13 Sekunden hältst. Bürste sie und prüfe deine Haut.\n\nHäng fünfmal 10 Sekunden mit drei Minuten dazwischen. Leg jeden Finger sorgfältig an, bevor du belastest. Beginnt die Haut zu rutschen oder zu schmerzen, nimm für die übrigen Hänge die nächstgrößere Leiste.',
      guidance: {
        load: 'Kein Zusatzgewicht, allein die Leiste bestimmt die Schwierigkeit.',
        next: 'Nimm eine 1 bis 2 mm kleinere Leiste, wenn alle fünf Hänge 10 Sekunden dauern.',
      },
    },
    recruitment: {
      title: 'Kurze Aktivierungshänge',
      purpose: 'Kurze Hänge mit voller Erholung. Stell die Unterstützung vorher ein.',
      about:
        'Drei kräftige, aber kurze Hänge melden deinem Nervensystem, dass heute Kraft gefragt ist. Ein paar Minuten vor schweren Bouldern können sie die ersten ernsten Versuche besser machen.',
      instructions:
        'Wärm dich allgemein auf und klettere etwas Leichtes. Greif dann eine 20-mm-Leiste und bau über eine Sekunde Spannung auf.\n\nZieh 5 Sekunden kräftig, ohne ans Limit zu gehen, und lass los. Pausiere 90 Sekunden, insgesamt drei Hänge. Beginne innerhalb von zehn Minuten zu klettern, solange die Wirkung anhält.',
      guidance: {
        effort: 'Kräftig, aber kurz, etwa 7 von 10. Du sollst wach werden, nicht müde.',
        suitable: 'Geübte am Hangboard, direkt vor hartem Klettern.',
      },
    },
    repeaters: {
      title: 'Repeaters · 7 / 3',
      purpose: 'Sechs Wiederholungen pro Satz mit kurzen Pausen.',
      about:
        'Sieben Sekunden halten und drei loslassen ähneln dem Rhythmus beim Klettern. Die kurze Pause reicht nicht zum Erholen, und so trainierst du, trotz wachsender Ermüdung festzuhalten.',
      instructions:
        'Wärm dich gut auf und stell die Last so ein, dass der sechste Hang des ersten Satzes schwer, aber sicher ist. Chalke vorher, später fehlt die Zeit.\n\nHäng 7 Sekunden, pausiere 3, sechsmal pro Satz. Danach drei Minuten frei. Im dritten Satz dürfen die Arme brennen; verlierst du den Griff schon früher, verringere die Last und bring den Satz zu Ende.',
    },
    repeaters_build: {
      title: 'Aufbau auf sechs Hänge',
      purpose: 'Zwei Sätze mit je zwei Wiederholungen mehr.',
      about:
        'Diese Einheit ist die Brücke zwischen dem gestützten Einstieg und vollen Repeaters. Die Sätze wachsen von vier auf sechs Hänge, zwei Sätze und etwas Unterstützung der Füße halten den Umfang klein.',
      instructions:
        'Behalte die Unterstützung, mit der vier Hänge gut gingen. Häng 7 Sekunden und pausiere 3, bis du sechs geschafft hast.\n\nRuh dich drei Minuten aus und mach einen zweiten Satz. Achte auf den fünften und sechsten Hang, sie sind neu: gleicher Griff, ruhiger Atem, aktive Schultern. Misslingt einer, setz einen Fuß fester auf.',
      guidance: {
        load: 'Ändere vorerst nur die Zahl der Hänge, nicht die Unterstützung.',
        next: 'Gelingen beide Sätze zweimal nacheinander, kommt der dritte dazu.',
      },
    },
    repeaters_halfcrimp: {
      title: 'Gestützte Half-Crimp-Repeaters',
      purpose: 'Einen ruhigen Half Crimp über kurze Sätze üben.',
      about:
        'Müde Finger rutschen gern vom Half Crimp in die offene Hand. Kurze Sätze mit Unterstützung lassen dich üben, den Winkel zu halten, obwohl die Hänge schnell aufeinander folgen.',
      instructions:
        'Beginne mit mehr Unterstützung der Füße als bei Einzelhängen. Bau den rechten Winkel der mittleren Gelenke vor jedem Hang neu auf.\n\nHäng 7 Sekunden, pausiere 3, viermal. Nach drei Minuten folgt der zweite und letzte Satz. Beende einen Hang lieber früher, als die Finger unter Last aufgehen zu lassen, und achte besonders auf die schwächere Hand.',
      guidance: {
        load: 'So viel Unterstützung, dass der Winkel auch im vierten Hang bleibt.',
        next: 'Nimm zuerst Unterstützung weg und verlängere erst danach die Sätze.',
        suitable: 'Alle, die einzelne Half-Crimp-Hänge schon beherrschen.',
      },
    },
    repeaters_intro: {
      title: 'Gestützte Repeaters',
      purpose: 'Zwei kurze Sätze, um den Rhythmus zu lernen.',
      about:
        'Mit nur 3 Sekunden zwischen den Hängen muss das Zugreifen schnell und sauber sein. Zwei Sätze mit vier gestützten Hängen bringen dir diesen Rhythmus bei, bevor die Last ernst wird.',
      instructions:
        'Stell dich so, dass du die Leiste ohne Sprung erreichst. Öffne in der kurzen Pause die Hände, schüttle sie einmal und greif ruhig wieder zu.\n\nHäng 7 Sekunden und pausiere 3, viermal. Mach drei Minuten Pause und das Ganze noch einmal. Kommst du zu spät zum nächsten Hang, steig einfach ein, der Timer nimmt es dir nicht übel.',
      guidance: {
        effort: 'Leicht bis mittel. Das Mitzählen ist das Schwerste daran.',
        next: 'Verlängere die Sätze auf sechs Hänge, sobald der Rhythmus sitzt.',
        suitable: 'Alle, die gestützte Hänge kennen und Repeaters neu probieren.',
      },
    },
    repeaters_long: {
      title: 'Repeaters · 10 / 5',
      purpose: 'Längere Wiederholungen in kürzeren Sätzen.',
      about:
        'Manche Routen verlangen, lange an einem Griff zu bleiben, etwa zum Klippen oder zum Sortieren der Füße. Zehn Sekunden pro Hang trainieren das, und vier davon machen einen Satz schwer genug.',
      instructions:
        'Nimm weniger Last als bei Hängen von 7 Sekunden. Finde dich in jeden Hang ein: erst die Finger, dann die Schultern, dann der Atem.\n\nHäng 10 Sekunden und pausiere 5, viermal, mit drei Minuten zwischen den drei Sätzen. Zähle die letzten drei Sekunden laut, damit du nicht zu früh loslässt. Zusätzliche Hänge brauchst du nicht.',
      guidance: {
        load: 'Beginne 10 bis 15 Prozent unter deiner Last für Repeaters mit 7 Sekunden.',
      },
    },
    repeaters_maintenance: {
      title: 'Ein Satz Repeaters',
      purpose: 'Eine kurze Einheit neben deinem Klettern.',
      about:
        'Ein voller Satz erhält in einer einzigen Minute die Ausdauer, die du aufgebaut hast. So lässt er sich in Wochen, in denen Klettern allein schon Training genug ist, leicht ans Aufwärmen anhängen.',
      instructions:
        'Mach ihn, wenn du warm bist, vor dem Hauptteil deines Kletterns und nicht mit schon dicken Unterarmen.\n\nHäng 7 Sekunden und pausiere 3, sechsmal. Nimm deine vertraute Last und behalte etwas Reserve. Warte danach fünf Minuten, bevor du in eine schwere Route oder einen schweren Boulder einsteigst.',
      guidance: {
        effort: '6 von 10. Das Klettern danach darf nicht darunter leiden.',
        next: 'Ein- bis zweimal pro Woche genügt, zu steigern gibt es hier nichts.',
        suitable: 'Volle Kletterwochen, Reisen und die Zeit rund um ein Projekt.',
      },
    },
    repeaters_short: {
      title: 'Repeaters · 6 / 4',
      purpose: 'Kürzere Hänge mit etwas mehr Pause.',
      about:
        'Eine Sekunde weniger hängen und eine mehr Pause ändern erstaunlich viel: Die Sätze bleiben sauberer, und die Last darf etwas höher sein. Gut, wenn 7 / 3 bei dir immer im Kampf endet.',
      instructions:
        'Nimm für den ersten Versuch die Last deiner letzten Einheit mit 7 / 3. Leg die Finger jedes Mal an dieselbe Stelle der Leiste.\n\nHäng 6 Sekunden, pausiere 4, sechsmal pro Satz, mit drei Minuten zwischen den drei Sätzen. Greif in der vierten Sekunde rechtzeitig zu, damit der Hang mit dem Signal beginnt.',
      guidance: {
        next: 'Wechsle mit dieser Last zu 7 / 3 zurück, wenn alle drei Sätze gelingen.',
      },
    },
    return_long: {
      title: 'Gestützte 10-Sekunden-Hangs',
      purpose: 'Die Anstrengung über alle vier Hänge leicht halten.',
      about:
        'Zwei Sekunden mehr pro Hang sind der letzte kleine Schritt, bevor du mit echter Last trainierst. Die Finger lernen, länger ruhig zu bleiben, und die Füße bestimmen weiterhin, wie viel sie tragen.',
      instructions:
        'Richte dich ein wie bei den kürzeren Hängen, mit 20-mm-Leiste und offener Hand. Verringere die Unterstützung nicht, nur weil du dich heute gut fühlst.\n\nHäng viermal 10 Sekunden und pausiere jedes Mal zwei Minuten. Prüfe in den letzten drei Sekunden, ob dein Griff noch so aussieht wie am Anfang.',
      guidance: {
        next: 'Probiere nach zwei beschwerdefreien Wochen die kurze Krafteinheit.',
      },
    },
    return_short: {
      title: 'Kurzer Wiedereinstieg',
      purpose: 'Drei leichte Hänge mit Unterstützung.',
      about:
        'Nach einer Pause kommen Muskeln in Wochen zurück, Sehnen brauchen Monate. Drei leichte Hänge nehmen darauf Rücksicht und bringen trotzdem die Gewohnheit des Trainierens zurück.',
      instructions:
        'Vergiss die Gewichte aus der Zeit vor deiner Pause. Stell beide Füße auf den Boden, nimm eine bequeme Leiste und lass die Finger nur einen Teil von dir tragen.\n\nHalte 8 Sekunden, dreimal, mit zwei Minuten Pause. Achte am Abend und am nächsten Morgen auf deine Finger. Steifheit, die nach dem Aufstehen verschwindet, ist in Ordnung, Schmerz nicht.',
      guidance: {
        next: 'Füge nach einer oder zwei angenehmen Wochen einen vierten Hang hinzu.',
      },
    },
    seven_fifty_three: {
      title: '7 / 53 Hangs',
      purpose: 'Drei schwere Hänge von sieben Sekunden pro Satz, im Abstand einer Minute.',
      about:
        'Jede Minute beginnt mit einem Hang von 7 Sekunden, darauf folgen 53 Sekunden Pause. Das genügt, damit auch der nächste kräftig wird, und so passen neun schwere Hänge in eine Viertelstunde.',
      instructions:
        'Wärm dich gut zehn Minuten auf und taste dich mit zwei leichteren Hängen an deine Last heran. Leg den Gewichtsgurt bereit, damit du ihn in den Pausen ablegen kannst.\n\nHäng zu Beginn jeder Minute, dreimal pro Satz. Nach drei Minuten Pause folgen Satz zwei und drei. Dauert ein Hang keine 7 Sekunden, verringere sofort die Last, statt den Rest herauszupressen.',
      guidance: {
        load: 'Ein Gewicht, das du 10 Sekunden halten könntest, nicht länger.',
        next: 'Steigere um 1 bis 2 kg, wenn auch der neunte Hang volle 7 Sekunden dauert.',
      },
    },
    strength10: {
      title: '10-Sekunden-Hangs',
      purpose: 'Vier kräftige Hänge mit voller Erholung.',
      about:
        'Zehn Sekunden sind lang genug, um die Sehnen zu fordern, und kurz genug für ein hohes Gewicht. Lange Pausen machen jeden Hang so gut wie den ersten; Qualität stärkt die Finger, nicht Erschöpfung.',
      instructions:
        'Komm ausgeruht und warm ans Board, nie nach hartem Klettern. Bau die Spannung über eine Sekunde auf, mit geraden Handgelenken und aktiven Schultern.\n\nHäng viermal 10 Sekunden und pausiere dazwischen drei Minuten, am besten im Sitzen. Beende jeden Hang mit etwa drei Sekunden Reserve. Zweimal pro Woche reicht völlig, möglichst mit zwei Tagen dazwischen.',
    },
    strength12: {
      title: '12-Sekunden-Hangs',
      purpose: 'Längere Hänge, dafür weniger Sätze.',
      about:
        'Zwei Sekunden mehr verlagern das Training von reiner Kraft zum Halten dieser Kraft. Drei Hänge genügen, und vier Minuten Pause lassen dich jeden ohne Ermüdung beginnen.',
      instructions:
        'Verringere die Last gegenüber deinen 10-Sekunden-Hangs und wärm dich mit demselben Griff auf. Stell den Timer so, dass du ihn ohne Kopfdrehen siehst.\n\nHäng dreimal 12 Sekunden mit vier Minuten Pause. Atme weiter, denn ab Sekunde acht halten die meisten die Luft an. Beende den Hang, sobald sich die Finger zu öffnen beginnen.',
      guidance: {
        load: 'Nimm etwa 5 Prozent weniger als bei Hängen von 10 Sekunden.',
      },
    },
    strength_crimp: {
      title: 'Half-Crimp-Kraft',
      purpose: 'Eine vertraute Half-Crimp-Position trainieren.',
      about:
        'Viele kleine Leisten lassen sich nur mit gebeugten Fingern halten. Vier Hänge von 10 Sekunden kräftigen genau diese Position, vorausgesetzt, du hältst sie mit weniger Last schon sicher.',
      instructions:
        'Wärm dich erst mit offener Hand auf und dann mit zwei leichten Hängen im Half Crimp. Der Daumen bleibt von den Fingern weg.\n\nHäng viermal 10 Sekunden mit drei Minuten dazwischen. Der rechte Winkel der mittleren Gelenke ist deine Grenze: Öffnet er sich, ist Schluss, egal was der Timer sagt. Lass die Einheit aus, wenn ein Finger empfindlich ist.',
      guidance: {
        load: 'Beginne mit Körpergewicht oder weniger, egal was deine offene Hand kann.',
        next: 'Steigere höchstens um 1 kg und bleib dann zwei Wochen dabei.',
        suitable: 'Alle mit sicherem Half Crimp und Jahren an der Wand.',
      },
    },
    strength_low: {
      title: 'Kurze Krafteinheit',
      purpose: 'Drei kräftige Hänge mit voller Erholung.',
      about:
        'Hier findest du das Gewicht, das zu dir passt. Ein Hang weniger als in der ganzen Einheit lässt Raum, die Last anzupassen und zu sehen, wie deine Finger am nächsten Tag reagieren.',
      instructions:
        'Beginne mit einer Last, die dir zu leicht vorkommt. Entscheide nach dem ersten Hang, ob der zweite mehr, gleich viel oder weniger bekommt.\n\nHäng dreimal 10 Sekunden und pausiere drei Minuten. Notiere die Last des dritten Hangs: Sie ist dein Ausgangspunkt für die nächsten Wochen. Vorsichtig zu schätzen lohnt sich, später wiederholst du nur noch.',
      guidance: {
        next: 'Behalte die Last und nimm in der Woche darauf einen vierten Hang dazu.',
      },
    },
    strength_short: {
      title: '5-Sekunden-Hangs',
      purpose: 'Kurze Belastungen mit langen Pausen.',
      about:
        'Je kürzer der Hang, desto mehr Gewicht ist möglich. Fünf Sekunden trainieren, schnell volle Kraft zu geben, wie beim Fangen eines kleinen Griffs. Gelenke und Haut haben kaum Zeit, sich zu beschweren.',
      instructions:
        'Weil das Gewicht hoch ist, brauchst du mehr Zeit zum Aufwärmen: zehn Minuten allgemein und drei Hänge mit steigender Last.\n\nHäng fünfmal 5 Sekunden mit drei Minuten Pause. Nimm die Last zügig auf, aber ohne Ruck. Brauchst du länger als eine Sekunde, um den Griff zu finden, lass los und beginne den Hang neu.',
      guidance: {
        next: 'Wechsle nach drei Wochen zu Hängen von 10 Sekunden mit weniger Gewicht.',
      },
    },
    warmup: {
      title: 'Gestütztes Aufwärmen',
      purpose: 'Bequeme Leisten nutzen und die Füße mittragen lassen.',
      about:
        'Warme Finger sind geschmeidiger und vertragen Belastung besser. Fünf kurze Hänge mit steigender Last bereiten sie in etwa fünf Minuten vor, ob es ans Board, an die Wand oder an den Fels geht.',
      instructions:
        'Bring zuerst den Puls hoch: ein paar Minuten zügig gehen, hüpfen oder Arme kreisen. Öffne und schließe die Hände zwanzigmal.\n\nHäng fünfmal 5 Sekunden mit 45 Sekunden dazwischen. Anfangs tragen die Füße den größten Teil deines Gewichts, nimm jedes Mal etwas davon weg. Der letzte Hang darf sich nach Arbeit anfühlen, aber noch nicht nach Training.',
    },
  },
  programmes: {
    capacity: {
      title: 'Stetige Ausdauer',
      purpose: 'Leichte Intervalle bei gleicher Last verlängern.',
      weeks: {
        week_0: {
          title: 'Kurz beginnen',
          focus: 'Finde die Unterstützung, mit der sich sechs Intervalle leicht anfühlen.',
        },
        week_1: {
          title: 'Wiederholen',
          focus: 'Mach dieselben Einheiten noch einmal und achte auf die Schultern.',
        },
        week_2: {
          title: 'Block verlängern',
          focus: 'Geh von sechs auf zehn Intervalle, ohne die Last zu ändern.',
        },
        week_3: {
          title: 'Leichte Woche',
          focus: 'Zurück auf sechs, damit sich die Unterarme anpassen können.',
        },
      },
    },
    endurance: {
      title: 'Ausdauer mit Repeaters',
      purpose: 'Umfang mit kurzen Pausen aufbauen.',
      weeks: {
        week_0: {
          title: 'Rhythmus finden',
          focus: 'Lerne, innerhalb von 3 Sekunden wieder zuzugreifen.',
        },
        week_1: {
          title: 'Sätze verlängern',
          focus: 'Sechs statt vier Hänge pro Satz, bei gleicher Unterstützung.',
        },
        week_2: {
          title: 'Leichte Woche',
          focus: 'Drei kurze Einzelhänge lassen Raum für Erholung.',
        },
        week_3: {
          title: 'Zurück zum Umfang',
          focus: 'Knüpf dort an, wo du vor zwei Wochen aufgehört hast.',
        },
        week_4: {
          title: 'Satz hinzufügen',
          focus: 'Drei volle Sätze. Verringere die Last, wenn der letzte abbricht.',
        },
        week_5: {
          title: 'Auswerten',
          focus: 'Erst eine leichte Einheit, dann ein Satz für spätere Vergleiche.',
        },
      },
    },
    halfcrimp: {
      title: 'Half Crimp üben',
      purpose: 'Erst gestützte Einzelhänge, dann kurze Repeaters.',
      weeks: {
        week_0: {
          title: 'Position finden',
          focus: 'Lerne den rechten Winkel der mittleren Fingergelenke kennen.',
        },
        week_1: {
          title: 'Wiederholen',
          focus: 'Gleiche Hänge, gleiche Unterstützung: Der Griff wird zur Gewohnheit.',
        },
        week_2: {
          title: 'Mehr Wiederholungen',
          focus: 'Halte den Winkel, obwohl die Pausen auf 3 Sekunden schrumpfen.',
        },
        week_3: {
          title: 'Leichte Woche',
          focus: 'Wieder Einzelhänge, damit sich die Finger anpassen können.',
        },
      },
    },
    mixed: {
      title: 'Kraft und Repeaters',
      purpose: 'Einzelhänge und Sätze mit kurzen Pausen im Wechsel.',
      weeks: {
        week_0: {
          title: 'Feste Last bestimmen',
          focus: 'Wähle eine Last, die an beiden Tagen der Woche passt.',
        },
        week_1: {
          title: 'Wiederholen',
          focus: 'Bestätige die Last, bevor etwas dazukommt.',
        },
        week_2: {
          title: 'Ein Hang mehr',
          focus: 'Der Krafttag wächst auf vier Hänge, der andere bleibt gleich.',
        },
        week_3: {
          title: 'Leichte Woche',
          focus: 'Zwei Hänge am einen Tag, ein einzelner Satz am anderen.',
        },
      },
    },
    return: {
      title: 'Wiedereinstieg',
      purpose: 'Gestützte Hänge nach einer längeren Pause.',
      weeks: {
        week_0: {
          title: 'Ankommen',
          focus: 'Drei Hänge pro Einheit, mit viel Hilfe von den Füßen.',
        },
        week_1: {
          title: 'Ein Hang mehr',
          focus: 'Ein vierter Hang ist das Einzige, was sich ändert.',
        },
        week_2: {
          title: 'Festigen',
          focus: 'Lass die vier Hänge normal werden, ohne Last dazuzunehmen.',
        },
        week_3: {
          title: 'Länger hängen',
          focus: 'Bleib 10 statt 8 Sekunden und halte es leicht.',
        },
      },
    },
    strength: {
      title: 'Fingerkraft',
      purpose: 'Einzelne Hänge mit leichteren Wochen dazwischen.',
      weeks: {
        week_0: {
          title: 'Last finden',
          focus: 'Taste dich an ein Gewicht mit drei Sekunden Reserve heran.',
        },
        week_1: {
          title: 'Umfang aufbauen',
          focus: 'Vier statt drei Hänge mit der gefundenen Last.',
        },
        week_2: {
          title: 'Leichte Woche',
          focus: 'Zwei Hänge genügen, um das Gewonnene zu halten.',
        },
        week_3: {
          title: 'Zurück zum Umfang',
          focus: 'Wieder vier Hänge. Sie sollten leichter fallen als in Woche 2.',
        },
        week_4: {
          title: 'Festigen',
          focus: 'Behalte die Last noch einmal und verbessere die Haltung.',
        },
        week_5: {
          title: 'Auswerten',
          focus: 'Eine kurze Einheit, dann vier Hänge, die du später wiederholst.',
        },
      },
    },
  },
}
