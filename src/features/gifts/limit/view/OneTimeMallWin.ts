import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { CommonBuyWin } from '#features/mall/view/CommonBuyWin';
import { App } from '#framework/App';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followOwned } from '#model/followOwned';
import { CurrencyItemComp } from '#model/wallet/CurrencyItemComp';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { redPoint } from '#ui/frames/pieces';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, list, row, view } from '#ui/layout/pieces';
import { bestGoods, oneTimeMall, openPackages } from '../oneTimeMall';
import { OneTimeOnlyMallAchWin } from './OneTimeOnlyMallAchWin';
import { OneTimeOnlyMallGoodsItem } from './OneTimeOnlyMallGoodsItem';

const OneTimeMallWinH = bind(CBaseWin, {
  headView: windowHead(UiId.ONE_TIME_ONLY_MALL),
  banner: view(() => ActivityBanner, { fill: true }),
  goodsList: list(() => OneTimeOnlyMallGoodsItem, { grid: true, h: 616, empty: '活动已结束' }),
  bottomBox: row(
    { gap: 12, live: true },
    {
      currencyView: view(() => CurrencyItemComp),
      achBtn: button(' ', { w: 176, size: TypeSize.normal }, { achRed: redPoint(RedPointId.LIMIT_PACKAGE) }),
      buyBtn: button('前往购买', { w: 176, size: TypeSize.normal, main: true }),
    },
  ),
});

/** The mall whose goods cost what the limit packages hold. */
@component('OneTimeMallWin')
export class OneTimeMallWin extends OneTimeMallWinH {
  /** Called at the activity's end. */
  static closeWithDialog(): void {
    OneTimeMallWin.closeUI();
    CommonBuyWin.closeUI();
  }

  override regView(): void {
    watchActivities(this, this.onActivityChange);
    followOwned(this, this.showGoods);
  }

  override onShow(): void {
    this.addClick(this.buyBtn, openPackages);
    this.addClick(this.achBtn, () => OneTimeOnlyMallAchWin.openUI());
    this.currencyView.setHandler(openPackages);
    this.redraw();
    this.goodsList.scrollTo(0);
  }

  private onActivityChange(): void {
    if (oneTimeMall()) this.redraw();
    else OneTimeMallWin.closeWithDialog();
  }

  private redraw(): void {
    const parser = oneTimeMall();
    if (!parser) {
      App.log.error(`活动配置${UiId.ONE_TIME_ONLY_MALL}不存在`);
      return;
    }
    this.banner.show({
      title: '沧海遗珠',
      slogan: '仅此一期，以珠易宝',
      color: 'teal',
      emblem: 'oyster-pearl',
      bestReward: bestGoods(parser)[0],
      endTime: parser.endTime,
      onEnd: OneTimeMallWin.closeWithDialog,
    });
    this.achBtn.visible = ConditionMgr.checkConditionByUiId(UiId.CHARGE_ACH) && OneTimeOnlyMallAchWin.canOpen();
    this.achBtn.text = UiSettingLO.get(UiId.CHARGE_ACH)?.title ?? '';
    this.showGoods();
  }

  private showGoods(): void {
    const parser = oneTimeMall();
    const goods = parser?.isOpen() ? parser.newServiceGiftLos() : [];
    this.goodsList.array = [...goods];
    const currency = goods.find(({ costItems }) => costItems)?.costItems?.item1st?.parser;
    if (currency) this.currencyView.setCustom(currency.getShowImg(40, 40), currency.getTotalNum());
  }
}
