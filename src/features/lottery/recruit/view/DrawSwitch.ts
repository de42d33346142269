import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const DrawSwitchH = bind(
  CBaseView,
  {
    boxImg: image(LookPicture.field, { x: -68, y: 0, w: 56, h: 56, stretch: true }),
    selectImg: image('ui_tick', { x: -68, y: 0, w: 40, h: 40 }),
    titleTF: label('', { x: -32, y: 0, align: 'left', ...ON_PICTURE }),
  },
  { w: 192, h: 72 },
);

/** A check box with its name. Its owner takes the tap, and keeps the state. */
@component('DrawSwitch')
export class DrawSwitch extends DrawSwitchH {
  set text(text: string) {
    this.titleTF.text = text;
  }

  set isOn(isOn: boolean) {
    this.selectImg.visible = isOn;
  }
}
