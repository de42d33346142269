import { component } from '#engine/scene/ClassRegistry';
import { followLevel } from '#model/followLevel';
import { followOwned } from '#model/followOwned';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, button, image, label, row, title, view } from '#ui/layout/pieces';
import { SuperPetCostItem } from '../../cell/SuperPetCostItem';
import { SuperPetModule } from '../../model/SuperPetModule';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { SuperPetIncubateMgr } from '../SuperPetIncubateMgr';
import { denName } from '../SuperPetIncubateVoData';

const SuperPetUnlockWinH = bind(CBaseWin, {
  titleTF: title('解锁灵窝'),
  nestImg: image('img_cw_wo', { w: 250, h: 110 }),
  skillPosTF: label('', { size: TypeSize.large }),
  conditionBox: backed(
    row(
      { w: 480, h: 88, gap: 8, live: true },
      {
        markImg: image('', { w: 36, h: 36 }),
        unLockItem: label(),
        emptyTF: label('无需其他条件', { color: Look.fadedInk }),
      },
    ),
    LookPicture.card,
  ),
  costItem: view(() => SuperPetCostItem),
  unLockBtn: button('解锁', { main: true }),
});

/** What it takes to open a den. */
@component('SuperPetUnlockWin')
export class SuperPetUnlockWin extends SuperPetUnlockWinH {
  private denIndex = 0;

  override regView(): void {
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.closeIfOpened);
    followOwned(this, this.showCost);
    followLevel(this, this.showCondition);
  }

  override onShow(denIndex: number): void {
    this.denIndex = denIndex;
    this.addClick(this.unLockBtn, this.unlock);
    this.skillPosTF.text = denName(denIndex);
    this.showCondition();
    this.showCost();
  }

  private showCondition(): void {
    const condition = SuperPetIncubateMgr.ins.getUnLockPosCondition(this.denIndex);
    const [description = '', isMet] = condition ?? [];
    this.emptyTF.visible = !condition;
    this.unLockItem.visible = this.markImg.visible = !!condition;
    this.unLockItem.text = description;
    this.unLockItem.fontColor = isMet ? Look.jade : Look.cinnabar;
    this.markImg.skin = isMet ? 'check' : 'cross';
  }

  private showCost(): void {
    this.costItem.setTimes(SuperPetIncubateMgr.ins.getUnLockPosCost(this.denIndex));
  }

  /** The den may have been opened by a request whose reply was lost with the line. */
  private closeIfOpened(): void {
    if (SuperPetIncubateMgr.ins.isUnLock(this.denIndex)) this.closeSelf();
  }

  private unlock(): void {
    const { denIndex } = this;
    if (!SuperPetIncubateMgr.ins.canUnLockPos(denIndex)) return;
    SuperPetNetCmd.ins.openIncubate(denIndex, this.closer());
  }
}
