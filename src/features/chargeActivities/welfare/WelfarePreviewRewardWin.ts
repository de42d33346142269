import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { WelfareChargeBaseConfigLO } from '#tables/chargeActivities/WelfareChargeBaseConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { WelfareParser } from './WelfareParser';
import { WelfarePreviewRewardItem } from './WelfarePreviewRewardItem';

const WelfarePreviewRewardWinH = bind(CBaseWin, {
  titleTF: title('奖励预览'),
  tierList: list(() => WelfarePreviewRewardItem, { h: 632, grow: false, empty: '活动已结束' }),
});

/** What each tier of a welfare charge pays in one day. */
@component('WelfarePreviewRewardWin')
export class WelfarePreviewRewardWin extends WelfarePreviewRewardWinH {
  static override openUI(activityId?: unknown): void {
    if (WelfareChargeBaseConfigLO.has(Number(activityId))) super.openUI(activityId);
  }

  override onRefresh(activityId: number): void {
    const parser = ActivityModule.ins.getActivityVoById(activityId, WelfareParser);
    const current = parser?.getCurrentConfig();
    this.tierList.array = parser?.getRechargeConfigs().map((tier) => ({ tier, isCurrent: tier === current }));
    this.tierList.scrollTo(0);
  }
}
