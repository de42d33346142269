import { expect, test } from 'vitest';
import { CorpsNetCmd } from '#features/guild/CorpsNetCmd';
import { UiId } from '#framework/UiId';
import { GuardModuleIdx as Idx } from '#net/protocol/GuardModuleIdx';
import { roadOf } from '#sandbox/convoy/ConvoyRoad';
import mail from '#sandbox/features/mail';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import { ownGuild } from '#sandbox/guild/ownGuild';
import { GuardConfigValueLO } from '#tables/convoy/GuardConfigValueLO';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { GuardModule } from './GuardModule';
import { GuardNetCmd } from './GuardNetCmd';
import { reqRobConvoy, reqStartConvoy } from './orders';
import { GuardEnterScene } from './road/GuardEnterScene';
import { GuardStartConvoyWin } from './road/GuardStartConvoyWin';

const model = () => GuardModule.ins;

test('one tap claims all achievements of a tab', async () => {
  await openAsVeteran(UiId.GUARD);
  await tapAndWait('GuardMainView/activateBtn', 'GuardAchieveWin/领取');
  await game.closeRewards();
  expect(model().playerAchievements.due).toEqual([]);
  expect(model().info?.playerAchieveIds).toEqual([1, 3, 5]);
});

test('the road: the guild sends one cart at a time; another cart is beaten down to its floor, and none outlives its arrival', async () => {
  await openAsVeteran(UiId.GUARD);
  const tips = recordTips();
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.GET_MODULE_INFO, at: 'refusal' });
  reqStartConvoy();
  await game.pass(6000);
  // A refused request doesn't start the convoy long after the tap.
  expect(model().ownCart).toBeUndefined();
  const { times = 0 } = model().info?.corpsInfo ?? {};
  reqStartConvoy();
  await game.until(() => !!model().ownCart, 'the cart of the guild');
  reqStartConvoy();
  await game.pass(300);
  expect([tips.toasts.at(-1), model().info?.corpsInfo.times]).toEqual(['同时只能押运一趟镖', times + 1]);

  GuardNetCmd.ins.getAllGuardInfo();
  await game.until(() => model().carts.all.length > 5, 'the carts of the others');
  const prey = model().carts.all.find(({ info }) => info.monsterSize + info.playerGuardSize === 0);
  const hp = prey?.info.curHp ?? 0;
  reqRobConvoy(prey?.id ?? 0);
  await game.untilSeen('FigureResultWin');
  expect([prey?.info.curHp, model().info?.score]).toEqual([hp * 0.88, 255]);

  await game.skip(2 * HOUR_MS);
  await game.pass(1000);
  const { all } = model().carts;
  // Other carts have set out meanwhile.
  expect([all.length > 0, all.some(({ id }) => id === prey?.id), model().ownCart]).toEqual([true, false, undefined]);
});

test('a road that is still open after a night has the carts of the new day', async () => {
  await openAsVeteran(UiId.GUARD);
  GuardEnterScene.openUI();
  await game.until(() => model().carts.all.length > 1, 'the carts');
  await game.sleep(DAY_MS);
  await game.pass(3000);
  expect([game.sees('GuardEnterScene'), model().carts.all.length > 1]).toEqual([true, true]);
});

test('when the guild has sent all its convoys, nobody pays for a better cart', async () => {
  await openAsVeteran(UiId.GUARD);
  const convoys = roadOf(game.player.world).of(ownGuild(game.player));
  convoys.times = GuardConfigValueLO.GUARD_MAX_TIMES ?? 0;
  GuardNetCmd.ins.getGuardModuleInfo();
  await game.until(() => model().residueGuardTimes === 0, 'the count');
  GuardStartConvoyWin.openUI();
  const { toasts } = recordTips();
  game.tap('GuardStartConvoyWin/refreshBtn');
  GuardNetCmd.ins.refresh();
  await game.until(() => toasts.length > 1, 'the refusal by the server');
  expect(toasts).toEqual(['已无押运次数', expect.stringContaining('已无押运次数')]);
});

test('a gift for gold is bought after a question, and an insurance only while it raises anything', async () => {
  await openAsVeteran(UiId.GUARD_COMMON_GIFT, 'convoyEscort');
  const gold = () => game.player.wallet.currencyMap['GOLD'] ?? 0;
  const before = gold();
  await tapAndWait('GuardGiftWin/GiftRow#3/buyBtn');
  expect([before - gold(), game.sees('ConfirmWin')]).toEqual([0, true]);
  await tapAndWait('ConfirmWin/确定');
  await game.closeRewards();
  expect(before - gold()).toBe(90);

  GuardNetCmd.ins.getGuardModuleInfo();
  await game.until(() => !!model().ownCart, 'the cart');
  const cart = model().ownCart;
  const { toasts } = recordTips();
  for (let count = 0; count < 20 && toasts.length === 0; count++) {
    const [share, paid] = [cart?.minHpPer ?? 0, gold()];
    GuardNetCmd.ins.buyInsurance(3, cart?.id ?? 0);
    await game.pass(600);
    expect((cart?.minHpPer ?? 0) > share).toBe(gold() < paid);
  }
  expect(toasts).toEqual([expect.stringContaining('保险已达上限')]);
  expect(cart?.isFullyInsured).toBe(true);
});

test('the end of the gifts closes their window, and is told once', async () => {
  await openAsVeteran(UiId.GUARD_COMMON_GIFT);
  const { toasts } = recordTips();
  for (let days = 0; days < 14; days++) await game.skip(DAY_MS);
  await game.untilGone('GuardGiftWin');
  expect(toasts).toEqual(['活动已结束']);
});

test('a player who leaves the guild loses its convoys', async () => {
  await openAsVeteran(UiId.GUARD, 'guildMember');
  await game.until(() => !!model().info, 'the convoys');
  CorpsNetCmd.ins.exitCorps(() => {});
  await game.untilSeen('GuardMainView/加入帮派后才可参与活动');
  expect([model().info, model().goodsRecords]).toEqual([undefined, []]);
});

test('the end of a season leaves nothing of it', async () => {
  await openAsVeteran(UiId.GUARD, 'convoyTruce');
  await game.until(() => !!model().info, 'the convoys');
  await game.skip(DAY_MS / 2);
  await game.pass(1000);
  expect([model().season.phase, model().info]).toEqual(['closed', undefined]);
});

test('what was not claimed in a season comes by mail', async () => {
  await openAsVeteran(UiId.GUARD);
  await game.until(() => model().drawableGoods.length > 0, 'unclaimed goods');
  await game.skip(model().season.endTime - game.player.world.now() + 1000);
  expect(game.player.stateOf(mail).receives.map(({ title }) => title)).toContain('押镖酬劳');
});

test.each([
  ['convoySignUp', '报名中'],
  ['convoyTruce', '结算'],
])('%s', async (stage, words) => {
  await openAsVeteran(UiId.GUARD, stage);
  await game.untilSeen(`GuardMainView/${words}`);
});
