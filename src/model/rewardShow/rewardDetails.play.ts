import { expect, test } from 'vitest';
import { game } from '#test/driver/GameDriver';
import { RewardModel } from '../reward/RewardModel';
import { RewardWriteMode } from '../reward/RewardWriteMode';

test('details of a reward in the reward window open above that window', async () => {
  await game.login({ stages: ['veteran'] });
  const details = {
    DARTS: [3, 'DartsDetailWin'],
    CULTIVATION_MATERIAL: [2, 'MartialArtsCultivateMaterialWin'],
    MARTIAL_ARTS: [705, 'MartialArtsDetailWin'],
    ITEM: [1302, 'RewardBoxPreviewWin'],
  } as const;
  const rewards = Object.entries(details).map(([type, [code]]) => ({ type, code, amount: 1, mail: false }));
  RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
  await game.untilSeen('RewardListScene');
  game.ms(5000);
  for (const [index, [, window]] of Object.values(details).entries()) {
    game.tap(`RewardListScene/RewardCell#${index + 1}`);
    await game.untilSeen(window);
    game.ms(500);
    // If anything lay over the close button, it would get this tap.
    game.tap(`${window}/closeBtn`);
    await game.untilGone(window);
    expect(game.sees('RewardListScene')).toBe(true);
  }
});
