import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { BattleUploadVo } from '#battle/sim/data/BattleRecords';
import { battleInitInfo } from '../battles/battleReport';
import { damageOf } from '../battles/damageOf';
import type { Fighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import type { Player } from '../game/Player';

const judges = () => new Map<string, (damage: number) => unknown>();

/** The client fights one of the guild's bosses; `judge` hears of the damage. */
export function beginBossBattle(player: Player, boss: Fighter, judge: (damage: number) => unknown): BattleInitInfo {
  player.world.shared(judges).set(player.id, judge);
  return battleInitInfo(player.world, { type: 'CORPS_TRIAL', attacker: playerFighter(player), defender: boss });
}

/** Hands the damage to the `judge` of the battle, once. */
export function judgeBossBattle(player: Player, upload: BattleUploadVo): unknown {
  const judge = player.world.shared(judges).get(player.id);
  player.world.shared(judges).delete(player.id);
  return judge?.(damageOf(upload.attackerUploadVo)) ?? null;
}

/** The boss as the battles before have left it. */
export function wounded(boss: Fighter, hp: number): Fighter {
  const [main, ...others] = boss.units;
  const life = main.values?.HP ?? hp;
  return { ...boss, units: [{ ...main, values: { ...main.values, HP: Math.min(life, hp), HP_MAX: life } }, ...others] };
}
