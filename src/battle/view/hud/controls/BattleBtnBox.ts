import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { ClickInterval } from '#framework/time/ClickInterval';
import { SdkFacade } from '#login/channel/SdkFacade';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { BattleMsg } from '../../../net/BattleMsg';
import { BattleConst } from '../../../sim/data/BattleConst';
import { BattleType } from '../../../sim/data/BattleType';
import type { BaseBattleScene } from '../../room/BaseBattleScene';
import { BattleRoomMgr } from '../../room/BattleRoomMgr';
import { BattleBtnBoxH } from './BattleBtnBox.h';

const SKIP_INTERVAL_MS = 1500;

/** The buttons for speed, skipping, the background and anger. */
@component('BattleBtnBox')
export class BattleBtnBox extends BattleBtnBoxH {
  private room!: BaseBattleScene;
  private elapsedMs = 0;
  /** True if the last tap has shown how to unlock the third speed. The next one then returns to the first. */
  private hasHinted = false;
  private askToGiveUp: (() => void) | null = null;

  override regView(): void {
    this.regViewFun(BattleRoomMgr.ins, BattleMsg.ADD_SPEED, this.showSpeed);
  }

  setRoom(room: BaseBattleScene): void {
    this.room = room;
    this.angerBox.setData(room);
    this.addClick(this.skipBtn, this.skip);
    this.addClick(this.backOutBtn, this.backOut);
    this.addClick(this.addSpeedBtn, this.changeSpeed);
    this.showSpeed();
  }

  /** For as long as skipping gives the battle up, its button says 退出, and `ask` is called instead. */
  setGivesUp(ask: (() => void) | null): void {
    this.askToGiveUp = ask;
    this.skipTF.text = ask ? '退出' : '跳过';
  }

  updateCDTime(elapsedMs: number): void {
    this.elapsedMs = elapsedMs;
  }

  upShowBtn(): void {
    const { battleSettingLO, param } = this.room.data;
    const skipCondition = battleSettingLO?.jumpConditionId;
    this.visible = true;
    this.addSpeedBtn.visible = !param.isReplayReport;
    this.skipBtn.visible = !skipCondition || param.isReplayReport || ConditionMgr.checkShowCondition(skipCondition);
    this.backOutBtn.visible = !param.isReplayReport && this.checkBackEndOpen();
  }

  checkBackEndOpen(showTips = false): boolean {
    const row = this.room.data.battleSettingLO;
    if (!row || SdkFacade.checkFlag(ChannelFlag.SH_ON)) return false;
    return ConditionMgr.checkCondition(row.backendIdPoor) || ConditionMgr.checkCondition(row.backendIdRich, showTips);
  }

  private skip(): void {
    if (!this.maySkip()) return;
    if (this.askToGiveUp) this.askToGiveUp();
    else this.skipOnce();
  }

  /** A second tap would skip the next battle of a series, too. */
  @ClickInterval(SKIP_INTERVAL_MS)
  private skipOnce(): void {
    BattleRoomMgr.ins.skip(this.room.battleType);
  }

  private maySkip(): boolean {
    const { battleType, battleSettingLO: row, param } = this.room.data;
    if (!row || battleType === BattleType.TEST.name || param.isReplayReport) return true;
    if (row.jumpConditionId && !ConditionMgr.checkCondition(row.jumpConditionId, true)) return false;
    const leftMs = row.jump * 1000 - this.elapsedMs;
    if (leftMs > 0) App.tips.toast(`${Math.ceil(leftMs / 1000)}秒后才可${this.skipTF.text}`);
    return leftMs <= 0;
  }

  private backOut(): void {
    if (this.checkBackEndOpen(true)) BattleRoomMgr.ins.hide(this.room.battleType);
  }

  private changeSpeed(): void {
    const { OPEN_SPEED2_ID, OPEN_SPEED3_ID } = BattleConfigValueLO;
    if (this.room.data.param.isReplayReport || !ConditionMgr.checkCondition(OPEN_SPEED2_ID, true)) return;
    let level = (speedLevel() % 3) + 1;
    if (level === 3 && !ConditionMgr.checkCondition(OPEN_SPEED3_ID, !this.hasHinted)) {
      this.hasHinted = !this.hasHinted;
      if (this.hasHinted) return;
      level = 1;
    }
    BattleRoomMgr.ins.setSpeedType(this.room.battleType, level);
    this.showSpeed();
  }

  /** The level may also be chosen in another battle while this one is in the background. */
  private showSpeed(): void {
    this.addSpeedTF.text = `×${speedLevel()}`;
  }
}

function speedLevel(): number {
  return Number(ClientDataModule.ins.getValue(BattleConst.ADD_SPEED_KEY)) || 1;
}
