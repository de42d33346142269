import type { TableRow } from '#tables/core/TableRow';
import type { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { MartialArtsZhaoShiLvConfigLO } from '#tables/martialArts/MartialArtsZhaoShiLvConfigLO';
import { MartialArtsZhaoShiQualityConfigLO } from '#tables/martialArts/MartialArtsZhaoShiQualityConfigLO';
import type { MartialArtsZhaoShiSlotConfigLO } from '#tables/martialArts/MartialArtsZhaoShiSlotConfigLO';
import { MartialArtsZhaoShiStageConfigLO } from '#tables/martialArts/MartialArtsZhaoShiStageConfigLO';

export type MoveRow = TableRow<typeof MartialArtsZhaoShiConfigLO>;
export type MoveLevelRow = TableRow<typeof MartialArtsZhaoShiLvConfigLO>;
export type MoveStageRow = TableRow<typeof MartialArtsZhaoShiStageConfigLO>;
export type MoveQualityRow = TableRow<typeof MartialArtsZhaoShiQualityConfigLO>;
export type MoveSlotRow = TableRow<typeof MartialArtsZhaoShiSlotConfigLO>;

export function moveLevelRows({ quality }: MoveRow): readonly MoveLevelRow[] {
  return MartialArtsZhaoShiLvConfigLO.getMulti(['quality'], [quality]);
}

export function moveStageRows({ id }: MoveRow): readonly MoveStageRow[] {
  return MartialArtsZhaoShiStageConfigLO.getMulti(['baseId'], [id]);
}

export function moveQualityRow({ quality }: MoveRow): MoveQualityRow | undefined {
  return MartialArtsZhaoShiQualityConfigLO.get(quality);
}
