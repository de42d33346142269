import { component } from '#engine/scene/ClassRegistry';
import { BattlePopType } from './popKinds';
import { BuffCornerMarkH } from './pops.h';

/** The small picture of a buff, and how often it is stacked. */
@component('BuffCornerMark')
export class BuffCornerMark extends BuffCornerMarkH {
  override readonly type = BattlePopType.cornermark;
  buffId = '';
  private amount = 0;

  addMark(show: { readonly cornermarkURL: string }, buffId: string): void {
    this.buffId = buffId;
    this.iconImg.skin = show.cornermarkURL;
    this.amountTF.text = `${++this.amount}`;
    this.visible = true;
    this.play();
  }

  /** False when it was the last one. */
  removeMark(): boolean {
    this.amount = Math.max(0, this.amount - 1);
    if (this.amount > 0) this.amountTF.text = `${this.amount}`;
    else this.animation?.play();
    return this.amount > 0;
  }

  override disposeObj(): void {
    super.disposeObj();
    this.amount = 0;
    this.buffId = '';
  }

  protected override complete(): void {
    this.visible = false;
    super.complete();
  }
}
