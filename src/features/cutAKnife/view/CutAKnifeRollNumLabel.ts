import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

const CutAKnifeRollNumLabelH = bind(
  CBaseView,
  { rollTF: label('', { size: 96, ...ON_PICTURE }) },
  { flow: 'stack', w: 320, h: 112 },
);

/** A whole number that rolls from one value to another. */
@component('CutAKnifeRollNumLabel')
export class CutAKnifeRollNumLabel extends CutAKnifeRollNumLabelH {
  private readonly roll = { value: 0 };

  override onHide(): void {
    App.Tween.clearAll(this.roll);
  }

  show(value: number): void {
    App.Tween.clearAll(this.roll);
    this.roll.value = value;
    this.write();
  }

  startRoll(from: number, to: number, durationMs: number): void {
    this.show(from);
    App.Tween.to(this.roll, { value: to, update: () => this.write() }, durationMs, 'cubicInOut');
  }

  private write(): void {
    this.rollTF.text = `${Math.round(this.roll.value)}`;
  }
}
