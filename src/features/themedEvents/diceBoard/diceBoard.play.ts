import { expect, test } from 'vitest';
import { ActivityModule } from '#features/activity/ActivityModule';
import { BagModule } from '#model/bag/BagModule';
import { startActivity } from '#sandbox/features/activity';
import { loadDice } from '#sandbox/features/richMan';
import { DICE, DICE_BOARD } from '#sandbox/tables/diceBoard/activities';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { pay } from '#test/driver/pay';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { NXImage } from '#ui/widgets/NXImage';
import { openBoard } from './RichManModule';

const steps = () => game.text('stepPlate/numTF');

test('a die is thrown once for two taps, sent on by a cell, and its steps are counted one by one', async () => {
  await openAsVeteran('RICH_MAN_BOX');
  // From cell 20 to 31, which sends the figure on by 4.
  loadDice(game.player, 6, 5);
  game.tap('throwBtn');
  game.tap('throwBtn');
  await game.closeRewards();
  expect([steps(), openBoard()?.richVo?.useFreeNum]).toEqual(['118', 1]);
  game.tap('throwBtn');
  await game.pass(5500);
  expect(Number(steps())).toBeLessThan(127);
  await game.closeRewards();
  expect(steps()).toBe('127');

  loadDice(game.player, 3);
  game.tap('throwBtn');
  await game.pass(1000);
  expect(game.sees('throwBtn/diceImg')).toBe(false);
  game.tap('hurryBox');
  await game.closeRewards();
  expect(game.node('throwBtn/diceImg').getComponent(NXImage)?.skin).toBe('img_crlb_tzh03');
});

test('ten dice pass the start, a tap skips the rest of their way, and leaving the tab ends a throw', async () => {
  await openAsVeteran('RICH_MAN_BOX');
  game.tap('tenClickBox/selectBtn');
  game.tap('throwBtn');
  await game.pass(4000);
  expect(game.sees('RewardListScene')).toBe(false);
  game.tap('hurryBox');
  await game.closeRewards();
  expect(steps()).toBe(`${openBoard()?.round}`);

  game.tap('throwBtn');
  await game.pass(3000);
  game.tap('StorageTabBtn/周游');
  await game.closeRewards();
  expect(openBoard()?.throwing.isPlaying).toBe(false);

  game.tap('StorageTabBtn/云游');
  game.tap('fiftyClickBox/selectBtn');
  game.tap('throwBtn');
  await game.closeRewards();
  game.tap('throwBtn');
  await game.untilSeen('GainWayWin');
});

test('one tap opens all boxes that were reached, and laps earn a reward and a gift for gold or money', async () => {
  await openAsVeteran('RICH_MAN_BOX');
  await game.tapWhenSeen('boxBar/MilestoneMarker#3/prizeCell');
  await game.closeRewards();
  expect(openBoard()?.boxes.due).toEqual([]);

  game.tap('StorageTabBtn/周游');
  await game.untilSeen('RichManDareItem');
  const before = BagModule.ins.getItemNumByBaseID(DICE);
  game.tap('RichManDareItem#1/giftBtn');
  await game.closeRewards();
  expect(BagModule.ins.getItemNumByBaseID(DICE)).toBe(before + 10);
  game.tap('RichManDareItem#2/giftBtn');
  await pay();
  await game.closeRewards();
  expect(game.text('RichManDareItem#2/limitTF')).toBe('限购：1/1');
  game.tap('RichManDareItem#1/freeRew');
  await game.closeRewards();
  game.tap('RichManDareItem#2/freeRew');
  await game.closeRewards();
  expect(isLit('RICH_MAN_DARE')).toBe(false);
});

test('a throw whose event ends before the reply is shown all the same', async () => {
  await openAsVeteran('RICH_MAN_BOX');
  game.tap('throwBtn');
  ActivityModule.ins.removeActivity(openBoard());
  await game.closeRewards();
  expect(openBoard()).toBeUndefined();
});

test('who has the board open when its event ends is told so, once', async () => {
  await game.login({ stages: ['veteran'] });
  startActivity(game.player, DICE_BOARD, { days: 1 });
  await game.pass(500);
  await game.open('RICH_MAN_BOX');
  await game.untilSeen('throwBtn');
  const { alerts } = recordTips();
  await game.skip((openBoard()?.reminTime ?? 0) - 500);
  await game.pass(2500);
  expect(alerts).toEqual(['活动已结束']);
});
