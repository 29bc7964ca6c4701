/*
 * Validates where a record or a piece of evidence came from, using the shared text formats and
 * vocabularies. The object schemas are strict, so an unknown key fails the parse instead of being
 * dropped. The types are inferred from the schemas and follow any change to them.
 */
import { z } from 'zod'
import { dayKey, instantWithOffset, longText, text, trimmed } from './textFormats'
import { ConnectedService, EvidenceEntityKind, EvidenceRelationship, RecordSourceType } from './vocabulary'

/**
 * quote and reason must be present but may be null, and a blank string fails. connectedService may
 * be left out but not null.
 */
export const RecordSourceSchema = z.strictObject({
  connectedService: z.enum(ConnectedService).optional(),
  dataOriginPackageName: trimmed(1, 240).optional(),
  recordingClient: trimmed(1, 120).nullable().optional(),
  type: z.enum(RecordSourceType),
  label: trimmed(1, 180),
  quote: longText.nullable(),
  reason: longText.nullable(),
})
export type RecordSource = z.infer<typeof RecordSourceSchema>

export const SourceMaterialSchema = z.strictObject({
  sourceMaterialId: z.int().positive(),
  title: text(0, 240),
  authoredOn: dayKey.nullable(),
})
export type SourceMaterial = z.infer<typeof SourceMaterialSchema>

/** The fields with which a goal, its reviews and its evidence say who stated them, when and in which words. */
export const provenanceFields = {
  sourceType: z.enum(RecordSourceType),
  sourceLabel: text(0, 180).nullable(),
  sourceExcerpt: text(0, 3000).nullable(),
  occurredAt: instantWithOffset,
}

export const EvidenceReferenceSchema = z.strictObject({
  label: z.string().min(1),
  context: z.string().nullable(),
  occurredAt: instantWithOffset.nullable(),
  relationship: z.enum(EvidenceRelationship),
  kind: z.enum(EvidenceEntityKind),
  id: z.int().positive(),
})
export type EvidenceReference = z.infer<typeof EvidenceReferenceSchema>
