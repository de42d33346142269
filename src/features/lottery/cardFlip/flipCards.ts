import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { App } from '#framework/App';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { GainWayWin } from '#model/gainWay/view/GainWayWin';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { LotterySelectFlipMode } from './LotterySelectFlipMode';
import type { LotterySelectParser } from './LotterySelectParser';
import type { Flipped } from './records';
import { LotterySelectFlipScene } from './view/LotterySelectFlipScene';

/** The pause between one card's reply and the next card's request. */
const STEP_MS = 100;
/** The last card turns and is looked at; the grand prize for longer. */
const LAST_CARD_MS = 600;
const GRAND_MS = 1200;
/** The time until the list of rewards covers the board. */
const COVER_MS = 200;
/** Longer than the wait for a reply and the pause after it. */
const PATIENCE_MS = 15_000;

export function flipOne(parser: LotterySelectParser, index: number): void {
  if (!isReady(parser)) return;
  if (!parser.isCanSelect(index)) App.tips.toast('奖励已经翻开');
  else if (canPay(parser)) void flip(parser, [index], LotterySelectFlipMode.normalFlip);
}

/** Turns cards in random order, until the grand prize turns up, the player can't pay, or `goesOn` says no. */
export function flipAll(parser: LotterySelectParser, goesOn: () => boolean): void {
  if (isReady(parser) && canPay(parser))
    void flip(parser, parser.getLightItems(), LotterySelectFlipMode.oneKeyFlip, goesOn);
}

function isReady(parser: LotterySelectParser): boolean {
  if (parser.flipLock.isLocked) App.tips.toast('翻牌中，请稍后点击');
  else if (!parser.selectGrandId) App.tips.toast('请先选择大奖');
  else return true;
  return false;
}

function canPay(parser: LotterySelectParser): boolean {
  if (!parser.isEnough()) GainWayWin.openUI(parser.activityCost?.parser);
  return parser.isEnough();
}

/** However it ends, what was won is shown and the cards are free again. */
async function flip(
  parser: LotterySelectParser,
  indices: readonly number[],
  mode: LotterySelectFlipMode,
  goesOn = () => true,
): Promise<void> {
  const won: RewardRecord[] = [];
  let lookMs = 0;
  LotterySelectFlipScene.openUI(mode);
  for (const index of indices) {
    if (!parser.isOpen() || !parser.isEnough() || !goesOn()) break;
    parser.flipLock.hold(PATIENCE_MS);
    const reply = await ActivityNetCmd.ins.asyncLottery<Flipped>(parser.activityId, `${index}`);
    lookMs = 0;
    if (!reply) break;
    won.push(...(reply.rewards ?? []).slice(0, 1));
    lookMs = reply.content.big ? GRAND_MS : LAST_CARD_MS;
    if (reply.content.big) break;
    await TimeWaitFor.WaitForMS(STEP_MS);
  }
  await TimeWaitFor.WaitForMS(lookMs);
  RewardListScene.openTipsNow(won);
  parser.flipLock.release();
  await TimeWaitFor.WaitForMS(COVER_MS);
  if (!parser.flipLock.isLocked) LotterySelectFlipScene.closeUI();
}
