import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { lateModel } from '../../lateModel';
import { ChoiceTips } from './ChoiceTips';
import { MartialArtsEquipStageExtraCostItem } from './MartialArtsEquipStageExtraCostItem';

export type ItemRow = NonNullable<ReturnType<typeof ItemConfigLO.get>>;

interface Equipment {
  equipStageCostLos(): readonly ItemRow[];
}

/** Things that raise the chance of an equipment's next stage. */
@component('MartialArtsEquipStageExtraTips')
export class MartialArtsEquipStageExtraTips extends ChoiceTips {
  setData(onChoose: (item: ItemRow) => void): void {
    const items = lateModel<Equipment>('MartialArtsEquipMgr')?.equipStageCostLos() ?? [];
    this.showChoices(MartialArtsEquipStageExtraCostItem, items, (row) => row.setData(onChoose));
    // A guide may point at one of them.
    App.timer.frameOnce(1, this, () => WindowMgr.ins.eventSelectViewEnd());
  }

  /** For guides: the first thing that the player owns, scrolled into sight. */
  getEquipExtraCostItem(): MartialArtsEquipStageExtraCostItem | undefined {
    const shown = this.rows.filter((row) => row.visible) as MartialArtsEquipStageExtraCostItem[];
    const index = shown.findIndex((row) => row.count > 0);
    if (index > 0) this.panel.scrollTo(1 - index / (shown.length - 1));
    return shown[index];
  }
}
