import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipAttrsConfigLO } from '#tables/martialArts/MartialArtsEquipAttrsConfigLO';
import { numbered, upTo } from './equips';

const attrs = ['CRITICAL', 'HIT', 'DODGE', 'DEF_PEN', 'CRIT_DAMAGE', 'BLOCK_RATE'].flatMap((type) =>
  upTo(9).map((step) => ({ type, level: step + 1, fixValue: (step + 1) / 200 })),
);

export default rows(MartialArtsEquipAttrsConfigLO, numbered(attrs));
