import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { lateModel } from '#model/lateModel';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { TaskModule } from '../../TaskModule';
import { TaskMsg } from '../../TaskMsg';
import { BoundaryHelper } from '../BoundaryHelper';
import { BoundaryModule } from '../BoundaryModule';
import { BoundaryMsg } from '../BoundaryMsg';
import { BoundarySceneMgr } from '../BoundarySceneMgr';
import type { BoundaryTaskItem } from './BoundaryTaskItem';
import { BADGE_X, BoundaryWinH } from './BoundaryWin.h';
import { Breakthrough } from './Breakthrough';
import { realmChanges, SHOWN_ATTRS } from './shownAttrs';

const offerFirstGift = () => lateModel('ChargeDayGiftMgr')?.hangFirstGift();

/** The present realm beside the next one, the tasks between them, and the button that leads to the next. */
@component('BoundaryWin')
export class BoundaryWin extends BoundaryWinH {
  private breakthrough: Breakthrough | undefined;
  /** True if a gift has to be offered when the window has closed. */
  private isGiftDue = false;

  private get items(): BoundaryTaskItem[] {
    return [this.taskItemOne, this.taskItemTwo, this.taskItemThree];
  }

  override onInit(): void {
    this.breakthrough = new Breakthrough(this.spine);
  }

  override regView(): void {
    this.regViewFun(BoundaryModule.ins, BoundaryMsg.BOUNDARY_TASK_REWARD, this.showTasks);
    this.regViewFun(BoundaryModule.ins, BoundaryMsg.BOUNDARY_UPGRADE, () => this.breakthrough?.rise());
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.showTasks);
    this.regViewFun(BoundarySceneMgr.ins, BoundarySceneMgr.BOUNDARYSCENE_CLOSE, this.onRefresh);
    // The new numbers are shown after the celebration.
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGHT_CHANGE, () => {
      if (!this.breakthrough?.isRising) this.showAttrs();
    });
    followReconnection(this, this.onRefresh);
  }

  override onShow(): void {
    this.addClick(this.upgrageBtn, this.promote);
    this.spine.playAni('idle', true);
  }

  override onRefresh(): void {
    this.showTasks();
    this.showRealms();
    this.showAttrs();
  }

  override onHide(): void {
    for (const item of this.items) item.clearData();
    this.breakthrough?.finish();
    if (this.isGiftDue) offerFirstGift();
    this.isGiftDue = false;
  }

  /** The first task whose reward can be drawn. */
  getRewardBtn(): BoundaryTaskItem | undefined {
    return this.items.find((item) => item.isClaimable);
  }

  getBreakBtn(): Button {
    return this.upgrageBtn;
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  private showAttrs(): void {
    this.attrList.array = realmChanges(SHOWN_ATTRS);
  }

  private showTasks(): void {
    const rows = BoundaryHelper.ins.getNeedTask();
    for (const [index, item] of this.items.entries()) item.show(rows[index]);
    const isReady = BoundaryModule.ins.drawALLReward();
    this.upgrageBtn.gray = !isReady;
    this.redPointImg.visible = isReady;
  }

  private showRealms(): void {
    const { currentBoundaryConfig: now, nextBoundaryConfig: next } = BoundaryModule.ins;
    for (const part of [this.nextBoundaryImg, this.arrowsImg, this.levelBox, this.upgrageBtn]) part.visible = !!next;
    this.maxTF.node.visible = !next;
    this.curBoundaryImg.x = next ? -BADGE_X : 0;
    this.curBoundaryImg.skin = now?.icon ?? '';
    if (!now || !next) return;
    const isSameLevel = now.playerLevel === next.playerLevel;
    this.nextBoundaryImg.skin = next.icon;
    this.curLevelTF.text = isSameLevel ? '当前境界' : `${now.playerLevel}级`;
    this.nextLevelTF.text = isSameLevel ? '下一境界' : `${next.playerLevel}级`;
  }

  private promote(): void {
    if (this.breakthrough?.isRising) return;
    BoundaryHelper.ins.boundaryUpgrade(() => {
      this.isGiftDue = BoundaryWin.showing();
      if (!this.isGiftDue) offerFirstGift();
    });
  }
}
