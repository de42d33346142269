import type { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import type { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { DartsLevelConfigLO } from '#tables/darts/DartsLevelConfigLO';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import type { DartsSlotConfigLO } from '#tables/darts/DartsSlotConfigLO';

export type DartsRow = TableRow<typeof DartsConfigLO>;
export type LevelRow = TableRow<typeof DartsLevelConfigLO>;
export type QualityRow = TableRow<typeof DartsQualityConfigLO>;
export type SlotRow = TableRow<typeof DartsSlotConfigLO>;
export type SkillRow = TableRow<typeof ModuleSkillConfigLO>;

export function levelRowsOf(id: number): readonly LevelRow[] {
  return DartsLevelConfigLO.getMulti(['baseId'], [id]) ?? [];
}

export function levelRowAt(id: number, level: number): LevelRow | undefined {
  return DartsLevelConfigLO.getMultiOne(['baseId', 'level'], [id, level]);
}

/** Whether there is no quality above it to combine into. */
export function isTopQuality(quality: number): boolean {
  return quality === DartsQualityConfigLO.getAll().at(-1)?.id;
}

/** The fragments of one weapon that fill a place of a combination. */
export function placeCostOf(quality: number): number {
  return DartsQualityConfigLO.get(quality)?.costNum || 1;
}

export function inShowOrder(rows: readonly DartsRow[]): DartsRow[] {
  return [...rows].sort((a, b) => a.sort - b.sort);
}
