import { rows } from '#tables/core/TableWriter';
import { EffectShowConfigLO } from '#tables/EffectShowConfigLO';
import { MARTIAL_ARTS } from './martialArts';

export default rows(
  EffectShowConfigLO,
  MARTIAL_ARTS.map(({ id, skill, desc }) => ({
    id: `MA_${id}`,
    name: skill,
    skillDesc: desc,
    icon: `skill_${id}`,
  })),
);
