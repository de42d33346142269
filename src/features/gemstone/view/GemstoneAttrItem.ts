import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

const GemstoneAttrItemH = bind(
  CBaseView,
  {
    attrNameTF: label('', { x: -88, y: 0, size: TypeSize.small, align: 'left', color: Look.fadedInk }),
    attrValueTF: label('', { x: 0, y: 0, size: TypeSize.small, align: 'left', color: Look.jade }),
  },
  { w: 176, h: 32 },
);

/** One attribute of a gem. */
@component('GemstoneAttrItem')
export class GemstoneAttrItem extends GemstoneAttrItemH {
  setData(attr: AttrValue): void {
    const [name = '', value = ''] = AttributeMgr.getAlterTrans(attr);
    this.attrNameTF.text = name;
    this.attrValueTF.text = `+${value}`;
    this.attrValueTF.x = this.attrNameTF.x + this.attrNameTF.w + 8;
  }
}
