import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import tasks from '#sandbox/features/task';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { recordTips } from '#test/recordTips';
import { TreasureBoxModule } from './TreasureBoxModule';

const boxes = (id: number) => TreasureBoxModule.ins.getBoxAmount(id);

test('from the menu to the rewards: the show plays for the chosen kind, and its score pays for a box', async () => {
  await game.login({ stages: ['veteran'] });
  game.tap('moreMenuView/更多');
  await game.tapWhenSeen('moreMenuView/宝匣');
  await game.untilSeen('TreasureBoxScene/开启50个');
  const silver = boxes(3);
  game.tap('TreasureBoxItem#3');
  game.tap(`TreasureBoxScene/开启${silver}个`);
  await game.pass(500);

  const tips = recordTips();
  game.tap('TreasureBoxItem#1');
  expect(tips.toasts).toEqual(['请等待行侠结束']);
  await game.closeRewards();
  await game.untilSeen('TreasureBoxScene/暂无宝箱');
  expect([boxes(3), game.text('TreasureBoxScene/costTF')]).toEqual([0, '280/150']);
  expect(game.player.stateOf(tasks).totals['TREASURE_BOX']).toBe(silver);

  game.tap('TreasureBoxScene/chestCell');
  await game.untilSeen('TreasureBoxScene/开启1个');
  expect([boxes(3), game.text('TreasureBoxScene/costTF')]).toEqual([1, '130/300']);
  game.tap('TreasureBoxScene/chestCell');
  expect(tips.toasts.at(-1)).toBe('积分不足');
});

test('a player who leaves during the show sees the rewards at once, and only once', async () => {
  await openAsVeteran(UiId.TREASURE_BOX);
  game.tap('TreasureBoxScene/openBtn');
  await game.pass(1000);
  game.tap('TreasureBoxScene/closeBtn');
  await game.closeRewards();
  await game.pass(5000);
  expect(game.sees('RewardListScene')).toBe(false);

  await game.open(UiId.TREASURE_BOX);
  game.tap('TreasureBoxScene/openBtn');
  await game.closeRewards();
});

test('much score brings all its boxes after a question', async () => {
  await openAsVeteran(UiId.TREASURE_BOX, 'boxScore');
  const before = [1, 2, 3, 4, 5].map(boxes);
  game.tap('TreasureBoxScene/chestCell');
  await game.tapWhenSeen('NoRemindConfirmWin/确定');
  await game.until(() => TreasureBoxModule.ins.boxScore < 100, 'the exchange');
  expect([1, 2, 3, 4, 5].map((id, index) => boxes(id) - (before[index] ?? 0))).toEqual([2, 2, 2, 2, 2]);
});

test('the hand leads through the menu to the open button', async () => {
  await game.login({ stages: ['veteran'] });
  await followGuide(
    'TreasureBoxGuide',
    'moreMenuView/switchBtn',
    'moreMenuView/TREASURE_BOX',
    'TreasureBoxScene/openBtn',
  );
  await game.closeRewards();
});

test('the treasury adds to what boxes hold, and the help leads to it', async () => {
  await openAsVeteran(UiId.TREASURE_BOX, 'treasury');
  game.tap('TreasureBoxScene/加成');
  await game.untilSeen('TreasureBoxHelpWin');
  expect(game.markup('TreasureBoxHelpWin/descHtml')?.match(/额外\+\d+%/g)).toEqual(['额外+5%', '额外+5%', '额外+10%']);
  game.tap('TreasureBoxHelpWin/前往');
  await game.untilSeen('InstallationMainScene');
  expect(game.sees('TreasureBoxScene')).toBe(false);
});
