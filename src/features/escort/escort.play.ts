import { expect, test, vi } from 'vitest';
import type { PackedReport } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '#framework/core/durations';
import { MainUIMgr } from '#framework/MainUIMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { EscortModule } from './EscortModule';
import type { SilverCart } from './records';
import { EscortWaylayWin } from './view/EscortWaylayWin';

const model = () => EscortModule.ins;

async function sendCart(): Promise<void> {
  await tapAndWait('EscortScene/前往护送', 'ConfirmWin/确定');
  await game.tapWhenSeen('EscortChooseWin/开始护送');
  await game.untilSeen('EscortScene/护送中');
}

test('a cart is made better, sent, robbed on its way, and its load claimed; the robber pays for it', async () => {
  await openAsVeteran(UiId.ESCORT);
  expect(isLit(UiId.ESCORT)).toBe(true);
  await tapAndWait('EscortScene/前往护送', 'ConfirmWin/确定', 'EscortChooseWin/oneKeyBtn');
  await game.until(() => model().cartVo?.quality === 5, 'the best cart');
  game.tap('EscortChooseWin/开始护送');
  await game.untilSeen('EscortScene/护送中');
  await game.pass(50);
  expect([game.text('EscortScene/escortTF'), isLit(UiId.ESCORT)]).toEqual(['护送次数 2/3', false]);
  const load = model().playerInfo?.rewards?.[0]?.amount ?? 0;

  await tapAndWait('EscortScene/recordBtn', 'EscortRecordWin/closeBtn');
  await game.skip(3 * MINUTE_MS);
  await game.until(() => model().notReadRecordNum === 1, 'the robber');
  expect(game.sees('EscortScene/recordRedImg')).toBe(true);
  expect(model().playerInfo?.rewards?.[0]?.amount).toBe(load * 0.7);
  await tapAndWait('EscortScene/护送中', 'EscortRewardWin/closeBtn');
  expect(model().playerInfo?.robPlayerBaseVos?.map(({ robSuccess }) => robSuccess)).toEqual([true]);

  await tapAndWait('EscortScene/recordBtn', 'EscortRecordItem/复仇');
  game.tap('EscortWaylayWin/复仇');
  await game.tapWhenSeen('BattleVictoryScene/timeTF');
  await game.until(() => !BattleRoomMgr.ins.isFighting, 'the end of the battle');
  expect([model().escortRecordList.length, model().notReadRecordNum, model().robTimes]).toEqual([2, 0, 4]);
  await tapAndWait('EscortRecordWin/closeBtn');

  await game.skip(5 * MINUTE_MS);
  await game.untilSeen('EscortScene/领取镖银');
  expect(isLit(UiId.ESCORT)).toBe(true);
  await tapAndWait('EscortScene/领取镖银', 'EscortRewardWin/领取镖银');
  await game.closeRewards();
  await game.untilSeen('EscortScene/前往护送');
});

test('an open map has carts to rob and fresh news after an hour and a day, too', async () => {
  await openAsVeteran(UiId.ESCORT);
  game.frameMs = 5000;
  for (const wait of [0, DAY_MS]) {
    await game.skip(wait);
    await game.pass(HOUR_MS);
    expect(model().escortList.length).toBeGreaterThan(1);
    expect(model().worldRecordsList[0]?.time).toBeGreaterThan(game.player.world.now() - HOUR_MS);
  }
});

test('the clouds part at once for a player who is led to the open map again', async () => {
  await openAsVeteran(UiId.ESCORT);
  const part = vi.spyOn(App.tips, 'mapClose');
  MainUIMgr.ins.openFun(UiId.ESCORT);
  await game.pass(500);
  expect(part).toHaveBeenCalled();
});

test('carts go on while the device sleeps', async () => {
  await openAsVeteran(UiId.ESCORT);
  await sendCart();
  await game.sleep(2 * MINUTE_MS);
  await game.pass(1100);
  const places = () => {
    const { parent: own } = game.node('EscortCartItem/markImg');
    return [game.node('wayView/cartImg').x, own?.x ?? NaN, own?.y ?? NaN];
  };
  const seen = places();
  await tapAndWait('EscortScene/closeBtn');
  await game.open(UiId.ESCORT);
  await game.untilSeen('EscortCartItem/markImg');
  for (const [index, place] of places().entries()) expect(Math.abs(place - (seen[index] ?? NaN))).toBeLessThan(20);
});

