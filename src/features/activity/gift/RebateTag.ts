import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const RebateTagH = bind(
  CBaseView,
  {
    bgImg: image('btn_green_xiao', { w: 124, h: 44, stretch: true }),
    rebateTF: label('', { w: 76, size: TypeSize.small, color: Look.paper }),
  },
  { flow: 'stack', w: 124, h: 44 },
);

/** Says what a bargain something is: "500%", "3折". Hidden without a text. */
@component('RebateTag')
export class RebateTag extends RebateTagH {
  set text(text: string | undefined) {
    this.visible = !!text;
    this.rebateTF.text = text ?? '';
  }
}
