import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { button } from '#ui/layout/pieces';
import { FriendRow } from './FriendRow';

const BlackListItemH = bind(FriendRow, { removeBtn: button('移除', { x: 192, y: 0, w: 136, h: 72 }) });

/** A player whom this one doesn't want to hear. */
@component('BlackListItem')
export class BlackListItem extends BlackListItemH {
  override onShow(): void {
    this.addClick(this.removeBtn, () => this.dataSource.removeBlack());
  }
}
