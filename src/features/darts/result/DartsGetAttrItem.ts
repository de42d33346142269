import { component } from '#engine/scene/ClassRegistry';
import type { AttrValue } from '#model/attribute/AttrValue';
import { AttrLine } from '#model/cell/AttrLine';

/** An attribute that a new weapon brings. */
@component('DartsGetAttrItem')
export class DartsGetAttrItem extends AttrLine {
  setData(attr: AttrValue): void {
    this.show(attr);
  }
}
