import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { WindowMgr } from '../layers/WindowMgr';
import type { CommonFrameTabBtn } from './CommonFrameTabBtn';
import { CommonFramViewH } from './CommonFramView.h';

/** Width of five tabs. Longer rows scroll, and cut off a tab to show this. */
const MAX_ROW = 656;
const CUT_ROW = 608;

/** The paper of a window with tabs. Title, help and currencies belong to the selected tab. */
@component('CommonFramView')
export class CommonFramView extends CommonFramViewH {
  private _onSelectHandler: ((index: number) => void) | undefined;

  /** The handler is called whenever another tab is selected. */
  setSelectHandler(onSelect: (index: number) => void): void {
    this._onSelectHandler = onSelect;
  }

  getCloseBtn(): Button {
    return this.contentView.getCloseBtn();
  }

  protected override buttonAt(index: number): CommonFrameTabBtn | undefined {
    return super.buttonAt(index) ?? super.buttonAt(0);
  }

  protected override select(button: CommonFrameTabBtn, index: number): void {
    super.select(button, index);
    this.contentView.setData(button.data.uiId, button.data.name);
    this._onSelectHandler?.(index);
  }

  protected override onTab(index: number): void {
    super.onTab(index);
    WindowMgr.ins.eventSelectViewEnd();
  }

  protected override placeTabs(): void {
    const { w } = this.tabBox;
    this.tabPanel.w = w > MAX_ROW ? CUT_ROW : w;
  }
}
