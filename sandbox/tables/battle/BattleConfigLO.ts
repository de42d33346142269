import { BattleType } from '#battle/sim/data/BattleType';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import { rows } from '#tables/core/TableWriter';
import { loadOwned } from '../../loadOwned';
import { WAYS_TO_GROW } from './BattleJumpConfigLO';
import type { BattleLook } from './looks';

/** Each owner tells in its `battles.ts` what its modes have of their own. */
const owned = await loadOwned<{ default: Record<string, BattleLook> }>('battles');
const looks: Record<string, BattleLook> = Object.assign({}, ...owned.map((module) => module.default));

export default rows(
  BattleConfigLO,
  BattleType.getAllEnum().map(({ name }) => ({
    id: name,
    maxTime: 60,
    music: 'battle',
    bgImg: 'DJ',
    effectURL: 'fx_tianqi_DJ',
    jump: 3,
    jumpIds: WAYS_TO_GROW.map(({ id }) => id),
    jumpNum: 3,
    ...looks[name],
  })),
);
