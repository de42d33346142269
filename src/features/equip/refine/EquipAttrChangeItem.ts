// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const EquipAttrChangeItemH = bind(
  CBaseView,
  {
    nameTF: label('', { w: 160, align: 'left' }),
    valueTF: label('', { w: 120 }),
    arrowImg: image('arrow', { w: 24, h: 28 }),
    nextTF: label('', { w: 120, color: Look.jade }),
    newImg: image('img_zb_xinhuode', { over: true, w: 40, h: 40 }),
  },
  { flow: 'row', h: 40 },
);

/** An attribute, and what the next refine makes of it. */
@component('EquipAttrChangeItem')
export class EquipAttrChangeItem extends EquipAttrChangeItemH {
  declare dataSource: AttrValue | undefined;

  /** Draws `dataSource`; its `addValue` is the next value. */
  show(hasNext = false): void {
    this.setData(this.dataSource, hasNext);
    this.nextTF.text = AttributeMgr.getAlterTrans(this.dataSource)[2] ?? '';
  }

  /** The value stays as it is; without an entry, an attribute is still to come. */
  setData(attr: AttrValue | undefined, hasNext = false): void {
    const [name = '', value = ''] = attr ? AttributeMgr.getAlterTrans(attr) : [];
    this.nameTF.text = name;
    this.valueTF.text = this.nextTF.text = value;
    this.arrowImg.visible = this.nextTF.visible = !!attr && hasNext;
    this.newImg.visible = !attr && hasNext;
  }
}
