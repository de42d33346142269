import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import type { EquipDetailState, EquipOptions } from '../EquipDetailState';
import { EquipDetailView } from './EquipDetailView';
import { type PieceSource, ShownPiece } from './ShownPiece';
import { ShownPieceWin } from './ShownPieceWin';

const EquipDetailWinH = bind(
  ShownPieceWin,
  { detailView: view(() => EquipDetailView, { scale: 1.25 }) },
  { frame: 'none', w: 432 },
);

/** One piece of gear. */
@component('EquipDetailWin')
export class EquipDetailWin extends EquipDetailWinH {
  static override openUI(source: PieceSource, state: EquipDetailState, options?: EquipOptions): void {
    if (!new ShownPiece(source, state, options).offerInstead()) super.openUI(source, state, options);
  }

  override onRefresh(): void {
    this.shown?.showIn(this, this.detailView);
  }
}
