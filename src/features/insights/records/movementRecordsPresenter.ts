import type { RouteLocationRaw } from 'vue-router'
import { type PersonalRecord, PersonalRecordKind, RecordSport } from '@/contract/reads/movementProgress'
import { exercisePath } from '@/contract/sync/paths'
import { ExerciseLabels } from '@/features/library/exercises/exerciseLabels'
import { addDays } from '@/foundation/dates/dayKeys'
import { formatDistance, formatElapsedSeconds } from '@/foundation/formatting/activityFormats'
import { FieldDisplay } from '@/foundation/formatting/fieldDisplay'
import type { Formatter } from '@/foundation/formatting/formatter'
import { groupBy } from '@/foundation/numbers/groupBy'
import type { MessageKey } from '@/messages/messageKey'
import { recordMetricValue, recordOverviewLimit, recordSports } from '../movement/recordMetrics'
import { recordedSessionLocation } from '../routes'

export interface RecordSet {
  readonly fromOn: string
  readonly throughOn: string
  readonly records: readonly PersonalRecord[]
}

export const noRecords: RecordSet = Object.freeze({ fromOn: '', throughOn: '', records: [] })

export type RecordFilter = RecordSport | 'all'

export interface RecordRow {
  readonly key: string
  readonly kind: PersonalRecordKind
  readonly label: string
  readonly hideLabel: boolean
  readonly value: string
  readonly date: string
  readonly workout: RouteLocationRaw
}

/** The records of one exercise, or of one running distance. */
export interface RecordEntry {
  readonly key: string
  readonly name: string
  readonly exercise: string | null
  /** Only when all its records were set on one day. */
  readonly date: string | null
  readonly rows: readonly RecordRow[]
}

const kindLabels: Readonly<Record<PersonalRecordKind, MessageKey>> = {
  estimatedMax: 'exercise.strength.estimatedMax',
  heaviest: 'exercise.strength.heaviest',
  bestSetVolume: 'exercise.strength.bestSetVolume',
  mostReps: 'exercise.strength.mostReps',
  hardestSend: 'movement.records.hardestSend',
  distance: 'movement.records.running',
}

export class MovementRecordsPresenter {
  constructor(
    private readonly set: RecordSet,
    private readonly formatting: Formatter,
  ) {}

  kindLabel({ kind }: PersonalRecord): string {
    return this.formatting.text(kindLabels[kind])
  }

  weight(kilograms: number): string {
    return new FieldDisplay('kg', 'weight', this.formatting.measurements()).value(kilograms, this.formatting.locale())
  }

  valueText({ kind, value, reps, gradeLabel, elapsedSeconds }: PersonalRecord): string {
    const { text, locale, measurements } = this.formatting
    switch (kind) {
      case PersonalRecordKind.Heaviest:
        return text('exercise.strength.loadReps', { load: this.weight(value), reps: reps ?? 1 })
      case PersonalRecordKind.MostReps:
        return text('exercise.strength.reps', { count: value })
      case PersonalRecordKind.HardestSend:
        return gradeLabel ?? ''
      case PersonalRecordKind.Distance:
        return formatElapsedSeconds(elapsedSeconds ?? 0)
      case PersonalRecordKind.EstimatedMax:
        return recordMetricValue(kind, value, locale(), measurements())
      default:
        return this.weight(value)
    }
  }

  entryName({ kind, value, label, exerciseCode }: PersonalRecord): string {
    if (kind === PersonalRecordKind.Distance) return formatDistance(value, this.formatting, undefined, 3)
    return new ExerciseLabels(this.formatting.text).name(exerciseCode ?? '', label)
  }

  entries(records: readonly PersonalRecord[], limit = Infinity): RecordEntry[] {
    const groups = groupBy(records, ({ exerciseCode, sport, value }) => exerciseCode ?? `${sport}:${value}`)
    return [...groups].slice(0, limit).flatMap(([key, own]) => {
      const [first] = own
      if (!first) return []
      return {
        key,
        name: this.entryName(first),
        exercise: first.exerciseCode && exercisePath(first.exerciseCode),
        date: own.every(({ date }) => date === first.date) ? this.formatting.date(first.date) : null,
        rows: own.map((record) => ({
          key: `${key}:${record.kind}`,
          kind: record.kind,
          label: this.kindLabel(record),
          hideLabel: record.kind === PersonalRecordKind.Distance,
          value: this.valueText(record),
          date: this.formatting.date(record.date),
          workout: recordedSessionLocation(record.recordId),
        })),
      }
    })
  }

  get exercises(): { value: string; label: string }[] {
    const byCode = new Map(this.set.records.map((record) => [record.exerciseCode, record]))
    return [...byCode].flatMap(([value, record]) => (value === null ? [] : { value, label: this.entryName(record) }))
  }

  /** The latest records in strength and climbing; null days are all days. */
  overview(days: number | null, exerciseCodes?: readonly string[] | null): RecordEntry[] {
    return this.entries(this.latest(days, exerciseCodes), recordOverviewLimit)
  }

  latest(days: number | null, exerciseCodes?: readonly string[] | null): PersonalRecord[] {
    const { fromOn, throughOn, records } = this.set
    const first = days === null ? fromOn : addDays(throughOn, 1 - days)
    return records
      .filter(({ sport, date }) => sport !== RecordSport.Running && date >= first && date <= throughOn)
      .filter(({ exerciseCode }) => !exerciseCodes || (exerciseCode !== null && exerciseCodes.includes(exerciseCode)))
      .sort((a, b) => b.date.localeCompare(a.date))
  }

  get filters(): { value: RecordFilter; label: string }[] {
    const sports = this.sports.map((value) => ({ value, label: this.sportTitle(value) }))
    return sports.length < 2 ? [] : [{ value: 'all', label: this.formatting.text('common.all') }, ...sports]
  }

  sportTitle(sport: RecordSport): string {
    return this.formatting.text(`movement.records.${sport}`)
  }

  groups(filter: RecordFilter): { sport: RecordSport; title: string; entries: RecordEntry[] }[] {
    return this.sports
      .filter((sport) => filter === 'all' || filter === sport)
      .map((sport) => {
        const records = this.set.records.filter((record) => record.sport === sport)
        if (sport === RecordSport.Running) records.sort((a, b) => a.value - b.value)
        return { sport, title: this.sportTitle(sport), entries: this.entries(records) }
      })
  }

  private get sports(): RecordSport[] {
    return recordSports.filter((sport) => this.set.records.some((record) => record.sport === sport))
  }
}
