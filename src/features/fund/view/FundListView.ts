import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { UiId } from '#framework/UiId';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { FundModule } from '../FundModule';
import { FundListItem } from './FundListItem';

const FundListViewH = bind(
  CBaseView,
  { fundList: list(() => FundListItem, { empty: '暂无基金，升级后再来看看' }) },
  { w: 640, h: 1000 },
);

/** Every open fund, as a way to it. */
@component('FundListView')
export class FundListView extends FundListViewH {
  override regView(): void {
    watchActivities(this, this.redraw);
  }

  onSelectShow(): void {
    this.redraw();
    this.fundList.scrollTo(0);
  }

  private redraw(): void {
    this.fundList.array = FundModule.ins.fundList
      .filter((fund) => fund.isOpen() && fund.clientType !== UiId.IMMORTAL_PREDESTINATION_FUND)
      .sort((a, b) => (a.baseConfigLo?.sort ?? 0) - (b.baseConfigLo?.sort ?? 0));
  }
}
