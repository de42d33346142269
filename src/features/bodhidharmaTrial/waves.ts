import { DharmaWaveConfigLO } from '#tables/bodhidharmaTrial/DharmaWaveConfigLO';
import type { TableRow } from '#tables/core/TableRow';

export type Wave = TableRow<typeof DharmaWaveConfigLO>;

/** The wave that follows this one; 0 is followed by the first. */
export function waveAfter(waveId: number): Wave | undefined {
  return DharmaWaveConfigLO.get(waveId + 1);
}

export function lastWaveId(): number {
  return DharmaWaveConfigLO.getLast()?.id ?? 0;
}
