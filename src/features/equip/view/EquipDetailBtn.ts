import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';

const EquipDetailBtnH = bind(
  CBaseView,
  { bgImg: image('ui_tab', { w: 148, h: 56, stretch: true }), nameTF: label() },
  { flow: 'stack', w: 148, h: 64 },
);

/** A tab of the detail panel. */
@component('EquipDetailBtn')
export class EquipDetailBtn extends EquipDetailBtnH {
  set text(text: string) {
    this.nameTF.text = text;
  }

  set selected(isSelected: boolean) {
    this.bgImg.visible = isSelected;
    this.nameTF.fontColor = isSelected ? '#715040' : '#A6A9B4';
  }
}
