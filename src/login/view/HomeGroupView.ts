import { component } from '#engine/scene/ClassRegistry';
import { UIUtil } from '#ui/UIUtil';
import { HomeGroupViewH } from './HomeGroupView.h';
import type { HomeGroup } from './homeMenu';
import { ViewEntryItem } from './ViewEntryItem';

/** Views that belong together, side by side behind their common name. */
@component('HomeGroupView')
export class HomeGroupView extends HomeGroupViewH {
  private readonly items: ViewEntryItem[] = [];

  setData({ title, entries }: HomeGroup): void {
    this.titleTF.text = title;
    UIUtil.simpleReuse(this.entryBox, this.items, this.entryItem, entries, ViewEntryItem, (item: ViewEntryItem) =>
      item.setData(item.dataSource),
    );
  }
}
