import { rows } from '#tables/core/TableWriter';
import { EquipmentSuitConfigLO } from '#tables/gear/EquipmentSuitConfigLO';
import { SOUL_SUITS, skillTagOf } from './souls';

export default rows(
  EquipmentSuitConfigLO,
  SOUL_SUITS.flatMap(({ type, name }, suit) =>
    [1, 2, 3].map((step) => ({
      id: 10 * suit + step,
      type,
      name: `${name}套装`,
      amount: 2 * step,
      skillTag2Lv: skillTagOf(type, step),
    })),
  ),
);
