import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchActivities } from '#features/activity/watchActivities';
import { DateUtil } from '#framework/time/DateUtil';
import { captionOf } from '#main/opening/UiSettings';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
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
import { LOULAN } from '../../looks';
import { huntSilencedKey } from '../huntSilencedKey';
import type { LotteryGrandParser } from '../LotteryGrandParser';

const LotteryGrandToFaceWinH = bind(CBaseWin, {
  titleTF: title('盛会开启'),
  banner: view(() => ActivityBanner, { fill: true }),
  rewardsRow: rewardRow({ hasNames: true }),
  datesTF: label('', { color: Look.fadedInk }),
  goBtn: button('前往', { main: true }),
  silenceBox: row(
    { gap: 0 },
    { silenceCheck: view(() => SelectCheckItem), silenceTF: label('今日不再提醒', { color: Look.fadedInk }) },
  ),
});

/** Tells of a treasure hunt at every login, until the player silences it for the day. */
@component('LotteryGrandToFaceWin')
export class LotteryGrandToFaceWin extends LotteryGrandToFaceWinH {
  protected readonly look = LOULAN;
  private activityId = 0;

  static override openUI(parser: LotteryGrandParser): void {
    if (ClientDataModule.ins.getDayValue(huntSilencedKey(parser)) || this.showing()) return;
    RewardShowModule.Open(this, false, null, LayerType.UI_UP, parser);
  }

  override onInit(): void {
    this.banner.timeTF.setTemplate('进行中 $1');
    this.banner.timeTF.format = (leftMs) => DateUtil.chineseCountDown2(leftMs, false);
  }

  override regView(): void {
    watchActivities(this, this.closeIfOver);
  }

  override onShow(parser: LotteryGrandParser): void {
    this.activityId = parser.activityId;
    this.addClick(this.goBtn, this.go);
    tickForToday(this, this.silenceCheck, huntSilencedKey(parser));
    this.banner.show({
      ...this.look,
      title: parser.uisettingLo ? captionOf(parser.uisettingLo) : '',
      endTime: parser.endTime,
      onEnd: () => this.closeSelf(),
    });
    this.rewardsRow.array = parser.acLO?.rewards?.list;
    this.datesTF.text = `${momentText(parser.startTime)} - ${momentText(parser.endTime)}`;
    this.closeIfOver();
  }

  private go(): void {
    const parser = this.parserNow();
    if (parser) this.enter(parser);
    this.closeSelf();
  }

  protected enter({ acLO, clientType }: LotteryGrandParser): void {
    StorageBoxMgr.openBox(acLO?.parentUiid ?? '', clientType);
  }

  private closeIfOver(): void {
    if (!this.parserNow()) this.timer.frameOnce(1, this, () => this.closeSelf());
  }

  private parserNow(): LotteryGrandParser | undefined {
    const parser = ActivityModule.ins.getActivityVoById(this.activityId) as LotteryGrandParser | undefined;
    return parser?.isOpen() ? parser : undefined;
  }
}

/** "05/03 10:00:00". */
function momentText(stamp: number): string {
  return `${DateUtil.getFormatTime2(stamp, '/').slice(5)} ${DateUtil.getFormatTime3(stamp)}`;
}
