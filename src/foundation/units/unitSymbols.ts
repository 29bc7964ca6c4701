const symbols: Readonly<Record<string, string>> = {
  ug: 'µg',
  ug_rae: 'µg',
  ug_dfe: 'µg',
  mg_ne: 'mg',
  mg_ate: 'mg',
  percent: '%',
  ml_kg_min: 'ml/kg/min',
  breaths_min: 'breaths/min',
  mm_hg: 'mmHg',
  g_dl: 'g/dL',
  g_l: 'g/L',
  mg_dl: 'mg/dL',
  mg_l: 'mg/L',
  ug_l: 'µg/L',
  ng_ml: 'ng/mL',
  pg_ml: 'pg/mL',
  nmol_l: 'nmol/L',
  pmol_l: 'pmol/L',
  mmol_l: 'mmol/L',
  mmol_mol: 'mmol/mol',
  miu_l: 'mIU/L',
}

/** A unit as it is written beside a value; the app converts and names the units that it knows by their code. */
export const unitSymbol = (unit: string): string => symbols[unit] ?? unit
