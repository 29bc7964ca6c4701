/*
 * Provides German unit names for values shown on a card, together with the label of the app as a
 * source. Units sit under `ui.value.unit` and are looked up by code, so the nesting is part of the
 * key path and has to stay as it is.
 */
import type { MessageTree } from '../messageTree'

/**
 * Countable units come as a singular and a plural key, for example `tablet` and `tablets`. Where
 * German uses one form for both, as in "Stück", "Tropfen" and "Wdh.", the text is repeated on
 * purpose of the lookup: dropping `drops` because it equals `drop` would leave the plural code
 * without a label.
 */
export const card: MessageTree = {
  ui: {
    value: {
      unit: {
        serving: 'Portion',
        servings: 'Portionen',
        piece: 'Stück',
        pieces: 'Stück',
        rep: 'Wdh.',
        reps: 'Wdh.',
        tablet: 'Tablette',
        tablets: 'Tabletten',
        capsule: 'Kapsel',
        capsules: 'Kapseln',
        drop: 'Tropfen',
        drops: 'Tropfen',
        spray: 'Sprühstoß',
        sprays: 'Sprühstöße',
        dose: 'Dosis',
        doses: 'Dosen',
        score: 'Punkte',
        value: 'Wert',
        kcal_day: 'kcal/Tag',
        tbsp: 'EL',
        tsp: 'TL',
      },
    },
  },
  source: {
    workspace: 'Zorvel Health',
  },
}
