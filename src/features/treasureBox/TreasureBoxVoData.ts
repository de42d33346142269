import { App } from '#framework/App';
import type { TableRow } from '#tables/core/TableRow';
import type { TreasureBoxConfigLO } from '#tables/treasureBox/TreasureBoxConfigLO';
import { TreasureBoxModule } from './TreasureBoxModule';
import { TreasureBoxNetCmd } from './TreasureBoxNetCmd';

/** One kind of box. */
export class TreasureBoxVoData {
  constructor(readonly lo: TableRow<typeof TreasureBoxConfigLO>) {}

  get id(): number {
    return this.lo.id;
  }

  /** How many the player has. */
  get amount(): number {
    return TreasureBoxModule.ins.getBoxAmount(this.id);
  }

  /** How many the next opening takes. */
  get maxOpenAmount(): number {
    return Math.min(this.amount, this.lo.maxAmount);
  }

  open(): void {
    const amount = this.maxOpenAmount;
    if (amount > 0) TreasureBoxNetCmd.ins.openBox(this.id, amount);
    else App.tips.toast('数量不足');
  }
}
