import { BattleResult } from '#battle/sim/data/BattleResult';
import { isSameId } from '#framework/isSameId';
import { PlayerModule } from '#model/player/PlayerModule';
import type { LeagueRecord } from './records';

/** What a battle has brought the attacker and the defender. The sign before a zero says whose loss it was. */
export function recordNotes({
  attack,
  result,
  attackIntegral = 0,
  defendIntegral = 0,
}: LeagueRecord): [string, string] {
  const isWin = result === BattleResult.ATTACK.name;
  const isMine = isSameId(attack.id, PlayerModule.ins.vo.id);
  return [note(attackIntegral, isMine && isWin), note(defendIntegral, !isMine && !isWin)];
}

function note(integral: number, isPlusZero: boolean): string {
  const sign = integral === 0 ? (isPlusZero ? '+' : '-') : integral > 0 ? '+' : '';
  return `积分:${sign}${integral}`;
}
