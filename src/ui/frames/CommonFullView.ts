import type { Button } from '#engine/controls/Button';
import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { arrangeView } from '../layout/bind';
import { AutoBGAdapScript, BgAlign } from '../widgets/AutoBGAdapScript';
import type { CommonFrameTabBtn } from './CommonFrameTabBtn';
import { TAB_WIDTH } from './CommonFrameTabBtn.h';
import { CommonFullViewH, TAB_GAP, TAB_MARGIN } from './CommonFullView.h';

/** A scene's frame: its head, the view of the selected tab, and the tabs at the bottom. */
@component('CommonFullView', 'ScrollTabFrameView', 'CommonSceneTabFrame')
export class CommonFullView extends CommonFullViewH {
  private _onSelectHandler: ((uiId: string) => void) | undefined;

  override onInit(): void {
    super.onInit();
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
  }

  /** The tabs bring a picture of their own, which fills the screen: no sheet lies under them. */
  set isOpenAir(isOpenAir: boolean) {
    this.sheetImg.visible = !isOpenAir;
    if (isOpenAir) Object.assign(this.viewBox, { wleft: 0, wright: 0, wtop: 0, wbottom: 0 });
  }

  /** Called with the tab's UI id just before it is selected. */
  setSelectHandler(onSelect: (uiId: string) => void): void {
    this._onSelectHandler = onSelect;
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  protected override select(button: CommonFrameTabBtn, index: number): void {
    const { uiId, name } = button.data;
    this._onSelectHandler?.(uiId);
    this.titleView.setData(uiId, name);
    if (this.headRoom.h !== this.titleView.h) {
      this.headRoom.h = this.titleView.h;
      arrangeView(this.node);
    }
    super.select(button, index);
  }

  /** A row that begins at the left of its part is moved to the right edge. */
  protected override placeTabs(): void {
    const { tabPanel, tabBox } = this;
    this.fitTabs();
    if (tabPanel.anchor_X === 0) tabPanel.x = this.w / 2 - TAB_MARGIN - Math.min(tabBox.w, tabPanel.w);
  }

  /** Tabs grow narrower when that brings all of them into sight; else the row scrolls. */
  private fitTabs(): void {
    const buttons = this._infoList.flatMap((_, index) => this.buttonAt(index) ?? []);
    const share = Math.floor((this.tabPanel.w + TAB_GAP) / buttons.length) - TAB_GAP;
    const isFitting = buttons.every((button) => button.minWidth <= share);
    for (const button of buttons) button.setWidth(isFitting ? Math.min(share, TAB_WIDTH) : TAB_WIDTH);
    this.tabBox.getComponent(Layout)?.updateLayout();
  }
}
