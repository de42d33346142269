import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

const LuckyWheelInnerItemH = bind(
  CBaseView,
  { multiTF: label('', { size: TypeSize.title, ...ON_PICTURE }) },
  { flow: 'stack', w: 72, h: 48 },
);

/** A multiplier on the inner wheel. */
@component('LuckyWheelInnerItem')
export class LuckyWheelInnerItem extends LuckyWheelInnerItemH {
  show(multiplier: { multiplate: number } | undefined): void {
    this.multiTF.text = multiplier ? `×${multiplier.multiplate}` : '';
  }
}
