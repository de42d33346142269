import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { STAR_LEVELS, WING_SKINS } from './wings';

export default rows(
  ModuleSkillConfigLO,
  WING_SKINS.flatMap(({ id, skill }) =>
    skill
      ? STAR_LEVELS.map((stars) => ({
          id: 65_000_000 + id * 10 + stars,
          tag: `WING_${id}`,
          level: stars + 1,
          name: skill[0],
          fixedValues: [{ type: skill[2], value: (stars + 1) / 100 }],
        }))
      : [],
  ),
);
