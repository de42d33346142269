import type { TableRow } from '#tables/core/TableRow';
import type { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import { WingSkinLevelConfigLO } from '#tables/wing/WingSkinLevelConfigLO';

export type WingSkin = TableRow<typeof WingSkinConfigLO>;
export type StarLevel = TableRow<typeof WingSkinLevelConfigLO>;

export function starLevelsOf(skinId: number): readonly StarLevel[] {
  return WingSkinLevelConfigLO.getMulti(['wingSkinId'], [skinId]);
}

export function starLevelOf(skinId: number, stars: number | undefined): StarLevel | undefined {
  return starLevelsOf(skinId).find(({ level }) => level === stars);
}

/** A row without a name borrows the description of another star level. */
export function skillNameOf({ skillName, wingSkinId }: StarLevel, borrowsFrom = 1): string {
  return skillName || (starLevelOf(wingSkinId, borrowsFrom)?.skillDesc ?? '');
}