test('when the double hours end, the open map announces those of the next evening', async () => {
  await game.login({ stages: ['veteran'] });
  await game.untilAnswered();
  await game.skip(model().doubleEndTime - game.player.world.now() - HOUR_MS);
  await game.open(UiId.ESCORT);
  expect(game.text('EscortScene/stateTF')).toContain('进行中');
  await game.skip(HOUR_MS + MINUTE_MS);
  await game.pass(500);
  expect([game.sees('EscortScene/doubleTimeDiImg'), game.text('EscortScene/stateTF')]).toEqual([
    true,
    expect.stringContaining('未开始'),
  ]);
  // Other carts go on setting out.
  expect(game.sees('EscortScene/EscortCartItem')).toBe(true);
});

test('two quick taps pay for one refresh, which brings a better cart: the next may cost more', async () => {
  await openAsVeteran(UiId.ESCORT);
  await tapAndWait('EscortScene/前往护送', 'ConfirmWin/确定');
  await game.until(() => !!model().cartVo, 'the cart');
  const quality = model().cartVo?.quality ?? 0;
  const money = () => [0, 1].map((code) => CurrencyMgr.ins.deduceNumByCode(code)).join();
  const before = money();
  game.tap('EscortChooseWin/refreshBtn');
  await game.until(() => money() !== before, 'the price');
  const left = money();
  game.tap('EscortChooseWin/refreshBtn');
  await game.pass(1000);
  expect(money()).toBe(left);
  expect(model().cartVo?.quality).toBeGreaterThan(quality);
});

test('a cart that is paid to arrive at once leaves the map, and the next one begins its own way', async () => {
  await openAsVeteran(UiId.ESCORT);
  await sendCart();
  expect(game.text('finishBtn/speedCostTF')).toBe('50元宝');
  await tapAndWait('EscortScene/finishBtn');
  await game.closeRewards();
  expect(model().playerInfo).toBeUndefined();
  await sendCart();
  expect(model().playerInfo?.createTime).toBeGreaterThan(TimerMgr.time - 10_000);
});

test('a player who beats another one’s guards gets a share of the load, and that cart is gone', async () => {
  await openAsVeteran(UiId.ESCORT);
  // The latest cart will be on the road for longest.
  const cart = model().escortList.at(-1) as SilverCart;
  expect(model().escortList.length).toBeGreaterThan(4);
  const node = game.node('EscortCartItem');
  const from = [node.x, node.y];
  await game.pass(2000);
  expect([node.x, node.y]).not.toEqual(from);
  const { id } = cart.playerBaseVo;
  const enter = vi.spyOn(BattleRoomMgr.ins, 'enter').mockReturnValue(null);
  model().battle({ robTimes: 5, battleReport: { battleResult: 'DEFEND' } as PackedReport }, id);
  enter.mockRestore();
  expect(model().isCanWaylay(id), 'a lost battle leaves the cart').toBe(true);
  EscortWaylayWin.openUI(cart);
  await game.untilSeen('EscortWaylayWin/RewardCell');
  // The cart carries two things, and the robber's share of one of them comes to nothing.
  expect([cart.rewards?.length, game.sees('EscortWaylayWin/RewardCell#2')]).toEqual([2, false]);
  await game.tapWhenSeen('EscortWaylayWin/拦截');
  await game.untilSeen('BattleVictoryScene');
  expect([model().isCanWaylay(id), model().robTimes]).toEqual([false, 4]);
  await game.tapWhenSeen('BattleVictoryScene/timeTF');
  await game.untilGone('BattleVictoryScene');
  EscortWaylayWin.openUI(cart);
  const timesLeft = () => game.sees('EscortWaylayWin') && game.text('EscortWaylayWin/timesTF');
  await game.until(() => timesLeft() === '今日剩余次数 4/5', 'the attempts left');
  await game.skip(DAY_MS);
  await game.until(() => timesLeft() === '今日剩余次数 5/5', 'the new attempts');
});

test('without an escort left nothing is sent', async () => {
  await openAsVeteran(UiId.ESCORT, 'noEscorts');
  const tips = recordTips();
  game.tap('EscortScene/前往护送');
  expect(tips.toasts).toEqual(['当前已无护送次数']);
});

test('the hand leads through the drawer to the map', async () => {
  await game.login({ stages: ['veteran'] });
  await followGuide('EscortGuide', 'leftMenuView/pickBtn', 'ESCORT');
  await game.untilSeen('EscortScene');
});
