import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import { rows } from '#tables/core/TableWriter';
import { IMMORTALS, SKILL_LEVELS } from './immortals';

/** More uses than a battle has room for. */
const ALWAYS = 9999;

export default rows(
  SHPassiveConfigLO,
  IMMORTALS.flatMap(({ id, skill: { type, phases, cd, content } }) =>
    SKILL_LEVELS.map((level) => ({
      id: `IMMORTAL_${id}_${level}`,
      type,
      phases,
      cd,
      content: content(level),
      times: ALWAYS,
    })),
  ),
);
