import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { AttrLine } from '#model/cell/AttrLine';

/** An attribute that a new weapon brings. */
@component('DartsGetAttrItem')
export class DartsGetAttrItem extends AttrLine {
  setData(attr: AttrValue): void {
    const [name = '', value = ''] = AttributeMgr.getAlterTrans(attr);
    this.show(name, value);
  }
}
