import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { RewardType } from '#model/reward/RewardType';
import { fitView } from '#ui/layout/bind';
import { DressView } from './DressView';
import { type Dress, TITLES } from './dressKinds';

const STAGE_HEIGHT = 368;

/** Titles; some are owned for a time. */
@component('RoleTitleView')
export class RoleTitleView extends DressView {
  protected group = TITLES;
  protected readonly rewardTypes = [RewardType.TITLE];

  override onInit(): void {
    super.onInit();
    this.placeBearer();
    this.tabBar.visible = false;
    fitView(this.node);
  }

  override regView(): void {
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGURE_CHANGE, this.onUpdate);
  }

  /** A title hangs over the head of the player's own figure. */
  private placeBearer(): void {
    this.infoBox.h = this.hillsImg.h = STAGE_HEIGHT;
    this.roleModel.y = 24 - STAGE_HEIGHT / 2;
    this.roleModel.scaleXY(1.3, 1.3);
    this.previewImg.size(224, 64).y = STAGE_HEIGHT / 2 - 56;
  }

  protected showDress({ row, isOwned, isWorn, endTime }: Dress): void {
    this.roleModel.showRole(PlayerModule.ins.vo.role);
    this.getDescTF.text = row.Desc;
    this.hasTimeTF.set(endTime, () => this.onUpdate());
    this.useImg.visible = isWorn;
    this.wearBtn.visible = !isWorn;
    this.wearBtn.text = isOwned ? '穿戴' : '未拥有';
  }

  protected wear({ row, isOwned }: Dress): void {
    if (!isOwned) App.tips.toast('称号未拥有');
    else this.group.wear(row.id);
  }
}
