import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { EquipDetailState, type EquipOptions } from '../EquipDetailState';
import { EquipEnterBtn } from './EquipEnterBtn';
import { EquipPairView } from './EquipPairView';
import { type PieceSource, ShownPiece } from './ShownPiece';
import { ShownPieceWin } from './ShownPieceWin';

const EquipCompareWinH = bind(ShownPieceWin, { pairView: view(() => EquipPairView) }, { frame: 'none', w: 704 });

/** A piece of gear beside the worn one. */
@component('EquipCompareWin')
export class EquipCompareWin extends EquipCompareWinH {
  static override openUI(source: PieceSource, state: EquipDetailState, options?: EquipOptions): void {
    if (state === EquipDetailState.CANDIDATE) EquipEnterBtn.lock();
    if (!new ShownPiece(source, state, options).offerInstead()) super.openUI(source, state, options);
  }

  override onRefresh(): void {
    this.shown?.showIn(this, this.pairView);
  }
}
