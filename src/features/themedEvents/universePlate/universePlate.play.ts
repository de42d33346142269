import { expect, test } from 'vitest';
import { loadPlate, tellOfGrandPrize } from '#sandbox/activities/turntable';
import { PLATE } from '#sandbox/tables/universePlate/activities';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { upTo } from '#test/upTo';
import { openPlate } from './TurntableParser';

const angleOf = (path: string) => Math.round(game.node(path).angle);

test('the needle stops on the prize, and at its gate the outer ring brings the grand prize, which can be reset', async () => {
  await openAsVeteran('UNIVERSE_PLATE');
  const { toasts } = recordTips();
  loadPlate(game.player, ['inner', 3], ['outer', 1], ['outer', 4]);
  game.tap('resetBtn');
  game.tap('oneCost/drawBtn');
  game.tap('oneCost/drawBtn');
  await game.pass(1500);
  game.tap('preBtn');
  expect(toasts).toEqual(['还没有抽到大奖', '正在抽奖']);
  await game.closeRewards();
  expect([angleOf('pointImg'), openPlate()?.info.totalTimes, game.text('tipsTF')]).toEqual([-2295, 13, '2次']);

  game.tap('oneCost/drawBtn');
  await game.closeRewards();
  expect([angleOf('pointImg'), angleOf('outerBox'), game.text('tipsTF')]).toEqual([-2160, -720, '8次']);
  game.tap('oneCost/drawBtn');
  await game.closeRewards();
  expect(angleOf('outerBox')).toBe(3 * 36 - 1080);

  expect(openPlate()?.info.outerDraws).toHaveLength(3);
  game.tap('resetBtn');
  await game.tapWhenSeen('ConfirmWin/确定');
  await game.until(() => game.sees('suoImg'), 'the full ring');
  expect(openPlate()?.info.outerDraws ?? []).toEqual([]);
});

test('ten draws can be cut short by a tap, by leaving the tab and by the switch', async () => {
  await openAsVeteran('UNIVERSE_PLATE');
  loadPlate(game.player, ...upTo(8).map(() => ['inner', 1] as const), ['outer', 5], ['inner', 3]);
  game.tap('tenCost/drawBtn');
  await game.pass(4000);
  expect(game.sees('RewardListScene')).toBe(false);
  game.tap('hurryBox');
  await game.closeRewards();
  expect([angleOf('pointImg'), angleOf('outerBox')], 'the last prizes').toEqual([-2295, 4 * 36 - 1080]);
  game.tap('tenCost/drawBtn');
  await game.pass(1000);
  game.tap('StorageTabBtn/同庆');
  await game.closeRewards();
  game.tap('StorageTabBtn/宝盘');
  game.tap('skipCheck/selectBtn');
  game.tap('tenCost/drawBtn');
  await game.pass(500);
  expect(game.sees('RewardListScene')).toBe(true);
  await game.closeRewards();
  expect(openPlate()?.info.totalTimes).toBe(42);
  game.tap('tenCost/drawBtn');
  await game.untilSeen('GainWayWin');
});

test('everybody may claim what the grand prizes of all players have earned', async () => {
  await openAsVeteran('UNIVERSE_PLATE_ACH');
  await game.tapWhenSeen('UniversePlateAchItem#1/领取');
  await game.closeRewards();
  expect(isLit('UNIVERSE_PLATE_ACH')).toBe(false);
  for (let times = 0; times < 3; times++) tellOfGrandPrize(game.player, PLATE);
  await game.until(() => isLit('UNIVERSE_PLATE_ACH'), 'the news');
  await game.untilSeen('UniversePlateAchItem#1/领取');
});
