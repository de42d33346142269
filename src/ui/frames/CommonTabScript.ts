import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { Look } from '../layout/look';
import { showLock } from '../widgets/lock';
import { CommonTabScriptH } from './CommonTabScript.h';
import type { TabData } from './TabData';

/** Red points are checked this many frames later, when their models have updated them. */
const RED_POINT_FRAMES = 3;

/** One tab of a tab list. */
@component('CommonTabScript')
export class CommonTabScript extends CommonTabScriptH {
  /** Pictures of the selected and the unselected tab. */
  customSelectBg = ['ui_tab', 'ui_tab_off'];
  /** Colours of the text, selected and unselected, then those of its outline, which may be empty. */
  customSelectColor: string[] = [Look.cinnabar, Look.fadedInk, '', ''];

  get selected(): boolean {
    return this._select;
  }

  override setData(index: number, parent: Node, data: TabData, handler: (index: number) => void): void {
    super.setData(index, parent, data, handler);
    void this.setSelected(false);
    App.timer.frameOnce(RED_POINT_FRAMES, this, this.upRedPoint);
  }

  /** A locked tab stays unselected and tells the player what opens it. */
  async setSelected(isSelected: boolean): Promise<void> {
    const canSelect = this.checkCanSelect(true);
    showLock(this, !canSelect);
    this._select = isSelected && canSelect;
    const state = this._select ? 0 : 1;
    this.showLook({
      picture: this.customSelectBg[state],
      color: this.customSelectColor[state],
      outline: this.customSelectColor[2 + state],
    });
    if (this._select) await this.content.show(this._addtionViewParnt, this._data);
    else this.content.hide();
  }

  checkCanSelect(showTips = false): boolean {
    return this._data.checkCanSelect(showTips);
  }
}
