import { CBaseWin } from '#ui/base/CBaseWin';
import type { EquipDetailState, EquipOptions } from '../EquipDetailState';
import { EquipModule } from '../EquipModule';
import { EquipMsg } from '../EquipMsg';
import { type PieceSource, ShownPiece } from './ShownPiece';

/** Base of the windows that are opened on one piece of gear. */
export class ShownPieceWin extends CBaseWin {
  override isShowPopText = true;
  protected shown: ShownPiece | undefined;

  /** At once: by the next frame a pooled source may be another. */
  override onOpen(source: PieceSource, state: EquipDetailState, options?: EquipOptions): void {
    this.shown = new ShownPiece(source, state, options);
  }

  override regView(): void {
    this.regViewFun(EquipModule.ins, EquipMsg.EQUIP_RECONNECT, this.onRefresh);
  }

  override onRefresh(): void {}
}
