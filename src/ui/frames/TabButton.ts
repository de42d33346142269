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
  /** Of the text's outline; empty for none. */
  readonly outline: string | undefined;
}

const LOCK_CHECK_MS = 1000;

/** What the tabs of frames and of tab lists share: a button, and the view that it stands for. */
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

  /** A tab that may not be selected yet is grey. It looks every second, and at once for whoever opens the lock. */
  upLock(): void {
    showLock(this, !this.canSelect());
  }

  get data(): TabData {
    return this._data;
  }

  /** Null until the tab was selected for the first time. */
  get additionView(): TabView | null {
    return this.content.view;
  }

  /** `parent` is where the tab's view goes, `handler` hears of taps. */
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

  /** The room for the view got another size. */
  fitContent(): void {
    this.content.fit();
  }

  /** The tab is not there any more: its view goes with it. */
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
