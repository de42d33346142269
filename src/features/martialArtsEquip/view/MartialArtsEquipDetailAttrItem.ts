import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';
import { ACTIVE_COLOR, INACTIVE_COLOR } from './equipTexts';

const MartialArtsEquipDetailAttrItemH = bind(
  CBaseView,
  {
    nameTF: label('', { x: -108, y: 0, align: 'left' }),
    valueTF: label('', { x: 0, y: 0, align: 'left', color: Look.jade }),
  },
  { w: 216, h: 36 },
);

/** An attribute with its value right behind it. */
@component('MartialArtsEquipDetailAttrItem')
export class MartialArtsEquipDetailAttrItem extends MartialArtsEquipDetailAttrItemH {
  show(attr: AttrValue): void {
    const [name, value] = AttributeMgr.getAlterTrans(attr);
    this.write(`${name} `, `+${value}`);
  }

  setEquipSuitData(attr: AttrValue, isActive: boolean): void {
    const [name, value = ''] = AttributeMgr.getAlterTrans(attr);
    this.nameTF.fontColor = this.valueTF.fontColor = isActive ? ACTIVE_COLOR : INACTIVE_COLOR;
    this.write(`${name}：`, value);
  }

  private write(name: string, value: string): void {
    this.nameTF.text = name;
    this.valueTF.text = value;
    this.valueTF.x = this.nameTF.x + this.nameTF.w;
  }
}
