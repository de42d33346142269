import { expect, test } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { BoundaryModuleIdx } from '#net/protocol/BoundaryModuleIdx';
import mail from '#sandbox/features/mail';
import tasks, { finishTasks, skipTrunkTo } from '#sandbox/features/task';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { guildsOf } from '#sandbox/guild/guilds';
import { starId } from '#sandbox/tables/martialArts/martialArts';
import { KINDS } from '#sandbox/tables/superPet/beasts';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { duel } from '#test/battle/duel';
import { game } from '#test/driver/GameDriver';
import { gain } from '#test/driver/onServer';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { resetGame } from '#test/resetGame';
import { VList } from '#ui/list/VList';
import { BannerMsgMgr } from './banner/BannerMsgMgr';
import { DailyModule } from './daily/DailyModule';
import type { ScoreTaskRow } from './daily/ScoreTaskModule';
import { MissionModule } from './mission/MissionModule';
import { BoundaryModule } from './realm/BoundaryModule';
import { TaskModule } from './TaskModule';
import { TaskMsg } from './TaskMsg';
import { TaskTrunkModule } from './trunk/TaskTrunkModule';

const trunkTaskOf = (type: string) =>
  TaskTrunkConfigLO.getAll().find(({ eventId }) => TaskEventConfigLO.get(eventId)?.type === type)?.id ?? 0;

/** Taps through the plot, and through plots that follow at once. */
async function readPlot(): Promise<void> {
  await game.untilSeen('PlotScene');
  while (game.sees('PlotScene')) {
    game.tap('PlotScene');
    await game.pass(600);
  }
}

test('the task bar gives the first task’s reward, leads to a later one, and shows when it is finished', async () => {
  await game.login();
  game.tap('taskBarView/clickBox');
  await readPlot();
  const id = trunkTaskOf('OPEN_BOX');
  skipTrunkTo(game.player, id);
  await game.until(() => TaskTrunkModule.ins.getTaskById(id) !== null, 'the task');
  // The second task was finished by skipping ahead.
  TaskTrunkModule.ins.onDrawTaskReward(2);
  await game.pass(200);

  game.tap('taskBarView/clickBox');
  await game.untilSeen('BackpackWin');
  game.player.tell('OPEN_BOX');
  await game.untilSeen('BannerMsgUI/在行囊中打开1个锦囊');
  expect(game.sees('taskBarView/glowImg')).toBe(true);
});

test('without a guild the main line goes on, and joining one later brings what it has passed', async () => {
  await game.login({ stages: ['veteran', 'guildless'] });
  skipTrunkTo(game.player, TaskTrunkConfigLO.getMultiOne(['name'], ['达到52级，开启帮派'])?.id ?? 0);
  resetGame();
  await game.enter();
  const texts: string[] = [];
  const draw = async () => {
    texts.push(game.markup('taskBarView/descHTML')?.split('<')[0] ?? '');
    game.tap('taskBarView/clickBox');
    await game.pass(1000);
  };
  await draw();
  await draw();
  guildsOf(game.player.world)
    .find(({ isFull }) => !isFull)
    ?.join(game.player.id);
  await game.pass(500);
  await draw();
  await draw();
  expect(texts).toEqual(['达到52级，开启帮派', '达到54级，开启六扇门试炼', '加入或创建1个帮派', '为帮派捐献1次']);
});

test('a task for a level counts a level that the player has already', async () => {
  await game.login();
  game.player.give([
    { type: 'PET', code: 1, amount: 1 },
    { type: 'SUPER_PET', code: KINDS[0]?.id ?? 0, amount: 1 },
    { type: 'DARTS', code: 101, amount: 1 },
  ]);
  const progress = ['MARTIAL_ARTS', 'PET', 'SUPER_PET', 'WING', 'DARTS', 'SOUL_REFINE'].map((thing) => {
    skipTrunkTo(game.player, trunkTaskOf(`${thing}_LEVEL`));
    return game.player.stateOf(tasks).tasks.at(-1)?.record.progress;
  });
  expect(progress).toEqual([1, 1, 1, 1, 1, 1]);
});

