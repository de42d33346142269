// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { column, image, label, row, view } from '#ui/layout/pieces';
import { tipsLabel, tipsTitle } from '#ui/tips/pieces';
import type { EquipVoData } from '../EquipVoData';
import { EquipBaseItem } from './cells/EquipBaseItem';

const EquipEmptyViewH = bind(
  CBaseView,
  {
    headBox: row(
      { w: 448, h: 144, gap: 24, pad: [16, 24, 16, 24], justify: 'start' },
      {
        bgImg: image('', { sidedAlign: 0, stretch: true }),
        qualityImg: image('', { sidedAlign: 0, stretch: true }),
        baseItem: view(() => EquipBaseItem),
        textBox: column(
          { align: 'start', gap: 4 },
          {
            nameTF: label('', { size: 28, align: 'left' }),
            typeTF: label('', { align: 'left' }),
            qualityNameTF: label('', { size: TypeSize.small, align: 'left', color: Look.fadedInk }),
          },
        ),
      },
    ),
    attrTitleTF: tipsTitle('基础属性'),
    baseAttrBox: column({ live: false }, { hintTF: tipsLabel('获得后可见') }),
  },
  { frame: 'tips', w: 496 },
);

/** A piece of gear that the player has not got yet: its attributes are told once it is there. */
@component('EquipEmptyView')
export class EquipEmptyView extends EquipEmptyViewH {
  override autodestroy = false;

  setData(gear: EquipVoData): void {
    const { quality } = gear;
    this.baseItem.setEmpty(gear);
    this.nameTF.text = gear.title;
    this.qualityNameTF.text = gear.quailtyName;
    this.typeTF.text = `类型：${gear.typeName || '？？？'}`;
    this.bgImg.skin = QualityUtil.getDetailQualityUrl(quality);
    this.qualityImg.skin = QualityUtil.getDetailQualityFrameUrl(quality);
  }
}
