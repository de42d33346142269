import type { Button } from '#engine/controls/Button';
import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { arrangeView } from '../layout/bind';
import { AutoBGAdapScript, BgAlign } from '../widgets/AutoBGAdapScript';
import type { CommonFrameTabBtn } from './CommonFrameTabBtn';
import { TAB_WIDTH } from './CommonFrameTabBtn.h';
import { CommonFullViewH, TAB_GAP, TAB_MARGIN } from './CommonFullView.h';

/** The frame of a scene: its head, the view of the selected tab, and the tabs at the bottom. */
@component('CommonFullView', 'ScrollTabFrameView', 'CommonSceneTabFrame')
export class CommonFullView extends CommonFullViewH {
  private _onSelectHandler: ((uiId: string) => void) | undefined;

  override onInit(): void {
    super.onInit();
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
  }

  /** With true there is no sheet below the tabs' views, as they have pictures that fill the screen. */
  set isOpenAir(isOpenAir: boolean) {
    this.sheetImg.visible = !isOpenAir;
    if (isOpenAir) Object.assign(this.viewBox, { wleft: 0, wright: 0, wtop: 0, wbottom: 0 });
  }

  /** The handler is called with a tab's UI id just before that is selected. */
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

  /** Moves a row of tabs that is aligned to the left to the right edge. */
  protected override placeTabs(): void {
    const { tabPanel, tabBox } = this;
    this.fitTabs();
    if (tabPanel.anchor_X === 0) tabPanel.x = this.w / 2 - TAB_MARGIN - Math.min(tabBox.w, tabPanel.w);
  }

  /** Makes the tabs narrower if all of them fit then. Otherwise the row scrolls. */
  private fitTabs(): void {
    const buttons = this._infoList.flatMap((_, index) => this.buttonAt(index) ?? []);
    const share = Math.floor((this.tabPanel.w + TAB_GAP) / buttons.length) - TAB_GAP;
    const isFitting = buttons.every((button) => button.minWidth <= share);
    for (const button of buttons) button.setWidth(isFitting ? Math.min(share, TAB_WIDTH) : TAB_WIDTH);
    this.tabBox.getComponent(Layout)?.updateLayout();
  }
}
