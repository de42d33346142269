import { component } from '#engine/scene/ClassRegistry';
import { SocialityGlobalSettingLO } from '#tables/friends/SocialityGlobalSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { label } from '#ui/layout/pieces';
import { SocialityModule } from '../SocialityModule';
import { SocialityMsg } from '../SocialityMsg';

const FriendCounterH = bind(CBaseView, { countTF: label('', { x: -272, y: 0, align: 'left' }) }, { w: 560, h: 40 });

/** How many friends the player has, and may have. */
@component('FriendCounter')
export class FriendCounter extends FriendCounterH {
  override regView(): void {
    this.regViewFun(SocialityModule.ins, Object.values(SocialityMsg), this.onShow);
  }

  override onShow(): void {
    this.countTF.text = `我的好友 (${SocialityModule.ins.friendCount}/${SocialityGlobalSettingLO.FRIEND_COUNT_LIMIT})`;
  }
}
