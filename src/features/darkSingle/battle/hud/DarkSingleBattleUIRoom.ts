import type { BattleMAInfoVo } from '#battle/sim/data/BattleInitInfo';
import { BattleType } from '#battle/sim/data/BattleType';
import { BattleEvent } from '#battle/view/base/BattleEvent';
import type { BattleBtnBox } from '#battle/view/hud/controls/BattleBtnBox';
import type { BaseBattleScene } from '#battle/view/room/BaseBattleScene';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { RoomHud } from '#battle/view/room/RoomHud';
import type { RoundActor } from '#battle/view/round/RoundActor';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { FlyTargetType } from '#model/fly/flyTypes';
import { LayerType } from '#ui/layers/LayerType';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { DarkSingleBattleMgr } from '../DarkSingleBattleMgr';
import { DarkSingleBattleUIRoomH } from './DarkSingleBattleUIRoom.h';
import { DarkSingleRewardListWin } from './DarkSingleRewardListWin';

const CLOCK_LOOK_MS = 200;

const giveUp = () => BattleRoomMgr.ins.skip(BattleType.DARK_SINGLE.name);

/** The HUD of a duel without its opponent, clock and buttons, and over it what belongs to the dungeon. */
@component('DarkSingleBattleUIRoom')
export class DarkSingleBattleUIRoom extends DarkSingleBattleUIRoomH implements RoomHud {
  private room: BaseBattleScene | null = null;
  private onDoor: ((index: number) => void) | null = null;

  override onInit(): void {
    this.addClick(this.exitBtn, this.skipClickHandler);
    this.addClick(this.backpackBtn, () => DarkSingleRewardListWin.openUI());
    this.addClick(this.topDoor, () => this.takeDoor(0));
    this.addClick(this.bottomDoor, () => this.takeDoor(1));
  }

  get cutLayer(): Node {
    return this.battleRoom.cutLayer;
  }

  get bottomBtnBox(): BattleBtnBox {
    return this.battleRoom.bottomBtnBox;
  }

  updateRoom(room: BaseBattleScene): void {
    const { battleRoom, enemyInfoView } = this;
    this.room = room;
    battleRoom.updateRoom(room);
    battleRoom.enemyInfoView.visible = battleRoom.bottomBtnBox.buttonBox.visible = false;
    // The box shows itself again with every record.
    battleRoom.timeBox.alpha = 0;
    this.fadeCards(1);
    this.progressView.init();
    // Between the last kill and the end of a map there may be no record for seconds.
    this.timer.loop(CLOCK_LOOK_MS, this, this.readClock);
    room.on(BattleEvent.HP_CHANGE, enemyInfoView, enemyInfoView.updateAttrInfo);
    room.on(BattleEvent.MP_CHANGE, enemyInfoView, enemyInfoView.updateAttrInfo);
    room.on(BattleEvent.MARK_CHANGE, enemyInfoView, enemyInfoView.updateMark);
  }

  updateCDTime(elapsedMs: number): void {
    this.progressView.updateCDTime(elapsedMs);
  }

  shout(info: BattleMAInfoVo | undefined, isAttacker: boolean): void {
    this.battleRoom.shout(info, isAttacker);
  }

  showAnim(): Promise<void> {
    return this.battleRoom.showAnim();
  }

  upShowBtn(): void {
    this.battleRoom.upShowBtn();
    this.buttonBox.visible = true;
    CommonFlyEffect.setTarget(FlyTargetType.DARK_SINGLE_BACKPACK, this.backpackBtn);
  }

  /** Its panel takes the place of the energy. */
  showBoss(actor: RoundActor | null): void {
    this.progressView.visible = false;
    this.enemyInfoView.setFighterData(actor);
  }

  /** Gives the door that is tapped: 0 is the upper one. */
  waitForDoor(): Promise<number> {
    this.doorBox.visible = true;
    // These buttons lie on the lower door.
    this.bottomBtnBox.visible = false;
    this.fadeCards(0);
    return new Promise((resolve) => {
      this.onDoor = resolve;
    });
  }

  exit(): void {
    // The battle has gone on under the question, and has answered it.
    ConfirmWin.withdraw(giveUp);
    this.timer.clear(this, this.readClock);
    this.room?.offAllCaller(this.enemyInfoView);
    this.battleRoom.exit(false);
    this.node.removeSelf();
  }

  private readClock(): void {
    const scene = DarkSingleBattleMgr.ins.getRoom();
    if (scene) this.updateCDTime(scene.execTime);
  }

  private takeDoor(index: number): void {
    this.doorBox.visible = false;
    this.fadeCards(1);
    this.onDoor?.(index);
  }

  private fadeCards(alpha: number): void {
    this.battleRoom.carView.alpha = this.battleRoom.carView2.alpha = alpha;
  }

  private skipClickHandler(): void {
    ConfirmWin.openTips('退出副本将损失进度与战利品，但不会消耗入梦符与卜运', giveUp, LayerType.BATTLE_UP);
  }
}
