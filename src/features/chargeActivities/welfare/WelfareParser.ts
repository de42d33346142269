import { showBought } from '#features/gifts/showBought';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import type { Id } from '#framework/requests/Commands';
import { daysSince } from '#framework/time/midnights';
import type { UiSetting } from '#main/opening/UiSettings';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { SystemModule } from '#model/system/SystemModule';
import { WelfareChargeBaseConfigLO } from '#tables/chargeActivities/WelfareChargeBaseConfigLO';
import { WelfareChargeConfigLO } from '#tables/chargeActivities/WelfareChargeConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { AccumulatingParser } from '../AccumulatingParser';
import type { Drawn, WelfareContent } from '../records';
import { WelfareState } from './WelfareState';

export type WelfareTier = TableRow<typeof WelfareChargeConfigLO>;

export interface Shortcut {
  setting: UiSetting;
  icon: string;
}

/** Charges activate tiers that pay every day. What is not drawn piles up, also before a tier is active. */
export class WelfareParser extends AccumulatingParser<WelfareContent> {
  getRechargeConfigs(): readonly WelfareTier[] {
    return WelfareChargeConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  /** The highest tier that is active. */
  getCurrentConfig(): WelfareTier | undefined {
    return this.getRechargeConfigs()
      .filter((tier) => this.getUnlockMoney(tier) <= 0)
      .at(-1);
  }

  /** How many fen are missing. */
  getUnlockMoney({ needMoney }: WelfareTier): number {
    return needMoney - this.accumulateNum;
  }

  /** The days that the next draw pays for. */
  getAccumulateDays({ id }: WelfareTier): number {
    const lastDraw = this.content.drawRecords?.[id] ?? 0;
    return lastDraw > 0 ? daysSince(lastDraw) : this.elapsedDays;
  }

  getState(tier: WelfareTier): WelfareState {
    if (this.getUnlockMoney(tier) > 0) return WelfareState.NOT_ACTIVATE;
    return this.checkDraw(tier.id) ? WelfareState.ALREADY_RECEIVE : WelfareState.CAN_RECEIVE;
  }

  /** What has piled up; of a tier that was drawn today, what tomorrow brings. */
  getDailyShowRewards(tier: WelfareTier): RewardRecord[] {
    const days = Math.max(1, this.getAccumulateDays(tier));
    return (tier.rewards?.list ?? []).map(({ type, code, amount }) => ({ type, code, amount: amount * days }));
  }

  /** Open functions where the player can charge. */
  getRecommendActivity(): Shortcut[] {
    const icons = WelfareChargeBaseConfigLO.get(this.activityId)?.uiids;
    return (icons?.keys ?? []).flatMap((uiId) => {
      const setting = UiSettingLO.get(uiId);
      if (!setting || !MainUIMgr.ins.checkFun(setting.id)) return [];
      return { setting, icon: icons?.get(uiId) || setting.iconPath };
    });
  }

  override isCanDraw(tierId: Id, showTips = false): boolean {
    const tier = WelfareChargeConfigLO.get(tierId);
    const state = tier ? this.getState(tier) : WelfareState.NOT_ACTIVATE;
    if (state === WelfareState.CAN_RECEIVE) return true;
    if (showTips) App.tips.toast(state === WelfareState.NOT_ACTIVATE ? '档位未激活' : '今日奖励已领取');
    return false;
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && this.getRechargeConfigs().some(({ id }) => this.isCanDraw(id)));
  }

  override updateAcitivityDraw({ rewardResults }: Drawn, [tierId]: [Id]): void {
    this.content.drawRecords = { ...this.content.drawRecords, [tierId]: SystemModule.ins.answerTime };
    this.markDrawn(tierId);
    showBought(rewardResults);
  }

  override zeroUpdate(): void {
    this.content.draws = [];
    this.upDateRed();
  }
}
