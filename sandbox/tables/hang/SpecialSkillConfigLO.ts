import { rows } from '#tables/core/TableWriter';
import { SpecialSkillConfigLO } from '#tables/hang/SpecialSkillConfigLO';
import { TRAITS } from './traits';

export default rows(
  SpecialSkillConfigLO,
  TRAITS.map(({ id, name, desc }) => ({ id, name, desc, specialSkillIcon: `biaoti_0${2 + (id % 4)}` })),
);
