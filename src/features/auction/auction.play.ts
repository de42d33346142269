import { expect, test, vi } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { CostSO } from '#model/reward/CostSO';
import { RewardModel } from '#model/reward/RewardModel';
import { AuctionModuleIdx as Idx } from '#net/protocol/AuctionModuleIdx';
import auction, { startAuction } from '#sandbox/features/auction';
import tasks from '#sandbox/features/task';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { AuctionBidHelper } from './AuctionBidHelper';
import { AuctionModule } from './AuctionModule';
import { goodsOf } from './auctionShelves';

const TYPE = 'FAMOUS_BOSS';
const gold = () => new CostSO('0_1_1').parser?.getTotalNum() ?? 0;
const lots = () => AuctionModule.ins.getAuctionSite(TYPE)?.auctionList ?? [];

test('an auction from start to hammer: a bid too early, one outbid and refunded, one that wins', async () => {
  await game.login({ stages: ['veteran'] });
  const owned = gold();
  startAuction(game.player, 10_000);
  await game.untilSeen('AuctionToFaceWin/参与');
  game.tap('参与');
  await game.untilSeen('AuctionShopItem');
  game.tap('AuctionShopItem#1/bidBtn');
  await game.untilSeen('拍卖暂未开始,请耐心等待');

  await game.skip(10_000);
  game.tap('AuctionShopItem#1/bidBtn');
  await game.untilSeen('AuctionShopItem#1/ownBox');
  expect(gold()).toBe(owned - 1320);
  await game.skip(4000);
  await game.untilSeen('AuctionShopItem#1/bidBtn');
  expect(gold()).toBe(owned);

  await game.pass(300);
  game.tap('AuctionShopItem#1/bidBtn');
  await game.untilSeen('AuctionShopItem#1/ownBox');
  await game.skip(30 * 60_000);
  await game.untilGone('AuctionScene');
  expect([gold(), AuctionModule.ins.getOpenDesc(TYPE)]).toEqual([owned - 1560, '未开启']);
  expect(game.player.stateOf(tasks).totals['SPEND_CURRENCY_1'], 'what came back was not spent').toBe(1560);
});

test('an offer of gear leaves the announcement and its ranking free, and comes again', async () => {
  await game.login({ stages: ['veteran', 'gearPending'] });
  await game.untilSeen('EquipWearReplaceScene');
  startAuction(game.player, 10_000);
  await game.tapWhenSeen('AuctionToFaceWin/排行');
  await game.untilSeen('RankingWin');
  await game.pass(500);
  game.tap('RankingWin/closeBtn');
  await game.untilGone('RankingWin');
  game.tap('AuctionToFaceWin/参与');
  await game.untilSeen('AuctionShopItem');
  await game.pass(500);
  game.tap('AuctionScene/closeBtn');
  await game.untilSeen('EquipWearReplaceScene');
});

test('of two quick buy-outs one is paid, and the next shows its higher price', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('FAMOUS_BOSS_AUCTION');
  const owned = gold();
  for (const goods of lots().slice(0, 2)) AuctionBidHelper.ins.sendBuyOutTheAuctionC2S(TYPE, goods);
  await game.closeRewards();
  expect([gold(), game.sees('AuctionShopItem#1/buyOutBtn/4000')]).toEqual([owned - 2000, true]);
});

test('the second of two quick taps on a buy-out does not buy the goods that move up', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('FAMOUS_BOSS_AUCTION');
  const owned = gold();
  // The rewards aren't shown, as if they came by mail, so no window covers the list.
  vi.spyOn(RewardModel.ins, 'writeIn').mockReturnValue();
  game.tap('AuctionShopItem#1/buyOutBtn');
  const button = middleOnScreen(game.node('AuctionShopItem#1/buyOutBtn'));
  await game.until(() => gold() < owned, 'the purchase');
  await game.pass(100);
  game.tapAt(button);
  await game.pass(500);
  expect(gold()).toBe(owned - 2000);
});

test.for([
  ['goes to somebody else', { deal: true }],
  ['gets dearer', { curPrice: { type: 'CURRENCY', code: 1, amount: 5000 } }],
])('goods %s under a finger on their bid button: the player pays nothing unseen', async ([, change]) => {
  await game.login({ stages: ['veteran'] });
  await game.open('FAMOUS_BOSS_AUCTION');
  await game.pass(500);
  const owned = gold();
  const { x, y } = middleOnScreen(game.node('AuctionShopItem#1/bidBtn'));
  const goods = game.player.stateOf(auction).infos[0]?.auctionItemInfos[0];
  TouchInput.ins.start(x, y);
  game.player.push(Idx.MODULE, Idx.PUSH_AUCTION_ITEM, { type: TYPE, goodsInfo: Object.assign(goods ?? {}, change) });
  await game.pass(WAY_MS + 50);
  TouchInput.ins.end(x, y);
  game.tapAt({ x, y });
  await game.pass(WAY_MS + 50);
  expect(gold()).toBe(owned);
});

test('a mark is saved at the tap and puts its goods first; a damaged list is empty', async () => {
  await game.login({ stages: ['veteran'] });
  ClientDataModule.ins.setValue(TYPE, '[16');
  await game.open('FAMOUS_BOSS_AUCTION');
  game.tap('AuctionShopItem#3/attentionBtn');
  expect(ClientDataModule.ins.getValue(TYPE)).toBe('[1604]');
  expect(goodsOf(lots(), 'ITEM').map(({ id }) => id)).toEqual([3, 1, 2, 4, 5, 6, 8, 9, 12, 10]);
});

test('a site known before its start opens by itself, follows its last goods, and goes with fresh login data', async () => {
  await game.login();
  const model = AuctionModule.ins;
  const startTime = game.player.world.now() + 5000;
  const price = { type: 'CURRENCY', code: 1, amount: 1 };
  const goods = { id: 1, curPrice: price, addPrice: 1, endTime: startTime + 60_000, deal: false, sort: 0 };
  model.onInit({
    infos: [{ type: TYPE, curAuctionId: 1, startTime, readyTime: startTime, endTime: startTime + 9000 }],
  });
  expect(model.CheckBtnOpen(TYPE)).toBe(false);
  await game.pass(6500);
  expect(model.getStateTime(TYPE)).toBe(startTime + 9000);
  model.UpdateItemPush({ type: TYPE, goodsInfo: goods });
  await game.pass(10_000);
  expect(model.getStateTime(TYPE)).toBe(goods.endTime);
  model.onInit({ infos: [] });
  expect(model.getAuctionSite(TYPE)).toBeUndefined();
});

test('after a reconnection the open screen bids for the goods of the new site', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('FAMOUS_BOSS_AUCTION');
  const [before] = lots();
  game.player.line?.cut();
  await game.until(() => lots()[0] !== before && game.player.line?.isInGame === true, 'the new site');
  await game.pass(1000);
  game.tap('AuctionShopItem#1/bidBtn');
  await game.untilSeen('AuctionShopItem#1/ownBox');
});

test('the list of settled goods goes on after a reconnection', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('FAMOUS_BOSS_AUCTION');
  const [before] = lots();
  game.tap('AuctionScene/recordBtn');
  await game.untilSeen('AuctionItemBg#3');
  game.player.line?.cut();
  await game.until(() => lots()[0] !== before && game.player.line?.isInGame === true, 'the new site');
  for (const goods of lots().slice(0, 1)) AuctionBidHelper.ins.sendBuyOutTheAuctionC2S(TYPE, goods);
  await game.closeRewards();
  await game.untilSeen('AuctionItemBg#4');
});
