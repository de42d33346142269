import { expect, test, vi } from 'vitest';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { UiId } from '#framework/UiId';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import cardFlip from '#sandbox/activities/cardFlip';
import { activityOf } from '#sandbox/features/activity';
import { CARD_FLIP, slips } from '#sandbox/tables/lotteryEvents/activities';
import { game } from '#test/driver/GameDriver';
import { tapAndWait } from '#test/driver/tapAndWait';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { LotterySelectParser } from './LotterySelectParser';

const kept = () => activityOf(game.player, cardFlip, CARD_FLIP).content;
const turned = () => Object.keys(kept().flipMap ?? {}).length;

const prizes = () => ActivityModule.ins.getActivityVoById(CARD_FLIP, LotterySelectParser)?.getLOs(true) ?? [];

async function chooseGrand(): Promise<void> {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.LOTTERY_SELECT);
  for (const step of ['changeBtn', 'GrandChoiceItem#4', 'checkBtn']) await tapAndWait(step);
}

async function countShown(): Promise<number | undefined> {
  await game.untilSeen('RewardListScene/hintTF');
  const count = WindowMgr.getPopUp(RewardListScene)?._data.length;
  await game.closeRewards();
  await game.untilGone('LotterySelectFlipScene');
  return count;
}

test('a card is paid once, the one-key flip finds the grand prize, and the next tier is a fresh board', async () => {
  await chooseGrand();
  game.tap('LotterySelectCardItem#9');
  game.tap('LotterySelectCardItem#9');
  expect([await countShown(), turned()]).toEqual([1, 1]);
  game.tap('一键翻牌');
  expect(await countShown()).toBe(turned() - 1);
  await tapAndWait('下一轮');
  expect([game.text('turnTxt'), game.text('changeTxt'), turned()]).toEqual(['第2轮', '点击选择大奖', 0]);
});

test('a grand prize that is chosen before the answer to another stays chosen', async () => {
  await chooseGrand();
  await tapAndWait('changeBtn', 'GrandChoiceItem#3');
  game.tap('checkBtn');
  game.tap('GrandChoiceItem#2');
  await game.pass(500);
  await tapAndWait('checkBtn');
  expect([game.sees('LotterySelectPrizeDetailWin'), kept().selectGrandId]).toEqual([false, prizes()[1]?.id]);
});

test('a refusal frees the cards, and the one-key flip ends when the player can pay no more', async () => {
  await chooseGrand();
  game.player.take(slips(60));
  await tapAndWait('一键翻牌');
  expect([game.sees('LotterySelectFlipScene'), turned()]).toEqual([false, 0]);
  game.player.give(slips(2));
  game.tap('一键翻牌');
  expect([await countShown(), turned()]).toEqual([2, 2]);
});

test('a reply that comes after the flipping has given up is still shown', async () => {
  await chooseGrand();
  const send = ActivityNetCmd.ins.netLottery;
  const held = vi.spyOn(ActivityNetCmd.ins, 'netLottery').mockReturnValueOnce(true);
  game.tap('一键翻牌');
  await game.pass(11_000);
  expect(game.sees('LotterySelectFlipScene')).toBe(false);
  for (const request of held.mock.calls) send(...request);
  expect(await countShown()).toBe(1);
});

test('a line that breaks while cards are turned frees the board as soon as it is back', async () => {
  await chooseGrand();
  game.tap('一键翻牌');
  await game.pass(350);
  game.player.line?.cut();
  await game.pass(3000);
  expect(game.sees('RewardListScene')).toBe(true);
  await game.closeRewards();
  expect(game.sees('LotterySelectFlipScene')).toBe(false);
});
