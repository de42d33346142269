import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { hasId } from '#framework/tally';
import { TimerMgr } from '#framework/time/TimerMgr';
import { FamousConfigSettingLO as Value } from '#tables/famousBoss/FamousConfigSettingLO';
import type { ScoreRecord } from './records';

const MOST_ENEMIES = 6;

/** The players who have robbed the player, and those who can't be robbed for a while. */
export class Robberies {
  /** The latest last. */
  enemyList: readonly Id[] = [];
  private readonly robberCdDict = new Map<string, number>();

  clear(): void {
    this.enemyList = [];
    this.robberCdDict.clear();
  }

  note({ attacker, defender }: ScoreRecord, ownId: Id): void {
    if (defender === undefined) return;
    this.robberCdDict.set(`${defender}`, TimerMgr.time + (Value.PLAYER_DEFEND_CD ?? 0));
    const isNew = isSameId(defender, ownId) && !hasId(this.enemyList, attacker);
    if (isNew) this.enemyList = [...this.enemyList, attacker].slice(-MOST_ENEMIES);
  }

  /** The time until which nobody can rob that player; 0 when anybody can. */
  GetPlayerRobberCdTime(playerId: Id): number {
    const time = this.robberCdDict.get(`${playerId}`) ?? 0;
    return time > TimerMgr.time ? time : 0;
  }
}
