import { expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import { startActivity, stopActivity } from '#sandbox/features/activity';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { RISE_STEADILY } from '#sandbox/tables/smallEvents/activities';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { RiseGiftState, RiseSteadilyParser } from './RiseSteadilyParser';

test('the daily gift stays with the highest step while the lower ones are claimed', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('RISE_STEADILY');
  for (const path of ['stepList/drawBtn', 'freeBox/giftBtn', 'buyBox/giftBtn', 'buyBox/giftBtn']) {
    game.tap(path);
    await game.closeRewards();
  }
  const parser = RiseSteadilyParser.current();
  const { PASSED, GONE, LOCKED } = RiseGiftState;
  expect(parser?.steps.slice(0, 4).map((step) => parser.getFreeGiftState(step))).toEqual([
    PASSED,
    PASSED,
    GONE,
    LOCKED,
  ]);
  expect([game.text('buyBox/limitTF'), game.text('buyBox/giftBtn')]).toEqual(['永久限购：2/2', '已售完']);

  await game.skip(DAY_MS);
  await game.until(() => game.sees('freeBox/领取'), "the next day's gift");

  stopActivity(game.player, RISE_STEADILY);
  await game.until(() => !parser?.isOpen(), 'the end');
  game.tap('freeBox/giftBtn');
  await game.untilSeen('PopMsgUI/活动已结束');

  startActivity(game.player, RISE_STEADILY);
  await game.until(() => game.text('RiseSteadilyWin/stepTF') === '0', 'the next run in the open window');
});

test('a player who taps again before the rewards are there, or drums on them, buys nothing more', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('RISE_STEADILY');
  await game.pass(500);
  const gold = CurrencyMgr.ins.goldAll;
  const { x, y } = middleOnScreen(game.node('buyBox/giftBtn'));
  game.tapAt({ x, y });
  TouchInput.ins.start(x, y);
  await game.untilSeen('RewardListScene');
  TouchInput.ins.end(x, y);
  for (let tap = 0; tap < 3; tap++) {
    await game.pass(80);
    game.tapAt({ x, y });
  }
  await game.closeRewards();
  expect([gold - CurrencyMgr.ins.goldAll, game.text('buyBox/limitTF')]).toEqual([360, '永久限购：1/2']);
});

test('a player who goes on tapping while the line is broken has bought once when it is back', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('RISE_STEADILY');
  await game.pass(500);
  const { x, y } = middleOnScreen(game.node('buyBox/giftBtn'));
  const { loginCount } = ModuleMgr.ins;
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.COMMAND_BUY_GOODS, at: 'reply' });
  const tapOn = async () => {
    game.tapAt({ x, y });
    await game.pass(150);
  };
  while (ModuleMgr.ins.loginCount === loginCount) await tapOn();
  for (let taps = 0; taps < 5; taps++) await tapOn();
  await game.pass(500);
  expect(game.text('buyBox/limitTF')).toBe('永久限购：1/2');
});
