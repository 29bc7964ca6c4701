/*
 * Holds the English texts about supplements as one nested object: a name and a short explanation
 * for every single supplement and every group, followed by the loose labels, counts and notices
 * around them. Nothing here runs. A dotted key such as `entries.iron.label` is walked name by name
 * by `readMessage`, which then picks a plural form and fills the names in braces. `satisfies`
 * checks the nesting against `MessageTree` yet keeps the exact property names in the type, and it
 * is from such names that `MessageKey` is built.
 */
import type { MessageTree } from '../messageTree'

/**
 * Renaming a property changes the keys that callers use, so `keyFromCode` callers have to follow
 * by hand because their keys escape the check. In `count` and `recordedDays`, ` | ` separates the
 * form for one from the form for more: 1 gives "1 supplement" and 3 gives "3 supplements". There
 * is no third form for none, so 0 falls back to the last one and gives "0 supplements".
 * `overviewSummary` has a single form, which serves for every number. A value that the caller
 * leaves out becomes empty text, so `lastRecorded` without `date` ends after "on".
 */
export const supplements = {
  entries: {
    beta_alanine: {
      label: 'Beta-alanine',
      description:
        'Raises carnosine in the muscles over several weeks, which helps in hard efforts of one to ten minutes. A harmless tingling of the skin is common.',
    },
    caffeine: {
      label: 'Caffeine',
      description:
        'Tablets or gum taken before or during exercise to feel more awake and hold a higher pace. Count coffee and tea as well.',
    },
    calcium: {
      label: 'Calcium',
      description:
        'For bones when food does not supply enough, for example without dairy products. Take it at a different time from iron.',
    },
    carbohydrate_supplement: {
      label: 'Carbohydrate gel or drink',
      description: 'Quickly available energy during long or intense sessions, usually from about an hour upwards.',
    },
    choline: {
      label: 'Choline',
      description:
        'Supplements a diet with few eggs and little meat. The need is higher in pregnancy and while breastfeeding.',
    },
    collagen: {
      label: 'Collagen',
      description:
        'A protein from connective tissue, often taken with vitamin C before training. Evidence for tendons and joints is still thin.',
    },
    creatine: {
      label: 'Creatine',
      description:
        'Refills the muscles’ store for short, hard efforts. 3 to 5 g a day are usual; the scales may show a little more water at first.',
    },
    electrolytes: {
      label: 'Electrolytes',
      description:
        'Sodium and other salts for long sessions, heat and heavy sweating. Normal meals are enough after short workouts.',
    },
    essential_amino_acids: {
      label: 'Essential amino acids (EAA)',
      description:
        'The nine amino acids that have to come from food. With enough protein in your meals they add little.',
    },
    fibre: {
      label: 'Fibre',
      description:
        'Psyllium and similar products for regular digestion. Start with a little and drink plenty of water with it.',
    },
    folate: {
      label: 'Folic acid',
      description: 'Recommended when you would like to become pregnant and in the first twelve weeks of pregnancy.',
    },
    iodine: {
      label: 'Iodine',
      description:
        'For the thyroid when you eat little fish, dairy or iodised salt. With a thyroid condition, ask your doctor first.',
    },
    iron: {
      label: 'Iron',
      description:
        'Makes sense when a blood test shows a deficiency. Vitamin C improves absorption; coffee and tea reduce it.',
    },
    magnesium: {
      label: 'Magnesium',
      description: 'Tops up a diet with few nuts, wholegrains and pulses. High doses have a laxative effect.',
    },
    multivitamin: {
      label: 'Multivitamin',
      description: 'Many vitamins and minerals in one product. Check the amounts if you take single ones as well.',
    },
    nitrate: {
      label: 'Nitrate (beetroot)',
      description:
        'Usually beetroot juice, drunk two to three hours before the start. It can lower the oxygen needed at a given pace.',
    },
    omega_3: {
      label: 'Omega-3',
      description: 'EPA and DHA from fish or algae oil for weeks without oily fish.',
    },
    prenatal_multivitamin: {
      label: 'Prenatal multivitamin',
      description:
        'Folic acid, iodine and further nutrients in amounts for pregnancy. Choose it together with your doctor or midwife.',
    },
    probiotics: {
      label: 'Probiotics',
      description: 'Live bacteria or yeasts for the gut. What they do depends on the strain.',
    },
    protein_powder: {
      label: 'Protein powder',
      description: 'Whey, casein or plant protein when a meal falls short of your target or there is no time to cook.',
    },
    sodium_bicarbonate: {
      label: 'Sodium bicarbonate',
      description:
        'Buffers acid in very hard efforts of up to about ten minutes. It often upsets the stomach, so try it in training first.',
    },
    vitamin_b12: {
      label: 'Vitamin B12',
      description: 'Necessary on a vegan diet, and often useful with a vegetarian one or in older age.',
    },
    vitamin_d: {
      label: 'Vitamin D',
      description:
        'For the darker months or when little sun reaches your skin. A blood test shows whether you need it.',
    },
    zinc: {
      label: 'Zinc',
      description: 'For a diet with little of it. High doses over weeks hinder the absorption of copper.',
    },
  },
  groups: {
    combinations: {
      label: 'Combinations',
      description: 'Several vitamins and minerals in one product.',
    },
    digestion: {
      label: 'Digestion',
      description: 'Fibre and live cultures for the gut.',
    },
    fats_oils: {
      label: 'Fats and oils',
      description: 'Essential fatty acids as oil or capsules.',
    },
    other: {
      label: 'Other',
      description: 'Products in your routine that fit none of the other groups.',
    },
    performance: {
      label: 'Performance',
      description: 'Substances with evidence for certain sports and efforts.',
    },
    protein_recovery: {
      label: 'Protein and recovery',
      description: 'Protein and its building blocks to complement your meals.',
    },
    training_fuel_hydration: {
      label: 'Fuel and fluids for training',
      description: 'Carbohydrates and salts for use during exercise.',
    },
    vitamins_minerals: {
      label: 'Vitamins and minerals',
      description: 'Single nutrients that close a particular gap.',
    },
  },
  overviewSummary: '{count} in your routine',
  directoryTitle: 'All supplements',
  search: 'Search supplements',
  searchPlaceholder: 'Creatine, vitamin D, omega-3…',
  myTitle: 'Your supplements',
  currentLabel: 'In your routine',
  count: '{count} supplement | {count} supplements',
  noMatches: 'No supplement matches your search.',
  openGroup: 'Open group',
  allGroups: 'All groups',
  viewAll: 'All supplements',
  back: 'Supplements',
  routine: 'Your routine',
  routineMissing: 'This supplement is not part of your routine.',
  recorded: 'Recorded intake',
  recordedDays: '{count} day in the last 30 days | {count} days in the last 30 days',
  lastRecorded: 'Last taken on {date}',
  sources: 'Sources',
  customDescription: 'A supplement that you added yourself.',
  unavailableTitle: 'Supplement not found',
  unavailableBody:
    'This supplement is neither in the directory nor in your routine. Open all supplements to find another one.',
} satisfies MessageTree
