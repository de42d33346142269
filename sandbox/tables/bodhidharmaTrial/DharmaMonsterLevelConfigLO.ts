import { DharmaMonsterLevelConfigLO } from '#tables/bodhidharmaTrial/DharmaMonsterLevelConfigLO';
import { rows } from '#tables/core/TableWriter';
import { strengthOf, WAVES } from './trial';

/** A monk takes two blows of somebody who can beat the master of the wave. */
export default rows(
  DharmaMonsterLevelConfigLO,
  Array.from({ length: WAVES }, (_, index) => {
    const strength = strengthOf(index + 1);
    return {
      id: index + 1,
      fixed: { HP: 0.1 * strength, ATTACK: 0.008 * strength, DEFEND: 0.002 * strength, SPEED: 80 },
    };
  }),
);
