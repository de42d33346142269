import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { WindowMgr } from '../layers/WindowMgr';
import { Look } from '../layout/look';
import type { SpineComponent } from '../spine/SpineComponent';
import { CommonFrameTabBtnH } from './CommonFrameTabBtn.h';
import { TabContent, type TabView } from './TabContent';
import type { TabData } from './TabData';

type Pair = [selected: string, unselected: string];

/** One tab of a frame, with the view that it stands for. A tab that may not be selected yet is grey. */
@component('CommonFrameTabBtn')
export class CommonFrameTabBtn extends CommonFrameTabBtnH {
  customSelectBg: Pair = ['img_btn_yjyq02', 'img_btn_yjyq01'];
  customSelectColor: Pair = [Look.cinnabar, Look.ink];
  /** Of the text's outline; empty for none. */
  customSelectStrokeColor: Pair = ['', ''];
  /** Moves on the selected tab. */
  spine: SpineComponent | null = null;
  private _select = false;
  private _index = -1;
  private _data!: TabData;
  private _addtionViewParnt!: Node;
  private _selectHandler: ((index: number) => void) | undefined;
  private readonly content = new TabContent();

  override onShow(): void {
    this.addClick(this, () => this._selectHandler?.(this._index));
  }

  get data(): TabData {
    return this._data;
  }

  /** Null until the tab was selected for the first time. */
  get additionView(): TabView | null {
    return this.content.view;
  }

  get addtionViewParnt(): Node {
    return this._addtionViewParnt;
  }

  /** `parent` is where the tab's view goes. */
  setData(index: number, parent: Node, data: TabData, handler: (index: number) => void): void {
    this._index = index;
    this._addtionViewParnt = parent;
    this._data = data;
    this._selectHandler = handler;
    void this.setSelected(false);
    this.titleTF.text = data.tabName;
    this.iconImg.skin = data.uiLo?.iconPath ?? '';
    this.redPoint.name = data.redPointName;
    this.upRedPoint();
  }

  /** `callback` gets the tab's view once it is there. */
  async setSelected(isSelected: boolean, showTips = false, callback?: (view: TabView) => void): Promise<void> {
    const canSelect = this._data.checkCanSelect(showTips);
    this.node.setGray(!canSelect);
    this._select = isSelected && canSelect;
    this.showState();
    if (!this._select) {
      this.content.hide();
      return;
    }
    const view = await this.content.show(this._addtionViewParnt, this._data);
    if (view) callback?.(view);
    WindowMgr.ins.eventSelectViewEnd();
  }

  canSelect(): boolean {
    return this._data.checkCanSelect();
  }

  getSelected(): boolean {
    return this._select;
  }

  upRedPoint(): void {
    this.redPoint.updateShow();
  }

  /** The frame got another size. */
  fitContent(): void {
    this.content.fit();
  }

  private showState(): void {
    const { titleTF } = this;
    const state = this._select ? 0 : 1;
    const outline = this.customSelectStrokeColor[state];
    this.bgImg.skin = this.customSelectBg[state];
    titleTF.fontColor = this.customSelectColor[state];
    titleTF.stroke = outline ? 2 : 0;
    if (outline) titleTF.strokeColor = outline;
    if (this.spine) this.spine.visible = this._select;
  }
}
