import { component } from '#engine/scene/ClassRegistry';
import { Look } from '#ui/layout/look';
import { ServerAreaTabItemH } from './ServerAreaTabItem.h';

/** One area in the list of servers. */
@component('ServerAreaTabItem')
export class ServerAreaTabItem extends ServerAreaTabItemH {
  setData(name: string): void {
    this.nameTF.text = name;
  }

  /** Marks the tab, or takes the mark away. */
  isSelect(isSelected: boolean): void {
    this.selectImg.visible = isSelected;
    this.nameTF.fontColor = isSelected ? Look.paper : Look.ink;
  }
}
