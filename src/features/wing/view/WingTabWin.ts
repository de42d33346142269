import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { WingMainView } from './WingMainView';

/** The wing's scene. */
@component('WingTabWin')
export class WingTabWin extends TabbedScene {
  override onShow(): void {
    this.comView.setData([new TabData(UiId.WING_MAIN, WingMainView)]);
  }
}
