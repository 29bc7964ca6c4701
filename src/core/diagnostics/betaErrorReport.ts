/*
 * Gives the shape of one report and the guard that untyped values must pass before they count as
 * one.
 */
import { isPlainObject } from '@/foundation/storage/json'

export interface BetaErrorReport {
  readonly id: string
  readonly occurredAt: string
  readonly operation: string
  readonly details: string
}

/**
 * Length counts UTF-16 units, so most emoji use up two.
 */
const isText = (value: unknown, longest: number): value is string =>
  typeof value === 'string' && value.length <= longest

export const isBetaErrorReport = (value: unknown): value is BetaErrorReport =>
  isPlainObject(value) &&
  isText(value.id, 100) &&
  value.id !== '' &&
  isText(value.occurredAt, 40) &&
  !Number.isNaN(Date.parse(value.occurredAt)) &&
  isText(value.operation, 160) &&
  isText(value.details, 12_000)
