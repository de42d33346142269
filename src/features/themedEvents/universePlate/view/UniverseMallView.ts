import { component } from '#engine/scene/ClassRegistry';
import { MallHelper } from '#features/mall/MallHelper';
import { MallModule } from '#features/mall/MallModule';
import { MallMsg } from '#features/mall/MallMsg';
import { App } from '#framework/App';
import { ActivityBanner, type BannerLook } from '#model/cell/ActivityBanner';
import { followOwned } from '#model/followOwned';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { EventTab } from '../../shared/EventTab';
import { openPlate } from '../TurntableParser';
import { UniverseMallItem } from './UniverseMallItem';

const UniverseMallViewH = bind(
  EventTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    goodsList: list(() => UniverseMallItem, { grid: true, empty: '活动已结束' }),
  },
  { w: 640, h: 1000 },
);

/** The shop for what the plate gives on its inner ring. */
@component('UniverseMallView')
export class UniverseMallView extends UniverseMallViewH {
  override regView(): void {
    super.regView();
    this.regViewFun(MallModule.ins, MallMsg.MALL_CHANGE, this.redraw);
    this.regViewFun(MallModule.ins, MallMsg.MALL_ZERO_UPDATE, this.askForLog);
    followOwned(this, () => this.goodsList.reload());
  }

  override onSelectShow(uiId: string, look?: BannerLook): void {
    this.askForLog();
    super.onSelectShow(uiId, look);
    this.goodsList.scrollTo(0);
  }

  protected override redraw(): void {
    const parser = openPlate();
    const goods = parser?.baseLo ? MallHelper.ins.shopArr('ALL', parser.baseLo.mallId) : [];
    this.goodsList.array = goods;
    this.banner.show({
      ...this.look,
      bestReward: goods[0]?.rewards?.item1st,
      endTime: parser?.endTime,
    });
  }

  /** Asks how much of each goods has been bought. */
  private askForLog(): void {
    const mallId = openPlate()?.baseLo?.mallId;
    if (mallId) MallModule.ins.reqBuyLog(mallId);
    else App.tips.toast('活动已结束');
  }
}
