import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipRefineConfigLO } from '#tables/martialArts/MartialArtsEquipRefineConfigLO';
import { GEAR_QUALITIES } from '../item/qualities';
import { attrsOf, numbered, SLOTS, upTo } from './equips';

const levels = GEAR_QUALITIES.flatMap(({ id: quality }) =>
  SLOTS.flatMap((slot) =>
    upTo(10 * quality).map((level) => ({
      quality,
      type: slot.id,
      level,
      exp: (level + 2) * (18 + 2 * quality),
      fixedValues: level > 0 ? attrsOf(slot, level * (1 + quality / 2)) : undefined,
    })),
  ),
);

export default rows(MartialArtsEquipRefineConfigLO, numbered(levels));
