import { component } from '#engine/scene/ClassRegistry';
import type { Listener } from '#framework/core/Listener';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { lateModel } from '../../lateModel';
import { ChoiceTips } from './ChoiceTips';
import { GemstoneCompositeSelectItem } from './GemstoneCompositeSelectItem';
import type { GemstoneLevel } from './gemstones';

interface Composites {
  isPutOne(slot: number): boolean;
  getDoubleGemCompOther(slot: number, target: GemstoneLevel): string | undefined;
  getDoubleGemComp(target: GemstoneLevel): readonly string[] | undefined;
}

/** The gemstones that fit into one slot of a composition. Once one has been put there, the tips close. */
@component('GemstoneCompositeSelectTips')
export class GemstoneCompositeSelectTips extends ChoiceTips {
  override regView(): void {
    const selection = lateModel<Listener>('EquipGemstoneSelectMgr') as Listener | undefined;
    if (!selection) return;
    const { GEMSTONE_COMPOSITE_PUT: put } = selection.constructor as unknown as Record<string, string>;
    if (put) this.regViewFun(selection, put, this.close);
  }

  setData(slot: number, target: GemstoneLevel | undefined): void {
    if (!target) return;
    const choices = this.choicesFor(slot, target);
    this.visible = choices.length > 0;
    this.showChoices(GemstoneCompositeSelectItem, choices, (row) => row.setData(slot));
  }

  /** Types and levels, joined by "|". */
  private choicesFor(slot: number, target: GemstoneLevel): readonly string[] {
    const composites = lateModel<Composites>('EquipGemstoneCompositeMgr');
    if (!composites?.isPutOne(slot)) return composites?.getDoubleGemComp(target) ?? [];
    const other = composites.getDoubleGemCompOther(slot, target);
    return other ? [other] : [];
  }

  private close(): void {
    TipsMgr.ins.removeStackOnce();
  }
}
