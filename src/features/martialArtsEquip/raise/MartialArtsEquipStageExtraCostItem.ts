import { component } from '#engine/scene/ClassRegistry';
import { GainWayWin } from '#model/gainWay/view/GainWayWin';
import { ChoiceRow } from '#model/tips/choice/ChoiceRow';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { EquipItems, type ItemRow } from '../model/EquipItems';

/** An item that raises the chance of a stage. A player who has none is led to where it can be got. */
@component('MartialArtsEquipStageExtraCostItem')
export class MartialArtsEquipStageExtraCostItem extends ChoiceRow {
  declare dataSource: ItemRow;
  private onChoose: ((item: ItemRow) => void) | undefined;

  setData(onChoose: (item: ItemRow) => void): void {
    this.onChoose = onChoose;
    this.showThing(EquipItems.ins.parserOf(this.dataSource));
    this.redImg.visible = this.count > 0;
  }

  get count(): number {
    return EquipItems.ins.ownedOf(this.dataSource);
  }

  protected override choose(): void {
    if (this.count <= 0) {
      const parser = EquipItems.ins.parserOf(this.dataSource);
      if (parser) GainWayWin.openUI1(parser);
      return;
    }
    TipsMgr.ins.removeStackOnce();
    this.onChoose?.(this.dataSource);
  }
}
