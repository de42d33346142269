import { rows } from '#tables/core/TableWriter';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { SOUL_SERIES, SOUL_SLOTS, SOUL_SUITS, singleIdOf, suitPieceIdOf } from './souls';

function kind({ type, name, noun, icon, attr }: (typeof SOUL_SLOTS)[number], series: string, quality: number) {
  return {
    type,
    name: series + noun,
    icon: `big_${icon}`,
    desc: `${series}${name}历百战而生灵，主人虽逝，其魂不散。`,
    quality,
    randomAttrGroups: [1, 2, 3, 3].slice(0, Math.max(1, quality - 1)),
    fixedValues: [{ type: attr, value: (attr === 'HP' ? 200 : 12) * quality }],
    rewards: `0_1_${10 * quality}`,
  };
}

export default rows(EquipmentBaseConfigLO, [
  ...SOUL_SERIES.flatMap((series, index) =>
    SOUL_SLOTS.map((slot, place) => ({
      id: singleIdOf(index + 1, place),
      ...kind(slot, series, index + 1),
      skillGroupId: Math.max(0, index - 1),
    })),
  ),
  ...SOUL_SUITS.flatMap(({ type, name, quality, slots }, suit) =>
    SOUL_SLOTS.flatMap((slot, place) =>
      slots.includes(place) ? { id: suitPieceIdOf(suit, place), ...kind(slot, name, quality), suitType: type } : [],
    ),
  ),
]);
