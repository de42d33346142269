import { component } from '#engine/scene/ClassRegistry';
import { MallHelper } from '#features/mall/MallHelper';
import { MallModule } from '#features/mall/MallModule';
import { MallMsg } from '#features/mall/MallMsg';
import { soldOutLast } from '#features/mall/mallRules';
import { UiId } from '#framework/UiId';
import { followOwned } from '#model/followOwned';
import { DharmaValueConfigLO } from '#tables/bodhidharmaTrial/DharmaValueConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { BodbidharmaTrailListItem } from './BodbidharmaTrailListItem';

const BodhidharmaTrialMallViewH = bind(
  CBaseWin,
  {
    headView: windowHead(UiId.BODBIDHARMA_TRAIL_MALL),
    goodsList: list(() => BodbidharmaTrailListItem, { grid: true, w: 640, h: 600, grow: false }),
  },
  { w: 704 },
);

/** The trial's shop by itself, as the things that it sells name it. What is sold out stands last. */
@component('BodhidharmaTrialMallView')
export class BodhidharmaTrialMallView extends BodhidharmaTrialMallViewH {
  override regView(): void {
    const { MALL_CHANGE, BUY_MALL, MALL_ZERO_UPDATE, MALL_REFRESH } = MallMsg;
    this.regViewFun(MallModule.ins, [MALL_CHANGE, BUY_MALL, MALL_ZERO_UPDATE, MALL_REFRESH], this.updateView);
    followOwned(this, () => this.goodsList.reload());
  }

  override onShow(): void {
    this.updateView();
    this.goodsList.scrollTo(0);
  }

  private updateView(): void {
    const { MALL_ID } = DharmaValueConfigLO;
    // A new day drops the log of purchases.
    if (!MallModule.ins.GetMallLogByMallId(MALL_ID)) MallModule.ins.reqBuyLog(MALL_ID);
    this.goodsList.array = soldOutLast(MallHelper.ins.getGoodsLoById(MALL_ID));
  }
}
