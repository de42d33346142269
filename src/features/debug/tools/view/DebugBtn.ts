import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { TouchScaleComp } from '#ui/widgets/TouchScaleComp';
import type { DebugButton } from '../DebugRegistry';

const DebugBtnH = bind(
  CBaseView,
  { bgImg: image(LookPicture.button, { w: 176, h: 72, stretch: true }), titleTF: label('', { w: 152 }) },
  { flow: 'stack', w: 176, h: 72 },
);

/** Runs one debug command. */
@component('DebugBtn')
export class DebugBtn extends DebugBtnH {
  declare dataSource: DebugButton;

  override onInit(): void {
    this.addComponent(TouchScaleComp);
  }

  override onShow(): void {
    this.addClick(this, () => this.dataSource.btnFunc(), true);
  }

  show(): void {
    this.titleTF.text = this.dataSource.btnName;
  }
}
