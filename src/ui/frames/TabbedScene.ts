import type { Button } from '#engine/controls/Button';
import { CBaseScene } from '#ui/base/CBaseScene';
import type { CommonFrameTabBtn } from '#ui/frames/CommonFrameTabBtn';
import type { CommonFullView } from '#ui/frames/CommonFullView';
import type { TabView } from '#ui/frames/TabContent';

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
