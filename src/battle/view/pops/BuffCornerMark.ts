import { component } from '#engine/scene/ClassRegistry';
import { BattlePopType } from './popKinds';
import { BuffCornerMarkH } from './pops.h';

/** The icon of a buff with the number of its layers. */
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

  /** False if it was the last layer. */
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
