import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { SocialityGlobalSettingLO } from '#tables/friends/SocialityGlobalSettingLO';
import { FriendVo } from './FriendVo';
import { SocialityModule } from './SocialityModule';
import { SocialityNetCmd } from './SocialityNetCmd';

/** What one tap does for a whole list. */
@SingletonM
export class FriendHelper {
  declare static readonly ins: FriendHelper;

  oneKeyReject(): void {
    if (SocialityModule.ins.applyCount > 0) SocialityNetCmd.ins.oneKeyReject();
  }

  oneKeyAgree(): void {
    const { applyCount, friendCount, isFriendLimit } = SocialityModule.ins;
    if (applyCount === 0) return;
    if (isFriendLimit) App.tips.toast('好友数量已达到上限');
    else if (friendCount + applyCount <= SocialityGlobalSettingLO.FRIEND_COUNT_LIMIT)
      SocialityNetCmd.ins.oneKeyAgreeApply();
    else App.tips.toast('超出好友上限，请手动选择要同意的好友');
  }

  /** Whether a friend has got nothing today. */
  get canGivePower(): boolean {
    return SocialityModule.ins.getFriends().some(({ data }) => !data.sendPoint);
  }

  /** Whether a point waits, and the day's limit leaves room for it. */
  get canGetPower(): boolean {
    const { friendCount, actionPoints, isReceivePointLimit } = SocialityModule.ins;
    return friendCount > 0 && actionPoints.length > 0 && !isReceivePointLimit;
  }

  /** Gives to all who have got nothing today, then draws what waits. */
  oneKeyGiveGetPower(): void {
    if (this.canGivePower) SocialityNetCmd.ins.autoSendPoint(() => this.oneKeyGetPower());
    else this.oneKeyGetPower();
  }

  oneKeyGivePower(): void {
    if (SocialityModule.ins.friendCount > 0) SocialityNetCmd.ins.autoSendPoint();
  }

  oneKeyGetPower(): void {
    if (this.canGetPower) SocialityNetCmd.ins.drawPoint();
  }

  oneKeyAddFriend(entries: readonly FriendVo[]): void {
    const model = SocialityModule.ins;
    const ids = entries.map(({ id }) => id).filter((id) => !model.isFriend(id) && !model.isMyApply(id));
    if (ids.length > 0) SocialityNetCmd.ins.applyFriend(ids);
    else App.tips.toast('没有可添加的好友');
  }

  async searchPlayer(name: string): Promise<FriendVo | null | undefined> {
    const record = await SocialityNetCmd.ins.search(name);
    return record && FriendVo.create(record);
  }
}
