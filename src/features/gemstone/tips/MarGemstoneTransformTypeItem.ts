import { component } from '#engine/scene/ClassRegistry';
import { ChoiceRow } from '#model/tips/choice/ChoiceRow';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { type GemKind, gemLevel, gemReward } from '../model/gemRows';

/** A kind of gemstone, at the level of the one that is to be changed. */
@component('MarGemstoneTransformTypeItem')
export class MarGemstoneTransformTypeItem extends ChoiceRow {
  declare dataSource: GemKind;
  private onChoose: ((kind: GemKind) => void) | undefined;

  setData(level: number, onChoose: (kind: GemKind) => void): void {
    this.onChoose = onChoose;
    const row = gemLevel(this.dataSource.id, level);
    this.showThing(row && gemReward(row));
  }

  protected override choose(): void {
    this.onChoose?.(this.dataSource);
    TipsMgr.ins.removeStackOnce();
  }
}
