import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

const ImmortalDetailBuffItemH = bind(
  CBaseView,
  { nameTF: label('', { x: 16, y: 0, align: 'right' }), valueTF: label('', { x: 28, y: 0, align: 'left' }) },
  { w: 248, h: 32 },
);

/** An extra attribute; pale while it is only a preview. */
@component('ImmortalDetailBuffItem')
export class ImmortalDetailBuffItem extends ImmortalDetailBuffItemH {
  setData(attr: AttrValue, isLit: boolean): void {
    const [name = '', value = ''] = AttributeMgr.getAlterTrans(attr);
    this.nameTF.text = name;
    this.valueTF.text = value;
    this.nameTF.fontColor = isLit ? Look.ink : Look.fadedInk;
    this.valueTF.fontColor = isLit ? Look.jade : Look.fadedInk;
  }
}
