import { component } from '#engine/scene/ClassRegistry';
import { ViewEntryItemH } from './ViewEntryItem.h';

/** The name of one view that can be opened. */
@component('ViewEntryItem')
export class ViewEntryItem extends ViewEntryItemH {
  setData(name: string): void {
    this.nameTF.text = name;
  }
}
