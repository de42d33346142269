import { expect, test } from 'vitest';
import { RedPointMgr } from '#framework/RedPointMgr';
import { stopActivity } from '#sandbox/features/activity';
import { PALACE } from '#sandbox/tables/rebornPalace/palace';
import { game } from '#test/driver/GameDriver';

const isLit = () => RedPointMgr.ins.getRedPointVod('REBORN_PALACE_TASK').checkLight();

test('the dot follows the layers, and the window goes with the palace', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('REBORN_PALACE');
  await game.until(() => game.sees('RebornPalaceLayerItem'), 'the tower');
  for (const layer of [4, 5]) {
    game.tap(`RebornPalaceLayerItem#${layer}/wallImg`);
    await game.closeRewards();
  }
  expect([isLit(), game.text('RebornPalaceLayerItem#3/progressTF')]).toEqual([false, '1350/2000元宝']);

  game.player.tell('SPEND_CURRENCY_1', 650);
  await game.until(isLit, 'the fourth layer');
  stopActivity(game.player, PALACE);
  await game.until(() => !game.sees('RebornPalaceWin'), 'the window to close');
});
