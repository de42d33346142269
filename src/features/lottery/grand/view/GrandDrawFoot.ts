import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { nextMidnight } from '#framework/time/midnights';
import { claimStateOf } from '#model/claim/ClaimState';
import type { Milestone } from '#model/claim/MilestoneMarker';
import { followOwned } from '#model/followOwned';
import type { GrandLotteryModule } from '../GrandLotteryModule';
import type { GrandAchievement, GrandLotteryParser } from '../GrandLotteryParser';
import { grandPrice } from '../grandDraws';
import { GrandDrawFootH } from './GrandDrawFoot.h';

/** The colours of a price on the dark plates: one that the player can pay, and one that they can't. */
const COST_COLORS: [string, string] = ['#03DD51', '#FF5A48'];

/** The lower part of a lottery's tab: the rewards for drawing often, and the two draws with their prices. */
@component('GrandDrawFoot')
export class GrandDrawFoot extends GrandDrawFootH {
  private model: GrandLotteryModule | undefined;
  private uiId = '';

  override onInit(): void {
    for (const { costBox } of [this.oneBtn, this.tenBtn]) costBox.colors = COST_COLORS;
  }

  override regView(): void {
    followOwned(this, this.showCosts);
  }

  override onShow(): void {
    this.addClick(this.oneBtn.drawBtn, () => this.model?.lottery(this.uiId, 1));
    this.addClick(this.tenBtn.drawBtn, () => this.model?.lottery(this.uiId, this.parser?.typeLottery ?? 0));
  }

  show(model: GrandLotteryModule, uiId: string): void {
    this.model = model;
    this.uiId = uiId;
    const { parser } = this;
    if (!parser) return;
    const { verb } = model;
    this.freeTimeTF.set(parser.hasConfigFree() && !parser.isCanLotteryByFree() ? nextMidnight() : null);
    this.ybRemainNumTF.text = `今日元宝${verb}剩余${parser.isRemainTimes()}次`;
    this.lotteryNumPlate.show(parser.accumTimes, `累计${verb}`);
    this.achBar.show(
      parser.accumTimes,
      parser.achLOs.map((row) => milestoneOf(parser, row)),
    );
    this.achHintTF.text = parser.achLOs.length > 0 ? '' : `选择大奖后，累计${verb}可领额外奖励`;
    this.showCosts();
  }

  private get parser(): GrandLotteryParser | undefined {
    return this.model?.getParser(this.uiId);
  }

  private showCosts(): void {
    const { model, parser } = this;
    if (!model || !parser) return;
    this.oneBtn.show(grandPrice(model, this.uiId, 1), model.verb);
    this.tenBtn.show(grandPrice(model, this.uiId, parser.typeLottery), model.verb);
  }
}

function milestoneOf(parser: GrandLotteryParser, row: GrandAchievement): Milestone {
  const prize = {
    reward: parser.shownAchievement(row).rewards?.item1st ?? '',
    state: claimStateOf(parser.isAchReward(row), parser.isDrawAchReward(row)),
    onClaim: () => parser.isOpen() && ActivityNetCmd.ins.drawItemReward(parser.activityId),
  };
  return { threshold: row.lotteryTimes, prize };
}
