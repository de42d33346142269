import type { GuardBattleRecord, GuardGoodsEventRecord } from '#features/convoy/records';
import { castNear } from '../cast/cast';
import { baseVoOf } from '../features/player';
import type { Player } from '../game/Player';
import { amountsOf } from '../game/records';

/** What the player has fought beside carts, here and abroad. */
export function pastDuels(player: Player): GuardBattleRecord[] {
  const own = baseVoOf(player);
  return castNear(own.level, 6).map(({ baseVo }, index) => ({
    attacker: index % 3 === 2 ? baseVo : own,
    defender: index % 3 === 2 ? own : baseVo,
    win: index % 2 === 0,
    guardBodyId: index === 1 ? 2 : 0,
  }));
}

/** What has become of the guild's former carts. */
export function pastEvents(player: Player): GuardGoodsEventRecord[] {
  const rewards = amountsOf('0_0_12000,2_1102_2');
  return castNear(baseVoOf(player).level, 7).map(({ baseVo }, index) => ({
    attackerInfo: baseVo,
    defenderInfo: index % 3 === 0 ? { name: player.name } : null,
    attackWin: index % 2 === 0,
    guardBodyId: index % 3 === 1 ? 1 + (index % 3) : 0,
    loseHpPer: index % 3 === 2 ? 0.12 : 0,
    rewards: index % 3 === 2 ? rewards : null,
  }));
}
