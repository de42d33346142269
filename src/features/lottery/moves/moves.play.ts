import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import lottery from '#sandbox/features/lottery';
import { game } from '#test/driver/GameDriver';
import { tapAndWait } from '#test/driver/tapAndWait';
import { drawnMoves } from './moveCards';

const SCENE = 'ZhaoshiLotteryTenEffectScene';

test('of equal moves the first is new, and each of the others has its own fragments', async () => {
  await game.login();
  const move = { type: 'ZHAO_SHI', code: 1, amount: 1 };
  const notes = { type: 'ITEM', code: 1921, amount: 20 };
  const moves = drawnMoves({ showResult: [move, move, move], rewardResult: [notes, move] });
  expect(moves.map(({ fragments }) => fragments?.amount)).toEqual([undefined, 20, 1]);
});

test('ten moves, and then one in the same scene; a tap during the effect skips it and draws nothing', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.MARTIAL_ARTS_UPGRAD);
  for (const path of ['领悟', 'tenBtn', 'oneLotteryBtn', `${SCENE}/coverBox`]) await tapAndWait(path);
  expect([game.sees(`${SCENE}/itemTen`), game.sees(`${SCENE}/item1`)]).toEqual([true, false]);

  for (const path of ['tenBtn', 'jumpBtn', 'oneLotteryBtn']) await tapAndWait(`${SCENE}/${path}`);
  expect([game.sees(`${SCENE}/itemTen`), game.sees(`${SCENE}/item1`)]).toEqual([false, true]);
  expect(game.player.stateOf(lottery).records.ZHAO_SHI?.total).toBe(55);
});
