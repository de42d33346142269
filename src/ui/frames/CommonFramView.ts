import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { WindowMgr } from '../layers/WindowMgr';
import type { CommonFrameTabBtn } from './CommonFrameTabBtn';
import { CommonFramViewH } from './CommonFramView.h';

/** Five tabs stand side by side. Longer rows scroll, and cut a tab to say so. */
const MAX_ROW = 656;
const CUT_ROW = 608;

/** A window's paper with tabs. Title, help and currencies follow the selected tab. */
@component('CommonFramView')
export class CommonFramView extends CommonFramViewH {
  private _onSelectHandler: ((index: number) => void) | undefined;

  /** Called whenever another tab was selected. */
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
