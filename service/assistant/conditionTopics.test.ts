/*
 * Pins down mattersTo for English and German titles, asked for food advice alone and for training
 * advice alone.
 */
import { expect, it } from 'vitest'
import { mattersTo } from './conditionTopics'

it.each([
  ['Knee pain, left', { food: false, training: true }],
  ['Runner’s knee', { food: false, training: true }],
  ['Genital herpes', { food: false, training: false }],
  ['Panic attacks', { food: false, training: false }],
  ['Lactose intolerance', { food: true, training: false }],
  ['Hüftschmerzen rechts', { food: false, training: true }],
  // A second condition, or a word that changes the first.
  ['Type 1 diabetes and frozen shoulder', { food: true, training: true }],
  ['Diabetic foot', { food: true, training: true }],
  ['Broken heart syndrome', { food: true, training: true }],
  ['Depression mit Magersucht', { food: true, training: true }],
  ['Hip fracture from osteoporosis', { food: true, training: true }],
  ['Reflux and asthma', { food: true, training: true }],
])('tells %s to whom it matters, and when in doubt to all', (condition, { food, training }) => {
  // Each area is asked by itself, so one title can differ between them. In "Type 1 diabetes and
  // frozen shoulder" the words "type" and "diabetes" belong to no topic, which makes both answers
  // true.
  expect({ food: mattersTo(condition, ['food']), training: mattersTo(condition, ['training']) }).toEqual({
    food,
    training,
  })
})
