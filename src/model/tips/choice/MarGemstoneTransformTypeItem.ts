import { component } from '#engine/scene/ClassRegistry';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { RewardType } from '../../reward/RewardType';
import { ChoiceRow } from './ChoiceRow';
import type { GemstoneKind } from './gemstones';

/** A kind of gemstone, at the level of the one that is to be changed. */
@component('MarGemstoneTransformTypeItem')
export class MarGemstoneTransformTypeItem extends ChoiceRow {
  declare dataSource: GemstoneKind;
  private onChoose: ((kind: GemstoneKind) => void) | undefined;

  setData(level: number, onChoose: (kind: GemstoneKind) => void): void {
    this.onChoose = onChoose;
    const row = GemstoneLevelConfigLO.getMultiOne(['baseId', 'level'], [this.dataSource.id, level]);
    this.showThing(row && { type: RewardType.GEMSTONE.name, code: row.id, amount: 1 });
  }

  protected override choose(): void {
    this.onChoose?.(this.dataSource);
    TipsMgr.ins.removeStackOnce();
  }
}