test('an art that has more than six stars still counts for the task that asks for six', async () => {
  await game.login();
  gain(`209_${starId(26, 7)}_1,2_1102_100,0_0_100000`);
  skipTrunkTo(game.player, trunkTaskOf('STAR_6_LEVEL_UP'));
  await game.pass(500);
  MartialArtsNetCmd.ins.levelUp(MartialArtsModule.ins.cards.find(({ star }) => star === 7)?.onlyId ?? 0, 3);
  await game.pass(500);
  expect(game.player.stateOf(tasks).tasks.at(-1)?.record).toMatchObject({ progress: 3, state: 'FINISH' });
});

test('banners are shown in order, one without a row is left out, and the last one hides', async () => {
  await game.login();
  const { toasts } = recordTips();
  for (const taskId of [6002, 1, 6001]) BannerMsgMgr.show({ taskId });
  const texts = new Set<string>();
  await game.until(() => !game.sees('BannerMsgUI') || !texts.add(game.text('BannerMsgUI/descTF')), 'the last banner');
  expect([...texts]).toEqual(['击败5名敌人', '拜别师门，初入江湖']);
  expect(toasts).toContain('BannerMsgUI::没有找到任务事件ID: 1');
});

test('a daily task adds its points, one tap opens all chests that wait, and midnight resets it all', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.DAILY_TASK_ENTER);
  const score = () => Number(game.text('progressView/scoreTF'));
  await game.untilSeen('DailyTaskView/领取');
  while (game.sees('DailyTaskView/领取')) {
    const before = score();
    game.tap('DailyTaskView/领取');
    await game.until(() => score() > before, 'the score to rise');
  }
  game.tap('progressView/selectImg');
  await game.closeRewards();
  const { dailyScoreRewards, weeklyScore } = DailyModule.ins;
  expect([dailyScoreRewards.length > 1, isLit('DAILY_TASK_RED')]).toEqual([true, false]);

  await game.skip(DAY_MS);
  await game.until(() => game.text('progressView/scoreTF') === '0', 'the new day');
  expect([game.sees('DailyTaskView/领取'), DailyModule.ins.weeklyScore]).toEqual([true, weeklyScore]);
});

test('a task that changes just as its list opens is drawn in the list', async () => {
  await game.login({ stages: ['veteran'] });
  MainUIMgr.ins.openFun(UiId.DAILY_TASK_ENTER);
  game.frames(1);
  TaskModule.ins.updateModel(TaskMsg.TASK_REFENCE);
  await game.untilSeen('DailyTaskView/领取');
});

test('a weekly task that asks for daily tasks leads to their tab', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.DAILY_TASK_ENTER);
  game.tap('DailyTaskWin/每周');
  await game.pass(100);
  const list = game.node('DailyTaskView/taskList').getComponent(VList);
  const isWanted = ({ eventId }: ScoreTaskRow) => TaskEventConfigLO.get(eventId)?.type === 'DAILY_TASK_DRAWN';
  // The row is far down in the list, so only such rows are kept.
  if (list) list.array = list.array.filter(isWanted);
  game.frames(2);
  game.tap('DailyTaskItem/前往');
  await game.untilSeen('DailyTaskView/在修罗场挑战3次');
});

test('with all rewards drawn the player can rise, and is celebrated even if the window closes', async () => {
  await game.login({ stages: ['veteran', 'realmDone'] });
  const { toasts } = recordTips();
  const next = BoundaryModule.ins.current + 1;
  game.tap('taskBarView/boundaryBtn');
  await game.untilSeen('BoundaryWin/可领取');
  game.tap('BoundaryWin/突破');
  expect(toasts).toEqual(['请先领取任务奖励']);
  while (game.sees('BoundaryWin/可领取')) {
    game.tap('BoundaryWin/可领取');
    await game.closeRewards();
  }

  const attack = AttributeMgr.ins.attack;
  game.tap('BoundaryWin/突破');
  await game.until(() => BoundaryModule.ins.current === next, 'the promotion');
  game.tap('BoundaryWin/closeBtn');
  await game.untilSeen('BoundaryUpgradeScene/天人合一');
  expect(game.text('curAttackTF')).toBe(`攻击+${AttributeMgr.ins.attack - attack}`);
  expect(AttributeMgr.ins.attack).toBeGreaterThan(attack);
});

