import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import { ChannelBaseModel } from '#login/channel/ChannelBaseModel';
import { isLit } from '#test/isLit';
import '#model/gainWay/GainWayJumper';
import '#model/reward/RewardSOs';
import { MissionModuleIdx } from '#net/protocol/MissionModuleIdx';
import { rows, values } from '#tables/core/TableWriter';
import { GuideValueConfigLO } from '#tables/guides/GuideValueConfigLO';
import { DailySettingLO } from '#tables/tasks/DailySettingLO';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { WeeklyScoreRewardConfigLO } from '#tables/tasks/WeeklyScoreRewardConfigLO';
import { useTables } from '#test/useTables';
import { BannerMsgMgr } from './banner/BannerMsgMgr';
import { DailyMgr } from './daily/DailyMgr';
import { DailyModule } from './daily/DailyModule';
import { tasksInOrder, trunkInOrder } from './daily/taskOrder';
import { MissionModule } from './mission/MissionModule';
import type { MissionInfo } from './mission/records';
import type { TaskEventRecord, TaskInfos } from './records';
import { TaskModule } from './TaskModule';
import { TaskMsg } from './TaskMsg';
import { TaskState } from './TaskState';
import { TaskTrunkModule } from './trunk/TaskTrunkModule';
import { TaskTrunkMsg } from './trunk/TaskTrunkMsg';

const SILENT_STEP = 20;

let sent: { command: number; args: unknown; reply(content: unknown): void }[];

const event = (moduleType: string, id: number, state = 'RUNNING', progress = 0): TaskEventRecord => ({
  id: 900 + id,
  eventConfigId: 1,
  moduleConfigId: id,
  moduleType,
  state,
  progress,
  expireTime: 0,
});
const nextFrame = () => App.timer.step(16);
const liveIds = (type: string) => TaskModule.ins.getTaskList(type)?.map((task) => task.moduleId);

function loadDaily(taskInfos: TaskInfos = {}, weeklyScore = 0) {
  DailyModule.ins.onInit({ weeklyScore, taskInfos });
  return DailyModule.ins.dailyTaskModule ?? expect.unreachable();
}

function loadTrunk(ids: number[]): TaskTrunkModule {
  const trunk = TaskTrunkModule.ins;
  TaskModule.ins.onInit({ taskEventVoMap: { TRUNK: ids.map((id) => event('TRUNK', id)) } });
  return trunk;
}

beforeEach(() => {
  sent = [];
  App.net = {
    ...App.net,
    send: (_module, command, args, callback) => {
      sent.push({ command, args: structuredClone(args), reply: (content) => callback?.({ code: 0, content }) });
    },
  };
  useTables(
    rows(TaskEventConfigLO, [
      { id: 1, complete: 5, openFun: 'BACKPACK' },
      { id: 2, complete: 1 },
    ]),
    rows(TaskTrunkConfigLO, [
      ...Array.from({ length: 14 }, (_, i) => ({ id: i + 1, sort: i + 1, eventId: 1, rewards: '0_0_1' })),
      { id: SILENT_STEP, sort: 0, eventId: 1 },
    ]),
    rows(
      DailySettingLO,
      [1, 2, 3, 4].map((id) => ({ id, eventId: id === 4 ? 2 : 1, score: 10 * id })),
    ),
    rows(WeeklyScoreRewardConfigLO, [{ id: 300 }]),
    values(GuideValueConfigLO, { APPOINT_TASK_ID: 3 }),
  );
});

test('a task runs, is finished when its event is removed, and ends when its reward is drawn', () => {
  const model = loadDaily();
  const heard = vi.fn();
  TaskModule.ins.on(TaskMsg.TASK_REFENCE, null, heard);
  const look = () => [model.getTaskState(1), model.getTaskProgress(1, 1)];
  expect(look()).toEqual([TaskState.NOT_STARTED, 0]);

  TaskModule.ins.updateTaskPush([event('DAILY', 1), event('DAILY', 2), event('DAILY', 1, 'RUNNING', 3)]);
  nextFrame();
  expect([look(), liveIds('DAILY'), heard.mock.calls.length]).toEqual([[TaskState.IN_PROGRESS, 3], [1, 2], 1]);

  TaskModule.ins.update({ first: event('DAILY', 1, 'FINISH') });
  expect([look(), liveIds('DAILY'), model.getFinishIds()]).toEqual([[TaskState.FINISH, 5], [2], []]);
  model.onDrawTaskReward(1);
  expect([look(), model.getFinishIds()]).toEqual([[TaskState.END, 5], ['1']]);
});

