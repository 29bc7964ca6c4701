/*
 * Holds the foods and recipes of the demo as constants, with their texts in English and German.
 * Small helpers build the food table, and the recipes refer to foods by key instead of repeating a
 * name or category. The types are tied in a chain: the keys of the food table become a union,
 * ingredient tuples accept just that union, and the recipe table is checked against those tuples.
 * A misspelt food therefore fails to compile. Nothing here computes or changes at run time, and
 * choosing the language is left to the reader of the tables.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'

/** A text in both languages. */
export type Words = Readonly<Record<ContentLanguage, string>>

/**
 * The order is English first, then German. Both parameters are plain strings, so swapped arguments
 * compile and show up only as text in the wrong language. The return type demands a text for each
 * ContentLanguage, so adding a language to that type stops the build here first.
 */
const words = (en: string, de: string): Words => ({ en, de })

/**
 * What a recipe can find out about an ingredient through its key. How much is needed stands in the
 * recipe's tuple, because the same food turns up in different amounts: spinach is 40 g in
 * quinoaBowl and 250 g in spinachPasta.
 */
export interface DemoFood {
  /**
   * The wording has to suit an amount without a unit, which is why countable foods are in the
   * plural and some name the piece itself. ['garlic', 3] means three of 'Garlic cloves', and
   * ['parsley', 1] means one of 'Parsley bunches'.
   */
  readonly name: Words
  /**
   * Follows the form in which the food is bought, not its kind. Blueberries and peas are 'frozen'
   * although they grow like produce, and tomatoes are 'produce' while chopped tomatoes are
   * 'pantry'. Fish, meat and tofu are 'refrigerated', apart from milk products and eggs.
   */
  readonly category: 'produce' | 'bakery' | 'dairy_eggs' | 'pantry' | 'frozen' | 'refrigerated'
  /** Usually at home. */
  readonly staple?: true
}

/**
 * The declared return type widens the entry to DemoFood, so the compiler knows the category of an
 * apple only as one of the six, although the value is 'produce'. Entries written out as literals
 * in the table below keep their exact category in the type.
 */
const produce = (en: string, de: string): DemoFood => ({ name: words(en, de), category: 'produce' })
const dairy = (en: string, de: string): DemoFood => ({ name: words(en, de), category: 'dairy_eggs' })
/**
 * Also the base of staple below, so a change to the category here moves the staples along with the
 * other dry goods.
 */
const pantry = (en: string, de: string): DemoFood => ({ name: words(en, de), category: 'pantry' })
/**
 * Spreads a fresh pantry entry and adds the flag: staple('Honey', 'Honig') gives the name { en:
 * 'Honey', de: 'Honig' }, category 'pantry' and staple true. A staple of another category cannot
 * be made with this helper and would have to be written out.
 */
const staple = (en: string, de: string): DemoFood => ({ ...pantry(en, de), staple: true })

/**
 * The satisfies clause checks each entry against DemoFood but keeps the literal keys. A type
 * annotation with Record<string, DemoFood> would lose them, and DemoFoodKey would then accept
 * whatever string a recipe contains. Renaming a key breaks the recipes that use it at compile
 * time, while changing a name is free of that. Some names are the same in both languages, such as
 * Feta, Ricotta and Quinoa, so equal texts do not mean that a translation was forgotten.
 */
