import { expect, test } from 'vitest';
import { MainUIMgr } from '#framework/MainUIMgr';
import { TaskTrunkModule } from '#main/tasks/trunk/TaskTrunkModule';
import playerFeature from '#sandbox/features/player';
import { skipTrunkTo } from '#sandbox/features/task';
import { world } from '#sandbox/game/acceptPlayer';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import { plannedTasks, type TrunkPlan } from '#sandbox/tables/tasks/plans';
import { END_OF_ROAD } from '#sandbox/tables/tasks/road';
import { game } from '../driver/GameDriver';
import { recordTips } from '../recordTips';
import { resetGame } from '../resetGame';
import { slowDown } from './launchOnSlowPhone';
import { MS_BETWEEN_LOOKS, Newcomer, taskOnBar } from './Newcomer';

const LONGEST_TASK_MS = 150_000;
/** A veteran is in a guild already, and wears souls. */
const DONE_FOR_GOOD = ['CORPS_JOIN', 'SOUL_WORN'];

const { trunk } = await plannedTasks();
const lessonOf = ({ guide }: TrunkPlan) => guide?.template && `${guide.template} ${guide.param}`;
const known = new Set(trunk.flatMap((task) => (task.level > END_OF_ROAD ? [] : lessonOf(task))));
const taught = trunk.filter(
  (task) => lessonOf(task) && !known.has(lessonOf(task)) && !DONE_FOR_GOOD.includes(task.counts),
);

/** From this task of the main line on, until there is what the hand leads to. */
async function followHand(id: number, isThere: () => boolean): Promise<void> {
  skipTrunkTo(game.player, id);
  resetGame();
  await game.enter();
  slowDown();
  const newcomer = new Newcomer();
  const taps: string[] = [];
  const deadline = world.now() + LONGEST_TASK_MS;
  while (!isThere()) {
    expect(world.now(), `Stuck after ${taps.slice(-12).join(', ')}`).toBeLessThan(deadline);
    const tap = newcomer.nextTap(['HangBossBtn']);
    if (tap) {
      taps.push(tap.what);
      game.tapAt(tap.at);
    }
    // The pauses differ a little: at regular ones, every tap might come while the hand is on its way.
    await game.pass(MS_BETWEEN_LOOKS + taps.length);
  }
}

test.for(taught)('on a later day the hand leads through the task $text', async ({ id }) => {
  await game.login({ stages: ['veteran', 'noLineups', 'valleyWins'] });
  await followHand(id, () => TaskTrunkModule.ins.checkFinish(id));
});

test('the hand leads into a guild, and by way of its reward to the next task there', async () => {
  await game.login();
  const join = trunk.find(({ counts }) => counts === 'CORPS_JOIN');
  game.player.stateOf(playerFeature).playerVo.level = join?.level ?? 0;
  await followHand(join?.id ?? 0, () => taskOnBar().text === '为帮派捐献1次');
});

test('no later task asks for what is closed on a Sunday night', async () => {
  await game.login({ stages: ['veteran'] });
  await game.skip(4 * DAY_MS + 13.5 * HOUR_MS);
  resetGame();
  await game.enter();
  await game.untilAnswered();
  const { toasts } = recordTips();
  const refused: string[] = [];
  for (const { go = '', text } of taught) {
    toasts.length = 0;
    MainUIMgr.ins.openFun(go);
    await game.pass(300);
    if (toasts.length) refused.push(`${text}: ${toasts.join()}`);
    MainUIMgr.ins.closeAllWinReturnToMainScene();
    await game.pass(300);
  }
  expect(refused).toEqual([]);
});
