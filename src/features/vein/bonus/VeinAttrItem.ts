import { component } from '#engine/scene/ClassRegistry';
import type { AttrValue } from '#model/attribute/AttrValue';
import { AttrLineItem } from '#model/attribute/view/AttrLineItem';
import { valueText } from '../attrTexts';

/** An attribute's line, with its value worded as everywhere in the meridians. */
@component('VeinAttrItem')
export class VeinAttrItem extends AttrLineItem {
  setData(attr: AttrValue): void {
    this.dataSource = attr;
    this.show();
    this.valueTF.text = valueText(attr);
  }
}
