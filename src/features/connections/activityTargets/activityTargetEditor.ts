/*
 * Holds the loaded targets and the form in which one of them is changed. `edit` fills the form
 * from the loaded entry and remembers the draft that results. `draft`, `isValid` and `canSave` are
 * derived from the form, and `save` sends the draft through the command, whose answer replaces the
 * whole list. Nothing is read while a metric is being edited, so `cancel` has to clear the metric
 * before it loads.
 */
import { reactive } from 'vue'
import {
  type ActivityTargetMetric,
  ActivityTargetMode,
  type ActivityTargets,
  type ActivityTargetUpdate,
  ActivityTargetUpdateSchema,
} from '@/contract/records/activityTargets'
import { TargetPeriod, ThresholdOperator } from '@/contract/records/target'
import { Loader } from '@/foundation/async/loader'
import { type Command, useCommand } from '@/foundation/async/useCommand'

export interface ActivityTargetPort {
  load(): Promise<ActivityTargets>
  save(update: ActivityTargetUpdate): Promise<ActivityTargets>
}

type ActivityTargetDraft = Omit<ActivityTargetUpdate, 'requestId'>

interface Form {
  editing: ActivityTargetMetric | null
  mode: ActivityTargetMode
  operator: typeof ThresholdOperator.Minimum | typeof ThresholdOperator.Range
  lower: number | null
  upper: number | null
  /**
   * JSON of the draft as `edit` left it, against which `canSave` tells whether anything has
   * changed.
   */
  initialDraft: string
}

/** The daily targets and the edit of one of them. It lives as long as the component that makes it. */
export class ActivityTargetEditor {
  readonly targets: Loader<ActivityTargets>
  readonly command: Command<ActivityTargetDraft>
  readonly form = reactive<Form>({
    editing: null,
    mode: ActivityTargetMode.Automatic,
    operator: ThresholdOperator.Minimum,
    lower: null,
    upper: null,
    initialDraft: '',
  })

  constructor(port: ActivityTargetPort) {
    this.targets = new Loader(() => port.load())
    this.command = useCommand((draft: ActivityTargetDraft, requestId) => port.save({ requestId, ...draft }), {
      onSaved: (targets) => this.targets.set(targets),
    })
  }

  /** A read that is still under way doesn't hold this one back: its answer may be older than the last change. */
  async load(): Promise<void> {
    if (!this.form.editing) await this.targets.reload()
  }

  entry(metric: ActivityTargetMetric | null): ActivityTargets[number] | undefined {
    return this.targets.data?.find(({ metricCode }) => metricCode === metric)
  }

  edit(metric: ActivityTargetMetric): void {
    // Drops the read that is under way.
    this.targets.set(this.targets.data)
    const entry = this.entry(metric)
    // A target for another period counts as none: 150 a week leaves `lower` null.
    const daily = entry?.target?.period === TargetPeriod.Day ? entry.target : null
    Object.assign(this.form, {
      editing: metric,
      mode: entry?.mode ?? ActivityTargetMode.Automatic,
      operator: daily?.operator === ThresholdOperator.Range ? ThresholdOperator.Range : ThresholdOperator.Minimum,
      lower: daily?.value ?? daily?.lowerValue ?? null,
      upper: daily?.upperValue ?? null,
    })
    // Has to follow the assignment above, because `draft` is read from the form.
    this.form.initialDraft = JSON.stringify(this.draft)
    this.command.reset()
  }

  /** Ends the edit, saved or not, and reads what has changed meanwhile. */
  async cancel(): Promise<void> {
    this.form.editing = null
    await this.load()
  }

  /**
   * Null while nothing is edited. Only the custom mode carries a target, and an empty bound
   * becomes NaN, which the schema refuses. JSON writes NaN as null, so an untouched empty field
   * still equals its initial draft.
   */
  get draft(): ActivityTargetDraft | null {
    const { editing: metricCode, mode, operator, lower, upper } = this.form
    if (!metricCode) return null
    if (mode !== ActivityTargetMode.Custom) return { metricCode, mode, target: null }
    const target =
      operator === ThresholdOperator.Range
        ? { operator, lowerValue: lower ?? Number.NaN, upperValue: upper ?? Number.NaN }
        : { operator, value: lower ?? Number.NaN }
    return { metricCode, mode, target }
  }

  /**
   * Checks the target alone, since the request id is added only when the command runs.
   */
  get isValid(): boolean {
    return ActivityTargetUpdateSchema.shape.target.safeParse(this.draft?.target).success
  }

  get canSave(): boolean {
    return this.isValid && !this.command.busy && JSON.stringify(this.draft) !== this.form.initialDraft
  }

  /**
   * Gives false without sending when nothing is edited or `canSave` is false. The edit stays open
   * after a save: `cancel` is what ends it.
   */
  async save(): Promise<boolean> {
    const { draft } = this
    return draft !== null && this.canSave && this.command.run(draft)
  }
}
