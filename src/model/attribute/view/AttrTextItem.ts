import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '../AttributeMgr';
import type { AttrValue } from '../AttrValue';
import { openAttrTips } from '../openAttrTips';
import { AttrTextItemH } from './AttrTextItem.h';

/** One attribute with its value. A tap explains the attribute, unless its table row asks for silence. */
@component('AttrTextItem')
export class AttrTextItem extends AttrTextItemH {
  declare dataSource: AttrValue | undefined;
  _attrType = '';

  override onShow(): void {
    this.addClick(this, () => openAttrTips(this, this._attrType));
  }

  /** Draws the attribute in `dataSource`. */
  show(): void {
    if (!this.dataSource) return;
    const [name, value] = AttributeMgr.getAlterTrans(this.dataSource);
    this.nameTF.text = `${name}：${value}`;
    this._attrType = this.dataSource.type;
  }
}
