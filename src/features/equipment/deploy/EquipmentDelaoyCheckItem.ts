import { component } from '#engine/scene/ClassRegistry';
import type { SettingQuality } from '#model/selection/QualitySetting';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const EquipmentDelaoyCheckItemH = bind(
  CBaseView,
  {
    checkBgImg: image(LookPicture.field, { w: 44, h: 44, stretch: true }),
    checkImg: image('ui_tick', { over: true, w: 36, h: 36 }),
    qualityNameTF: label('', { w: 48, size: TypeSize.normal }),
  },
  { flow: 'row', gap: 2, w: 104, h: 72 },
);

/** The check box of one quality. */
@component('EquipmentDelaoyCheckItem')
export class EquipmentDelaoyCheckItem extends EquipmentDelaoyCheckItemH {
  qualityId = 0;

  /** Shows a quality, at first without a tick. */
  setData({ id, name, color, strokeColor }: SettingQuality, onTap: () => void): void {
    this.qualityId = id;
    this.setTap(onTap);
    this.checkState = false;
    Object.assign(this.qualityNameTF, { text: name, fontColor: color, stroke: 2, strokeColor });
  }

  get checkState(): boolean {
    return this.checkImg.visible;
  }
  set checkState(isTicked: boolean) {
    this.checkImg.visible = isTicked;
  }
}
