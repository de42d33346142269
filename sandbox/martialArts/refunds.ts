import type { CardRecord } from '#features/martialArts/records';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { MartialArtsLevelCostConfigLO } from '#tables/martialArts/MartialArtsLevelCostConfigLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { type Amount, amountsOf } from '../game/records';
import { starId } from '../tables/martialArts/martialArts';

export function levelRefund({ level, stage }: CardRecord): Amount[] {
  const stages = MartialArtsStageCostConfigLO.getAll().filter(({ id }) => id < stage);
  const paid = [MartialArtsLevelCostConfigLO.get(level)?.resetCostItems, ...stages.map((row) => row.costItems)];
  return paid.flatMap((costs) => amountsOf(costs));
}

/** Cards of a named kind come back as cards, all others as items that stand in for them. */
export function starRefund(card: CardRecord): Amount[] {
  const standIns = ItemConfigLO.getMulti(['useType'], ['MARTIAL_ARTS_UPGRADE_STAR_MATERIALS']);
  const rows = MartialArtsStarConfigLO.getMulti(['baseId'], [card.baseId]).filter(({ star }) => star < card.star);
  return rows
    .flatMap((row) => row.upStarCosts ?? [])
    .flatMap(({ baseId, star, type, count }) => {
      if (baseId) return { type: 'MARTIAL_ARTS', code: starId(baseId, star), amount: count };
      const item = standIns.find(({ useContent }) => useContent === (type ? `${star},${type}` : `${star}`));
      return item ? { type: 'ITEM', code: item.id, amount: count } : [];
    });
}
