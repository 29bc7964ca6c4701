/*
 * Provides the German catalogue text for supplements and the labels of the pages around it. Each
 * item in entries and groups is keyed by a stable identifier and pairs a label with a short
 * description. The remaining strings serve the directory, the search, the person's routine and the
 * recorded intakes. Which entry belongs to which group is not recorded here, so that link has to
 * come from whoever combines them. A supplement the person added has no entry of its own and is
 * covered by customDescription.
 */
import type { MessageTree } from '../messageTree'

/**
 * Keep keys such as vitamin_b12 unchanged when editing a label, since lookups go by key and not by
 * the German name. Several descriptions carry health advice that belongs together: calcium says to
 * keep it apart from iron, and both multivitamin and zinc warn about amounts. recordedDays counts
 * days, not doses, so two intakes on one day add 1, and its 30-day window is fixed in the text;
 * the number passed in must cover the same span. The group other takes routine items that fit
 * nowhere else.
 */
export const supplements: MessageTree = {
  entries: {
    beta_alanine: {
      label: 'Beta-Alanin',
      description:
        'Erhöht über mehrere Wochen das Carnosin im Muskel. Das hilft bei harten Belastungen von einer bis zehn Minuten. Ein harmloses Kribbeln der Haut ist häufig.',
    },
    caffeine: {
      label: 'Koffein',
      description:
        'Tabletten oder Kaugummi vor oder während des Sports, um wacher zu sein und ein höheres Tempo zu halten. Zähle Kaffee und Tee mit.',
    },
    calcium: {
      label: 'Kalzium',
      description:
        'Für die Knochen, wenn das Essen nicht genug liefert, etwa ohne Milchprodukte. Nimm es zeitlich getrennt von Eisen.',
    },
    carbohydrate_supplement: {
      label: 'Kohlenhydratgel oder -getränk',
      description: 'Schnell verfügbare Energie in langen oder harten Einheiten, meist ab etwa einer Stunde.',
    },
    choline: {
      label: 'Cholin',
      description:
        'Ergänzt eine Ernährung mit wenig Eiern und Fleisch. In Schwangerschaft und Stillzeit ist der Bedarf höher.',
    },
    collagen: {
      label: 'Kollagen',
      description:
        'Ein Protein aus Bindegewebe, oft mit Vitamin C vor dem Training genommen. Für Sehnen und Gelenke ist die Datenlage noch dünn.',
    },
    creatine: {
      label: 'Kreatin',
      description:
        'Füllt den Speicher der Muskeln für kurze, harte Belastungen. Üblich sind 3 bis 5 g am Tag; anfangs zeigt die Waage oft etwas mehr Wasser.',
    },
    electrolytes: {
      label: 'Elektrolyte',
      description:
        'Natrium und andere Salze für lange Einheiten, Hitze und starkes Schwitzen. Nach kurzem Training reicht normales Essen.',
    },
    essential_amino_acids: {
      label: 'Essenzielle Aminosäuren (EAA)',
      description:
        'Die neun Aminosäuren, die aus der Nahrung kommen müssen. Bei genug Protein in den Mahlzeiten bringen sie kaum mehr.',
    },
    fibre: {
      label: 'Ballaststoffe',
      description:
        'Flohsamenschalen und Ähnliches für eine regelmäßige Verdauung. Beginne mit wenig und trinke reichlich Wasser dazu.',
    },
    folate: {
      label: 'Folsäure',
      description: 'Empfohlen bei Kinderwunsch und in den ersten zwölf Wochen der Schwangerschaft.',
    },
    iodine: {
      label: 'Jod',
      description:
        'Für die Schilddrüse, wenn du wenig Fisch, Milchprodukte oder Jodsalz isst. Hol dir bei einer Schilddrüsenerkrankung zuerst ärztlichen Rat.',
    },
    iron: {
      label: 'Eisen',
      description:
        'Sinnvoll, wenn ein Bluttest einen Mangel zeigt. Vitamin C verbessert die Aufnahme, Kaffee und Tee hemmen sie.',
    },
    magnesium: {
      label: 'Magnesium',
      description:
        'Ergänzt eine Ernährung mit wenig Nüssen, Vollkorn und Hülsenfrüchten. Hohe Mengen wirken abführend.',
    },
    multivitamin: {
      label: 'Multivitamin',
      description:
        'Viele Vitamine und Mineralstoffe in einem Präparat. Achte auf die Mengen, wenn du zusätzlich einzelne nimmst.',
    },
    nitrate: {
      label: 'Nitrat (Rote Bete)',
      description:
        'Meist Rote-Bete-Saft, zwei bis drei Stunden vor dem Start getrunken. Er kann den Sauerstoffbedarf bei gleichem Tempo senken.',
    },
    omega_3: {
      label: 'Omega-3',
      description: 'EPA und DHA aus Fisch- oder Algenöl für Wochen ohne fetten Fisch.',
    },
    prenatal_multivitamin: {
      label: 'Schwangerschaftsvitamine',
      description:
        'Folsäure, Jod und weitere Nährstoffe in Mengen für die Schwangerschaft. Wähle das Präparat mit deiner Ärztin oder Hebamme aus.',
    },
    probiotics: {
      label: 'Probiotika',
      description: 'Lebende Bakterien oder Hefen für den Darm. Was sie bewirken, hängt vom Stamm ab.',
    },
    protein_powder: {
      label: 'Proteinpulver',
      description:
        'Molke, Casein oder Pflanzenprotein, wenn eine Mahlzeit zu wenig liefert oder die Zeit zum Kochen fehlt.',
    },
    sodium_bicarbonate: {
      label: 'Natron (Natriumbicarbonat)',
      description:
        'Puffert Säure bei sehr harten Belastungen bis etwa zehn Minuten. Es schlägt oft auf den Magen, probiere es zuerst im Training.',
    },
    vitamin_b12: {
      label: 'Vitamin B12',
      description: 'Bei veganer Ernährung notwendig, bei vegetarischer oder im höheren Alter oft sinnvoll.',
    },
    vitamin_d: {
      label: 'Vitamin D',
      description:
        'Für die dunkleren Monate oder wenn wenig Sonne auf deine Haut kommt. Ein Bluttest zeigt, ob du es brauchst.',
    },
    zinc: {
      label: 'Zink',
      description: 'Für eine zinkarme Ernährung. Hohe Mengen über Wochen hemmen die Aufnahme von Kupfer.',
    },
  },
  groups: {
    combinations: {
      label: 'Kombipräparate',
      description: 'Mehrere Vitamine und Mineralstoffe in einem Präparat.',
    },
    digestion: {
      label: 'Verdauung',
      description: 'Ballaststoffe und lebende Kulturen für den Darm.',
    },
    fats_oils: {
      label: 'Fette und Öle',
      description: 'Lebensnotwendige Fettsäuren als Öl oder Kapseln.',
    },
    other: {
      label: 'Weitere',
      description: 'Präparate aus deiner Routine, die in keine andere Gruppe passen.',
    },
    performance: {
      label: 'Leistung',
      description: 'Stoffe, deren Wirkung für bestimmte Sportarten und Belastungen belegt ist.',
    },
    protein_recovery: {
      label: 'Protein und Erholung',
      description: 'Protein und seine Bausteine als Ergänzung zu deinen Mahlzeiten.',
    },
    training_fuel_hydration: {
      label: 'Energie und Flüssigkeit im Training',
      description: 'Kohlenhydrate und Salze für unterwegs und während der Belastung.',
    },
    vitamins_minerals: {
      label: 'Vitamine und Mineralstoffe',
      description: 'Einzelne Nährstoffe, die eine bestimmte Lücke schließen.',
    },
  },
  overviewSummary: '{count} in deiner Routine',
  directoryTitle: 'Alle Supplemente',
  search: 'Supplemente suchen',
  searchPlaceholder: 'Kreatin, Vitamin D, Omega-3 …',
  myTitle: 'Deine Supplemente',
  currentLabel: 'In deiner Routine',
  count: '{count} Supplement | {count} Supplemente',
  noMatches: 'Kein Supplement passt zu deiner Suche.',
  openGroup: 'Gruppe öffnen',
  allGroups: 'Alle Gruppen',
  viewAll: 'Alle Supplemente',
  back: 'Supplemente',
  routine: 'Deine Routine',
  routineMissing: 'Dieses Supplement gehört nicht zu deiner Routine.',
  recorded: 'Erfasste Einnahmen',
  recordedDays: '{count} Tag in den letzten 30 Tagen | {count} Tage in den letzten 30 Tagen',
  lastRecorded: 'Zuletzt genommen am {date}',
  sources: 'Quellen',
  customDescription: 'Ein Supplement, das du selbst hinzugefügt hast.',
  unavailableTitle: 'Supplement nicht gefunden',
  unavailableBody:
    'Dieses Supplement steht weder im Verzeichnis noch in deiner Routine. Öffne alle Supplemente, um ein anderes zu finden.',
}
