import { armGuides } from './guides/arms'
import { backGuides } from './guides/back'
import { chestGuides } from './guides/chest'
import type { Guides } from './guides/guide'
import { legGuides } from './guides/legs'
import { mobilityGuides } from './guides/mobility'
import { shoulderGuides } from './guides/shoulders'
import { sportGuides } from './guides/sports'
import { trunkGuides } from './guides/trunk'
import { wholeBodyGuides } from './guides/wholeBody'

export const exerciseGuides: Guides = {
  ...legGuides,
  ...chestGuides,
  ...shoulderGuides,
  ...backGuides,
  ...armGuides,
  ...trunkGuides,
  ...wholeBodyGuides,
  ...mobilityGuides,
  ...sportGuides,
}
