import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

const ImmortalAttrItemH = bind(
  CBaseView,
  {
    nameTF: label('', { x: 22, y: 0, size: TypeSize.small, color: Look.paper, align: 'right' }),
    valueTF: label('', { x: 26, y: 0, size: TypeSize.small, color: Look.gold, align: 'left' }),
  },
  { w: 232, h: 28 },
);

/** An extra attribute on a card. */
@component('ImmortalAttrItem')
export class ImmortalAttrItem extends ImmortalAttrItemH {
  setData(attr: AttrValue): void {
    const [name, value = ''] = AttributeMgr.getAlterTrans(attr);
    this.nameTF.text = `${name}+`;
    this.valueTF.text = value;
  }
}
