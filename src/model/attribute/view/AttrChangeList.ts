import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';
import type { AttrChange } from '../attrChanges';
import { AttrChangeRow } from './AttrChangeRow';

const AttrChangeListH = bind(
  CBaseView,
  { rowBox: repeat(() => AttrChangeRow, { gap: 0, wtop: 0, wcenterX: 0 }) },
  { w: 496, h: 192 },
);

/** What an upgrade changes, in rows of 48. */
@component('AttrChangeList')
export class AttrChangeList extends AttrChangeListH {
  set array(changes: readonly AttrChange[]) {
    this.rowBox.show(changes, (row, change) => row.setData(change));
    this.h = this.rowBox.h;
    this.rowBox.y = 0;
  }
}
