import { expect, test } from 'vitest';
import { ActivityModule } from '#features/activity/ActivityModule';
import { OrderModule } from '#features/payment/OrderModule';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import redPackets from '#sandbox/activities/chargeRedPacket';
import itemWish from '#sandbox/activities/itemWish';
import limitStore from '#sandbox/activities/limitStore';
import { activityOf } from '#sandbox/features/activity';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import { GALA_PACKETS, GALA_STORES, GALA_WINE } from '#sandbox/tables/gala/activities';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { pay } from '#test/driver/pay';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { ChargeRedPacketParser } from './packets/ChargeRedPacketParser';
import type { SentPacket } from './packets/records';
import { GalaEnvelopRecordWin } from './packets/view/GalaEnvelopRecordWin';
import { openBanquet } from './wine/ItemWishParser';

test('one key adds wine up to the goal of the day, then asks; what was reached is paid once, and a new day begins', async () => {
  await openAsVeteran(UiId.GALA);
  const { info } = activityOf(game.player, itemWish, GALA_WINE).content;
  game.tap('oneKeyTick/selectBtn');
  expect(game.text('addTF')).toBe('添酒21坛');
  await game.tapWhenSeen('addBtn');
  await game.closeRewards();
  expect([info.accumulateCost, game.text('achNumTF')]).toEqual([30, '今日已添30坛']);

  game.tap('addBtn');
  await game.tapWhenSeen('ConfirmWin/确定');
  await game.closeRewards();
  expect([info.accumulateCost, openBanquet()?.jars]).toEqual([45, 0]);

  game.tap('ownBar/MilestoneMarker#2/prizeCell');
  await game.closeRewards();
  game.tap('sharedRow/drawBtn');
  await game.closeRewards();
  expect([info.personalDrawIds, info.drawIds].map((ids) => ids.length)).toEqual([5, 3]);

  await game.skip(DAY_MS);
  await game.pass(100);
  expect([openBanquet()?.own.value, openBanquet()?.own.due, openBanquet()?.isOneKey]).toEqual([0, [], false]);
});

test('wine that is still being poured when the tab is left has been added, and its rewards are shown', async () => {
  await openAsVeteran(UiId.GALA);
  game.tap('addBtn');
  await game.until(() => !!openBanquet()?.pouring.isPlaying, 'the wine');
  await game.open(UiId.GALA_INFO);
  await game.closeRewards();
  expect(openBanquet()?.own.value).toBe(10);
});

test('what is spent in the first store opens the second, whose free goods can be taken once', async () => {
  await openAsVeteran(UiId.GALA_LIMIT_MALL);
  const { toasts } = recordTips();
  const { content } = activityOf(game.player, limitStore, GALA_STORES);
  game.tap('GalaLimitMallTabItem#2');
  expect(toasts).toEqual(['商店未解锁']);

  game.tap('GalaLimitMallItem#2/okBtn');
  await game.tapWhenSeen('CommonBuyWin/+10');
  game.tap('CommonBuyWin/buyBtn');
  await game.closeRewards();
  expect(content.cost).toEqual({ CURRENCY: { 1: 850 + 11 * 50 } });
  game.tap('GalaLimitMallTabItem#2');
  await game.tapWhenSeen('GalaLimitMallItem#1/okBtn');
  await game.closeRewards();
  expect(game.text('GalaLimitMallItem#1/limitTF')).toBe('限购：1/1');
});

test('vouchers bring a red packet when they pay for something, not when they are bought', async () => {
  await game.login({ stages: ['veteran'] });
  const packets = () => Object.values(activityOf(game.player, redPackets, GALA_PACKETS).content.info.redPackets);
  const before = packets().length;
  const [vouchers, gold] = [11, 1];
  OrderModule.ins.createOrder(vouchers, vouchers);
  await pay();
  await game.pass(2000);
  expect(packets()).toHaveLength(before);
  OrderModule.ins.createOrder(gold, gold);
  await game.tapWhenSeen('ConfirmWin/确定');
  await game.until(() => packets().length === before + 1, 'the packet');
});

test('a red packet is sent once, others draw from it; one of theirs is drawn from once; all end in time', async () => {
  await openAsVeteran(UiId.GALA_ENVELOPE);
  const parser = ActivityModule.ins.getActivityVoById(GALA_PACKETS, ChargeRedPacketParser);
  if (!parser) throw new Error('There are no red packets');
  game.tap('GalaEnvelopItem#1/clickBtn');
  await game.closeRewards();
  await game.tapWhenSeen('GalaEnvelopRecordWin/closeBtn');
  expect(parser.openPackets).toHaveLength(2);

  game.tap('tabBar/我的红包');
  game.tap('GalaEnvelopItem#1/clickBtn');
  await game.closeRewards();
  const sent = () => Object.values(parser.content.records ?? {}).at(-1) as SentPacket;
  await game.until(() => `${sent().playerId}` === `${PlayerModule.ins.id}`, 'the packet');
  // By itself it opens only for a packet that was pushed before the answer.
  GalaEnvelopRecordWin.openUI(UiId.GALA_ENVELOPE, sent().id);
  await game.until(() => game.text('GalaEnvelopRecordWin/totalTF') === '总数2/4', 'those who draw');
  expect(parser.getRecordDrawList(sent())[0]?.player.id).toBe(PlayerModule.ins.id);
  const { world } = game.player;
  const second = world.createPlayer('second.1_3', '后来客', 1001);
  world.welcome(second);
  redPackets.kind.draw?.(activityOf(second, redPackets, GALA_PACKETS), { itemId: sent().id } as never, second);
  await game.untilSeen('GalaEnvelopRecordWin/后来客');
  expect(parser.ownPackets).toEqual([]);

  await game.until(() => parser.openPackets.length === 3, 'a packet in return');
  await game.skip(HOUR_MS);
  await game.pass(2000);
  expect([parser.openPackets, isLit(UiId.GALA_ENVELOPE)]).toEqual([[], false]);
});
