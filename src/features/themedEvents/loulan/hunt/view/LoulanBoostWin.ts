import { component } from '#engine/scene/ClassRegistry';
import { GiftRow } from '#features/activity/gift/GiftRow';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { watchActivities } from '#features/activity/watchActivities';
import { LimitGiftParser } from '#features/gifts/limit/LimitGiftParser';
import { limitedGiftRows } from '#features/gifts/limit/limitedGifts';
import { openActivity } from '#features/lottery/common/openActivity';
import { DateUtil } from '#framework/time/DateUtil';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { LouLanUIBoostConfigLO } from '#tables/loulan/LouLanUIBoostConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title, view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { applySkin, groundOf } from '../../../shared/applySkin';
import { lookOf } from '../../looks';

const LoulanBoostWinH = bind(CBaseWin, {
  titleTF: title('助力礼包'),
  banner: view(() => ActivityBanner, { fill: true }),
  giftList: list(() => GiftRow, { h: 640 }),
});

/** The gifts that go with a treasure hunt; it is given the UI id of their activity. */
@component('LoulanBoostWin')
export class LoulanBoostWin extends LoulanBoostWinH {
  private uiId = '';

  override onInit(): void {
    const { giftList } = this;
    const { timeTF } = this.banner;
    timeTF.endedText = '活动时间结束';
    timeTF.format = (leftMs) => DateUtil.chineseCountDown2(leftMs, false);
    giftList.renderHandler = (row, index) => {
      row.setData(giftList.getItem(index));
      applySkin(LouLanUIBoostConfigLO.get(this.uiId), {
        itemBgImg: [groundOf(row), 'img_lldb_dk_liebiao'],
        itemGiftFrontColor: [row.nameTF, '#7E4731'],
        itemLimitFrontColor: [row.limitTF, '#A05A0D'],
      });
    };
  }

  override regView(): void {
    watchActivities(this, this.redraw);
  }

  override onRefresh(param?: unknown): void {
    this.uiId = openSelector(param, '');
    this.redraw();
    this.giftList.scrollTo(0);
  }

  private redraw(): void {
    const parser = openActivity(this.uiId, LimitGiftParser);
    if (!parser) {
      this.closeSelf();
      return;
    }
    this.banner.show({ ...lookOf(this.uiId), endTime: parser.endTime });
    applySkin(LouLanUIBoostConfigLO.get(this.uiId), {
      bgDKimg: [this.banner.bgImg, 'img_lldb_di_dk'],
      roleImg: [this.banner.emblemImg, 'img_lldb_juese_xx'],
      timeDiImg: [this.banner.plateImg, 'img_fphd_wenzidi'],
    });
    this.giftList.array = limitedGiftRows(parser).map((row) =>
      row.state === PurchaseState.SOLD_OUT ? { ...row, limitText: '' } : row,
    );
  }
}
