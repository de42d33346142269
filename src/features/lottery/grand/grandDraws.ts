import { CostSOs } from '#model/reward/CostSOs';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { areCardsShown, showCards } from '../recruit/result/artsResults';
import type { DrawPrice } from '../recruit/view/DrawButton';
import { WishLotteryEffectScene } from '../recruit/view/effectScenes';
import type { GrandLotteryModule } from './GrandLotteryModule';

const MOST_CARDS = 10;

/** The present price of this many draws. Undefined when the activity has ended. */
export function grandPrice(model: GrandLotteryModule, uiId: string, times: number): DrawPrice | undefined {
  const parser = model.getParser(uiId);
  if (parser?.isFree(times)) return { costs: undefined, actions: times };
  const price = parser?.priceOf(times);
  if (!price) return undefined;
  const { type, code, amount } = price;
  return { costs: new CostSOs({ type, code, amount: amount * times }), actions: times };
}

/** The cards come after a moment of suspense, but at once when they replace others. */
export function showGrandDraw(
  model: GrandLotteryModule,
  uiId: string,
  times: number,
  rewards: readonly RewardRecord[],
): void {
  // A prize may consist of several things.
  if (rewards.length === 0 || rewards.length > MOST_CARDS) {
    RewardListScene.openTips(rewards);
    return;
  }
  const grand = model.getParser(uiId)?.grandLO?.rewards?.item1st;
  const show = () =>
    showCards({
      rewards,
      grand,
      verb: model.againVerb,
      nextPrice: () => grandPrice(model, uiId, times),
      drawAgain: () => model.lottery(uiId, times),
    });
  if (areCardsShown()) show();
  else WishLotteryEffectScene.openUI(show);
}
