import { component } from '#engine/scene/ClassRegistry';
import { EquipGemstoneSelectMgr } from '../equip/EquipGemstoneSelectMgr';
import { GemChoiceRow } from './GemChoiceRow';

/** A tap puts one gem of the stack into the cell. */
@component('GemstoneCompositeSelectItem')
export class GemstoneCompositeSelectItem extends GemChoiceRow {
  private cell = 0;

  setData(cell: number): void {
    this.cell = cell;
    this.showStack();
  }

  protected override choose(): void {
    EquipGemstoneSelectMgr.ins.compositePut(this.cell, this.dataSource.onlyId);
  }
}
