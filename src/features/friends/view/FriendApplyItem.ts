import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button } from '#ui/layout/pieces';
import { FriendRow } from './FriendRow';

const SIZE = { y: 0, h: 72, size: TypeSize.normal };

const FriendApplyItemH = bind(FriendRow, {
  deleteBtn: button('拒绝', { ...SIZE, x: 112, w: 80 }),
  agreeBtn: button('同意', { ...SIZE, x: 222, w: 100, main: true }),
});

/** An applicant who wants to be the player's friend. */
@component('FriendApplyItem')
export class FriendApplyItem extends FriendApplyItemH {
  override onShow(): void {
    this.addClick(this.deleteBtn, () => this.dataSource.refuse());
    this.addClick(this.agreeBtn, () => this.dataSource.agree());
  }
}
