import { HangModule } from '#battle/modes/hang/HangModule';
import { HangNetCmd } from '#battle/modes/hang/HangNetCmd';
import { component } from '#engine/scene/ClassRegistry';
import { MonthlyCardModule } from '#features/monthlyCard/MonthlyCardModule';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { SdkFacade } from '#login/channel/SdkFacade';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { LayerType } from '#ui/layers/LayerType';
import { fitView } from '#ui/layout/bind';
import { HangMgr } from '../HangMgr';
import { awayText } from '../mainLineRules';
import { OfflineIdleRewardWinH } from './OfflineIdleRewardWin.h';

/** What the idle battle has gathered while the player was away. However it closes, that is drawn. */
@component('OfflineIdleRewardWin')
export class OfflineIdleRewardWin extends OfflineIdleRewardWinH {
  static readonly stackSorted = 100;
  override modalClick = false;

  static override openUI(onShown?: () => void): void {
    RewardShowModule.Open(OfflineIdleRewardWin, false, onShown, LayerType.UI_UP);
  }

  override onInit(): void {
    this.addClick(this.drawBtn, this.closeSelf);
    this.addClick(this.buyBtn, () => MonthlyCardModule.ins.openCardDetail());
  }

  override regView(): void {
    this.regViewFun(MonthlyCardModule.ins, MonthlyCardModule.UPDATE_VIEW, this.onCard);
  }

  override onShow(): void {
    const hasCard = MonthlyCardModule.ins.isActive(HangConfigValueLO.HANG_OFFLINE_CHARGE_TYPE);
    const most =
      HangConfigValueLO.MAX_OFFLINE_IDLE_MINUTE + (hasCard ? PrivilegeMgr.getValue(PrivilegeType.HANG_TIME_ADD) : 0);
    const mostHours = Number((most / 60).toFixed(2));
    const minutes = HangModule.ins.vo.offlineIdleMinute;
    const rewards = HangMgr.ins.canGetOfflineReward;
    const isTooLong = minutes > most;
    this.leaveTimeTxt.text = isTooLong ? `最大${mostHours}小时` : awayText(minutes);
    this.leaveDescTxt.text = `您离开了${awayText(minutes)}，${isTooLong ? '但' : ''}最多获得${mostHours}小时收益`;
    this.progressBar.progress = Math.min(1, minutes / most);
    this.soureceList.array = rewards;
    this.soureceList.visible = rewards.length > 0;
    this.noRewardTxt.visible = rewards.length === 0;
    this.showCard(hasCard);
    fitView(this.node);
  }

  override onClose(): void {
    HangNetCmd.ins.drawOfflineIdleReward();
  }

  /** A card that was bought just now pays for more of the time away. */
  private onCard(): void {
    this.onShow();
    HangNetCmd.ins.getInfo(() => {
      if (OfflineIdleRewardWin.showing()) this.onShow();
    });
  }

  private showCard(hasCard: boolean): void {
    const [privilege = '', time = ''] = HangConfigValueLO.HANG_OFFLINE_DESC.split('_');
    this.cardBox.visible = MonthlyCardModule.ins.isOpen() && !SdkFacade.checkFlag(ChannelFlag.SH_ON);
    this.privilegedDescTF.text = privilege;
    this.privilegeTimeTxt.text = time;
    this.privilegedImg.skin = HangConfigValueLO.HANG_OFFLINE_ICON;
    this.buyBtn.visible = !hasCard;
    this.activeTxt.visible = hasCard;
  }
}
