export const labReferenceBases = [
  // Whose reference range a laboratory value has.
  'adults',
  'women',
  'men',
  'pregnancy',
  'second_trimester',
  // Why it has none although others have one.
  'minor',
  'unknown_sex',
  'changed_by_pregnancy',
] as const
export type LabReferenceBasis = (typeof labReferenceBases)[number]
