/*
 * Times a search of the German catalogue while a word is typed. One run matches each exercise
 * against each beginning of the word, from “k” to all 10 letters, and the division by 10 leaves
 * the mean time for one letter.
 */
import { matchExerciseSearch } from '@/contract/exercises/exerciseSearch'
import { exerciseCatalogue } from '../../service/catalogue/exerciseCatalogue'
import { type Cost, timeOf } from '../cost'

const typed = 'kreuzheben'

export default async function (): Promise<Cost> {
  const { exercises } = exerciseCatalogue('de')
  const typeAll = () => {
    for (let letters = 1; letters <= typed.length; letters++) {
      for (const exercise of exercises) matchExerciseSearch(exercise, typed.slice(0, letters))
    }
  }
  return {
    what: `Searching ${exercises.length} exercises for each letter of “${typed}”`,
    value: (await timeOf(typeAll)) / typed.length,
    unit: 'ms',
    aim: 4,
  }
}