export const demoFoods = {
  blueberries: { name: words('Blueberries', 'Heidelbeeren'), category: 'frozen' },
  peas: { name: words('Peas', 'Erbsen'), category: 'frozen' },
  banana: produce('Bananas', 'Bananen'),
  apple: produce('Apples', 'Äpfel'),
  carrots: produce('Carrots', 'Karotten'),
  onion: produce('Onions', 'Zwiebeln'),
  garlic: produce('Garlic cloves', 'Knoblauchzehen'),
  potatoes: produce('Potatoes', 'Kartoffeln'),
  sweetPotato: produce('Sweet potatoes', 'Süßkartoffeln'),
  greenBeans: produce('Green beans', 'Grüne Bohnen'),
  spinach: produce('Spinach', 'Spinat'),
  tomatoes: produce('Tomatoes', 'Tomaten'),
  cucumber: produce('Cucumbers', 'Gurken'),
  pepper: produce('Red peppers', 'Rote Paprika'),
  broccoli: produce('Broccoli', 'Brokkoli'),
  avocado: produce('Avocados', 'Avocados'),
  mushrooms: produce('Mushrooms', 'Champignons'),
  lemon: produce('Lemons', 'Zitronen'),
  ginger: produce('Ginger', 'Ingwer'),
  parsley: produce('Parsley bunches', 'Bund Petersilie'),
  ryeBread: { name: words('Rye bread', 'Roggenbrot'), category: 'bakery' },
  wraps: { name: words('Wholegrain wraps', 'Vollkorn-Wraps'), category: 'bakery' },
  milk: dairy('Milk', 'Milch'),
  yoghurt: dairy('Natural yoghurt', 'Naturjoghurt'),
  eggs: dairy('Eggs', 'Eier'),
  feta: dairy('Feta', 'Feta'),
  ricotta: dairy('Ricotta', 'Ricotta'),
  parmesan: dairy('Parmesan', 'Parmesan'),
  salmon: { name: words('Salmon fillet', 'Lachsfilet'), category: 'refrigerated' },
  chicken: { name: words('Chicken thighs', 'Hähnchenschenkel'), category: 'refrigerated' },
  tofu: { name: words('Firm tofu', 'Fester Tofu'), category: 'refrigerated' },
  oats: pantry('Rolled oats', 'Haferflocken'),
  walnuts: pantry('Walnuts', 'Walnüsse'),
  muesli: pantry('Muesli without sugar', 'Müsli ohne Zucker'),
  redLentils: pantry('Red lentils', 'Rote Linsen'),
  chickpeas: pantry('Chickpeas', 'Kichererbsen'),
  kidneyBeans: pantry('Kidney beans', 'Kidneybohnen'),
  choppedTomatoes: pantry('Chopped tomatoes', 'Gehackte Tomaten'),
  coconutMilk: pantry('Coconut milk', 'Kokosmilch'),
  rice: pantry('Brown rice', 'Vollkornreis'),
  quinoa: pantry('Quinoa', 'Quinoa'),
  pasta: pantry('Wholegrain pasta', 'Vollkornnudeln'),
  noodles: pantry('Udon noodles', 'Udon-Nudeln'),
  barley: pantry('Pearl barley', 'Perlgraupen'),
  tuna: pantry('Tuna in water', 'Thunfisch im eigenen Saft'),
  olives: pantry('Black olives', 'Schwarze Oliven'),
  oliveOil: staple('Olive oil', 'Olivenöl'),
  soySauce: staple('Soy sauce', 'Sojasauce'),
  curryPowder: staple('Curry powder', 'Currypulver'),
  cumin: staple('Ground cumin', 'Gemahlener Kreuzkümmel'),
  stock: staple('Vegetable stock', 'Gemüsebrühe'),
  honey: staple('Honey', 'Honig'),
} as const satisfies Readonly<Record<string, DemoFood>>
/**
 * Derived from the table, so a new food can be used in a recipe as soon as its entry exists, and
 * there is no second list to keep in step.
 */
export type DemoFoodKey = keyof typeof demoFoods

/** Without a unit an amount counts pieces. */
export type DemoIngredient = readonly [food: DemoFoodKey, amount: number, unit?: 'g' | 'ml' | 'tbsp' | 'tsp']

/**
 * One recipe. The compiler checks its shape and its food keys, but not that the numbers agree with
 * the prose: an amount or a time that is also mentioned in a step has to be changed in both
 * places.
 */
