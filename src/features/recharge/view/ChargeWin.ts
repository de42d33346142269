import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { MonthlyCardModule } from '#features/monthlyCard/MonthlyCardModule';
import { MonthlyCardListWin } from '#features/monthlyCard/view/MonthlyCardListWin';
import { OrderModule } from '#features/payment/OrderModule';
import { OrderMsg } from '#features/payment/OrderMsg';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { UiId } from '#framework/UiId';
import { SdkFacade } from '#login/channel/SdkFacade';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, list, row, view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { ChargeTabType } from '../ChargeTabType';
import { chargeOffers } from '../chargeOffers';
import { type ChargeTab, chargeTabs, DIAMOND_TAB, isOnSale, sellerOf } from '../chargeTabs';
import { ChargeItem } from './ChargeItem';
import { ChargeTabBtn } from './ChargeTabBtn';

const ChargeWinH = bind(
  CBaseWin,
  {
    headView: windowHead(UiId.CHARGE),
    banner: view(() => ActivityBanner, { fill: true }),
    viewList: list(() => ChargeItem, { grid: true, h: 592, empty: '暂无商品' }),
    footBox: row(
      { fill: true, gap: 16 },
      {
        oneTF: label('明珠可在限时商城兑换珍宝', {
          grow: true,
          align: 'left',
          size: TypeSize.small,
          color: Look.fadedInk,
        }),
        cardsBtn: button('特权', { w: 136, h: 64 }),
      },
    ),
    tabPanel: list(() => ChargeTabBtn, { horizontal: true, grow: false, h: 80 }),
  },
  { gap: 8 },
);

/** Sells gold and vouchers, and the packages of two activities while they run. */
@component('ChargeWin')
export class ChargeWin extends ChargeWinH {
  override ignoreClose = true;
  private tabs: readonly ChargeTab[] = [];
  private selected = DIAMOND_TAB;

  /** A tab that comes in a list, as from a jump, can't be that of the gold. */
  static override openUI(tab: unknown = ChargeTabType.VOUCHER): void {
    if (!PlatformInfo.OpenCharge) return;
    super.openUI(typeof tab === 'number' ? tab : openSelector(tab, 0) || ChargeTabType.VOUCHER);
  }

  override onInit(): void {
    this.addClick(this.cardsBtn, () => MonthlyCardListWin.openUI());
  }

  override regView(): void {
    this.regViewFun(OrderModule.ins, OrderMsg.FIRST_CHARGE, this.showOffers);
    watchActivities(this, this.dropEndedTabs);
  }

  override onRefresh(type: ChargeTabType): void {
    this.cardsBtn.visible = MonthlyCardModule.ins.isOpen() && !SdkFacade.checkFlag(ChannelFlag.SH_ON);
    this.tabs = chargeTabs();
    this.select(this.tabs.find((tab) => tab.type === type) ?? DIAMOND_TAB);
  }

  /** The open tab stays open while it is on sale: another one under the finger would sell something else. */
  private dropEndedTabs(): void {
    const left = this.tabs.filter(isOnSale);
    const hasEnded = left.length < this.tabs.length;
    this.tabs = left;
    if (!left.includes(this.selected)) {
      this.select(DIAMOND_TAB);
      TouchInput.ins.dropTapsUntilSeen();
    } else {
      if (hasEnded) this.showTabs();
      this.showOffers();
    }
  }

  private showTabs(): void {
    const onSelect = (tab: ChargeTab) => this.select(tab);
    this.tabPanel.array = this.tabs.map((tab) => ({ tab, isSelected: tab === this.selected, onSelect }));
  }

  private select(selected: ChargeTab): void {
    this.selected = selected;
    this.showTabs();
    this.banner.show({ ...selected.banner, endTime: sellerOf(selected)?.endTime });
    this.oneTF.visible = selected.type === ChargeTabType.ONE;
    this.showOffers();
    this.viewList.scrollTo(0);
  }

  private showOffers(): void {
    this.viewList.array = chargeOffers(this.selected);
  }
}
