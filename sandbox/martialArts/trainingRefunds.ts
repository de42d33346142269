import type { CardRecord } from '#features/martialArts/records';
import { CultivationTierConfigLO } from '#tables/cultivation/CultivationTierConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { MartialArtsCampAttrConfigLO } from '#tables/martialArts/MartialArtsCampAttrConfigLO';
import { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { type Amount, amountsOf } from '../game/records';
import { starId } from '../tables/martialArts/martialArts';
import type { School } from './cards';

export const tiersOf = ({ baseId }: CardRecord) =>
  CultivationTierConfigLO.getMulti(['maId'], [MartialArtsConfigLO.get(baseId)?.cultivateId ?? 0]);

export const materials = (ids: readonly number[] = []): Amount[] =>
  ids.map((code) => ({ type: 'CULTIVATION_MATERIAL', code, amount: 1 }));

const copies = (baseId: number, star: number, amount: number): Amount[] =>
  amount > 0 ? [{ type: 'MARTIAL_ARTS', code: starId(baseId, star), amount }] : [];

export function cultivationRefund(card: CardRecord): Amount[] {
  const paid = tiersOf(card)
    .filter(({ level }) => level < card.tierLv)
    .flatMap((tier) => [
      ...materials(tier.needMaterial),
      ...amountsOf(tier.upLevelCosts),
      ...copies(card.baseId, tier.needStar, tier.costIdentityAmount),
    ]);
  return [...paid, ...materials(Object.values(card.materialIds ?? {}))];
}

export function campRefund({ campInfoMap }: School, card: CardRecord): Amount[] {
  const { baseId = 0, level = 0, campAttrInfoMap = {} } = campInfoMap[card.id] ?? {};
  const steps = MartialArtsCampAttrConfigLO.getAll().filter(
    (step) => step.level <= (campAttrInfoMap[step.baseId] ?? 0),
  );
  const levels = MartialArtsCampLevelConfigLO.getMulti(['baseId'], [baseId]).filter((each) => each.level <= level);
  const cards = steps
    .flatMap((step) => step.activeMaCost ?? [])
    .flatMap(({ self, star, count }) => {
      const item = ItemConfigLO.getMultiOne(
        ['useType', 'useContent'],
        ['MARTIAL_ARTS_UPGRADE_STAR_MATERIALS', `${star}`],
      );
      if (self) return copies(card.baseId, star, count);
      return item ? { type: 'ITEM', code: item.id, amount: count } : [];
    });
  return [...cards, ...[...steps, ...levels].flatMap(({ costItems }) => amountsOf(costItems))];
}
