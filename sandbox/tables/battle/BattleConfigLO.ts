import { BattleType } from '#battle/sim/data/BattleType';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import { rows } from '#tables/core/TableWriter';
import { WAYS_TO_GROW } from './BattleJumpConfigLO';

export default rows(
  BattleConfigLO,
  BattleType.getAllEnum().map(({ name }) => ({
    id: name,
    maxTime: 60,
    isPvp: /ARENA|ABATTOIR|MATCH|MELEE/.test(name),
    closePowerSuppression: /ARENA|ABATTOIR|MATCH|MELEE/.test(name),
    music: 'battle',
    bgImg: 'DJ',
    effectURL: 'fx_tianqi_DJ',
    jump: 3,
    jumpIds: WAYS_TO_GROW.map(({ id }) => id),
    jumpNum: 3,
    autoAttackId: name === BattleType.HANG.name ? 'HANG_AUTO_NEXT' : '',
  })),
);
