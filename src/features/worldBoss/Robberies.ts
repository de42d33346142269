import type { Id } from '#framework/Commands';
import { isSameId } from '#framework/isSameId';
import { TimerMgr } from '#framework/TimerMgr';
import { hasId } from '#framework/tally';
import { FamousConfigSettingLO as Value } from '#tables/famousBoss/FamousConfigSettingLO';
import type { ScoreRecord } from './records';

const MOST_ENEMIES = 6;

/** Who has robbed the player, and who can't be robbed for a while. */
export class Robberies {
  /** The latest last. */
  enemies: readonly Id[] = [];
  private readonly safeUntil = new Map<string, number>();

  clear(): void {
    this.enemies = [];
    this.safeUntil.clear();
  }

  note({ attacker, defender }: ScoreRecord, ownId: Id): void {
    if (defender === undefined) return;
    this.safeUntil.set(`${defender}`, TimerMgr.time + (Value.PLAYER_DEFEND_CD ?? 0));
    const isNew = isSameId(defender, ownId) && !hasId(this.enemies, attacker);
    if (isNew) this.enemies = [...this.enemies, attacker].slice(-MOST_ENEMIES);
  }

  /** Until when nobody can rob that player; 0 when anybody can. */
  safeTimeOf(playerId: Id): number {
    const time = this.safeUntil.get(`${playerId}`) ?? 0;
    return time > TimerMgr.time ? time : 0;
  }
}
