import { priceText } from '#features/payment/price';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { followReconnection } from '#login/account/followReconnection';
import type { RewardSO } from '#model/reward/RewardSO';
import { arrangeView, fitView } from '#ui/layout/bind';
import { FundNetCmd } from '../FundNetCmd';
import type { FundBase, FundParser } from '../FundParser';
import { fundOfActivity, openFundOf } from '../heldFunds';
import { fundLevelRows, type LevelOptions } from '../levels/fundLevelRows';
import { watchFunds } from '../watchFunds';
import type { InfoOptions } from './FundInfoBar';
import { FundTabViewH } from './FundTabView.h';
import { fundBanner } from './fundBanner';

/** The width of one thing in the strip. */
const EXTRA_WIDTH = 88;

export interface FundTabOptions extends LevelOptions, InfoOptions {
  /** How it tells what the fund is worth: "800%" or "8倍返利". */
  multiple?: 'percent' | 'times';
  /** The text of its countdown, if it has one; "$1" is the time left. */
  timeText?: string;
  /** Before the purchase, free rewards are drawn by a tap on them only. */
  hidesDrawUntilBought?: boolean;
  /** The list opens at the next level to reach instead of the first. */
  scrollsToNext?: boolean;
  /** If no fund is open when the tab is selected, the player is told so. */
  tellsEnd?: boolean;
}

/** The fund behind a UI id. Every kind of tab is this one with options of its own. */
export class FundTabView extends FundTabViewH {
  protected readonly options: FundTabOptions = { info: 'allRewards' };
  private uiId = '';
  private fund: FundParser | undefined;

  override regView(): void {
    watchFunds(this, this.onFundChange);
    followReconnection(this, this.onReconnected);
  }

  override onShow(): void {
    this.addClick(this.drawBtn, this.draw);
    this.addClick(this.buyBtn, this.buy);
  }

  onSelectShow(uiId: string): void {
    this.uiId = uiId;
    const open = openFundOf(uiId);
    if (!open && this.options.tellsEnd) App.tips.toast('活动已结束');
    this.fund = open ?? this.fund;
    this.redraw();
    this.scrollToStart();
  }

  /** A lost reply may have emptied the fund: then it is the next one's turn. */
  private onReconnected(): void {
    this.fund = openFundOf(this.uiId) ?? this.fund;
    this.onFundChange();
  }

  private onFundChange(): void {
    if (!this.visible) return;
    const before = this.fund;
    const shown = before && fundOfActivity(before.activityId);
    // A fund that is drawn empty stays in sight: the next of its chain comes when the tab is selected again.
    this.fund = shown && !shown.checkIsOpen() ? shown : (openFundOf(this.uiId) ?? before);
    this.redraw();
    if (this.fund !== before) this.scrollToStart();
  }

  private redraw(): void {
    const { fund, options } = this;
    const base = fund?.baseConfigLo;
    this.showBoxes(!!base && !options.isFreeOnly);
    if (!fund || !base) return;

    if (options.timeText) this.banner.timeTF.setTemplate(options.timeText);
    this.banner.show({ ...fundBanner(fund), endTime: options.timeText ? fund.endTime : undefined });
    this.multipleTag.text = multipleText(base, options);
    this.infoBar.show(fund, options);
    this.track.show(fundLevelRows(fund, options), base.titles);

    this.showExtraRewards(fund.hasBuy ? [] : base.buyRewards?.list);
    this.buyBtn.visible = !fund.hasBuy;
    this.buyBtn.text = priceText(base.chargeId);
    this.drawBtn.visible = fund.hasBuy || !options.hidesDrawUntilBought;
    this.btnRedImg.visible = fund.isOpen() && fund.checkIsGetRewardList();
    this.drawBtn.gray = !this.btnRedImg.visible;
  }

  /** What the purchase gives at once. Two fit beside the buttons; of more, the others are scrolled to. */
  private showExtraRewards(rewards: readonly RewardSO[] = []): void {
    const { extraRewardView, extraList } = this;
    extraRewardView.visible = rewards.length > 0;
    if (!extraRewardView.visible) return;
    extraList.w = EXTRA_WIDTH * Math.min(2, rewards.length);
    extraRewardView.w = Math.max(104, extraList.w * extraList.scaleX);
    arrangeView(extraList.node);
    extraList.array = rewards;
  }

  /** Without buttons the levels take their room. */
  private showBoxes(hasButtons: boolean): void {
    if (this.buttonBox.visible === hasButtons) return;
    const { w, h } = this;
    this.buttonBox.visible = hasButtons;
    fitView(this.node);
    this.size(w, h);
    arrangeView(this.node);
  }

  private scrollToStart(): void {
    if (this.options.scrollsToNext) this.track.scrollToNext();
    else this.track.scrollToTop();
  }

  private draw(): void {
    const base = this.fund?.baseConfigLo;
    if (base && this.fund?.checkIsGetRewardList()) FundNetCmd.ins.drawRewards(base.id);
  }

  private buy(): void {
    const { fund } = this;
    const base = fund?.baseConfigLo;
    if (base && fund.isOpen() && !fund.hasBuy) FundNetCmd.ins.buyFund(base.id, base.chargeId);
  }
}

function multipleText({ multiple }: FundBase, options: FundTabOptions): string {
  if (!multiple || !options.multiple) return '';
  return options.multiple === 'percent' ? StringUtil.num2Per2(multiple) : `${Number(multiple.toFixed(2))}倍返利`;
}
