import { rows } from '#tables/core/TableWriter';
import { EquipmentAttrDepotConfigLO } from '#tables/gear/EquipmentAttrDepotConfigLO';

const GROUPS = [
  { ATTACK: 12, HP: 200, DEFEND: 10 },
  { SPEED: 4, HIT: 0.002, DODGE: 0.002, BLOCK_RATE: 0.002 },
  { CRITICAL: 0.002, CRIT_DAMAGE: 0.003, EXTRA_CHANCE: 0.002, DAMAGE_BOOST: 0.001, DAMAGE_REDUCE: 0.001 },
];

export default rows(
  EquipmentAttrDepotConfigLO,
  GROUPS.flatMap((attrs, index) =>
    Object.entries(attrs).map(([attrName, value], place) => ({
      id: 10 * (index + 1) + place,
      group: index + 1,
      attrName,
      value,
    })),
  ),
);
