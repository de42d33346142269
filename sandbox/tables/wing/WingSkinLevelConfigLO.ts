import { rows } from '#tables/core/TableWriter';
import { WingSkinLevelConfigLO } from '#tables/wing/WingSkinLevelConfigLO';
import { STAR_LEVELS, WING_SKINS, WING_SOUL } from './wings';

export default rows(
  WingSkinLevelConfigLO,
  WING_SKINS.flatMap(({ id, quality, skill }) =>
    skill
      ? STAR_LEVELS.map((level) => ({
          id: id * 10 + level,
          wingSkinId: id,
          level,
          ...(level < 5 && { costs: `2_${WING_SOUL}_${quality * (level + 1)}` }),
          skillLevel: level + 1,
          skillName: skill[0],
          skillDesc: `跟随时，主角的${skill[3]}提高<color=#b23a2e>${level + 1}%</color>。`,
        }))
      : [],
  ),
);
