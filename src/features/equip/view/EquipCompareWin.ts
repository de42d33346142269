// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { EquipDetailState, type EquipOptions } from '../EquipDetailState';
import { EquipModule } from '../EquipModule';
import { EquipMsg } from '../EquipMsg';
import { EquipEnterBtn } from './EquipEnterBtn';
import { EquipPairView } from './EquipPairView';
import { type PieceSource, ShownPiece } from './ShownPiece';

const EquipCompareWinH = bind(CBaseWin, { pairView: view(() => EquipPairView) }, { frame: 'none', w: 704 });

/** A piece of gear beside the worn one. */
@component('EquipCompareWin')
export class EquipCompareWin extends EquipCompareWinH {
  private shown: ShownPiece | undefined;

  static override openUI(source: PieceSource, state: EquipDetailState, options?: EquipOptions): void {
    if (state === EquipDetailState.CANDIDATE) EquipEnterBtn.lock();
    if (!new ShownPiece(source, state, options).offerInstead()) super.openUI(source, state, options);
  }

  override onOpen(source: PieceSource, state: EquipDetailState, options?: EquipOptions): void {
    this.shown = new ShownPiece(source, state, options);
  }

  override regView(): void {
    this.regViewFun(EquipModule.ins, EquipMsg.EQUIP_RECONNECT, this.onRefresh);
  }

  override onRefresh(): void {
    this.shown?.showIn(this, this.pairView);
  }
}
