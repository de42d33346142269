import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { Look } from '../layout/look';
import { UIHooks } from '../UIHooks';
import { CommonTabScriptH } from './CommonTabScript.h';
import { TabContent, type TabView } from './TabContent';
import type { TabData } from './TabData';

/** The red points ask anew when the models behind them have looked. */
const RED_POINT_FRAMES = 3;

/** One tab of a tab list, with the view that it stands for. */
@component('CommonTabScript')
export class CommonTabScript extends CommonTabScriptH {
  /** Selected, unselected. */
  customSelectBg = ['ui_tab', 'ui_tab_off'];
  /** Selected and unselected text, then their outlines; an outline may be empty. */
  customSelectColor: string[] = [Look.cinnabar, Look.fadedInk, '', ''];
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

  get selected(): boolean {
    return this._select;
  }

  /** `parent` is where the tab's view goes. */
  setData(index: number, parent: Node, data: TabData, handler: (index: number) => void): void {
    this._index = index;
    this._addtionViewParnt = parent;
    this._data = data;
    this._selectHandler = handler;
    void this.setSelected(false);
    this.titleTF.text = data.tabName;
    this.redPoint.name = data.redPointName;
    App.timer.frameOnce(RED_POINT_FRAMES, this, this.upRedPoint);
  }

  /** A locked tab stays unselected and says what opens it. */
  async setSelected(isSelected: boolean): Promise<void> {
    this._select = this.checkCanSelect(true) && isSelected;
    const state = this._select ? 0 : 1;
    const outline = this.customSelectColor[2 + state];
    this.bgImg.skin = this.customSelectBg[state] ?? '';
    this.titleTF.fontColor = this.customSelectColor[state] ?? Look.ink;
    this.titleTF.stroke = outline ? 2 : 0;
    if (outline) this.titleTF.strokeColor = outline;
    if (this._select) await this.content.show(this._addtionViewParnt, this._data);
    else this.content.hide();
  }

  checkCanSelect(showTips = false): boolean {
    return UIHooks.checkCondition(this._data.conditionId, showTips);
  }

  upRedPoint(): void {
    this.redPoint.updateShow();
  }

  /** The tabs got another size. */
  fitContent(): void {
    this.content.fit();
  }
}
