/** What a copy button says. */
export const CopyStatus = { Idle: 'idle', Copied: 'copied', Error: 'error' } as const
export type CopyStatus = (typeof CopyStatus)[keyof typeof CopyStatus]
