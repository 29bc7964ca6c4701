/*
 * Turns a unit code into the text written beside a lab or nutrient value.
 */
import { unitSymbol } from './unitSymbols'

/** Units whose code is not how they are written. */
export const recordUnitLabels: Readonly<Record<string, string>> = Object.freeze({
  ug_l: 'µg/L',
  mg_l: 'mg/L',
  mmol_l: 'mmol/L',
  g_dl: 'g/dL',
  miu_l: 'mIU/L',
  mu_l: 'mIU/L',
  ng_ml: 'ng/mL',
  ug_dfe: 'µg DFE',
  kcal: 'kcal',
  kg: 'kg',
  cm: 'cm',
  min: 'min',
})

export function unitLabel(unitCode: unknown): string {
  const code = String(unitCode)
  const label = Object.hasOwn(recordUnitLabels, code) ? recordUnitLabels[code] : undefined
  const symbol = unitSymbol(code)
  // The table above wins: ug_dfe gives "µg DFE", not "µg". A code without a symbol gets slashes,
  // so kcal_day becomes "kcal/day".
  return label ?? (symbol === code ? code.replaceAll('_', '/') : symbol)
}
