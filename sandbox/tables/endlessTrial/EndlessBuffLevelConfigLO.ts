import { rows } from '#tables/core/TableWriter';
import { EndlessBuffLevelConfigLO } from '#tables/endlessTrial/EndlessBuffLevelConfigLO';
import { BUFFS, QUALITIES, TOP_LEVEL } from './buffs';

const LEVELS = Array.from({ length: TOP_LEVEL }, (_, index) => index + 1);

export default rows(
  EndlessBuffLevelConfigLO,
  BUFFS.flatMap(({ buffId, type, value }) =>
    QUALITIES.flatMap((quality) =>
      LEVELS.map((level) => ({
        id: 100 * buffId + 10 * quality + level,
        buffId,
        level,
        quality,
        fixedValue: { type, value: Number((value * (quality - 1) * level).toPrecision(6)) },
      })),
    ),
  ),
);
