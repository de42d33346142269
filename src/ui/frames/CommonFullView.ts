import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { AutoBGAdapScript, BgAlign } from '../widgets/AutoBGAdapScript';
import type { CommonFrameTabBtn } from './CommonFrameTabBtn';
import { CommonFullViewH } from './CommonFullView.h';

/** A scene's frame: its head, the view of the selected tab, and the tabs at the bottom. */
@component('CommonFullView', 'ScrollTabFrameView', 'CommonSceneTabFrame')
export class CommonFullView extends CommonFullViewH {
  private _onSelectHandler: ((uiId: string) => void) | undefined;

  override onInit(): void {
    super.onInit();
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
  }

  /** Called with the tab's UI id just before it is selected. */
  setSelectHandler(onSelect: (uiId: string) => void): void {
    this._onSelectHandler = onSelect;
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  protected override select(button: CommonFrameTabBtn, index: number): void {
    const { uiId } = button.data;
    this._onSelectHandler?.(uiId);
    super.select(button, index);
    this.titleView.setData(uiId);
  }

  /** A row that begins at the left of its part is moved to the right edge. */
  protected override placeTabs(): void {
    const { tabPanel, tabBox } = this;
    if (tabPanel.anchor_X === 0) tabPanel.x = this.w / 2 - Math.min(tabBox.w, tabPanel.w);
  }
}
