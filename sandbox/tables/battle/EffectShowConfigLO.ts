import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import { rows } from '#tables/core/TableWriter';
import { MARTIAL_ARTS } from '../martialArts/martialArts';

export default rows(
  EffectShowConfigLO,
  MARTIAL_ARTS.map(({ id, skill, desc }) => ({
    id: `MA_${id}`,
    name: skill,
    skillDesc: desc,
    icon: `skill_${id}`,
  })),
);
