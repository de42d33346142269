import { ControlEvent } from '#engine/controls/ControlEvent';
import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { closeWithGuild } from '../closeWithGuild';
import { CorpsPages } from './CorpsPages';
import { CorpsQueryItem } from './CorpsQueryItem';
import { searchBox } from './searchBox';

const CorpsQueryWinH = bind(CBaseWin, {
  titleTF: title('帮派列表'),
  searchBox,
  corpsList: list(() => CorpsQueryItem, { h: 840, empty: '没有这样的帮派，换个名字试试' }),
});

/** The guilds for a player who has one. */
@component('CorpsQueryWin')
export class CorpsQueryWin extends CorpsQueryWinH {
  private pages!: CorpsPages;

  override onInit(): void {
    this.pages = new CorpsPages(this.corpsList);
    this.searchInput.node.on(ControlEvent.EDITING_RETURN, this, this.search);
  }

  override regView(): void {
    closeWithGuild(this);
    followReconnection(this, this.search);
  }

  override onShow(): void {
    this.addClick(this.searchBtn, this.search);
    this.pages.begin();
  }

  override onHide(): void {
    this.searchInput.text = '';
  }

  private search(): void {
    this.pages.begin(this.searchInput.text);
  }
}
