import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import type { ChargeDayGiftMgr } from '#features/gifts/chargeDay/ChargeDayGiftMgr';
import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { StringUtil } from '#framework/StringUtil';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { lateModel } from '#model/lateModel';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { LayerType } from '#ui/layers/LayerType';
import { TaskModule } from '../../TaskModule';
import { TaskMsg } from '../../TaskMsg';
import { BoundaryHelper } from '../BoundaryHelper';
import { BoundaryModule } from '../BoundaryModule';
import { BoundaryMsg } from '../BoundaryMsg';
import { BoundarySceneMgr } from '../BoundarySceneMgr';
import type { BoundaryTaskItem } from './BoundaryTaskItem';
import { BoundaryUpgradeScene } from './BoundaryUpgradeScene';
import { BADGE_X, BoundaryWinH } from './BoundaryWin.h';
import { SHOWN_ATTRS } from './shownAttrs';

const offerFirstGift = () => lateModel<ChargeDayGiftMgr>('ChargeDayGiftMgr')?.hangFirstGift();
const celebrate = () => RewardShowModule.Open(BoundaryUpgradeScene, false, null, LayerType.UI_UP);

/** The current realm beside the next, the tasks that lie between them, and the button that breaks through. */
@component('BoundaryWin')
export class BoundaryWin extends BoundaryWinH {
  /** The figure is breaking through; the celebration follows. */
  private isRising = false;
  /** The offer waits until the window has gone. */
  private isGiftDue = false;

  private get items(): BoundaryTaskItem[] {
    return [this.taskItemOne, this.taskItemTwo, this.taskItemThree];
  }

  override regView(): void {
    this.regViewFun(BoundaryModule.ins, BoundaryMsg.BOUNDARY_TASK_REWARD, this.showTasks);
    this.regViewFun(BoundaryModule.ins, BoundaryMsg.BOUNDARY_UPGRADE, this.rise);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.showTasks);
    this.regViewFun(BoundarySceneMgr.ins, BoundarySceneMgr.BOUNDARYSCENE_CLOSE, this.onRefresh);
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
    if (this.isRising) celebrate();
    if (this.isGiftDue) offerFirstGift();
    this.isRising = this.isGiftDue = false;
  }

  getBreakBtn(): Button {
    return this.upgrageBtn;
  }

  getCloseBtn(): Button {
    return this.closeBtn;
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
    this.maxTF.visible = !next;
    this.curBoundaryImg.x = next ? -BADGE_X : 0;
    this.curBoundaryImg.skin = now?.icon ?? '';
    if (!now || !next) return;
    const isSameLevel = now.playerLevel === next.playerLevel;
    this.nextBoundaryImg.skin = next.icon;
    this.curLevelTF.text = isSameLevel ? '当前境界' : `${now.playerLevel}级`;
    this.nextLevelTF.text = isSameLevel ? '下一境界' : `${next.playerLevel}级`;
  }

  private showAttrs(): void {
    const next = BoundaryModule.ins.nextBoundaryConfig;
    const after = next && BoundaryHelper.ins.getTotalsIn(next.id);
    this.attrList.array = SHOWN_ATTRS.map(({ type, name }) => ({
      name,
      now: StringUtil.num2Wan(AttributeMgr.ins.getValue(type)),
      next: after ? StringUtil.num2Wan(after[type] ?? 0) : undefined,
    }));
  }

  private promote(): void {
    if (this.isRising) return;
    BoundaryHelper.ins.boundaryUpgrade(() => {
      this.isGiftDue = BoundaryWin.showing();
      if (!this.isGiftDue) offerFirstGift();
    });
  }

  /** Goes by the clock: the celebration comes also when the figure failed to load. */
  private rise(): void {
    this.isRising = true;
    App.audio.playEffect(Sounds.jingjie_up);
    this.spine.playAni('idle2');
    this.timer.once(this.spine.getAnimTime('idle2'), this, this.onRisen);
  }

  private onRisen(): void {
    this.isRising = false;
    this.spine.playAni('idle', true);
    celebrate();
  }
}
