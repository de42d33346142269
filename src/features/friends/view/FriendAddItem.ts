import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label } from '#ui/layout/pieces';
import type { FriendVo } from '../FriendVo';
import { SocialityModule } from '../SocialityModule';
import { FriendRow } from './FriendRow';

const FriendAddItemH = bind(FriendRow, {
  addBtn: button('添加', { x: 192, y: 0, w: 136, h: 72 }),
  doneTF: label('', { x: 192, y: 0, w: 136, color: Look.jade }),
});

/** A player whom this one may ask. */
@component('FriendAddItem')
export class FriendAddItem extends FriendAddItemH {
  override onShow(): void {
    this.addClick(this.addBtn, () => this.dataSource.apply());
  }

  override setData(player: FriendVo): void {
    super.setData(player);
    this.doneTF.text = reasonNotToAsk(player);
    this.addBtn.visible = !this.doneTF.text;
  }
}

function reasonNotToAsk({ id }: FriendVo): string {
  if (SocialityModule.ins.isFriend(id)) return '已是好友';
  return SocialityModule.ins.isMyApply(id) ? '已申请' : '';
}
