import type { Button } from '#engine/controls/Button';
import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { CBaseScene } from '#ui/base/CBaseScene';
import type { CommonFrameTabBtn } from '#ui/frames/CommonFrameTabBtn';
import type { CommonFullView } from '#ui/frames/CommonFullView';
import type { TabView } from '#ui/frames/TabContent';
import { TabData } from '#ui/frames/TabData';

/** A tab by the registered name of its view; none while its feature is not there. */
export function tabByName(uiId: string, viewName: string, isShown?: () => boolean): TabData[] {
  const view = ClassRegistry.byName(viewName) as (new () => TabView) | undefined;
  return view ? [new TabData(uiId, view, undefined, undefined, isShown)] : [];
}

/** A scene with a row of tabs, as the guides see it. */
export class TabbedScene extends CBaseScene {
  declare comView: CommonFullView;

  checkSelectView(uiId: string): boolean {
    return this.comView.checkBtnByUIID(uiId);
  }

  /** Scrolled into sight. */
  getTabBtn(uiId: string): CommonFrameTabBtn | undefined {
    this.comView.getScrollViewByUIID(uiId);
    return this.comView.getBtnByUIID(uiId);
  }

  /** Nothing before the tab was first selected. */
  getView(uiId: string): TabView | undefined {
    return this.comView.getBtnByUIID(uiId)?.additionView ?? undefined;
  }

  /** The view of the selected tab, if it is of that class. */
  selectedView<View>(cls: new () => View): View | undefined {
    const view = this.comView.getCurrentSelectView();
    return view instanceof cls ? view : undefined;
  }

  getCloseBtn(): Button {
    return this.comView.getCloseBtn();
  }
}
