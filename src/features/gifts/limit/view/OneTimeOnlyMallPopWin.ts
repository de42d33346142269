import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { rewardRow } from '#model/cell/pieces';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { tickForToday } from '#model/clientData/tickForToday';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, row, title, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { MALL_SILENCED } from '../dayKeys';
import { bestGoods, oneTimeMall } from '../oneTimeMall';
import { OneTimeMallWin } from './OneTimeMallWin';

const SHOWN_GOODS = 4;

const OneTimeOnlyMallPopWinH = bind(CBaseWin, {
  titleTF: title('珍宝现世'),
  banner: view(() => ActivityBanner, { fill: true }),
  goodsRow: rewardRow({ hasNames: true }),
  hoursBox: row(
    { gap: 8 },
    { hoursTitleTF: label('每日活动时间:'), hoursTF: label('00:00—23:59', { color: Look.jade }) },
  ),
  goBtn: button('前往', { main: true }),
  silenceBox: row(
    { gap: 0 },
    { silenceCheck: view(() => SelectCheckItem), silenceTF: label('今日不再提醒', { color: Look.fadedInk }) },
  ),
});

/** Tells of the one-time mall at every login, until the player silences it for the day. */
@component('OneTimeOnlyMallPopWin', 'OneTimeMallFaceWin')
export class OneTimeOnlyMallPopWin extends OneTimeOnlyMallPopWinH {
  static override openUI(): void {
    if (ClientDataModule.ins.getDayValue(MALL_SILENCED) || OneTimeOnlyMallPopWin.showing()) return;
    RewardShowModule.Open(OneTimeOnlyMallPopWin, false, null, LayerType.UI_UP);
  }

  override regView(): void {
    watchActivities(this, this.closeIfOver);
  }

  override onShow(): void {
    this.addClick(this.goBtn, this.go);
    tickForToday(this, this.silenceCheck, MALL_SILENCED);
    const parser = oneTimeMall();
    this.banner.timeTF.setTemplate('进行中 $1');
    this.banner.show({
      title: '沧海遗珠',
      slogan: '南海商船靠岸，仅此一期',
      color: 'teal',
      emblem: 'oyster-pearl',
      endTime: parser?.endTime,
      onEnd: () => this.end(),
    });
    this.goodsRow.array = bestGoods(parser).slice(0, SHOWN_GOODS);
  }

  private go(): void {
    if (oneTimeMall()) OneTimeMallWin.openUI();
    this.closeSelf();
  }

  private closeIfOver(): void {
    if (!oneTimeMall()) this.end();
  }

  private end(): void {
    this.closeSelf();
    OneTimeMallWin.closeWithDialog();
  }
}
