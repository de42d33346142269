import { BattleType } from '#battle/sim/data/BattleType';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import { rows } from '#tables/core/TableWriter';
import { WAYS_TO_GROW } from './BattleJumpConfigLO';

const isDuel = (name: string) => /ARENA|ABATTOIR|MATCH|MELEE/.test(name);

/** Duels, the dungeon and all other battles each have a piece of their own. */
function musicOf(name: string): string {
  if (isDuel(name)) return 'battle_2';
  return name === BattleType.DARK_SINGLE.name ? 'battle_3' : 'battle';
}

export default rows(
  BattleConfigLO,
  BattleType.getAllEnum().map(({ name }) => ({
    id: name,
    maxTime: 60,
    isPvp: isDuel(name),
    closePowerSuppression: isDuel(name),
    music: musicOf(name),
    bgImg: 'DJ',
    effectURL: 'fx_tianqi_DJ',
    jump: 3,
    jumpIds: WAYS_TO_GROW.map(({ id }) => id),
    jumpNum: 3,
    autoAttackId: name === BattleType.HANG.name ? 'HANG_AUTO_NEXT' : '',
  })),
);
