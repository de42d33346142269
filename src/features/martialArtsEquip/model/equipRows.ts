import type { EquipExtraAttr } from '#features/martialArts/records';
import type { AttrValue } from '#model/attribute/AttrValue';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsEquipAttrsConfigLO } from '#tables/martialArts/MartialArtsEquipAttrsConfigLO';
import type { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { MartialArtsEquipRefineConfigLO } from '#tables/martialArts/MartialArtsEquipRefineConfigLO';
import type { MartialArtsEquipStageConfigLO } from '#tables/martialArts/MartialArtsEquipStageConfigLO';
import { MartialArtsEquipSuitConfigLO } from '#tables/martialArts/MartialArtsEquipSuitConfigLO';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';

export type KindRow = TableRow<typeof MartialArtsEquipConfigLO>;
export type RefineRow = TableRow<typeof MartialArtsEquipRefineConfigLO>;
export type StageRow = TableRow<typeof MartialArtsEquipStageConfigLO>;
export type SuitRow = TableRow<typeof MartialArtsEquipSuitConfigLO>;
export type EquipSlotRow = TableRow<typeof MartialArtsEquipTypeConfigLO>;

/** What decides a piece's levels and stages. */
export interface Grade {
  readonly quality: number;
  readonly type: number;
}

export interface Progress {
  readonly level: number;
  /** Gathered towards the next level. */
  readonly exp: number;
}

export const slotTypes = (): number[] => MartialArtsEquipTypeConfigLO.getAll().map(({ id }) => id);

/** The rows of a piece from the first level to the cap. */
export function refineCurve({ quality, type }: Grade): readonly RefineRow[] {
  return MartialArtsEquipRefineConfigLO.getMulti(['quality', 'type'], [quality, type]);
}

/** The experience that leads from the first level to this one. */
export function expBelow(curve: readonly RefineRow[], level: number): number {
  return curve.reduce((sum, row) => (row.level < level ? sum + row.exp : sum), 0);
}

/** Where this much experience leads from the first level. What is beyond the cap stays in `exp`. */
export function progressOf(curve: readonly RefineRow[], totalExp: number): Progress {
  let exp = totalExp;
  for (const row of curve) {
    if (exp < row.exp || row === curve.at(-1)) return { level: row.level, exp };
    exp -= row.exp;
  }
  return { level: 0, exp };
}

export function suitRows(suit: number): readonly SuitRow[] {
  return MartialArtsEquipSuitConfigLO.getMulti(['suit'], [suit]);
}

/** Nothing for a blank place, or an attribute that the table doesn't know. */
export function extraAttrOf({ fixedValue, level }: EquipExtraAttr): AttrValue | undefined {
  const row = fixedValue && MartialArtsEquipAttrsConfigLO.getMultiOne(['type', 'level'], [fixedValue, level]);
  return row ? { type: row.type, value: row.fixValue } : undefined;
}
