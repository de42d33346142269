// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';

const EquipAttrDescItemH = bind(
  CBaseView,
  { descTF: label('', { w: 224, align: 'left' }), newImg: image('img_zb_xinhuode', { w: 40, h: 40 }) },
  { flow: 'row', h: 40 },
);

/** An attribute, marked as new when it is not among those that were there before. */
@component('EquipAttrDescItem')
export class EquipAttrDescItem extends EquipAttrDescItemH {
  setData(attr: AttrValue, before?: readonly AttrValue[]): void {
    const [name, value] = AttributeMgr.getAlterTrans(attr);
    this.descTF.text = `${name}:+${value}`;
    this.newImg.visible = !!before && !before.some(({ type }) => type === attr.type);
  }
}
