import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { WindowMgr } from '../layers/WindowMgr';
import { arrangeView } from '../layout/bind';
import { Look, TypeSize } from '../layout/look';
import type { SpineComponent } from '../spine/SpineComponent';
import { showLock } from '../widgets/lock';
import { CommonFrameTabBtnH } from './CommonFrameTabBtn.h';
import type { TabView } from './TabContent';
import type { TabData } from './TabData';

const MIN_WIDTH = 80;
const TITLE_MARGINS = 16;

type Pair = [selected: string, unselected: string];

/** One tab of a frame. */
@component('CommonFrameTabBtn')
export class CommonFrameTabBtn extends CommonFrameTabBtnH {
  customSelectBg: Pair = ['img_btn_yjyq02', 'img_btn_yjyq01'];
  customSelectColor: Pair = [Look.cinnabar, Look.ink];
  /** Colours of the text's outline, selected and unselected. Empty for none. */
  customSelectStrokeColor: Pair = ['', ''];
  /** The animation on the selected tab. */
  spine: SpineComponent | null = null;

  override setData(index: number, parent: Node, data: TabData, handler: (index: number) => void): void {
    super.setData(index, parent, data, handler);
    void this.setSelected(false);
    this.iconImg.skin = data.uiLo?.iconPath ?? '';
    this.upRedPoint();
  }

  /** `callback` gets the tab's view if this call has created it. */
  async setSelected(isSelected: boolean, showTips = false, callback?: (view: TabView) => void): Promise<void> {
    const canSelect = this._data.checkCanSelect(showTips);
    showLock(this, !canSelect);
    this._select = isSelected && canSelect;
    this.showState();
    if (!this._select) {
      this.content.hide();
      return;
    }
    const known = this.content.view;
    const view = await this.content.show(this._addtionViewParnt, this._data);
    if (view && view !== known) callback?.(view);
    WindowMgr.ins.eventSelectViewEnd();
  }

  /** The smallest width at which the title keeps its size. */
  get minWidth(): number {
    return Math.max(MIN_WIDTH, this._data.tabName.length * TypeSize.normal + TITLE_MARGINS);
  }

  setWidth(width: number): void {
    this.w = this.bgImg.w = width;
    arrangeView(this.node);
  }

  getSelected(): boolean {
    return this._select;
  }

  private showState(): void {
    const state = this._select ? 0 : 1;
    this.showLook({
      picture: this.customSelectBg[state],
      color: this.customSelectColor[state],
      outline: this.customSelectStrokeColor[state],
    });
    if (this.spine) this.spine.visible = this._select;
  }
}
