import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { SKIN_TIER, SKINS } from '../martialArts/looks';

export default rows(
  ConditionSettingLO,
  SKINS.filter(({ way }) => way === 'condition').map(({ id, artId }) => ({
    id: `ART_SKIN_${id}`,
    conditions: [{ type: 'MARTIAL_ARTS_CULTIVATION', content: `${artId},${SKIN_TIER}` }],
    pop: `潜修达到${SKIN_TIER}重`,
    desc: `潜修达到${SKIN_TIER}重`,
  })),
);
