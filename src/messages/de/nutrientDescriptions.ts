/*
 * Describes individual nutrients in German, usually saying what each does in the body and, where
 * it matters, who needs more of it or should be careful. The tree is flat and keyed by snake_case
 * nutrient identifiers, with no placeholders, so every text is complete as stored. Totals and
 * their parts have separate entries, such as vitamin_d beside vitamin_d2 and vitamin_d3, or fiber
 * beside its soluble and insoluble forms. These entries refer to the same facts, so a change to
 * one often has to be carried over to its relatives.
 */
import type { MessageTree } from '../messageTree'

/**
 * Several texts carry health limits that must keep their numbers and conditions when reworded:
 * caffeine states 200 mg at once, 400 mg a day and 200 mg a day in pregnancy, and the vitamin A
 * and vitamin K entries warn about pregnancy and anticoagulants. The vitamin E wording is linked:
 * vitamin_e says only alpha-tocopherol counts, and beta_tocopherol repeats that it does not. For
 * net_carbohydrate the text means the total less fibre, so 30 g with 8 g of fibre leaves 22 g.
 * MessageTree also types trees with quite different keys, so it does not report a nutrient left
 * out here.
 */
export const nutrientDescriptions: MessageTree = {
  added_sugars:
    'Zucker, der bei der Herstellung, beim Kochen oder am Tisch dazukommt. Er liefert Energie, aber kaum andere Nährstoffe.',
  ala: 'Die pflanzliche Omega-3-Fettsäure, die dein Körper nicht selbst bildet. Ein kleiner Teil wird in EPA und DHA umgewandelt.',
  alcohol:
    'Liefert 7 kcal pro Gramm und keine Nährstoffe. Alkohol stört Schlaf und Erholung, und keine Menge ist frei von Risiko.',
  beta_tocopherol: 'Eine seltenere Form von Vitamin E. Für die Empfehlung zu Vitamin E zählt sie nicht.',
  betaine:
    'Hilft, Homocystein umzuwandeln und den Wasserhaushalt der Zellen zu regeln. Dein Körper bildet es auch aus Cholin.',
  biotin: 'Wirkt am Stoffwechsel von Fett, Kohlenhydraten und Aminosäuren mit. Ein Mangel ist selten.',
  caffeine:
    'Macht wacher und kann die Ausdauer verbessern. Nach rund fünf Stunden ist noch die Hälfte im Körper, deshalb kann später Kaffee Schlaf kosten. Bleib bei höchstens 200 mg auf einmal und 400 mg am Tag, in der Schwangerschaft bei 200 mg am Tag.',
  calcium:
    'Macht Knochen und Zähne fest und wird gebraucht, damit Muskeln sich anspannen und Nerven Signale weiterleiten.',
  carbohydrate:
    'Die schnellste Energiequelle für Muskeln und Gehirn. Als Glykogen gespeichert, tragen Kohlenhydrate dich durch hartes Training.',
  chloride: 'Hält mit Natrium den Flüssigkeitshaushalt im Gleichgewicht und gehört zur Magensäure.',
  cholesterol:
    'Teil von Zellmembranen, Hormonen und Gallensäuren. Dein Körper bildet genug davon, es muss nicht aus dem Essen kommen.',
  choline:
    'Wichtig für Zellmembranen, für den Fetttransport aus der Leber und für einen Botenstoff zwischen Nerven und Muskeln.',
  chromium: 'Unterstützt vermutlich die Wirkung von Insulin. Ob Menschen darauf angewiesen sind, ist noch umstritten.',
  copper: 'Hilft dem Körper, Eisen zu nutzen, Bindegewebe aufzubauen und in den Zellen Energie zu gewinnen.',
  delta_tocopherol: 'Eine Form von Vitamin E, die Öle vor dem Ranzigwerden schützt. Der Körper behält nur wenig davon.',
  dha: 'Eine langkettige Omega-3-Fettsäure, die in Gehirn und Netzhaut eingebaut wird. Besonders wichtig ist sie in der Schwangerschaft und frühen Kindheit.',
  dihydrophylloquinone: 'Entsteht aus Vitamin K1, wenn Pflanzenöle gehärtet werden. Es wirkt schwächer als K1 selbst.',
  energy:
    'Was dein Körper aus dem Essen gewinnt, um warm zu bleiben, sich zu bewegen und zu erneuern. Über Wochen zeigt sich das Verhältnis zum Verbrauch im Gewicht.',
  epa: 'Eine langkettige Omega-3-Fettsäure. Der Körper bildet daraus Botenstoffe, die Entzündungen mitregeln.',
  ergothioneine:
    'Ein Antioxidans, das nur Pilze und einige Bakterien bilden. Was es beim Menschen bewirkt, wird noch erforscht.',
  fat: 'Speichert Energie, gehört zu jeder Zelle und macht die Vitamine A, D, E und K verfügbar. Die Art des Fetts zählt mehr als die Menge.',
  fiber:
    'Der Teil von Pflanzen, den du nicht verdaust. Ballaststoffe sättigen, halten die Verdauung in Gang und ernähren deine Darmbakterien.',
  fluoride: 'Härtet den Zahnschmelz und macht ihn widerstandsfähiger gegen Säure.',
  folate:
    'Wird für Zellteilung und Blutbildung gebraucht. Vor und zu Beginn einer Schwangerschaft senkt es das Risiko von Neuralrohrdefekten.',
  gamma_tocopherol:
    'In vielen Pflanzenölen die häufigste Form von Vitamin E. Im Blut findet sich davon viel weniger als von Alpha-Tocopherol.',
  glutathione:
    'Eines der zelleigenen Antioxidantien. Bei der Verdauung wird es größtenteils abgebaut, dein Körper bildet es aus Aminosäuren selbst.',
  hydration:
    'Transportiert Nährstoffe, kühlt dich beim Schwitzen und hält den Kreislauf in Gang. Bei Hitze und beim Training brauchst du mehr.',
  insoluble_fiber: 'Gibt dem Stuhl Volumen und hilft der Nahrung durch den Darm.',
  iodine: 'Daraus bildet die Schilddrüse ihre Hormone. Sie bestimmen das Tempo deines Stoffwechsels.',
  iron: 'Trägt Sauerstoff im Blut und in den Muskeln. Menstruation, Schwangerschaft und viel Ausdauertraining erhöhen den Bedarf.',
  linoleic_acid: 'Die Omega-6-Fettsäure, die aus der Nahrung kommen muss. Sie hält die Schutzschicht der Haut intakt.',
  magnesium:
    'Ist an mehreren Hundert Enzymreaktionen beteiligt, etwa an der Entspannung der Muskeln und der Energiegewinnung.',
  manganese: 'Unterstützt Enzyme, die Knochen und Knorpel aufbauen und Zellen schützen.',
  menaquinone_4: 'Eine Form von Vitamin K2 aus tierischen Lebensmitteln. Gewebe können sie auch aus K1 bilden.',
  molybdenum: 'Ein Helfer von Enzymen, die schwefelhaltige Aminosäuren und Purine abbauen.',
  monounsaturated_fat:
    'Ein Fett, das bei Raumtemperatur flüssig ist. Anstelle von gesättigtem Fett senkt es das LDL-Cholesterin.',
  net_carbohydrate:
    'Alle Kohlenhydrate ohne Ballaststoffe: der Teil, den dein Körper verdaut und der den Blutzucker erhöht.',
  niacin:
    'Hilft, aus Nahrung nutzbare Energie zu machen. Der Körper kann es auch aus der Aminosäure Tryptophan bilden.',
  omega_3:
    'Eine Familie mehrfach ungesättigter Fettsäuren für Zellmembranen, Herz und Gehirn. ALA kommt aus Pflanzen, EPA und DHA vor allem aus dem Meer.',
  omega_6:
    'Mehrfach ungesättigte Fettsäuren für Haut und Zellmembranen. Die meisten Menschen nehmen ganz von selbst genug davon auf.',
  pantothenic_acid: 'Teil von Coenzym A, mit dem deine Zellen Fett, Kohlenhydrate und Protein verwerten.',
  phosphorus: 'Bildet mit Kalzium Knochen und Zähne und gehört zu ATP, der Energiewährung der Zellen.',
  phylloquinone:
    'Die wichtigste Form von Vitamin K im Essen, gebildet von grünen Pflanzen. Fett verbessert die Aufnahme.',
  phytosterols:
    'Pflanzenstoffe, die Cholesterin ähneln. Etwa 2 g am Tag verringern, wie viel Cholesterin der Darm aufnimmt.',
  polyunsaturated_fat:
    'Dazu zählen die lebensnotwendigen Omega-3- und Omega-6-Fettsäuren, die dein Körper nicht herstellen kann.',
  potassium:
    'Steuert Nervensignale, Muskeln und Herzschlag. Reichlich Kalium wirkt dem Einfluss von Salz auf den Blutdruck entgegen.',
  protein:
    'Baut Muskeln, Sehnen, Enzyme und Abwehrzellen auf und repariert sie. Über den Tag verteilt unterstützt es dein Training am besten.',
  riboflavin:
    'Wird gebraucht, um Energie aus Nahrung freizusetzen und andere B-Vitamine zu aktivieren. Licht zerstört es.',
  saturated_fat:
    'Bei Raumtemperatur meist fest. Zu viel davon erhöht das LDL-Cholesterin und damit das Risiko für Herzkrankheiten.',
  selenium: 'Teil von Enzymen, die Zellen schützen und Schilddrüsenhormone aktivieren.',
  sodium:
    'Regelt Flüssigkeit und Blutdruck und geht mit dem Schweiß verloren. Das meiste stammt aus dem Salz in Fertigprodukten.',
  soluble_fiber:
    'Quillt im Darm zu einem Gel auf. Das bremst den Anstieg des Blutzuckers und kann das LDL-Cholesterin senken.',
  sugars: 'Alle Zucker zusammen: die aus Obst und Milch und die zugesetzten.',
  thiamin:
    'Damit gewinnen Nerven und Muskeln Energie aus Kohlenhydraten. Je mehr du davon isst, desto höher ist der Bedarf.',
  trans_fat: 'Erhöht das LDL- und senkt das HDL-Cholesterin. Je weniger, desto besser.',
  vitamin_a_rae:
    'Wichtig für das Sehen im Dunkeln, die Haut und die Abwehr. RAE zählt Retinol und die Carotine, die der Körper in Retinol umwandelt. Zu viel Retinol kann dem ungeborenen Kind schaden: Meide in der Schwangerschaft Leber und Präparate mit Retinol.',
  vitamin_b12:
    'Hält Nerven gesund und hilft, rote Blutkörperchen zu bilden. Pflanzen enthalten praktisch keines; wer vegan isst, braucht deshalb ein Präparat oder angereicherte Lebensmittel.',
  vitamin_b6: 'Ist am Proteinstoffwechsel beteiligt und daran, Nervenbotenstoffe und Hämoglobin zu bilden.',
  vitamin_c: 'Wird für Kollagen in Haut und Sehnen gebraucht. Außerdem hilft es, Eisen aus Pflanzen aufzunehmen.',
  vitamin_d:
    'Sorgt dafür, dass der Körper Kalzium aufnimmt, und unterstützt Knochen und Muskeln. Die Haut bildet es im Sonnenlicht, im Winter kaum.',
  vitamin_d2:
    'Die Form von Vitamin D, die Pilze unter UV-Licht bilden. Sie erhöht den Blutspiegel weniger nachhaltig als D3.',
  vitamin_d3: 'Die Form von Vitamin D, die die Haut in der Sonne bildet und die in tierischen Lebensmitteln steckt.',
  vitamin_e: 'Schützt die Fette in den Zellmembranen vor Oxidation. Für die Empfehlung zählt nur Alpha-Tocopherol.',
  vitamin_k:
    'Wird für Blutgerinnung und Knochen gebraucht. Wenn du Gerinnungshemmer nimmst, halte die Zufuhr gleichmäßig und hol dir ärztlichen Rat.',
  zinc: 'Wirkt bei Wundheilung, Abwehr und Zellteilung mit. Aus pflanzlichen Lebensmitteln wird es schlechter aufgenommen.',
}