export interface DemoMeal {
  /**
   * Should differ from the other titles in both languages. The tests in demoPlans.test.ts match
   * planned, eaten and listed meals by title, and two recipes with one title could not be told
   * apart that way.
   */
  readonly title: Words
  /**
   * The amounts are for the whole dish, not for one serving. Rye bread shows it: 80 g in eggsOnRye
   * for one serving, 160 g in lentilSoup for two. Changing this number alone therefore changes
   * what each person gets.
   */
  readonly servings: number
  /**
   * Work before or beside the heat, kept apart from the cooking time. Porridge has 2 minutes here
   * and 6 of cooking, so 8 altogether.
   */
  readonly preparationMinutes: number
  /**
   * Zero for cold dishes such as chickpeaSalad. It is elapsed time, not the sum of the steps,
   * since steps can overlap: quinoaBowl cooks quinoa for 12 minutes and an egg for 6, yet has 15
   * here. In salmon the steps do follow each other, and 20 + 14 minutes are rounded up to 35.
   */
  readonly cookingMinutes: number
  /**
   * Within this table a food keeps to one unit, with olive oil as the exception: a teaspoon in
   * eggsOnRye, tablespoons elsewhere. Adding up amounts by food alone would mix the two, so a sum
   * has to go by food and unit.
   */
  readonly ingredients: readonly DemoIngredient[]
  /**
   * In the order of cooking. Each step carries both languages in one entry, so the two versions
   * cannot differ in the number of steps. Times and temperatures are part of the text and have to
   * be changed in both, as with '14 minutes' and '14 Minuten' in salmon.
   */
  readonly steps: readonly Words[]
}

/**
 * As with the foods, satisfies checks the entries and leaves the keys literal for DemoMealKey. To
 * read an ingredient, look its first element up in demoFoods: ['oats', 60, 'g'] leads to 'Rolled
 * oats' in the pantry, 60 g, and ['apple', 1] to 'Apples' among the produce, one piece. The tables
 * are readonly to the compiler only; the objects are not frozen at run time, so a write through a
 * cast would reach all who share them.
 */
