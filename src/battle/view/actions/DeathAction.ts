import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { BattleMsg } from '../../net/BattleMsg';
import { BattleConst } from '../../sim/data/BattleConst';
import type { DeathRecord } from '../../sim/data/BattleRecords';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { SHBattleMoleType } from '../../sim/data/SHBattleMode';
import { UnitState } from '../../sim/data/UnitState';
import { BuiltInEffect } from '../base/BuiltInEffect';
import type { BaseBattleScene } from '../room/BaseBattleScene';
import { BattleRoomMgr } from '../room/BattleRoomMgr';
import type { RoundActor } from '../round/RoundActor';
import { RoundAction } from './RoundAction';

const SLOW_RATE = 0.2;
const SLOW_MS = 1700;
const SHAKE_AFTER_MS = 120;
const CLOSE_FOV = 0.77;
const CLOSE_UP = { aside: 50, down: 20, inMs: 100, stayMs: 500, outMs: 350 };

/** Shows the death of a unit. In most duels, the death of a player slows the time, and the camera zooms in. */
export class DeathAction extends RoundAction<DeathRecord> {
  protected override playOn(actor: RoundActor, { time }: DeathRecord): void {
    const { room } = this;
    const { playerId } = actor.attached;
    if (room.type.tellsDeaths) BattleRoomMgr.ins.event(BattleMsg.DEATH, time, playerId);
    const isDuel = room.data.model === SHBattleMoleType._1V1;
    const isSlow = isDuel && room.type.hasSlowDeaths && actor.type === BattleUnitType.PLAYER;
    if (isSlow && !room.isBackOut) slowDown(room, actor);
    actor.states?.addUnitState(UnitState.DEATH);
    if (!isDuel || room.type.fallenLeave) room.unitMgr.removeFighter?.(playerId);
  }
}

function slowDown(room: BaseBattleScene, actor: RoundActor): void {
  if (actor.isDie) return;
  actor.sound?.play(Sounds.dead);
  // Based on the chosen speed, so that two deaths at once don't slow the time twice.
  room.setSpeed(room.data.storedSpeed * SLOW_RATE, true);
  App.timer.once(SLOW_MS, room, room.restoreSpeed);
  closeIn(room, actor);
}

function closeIn(room: BaseBattleScene, actor: RoundActor): void {
  const other = room.unitMgr.getPlayer(!actor.isAttacker);
  if (!other) {
    App.log.log('死亡镜头: 找不到目标对象');
    return;
  }
  const { camera, shakeAnim } = room;
  const { x, y, camera: lens } = camera;
  const { aside, down, inMs, stayMs, outMs } = CLOSE_UP;
  const fov = BattleConst.cameraNearFov;
  camera.pause();
  room.effectMgr.playEffectById(actor, BuiltInEffect.Zi_Zhan, 5);
  App.timer.once(SHAKE_AFTER_MS, room, () => {
    shakeAnim.initBase(2, 12, 0, 30);
    shakeAnim.launch();
  });
  const follow = () => {
    if (room.active && !room.type.leadsCamera) camera.resume();
  };
  const drawBack = () => App.Tween.to(lens, { fov, x, y }, outMs, null, follow, stayMs);
  App.Tween.clearAll(lens);
  App.Tween.to(
    lens,
    { fov: fov * CLOSE_FOV, x: x + (actor.x > other.x ? aside : -aside), y: y - down },
    inMs,
    null,
    drawBack,
  );
}
