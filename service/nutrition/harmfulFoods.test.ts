/*
 * Holds the name patterns for liver, alcohol and caffeine, and the reckoning of alcohol from
 * energy, against examples and against the table of plain foods. The examples fix the borderline
 * wordings. The table then serves as a larger sample, in which the amounts of alcohol and caffeine
 * say what the names should give. A food or a name that is added to the table can therefore fail
 * these tests without any change to a pattern.
 */
import { expect, it } from 'vitest'
import { plainFoods } from './foods/plainFoods'
import { hidesAlcohol, namesAlcohol, namesCaffeine, namesLiver } from './harmfulFoods'

// Each row holds a label, the function to test, names that it must know and names that it must
// leave alone. Many differ only in a detail: "Bier, alkoholfrei" stays one food and is spared,
// while "Rotwein, alkoholfreies Bier" is split at the comma, so the wine is judged alone. "Rum,
// 0,04 l" counts although "0,0 %" spares a drink, because another digit follows its "0,0".
it.each([
  [
    'liver',
    namesLiver,
    [
      'Chicken livers, fried',
      'Liverwurst sandwich',
      'Cod liver oil',
      'Pâté',
      'toast with duck pate',
      'Haggis',
      'Foie gras',
      'Foie de veau',
      'Faggots and peas',
      'Kalbsleberwurst',
      'Speckleberwurst',
      'LEBERPASTETE',
      'Gänsepastete',
      'Leberknödelsuppe',
      'Lebertran',
      'Suuri Läberli',
      'Leberwurst ohne Brot',
      'Leberwurst mit veganer Mayonnaise',
      'Liver, vegan mayonnaise',
      'Leber auf veganem Püree',
      'Leber-Gemüse-Pfanne',
      'Innereien',
    ],
    [
      'Leberkäse mit Kleber',
      'Leberkaese, Leberkassemmel',
      'Leberblümchen',
      'Weizenkleber',
      'Gut für die Leberwerte',
      'Pizza delivery',
      'Liverpool roast',
      'Vegane Leberwurst',
      'Leberwurst, vegan',
      'Leberwurst (vegetarisch)',
      'Vegetarian chicken liver pâté',
      'Liver-free pâté',
      'Brot ohne Kalbsleberwurst',
      'Salmon pâté',
      'Räucherlachspastete',
      'Königinpastete',
      'Mushroom pâté',
      'Pâte brisée',
      'Braunschweiger Mettwurst',
    ],
  ],
  [
    'alcohol',
    namesAlcohol,
    [
      'Beer',
      'two beers',
      'Weißbier',
      'Radler',
      'Glühwein',
      'Weißweinschorle',
      'Rotweinsoße',
      'Mulled wine',
      'Sekt',
      'Gin and tonic',
      'Liqueur chocolates',
      'Eierlikoer',
      'Weinbrandbohnen',
      'Rumkugeln',
      'Rum, 0,04 l',
      'Bier 5,0 %',
      'Flavoured beer',
      'Rotwein, alkoholfreies Bier',
      'Bier mit Limonade',
      'Riesling',
      'Grauburgunder 0,2 l',
      'Rosé 0,2 l',
      'Glas Rosé',
      'Sangría',
      'Dry martini',
      'Aperol Spritz',
      'Piña Colada',
      'Erdbeerbowle',
      'Hugo Spritz',
      '2 Hugo',
    ],
    [
      'Alkoholfreies Weißbier',
      'Bier, alkoholfrei',
      'Beer (alcohol-free)',
      'Non-alcoholic wine',
      'Radler 0,0 %',
      'Bier mit 0,0 % Alkohol',
      'Sekt ohne Alkohol',
      'Pasta without wine',
      'Malzbier',
      'Ginger beer',
      'Schwein mit Weintrauben',
      'White wine vinegar',
      'Weinessig',
      'Bierschinken',
      'Insekt',
      'Whisked eggs',
      'Schnäppchen',
      'Rumpsteak with ginger',
      'Virgin Mojito',
      'Dinner with Hugo',
      'Martini-Gans mit Rotkohl',
      'Lammrücken, rosé gebraten',
      'Rose water',
      'Pizza Margarita',
      'Poké bowl',
      'Kinderbowle',
    ],
  ],
  [
    'caffeine',
    namesCaffeine,
    [
      'Iced coffee',
      'Eiskaffee',
      'Latte macchiato',
      'Teas',
      'Eistee Pfirsich',
      'Cola ohne Zucker',
      'Energydrink',
      'Schokomüsli',
      'Eiscafé',
      'Café au lait',
      'Frappuccino',
      'Earl Grey',
      'Spezi',
      'Red Bull',
    ],
    [
      'Herbal tea',
      'Früchtetee',
      'Pfefferminztee mit Honig',
      'Decaf coffee',
      'Kaffee, koffeinfrei',
      'Cola without caffeine',
      'Beefsteak',
      'Chicken escalope',
      'Colander salad',
    ],
  ],
] as const)('knows %s by its usual names, and raises no false alarm', (_name, isNamed, harmful, harmless) => {
  // Only the names that were judged wrongly are left, so a failure shows just those.
  expect(harmful.filter((name) => !isNamed(name))).toEqual([])
  expect(harmless.filter((name) => isNamed(name))).toEqual([])
})

it('judges each food of the table by any of its names', () => {
  const foods = plainFoods.map(({ name, also, nutrients }) => ({
    names: [name.en, name.de, ...also.en, ...also.de],
    hasAlcohol: (nutrients.alcohol ?? 0) > 0,
    hasCaffeine: (nutrients.caffeine ?? 0) > 0,
  }))
  // No nutrient tells of liver, so the matches are written out, in the order of the foods and
  // their names.
  expect(foods.flatMap((food) => food.names.filter(namesLiver))).toEqual(['Liver sausage', 'Leberwurst', 'liverwurst'])
  expect(foods.flatMap((food) => food.names.filter((name) => namesAlcohol(name) !== food.hasAlcohol))).toEqual([])
  // Black tea and herbal tea are both looked for as tea.
  const withCaffeine = new Set(foods.flatMap(({ names, hasCaffeine }) => (hasCaffeine ? names : [])))
  // A name that several foods share counts as having caffeine as soon as one of them has some.
  // Judged food by food, as alcohol is above, such a name would fail for the food without it.
  expect(foods.flatMap(({ names }) => names.filter((name) => namesCaffeine(name) !== withCaffeine.has(name)))).toEqual(
    [],
  )
})

it('finds alcohol by the energy that the other amounts leave open, and in no other food', () => {
  // Alcohol is taken out first, as `hidesAlcohol` returns false whenever it is given. With 43
  // kcal, 0.5 g of protein and 3.5 g of carbohydrate, 43 - 4 * 4 = 27 stays open, which is more
  // than both 20 and a quarter of the energy.
  const wrong = plainFoods.filter(({ nutrients: { alcohol = 0, ...others } }) => hidesAlcohol(others) !== alcohol > 0)
  expect(wrong.map(({ name }) => name.en)).toEqual([])
})
