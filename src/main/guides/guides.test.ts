import { expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { SdkFacade } from '#login/channel/SdkFacade';
import '#model/reward/RewardSOs';
import { rows } from '#tables/core/TableWriter';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { frames, startGui } from '#test/startGui';
import { useTables } from '#test/useTables';
import type { TaskInfos } from '../tasks/records';
import { TaskModule } from '../tasks/TaskModule';
import { BaseGuide } from './BaseGuide';
import { GuideMgr } from './GuideMgr';
import { GuideTaskModel } from './GuideTaskModel';

const CLIENT_TASK = 1;
const SERVER_TASK = 2;
/** A task that comes first in the line, but whose guide is not open. */
const LOCKED_TASK = 3;

test('each evaluation picks the first step that applies and is not done, backwards as well', () => {
  const screen = { hasBar: true, isOpen: false, isTabSelected: false };
  class ToTab extends BaseGuide {
    override addStepRun(): void {
      this.addSub(
        () => screen.hasBar,
        () => screen.isOpen,
        null,
        () => null,
      );
      this.addSub(
        null,
        () => screen.isOpen && screen.isTabSelected,
        null,
        () => null,
      );
      this.addSub(null, null, null, () => null);
    }
  }
  const guide = new ToTab();
  const picked: unknown[] = [];
  guide.addParamGuide(() => picked.push(guide.isLastStep() ? 'last' : guide.stepVo?.index), undefined);
  for (const change of [{}, { isOpen: true }, { isTabSelected: true }, { isOpen: false }, { hasBar: false }]) {
    Object.assign(screen, change);
    guide.checkRun();
    guide.checkRun();
    App.timer.step(16);
  }
  expect(picked).toEqual([0, 1, 'last', 0, undefined]);
});

/** Returns the guides that were chosen, each with whether it is the one for a finished task. */
function chooseAmong(running: number[], trunkTaskInfos: TaskInfos = {}): unknown[] {
  startGui();
  useTables(
    rows(TaskEventConfigLO, [
      { id: CLIENT_TASK, type: 'NORMAL', complete: 3 },
      { id: SERVER_TASK, type: 'LEVEL' },
    ]),
    rows(
      TaskTrunkConfigLO,
      [30, 10, 5].map((sort, i) => ({ id: i + 1, sort, guideId: i + 1, rewards: '0_0_1' })),
    ),
    rows(GuideSettingLO, [
      { id: CLIENT_TASK, template: 'A', templateComplete: 'Back' },
      { id: SERVER_TASK, template: 'B' },
      { id: LOCKED_TASK, template: 'C', openId: 'NEVER' },
    ]),
  );
  const check = vi.spyOn(GuideMgr.ins, 'check');
  const TRUNK = running.map((id) => ({
    id: 70 + id,
    eventConfigId: id,
    moduleConfigId: id,
    moduleType: 'TRUNK',
    state: 'RUNNING',
    expireTime: 0,
  }));
  TaskModule.ins.onInit({ taskEventVoMap: { TRUNK }, trunkTaskInfos });
  GuideTaskModel.ins.update();
  frames(3);
  return check.mock.calls.map(([row, isFinished]) => [row?.id, isFinished]);
}

test.each([
  { running: [CLIENT_TASK, SERVER_TASK, LOCKED_TASK], waiting: 0, chosen: [SERVER_TASK, false] },
  { running: [SERVER_TASK], waiting: CLIENT_TASK, chosen: [CLIENT_TASK, true] },
  { running: [CLIENT_TASK], waiting: SERVER_TASK, chosen: [CLIENT_TASK, false] },
])('of $running, with the reward of $waiting waiting, the guide is $chosen', ({ running, waiting, chosen }) => {
  expect(chooseAmong(running, { [waiting]: { finish: true } })).toEqual([chosen]);
});

test('a channel without guides chooses none', () => {
  vi.spyOn(SdkFacade, 'checkFlag').mockReturnValue(true);
  expect(chooseAmong([CLIENT_TASK])).toEqual([]);
});

test.each([
  { task: SERVER_TASK, reports: [] },
  { task: CLIENT_TASK, reports: ['first', 'after the new login'] },
])('task $task is reported $reports: one report at a time, and a lost reply blocks nothing', ({ task, reports }) => {
  chooseAmong([task]);
  const sent: string[] = [];
  for (const moment of ['first', 'while it is on its way', 'after the new login']) {
    App.net = { ...App.net, send: () => sent.push(moment) };
    if (moment === 'after the new login') ModuleMgr.ins.loginCount++;
    GuideTaskModel.ins.update();
    frames(3);
    GuideTaskModel.ins.submitTask();
    GuideTaskModel.ins.submitTask();
    frames(1);
  }
  expect(sent).toEqual(reports);
});

test('if a script itself hears that its task is done, no view ends the task', () => {
  chooseAmong([CLIENT_TASK]);
  const send = vi.fn();
  const guide = Object.assign(new BaseGuide(), { reportsItself: true });
  App.net = { ...App.net, send };
  GuideMgr.ins.currGuide = guide;
  GuideTaskModel.ins.submitTask();
  frames(1);
  expect(send).not.toHaveBeenCalled();
  guide.submitTask();
  frames(1);
  expect(send).toHaveBeenCalledOnce();
});
