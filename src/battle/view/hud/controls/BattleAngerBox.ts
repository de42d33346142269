import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { BattleConst } from '../../../sim/data/BattleConst';
import { shareOf } from '../../bars/BattleProgressBar';
import { BattleEvent } from '../../base/BattleEvent';
import type { BaseBattleScene } from '../../room/BaseBattleScene';
import { BattleRoomMgr } from '../../room/BattleRoomMgr';
import { refreshGuide } from '../../room/neighbours';
import { BattleAngerBoxH } from './BattleAngerBox.h';

const RELEASE_INTERVAL_MS = 500;

/** The hero's anger. It fills when he is hit, and is released by a tap or automatically. */
@component('BattleAngerBox')
export class BattleAngerBox extends BattleAngerBoxH {
  private room!: BaseBattleScene;

  override onInit(): void {
    this.angerBar.type = 'filled';
    this.addClick(this.angerBox, () => this.actionAngerSkill());
    this.addClick(this.autoBtn, this.autoSkill);
  }

  override onHide(): void {
    this.autoAnim.getComponent(Animation)?.stop();
    this.showFull(false);
  }

  setData(room: BaseBattleScene): void {
    this.room = room;
    room.on(BattleEvent.ANGER_CHANGE, this, this.updateAnger);
    const { ANGER_OPENID } = BattleConfigValueLO;
    this.wrapBox.visible = !ANGER_OPENID || ConditionMgr.checkShowCondition(ANGER_OPENID);
    if (this.wrapBox.visible) this.updateAngerSkill();
  }

  updateAngerSkill(): void {
    const { isAutoSkill } = this.room.data;
    const spin = this.autoAnim.getComponent(Animation);
    this.autoAnim.visible = isAutoSkill;
    if (isAutoSkill) spin?.play();
    else {
      spin?.stop();
      this.autoAnim.node.angle = 0;
    }
    this.angerValueTF.visible = BattleConst.LOG;
    this.updateAnger();
  }

  updateAnger(): void {
    const hero = this.room.unitMgr.attackPlayer?.data;
    if (!hero) return;
    if (this.angerValueTF.visible) this.angerValueTF.text = `${hero.anger}`;
    this.angerBar.fillRange = shareOf(hero.anger, hero.totalAnger);
    if (this.angerBar.fillRange < 1) this.showFull(false);
    // In the background nobody could tap.
    else if (this.room.data.isAutoSkill || this.room.isBackOut) this.actionAngerSkill(false);
    else {
      refreshGuide();
      this.showFull(true);
    }
  }

  checkOpen(showTips = true): boolean {
    const { ANGER_OPENID } = BattleConfigValueLO;
    if (ANGER_OPENID && !ConditionMgr.checkCondition(ANGER_OPENID, showTips)) return false;
    const hero = this.room.unitMgr.attackPlayer?.data;
    if (hero && shareOf(hero.anger, hero.totalAnger) >= 1) return true;
    if (showTips) App.tips.toast(hero ? '怒气不足' : '暂时找不到主角');
    return false;
  }

  actionAngerSkill(showTips = true): void {
    if (this.checkOpen(showTips)) this.letLoose();
  }

  autoSkill(): void {
    if (!this.room.data.hasAngerChoice) {
      App.tips.toast('此战怒气自动释放');
      return;
    }
    const isAuto = !this.room.data.isAutoSkill;
    ClientDataModule.ins.setValue(BattleConst.AUTO_SKILL_KEY, Number(isAuto));
    this.room.data.setAutoSkill(isAuto);
    this.updateAngerSkill();
  }

  @ClickInterval(RELEASE_INTERVAL_MS)
  private letLoose(): void {
    BattleRoomMgr.ins.actionAngerSkill(this.room.battleType);
  }

  private showFull(isFull: boolean): void {
    if (this.angerSpine.visible === isFull) return;
    this.angerSpine.visible = isFull;
    if (isFull) this.angerSpine.playAni('loop', true);
    else this.angerSpine.stopAni();
  }
}
