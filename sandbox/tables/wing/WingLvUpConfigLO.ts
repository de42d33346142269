import { rows } from '#tables/core/TableWriter';
import { WingLvUpConfigLO } from '#tables/wing/WingLvUpConfigLO';
import { LEVELS_A_STAGE, WING_STAGES } from './wings';

export default rows(
  WingLvUpConfigLO,
  Array.from({ length: WING_STAGES * LEVELS_A_STAGE }, (_, below) => ({
    id: below + 1,
    tolExp: 50 + 10 * below,
    attributesByLevel: Object.entries({ HP: 40, ATTACK: 4, DEFEND: 2 }).map(([type, value]) => ({
      type,
      value: value * (below + 1),
    })),
  })),
);
