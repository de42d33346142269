import { rows } from '#tables/core/TableWriter';
import { HangMonsterLevelConfigLO } from '#tables/hang/HangMonsterLevelConfigLO';
import { BLOCKS, bareValue } from './mainLine';

/** A plain monster takes two blows of a player of its block's level. */
export default rows(
  HangMonsterLevelConfigLO,
  BLOCKS.map(({ id, level }) => {
    const attack = bareValue(level, 'ATTACK');
    return { id, fixed: { HP: Math.round(1.6 * attack), ATTACK: attack / 4, DEFEND: attack / 10, SPEED: 80 } };
  }),
);
