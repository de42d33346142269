import { upTo } from '#test/upTo';
import '#model/gainWay/GainWayJumper';
import '#model/reward/RewardSOs';
import { App } from '#framework/App';
import { rows } from '#tables/core/TableWriter';
import { DailySettingLO } from '#tables/tasks/DailySettingLO';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { WeeklyTaskConfigLO } from '#tables/tasks/WeeklyTaskConfigLO';
import { figure } from '#test/bench/figure';
import { frames, startGui } from '#test/startGui';
import { useTables } from '#test/useTables';
import { LayerType } from '#ui/layers/LayerType';
import { createView } from '#ui/layout/bind';
import { DailyModule } from './daily/DailyModule';
import { TaskModule } from './TaskModule';
import { MainTaskBarView } from './trunk/MainTaskBarView';

const DRAWN_TRUNK_TASKS = 300;

const running = (moduleType: string, id: number, progress = 0) => ({
  id,
  eventConfigId: 1,
  moduleConfigId: id,
  moduleType,
  progress,
  state: 'RUNNING',
  expireTime: 0,
});

figure('the task models and the task bar after a task event, 100 tasks', { budget: 0.5 }, () => {
  startGui();
  const tasks = (count: number) => upTo(count).map((id) => ({ id, eventId: 1, rewards: '0_0_1' }));
  useTables(
    rows(TaskEventConfigLO, [{ id: 1, complete: 1_000_000, description: '击败敌人', openFun: 'HANG' }]),
    rows(TaskTrunkConfigLO, tasks(DRAWN_TRUNK_TASKS + 1)),
    rows(DailySettingLO, tasks(50)),
    rows(WeeklyTaskConfigLO, tasks(50)),
  );
  DailyModule.ins.onInit({ dailyScore: 0, weeklyScore: 0 });
  TaskModule.ins.onInit({
    taskEventVoMap: Object.fromEntries(
      ['DAILY', 'WEEKLY'].map((type) => [type, upTo(50).map((id) => running(type, id))]),
    ),
    trunkTaskInfos: Object.fromEntries(upTo(DRAWN_TRUNK_TASKS).map((id) => [id, { finish: true, draw: true }])),
  });
  DailyModule.ins.onEnterGame();
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(createView(MainTaskBarView));
  let progress = 0;
  return () => {
    TaskModule.ins.update(running('TRUNK', DRAWN_TRUNK_TASKS + 1, ++progress));
    frames(1);
  };
});
