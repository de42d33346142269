import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, prefabOf } from '#ui/layout/bind';
import { column } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { AttrChange } from '../attrChanges';
import { AttrChangeRow } from './AttrChangeRow';

const AttrChangeListH = bind(CBaseView, { rowBox: column({ gap: 0, wtop: 0, wcenterX: 0 }) }, { w: 496, h: 192 });

/** What an upgrade changes, a row of 48 for each value. */
@component('AttrChangeList')
export class AttrChangeList extends AttrChangeListH {
  private readonly rows: AttrChangeRow[] = [];

  set array(changes: readonly AttrChange[]) {
    UIUtil.simpleReuse(this.rowBox, this.rows, prefabOf(AttrChangeRow), changes, (row: AttrChangeRow) =>
      row.setData(row.dataSource),
    );
    this.rowBox.getComponent(Layout)?.updateLayout();
    this.h = this.rowBox.h;
    this.rowBox.y = 0;
  }
}