export const demoMeals = {
  porridge: {
    title: words('Porridge with berries', 'Porridge mit Beeren'),
    servings: 1,
    preparationMinutes: 2,
    cookingMinutes: 6,
    ingredients: [
      ['oats', 60, 'g'],
      ['milk', 250, 'ml'],
      ['blueberries', 80, 'g'],
      ['walnuts', 15, 'g'],
    ],
    steps: [
      words(
        'Simmer the oats in the milk for 5 minutes and keep stirring.',
        'Die Haferflocken 5 Minuten in der Milch köcheln lassen und dabei rühren.',
      ),
      words(
        'Stir in the frozen berries until they have thawed.',
        'Die gefrorenen Beeren unterrühren, bis sie aufgetaut sind.',
      ),
      words('Chop the walnuts and scatter them on top.', 'Die Walnüsse hacken und darüberstreuen.'),
    ],
  },
  yoghurt: {
    title: words('Yoghurt with apple and muesli', 'Joghurt mit Apfel und Müsli'),
    servings: 1,
    preparationMinutes: 5,
    cookingMinutes: 0,
    ingredients: [
      ['yoghurt', 200, 'g'],
      ['apple', 1],
      ['muesli', 50, 'g'],
      ['honey', 1, 'tsp'],
    ],
    steps: [
      words('Grate the apple with its skin.', 'Den Apfel mit der Schale reiben.'),
      words(
        'Mix it with the yoghurt and the honey, and top it with the muesli.',
        'Mit Joghurt und Honig mischen und das Müsli darübergeben.',
      ),
    ],
  },
  eggsOnRye: {
    title: words('Scrambled eggs on rye bread', 'Rührei auf Roggenbrot'),
    servings: 1,
    preparationMinutes: 4,
    cookingMinutes: 5,
    ingredients: [
      ['eggs', 2],
      ['ryeBread', 80, 'g'],
      ['tomatoes', 2],
      ['oliveOil', 1, 'tsp'],
    ],
    steps: [
      words('Toast the bread and slice the tomatoes.', 'Das Brot toasten und die Tomaten aufschneiden.'),
      words(
        'Beat the eggs and let them set slowly in the oil, stirring now and then.',
        'Die Eier verquirlen und im Öl langsam stocken lassen, ab und zu rühren.',
      ),
    ],
  },
  lentilSoup: {
    title: words('Lentil soup with bread', 'Linsensuppe mit Brot'),
    servings: 2,
    preparationMinutes: 10,
    cookingMinutes: 20,
    ingredients: [
      ['redLentils', 160, 'g'],
      ['carrots', 3],
      ['onion', 1],
      ['stock', 800, 'ml'],
      ['lemon', 1],
      ['ryeBread', 160, 'g'],
      ['cumin', 1, 'tsp'],
    ],
    steps: [
      words(
        'Dice the onion and the carrots and soften them in a little oil with the cumin.',
        'Zwiebel und Karotten würfeln und mit dem Kreuzkümmel in etwas Öl anschwitzen.',
      ),
      words(
        'Add the lentils and the stock and simmer for 15 minutes.',
        'Linsen und Brühe dazugeben und 15 Minuten köcheln lassen.',
      ),
      words(
        'Blend half of the soup, season it with lemon juice and serve it with the bread.',
        'Die Hälfte der Suppe pürieren, mit Zitronensaft abschmecken und mit dem Brot servieren.',
      ),
    ],
  },
  chickpeaSalad: {
    title: words('Chickpea salad with feta', 'Kichererbsensalat mit Feta'),
    servings: 1,
    preparationMinutes: 15,
    cookingMinutes: 0,
    ingredients: [
      ['chickpeas', 150, 'g'],
      ['feta', 70, 'g'],
      ['cucumber', 1],
      ['pepper', 1],
      ['parsley', 1],
      ['lemon', 1],
      ['oliveOil', 1, 'tbsp'],
    ],
    steps: [
      words(
        'Dice the cucumber and the pepper and chop the parsley.',
        'Gurke und Paprika würfeln und die Petersilie hacken.',
      ),
      words(
        'Mix everything with the chickpeas, the lemon juice and the oil.',
        'Alles mit Kichererbsen, Zitronensaft und Öl mischen.',
      ),
      words('Crumble the feta over it.', 'Den Feta darüberbröseln.'),
    ],
  },
  quinoaBowl: {
    title: words('Quinoa bowl with avocado', 'Quinoa-Bowl mit Avocado'),
    servings: 1,
    preparationMinutes: 10,
    cookingMinutes: 15,
    ingredients: [
      ['quinoa', 70, 'g'],
      ['peas', 80, 'g'],
      ['avocado', 1],
      ['eggs', 1],
      ['spinach', 40, 'g'],
      ['soySauce', 1, 'tbsp'],
    ],
    steps: [
      words(
        'Rinse the quinoa and cook it for 12 minutes; add the peas for the last three.',
        'Den Quinoa abspülen und 12 Minuten kochen, die Erbsen in den letzten drei Minuten dazugeben.',
      ),
      words('Boil the egg for 6 minutes and halve it.', 'Das Ei 6 Minuten kochen und halbieren.'),
      words(
        'Arrange everything on the spinach and season it with soy sauce.',
        'Alles auf dem Spinat anrichten und mit Sojasauce würzen.',
      ),
    ],
  },
  tunaPasta: {
    title: words('Pasta salad with tuna', 'Nudelsalat mit Thunfisch'),
    servings: 2,
    preparationMinutes: 10,
    cookingMinutes: 10,
    ingredients: [
      ['pasta', 160, 'g'],
      ['tuna', 140, 'g'],
      ['tomatoes', 4],
      ['olives', 40, 'g'],
      ['greenBeans', 150, 'g'],
      ['oliveOil', 2, 'tbsp'],
    ],
    steps: [
      words(
        'Cook the pasta, with the beans in the same pot for the last 6 minutes.',
        'Die Nudeln kochen, die Bohnen die letzten 6 Minuten im selben Topf.',
      ),
      words('Rinse both in cold water and drain them well.', 'Beides kalt abspülen und gut abtropfen lassen.'),
      words(
        'Mix them with the tuna, the tomatoes, the olives and the oil.',
        'Mit Thunfisch, Tomaten, Oliven und Öl mischen.',
      ),
    ],
  },
  eggWrap: {
    title: words('Wrap with egg and spinach', 'Wrap mit Ei und Spinat'),
    servings: 1,
    preparationMinutes: 5,
    cookingMinutes: 6,
    ingredients: [
      ['wraps', 1],
      ['eggs', 2],
      ['spinach', 60, 'g'],
      ['ricotta', 50, 'g'],
    ],
    steps: [
      words(
        'Make a thin omelette of the eggs and let the spinach wilt on it.',
        'Aus den Eiern ein dünnes Omelett backen und den Spinat darauf zusammenfallen lassen.',
      ),
      words(
        'Spread the ricotta on the warm wrap, put the omelette on top and roll it up.',
        'Den warmen Wrap mit Ricotta bestreichen, das Omelett darauflegen und aufrollen.',
      ),
    ],
  },
  salmon: {
    title: words('Salmon with potatoes and beans', 'Lachs mit Kartoffeln und Bohnen'),
    servings: 2,
    preparationMinutes: 10,
    cookingMinutes: 35,
    ingredients: [
      ['salmon', 300, 'g'],
      ['potatoes', 500, 'g'],
      ['greenBeans', 300, 'g'],
      ['lemon', 1],
      ['oliveOil', 2, 'tbsp'],
    ],
    steps: [
      words(
        'Heat the oven to 200 °C. Halve the potatoes, toss them in oil and bake them for 20 minutes.',
        'Den Ofen auf 200 °C heizen. Die Kartoffeln halbieren, in Öl wenden und 20 Minuten backen.',
      ),
      words(
        'Add the beans and the salmon with slices of lemon and bake for another 14 minutes.',
        'Bohnen und Lachs mit Zitronenscheiben dazulegen und weitere 14 Minuten backen.',
      ),
    ],
  },
  vegetableCurry: {
    title: words('Vegetable curry with rice', 'Gemüsecurry mit Reis'),
    servings: 2,
    preparationMinutes: 15,
    cookingMinutes: 25,
    ingredients: [
      ['sweetPotato', 2],
      ['spinach', 150, 'g'],
      ['chickpeas', 200, 'g'],
      ['coconutMilk', 400, 'ml'],
      ['rice', 140, 'g'],
      ['ginger', 10, 'g'],
      ['curryPowder', 1, 'tbsp'],
    ],
    steps: [
      words('Put the rice on.', 'Den Reis aufsetzen.'),
      words(
        'Fry the grated ginger and the curry powder for a minute, then add the diced sweet potato and the coconut milk.',
        'Geriebenen Ingwer und Currypulver eine Minute anrösten, dann Süßkartoffelwürfel und Kokosmilch dazugeben.',
      ),
      words(
        'Simmer for 15 minutes. Add the chickpeas and the spinach and heat them through.',
        '15 Minuten köcheln lassen. Kichererbsen und Spinat dazugeben und erwärmen.',
      ),
    ],
  },
  roastChicken: {
    title: words('Chicken with roast vegetables', 'Hähnchen mit Ofengemüse'),
    servings: 2,
    preparationMinutes: 10,
    cookingMinutes: 40,
    ingredients: [
      ['chicken', 400, 'g'],
      ['carrots', 4],
      ['pepper', 2],
      ['potatoes', 400, 'g'],
      ['garlic', 3],
      ['oliveOil', 2, 'tbsp'],
    ],
    steps: [
      words(
        'Heat the oven to 200 °C and cut the vegetables into pieces of the same size.',
        'Den Ofen auf 200 °C heizen und das Gemüse in gleich große Stücke schneiden.',
      ),
      words(
        'Toss everything with the oil and the garlic and put the chicken on top.',
        'Alles mit Öl und Knoblauch mischen und das Hähnchen darauflegen.',
      ),
      words(
        'Roast for 40 minutes, until clear juice runs from the meat.',
        '40 Minuten garen, bis aus dem Fleisch klarer Saft läuft.',
      ),
    ],
  },
  spinachPasta: {
    title: words('Pasta with spinach and ricotta', 'Nudeln mit Spinat und Ricotta'),
    servings: 2,
    preparationMinutes: 5,
    cookingMinutes: 15,
    ingredients: [
      ['pasta', 180, 'g'],
      ['spinach', 250, 'g'],
      ['ricotta', 150, 'g'],
      ['garlic', 2],
      ['parmesan', 30, 'g'],
    ],
    steps: [
      words('Cook the pasta and keep a cup of its water.', 'Die Nudeln kochen und eine Tasse vom Kochwasser aufheben.'),
      words(
        'Soften the garlic, let the spinach wilt with it and stir in the ricotta and the water.',
        'Den Knoblauch anschwitzen, den Spinat darin zusammenfallen lassen und Ricotta und Kochwasser unterrühren.',
      ),
      words(
        'Mix in the pasta and grate the parmesan over it.',
        'Die Nudeln untermischen und den Parmesan darüberreiben.',
      ),
    ],
  },
  tofuNoodles: {
    title: words('Fried noodles with tofu', 'Gebratene Nudeln mit Tofu'),
    servings: 2,
    preparationMinutes: 15,
    cookingMinutes: 12,
    ingredients: [
      ['tofu', 250, 'g'],
      ['noodles', 200, 'g'],
      ['broccoli', 1],
      ['carrots', 2],
      ['ginger', 10, 'g'],
      ['soySauce', 3, 'tbsp'],
    ],
    steps: [
      words(
        'Press the tofu dry, dice it and fry it until it is golden.',
        'Den Tofu trocken drücken, würfeln und goldbraun braten.',
      ),
      words(
        'Fry the broccoli and the carrots with the ginger for 5 minutes.',
        'Brokkoli und Karotten mit dem Ingwer 5 Minuten braten.',
      ),
      words(
        'Add the cooked noodles, the tofu and the soy sauce and toss everything in the hot pan.',
        'Gekochte Nudeln, Tofu und Sojasauce dazugeben und alles in der heißen Pfanne schwenken.',
      ),
    ],
  },
  chili: {
    title: words('Bean chili with rice', 'Bohnen-Chili mit Reis'),
    servings: 2,
    preparationMinutes: 10,
    cookingMinutes: 30,
    ingredients: [
      ['kidneyBeans', 400, 'g'],
      ['choppedTomatoes', 400, 'g'],
      ['pepper', 2],
      ['onion', 1],
      ['rice', 140, 'g'],
      ['cumin', 1, 'tsp'],
    ],
    steps: [
      words(
        'Soften the diced onion and peppers with the cumin.',
        'Zwiebel- und Paprikawürfel mit dem Kreuzkümmel anschwitzen.',
      ),
      words(
        'Add the tomatoes and the beans and simmer for 25 minutes.',
        'Tomaten und Bohnen dazugeben und 25 Minuten köcheln lassen.',
      ),
      words('Cook the rice in the meantime.', 'Inzwischen den Reis kochen.'),
    ],
  },
  mushroomBarley: {
    title: words('Mushroom barley risotto', 'Graupenrisotto mit Champignons'),
    servings: 2,
    preparationMinutes: 10,
    cookingMinutes: 40,
    ingredients: [
      ['barley', 160, 'g'],
      ['mushrooms', 300, 'g'],
      ['onion', 1],
      ['stock', 700, 'ml'],
      ['parmesan', 40, 'g'],
      ['parsley', 1],
    ],
    steps: [
      words(
        'Fry the sliced mushrooms until they are brown and set them aside.',
        'Die Champignons in Scheiben braun braten und beiseitestellen.',
      ),
      words(
        'Soften the onion, add the barley and pour in the stock bit by bit over 35 minutes.',
        'Die Zwiebel anschwitzen, die Graupen dazugeben und in 35 Minuten nach und nach die Brühe angießen.',
      ),
      words(
        'Stir in the mushrooms, the parmesan and the parsley.',
        'Champignons, Parmesan und Petersilie unterrühren.',
      ),
    ],
  },
} as const satisfies Readonly<Record<string, DemoMeal>>
/**
 * Overlaps with DemoFoodKey: 'yoghurt' and 'salmon' are keys in both tables. For these two the
 * compiler cannot notice when a food key is passed where a meal key is meant.
 */
export type DemoMealKey = keyof typeof demoMeals
