import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchActivities } from '#features/activity/watchActivities';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { FundClimbView } from './fundTabs';

const FundClimbWinH = bind(CBaseWin, {
  headView: windowHead(UiId.FUND_CLIMB),
  climbView: view(() => FundClimbView, { w: 560, h: 960 }),
});

/** A ladder of free rewards, climbed with the points of its tasks. */
@component('FundClimbWin')
export class FundClimbWin extends FundClimbWinH {
  override regView(): void {
    watchActivities(this, () => {
      if (!ActivityModule.ins.getActivityByUiId(UiId.FUND_CLIMB)) this.closeSelf();
    });
  }

  override onShow(): void {
    this.climbView.onSelectShow(UiId.FUND_CLIMB);
  }
}
