import { expect, test } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { RewardSO } from '#model/reward/RewardSO';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { DailySingleModuleIdx as Idx } from '#net/protocol/DailySingleModuleIdx';
import { world } from '#sandbox/game/acceptPlayer';
import { WARRANT } from '#sandbox/tables/dailyCopies/copies';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { refuseResult } from '#test/driver/refuseResult';
import { recordTips } from '#test/recordTips';
import { DailySingleModule } from './DailySingleModule';

const gold = () => new RewardSO('0_1_1').parser?.getTotalNum() ?? 0;
const cleared = () => DailySingleModule.ins.getDailySingleList()[0]?.getSweepChapter()?.id ?? 0;

async function open(...stages: string[]): Promise<void> {
  await game.login({ stages });
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await game.open('COPIES_BREAK');
  await game.pass(600);
}

async function fightInBackground(): Promise<void> {
  game.tap('CopiesSelectWin/attackBtn');
  await game.untilSeen('RoundBattleUIRoom');
  BattleRoomMgr.ins.hide('DAILY_SINGLE');
}

test('in the background one chapter follows the other, and one summary tells of all', async () => {
  await open('veteran');
  await fightInBackground();
  // Up to ten battles: longer than any single wait.
  while (!game.sees('AutoBattleResultWin')) await game.pass(5000);
  expect(cleared()).toBeGreaterThan(31);
});

test('a series stays with the kind that the player has chosen from the list', async () => {
  await open('veteran');
  game.tap('CopiesSelectWin/其他试炼');
  await game.untilSeen('CopiesItem');
  await game.pass(600);
  expect(game.sees('CopiesItem#3/在六扇门缉拿夺命叟后开启')).toBe(true);
  game.tap('CopiesItem#2/goBtn');
  await game.pass(600);
  await fightInBackground();
  while (!game.sees('AutoBattleResultWin')) await game.pass(5000);
  const [first, second] = DailySingleModule.ins.getDailySingleList();
  expect(first?.getSweepChapter()?.name).toBe('勾魂使');
  expect(second?.getSweepChapter()?.id).toBeGreaterThan(105);
});

test('the hand leads from the main screen to the next outlaw', async () => {
  await game.login({ stages: ['veteran'] });
  await game.pass(1000);
  await followGuide('CopiesGuide', 'gameplayBtn', 'GameplayListScene/itemEight', 'CopiesSelectWin/attackBtn');
  await game.untilSeen('RoundBattleUIRoom');
});

test.each(['refusal', 'reply'] as const)(
  'a series whose next battle is lost by a %s ends with its summary',
  async (at) => {
    await open('veteran');
    await fightInBackground();
    world.cuts.push({ module: Idx.MODULE, command: Idx.COMMAND_ATTACK, at });
    await game.untilSeen('AutoBattleResultWin');
    expect(cleared()).toBe(31);
  },
);

test('a victory that the server refuses to judge clears nothing, and is not paid for again', async () => {
  await open('veteran');
  const warrants = VitalityModule.ins.GetValue(WARRANT);
  await fightInBackground();
  refuseResult();
  await game.untilSeen('AutoBattleResultWin');
  expect([cleared(), VitalityModule.ins.GetValue(WARRANT)]).toEqual([30, warrants - 1]);
});

test('the last cleared chapter is swept free, for gold and for a video, up to the limit of the day', async () => {
  await open('veteran', 'copiesCleared');
  const { toasts } = recordTips();
  expect([game.sees('CopiesSelectWin/挑战'), game.text('CopiesSelectWin/sweepNameTF')]).toEqual([false, '夺命叟']);
  const before = gold();
  for (const text of ['免费扫荡', '免费扫荡', '扫荡', '扫荡', '扫荡']) {
    expect(game.text('CopiesSelectWin/sweepBtn')).toBe(text);
    game.tap('CopiesSelectWin/sweepBtn');
    await game.closeRewards();
  }
  expect(before - gold()).toBe(190);
  game.tap('CopiesSelectWin/达到上限');
  expect(toasts).toContain('今日扫荡次数已用完！');
  for (const left of ['2/2', '1/2']) {
    expect(game.text('CopiesSelectWin/freeSweepBtn/timesTF')).toBe(left);
    game.tap('CopiesSelectWin/freeSweepBtn/watchBtn');
    await game.closeRewards();
    await game.pass(60_000);
  }
  game.tap('CopiesSelectWin/freeSweepBtn/watchBtn');
  expect(toasts.at(-1)).toBe('次数已经用尽');
  // The videos have gone beyond the limit.
  expect(DailySingleModule.ins.getTrainDesc()).toBe('可扫荡次数：0/5');
  DailySingleModule.ins.onZeroHour();
  expect(DailySingleModule.ins.getTrainDesc()).toBe('可扫荡次数：5/5');
});
