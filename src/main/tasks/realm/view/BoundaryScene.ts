import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { followLevel } from '#model/followLevel';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { TaskModule } from '../../TaskModule';
import { TaskMsg } from '../../TaskMsg';
import { BoundaryHelper } from '../BoundaryHelper';
import { BoundaryModule } from '../BoundaryModule';
import { BoundaryMsg } from '../BoundaryMsg';
import { BADGE_X, BoundarySceneH } from './BoundaryScene.h';
import type { BoundaryTaskItem } from './BoundaryTaskItem';
import { Breakthrough } from './Breakthrough';
import { realmChanges, SHOWN_ATTRS } from './shownAttrs';

/** The whole screen of the realm, with its description and the speed. It belongs to the role scene. */
@component('BoundaryScene')
export class BoundaryScene extends BoundarySceneH {
  private breakthrough: Breakthrough | undefined;

  private get items(): BoundaryTaskItem[] {
    return [this.taskItemOne, this.taskItemTwo, this.taskItemThree];
  }

  override onInit(): void {
    this.breakthrough = new Breakthrough(this.spine);
  }

  override regView(): void {
    this.regViewFun(BoundaryModule.ins, BoundaryMsg.BOUNDARY_TASK_REWARD, this.onRefresh);
    this.regViewFun(BoundaryModule.ins, BoundaryMsg.BOUNDARY_UPGRADE, this.rise);
    followLevel(this, this.onRefresh);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.onRefresh);
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGHT_CHANGE, this.showAttrs);
  }

  override onShow(): void {
    this.addClick(this.closeBtn, this.closeSelf);
    this.addClick(this.upgrageBtn, () => BoundaryHelper.ins.boundaryUpgrade());
    this.spine.playAni('idle', true);
  }

  override onRefresh(): void {
    const rows = BoundaryHelper.ins.getNeedTask();
    for (const [index, item] of this.items.entries()) item.show(rows[index]);
    this.upgrageBtn.text = BoundaryHelper.ins.getCanReceiveTaskIds().length > 0 ? '领取' : '提升';
    this.redPointImg.visible = BoundaryModule.ins.canPromote();
    this.showAttrs();
    this.showRealms();
  }

  override onHide(): void {
    for (const item of this.items) item.clearData();
    this.breakthrough?.finish();
  }

  getBreakBtn(): Button {
    return this.upgrageBtn;
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  private showAttrs(): void {
    this.attrList.array = realmChanges([...SHOWN_ATTRS, { type: 'SPEED', name: '身法' }]);
  }

  private showRealms(): void {
    const { currentBoundaryConfig: now, nextBoundaryConfig: next } = BoundaryModule.ins;
    this.nextBox.visible = this.upgrageBtn.visible = !!next;
    this.maxTF.visible = !next;
    this.curBoundaryImg.x = this.curLevelTF.x = next ? -BADGE_X : 0;
    this.curBoundaryImg.skin = now?.icon ?? '';
    this.curLevelTF.text = now ? `${now.playerLevel}级` : '';
    this.descTF.text = now?.boundaryDesc ?? '';
    if (!next) return;
    this.nextBoundaryImg.skin = next.icon;
    this.nextLevelTF.text = `${next.playerLevel}级`;
  }

  private rise(): void {
    this.breakthrough?.rise();
    this.onRefresh();
  }
}
