import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { CostList } from '#model/cell/CostList';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followOwned } from '#model/followOwned';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, image, label, richText, row, title, view } from '#ui/layout/pieces';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import { InstallationNetCmd } from '../../buildings/InstallationNetCmd';
import type { InstallationVoData } from '../../buildings/InstallationVoData';

declare module '#model/openView' {
  interface Views {
    InstallationUnlockWin: typeof InstallationUnlockWin;
  }
}

const InstallationUnlockWinH = bind(CBaseWin, {
  nameTF: title(' '),
  houseBox: box(
    { w: 560, h: 312 },
    {
      groundImg: image('home_stage', { x: 0, y: 0, w: 560, h: 312 }),
      iconImg: image('', { x: 0, y: -136, anchorY: 0, scale: 0.86 }),
    },
  ),
  descHtml: richText('', { w: 528, color: Look.fadedInk }),
  conditionBox: row({ gap: 12, live: true }, { conditionImg: image('', { w: 40, h: 40 }), conditionTF: label('') }),
  costList: view(() => CostList),
  unlockBtn: button('动工', { main: true }),
});

/** What a building is good for, what it takes, and the order to build it. */
@component('InstallationUnlockWin')
export class InstallationUnlockWin extends InstallationUnlockWinH {
  private slot: InstallationVoData | undefined;

  override regView(): void {
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_LEVEL, this.redraw);
    followOwned(this, this.redraw);
  }

  override onShow(slot: InstallationVoData): void {
    this.slot = slot;
    this.setTap(() => this.build(), this.unlockBtn);
    this.nameTF.text = slot.name;
    this.iconImg.skin = slot.baseLo.icon;
    this.descHtml.text = slot.baseLo.describe;
    this.redraw();
  }

  /** For guides. */
  getUnlockBtn(): Button {
    return this.unlockBtn;
  }

  private redraw(): void {
    const { slot } = this;
    if (!slot) return;
    const { lockCondition, buyCosts } = slot.baseLo;
    const isMet = slot.checkUnlockIsAchieve();
    this.conditionBox.visible = !!lockCondition;
    this.conditionImg.skin = isMet ? 'ui_check' : 'lock';
    this.conditionTF.text = lockCondition ? ConditionMgr.conditionDesc(lockCondition) : '';
    this.conditionTF.fontColor = isMet ? Look.jade : Look.cinnabar;
    this.costList.visible = !!buyCosts;
    this.costList.setCosts(buyCosts);
    fitView(this.node);
  }

  private build(): void {
    const { slot } = this;
    if (!slot || slot.isUnlock() || !slot.checkUnlockIsAchieve(true)) return;
    if (slot.baseLo.buyCosts && !slot.baseLo.buyCosts.isEnough(true)) return;
    InstallationNetCmd.ins.buy(slot.baseId, slot.index);
    this.closeSelf();
  }
}
