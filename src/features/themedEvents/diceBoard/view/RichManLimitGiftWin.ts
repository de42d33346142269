import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { type CommonGift, CommonGiftParser } from '#features/gifts/common/CommonGiftParser';
import { commonGiftRows } from '#features/gifts/common/commonGifts';
import { openActivity } from '#features/lottery/common/openActivity';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';
import { nextMidnight } from '#framework/time/midnights';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { DICE_LOOK } from './diceLook';
import { RichManLimitGiftItem } from './RichManLimitGiftItem';

const RichManLimitGiftWinH = bind(CBaseWin, {
  headView: windowHead(UiId.RICHMAN_LIMIT_GIFT),
  banner: view(() => ActivityBanner, { fill: true }),
  giftList: list(() => RichManLimitGiftItem, { h: 616 }),
});

/** Dice for sale, some of them anew every day. */
@component('RichManLimitGiftWin')
export class RichManLimitGiftWin extends RichManLimitGiftWinH {
  override onInit(): void {
    this.banner.timeTF.setTemplate('刷新时间：$1');
    this.banner.timeTF.format = (leftMs) => DateUtil.chineseCountDown2(leftMs);
  }

  override regView(): void {
    watchActivities(this, this.redraw);
  }

  override onShow(): void {
    this.redraw();
    this.giftList.scrollTo(0);
  }

  private redraw(): void {
    const parser = openActivity(UiId.RICHMAN_LIMIT_GIFT, CommonGiftParser);
    if (!parser) {
      App.tips.toast('活动已结束');
      this.unRegView();
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    const bestReward = parser.giftLos().at(-1)?.rewards?.item1st;
    this.banner.show({ ...DICE_LOOK, title: '云游盘缠', bestReward, endTime: nextMidnight() });
    this.giftList.array = commonGiftRows(parser, limitText);
  }
}

function limitText(parser: CommonGiftParser, { id, buyLimit }: CommonGift): string {
  return `限购：${parser.residueNum(id)}/${buyLimit}`;
}
