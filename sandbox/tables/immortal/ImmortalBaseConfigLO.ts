import { rows } from '#tables/core/TableWriter';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { IMMORTALS, VISITING_CARD } from './immortals';

export default rows(
  ImmortalBaseConfigLO,
  IMMORTALS.map(({ id, name, quality, cards, level, skillDesc }) => ({
    id,
    name,
    quality,
    model: id,
    unlockOpenId: level > 0 ? `IMMORTAL_${id}` : '',
    ...(cards > 0 && { unlockCosts: `2_${VISITING_CARD}_${cards}` }),
    skillTag: `IMMORTAL_${id}`,
    skillDesc,
    nameImg: `vname_${name}`,
    qualityCardBg: `img_hy_kp${quality}`,
  })),
);
