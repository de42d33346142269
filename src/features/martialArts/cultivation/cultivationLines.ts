import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import type { CostSO } from '#model/reward/CostSO';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TableRow } from '#tables/core/TableRow';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';
import { CultivationTierConfigLO } from '#tables/cultivation/CultivationTierConfigLO';

export type TierRow = TableRow<typeof CultivationTierConfigLO>;

export const MATERIAL_REWARD = 'CULTIVATION_MATERIAL';

export function materialRecord(code: number, amount = 1): RewardRecord {
  return { type: MATERIAL_REWARD, code, amount };
}

/** What one of a material is composed of; nothing for one that can only be found. */
export function ingredientsOf(materialId: number): readonly CostSO[] {
  return CultivationMaterialConfigLO.get(materialId)?.composeCosts?.list ?? [];
}

export const isComposable = (materialId: number): boolean => ingredientsOf(materialId).length > 0;

/** Whether the player has what one of it takes, without composing more. */
export function canCompose(materialId: number): boolean {
  const { composeCosts, costs } = CultivationMaterialConfigLO.get(materialId) ?? {};
  return !!composeCosts?.isEnough() && costs?.isEnough() !== false;
}

export function materialAttrs(materialIds: readonly number[] | undefined): AttrValue[] {
  return materialIds?.flatMap((id) => CultivationMaterialConfigLO.get(id)?.attrs ?? []) ?? [];
}

export function tierRows(lineId: number): readonly TierRow[] {
  return CultivationTierConfigLO.getMulti(['maId'], [lineId]);
}

export function tierRow(lineId: number, level: number): TierRow | undefined {
  return CultivationTierConfigLO.getMultiOne(['maId', 'level'], [lineId, level]);
}

/** The milestones of a line: marked tiers, each feature and the tier before it, and the last. */
export function cultivatePoint(lineId: number): { startLv: number; midLvs: number[] } {
  const tiers = tierRows(lineId);
  const startLv = tiers[0]?.level ?? 0;
  const midLvs = tiers.flatMap(({ dot, level, skillTag2Lv }, index) => {
    if (!dot && skillTag2Lv && level - 1 > startLv) return [level - 1, level];
    return dot || skillTag2Lv || index === tiers.length - 1 ? level : [];
  });
  return { startLv, midLvs };
}

/** What a card has at the end of a line. */
export function cultivateTotalAttrs(lineId: number): AttrValue[] {
  const tiers = tierRows(lineId);
  return AttributeMgr.ins.mergeFixedValues([
    ...tiers.flatMap(({ needMaterial }) => materialAttrs(needMaterial)),
    ...(tiers.at(-1)?.attrs ?? []),
  ]);
}
