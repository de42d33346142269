import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { PlayerModule } from '#model/player/PlayerModule';
import type { CurrentBattle } from './records';

export type MatchSide = NonNullable<CurrentBattle['attacker']>;

/** The player's own match of the present round, as the server tells of it. */
export class OwnMatch {
  battle: CurrentBattle | undefined;

  /** The opponent, or another lineup of theirs. */
  setRival(side: MatchSide): void {
    const { battle } = this;
    if (!battle) return;
    const isAttacker = isSameId(battle.attacker?.showInfo?.id, PlayerModule.ins.vo.id);
    battle[isAttacker ? 'defender' : 'attacker'] = side;
  }

  end(roundResult: CurrentBattle['roundResult'], winnerId: Id): void {
    const { battle } = this;
    if (!battle) return;
    battle.roundResult = roundResult;
    battle.attackerWin = isSameId(battle.attacker?.showInfo?.id, winnerId);
  }
}
