import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { ActivityState } from '#features/activity/ActivityState';
import { watchActivities } from '#features/activity/watchActivities';
import { priceText } from '#features/payment/price';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { BANNER_GOLD } from '#model/cell/bannerTitle';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, repeat, stack, view } from '#ui/layout/pieces';
import { ZeroBuyParser } from '../ZeroBuyParser';
import { ZeroBuyItem } from './ZeroBuyItem';

/** The cards before the wide one. */
const SMALL_CARDS = 6;

const ZeroBuyWinH = bind(CBaseWin, {
  headView: windowHead(UiId.ZERO_BUY),
  banner: view(() => ActivityBanner, { fill: true }),
  cardBox: stack(
    { w: 560, h: 328 },
    { items: repeat(() => ZeroBuyItem, { flow: 'grid', columns: 3, gap: 8, w: 560 }) },
  ),
  lastItem: view(() => ZeroBuyItem, { w: 556 }),
  bottomBox: stack(
    { w: 560, h: 96 },
    {
      buyBtn: button(
        '',
        { w: 360, h: 88, main: true },
        {
          buyTF: label('立即抢购', { x: 48, y: 0, size: TypeSize.large, color: Look.paper }),
          priceTF: label('', { x: -72, y: 0, w: 104, size: TypeSize.title, color: BANNER_GOLD, bold: true }),
        },
      ),
      buyImg: image('plaque_已购买'),
    },
  ),
});

/** The zero-price offer with its seven days. */
@component('ZeroBuyWin')
export class ZeroBuyWin extends ZeroBuyWinH {
  /** Kept, because the last claim closes the activity while its card is still to be stamped. */
  private parser: ZeroBuyParser | undefined;

  static override openUI(): void {
    if (ZeroBuyParser.current()) super.openUI();
  }

  override onInit(): void {
    this.banner.timeTF.setTemplate('活动剩余时间：$1');
  }

  override regView(): void {
    watchActivities(this, this.updateCards);
  }

  override onShow(): void {
    this.addClick(this.buyBtn, this.buy);
    this.parser = ZeroBuyParser.current();
    this.updateCards();
  }

  private updateCards(): void {
    const { parser } = this;
    // The sale may be over when the player comes back to this window, which then stays only for its buyers.
    if (!parser || parser.state === ActivityState.STOP || !(parser.isBuy() || parser.isOpen())) {
      this.closeSelf();
      return;
    }
    const { days } = parser;
    const lastDay = days[SMALL_CARDS];
    this.banner.show({
      title: '千金散尽',
      slogan: '七日之内，如数奉还',
      color: 'gold',
      emblem: 'gold-stack',
      bestReward: days.at(-1)?.rewards?.item1st,
      endTime: parser.countdownEnd,
      onEnd: () => this.closeSelf(),
    });
    this.items.show(days.slice(0, SMALL_CARDS), (item, day) => item.setData(day, parser));
    this.lastItem.visible = !!lastDay;
    if (lastDay) this.lastItem.setData(lastDay, parser);
    this.buyImg.visible = parser.isBuy();
    this.buyBtn.visible = !parser.isBuy();
    this.priceTF.text = priceText(parser.offer?.chargeGoodsId);
  }

  private buy(): void {
    const offer = this.parser?.offer;
    if (!offer) App.log.warn('活动表不存在');
    else if (!this.parser?.isBuy()) ActivityNetCmd.ins.order(offer.activityId, offer.id, 1, offer.chargeGoodsId);
  }
}
