import { expect, test } from 'vitest';
import { stopActivity } from '#sandbox/features/activity';
import { PALACE } from '#sandbox/tables/rebornPalace/palace';
import { game } from '#test/driver/GameDriver';
import { isLit } from '#test/isLit';

test('the dot follows the layers, and the window goes with the palace', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('REBORN_PALACE');
  await game.untilSeen('RebornPalaceLayerItem');
  for (const layer of [4, 5]) {
    game.tap(`RebornPalaceLayerItem#${layer}/wallImg`);
    await game.closeRewards();
  }
  expect([isLit('REBORN_PALACE_TASK'), game.text('RebornPalaceLayerItem#3/progressTF')]).toEqual([
    false,
    '1350/2000元宝',
  ]);

  game.player.tell('SPEND_CURRENCY_1', 650);
  await game.until(() => isLit('REBORN_PALACE_TASK'), 'the fourth layer');
  stopActivity(game.player, PALACE);
  await game.untilGone('RebornPalaceWin');
});
