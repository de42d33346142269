import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, list, row, view } from '#ui/layout/pieces';
import { FriendHelper } from '../FriendHelper';
import { SocialityModule } from '../SocialityModule';
import { SocialityMsg } from '../SocialityMsg';
import { FriendApplyItem } from './FriendApplyItem';
import { FriendCounter } from './FriendCounter';

const FriendApplyViewH = bind(
  CBaseView,
  {
    counter: view(() => FriendCounter),
    applyList: list(() => FriendApplyItem, { empty: '暂无好友申请，多去江湖中走动' }),
    bottomBox: row({ gap: 24 }, { rejectAllBtn: button('一键拒绝'), agreeAllBtn: button('一键同意', { main: true }) }),
  },
  { w: 560, h: 800 },
);

/** The applicants who wait for the player's answer. */
@component('FriendApplyView')
export class FriendApplyView extends FriendApplyViewH {
  override regView(): void {
    this.regViewFun(
      SocialityModule.ins,
      [SocialityMsg.REFRESH_LIST, SocialityMsg.AGREE_APPLY, SocialityMsg.REFUSE_APPLY],
      this.showApplies,
    );
  }

  override onShow(): void {
    this.addClick(this.rejectAllBtn, () => FriendHelper.ins.oneKeyReject());
    this.addClick(this.agreeAllBtn, () => FriendHelper.ins.oneKeyAgree());
  }

  onUpdate(): void {
    this.showApplies();
    void SocialityModule.ins.getApplyList();
  }

  private showApplies(): void {
    this.applyList.array = SocialityModule.ins.applies.all;
    this.rejectAllBtn.gray = this.agreeAllBtn.gray = SocialityModule.ins.applyCount === 0;
  }
}
