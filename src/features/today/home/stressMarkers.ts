/*
 * Picks the stress scores that have a latest value or at least one point in their series; without
 * a workspace there are none.
 */
import type { WellbeingScore } from '@/contract/reads/workspaceReads'
import { WellbeingScoreKind } from '@/contract/records/vocabulary'
import type { SnapshotWorkspace } from '@/contract/sync/workspace'

export const stressMarkers = (workspace: SnapshotWorkspace | undefined): WellbeingScore[] =>
  (workspace?.current.wellbeing ?? []).filter(
    ({ code, latest, series }) => code === WellbeingScoreKind.Stress && (latest !== null || series.length > 0),
  )
