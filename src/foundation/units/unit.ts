/**
 * Converts quantities between units of the same dimension by way of a base unit, the one with
 * scale 1: kg, m or s. Each unit checks and freezes its definition when built, so conversion can
 * rely on it.
 */
export const Dimension = { Mass: 'mass', Distance: 'distance', Time: 'time' } as const
export type Dimension = (typeof Dimension)[keyof typeof Dimension]

export interface UnitDefinition {
  readonly code: string
  /** Shown after values. */
  readonly symbol: string
  readonly dimension: Dimension
  readonly scaleToBase: number
  /**
   * Added after scaling, so it is counted in the base unit.
   */
  readonly offsetToBase: number
}

export class Unit {
  readonly definition: UnitDefinition

  constructor(definition: UnitDefinition) {
    const { code, scaleToBase, offsetToBase } = definition
    if (!(Number.isFinite(scaleToBase) && scaleToBase > 0 && Number.isFinite(offsetToBase))) {
      throw new Error(`Unit '${code}' has invalid conversion metadata.`)
    }
    // Copied before freezing, so the caller's object stays changeable and cannot alter the checked
    // values.
    this.definition = Object.freeze({ ...definition })
  }

  convert(value: number, target: Unit): number {
    const from = this.definition
    const to = target.definition
    if (!Number.isFinite(value)) throw new Error('A physical quantity must be finite.')
    if (from.dimension !== to.dimension) {
      throw new Error(`Cannot convert '${from.code}' to incompatible unit '${to.code}'.`)
    }
    // Into the base unit, then out of it: 5 km is 5 × 1000 / 1609.344, about 3.107 mi.
    return (value * from.scaleToBase + from.offsetToBase - to.offsetToBase) / to.scaleToBase
  }
}

const unit = (code: string, dimension: Dimension, scaleToBase: number) =>
  new Unit({ code, symbol: code, dimension, scaleToBase, offsetToBase: 0 })

export const unitTable = Object.freeze({
  kg: unit('kg', Dimension.Mass, 1),
  lb: unit('lb', Dimension.Mass, 0.45359237),
  ft: unit('ft', Dimension.Distance, 0.3048),
  m: unit('m', Dimension.Distance, 1),
  km: unit('km', Dimension.Distance, 1000),
  mi: unit('mi', Dimension.Distance, 1609.344),
  s: unit('s', Dimension.Time, 1),
  min: unit('min', Dimension.Time, 60),
  h: unit('h', Dimension.Time, 3600),
})
export type UnitCode = keyof typeof unitTable

/**
 * Looks at own keys, so an inherited name such as `constructor` is not taken for a unit.
 */
export const isUnitCode = (code: string | null | undefined): code is UnitCode =>
  typeof code === 'string' && Object.hasOwn(unitTable, code)
