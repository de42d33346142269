import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, repeat } from '#ui/layout/pieces';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import { InsBuildSystemSettledPlayerStateItem } from '../../buildings/view/InsBuildSystemSettledPlayerStateItem';
import { FurnaceModule } from '../FurnaceModule';
import { FurnaceChooseAlchemyWin } from './FurnaceChooseAlchemyWin';

const FurnaceAlchemyMainViewH = bind(
  CBaseView,
  {
    staffBox: repeat(() => InsBuildSystemSettledPlayerStateItem, { flow: 'row', gap: 0, h: 200 }),
    hintTF: label('炉火已冷，择一丹方便可开炉', { color: Look.fadedInk }),
    formulaBtn: button('选择丹方', { main: true }),
  },
  { frame: 'card', w: 696, h: 456, gap: 24 },
);

/** The furnace is cold: who tends it, and the way to the recipes. */
@component('FurnaceAlchemyMainView')
export class FurnaceAlchemyMainView extends FurnaceAlchemyMainViewH {
  override regView(): void {
    const { INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_UPDATE_LEVEL } = InstallationMsg;
    this.regViewFun(InstallationModule.ins, [INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_UPDATE_LEVEL], this.redraw);
  }

  override onShow(): void {
    this.setTap(() => FurnaceChooseAlchemyWin.openUI(), this.formulaBtn);
    this.redraw();
  }

  getFormulaSelectBtn(): Button {
    return this.formulaBtn;
  }

  /** For guides: the first open place where nobody stands. */
  getPetSlot(): Node | undefined {
    const build = FurnaceModule.ins.getBuild();
    const free = build?.staff.checkPetCanEnterIndex() ?? -1;
    return this.staffBox.items[free]?.clickBox;
  }

  private redraw(): void {
    const build = FurnaceModule.ins.getBuild();
    if (!build) return;
    this.staffBox.show(build.staff.enterLevelInfo(), (item, place) =>
      item.setData(build, place, () => build.enterStateClick()),
    );
  }
}
