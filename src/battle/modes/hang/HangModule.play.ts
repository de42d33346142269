import { expect, test } from 'vitest';
import { BagModule } from '#model/bag/BagModule';
import playerFeature from '#sandbox/features/player';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { game } from '#test/driver/GameDriver';
import { gain } from '#test/driver/onServer';
import { recordTips } from '#test/recordTips';
import { HangModule } from './HangModule';
import { HangMsg } from './HangMsg';
import { HangNetCmd } from './HangNetCmd';

type Battle = [isWin: boolean, autoToNext: boolean];

const WON: Battle = [true, false];
const CHAINED: Battle = [true, true];
const LOST: Battle = [false, false];

async function modelAt(blocksId: number): Promise<HangModule> {
  await game.login();
  HangModule.ins.vo.blocksId = blocksId;
  return HangModule.ins;
}

test.each([
  [0, { next: 1, shown: 1, isAllPassed: false, isNewChapter: false }],
  [10, { next: 11, shown: 11, isAllPassed: false, isNewChapter: true }],
  [50, { next: undefined, shown: 50, isAllPassed: true, isNewChapter: false }],
])('after block %i the next one is right', async (blocksId, expected) => {
  const model = await modelAt(blocksId);
  expect({
    next: model.getNextId(),
    shown: model.showBlockLO().id,
    isAllPassed: model.checkIsAllAttack(),
    isNewChapter: model.checkCanSwitchChapter(),
  }).toEqual(expected);
});

test.each<[string, Battle[], string[]]>([
  ['alone', [WON], ['switch false', 'end']],
  ['in a series that goes on', [CHAINED], []],
  ['in a series that is lost', [CHAINED, CHAINED, LOST], ['end', 'switch true', 'end']],
  [
    'in a series that ends with the next chapter',
    [...Array(10).fill(CHAINED), WON],
    [...Array(9).fill('end'), 'switch true', 'end'],
  ],
])('the last boss of a chapter is beaten %s', async (_case, battles, expected) => {
  const model = await modelAt(9);
  const told: string[] = [];
  model.on(HangMsg.SWITCH_CHAPTER, told, (_type, isForced) => told.push(`switch ${isForced}`));
  model.on(HangMsg.ATTACK_END, told, () => told.push('end'));
  for (const [isWin, autoToNext] of battles) {
    model.attackBack(isWin, { autoToNext });
    game.frames(1);
  }
  expect(told).toEqual(expected);
});

test('a win that is already in new login data isn’t counted twice', async () => {
  const model = await modelAt(4);
  model.onInit({ blocksId: 5 });
  model.attackBack(true, {}, 5);
  expect(model.blocksId).toBe(5);
});

const useUp = (id: number) => HangNetCmd.ins.drawItemIdleReward(BagModule.ins.getItemByBaseID(id)?.id ?? 0, 1);

test('at the last level, incense brings coins', async () => {
  await game.login({ stages: ['veteran'] });
  game.player.stateOf(playerFeature).playerVo.level = LevelSettingLO.getAll().length;
  gain('2_1305_1');
  const { COPPER = 0 } = game.player.wallet.currencyMap;
  useUp(1305);
  await game.untilSeen('RewardListScene');
  expect(game.player.wallet.currencyMap['COPPER']).toBeGreaterThan(COPPER);
});

test.each([
  ['incense for experience', () => useUp(1305), false],
  ['an order for all that two hours yield', () => useUp(1303), true],
  ['a sweep', () => HangNetCmd.ins.drawSweepReward(), true],
])('a message tells the experience of %s, which the reward window leaves out', async (_source, draw, hasThings) => {
  await game.login({ stages: ['veteran'] });
  gain('2_1305_1,2_1303_1');
  const { toasts } = recordTips();
  draw();
  if (hasThings) {
    await game.untilSeen('RewardListScene');
    expect(toasts).toEqual([]);
    await game.closeRewards();
  }
  await game.until(() => toasts.length > 0, 'the toast');
  expect([toasts, game.sees('RewardListScene')]).toEqual([[expect.stringMatching(/经验.* \+\d{4,}$/)], false]);
});
