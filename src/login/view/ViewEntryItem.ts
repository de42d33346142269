import { component } from '#engine/scene/ClassRegistry';
import type { HomeEntry } from './homeMenu';
import { ViewEntryItemH } from './ViewEntryItem.h';

/** Opens one view. */
@component('ViewEntryItem')
export class ViewEntryItem extends ViewEntryItemH {
  private entry: HomeEntry | null = null;

  override onInit(): void {
    this.addClick(this.openBtn, () => this.entry?.open());
  }

  setData(entry: HomeEntry): void {
    this.entry = entry;
    this.nameTF.text = entry.title;
    this.pictureImg.skin = entry.picture;
  }
}
