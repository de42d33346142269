import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { attrsOf, equipId, SCHOOLS, SLOTS } from './equips';

export default rows(
  MartialArtsEquipConfigLO,
  SCHOOLS.flatMap(({ qualities, moves, martialArtsType }, school) =>
    qualities.flatMap((quality) =>
      SLOTS.map((slot, index) => {
        const [name, icon, desc] = moves[index] ?? [];
        return {
          id: equipId(school, quality, slot.id),
          name,
          icon,
          desc,
          quality,
          type: slot.id,
          martialArtsType,
          suit: school,
          fixedValues: attrsOf(slot, 6 * quality ** 2),
          nextEquipId: school && equipId(school, Math.min(quality + 1, Math.max(...qualities)), slot.id),
        };
      }),
    ),
  ),
);
