import { expect, onTestFinished, test, vi } from 'vitest';
import { Host } from '#engine/host/Host';
import { pageGlobals } from '#engine/host/HostPage';
import { OrderModule } from '#features/payment/OrderModule';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { SdkFacade } from '#login/channel/SdkFacade';
import { FRIEND_ARRIVES_MS } from '#sandbox/features/invitation';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { game } from '#test/driver/GameDriver';
import { isLit } from '#test/isLit';
import { FissionMgr } from './FissionMgr';
import { FissionNetCmd } from './FissionNetCmd';
import { Subscribe } from './Subscribe';

const login = () => game.login({ stages: ['veteran'], channel: 'mini' });

test('a share earns its rewards and brings a friend; a failed one earns nothing', async () => {
  await login();
  expect(isLit(UiId.FISSION_INVITE)).toBe(true);
  await game.open(UiId.FISSION_INVITE);
  vi.spyOn(SdkFacade, 'share').mockImplementationOnce((caller, onEnd) => onEnd?.call(caller, -1));
  game.tap('firstView/分享');
  await game.pass(200);
  game.tap('firstView/分享');
  await game.untilSeen('shareBtn/领取');
  // Both rewards are earned, and nothing is left to pay for.
  const toast = vi.spyOn(App.tips, 'toast');
  game.tap('oneKeyBtn');
  expect(toast).toHaveBeenCalledWith('已经完成');
  for (const button of ['shareBtn', 'firstView/inviteBtn']) {
    game.tap(button);
    await game.closeRewards();
  }

  game.tap('每日邀请');
  game.frames(2);
  game.tap('MilestoneMarker#1/prizeCell');
  await game.closeRewards();
  expect(FissionMgr.ins.info).toMatchObject({ dailyInviteTimes: 1, drewDailyInviteReward: [1] });
  await game.skip(FRIEND_ARRIVES_MS + DAY_MS);
  expect(FissionMgr.ins.info).toMatchObject({ dailyInviteTimes: 0, drewDailyInviteReward: [], drawFirstShare: true });
  expect(FissionMgr.ins.info.invitees).toHaveLength(4);
});

test('the earlier of two orders completes the first invitation; an order for something else does not', async () => {
  await login();
  await game.open(UiId.FISSION_INVITE);
  for (let order = 0; order < 2; order++) {
    game.tap('oneKeyBtn');
    await game.pass(2100);
    game.tap('TestPayWin/closeBtn');
  }
  OrderModule.ins.createOrder(1, 1);
  await game.pass(200);
  for (const serial of [1, 3]) OrderModule.ins.debugPay({ serial, money: 600 });
  await game.pass(200);
  expect(FissionMgr.ins.info.chargeFinishInviteTimes).toBe(1);
});

test("the hosts' gifts: a subscription, the favourite and the sidebar", async () => {
  await login();
  await game.untilSeen('SidebarGiftBtn');
  Host.onMiniGame = true;
  expect(Subscribe.isGiftOffered()).toBe(true);
  await game.open(UiId.SUBSCRIBE_GIFT);
  game.tap('SubscribeGiftWin/订阅');
  await game.tapWhenSeen('SubscribeGiftWin/领取');
  await game.closeRewards();
  expect(Subscribe.isGiftOffered()).toBe(false);
  game.tap('SubscribeGiftWin/closeBtn');
  await game.pass(300);

  await game.open(UiId.ENSHRINE);
  SdkFacade.favorite();
  expect(isLit(UiId.ENSHRINE)).toBe(true);
  game.tap('CollectRewardWin/领取');
  await game.closeRewards();
  expect([game.sees('CollectRewardWin'), isLit(UiId.ENSHRINE)]).toEqual([false, false]);

  game.tap('SidebarGiftBtn');
  await game.pass(1100);
  game.tap('SidebarGiftBtn');
  await game.pass(300);
  expect(game.sees('SidebarRewardWin')).toBe(false);
  game.tap('SidebarGiftBtn');
  await game.tapWhenSeen('SidebarRewardWin/去侧边栏');
  await game.tapWhenSeen('SidebarRewardWin/领取');
  await game.closeRewards();
  expect([game.sees('SidebarRewardWin/已领取'), game.sees('SidebarGiftBtn')]).toEqual([true, false]);
});

test('the inviter is named once, also over a reconnection', async () => {
  pageGlobals.inviteCode = 'JH000042';
  onTestFinished(() => void delete pageGlobals.inviteCode);
  const write = vi.spyOn(FissionNetCmd.prototype, 'writeInviteCode');
  await login();
  const { info } = FissionMgr.ins;
  game.player.line?.cut();
  await game.until(() => FissionMgr.ins.info !== info, 'the new login');
  await game.pass(200);
  expect(write.mock.calls).toEqual([['JH000042']]);
});
