/*
 * Holds, for each kind of file, the guide that leads a person through the transfer. Texts are
 * message keys, so they can be shown in the reader's language, while the address is a plain link
 * target. The steps are listed in the order they are to be done.
 */
import type { KeyIn } from '@/messages/messageKey'

type Key = KeyIn<'running.transfer'>

interface TransferGuide {
  readonly heading: Key
  readonly steps: readonly Key[]
  readonly note?: Key
  readonly link: Key
  readonly address: string
}

/** How a file gets to where it is wanted. */
export const transferGuides: Readonly<Record<'workout' | 'samsung' | 'garmin', TransferGuide>> = {
  workout: {
    heading: 'garminWorkout',
    steps: ['fitSave', 'fitUsb', 'fitCheck'],
    note: 'fitLimits',
    link: 'garminGuide',
    address: 'https://support.garmin.com/',
  },
  samsung: {
    heading: 'samsungRoute',
    steps: ['gpxSave', 'samsungImport', 'samsungWatch'],
    note: 'samsungSupport',
    link: 'samsungGuide',
    address: 'https://www.samsung.com/support/',
  },
  garmin: {
    heading: 'garminRoute',
    steps: ['garminOpen', 'garminImport', 'garminSend'],
    link: 'garminCourseGuide',
    address: 'https://support.garmin.com/',
  },
}
