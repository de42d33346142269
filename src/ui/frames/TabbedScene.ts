import type { Button } from '#engine/controls/Button';
import { CBaseScene } from '../base/CBaseScene';
import { bind } from '../layout/bind';
import { view } from '../layout/pieces';
import type { CommonFrameTabBtn } from './CommonFrameTabBtn';
import { CommonFullView } from './CommonFullView';
import type { TabView } from './TabContent';

const TabbedSceneH = bind(CBaseScene, { comView: view(() => CommonFullView, { grow: true, fill: true }) });

/** The base of a scene that is a frame with tabs. Its field `comView` takes them; `bind(TabbedScene, …)` adds to it. */
export class TabbedScene extends TabbedSceneH {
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
