import { component } from '#engine/scene/ClassRegistry';
import type { TableRow } from '#tables/core/TableRow';
import type { BoxRewardConfigLO } from '#tables/item/BoxRewardConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, column, label, view } from '#ui/layout/pieces';
import { RewardCell } from '../../cell/RewardCell';

type BoxRow = TableRow<typeof BoxRewardConfigLO>;

const BoxChoiceItemH = bind(
  CBaseView,
  {
    itemCell: view(() => RewardCell),
    textBox: column({ grow: true, align: 'start' }, { nameTF: label('', { fill: true, size: 28, align: 'left' }) }),
    minusBtn: button('−', { w: 72, h: 72 }),
    numTF: label('0', { w: 48, size: 28 }),
    plusBtn: button('+', { w: 72, h: 72 }),
  },
  { flow: 'row', frame: 'card', gap: 12, pad: [8, 16, 8, 16], w: 560, h: 136 },
);

export interface ChoiceFunctions {
  onSub(rowId: number): void;
  onAdd(rowId: number): void;
}

/** One thing that a chest offers for choice, with the number that the player has chosen. */
@component('BoxChoiceItem')
export class BoxChoiceItem extends BoxChoiceItemH {
  private row: BoxRow | undefined;
  private functions: ChoiceFunctions | undefined;

  override onShow(): void {
    this.addClick(this.minusBtn, () => this.row && this.functions?.onSub(this.row.id));
    this.addClick(this.plusBtn, () => this.row && this.functions?.onAdd(this.row.id));
  }

  override onHide(): void {
    this.setNum(0);
  }

  setData(row: BoxRow, functions: ChoiceFunctions): void {
    this.row = row;
    this.functions = functions;
    this.itemCell.setData(row.reward);
    this.nameTF.text = row.reward?.parser?.getName() ?? '';
  }

  setNum(count: number): void {
    this.numTF.text = String(count);
    this.minusBtn.gray = count === 0;
  }
}
