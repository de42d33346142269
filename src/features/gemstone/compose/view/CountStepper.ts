import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, button, label, stack } from '#ui/layout/pieces';

const CountStepperH = bind(
  CBaseView,
  {
    jianTenBtn: button('−10', { w: 88, h: 72, size: 24 }),
    jianBtn: button('−', { w: 72, h: 72 }),
    numBox: backed(stack({ w: 144, h: 64 }, { numTF: label('', { w: 120, size: 28 }) }), LookPicture.field),
    jiaBtn: button('+', { w: 72, h: 72 }),
    jiaTenBtn: button('+10', { w: 88, h: 72, size: 24 }),
  },
  { flow: 'row', gap: 8 },
);

/** How many gems are to be made. Its owner keeps the number, and says why a step is refused. */
@component('CountStepper')
export class CountStepper extends CountStepperH {
  onStep: (step: number) => void = () => {};

  override onShow(): void {
    this.addClick(this.jianTenBtn, () => this.onStep(-10));
    this.addClick(this.jianBtn, () => this.onStep(-1));
    this.addClick(this.jiaBtn, () => this.onStep(1));
    this.addClick(this.jiaTenBtn, () => this.onStep(10));
  }

  showCount(count: number): void {
    this.numTF.text = `${count}`;
  }
}
