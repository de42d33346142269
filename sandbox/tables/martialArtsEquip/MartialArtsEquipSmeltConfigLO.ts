import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipSmeltConfigLO } from '#tables/martialArts/MartialArtsEquipSmeltConfigLO';
import { upTo } from './equips';

const LAST_LEVEL = 30;

export default rows(
  MartialArtsEquipSmeltConfigLO,
  upTo(LAST_LEVEL).map((id) => ({
    id,
    exp: id < LAST_LEVEL ? 40 * (id + 1) : 0,
    fixedValues:
      id > 0
        ? Object.entries({ ATTACK: 8, HP: 60, DEFEND: 3 }).map(([type, value]) => ({ type, value: value * id }))
        : undefined,
  })),
);
