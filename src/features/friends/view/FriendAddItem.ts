import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label } from '#ui/layout/pieces';
import type { FriendVo } from '../FriendVo';
import { SocialityModule } from '../SocialityModule';
import { FriendRow } from './FriendRow';

const FriendAddItemH = bind(FriendRow, {
  addBtn: button('添加', { x: 192, y: 0, w: 136, h: 72 }),
  appliedTF: label('已申请', { x: 192, y: 0, color: Look.jade }),
});

/** Somebody whom the player may ask. */
@component('FriendAddItem')
export class FriendAddItem extends FriendAddItemH {
  override onShow(): void {
    this.addClick(this.addBtn, () => this.dataSource.apply());
  }

  override setData(player: FriendVo): void {
    super.setData(player);
    this.appliedTF.visible = SocialityModule.ins.isMyApply(player.id);
    this.addBtn.visible = !this.appliedTF.visible;
  }
}
