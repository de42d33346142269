import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';
import { AttributeMgr } from '../AttributeMgr';
import type { AttrValue } from '../AttrValue';
import { openAttrTips } from '../openAttrTips';

const AttrLineItemH = bind(
  CBaseView,
  {
    nameTF: label('', { x: -112, y: 0, align: 'left', color: Look.fadedInk }),
    valueTF: label('', { x: 112, y: 0, align: 'right' }),
  },
  { w: 224, h: 48 },
);

/** One attribute, its name at the left and its value at the right. A tap explains it. */
@component('AttrLineItem')
export class AttrLineItem extends AttrLineItemH {
  declare dataSource: AttrValue | undefined;
  _attrType = '';

  override onShow(): void {
    this.addClick(this, () => openAttrTips(this, this._attrType));
  }

  /** Draws the attribute in `dataSource`. */
  show(): void {
    if (!this.dataSource) return;
    const [name, value] = AttributeMgr.getAlterTrans(this.dataSource);
    this.nameTF.text = `${name}：`;
    this.valueTF.text = value ?? '';
    this._attrType = this.dataSource.type;
  }
}
