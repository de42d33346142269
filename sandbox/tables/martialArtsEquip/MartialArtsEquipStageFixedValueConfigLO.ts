import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipStageFixedValueConfigLO } from '#tables/martialArts/MartialArtsEquipStageFixedValueConfigLO';
import { GEAR_QUALITIES } from '../item/qualities';
import { attrsOf, LAST_STAGE, numbered, SLOTS, upTo } from './equips';

const stages = GEAR_QUALITIES.flatMap(({ id: quality }) =>
  upTo(LAST_STAGE).flatMap((stage) =>
    SLOTS.map((slot) => ({
      quality,
      stage,
      type: slot.id,
      fixedValues: attrsOf(slot, 5 * ((quality - 1) * (LAST_STAGE + 1) + stage + 1)),
    })),
  ),
);

export default rows(MartialArtsEquipStageFixedValueConfigLO, numbered(stages));
