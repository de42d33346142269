import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ChoiceTips } from '#model/tips/choice/ChoiceTips';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { EquipItems, type ItemRow } from '../model/EquipItems';
import { MartialArtsEquipStageExtraCostItem } from './MartialArtsEquipStageExtraCostItem';

/** Things that raise the chance of a piece's next stage. */
@component('MartialArtsEquipStageExtraTips')
export class MartialArtsEquipStageExtraTips extends ChoiceTips {
  setData(onChoose: (item: ItemRow) => void): void {
    this.showChoices(MartialArtsEquipStageExtraCostItem, EquipItems.ins.equipStageCostLos, (row) =>
      row.setData(onChoose),
    );
    // A guide may point at one of them.
    App.timer.frameOnce(1, this, () => WindowMgr.ins.eventSelectViewEnd());
  }

  /** For guides: the first thing that the player owns. */
  getEquipExtraCostItem() {
    return this.rows.find((row) => row instanceof MartialArtsEquipStageExtraCostItem && row.count > 0);
  }
}