test('new login data drops the events that have ended meanwhile, even the last of their type', () => {
  TaskModule.ins.update(event('FUND', 7));
  const trunk = loadTrunk([3, 5]);
  trunk.updateTask();
  loadTrunk([5]);
  expect([liveIds('TRUNK'), liveIds('FUND'), trunk.taskVo?.moduleId]).toEqual([[5], [], 5]);
  TaskModule.ins.onInit({ trunkTaskInfos: { 5: { finish: true } } });
  expect([liveIds('TRUNK'), trunk.currFinishTask?.id]).toEqual([[], 5]);
});

test('the current task has rewards and the lowest sort, even if it reuses the pooled event of the last one', () => {
  const trunk = loadTrunk([5, SILENT_STEP, 2]);
  trunk.updateTask();
  expect(trunk.taskVo?.moduleId).toBe(2);
  const heard = vi.fn();
  trunk.on(TaskTrunkMsg.TRUNKTASK_REFENCE, null, heard);

  TaskModule.ins.updateTaskPush([
    event('TRUNK', 2, 'FINISH'),
    event('TRUNK', 4),
    event('TRUNK', SILENT_STEP, 'FINISH'),
  ]);
  nextFrame();
  nextFrame();
  expect([trunk.taskVo?.moduleId, heard.mock.calls.length, BannerMsgMgr.nowPopNum]).toEqual([4, 1, 1]);
  expect([trunk.currFinishTask?.id, TaskModule.ins.getMainTaskInfo(SILENT_STEP)]).toEqual([2, null]);
});

test('the channel is told only once that the appointed task is done', () => {
  const report = vi.spyOn(ChannelBaseModel.ins, 'reportData').mockImplementation(() => {});
  loadTrunk([2, 3]);
  for (const id of [2, 3, 3]) TaskModule.ins.update(event('TRUNK', id, 'FINISH'));
  expect(report.mock.calls).toEqual([['APPOINT_TASK']]);
});

test.each([
  { running: [3], shown: [3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 1, 2] },
  { running: [], shown: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14] },
])('with $running running, the tab of the main line lists $shown', ({ running, shown }) => {
  loadTrunk(running);
  expect(trunkInOrder().map((row) => row.id)).toEqual(shown);
});

test('a daily model that was replaced shows no second banner', () => {
  loadDaily({ 1: { finish: false } });
  loadDaily({ 1: { finish: false } });
  TaskModule.ins.update(event('DAILY', 1, 'FINISH'));
  expect(BannerMsgMgr.nowPopNum).toBe(1);
});

test('a task without a way to it is neither listed nor lit, but is drawn with all the others', () => {
  const model = loadDaily({ 1: { finish: true, draw: true }, 4: { finish: true } }, 300);
  expect([isLit('DAILY_TASK_RED'), isLit('WEEKLY_TASK_RED')]).toEqual([false, true]);
  TaskModule.ins.update(event('DAILY', 3, 'FINISH'));
  expect(tasksInOrder(model).map((row) => row.id)).toEqual([3, 2, 1]);

  DailyMgr.ins.drawAllReward('DAILY_TASK');
  expect(sent.map(({ args }) => args)).toEqual([{ ids: [3, 4] }]);
  sent[0]?.reply([]);
  expect(DailyModule.ins.dailyScore).toBe(70);
});

const mission = (leftMs: number | null, finish = false): MissionInfo => ({
  ...(leftMs !== null && { endTime: TimerMgr.time + leftMs }),
  missionTaskId: 1,
  taskVoList: [{ taskId: 1, finish }],
});
const { START, STOP } = MissionModuleIdx;

test.each([
  { what: 'waits', info: () => mission(null), commands: [START] },
  { what: 'waits and has no time', info: () => ({ missionTaskId: 1 }), commands: [START] },
  { what: 'is over', info: () => mission(-1000), commands: [STOP] },
  { what: 'is over and finished', info: () => mission(-1000, true), commands: [] },
  { what: 'runs', info: () => mission(60_000), commands: [] },
])('a mission that $what, and stays so after every request, causes no further requests', ({ info, commands }) => {
  MissionModule.ins.onInit(info());
  sent[0]?.reply(info());
  expect(sent.map(({ command }) => command)).toEqual(commands);
});

test('for a mission that always comes back expired, the server gets one stop and one start', () => {
  MissionModule.ins.onInit(mission(-1000));
  sent[0]?.reply(mission(null));
  sent[1]?.reply(mission(-1000));
  expect(sent.map(({ command }) => command)).toEqual([STOP, START]);
});

test('the mission that follows a drawn one is started once', () => {
  MissionModule.ins.onDrawTaskReward({ taskInfoVo: mission(null), rewardResultList: [] });
  expect(sent.map(({ command }) => command)).toEqual([START]);
});
