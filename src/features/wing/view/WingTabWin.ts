import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullView } from '#ui/frames/CommonFullView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { WingMainView } from './WingMainView';

const WingTabWinH = bind(CBaseScene, { comView: view(() => CommonFullView, { grow: true, fill: true }) });

/** The wing's scene. */
@component('WingTabWin')
export class WingTabWin extends WingTabWinH {
  override onShow(): void {
    this.comView.setData([new TabData(UiId.WING_MAIN, WingMainView)]);
  }

  /** Once it has been made. */
  get mainView(): WingMainView | undefined {
    const shown = this.comView.getCurrentSelectView();
    return shown instanceof WingMainView ? shown : undefined;
  }
}
