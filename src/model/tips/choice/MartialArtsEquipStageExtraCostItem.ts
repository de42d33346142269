import { component } from '#engine/scene/ClassRegistry';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { GainWayWin } from '../../gainWay/view/GainWayWin';
import { lateModel } from '../../lateModel';
import type { BaseRewardParser } from '../../reward/BaseRewardParser';
import { ChoiceRow } from './ChoiceRow';
import type { ItemRow } from './MartialArtsEquipStageExtraTips';

interface Equipment {
  equipStageCostParser(itemId: number): BaseRewardParser | undefined;
}

/** What the player has none of leads to where it can be got. */
@component('MartialArtsEquipStageExtraCostItem')
export class MartialArtsEquipStageExtraCostItem extends ChoiceRow {
  declare dataSource: ItemRow;
  private onChoose: ((item: ItemRow) => void) | undefined;

  setData(onChoose: (item: ItemRow) => void): void {
    this.onChoose = onChoose;
    this.showThing(this.parser);
    this.redImg.visible = this.count > 0;
  }

  get count(): number {
    return this.parser?.getTotalNum() ?? 0;
  }

  protected override choose(): void {
    const { parser } = this;
    if (this.count <= 0) {
      if (parser) GainWayWin.openUI1(parser);
      return;
    }
    this.onChoose?.(this.dataSource);
    TipsMgr.ins.removeStackOnce();
  }

  private get parser(): BaseRewardParser | undefined {
    return lateModel<Equipment>('MartialArtsEquipMgr')?.equipStageCostParser(this.dataSource.id);
  }
}
