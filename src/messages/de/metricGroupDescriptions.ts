/*
 * Explains each nutrient group in one German sentence, using the same group keys as the German
 * group names in metricGroups.
 */
import type { MessageTree } from '../messageTree'

/**
 * A group added, renamed or removed here needs the same change in metricGroups, or a group ends up
 * with a name but no description, or the reverse. The texts also state what a group contains, for
 * example both kinds of fibre under carbohydrates, so moving a nutrient between groups can make a
 * sentence untrue.
 */
export const metricGroupDescriptions: MessageTree = {
  amino_acids: 'Die Bausteine von Protein, von denen neun aus der Nahrung kommen müssen.',
  carbohydrates: 'Verwertbare Kohlenhydrate und die beiden Arten von Ballaststoffen.',
  essentials: 'Kalorien, Protein, Kohlenhydrate, Ballaststoffe und Fett: woraus jede Mahlzeit besteht.',
  fats: 'Einzelne Fettsäuren, Cholesterin und pflanzliche Sterole.',
  minerals: 'Elemente für Knochen, Nerven, Muskeln, Blut und den Flüssigkeitshaushalt.',
  other: 'Flüssigkeit, Alkohol, Koffein und weitere Stoffe aus Essen und Trinken.',
  vitamins: 'Stoffe, die dein Körper in kleinen Mengen braucht und meist nicht selbst bilden kann.',
}
