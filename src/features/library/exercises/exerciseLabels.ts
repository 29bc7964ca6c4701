/*
 * Replaces the server's texts of exercises, categories and variants with the app's own where there
 * are any. Each lookup ends in `label`, which hands a table of keys, a code and the server's text
 * as fallback to `keyedLabel`. The larger methods build copies with new texts and leave their
 * input alone. The text function is the only state, so calls may come in any order.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { ExerciseVariant } from '@/contract/exercises/guidance'
import type { CatalogueCategory } from '@/contract/sync/exerciseCatalogue'
import { keyedLabel } from '@/core/locale/keyedLabel'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { CodeKeys } from '@/messages/codes/codeKeys'
import {
  exerciseCategoryDescriptionKeys,
  exerciseCategoryNameKeys,
  exerciseDescriptionKeys,
  exerciseFieldNameKeys,
  exerciseNameKeys,
  exerciseSchemaNameKeys,
  exerciseVariantDescriptionKeys,
  exerciseVariantNameKeys,
} from '@/messages/codes/exerciseKeys'

/**
 * What exercises and categories have in common. A missing `custom` counts as false, through the
 * default in `label`.
 */
interface Described {
  readonly code: string
  readonly label: string
  readonly description: string
  readonly custom?: boolean | undefined
}

/** The texts of exercises in the person's language. What a person made keeps the words that they gave it. */
export class ExerciseLabels {
  constructor(private readonly text: TextFunction) {}

  /**
   * Callers that have no `custom` flag to pass are treated as asking for something built in.
   */
  label(keys: CodeKeys, code: string, fallback: string, custom = false): string {
    return keyedLabel(this.text, keys, code, fallback, custom)
  }

  name(exerciseCode: string, fallback: string): string {
    return this.label(exerciseNameKeys, exerciseCode, fallback)
  }

  field(fieldCode: string, fallback: string): string {
    return this.label(exerciseFieldNameKeys, fieldCode, fallback)
  }

  schema(schemaCode: string, fallback: string): string {
    return this.label(exerciseSchemaNameKeys, schemaCode, fallback)
  }

  /**
   * The key joins both codes, as in `yoga_flow.hatha`, so variants of different exercises can
   * share a code without sharing a name. The flag is the variant's own, not that of its exercise.
   */
  variantName(
    exerciseCode: string,
    { code, label, custom }: Pick<ExerciseVariant, 'code' | 'label' | 'custom'>,
  ): string {
    return this.label(exerciseVariantNameKeys, `${exerciseCode}.${code}`, label, custom)
  }

  /**
   * Translates the variants' descriptions along with their names. Where there are no variants,
   * nothing is spread and the property stays absent.
   */
  definition(exercise: ExerciseDefinition): ExerciseDefinition {
    const { code, categoryCode, categoryLabel, variants } = exercise
    return {
      ...this.described(exercise, exerciseNameKeys, exerciseDescriptionKeys),
      categoryLabel: this.label(exerciseCategoryNameKeys, categoryCode, categoryLabel),
      ...(variants && {
        variants: variants.map((variant) => ({
          ...variant,
          label: this.variantName(code, variant),
          description: this.label(
            exerciseVariantDescriptionKeys,
            `${code}.${variant.code}`,
            variant.description,
            variant.custom,
          ),
        })),
      }),
    }
  }

  /**
   * Works on two levels, each with its own tables of keys, and each category and exercise brings
   * its own `custom` flag. Of a variant only the name is replaced here; its description stays as
   * the server sent it, unlike in `definition`.
   */
  catalogue(categories: readonly CatalogueCategory[]): CatalogueCategory[] {
    return categories.map((category) => ({
      ...this.described(category, exerciseCategoryNameKeys, exerciseCategoryDescriptionKeys),
      exercises: category.exercises.map((exercise) => ({
        ...this.described(exercise, exerciseNameKeys, exerciseDescriptionKeys),
        ...(exercise.variants && {
          variants: exercise.variants.map((variant) => ({
            ...variant,
            label: this.variantName(exercise.code, variant),
          })),
        }),
      })),
    }))
  }

  /**
   * Spreads the thing first and the texts after it, so all other fields survive and the new texts
   * win.
   */
  private described<Thing extends Described>(thing: Thing, names: CodeKeys, descriptions: CodeKeys): Thing {
    const { code, label, description, custom } = thing
    return {
      ...thing,
      label: this.label(names, code, label, custom),
      description: this.label(descriptions, code, description, custom),
    }
  }
}
