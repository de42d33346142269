import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsZhaoshiSelectWin } from '#features/martialArts/moves/view/MartialArtsZhaoshiSelectWin';
import { MartialArtsZhaoshiWin } from '#features/martialArts/moves/view/MartialArtsZhaoshiWin';
import { DharmaModule } from '../../DharmaModule';
import { DharmaMsg } from '../../DharmaMsg';

/** A move that a lent card wears. */
@component('BodbidharmaTrailZhaoshiWin')
export class BodbidharmaTrailZhaoshiWin extends MartialArtsZhaoshiWin {
  protected override readonly wearers = DharmaModule.ins.lentMoves;

  override regView(): void {
    super.regView();
    this.regViewFun(DharmaModule.ins.lentMoves, DharmaMsg.DHARMA_ZHAOSHI_WEAR_TAKEOFF, this.updateView);
  }
}

/** The moves for a lent card. */
@component('BodbidharmaTrailZhaoshiSelectWin')
export class BodbidharmaTrailZhaoshiSelectWin extends MartialArtsZhaoshiSelectWin {
  protected override readonly wearers = DharmaModule.ins.lentMoves;

  override regView(): void {
    super.regView();
    this.regViewFun(DharmaModule.ins.lentMoves, DharmaMsg.DHARMA_ZHAOSHI_WEAR_TAKEOFF, this.updateView);
  }
}
