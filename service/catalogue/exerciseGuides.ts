import { arms } from './guides/arms'
import { back } from './guides/back'
import { chest } from './guides/chest'
import type { Guides } from './guides/guide'
import { legs } from './guides/legs'
import { mobility } from './guides/mobility'
import { shoulders } from './guides/shoulders'
import { sports } from './guides/sports'
import { trunk } from './guides/trunk'
import { wholeBody } from './guides/wholeBody'

export const exerciseGuides: Guides = {
  ...legs,
  ...chest,
  ...shoulders,
  ...back,
  ...arms,
  ...trunk,
  ...wholeBody,
  ...mobility,
  ...sports,
}
