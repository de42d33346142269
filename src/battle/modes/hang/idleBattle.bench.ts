import { PowerSavingMgr } from '#features/powerSaving/PowerSavingMgr';
import { leftAfterFighting } from '#test/battle/leftAfterFighting';
import { figure } from '#test/bench/figure';
import { game } from '#test/driver/GameDriver';

// Measured ten times: an hour in all.
figure('nodes and timers left by six minutes of the idle battle on screen', { budget: 0, unit: 'left' }, async () => {
  await game.login({ stages: ['veteran'], idleBattle: true });
  PowerSavingMgr.isSettingOpen = false;
  const first = await leftAfterFighting(1);
  return async () => (await leftAfterFighting(6)) - first;
});
