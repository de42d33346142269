import type { EquipRewardParser } from '#features/equip/EquipRewardParser';
import type { Id } from '#framework/requests/Commands';
import type { CBaseWin } from '#ui/base/CBaseWin';
import { fitView } from '#ui/layout/bind';
import { EquipAutoOperateMgr } from '../EquipAutoOperateMgr';
import { EquipDetailState, type EquipOptions } from '../EquipDetailState';
import { EquipModule } from '../EquipModule';
import { EquipVoData } from '../EquipVoData';

export type PieceSource = EquipVoData | EquipRewardParser;

interface PiecePanel {
  onUpdate(piece: EquipVoData, state: EquipDetailState, options?: EquipOptions): void;
}

/** What a window was opened on: a piece of the model, looked up at every use, or the piece of a reward. */
export class ShownPiece {
  private readonly id: Id = 0;
  private readonly ofReward: EquipVoData | undefined;

  constructor(
    source: PieceSource,
    readonly state: EquipDetailState,
    readonly options?: EquipOptions,
  ) {
    if (source instanceof EquipVoData) {
      this.id = source.id;
      return;
    }
    const record = source.equipInfo();
    this.ofReward = record && new EquipVoData().setEquipInfo(record);
  }

  /** The piece that is shown; nothing once it is gone. */
  get piece(): EquipVoData | undefined {
    const piece = this.ofReward ?? EquipModule.ins.getEquipVo(this.id);
    return piece?.configId ? piece : undefined;
  }

  /** Fills a window's panel and fits the window to it; once the piece is gone the window closes. */
  showIn(win: CBaseWin, panel: PiecePanel): void {
    const { piece } = this;
    if (!piece) {
      win.timer.frameOnce(1, win, win.closeSelf);
      return;
    }
    panel.onUpdate(piece, this.state, this.options);
    fitView(win.node);
  }

  /** A candidate whose buttons nobody handles is offered as a drop is; false for any other. */
  offerInstead(): boolean {
    if (this.state !== EquipDetailState.CANDIDATE || this.options) return false;
    if (this.piece) EquipAutoOperateMgr.ins.openReplaceWin(this.piece);
    return true;
  }
}
