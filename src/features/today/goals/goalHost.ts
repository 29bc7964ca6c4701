import type { DateFormatter } from '@/foundation/dates/dateFormatter'
import type { Formatter } from '@/foundation/formatting/formatter'

/** What every goal presenter writes its texts with. The dates show instants in the device's time zone. */
export interface GoalHost {
  readonly formatting: Formatter
  readonly dates: DateFormatter
}
