import { App } from '#framework/App';
import type { EndRecord } from '../../sim/data/BattleRecords';
import { BattleType } from '../../sim/data/BattleType';
import { RoleAnimName } from '../figure/RoleAnimName';
import type { BaseBattleScene } from '../room/BaseBattleScene';
import { BattleRoomMgr } from '../room/BattleRoomMgr';
import type { RoundActor } from '../round/RoundActor';
import { BattleReportAction } from './BattleReportAction';

const POLL_MS = 300;
const LONGEST_SETTLING_MS = 3000;
const LAST_LOOK_MS = 1000;

/**
 * Plays the last record: waits for the server's result, lets the fighters rest, and shows the result. Its delays belong
 * to the room, so they end with the battle.
 */
export class EndAction extends BattleReportAction<EndRecord, BaseBattleScene> {
  protected override onPlay(report: EndRecord): void {
    const { room } = this;
    if (room.isEnd && report.uploadVo) room.unitMgr.showOutcome(report.uploadVo);
    room.data.judge(report, () => settle(room));
  }
}

function settle(room: BaseBattleScene): void {
  const isUnwatched = room.isBackOut && room.battleType === BattleType.TEAM_TOWER.name;
  if (room.isEnd || isUnwatched) {
    finish.call(room);
    return;
  }
  App.timer.loop(POLL_MS, room, poll);
  App.timer.once(LONGEST_SETTLING_MS, room, finish);
}

function poll(this: BaseBattleScene): void {
  if (this.isEnd) {
    // The player has skipped what is left.
    finish.call(this);
    return;
  }
  const { attackPlayer, enemyPlayer } = this.unitMgr;
  if (this.timer.has(this, finish) || !isAtRest(attackPlayer) || !isAtRest(enemyPlayer)) return;
  App.timer.clear(this, finish);
  this.timer.once(LAST_LOOK_MS, this, finish);
}

function finish(this: BaseBattleScene): void {
  stopWaiting(this);
  BattleRoomMgr.ins.finishBattle(this.battleType);
}

function stopWaiting(room: BaseBattleScene): void {
  App.timer.clear(room, poll);
  App.timer.clear(room, finish);
  room.timer.clear(room, finish);
}

function isAtRest(actor: RoundActor | null): boolean {
  const pose = actor?.spine?.getCurrentAnim();
  return !pose || pose.includes(RoleAnimName.DEATH) || pose.includes(RoleAnimName.STAND);
}
