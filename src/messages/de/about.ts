/*
 * Supplies the German wording for a page that introduces the app: how a conversation becomes a
 * record, where nutrient reference values come from, when to see a doctor, and what a person can
 * do. It is one constant tree of nested objects with strings at the leaves, so there is no logic,
 * shared state or call order. A text is reached by its key path, such as `steps.tell` or
 * `references.boundary.body`, which means that renaming a key breaks lookups while rewording a
 * value does not. The wording addresses the reader informally as "du" throughout, and new text
 * should keep to that.
 */
import type { MessageTree } from '../messageTree'

/**
 * Every entry under `capabilities` has the same four keys, `title`, `description`, `example` and
 * `destination`, so a new one needs all four. The entries under `groups` carry only a title and a
 * summary, and nothing here says which capability belongs to which group. `tryAsking` and
 * `reviewIn` end in a colon because an example or a destination is meant to follow. An `example`
 * includes its own German quotation marks, and two sayings share one string, split by " · ", as in
 * `nutrition` and `care`. A `destination` is prose, for example "Pläne und Aktuell", so it names
 * two places and cannot serve as a single key.
 */
export const about: MessageTree = {
  title: 'Über Zorvel Health',
  intro:
    'Zorvel Health hält Mahlzeiten, Training, Schlaf und Gesundheit an einem Ort fest. Erzähl deinem eigenen KI-Assistenten, was passiert ist oder was du vorhast; er macht daraus Einträge und Pläne, die du hier prüfen kannst.',
  tourLabel: 'Rundgang starten',
  stepsTitle: 'Vom Gespräch zum Eintrag',
  catalogueTitle: 'Was du tun kannst',
  tryAsking: 'Frag zum Beispiel:',
  reviewIn: 'Zu finden unter:',
  transparencyTitle: 'Worauf die Zahlen beruhen',
  steps: {
    tell: 'Erzähl es deinem Assistenten in eigenen Worten, schick ein Foto oder trag es hier selbst ein.',
    interpret: 'Der Assistent ordnet zu, was zusammengehört, schätzt Fehlendes und sagt, was er angenommen hat.',
    review: 'Prüfe das Ergebnis in der App. Schätzungen sind als solche erkennbar.',
    adjust: 'Ändere, was nicht stimmt, hier oder im Gespräch. Dein Verlauf bleibt nachvollziehbar.',
  },
  references: {
    title: 'Referenzwerte für die Ernährung',
    summary: 'Woher Zielwerte kommen und was sie nicht wissen können',
    sourcesTitle: 'Verwendete Veröffentlichungen',
    precedence: {
      title: 'Welcher Zielwert gilt',
      body: 'Ein Zielwert von dir oder aus deinem Programm ersetzt den allgemeinen Referenzwert für diesen Nährstoff.',
    },
    inputs: {
      title: 'Wovon die Referenz abhängt',
      body: 'Alter, Geschlecht, Größe und Gewicht aus deinem Profil bestimmen den Bereich, dazu gegebenenfalls eine Schwangerschaft oder Stillzeit. Kalorien und was davon abhängt beruhen auch auf deinem üblichen Training der letzten vier Wochen.',
    },
    boundary: {
      title: 'Was nicht einfließt',
      body: 'Erkrankungen, Medikamente und Laborwerte ändern die Bereiche nicht automatisch. Lege einen persönlichen Zielwert fest, wenn du einen anderen brauchst.',
    },
  },
  safety: {
    title: 'Deine Sicherheit',
    summary: 'Wann du ärztlichen Rat brauchst',
    body: 'Zorvel Health leistet keine Notfallhilfe und ersetzt keine ärztliche Beurteilung. Wähle im Notfall den Notruf. Lass neue, starke oder anhaltende Beschwerden abklären.',
  },
  groups: {
    goalsAndPlans: {
      title: 'Ziele und Pläne',
      summary: 'Festlegen, was zählt, und in die Woche bringen',
    },
    recordsAndProgress: {
      title: 'Aufzeichnungen und Fortschritt',
      summary: 'Festhalten, was geschieht, und sehen, wie es sich entwickelt',
    },
    contextAndTrust: {
      title: 'Kontext und Kontrolle',
      summary: 'Was die App über dich weiß, woher es stammt und wie du es änderst',
    },
  },
  capabilities: {
    profile: {
      title: 'Profil',
      description:
        'Alter, Größe, Erkrankungen, Medikamente und anderes, damit Ratschläge zu dir passen. Frühere Werte bleiben mit Datum erhalten.',
      example: '„Ich bin 1,74 m groß und gegen Nüsse allergisch.“',
      destination: 'Profil',
    },
    emphasis: {
      title: 'Was dir wichtig ist',
      description:
        'Sag in den Notizen für deinen Assistenten, was im Vordergrund stehen soll. Seine Vorschläge richten sich danach.',
      example: '„Stell für die nächsten Monate Klettern und Schlaf voran.“',
      destination: 'Profil',
    },
    programs: {
      title: 'Programme',
      description:
        'Ein Programm wie Schwangerschaft, Rückbildung nach der Geburt oder ein Wettkampf verläuft in Phasen, und die Zielwerte gehen mit.',
      example: '„Ich bin in der 14. Schwangerschaftswoche. Passe meine Zielwerte an.“',
      destination: 'Aktuell und Profil',
    },
    nutrition: {
      title: 'Mahlzeiten und Nährstoffe',
      description:
        'Beschreibe eine Mahlzeit, fotografiere sie oder scanne den Barcode. Du siehst Kalorien und Nährstoffe samt ihrer Unsicherheit.',
      example:
        '„Zwei Scheiben Roggenbrot mit Käse und ein Milchkaffee.“ · „Habe ich diese Woche genug Eisen bekommen?“',
      destination: 'Ernährung',
    },
    mealPlans: {
      title: 'Essenspläne',
      description:
        'Plane Mahlzeiten mit Rezept und Einkaufsliste für die nächsten Tage, passend zu deinen Zielwerten und deinem Geschmack.',
      example: '„Plane drei schnelle Abendessen mit viel Protein.“',
      destination: 'Pläne und Aktuell',
    },
    movement: {
      title: 'Training und Bewegung',
      description:
        'Erfasse Krafttraining Satz für Satz, Läufe mit GPS, Klettern, Hangboarding und Bewegung im Alltag und verfolge deine Bestwerte.',
      example: '„Kniebeugen, 3 × 8 mit 60 kg, der letzte Satz war schwer.“',
      destination: 'Bewegung',
    },
    plans: {
      title: 'Trainingspläne und Termine',
      description:
        'Mach aus einer Idee feste Termine mit Erinnerung. Was du erfasst, wird mit dem Geplanten verknüpft.',
      example: '„Bis Mai zwei Läufe und einmal Krafttraining pro Woche.“',
      destination: 'Bewegung, Pläne und Aktuell',
    },
    goals: {
      title: 'Ziele',
      description:
        'Beschreibe, was du erreichen möchtest und woran du es merkst. Deine Aufzeichnungen zeigen, ob du auf Kurs bist.',
      example: '„Ich möchte bis zum Herbst 10 km ohne Pause laufen.“',
      destination: 'Ziele',
    },
    targets: {
      title: 'Persönliche Zielwerte',
      description:
        'Lege eigene Tageswerte für Nährstoffe oder Aktivität fest, wenn die allgemeinen nicht zu dir passen.',
      example: '„Setze mein Proteinziel auf 110 g am Tag.“',
      destination: 'Profil',
    },
    measurements: {
      title: 'Körper- und Laborwerte',
      description: 'Trag Gewicht, Maße und Blutwerte ein oder schick dem Assistenten ein Foto des Laborbefunds.',
      example: '„Am 3. März lag mein Ferritin bei 38 µg/l.“',
      destination: 'Körper & Laborwerte',
    },
    wellbeing: {
      title: 'Schlafqualität und Stress',
      description: 'Zwei kurze Einschätzungen am Tag genügen, um über Wochen Muster zu sehen.',
      example: '„Schlaf 4 von 5, Stress heute niedrig.“',
      destination: 'Aktuell',
    },
    care: {
      title: 'Beschwerden und Arzttermine',
      description: 'Notiere Beschwerden, Medikamente und Besuche, damit du beim nächsten Termin alles zur Hand hast.',
      example:
        '„Seit Mittag Kopfschmerzen, um zwei 400 mg Ibuprofen.“ · „Fass meine Beschwerden für die Ärztin zusammen.“',
      destination: 'Chronik',
    },
    current: {
      title: 'Dein Tag auf einen Blick',
      description: 'Was geplant ist, was erledigt ist und was heute Aufmerksamkeit verdient.',
      example: '„Was steht heute noch an?“',
      destination: 'Aktuell',
    },
    trends: {
      title: 'Zusammenhänge über die Zeit',
      description: 'Vergleiche Wochen und Monate und lass den Assistenten nach Mustern zwischen den Bereichen suchen.',
      example: '„Schlafe ich nach spätem Training schlechter?“',
      destination: 'Chronik',
    },
    sources: {
      title: 'Quellen',
      description:
        'Dokumente und Gespräche, aus denen Einträge entstanden sind. Du kannst nachsehen, woher ein Wert stammt.',
      example: '„Aus welchem Laborbefund stammt dieser Vitamin-D-Wert?“',
      destination: 'Quellen',
    },
    corrections: {
      title: 'Korrekturen',
      description:
        'Ändere oder entferne einen Eintrag, wann immer du willst. Summen und Fortschritt ziehen sofort nach.',
      example: '„Der Lauf gestern war 8 km lang, nicht 6.“',
      destination: 'Chronik',
    },
    connect: {
      title: 'Dein KI-Assistent',
      description:
        'Verbinde den Assistenten, den du schon nutzt. Er sieht deine Daten erst, wenn du zustimmst, und du kannst die Verbindung jederzeit beenden.',
      example: '„Was siehst du von meinen Daten in Zorvel Health?“',
      destination: 'Verbindungen',
    },
    health: {
      title: 'Daten von deinen Geräten',
      description:
        'Übernimm Schritte, Schlaf, Herzfrequenz und Workouts aus anderen Gesundheits-Apps, unter Android etwa aus Samsung Health.',
      example: '„Wie hat sich mein Ruhepuls in diesem Monat verändert?“',
      destination: 'Gesundheit',
    },
  },
}
