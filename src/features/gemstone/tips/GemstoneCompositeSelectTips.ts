import { component } from '#engine/scene/ClassRegistry';
import { ChoiceTips } from '#model/tips/choice/ChoiceTips';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { EquipGemstoneCompositeMgr } from '../equip/EquipGemstoneCompositeMgr';
import { EquipGemstoneSelectMgr } from '../equip/EquipGemstoneSelectMgr';
import type { GemLevel } from '../model/gemRows';
import { GemstoneCompositeSelectItem } from './GemstoneCompositeSelectItem';

/** The gems that fit into one cell of a recipe. Once one has been put there, the tips close. */
@component('GemstoneCompositeSelectTips')
export class GemstoneCompositeSelectTips extends ChoiceTips {
  protected override emptyHint = '没有合适的宝石';

  override regView(): void {
    this.regViewFun(EquipGemstoneSelectMgr.ins, EquipGemstoneSelectMgr.GEMSTONE_COMPOSITE_PUT, this.close);
  }

  setData(cell: number, recipe: GemLevel): void {
    const stacks = EquipGemstoneCompositeMgr.ins.candidatesOf(cell, recipe);
    this.showChoices(GemstoneCompositeSelectItem, stacks, (row) => row.setData(cell));
  }

  private close(): void {
    TipsMgr.ins.removeStackOnce();
  }
}
