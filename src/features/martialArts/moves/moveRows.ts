import type { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { MartialArtsZhaoShiLvConfigLO } from '#tables/martialArts/MartialArtsZhaoShiLvConfigLO';
import { MartialArtsZhaoShiQualityConfigLO } from '#tables/martialArts/MartialArtsZhaoShiQualityConfigLO';
import type { MartialArtsZhaoShiSlotConfigLO } from '#tables/martialArts/MartialArtsZhaoShiSlotConfigLO';
import { MartialArtsZhaoShiStageConfigLO } from '#tables/martialArts/MartialArtsZhaoShiStageConfigLO';
import type { Row } from '../model/rows/rowTypes';

export type MoveRow = Row<typeof MartialArtsZhaoShiConfigLO>;
export type MoveLevelRow = Row<typeof MartialArtsZhaoShiLvConfigLO>;
export type MoveStageRow = Row<typeof MartialArtsZhaoShiStageConfigLO>;
export type MoveQualityRow = Row<typeof MartialArtsZhaoShiQualityConfigLO>;
export type MoveSlotRow = Row<typeof MartialArtsZhaoShiSlotConfigLO>;

export function moveLevelRows({ quality }: MoveRow): readonly MoveLevelRow[] {
  return MartialArtsZhaoShiLvConfigLO.getMulti(['quality'], [quality]);
}

export function moveStageRows({ id }: MoveRow): readonly MoveStageRow[] {
  return MartialArtsZhaoShiStageConfigLO.getMulti(['baseId'], [id]);
}

export function moveQualityRow({ quality }: MoveRow): MoveQualityRow | undefined {
  return MartialArtsZhaoShiQualityConfigLO.get(quality);
}
