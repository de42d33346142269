import { component } from '#engine/scene/ClassRegistry';
import { SlotsView } from '#features/martialArts/deploy/view/SlotsView';
import type { MartialArtsBaseCell } from '#features/martialArts/view/cell/MartialArtsBaseCell';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { DharmaModule } from '../../DharmaModule';
import { DharmaMsg } from '../../DharmaMsg';

/** A group of the trial's slots, and the lent cards for them. */
@component('BodhidharmaTrialLneupView')
export class BodhidharmaTrialLneupView extends SlotsView {
  override readonly lineup = DharmaModule.ins.lent;
  override readonly showsSlots = true;

  override regView(): void {
    super.regView();
    this.regViewFun(this.lineup, DharmaMsg.DHARMA_MARTIAL_DEPLOY, this.updateView);
  }

  override onShow(): void {
    super.onShow();
    this.bottomBox.visible = false;
    this.hintTF.text = '点击功法可快速装备及卸下';
  }

  override drawCard(cell: MartialArtsBaseCell, onlyId: number): void {
    cell.setDharmaData(this.lineup.cardOf(onlyId));
  }

  override openCard(onlyId: number): void {
    MainUIMgr.ins.openFun(UiId.BODBIDHARMA_TRAIL_BASE, [onlyId]);
  }
}

@component('BodhidharmaTrialAssistView')
export class BodhidharmaTrialAssistView extends BodhidharmaTrialLneupView {
  protected override readonly isAssist = true;
}
