import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { DateUtil } from '#framework/time/DateUtil';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { rewardRow } from '#model/cell/pieces';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { tickForToday } from '#model/clientData/tickForToday';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { GuardConfigValueLO } from '#tables/convoy/GuardConfigValueLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, row, title, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { periodText } from '../ConvoySeason';
import { GuardModule } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';

/** Day value: the player doesn't want to see the window again today. The key is spelled so. */
export const SILENCED = 'GUARD_FACE_SLAPPIMG_12311';

const GuardActivityStateWinH = bind(CBaseWin, {
  titleTF: title('押镖赛季'),
  banner: view(() => ActivityBanner, { fill: true }),
  timeTF: label('', { size: TypeSize.small, color: Look.fadedInk }),
  captionTF: label('护镖有功，可得'),
  rewardList: rewardRow(),
  goBtn: button('前往押镖', { main: true, w: 280 }),
  silenceBox: row({ gap: 8 }, { jumpItem: view(() => SelectCheckItem), jumpTF: label('今日不再提示') }),
});

/** A season has begun. It greets the player once a season, unless they have ticked it off for today. */
@component('GuardActivityStateWin')
export class GuardActivityStateWin extends GuardActivityStateWinH {
  static override openUI(): void {
    if (ClientDataModule.ins.getDayValue(SILENCED) || GuardActivityStateWin.showing()) return;
    RewardShowModule.Open(GuardActivityStateWin, false, null, LayerType.UI_UP);
  }

  override regView(): void {
    this.regViewFun(GuardModule.ins, GuardMsg.GUARD_ACTIVITY_UPDATE, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.goBtn, () => {
      this.closeSelf();
      MainUIMgr.ins.openFun(UiId.GUARD);
    });
    tickForToday(this, this.jumpItem, SILENCED);
    this.banner.timeTF.format = (leftMs) => DateUtil.chineseCountDown2(leftMs, false);
    this.updateView();
  }

  private updateView(): void {
    const { season } = GuardModule.ins;
    if (!season.isRunning) {
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    this.banner.timeTF.setTemplate(`${season.phaseText}：$1`);
    this.banner.show({
      title: '万里镖途',
      slogan: '帮派同心，护货西行',
      color: 'orange',
      emblem: 'camel',
      endTime: season.phaseEndTime,
      onEnd: () => this.closeSelf(),
    });
    this.timeTF.text = periodText(season.startTime, season.endTime);
    this.rewardList.array = GuardConfigValueLO.PERVIEW_REWARD?.list;
  }
}
