import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { followOwned } from '#model/followOwned';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, image, repeat, richText, title } from '#ui/layout/pieces';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import { build, requirementsOf } from '../../buildingWindow/requirements';
import { InsBuildSystemUpgradConditionItem } from '../../buildingWindow/view/InsBuildSystemUpgradConditionItem';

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
  conditionPanel: repeat(() => InsBuildSystemUpgradConditionItem, { gap: 0 }),
  unlockBtn: button('动工', { main: true }),
});

/** What a building is good for, what it takes, and the order to build it. */
@component('InstallationUnlockWin')
export class InstallationUnlockWin extends InstallationUnlockWinH {
  slot: InstallationVoData | undefined;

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
    this.conditionPanel.show(requirementsOf(slot), (item, requirement) => item.setData(requirement));
    fitView(this.node);
  }

  private build(): void {
    if (this.slot && build(this.slot)) this.closeSelf();
  }
}
