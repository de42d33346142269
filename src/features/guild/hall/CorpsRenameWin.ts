import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, editBox, title, view } from '#ui/layout/pieces';
import { CorpsHelper } from '../CorpsHelper';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { closeWithGuild } from '../closeWithGuild';
import { faultOfGuildName } from '../found/faultOfGuildName';

const CorpsRenameWinH = bind(CBaseWin, {
  titleTF: title('帮派改名'),
  nameInput: editBox('输入新的帮派名字', { w: 480, maxLength: 12, size: TypeSize.large }),
  costView: view(() => CostItemComp),
  sureBtn: button('确定', { main: true }),
});

/** Gives the guild another name. */
@component('CorpsRenameWin')
export class CorpsRenameWin extends CorpsRenameWinH {
  override regView(): void {
    closeWithGuild(this);
  }

  override onShow(): void {
    const cost = CorpsHelper.costList;
    this.costView.visible = !!cost;
    if (cost) this.costView.setCost(cost);
    this.addClick(this.sureBtn, this.rename);
    fitView(this.node);
  }

  override onHide(): void {
    this.nameInput.text = '';
  }

  private async rename(): Promise<void> {
    const name = this.nameInput.text;
    const unlock = CorpsNetCmd.ins.nameLock.take();
    if (!unlock) return;
    const fault = await faultOfGuildName(name, false);
    unlock();
    if (fault) App.tips.toast(fault);
    else if (CorpsHelper.costList?.isEnough(true) !== false) {
      CorpsNetCmd.ins.changeName(name);
      this.closeSelf();
    }
  }
}