test('a new realm whose reply was lost is shown in the window after the reconnection', async () => {
  await game.login({ stages: ['veteran', 'realmDone'] });
  game.tap('taskBarView/boundaryBtn');
  await game.untilSeen('BoundaryWin/可领取');
  while (game.sees('BoundaryWin/可领取')) {
    game.tap('BoundaryWin/可领取');
    await game.closeRewards();
  }
  const { current } = BoundaryModule.ins;
  const { MODULE: module, COMMON_BOUNDARY_UPGRADE: command } = BoundaryModuleIdx;
  game.player.world.cuts.push({ module, command, at: 'reply' });
  game.tap('BoundaryWin/突破');
  await game.until(() => BoundaryModule.ins.current === current + 1, 'the new realm');
  await game.untilSeen('BoundaryWin/已臻化境，再无可破之关');
});

test('a mission begins with its plot, fails when its time is over, starts again, and gives its reward', async () => {
  await game.login();
  expect(game.sees('targetSystemView')).toBe(false);
  game.player.tellReached('TRUNK_TASK', trunkTaskOf('BOUNDARY:2'));
  await readPlot();
  await game.untilSeen('MissionWin/timeTF');
  const { endTime } = MissionModule.ins;

  await game.skip(3 * DAY_MS);
  await readPlot();
  await game.untilSeen('MissionWin');
  expect(MissionModule.ins.endTime).toBeGreaterThan(endTime);
  game.tap('MissionWin/closeBtn');

  finishTasks(game.player, 'MISSION', [2]);
  await game.untilSeen('PlotScene/做得好！离事成又近了一步。');
  await game.pass(500);
  game.tap('PlotScene');
  await game.untilSeen('PlotScene/还有事情没办完，莫要误了时辰。');
  await readPlot();
  finishTasks(game.player, 'MISSION');
  await game.tapWhenSeen('targetSystemView/redImg');
  await game.closeRewards();
  await game.until(() => MissionModule.ins.missionTaskId === 2 && MissionModule.ins.checkOpen(), 'the next mission');
});

test('a mission that begins during a battle tells its story after it, and after another that follows at once', async () => {
  await game.login();
  BattleRoomMgr.ins.enter(duel());
  await game.until(() => BattleRoomMgr.ins.isFighting, 'the battle');
  game.player.tellReached('TRUNK_TASK', trunkTaskOf('BOUNDARY:2'));
  await game.until(() => MissionModule.ins.checkOpen(), 'the mission');
  await game.pass(500);
  expect(game.sees('PlotScene')).toBe(false);
  await game.tapWhenSeen('BattleSpineResultWin');
  await game.until(() => !BattleRoomMgr.ins.isFighting, 'its end');
  await game.pass(100);
  BattleRoomMgr.ins.enter(duel());
  await game.pass(1500);
  expect(game.sees('PlotScene')).toBe(false);
  await game.tapWhenSeen('BattleSpineResultWin');
  await readPlot();
  await game.untilSeen('MissionWin');
});

test('a finished mission whose time runs out sends its reward by mail, and the next one begins', async () => {
  await game.login({ stages: ['veteran'] });
  finishTasks(game.player, 'MISSION');
  await game.skip(31 * DAY_MS);
  await game.until(() => MissionModule.ins.missionTaskId === 3 && MissionModule.ins.checkOpen(), 'the next mission');
  expect(game.player.stateOf(mail).receives.map(({ title }) => title)).toContain('江湖目标');
});
