import type { Button } from '#engine/controls/Button';
import { CBaseScene } from '../base/CBaseScene';
import { bind } from '../layout/bind';
import { view } from '../layout/pieces';
import type { CommonFrameTabBtn } from './CommonFrameTabBtn';
import { CommonFullView } from './CommonFullView';
import type { TabView } from './TabContent';

const TabbedSceneH = bind(CBaseScene, { comView: view(() => CommonFullView, { grow: true, fill: true }) });

/** Base of a scene that is a frame with tabs, which are set on `comView`. `bind(TabbedScene, …)` adds to it. */
export class TabbedScene extends TabbedSceneH {
  checkSelectView(uiId: string): boolean {
    return this.comView.checkBtnByUIID(uiId);
  }

  /** The button of a tab, scrolled into view. */
  getTabBtn(uiId: string): CommonFrameTabBtn | undefined {
    this.comView.getScrollViewByUIID(uiId);
    return this.comView.getBtnByUIID(uiId);
  }

  /** The view of a tab. Undefined until the tab has been selected. */
  getView(uiId: string): TabView | undefined {
    return this.comView.getBtnByUIID(uiId)?.additionView ?? undefined;
  }

  /** The view of the selected tab, if it has this class. */
  selectedView<View>(cls: new () => View): View | undefined {
    const view = this.comView.getCurrentSelectView();
    return view instanceof cls ? view : undefined;
  }

  getCloseBtn(): Button {
    return this.comView.getCloseBtn();
  }
}
