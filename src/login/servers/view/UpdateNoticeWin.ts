import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { createView, fitView } from '#ui/layout/bind';
import { LoginModel } from '../LoginModel';
import { UpdateNoticeItem } from './UpdateNoticeItem';
import { UpdateNoticeWinH } from './UpdateNoticeWin.h';

const SEEN_KEY = 'ClientPostCreateTime';
/** The text is set when the window has arrived, so that the window doesn't stutter on its way. */
const FIRST_TEXT_MS = 200;
/** Height of the empty ends above and below the text. */
const ENDS = 32;
const LEAST_HEIGHT = 240;
const MOST_HEIGHT = 600;

/** The operator's notices, with one tab for each. */
@component('UpdateNoticeWin')
export class UpdateNoticeWin extends UpdateNoticeWinH {
  private _isFirst = true;
  /** When the notice was written for which the window opened by itself; 0 when the player opened the window. */
  private freshTime = 0;
  private _selectIndex = -1;
  private tabs: UpdateNoticeItem[] = [];

  /** Opens only if some notice is newer than those that the player has seen. */
  static override openUI(): void {
    const seen = App.storage.getNumber(SEEN_KEY, 0, false);
    const fresh = LoginModel.ins.updateNotices.find(({ createTime }) => createTime > seen);
    if (fresh) super.openUI(fresh.createTime);
  }

  static newOpenUI(): void {
    super.openUI();
  }

  override onShow(freshTime = 0): void {
    this.freshTime = freshTime;
    this._isFirst = true;
    const notices = LoginModel.ins.updateNotices;
    for (const tab of this.tabs) tab.node.destroy();
    this.tabs = notices.map((notice, index) => {
      const tab = createView(UpdateNoticeItem);
      tab.setData(notice, () => this.select(index));
      this.tabBox.content?.addChildLast(tab);
      return tab;
    });
    this.fitPanel(notices.map(({ content }) => content));
    this.select(0);
  }

  override onHide(): void {
    this._selectIndex = -1;
  }

  /** Makes the panel as high as the longest text needs, so that the window keeps its size on every tab. */
  private fitPanel(texts: readonly string[]): void {
    const heights = texts.map((text) => {
      this.html.text = text;
      return this.html.h + ENDS;
    });
    this.html.text = '';
    this.panel.h = Math.min(Math.max(LEAST_HEIGHT, ...heights), MOST_HEIGHT);
    fitView(this.node);
  }

  private select(index: number): void {
    if (index === this._selectIndex) return;
    const before = this.tabs[this._selectIndex];
    const tab = this.tabs[index];
    if (before) before.selected = false;
    if (tab) tab.selected = true;
    this._selectIndex = index;
    this.panel.scrollToTop();
    if (this._isFirst) this.timer.once(FIRST_TEXT_MS, this, this.showText);
    else this.showText();
    this._isFirst = false;
  }

  private showText(): void {
    // Only now the notice counts as seen: if its window had to close before this, it opens again another time.
    if (this.freshTime) App.storage.set(SEEN_KEY, this.freshTime, false);
    this.freshTime = 0;
    this.html.text = LoginModel.ins.updateNotices[this._selectIndex]?.content ?? '暂无公告';
  }
}
