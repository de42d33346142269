import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import type { EquipDetailState, EquipOptions } from '../EquipDetailState';
import { EquipModule } from '../EquipModule';
import { EquipMsg } from '../EquipMsg';
import { ALONE_SCALE } from './detailSheet';
import { EquipDetailView } from './EquipDetailView';
import { type PieceSource, ShownPiece } from './ShownPiece';

const EquipDetailWinH = bind(
  CBaseWin,
  { detailView: view(() => EquipDetailView, { scale: ALONE_SCALE }) },
  { frame: 'none', w: 432 },
);

/** One piece of gear. */
@component('EquipDetailWin')
export class EquipDetailWin extends EquipDetailWinH {
  private shown: ShownPiece | undefined;

  static override openUI(source: PieceSource, state: EquipDetailState, options?: EquipOptions): void {
    if (!new ShownPiece(source, state, options).offerInstead()) super.openUI(source, state, options);
  }

  /** At once: by the next frame a pooled source may be another. */
  override onOpen(source: PieceSource, state: EquipDetailState, options?: EquipOptions): void {
    this.shown = new ShownPiece(source, state, options);
  }

  override regView(): void {
    this.regViewFun(EquipModule.ins, EquipMsg.EQUIP_RECONNECT, this.onRefresh);
  }

  override onRefresh(): void {
    this.shown?.showIn(this, this.detailView);
  }
}
