import { ControlEvent } from '#engine/controls/ControlEvent';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { AmountPickerH } from './AmountPicker.h';

/** Lets the player choose how many: step by step, by tens, or along a track. */
@component('AmountPicker')
export class AmountPicker extends AmountPickerH {
  /** Called whenever the player changes the amount. */
  onChange: ((amount: number) => void) | null = null;
  /** Called instead of `onChange` when the player steps beyond an end that is already chosen. */
  onEnd: ((isMost: boolean) => void) | null = null;
  /** Rounds the amount for a place on the track. */
  round: (amount: number) => number = Math.floor;
  private least = 1;
  private most = 1;
  private _amount = 1;

  override onInit(): void {
    this.amountSlider.node.on(ControlEvent.SLIDE, this, () => {
      this.choose(this.round(this.amountSlider.progress * this.most));
    });
  }

  override onShow(): void {
    const steps: [{ node: Node }, number][] = [
      [this.minusTenBtn, -10],
      [this.minusBtn, -1],
      [this.plusBtn, 1],
      [this.plusTenBtn, 10],
    ];
    for (const [button, step] of steps) this.addClick(button.node, () => this.step(step));
  }

  get amount(): number {
    return this._amount;
  }

  setRange(least: number, most: number, amount: number): void {
    this.least = least;
    this.most = most;
    this._amount = amount;
    this.show();
  }

  /** Sets the amount; one beyond an end becomes that end. */
  choose(amount: number): void {
    this._amount = Math.max(this.least, Math.min(this.most, amount));
    this.show();
    this.onChange?.(this._amount);
  }

  private step(step: number): void {
    const isMost = step > 0;
    if (this.onEnd && this._amount === (isMost ? this.most : this.least)) this.onEnd(isMost);
    else this.choose(this._amount + step);
  }

  private show(): void {
    const { _amount: amount, least, most } = this;
    this.amountTF.text = `${amount}/${most}`;
    this.minusTenBtn.gray = this.minusBtn.gray = amount <= least;
    this.plusTenBtn.gray = this.plusBtn.gray = amount >= most;
    this.amountSlider.progress = most > 0 ? amount / most : 0;
    this.amountSlider.visible = most > 1;
    // The track is hidden when there is only one to choose, and the buttons move to the middle.
    this.stepRow.y = most > 1 ? (this.h - this.stepRow.h) / 2 : 0;
  }
}
