import { expect, test } from 'vitest';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import { FESTIVAL_CAT, NORMAL_CAT } from '#sandbox/tables/smallEvents/activities';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { FortuneCatParser } from './FortuneCatParser';
import { WealthGodWin } from './view/WealthGodWin';

const catOf = (id: number) => ActivityModule.ins.getActivityVoById(id, FortuneCatParser);

test('a choice lasts until a refresh or a draw, and the window waits with the cat for its second gift', async () => {
  await game.login({ stages: ['veteran'] });
  WealthGodWin.openUI(catOf(NORMAL_CAT));
  await game.untilSeen('WealthGodRewardItem');
  game.tap('WealthGodRewardItem#1');
  expect(catOf(FESTIVAL_CAT)?.selectBaseId).toBeUndefined();
  game.tap('adBtn');
  await game.untilSeen('刷新成功');
  await game.pass(100);
  expect(game.text('adTF')).toBe('(2/3)');
  game.tap('WealthGodWin/drawBtn');
  await game.untilSeen('请先选择奖励');

  game.tap('WealthGodRewardItem#2');
  game.tap('WealthGodWin/drawBtn');
  await game.closeRewards();
  game.tap('WealthGodWin/closeBtn');
  await game.untilSeen('请等待下一波福利的到来');
  expect(game.sees('waitBox')).toBe(true);

  await game.untilSeen('WealthGodRewardItem');
  expect(game.sees('WealthGodRewardItem/selectImg')).toBe(false);
  game.tap('WealthGodRewardItem#1');
  game.tap('WealthGodWin/drawBtn');
  await game.closeRewards();
  expect(game.text('waitTimeTF')).toMatch(/^03:59/);
  game.tap('WealthGodWin/closeBtn');
  await game.untilGone('WealthGodWin');
});

test('quick taps on the refresh do away with no new offer that nobody has seen', async () => {
  await game.login({ stages: ['veteran'] });
  WealthGodWin.openUI(catOf(NORMAL_CAT));
  await game.untilSeen('WealthGodRewardItem');
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.COMMAND_OPERATE, at: 'late' });
  game.tap('WealthGodWin/adBtn');
  const refresh = middleOnScreen(game.node('WealthGodWin/adBtn'));
  await game.until(() => catOf(NORMAL_CAT)?.adFreshTimes === 1, 'the new offer');
  for (let taps = 0; taps < 3; taps++) {
    await game.pass(200);
    game.tapAt(refresh);
  }
  await game.pass(3000);
  expect(catOf(NORMAL_CAT)?.adFreshTimes).toBe(1);
});
