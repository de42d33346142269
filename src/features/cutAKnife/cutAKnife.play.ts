import { expect, test } from 'vitest';
import { RichText } from '#engine/text/RichText';
import { ClientChannelType } from '#features/chat/ClientChannelType';
import { TimerMgr } from '#framework/time/TimerMgr';
import { stopActivity } from '#sandbox/features/activity';
import { postCastCard } from '#sandbox/features/bargainHelp';
import { BARGAIN } from '#sandbox/tables/smallEvents/activities';
import { game } from '#test/driver/GameDriver';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { CutAKnifeModule } from './CutAKnifeModule';
import { CutAKnifeNetCmd } from './CutAKnifeNetCmd';

test('a shared card brings helpers, the latest first, and the gift is bought at their price', async () => {
  await game.login({ stages: ['veteran'] });
  // Before the window was ever open.
  CutAKnifeNetCmd.ins.sendChat(BARGAIN, ClientChannelType.WORLD);
  await game.pass(4000);
  await game.open('CUT_AKNIFE');
  expect([game.text('nowRoundPlate/numTF'), game.text('priceView/label'), game.text('curCutTF')]).toEqual([
    '6',
    '1310',
    '6.6折',
  ]);
  expect(game.text('CutAKnifeNewRecordItem#1/countTF')).toBe('168');

  game.tap('shareBtn');
  await game.tapWhenSeen('世界频道');
  await game.untilSeen('PopMsgUI');
  expect(CutAKnifeModule.ins.netxTime - TimerMgr.time).toBeLessThan(57_000);
  TipsMgr.ins.removeStackOnce();

  await game.pass(12_000);
  game.tap('purchaseBtn');
  await game.untilSeen('确定花费元宝1116购买礼包吗？');
  game.tap('ConfirmWin/sureBtn');
  await game.closeRewards();
  expect(game.sees('finishedTF')).toBe(true);

  game.tap('shareBtn');
  await game.untilSeen('世界频道');
  stopActivity(game.player, BARGAIN);
  await game.untilGone('CutAKnifeWin');
  game.tap('世界频道');
  await game.untilSeen('活动已结束');
});

test("an expired card doesn't block its owner's next, whose cut ends in one result", async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('CHAT');
  const lastCard = () => (game.sees('CutAKnifeCardView#3') ? 'CutAKnifeCardView#3' : 'CutAKnifeCardView#2');
  const plea = () => game.node(`${lastCard()}/descHtml`).getComponent(RichText)?.text;
  postCastCard(game.player, 30, 'expired');
  await game.pass(1000);
  game.tap(lastCard());
  await game.pass(500);
  expect(plea()).not.toContain('助力');

  postCastCard(game.player, 30);
  // Right after the login nothing is told of the fight power.
  await game.pass(3500);
  expect(plea()).toContain('[点击助力]');
  game.tap(lastCard());
  await game.untilSeen('helpBtn');
  game.tap('砍一刀');
  // What the title adds to the fight power is told with the title.
  await game.until(() => {
    expect([game.sees('CutAknifeHelprScene'), game.sees('FightChangeScene')]).not.toEqual([true, true]);
    return game.sees('少侠好刀法！ 砍掉了188元宝');
  }, 'the result');
  await game.untilSeen('FightChangeScene');
  expect([game.text('cutResultTF'), game.text('stageTF'), game.sees('titleBox')]).toEqual([
    '累计已砍382元宝',
    '8折',
    true,
  ]);
  game.tap('CutAKnifeResultView/closeBtn');
  await game.pass(1000);
  expect(game.sees('CutAKnifeResultView')).toBe(false);
  expect(plea()).toContain('[已助力]');
  game.tap(lastCard());
  await game.untilSeen('玩家已帮砍');
});
