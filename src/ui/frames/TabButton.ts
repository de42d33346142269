import type { Node } from '#engine/scene/Node';
import type { Label } from '#engine/text/Label';
import { CBaseView } from '../base/CBaseView';
import { showLock } from '../widgets/lock';
import type { NXImage } from '../widgets/NXImage';
import type { RedPoint } from './RedPoint';
import { TabContent, type TabView } from './TabContent';
import type { TabData } from './TabData';

interface Look {
  readonly picture: string | undefined;
  readonly color: string | undefined;
  /** Colour of the text's outline; undefined for none. */
  readonly outline: string | undefined;
}

const LOCK_CHECK_MS = 1000;

/** Base of the tabs in frames and in tab lists: a button, and the view that belongs to it. */
export class TabButton extends CBaseView {
  declare bgImg: NXImage;
  declare titleTF: Label;
  declare redPoint: RedPoint;
  declare lockImg: NXImage;
  protected _select = false;
  protected _data!: TabData;
  protected _addtionViewParnt!: Node;
  protected readonly content = new TabContent();
  private _index = -1;
  private _selectHandler: ((index: number) => void) | undefined;

  override onShow(): void {
    this.addClick(this, () => this._selectHandler?.(this._index));
    this.timer.loop(LOCK_CHECK_MS, this, this.upLock);
  }

  canSelect(): boolean {
    return this._data.checkCanSelect();
  }

  /** Updates the lock of a tab that can't be selected yet. Called every second, and at once when something opens it. */
  upLock(): void {
    showLock(this, !this.canSelect());
  }

  get data(): TabData {
    return this._data;
  }

  /** The tab's view. Null until the tab has been selected. */
  get additionView(): TabView | null {
    return this.content.view;
  }

  /** `parent` is the box for the tab's view. `handler` is called at taps. */
  setData(index: number, parent: Node, data: TabData, handler: (index: number) => void): void {
    this._index = index;
    this._addtionViewParnt = parent;
    this._data = data;
    this._selectHandler = handler;
    this.titleTF.text = data.tabName;
    this.redPoint.name = data.redPointName;
  }

  upRedPoint(): void {
    this.redPoint.updateShow();
  }

  /** Called when the size of the view's box has changed. */
  fitContent(): void {
    this.content.fit();
  }

  /** Hides the view of a tab that is no longer shown. */
  hideContent(): void {
    this.content.hide();
  }

  protected showLook({ picture = '', color, outline }: Look): void {
    const { titleTF } = this;
    this.bgImg.skin = picture;
    if (color) titleTF.fontColor = color;
    titleTF.stroke = outline ? 2 : 0;
    if (outline) titleTF.strokeColor = outline;
  }
}
