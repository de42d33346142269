import { expect, test } from 'vitest';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { recordTips } from '#test/recordTips';
import { ArenaReg } from './ArenaEntry';

const OTHERS = [UiId.GROUP_FIGHTING, UiId.FIGHTING_PLATFORM, UiId.ABATTOIR, UiId.GROUP_ARENA];

/** A veteran to whom, beside the cross arena, only one ladder is open: for 3 s before its season, and in it. */
async function enterWithPlatform(seasonMs: number): Promise<void> {
  await game.login({ stages: ['veteran'] });
  const start = TimerMgr.time + 3000;
  const end = start + seasonMs;
  for (const uiId of OTHERS)
    ArenaReg.ins.reg(uiId, { isShow: () => false, getEndTime: () => 0, getCardEvent: () => [] });
  ArenaReg.ins.reg(UiId.FIGHTING_PLATFORM, {
    isShow: () => TimerMgr.time < end,
    getEndTime: () => (TimerMgr.time < start ? start : end),
    getCountDownDesc: () => (TimerMgr.time < start ? '开启倒计时：' : '赛季倒计时：'),
    getCardEvent: () => [],
  });
}

test('a card goes on to the next phase; when its row ends the hub closes, and then is passed over', async () => {
  await enterWithPlatform(5000);
  const time = () => game.text('ArenaListItem#3/timeTF');
  await game.open('ARENA_ENTER');
  await game.untilSeen('ArenaListItem#3/timeTF');
  expect([time().slice(0, 6), game.sees('ArenaListItem#4')]).toEqual(['开启倒计时：', false]);
  await game.until(() => time().startsWith('赛季倒计时：'), 'the season');
  await game.untilGone('ArenaListWin');

  await game.open('ARENA_ENTER');
  await game.untilSeen('ArenaScene');
});

test('a card whose season is still to come says so, and the hub stays', async () => {
  await game.login({ stages: ['veteran', 'fightingSoon'] });
  await game.open('ARENA_ENTER');
  await game.untilSeen('ArenaListItem#2/timeTF');
  const tips = recordTips();
  game.tap('ArenaListItem#2');
  expect([tips.toasts, game.sees('ArenaListWin')]).toEqual([['暂未开启'], true]);
});

test('the guide leads through the hub to the first opponent', async () => {
  await enterWithPlatform(DAY_MS);
  const toArena = ['gameplayBtn', 'GameplayListScene/itemThree', 'ArenaListItem#1'];
  await followGuide('ArenaBattleGuide', ...toArena, 'ArenaScene/attackBtn', 'ArenaMirrorItem#1/attackBtn');
  expect(game.sees('ArenaListWin')).toBe(false);
});
