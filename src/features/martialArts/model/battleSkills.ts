import type { BattleMAInfoVo } from '#battle/sim/data/BattleInitInfo';
import { GemstoneModule } from '#features/gemstone/model/GemstoneModule';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { elementsOf } from './elements';
import type { MartialArtsVoData } from './MartialArtsVoData';

export interface FilledSlot {
  readonly slotId: number;
  readonly card: MartialArtsVoData;
}

/** One record for each skill tag. A tag belongs to the first card that has its highest level. */
export function battleSkillsOf(slots: readonly FilledSlot[]): BattleMAInfoVo[] {
  const owners = new Map<string, { slot: FilledSlot; level: number }>();
  for (const slot of slots) {
    slot.card.baseLo.skillTag2Lv?.forEach((tag, level) => {
      if (level > (owners.get(tag)?.level ?? -1)) owners.set(tag, { slot, level });
    });
  }
  return [...owners].flatMap(([tag, { slot, level }]) => {
    const skillId = moduleSkill(tag, level)?.skillIds?.[0];
    return skillId ? recordOf(slot, skillId) : [];
  });
}

function recordOf({ slotId, card }: FilledSlot, skillId: string): BattleMAInfoVo {
  const style = GemstoneModule.ins.marStyleLO(card.onlyId);
  return {
    id: -1,
    skillId,
    skillIds: [skillId],
    baseId: card.baseId,
    type: card.type,
    star: card.star,
    level: card.level,
    slotId,
    initIds: [],
    passiveIds: [],
    gemstonePassiveIds: [],
    zhaoshiId: 0,
    zhaoshiQuality: 1,
    addWeightPercent: 0,
    attrs: elementsOfCard(card),
    gemstoneStyleBaseId: style?.baseId ?? 0,
    gemstoneStyleLevel: style?.level ?? 0,
    gemstoneInfos: GemstoneModule.ins.stock.wornBy(card.onlyId).map(({ baseId, level }) => ({ baseId, lv: level })),
    campId: card.campVo.baseId,
    campLevel: card.campVo.level,
  };
}

/** A style strengthens gemstones, but gives nothing without them. */
function elementsOfCard(card: MartialArtsVoData): Record<string, number> {
  const worn = card.gemstoneAttrs();
  if (worn.length === 0) return {};
  return elementsOf([...(GemstoneModule.ins.marStyleLO(card.onlyId)?.baseAttrs ?? []), ...worn]);
}
